import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { PasswordInput } from '../../../components/password-input.tsx';
import { Stack } from '../../../components/stack.tsx';
import { countOf, formatDateTime, formatFileSize } from '../../shared/formats.ts';
import type { BackupPresenter } from './use-backup-presenter.ts';

interface BackupSourcePickerProps extends BackupPresenter {
  /** Of the field for the passphrase, which sealed archives ask for. */
  readonly passphraseId: string;
  readonly disabled: boolean;
}

/** Which backup is meant, what it says of itself, and what opens it. */
export function BackupSourcePicker({ state, vm, actions, passphraseId, disabled }: BackupSourcePickerProps) {
  const { sourceInfo: info, busyAction } = state;
  return (
    <Stack gap="md">
      <div className="backupSource">
        <div>
          <strong>{vm.selectedSourceLabel || 'No backup file chosen yet'}</strong>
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
                formatDateTime(info.createdAt),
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
