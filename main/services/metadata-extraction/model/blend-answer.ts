/*
 * Merges a model's answer into the reading that the rules made of the same text. The reading
 * passes through a chain of steps, each handing its result to the next, so a later step sees the
 * proposals of an earlier one. A value generally has to be found in the text before it is
 * proposed, and it carries the evidence for it. Names, amounts and the main number are put before
 * the rules' own candidates and clear the value chosen so far, while a date is set at once and
 * marked ambiguous unless it is borne out.
 */
import { collectGroundedIsoDates } from '@korvano/shared/metadata/date-metadata/date-tokens.ts';
import { findDates } from '@korvano/shared/metadata/date-metadata/find-dates.ts';
import { IN_PIECES } from '@korvano/shared/metadata/field-resolution/name-resolution.ts';
import {
  enrichIdentifierFamily,
  valueLooksIdentifierLike,
} from '@korvano/shared/metadata/identifier-metadata/identifier-family-resolver.ts';
import { UNNAMED } from '@korvano/shared/metadata/identifier-metadata/name-number.ts';
import { NUMBER_NAMES } from '@korvano/shared/metadata/identifier-metadata/number-names.ts';
import { printKey } from '@korvano/shared/metadata/printed-names/name-words.ts';
import type { EvidenceRef } from '@korvano/shared/metadata/records/evidence-ref.ts';
import type { DateFieldKey, FieldCandidate } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { comparableIdentifier } from '../finalization/identifier-grounding.ts';
import { preserveSureName } from '../grounded/grounded-names.ts';
import { findEvidenceRefForAmount, findEvidenceRefForDate } from '../guardrails/printed-evidence.ts';
import { isPlausibleProviderName } from '../name-grounding.ts';
import { blendKind } from './blend-kind.ts';
import { blendLocations, blendParties } from './blend-people.ts';
import { isAmountBorneOut, isDateBorneOut, isNumberBorneOut } from './borne-out.ts';
import type { ModelAnswer } from './model-answer.ts';
import { isRoleNamed } from './named-roles.ts';
import { CONFIDENCE, evidenceOf, isPrinted, PROPOSED, proposed, SCORE } from './proposals.ts';

/** Enough for a surname, the caption of the given names, and these. */
const LINES_OF_NAME = 5;

type Blend = (text: string, reading: HeuristicExtraction, answer: ModelAnswer) => HeuristicExtraction;

/** Each adds what the model says of one field to what the rules propose for it. */
const BLENDS: readonly Blend[] = [
  blendKind,
  blendProvider,
  blendOwner,
  blendParties,
  blendLocations,
  blendDates,
  blendAmount,
  blendIdentifier,
  blendOtherNumbers,
];

/**
 * The rules' reading with the model's answers among the proposals for its fields, as far as the text prints them. Which
 * proposal a field takes is decided as ever.
 */
export function blendAnswer(
  text: string,
  reading: HeuristicExtraction,
  answer: ModelAnswer,
): HeuristicExtraction {
  // The order of the steps matters: the owner is checked against provider candidates that already
  // include the model's, and the other numbers are matched against a list that already holds the
  // main one.
  return BLENDS.reduce((blended, blend) => blend(text, blended, answer), reading);
}

function blendProvider(
  text: string,
  reading: HeuristicExtraction,
  { providerName = '', issuers = [] }: ModelAnswer,
) {
  // The set keeps a provider that the model also lists among the issuers from being proposed
  // twice.
  const names = new Set([providerName, ...issuers.map(({ name = '' }) => name)]);
  const isOwner = isSurely(reading.ownerDecision.items);
  const proposals = [...names]
    .filter((name) => isPrinted(text, name) && isPlausibleProviderName(name, text) && !isOwner(name))
    .map((value) => ({ ...PROPOSED, value, ...evidenceOf(text, value) }));
  // Without a usable name the reading goes back untouched, so the provider already chosen is not
  // cleared for nothing.
  if (proposals.length === 0) return reading;
  return {
    ...reading,
    providerName: null,
    providerCandidates: [...proposals, ...reading.providerCandidates],
  };
}

function blendOwner(text: string, reading: HeuristicExtraction, { ownerName }: ModelAnswer) {
  // This check is looser than the one for providers, as it accepts a name whose parts stand on
  // nearby lines. Such a name is still proposed, but with the reason IN_PIECES when no single line
  // prints it whole.
  if (!ownerName || !isNamePrinted(text, ownerName)) return reading;
  if (isSurely(reading.providerCandidates)(ownerName)) return reading;
  const { ownerDecision } = reading;
  const proposal = {
    ...PROPOSED,
    id: 'owner_local_ai',
    label: 'Owner / Subject',
    role: 'local_ai',
    value: ownerName,
    ...(!text.split('\n').some((line) => isPrinted(line, ownerName)) && { reason: IN_PIECES }),
    ...evidenceOf(text, ownerName),
  };
  return {
    ...reading,
    ownerDecision: { ...ownerDecision, items: [proposal, ...(ownerDecision.items ?? [])] },
  };
}

/** Models take the issuer for the owner, and the other way round: whoever surely is one of them is not at once the other. */
function isSurely(candidates: readonly FieldCandidate[] | undefined): (name: string) => boolean {
  // Without a sure name the returned test is false for every name, so nothing is held back.
  const [sure] = preserveSureName(candidates);
  return (name) => sure !== undefined && printKey(sure.value) === printKey(name);
}

function blendDates(text: string, reading: HeuristicExtraction, answer: ModelAnswer) {
  const roles = ['issueDate', 'expiryDate', 'renewalDate', 'eventDate', 'registrationDate'] as const;
  const printed = collectGroundedIsoDates(text);
  // Compares with the rules' reading as it was before this step, not with dates added by the loop
  // below. If the rules have 2024-03-01 as the issue date, the model cannot make it the expiry
  // date, but may repeat it as the issue date.
  const isFree = (role: DateFieldKey, value: string) =>
    printed.has(value) &&
    !isBirthDate(text, value) &&
    // A day that the rules know by its caption is not at once another one.
    Object.entries(reading.dateDecision.fields).every(
      ([other, field]) => other === role || field.value !== value,
    );
  return roles.reduce<HeuristicExtraction>((blended, role) => {
    const value = answer[role];
    if (!value || !isFree(role, value)) return blended;
    const { dateDecision } = blended;
    const field = dateDecision.fields[role];
    const evidenceRef = findEvidenceRefForDate(text, value);
    const isBorneOut = isDateBorneOut(text, reading, role, value);
    const proposal = {
      ...proposed(isBorneOut),
      field: role,
      value,
      evidence: evidenceRef?.quote ?? null,
      evidenceRef,
    };
    // A field that has a value but no list of candidates becomes a candidate itself; otherwise the
    // rules' value would be lost when the model's replaces it.
    const others =
      field.value && !field.candidates?.length
        ? [{ ...field, field: role, value: field.value }]
        : (field.candidates ?? []);
    // The proposal is spread last, so its value and evidence win over the field's, even for a date
    // that is not borne out.
    const decided = { ...field, ...proposal, ambiguous: !isBorneOut, candidates: [proposal, ...others] };
    return {
      ...blended,
      [role]: value,
      dateDecision: { ...dateDecision, fields: { ...dateDecision.fields, [role]: decided } },
    };
  }, reading);
}

function blendAmount(text: string, reading: HeuristicExtraction, { amount, currency }: ModelAnswer) {
  // A missing amount and zero are both treated as no answer.
  if (!amount || amount < 0) return reading;
  const evidenceRef = findEvidenceRefForAmount(text, amount);
  if (!evidenceRef || isInDate(text, evidenceRef) || isPartOfFigure(text, evidenceRef)) return reading;
  const { financialDecision } = reading;
  const isBorneOut = isAmountBorneOut(reading, amount);
  const items = financialDecision.items ?? [];
  // An amount that the rules know keeps their role, label and currency. The model's currency is
  // used only when neither that item nor the reading has one.
  const known = items.find((item) => item.amount === amount);
  const proposal = {
    ...known,
    ...proposed(isBorneOut),
    role: known?.role ?? 'primary_amount',
    label: known?.label ?? 'Amount',
    amount,
    value: amount,
    currency: known?.currency ?? reading.currency ?? currency ?? null,
    evidence: evidenceRef.quote,
    evidenceRef,
  };
  return {
    ...reading,
    amount: null,
    financialDecision: {
      ...financialDecision,
      status: proposal.status,
      reviewRequired: !isBorneOut,
      ambiguous: false,
      items: [proposal, ...items.filter((item) => item !== known)],
    },
  };
}

/** A number that the rules know keeps the kind that they gave it. Of any other one the model has to know it. */
function blendIdentifier(
  text: string,
  reading: HeuristicExtraction,
  { primaryIdentifierValue: value, primaryIdentifierKind: kind }: ModelAnswer,
) {
  if (!value || !isPrinted(text, value) || !valueLooksIdentifierLike(value)) return reading;
  const { identifierDecision } = reading;
  const items = identifierDecision.items ?? [];
  const isSame = isNumber(value);
  // Without a known item or a kind from the model there is nothing to call the number, and the
  // reading stays as it is.
  const known = items.find(isSame) ?? (kind ? numberOfKind(kind, value) : null);
  if (!known) return reading;
  // Confidence can only rise here. Filtering by the number below, not by the item, also removes
  // repeats of it in other spellings that compare as equal.
  const proposal = {
    ...known,
    ...proposed(isNumberBorneOut(reading, value)),
    confidence: Math.max(known.confidence, CONFIDENCE),
    isPrimaryDocumentId: true,
    rank: 1,
    ...evidenceOf(text, value),
  };
  return {
    ...reading,
    primaryIdentifier: null,
    identifierDecision: {
      ...identifierDecision,
      items: [proposal, ...items.filter((item) => !isSame(item))],
    },
  };
}

/** Numbers beside the document's own one, and what a known one is called, where the paper says what they identify. */
function blendOtherNumbers(text: string, reading: HeuristicExtraction, { identifiers = [] }: ModelAnswer) {
  const { identifierDecision } = reading;
  // The list is copied because the loop changes it in place, and the reading passed in has to stay
  // intact.
  const items = [...(identifierDecision.items ?? [])];
  for (const { value = '', role = '' } of identifiers) {
    if (!isPrinted(text, value) || !valueLooksIdentifierLike(value)) continue;
    const evidence = evidenceOf(text, value);
    if (!isRoleNamed(role, evidence.evidence)) continue;
    // For an unknown number the index is -1, which makes `known` undefined and leads to the push.
    const index = items.findIndex(isNumber(value));
    const known = items[index];
    // The helper marks its item as the main number with rank 1, so both have to be undone for a
    // number that merely stands beside it.
    const named = { ...numberOfKind(role, value), ...evidence, isPrimaryDocumentId: false, rank: null };
    if (!known) items.push(named);
    // What the rules only suspect, or have no name for, the model may know.
    else if (known.status === 'needs_review') items[index] = named;
    else if (known.label === UNNAMED.label) {
      // Only the naming is taken over; the value, evidence, status and rank stay those of the
      // rules. A number that has a name and needs no review is left alone.
      const { key, label, family, families, familyConfidence, familyReason } = named;
      items[index] = { ...known, key, label, family, families, familyConfidence, familyReason };
    }
  }
  return { ...reading, identifierDecision: { ...identifierDecision, items } };
}

function isNumber(value: string): (item: IdentifierItem) => boolean {
  // An empty raw value falls back to the cleaned one.
  return (item) => comparableIdentifier(item.rawValue || item.value) === comparableIdentifier(value);
}

function numberOfKind(key: string, value: string): IdentifierItem {
  const words = key.replaceAll('_', ' ');
  // Used when the key has no listed name: 'policy_number' becomes 'Policy number'.
  const label = words.charAt(0).toUpperCase() + words.slice(1);
  return enrichIdentifierFamily({
    ...PROPOSED,
    id: `${key}_local_ai`,
    key,
    label: NUMBER_NAMES.find((name) => name.key === key)?.label ?? label,
    value,
    rawValue: value,
    isPrimaryDocumentId: true,
    rank: 1,
    score: SCORE,
    shape: null,
    checksumValid: null,
    occurrenceCount: 1,
    crossReaderConfirmed: false,
  });
}

/** Also when its parts stand apart, as on identity cards, but close to each other. */
function isNamePrinted(text: string, name: string): boolean {
  // Blank lines are dropped so that they do not use up the five. "Surname", "Rao", "Given names",
  // "Asha" on four lines thus bear out "Asha Rao", in whatever order the parts come. The spaces
  // around text and part allow whole words only, so "Ann" is not found in "Joanna".
  const lines = text.split('\n').filter((line) => line.trim());
  const parts = comparableAnyScript(name).split(' ');
  return lines.some((_, index) => {
    const near = ` ${comparableAnyScript(lines.slice(index, index + LINES_OF_NAME).join(' '))} `;
    return parts.every((part) => near.includes(` ${part} `));
  });
}

/** "78,00" stands in 78,00,000. */
function isPartOfFigure(text: string, { startOffset, endOffset }: EvidenceRef): boolean {
  // After "78,00" come ",0", a separator and a digit, so the match is only part of a larger
  // figure. A full stop that ends a sentence has no digit behind it and does no harm. The lower
  // bound of 0 matters because a negative start would make slice count from the end of the text.
  return (
    /^[.,'’]\d/.test(text.slice(endOffset, endOffset + 2)) ||
    /\d[.,'’]$/.test(text.slice(Math.max(0, startOffset - 2), startOffset))
  );
}

/** "11.02" may be a day. */
function isInDate(text: string, { startOffset, endOffset }: EvidenceRef): boolean {
  // The amount has to lie wholly within the date to be refused.
  return findDates(text).some(({ start, end }) => start <= startOffset && endOffset <= end);
}

/**
 * Has to end right where the date begins, at most one line break after the caption. No digit may
 * stand between, so a birth caption does not reach past its own date to the next one.
 */
const BIRTH_CAPTION = /\b(?:d\.?o\.?b|birth|born)\b[^\n\d]{0,30}\n?[^\n\d]{0,10}$/i;
/**
 * More than the pattern can span, which is about 46 characters; a longer pattern needs a longer
 * window.
 */
const LONGEST_CAPTION = 60;

/**
 * One printing under a birth caption is enough to refuse the day, even if it also stands elsewhere
 * in the text.
 */
function isBirthDate(text: string, value: string): boolean {
  return findDates(text).some(
    (date) =>
      date.value === value &&
      BIRTH_CAPTION.test(text.slice(Math.max(0, date.start - LONGEST_CAPTION), date.start)),
  );
}
