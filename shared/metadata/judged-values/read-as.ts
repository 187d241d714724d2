import { MONTH_NAME_PATTERN } from '../date-metadata/month-names.ts';
import { plainWords } from '../printed-names/page-layout.ts';

const words = new Map<string, string>();
const MOST_WORDS = 20_000;
const SHORTEST_MISREAD = 4;

/** The words of a text, in small letters. What recognisers take for one another is the same: "lnvoice" is "invoice". */
export function wordsOf(text: string): string[] {
  return plainWords(text).map(asRead);
}

function asRead(word: string): string {
  if (word.length < SHORTEST_MISREAD) return withoutFigures(word);
  const known = words.get(word);
  if (known !== undefined) return known;
  if (words.size === MOST_WORDS) words.clear();
  const figures = word.match(/\d/g)?.length ?? 0;
  const read =
    /\p{L}/u.test(word) && figures < word.length / 2
      ? word
          .replace(/rn/g, 'm')
          .replace(/0/g, 'o')
          .replace(/[1li]/g, 'i')
          .replace(/5/g, 's')
          .replace(/8/g, 'b')
      : word;
  const plain = withoutFigures(read);
  words.set(word, plain);
  return plain;
}

/** Which figures they are says nothing of what stands beside them. */
function withoutFigures(word: string): string {
  return word.replace(/\d/g, '9');
}

/** What a text looks like: "AB-2024/17" is "A2-94/92". */
export function shapeOf(text: string): string {
  return text.replace(/\p{L}+|\d+/gu, (run) => `${/\d/.test(run) ? '9' : 'A'}${Math.min(run.length, 12)}`);
}

const MISREAD_FIGURES = /(?<![\p{L}\d])[\dOolI|](?:[\dOolI|]|[.,/-](?=[\dOolI|]))*(?![\p{L}\d])/gu;
const MISREAD_DATE = /^[OolI|]{1,2}([./-])[OolI|]{1,2}\1/;
/** "0ctober", "Ju1y" */
const MISREAD_MONTH = /(?<![\p{L}\d])(?=\p{L}*[01])[\p{L}01]{3,9}(?![\p{L}\d])/gu;
const MONTH = new RegExp(`^(?:${MONTH_NAME_PATTERN})$`, 'i');

/** The text with figures where a recogniser read letters inside a number, and letters inside a month. Nothing shifts. */
export function withFigures(text: string): string {
  return text
    .replace(MISREAD_FIGURES, (run) =>
      /\d/.test(run) || MISREAD_DATE.test(run) ? run.replace(/[Oo]/g, '0').replace(/[lI|]/g, '1') : run,
    )
    .replace(MISREAD_MONTH, (word) => {
      const month = word.replace(/0/g, 'o').replace(/1/g, 'l');
      return MONTH.test(month) ? month : word;
    });
}
