import { timingSafeEqual } from 'node:crypto';
import {
  type AdmissionResult,
  type Admit,
  validateDocumentOperation,
  validateOperation,
} from '@korvano/shared/sync/catalog/admission.ts';
import { receiptDigestHex } from '@korvano/shared/sync/catalog/digest.ts';
import {
  type CatalogueOperation,
  type Dependency,
  DOCUMENT_COMMANDS,
} from '@korvano/shared/sync/catalog/operations.ts';
import {
  type Failure,
  type FailureCode,
  failureOf,
  type RetryResult,
  type TerminalReceipt,
} from '@korvano/shared/sync/catalog/receipts.ts';
import { isPlainObject } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { neighbouringId } from '../neighbouring-id.ts';
import { publishAiMemberships, type ReconcileResult } from './ai-memberships.ts';
import { publishBuiltInCollections } from './built-in-collections.ts';
import { type CatalogContext, type CatalogMeta, installedMeta, readCatalogMeta } from './catalog-context.ts';
import { Decision, rejected } from './decision.ts';
import { stampOf } from './field-clocks.ts';
import type { PlanOptions } from './plan.ts';
import { planCommand } from './planners/planners.ts';
import { missingDependencies, requireExpected } from './preconditions.ts';
import { publish } from './publication.ts';
import { type Request, receiptOf, recordReceipt, storedReceipt, type Verdict } from './receipts.ts';
import { publishReturnedDocument } from './returned-documents.ts';

export type DocumentCommand = (typeof DOCUMENT_COMMANDS)[number];

export interface DecidedOperation {
  /** Whether it had been decided before. */
  readonly replayed: boolean;
  readonly receipt: TerminalReceipt;
}

export interface RefusedRequest {
  readonly failure: Failure;
}

export type SubmitResult = DecidedOperation | RetryResult | RefusedRequest;

export interface SubmitOptions {
  /** The device that has proved to be the sender, never one that the operation names. */
  readonly actor: string;
  /**
   * Writes rows outside the catalogue that belong to the same decision, once it is accepted. What it throws undoes all of
   * it and reaches the caller.
   */
  readonly domain?: (db: DatabaseHandle, decision: { seq: number; op: CatalogueOperation }) => void;
}

export interface DocumentSubmitOptions extends SubmitOptions {
  /** The command that the caller's own route stands for. */
  readonly route: DocumentCommand;
  /** What the caller found the digest of a registration to be. */
  readonly mutationSha256?: string | null;
}

/** How far a device's count may run ahead of ours. */
const MAX_CLOCK_JUMP = 1_000_000;
const RETRY_MS = 1_000;
const UNAVAILABLE_MS = 30_000;

const NOTHING_WRITTEN = { groupId: null, conflictId: null, effects: [], notices: [] } as const;

/**
 * Decides about folders, collections, and the lives, places and collections of documents, whoever wants to change them.
 * Nothing else changes the catalogue. Each operation is decided once, in one transaction with all that it changes, and
 * answered with the same receipt for ever; inside a caller's transaction the decision shares its fate.
 */
export class CatalogWriteService {
  readonly #context: CatalogContext;

  constructor(context: Omit<CatalogContext, 'newUuid' | 'now'> & Partial<CatalogContext>) {
    this.#context = { newUuid: neighbouringId, now: Date.now, ...context };
  }

  /** Decides a command about folders, collections, or where a document is filed. */
  submit(operation: unknown, options: SubmitOptions): SubmitResult {
    return this.#submit(operation, validateOperation, { ...options, mutationSha256: null });
  }

  /** Decides a command about the life of a document. */
  submitDocument(operation: unknown, { route, ...options }: DocumentSubmitOptions): SubmitResult {
    if (commandTypeOf(operation) !== route) return refusal('INVALID_REQUEST', null);
    return this.#submit(operation, validateDocumentOperation, { mutationSha256: null, ...options });
  }

  /** Publishes where rules and suggestions file the document, and puts what people decided about it in force again. */
  reconcileAiMemberships(documentId: string): ReconcileResult {
    return publishAiMemberships(this.#context, documentId);
  }

  /** Begins a new lifetime for a document that was purged and is there again. */
  publishReturnedDocument(documentId: string): void {
    publishReturnedDocument(this.#context, documentId);
  }

  /** To be called whenever the application's own collections may have changed. */
  publishBuiltInCollections(): void {
    publishBuiltInCollections(this.#context);
  }

  #submit(received: unknown, admit: Admit, options: SubmitOptions & PlanOptions): SubmitResult {
    const { db, catalogCrypto, authorityDeviceId } = this.#context;
    const { actor } = options;
    const meta = readCatalogMeta(db);
    if (!meta) return refusal('TEMPORARILY_UNAVAILABLE', null, true);
    const isOurs = isPlainObject(received) && received.vaultId === meta.vaultId;
    const admission = admit(
      received,
      isOurs ? { vaultId: meta.vaultId, authorityGeneration: meta.generation } : undefined,
    );
    if (!admission.ok && admission.level === 'envelope') {
      const isOutdated = isOurs && received.authorityGeneration !== meta.generation;
      return refusal(isOutdated ? 'GENERATION_MISMATCH' : admission.code, meta.generation);
    }
    const operation = received as CatalogueOperation;
    if (!isOurs || operation.originDeviceId !== actor) return refusal('AUTH_BLOCKED', null);
    const isOpen = actor === authorityDeviceId ? meta.acceptIntent : meta.drainWrites;
    if (!isOpen) return refusal('TEMPORARILY_UNAVAILABLE', meta.generation, true);
    if (admission.ok && namesUpload(operation))
      return retryOf(operation, 'temporarily_unavailable', UNAVAILABLE_MS);

    const { originDeviceId, operationId } = operation;
    const { deviceSeq } = stampOf(operation);
    const digest = receiptDigestHex(operation, catalogCrypto.receiptHmac);
    const request = { originDeviceId, operationId, deviceSeq, digest };
    return db.writingTransaction(() => this.#decide(operation, request, admission, options));
  }

  /** Everything that is read here, nobody else changes before it is committed. */
  #decide(
    operation: CatalogueOperation,
    request: Request,
    admission: AdmissionResult,
    options: SubmitOptions & PlanOptions,
  ): SubmitResult {
    const context = this.#context;
    const meta = installedMeta(context.db);
    const earlier = storedReceipt(context, meta, request);
    if (earlier) {
      if (!isSameDigest(earlier.digest, request.digest)) return refusal('ID_REUSE', meta.generation);
      return { replayed: true, receipt: receiptOf(meta, request, earlier) };
    }
    try {
      if (!admission.ok && admission.level === 'command') rejected(admission.reason);
      if (request.deviceSeq > meta.logicalCounter + MAX_CLOCK_JUMP) rejected('invalid_clock');
      const missing = missingDependencies(context, meta, operation);
      if (missing.length > 0) return retryOf(operation, 'retry_dependency', RETRY_MS, missing);
      requireExpected(context, meta, operation.expected);
      // A refusal may come when much has been written, and undoes it.
      const receipt = context.db.transaction(() => this.#carryOut(operation, request, meta, options));
      return { replayed: false, receipt };
    } catch (error) {
      if (!(error instanceof Decision)) throw error;
      return { replayed: false, receipt: this.#recordRefusal(operation, request, meta, error) };
    }
  }

  #carryOut(
    operation: CatalogueOperation,
    request: Request,
    meta: CatalogMeta,
    { domain, mutationSha256 }: SubmitOptions & PlanOptions,
  ): TerminalReceipt {
    const context = this.#context;
    const plan = planCommand(context, operation, { mutationSha256 });
    if (!plan) return this.#recordNoChange(request, meta);
    const seq = meta.commitSeq + 1;
    const written = plan.write(seq);
    domain?.(context.db, { seq, op: operation });
    return publish(context, meta, request, written, plan.notices);
  }

  #recordNoChange(request: Request, meta: CatalogMeta): TerminalReceipt {
    this.#context.db.run(
      'UPDATE catalog_meta SET logical_counter = MAX(logical_counter, ?)',
      request.deviceSeq,
    );
    return this.#record(request, meta, { ...NOTHING_WRITTEN, outcome: 'no_change', reason: null });
  }

  /** A conflict keeps what was intended, for whoever wants to look at it. */
  #recordRefusal(
    operation: CatalogueOperation,
    request: Request,
    meta: CatalogMeta,
    { outcome, reason, winnerRevision }: Decision,
  ): TerminalReceipt {
    if (outcome === 'rejected') return this.#record(request, meta, { ...NOTHING_WRITTEN, outcome, reason });
    const { db, catalogCrypto, newUuid } = this.#context;
    const conflictId = newUuid();
    db.run(
      `INSERT INTO catalog_conflicts (generation, conflict_id, origin_device_id, operation_id, reason, state,
         intended_cipher, winner_revision)
       VALUES (?, ?, ?, ?, ?, 'open', ?, ?)`,
      meta.generation,
      conflictId,
      request.originDeviceId,
      request.operationId,
      reason,
      catalogCrypto.seal('conflict', [conflictId], meta.generation, operation),
      winnerRevision,
    );
    return this.#record(request, meta, { ...NOTHING_WRITTEN, outcome, reason, conflictId });
  }

  #record(request: Request, meta: CatalogMeta, verdict: Omit<Verdict, 'publicationFence'>): TerminalReceipt {
    return recordReceipt(this.#context, meta, request, { ...verdict, publicationFence: meta.commitSeq });
  }
}

function refusal(code: FailureCode, generation: string | null, retryable = false): RefusedRequest {
  return { failure: failureOf(code, generation, retryable) };
}

function commandTypeOf(operation: unknown): unknown {
  return isPlainObject(operation) && isPlainObject(operation.command) ? operation.command.type : undefined;
}

/** Nothing receives uploads yet, so what names one may come again later. */
function namesUpload({ command }: CatalogueOperation): boolean {
  return command.type === 'folder.delete' && 'uploadId' in command.observedSubtree;
}

function retryOf(
  { originDeviceId, operationId }: CatalogueOperation,
  outcome: RetryResult['outcome'],
  retryAfterMs: number,
  missing: readonly Dependency[] = [],
): RetryResult {
  return { operation: { originDeviceId, operationId }, outcome, retryAfterMs, missing };
}

function isSameDigest(stored: Uint8Array, hex: string): boolean {
  const digest = Buffer.from(hex, 'hex');
  return stored.length === digest.length && timingSafeEqual(stored, digest);
}
