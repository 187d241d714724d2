/*
 * Files stored documents anew, batch by batch, and reports progress, counts and failures. The ids
 * are listed first and cut into batches; each batch files most simple cases in short turns within
 * transactions, and leaves those that need comparing with others until its turns are over. A
 * document that fails is logged and counted while the run goes on, but a locked vault is thrown on
 * to the caller. The outcome is also stored as an event before the last progress report.
 */
import { setImmediate as nextTurn } from 'node:timers/promises';
import type {
  ClassificationProgress,
  ClassificationRunResult,
  ClassifyAllOptions,
} from '@korvano/shared/bridge/collections.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { takeInTurns } from '../../background/work-in-turns.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import {
  assertTextsReadable,
  type FilingBand,
  type FilingParts,
  fileDocument,
  fileStoredDocument,
} from './document-filing.ts';

interface RunSettings {
  readonly isFull: boolean;
  readonly offset: number;
  readonly pageSize: number;
  /** The most documents that the run takes. */
  readonly most: number;
  /**
   * Compares each document with others before filing it, if there is a relationship service.
   * Otherwise only those are compared that have the same file as another but no copies listed.
   */
  readonly comparesAll: boolean;
}

interface Failure {
  readonly documentId: string;
  readonly name: string;
  readonly error: string;
}

export interface RunParts extends FilingParts {
  logClassificationFailure(documentId: string, error: unknown): void;
}

/** Read together: their texts are in memory at once. */
const MOST_AT_ONCE = 20;
const LISTED_AT_ONCE = 250;
const COMPARED_WITH = 20;
const FAILURES_KEPT = 10;

/**
 * Files many documents anew, in turns that nobody feels. The lock of the vault ends it with `vault_locked`, and what was
 * not taken by then stays as it is.
 */
export async function classifyMany(
  parts: RunParts,
  options: ClassifyAllOptions,
  onProgress: (progress: ClassificationProgress) => void,
): Promise<ClassificationRunResult> {
  const { documentStoreService: store } = parts;
  const startedAt = new Date().toISOString();
  const settings = settingsOf(options);
  assertTextsReadable(store);
  const total = store.getOrganizationRepository().countDocumentsForOrganization();
  onProgress({ classified: 0, total, percent: 0, phase: 'starting' });
  await nextTurn();

  // Taken down at the start: documents that come or go meanwhile shift nothing.
  const ids = (await listIds(parts, settings)).sort();
  const counts = { classified: 0, autoAccepted: 0, suggested: 0, lowConfidence: 0 };
  const failures: Failure[] = [];
  let batchCount = 0;
  for (let start = 0; start < ids.length; start += settings.pageSize) {
    batchCount += 1;
    await classifyBatch(parts, ids.slice(start, start + settings.pageSize), settings, {
      onFiled({ autoAccepted, suggested }) {
        counts.classified += 1;
        // The first band that applies counts, so the three bands together always add up to
        // `classified`.
        counts[autoAccepted ? 'autoAccepted' : suggested ? 'suggested' : 'lowConfidence'] += 1;
      },
      onFailed: (failure) => failures.push(failure),
    });
    // Measured against all documents, not only those of this run, and failures do not move it: 100
    // filed of 400 give 25. It stops at 99, as 100 is kept for the final report.
    const percent = total > 0 ? Math.min(99, Math.round((counts.classified / total) * 100)) : null;
    onProgress({ classified: counts.classified, total, percent, phase: 'classifying' });
    await nextTurn();
  }

  // Only a full run can be limited: 5000 ids from offset 0 out of 12,000 documents set this, and
  // `partial` with it, even if nothing failed.
  const runLimited = settings.isFull && settings.offset + ids.length < total;
  const result: ClassificationRunResult = {
    ok: true,
    mode: settings.isFull ? 'full' : 'paged',
    total: ids.length,
    totalAvailable: total,
    ...counts,
    failed: failures.length,
    failures,
    batchCount,
    offset: settings.offset,
    nextOffset: settings.offset + ids.length,
    runLimited,
    partial: failures.length > 0 || runLimited,
    startedAt,
    completedAt: new Date().toISOString(),
  };
  // The stored event keeps the first ten failures, while `failed` still gives their full number
  // and the caller gets the whole list.
  store.addOrganizationEvent(null, 'classification_run_completed', {
    ...result,
    failures: failures.slice(0, FAILURES_KEPT),
  });
  onProgress({ classified: counts.classified, total, percent: 100, phase: 'complete' });
  return result;
}

async function listIds(
  { documentStoreService: store }: FilingParts,
  { isFull, most, offset }: RunSettings,
): Promise<string[]> {
  // Of more documents than a run takes, the others can wait for another day.
  const byDate = isFull ? store.getOrganizationRepository().listIdsFiledByDate() : [];
  // These ids take their places first, and the listing below fills what is left. This decides only
  // which documents are taken, not when, because the caller sorts the ids.
  const ids = new Set(byDate.slice(0, most));
  // With `most` at 600 this asks for 250, 250 and then 100 rows. The set drops ids that are
  // already in it, and a page shorter than asked for means that the list has ended.
  for (let taken = 0; taken < most; taken += LISTED_AT_ONCE) {
    const count = Math.min(LISTED_AT_ONCE, most - taken);
    const page = store.getOrganizationRepository().listDocumentIdsForOrganization(count, offset + taken);
    for (const id of page) if (ids.size < most) ids.add(id);
    if (page.length < count) break;
    await nextTurn();
  }
  return [...ids];
}

interface Listener {
  readonly onFiled: (band: FilingBand) => void;
  readonly onFailed: (failure: Failure) => void;
}

async function classifyBatch(
  parts: RunParts,
  ids: readonly string[],
  { comparesAll }: RunSettings,
  { onFiled, onFailed }: Listener,
): Promise<void> {
  const { documentStoreService: store, relationshipService } = parts;
  const repository = () => store.getOrganizationRepository();
  // Comparing has to be awaited, which the synchronous step below cannot do, so these documents
  // wait here until the turns are over.
  const uncompared: { readonly id: string; readonly originalName: string }[] = [];
  const take = ({ id, originalName }: { id: string; originalName: string }, file: () => FilingBand) => {
    try {
      onFiled(file());
    } catch (error) {
      // A locked vault would fail every document that follows, so it must leave the loop and not
      // be counted as one document's failure.
      if (isVaultLockedError(error)) throw error;
      parts.logClassificationFailure(id, error);
      const message = error instanceof Error ? error.message : 'Unknown classification failure';
      onFailed({ documentId: id, name: originalName || id, error: message });
    }
  };

  // Those whose filing stays are done in no time, others are written.
  let atOnce = 1;
  function* groups() {
    for (let taken = 0; taken < ids.length; ) {
      // The size is read anew for each group, so what `step` sets applies to the groups that are
      // cut after it.
      const group = ids.slice(taken, taken + atOnce);
      taken += group.length;
      yield group;
    }
  }
  await takeInTurns(groups(), {
    inTransaction: (work) => repository().runInPassing(work),
    prepare() {
      assertTextsReadable(store);
      return repository().listCollectionPlaces();
    },
    step(collections, group, isLate) {
      for (const stored of repository().readDocumentsToFile(group))
        if (relationshipService && (comparesAll || (stored.hasSameFile && stored.copies.length === 0)))
          uncompared.push(stored.document);
        else take(stored.document, () => fileStoredDocument(parts, stored, collections));
      // The size grows 1, 2, 4, 8, 16, 20 while there is time and halves when a step is late, as
      // in 20, 10, 5, 3. Rounding up keeps it at 1 or more; at 0 the generator would yield empty
      // groups without end.
      atOnce = isLate() ? Math.ceil(atOnce / 2) : Math.min(atOnce * 2, MOST_AT_ONCE);
    },
  });
  for (const document of uncompared) {
    // A failed comparison does not keep the document from being filed.
    await relationshipService?.computeSimilarityGraph(document.id, { limit: COMPARED_WITH }).catch(() => {});
    // The document may have gone during the wait; it then counts neither as filed nor as failed.
    if (store.getListedDocument(document.id)) take(document, () => fileDocument(parts, document.id));
  }
}

/** A missing number, and 0, take the default. */
function settingsOf(options: ClassifyAllOptions): RunSettings {
  const isFull = options.all === true || options.fullRun === true;
  const limit = limitWithin(options.limit || 100, 100, 1000);
  // Without a batch size the limit serves as one, up to 100: a full run with a limit of 30 goes in
  // batches of 30.
  const batchSize = limitWithin(options.batchSize || Math.min(limit, 100), 100, 500);
  // In a paged run `pageSize` and `most` are both the limit, so it has at most one batch.
  return {
    isFull,
    offset: limitWithin(options.offset, 0, Number.MAX_SAFE_INTEGER, 0),
    pageSize: isFull ? batchSize : limit,
    most: isFull ? limitWithin(options.maxDocuments || 5000, 5000, 10_000) : limit,
    comparesAll: options.computeRelationships === true,
  };
}
