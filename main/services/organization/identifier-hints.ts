import { isTextIdentifierTrustworthy } from '@korvano/shared/duplicates/document-fields.ts';
import { resolveCanonicalIdentifier } from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { IdentifierHint } from '../../store/organization/match-keys.ts';
import type { JudgedStore } from './compared-metadata.ts';
import { extractIdentifiersFromText, type JudgedDocument } from './document-judge.ts';

/** Identifiers that no fact of the document holds, so that it is found by them all the same. */
export const IDENTIFIER_HINTS_ANNOTATION = 'identifier_hints_v1';

type HintedStore = JudgedStore &
  Pick<DocumentStoreService, 'upsertDocumentAnnotation' | 'deleteDocumentAnnotationByType'>;

/** None for a document that has identifiers among its facts; only its own current ones, each of a known kind. */
export function identifierHintsFor(store: JudgedStore, document: JudgedDocument): IdentifierHint[] {
  const facts = store.listDocumentFactValues(document.id);
  if (facts.some(({ category }) => category === 'identifier')) return [];
  const core = store.annotationOf(document.id, 'metadata_core_v1') ?? {};
  const context = {
    docType: core.docType || document.docType,
    documentSubtype: core.documentSubtype,
    documentTitle: core.documentTitle || document.originalName,
    providerName: core.providerName || document.providerName,
  };
  const hints = new Map<string, IdentifierHint>();
  for (const item of [
    ...(core.primaryIdentifier ? [core.primaryIdentifier] : []),
    ...extractIdentifiersFromText(document).filter(isTextIdentifierTrustworthy),
  ]) {
    const { storageKey: key, compactValue, reason, role } = resolveCanonicalIdentifier(item, context);
    const compact = compactValue.toLowerCase();
    const isOwnNumber = reason !== 'generic_identifier' && role !== 'previous' && role !== 'related_party';
    if (compact && isOwnNumber) hints.set(`${key}:${compact}`, { key, compact });
  }
  return [...hints.values()];
}

/** Brings the document's hints up to date; writes nothing when they are. */
export function refreshIdentifierHints(store: HintedStore, document: JudgedDocument): void {
  const items = identifierHintsFor(store, document);
  const stored = store.annotationOf(document.id, IDENTIFIER_HINTS_ANNOTATION);
  if (items.length === 0) {
    if (stored) store.deleteDocumentAnnotationByType(document.id, IDENTIFIER_HINTS_ANNOTATION);
  } else if (JSON.stringify(stored?.['items']) !== JSON.stringify(items))
    store.upsertDocumentAnnotation(
      document.id,
      IDENTIFIER_HINTS_ANNOTATION,
      { version: 1, items },
      { notifyRelationships: false },
    );
}
