import { MONTH_NAME_PATTERN } from '@korvano/shared/metadata/date-metadata/month-names.ts';
import { NOMINEES, PARENTS, SPOUSES } from '@korvano/shared/names/relatives.ts';
import { cleanText, comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { wholeWords } from '@korvano/shared/text/word-patterns.ts';

// Which texts are captions, which are values, and which value fits which caption. Captions are matched in their
// comparable form, so that a word of a list stands between blanks.

const MAX_LABEL_LENGTH = 90;
const MAX_VALUE_LENGTH = 180;

const LABEL = wholeWords(
  'name|number|no|id|date|amount|total|address|location|place|provider|issuer|issued|authority',
  `${PARENTS}|${SPOUSES}|${NOMINEES}`,
  'uan|kyc|k y c|pan|aadhaar|aadhar|passport|license|licence',
  'registration|certificate|reference|account|employee|member|policy|application',
);

/** Forms whose names carry a digit. */
const NUMBERED_FORM = wholeWords('i 94|i94|w 2|1099|1040|k 1|kyc|k y c');

const DIGIT = /[0-9]/;
const LATIN_LETTER = /[a-z]/i;
const CURRENCY_SIGN = /\p{Sc}/u;

/** The text is a caption by its words, or could be one. A whole line such as "Name: Kestrel Holdings" is one too. */
export function isLikelyLayoutLabel(value: unknown): boolean {
  const text = cleanText(value);
  const label = comparableAnyScript(text);
  if (label === '' || label.length > MAX_LABEL_LENGTH || text.includes('|')) return false;
  if (/[.!?]$/.test(text) && !/\b(?:k\.?\s?y\.?\s?c|d\.?\s?o\.?\s?b)\.?$/i.test(text)) return false;
  if (DIGIT.test(label) && !/[:#]$/.test(text) && !NUMBERED_FORM.test(label)) return false;
  return LABEL.test(label);
}

export function isLikelyLayoutValue(value: unknown): boolean {
  const text = cleanText(value);
  return text !== '' && text.length <= MAX_VALUE_LENGTH && (DIGIT.test(text) || !isLikelyLayoutLabel(text));
}

/** A kind of caption, and the shape of what stands behind it. */
interface LabelClass {
  readonly label: RegExp;
  readonly fits: (value: string, label: string) => boolean;
}

const DATE = new RegExp(
  '\\b(?:[0-9]{1,2}[/.-][0-9]{1,2}[/.-][0-9]{2,4}|[0-9]{4}[/.-][0-9]{1,2}[/.-][0-9]{1,2}' +
    `|${MONTH_NAME_PATTERN})\\b`,
  'i',
);
const YEAR = /\b[0-9]{4}\b/;
const NO_DATE = wholeWords('vid|aadhaar|aadhar|address|road|street|nagar|district|state|pin|zip');
const NO_ADDRESS =
  /^(?:yes|no|male|female)$|\b(?:electronically generated|validity unknown|downloaded|printed|information)\b/i;
const PLACE = wholeWords(
  'road|street|nagar|city|village|district|state|pradesh|bengal|pin|zip|po|ps|post|plot|flat|house|ghat',
);

/** The first class whose words the caption holds is the only one that counts. */
const LABEL_CLASSES: readonly LabelClass[] = [
  {
    label: /\b(?:kyc|k ?y ?c)\b/,
    fits: (value) => /^(?:yes|no|verified|not verified)$/i.test(value),
  },
  {
    label: wholeWords(
      'number|no|id|uan|account|pan|aadhaar|aadhar|passport|license|licence|registration|certificate|reference',
      'receipt|application',
    ),
    fits: (value) => DIGIT.test(value) && !isLikelyLayoutLabel(value),
  },
  {
    label: wholeWords(
      `name|${PARENTS}|${SPOUSES}|${NOMINEES}`,
      'buyer|seller|transferor|transferee|tenant|landlord|borrower',
    ),
    fits: (value) => LATIN_LETTER.test(value) && !DIGIT.test(value) && !isLikelyLayoutLabel(value),
  },
  {
    label: wholeWords('date|dob|birth|expiry|issue|issued|renewal'),
    fits: (value, label) =>
      (DATE.test(value) || (/\b(?:year|birth|dob)\b/.test(label) && YEAR.test(value))) &&
      !NO_DATE.test(value) &&
      !isLikelyLayoutLabel(value),
  },
  {
    label: wholeWords('amount|total|currency'),
    fits: (value) =>
      (LATIN_LETTER.test(value) || DIGIT.test(value) || CURRENCY_SIGN.test(value)) &&
      !isLikelyLayoutLabel(value),
  },
  {
    label: wholeWords('address|location|place'),
    fits: (value) => !NO_ADDRESS.test(value) && (DIGIT.test(value) || PLACE.test(value)),
  },
];

/** Captions that take a value by their words where its shape says nothing. */
const WORDED_VALUES: readonly LabelClass[] = [
  {
    label: wholeWords(
      'provider|issuer|authority|department|office|ministry|bank|insurer|hospital|school|university',
    ),
    fits: (value) => LATIN_LETTER.test(value) && !CURRENCY_SIGN.test(value),
  },
  { label: wholeWords('status|type'), fits: (value) => /^[a-z][a-z ]{1,40}$/i.test(value) },
];

/** Whether the value has the shape that the caption asks for. */
export function isStackedValueCompatibleByShape(labelText: unknown, valueText: unknown): boolean {
  return fitsFirstClass(LABEL_CLASSES, comparableAnyScript(labelText), cleanText(valueText));
}

/** Whether the value can stand behind the caption. */
export function isLayoutValueCompatible(labelText: unknown, valueText: unknown): boolean {
  const label = comparableAnyScript(labelText);
  const value = cleanText(valueText);
  return fitsFirstClass(LABEL_CLASSES, label, value) || fitsFirstClass(WORDED_VALUES, label, value);
}

function fitsFirstClass(classes: readonly LabelClass[], label: string, value: string): boolean {
  if (label === '' || value === '') return false;
  return classes.find((known) => known.label.test(label))?.fits(value, label) ?? false;
}
