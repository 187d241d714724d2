import { MONTH_WORD_PATTERN } from '@korvano/shared/metadata/date-metadata/month-names.ts';

/** The form in which papers state what a question asks for. */
export interface AnswerForm {
  /** How the question begins, or one of its words. */
  readonly asks: RegExp;
  readonly states: RegExp;
  /** Whatever has this form may be the answer: a sum, a day, a name. "Not" and "may" stand anywhere. */
  readonly isValue: boolean;
}

const MONTH = `(?:${MONTH_WORD_PATTERN}|(?:mär|mai|okt|dez)\\p{L}*)`;
const NUMBER = '(?:\\d+|one|two|three|four|five|six|seven|eight|nine|ten|twelve|fourteen|thirty|a)';
const SPAN = `\\b${NUMBER}\\)?[ -](?:\\p{L}+ )?(?:minute|hour|day|night|week|month|year)s?\\b`;
const DATE = `\\b\\d{1,2}(?:st|nd|rd|th)?(?: day of| of)?[ ./-]?${MONTH}\\b|\\b${MONTH}\\.? \\d{1,4}\\b|\\b\\d{1,4}[./-]\\d{1,2}[./-]\\d{2,4}\\b|\\b\\d{1,2}(?:st|nd|rd|th)\\b`;
const CLOCK = '\\b\\d{1,2}[:.]\\d\\d\\b|\\b\\d{1,2} ?[ap]\\.?m\\b';
/** "4.00" is a sum as well. */
const DAYTIME = '\\b\\d{1,2}:\\d\\d\\b|\\b\\d{1,2} ?[ap]\\.?m\\b';
const CURRENCY = `(?:\\p{Sc}|\\b(?:${Intl.supportedValuesOf('currency').join('|')}|Rs\\.?|RM|R|N|S/))`;
const SUM = `${CURRENCY} ?-?\\d|\\d ?(?:${CURRENCY}|%)|(?<![\\d./-])\\d[\\d., ]*[.,]\\d\\d(?![\\d./-]|[.,]\\d)|(?<![\\d./-])\\d{1,3}(?:,\\d{3})+|\\b(?:free|no charge|none)\\b`;

/** The first that fits holds. */
const VALUES: readonly Omit<AnswerForm, 'isValue'>[] = [
  { asks: /\be-?mail\b/, states: /\S@\S/ },
  {
    asks: /\b(?:phone|telephone|hotline|call|ring|reach)\b/,
    states: /\+?\(?\d[\d ()./-]{5,}\d|\b[\w-]+\.\w{2,}\b/,
  },
  { asks: /\bwhat time\b/, states: new RegExp(CLOCK, 'iu') },
  { asks: /\bhow (?:long|soon)\b|\bhow much (?:time|notice)\b/, states: new RegExp(`${SPAN}|${DATE}`, 'iu') },
  {
    asks: /\bhow often\b/,
    states: /\b(?:daily|weekly|monthly|yearly|annually|once|twice|every|each|per|times)\b/i,
  },
  {
    asks: /\bhow (?:much|high)\b|^what(?!.*\b(?:number|date|if)\b).*\b(?:cost|price|fee|salary|balance|rent|fine|premium|spend|earn|pay|worth|total|tax)\b/,
    states: new RegExp(SUM, 'u'),
  },
  {
    asks: /\bhow (?:many|old|tall|big|fast|far)\b/,
    states: /\d|\b(?:one|two|three|four|five|six|seven|eight|nine|ten)\b/i,
  },
  {
    asks: /\bwhen\b|\b(?:date|day|deadline|until)\b/,
    states: new RegExp(`${DATE}|${SPAN}|${DAYTIME}|\\b(?:\\p{L}+day|immediately|every|each|next)\\b`, 'iu'),
  },
  { asks: /\bnumber\b|\bcode\b|\biban\b/, states: /\d{2}/ },
  { asks: /^who\b(?! pays\b)|\bwhose\b|\bname\b/, states: /\p{Lu}[\p{L}.'-]+ (?:\p{L}+ )?\p{Lu}|: ?\p{Lu}/u },
  {
    asks: /^where\b|\baddress\b/,
    states: /\b(?:in|at|near) \p{Lu}|\d+ \p{Lu}|: ?\p{Lu}|\b(?:[Pp]lace|PLACE|[Ll]ocation|[Aa]ddress)\b/u,
  },
];
const RULES: readonly Omit<AnswerForm, 'isValue'>[] = [
  { asks: /^why\b/, states: /\b(?:because|due to|since|as|reason|not|no)\b/i },
  {
    asks: /^(?:can|may|could|am|do|does|is|are|will|must|should)\b/,
    states:
      /\b(?:not|no|only|may|can|must|shall|will|is|are|includ\w+|cover\w*|allowed|permitted|yes)\b|n['’]t\b/i,
  },
];

const FORMS: readonly AnswerForm[] = [
  ...VALUES.map((form) => ({ ...form, isValue: true })),
  ...RULES.map((form) => ({ ...form, isValue: false })),
];

/** What an answer to the question looks like; undefined where that can be anything. */
export const answerFormOf = (question: string): AnswerForm | undefined =>
  FORMS.find(({ asks }) => asks.test(question));
