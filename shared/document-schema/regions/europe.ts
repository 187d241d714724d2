import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const EUROPE: DocumentCatalogueFile = { documents: [] };
