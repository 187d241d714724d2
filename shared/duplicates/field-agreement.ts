import { classifyField } from './document-field-classes.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import { type FieldValues, valuesAgree } from './identifying-values.ts';

export type Side = 'left' | 'right';

/** How much of what was read from two documents agrees; what every blank copy of a form carries is left out. */
export interface FieldAgreement {
  readonly agreeing: number;
  /** The fields that were read on both documents. */
  readonly compared: number;
  /** Of all fields that were read on either; null when there is none. */
  readonly percent: number | null;
  readonly differing: readonly string[];
  readonly oneSided: readonly { readonly key: string; readonly readOn: Side }[];
}

export function fieldAgreement(left: DocumentFieldMap, right: DocumentFieldMap): FieldAgreement {
  const keys = [...new Set([...contentKeys(left), ...contentKeys(right)])];
  const onBoth = keys.filter((key) => left.has(key) && right.has(key));
  const differing = onBoth.filter((key) => valuesAgree(left.get(key), right.get(key)) !== true);
  const agreeing = onBoth.length - differing.length;
  return {
    agreeing,
    compared: onBoth.length,
    percent: keys.length > 0 ? Math.round((agreeing / keys.length) * 100) : null,
    differing,
    oneSided: keys
      .filter((key) => !left.has(key) || !right.has(key))
      .map((key) => ({ key, readOn: left.has(key) ? 'left' : 'right' })),
  };
}

/** Whether the same fields were read on both, with exactly the same values: stricter than agreeing. */
export function sameExtractedFields(left: DocumentFieldMap, right: DocumentFieldMap): boolean {
  const keys = contentKeys(left);
  return (
    keys.length === contentKeys(right).length &&
    keys.every((key) => right.has(key) && exactForm(left.get(key)) === exactForm(right.get(key)))
  );
}

function contentKeys(fields: DocumentFieldMap): string[] {
  return [...fields.keys()].filter((key) => classifyField(key) !== 'format');
}

function exactForm(values: FieldValues = []): string {
  const forms = values.map((value) => value.trim().toLowerCase().replace(/\s+/g, ' '));
  return [...new Set(forms)].sort().join('|');
}
