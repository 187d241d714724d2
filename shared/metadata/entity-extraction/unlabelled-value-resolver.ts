/*
 * Lets a model choose a caption for values that a page prints without one. The values come from
 * pairs that only repeat themselves, the labels from the document's profile, and both go into one
 * question with a schema that allows nothing else. The answers are then held against the same
 * values and labels and against the transcription before they become entities. The caller
 * therefore has to pass the lists of the request on unchanged.
 */
import { type JsonRecord, listOf, membersOf } from '../../json/records.ts';
import { comparableWords } from '../../text/comparable-words.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { LooseFieldPair } from '../pipeline-contracts.ts';
import type { EntityCandidate } from '../records/entity-enrichment.ts';
import { askableLabels, askedLabel, entityOfAnswer, type LabelProducer, listSchema } from './asked-labels.ts';
import { isSelfReferential } from './ocr-pair-normalizer.ts';

export const SOURCE = 'llm_role_resolver_candidate';
export const DERIVATION_FAMILY = 'llm_role_resolution';
/** Always offered, so that no value has to be forced under a label. */
export const NONE_LABEL = 'none';
/** Below whatever a rule or a caption says: a model is sure of itself also where it is wrong. */
export const RESOLVED_CONFIDENCE = 0.62;
export const MAX_VALUES_TO_RESOLVE = 8;
export const MAX_LABELS_OFFERED = 12;
const VALUE_LENGTH = { least: 2, most: 120 };
/**
 * Four digits alone, or three groups of digits. Dates with dots such as "12.03.2024" are stopped
 * only here, since `isIdentifierShaped` does not strip dots; "12/03/2024" fails both tests.
 */
const DATE_SHAPED = /^(?:\d{4}|\d{1,4}[\s./-]\d{1,2}[\s./-]\d{1,4})$/;

const PRODUCER: LabelProducer = {
  source: SOURCE,
  provider: 'llm_role_resolver',
  family: DERIVATION_FAMILY,
  mark: 'llm_role',
  confidence: RESOLVED_CONFIDENCE,
  labelKey: 'assignedLabel',
};

export interface RoleResolutionRequest {
  readonly prompt: string;
  readonly schema: JsonRecord;
  readonly values: readonly string[];
  /** `none` last. */
  readonly labels: readonly string[];
}

export type RoleResolutionRejection =
  | 'incomplete'
  | 'value_not_offered'
  | 'label_not_offered'
  | 'label_has_no_role'
  | 'ungrounded_in_transcription';

export interface RoleResolutionDiagnostics {
  readonly status: 'ok' | 'empty';
  readonly source: string;
  readonly asked: number;
  readonly assigned: number;
  /**
   * Answers of `none`: a valid outcome, kept apart from the refusals.
   */
  readonly answeredNone: number;
  readonly rejected: number;
  readonly rejectedReasons: readonly RoleResolutionRejection[];
}

/** Values that a page prints without a caption: whoever reads the page in pairs gives them themselves as theirs. */
export function selectUnlabelledValues(
  pairs: readonly LooseFieldPair[] | null | undefined,
  options: { readonly maxValues?: number | undefined } = {},
): string[] {
  const { maxValues = 0 } = options;
  const values = new Map<string, string>();
  // The very pairs that `screenOcrPairs` refuses as self-referential are the ones wanted here:
  // "Asha Rao: Asha Rao" tells that the page shows the name, but not whose it is.
  for (const pair of (pairs ?? []).filter(isSelfReferential)) {
    const value = cleanText(pair.value);
    const isAskable =
      value.length >= VALUE_LENGTH.least &&
      value.length <= VALUE_LENGTH.most &&
      !isIdentifierShaped(value) &&
      !DATE_SHAPED.test(value);
    // Never empty, because a self-referential pair has comparable words. The first spelling of a
    // value is kept, and the order of the pairs with it.
    const key = comparableWords(value);
    if (isAskable && !values.has(key)) values.set(key, value);
  }
  // Cut only after the filter and the merging of repeats, so neither takes up a place.
  return [...values.values()].slice(0, maxValues > 0 ? maxValues : MAX_VALUES_TO_RESOLVE);
}

/** Whether it is a code of digits, or of capitals and digits: names have small letters or no digit. */
export function isIdentifierShaped(value: string): boolean {
  // Spaces, slashes and hyphens do not count: "AB 12/34-5" becomes "AB12345" and is a code. "Flat
  // 12" has small letters and "ASHA RAO" has no digit, so both remain askable.
  const code = value.replace(/[\s/-]/g, '');
  return /\d/.test(code) && /^[A-Z\d]+$/.test(code);
}

export function labelsToOffer(
  profileId: string | null | undefined,
  options: { readonly maxLabels?: number } = {},
): string[] {
  const { maxLabels = 0 } = options;
  // The limit leaves `none` out: by default up to 12 labels are offered, and 13 entries returned.
  const labels = askableLabels(profileId).slice(0, maxLabels > 0 ? maxLabels : MAX_LABELS_OFFERED);
  return [...labels.map(({ label }) => label), NONE_LABEL];
}

/** One question for all values; null when there is nothing to ask. */
export function buildRoleResolutionRequest(
  values: readonly string[],
  labels: readonly string[],
): RoleResolutionRequest | null {
  // A single label can only be `none` when the list comes from `labelsToOffer`, and then there is
  // no choice to make.
  if (values.length === 0 || labels.length <= 1) return null;
  const prompt = [
    'A document printed these values without any label beside them.',
    'For each value, choose which label it belongs to.',
    '',
    'Values:',
    ...values.map((value, index) => `${index + 1}. ${value}`),
    '',
    `Allowed labels: ${labels.map((label) => `"${label}"`).join(', ')}`,
    '',
    `Answer "${NONE_LABEL}" whenever a value does not clearly belong to any label.`,
    'Do not guess. Most documents leave several values unlabelled.',
    'Return JSON only.',
  ].join('\n');
  // One object shared by all items: the value of each item is fixed, and only the label is left to
  // the model.
  const label = { type: 'string', enum: labels };
  return {
    prompt,
    schema: listSchema(
      'assignments',
      values.map((value) => ({ value: { const: value }, label })),
    ),
    values,
    labels,
  };
}

/** The values that the model put under a label, as far as they were asked for and the text prints them. */
export function applyRoleResolution(
  response: unknown,
  {
    values,
    labels,
    transcriptionText,
  }: Pick<RoleResolutionRequest, 'values' | 'labels'> & { readonly transcriptionText: string },
): { readonly entities: readonly EntityCandidate[]; readonly diagnostics: RoleResolutionDiagnostics } {
  const { assignments } = membersOf(response);
  // Held in comparable form, as the answers are looked up, so the match does not hang on the exact
  // spelling that was sent.
  const asked = new Set(values.map(comparableWords));
  const answers = listOf(assignments).map((answer) => {
    const { value, label } = membersOf(answer);
    return { value: cleanText(value), label: cleanText(label) };
  });
  // Only a literal `none` is set aside. An answer with an empty label stays in and is refused as
  // incomplete.
  const placed = answers.filter(({ label }) => label !== NONE_LABEL);
  const entities: EntityCandidate[] = [];
  const rejectedReasons: RoleResolutionRejection[] = [];
  for (const { value, label } of placed) {
    const meant = askedLabel(label);
    // Tried before the checks below, but it counts only if they all pass; the number moves on only
    // when an entity is kept.
    const entity = meant && entityOfAnswer(meant, value, transcriptionText, entities.length + 1, PRODUCER);
    // The first failing check names the reason, so a value that was never offered is reported as
    // such even if its label is unknown too.
    if (!value || !label) rejectedReasons.push('incomplete');
    else if (!asked.has(comparableWords(value))) rejectedReasons.push('value_not_offered');
    else if (!labels.includes(label)) rejectedReasons.push('label_not_offered');
    else if (!meant) rejectedReasons.push('label_has_no_role');
    else if (!entity) rejectedReasons.push('ungrounded_in_transcription');
    else entities.push(entity);
  }
  // Assigned, answered none and rejected add up to the answers received; a value that the model
  // passed over shows only as a gap to `asked`.
  return {
    entities,
    diagnostics: {
      status: entities.length > 0 ? 'ok' : 'empty',
      source: SOURCE,
      asked: values.length,
      assigned: entities.length,
      answeredNone: answers.length - placed.length,
      rejected: rejectedReasons.length,
      rejectedReasons,
    },
  };
}
