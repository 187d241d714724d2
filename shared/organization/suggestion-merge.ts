/*
 * Merges three ranked lists of proposed collections into one flat list. Each list is first brought
 * to a common row shape, with a default `basis` where the engine gave none, and the lists are then
 * walked in the fixed order rule, affinity, similarity. The first engine to name a collection
 * supplies its row; the others survive only as names in `alsoMatchedBy`.
 */
import type { CollectionSuggestion } from '../bridge/collections.ts';
import type { DocumentFamilySuggestion } from './affinity-ranking.ts';
import type { CollectionMatch } from './collection-ranking.ts';

/** A collection that the classifier proposes by its label. */
export interface RuleSuggestion {
  readonly collectionId: string;
  readonly name: string;
  readonly labelId: string;
}

export interface SimilaritySuggestion extends Pick<CollectionMatch, 'collectionId' | 'score'> {
  readonly name: string;
  readonly basis?: CollectionMatch['basis'];
}

interface Proposed {
  readonly collectionId: string;
  readonly name?: string;
  readonly basis: CollectionSuggestion['basis'];
  readonly labelId?: string;
  readonly reason?: string;
}

/**
 * Joins what the engines propose for one document: one row for each collection, in the order of the engines and within an
 * engine in its own. Their scores measure different things and are never compared.
 */
export function mergeSuggestions(
  ruleSuggestions: readonly RuleSuggestion[],
  similaritySuggestions: readonly SimilaritySuggestion[],
  options: {
    readonly affinitySuggestions?: readonly (Omit<DocumentFamilySuggestion, 'basis'> &
      Partial<Pick<DocumentFamilySuggestion, 'basis'>>)[];
    readonly exclude?: Iterable<string>;
    readonly limit?: number;
  } = {},
): CollectionSuggestion[] {
  const engines: readonly (readonly [CollectionSuggestion['source'], readonly Proposed[]])[] = [
    ['rule', ruleSuggestions.map((row) => ({ ...row, basis: 'document_type' }))],
    [
      'affinity',
      (options.affinitySuggestions ?? []).map((row) => ({ ...row, basis: row.basis ?? 'document_family' })),
    ],
    ['similarity', similaritySuggestions.map((row) => ({ ...row, basis: row.basis ?? 'members' }))],
  ];
  // Seeded with the excluded ids, so one test drops both these and the collections already merged.
  const taken = new Set(options.exclude);
  const merged: CollectionSuggestion[] = [];
  for (const [source, rows] of engines)
    for (const { collectionId, name = '', basis, labelId = null, reason = null } of rows) {
      if (!collectionId || taken.has(collectionId)) continue;
      taken.add(collectionId);
      // Searches the full lists of the other engines, so a collection proposed by rule and
      // similarity gives one row with source 'rule' and `alsoMatchedBy` 'similarity'.
      const agreeing = engines
        .filter(
          ([other, named]) => other !== source && named.some((row) => row.collectionId === collectionId),
        )
        .map(([other]) => other);
      const alsoMatchedBy = agreeing.join(',') || null;
      merged.push({ collectionId, name, source, basis, labelId, alsoMatchedBy, reason });
    }
  // Cut only after the join, so duplicates and excluded ids use up no places; a limit of 0 or
  // below returns every row.
  return options.limit && options.limit > 0 ? merged.slice(0, options.limit) : merged;
}
