import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const INDIA: DocumentCatalogueFile = { documents: [] };
