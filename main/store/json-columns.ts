import { promisify } from 'node:util';
import { deflateRaw, deflateRawSync, inflateRawSync } from 'node:zlib';
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';

/** The value of a JSON column, or undefined when it is empty or no JSON. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** The object that a JSON column holds, also when it was packed, or an empty one. */
export function parseJsonObject(text: string | null | undefined): JsonRecord {
  return openPacked(membersOf(parseJson(text)));
}

/** The text of a JSON column that holds an object, as anybody reads it who doesn't know how it was packed. */
export function plainJsonObject(text: string): string {
  return text.includes(PACKED) ? JSON.stringify(parseJsonObject(text)) : text;
}

const PACKED = '$packed';
const PROVENANCE = 'fieldProvenance';

/**
 * The object with what is packed in it. Phones were once sent the packed form, and sent it back with what they had changed
 * beside it, time and again: what stands beside is the later word.
 */
export function openPacked(object: JsonRecord): JsonRecord {
  let opened = object;
  while (Object.hasOwn(opened, PACKED)) {
    const { [PACKED]: packed, ...beside } = opened;
    const within = typeof packed === 'string' ? membersOf(parseJson(inflate(packed))) : {};
    opened = { ...within, ...withoutFiller(beside, within) };
    if (isRecord(within[PROVENANCE]) && isRecord(beside[PROVENANCE]))
      opened = { ...opened, [PROVENANCE]: { ...within[PROVENANCE], ...beside[PROVENANCE] } };
  }
  return opened;
}

/** What `packJsonObject` shows as null only because the object has no such member is no word on it. */
function withoutFiller(beside: JsonRecord, within: JsonRecord): JsonRecord {
  return Object.fromEntries(
    Object.entries(beside).filter(([name, value]) => value !== null || Object.hasOwn(within, name)),
  );
}

/**
 * The text of a long object for a JSON column, in about a quarter of its length; `parseJsonObject` reads it. SQL sees
 * only the members named, as null where the object has none.
 */
export function packJsonObject(object: object, readableToSql: readonly string[]): string {
  const members = membersOf(object);
  return JSON.stringify({
    ...Object.fromEntries(readableToSql.map((name) => [name, members[name] ?? null])),
    [PACKED]: pack(object),
  });
}

/** The text of a long list for a JSON column; `parseJsonList` reads it. */
export function packJsonList(list: readonly unknown[]): string {
  return JSON.stringify({ [PACKED]: pack(list) });
}

/** The same text, made while the caller goes on with other work. */
export async function packJsonListAside(list: readonly unknown[]): Promise<string> {
  const packed = await promisify(deflateRaw)(JSON.stringify(list));
  return JSON.stringify({ [PACKED]: packed.toString('base64') });
}

/** The list that a JSON column holds, also when it was packed, or an empty one. */
export function parseJsonList(text: string | null | undefined): readonly unknown[] {
  const value = parseJson(text);
  const packed = membersOf(value)[PACKED];
  const list = typeof packed === 'string' ? parseJson(inflate(packed)) : value;
  return Array.isArray(list) ? list : [];
}

const pack = (value: object): string => deflateRawSync(JSON.stringify(value)).toString('base64');

/** What a reader of documents has packed may be made to fill the memory. */
const MOST_BYTES = 512 * 2 ** 20;

function inflate(packed: string): string | undefined {
  try {
    return inflateRawSync(Buffer.from(packed, 'base64'), { maxOutputLength: MOST_BYTES }).toString();
  } catch {
    return undefined;
  }
}
