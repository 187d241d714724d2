/*
 * Asks a model for the fields that a kind of document usually has and that no entity fills yet,
 * and makes entities of the answers that hold up. The labels chosen from the profile go into one
 * prompt with a matching schema, and the response is then checked against those same labels and
 * the transcription. No function here calls the model or keeps state, so the caller must carry the
 * labels from the request over to the check.
 */
import { type JsonRecord, listOf, membersOf } from '../../json/records.ts';
import { comparableWords } from '../../text/comparable-words.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { EntityCandidate, EntityType } from '../records/entity-enrichment.ts';
import { askableLabels, askedLabel, entityOfAnswer, type LabelProducer, listSchema } from './asked-labels.ts';

export const SOURCE = 'label_recovery_candidate';
export const DERIVATION_FAMILY = 'unfilled_label_recovery';
/** Below a value that at least stood alone on the page. */
export const RECOVERED_CONFIDENCE = 0.55;
export const MAX_LABELS_TO_CHASE = 6;
/** The rules prove these by patterns and check digits, as no model can. */
export const DETERMINISTIC_TYPES: ReadonlySet<EntityType> = new Set(['identifier']);
const TEXT_WINDOW = 4000;
/**
 * Reaches the model through the schema only; the check of the answers does not measure length
 * again.
 */
const LONGEST_VALUE = 120;

const PRODUCER: LabelProducer = {
  source: SOURCE,
  provider: DERIVATION_FAMILY,
  family: DERIVATION_FAMILY,
  mark: 'recovered',
  confidence: RECOVERED_CONFIDENCE,
  labelKey: 'recoveredLabel',
};

export interface LabelRecoveryRequest {
  readonly prompt: string;
  /** What of the prompt is the document's text. */
  readonly documentText: string;
  readonly schema: JsonRecord;
  readonly labels: readonly string[];
}

/**
 * One reason for each refused answer; `ungrounded_in_transcription` stands for whatever answer
 * `entityOfAnswer` makes no entity of.
 */
export type LabelRecoveryRejection =
  'label_not_offered' | 'label_has_no_role' | 'ungrounded_in_transcription' | 'duplicate';

export interface LabelRecoveryDiagnostics {
  readonly status: 'ok' | 'empty';
  readonly source: string;
  readonly chased: number;
  readonly recovered: number;
  /** Most documents lack most fields: many of these are a good sign. */
  readonly answeredEmpty: number;
  readonly rejected: number;
  readonly rejectedReasons: readonly LabelRecoveryRejection[];
}

/** The labels of the document's family whose role nobody fills yet. */
export function selectUnfilledLabels(
  profileId: string | null | undefined,
  filled: readonly { readonly suggestedRole?: string | null; readonly role?: string | null }[] = [],
  options: { readonly maxLabels?: number | undefined } = {},
): string[] {
  if (!profileId) return [];
  const { maxLabels = 0 } = options;
  // An empty `suggestedRole` falls back to `role`. An entry with neither adds only an undefined or
  // empty member, which takes no named role away.
  const taken = new Set(filled.map(({ suggestedRole, role }) => (suggestedRole || role)?.trim()));
  // Filled roles go before the cut, so that they use up no places: of ten askable labels with
  // three filled, seven remain and six are asked for.
  return askableLabels(profileId)
    .filter(({ type, role }) => !DETERMINISTIC_TYPES.has(type) && !taken.has(role))
    .slice(0, maxLabels > 0 ? maxLabels : MAX_LABELS_TO_CHASE)
    .map(({ label }) => label);
}

/** One question for all labels; null when there is nothing to ask. */
export function buildLabelRecoveryRequest(
  labels: readonly string[],
  transcriptionText: string,
  options: { readonly maxChars?: number | undefined } = {},
): LabelRecoveryRequest | null {
  const { maxChars = 0 } = options;
  // Cut first and trimmed after, so a text whose first 4000 characters are blank gives no request,
  // even if words follow later.
  const text = transcriptionText.slice(0, maxChars > 0 ? maxChars : TEXT_WINDOW).trim();
  if (labels.length === 0 || !text) return null;
  const prompt = [
    'Below is the text of a document.',
    '',
    text,
    '',
    'Find a value for each of these fields, if the document contains one:',
    ...labels.map((label) => `- ${label}`),
    '',
    'Copy values exactly as they appear in the text above.',
    'Leave a value empty when the document does not contain that field.',
    'Most documents do not contain most fields, so empty is the usual answer.',
    'Return JSON only.',
  ].join('\n');
  // Each item fixes its label as a constant, so that the answer keeps the exact wording by which
  // it is looked up again.
  const items = labels.map((label) => ({
    label: { const: label },
    value: { type: 'string', maxLength: LONGEST_VALUE },
  }));
  return { prompt, documentText: text, schema: listSchema('fields', items), labels };
}

/** What the model found of the labels that it was asked for, as far as the text prints it. */
export function applyLabelRecovery(
  response: unknown,
  { labels, transcriptionText }: { readonly labels: readonly string[]; readonly transcriptionText: string },
): { readonly entities: readonly EntityCandidate[]; readonly diagnostics: LabelRecoveryDiagnostics } {
  const { fields } = membersOf(response);
  const answers = listOf(fields).map(membersOf);
  const entities = new Map<string, EntityCandidate>();
  const rejectedReasons: LabelRecoveryRejection[] = [];
  // A blank value is the expected way to say that the field is absent, so it is counted as empty
  // and never as a refusal.
  const filled = answers.filter(({ value }) => cleanText(value));
  for (const answer of filled) {
    const value = cleanText(answer['value']);
    // False means that the label was not among those offered; any other falsy result means that it
    // was offered but `askedLabel` has no entry for it.
    const asked = labels.includes(cleanText(answer['label'])) && askedLabel(cleanText(answer['label']));
    // The number comes from the entities kept so far, so refused answers and duplicates leave no
    // gap in the numbering.
    const entity = asked && entityOfAnswer(asked, value, transcriptionText, entities.size + 1, PRODUCER);
    // Role and value together: two labels of one role with the same value give one entity, the
    // first, while the same value under two roles gives two.
    const key = entity && `${entity.suggestedRole}:${comparableWords(value)}`;
    // Must stand before the next test, which false would pass as well and so be given the wrong
    // reason.
    if (asked === false) rejectedReasons.push('label_not_offered');
    else if (!asked) rejectedReasons.push('label_has_no_role');
    else if (!entity || !key) rejectedReasons.push('ungrounded_in_transcription');
    else if (entities.has(key)) rejectedReasons.push('duplicate');
    else entities.set(key, entity);
  }
  // Recovered, answered empty and rejected add up to the answers received, which need not equal
  // the labels chased.
  return {
    entities: [...entities.values()],
    diagnostics: {
      status: entities.size > 0 ? 'ok' : 'empty',
      source: SOURCE,
      chased: labels.length,
      recovered: entities.size,
      answeredEmpty: answers.length - filled.length,
      rejected: rejectedReasons.length,
      rejectedReasons,
    },
  };
}
