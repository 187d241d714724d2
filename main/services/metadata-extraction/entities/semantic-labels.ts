/*
 * Picks captions that the rules do not recognize, asks the model for the role of each and carries
 * the printed values into the reading. The model sees captions only to name roles; dates and
 * amounts are parsed here from the printed value. Roles are applied one after another, each to the
 * reading that the one before left, and no reading is changed in place. What is added bears the
 * label source, by which other code tells it from what a rule read.
 */
import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { isAmbiguousNumericDate } from '@korvano/shared/metadata/date-metadata/date-tokens.ts';
import { extractFinancialSignalFromLabelValues } from '@korvano/shared/metadata/financial-metadata/label-value-amounts.ts';
import { PaperCurrency } from '@korvano/shared/metadata/financial-metadata/paper-currency.ts';
import { extractLeadingDateToken } from '@korvano/shared/metadata/heuristic-extraction/dates/date-stages.ts';
import { createFinancialDecisionFromSignal } from '@korvano/shared/metadata/heuristic-extraction/numbers/financial-decision.ts';
import type { SemanticLabelInterpretation } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { interpretLabels, type LabelRole } from '../model/interpret-labels.ts';
import type { AskModel } from './entity-questions.ts';
import { LABEL_SOURCE } from './leads.ts';

/** A reading whose unknown captions the model was asked about. */
export type InterpretedReading = HeuristicExtraction & {
  /**
   * Absent when no caption was worth asking about; present with a count of zero when the model was
   * asked and gave no role.
   */
  readonly semanticLabelInterpretation?: SemanticLabelInterpretation;
};

interface CaptionedValue {
  readonly label: string;
  readonly value: string;
}

const source = LABEL_SOURCE;
const CONFIDENCE = 0.7;
const LEAST_AMOUNT_SCORE = 6;
const MAX_LABELS = 8;
const MAX_TOKENS = 160;
const TIMEOUT_MS = 25_000;
/** The rules know captions with one of these. */
const KNOWN_HINT =
  /date|expiry|valid|issue|period|renew|amount|total|due|balance|fee|price|paid|pay|provider|issuer|supplier|name|invoice|receipt|bill|account|number/i;
/**
 * Day or year may come first: 14/03/2026 and 2026-03-14 both fit.
 */
const DATE_SHAPED = /\d{1,2}[/.-]\d{1,2}[/.-]\d{2,4}|\d{4}[/.-]\d{1,2}[/.-]\d{1,2}/;
/**
 * Needs two decimals at the end of a number: 12.50 fits, while 1,234 does not, as a third digit
 * follows.
 */
const AMOUNT_SHAPED = /\d[.,]\d{2}\b/;
/**
 * Digits are not allowed, so a reference number does not pass for a name.
 */
const NAME_SHAPED = /^[\p{L} .,&'()-]{4,60}$/u;

/**
 * Roles that are missing here are dealt with by name in applyRole. The same fields also decide
 * whether a date still counts as missing.
 */
const DATE_FIELDS: Partial<Readonly<Record<LabelRole, DateFieldKey>>> = {
  issue_date: 'issueDate',
  expiry_date: 'expiryDate',
  event_date: 'eventDate',
  registration_date: 'registrationDate',
  period_start_date: 'statementStartDate',
  period_end_date: 'statementEndDate',
};

/**
 * Lets the model say what captions mean that no rule knows, in another language or misread. Their printed values fill dates
 * and an amount that are still open, and join those proposed for the issuer and the owner.
 */
export async function withInterpretedLabels(
  ask: AskModel,
  text: string,
  reading: HeuristicExtraction,
): Promise<InterpretedReading> {
  const asked = selectUnknownCaptions(reading);
  // Saves the question and hands back the very same reading.
  if (asked.length === 0) return reading;
  const roles = await interpretLabels({
    labels: asked.map(({ label }) => label),
    // Each request gets its own limits here, and the schema is passed on only when there is one.
    generate: (prompt, { responseSchema }) =>
      ask({
        prompt,
        maxTokens: MAX_TOKENS,
        timeoutMs: TIMEOUT_MS,
        ...(responseSchema && { responseSchema }),
      }),
  });
  const semanticLabelInterpretation = {
    consideredLabels: asked.length,
    interpretedLabels: roles.size,
    roles: Object.fromEntries(roles),
  };
  // Goes through the captions in the order they were printed in the signals, not in the order of
  // the answer. A caption for which the model gave no role leaves the reading as it is.
  const filled = asked.reduce((known, pair) => {
    const role = roles.get(pair.label);
    return role ? applyRole(known, role, pair, text) : known;
  }, reading);
  return { ...filled, semanticLabelInterpretation };
}

/** Those whose value could fill a gap. */
function selectUnknownCaptions(reading: HeuristicExtraction): CaptionedValue[] {
  // One open field among the six is enough, since it is not yet known which of them a caption
  // means.
  const isDateMissing = Object.values(DATE_FIELDS).some((field) => !reading[field]);
  const isUseful = (value: string) => {
    const [isDate, isAmount] = [DATE_SHAPED.test(value), AMOUNT_SHAPED.test(value)];
    if (isDate && isDateMissing) return true;
    // A value shaped like a date or an amount is never tried as a name. If its field is already
    // filled, the caption is not asked about at all.
    return isAmount && reading.amount === null ? true : !isDate && !isAmount && NAME_SHAPED.test(value);
  };
  const pairs = new Map<string, CaptionedValue>();
  for (const signal of reading.labelValueSignals) {
    const [label, value] = [signal.label.trim(), signal.value.trim()];
    // The first useful value of a caption stays. A repeated caption can still get in later if its
    // earlier value was of no use.
    if (label && value && !pairs.has(label) && !KNOWN_HINT.test(label) && isUseful(value))
      pairs.set(label, { label, value });
  }
  return [...pairs.values()].slice(0, MAX_LABELS);
}

function applyRole(
  reading: HeuristicExtraction,
  role: LabelRole,
  pair: CaptionedValue,
  text: string,
): HeuristicExtraction {
  // A role that fits none of these branches changes nothing.
  const dateField = DATE_FIELDS[role];
  if (dateField) return withDate(reading, dateField, pair);
  if (role === 'total_amount') return withAmount(reading, text, pair);
  if (role === 'provider_name') return withProvider(reading, pair);
  return role === 'owner_name' ? withOwner(reading, pair) : reading;
}

/**
 * Adds a candidate for review and leaves the field itself open, so two captions with the same role
 * can both propose a day.
 */
function withDate(reading: HeuristicExtraction, field: DateFieldKey, pair: CaptionedValue) {
  const token = extractLeadingDateToken(pair.value);
  const value = toIsoDate(token);
  const { dateDecision } = reading;
  const decided = dateDecision.fields[field];
  // A day that a rule has settled is not touched, and a value without a readable date at its start
  // adds nothing.
  if (reading[field] || !value) return reading;
  const lead = {
    ...proposalOf(pair),
    field,
    value,
    status: 'needs_review',
    ambiguous: isAmbiguousNumericDate(token),
  } as const;
  const fields = {
    ...dateDecision.fields,
    [field]: { ...decided, candidates: [...(decided.candidates ?? []), lead] },
  };
  return { ...reading, dateDecision: { ...dateDecision, fields } };
}

function withAmount(reading: HeuristicExtraction, text: string, pair: CaptionedValue) {
  const { value } = pair;
  // The amount is set below, so the first caption that yields one wins and later ones stop here.
  if (reading.amount !== null) return reading;
  // The printed caption is replaced by one that the amount rules understand, because they would
  // make nothing of the unknown wording.
  const signal = extractFinancialSignalFromLabelValues([{ label: 'Total Amount', value }], {
    minScore: LEAST_AMOUNT_SCORE,
  });
  if (signal.amount === null) return reading;
  // A dollar sign alone does not say whose dollars are meant, so the text of the document is
  // asked. "US$ 40.00" keeps USD, while "$40.00" takes what the text suggests.
  const isBareDollar = signal.currency === 'USD' && !value.includes('US');
  const currency = isBareDollar ? new PaperCurrency(text).dollars() : signal.currency;
  const told = { ...proposalOf(pair), status: 'estimated' as const };
  // The shared proposal also holds a value, namely the printed text. The item's own value is
  // therefore put back after the spread.
  const items = signal.items.map((item) => ({ ...item, ...told, value: item.value, currency }));
  const { amount } = signal;
  const decision = createFinancialDecisionFromSignal(
    { ...signal, items, currency, confidence: CONFIDENCE, evidence: told.evidence },
    { amount, currency, strategy: source },
  );
  // Set after the decision is built, so that whatever status it came to, the amount is put up for
  // review.
  const financialDecision = { ...decision, status: 'needs_review' as const, reviewRequired: true };
  return { ...reading, amount, currency, financialDecision };
}

function withProvider(reading: HeuristicExtraction, pair: CaptionedValue): HeuristicExtraction {
  // Joins the end of the list, so proposals of the rules keep their places.
  return { ...reading, providerCandidates: [...reading.providerCandidates, proposalOf(pair)] };
}

function withOwner(reading: HeuristicExtraction, pair: CaptionedValue): HeuristicExtraction {
  const { ownerDecision } = reading;
  const proposal = { ...proposalOf(pair), role: 'owner' };
  // The list may be missing when the rules found no owner.
  const items = [...(ownerDecision.items ?? []), proposal];
  return { ...reading, ownerDecision: { ...ownerDecision, items } };
}

function proposalOf({ label, value }: CaptionedValue) {
  const reason = 'interpreted_label_role';
  // The evidence holds caption and value together: "Inhaber" with "Anna Berg" gives "Inhaber: Anna
  // Berg". The confidence is the same for every interpreted caption.
  return { value, source, confidence: CONFIDENCE, reason, evidence: `${label}: ${value}` };
}
