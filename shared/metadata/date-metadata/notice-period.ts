import { cleanText } from '../../text/text-forms.ts';

/** How long before its end a contract must be cancelled, with the sentence that says so. */
export interface NoticePeriod {
  readonly days: number;
  readonly evidence: string;
}

const NUMBER_WORDS =
  'one two three four five six seven eight nine ten eleven twelve fourteen fifteen thirty sixty ninety'.split(
    ' ',
  );
const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 30, 60, 90];
const DAYS_OF_UNIT: Readonly<Record<string, number>> = { day: 1, week: 7, month: 30 };

const COUNT = String.raw`(?:(?:${NUMBER_WORDS.join('|')})\s*\(\s*)?(\d{1,3}|a|${NUMBER_WORDS.join('|')})\s*\)?`;
const PERIOD = String.raw`${COUNT}[\s-]*(?:calendar |clear |business |full )?(day|week|month)(?:['’]s|s['’]?)?`;
const FORMS: readonly RegExp[] = [
  // "30 days' prior written notice"
  new RegExp(
    String.raw`\b${PERIOD}\s+(?:of\s+)?(?:(?:prior|advance|written|previous|in writing|or)\s+){0,3}notice\b`,
    'giu',
  ),
  // "Notice period: 2 months"
  new RegExp(
    String.raw`\bnotice period\b(?:\s+(?:is|of|shall be|for either party|required))*\s*[:–-]?\s*${PERIOD}`,
    'giu',
  ),
];
const ENDS_CONTRACT =
  /\b(?:terminat\w*|cancel\w*|vacat\w*|non-?renew\w*|not to renew|resign\w*|end(?:s|ed|ing)? (?:the|this)|quit|move out|notice period)\b/iu;
/** Notice of something else, or the short one for a tenant who doesn't pay. */
const OTHER_NOTICE =
  /\b(?:non-?payment|breach\w*|default\w*|cure\w*|enter|entry|inspect\w*|increase\w*|violat\w*|failure)\b/iu;
const REACH = 160;

/** The one notice period of a contract; null when it names none, or several for its parties. */
export function readNoticePeriod(rawText: string): NoticePeriod | null {
  const text = cleanText(rawText);
  const found = FORMS.flatMap((form) => [...text.matchAll(form)]).flatMap((match): NoticePeriod[] => {
    const evidence = sentenceAround(text, match.index, match.index + match[0].length);
    const days = countOf(match[1]) * (DAYS_OF_UNIT[match[2]?.toLowerCase() ?? ''] ?? 0);
    const isOfContract = ENDS_CONTRACT.test(evidence) && !OTHER_NOTICE.test(evidence);
    return days > 0 && isOfContract ? [{ days, evidence }] : [];
  });
  const [first] = found;
  return first && found.every(({ days }) => days === first.days) ? first : null;
}

function countOf(text = ''): number {
  const word = text.toLowerCase();
  if (word === 'a') return 1;
  return NUMBERS[NUMBER_WORDS.indexOf(word)] ?? Number(word);
}

/** The sentence that the stretch stands in, as far as it says what the notice is for. */
function sentenceAround(text: string, start: number, end: number): string {
  const before =
    text
      .slice(Math.max(0, start - REACH), start)
      .split(/[.;]\s/u)
      .at(-1) ?? '';
  const after = text.slice(end, end + REACH).split(/[.;](?:\s|$)/u)[0] ?? '';
  return `${before}${text.slice(start, end)}${after}`.trim();
}
