import { availableParallelism } from 'node:os';
import { afterFirstScreen } from '../../background/after-first-screen.ts';
import { isMobileCompanionEnabled } from '../../config/feature-flags.ts';
import { tellWhatIsDue } from '../../notifications/tell-what-is-due.ts';
import { removeForeignPairings } from '../../services/backup/foreign-pairings.ts';
import { settleRestoredBackup } from '../../services/backup/restored-backup.ts';
import { clearUndoRestoreMarker } from '../../services/backup/safety-snapshots.ts';
import { tellInterruptedImports } from '../../services/import/interrupted-imports.ts';
import { mendFarStamps } from '../../services/mobile-sync/edits/mend-far-stamps.ts';
import { takeInEditCounts } from '../../services/mobile-sync/edits/take-in-edit-counts.ts';
import { fileVault } from '../../services/organization/file-vault.ts';
import { withdrawStaleRelationships } from '../../services/organization/stale-relationships.ts';
import { enqueuePendingMobileExtractions } from '../../services/processing-queue/mobile-extraction-reconciler.ts';
import { tellInterruptedDownloads } from '../../services/vault/exports/download.ts';
import { settleDamage } from '../../services/vault/settle-damage.ts';
import { takeFactsOfPreviews } from '../../services/vault-adoption/facts-of-previews.ts';
import { settleAdoptedVault } from '../../services/vault-adoption/settle-adopted-vault.ts';
import { repairSearchData } from '../../store/document-store/repair-search-data.ts';
import { importLegacyDocuments } from '../../store/documents/legacy-documents.ts';
import { fillSearchRecords } from '../../store/search/fill-search-records.ts';
import type { Services } from '../build-steps.ts';
import { alignLoginItemWithAutofill } from '../ready/align-login-item.ts';
import { catchUp } from './catch-up.ts';
import { checkDatabase } from './check-database.ts';
import { chooseSearchModel } from './choose-search-model.ts';
import { fillEarlierDocuments } from './fill-earlier-documents.ts';
import { fillSearchGaps } from './fill-search-gaps.ts';
import { goThroughEntryRules } from './go-through-entry-rules.ts';
import { startSearchIndexRepair } from './repair-search-index.ts';
import { resumeProcessing } from './resume-processing.ts';

const FEW_PROCESSORS = 4;

/** Work that follows an unlock. When it fails, the log tells so by the label, and the next step runs all the same. */
export interface UnlockStep<Result = unknown> {
  readonly label: string;
  run(services: Services): Result;
}

/**
 * What the first unlock of a run starts, and the first after a restore, in order, inside the unlock itself: the database
 * has only now become readable. A step returns at once and leaves long work, with its failures, to run on.
 */
export const FIRST_UNLOCK_STEPS: readonly UnlockStep<void>[] = [
  {
    label: 'keeping to what was refused on this computer',
    run: ({ telemetryMirrors }) => telemetryMirrors.keepRefusals(),
  },
  {
    label: 'removing phones that only a restored backup knew',
    run: ({ documentStoreService, appPaths }) =>
      removeForeignPairings(documentStoreService.db, appPaths.dataRoot),
  },
  { label: 'taking over a vault from a phone', run: settleAdoptedVault },
  {
    label: 'removing what phones left half-sent',
    run: ({ vaultAdoptionService }) => vaultAdoptionService.removeUnfinished(),
  },
  {
    label: 'taking notice of edits that came with the vault',
    run: ({ documentStoreService, appPaths }) => takeInEditCounts(documentStoreService, appPaths.dataRoot),
  },
  {
    label: 'mending counts that a phone got wrong',
    run: ({ documentStoreService }) => mendFarStamps(documentStoreService),
  },
  {
    label: 'noting the backup that the vault was restored from',
    run: (services) => settleRestoredBackup(services, services.appPaths.dataRoot),
  },
  {
    label: 'closing the way to undo a restore without a password',
    run: ({ appPaths }) => clearUndoRestoreMarker(appPaths.dataRoot),
  },
  {
    label: 'taking in the documents of an early build',
    run: ({ documentStoreService: { db, repositories }, appPaths }) =>
      importLegacyDocuments(db, repositories.documents, appPaths.documentsFile),
  },
  {
    label: 'repairing the search data',
    run: ({ documentStoreService }) => repairSearchData(documentStoreService),
  },
  { label: 'choosing the search model', run: chooseSearchModel },
  {
    label: 'writing the collections that every vault has',
    run: ({ smartOrganizationService }) => smartOrganizationService.seedDefaultCollections(),
  },
  {
    label: 'settling interrupted deletions',
    run: ({ vaultService }) => vaultService.recoverInterruptedPurges(),
  },
  {
    label: 'removing the files of interrupted imports',
    run: ({ vaultService }) =>
      afterFirstScreen('removing unfinished files', () =>
        vaultService.importService.removeInterruptedImports(),
      ),
  },
  { label: 'telling of imports that were cut short', run: tellInterruptedImports },
  { label: 'telling of downloads that were cut short', run: tellInterruptedDownloads },
  {
    label: 'telling what damage took',
    run: ({ documentStoreService, credentialVaultService, appPaths: paths, notificationService }) =>
      settleDamage({ documentStoreService, credentialVaultService, paths }, notificationService),
  },
  {
    label: 'removing files that no document has',
    run: ({ vaultService }) =>
      afterFirstScreen('removing files without a document', () => vaultService.removeOrphanedBodies()),
  },
  {
    label: 'working out what lists tell of earlier documents',
    run: ({ documentStoreService }) =>
      afterFirstScreen('working out the lists', () => fillEarlierDocuments(documentStoreService)),
  },
  {
    label: 'withdrawing copies and versions that no longer hold',
    run: ({ documentRelationshipService }) =>
      afterFirstScreen('judging stored copies', () =>
        withdrawStaleRelationships(documentRelationshipService),
      ),
  },
  {
    label: 'having documents read that came with a whole vault',
    run: ({ authService, documentStoreService, processingQueueService }) =>
      afterFirstScreen('reading documents from phones', () =>
        authService.isUnlocked()
          ? enqueuePendingMobileExtractions({
              db: documentStoreService.db,
              processingQueueService,
              log: (line) => console.log(line),
            })
          : undefined,
      ),
  },
  { label: 'bringing the login item in line', run: alignLoginItemWithAutofill },
  {
    label: 'going through the rules of a search entry once',
    run: () => afterFirstScreen('going through the rules of a search entry', goThroughEntryRules),
  },
  {
    label: 'checking the database',
    run: (services) => afterFirstScreen('checking the database', () => checkDatabase(services)),
  },
];

/**
 * What follows every unlock, in order, before the page gets its answer: paused work goes on, and servers start that
 * need the vault key. The vault may have been open all the time. A step that waits compares `authService.sessionId`
 * afterwards, and undoes what it started when the session has ended.
 */
export const AFTER_UNLOCK_STEPS: readonly UnlockStep[] = [
  {
    label: 'showing the vault as open in the menu',
    run: ({ applicationMenu }) => applicationMenu.setVaultUnlocked(true),
  },
  {
    // Before anybody asks what is due, or makes anything anew of what is known.
    label: 'taking in the facts of papers from a phone',
    run: ({ documentStoreService }) => takeFactsOfPreviews(documentStoreService),
  },
  {
    label: 'bringing the search entries up to date',
    run: (services) => afterFirstScreen('repairing the search', () => startSearchIndexRepair(services)),
  },
  {
    label: 'looking at earlier documents for what searches ask',
    run: ({ documentStoreService }) =>
      afterFirstScreen('looking at earlier documents', () => fillSearchRecords(documentStoreService)),
  },
  {
    label: 'making what searches and answers rest on',
    run: (services) => afterFirstScreen('making passages', () => fillSearchGaps(services)),
  },
  {
    // Whoever opens the vault to look for something does so before its first screen has stood for long. Threads of its own
    // read ahead meanwhile, unless the first screen needs all the processors that there are.
    label: 'preparing the first search',
    run({ desktopSearchService }) {
      if (availableParallelism() > FEW_PROCESSORS) void desktopSearchService.prepare();
      else afterFirstScreen('preparing the first search', () => desktopSearchService.prepare());
    },
  },
  {
    label: 'preparing searches by meaning',
    run({ meaningSearch }) {
      meaningSearch.expectPreparation();
      afterFirstScreen('opening the vectors', () => meaningSearch.prepare());
    },
  },
  {
    label: 'telling what is due',
    run: (services) => afterFirstScreen('telling what is due', () => tellWhatIsDue(services)),
  },
  {
    label: 'preparing the lists of passwords',
    run: ({ credentialVaultService }) =>
      afterFirstScreen('preparing the lists of passwords', () => credentialVaultService.prepare()),
  },
  {
    // Whoever hurries to cut off a stolen phone finds it.
    label: 'reading the list of phones',
    run: ({ phoneLink }) => (isMobileCompanionEnabled() ? phoneLink.takeVault() : undefined),
  },
  {
    label: 'listening for phones',
    run: ({ phoneLink }) =>
      isMobileCompanionEnabled()
        ? afterFirstScreen('listening for phones', () => phoneLink.startForKnownPhones())
        : undefined,
  },
  { label: 'going on with the documents that wait to be read', run: resumeProcessing },
  {
    label: 'making up for what earlier builds did not store',
    run: (services) => afterFirstScreen('making up for earlier builds', () => catchUp(services)),
  },
  {
    label: 'filing the documents',
    run: (services) => afterFirstScreen('filing documents', () => fileVault(services)),
  },
];

/** Never throws. */
export function startUnlockSteps(steps: readonly UnlockStep<void>[], services: Services): void {
  for (const step of steps)
    try {
      step.run(services);
    } catch (error) {
      tell(step, error);
    }
}

/** Resolves when every step has ended. */
export async function finishUnlockSteps(steps: readonly UnlockStep[], services: Services): Promise<void> {
  for (const step of steps)
    try {
      await step.run(services);
    } catch (error) {
      tell(step, error);
    }
}

function tell({ label }: UnlockStep, error: unknown): void {
  console.warn(`[auth] ${label} failed after unlock:`, (error as Error)?.message);
}
