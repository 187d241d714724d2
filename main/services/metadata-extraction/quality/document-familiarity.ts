import type { DocumentFamiliarity } from '@korvano/shared/metadata/records/field-quality.ts';
import type { PartialExtraction } from '../extraction-stages.ts';
import { isGroundedInText } from '../name-grounding.ts';

const LEAST_FAMILIAR = 0.45;
const UNKNOWN_SCORE = 0.5;
const KNOWN_CAPTION =
  /date|expiry|valid|issue|period|renew|amount|total|due|balance|fee|price|paid|pay|provider|issuer|supplier|name|invoice|receipt|bill|account|number|address|id\b/i;

/** How much of the document the rules understood. An unfamiliar one goes to review as a whole. */
export function buildDocumentFamiliarity(text: string, extraction: PartialExtraction): DocumentFamiliarity {
  const { providerName, ownerName, documentTitle, documentProfile, semanticLabelInterpretation } = extraction;
  const interpreted = semanticLabelInterpretation?.roles ?? {};
  const captions = (extraction.labelValueSignals ?? []).map(({ label }) => label.trim());
  const names = [providerName, ownerName, documentTitle].filter(Boolean);
  const decisions = [
    extraction.financialDecision,
    extraction.dateDecision,
    extraction.identifierDecision,
    extraction.locationDecision,
  ].filter((decision) => decision !== undefined);

  const measured = {
    labelRecognitionRatio: shareOf(
      captions,
      (caption) => KNOWN_CAPTION.test(caption) || Object.hasOwn(interpreted, caption),
    ),
    nameGroundingRatio: shareOf(names, (name) => isGroundedInText(name, text)),
    decisionHealthRatio: shareOf(decisions, ({ status }) => status === 'accepted' || status === 'estimated'),
    profileConfidence: documentProfile && Math.min(1, Math.max(0, documentProfile.confidence)),
  };
  const components = Object.fromEntries(Object.entries(measured).filter(([, value]) => value !== undefined));
  const values = Object.values(components) as number[];
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  const score = values.length === 0 ? UNKNOWN_SCORE : Math.round(mean * 10_000) / 10_000;
  const reviewRequired = score < LEAST_FAMILIAR;
  return {
    score,
    components,
    reviewRequired,
    reason: reviewRequired ? 'document_unfamiliar_to_pipeline' : null,
  };
}

function shareOf<Item>(items: readonly Item[], test: (item: Item) => boolean): number | undefined {
  return items.length === 0 ? undefined : items.filter(test).length / items.length;
}
