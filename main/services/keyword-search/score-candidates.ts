import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { ScoredResult } from '../../domain/keyword-search/match-contract.ts';
import { computeMetadataBoost } from '../../domain/keyword-search/metadata-boost.ts';
import { detectQueryIntent } from '../../domain/keyword-search/query-intent.ts';
import { fieldHintsFor, hasExactIdentifierMatch } from '../../domain/keyword-search/search-field-hints.ts';
import type { ParsedSearchText } from '../../domain/keyword-search/search-query.ts';
import type { SearchRankingProfile } from '../../domain/keyword-search/search-ranking-profile.ts';
import type { ListedEntry } from '../../store/search/listed-documents.ts';
import type { MeaningHit } from '../meaning/found-by-meaning.ts';
import type { SearchedVault } from './prepared-search.ts';

/** A document that the words found, or that is near in meaning, or both. */
export interface Candidate {
  readonly document: ListedEntry;
  readonly entry: number | undefined;
  readonly isRelated: boolean;
  readonly keywordScore: number;
  readonly meaning: MeaningHit | undefined;
}

export interface ScoredCandidate extends Candidate {
  readonly result: ScoredResult;
  /** By which the candidates are ordered, more first; their words alone decide. */
  readonly order: number;
  readonly reasons: readonly string[];
}

export interface ScoredSearch {
  readonly parsed: ParsedSearchText;
  readonly formsOf: (term: string) => readonly string[];
  readonly profile: SearchRankingProfile;
  /** Whether a query for one kind of document puts those of that kind first. */
  readonly heedsIntent: boolean;
  /** What finds the entries that hold the query word for word. */
  readonly asTyped: string;
  /** Whether the words have been weighed already by where they stand: then nothing is gained by details that hold some. */
  readonly isWeighed: boolean;
}

/** What a document gains that holds the query word for word. */
const AS_TYPED = 0.25;

/** Reads what the index has of each candidate, and weighs how well it answers the search. */
export function scoreCandidates(
  { hits, index }: SearchedVault,
  candidates: readonly Candidate[],
  { parsed, formsOf, profile, heedsIntent, asTyped, isWeighed }: ScoredSearch,
): ScoredCandidate[] {
  const { weights, documentSemanticFactor } = profile;
  const intent = heedsIntent && !isWeighed ? detectQueryIntent(parsed.source) : null;
  const hintsOf = fieldHintsFor(parsed.source, parsed.importantTerms, formsOf, {
    isShown: intent !== null,
  });
  const comparedQuery = {
    text: parsed.source.toLowerCase(),
    comparable: comparableAnyScript(parsed.source),
    importantTerms: parsed.importantTerms,
  };
  const entries = new Set(candidates.flatMap(({ entry }) => entry ?? []));
  const texts = index.textsOf([...entries]);
  const typed = new Set(index.entriesAmong([...entries], asTyped));
  const trust = hits.trustOf(candidates.map(({ document }) => document.id));

  return candidates.map((candidate) => {
    const { document, entry, isRelated, keywordScore, meaning } = candidate;
    const own = entry === undefined ? undefined : texts.get(entry);
    const searchFieldHints = own ? hintsOf(own) : [];
    const exactIdentifierMatch = own ? hasExactIdentifierMatch(own, parsed.source) : false;
    const boost = computeMetadataBoost(
      {
        originalName: document.originalName,
        providerName: document.providerName,
        docType: document.docType,
        documentTitle: own?.title.split('\n')[0] ?? null,
        hints: searchFieldHints,
        exactIdentifierMatch,
        trustLevel: trust.get(document.id) ?? 'extracted',
      },
      comparedQuery,
    );
    const chunkScore = meaning?.passageScore ?? 0;
    const semanticScore = Math.max(chunkScore, (meaning?.documentScore ?? 0) * documentSemanticFactor);
    const wordScore =
      weights.keyword * keywordScore +
      (isWeighed ? 0 : weights.metadata * boost.value) +
      (entry !== undefined && typed.has(entry) ? AS_TYPED : 0);
    const searchScore = wordScore + weights.semantic * semanticScore + weights.chunk * chunkScore;
    const intentBoost =
      intent?.boostOf({
        docType: document.docType,
        evidence: [
          document.docType,
          document.originalName,
          ...searchFieldHints.flatMap(({ label, evidence }) => [label, evidence]),
        ].join(' '),
      }) ?? 0;
    return {
      document,
      entry,
      isRelated,
      keywordScore,
      meaning,
      order: wordScore + intentBoost,
      reasons: [...boost.reasons, ...(intent && intentBoost > 0 ? [intent.reason] : [])],
      result: {
        searchScore,
        keywordScore,
        semanticScore,
        chunkScore,
        exactIdentifierMatch,
        searchFieldHints,
        ...(intent && intentBoost > 0 && { intentBoost, intentReason: intent.reason }),
      },
    };
  });
}
