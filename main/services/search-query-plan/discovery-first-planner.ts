import { mergeFlatGroups, QueryReadingError } from '../../domain/search-query-plan/contract.ts';
import { extractControls } from '../../domain/search-query-plan/controls.ts';
import { literalMask } from '../../domain/search-query-plan/evidence.ts';
import { readLooseParts, withLooseParts } from '../../domain/search-query-plan/loose-parts.ts';
import { buildExtractionProfile, emptyFlatGroups } from '../../domain/search-query-plan/profile.ts';
import {
  completedContext,
  createTypedQueryPlanner,
  type IntentExtraction,
  isPlannedAsTyped,
  refusalOf,
  SEARCH_WORDS,
} from './planner.ts';
import type { QueryExtractor, QueryPlanner } from './query-planner.ts';

const SENDER_WORDS = /\b(?:from|sent by|authored by|for)\s+$/iu;

/**
 * The planner of the desktop search: a search whose wording states no condition is planned without the
 * extractor, and so without a model. Without an extractor every other search asks back.
 */
export function createDiscoveryFirstPlanner({
  extract,
}: {
  readonly extract?: QueryExtractor;
}): QueryPlanner {
  const extractWhereNeeded: IntentExtraction = async (query, options) => {
    if (buildExtractionProfile(query).length === 0)
      return mergeFlatGroups(emptyFlatGroups(), extractControls(query));
    if (!extract) throw new QueryReadingError('Metadata interpretation unavailable', 'model_unavailable');
    return extract(query, options);
  };
  const planTyped = createTypedQueryPlanner({ extract: extractWhereNeeded });
  return async (request) => {
    request.signal?.throwIfAborted();
    const refusal = refusalOf(request.query);
    if (refusal) return refusal;
    if (sendsFromOwner(request.query, request.context.owners))
      return { status: 'clarify', reason: 'ambiguous_relationship', fallback: SEARCH_WORDS };
    if (isPlannedAsTyped(request.query)) return planTyped(request);
    const parts = readLooseParts(request.query, completedContext(request.context));
    return withLooseParts(await planTyped({ ...request, query: parts.rest }), parts);
  };
}

/** "documents from Orla": whether she sent them or they are hers, nobody can tell. */
function sendsFromOwner(query: string, owners: readonly string[]): boolean {
  const text = literalMask(query);
  return owners.some((owner) => {
    const start = owner ? text.indexOf(owner) : -1;
    if (start < 0 || !SENDER_WORDS.test(text.slice(0, start))) return false;
    return !/^[\p{L}\p{N}]/u.test(text.slice(start + owner.length));
  });
}
