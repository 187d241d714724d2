import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const JAPAN: DocumentCatalogueFile = { documents: [] };
