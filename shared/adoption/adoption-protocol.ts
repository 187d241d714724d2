/** How a phone sends its whole vault to a computer. Both apps read this. */
export const ADOPTION_PROTOCOL_VERSION = 1;

export const ROUTES = Object.freeze({
  STATUS: '/adopt/status',
  BEGIN: '/adopt/begin',
  CHUNK: '/adopt/chunk',
  COMMIT: '/adopt/commit',
  ABORT: '/adopt/abort',
});

/** So many bytes of the bundle the computer asks for at a time. */
export const CHUNK_BYTES = 4 * 1024 * 1024;
/** The bundle is read as one text. A larger vault goes by a backup file. */
export const MAX_BUNDLE_BYTES = 400 * 1024 * 1024;
/** An unfinished transfer older than this is cleared away. */
export const STAGING_TTL_MS = 86_400_000;
/** Beside the vault: what names a received vault that waits for the next start. */
export const ADOPTION_MARKER = 'adoption-pending.json';
export const AUTH_RECORD_PATH = 'config/auth.json';

/** What whoever takes over a phone's vault should know. */
export const STAYS_BEHIND =
  "Private notes and earlier versions of papers aren't on phones and don't come along.";

export const REFUSAL = Object.freeze({
  UNKNOWN_TRANSFER: 'unknown_transfer',
  SIZE_MISMATCH: 'size_mismatch',
  NOT_JSON: 'not_json',
  INTEGRITY_FAILED: 'integrity_failed',
  UNSUPPORTED_FORMAT: 'unsupported_format',
  NO_AUTH_RECORD: 'no_auth_record',
  TOO_LARGE: 'too_large',
  ALREADY_PENDING: 'already_pending',
} as const);

type Body = Readonly<Record<string, unknown>>;

export interface BeginRequest {
  readonly totalBytes: number;
  readonly deviceName: string;
  readonly documents: number;
  readonly items: number;
}

export function parseBeginRequest(body: Body): BeginRequest {
  const totalBytes = numberOf(body['totalBytes']);
  if (!Number.isSafeInteger(totalBytes) || totalBytes <= 0)
    throw new Error('totalBytes must be a positive integer.');
  if (totalBytes > MAX_BUNDLE_BYTES)
    throw new Error(`Vault is too large to send (${totalBytes} bytes, limit ${MAX_BUNDLE_BYTES}).`);
  return {
    totalBytes,
    deviceName: sanitizeLabel(body['deviceName']) || 'a phone',
    documents: wholeCount(body['documents']),
    items: wholeCount(body['items']),
  };
}

export interface ChunkRequest {
  readonly offset: number;
  readonly dataBase64: string;
}

export function parseChunkRequest(
  body: Body,
  { totalBytes }: Pick<BeginRequest, 'totalBytes'>,
): ChunkRequest {
  const offset = numberOf(body['offset']);
  if (!Number.isSafeInteger(offset) || offset < 0) throw new Error('offset must be a non-negative integer.');
  const data = body['data'];
  if (typeof data !== 'string' || data === '') throw new Error('data is required.');
  if (offset >= totalBytes) throw new Error('offset is past the end of the declared transfer.');
  return { offset, dataBase64: data };
}

/** A name from another device, fit to be shown. */
export function sanitizeLabel(value: unknown): string {
  if (typeof value !== 'string') return '';
  return value
    .replace(/\p{Cc}/gu, '')
    .trim()
    .slice(0, 64);
}

export const chunkCount = (totalBytes: number, chunkBytes: number = CHUNK_BYTES): number =>
  Math.max(1, Math.ceil(totalBytes / chunkBytes));

function numberOf(value: unknown): number {
  if (typeof value === 'string' && value.trim()) return Number(value);
  return typeof value === 'number' ? value : Number.NaN;
}

function wholeCount(value: unknown): number {
  const count = numberOf(value);
  return Number.isFinite(count) && count >= 0 ? Math.floor(count) : 0;
}
