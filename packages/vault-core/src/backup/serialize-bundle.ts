/*
 * Turns a backup bundle into bytes and back, in either of two forms. Writing goes through
 * `serializedParts`, which picks a generator by version, and `serializeBundle` joins what it
 * yields. Reading goes by the leading mark alone: bytes that begin with it are cut up as a
 * container, others are parsed as JSON. A container has no paths or lengths between its files, so
 * writer and reader both depend on the order and sizes in the manifest.
 */
import { assertAdapter, type BackupAdapter } from './adapter.ts';
import type { BackupBundle, BundleFile, ManifestFile } from './bundle.ts';
import { BUNDLE_VERSION_V2, CURRENT_BUNDLE_VERSION } from './format.ts';
import { normalizeRelativePath } from './relative-path.ts';

/*
 * Version 1 is the bundle as JSON. Version 2 is a container: a mark, the header's length, the bundle without its files
 * as JSON, and then the files' bytes, one after the other in the manifest's order.
 */
export const BUNDLE_V2_MAGIC = 'KVBK2\n';
export const BUNDLE_V2_HEADER_LENGTH_BYTES = 4;

const MAGIC = new TextEncoder().encode(BUNDLE_V2_MAGIC);
/**
 * The mark takes 6 bytes and the length 4, so the header's JSON begins at byte 10.
 */
const HEADER_START = MAGIC.length + BUNDLE_V2_HEADER_LENGTH_BYTES;
const TRUNCATED = 'This backup is truncated and could not be read.';

export function serializeBundle(
  bundle: BackupBundle,
  adapter: BackupAdapter,
  options: { readonly version?: number } = {},
): Uint8Array {
  return joinParts([...serializedParts(bundle, adapter, options)]);
}

/** The same bytes one after another, for a vault that fills the memory when it is held twice. */
export function serializedParts(
  bundle: BackupBundle,
  adapter: BackupAdapter,
  { version = CURRENT_BUNDLE_VERSION }: { readonly version?: number } = {},
): Iterable<Uint8Array> {
  // Checked at the call, as this function is no generator. Errors inside the generators, such as
  // missing contents, come only when the first part is asked for.
  assertAdapter(adapter);
  return Number(version) === BUNDLE_VERSION_V2 ? toContainer(bundle, adapter) : toJson(bundle, adapter);
}

function joinParts(parts: readonly Uint8Array[]): Uint8Array {
  const bytes = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let position = 0;
  for (const part of parts) {
    bytes.set(part, position);
    position += part.length;
  }
  return bytes;
}

/** The bytes of `JSON.stringify(bundle)`. */
function* toJson(bundle: BackupBundle, adapter: BackupAdapter): Generator<Uint8Array> {
  const frame = JSON.stringify({ ...bundle, files: [] });
  // The manifest has files too, and comes before.
  const start = frame.lastIndexOf('"files":[]') + '"files":['.length;
  yield adapter.utf8ToBytes(frame.slice(0, start));
  for (const [index, { relativePath, contentBase64 }] of bundle.files.entries()) {
    const path = JSON.stringify(relativePath);
    yield adapter.utf8ToBytes(`${index === 0 ? '' : ','}{"relativePath":${path},"contentBase64":"`);
    // Base64 has no character that JSON escapes, so the contents go between the quotes as they
    // are; a path may have some and is stringified.
    yield adapter.utf8ToBytes(contentBase64);
    yield adapter.utf8ToBytes('"}');
  }
  yield adapter.utf8ToBytes(frame.slice(start));
}

function* toContainer(bundle: BackupBundle, adapter: BackupAdapter): Generator<Uint8Array> {
  // Keyed by the normalized path, so that `a\b` in one list finds `./a/b` in the other. Of two
  // files with the same normalized path the later one wins.
  const contents = new Map(
    bundle.files.map((file) => [normalizeRelativePath(file.relativePath), file] as const),
  );
  // The manifest decides which files are written and in what order. Every lookup is done before
  // the first yield, so a missing file fails before any byte is handed out.
  const files = bundle.manifest.files.map(({ relativePath }) => {
    const path = normalizeRelativePath(relativePath);
    const file = contents.get(path);
    if (!file) throw new Error(`Backup is missing the contents of "${path}".`);
    return file;
  });
  const { files: _, ...rest } = bundle;
  const header = adapter.utf8ToBytes(JSON.stringify({ ...rest, version: BUNDLE_VERSION_V2 }));
  const length = new Uint8Array(BUNDLE_V2_HEADER_LENGTH_BYTES);
  // `setUint32` writes big-endian by default, as `getUint32` in `fromContainer` reads.
  new DataView(length.buffer).setUint32(0, header.length);
  yield* [MAGIC, length, header];
  // Decoded one at a time as the consumer asks. The reader cuts by `sizeBytes`, so each decoded
  // length has to equal it.
  for (const { contentBase64 } of files) yield adapter.fromBase64(contentBase64);
}

export function looksLikeBundleV2(bytes: Uint8Array, adapter: BackupAdapter): boolean {
  assertAdapter(adapter);
  return bytes.length >= MAGIC.length && MAGIC.every((byte, index) => bytes[index] === byte);
}

/** Reads both forms into the same shape. Says nothing about the versions inside: `verifyBundle` does. */
export function deserializeBundle(bytes: Uint8Array, adapter: BackupAdapter): BackupBundle {
  return looksLikeBundleV2(bytes, adapter)
    ? fromContainer(bytes, adapter)
    : (JSON.parse(adapter.bytesToUtf8(bytes)) as BackupBundle);
}

function fromContainer(bytes: Uint8Array, adapter: BackupAdapter): BackupBundle {
  if (bytes.length < HEADER_START) throw new Error(TRUNCATED);
  // The array may be a view into a larger buffer; without `byteOffset` the length would be read
  // from the wrong place.
  const headerLength = new DataView(bytes.buffer, bytes.byteOffset).getUint32(MAGIC.length);
  let position = HEADER_START + headerLength;
  if (headerLength === 0 || position > bytes.length) throw new Error(TRUNCATED);
  const header = parseHeader(adapter.bytesToUtf8(bytes.subarray(HEADER_START, position)));
  const entries = header?.manifest?.files;
  const files: BundleFile[] = [];
  for (const { relativePath, sizeBytes } of Array.isArray(entries) ? (entries as ManifestFile[]) : []) {
    // With a header of 100 bytes the first file starts at 110; sizes 5 and 3 then give 110 to 115
    // and 115 to 118.
    const end = position + Number(sizeBytes);
    // A missing size gives NaN, a negative one moves `end` back, and one too large passes the last
    // byte.
    if (!Number.isFinite(end) || end < position || end > bytes.length) throw new Error(TRUNCATED);
    files.push({ relativePath, contentBase64: adapter.toBase64(bytes.subarray(position, end)) });
    position = end;
  }
  return { ...header, files };
}

function parseHeader(text: string): BackupBundle {
  try {
    return JSON.parse(text) as BackupBundle;
  } catch (cause) {
    throw new Error('This backup could not be read.', { cause });
  }
}
