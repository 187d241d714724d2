import { tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { SearchFilters } from '../../domain/search-document-filters.ts';
import {
  type FieldHint,
  fieldHintsFor,
  hasExactIdentifierMatch,
  plainSnippet,
  type SearchTexts,
  searchForm,
} from '../../domain/search-field-hints.ts';
import {
  buildFtsExpression,
  type CompoundVariant,
  type MatchMode,
  parseSearchText,
} from '../../domain/search-query.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { documentFilterSql } from '../document-filter-sql.ts';
import { limitWithin } from '../row-limits.ts';
import { attachDiagnostics, type SearchAnswer } from '../search-answer.ts';
import { type DocumentHit, foundDocuments } from './document-hits.ts';
import { ENTRY_TEXTS_SQL, type EntryTexts, searchTextsOf } from './entry-texts.ts';

export interface KeywordHit extends DocumentHit {
  readonly searchFieldHints: readonly FieldHint[];
  /** One of the document's identifiers holds the whole query. */
  readonly exactIdentifierMatch: boolean;
  /** FTS5's own, lower for better matches; only of a full-text hit. */
  readonly searchRank?: number;
  readonly documentTitle?: string | null;
}

export interface DocumentSearchDiagnostics {
  /**
   * `none` for an empty query, `no-terms` for one without a word, and `fallback` when every entry was compared in turn
   * because the index could not answer.
   */
  readonly lexicalMode: 'none' | 'no-terms' | 'fts' | 'fallback' | 'fuzzy';
  readonly lexicalError: string;
  readonly matchMode: MatchMode | 'fuzzy';
}

export interface DocumentSearchOptions {
  readonly filters?: SearchFilters;
  /** `all` unless given. */
  readonly matchMode?: MatchMode;
}

export interface FullTextSearch {
  /**
   * The live documents with the words of the query, best first, 50 unless told otherwise. An empty query gives the
   * newest ones, whatever the filters.
   */
  searchDocuments(
    query: string,
    limit?: number,
    options?: DocumentSearchOptions,
  ): SearchAnswer<KeywordHit, DocumentSearchDiagnostics>;
}

interface Search {
  readonly query: string;
  readonly terms: readonly string[];
  readonly compoundVariants: readonly CompoundVariant[];
  readonly matchMode: MatchMode;
  readonly filters: SearchFilters;
  readonly limit: number;
}

/** A document as the search found it. */
interface Match {
  readonly id: string;
  readonly texts: SearchTexts;
  readonly score: number;
  readonly snippet: string;
  readonly rank?: number;
}

interface RankedEntry {
  readonly entry: number;
  readonly rank: number;
  readonly snippet: string;
}

/** A document with its entry, if it has one. */
interface ComparedRow extends EntryTexts {
  readonly id: string;
  readonly name: string;
  readonly issuer: string | null;
  readonly type: string | null;
}

/** In the order of the index's columns; the first is the document's id. */
const COLUMN_WEIGHTS = [0, 8, 6, 4, 3.5, 4.5, 6, 3.5, 1];
const BODY_COLUMN = 8;
const SNIPPET_WORDS = 18;
const FALLBACK_SCORE = 0.35;
const COMPOUND_WORDS = 240;

const SELECT_RANKED = `
  SELECT rowid AS entry, bm25(documents_fts, ${COLUMN_WEIGHTS.join(', ')}) AS rank,
    snippet(documents_fts, ${BODY_COLUMN}, '', '', ' ... ', ${SNIPPET_WORDS}) AS snippet
  FROM documents_fts`;

/** The entries of the documents that a condition lets through. Found once, they cost a match almost nothing. */
const entriesWhere = (condition: string) => `
  SELECT entry.id FROM documents d CROSS JOIN documents_fts_content entry ON entry.c0 = d.id WHERE ${condition}`;

const ONLY_LIVE = documentFilterSql().sql;

export function fullTextSearch(db: DatabaseHandle): FullTextSearch {
  const matching = (expression: string, { filters, limit, ...search }: Search): Match[] => {
    const { sql, values } = documentFilterSql(filters);
    const isLetThrough =
      sql === ONLY_LIVE
        ? `rowid NOT IN (${entriesWhere("d.deleted_at > ''")})`
        : `+rowid IN (${entriesWhere(sql)})`;
    const ranked = db.all<RankedEntry>(
      `${SELECT_RANKED} WHERE documents_fts MATCH ? AND ${isLetThrough} ORDER BY rank LIMIT ?`,
      expression,
      ...values,
      limit,
    );
    const entries = db.all<EntryTexts & { readonly entry: number; readonly documentId: string }>(
      `SELECT entry.id AS entry, entry.c0 AS documentId, ${ENTRY_TEXTS_SQL} FROM documents_fts_content entry
       WHERE entry.id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(ranked.map(({ entry }) => entry)),
    );
    const textsOf = new Map(entries.map((texts) => [texts.entry, texts]));
    const best = ranked[0]?.rank ?? 0;
    return ranked.flatMap(({ entry, rank, snippet }) => {
      const stored = textsOf.get(entry);
      if (!stored) return [];
      const texts = searchTextsOf(stored);
      if (!holdsCompound(texts, search.compoundVariants)) return [];
      const score = 1 / (1 + Math.max(rank - best, 0));
      return { id: stored.documentId, texts, score, rank, snippet: snippet.replace(/[\s\0]+/g, ' ').trim() };
    });
  };

  /** Compares every entry with the words of the query, newest import first. */
  const containing = ({ query, terms, compoundVariants, matchMode, filters, limit }: Search): Match[] => {
    const phrases = matchMode === 'phrase' ? parseSearchText(query).phrases : [];
    const isPhrase = phrases.length > 0;
    const wanted = (isPhrase ? phrases : terms).map(searchForm);
    const { sql, values } = documentFilterSql(filters);
    const rows = db.iterate<ComparedRow>(
      `SELECT d.id, d.original_name AS name, d.provider_name AS issuer, d.doc_type AS type, ${ENTRY_TEXTS_SQL}
       FROM documents d LEFT JOIN documents_fts_content entry ON entry.c0 = d.id
       WHERE ${sql} ORDER BY d.imported_at DESC, d.id DESC`,
      ...values,
    );
    const matches: Match[] = [];
    for (const row of rows) {
      const texts = searchTextsOf(row);
      const named = {
        ...texts,
        fileName: texts.fileName || row.name,
        provider: texts.provider || (row.issuer ?? ''),
        docType: texts.docType || (row.type ?? ''),
      };
      const text = Object.values(named).join('\n');
      const form = isPhrase ? comparableAnyScript(searchForm(text)) : searchForm(text);
      const isHeld = (word: string) => form.includes(word);
      if (!(matchMode === 'any' ? wanted.some(isHeld) : wanted.every(isHeld))) continue;
      if (!holdsCompound(named, compoundVariants)) continue;
      const { facts, title, identifiers, dates, body } = texts;
      const snippet = plainSnippet(
        [facts, title, identifiers, dates, body].filter(Boolean).join('\n'),
        terms,
      );
      matches.push({ id: row.id, texts: named, score: FALLBACK_SCORE, snippet });
      if (matches.length === limit) break;
    }
    return matches;
  };

  const toHits = (matches: readonly Match[], { query, terms }: Search): KeywordHit[] => {
    const hintsOf = fieldHintsFor(query, terms);
    const matchOf = new Map(matches.map((match) => [match.id, match]));
    return foundDocuments(db, [...matchOf.keys()]).flatMap((document) => {
      const match = matchOf.get(document.id);
      if (!match) return [];
      const { texts, score, rank, snippet } = match;
      return {
        ...document,
        ...(rank === undefined ? {} : { searchRank: rank, documentTitle: texts.title || null }),
        keywordScore: score,
        searchFieldHints: hintsOf(texts),
        exactIdentifierMatch: hasExactIdentifierMatch(texts.identifiers, query),
        searchSnippet: snippet || plainSnippet(texts.body, terms),
      };
    });
  };

  const newest = (limit: number): KeywordHit[] => {
    const rows = db.all<{ id: string }>(
      'SELECT id FROM documents WHERE deleted_at IS NULL ORDER BY imported_at DESC, id DESC LIMIT ?',
      limit,
    );
    return foundDocuments(
      db,
      rows.map(({ id }) => id),
    ).map((document) => ({
      ...document,
      keywordScore: 0,
      searchFieldHints: [],
      exactIdentifierMatch: false,
      searchSnippet: '',
    }));
  };

  return {
    searchDocuments(text, limit, { filters = {}, matchMode = 'all' } = {}) {
      const query = text.trim();
      const most = limitWithin(limit || 50, 50, Number.MAX_SAFE_INTEGER);
      const answer = (
        hits: readonly KeywordHit[],
        lexicalMode: DocumentSearchDiagnostics['lexicalMode'],
        lexicalError = '',
      ) => attachDiagnostics(hits, { lexicalMode, lexicalError, matchMode });
      if (!query) return answer(newest(most), 'none');

      const { expression, terms, compoundVariants, parsed } = buildFtsExpression(query, matchMode);
      const search = { query, terms, compoundVariants, matchMode, filters, limit: most };
      const compareAll = (reason: string) => {
        const words = terms.length > 0 ? terms : parsed.terms;
        if (words.length === 0) return answer([], 'no-terms', reason);
        const every = { ...search, terms: words };
        return answer(toHits(containing(every), every), 'fallback', reason);
      };
      if (!expression) return compareAll('No safe FTS terms were available.');
      try {
        return answer(toHits(matching(expression, search), search), 'fts');
      } catch (error) {
        return compareAll((error as Error)?.message || 'FTS query failed.');
      }
    },
  };
}

/** Whether the words that one variant cuts the query into both stand near the start; true without variants. */
function holdsCompound(texts: SearchTexts, variants: readonly CompoundVariant[]): boolean {
  if (variants.length === 0) return true;
  const words = new Set(tokenizeSearchText(Object.values(texts).join(' '), COMPOUND_WORDS));
  return variants.some((parts) => parts.every((part) => words.has(part)));
}
