import type { HitSource, MatchStrength, Provenance } from '@korvano/shared/search/unified-search.ts';
import { LEXICAL_COVERAGE_MIN } from './retrieval-config.ts';
import type { SearchHit } from './searchable-document.ts';

/** By which kind of evidence a document was found. The percentage is the same for every hit of a band. */
export const STRENGTH_PERCENT: Readonly<Record<MatchStrength, number>> = {
  exact: 100,
  strong: 85,
  likely: 65,
  related: 40,
};

export interface MatchBand {
  readonly matchStrength: MatchStrength;
  readonly matchPercent: number;
  /** The percentage as a share of 1. */
  readonly matchConfidence: number;
  readonly matchTier: 'best' | 'related';
}

const BEST_TIER_MIN_PERCENT = 50;
const FULL_COVERAGE = 1;
const DETERMINISTIC_SOURCES: ReadonlySet<HitSource | undefined> = new Set(['metadata', 'exact']);

export function matchStrength(hit: Partial<SearchHit> | undefined, provenance: Provenance): MatchBand {
  const strength = strengthOf(hit ?? {}, provenance);
  const percent = STRENGTH_PERCENT[strength];
  return {
    matchStrength: strength,
    matchPercent: percent,
    matchConfidence: percent / 100,
    matchTier: percent >= BEST_TIER_MIN_PERCENT ? 'best' : 'related',
  };
}

/** Every lane that found the hit. */
export function sourcesOf({ source, sources }: Partial<SearchHit>): readonly HitSource[] {
  return sources ?? (source ? [source] : []);
}

function strengthOf(hit: Partial<SearchHit>, provenance: Provenance): MatchStrength {
  if (provenance === 'approximate') return 'related';
  if (DETERMINISTIC_SOURCES.has(hit.source)) return 'exact';
  const sources = sourcesOf(hit);
  const [byWords, byMeaning] = [sources.includes('keyword'), sources.includes('semantic')];
  if (byWords && (byMeaning || (hit.agreement ?? 0) >= FULL_COVERAGE)) return 'strong';
  if (byWords && hit.agreement !== undefined && hit.agreement < LEXICAL_COVERAGE_MIN) return 'related';
  return byWords || byMeaning ? 'likely' : 'related';
}
