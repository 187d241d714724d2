import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const AFRICA: DocumentCatalogueFile = { documents: [] };
