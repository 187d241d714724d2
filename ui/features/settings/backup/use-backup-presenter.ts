/*
 * Keeps the state of the backup page and its dialogs and offers the actions on it. Most actions go
 * through `perform`, which marks them as busy, catches their errors and resolves with whether they
 * were done; restore and undo add a step for a vault that ends up locked. A backup that was just
 * made becomes the chosen source and is read back before it is reported as saved. The history is
 * loaded at the start and again after changes, so the page follows backups made elsewhere.
 */
import { MINIMUM_PASSPHRASE_LENGTH } from '@korvano/shared/auth/secret-limits.ts';
import {
  type BackupHealth,
  type BackupInspection,
  type BackupSourceType,
  DAMAGED_BACKUP_DOCUMENTS,
  type FormerVault,
  type PassphraseOptions,
  type SafetySnapshot,
  type VaultBackup,
} from '@korvano/shared/bridge/backup.ts';
import { assertHintKeepsSecret } from '@korvano/shared/passwords/passphrase-hint.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useSession } from '../../session/session-context.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { codeOf, toUserMessage } from '../../shared/user-message.ts';
import { type BackupProgress, describeVerification, type LoadState } from './backup-texts.ts';

/**
 * The empty string means that nothing is running. Dialogs compare with these names to tell their
 * own work from that of others.
 */
export type BackupAction =
  | ''
  | 'choose'
  | 'create'
  | 'create-folder'
  | 'verify'
  | 'restore'
  | 'restore-safety-snapshot'
  | 'remove-former';

const NO_PASSPHRASE = { passphrase: '', confirmPassphrase: '', passphraseHint: '' };
/**
 * Each new choice starts from these values, so neither the passphrase nor the verified mark of the
 * former source carries over.
 */
const NO_SOURCE = {
  path: '',
  info: null as BackupInspection | null,
  passphrase: '',
  isVerified: false,
  unlisted: [] as readonly string[],
  /** Others may have their backups in the same folder. */
  vaultBackups: [] as readonly VaultBackup[],
};

/**
 * Derived from the hook, so a new field or action reaches the dialogs without a second
 * declaration.
 */
export type BackupPresenter = ReturnType<typeof useBackupPresenter>;

/** Backups of the whole vault: what there is, and everything that a person can do with them. */
export function useBackupPresenter() {
  const { loadStatus } = useSession().actions;
  const { showSuccess, showWarning, showError } = useNotifier();
  const [history, setHistory] = useState({ state: 'loading' as LoadState, error: '' });
  // Stays null until the first load succeeds, which is why `history` tells loading and failure
  // apart.
  const [health, setHealth] = useState<BackupHealth | null>(null);
  const [safetySnapshots, setSafetySnapshots] = useState<readonly SafetySnapshot[]>([]);
  const [formerVaults, setFormerVaults] = useState<readonly FormerVault[]>([]);
  const [busyAction, setBusyAction] = useState<BackupAction>('');
  const [error, setError] = useState('');
  const [backupProgress, setProgress] = useState<BackupProgress | null>(null);
  const [sealing, setSealing] = useState(NO_PASSPHRASE);
  const [source, setSource] = useState(NO_SOURCE);
  /** The backup at this path is sound but for files of documents. */
  const [damagedSource, setDamagedSource] = useState('');

  const loadHealth = useCallback(
    () =>
      runAction({
        action: async () => {
          const { backup } = getBridge();
          setHealth(await backup.getHealth());
          // The state is loaded as soon as the health is there. If one of the lists after it
          // fails, the state turns to failed, though the health that was read stays.
          setHistory({ state: 'loaded', error: '' });
          setSafetySnapshots(await backup.listSafetySnapshots());
          setFormerVaults(await backup.listFormerVaults());
        },
        fallbackError: 'Could not load the backup history.',
        onError: (_failure, message) => setHistory({ state: 'failed', error: message }),
      }),
    [],
  );
  useEffect(() => void loadHealth(), [loadHealth]);
  // The automatic ones come and fail while the page is open.
  useEffect(
    () =>
      getBridge().mobileSync.onDataChanged(({ kind }) => {
        // Other kinds of changes do not touch this history.
        if (kind === 'backups') void loadHealth();
      }),
    [loadHealth],
  );
  // What the subscription returns becomes the cleanup of the effect.
  useEffect(() => getBridge().backup.onProgress(setProgress), []);

  /** One at a time. Resolves with whether it was done. */
  const perform = async (
    name: BackupAction,
    action: () => Promise<boolean>,
    fallbackError: string,
  ): Promise<boolean> => {
    // Errors do not reject towards the caller: they end up in `error`, and the dialog reads them
    // from there.
    const isDone = await runAction({
      action,
      fallbackError,
      area: 'backup',
      setError,
      before: () => setBusyAction(name),
      // Clears the progress as well, or the next backup would start with the last bar of this one.
      after: () => {
        setBusyAction('');
        setProgress(null);
      },
    });
    // Only a true result counts, so an action that returns false was cancelled, not done.
    return isDone === true;
  };

  const pickDestination = () => getBridge().backup.pickDestination();
  /** A backup is one only when it can be read back. */
  const proveBackup = async (path: string, warning: string | null, options: PassphraseOptions = {}) => {
    // Splits at both kinds of slashes, so C:\Backups\b and /mnt/b both give "b".
    const name = path.split(/[\\/]/).at(-1);
    try {
      // The new backup is chosen before it is verified, so it is the selected one even if reading
      // it back fails. A failed inspection gives null here and does not stop the verification.
      setSource({ ...NO_SOURCE, path, info: await inspect(path) });
      setProgress({ phase: 'done', message: 'Reading the backup back…' });
      // Throws when the backup cannot be read back, which skips the verified mark and the success
      // message.
      const { unlisted } = await getBridge().backup.verify(path, options);
      // Builds on the current value to keep the path and info set above.
      setSource((current) => ({ ...current, isVerified: true, unlisted }));
    } catch (failure) {
      // The file does exist, so the message says that it was written and still asks for another
      // one. The cause keeps the original error.
      throw new Error(
        `${name} was written, but could not be read back: ${toUserMessage(failure, 'it may be damaged.')} Make another one.`,
        { cause: failure },
      );
    } finally {
      // Runs after success and failure alike, since a backup was written in both cases. It is not
      // awaited, so it does not hold up the result.
      void loadHealth();
    }
    showSuccess(`Backup saved as ${name} and verified.`);
    if (warning)
      showWarning('The database could not be read and was copied as it is. Keep your earlier backups too.');
    return true;
  };

  const chooseSource = async (path: string, vaultBackups: readonly VaultBackup[]) => {
    // What cannot be opened is not chosen: there is nothing to verify or restore in it.
    setSource({ ...NO_SOURCE, vaultBackups });
    // Throws when the source cannot be read. The former choice is already cleared by then, so
    // after a failed attempt nothing is selected, but the list of vaults stays for another try.
    const info = await inspect(path, true);
    setSource({ ...NO_SOURCE, path, info, vaultBackups });
    return true;
  };

  // Bound to the path, so choosing another backup ends it and choosing the damaged one again
  // brings it back. The first check is needed because both paths are empty at the start.
  const isDamaged = source.path !== '' && source.path === damagedSource;
  const sourceName = source.path.split(/[\\/]/).at(-1) ?? '';
  // A backup's name tells when it was made, so no two have the same.
  const lastVerification = health?.runs.find(
    ({ operation, destinationLabel }) => operation === 'verify' && destinationLabel === sourceName,
  );
  // Leaves the passphrase out when none was typed instead of sending an empty one.
  const sourceOptions = source.passphrase ? { passphrase: source.passphrase } : {};

  /** The vault is locked when it ends, well or not, and this page is gone. */
  const replaceVault = (name: BackupAction, replace: () => Promise<unknown>, fallbackError: string) =>
    perform(
      name,
      async () => {
        // On success the session is asked anew, which lets the app notice the lock. On failure it
        // depends on whether the vault is still open: if so, the dialog stays and shows the error.
        try {
          await replace();
          await loadStatus();
          return true;
        } catch (failure) {
          const { isUnlocked } = await getBridge().auth.getStatus();
          // With the vault locked the dialog is about to go, and `error` with it, so a toast
          // carries the message. It is shown before the status is loaded.
          if (!isUnlocked) {
            showError(toUserMessage(failure, fallbackError));
            await loadStatus();
          }
          // Passed on so that `perform` reports the action as not done.
          throw failure;
        }
      },
      fallbackError,
    );

  return {
    state: {
      busyAction,
      error,
      backupProgress,
      latestSafetySnapshot: safetySnapshots[0] ?? null,
      formerVaults,
      ...sealing,
      sourceInfo: source.info,
      selectedSource: source.path,
      vaultBackups: source.vaultBackups,
      sourcePassphrase: source.passphrase,
    },
    vm: {
      health,
      historyState: history.state,
      historyError: history.error,
      backupHistory: health?.runs ?? [],
      selectedSourceLabel: sourceName,
      /** Now or earlier: also one that was chosen anew since. */
      wasSourceVerified: source.isVerified || lastVerification?.status === 'completed',
      sourceVerification: source.isVerified ? ('verified' as const) : ('unknown' as const),
      verifiedUnlisted: source.unlisted,
      /** The replaced vault for which there is no more room after another restore. */
      lostSnapshot: safetySnapshots.find(({ goesNext }) => goesNext),
      /** The next restore does without the damaged files. */
      isSourceDamaged: isDamaged,
      isPassphraseReady:
        source.info?.requiresPassphrase !== true || source.passphrase.length >= MINIMUM_PASSPHRASE_LENGTH,
    },
    actions: {
      // The setters change one field of the current value, so quick changes to different fields do
      // not overwrite each other.
      setPassphrase: (passphrase: string) => setSealing((current) => ({ ...current, passphrase })),
      setConfirmPassphrase: (confirmPassphrase: string) =>
        setSealing((current) => ({ ...current, confirmPassphrase })),
      setPassphraseHint: (passphraseHint: string) =>
        setSealing((current) => ({ ...current, passphraseHint })),
      setSourcePassphrase: (passphrase: string) => setSource((current) => ({ ...current, passphrase })),
      /** What was typed into a dialog goes with it; the chosen backup stays. */
      leaveDialog: () => {
        // Clears the error too, as the dialogs share it and the next one would open with it.
        setError('');
        setSealing(NO_PASSPHRASE);
        setSource((current) => ({ ...current, passphrase: '' }));
      },

      handleCreateEncryptedBackup: () =>
        perform(
          'create',
          async () => {
            const { passphrase, confirmPassphrase, passphraseHint } = sealing;
            // The checks come before the destination is asked for, so nobody picks a folder only
            // to learn that the passphrase is refused.
            if (passphrase.length < MINIMUM_PASSPHRASE_LENGTH)
              throw new Error(`Backup passphrase must be at least ${MINIMUM_PASSPHRASE_LENGTH} characters.`);
            if (passphrase !== confirmPassphrase) throw new Error('Those two passphrases do not match.');
            // Its result is not used; it can stop the backup only by throwing.
            assertHintKeepsSecret(passphrase, passphraseHint);
            const destination = await pickDestination();
            // No destination means that the person changed their mind: no error, and the dialog
            // stays open.
            if (!destination) return false;
            const options = { passphrase, passphraseHint };
            const result = await getBridge().backup.createArchive(destination, options);
            // The passphrase is needed again to read the archive back; the hint is not.
            return proveBackup(result.archivePath, result.databaseSnapshotWarning, { passphrase });
          },
          'Could not create the backup.',
        ),
      handleCreateFolderBackup: () =>
        perform(
          'create-folder',
          async () => {
            const destination = await pickDestination();
            if (!destination) return false;
            const result = await getBridge().backup.create(destination);
            return proveBackup(result.backupPath, result.databaseSnapshotWarning);
          },
          'Could not create the backup.',
        ),
      handleChooseSource: (sourceType: BackupSourceType) =>
        perform(
          'choose',
          async () => {
            const path = await getBridge().backup.pickSource(sourceType);
            if (!path) return false;
            // Only a folder can hold the backups of several vaults, so a single file gets an empty
            // list.
            return chooseSource(path, sourceType === 'folder' ? await listVaultBackups(path) : []);
          },
          'Could not read that backup.',
        ),
      // Hands the present list on, so the other vaults stay on offer after one of them is chosen.
      handleChooseVaultBackup: (path: string) =>
        perform('choose', () => chooseSource(path, source.vaultBackups), 'Could not read that backup.'),
      handleVerify: () =>
        perform(
          'verify',
          async () => {
            const result = await getBridge().backup.verify(source.path, sourceOptions);
            // Marks the source as verified for this page at once, without waiting for the history
            // to load.
            setSource((current) => ({ ...current, isVerified: true, unlisted: result.unlisted }));
            showSuccess(describeVerification(result));
            return true;
          },
          'Could not verify the backup.',
        ).finally(() => void loadHealth()),
      handleRestore: () =>
        replaceVault(
          'restore',
          () =>
            getBridge()
              .backup.restore(source.path, {
                ...sourceOptions,
                withoutDamaged: isDamaged,
                // The dialog has asked: it restores no such backup without an answer.
                unproven: source.info?.isUnproven === true,
              })
              .catch((failure: unknown) => {
                // Remembering the path is what makes the next call send `withoutDamaged: true`.
                // The error still goes on, so this attempt counts as failed and the person decides
                // about the second.
                if (codeOf(failure) === DAMAGED_BACKUP_DOCUMENTS) setDamagedSource(source.path);
                throw failure;
              }),
          'Could not restore the backup.',
        ),
      handleRemoveFormerVaults: () =>
        perform(
          'remove-former',
          async () => {
            // Sends the names last loaded, the same ones that the dialog lists, and not an order
            // to remove whatever is there.
            await getBridge().backup.removeFormerVaults(formerVaults.map(({ name }) => name));
            // Awaited, so the list is up to date before the dialog closes.
            await loadHealth();
            return true;
          },
          'Could not remove the earlier vaults.',
        ),
      // Takes no source: the snapshot to return to is not chosen here.
      handleUndoRestore: () =>
        replaceVault(
          'restore-safety-snapshot',
          () => getBridge().backup.restoreSafetySnapshot(),
          'Could not undo the restore.',
        ),
    },
  };
}

/** A backup can be restored whatever lies beside it. */
const listVaultBackups = (path: string): Promise<readonly VaultBackup[]> =>
  getBridge()
    .backup.listVaultBackups(path)
    .catch(() => []);

/** Of the backup that was just made, what it says only saves a question. */
async function inspect(path: string, isAsked = false): Promise<BackupInspection | null> {
  // With `isAsked` the person chose this source, and a failure has to reach them. Without it, null
  // lets the verification that follows give the verdict.
  try {
    return await getBridge().backup.inspectSource(path);
  } catch (failure) {
    if (isAsked) throw failure;
    return null;
  }
}
