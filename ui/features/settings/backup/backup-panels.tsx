/*
 * Lays out the backup and restore settings and opens the dialog that belongs to each tile. One
 * piece of state names the open dialog, so at most one is open at a time. The rows and the dialogs
 * in DIALOGS get the same presenter, while the dialog for automatic backups works on the settings
 * and the save function from the props. Whichever dialog is open, it closes through the same
 * function, which also tells the presenter.
 */
import './backup.css';
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { type ComponentType, useState } from 'react';
import { useSearchParams } from 'react-router';
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import type { Tone } from '../../../components/tones.ts';
import { formatDateTime } from '../../shared/formats.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import type { SaveSettingsSection } from '../use-section-save.ts';
import { AutomaticBackupsDialog } from './automatic-backups-dialog.tsx';
import { BackupHistoryDialog } from './backup-history-dialog.tsx';
import { describeBackupHealth, describeNextBackup } from './backup-texts.ts';
import {
  type BackupDialogProps,
  CreateEncryptedBackupDialog,
  FolderBackupDialog,
} from './create-backup-dialogs.tsx';
import { FormerVaultsDialog } from './former-vaults-dialog.tsx';
import { RestoreBackupDialog, UndoRestoreDialog } from './restore-dialogs.tsx';
import { useBackupPresenter } from './use-backup-presenter.ts';
import { VerifyBackupDialog } from './verify-backup-dialog.tsx';

/**
 * The keys are the names that the dialog state may hold. Because of satisfies they stay literal
 * for keyof, while each component is still checked against the shared props. The dialog for
 * automatic backups isn't among them, as it takes other props.
 */
const DIALOGS = {
  create: CreateEncryptedBackupDialog,
  folder: FolderBackupDialog,
  verify: VerifyBackupDialog,
  restore: RestoreBackupDialog,
  undo: UndoRestoreDialog,
  former: FormerVaultsDialog,
  history: BackupHistoryDialog,
} as const satisfies Record<string, ComponentType<BackupDialogProps>>;

/**
 * Covers every Tone, so a new tone without an icon fails the type check.
 */
const HEALTH_ICONS: Readonly<Record<Tone, string>> = {
  neutral: 'hourglass_empty',
  info: 'info',
  success: 'verified_user',
  warning: 'warning',
  danger: 'error',
};

/**
 * Both are handed on to the dialog for automatic backups; settings also supplies the text of its
 * tile.
 */
interface BackupPanelsProps {
  readonly settings: KnownSettings['backup'];
  readonly save: SaveSettingsSection;
}

export function BackupPanels({ settings, save }: BackupPanelsProps) {
  const presenter = useBackupPresenter();
  const { state, vm, actions } = presenter;
  // Read only for the first value of the dialog state: "?section=restore" opens the restore dialog
  // on mounting. A later change of the address neither opens nor closes one.
  const [parameters] = useSearchParams();
  // Whoever comes for the restore has asked for it already.
  const [dialog, setDialog] = useState<keyof typeof DIALOGS | 'automatic' | null>(
    parameters.get('section') === 'restore' ? 'restore' : null,
  );
  // The state and the error of the history go in beside the health, because health alone can't
  // tell loading or failure from a vault without backups.
  const health = describeBackupHealth(vm.health, vm.historyState, vm.historyError);
  const close = () => {
    // Lets the presenter know that its dialog is being left before the dialog is taken off the
    // page.
    actions.leaveDialog();
    setDialog(null);
  };
  // The capital letter matters: JSX treats a lowercase name as an HTML element. The value is null
  // both when nothing is open and for 'automatic', which is rendered separately at the end.
  const OpenDialog = dialog && dialog !== 'automatic' ? DIALOGS[dialog] : null;
  // "Encrypted backup" becomes the main button only once the history is loaded and shows no latest
  // backup, so it doesn't change its look while loading. The text on automatic backups drops
  // whatever is missing: for the folder "/b" without health it reads just "On, to /b.", and
  // otherwise the sentence on the next backup follows. The tiles for undoing a restore and for
  // earlier vaults appear only when there is a snapshot or at least one such vault.
  return (
    <>
      <SettingsPanel
        id="settings.backup-recovery"
        title="Backup"
        description="A copy of your whole vault on a drive or in a folder that you choose. Nothing is sent anywhere."
      >
        <SettingsRow role="status">
          <SettingsRowMain
            icon={HEALTH_ICONS[health.tone]}
            tone={health.tone}
            title={health.title}
            detail={health.detail}
          />
          <Button variant="ghost" size="sm" onClick={() => setDialog('history')}>
            History
          </Button>
        </SettingsRow>
        <BackupActionTile
          icon="encrypted"
          title="Encrypted backup"
          detail="One file that only a passphrase opens. Safe to keep anywhere."
          label="Create…"
          isMain={vm.historyState === 'loaded' && !vm.health?.latestBackup}
          onOpen={() => setDialog('create')}
        />
        <BackupActionTile
          icon="folder_copy"
          title="Folder backup"
          detail="For a vault of any size, on a drive that only you can reach."
          label="Create…"
          onOpen={() => setDialog('folder')}
        />
        <BackupActionTile
          icon="schedule"
          title="Automatic backups"
          detail={
            settings.autoBackupEnabled
              ? [
                  `On, to ${settings.autoBackupDir}.`,
                  vm.health && describeNextBackup(vm.health, settings.autoBackupIntervalDays ?? 7),
                ]
                  .filter(Boolean)
                  .join(' ')
              : 'Off. Korvano can write a folder backup by itself every few days.'
          }
          label="Set up…"
          onOpen={() => setDialog('automatic')}
        />
        <BackupActionTile
          icon="fact_check"
          title="Verify a backup"
          detail="Proves that it is complete and can be restored."
          label="Verify…"
          onOpen={() => setDialog('verify')}
        />
      </SettingsPanel>
      <SettingsPanel id="settings.restore" title="Restore">
        <BackupActionTile
          icon="settings_backup_restore"
          title="Restore from a backup"
          detail="After a loss, or to move to this computer: the backup takes the place of this vault."
          label="Restore…"
          onOpen={() => setDialog('restore')}
        />
        {state.latestSafetySnapshot ? (
          <BackupActionTile
            icon="undo"
            title="Undo last restore"
            detail={`Your vault from ${formatDateTime(state.latestSafetySnapshot.createdAt)} is still kept.`}
            label="Undo…"
            onOpen={() => setDialog('undo')}
          />
        ) : null}
        {state.formerVaults.length > 0 ? (
          <BackupActionTile
            icon="key_off"
            title="Earlier vaults with another password"
            detail="Kept on this computer: a former password or recovery key still opens your papers there."
            label="Remove…"
            onOpen={() => setDialog('former')}
          />
        ) : null}
      </SettingsPanel>
      {OpenDialog ? <OpenDialog {...presenter} onClose={close} /> : null}
      {dialog === 'automatic' ? (
        <AutomaticBackupsDialog settings={settings} save={save} onClose={close} />
      ) : null}
    </>
  );
}

interface BackupActionTileProps {
  readonly icon: string;
  readonly title: string;
  readonly detail: string;
  /** What the button says. */
  readonly label: string;
  /** The one thing to do now. */
  readonly isMain?: boolean;
  /**
   * Only opens a dialog here; the work itself starts inside that dialog.
   */
  readonly onOpen: () => void;
}

/**
 * Two tiles have a button that says "Create…", so the accessible name puts the title in front:
 * "Folder backup: Create…" can be told from "Encrypted backup: Create…" by a screen reader.
 * Without isMain the button is a secondary one.
 */
function BackupActionTile({ icon, title, detail, label, isMain = false, onOpen }: BackupActionTileProps) {
  return (
    <SettingsRow>
      <SettingsRowMain icon={icon} title={title} detail={detail} />
      <Button
        variant={isMain ? 'primary' : 'secondary'}
        size="sm"
        aria-label={`${title}: ${label}`}
        onClick={onOpen}
      >
        {label}
      </Button>
    </SettingsRow>
  );
}
