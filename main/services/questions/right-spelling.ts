import { isSingleName } from '@korvano/shared/names/single-names.ts';
import { namesIn, readQuestion } from '../../domain/answers/asked-question.ts';
import { nearSpellings } from '../../domain/words/near-spelling.ts';
import { stemOf, stemsIn } from '../../domain/words/stems.ts';
import type { QuestionServices } from './question-services.ts';

/** The question with what a search takes its slips of the pen for; itself where there are none. */
export async function withRightSpelling(
  { desktopSearchService }: QuestionServices,
  question: string,
): Promise<string> {
  const query = readQuestion(question)
    .words.map(({ word }) => word)
    .join(' ');
  const found = await desktopSearchService.search({ query }, {});
  const [first] = 'results' in found ? found.results : found;
  // "Marta" is no slip of "Maria": a name stands for one person.
  const names = new Set([...namesIn(question), ...stemsIn(first?.ownerName ?? '')]);
  const isName = (word: string) => names.has(stemOf(word)) || isSingleName(word);
  const meant = new Map(
    (first?.saidInstead ?? [])
      .filter(({ typed, said }) => !isName(typed) && !isName(said) && isSlip(typed, said))
      .map(({ typed, said }) => [typed, said]),
  );
  return question.replace(/[\p{L}\p{M}]+/gu, (word) => meant.get(word.toLowerCase()) ?? word);
}

/** And no other word for the same, which a question finds by itself. */
const isSlip = (typed: string, said: string): boolean =>
  nearSpellings(typed, [{ word: said, documents: 1 }], Number.POSITIVE_INFINITY).length > 0;
