import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { MetadataCore, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import { comparedName } from '@korvano/shared/names/same-name.ts';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** What judging a document reads of the vault. */
export type JudgedStore = Pick<
  DocumentStoreService,
  'getDocument' | 'getListedDocument' | 'annotationOf' | 'hasVaultKey' | 'listDocumentFactValues'
>;

/** What is stored of a document on which others are compared with it, its text apart. */
export interface ComparedMetadata {
  readonly core: MetadataCore;
  readonly trusted: TrustedMetadata;
  readonly facts: ReturnType<JudgedStore['listDocumentFactValues']>;
  /** Whose document it is; empty when nobody is named, or a person said that nobody owns it. */
  readonly ownerName: string;
}

/** Those that count most: identifiers come first. */
const MAX_FACTS = 120;

export function readComparedMetadata(
  store: JudgedStore,
  document: Pick<DocumentListRecord, 'id'>,
): ComparedMetadata {
  const core = store.annotationOf(document.id, 'metadata_core_v1') ?? {};
  const trusted = store.annotationOf(document.id, 'trusted_metadata_v1') ?? {};
  const facts = store.listDocumentFactValues(document.id, MAX_FACTS);
  const { values } = resolveDocumentMetadata({ document, metadataCore: core, trustedMetadata: trusted });
  return { core, trusted, facts, ownerName: comparedName(values.ownerName ?? '') };
}
