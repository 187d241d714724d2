import { expect, test, vi } from 'vitest';
import { REBUILD_LIMIT } from '../../store/document-store/search-indexing.ts';
import { startSearchIndexRepair } from './repair-search-index.ts';

test('a vault larger than one repair is indexed to its end', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const left = [REBUILD_LIMIT, REBUILD_LIMIT, 7];
  const repairSearchIndexAfterUnlock = vi.fn(async () => {
    const total = left.shift() ?? 0;
    return { total, stale: total, encryptedPayloads: 0 };
  });
  startSearchIndexRepair({ documentStoreService: { repairSearchIndexAfterUnlock } });
  await expect.poll(() => left).toEqual([]);
  expect(repairSearchIndexAfterUnlock).toHaveBeenCalledTimes(3);
});
