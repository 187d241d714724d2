import { activeCatalog, type CatalogWriter } from './catalog-writer.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { touchDocument } from './document-touch.ts';
import type { ColumnCipher } from './field-cipher.ts';
import { type Collections, collections } from './organization/collections.ts';
import { type DocumentLabels, documentLabels } from './organization/document-labels.ts';
import { type DocumentOrigins, documentOrigins } from './organization/document-origins.ts';
import { type DocumentReads, documentReads } from './organization/document-reads.ts';
import { type DocumentRelationships, documentRelationships } from './organization/document-relationships.ts';
import { type FilingStates, filingStates } from './organization/filing-states.ts';
import { type KeptVerdicts, keptVerdicts } from './organization/kept-verdicts.ts';
import { type MatchKeys, matchKeys } from './organization/match-keys.ts';
import { type CollectionMemberships, collectionMemberships } from './organization/memberships.ts';
import type { OrganizationContext } from './organization/organization-context.ts';
import { type OrganizationEvents, organizationEvents } from './organization/organization-events.ts';
import { type PaperStandings, paperStandings } from './organization/paper-standing.ts';
import { type RelationshipsState, relationshipsState } from './organization/relationships-state.ts';
import { type RuleFilings, ruleFilings } from './organization/rule-filings.ts';
import { type SharedIdentifiers, sharedIdentifiers } from './organization/shared-identifiers.ts';

/**
 * How the vault's documents are kept in order: collections and what is in them, labels, relationships and history.
 * One module for each group promises and provides its own.
 */
export interface OrganizationRepository
  extends Collections,
    CollectionMemberships,
    DocumentLabels,
    DocumentRelationships,
    DocumentOrigins,
    RelationshipsState,
    DocumentReads,
    RuleFilings,
    FilingStates,
    MatchKeys,
    KeptVerdicts,
    PaperStandings,
    SharedIdentifiers,
    OrganizationEvents {
  /** Null detaches the catalogue. */
  setCatalogWriter(writer: CatalogWriter | null): void;
  /** Makes one of several operations: all of it happens or nothing. A catalogue's decision shares that fate. */
  runInTransaction<Result>(work: () => Result): Result;
  /** The same for what is worked out again after a power cut that undoes it. Doesn't wait for the disk. */
  runInPassing<Result>(work: () => Result): Result;
  /** Sends a live document to the phones again. Every operation here that changes its filing or labels has done so. */
  touchDocumentForSync(documentId: string): void;
}

export function createOrganizationRepository(
  db: DatabaseHandle,
  cipher: ColumnCipher,
): OrganizationRepository {
  let catalogWriter: CatalogWriter | null = null;
  const context: OrganizationContext = { db, cipher, catalog: () => activeCatalog(catalogWriter) };
  return {
    setCatalogWriter: (writer) => {
      catalogWriter = writer;
    },
    runInTransaction: (work) => db.transaction(work),
    runInPassing: (work) => db.transactionInPassing(work),
    touchDocumentForSync: (documentId) => touchDocument(db, documentId.trim()),
    ...collections(context),
    ...collectionMemberships(context),
    ...documentLabels(context),
    ...documentRelationships(context),
    ...documentOrigins(context),
    ...relationshipsState(context),
    ...documentReads(context),
    ...ruleFilings(context),
    ...filingStates(context),
    ...matchKeys(context),
    ...keptVerdicts(context),
    ...paperStandings(context),
    ...sharedIdentifiers(context),
    ...organizationEvents(context),
  };
}
