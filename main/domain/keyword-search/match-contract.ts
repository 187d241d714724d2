import type { KeywordResultDocument } from '@korvano/shared/search/search-results.ts';

/** What a document scored, and where its words were found. */
export type ScoredResult = Pick<
  KeywordResultDocument,
  | 'searchScore'
  | 'keywordScore'
  | 'chunkScore'
  | 'semanticScore'
  | 'exactIdentifierMatch'
  | 'searchFieldHints'
  | 'intentBoost'
  | 'intentReason'
>;

export type MatchDecision = Pick<
  KeywordResultDocument,
  'matchDecision' | 'matchConfidence' | 'matchPercent' | 'matchTier'
> & {
  /** In the place of what the reasons say. */
  readonly summary?: string;
};

/** How much words can prove by the best field that holds them. */
const FIELD_CAPS: readonly (readonly [cap: number, fields: readonly string[]])[] = [
  [1, ['identifiers', 'title', 'fileName', 'docType', 'facts']],
  [0.75, ['provider']],
  [0.65, ['dates']],
  [0.45, ['body']],
];
const UNKNOWN_FIELD_CAP = 0.6;
/** Of a few words of which not all tell what the document is. */
const SCATTERED_CAP = 0.2;
const BEST_TIER_PERCENT = 50;

/** What is listed without any words asked for. */
export const BY_FILTERS: MatchDecision = {
  matchDecision: 'match',
  matchConfidence: 1,
  matchPercent: 100,
  matchTier: 'best',
  summary: 'Matches active filters',
};
export const BY_NOTHING: MatchDecision = { matchDecision: 'no_evidence', matchConfidence: 0 };

/** How surely the document is one of those that were meant. `isScattered`: some of the words only stand in its text. */
export function decideMatch(result: ScoredResult, isScattered: boolean): MatchDecision {
  const lexical = Math.max(...[result.searchScore, result.keywordScore, result.chunkScore].map(normalized));
  const matchConfidence = Math.max(
    Math.min(lexical, isScattered ? SCATTERED_CAP : fieldCap(result)),
    normalized(result.semanticScore),
    Number(result.exactIdentifierMatch),
  );
  const matchPercent = Math.min(100, Math.max(1, Math.round(matchConfidence * 100)));
  return {
    matchDecision: 'match',
    matchConfidence,
    matchPercent,
    matchTier: matchPercent >= BEST_TIER_PERCENT ? 'best' : 'related',
  };
}

function fieldCap({ searchFieldHints, exactIdentifierMatch }: ScoredResult): number {
  if (exactIdentifierMatch) return 1;
  const found = new Set(searchFieldHints.map(({ key }) => key));
  return FIELD_CAPS.find(([, fields]) => fields.some((field) => found.has(field)))?.[0] ?? UNKNOWN_FIELD_CAP;
}

const normalized = (score: number): number => (score > 0 ? Math.min(1, score) : 0);
