import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { addressOf } from '../presenters/search-address.ts';
import { toSearchRequestFilters } from '../presenters/search-filters.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import { withKeys } from '../presenters/written-names.ts';
import { citationRoute, keptAnswerOf } from './cited-answers.ts';

/** Which documents count as evidence. */
export const ANSWER_SCOPES = [
  { value: 'search', label: 'Current search and filters' },
  { value: 'selected', label: 'Selected documents' },
  { value: 'folder', label: 'Current folder' },
  { value: 'custom', label: 'Choose documents' },
] as const;
export type AnswerScope = (typeof ANSWER_SCOPES)[number]['value'];

export const ANSWER_MODES = [
  { value: 'concise', label: 'Concise' },
  { value: 'detailed', label: 'Detailed' },
  { value: 'comparison', label: 'Compare sources' },
] as const;
export type AnswerMode = (typeof ANSWER_MODES)[number]['value'];

const ANSWER_PASSAGES = 8;
/** The main process reads no more. */
const MOST_SOURCES = 100;
const QUESTION =
  /\?\s*$|^(what|when|where|who|whose|which|why|how|is|are|am|was|were|do|does|did|can|could|may|must|should|will|has|have)\b/i;

export type AnswerPresenter = ReturnType<typeof useVaultAnswer>;

/** A question over the documents that were found, and the answer with its evidence. */
export function useVaultAnswer({ state: page, vm: pageVm }: SearchPresenter) {
  const navigate = useNavigate();
  const { plainQuery, overrides } = pageVm.parsed;
  const searchRoute = `search?${addressOf(page.asked)}`;
  const isQuestionLike = QUESTION.test(plainQuery);
  const [aiAnswer, setAnswer] = useState<PassageAnswer | null>(() => keptAnswerOf(searchRoute));
  const [questionDraft, setQuestionDraft] = useState(
    aiAnswer?.question ?? (isQuestionLike ? plainQuery : ''),
  );
  const [answerScope, setAnswerScope] = useState<AnswerScope>('search');
  const [answerMode, setAnswerMode] = useState<AnswerMode>('concise');
  const [isSourceManagerOpen, setSourceManagerOpen] = useState(false);
  const [selectedSourceIds, setSelectedSourceIds] = useState<readonly string[]>([]);
  const [isPending, setPending] = useState(false);
  /** The last question went to some documents only. */
  const [isNarrowed, setNarrowed] = useState(false);
  const [error, setError] = useState('');
  const newest = useRef(0);

  const rows = page.found?.rows ?? [];
  const citations = aiAnswer?.citations ?? [];
  const evidenceFilters = async (question: string): Promise<Readonly<Record<string, unknown>>> => {
    const { filters } = toSearchRequestFilters(page.asked.filters, pageVm.parsed);
    if (answerScope === 'custom') return { documentIds: selectedSourceIds.slice(0, MOST_SOURCES) };
    if (answerScope === 'selected') return { documentIds: [...page.selectedIds].slice(0, MOST_SOURCES) };
    const resolved = await withKeys(filters);
    if (answerScope === 'folder') return { folderId: resolved.folderId };
    // What was searched for narrows the evidence, unless it is the question itself.
    const isSearchItself = !plainQuery || plainQuery.toLowerCase() === question.toLowerCase();
    if (isSearchItself || rows.length === 0) return { ...resolved };
    return { ...resolved, documentIds: rows.slice(0, MOST_SOURCES).map(({ id }) => id) };
  };

  /** `isWidened` leaves out what narrows the evidence. */
  const generateAnswer = async ({ isWidened = false } = {}) => {
    const question = questionDraft.trim();
    if (!question) return;
    const own = ++newest.current;
    const isNewest = () => own === newest.current;
    setAnswer(null);
    const answer = await runAction({
      action: async () => {
        const filters = isWidened ? {} : await evidenceFilters(question);
        if (isNewest()) setNarrowed('documentIds' in filters || 'folderId' in filters);
        return getBridge().documents.answerVaultQuestion({ question, limit: ANSWER_PASSAGES, filters });
      },
      fallbackError: 'Could not answer question.',
      setError: (message) => {
        if (isNewest()) setError(message);
      },
      before: () => setPending(true),
      after: () => {
        if (isNewest()) setPending(false);
      },
    });
    if (isNewest()) setAnswer(answer);
  };

  return {
    state: {
      questionDraft,
      answerScope,
      answerMode,
      isSourceManagerOpen,
      selectedSourceIds,
      aiPending: isPending,
      error,
    },
    vm: {
      aiAnswer,
      citations,
      claims: aiAnswer?.claims ?? [],
      /** The answer may lie in the other documents. */
      canWiden: aiAnswer?.abstained === true && isNarrowed,
      citationNumberById: new Map(citations.map(({ citationId }, index) => [citationId, index + 1])),
      sourceGroups: groupByDocument(citations),
      aiQuestionLike: isQuestionLike && !pageVm.returnedFrom,
      answerScopeLabel: ANSWER_SCOPES.find(({ value }) => value === answerScope)?.label ?? '',
      answerSelectedAvailable: page.selectedIds.size > 0,
      answerFolderAvailable: Boolean(overrides.folderId),
      /** Without any evidence there is nothing to ask. */
      hasEvidence:
        (answerScope !== 'custom' || selectedSourceIds.length > 0) &&
        (answerScope !== 'selected' || page.selectedIds.size > 0),
      sourceCandidates: rows,
    },
    actions: {
      setQuestionDraft,
      generateAnswer: () => generateAnswer(),
      askAllDocuments: () => generateAnswer({ isWidened: true }),
      setAnswerScope: (scope: AnswerScope) => {
        setAnswerScope(scope);
        setSourceManagerOpen(scope === 'custom');
      },
      setAnswerMode,
      setSourceManagerOpen,
      setSelectedSourceIds,
      toggleSource: (id: string) =>
        setSelectedSourceIds((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id])),
      compareSources: () => setAnswerMode('comparison'),
      openCitation: (citation: PassageCitation) => {
        if (aiAnswer) void navigate(citationRoute(citation, { searchRoute, answer: aiAnswer }));
      },
    },
  };
}

export interface SourceGroup {
  readonly documentId: string;
  readonly documentName: string;
  readonly citations: readonly PassageCitation[];
}

function groupByDocument(citations: readonly PassageCitation[]): readonly SourceGroup[] {
  const groups = new Map<string, PassageCitation[]>();
  for (const citation of citations)
    groups.set(citation.documentId, [...(groups.get(citation.documentId) ?? []), citation]);
  return [...groups].map(([documentId, own]) => ({
    documentId,
    documentName: own[0]?.documentName ?? '',
    citations: own,
  }));
}
