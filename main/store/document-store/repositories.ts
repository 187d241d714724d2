/*
 * Builds the store's repositories over one database handle and hands them out as one object. Those
 * that are given a cipher share a single one, so one key getter serves them all. The others work
 * on the handle alone, except `credentials`, which also takes a getter for the device clock; a
 * caller that passes none gives it a getter that returns null.
 */
import { AuditRepository } from '../audit-repository.ts';
import { ChunkRepository } from '../chunk-repository.ts';
import { CredentialRepository } from '../credential-repository.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { DeviceClock } from '../device-clock.ts';
import { DocumentFacetService } from '../document-facet-service.ts';
import { DocumentReminderRepository } from '../document-reminder-repository.ts';
import { createDocumentRepository } from '../document-repository.ts';
import { EmbeddingRepository } from '../embedding-repository.ts';
import { FamilyRepository } from '../family-repository.ts';
import { ColumnCipher, type VaultKey } from '../field-cipher.ts';
import { createFolderRepository } from '../folder-repository.ts';
import { NotificationRepository } from '../notification-repository.ts';
import { createOrganizationRepository } from '../organization-repository.ts';
import { ProcessingJobRepository } from '../processing-job-repository.ts';
import { ReminderRepository } from '../reminder-repository.ts';
import { searchEntries } from '../search/search-entries.ts';

/** Every repository over one connection. They read nothing when they are built: the database may still be locked. */
export function buildRepositories(
  db: DatabaseHandle,
  getVaultKey: () => VaultKey,
  getDeviceClock: () => DeviceClock | null = () => null,
) {
  // Takes the getter and not a key, so that a vault can be locked or unlocked later without
  // building the repositories again.
  const cipher = new ColumnCipher(db, getVaultKey);
  return {
    audit: new AuditRepository(db),
    chunks: new ChunkRepository(db, cipher),
    credentials: new CredentialRepository(db, getDeviceClock),
    documents: createDocumentRepository(db, cipher),
    documentReminders: new DocumentReminderRepository(db, cipher),
    embeddings: new EmbeddingRepository(db, cipher),
    family: new FamilyRepository(db),
    facets: new DocumentFacetService(db),
    folders: createFolderRepository(db, cipher),
    notifications: new NotificationRepository(db),
    organization: createOrganizationRepository(db, cipher),
    processingJobs: new ProcessingJobRepository(db),
    reminders: new ReminderRepository(db),
    search: searchEntries(db),
  };
}

/**
 * Inferred from the object above: a repository added there is part of this type at once, with no
 * second list to keep in step.
 */
export type Repositories = ReturnType<typeof buildRepositories>;
