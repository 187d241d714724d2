import { isUnparted, stopWordsOf, wordsOf } from '@korvano/shared/search/query-terms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { FAMILY } from '../search-query-plan/topics.ts';
import { SAYS_NO_ANSWER } from '../words/idle-words.ts';
import { inSingleWords } from '../words/phrases.ts';
import { LEAST_BEGINNING, stemOf, stemsIn, writtenBeginningOf } from '../words/stems.ts';
import { synonymsOf } from '../words/synonyms.ts';
import { formsOf } from '../words/word-forms.ts';
import { type AnswerForm, answerFormOf } from './answer-forms.ts';

/** What is looked for in papers to answer a question. */
export interface AskedQuestion {
  readonly words: readonly AskedWord[];
  /** Stems of all others: "You can get it" answers "When can I get it?" rather than a line that only names it. */
  readonly smallWords: readonly string[];
  /** Undefined where the answer can be anything. */
  readonly form: AnswerForm | undefined;
}

export interface AskedWord {
  readonly word: string;
  readonly stem: string;
  /** Stems of what a paper may say instead. */
  readonly synonyms: ReadonlySet<string>;
}

export function readQuestion(question: string): AskedQuestion {
  const isStopWord = stopWordsOf(question);
  const asked = question.toLowerCase().replaceAll('’', "'");
  const said = wordsOf(inSingleWords(asked)).filter((word) => word.length > 1);
  const isTelling = (word: string) => !isStopWord(word) && !SAYS_NO_ANSWER.has(word);
  const telling = said.filter(isTelling);
  const words = new Map(telling.map((word) => [stemOf(word), word]));
  return {
    words: [...words].map(([stem, word]) => ({
      word,
      stem,
      synonyms: new Set(synonymsOf(stem).map(stemOf)),
    })),
    smallWords: said.filter((word) => !isTelling(word)).map(stemOf),
    form: answerFormOf(asked),
  };
}

const RELATIVE = new RegExp(`^(?:${FAMILY})s?$`);

export const namesRelative = ({ word }: AskedWord): boolean => RELATIVE.test(word);

export const SYNONYM = 0.75;

/** 1 for the word itself in whatever form, less for what may stand for it or begins as it does. */
export function likenessOf({ stem, synonyms }: AskedWord, stems: ReadonlySet<string>): number {
  if (isIn(stems, stem)) return 1;
  for (const synonym of synonyms) if (stems.has(synonym)) return SYNONYM;
  if (stem.length < LEAST_BEGINNING) return 0;
  // "temperature" and "Temp", "frame number" and "framenr"
  for (const other of stems)
    if (other.length >= LEAST_BEGINNING && (other.startsWith(stem) || stem.startsWith(other))) return 0.6;
  return 0;
}

const isIn = (stems: ReadonlySet<string>, stem: string): boolean =>
  stems.has(stem) || (isUnparted(stem) && [...stems].some((other) => other.includes(stem)));

/** Whether they have the word, or what surely means the same: what is only related may be of another thing. */
export function isSurelySaidIn({ word, stem }: AskedWord, stems: ReadonlySet<string>): boolean {
  return (
    isIn(stems, stem) || formsOf(word).some((form) => [...stemsIn(form)].every((part) => stems.has(part)))
  );
}

/** Forms under which the index may have the word, each as a beginning. */
export function writtenFormsOf({ word, stem }: AskedWord): readonly string[] {
  return [writtenBeginningOf(word), ...synonymsOf(stem)];
}

/** Names in several parts, which mean something else apart: "T-Mobile" is no mobile. */
export const joinedNamesIn = (question: string): readonly string[] =>
  (question.match(/(?<![\p{L}\d])\p{Lu}[\p{L}\d]*(?:[-&][\p{L}\d]+)+/gu) ?? []).map(comparableAnyScript);

/** Stems of the names that a question is written with: "Karen Perez", of a sentence that isn't all in capitals. */
export function namesIn(question: string): ReadonlySet<string> {
  if (!/\p{Ll}{3}/u.test(question)) return new Set();
  return stemsIn(
    (question.match(/(?<=\S\s+[("“]?)\p{Lu}[\p{L}\p{M}'’-]+/gu) ?? []).join(' ').replace(/['’]s?\b/g, ''),
  );
}
