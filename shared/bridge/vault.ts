import type { DocumentFilesApi } from './document-files.ts';
import type { DocumentViewsApi } from './document-views.ts';
import type { LibraryApi } from './library.ts';
import type { VaultSearchApi } from './vault-search.ts';

/** The vault's documents, files and folders. */
export interface VaultApi extends LibraryApi, DocumentFilesApi, DocumentViewsApi, VaultSearchApi {}
