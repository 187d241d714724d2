/*
 * Turns the health of the search index and the state of its loading into a badge state, a label, a
 * sentence and whether a repair is offered. The cases are tried in order and the first that fits
 * wins, so a failed load comes before missing data, and an empty vault before issues.
 */
import type { SearchHealth } from '@korvano/shared/search/search-health.ts';

export interface SearchIndexVerdict {
  /**
   * The same values as in Verdict, so that the status tile can take this verdict as it is.
   */
  readonly status: 'ready' | 'pending' | 'needs_review' | 'failed' | 'skipped' | 'partial';
  readonly label: string;
  readonly detail: string;
  readonly canRepair: boolean;
}

export type LoadState = 'loading' | 'ready' | 'error';

/** What searches can find, in a sentence. */
export function describeSearchIndexHealth(health: SearchHealth | null, state: LoadState): SearchIndexVerdict {
  if (state === 'error')
    return {
      status: 'failed',
      label: 'Could not check',
      detail: 'Korvano could not read the search index state on this device. Repair will try again.',
      canRepair: true,
    };
  if (state !== 'ready' || !health)
    return {
      status: 'pending',
      label: 'Not checked yet',
      detail: 'Korvano has not read the search index state yet.',
      canRepair: false,
    };
  const { totalDocuments: total, indexedDocuments, keyword, semantic, semanticAvailable } = health;
  if (total === 0)
    return {
      status: 'skipped',
      label: 'Nothing to index',
      detail: 'This vault has no documents yet, so there is nothing for search to index.',
      canRepair: false,
    };
  const documents = `${indexedDocuments || total} of ${total} document${total === 1 ? '' : 's'} indexed`;
  // Semantic issues count only where semantic search is available. Otherwise a report such as
  // "Semantic search is not configured." would ask for a repair, where "Keyword only" is meant.
  const issues = [...keyword.issues, ...(semanticAvailable ? semantic.issues : [])];
  // The detail holds two issues at the most; further ones still lead to this verdict but are not
  // told.
  if (issues.length > 0)
    return {
      status: 'needs_review',
      label: 'Needs repair',
      detail: issues.slice(0, 2).join(' '),
      canRepair: true,
    };
  if (semanticAvailable)
    return {
      status: 'ready',
      label: 'Ready',
      detail: `${documents} for keyword and meaning-based search.`,
      canRepair: true,
    };
  return {
    status: 'partial',
    label: 'Keyword only',
    detail: `${documents} for keyword search. Search by meaning needs the local AI files, which are not set up on this computer.`,
    // The words too may be worth a fresh start.
    canRepair: true,
  };
}
