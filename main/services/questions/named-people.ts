import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { MONTH_NAMES } from '@korvano/shared/metadata/date-metadata/month-names.ts';
import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { askedOfVault } from '../../domain/answers/asked-field.ts';
import { isAlsoWord, namesOfPeopleIn } from '../../domain/answers/asked-people.ts';
import { sameAs } from '../../domain/words/synonyms.ts';
import type { QuestionServices } from './question-services.ts';
import type { AskedPaper } from './told-field.ts';

/** Whom a question names, and which papers may answer it. */
export interface NamedPeople {
  /** Whether a detail of the paper may be told: a name that is a word too stands on papers of others. */
  readonly isOwn: (paper: AskedPaper) => boolean;
  /** Whether the place may be quoted: on somebody else's paper it has to name them. */
  readonly isAbout: (paper: AskedPaper, place: Pick<PassageCitation, 'startOffset' | 'endOffset'>) => boolean;
}

/** In characters: "Dear parents of Mark Harker" tells whose trip follows. */
const LINES_ABOVE = 160;
const OWNER = /['’]s(?!\p{L})/u;
const TWO_NAMES = /(?<![\p{L}\p{M}])(?=(\p{Lu}[\p{L}\p{M}]+) (\p{Lu}[\p{L}\p{M}]+))/gu;

export function peopleNamedIn(
  { documentStoreService: store }: QuestionServices,
  question: string,
): NamedPeople {
  const field = askedOfVault(question)?.field;
  const mayBeMonth = field === 'amount' || field === 'due_date';
  const { people } = store.listDocumentFacets();
  const names = namesOfPeopleIn(
    question,
    people.map(({ label }) => label),
    mayBeMonth,
  );
  if (names.length === 0) return { isOwn: () => true, isAbout: () => true };

  const sharedWith = (text: string) => {
    const words = wordsOf(text);
    return names.filter((name) => words.includes(name)).length;
  };
  // "Rosa Harker" is one of several Harkers.
  const most = Math.max(1, ...people.map(({ label }) => sharedWith(label)));
  const isNamedIn = (text: string) => sharedWith(text) >= most;
  const ids = new Set(
    people
      .filter(({ label }) => isNamedIn(label))
      .flatMap(({ key }) => store.listDocumentIdsForFacet('person', key)),
  );
  const isOf = ({ document, known: { values } }: AskedPaper) => {
    // "May's water bill" is that of May Wong or of the month.
    const month =
      mayBeMonth && OWNER.test(question) ? MONTH_NAMES[Number(values['issueDate']?.slice(5, 7)) - 1] : '';
    const named = [values['ownerName'], values['providerName'], month].join(' ');
    return ids.has(document.id) || isNamedIn(named);
  };
  const wordlike = names.filter(isAlsoWord);
  const isWord = wordlike.length > 0;
  return {
    isOwn: (paper) => !isWord || isOf(paper),
    isAbout: (paper, place) => {
      if (isOf(paper)) return true;
      const text = paper.document.rawText ?? '';
      const around = text.slice(Math.max(0, place.startOffset - LINES_ABOVE), place.endOffset);
      const isOfSomebody = Boolean(paper.known.values['ownerName']);
      if (isWord) return isCalledInFull(wordlike, people, isOfSomebody ? around : text);
      return !isOfSomebody || isNamedIn(around);
    },
  };
}

/** The question with the names of people as their papers have them: "Dan" may be called Daniel everywhere else. */
export function withFullNames({ documentStoreService: store }: QuestionServices, question: string): string {
  const known = new Set(store.listDocumentFacets().people.map(({ label }) => wordsOf(label)[0]));
  return question.replace(/[\p{L}\p{M}]+/gu, (word) => {
    const name = word.toLowerCase();
    // "Chris" may be Christopher or Christine.
    const [inFull, another] = known.has(name) ? [] : sameAs(name).filter((other) => known.has(other));
    return inFull && !another ? inFull.replace(/^./u, (letter) => letter.toUpperCase()) : word;
  });
}

/** "April Vance" is somebody, and neither "15 April" nor "Mr Vance will" is. */
function isCalledInFull(
  names: readonly string[],
  people: readonly { readonly label: string }[],
  text: string,
): boolean {
  const others = new Set(people.flatMap(({ label }) => wordsOf(label)).filter((name) => !isAlsoWord(name)));
  const pairs = [...text.matchAll(TWO_NAMES)].map(([, one = '', other = '']) => wordsOf(`${one} ${other}`));
  return names.every((name) =>
    pairs.some((pair) => pair.includes(name) && pair.some((other) => others.has(other))),
  );
}
