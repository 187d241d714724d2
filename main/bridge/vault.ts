/*
 * Merges four parts into the one `vault` namespace; where parts share a key, the later spread
 * wins.
 */
import type { NamespaceEntries } from './define-namespace.ts';
import { documentFiles } from './document-files.ts';
import { documentViews } from './document-views.ts';
import { library } from './library.ts';
import { vaultSearch } from './vault-search.ts';

export const vault: NamespaceEntries = { ...library, ...documentFiles, ...documentViews, ...vaultSearch };
