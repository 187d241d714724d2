import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type {
  DateDecision,
  ExtractionReliability,
  MetadataCore,
  TrustedMetadata,
} from '@korvano/shared/metadata/notes.ts';

/** What a preview is made of: the document's own record, as far as the caller has it. */
export type PreviewedDocument = Partial<DocumentListRecord>;

/** What is stored about a document beside its own record, as far as the caller has it. */
export interface PreviewOptions {
  readonly metadataCore?: MetadataCore | null;
  readonly trustedMetadata?: TrustedMetadata | null;
  readonly dateDecision?: DateDecision;
  readonly financialDecision?: ExtractionReliability['financial'];
  readonly identifierDecision?: ExtractionReliability['identifiers'];
  readonly ownerDecision?: ExtractionReliability['owner'];
  readonly locationDecision?: ExtractionReliability['location'];
  readonly documentFacts?: readonly object[] | null;
  /** With or without its dot. */
  readonly fileType?: string | null;
  /** A person has dealt with its date, another paper took its place, or it was over long before it came. */
  readonly isDateSettled?: boolean;
  readonly extractionPolicy?: ExtractionReliability['policy'];
}
