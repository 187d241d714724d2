import type { PlanScope, SearchPredicate } from '../../domain/search-query-plan/search-plan.ts';
import { evaluate, isInScope, isUndecided } from '../../domain/unified-search/search-predicates.ts';
import type { SearchableDocument } from '../../domain/unified-search/searchable-document.ts';
import type { PlanSelection } from '../../store/search/plan-selection.ts';

/** The documents that a search may look at. A large vault has them read as they are asked for. */
export interface DocumentCorpus<Document extends SearchableDocument = SearchableDocument> {
  /** Those that were read so far. */
  readonly known: ReadonlyMap<string, Document>;
  /** Those that are still being read by the application. */
  readonly pendingIds: readonly string[];
  /** The documents with these ids, in their order; one that is not there is left out. */
  find(ids: Iterable<string>): readonly Document[];
  select(scope: PlanScope, predicates: readonly SearchPredicate[]): PlanSelection;
  /** Reads whatever may be another version of these documents. */
  readRelated(ids: readonly string[]): void;
}

export function corpusOf<Document extends SearchableDocument>(
  documents: readonly Document[],
): DocumentCorpus<Document> {
  const known = new Map(documents.map((document) => [document.id, document]));
  return {
    known,
    pendingIds: documents.filter(({ extractionState }) => extractionState === 'pending').map(({ id }) => id),
    find: (ids) => [...ids].flatMap((id) => known.get(id) ?? []),
    select: (scope, predicates) => selectAmong(documents, scope, predicates),
    readRelated: () => {},
  };
}

/** Decides document by document. */
export function selectAmong(
  documents: readonly SearchableDocument[],
  scope: PlanScope,
  predicates: readonly SearchPredicate[],
): PlanSelection {
  const inScope = documents.filter((document) => isInScope(document, scope));
  const idsOf = (isMeant: (document: SearchableDocument) => boolean) =>
    inScope.filter(isMeant).map(({ id }) => id);
  return {
    selected: idsOf((document) => predicates.every((predicate) => evaluate(document, predicate) === true)),
    undecided: idsOf((document) => isUndecided(document, { predicates })),
  };
}
