import { deflateRawSync, inflateRawSync } from 'node:zlib';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';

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
  const object = membersOf(parseJson(text));
  const packed = object[PACKED];
  return typeof packed === 'string' ? membersOf(parseJson(inflate(packed))) : object;
}

const PACKED = '$packed';

/**
 * The text of a long object for a JSON column, in about a quarter of its length; `parseJsonObject` reads it. SQL sees
 * only the members named.
 */
export function packJsonObject(object: object, readableToSql: readonly string[]): string {
  const members = membersOf(object);
  return JSON.stringify({
    ...Object.fromEntries(readableToSql.map((name) => [name, members[name]])),
    [PACKED]: deflateRawSync(JSON.stringify(object)).toString('base64'),
  });
}

function inflate(packed: string): string | undefined {
  try {
    return inflateRawSync(Buffer.from(packed, 'base64')).toString();
  } catch {
    return undefined;
  }
}

/** The list that a JSON column holds, or an empty one. */
export function parseJsonList(text: string | null | undefined): readonly unknown[] {
  const value = parseJson(text);
  return Array.isArray(value) ? value : [];
}
