import { resolveDocumentProfile } from '../document-profile.ts';
import type { DocumentProfile } from '../records/classification-records.ts';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';

/** The profile of an extraction, as far as it has come. */
export function resolveExtractionDocumentProfile(
  rawText: string,
  extraction: Partial<MetadataExtractionResult>,
): DocumentProfile {
  const { docType, documentSubtype, documentTitle, ownerName, partyDecision, providerName } = extraction;
  const { identifierDecision, primaryIdentifier, financialDecision, facts = [] } = extraction;
  const identifiers = identifierDecision?.items ?? (primaryIdentifier ? [primaryIdentifier] : []);
  return resolveDocumentProfile({
    docType,
    documentSubtype,
    documentTitle,
    ownerName,
    partyDecision,
    providerName,
    rawText,
    identifiers: identifiers.map(withPrintedLabel),
    financials: (financialDecision?.items ?? []).map(({ label, role, value, amount, confidence }) => ({
      label: label || role || 'Financial Amount',
      value: value || amount,
      confidence,
    })),
    facts,
  });
}

/** Only captions that the document prints speak for a profile, not those that a rule guessed. */
function withPrintedLabel(item: IdentifierItem): IdentifierItem {
  return /unlabeled/i.test(item.source) ? { ...item, label: '' } : item;
}
