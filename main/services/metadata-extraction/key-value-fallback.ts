import { createOwnerDecision } from '@korvano/shared/metadata/field-resolution/name-resolution.ts';
import { createPartyDecisionFromSignals } from '@korvano/shared/metadata/field-resolution/party-decision.ts';
import { createFilenameTitleResolution } from '@korvano/shared/metadata/heuristic-extraction/title/file-name-title.ts';
import type { PartyItem } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { LabelValueSummary } from '@korvano/shared/metadata/records/label-value-signal.ts';
import { isRelationshipIntroducedName } from '@korvano/shared/metadata/relationship-markers.ts';
import { comparableText } from '@korvano/shared/text/text-forms.ts';
import type { PartialExtraction } from './extraction-stages.ts';
import { createMissingLocationDecision } from './finalization/location-decision.ts';
import { preservedDates, preserveGroundedDateDecision } from './grounded/grounded-dates.ts';
import { preserveSureName } from './grounded/grounded-names.ts';
import { quoteOf } from './guardrails/printed-evidence.ts';

/** One printed pair of a document that is known by its pairs alone. */
export interface FallbackKeyValue {
  readonly label: string;
  readonly value: string;
  readonly normalizedLabel: string;
  readonly source: 'fallback_key_value';
  readonly originalSource: string | null;
  readonly lineIndex: number | null;
  readonly confidence: number;
  readonly status: 'extracted';
}

const strategy = 'fallback_key_value_only';
const TITLE_REASON = 'fallback_key_value_only_filename_title';
const MAX_ROWS = 40;
const ROW_CONFIDENCE = 0.66;
const HIGHEST_CONFIDENCE = 0.68;

/** A reading cut down to what is surely grounded, with the document's printed pairs in the place of the rest. */
export function createKeyValueOnlyFallbackExtraction<E extends PartialExtraction>(
  extraction: E,
  originalName = '',
) {
  const providerCandidates = preserveSureName(extraction.providerCandidates);
  const ownerDecision = createOwnerDecision(preserveSureName(extraction.ownerDecision?.items), strategy);
  const parties = (extraction.partyDecision?.items ?? []).filter(isGroundedParty);
  const dateDecision = preserveGroundedDateDecision(extraction);
  return {
    ...extraction,
    ...titleOf(extraction, originalName),
    providerCandidates,
    providerName: providerCandidates.length > 0 ? (extraction.providerName ?? null) : null,
    ownerDecision,
    ownerName: ownerDecision.value,
    partyDecision: createPartyDecisionFromSignals(parties, { strategy }),
    parties,
    authorName: null,
    primaryLocation: null,
    locationDecision: createMissingLocationDecision(strategy),
    ...preservedDates(extraction, dateDecision),
    dateDecision,
    entityFacts: [],
    fallbackMode: 'key_value_only',
    fallbackKeyValues: summarizeFallbackKeyValues(extraction.labelValueSignals),
    fallbackClassificationSkipped: ['authorName', 'primaryLocation'],
    confidence: Math.min(extraction.confidence ?? 0, HIGHEST_CONFIDENCE),
  };
}

/** Each printed pair once, the first 40. */
export function summarizeFallbackKeyValues(
  signals: readonly Partial<LabelValueSummary>[] | null | undefined,
): FallbackKeyValue[] {
  const rows = new Map<string, FallbackKeyValue>();
  for (const signal of signals ?? []) {
    const [label, value] = [signal.label?.trim() ?? '', signal.value?.trim() ?? ''];
    const normalizedLabel = comparableText(label);
    const identity = `${normalizedLabel}:${value.toLowerCase()}`;
    if (!normalizedLabel || !value || rows.has(identity)) continue;
    rows.set(identity, {
      label,
      value,
      normalizedLabel,
      source: 'fallback_key_value',
      originalSource: signal.source ?? null,
      lineIndex: signal.lineIndex ?? null,
      confidence: ROW_CONFIDENCE,
      status: 'extracted',
    });
  }
  return [...rows.values()].slice(0, MAX_ROWS);
}

function titleOf(extraction: PartialExtraction, originalName: string) {
  const { value, source, confidence } = createFilenameTitleResolution(originalName, TITLE_REASON);
  if (!value) {
    return {
      documentTitle: extraction.documentTitle ?? null,
      documentTitleSource: extraction.documentTitleSource ?? null,
      documentTitleConfidence: extraction.documentTitleConfidence ?? 0,
      documentTitleCandidates: [],
    };
  }
  return {
    documentTitle: value,
    documentTitleSource: source,
    documentTitleConfidence: confidence,
    documentTitleCandidates: [{ value, source, score: 0, lineIndex: null, reason: TITLE_REASON, confidence }],
  };
}

/** Read from its place on the page, or introduced as a relative by the text. */
function isGroundedParty(item: PartyItem): boolean {
  if (/^layout_/i.test(item.source)) return true;
  return (
    /^(?:parent_or_guardian|spouse)$/i.test(item.role) &&
    isRelationshipIntroducedName(item.value || item.name, quoteOf(item))
  );
}
