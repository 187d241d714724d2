/*
 * Fills a temporary vault with 3,000 papers and readings stored for them, then times how long the
 * search for their last days blocks the process. Only two letters are really read, and their
 * readings are copied to all papers, so a paper's sealed text can name a day that its stored
 * reading does not have. Exactly those papers must be counted as changed, and the longest block is
 * set against 50 ms.
 */
import { DocumentMetadataPreviewService } from '@korvano/main/services/document-metadata-preview/document-metadata-preview-service.ts';
import { findLastDays } from '@korvano/main/services/maintenance/catch-up/find-last-days.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { refreshPreview } from '@korvano/main/services/processing-queue/run/stored-preview.ts';
import { addDaysIso, localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { buildMetadataCoreAnnotation } from '@korvano/shared/metadata/metadata-core.ts';
import type { BenchResult } from './bench-result.ts';
import { withLibraryVault } from './library-vault.ts';
import { watchTurns } from './watch-turns.ts';

const DOCUMENTS = 3000;
/** One in so many has a last day that an earlier build did not find, and as many are bills of which it knew the day. */
const CHANGES = 5;
/**
 * Papers 1, 6, 11 and so on are known bills; papers 0, 5, 10 and so on have the day that is still
 * to be found. The other three in five name no day.
 */
const isKnownBill = (index: number): boolean => index % CHANGES === 1;
/** What nobody feels. */
const LONGEST_BLOCK_MS = 50;

/** Whether the papers of a large vault get their last days without anybody waiting for it. */
export async function run(): Promise<BenchResult[]> {
  return withLibraryVault(DOCUMENTS, async ({ store, cipher }) => {
    const reader = new MetadataExtractionService();
    const read = async (text: string) => {
      const reading = await reader.extract(text, { forceHeuristic: true });
      return { ...reading, core: buildMetadataCoreAnnotation(reading, { now: new Date() }) };
    };
    // Letter 2 names no day and letter 1 is a bill, so these two readings can serve for all
    // papers, without 3,000 extractions before the measurement.
    const [letter, bill] = [await read(letterOf(2)), await read(letterOf(1))];
    store.withoutIndexing(() =>
      store.db.transaction(() => {
        for (const [index, { id }] of store.listLibrary().entries()) {
          // Paper 5, for example, has a payment day in its text but is stored with the reading of
          // letter 2, which leaves something to find.
          const { core, dateDecision: dates, financialDecision, facts } = isKnownBill(index) ? bill : letter;
          const reliability = { dates, financial: financialDecision, policy: {} };
          // Sealed under the same name and id as the text that the vault was filled with, since it
          // replaces that text in the same column.
          const text = cipher.seal('document_text', [id], letterOf(index));
          store.db.run('UPDATE documents SET raw_text = ? WHERE id = ?', text, id);
          store.upsertDocumentAnnotation(id, 'metadata_core_v1', core);
          store.upsertDocumentAnnotation(id, 'extraction_reliability_v1', reliability);
          store.replaceDocumentFacts(id, facts, { notifyRelationships: false });
        }
      }),
    );
    const metadataPreviewService = new DocumentMetadataPreviewService();
    const services = { documentStoreService: store, metadataPreviewService };
    // As any paper that was opened has done: the first preview takes many times as long as the next.
    for (const { id } of store.listLibrary().slice(0, 5)) refreshPreview(services, id);
    let changed = 0;
    const { total, longest } = await watchTurns(async () => {
      changed = await findLastDays({
        ...services,
        metadataExtractionService: reader,
        notificationService: { settleReview() {} },
      });
    });
    // 3,000 / 5 makes 600. With another count the time would be that of other work, so the run
    // fails instead of giving a ratio.
    if (changed !== DOCUMENTS / CHANGES) throw new Error(`${changed} papers were changed.`);
    return [
      {
        name: `the last days of ${DOCUMENTS} earlier papers: longest block / 50 ms`,
        ratio: longest / LONGEST_BLOCK_MS,
        limit: 1,
        note: `${longest.toFixed(0)} ms; ${(total / 1000).toFixed(0)} s for all`,
      },
    ];
  });
}

const dayIn = (days: number) => addDaysIso(localIsoDate(new Date()), days);

function letterOf(index: number): string {
  // Paper 5 gets a day 15 days ahead, paper 395 one 405 days ahead, and paper 400 starts again at
  // 10. They are counted from today, so the days still lie ahead whenever this runs.
  const lastSentence = isKnownBill(index)
    ? `The penalty of £70.00 must be paid by ${dayIn(30)}.`
    : index % CHANGES === 0
      ? `The penalty of £70.00 must be paid no later than ${dayIn(10 + (index % 400))}.`
      : 'They will look at them next week.';
  return `HARNWICK DISTRICT COUNCIL
Reference HW20${index}
Dear Mrs Oldershaw
Thank you for your letter about the trees in Mill Lane, which we have passed on to the parks team.
${lastSentence}`;
}
