/*
 * Chooses between a person's confirmed subtype, kept in its own words, and the one that the rules
 * derive from the type, title, name and text.
 */
import { cleanText, textOf } from '../../text/text-forms.ts';
import { sourceOfField } from '../confirmed-fields.ts';
import { normalizeDocumentSubtype } from '../document-type/document-subtype.ts';
import type { Reading } from '../records/reading.ts';

const MAX_SUBTYPE_LENGTH = 80;

/** The subtype to store; null when the rules know none. One that a person confirmed is never reinterpreted. */
export function findDocumentSubtype(rawText: string, extraction: Reading): string | null {
  // An empty subtype skips the confirmed branch whatever its source says, so the rules still get
  // to see the document's text.
  const subtype = cleanText(extraction.documentSubtype);
  if (
    subtype &&
    /trusted_override|manual_review/.test(sourceOfField(extraction, 'documentSubtype').toLowerCase())
  )
    return subtype.slice(0, MAX_SUBTYPE_LENGTH);
  const { value } = normalizeDocumentSubtype(extraction.documentSubtype, {
    docType: textOf(extraction.docType),
    documentTitle: textOf(extraction.documentTitle),
    originalName: textOf(extraction.originalName),
    rawText,
  });
  return value?.slice(0, MAX_SUBTYPE_LENGTH) ?? null;
}
