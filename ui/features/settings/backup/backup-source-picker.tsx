/*
 * Shows which backup is chosen and lets the person pick another, by file, by folder or from the
 * vaults found in a chosen folder. It keeps no state of its own: a click calls an action of the
 * presenter, and the result comes back through `state` and `vm`. The details and the passphrase
 * field follow from the inspection of the source, so they are absent until there is one.
 */
import type { VaultBackup } from '@korvano/shared/bridge/backup.ts';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { ListRow } from '../../../components/list-row.tsx';
import { Notice } from '../../../components/notice.tsx';
import { PasswordInput } from '../../../components/password-input.tsx';
import { Stack } from '../../../components/stack.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { countOf, formatDateTime, formatFileSize } from '../../shared/formats.ts';
import type { BackupPresenter } from './use-backup-presenter.ts';

/**
 * The whole presenter is passed on, so a dialog can spread what it got and add only the two fields
 * below.
 */
interface BackupSourcePickerProps extends BackupPresenter {
  /** Of the field for the passphrase, which sealed archives ask for. */
  readonly passphraseId: string;
  /**
   * Blocks the buttons, the rows and the passphrase field together. The restore dialog sets it
   * while any action runs, so the source cannot change under a running restore.
   */
  readonly disabled: boolean;
}

/** Which backup is meant, what it says of itself, and what opens it. */
export function BackupSourcePicker({ state, vm, actions, passphraseId, disabled }: BackupSourcePickerProps) {
  // `info` is null before a choice, and also when a backup that was just written could not be
  // inspected. In that second case the label still shows, but no details and no passphrase field.
  const { sourceInfo: info, busyAction } = state;
  const madeAt = formatDateTime(info?.createdAt);
  return (
    <Stack gap="md">
      <div className="backupSource">
        <div>
          <strong>{vm.selectedSourceLabel || 'No backup file chosen yet'}</strong>
          {madeAt ? <div>Made on {madeAt}</div> : null}
          {info ? (
            <p>
              {[
                info.encrypted
                  ? 'Encrypted backup'
                  : info.sourceType === 'folder'
                    ? 'Folder backup'
                    : 'Backup without a passphrase',
                countOf(info.fileCount, 'file'),
                formatFileSize(info.totalBytes),
              ]
                .filter(Boolean)
                .join(' · ')}
            </p>
          ) : null}
        </div>
        <Stack direction="row" gap="sm">
          <Button
            variant="secondary"
            size="sm"
            disabled={disabled}
            onClick={() => void actions.handleChooseSource('archive')}
          >
            {busyAction === 'choose' ? 'Opening…' : 'Choose File…'}
          </Button>
          <Button
            variant="secondary"
            size="sm"
            disabled={disabled}
            onClick={() => void actions.handleChooseSource('folder')}
          >
            Choose Folder…
          </Button>
        </Stack>
      </div>
      {state.vaultBackups.length > 0 ? (
        <SurfaceSection
          title={`Backups of ${state.vaultBackups.length} vaults are there`}
          description="The latest of each. You were shown the fingerprint together with the recovery key."
          variant="plain"
          rows
        >
          {state.vaultBackups.map((backup) => (
            <VaultBackupRow
              key={backup.path}
              backup={backup}
              isChosen={backup.path === state.selectedSource}
              disabled={disabled}
              onChoose={() => void actions.handleChooseVaultBackup(backup.path)}
            />
          ))}
        </SurfaceSection>
      ) : null}
      {info?.requiresPassphrase ? (
        <PasswordInput
          id={passphraseId}
          label="Backup passphrase"
          description={
            info.passphraseHint ? `Hint: ${info.passphraseHint}` : 'The one that you chose for this backup.'
          }
          autoComplete="off"
          autoFocus
          disabled={disabled}
          value={state.sourcePassphrase}
          onChange={(change) => actions.setSourcePassphrase(change.target.value)}
        />
      ) : null}
      {info?.legacySecurityWarning ? <Notice tone="info">{info.legacySecurityWarning}</Notice> : null}
    </Stack>
  );
}

interface VaultBackupRowProps {
  readonly backup: VaultBackup;
  /**
   * Decided by comparing paths, so at most the row whose path is the selected one carries the
   * badge.
   */
  readonly isChosen: boolean;
  readonly disabled: boolean;
  /**
   * The row does not pass its path; the parent binds it to the action.
   */
  readonly onChoose: () => void;
}

/**
 * One line for the backup of one vault. With 12 papers and a fingerprint AB the detail reads "12
 * papers · Fingerprint AB"; without a fingerprint the filter drops that part together with its
 * dot.
 */
function VaultBackupRow({ backup, isChosen, disabled, onChoose }: VaultBackupRowProps) {
  const { createdAt, paperCount, recoveryFingerprint, isOwn } = backup;
  // A damaged one may not tell.
  const madeAt = formatDateTime(createdAt) || 'an unknown day';
  // The chosen row has a badge in place of its button, so it cannot be chosen again.
  return (
    <ListRow
      title={isOwn ? `This vault, ${madeAt}` : madeAt}
      detail={[countOf(paperCount, 'paper'), recoveryFingerprint && `Fingerprint ${recoveryFingerprint}`]
        .filter(Boolean)
        .join(' · ')}
      badges={isChosen ? <Badge tone="success">Chosen</Badge> : null}
      actions={
        isChosen ? null : (
          <Button
            variant="secondary"
            size="sm"
            aria-label={`Choose the backup of ${madeAt}`}
            disabled={disabled}
            onClick={onChoose}
          >
            Choose
          </Button>
        )
      }
    />
  );
}
