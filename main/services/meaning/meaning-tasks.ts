import { cutText } from '@korvano/shared/text/cut-text.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { computeAdaptiveFloor } from '../../domain/keyword-search/adaptive-floor.ts';
import { getSearchRankingProfile } from '../../domain/keyword-search/search-ranking-profile.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { listedDocuments } from '../../store/search/listed-documents.ts';
import { type Nearness, OpenedVectors } from '../../store/search/opened-vectors.ts';
import { passageWords } from '../../store/search/passage-words.ts';
import type { TaskAnswers } from '../../workers/answer-tasks.ts';
import { type ChosenDocuments, documentChooser } from '../keyword-search/chosen-documents.ts';
import type { MeaningHit } from './found-by-meaning.ts';
import type { ComparedText, MeaningTasks } from './meaning-messages.ts';

/** Nobody looks at more documents that no word backs. */
const MOST_DOCUMENTS = 200;
const SNIPPET_LENGTH = 260;

/** Compares texts with the vault's own by their vectors. The first comparison opens all of them, which takes a while. */
export function createMeaningTasks(db: DatabaseHandle): TaskAnswers<MeaningTasks> {
  const readDocuments = listedDocuments(db);
  const vectors = new OpenedVectors(db);
  const passages = passageWords(db);

  const refresh = ({ model, vaultKey }: Omit<ComparedText, 'vector'>) => {
    try {
      vectors.refresh(model, vaultKey);
    } finally {
      vaultKey.fill(0);
    }
  };
  const compare = (text: ComparedText): Iterable<Nearness> => {
    refresh(text);
    return vectors.compare(text.vector);
  };

  /** What stands out among the texts of the chosen documents, nearest first. */
  const standingOut = (request: ComparedText & ChosenDocuments) => {
    const { documents } = readDocuments();
    const isChosen = documentChooser(request);
    const chosen = new Set((isChosen ? documents.filter(isChosen) : documents).map(({ id }) => id));
    const near = [...compare(request)].filter(({ documentId }) => chosen.has(documentId));
    const { semanticThresholds } = getSearchRankingProfile(request.model);
    const above = (texts: readonly Nearness[], absoluteFloor: number) => {
      const scores = texts.map(({ score }) => score);
      const floor = computeAdaptiveFloor(scores, absoluteFloor);
      return texts.filter(({ score }) => score >= floor).sort(nearestFirst);
    };
    return {
      passages: above(
        near.filter(({ passageId }) => passageId !== null),
        semanticThresholds.chunk,
      ),
      documents: above(
        near.filter(({ passageId }) => passageId === null),
        semanticThresholds.document,
      ),
    };
  };

  const snippetsOf = (texts: readonly Nearness[]) =>
    new Map(
      passages
        .byIds(texts.flatMap(({ passageId }) => passageId ?? []))
        .map(({ documentId, text }) => [documentId, snippetOf(text)]),
    );

  return {
    prepare: refresh,

    documents(request) {
      const near = standingOut(request);
      const nearest = bestOfEach(near.passages).slice(0, MOST_DOCUMENTS);
      const snippets = snippetsOf(nearest);
      const hits = new Map<string, MeaningHit>();
      for (const { documentId: id, score: passageScore } of nearest)
        hits.set(id, { id, passageScore, documentScore: 0, snippet: snippets.get(id) ?? '' });
      for (const { documentId: id, score: documentScore } of near.documents.slice(0, MOST_DOCUMENTS))
        hits.set(id, { id, passageScore: 0, snippet: '', ...hits.get(id), documentScore });
      return [...hits.values()];
    },

    passages: ({ limit, ...request }) =>
      standingOut(request)
        .passages.slice(0, limit)
        .map(({ passageId, score }) => ({ chunkId: passageId ?? 0, score })),

    nearest: ({ limit, ...request }) => bestOfEach(compare(request)).sort(nearestFirst).slice(0, limit),
  };
}

const nearestFirst = (left: Nearness, right: Nearness) => right.score - left.score;

/** The nearest text of each document, in the order in which their documents came. */
function bestOfEach(texts: Iterable<Nearness>): Nearness[] {
  const best = new Map<string, Nearness>();
  for (const text of texts)
    if (text.score > (best.get(text.documentId)?.score ?? Number.NEGATIVE_INFINITY))
      best.set(text.documentId, text);
  return [...best.values()];
}

function snippetOf(passage: string): string {
  const text = cleanText(passage);
  return text.length > SNIPPET_LENGTH ? `${cutText(text, SNIPPET_LENGTH - 3).trim()}...` : text;
}
