/*
 * Asks whether a phone's papers are to be erased or kept, and then disconnects it. Confirm revokes
 * the device and the second button removes it; both go through `end`, which handles the busy
 * state, errors and closing for either. The alert address is read on mount and decides only
 * whether its removal is offered too.
 */
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Checkbox } from '../../components/checkbox.tsx';
import { DestructiveConfirmDialog } from '../settings/destructive-confirm-dialog.tsx';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';
import { phoneName } from './phone-status.ts';

interface DisconnectDialogProps {
  readonly device: PairedDevice;
  readonly onClose: () => void;
}

/** Lets a phone go. What it may have set for all devices can go with it. */
export function DisconnectDialog({ device, onClose }: DisconnectDialogProps) {
  const { showError } = useNotifier();
  const [isBusy, setBusy] = useState(false);
  // Null stands for not read yet, could not be read, and none set. In each case the checkbox is
  // left out, so the address cannot be marked for removal.
  const [alertAddress, setAlertAddress] = useState<string | null>(null);
  const [isAddressLeaving, setAddressLeaving] = useState(false);
  const { emailAlerts, pairing } = getBridge();
  useEffect(() => {
    getBridge()
      .emailAlerts.getStatus()
      .then(
        (status) => setAlertAddress(status?.email ?? null),
        () => {},
      );
  }, []);

  // Takes the bridge call as a function, so that it starts inside `runAction`, after the busy flag
  // is set and where a failure is caught.
  const end = async (action: () => Promise<unknown>) => {
    const isEnded = await runAction({
      before: () => setBusy(true),
      action: async () => {
        await action();
        // Comes after the phone has been let go: if that call fails, the address is left alone. It
        // also matters because a phone that is still paired could set the address again.
        if (isAddressLeaving) await emailAlerts.forget();
        return true;
      },
      fallbackError: 'Could not disconnect this phone.',
      area: 'phones',
      setError: (message) => message && showError(message),
      after: () => setBusy(false),
    });
    // The action returns true only after its last step, so a failure leaves the dialog open for
    // another try.
    if (isEnded) onClose();
  };

  return (
    <DestructiveConfirmDialog
      title={`Disconnect ${phoneName(device)}?`}
      body={
        'Is the phone lost or no longer yours? Then have its copy of your papers erased. That happens as soon as it reaches this computer again.\n\nIf you keep the phone, its papers can stay on it; it only stops syncing.'
      }
      confirmLabel="Disconnect and erase"
      secondaryLabel="Keep its papers"
      busy={isBusy}
      onCancel={onClose}
      onConfirm={() => void end(() => pairing.revokeDevice(device.id))}
      onSecondary={() => void end(() => pairing.removeDevice(device.id))}
    >
      {alertAddress ? (
        <>
          <p>Email alerts go to {alertAddress}. Any paired phone can set that address.</p>
          <Checkbox
            checked={isAddressLeaving}
            onChange={setAddressLeaving}
            label="Also remove this address"
          />
        </>
      ) : null}
    </DestructiveConfirmDialog>
  );
}
