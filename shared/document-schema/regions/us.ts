import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const US: DocumentCatalogueFile = { documents: [] };
