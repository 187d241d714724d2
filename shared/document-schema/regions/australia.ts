import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const AUSTRALIA: DocumentCatalogueFile = { documents: [] };
