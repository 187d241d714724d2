import { readFile, stat } from 'node:fs/promises';
import { basename } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { opsError, type ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { VaultService } from '../vault/vault-service.ts';
import type { PickedFiles } from './picked-files.ts';

const MEGABYTE = 2 ** 20;
const MAX_INPUT_BYTES = 250 * MEGABYTE;
/** Of one run together. */
const MAX_RUN_BYTES = 1024 * MEGABYTE;

export interface InputSources {
  readonly pickedFiles: PickedFiles;
  readonly documentStoreService: Pick<DocumentStoreService, 'getDocument'>;
  readonly vaultService: Pick<VaultService, 'loadPlaintextForProcessing'>;
  /** The files that a tool has made last. */
  readonly outputsOf: (resultId: string) => readonly ToolFile[];
}

export interface LoadedInputs {
  readonly files: readonly ToolFile[];
  /** To be called after use: overwrites what was loaded. */
  readonly release: () => void;
}

/** One input before anything of it is read. */
interface MeasuredInput {
  readonly name: string;
  readonly sizeBytes: number;
  /** The bytes belong to a result, which may still be saved. */
  readonly isBorrowed?: true;
  readonly load: () => Promise<Uint8Array>;
}

/** Loads the inputs of one run. Their sizes are looked at first, and nothing is decrypted when they are too large. */
export async function loadInputs(
  sources: InputSources,
  references: readonly ToolInput[],
): Promise<LoadedInputs> {
  const inputs = await Promise.all(references.map((reference) => measure(sources, reference)));
  for (const { name, sizeBytes } of inputs) assertSize(name, sizeBytes);
  if (inputs.reduce((sum, { sizeBytes }) => sum + sizeBytes, 0) > MAX_RUN_BYTES)
    throw opsError('too_large', 'These files are larger than 1 GB together. Take fewer at a time.');
  const files: ToolFile[] = [];
  const own: ToolFile[] = [];
  const release = () => void wipe(own);
  try {
    for (const [index, { name, load, isBorrowed }] of inputs.entries()) {
      const password = references[index]?.password;
      const file = { name, bytes: await load(), ...(password && { password }) };
      files.push(file);
      if (!isBorrowed) own.push(file);
      // What the vault knows of a size is not the size itself.
      assertSize(name, file.bytes.length);
    }
    // Afterwards: what changes while it is read is refused too.
    for (const [index, reference] of references.entries())
      if (reference.state && reference.state !== (await stateOf(sources, reference)))
        throw opsError(
          'changed',
          `"${inputs[index]?.name}" has changed since its pages were shown. Remove it and add it again.`,
        );
  } catch (error) {
    release();
    throw error;
  }
  return { files, release };
}

async function measure(sources: InputSources, reference: ToolInput): Promise<MeasuredInput> {
  if ('resultId' in reference) {
    const outputs = sources.outputsOf(reference.resultId);
    const output = outputs[Math.min(Math.max(0, reference.index ?? 0), outputs.length - 1)];
    if (!output) throw resultExpired();
    const { name, bytes } = output;
    return { name, sizeBytes: bytes.length, isBorrowed: true, load: async () => bytes };
  }
  if ('documentId' in reference) {
    const { documentStoreService, vaultService } = sources;
    return {
      ...measureDocument(documentStoreService, reference.documentId),
      load: async () => (await vaultService.loadPlaintextForProcessing(reference.documentId)).plaintext,
    };
  }
  const path = sources.pickedFiles.pathOf(reference.token);
  const { size } = await stat(path);
  return { name: basename(path), sizeBytes: size, load: () => readFile(path) };
}

/** Another text as soon as the input has changed. */
export async function stateOf(sources: InputSources, reference: ToolInput): Promise<string> {
  // A result never changes.
  if ('resultId' in reference) return reference.resultId;
  if ('documentId' in reference)
    return sources.documentStoreService.getDocument(reference.documentId)?.sha256 ?? '';
  const { ino, size, mtimeMs } = await stat(sources.pickedFiles.pathOf(reference.token));
  return [ino, size, mtimeMs].join(' ');
}

/** Throws for a document that is too large to be opened whole. */
export function measureDocument(store: InputSources['documentStoreService'], documentId: string) {
  const document = store.getDocument(documentId);
  if (!document) throw opsError('missing_input', 'That document is no longer in your vault.');
  const name = document.originalName || `document${document.extension}`;
  assertSize(name, document.sizeBytes);
  return { name, sizeBytes: document.sizeBytes };
}

function assertSize(name: string, sizeBytes: number): void {
  if (sizeBytes > MAX_INPUT_BYTES) throw opsError('too_large', `"${name}" is larger than 250 MB.`);
}

export const resultExpired = () =>
  opsError('result_expired', 'That result is no longer available. Run the tool again.');

/** So much is overwritten in one turn of the event loop. */
const WIPED_AT_ONCE = 32 * MEGABYTE;

export async function wipe(files: readonly ToolFile[]): Promise<void> {
  for (const { bytes } of files)
    for (let from = 0; from < bytes.length; from += WIPED_AT_ONCE) {
      bytes.fill(0, from, Math.min(from + WIPED_AT_ONCE, bytes.length));
      if (from + WIPED_AT_ONCE < bytes.length) await nextTurn();
    }
}
