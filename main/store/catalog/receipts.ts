/*
 * Stores the decision on each operation and reads it back, so that later code can look up what
 * became of an operation by its device, its id and the catalogue's generation. The effects and
 * notices are sealed as one blob, while the rest of the verdict lies in plain columns.
 * recordReceipt also returns the receipt in its public form, which receiptOf builds without
 * touching the database.
 */
import type { OperationRef } from '@korvano/shared/sync/catalog/operations.ts';
import type {
  ConflictReason,
  EffectEntry,
  Notice,
  Outcome,
  RejectionReason,
  TerminalReceipt,
} from '@korvano/shared/sync/catalog/receipts.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { CatalogContext, CatalogMeta } from './catalog-context.ts';

/** An operation that is being decided. */
export interface Request extends OperationRef {
  /**
   * Not part of the receipt; publishing uses it to raise the logical counter.
   */
  readonly deviceSeq: number;
  /** The digest of the whole operation: 64 hexadecimal digits. */
  readonly digest: string;
}

export interface Verdict {
  readonly outcome: Outcome;
  readonly reason: ConflictReason | RejectionReason | null;
  /**
   * The commit number of the operation's own group when it was accepted.
   */
  readonly publicationFence: number;
  readonly groupId: string | null;
  readonly conflictId: string | null;
  readonly effects: readonly EffectEntry[];
  readonly notices: readonly Notice[];
}

interface ReceiptRow extends Omit<Verdict, 'effects' | 'notices'> {
  readonly digest: Uint8Array;
  /**
   * Null stands for a receipt without effects and notices.
   */
  readonly details: Uint8Array | null;
}

/** A decision as it was recorded. */
export interface StoredReceipt extends Verdict {
  /**
   * The raw bytes, where a Request has the same digest as hexadecimal digits. Convert one of them
   * before comparing.
   */
  readonly digest: Uint8Array;
}

/** Fixes the operation's meaning for good. */
export function recordReceipt(
  { db, catalogCrypto }: CatalogContext,
  meta: CatalogMeta,
  request: Request,
  verdict: Verdict,
): TerminalReceipt {
  const { originDeviceId, operationId, digest } = request;
  const { effects, notices } = verdict;
  // storedReceipt opens the details with the same two ids in the same order and the same
  // generation. Change them in both places or in neither, or recorded details can't be opened any
  // more.
  const key = [originDeviceId, operationId];
  db.run(
    `INSERT INTO catalog_receipts (generation, origin_device_id, operation_id, digest_key_id, request_digest, outcome,
       reason, publication_fence, group_id, conflict_id, details_cipher)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    meta.generation,
    originDeviceId,
    operationId,
    meta.digestKeyId,
    Buffer.from(digest, 'hex'),
    verdict.outcome,
    verdict.reason,
    verdict.publicationFence,
    verdict.groupId,
    verdict.conflictId,
    catalogCrypto.seal('receipt_detail', key, meta.generation, { effects, notices }),
  );
  return receiptOf(meta, request, verdict);
}

/**
 * Undefined when this generation has no decision on the operation; receipts of another generation
 * are not found.
 */
export function storedReceipt(
  { db, catalogCrypto }: CatalogContext,
  { generation }: CatalogMeta,
  { originDeviceId, operationId }: OperationRef,
): StoredReceipt | undefined {
  const row = db.get<ReceiptRow>(
    `SELECT outcome, reason, publication_fence AS publicationFence, group_id AS groupId, conflict_id AS conflictId,
       request_digest AS digest, details_cipher AS details
     FROM catalog_receipts WHERE generation = ? AND origin_device_id = ? AND operation_id = ?`,
    generation,
    originDeviceId,
    operationId,
  );
  if (!row) return undefined;
  const { details, ...rest } = row;
  const { effects, notices } = (details
    ? catalogCrypto.open('receipt_detail', [originDeviceId, operationId], generation, details)
    : { effects: [], notices: [] }) as unknown as Pick<Verdict, 'effects' | 'notices'>;
  return { ...rest, effects, notices };
}

/**
 * Takes the digest from the request and not from the verdict, so it needs it in hexadecimal form.
 */
export function receiptOf(
  meta: CatalogMeta,
  { originDeviceId, operationId, digest }: Omit<Request, 'deviceSeq'>,
  verdict: Verdict,
): TerminalReceipt {
  return {
    schemaVersion: 1,
    vaultId: meta.vaultId,
    authorityGeneration: meta.generation,
    operation: { originDeviceId, operationId },
    requestDigest: digest,
    digestKeyId: meta.digestKeyId,
    outcome: verdict.outcome,
    reason: verdict.reason,
    publicationFence: formatSeq(verdict.publicationFence),
    groupId: verdict.groupId,
    conflictId: verdict.conflictId,
    effects: verdict.effects,
    notices: verdict.notices,
  };
}
