import type { HostAdapters, RecognizedPage } from '@korvano/shared/document-ops/host-adapters.ts';
import { workOnPages } from './page-threads.ts';

/** Fails when one of the pages can't be read. */
export const readOwnWords: NonNullable<HostAdapters['readOwnWords']> = async ({ bytes }, { password }) => {
  const pages = await workOnPages<RecognizedPage | null>({
    worker: 'own-words-worker',
    file: { bytes, password },
    pagesPerThread: 8,
  });
  return (await Promise.all(pages.values())).filter((page) => page !== null);
};
