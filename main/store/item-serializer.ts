import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { SERIALIZER_VERSION } from './versions.ts';

/**
 * Turns an item into the two halves that are sealed apart, and back. The open half is read without a further check of
 * the person, the secret half is not. Fields that this build does not know stay with the half they came from, at its
 * top level, so that a newer build finds them after this one has written the item. Nothing here fails on malformed data.
 */

/** In memory, the unknown fields of the open half and of the secret half. No half is written with such a member. */
export const EXT_OPEN_KEY = '_ext';
export const EXT_SECRET_KEY = '_extSecret';
/** The only member of an object that stands for bytes, in base64. */
export const BINARY_MARKER = '$bin';
/** What says how a half is to be read; never a field. */
export const ENVELOPE_KEYS: ReadonlySet<string> = new Set([
  'serializerVersion',
  'schemaVersion',
  'rev',
  'space_id',
  'origin_device_id',
]);

export { SERIALIZER_VERSION };

export type FieldKeys = ReadonlySet<string> | readonly string[];

export interface SerializedItem {
  readonly open: JsonRecord;
  readonly secret: JsonRecord;
}

/** Besides its known fields. */
export interface DeserializedItem extends JsonRecord {
  readonly _ext: JsonRecord;
  readonly _extSecret: JsonRecord;
  /** 0 for what was written before there was an envelope. */
  readonly serializerVersion: number;
  readonly schemaVersion: number;
  readonly rev: number;
  readonly space_id: unknown;
  readonly origin_device_id: unknown;
}

/** Copying them would change what an object is. */
const GUARDED_KEYS: ReadonlySet<string> = new Set(['__proto__', 'constructor', 'prototype']);
const STRUCTURAL_KEYS: ReadonlySet<string> = new Set([...ENVELOPE_KEYS, EXT_OPEN_KEY, EXT_SECRET_KEY]);
/** Beyond it values pass as they are: hostile nesting must not exhaust the stack. */
const MAX_TRANSFORM_DEPTH = 8;

/** The item in its two halves, ready for JSON. A field whose key is secret never reaches the open half. */
export function serializeItem(
  item: JsonRecord,
  options: { readonly secretKeys?: FieldKeys } = {},
): SerializedItem {
  const secretKeys = keySet(options.secretKeys);
  const open = new Map<string, unknown>();
  const secret = new Map<string, unknown>();
  const place = (fields: JsonRecord, home: Map<string, unknown>) => {
    for (const [key, value] of Object.entries(fields)) {
      if (STRUCTURAL_KEYS.has(key)) continue;
      const half = secretKeys.has(key) ? secret : home;
      // The item's own fields come first and stand.
      if (!half.has(key)) half.set(key, value);
    }
  };
  place(item, open);
  place(plainObjectOrEmpty(item[EXT_OPEN_KEY]), open);
  place(plainObjectOrEmpty(item[EXT_SECRET_KEY]), secret);

  const versions = { serializerVersion: SERIALIZER_VERSION, schemaVersion: schemaVersionOf(item) };
  return {
    open: encodeMembers(open, {
      ...versions,
      rev: numberOf(item['rev']) ?? 0,
      space_id: item['space_id'] ?? null,
      origin_device_id: item['origin_device_id'] ?? null,
    }),
    secret: encodeMembers(secret, versions),
  };
}

/** The item of the halves that could be opened. Without the secret one its fields are absent. */
export function deserialize(
  openHalf: unknown,
  secretHalf?: unknown,
  keys: { readonly knownOpenKeys?: FieldKeys; readonly knownSecretKeys?: FieldKeys } = {},
): DeserializedItem {
  const envelope = membersOf(openHalf);
  const open = readHalf(openHalf, keySet(keys.knownOpenKeys), EXT_OPEN_KEY);
  const secret = readHalf(secretHalf, keySet(keys.knownSecretKeys), EXT_SECRET_KEY);
  return {
    // In front: behind dozens of others, a new member has the whole object built anew.
    _ext: open.unknown,
    _extSecret: secret.unknown,
    ...open.known,
    ...secret.known,
    serializerVersion: numberOf(envelope.serializerVersion) ?? 0,
    schemaVersion: schemaVersionOf(envelope),
    rev: numberOf(envelope.rev) ?? 0,
    space_id: envelope.space_id ?? null,
    origin_device_id: envelope.origin_device_id ?? null,
  };
}

/** Whether a secret half holds anything that must be sealed. */
export function secretHasContent(secret: JsonRecord): boolean {
  return Object.entries(secret).some(([key, value]) => {
    if (ENVELOPE_KEYS.has(key)) return false;
    if (key === EXT_SECRET_KEY) return Object.keys(plainObjectOrEmpty(value)).length > 0;
    return Array.isArray(value) ? value.length > 0 : Boolean(value);
  });
}

/** A copy in which bytes have become objects that JSON can hold. */
export function encodeBinaryValues(value: unknown): unknown {
  return transform(value, 0, (each) =>
    each instanceof Uint8Array ? { [BINARY_MARKER]: Buffer.from(each).toString('base64') } : undefined,
  );
}

/** A copy in which such objects are bytes again. */
export function decodeBinaryValues(value: unknown): unknown {
  return transform(value, 0, (each) => {
    const text = isPlainObject(each) && Object.keys(each).length === 1 ? each[BINARY_MARKER] : undefined;
    return typeof text === 'string' ? new Uint8Array(Buffer.from(text, 'base64')) : undefined;
  });
}

/** A shallow copy of a plain object; an empty one of anything else. */
export function plainObjectOrEmpty(value: unknown): JsonRecord {
  return isPlainObject(value) ? { ...value } : {};
}

function encodeMembers(fields: ReadonlyMap<string, unknown>, envelope: JsonRecord): JsonRecord {
  return membersOf(encodeBinaryValues({ ...Object.fromEntries(fields), ...envelope }));
}

/**
 * The fields of one half, and its envelope with the known ones. Older builds kept the unknown ones in a member of its own.
 * Thousands of halves are read at once, and copying an object whole takes a fraction of the time of building it anew.
 */
function readHalf(
  half: unknown,
  knownKeys: ReadonlySet<string>,
  containerKey: string,
): { readonly known: JsonRecord; readonly unknown: JsonRecord } {
  const decoded = decodeBinaryValues(half);
  const known: Record<string, unknown> = isPlainObject(decoded) ? decoded : {};
  const unknown: Record<string, unknown> = {};
  for (const key of Object.keys(known)) {
    if (key !== containerKey && (knownKeys.has(key) || ENVELOPE_KEYS.has(key))) continue;
    if (key === containerKey) Object.assign(unknown, plainObjectOrEmpty(known[key]));
    else unknown[key] = known[key];
    delete known[key];
  }
  return { known, unknown };
}

/** Copies lists and plain objects member by member; `convert` gives what takes a value's place, or undefined. */
function transform(value: unknown, depth: number, convert: (value: unknown) => unknown): unknown {
  const converted = convert(value);
  if (converted !== undefined) return converted;
  if (depth >= MAX_TRANSFORM_DEPTH) return value;
  if (Array.isArray(value)) return value.map((each) => transform(each, depth + 1, convert));
  if (!isPlainObject(value)) return value;
  const copy: Record<string, unknown> = { ...value };
  for (const key of Object.keys(copy)) {
    const member = copy[key];
    if (GUARDED_KEYS.has(key)) delete copy[key];
    else if (typeof member === 'object') copy[key] = transform(member, depth + 1, convert);
  }
  return copy;
}

function isPlainObject(value: unknown): value is JsonRecord {
  return isRecord(value) && !ArrayBuffer.isView(value);
}

function schemaVersionOf(record: JsonRecord): number {
  const version = numberOf(record['schemaVersion']) ?? 0;
  return version > 0 ? version : 1;
}

function keySet(keys: FieldKeys | undefined): ReadonlySet<string> {
  if (keys instanceof Set) return keys;
  return new Set(Array.isArray(keys) ? keys : []);
}
