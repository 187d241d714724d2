import { isRecord } from '@korvano/shared/json/records.ts';
import {
  type Admit,
  validateBatch,
  validateDocumentOperation,
  validateOperation,
} from '@korvano/shared/sync/catalog/admission.ts';
import type { CatalogueOperation, Command, OperationBatch } from '@korvano/shared/sync/catalog/operations.ts';
import { type Failure, failureOf } from '@korvano/shared/sync/catalog/receipts.ts';
import { parseStrict } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { WorkInTurns } from '../../../background/work-in-turns.ts';
import type { DocumentCommand, SubmitResult } from '../../../store/catalog/catalog-write-service.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { followDocumentDecision } from '../../../store/phone-edits/document-decisions.ts';
import type { CatalogueForPhones } from '../../catalogue/catalogue-service.ts';
import type { SmartOrganizationService } from '../../organization/smart-organization-service.ts';
import type { VaultService } from '../../vault/vault-service.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import { answerCatalogueFailure } from './catalogue-failure.ts';

export interface CatalogueParts {
  readonly documentStoreService: DocumentStoreService;
  readonly vaultService: Pick<VaultService, 'purgeDocument' | 'followLifetime'>;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'fileRelatedAnew'>;
  /** Null while the vault has no catalogue. */
  readonly catalogue: () => CatalogueForPhones | null;
  /** After changes of documents, folders or collections: the window follows. */
  readonly documentsChanged: () => void;
}

const MAX_BODY_BYTES = 1_048_576;
const UTF8 = new TextDecoder('utf-8', { fatal: true, ignoreBOM: true });

const UNAVAILABLE = failureOf('TEMPORARILY_UNAVAILABLE', null, true);

/** The sealed JSON under the strict rules of the catalogue; undefined for anything that breaks them. */
export function strictBody(request: PhoneRequest): unknown {
  try {
    return parseStrict(UTF8.decode(request.bytes()));
  } catch {
    return undefined;
  }
}

function isTooLarge(request: PhoneRequest): boolean {
  try {
    return request.bytes().length > MAX_BODY_BYTES;
  } catch {
    return false;
  }
}

/** Decides what a phone wants of folders, collections, and the places of documents. */
export async function answerOperations(request: PhoneRequest, parts: CatalogueParts): Promise<void> {
  if (!parts.catalogue()) answerCatalogueFailure(request.answer, UNAVAILABLE);
  else if (isTooLarge(request)) answerCatalogueFailure(request.answer, { code: 'LIMIT_EXCEEDED' });
  else
    await answerBatch(request, parts, strictBody(request), validateOperation, (catalogue, operation) =>
      catalogue.writeService.submit(operation, { actor: request.pairingId }),
    );
}

/**
 * Decides about the lives of documents when the request speaks of the catalogue. False for one that doesn't: nothing was
 * answered then.
 */
export async function answerDocumentCommands(
  request: PhoneRequest,
  parts: CatalogueParts,
  route: DocumentCommand,
): Promise<boolean> {
  const body = isTooLarge(request) ? undefined : strictBody(request);
  if (!isRecord(body) || !Object.hasOwn(body, 'operations')) return false;
  if (!parts.catalogue()) {
    answerCatalogueFailure(request.answer, UNAVAILABLE);
    return true;
  }
  const { context, operations, ...others } = body;
  const isSound =
    isRecord(context) && !Object.hasOwn(context, 'operations') && Object.keys(others).length === 0;
  const batch = isSound ? { ...context, operations } : undefined;
  const { documentStoreService: store } = parts;
  await answerBatch(request, parts, batch, validateDocumentOperation, (catalogue, operation) =>
    catalogue.writeService.submitDocument(operation, {
      actor: request.pairingId,
      route,
      domain: (_db, { op }) => followDocumentDecision(store, op.command),
    }),
  );
  return true;
}

async function answerBatch(
  request: PhoneRequest,
  parts: CatalogueParts,
  body: unknown,
  admit: Admit,
  submit: (catalogue: CatalogueForPhones, operation: CatalogueOperation) => SubmitResult,
): Promise<void> {
  const { answer } = request;
  const admission = validateBatch(body, admit);
  if (!admission.ok) {
    answerCatalogueFailure(answer, { code: admission.code });
    return;
  }
  const { vaultId, authorityGeneration, operations } = body as OperationBatch;
  const results: SubmitResult[] = [];
  const accepted: CatalogueOperation[] = [];
  let failure: Failure | undefined;
  const turns = new WorkInTurns();
  for (const operation of operations) {
    await turns.pauseWhenDue();
    const catalogue = parts.catalogue();
    const result = catalogue ? submit(catalogue, operation) : { failure: UNAVAILABLE };
    if ('failure' in result) {
      ({ failure } = result);
      break;
    }
    results.push(result);
    if (hasToFollow(result, operation)) accepted.push(operation);
  }
  // What was decided stands, also when something after it failed.
  for (const operation of accepted) followUp(parts, operation.command);
  if (accepted.length > 0) parts.documentsChanged();
  if (failure) answerCatalogueFailure(answer, failure);
  else answer.sealed({ schemaVersion: 1, vaultId, authorityGeneration, results });
}

/** An erase that failed is taken up by the repeated command; nothing else is done twice. */
function hasToFollow(
  result: Exclude<SubmitResult, { readonly failure: unknown }>,
  { command }: CatalogueOperation,
): boolean {
  if (!('receipt' in result) || result.receipt.outcome !== 'accepted') return false;
  return !result.replayed || command.type === 'document.purge';
}

/** Files and readings follow once the decision stands. */
function followUp(
  { documentStoreService: store, smartOrganizationService, vaultService }: CatalogueParts,
  command: Command,
): void {
  try {
    if (command.type === 'document.trash' || command.type === 'document.restore') {
      vaultService.followLifetime(command.target.entityId);
      // A copy or an earlier version may be the only one now.
      smartOrganizationService.fileRelatedAnew(command.target.entityId);
    }
    if (command.type !== 'document.purge') return;
    const { entityId: id } = command.target;
    // It may have been erased, and even handed over again, since.
    const isLeft = store.getDocument(id, { includeDeleted: true }) && store.catalog?.isPurged(id);
    if (isLeft) vaultService.purgeDocument(id);
  } catch (error) {
    const { message } = error as Error;
    console.warn('[documents/purge] catalogue purge accepted; file erase will be retried:', message);
  }
}
