import { isRecord, type JsonRecord } from '../../json/records.ts';

/** The first records of a list; what is no list, or no record in it, counts for nothing. */
export function itemsOf(value: unknown, atMost = Number.POSITIVE_INFINITY): readonly JsonRecord[] {
  return Array.isArray(value) ? value.slice(0, atMost).filter(isRecord) : [];
}
