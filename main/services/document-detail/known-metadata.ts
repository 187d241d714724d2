import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { ExtractionReliability } from '@korvano/shared/metadata/notes.ts';
import type { ResolvedMetadata } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import type { TrustedMetadataContent } from '@korvano/shared/metadata/trusted-metadata.ts';
import type { NormalizedMetadataCore } from './normalized-core.ts';

/** What is stored of one document's metadata, in today's shape. */
export interface StoredMetadata {
  readonly document: DocumentRecord;
  /** The title as it is stored, before anything takes its place. */
  readonly storedTitle: string | null | undefined;
  /** Its fields are as they are known. */
  readonly core: NormalizedMetadataCore;
  readonly trusted: TrustedMetadataContent | null;
  /** The decisions of the last reading, as far as there is one. */
  readonly decisions: ExtractionReliability;
}

/** The same with the one record of what is known. */
export interface KnownMetadata extends StoredMetadata {
  readonly known: ResolvedMetadata;
  /** The title was made of something that the person has corrected since. */
  readonly hadStaleTitle: boolean;
}
