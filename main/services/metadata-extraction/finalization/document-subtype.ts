import { normalizeDocumentSubtype } from '@korvano/shared/metadata/document-type/document-subtype.ts';
import type { UnfinishedExtraction } from '../extraction-stages.ts';

/** The subtype in its canonical form. The rules of a runner-up type count too, should the type itself be wrong. */
export function normalizeSubtypeForExtraction(
  text: string,
  extraction: UnfinishedExtraction,
  originalName: string,
): UnfinishedExtraction {
  const normalization = normalizeDocumentSubtype(extraction.documentSubtype, {
    docType: extraction.docType,
    alternativeDocTypes: extraction.docTypeDecision?.alternatives.map(({ type }) => type) ?? [],
    documentTitle: extraction.documentTitle,
    rawText: text,
    originalName,
  });
  const { value, originalValue, changed } = normalization;
  if (!value && !originalValue) return extraction;
  return {
    ...extraction,
    documentSubtype: value,
    documentSubtypeOriginal: changed ? originalValue : (extraction.documentSubtypeOriginal ?? null),
    documentSubtypeNormalization: normalization,
  };
}
