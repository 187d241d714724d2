/*
 * Receives files from a phone in pieces and hands them to the import. A phone begins an upload and
 * gets an id, writes base64 pieces at offsets, and then either commits, which imports the staged
 * file, or adopts, which stores a document that it encrypted itself. Both endings work on the
 * staged file inside `uploads.take` and tell the news before they answer. The staged uploads are
 * what the requests share, found by pairing id and upload id. Input that can't be used is thrown
 * as `BadRequestError`, which the request pipeline answers with 400.
 */
import { createReadStream } from 'node:fs';
import { splitDocumentName } from '@korvano/shared/documents/document-names.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { docTypeFromName } from '@korvano/shared/metadata/cloud-reading.ts';
import { classifySource } from '@korvano/shared/metadata/extraction-provenance.ts';
import {
  type AdoptedDocument,
  DOCUMENT_ADOPT_ROUTE,
  type Validated,
  validateAdoptedDocument,
  validateAdoptionReading,
} from '@korvano/shared/sync/document-adoption.ts';
import { INITIAL_SEQUENCE } from '@korvano/shared/sync/logical-clock.ts';
import type { DeviceClockService } from '../../../store/device-clock.ts';
import { normalizeExtension, SUPPORTED_EXTENSIONS } from '../../document-parsing/document-formats.ts';
import type { ImportService } from '../../import/import-service.ts';
import { MAX_IMPORT_FILE_BYTES } from '../../import/importable-files.ts';
import type { PhoneDocument, UploadedDocument } from '../../import/phone-documents.ts';
import { EditOrder } from '../edits/edit-order.ts';
import { type ReadingParts, storeAdoptedReading } from '../readings/adopted-reading.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import { CHUNK_BODY, type SyncRoute } from '../server/sync-route.ts';
import { BadRequestError } from '../sync-errors.ts';
import type { SyncNews } from '../sync-news.ts';
import type { StagedUploads } from '../uploads/staged-uploads.ts';

/**
 * `documentStoreService` comes with `ReadingParts`, so the same parts can be passed on to
 * `storeAdoptedReading`.
 */
export interface UploadRouteParts extends ReadingParts {
  readonly deviceClock: DeviceClockService;
  readonly importService: ImportService;
  readonly uploads: StagedUploads;
  readonly news: SyncNews;
}

const MAX_FOLDER_ID_LENGTH = 128;
const MAX_NAME_LENGTH = 255;
const ID_TAKEN = 'A different document already uses this id.';

/** Whole files come from a phone: readable ones to be imported, and documents that it encrypted for this vault. */
export function uploadRoutes(parts: UploadRouteParts): SyncRoute[] {
  const { uploads } = parts;
  // While the catalogue is active, `needs-context` turns away phones whose stated protocol is
  // older than the catalogue's, before a handler runs.
  const post = (path: string, handle: SyncRoute['handle']): SyncRoute => ({
    method: 'POST',
    path,
    underCatalogue: 'needs-context',
    handle,
  });
  return [
    post('/upload/init', async (request) => {
      const { originalName } = request.json();
      if (typeof originalName !== 'string' || !originalName)
        throw new BadRequestError('originalName is required.');
      request.answer.sealed({ uploadId: await uploads.begin(request.pairingId, shortened(originalName)) });
    }),
    { ...post('/upload/chunk', (request) => writeChunk(request, uploads)), bodyLimit: CHUNK_BODY },
    post('/upload/commit', (request) => commit(request, parts)),
    post(DOCUMENT_ADOPT_ROUTE, (request) => adopt(request, parts)),
  ];
}

/** Keeps the ending, by which the import knows what the file is. A refusal would make the phone give the paper up. */
function shortened(name: string): string {
  if (name.length <= MAX_NAME_LENGTH) return name;
  const { base, extension } = splitDocumentName(name);
  // An ending of 4 leaves 251 for the base, 255 together. One of 255 or more would leave no room
  // for the base, so it is dropped.
  const ending = extension.length < MAX_NAME_LENGTH ? extension : '';
  // Not in the middle of a character.
  return base.slice(0, MAX_NAME_LENGTH - ending.length).replace(/[\ud800-\udbff]$/, '') + ending;
}

async function writeChunk(request: PhoneRequest, uploads: StagedUploads): Promise<void> {
  const { uploadId, offset, data } = await request.largeJson();
  if (!uploadId || typeof offset !== 'number' || typeof data !== 'string' || !data)
    throw new BadRequestError('uploadId, offset (number), data required.');
  // Before anything is written: the upload must belong to the pairing that sends the piece.
  uploads.assertOwn(request.pairingId, uploadId);
  // JSON can carry 1.5, and 1e999 parses to Infinity. Both pass as numbers above and are stopped
  // here.
  if (!Number.isInteger(offset) || offset < 0 || offset > MAX_IMPORT_FILE_BYTES)
    throw new BadRequestError('Invalid offset.');
  // Awaited before the empty answer, so that a write that fails is not reported as done.
  await uploads.write(request.pairingId, uploadId, offset, Buffer.from(data, 'base64'));
  request.answer.empty();
}

async function commit(request: PhoneRequest, parts: UploadRouteParts): Promise<void> {
  const { uploadId, folderId } = request.json();
  if (!uploadId) throw new BadRequestError('uploadId is required.');
  const { pairingId: sourceDeviceId } = request;
  const document = await parts.uploads.take(sourceDeviceId, uploadId, ({ path, originalName }) =>
    parts.importService.importFile(path, { originalName, sourceDeviceId }),
  );
  // Anything but a string, and a blank one, means that no folder was asked for. A longer id is
  // cut, not refused.
  const folder = typeof folderId === 'string' ? folderId.trim().slice(0, MAX_FOLDER_ID_LENGTH) : '';
  // Without a folder the answer has no `filed` at all, which differs from `filed: false` with its
  // reason.
  const filing = folder ? fileUploaded(parts, document, folder) : {};
  parts.news.tell({ kind: 'documents' });
  request.answer.sealed({ ok: true, documentId: document.id, documentStatus: document.status, ...filing });
}

/** The document stays imported when it can't be filed, and one that was there before stays where it lies. */
function fileUploaded(
  { documentStoreService: store }: UploadRouteParts,
  { id, duplicate }: UploadedDocument,
  folderId: string,
): { readonly filed: boolean; readonly filingReason?: 'duplicate' | 'folder_missing' | 'error' } {
  // Checked before the folder, so a duplicate sent to a missing folder is reported as `duplicate`.
  if (duplicate) return { filed: false, filingReason: 'duplicate' };
  try {
    store.assertFolderExists(folderId);
  } catch {
    return { filed: false, filingReason: 'folder_missing' };
  }
  try {
    // Kept apart from the folder check, so that a failed move is told as `error` and not as a
    // missing folder. The commit still answers `ok: true`.
    store.moveDocumentToFolder(id, folderId);
    return { filed: true };
  } catch (error) {
    console.warn(`[upload/commit] could not file ${id}: ${(error as Error).message}`);
    return { filed: false, filingReason: 'error' };
  }
}

async function adopt(request: PhoneRequest, parts: UploadRouteParts): Promise<void> {
  const { pairingId } = request;
  const { uploadId, document: described, reading: read } = request.json();
  parts.uploads.assertForm(uploadId);
  // Document and reading are validated before `take`, so a malformed description is refused
  // without touching the staged file.
  const document = phoneDocumentOf(soundOr('document', validateAdoptedDocument(described)));
  const reading = soundOr('reading', validateAdoptionReading(read))?.metadataCore ?? null;
  const status = await parts.uploads.take(pairingId, uploadId, async ({ path }) => {
    // A repeated request ends here with success instead of adopting twice. The same id with other
    // content throws.
    if (isHereAlready(parts, document)) {
      finishEarlierAdoption(parts, document.id, reading);
      return 'already_present';
    }
    // Must come before the clock and the import: a document that fails here changes neither.
    await assertOpens(parts, path, document);
    const { deviceSeq: sequence, originDeviceId: deviceId } = document;
    const isCounted = new EditOrder(parts.deviceClock).takeIn({ sequence, deviceId });
    await parts.importService.adoptEncryptedDocument({
      ciphertext: createReadStream(path),
      // The paper counts, whatever the phone has made of its counter.
      document: isCounted ? document : { ...document, deviceSeq: INITIAL_SEQUENCE },
      sourceDeviceId: pairingId,
      ...(reading && { beforeProcessing: () => storeAdoptedReading(parts, document.id, reading) }),
    });
    // Another one may have come under this id meanwhile.
    isHereAlready(parts, document);
    // The check above is called only for its throw; that it now finds the document is expected.
    return 'adopted';
  });
  parts.news.tell({ kind: 'documents' });
  request.answer.sealed({ ok: true, documentId: document.id, status });
}

function soundOr<Value>(what: string, validated: Validated<Value>): Value {
  if (validated.ok) return validated.value;
  // A failed reading, for example, gives "Invalid reading: " and then the validator's own words.
  throw new BadRequestError(`Invalid ${what}: ${validated.error}.`);
}

function phoneDocumentOf({ docType, ...document }: AdoptedDocument): PhoneDocument {
  // An unknown type is left out altogether, and the document is adopted without one.
  const known = docTypeFromName(docType);
  return { ...document, ...(known && { docType: known }) };
}

function isHereAlready({ documentStoreService: store }: UploadRouteParts, document: PhoneDocument): boolean {
  // Deleted documents count too, since they still hold their id.
  const stored = store.getDocument(document.id, { includeDeleted: true });
  // Only the stored digest is lowercased: a stored `AB12` matches `ab12` from the phone.
  if (stored && stored.sha256.toLowerCase() !== document.sha256) throw new BadRequestError(ID_TAKEN);
  return stored !== null;
}

/** The answer to an earlier request was lost, and perhaps what should have followed it. */
function finishEarlierAdoption(
  parts: UploadRouteParts,
  documentId: string,
  reading: JsonRecord | null,
): void {
  const { documentStoreService: store, importService } = parts;
  // Without a reading from the phone, the import has to see to the processing. With one, it is
  // stored unless the document's present reading counts as the desktop's.
  if (!reading) importService.ensureExistingAdoptedDocumentProcessing(documentId);
  else if (classifySource(store.getListedDocument(documentId)?.extractionSource) !== 'desktop')
    store.db.transaction(() => storeAdoptedReading(parts, documentId, reading));
}

/** A phone ends its attempts at a bad request, so nothing but the document's own fault is one. */
async function assertOpens(
  { importService }: UploadRouteParts,
  path: string,
  document: PhoneDocument,
): Promise<void> {
  if (!SUPPORTED_EXTENSIONS.has(normalizeExtension(document.extension)))
    throw new BadRequestError('Invalid document: extension is not supported.');
  // Only null and a differing digest are the document's fault. If `digestOf` throws some other
  // error, the pipeline answers 500 and not 400.
  const digest = await importService.digestOf(path, document);
  if (digest === null) throw new BadRequestError("The document could not be opened with this vault's key.");
  if (digest !== document.sha256) throw new BadRequestError('The document did not arrive intact.');
}
