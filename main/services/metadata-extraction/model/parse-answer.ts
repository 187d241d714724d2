import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';

/** The object between the first brace and the last one, whatever stands around it. */
export function parseObjectWithin(text: string): JsonRecord | null {
  const [start, end] = [text.indexOf('{'), text.lastIndexOf('}')];
  try {
    const answer: unknown = JSON.parse(text.slice(start, end + 1));
    return isRecord(answer) ? answer : null;
  } catch {
    return null;
  }
}
