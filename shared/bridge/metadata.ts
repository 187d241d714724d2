import type { DocType } from '../metadata/document-type/document-types.ts';

export interface MetadataApi {
  /** The document types, in the order in which they are offered. */
  getDocTypes(): Promise<readonly DocType[]>;
}
