import { readQuestion } from '../../domain/answers/asked-question.ts';
import { stemsIn } from '../../domain/words/stems.ts';
import type { PassageFilters } from '../../store/chunk-search.ts';
import type { OwnDetail } from '../../store/document-store/document-facts.ts';
import type { ComposedAnswer } from '../passages/compose-answer.ts';
import { answerOfSeveral } from './answer-of-several.ts';
import type { QuestionServices } from './question-services.ts';
import { readPaper } from './read-paper.ts';
import { answerWith, isNamedBy } from './record-answer.ts';
import type { AskedPaper, ToldField } from './told-field.ts';

/** "Where do I keep the spare key?" asks for no keeping. */
const KEPT = stemsIn('keep keeps kept store stored put lie');

/**
 * Answers from what the person has noted on a paper: "Papers: In the glove box" says where the papers are. Null where the
 * question says more than the note's name and what the paper is called.
 */
export function answerFromOwnDetails(
  services: QuestionServices,
  question: string,
  paper: AskedPaper,
): ComposedAnswer | null {
  const told = findNote(services, question, paper);
  return told && answerWith(question, [told], paper);
}

/** The same from all papers that are asked. */
export async function answerFromOwnDetailsOfVault(
  services: QuestionServices,
  question: string,
  { documentId, documentIds = [], ...filters }: PassageFilters,
): Promise<ComposedAnswer | null> {
  const { documentStoreService: store, searchRankingService } = services;
  const chosen = documentId ? [documentId] : documentIds;
  const noted = store.listOwnDetails().filter((note) => isAskedFor(question, note));
  const allowedIds = [...new Set(noted.map((note) => note.documentId))].filter(
    (id) => chosen.length === 0 || chosen.includes(id),
  );
  if (allowedIds.length === 0) return null;
  const { results } = await searchRankingService.searchDocuments({ query: '', filters, allowedIds });
  const fitting = results.flatMap(({ id }) => {
    const document = store.getDocument(id);
    const paper = document && readPaper(store, document);
    const told = paper && findNote(services, question, paper);
    return told ? [{ paper, told: [told] }] : [];
  });
  return fitting.length > 0 ? answerOfSeveral(services, question, fitting) : null;
}

function findNote(
  { documentStoreService: store }: QuestionServices,
  question: string,
  paper: AskedPaper,
): ToldField | null {
  const note = store
    .listOwnDetails(paper.document.id)
    .find((one) => isAskedFor(question, one) && isNamedBy(wordsBeside(question, one), paper));
  if (!note) return null;
  const { factKey: key, label, value } = note;
  const name = `note on "${label}"`;
  return {
    key,
    name,
    label,
    value,
    isConfirmed: true,
    confidence: 1,
    readFrom: '',
    findLine: () => undefined,
  };
}

/** Whether the question says all of the note's name. "How many papers" asks for a number. */
function isAskedFor(question: string, { label, value }: OwnDetail): boolean {
  const asked = stemsIn(question);
  const named = stemsIn(label);
  const isSaid = named.size > 0 && [...named].every((stem) => asked.has(stem));
  return isSaid && (!/\bhow\b/i.test(question) || readQuestion(question).form?.states.test(value) !== false);
}

function wordsBeside(question: string, { label }: OwnDetail) {
  const named = stemsIn(label);
  return readQuestion(question).words.filter(({ stem }) => !named.has(stem) && !KEPT.has(stem));
}
