import { tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';
import { computeAdaptiveFloor } from '../../domain/adaptive-floor.ts';
import type { SearchFilters } from '../../domain/search-document-filters.ts';
import { FIELD_ALIASES } from '../../domain/search-field-hints.ts';
import { fuzzyTermSimilarity, parseSearchText } from '../../domain/search-query.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { documentFilterSql } from '../document-filter-sql.ts';
import { limitWithin } from '../row-limits.ts';
import { attachDiagnostics, type SearchAnswer } from '../search-answer.ts';
import { type DocumentHit, foundDocuments } from './document-hits.ts';
import { ENTRY_TEXTS_SQL, type EntryTexts } from './entry-texts.ts';
import type { DocumentSearchDiagnostics } from './full-text-search.ts';

export interface FuzzyCorrection {
  /** The word of the query and the document's word nearest to it. */
  readonly from: string;
  readonly to: string;
  readonly similarity: number;
}

export interface FuzzyHit extends DocumentHit {
  /** More than 1 when the words stand in several fields. */
  readonly fuzzyAvgSimilarity: number;
  readonly fuzzyMatchedTerms: readonly string[];
  readonly fuzzyCorrections: readonly FuzzyCorrection[];
}

export interface FuzzySearch {
  /**
   * The live documents whose short fields hold words close to those of the query, best first, 50 unless told otherwise.
   * It reads every entry that the filters let through: a late resort for misspelt queries.
   */
  searchDocumentsFuzzy(
    query: string,
    limit?: number,
    options?: { readonly filters?: SearchFilters },
  ): SearchAnswer<FuzzyHit, DocumentSearchDiagnostics>;
}

interface ComparedEntry extends EntryTexts {
  readonly id: string;
}

interface FuzzyMatch {
  readonly id: string;
  readonly average: number;
  readonly hints: DocumentHit['searchFieldHints'];
  readonly corrections: readonly FuzzyCorrection[];
}

const FUZZY_FIELDS = FIELD_ALIASES.filter(({ key }) => key !== 'body' && key !== 'dates');
const MIN_TERM_LENGTH = 3;
const MAX_FIELD_WORDS = 160;
const LOWEST_AVERAGE = 0.7;

export function fuzzySearch(db: DatabaseHandle): FuzzySearch {
  return {
    searchDocumentsFuzzy(query, limit, { filters } = {}) {
      const terms = parseSearchText(query).importantTerms.filter((term) => term.length >= MIN_TERM_LENGTH);
      const matches: FuzzyMatch[] = [];
      if (terms.length > 0) {
        const { sql, values } = documentFilterSql(filters);
        const compare = comparisonWith(terms);
        const entries = db.iterate<ComparedEntry>(
          `SELECT d.id, ${ENTRY_TEXTS_SQL.replace('entry.c8', 'NULL')}
           FROM documents d CROSS JOIN documents_fts_content entry ON entry.c0 = d.id
           WHERE ${sql} ORDER BY d.imported_at DESC, d.id DESC`,
          ...values,
        );
        for (const entry of entries) {
          const match = compare(entry);
          if (match) matches.push(match);
        }
      }
      const floor = computeAdaptiveFloor(
        matches.map(({ average }) => average),
        LOWEST_AVERAGE,
      );
      const best = matches
        .filter(({ average }) => average >= floor)
        .sort((a, b) => scoreOf(b) - scoreOf(a))
        .slice(0, limitWithin(limit || 50, 50, Number.MAX_SAFE_INTEGER));
      return attachDiagnostics(toHits(db, best), {
        lexicalMode: 'fuzzy',
        lexicalError: '',
        matchMode: 'fuzzy',
      });
    },
  };
}

const scoreOf = ({ average }: FuzzyMatch) => Math.min(0.48, 0.24 + 0.16 * average);

/** Compares one entry after another; a word that many of them hold is measured once. */
function comparisonWith(terms: readonly string[]): (entry: ComparedEntry) => FuzzyMatch | null {
  const measured = terms.map((term) => ({ term, similarities: new Map<string, number>() }));
  const closestWord = ({ term, similarities }: (typeof measured)[number], words: readonly string[]) => {
    let closest: FuzzyCorrection = { from: term, to: '', similarity: 0 };
    for (const word of words) {
      let similarity = similarities.get(word);
      if (similarity === undefined) {
        similarity = fuzzyTermSimilarity(term, word);
        similarities.set(word, similarity);
      }
      if (similarity > closest.similarity) closest = { from: term, to: word, similarity };
    }
    return closest;
  };

  const needed = terms.length <= 2 ? terms.length : Math.ceil(0.6 * terms.length);
  return (entry) => {
    const corrections = new Map<string, FuzzyCorrection>();
    let total = 0;
    const hints = FUZZY_FIELDS.flatMap(({ key, label }) => {
      const words = tokenizeSearchText(entry[key], MAX_FIELD_WORDS);
      const found = measured
        .map((term) => closestWord(term, words))
        .filter(({ similarity }) => similarity > 0);
      for (const correction of found) {
        total += correction.similarity;
        if (correction.similarity > (corrections.get(correction.from)?.similarity ?? 0))
          corrections.set(correction.from, correction);
      }
      return found.length > 0 ? [{ key, label, matchedTerms: found.map(({ from }) => from) }] : [];
    });
    if (corrections.size < needed) return null;
    return {
      id: entry.id,
      average: total / corrections.size,
      hints,
      corrections: [...corrections.values()],
    };
  };
}

function toHits(db: DatabaseHandle, matches: readonly FuzzyMatch[]): FuzzyHit[] {
  const matchOf = new Map(matches.map((match) => [match.id, match]));
  return foundDocuments(db, [...matchOf.keys()]).flatMap((document) => {
    const match = matchOf.get(document.id);
    if (!match) return [];
    return {
      ...document,
      keywordScore: scoreOf(match),
      searchFieldHints: match.hints,
      searchSnippet: `Close metadata match: ${match.hints.map(({ label }) => label).join(', ')}`,
      fuzzyAvgSimilarity: match.average,
      fuzzyMatchedTerms: match.corrections.map(({ from }) => from),
      fuzzyCorrections: match.corrections,
    };
  });
}
