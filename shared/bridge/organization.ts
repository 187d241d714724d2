import type { RelationshipsApi } from './relationships.ts';

/** How the vault's documents belong together. */
export interface OrganizationApi extends RelationshipsApi {}
