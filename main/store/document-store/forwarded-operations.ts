import type { Repositories } from './repositories.ts';
import type { VaultDatabase } from './vault-database.ts';

/**
 * What the repositories do as it stands: each operation, with its promises, is the repository's own. Whatever the store
 * adds to has a module of its own.
 */
const FORWARDED = {
  documents: [
    'saveDocument',
    'getDocument',
    'getListedDocument',
    'getDocumentTitle',
    'listDocuments',
    'listLibrary',
    'listLibraryRange',
    'readLibraryDocuments',
    'countLibrary',
    'listLibraryIds',
    'readLibraryFamilies',
    'readLibraryOverview',
    'listDocumentFieldOptions',
    'approveDocument',
    'setDocumentStarred',
    'listStarredDocuments',
    'recordDocumentOpened',
    'listRecentlyOpened',
    'clearRecentActivity',
    'listTrash',
    'listAllTrash',
    'getVaultSummary',
  ],
  folders: [
    'listFolderContents',
    'searchFolders',
    'listSuggestedFolders',
    'countFolders',
    'createFolder',
    'renameFolder',
    'deleteFolder',
    'assertFolderExists',
    'moveFolder',
  ],
  processingJobs: [
    'enqueueProcessingJob',
    'markProcessingJobStarted',
    'markProcessingJobFailed',
    'completeProcessingJob',
    'listPendingProcessingJobs',
    'getPendingProcessingJobCount',
    'getFailedProcessingJobCount',
    'getProcessingJob',
    'listFailedProcessingJobs',
    'retryFailedProcessingJob',
  ],
  reminders: [
    'listReminderCandidates',
    'listUpcomingRenewals',
    'readUpcomingRenewals',
    'readDateQuestions',
    'askedDatesOf',
    'isDateAsked',
    'countEndedOnArrival',
    'listArchivedReminders',
    'listSnoozedReminders',
    'isPaid',
    'isReminderSuppressed',
    'getReminderAction',
    'upsertReminderAction',
    'ackReminder',
    'raisesAlert',
    'alertDatesOf',
    'lastDateActedOn',
    'ackPayment',
    'snoozeReminder',
    'resetReminder',
    'hasReminderNotified',
    'markReminderNotified',
  ],
  notifications: [
    'hasReminderWindowDelivered',
    'markReminderWindowDelivered',
    'forgetWhatClockAheadTold',
    'createNotification',
    'listNotifications',
    'getNotificationSummary',
    'markNotificationRead',
    'markAllNotificationsRead',
    'dismissNotification',
    'takeBackNotification',
    'dismissNotifications',
    'rewordNotification',
    'getNotificationByDedupeKey',
    'updateNotificationDelivery',
  ],
  embeddings: [
    'upsertEmbedding',
    'clearEmbeddingsForStaleModel',
    'hasDocumentEmbeddings',
    'searchByEmbedding',
    'listNeighbourIds',
  ],
  chunks: [
    'replaceDocumentChunks',
    'replaceDocumentChunksInTurns',
    'listChunksByDocument',
    'listDocumentsMissingChunks',
    'searchChunksByKeyword',
    'searchChunksByEmbedding',
  ],
  organization: [
    'upsertSmartCollection',
    'getSmartCollectionBySlug',
    'getSmartCollectionById',
    'listSmartCollections',
    'updateCollectionPin',
    'createCustomCollection',
    'clearRuleBasedMemberships',
    'upsertCollectionMembership',
    'removeCollectionMembership',
    'listCollectionMemberships',
    'listCollectionDocuments',
    'clearAutoDocumentLabels',
    'upsertDocumentLabel',
    'updateDocumentLabel',
    'listDocumentLabels',
    'listSuggestedLabels',
    'readPaperStanding',
    'isPaperSilent',
    'isPaidSomewhere',
    'upsertDocumentRelationship',
    'removeDocumentRelationshipsBetween',
    'listDocumentRelationships',
    'addOrganizationEvent',
    'listOrganizationEvents',
    'listDocumentsForOrganization',
    'listDocumentsBySha',
    'listDocumentsByDocTypeProvider',
    'getEmbeddingForDocument',
  ],
} as const satisfies { readonly [Name in keyof Repositories]?: readonly (keyof Repositories[Name])[] };

type Forwarded = typeof FORWARDED;
type OperationsOf<Name extends keyof Forwarded> = Pick<
  Repositories[Name],
  Forwarded[Name][number] & keyof Repositories[Name]
>;

export interface ForwardedOperations
  extends OperationsOf<'documents'>,
    OperationsOf<'folders'>,
    OperationsOf<'processingJobs'>,
    OperationsOf<'reminders'>,
    OperationsOf<'notifications'>,
    OperationsOf<'embeddings'>,
    OperationsOf<'chunks'>,
    OperationsOf<'organization'> {}

export function forwardedOperations(store: VaultDatabase): ForwardedOperations {
  const operations = Object.entries(FORWARDED).flatMap(([repository, names]) =>
    names.map((name) => [name, forward(store, repository as keyof Forwarded, name)]),
  );
  return Object.fromEntries(operations) as ForwardedOperations;
}

function forward(store: VaultDatabase, repository: keyof Forwarded, name: string) {
  return (...values: readonly unknown[]): unknown => {
    // A restore replaces the repositories.
    const current = store.repositories[repository] as unknown as Record<
      string,
      (...values: readonly unknown[]) => unknown
    >;
    return current[name]?.(...values);
  };
}
