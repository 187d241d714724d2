import type { SearchTexts } from '../../domain/search-field-hints.ts';

/** The texts of a row of the index's content table that is named `entry`. Its column `c0` is the document's id. */
export const ENTRY_TEXTS_SQL = `
  entry.c1 AS title, entry.c2 AS fileName, entry.c3 AS provider, entry.c4 AS docType,
  entry.c5 AS facts, entry.c6 AS identifiers, entry.c7 AS dates, entry.c8 AS body`;

/** Null where a document has no entry, or the entry no text. */
export type EntryTexts = { readonly [Field in keyof SearchTexts]: string | null };

export function searchTextsOf(entry: EntryTexts): SearchTexts {
  return {
    title: entry.title ?? '',
    fileName: entry.fileName ?? '',
    provider: entry.provider ?? '',
    docType: entry.docType ?? '',
    facts: entry.facts ?? '',
    identifiers: entry.identifiers ?? '',
    dates: entry.dates ?? '',
    body: entry.body ?? '',
  };
}
