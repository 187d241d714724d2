import type { CollectionsApi } from './collections.ts';
import type { RelationshipsApi } from './relationships.ts';

/** How the vault's documents are kept in order, and belong together. */
export interface OrganizationApi extends CollectionsApi, RelationshipsApi {}
