import { stopWordsOf, wordsOf } from '@korvano/shared/search/query-terms.ts';
import { stemmer } from '@orama/stemmers/english';
import { type AnswerForm, answerFormOf } from './answer-forms.ts';
import { PHRASES, SYNONYMS } from './synonyms.ts';

/** What is looked for in papers to answer a question. */
export interface AskedQuestion {
  readonly words: readonly AskedWord[];
  /** Undefined where the answer can be anything. */
  readonly form: AnswerForm | undefined;
}

export interface AskedWord {
  readonly word: string;
  readonly stem: string;
  /** Stems of what a paper may say instead. */
  readonly synonyms: ReadonlySet<string>;
}

/** Words that shape a question and stand in no answer. */
const IDLE = new Set(
  [
    'much many long often soon high big there if get gets got give tell please know still also any anything happen',
    'happens does am we us they them he him his she her its their be been being about has into out up so then than just own',
  ]
    .join(' ')
    .split(' '),
);
const LEAST_BEGINNING = 4;

export const stemOf = (word: string): string => stemmer(word);

/** `known` keeps the stems of one piece of work, which says the same words over and over. */
export const stemsIn = (text: string, known = new Map<string, string>()): ReadonlySet<string> =>
  new Set(
    wordsOf(text).map((word) => {
      const stem = known.get(word) ?? stemOf(word);
      known.set(word, stem);
      return stem;
    }),
  );

let writtenSynonyms: ReadonlyMap<string, ReadonlySet<string>> | undefined;

/** What may stand for a word, as papers write it. The list is read for the first question. */
function writtenSynonymsOf(stem: string): readonly string[] {
  writtenSynonyms ??= readSynonyms();
  return [...(writtenSynonyms.get(stem) ?? [])];
}

function readSynonyms(): ReadonlyMap<string, ReadonlySet<string>> {
  const synonyms = new Map<string, Set<string>>();
  const add = (word: string, other: string) => {
    const stem = stemOf(word);
    synonyms.set(stem, (synonyms.get(stem) ?? new Set()).add(other));
  };
  for (const line of SYNONYMS.trim().split('\n')) {
    const [word = '', others = ''] = line.split(': ');
    for (const other of others.split(' ')) {
      add(word, other);
      add(other, word);
    }
  }
  return synonyms;
}

export function readQuestion(question: string): AskedQuestion {
  const isStopWord = stopWordsOf(question);
  const asked = question.toLowerCase().replaceAll('’', "'");
  const plain = PHRASES.reduce((text, [phrase, word]) => text.replace(phrase, word), asked);
  const telling = wordsOf(plain).filter((word) => word.length > 1 && !isStopWord(word) && !IDLE.has(word));
  const words = new Map(telling.map((word) => [stemOf(word), word]));
  return {
    words: [...words].map(([stem, word]) => ({
      word,
      stem,
      synonyms: new Set(writtenSynonymsOf(stem).map(stemOf)),
    })),
    form: answerFormOf(asked),
  };
}

export const SYNONYM = 0.75;

/** 1 for the word itself in whatever form, less for what may stand for it or begins as it does. */
export function likenessOf({ stem, synonyms }: AskedWord, stems: ReadonlySet<string>): number {
  if (stems.has(stem)) return 1;
  for (const synonym of synonyms) if (stems.has(synonym)) return SYNONYM;
  if (stem.length < LEAST_BEGINNING) return 0;
  // "temperature" and "Temp", "frame number" and "framenr"
  for (const other of stems)
    if (other.length >= LEAST_BEGINNING && (other.startsWith(stem) || stem.startsWith(other))) return 0.6;
  return 0;
}

/** Forms under which the index may have the word, each as a beginning: it holds written words, and "polici" is none. */
export function writtenFormsOf({ word, stem }: AskedWord): readonly string[] {
  const beginning = stem.replace(/i$/, '');
  const own = beginning.length >= LEAST_BEGINNING && word.startsWith(beginning) ? beginning : word;
  return [own, ...writtenSynonymsOf(stem)];
}
