import type { SearchRepairStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import type { UnifiedSearchAnswer } from '@korvano/shared/search/unified-search.ts';
import { countOf, formatCount } from '../../shared/formats.ts';

/** What keeps searches from finding everything, each as a text for the person; empty when there is nothing to say. */
export interface SearchHealthMessages {
  readonly keywordHealth: string;
  readonly semanticHealth: string;
  /** The index of meanings can't be used on this computer at all. */
  readonly isSemanticUnavailable: boolean;
  /** Of the last search alone. */
  readonly degraded: string;
}

const MOST_ISSUES = 2;

export function describeSearchHealth(
  health: SearchHealth | null,
  answer: UnifiedSearchAnswer | null,
): SearchHealthMessages {
  const coverage = answer && 'coverage' in answer ? answer.coverage : null;
  const isSemanticUnavailable = health !== null && !(health.semantic.available ?? health.semanticAvailable);
  const semantic = isSemanticUnavailable
    ? ['AI search is unavailable on this computer. Set up Local AI to enable it.']
    : [
        // Before more is known nobody can tell whether there is anything to repair.
        health && coverage?.semantic === 'unavailable'
          ? 'Keyword ranking only — local embeddings are not available for this search.'
          : '',
        describeCoverage(health),
        ...(health?.semantic.issues ?? []),
      ];
  return {
    keywordHealth: (health?.keyword.issues ?? []).slice(0, MOST_ISSUES).join(' '),
    semanticHealth: semantic.filter(Boolean).slice(0, MOST_ISSUES).join(' '),
    isSemanticUnavailable,
    degraded: coverage?.unreadablePages
      ? 'The text of some documents could not be opened. They may be missing from these results.'
      : '',
  };
}

/** What the person is told when a repair has ended. */
export function describeSearchRepairOutcome(
  status: Pick<SearchRepairStatus, 'partial' | 'repairedDocuments' | 'scanned' | 'processed' | 'failed'>,
  health: SearchHealth | null,
): string {
  const { partial, repairedDocuments, scanned, processed, failed } = status;
  const failures = failed > 0 ? `, ${formatCount(failed)} failed` : '';
  const repaired = `${formatCount(repairedDocuments)} of ${countOf(scanned, 'document')}`;
  const done = partial
    ? `Search repair stopped early — ${repaired} repaired (${formatCount(processed)} checked)${failures}.`
    : `Search repaired — ${repaired} reindexed${failures}.`;
  if (!health) return done;
  if (describeSearchHealth(health, null).isSemanticUnavailable)
    return `${done} AI search is still unavailable on this computer — set up Local AI to enable it.`;
  const coverage = describeCoverage(health).replace(/\.$/, ' after this repair.');
  return coverage ? `${done} ${coverage}` : done;
}

function describeCoverage(health: SearchHealth | null): string {
  // What is made by itself is nobody's business.
  const share = health?.semantic.ok ? 1 : health?.semantic.documentEmbeddingCoverage;
  return typeof share === 'number' && share < 1 ? `AI search is ${Math.round(share * 100)}% indexed.` : '';
}
