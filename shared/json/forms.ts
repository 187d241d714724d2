import { numberOf } from '../text/number-forms.ts';
import { textOf } from '../text/text-forms.ts';
import { isRecord, type JsonRecord } from './records.ts';

/**
 * What a stored value has to be for those who read it. It gives the value itself when it is that, else what can be made of it, and
 * null when that is nothing. Members that it doesn't name stay as they are.
 */
export type Form<Value> = (stored: unknown) => Value | null;

export type ValueOf<Of> = Of extends Form<infer Value> ? Value : never;

type Forms = Readonly<Record<string, Form<unknown>>>;
/** Any of them may be missing: no build and no phone writes all. */
export type MembersOf<Of extends Forms> = { readonly [Name in keyof Of]?: ValueOf<Of[Name]> | null };

export const text: Form<string> = (stored) => (typeof stored === 'string' ? stored : textOf(stored) || null);

export const number: Form<number> = numberOf;

export const flag: Form<boolean> = (stored) => (stored === null ? null : Boolean(stored));

/** A value that a person may have typed: 12.5, or "12.50". */
export const plain: Form<string | number> = (stored) => (typeof stored === 'number' ? stored : text(stored));

/** What nobody looks into. */
export const anything: Form<unknown> = (stored) => stored;

/** Members of one form. */
export const each = <Value, Name extends string>(form: Form<Value>, ...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, form])) as Readonly<Record<Name, Form<Value>>>;

export function record<Of extends Forms>(forms: Of): Form<MembersOf<Of>> {
  const formOf = new Map(Object.entries(forms));
  return (stored) =>
    isRecord(stored) ? (inForm(stored, (name) => formOf.get(name)) as MembersOf<Of>) : null;
}

type RecordOf<Name extends string, Value> = Readonly<Partial<Record<Name, Value | null>>>;
/** A record of whatever names, each with a value of the same form. */
export const recordOf =
  <Value, Name extends string = string>(form: Form<Value>): Form<RecordOf<Name, Value>> =>
  (stored) =>
    isRecord(stored) ? (inForm(stored, () => form) as RecordOf<Name, Value>) : null;

/** What has another form is left out of a list. */
export const listOf =
  <Value>(form: Form<Value>): Form<readonly Value[]> =>
  (stored) => {
    if (!Array.isArray(stored)) return null;
    const values = stored.map(form);
    return values.every((value, at) => value === stored[at] && value !== null)
      ? (stored as readonly Value[])
      : values.filter((value) => value !== null);
  };

/** The record itself, as long as every member has its form already. */
function inForm(stored: JsonRecord, formOf: (name: string) => Form<unknown> | undefined): JsonRecord {
  let mended: Record<string, unknown> | undefined;
  for (const name of Object.keys(stored)) {
    const form = formOf(name);
    const value = form ? form(stored[name]) : stored[name];
    if (value === stored[name]) continue;
    mended ??= { ...stored };
    mended[name] = value;
  }
  return mended ?? stored;
}
