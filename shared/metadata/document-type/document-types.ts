import { cleanNullableText } from '../value-coercion.ts';

/** Every document has one of these types. The order is the order in which they are offered. */
export const DOC_TYPES = [
  'Insurance',
  'Tax',
  'Identity',
  'Property',
  'Banking',
  'Medical',
  'Legal',
  'Education',
  'Employment',
  'Other',
] as const;

export type DocType = (typeof DOC_TYPES)[number];

/** What free text says about a type, tried in this order: "Medical Insurance" is insurance. */
const LOOSE_TYPE_TESTS: readonly { readonly test: RegExp; readonly docType: DocType }[] = [
  { test: /insur/, docType: 'Insurance' },
  { test: /tax/, docType: 'Tax' },
  { test: /\bident/, docType: 'Identity' },
  { test: /\bpropert/, docType: 'Property' },
  { test: /bank/, docType: 'Banking' },
  { test: /\bmedic/, docType: 'Medical' },
  { test: /legal|contract|agreement/, docType: 'Legal' },
  { test: /education|school|college|degree/, docType: 'Education' },
  { test: /employment|employee|salary|payslip/, docType: 'Employment' },
];

function isDocType(value: unknown): value is DocType {
  return (DOC_TYPES as readonly unknown[]).includes(value);
}

/** The value itself when it is exactly one of the ten types, else "Other". */
export function coerceDocType(value: unknown): DocType {
  const text = cleanNullableText(value);
  return isDocType(text) ? text : 'Other';
}

/** Reads a type leniently from free text such as "Health Insurance Policy". */
export function coerceDocTypeLoose(value: unknown): DocType {
  const exact = coerceDocType(value);
  if (exact !== 'Other') return exact;
  const text = cleanNullableText(value)?.toLowerCase() ?? '';
  return LOOSE_TYPE_TESTS.find(({ test }) => test.test(text))?.docType ?? 'Other';
}
