/*
 * Lists the paired phones with a status line each, and opens the dialogs that add or disconnect
 * one. The list comes from usePairedDevices; the clock kept here turns a last-seen time into
 * connected or not reachable. Each dialog is mounted only while its state is set, so it starts
 * afresh at every opening. Adding depends on the mobileCompanion flag, but a listed phone can be
 * disconnected without it.
 */
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { useEffect, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { isFeatureEnabled } from '../../config/feature-flags.ts';
import { SettingsPanel } from '../settings/settings-panel.tsx';
import { AddDeviceDialog } from './add-device-dialog.tsx';
import { CatalogueElsewhereRow } from './catalogue-elsewhere-row.tsx';
import { DisconnectDialog } from './disconnect-dialog.tsx';
import { NewCodeButton } from './new-code-button.tsx';
import { phoneName, phoneStatusLine } from './phone-status.ts';
import { usePairedDevices } from './use-paired-devices.ts';

/** A phone that stops calling turns into one that can't be reached without any event. */
const STATUS_TICK_MS = 15_000;

/** The phones, how each stands with this computer, and how one is let go. */
export function PhonesSettings() {
  const { state, refresh } = usePairedDevices();
  // Handed to phoneStatusLine, so every tick reckons the lines anew. A silent phone may thus show
  // as connected for up to about 15 seconds beyond its two minutes.
  const [now, setNow] = useState(Date.now);
  const [isAdding, setAdding] = useState(false);
  // Holds the device instead of a flag, since the dialog has to know which phone it is about.
  const [leaving, setLeaving] = useState<PairedDevice | null>(null);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), STATUS_TICK_MS);
    return () => clearInterval(timer);
  }, []);

  // After a failed refresh the former devices stay, so the error row can stand below a filled
  // list. An empty list alone doesn't prove that no phone is paired: loading and failure have to
  // be ruled out first.
  const { devices, hasFailed, isLoading } = state;
  return (
    <SettingsPanel id="settings.phones" title="Mobile devices">
      {isFeatureEnabled('mobileCompanion') ? <CatalogueElsewhereRow /> : null}
      {devices.map((device) => (
        <SettingsRow key={device.id}>
          <SettingsRowMain
            icon="smartphone"
            title={phoneName(device)}
            detail={phoneStatusLine(device, now)}
          />
          {device.second_device ? <NewCodeButton device={device} onRemoved={() => setAdding(true)} /> : null}
          <Button
            size="sm"
            variant="secondary"
            aria-label={`Disconnect ${phoneName(device)}`}
            onClick={() => setLeaving(device)}
          >
            Disconnect
          </Button>
        </SettingsRow>
      ))}
      {hasFailed ? (
        <SettingsRow>
          <SettingsRowMain icon="error" title="Could not load the paired phones" tone="warning" />
          <Button size="sm" variant="secondary" onClick={() => void refresh()}>
            Retry
          </Button>
        </SettingsRow>
      ) : null}
      {isFeatureEnabled('mobileCompanion') ? (
        <SettingsRow>
          <SettingsRowMain
            icon="add_to_home_screen"
            title={
              devices.length === 0 && !isLoading && !hasFailed ? 'No phones paired yet' : 'Another phone'
            }
            detail="Your papers travel only between your phone and this computer, sealed, over your own network."
          />
          <Button size="sm" onClick={() => setAdding(true)}>
            Add a device
          </Button>
        </SettingsRow>
      ) : null}
      {isAdding ? <AddDeviceDialog onClose={() => setAdding(false)} /> : null}
      {leaving ? <DisconnectDialog device={leaving} onClose={() => setLeaving(null)} /> : null}
    </SettingsPanel>
  );
}
