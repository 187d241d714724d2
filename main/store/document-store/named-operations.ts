import type { ChunkRepository } from '../chunk-repository.ts';
import type { DocumentReminderRepository } from '../document-reminder-repository.ts';
import type { FolderRepository } from '../folder-repository.ts';
import type { OrganizationRepository } from '../organization-repository.ts';
import type { VaultDatabase } from './vault-database.ts';

type Reminders = DocumentReminderRepository;

/** Operations of the repositories that have another name among all of the store's, or an answer while it is closed. */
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

  /** Search filters ask these two at any time: they give none while the database is closed. */
  listFolderSubtreeIds: FolderRepository['listFolderSubtreeIds'];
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
    listFolderSubtreeIds: (folderId) =>
      store.isOpen ? store.repositories.folders.listFolderSubtreeIds(folderId) : [],
    listDocumentIdsInCollection: (key) =>
      store.isOpen ? store.repositories.organization.listDocumentIdsInCollection(key) : [],
    getOrganizationRepository: () => store.repositories.organization,
  };
}
