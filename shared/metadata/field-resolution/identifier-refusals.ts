import { cleanText, comparableText } from '../../text/text-forms.ts';
import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { IDENTIFIER_ROLE_PRIORITY_BY_PROFILE } from './identifier-priorities.ts';
import { findNumberPlaces, type NumberPlace } from './number-places.ts';

interface JudgedIdentifier {
  /** The caption and the key, in comparable form. */
  readonly label: string;
  readonly value: string;
  /** The value's letters and digits. */
  readonly compact: string;
  readonly evidence: string;
  /** What the evidence prints in front of the value. */
  readonly before: string;
  /** Where the value stands in the evidence and in the whole text. */
  readonly places: readonly NumberPlace[];
  readonly source: string;
}

const SHORTEST = 5;
/** Small firms number their invoices from 1 on; the form of an invoice says which number that is. */
const SHORTEST_OF_INVOICE = 2;
const LONGEST = 36;
const LONGEST_CAPTION_WORDS = 4;

const OTHER_NUMBER_LABEL =
  /\b(?:phone|mobile|telephone|email|address|pin|pincode|postal|zip|amount|total|balance|currency)\b/;
/** The number of a birth's certificate or registration is no date. */
const DATE_LABEL =
  /\b(?:date|dob|birth(?! (?:certificate|registration|entry|record))|expiry|valid|renewal|period)\b/;
const NUMBER_LABEL =
  /\b(?:identifier|registration|reference|certificate|document|deed|transfer|allotment|folio|booking|parcel|apn|case|invoice|receipt|policy|account|number|no)\b/;

const DATE = /^(?:\d{4}-\d{2}-\d{2}|\d{1,2}[/-]\d{1,2}[/-]\d{2,4})$/;
const ADDRESS_PART =
  /^(?:sector|block|plot|house|flat|floor|road|street|lane|pin|pincode|postal|zip)[ :/-]*[a-z0-9-]*\d/i;
const PLACE_WITH_POSTCODE = /^[a-z][a-z .'-]{2,40}[- ]\d{5,6}$/i;
const PLACE_EVIDENCE =
  /\b(?:address|city|district|state|pin|pincode|postal|zip|road|street|nagar|sector|kolkata|delhi|mumbai|noida|india)\b/i;
const POSTCODE_EVIDENCE =
  /\b(?:address|residing|resident|sector|road|street|district|state|pin|postal|zip|property|flat|plot|tower|noida|delhi|pradesh|india|nagar|west|east)\b/i;

/** The small print in which a company names its registrations. */
const COMPANY_PARTICULARS =
  /\bregistered (?:in (?:england|scotland|wales|ireland|northern)|office)\b|\b(?:company|co\.?) (?:registration|reg\.?|number|no\.?)(?! ?(?:card|certificate))\b/i;
/** "447-188-204-000 SSS" runs into the next caption. */
const NUMBER_WITH_CAPTION =
  /(?:\d[ -]?){8,} [A-Z]{2,}$|\d[A-Z]{5,}$|\d ?(?:loan|date|name|type|class|page|plan|code|dob|sex|ref|naic)$|^[A-Za-z]{4,} \d/i;
/** A chassis number of another length was misread. */
const CHASSIS_NUMBER = /^[A-HJ-NPR-Z\d]{17}$/i;
/** Of the card that paid only the last figures are printed. */
const PAYMENT_CARD = /^[X*•]{8,}\d{4}$/i;
/** "Visa-8366 -1030.53", "Ref #: 153071494, Card: VISA" */
const CARD_PAYMENT =
  /\bvisa\b[^\p{L}]{0,3}(?:x+|\*+|\d{4}\b)|\bvisa (?:debit|credit|card|payment|electron)\b|\bcard\b[^\d]{0,12}\bvisa\b|\b(?:approval|auth(?:ori[sz]ation)?|merchant|contactless|entry)\b/iu;
const TELEPHONE = /^\(?\d{3}\)?[-. ]\d{3}[-.]\d{4}$|^(?:1-)?8\d\d-\d{3}-\d{4}$|^0\d{2,4} \d{3,4} ?\d{3,4}$/;
const TELEPHONE_CAPTION =
  /(?:\b(?:tel(?:ephone|efon)?|t[ée]l(?:[ée]phone)?|phone|fax|mobile|cell)\b[^\d]{0,14}|(?:\b(?:call(?: us)?(?: on| at)?|ring|contact|(?:customer |kunden)?-?service|support|helpline|whatsapp|hotline)|☎|📞)[^\p{L}\d]{0,4})$/iu;
/** Longer ones are no telephones, whatever stands before them. */
const LONGEST_TELEPHONE = 13;
/** "Greensboro, North Carolina 27406", "Austin, TX 78701" */
const TOWN_BEFORE = /, ?(?:\p{Lu}[\p{L}.]+ ?){1,3} ?$|\b(?!ID|NO|NR)[A-Z]{2},? $/u;
/** "HCBS12345 - PAGE 1 OF 4" is what whoever printed the paper calls its form. */
const PAGE_COUNT = /\bpage \d+ of \d+\b/i;
/** "$52500", "Total bill: n 52500" */
const SIGN_OF_MONEY =
  /(?:[$€£¥₹] ?|\b(?:sub)?(?:total|amount|sum|balance|price|cost|summe|betrag|montant|importe|bedrag)\b(?:(?!\b(?:no|nr|number|id|ref|account)\b)[^\d]){0,14})$/iu;
const LONGEST_SUM = 8;
/** What a number's first or last piece never is: "PO BOX 1701", "NO. 001". */
const WORD_IN_NUMBER = /^\P{L}*(?:\p{L}{4,}|no|nr|box|po|date|ref)\P{L}*$/iu;
const SHORTEST_WHOLE_NUMBER = 7;
const CENTS = /^[.,]\d{2}(?![\d.,-])/;
const INCIDENTAL_CODE = /\b(?:code-excl|excl\d+)\b|https?:|(?:^|\.)(?:com|org|net|gov|edu)\//i;
const END_OF_PATH = /\/[a-z0-9]{3,}$/i;
const PRODUCT_OR_CLAUSE =
  /\b(?:product uin|add[ -]?on|waiting period|exclusion|section [a-z]|restore|rider|optional cover|contact (?:no|number)|phone|mobile|call)\b/i;

/** In the order in which they are tried. */
const REFUSALS: readonly (readonly [reason: string, holds: (item: JudgedIdentifier) => boolean])[] = [
  ['empty_identifier_candidate', ({ value }) => value === ''],
  [
    'identifier_length_invalid',
    ({ compact, source }) =>
      compact.length < (source === 'invoice_form' ? SHORTEST_OF_INVOICE : SHORTEST) ||
      compact.length > LONGEST,
  ],
  // "0000 0000" stands where a number will be, also where the recogniser took zeros for letters.
  ['identifier_is_placeholder', ({ compact }) => /^[a-z]{0,2}(?:[0o]+|x+)$/.test(compact)],
  ['identifier_has_no_digit', ({ compact }) => !/\d/.test(compact)],
  ['identifier_label_is_not_document_id', ({ label }) => OTHER_NUMBER_LABEL.test(label)],
  ['identifier_label_is_date', ({ label }) => DATE_LABEL.test(label)],
  ['identifier_value_is_date', ({ value }) => DATE.test(value)],
  ['identifier_value_is_address_fragment', isAddressPart],
  ['identifier_value_has_caption', ({ value }) => NUMBER_WITH_CAPTION.test(value)],
  [
    'identifier_value_is_payment_card',
    ({ compact, value }) => PAYMENT_CARD.test(compact) || PAYMENT_CARD.test(value),
  ],
  ['identifier_is_of_payment', ({ label, evidence }) => /^visa\b/.test(label) && CARD_PAYMENT.test(evidence)],
  ['identifier_is_misread', ({ label, compact }) => /\bvin$/.test(label) && !CHASSIS_NUMBER.test(compact)],
  [
    'identifier_value_is_telephone',
    ({ value, compact, places }) =>
      TELEPHONE.test(value) ||
      (/^[\d+(]/.test(value) &&
        compact.length <= LONGEST_TELEPHONE &&
        places.some(({ before }) => TELEPHONE_CAPTION.test(before))),
  ],
  [
    'identifier_value_is_amount',
    ({ value, compact, places }) =>
      /^[\d,]+$/.test(value) &&
      compact.length <= LONGEST_SUM &&
      places.some(({ before, behind }) => SIGN_OF_MONEY.test(before) || CENTS.test(behind)),
  ],
  [
    'identifier_value_is_joined',
    ({ places }) => places.length > 0 && places.every(({ parts }) => isJoined(parts)),
  ],
  [
    'identifier_is_of_print',
    ({ source, evidence }) => source === 'unlabeled_identifier_context' && PAGE_COUNT.test(evidence),
  ],
  ['identifier_is_of_issuing_company', ({ evidence }) => COMPANY_PARTICULARS.test(evidence)],
  [
    'identifier_value_is_postal_code',
    ({ compact, evidence, places }) =>
      (/^\d{6}$/.test(compact) && POSTCODE_EVIDENCE.test(evidence)) ||
      (/^\d{5}(?:\d{4})?$/.test(compact) && places.some(({ before }) => TOWN_BEFORE.test(before))),
  ],
  [
    'identifier_value_is_incidental_code',
    ({ value, label }) =>
      INCIDENTAL_CODE.test(value) || (END_OF_PATH.test(value) && !NUMBER_LABEL.test(label)),
  ],
  [
    'identifier_context_is_product_or_clause',
    ({ source, evidence }) => source === 'unlabeled_identifier_context' && PRODUCT_OR_CLAUSE.test(evidence),
  ],
];

/**
 * Why the number cannot be the document's, or the empty text when it can. Whatever caption found it, the whole text may
 * show elsewhere that it is something else.
 */
export function identifierRejectionReason(item: IdentifierItem, profileId = '', text = ''): string {
  const value = cleanText(item.canonicalValue) || cleanText(item.rawValue) || cleanText(item.value);
  const evidence = cleanText(item.evidence);
  const start = evidence.indexOf(value);
  const compact = comparableIdentifier(value);
  const judged: JudgedIdentifier = {
    label: comparableText(`${item.label} ${item.key}`),
    value,
    compact,
    evidence,
    before: start < 0 ? '' : evidence.slice(0, start),
    places: findNumberPlaces(compact, `${evidence}\n${text}`),
    source: item.source,
  };
  const reason = REFUSALS.find(([, holds]) => holds(judged))?.[0];
  return (
    reason ?? (isOfSomebody(item.key, judged.before, profileId) ? 'identifier_is_of_somebody_named' : '')
  );
}

/** A passport or a licence whose number a sentence tells, on a paper that carries none, is that of somebody whom it names. */
function isOfSomebody(key: string, before: string, profileId: string): boolean {
  const numbers: readonly string[] =
    IDENTIFIER_ROLE_PRIORITY_BY_PROFILE[profileId as DocumentProfileId] ?? [];
  const isTold = before.split(' ').length > LONGEST_CAPTION_WORDS;
  return isTold && /^(?:passport|license)_number$/.test(key) && numbers.length > 0 && !numbers.includes(key);
}

/** The form in which two readings are the same number. */
export function comparableIdentifier(value: unknown): string {
  return comparableText(value).replaceAll(' ', '');
}

function isAddressPart({ value, evidence }: JudgedIdentifier): boolean {
  return ADDRESS_PART.test(value) || (PLACE_WITH_POSTCODE.test(value) && PLACE_EVIDENCE.test(evidence));
}

/** Whether a blank parts it from a word, or a whole number from what stood in the next box. */
function isJoined(parts: readonly string[]): boolean {
  const [first = ''] = parts;
  const isWhole = first.length >= SHORTEST_WHOLE_NUMBER && /\p{L}/u.test(first) && /\d/.test(first);
  return parts.length > 1 && (isWhole || parts.some((part) => WORD_IN_NUMBER.test(part)));
}
