/*
 * Small helpers for hashing bytes, writing times as text and describing a field's change by the
 * digest of its value.
 */
import { createHash } from 'node:crypto';
import { valueDigestHex } from '@korvano/shared/sync/catalog/digest.ts';
import type { Effect, EntityRef, FieldName } from '@korvano/shared/sync/catalog/operations.ts';

export function sha256(bytes: Uint8Array): Uint8Array {
  return createHash('sha256').update(bytes).digest();
}

/**
 * Always UTC with milliseconds: 0 gives '1970-01-01T00:00:00.000Z'. NaN throws a RangeError.
 */
export function isoTime(milliseconds: number): string {
  return new Date(milliseconds).toISOString();
}

export function fieldEffect(target: EntityRef, field: FieldName, value: unknown): Effect {
  return { type: 'field', target, field, valueDigest: valueDigestHex(value, sha256) };
}

/** What belongs to an entity and no device here knows. */
export type Extensions = Readonly<Record<string, unknown>>;
