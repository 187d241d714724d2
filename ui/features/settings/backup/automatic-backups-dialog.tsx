/*
 * Edits the schedule of the automatic folder backups as a draft. The stored settings fill the
 * local state once, when the dialog mounts, and nothing goes back until Save hands over all three
 * values in one call. Cancel just closes, which drops the draft. The folder comes from the
 * bridge's picker, and a failure there appears as a notice inside the dialog.
 */
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { Notice } from '../../../components/notice.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { Stack } from '../../../components/stack.tsx';
import { Switch } from '../../../components/switch.tsx';
import { runAction } from '../../shared/run-action.ts';
import type { SaveSettingsSection } from '../use-section-save.ts';

/**
 * In days. The default of 7 used below has to stay in this list, or the select would have no
 * option to match it.
 */
const INTERVALS = [1, 3, 7, 14, 30];

interface AutomaticBackupsDialogProps {
  readonly settings: KnownSettings['backup'];
  readonly save: SaveSettingsSection;
  readonly onClose: () => void;
}

export function AutomaticBackupsDialog({ settings, save, onClose }: AutomaticBackupsDialogProps) {
  // Compared with true, so a setting that was never stored counts as off.
  const [isEnabled, setEnabled] = useState(settings.autoBackupEnabled === true);
  // BackupPanels falls back to the same 7 when it describes the next backup. Change both together,
  // or the tile and this dialog will disagree.
  const [days, setDays] = useState(settings.autoBackupIntervalDays ?? 7);
  const [folder, setFolder] = useState(settings.autoBackupDir ?? '');
  const [isSaving, setSaving] = useState(false);
  const [error, setError] = useState('');
  // Blocks Save only while the schedule is on, so it can be switched off without a folder. The
  // hint about the folder gives way to an error when there is one.
  const needsFolder = isEnabled && folder === '';

  const chooseFolder = () =>
    runAction({
      action: async () => {
        const chosen = await getBridge().backup.pickDestination();
        // A picker that answers with nothing leaves the folder chosen before in place.
        if (chosen) setFolder(chosen);
      },
      fallbackError: 'Could not choose this folder.',
      setError,
    });
  const handleSave = async () => {
    // Until the save has ended, Save, Cancel and the closing of the dialog are disabled, so a
    // second save can't start from here and the dialog can't vanish before the result is known.
    setSaving(true);
    // The interval and the folder are saved even when the schedule is off, so they are there again
    // when it is switched back on.
    const isSaved = await save('backup', {
      autoBackupEnabled: isEnabled,
      autoBackupIntervalDays: days,
      autoBackupDir: folder,
    });
    setSaving(false);
    // A save that doesn't succeed keeps the dialog open with the draft untouched, ready for
    // another try.
    if (isSaved) onClose();
  };
  return (
    <Dialog
      open
      title="Automatic Backups"
      closeLabel="Close automatic backups"
      closeDisabled={isSaving}
      onClose={onClose}
      footer={
        <>
          <Button variant="ghost" disabled={isSaving} onClick={onClose}>
            Cancel
          </Button>
          <Button disabled={isSaving || needsFolder} onClick={() => void handleSave()}>
            {isSaving ? 'Saving…' : 'Save'}
          </Button>
        </>
      }
    >
      <Stack gap="md">
        <SettingsRow>
          <SettingsRowMain title="Back up automatically" detail="While Korvano is open and unlocked." />
          <Switch
            id="backup-auto-enabled"
            aria-label="Back up automatically"
            stateLabel={isEnabled ? 'On' : 'Off'}
            checked={isEnabled}
            onChange={setEnabled}
          />
        </SettingsRow>
        <SettingsRow>
          <SettingsRowMain title="Every" />
          <NativeSelect
            size="sm"
            aria-label="Every"
            value={days}
            disabled={!isEnabled || isSaving}
            onChange={(change) => setDays(Number(change.target.value))}
          >
            {INTERVALS.map((interval) => (
              <option key={interval} value={interval}>
                {interval === 1 ? '1 day' : `${interval} days`}
              </option>
            ))}
          </NativeSelect>
        </SettingsRow>
        <SettingsRow>
          <SettingsRowMain title="Folder" detail={folder || 'No destination chosen'} />
          <Button
            variant="secondary"
            size="sm"
            disabled={!isEnabled || isSaving}
            onClick={() => void chooseFolder()}
          >
            Choose Folder…
          </Button>
        </SettingsRow>
        {error ? <Notice tone="danger">{error}</Notice> : null}
        {needsFolder && !error ? (
          <Notice tone="info">
            Choose a destination folder before saving — a schedule with nowhere to write is not a backup.
          </Notice>
        ) : null}
        <Notice tone="info">
          Your papers stay encrypted in these folder backups. They open with your master password or recovery
          key, so choose a place where nobody can copy them and try to guess those.
        </Notice>
      </Stack>
    </Dialog>
  );
}
