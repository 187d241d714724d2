import type { ChunkRepository } from '../chunk-repository.ts';
import type { DocumentReminderRepository } from '../document-reminder-repository.ts';
import type { FolderRepository } from '../folder-repository.ts';
import type { OrganizationRepository } from '../organization-repository.ts';
import type { VaultDatabase } from './vault-database.ts';

type Reminders = DocumentReminderRepository;

/** Operations of the repositories that need another name among all of the store's. */
export interface NamedOperations {
  /** A person's own reminders of a document. */
  createDocumentReminder: Reminders['create'];
  updateDocumentReminder: Reminders['update'];
  cancelDocumentReminder: Reminders['cancel'];
  markDocumentReminderDelivered: Reminders['markDelivered'];
  listDocumentReminders: Reminders['listByDocument'];
  listPendingDocumentReminders: Reminders['listPending'];
  listAllDocumentReminders: Reminders['listAll'];
  listDueDocumentReminders: Reminders['listDue'];

  moveDocumentToFolder: FolderRepository['moveDocument'];
  getDocumentChunkCount: ChunkRepository['getChunkCount'];

  /** Search filters ask it at any time: it gives none while the database is closed. */
  listDocumentIdsInCollection: OrganizationRepository['listDocumentIdsInCollection'];

  /** For the services that keep the vault in order, which use all of it. */
  getOrganizationRepository(): OrganizationRepository;
}

export function namedOperations(store: VaultDatabase): NamedOperations {
  const reminders = () => store.repositories.documentReminders;
  return {
    createDocumentReminder: (...values) => reminders().create(...values),
    updateDocumentReminder: (...values) => reminders().update(...values),
    cancelDocumentReminder: (...values) => reminders().cancel(...values),
    markDocumentReminderDelivered: (...values) => reminders().markDelivered(...values),
    listDocumentReminders: (...values) => reminders().listByDocument(...values),
    listPendingDocumentReminders: (...values) => reminders().listPending(...values),
    listAllDocumentReminders: (...values) => reminders().listAll(...values),
    listDueDocumentReminders: (...values) => reminders().listDue(...values),
    moveDocumentToFolder: (...values) => store.repositories.folders.moveDocument(...values),
    getDocumentChunkCount: (...values) => store.repositories.chunks.getChunkCount(...values),
    listDocumentIdsInCollection: (key) =>
      store.isOpen ? store.repositories.organization.listDocumentIdsInCollection(key) : [],
    getOrganizationRepository: () => store.repositories.organization,
  };
}
