/*
 * Gives the top bar a popup with the paired phones and the ways to add, manage or pair them again.
 * `Panel` holds two flags, one for the popup and one for the add dialog, and `addDevice` trades
 * the first for the second. `Devices` reads the list itself and calls back when a pairing has been
 * removed for a new code, which leads to the same add dialog.
 */
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { IconButton } from '../../components/icon-button.tsx';
import { PopupPanel } from '../../components/popup-panel.tsx';
import { isFeatureEnabled } from '../../config/feature-flags.ts';
import { formatDate } from '../shared/formats.ts';
import { TopBarPopup } from '../workspace/top-bar-popup.tsx';
import { AddDeviceDialog } from './add-device-dialog.tsx';
import { NewCodeButton } from './new-code-button.tsx';
import { phoneName, phoneRefusal } from './phone-status.ts';
import { usePairedDevices } from './use-paired-devices.ts';

/**
 * A refusal takes the place of the usual line, as it matters more than when the phone was last
 * here. A phone without a last connection reads just "Paired".
 */
const lineOf = (device: PairedDevice): string =>
  phoneRefusal(device) ??
  (device.last_seen_at ? `Paired · Last connected ${formatDate(device.last_seen_at)}` : 'Paired');

/** The paired phones, from every screen. */
export function DevicesPanel() {
  // The flag is tested out here so that the hooks in `Panel` do not run at all when the feature is
  // off.
  return isFeatureEnabled('mobileCompanion') ? <Panel /> : null;
}

function Panel() {
  const navigate = useNavigate();
  const [isOpen, setOpen] = useState(false);
  // The add dialog is rendered beside the popup and not inside it, so closing the popup does not
  // take the dialog down. It is mounted only while this is true, which gives each opening a fresh
  // pairing.
  const [isAdding, setAdding] = useState(false);
  // Used by the footer button and, as `onRemoved`, by the list. Both want the popup gone before
  // the code is shown.
  const addDevice = () => {
    setOpen(false);
    setAdding(true);
  };
  return (
    <>
      <TopBarPopup
        icon="devices"
        label="Open mobile devices"
        tooltip="See paired phones or add a device"
        isOpen={isOpen}
        onOpenChange={setOpen}
      >
        <PopupPanel
          title="Mobile devices"
          summary="Phones paired with this computer."
          actions={<IconButton icon="close" label="Close" size="sm" onClick={() => setOpen(false)} />}
          footer={
            <>
              <Button
                size="sm"
                variant="tinySecondary"
                onClick={() => {
                  // Changing the route does not touch `isOpen`, so without this the popup could
                  // stay open over the settings page.
                  setOpen(false);
                  void navigate('/settings?section=phones');
                }}
              >
                Manage devices
              </Button>
              <Button size="sm" onClick={addDevice}>
                Add a device
              </Button>
            </>
          }
        >
          <Devices onRemoved={addDevice} />
        </PopupPanel>
      </TopBarPopup>
      {isAdding ? <AddDeviceDialog onClose={() => setAdding(false)} /> : null}
    </>
  );
}

function Devices({ onRemoved }: { readonly onRemoved: () => void }) {
  const { state, refresh } = usePairedDevices();
  // "Checking devices…" appears only while the list is still empty, so a refresh leaves the known
  // phones in view. "No phones paired yet." needs a finished load without failure; otherwise a
  // list that could not be read would pass for an empty one. After a failure, phones already known
  // stay below the alert.
  const { devices, hasFailed, isLoading } = state;
  return (
    <div aria-live="polite">
      {isLoading && devices.length === 0 ? <p>Checking devices…</p> : null}
      {hasFailed ? (
        <p role="alert">
          Could not load devices.{' '}
          <Button size="sm" variant="ghost" onClick={() => void refresh()}>
            Retry
          </Button>
        </p>
      ) : null}
      {isLoading || hasFailed || devices.length > 0 ? null : <p>No phones paired yet.</p>}
      <ul className="deviceList">
        {devices.map((device) => (
          <li key={device.id}>
            <Icon name="smartphone" />
            <span>
              <strong>{phoneName(device)}</strong>
              <small>{lineOf(device)}</small>
              {device.second_device ? <NewCodeButton device={device} onRemoved={onRemoved} /> : null}
            </span>
          </li>
        ))}
      </ul>
    </div>
  );
}
