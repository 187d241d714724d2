import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { CatalogueOperation, CommandType, Effect } from '@korvano/shared/sync/catalog/operations.ts';
import type { Notice } from '@korvano/shared/sync/catalog/receipts.ts';
import type { CatalogContext } from './catalog-context.ts';

/** What a decision tells the phones, and what it tells whoever asked for it. */
export interface Written {
  readonly events: readonly Projection[];
  readonly effects: readonly Effect[];
}

/** A command that is to be carried out. */
export interface Plan {
  readonly notices?: readonly Notice[];
  /** Writes every row that the command changes, under that commit. What it throws undoes all of them. */
  readonly write: (seq: number) => Written;
}

export interface PlanOptions {
  /** What this desktop itself found the digest of a new document's registration to be. */
  readonly mutationSha256: string | null;
}

/**
 * Reads and checks, and writes nothing. Refuses by a `Decision`, and gives nothing when there is nothing to change. It runs
 * in the transaction of its decision, so what it has read still holds when its plan writes.
 */
export type Planner<Type extends CommandType> = (
  context: CatalogContext,
  operation: CatalogueOperation<Type>,
  options: PlanOptions,
) => Plan | null;
