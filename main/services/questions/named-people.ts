import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { askedOfVault } from '../../domain/answers/asked-field.ts';
import { isAlsoWord, namesOfPeopleIn } from '../../domain/answers/asked-people.ts';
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

export function peopleNamedIn(
  { documentStoreService: store }: QuestionServices,
  question: string,
): NamedPeople {
  const field = askedOfVault(question)?.field;
  const { people } = store.listDocumentFacets();
  const names = namesOfPeopleIn(
    question,
    people.map(({ label }) => label),
    field === 'amount' || field === 'due_date',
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
  const isOf = ({ document, known: { values } }: AskedPaper) =>
    ids.has(document.id) || isNamedIn(`${values['ownerName'] ?? ''} ${values['providerName'] ?? ''}`);
  const isWord = names.some(isAlsoWord);
  return {
    isOwn: (paper) => !isWord || isOf(paper),
    isAbout: (paper, place) => {
      if (isOf(paper)) return true;
      const { document, known } = paper;
      const text =
        document.rawText?.slice(Math.max(0, place.startOffset - LINES_ABOVE), place.endOffset) ?? '';
      return !isWord && (!known.values['ownerName'] || isNamedIn(text));
    },
  };
}
