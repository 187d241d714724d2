import { setTimeout as wait } from 'node:timers/promises';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';

/** Returns when every paper can be found by its meaning, as on a computer that had time for it. */
export async function makeMeaningKnown(services: Services): Promise<void> {
  const { documentStoreService: store, embeddingService, meaningSearch, vectorsInPassing } = services;
  const listMissing = () => {
    const { gaps } = store.findSearchGapsAfter('', 100_000, embeddingService.getModelSignature());
    return gaps.filter(({ lacksVectors }) => lacksVectors).map(({ id }) => id);
  };
  let missing = listMissing();
  vectorsInPassing.add(missing);
  while (missing.length > 0) {
    await wait(500);
    missing = listMissing();
  }
  await meaningSearch.prepare();
}

/** As if the application had come without a search model. */
export function searchByWordsAlone({ embeddingService }: Services): void {
  embeddingService.getReadiness = () => ({ ready: false, startupIssue: 'Left out for a measurement.' });
}
