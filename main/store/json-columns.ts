import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';

/** The value of a JSON column, or undefined when it is empty or no JSON. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** The object that a JSON column holds, or an empty one. */
export function parseJsonObject(text: string | null | undefined): JsonRecord {
  return membersOf(parseJson(text));
}

/** The list that a JSON column holds, or an empty one. */
export function parseJsonList(text: string | null | undefined): readonly unknown[] {
  const value = parseJson(text);
  return Array.isArray(value) ? value : [];
}
