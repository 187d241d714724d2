import { coerceDocType, type DocType } from '../metadata/document-type/document-types.ts';
import type { Category } from './category-keywords.ts';

/** What the library shows together: papers of one type, or those without one that lie in a built-in collection. */
export type LibraryFamily =
  DocType | 'utilities' | 'receipts' | 'vehicle' | 'investments' | 'loans' | 'travel';

/** Where papers without a type are shown that lie in each built-in collection. */
export const FAMILY_OF_COLLECTION: Readonly<Record<Exclude<Category, 'other'>, LibraryFamily>> = {
  identity: 'Identity',
  insurance: 'Insurance',
  tax: 'Tax',
  property: 'Property',
  vehicle: 'vehicle',
  investments: 'investments',
  loans: 'loans',
  utilities: 'utilities',
  receipts: 'receipts',
  medical: 'Medical',
  travel: 'travel',
  finance: 'Banking',
  legal: 'Legal',
  education: 'Education',
  employment: 'Employment',
};

/** By the slug of the first built-in collection in which it lies; none when it lies in none. */
export function familyOf(docType: string | null, collection: string | null): LibraryFamily {
  const type = coerceDocType(docType);
  const families: Readonly<Record<string, LibraryFamily>> = FAMILY_OF_COLLECTION;
  return type === 'Other' ? (families[collection ?? ''] ?? type) : type;
}

export const isLibraryFamily = (value: unknown): value is LibraryFamily =>
  value === 'Other' || Object.values<unknown>(FAMILY_OF_COLLECTION).includes(value);
