import { createHash } from 'node:crypto';
import type { ExtractionReliability, MetadataCore, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import {
  buildDuplicateSignature,
  type DuplicateSignature,
  type SignatureFact,
} from '../../domain/duplicate-signature.ts';
import type { DocumentAnnotations } from './annotations.ts';
import type { DocumentFacts } from './document-facts.ts';
import type { VaultDatabase } from './vault-database.ts';

/** What a caller has at hand already; the rest is read from the vault. */
export interface SignatureContext {
  readonly metadataCore?: MetadataCore;
  readonly trustedMetadata?: TrustedMetadata;
  readonly reliability?: ExtractionReliability;
  readonly facts?: readonly SignatureFact[];
}

export interface DuplicateSignatures {
  /** Nothing for a document that is missing or in the trash. */
  buildDuplicateSignatureForDocument(
    documentId: string,
    context?: SignatureContext,
  ): DuplicateSignature | undefined;
  /** Stores the signature and gives it back. */
  upsertDuplicateSignature(documentId: string, signature: DuplicateSignature): DuplicateSignature;
  getDuplicateSignature(documentId: string): DuplicateSignature | undefined;
}

const ANNOTATION_TYPE = 'duplicate_signature_v1';
const FACT_LIMIT = 120;

export function duplicateSignatures(
  store: VaultDatabase & DocumentAnnotations & DocumentFacts,
): DuplicateSignatures {
  return {
    buildDuplicateSignatureForDocument(documentId, context = {}) {
      const document = store.repositories.documents.getListedDocument(documentId);
      if (!document) return undefined;
      return buildDuplicateSignature(
        {
          document,
          metadataCore: context.metadataCore ?? store.annotationOf(documentId, 'metadata_core_v1'),
          trustedMetadata: context.trustedMetadata ?? store.annotationOf(documentId, 'trusted_metadata_v1'),
          reliability: context.reliability ?? store.annotationOf(documentId, 'extraction_reliability_v1'),
          facts: context.facts ?? store.listDocumentFactValues(documentId, FACT_LIMIT),
        },
        (text) => createHash('sha256').update(text).digest('hex'),
      );
    },

    upsertDuplicateSignature(documentId, signature) {
      store.upsertDocumentAnnotation(documentId, ANNOTATION_TYPE, signature);
      return signature;
    },

    getDuplicateSignature: (documentId) =>
      // Only the operation above writes it.
      store.annotationOf(documentId, ANNOTATION_TYPE) as unknown as DuplicateSignature | undefined,
  };
}
