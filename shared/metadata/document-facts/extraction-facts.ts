import { cleanText, textOf } from '../../text/text-forms.ts';
import { sourceOfField } from '../confirmed-fields.ts';
import type { Finding } from '../notes.ts';
import type { Reading } from '../records/reading.ts';
import { evidenceFor, parseEvidenceRef, resolveEvidenceLine } from './fact-evidence.ts';
import { clampConfidence, type FactCandidate, type FactList } from './fact-list.ts';
import { findDocumentSubtype } from './find-document-subtype.ts';

/** The confidence of an extraction that states none. */
const UNSTATED_CONFIDENCE = 0.78;
const MAX_PARTIES = 8;

/** What every fact about the document itself starts from. */
interface Basis {
  readonly rawText: string;
  readonly extraction: Reading;
  readonly confidence: number;
  readonly sourceOf: (field: string) => string;
}

/** The document's own fields: what it is, who issued it, whose it is and where. */
export function addExtractionFacts(
  list: FactList,
  rawText: string,
  extraction: Reading,
  originalName: string,
): void {
  const confidence = clampConfidence(extraction.confidence, UNSTATED_CONFIDENCE);
  const sourceOf = (field: string): string => sourceOfField(extraction, field) || 'metadata';
  const basis: Basis = { rawText, extraction, confidence, sourceOf };
  const { documentTitle, docType, providerName, authorName } = extraction;
  const lineOf = (value: unknown): string => resolveEvidenceLine(rawText, value);
  const classified = { category: 'classification', confidence };

  list.add({
    ...classified,
    key: 'document_title',
    label: 'Document Title',
    value: documentTitle,
    source: sourceOf('documentTitle'),
    evidence: lineOf(documentTitle),
  });
  list.add({ ...classified, ...subtypeFact(basis) });
  list.add({
    ...classified,
    key: 'document_type',
    label: 'Document Type',
    value: docType,
    source: sourceOf('docType'),
  });
  list.add({
    confidence,
    source: sourceOf('providerName'),
    key: 'provider_name',
    label: 'Issuer / Provider',
    value: providerName,
    category: 'organization',
    valueType: 'organization',
    evidence: lineOf(providerName),
  });
  list.add(ownerFact(basis));
  for (const party of (extraction.partyDecision?.items ?? []).slice(0, MAX_PARTIES))
    list.add(partyFact(basis, party));
  list.add({
    confidence,
    source: sourceOf('authorName'),
    key: 'author_name',
    label: 'Author / Preparer',
    value: authorName,
    category: 'person',
    valueType: 'person',
    evidence: lineOf(authorName),
  });
  list.add(locationFact(basis));
  list.add({
    key: 'source_file_name',
    label: 'Source File',
    value: originalName,
    category: 'system',
    confidence: 1,
    source: 'system',
  });
}

function subtypeFact({ rawText, extraction, sourceOf }: Basis): FactCandidate {
  const subtype = findDocumentSubtype(rawText, extraction);
  return {
    key: 'document_subtype',
    label: 'Document Subtype',
    value: subtype,
    source: extraction.documentSubtype ? sourceOf('documentSubtype') : 'subtype_signal',
    evidence: subtype && (resolveEvidenceLine(rawText, subtype) || extraction.documentSubtypeOriginal),
  };
}

function ownerFact({ rawText, extraction, confidence, sourceOf }: Basis): FactCandidate {
  const decision = extraction.ownerDecision;
  return {
    key: 'owner_name',
    label: 'Document Owner',
    value: extraction.ownerName,
    category: 'person',
    valueType: 'person',
    confidence: clampConfidence(decision?.confidence, confidence),
    source: decision?.source || sourceOf('ownerName'),
    status: decision?.status,
    evidence: evidenceFor(extraction.ownerName, rawText, decision),
  };
}

function partyFact({ rawText, extraction, confidence }: Basis, party: Finding): FactCandidate {
  const decision = extraction.partyDecision;
  const value = party.value || party.name;
  const role = cleanText(party.role);
  return {
    key: role ? `party_${role}` : 'party',
    label: party.label || 'Person / Party',
    value,
    category: 'person',
    valueType: 'person',
    confidence: clampConfidence(party.confidence, clampConfidence(decision?.confidence, confidence)),
    source: party.source || decision?.source || 'party_signal',
    status: party.status || decision?.status,
    evidence: evidenceFor(value, rawText, party),
  };
}

function locationFact({ rawText, extraction, confidence }: Basis): FactCandidate {
  const decision = extraction.locationDecision ?? {};
  const selected = decision.selected ?? {};
  const status = textOf(selected.status || decision.status).toLowerCase();
  const isSettled = !decision.reviewRequired && status === 'accepted';
  const value = textOf(extraction.primaryLocation) || (isSettled ? selected.value : '');
  const isProperty = selected.role === 'property_location';
  return {
    key: 'primary_location',
    label: isProperty ? 'Location' : 'Primary Location',
    value,
    category: isProperty ? 'property' : 'location',
    valueType: 'location',
    confidence: clampConfidence(decision.confidence, clampConfidence(selected.confidence, confidence)),
    source: selected.source || 'location_resolver',
    status: decision.status || selected.status,
    evidence: evidenceFor(value, rawText, selected),
    pageNumber: parseEvidenceRef(selected.evidenceRef).pageNumber,
  };
}
