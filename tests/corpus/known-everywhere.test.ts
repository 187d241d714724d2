import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DocumentDetailService } from '@korvano/main/services/document-detail/document-detail-service.ts';
import { DocumentMetadataPreviewService } from '@korvano/main/services/document-metadata-preview/document-metadata-preview-service.ts';
import type { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import { MetadataExtractionService } from '@korvano/main/services/metadata-extraction/metadata-extraction-service.ts';
import { ProcessingAdmissionController } from '@korvano/main/services/processing-queue/admission-controller.ts';
import { CooperativeProcessingGate } from '@korvano/main/services/processing-queue/cooperative-gate.ts';
import { ProcessingQueueService } from '@korvano/main/services/processing-queue/processing-queue-service.ts';
import { readKnownMetadata } from '@korvano/main/services/readings/known-metadata.ts';
import type { SystemPressureSnapshot } from '@korvano/main/services/system-state/system-state-service.ts';
import { searchInProcess } from '@korvano/main/services/testing/search-in-process.ts';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { memberOf } from '@korvano/shared/json/records.ts';
import { isDoubtfulLastDay } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import type { LastDayField } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import {
  buildConfirmation,
  buildMetadataPairs,
  REVIEWED_FIELDS,
} from '@korvano/ui/features/document-detail/review/metadata-pairs.ts';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { readCorpus } from '../../bench/accuracy/corpus.ts';

/** Every paper that ends one day or speaks of a time, since there most places look; of the others each third, to save time. */
const PAPERS = readCorpus().filter(
  ({ truth }, index) => index % 3 === 0 || ['expires', 'renews', 'to'].some((date) => truth.has(date)),
);
const READ_ON = new Date(2026, 6, 25);

/** What a list shows and filters by, each with the field that it repeats. */
const COLUMNS = {
  docType: 'docType',
  providerName: 'providerName',
  ownerName: 'ownerName',
  issueDate: 'issueDate',
  expiryDate: 'expiryDate',
  renewalDate: 'renewalDate',
  statementPeriodStart: 'statementStartDate',
  statementPeriodEnd: 'statementEndDate',
  amount: 'amount',
  currency: 'currency',
} as const satisfies Partial<Record<keyof DocumentListRecord, string>>;

const QUESTIONS = {
  providerName: 'Who issued this document?',
  ownerName: 'Who is the owner?',
  issueDate: 'What is the issue date?',
  expiryDate: 'What is the expiry date?',
  paymentDueDate: 'When is this due?',
} as const;

const folder = mkdtempSync(join(tmpdir(), 'korvano-corpus-'));
let vault: VaultOnDisk;
let queue: ProcessingQueueService;
let details: DocumentDetailService;

beforeAll(() => {
  // What has passed since is told otherwise: a bill in parts is that of its next one.
  vi.useFakeTimers({ toFake: ['Date'], now: READ_ON });
  vault = new VaultOnDisk(folder, { enqueue: (...job) => queue.enqueue(...job) });
  const admissionController = new ProcessingAdmissionController({
    getSnapshot: () =>
      ({
        state: 'normal',
        cause: 'none',
        reasons: [],
        delaysProcessing: false,
      }) as unknown as SystemPressureSnapshot,
    subscribe: () => () => {},
  });
  const metadataPreviewService = new DocumentMetadataPreviewService();
  queue = new ProcessingQueueService({
    documentStoreService: vault.store,
    documentProcessingService: {
      process: async ({ plaintext }: { readonly plaintext: Uint8Array }) => ({
        rawText: new TextDecoder().decode(plaintext),
        confidence: 1,
        pageCount: 1,
        sourceType: 'text',
        notes: [],
      }),
    } as unknown as DocumentProcessingService,
    metadataExtractionService: new MetadataExtractionService({ now: () => READ_ON }),
    metadataPreviewService,
    processingAdmissionController: admissionController,
    cooperativeProcessingGate: new CooperativeProcessingGate({ admissionController }),
    canProcess: () => true,
    loadPersistedJobPayload: (id) => vault.service.loadPlaintextForProcessing(id),
  });
  details = new DocumentDetailService({
    documentStoreService: vault.store,
    paths: vault.paths,
    metadataPreviewService,
    processingQueueService: { getDocumentWaitState: () => null },
    ...searchInProcess(vault.store),
  });
});
afterAll(async () => {
  vi.useRealTimers();
  await queue.shutdown({ timeoutMs: 1000 });
  queue.dispose();
  vault.close();
  rmSync(folder, { recursive: true });
});

const shownOn = (detail: DocumentDetail) =>
  buildMetadataPairs(detail).map(({ key, value }) => `${key}: ${value}`);

/** Where something else is said of the document than on its page. */
async function contradictionsOf(
  detail: DocumentDetail,
  listed: DocumentListRecord | undefined,
): Promise<string[]> {
  const { values, fields } = detail.resolvedMetadata;
  // Alerts ask whether there is anything to do by a doubtful day; until then no list has it.
  const sureDay = (field: LastDayField) =>
    isDoubtfulLastDay(detail.metadataCore, field, detail[field]) ? null : detail[field];
  // A list has a bill's day to pay where others have their end.
  const lastDay = sureDay('expiryDate') ?? sureDay('paymentDueDate');
  const record = listed ? readKnownMetadata(vault.store, listed).values : {};
  const columns = Object.entries(COLUMNS).filter(([column, field]) => {
    const known = textOf(detail[field]);
    const inList = field === 'expiryDate' ? textOf(lastDay) : known;
    const isOneAnswer = [values[field] ?? known, textOf(record[field])].every((value) => value === known);
    // A day in doubt that has passed is shown nowhere any more.
    const isGone = !known && isDoubtfulLastDay(detail.metadataCore, field, values[field] ?? null);
    return textOf(listed?.[column as keyof typeof COLUMNS]) !== inList || !(isOneAnswer || isGone);
  });
  const answers: string[] = [];
  for (const [field, question] of Object.entries(QUESTIONS)) {
    const value = memberOf(values, field);
    // What a person is still asked about is told as no answer.
    const judged = memberOf(detail.metadataCore.fieldQuality, field);
    if (!value || [memberOf(fields, field)?.status, judged?.status].includes('needs_review')) continue;
    const { answer } = await details.answerQuestion(detail.id, { question });
    if (!answer.includes(value)) answers.push(field);
  }
  const filter = { dateField: 'expiry', dateFrom: lastDay ?? '', dateTo: lastDay ?? '' };
  const isFiltered =
    lastDay === null ||
    vault.store
      .listDocumentsPage({ filters: filter, limit: 200 })
      .documents.some(({ id }) => id === detail.id);
  return [
    ...columns.map(([column]) => `list: ${column}`),
    ...answers.map((field) => `answer: ${field}`),
    ...(isFiltered ? [] : ['expiry filter']),
  ];
}

const ALL_FIELDS = new Set<string>(REVIEWED_FIELDS.map(({ fieldKey }) => fieldKey));

test('confirming a paper as it is shown changes nothing, and every place says the same of it', async () => {
  const papers = new Map(PAPERS.map((paper, index) => [`paper-${index}.txt`, paper]));
  const paths = [...papers].map(([name, { text }]) => {
    writeFileSync(join(folder, name), text);
    return join(folder, name);
  });
  await vault.service.importService.importFiles(paths);
  await expect.poll(() => queue.activeDocumentIds.size + queue.queue.length, { timeout: 200_000 }).toBe(0);

  const wrong: string[] = [];
  const listed = () => new Map(vault.store.listLibrary().map((document) => [document.id, document]));
  const before = listed();
  const shown = new Map<string, DocumentDetail>();
  for (const [id, document] of before) {
    const detail = await details.getDetail(id);
    shown.set(id, detail);
    const name = papers.get(document.originalName)?.name;
    wrong.push(...(await contradictionsOf(detail, document)).map((place) => `${name}, read: ${place}`));
    vault.service.approveDocument(id, buildConfirmation(detail, ALL_FIELDS));
  }
  for (const [id, document] of listed()) {
    const detail = await details.getDetail(id);
    const name = papers.get(document.originalName)?.name;
    const earlier = shown.get(id);
    if (earlier && shownOn(earlier).join('\n') !== shownOn(detail).join('\n'))
      wrong.push(`${name}, confirmed: ${shownOn(earlier).join(', ')} became ${shownOn(detail).join(', ')}`);
    wrong.push(...(await contradictionsOf(detail, document)).map((place) => `${name}, confirmed: ${place}`));
  }
  expect(wrong).toEqual([]);
  expect(shown.size).toBe(papers.size);
}, 240_000);
