/*
 * Files 10,000 documents into collections and measures how long the work holds up the event loop,
 * first for an unfiled library and then for one where everything is already in place. Each
 * repeated round times a plain read of the same documents just before it files them again, so the
 * two sides of the last ratio are measured close together. The newest updated_at, taken after the
 * first filing and compared after the last, makes the run fail if a repetition changed a document.
 */
import { CollectionService } from '@korvano/main/services/organization/collection-service.ts';
import { CollectionSuggestionService } from '@korvano/main/services/organization/collection-suggestion-service.ts';
import { SmartOrganizationService } from '@korvano/main/services/organization/smart-organization-service.ts';
import { documentsById } from '@korvano/main/store/documents-by-id.ts';
import type { BenchResult } from './bench-result.ts';
import { withLibraryVault } from './library-vault.ts';
import { watchTurns } from './watch-turns.ts';

const DOCUMENTS = 10_000;
const SUBTYPES = ['Passport', 'Bank Statement', 'Electricity Bill', 'Lease Agreement', 'Payslip', ''];
/** What nobody feels. */
const LONGEST_BLOCK_MS = 50;
const ROUNDS = 3;
const READ_AT_ONCE = 100;

/** What it costs to file a large vault, once for the first time and then again with nothing to change. */
export async function run(): Promise<BenchResult[]> {
  return withLibraryVault(DOCUMENTS, async ({ store, cipher }) => {
    const ids = store.listLibrary().map(({ id }) => id);
    // One transaction holds all the upserts, so they are committed once and not 10,000 times. The
    // remainder deals the six subtypes out in turn: index 7 gets SUBTYPES[1], a bank statement.
    store.db.transaction(() =>
      ids.forEach((id, index) =>
        store.upsertDocumentAnnotation(id, 'metadata_core_v1', {
          documentSubtype: SUBTYPES[index % SUBTYPES.length],
        }),
      ),
    );
    const organization = new SmartOrganizationService({
      documentStoreService: store,
      collectionService: new CollectionService({ documentStoreService: store }),
      suggestionService: new CollectionSuggestionService({ documentStoreService: store }),
    });
    const fileAll = () => organization.classifyAll({ all: true, maxDocuments: DOCUMENTS });
    const first = await watchTurns(fileAll);
    const changes = () => store.db.value<string>('SELECT MAX(updated_at) FROM documents');
    const filedAt = changes();

    let [again, reading] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
    let longestAgain = 0;
    // The totals keep their best round, which drops the disturbed ones, while the block keeps its
    // worst, since a single long pause is what would be felt.
    for (let round = 0; round < ROUNDS; round++) {
      const start = performance.now();
      for (let read = 0; read < DOCUMENTS; read += READ_AT_ONCE)
        documentsById(store.db, cipher, ids.slice(read, read + READ_AT_ONCE));
      reading = Math.min(reading, performance.now() - start);
      const { total, longest } = await watchTurns(fileAll);
      again = Math.min(again, total);
      longestAgain = Math.max(longestAgain, longest);
    }
    if (changes() !== filedAt) throw new Error('Filing the same documents again changed one.');
    // A block of 30 ms gives 0.6, and the limit of 1 is reached at 50 ms.
    const block = (longest: number) => ({
      ratio: longest / LONGEST_BLOCK_MS,
      limit: 1,
      note: `${longest.toFixed(0)} ms`,
    });
    return [
      { name: 'filing 10,000 documents: longest block / 50 ms', ...block(first.longest) },
      { name: 'filing them again: longest block / 50 ms', ...block(longestAgain) },
      {
        name: 'filing them again / reading their rows and texts',
        ratio: again / reading,
        limit: 2,
        note: `${again.toFixed(0)} ms against ${reading.toFixed(0)} ms; the first time ${first.total.toFixed(0)} ms`,
      },
    ];
  });
}
