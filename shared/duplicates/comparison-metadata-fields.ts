import type { MetadataCore } from '../metadata/notes.ts';
import { textOf } from '../text/text-forms.ts';

/**
 * The fields of a stored metadata core on which documents are compared. When a write changes one of them, the
 * document's relationships are worked out anew. `fieldQuality` decides which of the others are compared.
 */
export const COMPARISON_METADATA_FIELDS = Object.freeze([
  'docType',
  'documentSubtype',
  'documentTitle',
  'ownerName',
  'providerName',
  'issueDate',
  'expiryDate',
  'statementStartDate',
  'statementEndDate',
  'amount',
  'closingBalance',
  'address',
  'phone',
  'email',
  'renewalDate',
  'primaryIdentifier',
  'parentGuardianName',
  'dateOfBirth',
  'primaryLocation',
  'fieldQuality',
] as const);

/** Facts about the import, and the application's own advice: no content of the document. */
const NON_CONTENT_FACT_CATEGORIES = new Set(['system', 'action']);

export function isContentFact(fact: { readonly category?: string | null }): boolean {
  return !NON_CONTENT_FACT_CATEGORIES.has(textOf(fact.category).toLowerCase());
}

/** A text that differs exactly when something compared differs. Never stored; only its equality counts. */
export const comparisonSignature = (core: MetadataCore | null): string =>
  JSON.stringify(COMPARISON_METADATA_FIELDS.map((field) => core?.[field] ?? null));
