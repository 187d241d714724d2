import { setTimeout as wait } from 'node:timers/promises';
import { findSearchGaps } from '../../services/maintenance/jobs/search-repair.ts';
import { repairDocumentIndexes } from '../../services/maintenance/repair-document.ts';
import type { Services } from '../build-steps.ts';

/** Vectors of more documents would keep the computer busy for hours; the next unlock goes on. */
const MOST_DOCUMENTS = 500;
/** The person has the computer to themselves in between. */
const PAUSE_MS = 10;

type GapServices = Pick<
  Services,
  | 'authService'
  | 'documentStoreService'
  | 'embeddingService'
  | 'metadataPreviewService'
  | 'ragRetrievalService'
  | 'smartOrganizationService'
  | 'vectorsInPassing'
>;

let isFilling = false;

/**
 * Gives documents their passages, and the vectors of the chosen model, that were read before there were any. One at a
 * time while the person works; a lock ends it, and the next unlock goes on. Documents without a text have neither.
 */
export async function fillSearchGaps(services: GapServices): Promise<void> {
  if (isFilling) return;
  isFilling = true;
  try {
    const gaps = await findSearchGaps(services, Number.POSITIVE_INFINITY);
    for (const { id } of gaps.filter((gap) => gap.lacksPassages && !gap.lacksVectors)) {
      await wait(PAUSE_MS);
      if (!services.authService.isUnlocked()) return;
      if (services.documentStoreService.getListedDocument(id))
        await repairDocumentIndexes(services, id, ['chunks']);
    }
    const withoutVectors = gaps.filter(({ lacksVectors }) => lacksVectors).slice(0, MOST_DOCUMENTS);
    services.vectorsInPassing.add(withoutVectors.map(({ id }) => id));
  } finally {
    isFilling = false;
  }
}
