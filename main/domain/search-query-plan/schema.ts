/**
 * Builds small schemas and checks unknown values against them with the same objects. The builders
 * return plain data, and conforms walks value and schema together, recursing through anyOf
 * branches, array items and record members while counting depth. Limits that a schema leaves out
 * are filled in during the check, so a builder's own defaults can be stricter than those of
 * conforms.
 */
type TypeName = 'string' | 'integer' | 'number' | 'boolean' | 'array' | 'object' | 'null';

/** The part of JSON Schema in which the local model is told what it may answer. Every record is closed. */
export interface Schema {
  readonly type?: TypeName | readonly TypeName[];
  readonly enum?: readonly (string | number | null)[];
  readonly minLength?: number;
  readonly maxLength?: number;
  readonly items?: Schema;
  readonly maxItems?: number;
  readonly properties?: Readonly<Record<string, Schema>>;
  readonly required?: readonly string[];
  readonly additionalProperties?: false;
  readonly anyOf?: readonly Schema[];
}

const MAX_DEPTH = 12;
const MAX_BRANCHES = 16;
const DEFAULT_MAX_LENGTH = 1000;
const DEFAULT_MAX_ITEMS = 16;

export const NULL: Schema = { type: 'null' };

export function text(maxLength = DEFAULT_MAX_LENGTH): Schema {
  return { type: 'string', minLength: 1, maxLength };
}

/**
 * The minimum length applies to strings alone: null passes, an empty string does not.
 */
export function optionalText(maxLength = 200): Schema {
  return { type: ['string', 'null'], minLength: 1, maxLength };
}

export function oneOf(values: readonly string[]): Schema {
  return { type: 'string', enum: values };
}

export function optionalOneOf(values: readonly string[]): Schema {
  // Null has to be in both lists, since conforms checks the type first and then the enum.
  return { type: ['string', 'null'], enum: [...values, null] };
}

export function list(items: Schema, maxItems = 12): Schema {
  return { type: 'array', items, maxItems };
}

/** A record with exactly these members. */
export function record(properties: Readonly<Record<string, Schema>>): Schema {
  // Listing each key as required means that an optional member is expressed by a type that admits
  // null, not by absence.
  return { type: 'object', additionalProperties: false, required: Object.keys(properties), properties };
}

/** Whether the value is what the schema describes; a schema without a type describes nothing. */
export function conforms(value: unknown, schema: Schema, depth = 0): boolean {
  // Each anyOf branch, item and member adds one level; a value at depth 12 is still checked, one
  // at 13 is refused.
  if (depth > MAX_DEPTH) return false;
  // Once anyOf is present it decides alone: a type or limit beside it is not read.
  if (schema.anyOf) {
    const branches = schema.anyOf;
    if (branches.length === 0 || branches.length > MAX_BRANCHES) return false;
    return branches.some((branch) => conforms(value, branch, depth + 1));
  }
  const type = typeNameOf(value);
  // A missing type becomes a list holding undefined, which equals no type name, so the value is
  // refused.
  const allowed: readonly (string | undefined)[] = Array.isArray(schema.type) ? schema.type : [schema.type];
  if (!allowed.includes(type)) return false;
  if (schema.enum && !schema.enum.includes(value as string)) return false;
  if (typeof value === 'string')
    return (
      value.length >= (schema.minLength ?? 0) && value.length <= (schema.maxLength ?? DEFAULT_MAX_LENGTH)
    );
  if (Array.isArray(value)) {
    const { items } = schema;
    // Without an items schema only an empty array conforms.
    return (
      value.length <= (schema.maxItems ?? DEFAULT_MAX_ITEMS) &&
      (items === undefined ? value.length === 0 : value.every((item) => conforms(item, items, depth + 1)))
    );
  }
  return type === 'object' ? conformsAsRecord(value as object, schema, depth) : true;
}

function conformsAsRecord(value: object, { properties = {}, required = [] }: Schema, depth: number): boolean {
  const prototype: unknown = Object.getPrototypeOf(value);
  // Dates, maps and class instances are objects too, but only plain or prototype-less ones count
  // as records.
  if (prototype !== Object.prototype && prototype !== null) return false;
  return (
    Object.keys(value).every((key) => Object.hasOwn(properties, key)) &&
    required.every((key) => Object.hasOwn(value, key)) &&
    Object.entries(properties).every(
      ([key, schema]) =>
        Object.hasOwn(value, key) && conforms(value[key as keyof typeof value], schema, depth + 1),
    )
  );
}

function typeNameOf(value: unknown): string {
  if (value === null) return 'null';
  if (Array.isArray(value)) return 'array';
  // A whole number is named integer, so a schema meant for 5 as well as 5.5 must list both names.
  return Number.isInteger(value) ? 'integer' : typeof value;
}
