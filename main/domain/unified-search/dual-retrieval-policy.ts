import type { SearchQueryPlan } from '../search-query-plan/search-plan.ts';
import { versionPreference } from './document-relevance.ts';
import { identityOf, normalize } from './normalize.ts';
import { CANDIDATE_LIMIT, MAX_CANDIDATE_LIMIT } from './retrieval-config.ts';
import { byScore, compareIds, fuse } from './retrieval-policy.ts';
import { validCalendarDate } from './search-calendar.ts';
import { eligible, isInScope, isUndecided } from './search-predicates.ts';
import { ownersIn } from './search-record.ts';
import type { SearchableDocument, SearchHit } from './searchable-document.ts';

export const MODES = ['equal', 'exact-priority'] as const;
export type RetrievalMode = (typeof MODES)[number];

/** The documents that a search runs over. */
export interface RankedCorpus {
  readonly documents: readonly SearchableDocument[];
  readonly byId: ReadonlyMap<string, SearchableDocument>;
}

/** Ranks both lanes under the plan's conditions. The words of a query never make a document fulfil one. */
export interface DualRetrievalPolicy {
  readonly mode: RetrievalMode;
  readonly candidateLimit: number;
  /** One hit for each document that the plan selects, at its first place. */
  eligibleHits(hits: readonly SearchHit[], plan: SearchQueryPlan, corpus: RankedCorpus): SearchHit[];
  coverage(plan: SearchQueryPlan, corpus: RankedCorpus): { readonly unknownMetadataDocuments: number };
  rank(
    lexical: readonly SearchHit[],
    semantic: readonly SearchHit[],
    plan: SearchQueryPlan,
    corpus: RankedCorpus,
  ): SearchHit[];
}

const AFTER_ALL_DATES = '9999-12-31';

export function createDualRetrievalPolicy(
  mode: RetrievalMode,
  { candidateLimit = CANDIDATE_LIMIT }: { readonly candidateLimit?: number } = {},
): DualRetrievalPolicy {
  if (!MODES.includes(mode)) throw new Error('Unknown retrieval policy');
  if (!Number.isInteger(candidateLimit) || candidateLimit < 1 || candidateLimit > MAX_CANDIDATE_LIMIT)
    throw new Error('Invalid candidate limit');
  return {
    mode,
    candidateLimit,
    eligibleHits,
    coverage: (plan, { documents }) => ({
      unknownMetadataDocuments: documents.filter(
        (document) => isInScope(document, plan.scope) && isUndecided(document, plan),
      ).length,
    }),
    rank(lexical, semantic, plan, corpus) {
      const [words, meaning] = [lexical, semantic].map((lane) =>
        eligibleHits(lane, plan, corpus).slice(0, candidateLimit),
      ) as [SearchHit[], SearchHit[]];
      let ranked = [...versionPreference(fuse(words, meaning), plan.text, corpus.byId)];
      if (mode === 'exact-priority') ranked = byPriority(ranked, plan, corpus);
      if (plan.sort === 'expiryAscending') ranked = byExpiry(ranked, corpus);
      return eligibleHits(ranked, plan, corpus);
    },
  };
}

/** How exactly the plan's text names the document: 3 by its name or number, 0 not at all. */
export function exactPriority(
  document: SearchableDocument,
  { text, phrases }: SearchQueryPlan,
): 0 | 1 | 2 | 3 {
  const asked = normalize(text);
  if (!asked) return 0;
  const isNumber = document.identities.includes(identityOf(text));
  if (isNumber || normalize(document.filename) === asked) return 3;
  const holds = (phrase: string) =>
    document.pages.some((page) => normalize(page.text).includes(normalize(phrase)));
  if (phrases.length > 0 && phrases.every(holds)) return 2;
  return [...ownersIn(document), document.provider].some((name) => normalize(name) === asked) ? 1 : 0;
}

function eligibleHits(
  hits: readonly SearchHit[],
  plan: SearchQueryPlan,
  { byId }: RankedCorpus,
): SearchHit[] {
  return [...new Map(hits.map((hit) => [hit.id, hit])).values()].filter(({ id }) => {
    const document = byId.get(id);
    return document !== undefined && eligible(document, plan);
  });
}

function byPriority(hits: readonly SearchHit[], plan: SearchQueryPlan, { byId }: RankedCorpus): SearchHit[] {
  return hits
    .map((hit) => ({ ...hit, exactPriority: exactPriority(byId.get(hit.id) as SearchableDocument, plan) }))
    .sort((a, b) => b.exactPriority - a.exactPriority || byScore(a, b));
}

function byExpiry(hits: readonly SearchHit[], { byId }: RankedCorpus): SearchHit[] {
  const expiryOf = ({ id }: SearchHit) => {
    const expiry = byId.get(id)?.dates.expiry;
    return validCalendarDate(expiry) ? expiry : AFTER_ALL_DATES;
  };
  return [...hits].sort((a, b) => expiryOf(a).localeCompare(expiryOf(b)) || compareIds(a, b));
}
