import { identityOf, normalize } from '../../domain/unified-search/normalize.ts';
import type { SearchableDocument } from '../../domain/unified-search/searchable-document.ts';

/**
 * Spares a search to look at every document. It may name documents that turn out to hold nothing of the kind, and never
 * leaves one out.
 */
export interface DocumentIndex {
  /** Whose file name may be the text, with or without its extension. */
  named(filename: string): Iterable<string>;
  /** Who may have the number, as `identityOf` writes it. */
  numbered(identity: string): Iterable<string>;
  /** In whose pages the text may stand as it is. */
  containing(text: string): Iterable<string>;
}

/** For documents that no index knows: everything is looked at. */
export function withoutIndex(documents: readonly SearchableDocument[]): DocumentIndex {
  const ids = documents.map(({ id }) => id);
  const idsOf = (isFound: (document: SearchableDocument) => boolean) =>
    documents.filter(isFound).map(({ id }) => id);
  return {
    named: (filename) => idsOf((document) => normalize(document.filename).startsWith(normalize(filename))),
    numbered: (identity) => idsOf(({ identities }) => identities.map(identityOf).includes(identity)),
    containing: () => ids,
  };
}
