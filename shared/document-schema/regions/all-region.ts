import type { DocumentCatalogueFile } from '../document-catalogue-types.ts';

export const ALL_REGION: DocumentCatalogueFile = { documents: [] };
