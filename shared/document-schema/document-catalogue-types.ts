import type { DocumentProfileId } from '../metadata/document-profile/document-profile-types.ts';
import type { DocType } from '../metadata/document-type/document-types.ts';
import type { IdentifierKey } from '../metadata/identifier-metadata/identifier-keys.ts';
import type { MetadataFieldKey } from '../metadata-field-registry/field-definitions.ts';
import type { TextTest } from '../text/phrase-tests.ts';

/** Another name of a document. Without a language it is English. */
export interface DocumentSynonym {
  readonly text: string;
  readonly lang?: string;
}

/** A field that an entry describes; every identifier field is described as `primaryIdentifier`. */
export type CatalogueFieldKey = MetadataFieldKey;

/** One kind of document as one jurisdiction issues it. */
export interface DocumentCatalogueEntry {
  /** Unique, and stable across builds: stored extraction results name it. */
  readonly key: string;
  /** The document's name. Entries of several jurisdictions may share one. */
  readonly label: string;
  readonly docType: DocType;
  readonly profileId: DocumentProfileId;
  /** Where the document is issued: `*` everywhere, `EU` in every member state, else ISO 3166-1 codes such as `IN`. */
  readonly regions: readonly string[];
  /** Other names of the document, without its label. The English ones are looked for as headings. */
  readonly synonyms?: readonly DocumentSynonym[];
  /** Where other things bear its names too: what else its text says. Without any of it the names are no sign of it. */
  readonly besides?: TextTest;
  /** The identifiers the document carries, most important first. The first primary one names the main kind. */
  readonly identifiers?: {
    readonly primary?: readonly IdentifierKey[];
    readonly secondary?: readonly IdentifierKey[];
  };
  /** A field in none of the lists is undescribed, and nothing is concluded from that. */
  readonly fields?: {
    /** The document normally carries the field. */
    readonly required?: readonly CatalogueFieldKey[];
    /** The document may carry the field. */
    readonly optional?: readonly CatalogueFieldKey[];
    /** No document of this kind can carry the field. */
    readonly notApplicable?: readonly CatalogueFieldKey[];
  };
  /** `provisional` when the entry was described from its purpose and not yet checked against a real document. */
  readonly validationStatus?: 'provisional' | 'established';
}

/** The content of one region file. */
export interface DocumentCatalogueFile {
  readonly documents: readonly DocumentCatalogueEntry[];
}
