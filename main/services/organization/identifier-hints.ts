import { isTextIdentifierTrustworthy } from '@korvano/shared/duplicates/document-fields.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import {
  type IdentifierInput,
  resolveCanonicalIdentifier,
} from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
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
  const core = store.getDocumentAnnotationByType(document.id, 'metadata_core_v1')?.content ?? {};
  const context = {
    docType: textOf(core['docType']) || document.docType,
    documentSubtype: textOf(core['documentSubtype']),
    documentTitle: textOf(core['documentTitle']) || document.originalName,
    providerName: textOf(core['providerName']) || document.providerName,
  };
  const hints = new Map<string, IdentifierHint>();
  for (const item of [
    ...primaryIdentifierOf(core['primaryIdentifier']),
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
  const stored = store.getDocumentAnnotationByType(document.id, IDENTIFIER_HINTS_ANNOTATION);
  if (items.length === 0) {
    if (stored) store.deleteDocumentAnnotationByType(document.id, IDENTIFIER_HINTS_ANNOTATION);
  } else if (JSON.stringify(stored?.content['items']) !== JSON.stringify(items))
    store.upsertDocumentAnnotation(
      document.id,
      IDENTIFIER_HINTS_ANNOTATION,
      { version: 1, items },
      { notifyRelationships: false },
    );
}

function primaryIdentifierOf(value: unknown): IdentifierInput[] {
  if (isRecord(value)) return [value];
  const text = textOf(value);
  return text ? [{ key: 'primary_identifier', label: 'Primary Identifier', value: text }] : [];
}
