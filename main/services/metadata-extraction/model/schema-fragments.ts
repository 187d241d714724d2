import type { JsonRecord } from '@korvano/shared/json/records.ts';

/** One of the values, or null for none of them. */
export function enumWithNull(values: readonly string[]): JsonRecord {
  return { enum: [...new Set(values.filter(Boolean)), null] };
}

export function textUpTo(maxLength: number): JsonRecord {
  return { type: 'string', maxLength };
}

export function orNull(schema: JsonRecord): JsonRecord {
  return { oneOf: [schema, { const: null }] };
}

/** Each property may be left out, and no other one added. */
export function objectSchema(properties: JsonRecord): JsonRecord {
  return { type: 'object', properties, additionalProperties: false };
}

export function requiredObjectSchema(properties: JsonRecord): JsonRecord {
  return { ...objectSchema(properties), required: Object.keys(properties) };
}
