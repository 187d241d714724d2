/*
 * Decides whether a piece of text is a caption, and holds the phrases that the layout readers look
 * for. The lists are compiled once at load and joined, identifier captions first. The joined list
 * serves to cut long lines before their captions and to find captions among the words of a line,
 * while looksLikeLabel serves the pairing. That test works in two directions: it admits a text as
 * a caption and bars it as a value, so a new phrase can also make values disappear.
 */
import { cleanBlockText } from '../../text/block-text.ts';
import { comparableText } from '../../text/text-forms.ts';
import {
  type FlexiblePhrase,
  findPhrase,
  flexiblePhrase,
  squeeze,
} from '../identifier-metadata/flexible-phrase.ts';

/**
 * Measured on the comparable form, not on the raw text: 80 characters still pass, 81 do not.
 */
const LONGEST_LABEL = 80;
/**
 * Takes in "fein" but not "gstin", which therefore also matches inside a longer word.
 */
const LONGEST_ABBREVIATION = 4;

/** What forms call their numbers. */
const IDENTIFIER_PHRASES = [
  'uan|universal account number|employer identification number',
  'federal employer identification number|ein|fein|alien registration number|alien number',
  'uscis number|uscis receipt number|receipt number|i-94 number|i 94 number|admission record number',
  'parcel number|parcel no|parcel id|property id|tax parcel|apn|assessor parcel number',
  'routing number|routing no|aba number|group number|group no|policy number|policy no',
  'certificate number|certificate no|certificate id|document id|document number|document no',
  'registration number|registration no|regn no|reg no|registered document number',
  'registered document no|deed number|deed no|book number|book no|serial number|serial no',
  'allotment number|allotment no|transfer memorandum no|acknowledgement number',
  'acknowledgment number|acknowledgement no|acknowledgment no|reference number|reference no|ref no',
  'booking reference|pnr|unique doc reference|unique document reference|account number|account no',
  'a/c no|loan account number|loan account no|loan a/c no|member id|member number|member no',
  'employee id|employee code|emp id|emp code|invoice number|invoice no|bill number|bill no',
  'receipt no|payment transaction number|payment transaction no|challan identification number',
  'challan number|challan no|cin|application id|application number|application no|passport number',
  'passport no|aadhaar number|aadhaar no|aadhar number|aadhar no|uidai|uid|pan|pan no|pan number',
  'permanent account number|gstin|gst number|gst no|license number|licence number|license no',
  'licence no|dl no|vehicle registration number|vehicle reg no|rc number|rc no|vin',
  'vehicle identification number|patient id|patient number|patient no|roll number|roll no',
  'student id|student number|case number|case no|consumer number|consumer no|subscriber number',
  'subscriber no|service number|service no|folio number|folio no|visa number|visa no|e-visa number',
  'tax id|tin|vat number|vat no|ssn|social security number|social security no',
]
  .flatMap((names) => names.split('|'))
  .map(flexiblePhrase);

/**
 * Kept apart from the identifier phrases because the abbreviations are drawn from those alone.
 * "name" has four letters too, and as an abbreviation it would no longer be found in "Surname".
 */
const OTHER_PHRASES = [
  'document title',
  'name of document',
  'provider',
  'issuer',
  'issued by',
  'authority',
  'name',
  'owner',
  'holder name',
  'applicant name',
  'account holder',
  'customer name',
  'patient name',
  'employee name',
  'student name',
  "father's / husband's name",
  "father's or husband's name",
  'father / husband name',
  "father's name",
  "mother's name",
  "spouse's name",
  "husband's name",
  "wife's name",
  'guardian name',
  'beneficiary name',
  'subscriber name',
  'cardholder name',
  'card holder name',
  'nominee name',
  'member name',
  'insured name',
  'policyholder name',
  'policy holder name',
  'candidate name',
  'passenger name',
  'traveller name',
  'traveler name',
  'depositor name',
  'consignee name',
  'buyer',
  'seller',
  'transferee',
  'transferor',
  'property description',
  'property address',
  'sold property situated',
  'address',
  'issue date',
  'expiry date',
  'registration date',
  'date of issue',
  'k y c',
  'kyc',
  'amount',
  'total',
  'currency',
].map(flexiblePhrase);

/** Every caption that the layout readers recognise. Where several fit, the first is taken. */
export const KNOWN_LABEL_PHRASES: readonly FlexiblePhrase[] = Object.freeze([
  ...IDENTIFIER_PHRASES,
  ...OTHER_PHRASES,
]);

/** Short names of numbers, such as "PAN", which also stand inside the names of people. */
const ABBREVIATIONS = new Set(
  IDENTIFIER_PHRASES.map(({ text }) => text).filter((text) => text.length <= LONGEST_ABBREVIATION),
);

/**
 * Whether a text reads as a known caption: it holds one, if only as a part of a word as in "Surname". Abbreviations
 * count as whole words, for "Kevin" and "Martin" are no captions.
 */
export function looksLikeLabel(value: unknown): boolean {
  const text = cleanBlockText(value);
  const normalized = comparableText(text);
  // Text without comparable characters is no caption, and neither is a long sentence that merely
  // mentions one.
  if (!normalized || normalized.length > LONGEST_LABEL) return false;
  // The outer spaces let an abbreviation match at either end: " pan no " contains " pan ", whereas
  // " kevin " does not contain " vin ".
  const words = ` ${normalized} `;
  // Computed once here, as the loop below may try the whole list of phrases on the same text.
  const squeezed = squeeze(text);
  // The cheap containment test goes first and findPhrase runs only when it fails. An abbreviation
  // rejected as part of a word still reaches findPhrase, so the whole-word rule depends on that
  // function as well.
  return KNOWN_LABEL_PHRASES.some(
    (phrase) =>
      words.includes(ABBREVIATIONS.has(phrase.text) ? ` ${phrase.normalized} ` : phrase.normalized) ||
      findPhrase(phrase, text, squeezed) !== null,
  );
}
