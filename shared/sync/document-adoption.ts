import { isRecord, type JsonRecord, memberOf } from '../json/records.ts';
import { isValidSequence } from './logical-clock.ts';
import { wireNumber, wireText, wireTextOrEmpty } from './wire-values.ts';

/**
 * The check of a document that a phone encrypted and filed itself and now hands over. A value out of shape
 * points to a faulty or hostile peer, so nothing is repaired: the first one is the answer.
 */

export const DOCUMENT_ADOPT_ROUTE = '/documents/adopt';
/** The lowest sync protocol version that knows the route. */
export const DOCUMENT_ADOPT_MIN_PROTOCOL = 3;
export const MAX_DOCUMENT_BYTES = 2 ** 31;
/** Counted in UTF-16 code units of the compact JSON text. */
const MAX_READING_JSON_LENGTH = 65_536;

export interface AdoptedDocument {
  /** A UUID in lower case. */
  readonly id: string;
  /** What the person sees. It may hold a slash or "..": no path is ever built from it. */
  readonly originalName: string;
  /** In lower case, without its dot. */
  readonly extension: string;
  readonly sizeBytes: number;
  /** Of the document's plain bytes, in lower-case hexadecimal. */
  readonly sha256: string;
  readonly iv: string;
  readonly tag: string;
  readonly wrappedDek: string;
  readonly importedAt: string;
  readonly deviceSeq: number;
  readonly originDeviceId: string;
  readonly docType: string | null;
}

/** What the cloud reading service read on the phone's behalf. */
export interface AdoptionReading {
  readonly reader: 'cloud';
  readonly metadataCore: JsonRecord;
}

export type Validated<Value> =
  { readonly ok: true; readonly value: Value } | { readonly ok: false; readonly error: string };

interface FieldRule<Value> {
  readonly refusal: string;
  /** The normalised value, or undefined to refuse it. */
  readonly read: (value: unknown) => Value | undefined;
}

/** In the order in which they are tested. */
const DOCUMENT_FIELDS: { readonly [Name in keyof AdoptedDocument]: FieldRule<AdoptedDocument[Name]> } = {
  id: {
    refusal: 'id must be a UUID',
    read: (value) =>
      matching(/^[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}$/, wireTextOrEmpty(value).toLowerCase()),
  },
  originalName: {
    refusal: 'originalName must be 1-255 characters',
    read: (value) => trimmedUpTo(255, value),
  },
  extension: {
    refusal: 'extension is invalid',
    read: (value) => matching(/^[a-z0-9]{1,10}$/, wireTextOrEmpty(value).replace(/^\./, '').toLowerCase()),
  },
  sizeBytes: {
    refusal: 'sizeBytes is out of range',
    read: (value) => {
      const size = wireNumber(value);
      return isValidSequence(size) && size <= MAX_DOCUMENT_BYTES ? size : undefined;
    },
  },
  sha256: {
    refusal: 'sha256 must be 64 hex characters',
    read: (value) => matching(/^[0-9a-f]{64}$/, wireTextOrEmpty(value).toLowerCase()),
  },
  iv: {
    refusal: 'iv must be 12 bytes of base64',
    read: (value) => matching(/^[A-Za-z0-9+/]{16}$/, value),
  },
  tag: {
    refusal: 'tag must be 16 bytes of base64',
    read: (value) => matching(/^[A-Za-z0-9+/]{22}==$/, value),
  },
  wrappedDek: {
    refusal: 'wrappedDek must be base64',
    read: (value) => matching(/^(?=.{1,512}$)[A-Za-z0-9+/]+={0,2}$/, value),
  },
  importedAt: {
    refusal: 'importedAt must be a timestamp',
    read: (value) => {
      const timestamp = matching(/^(?=.{1,40}$)\d{4}-\d\d-\d\dT\d\d:\d\d(?::\d\d(?:\.\d+)?)?Z$/, value);
      return timestamp && !Number.isNaN(Date.parse(timestamp)) ? timestamp : undefined;
    },
  },
  deviceSeq: {
    refusal: 'deviceSeq must be a non-negative integer',
    read: (value) => {
      const sequence = wireNumber(value);
      return isValidSequence(sequence) ? sequence : undefined;
    },
  },
  originDeviceId: {
    refusal: 'originDeviceId is required',
    read: (value) => trimmedUpTo(128, value),
  },
  docType: {
    refusal: 'docType is invalid',
    read: (value) => {
      if (value === undefined || value === null) return null;
      return typeof value === 'object' ? undefined : trimmedUpTo(64, wireText(value));
    },
  },
};

/** The description with its values normalised and nothing beyond the known fields, or the first refusal. */
export function validateAdoptedDocument(input: unknown): Validated<AdoptedDocument> {
  if (!isRecord(input)) return refuse('document is required');
  const values: Record<string, unknown> = {};
  for (const [name, { refusal, read }] of Object.entries(DOCUMENT_FIELDS)) {
    const value = read(memberOf(input, name));
    if (value === undefined) return refuse(refusal);
    values[name] = value;
  }
  return { ok: true, value: values as unknown as AdoptedDocument };
}

/** The reading that came with the document, null when none did, or the first refusal. */
export function validateAdoptionReading(input: unknown): Validated<AdoptionReading | null> {
  if (input === undefined || input === null) return { ok: true, value: null };
  if (!isRecord(input) || memberOf(input, 'reader') !== 'cloud')
    return refuse('reading.reader must be "cloud"');
  const metadataCore = memberOf(input, 'metadataCore');
  if (!isRecord(metadataCore)) return refuse('reading.metadataCore must be an object');
  if (memberOf(metadataCore, 'extractionSource') !== 'cloud_ai')
    return refuse('reading.metadataCore must be a cloud reading');
  const jsonLength = jsonLengthOf(metadataCore);
  if (jsonLength === null) return refuse('reading.metadataCore must be JSON');
  if (jsonLength > MAX_READING_JSON_LENGTH) return refuse('reading.metadataCore is too large');
  return { ok: true, value: { reader: 'cloud', metadataCore } };
}

function refuse(error: string): { readonly ok: false; readonly error: string } {
  return { ok: false, error };
}

function matching(pattern: RegExp, value: unknown): string | undefined {
  return typeof value === 'string' && pattern.test(value) ? value : undefined;
}

function trimmedUpTo(maxLength: number, value: unknown): string | undefined {
  const text = typeof value === 'string' ? value.trim() : '';
  return text.length >= 1 && text.length <= maxLength ? text : undefined;
}

function jsonLengthOf(value: unknown): number | null {
  try {
    return JSON.stringify(value)?.length ?? null;
  } catch {
    return null;
  }
}
