/*
 * Leads a person through pairing a phone, from the code to the point where the phone syncs or its
 * vault has arrived. `usePairing` holds the course of this, and the list from `usePairedDevices`
 * supplies the phone's own record. `Body` chooses what to show in a fixed order: a code that
 * expired or could not be made, then progress, then the code itself. The footer is drawn from the
 * progress stage alone.
 */
import './phones.css';
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { StatusLine } from '../../components/status-line.tsx';
import { PairingConnectedView } from './pairing-connected-view.tsx';
import { PairingQr } from './pairing-qr.tsx';
import { usePairedDevices } from './use-paired-devices.ts';
import { type Pairing, usePairing } from './use-pairing.ts';

interface AddDeviceDialogProps {
  readonly onClose: () => void;
  /** The phone has the vault, and this computer none yet. */
  readonly bringsVault?: boolean;
}

/** Pairs a phone. It is drawn only while it is open: each opening shows a code of its own. */
export function AddDeviceDialog({ onClose, bringsVault = false }: AddDeviceDialogProps) {
  const pairing = usePairing(onClose, bringsVault);
  const { devices } = usePairedDevices().state;
  // The pairing id in the code is also the id of the paired device. Until the phone is in the
  // list, or while there is no code, nothing matches and `Body` gets null.
  const device = devices.find(({ id }) => id === pairing.state.code?.pairingId);
  const { progress, running } = pairing.state;
  const { actions } = pairing;
  // Once the vault has arrived, the footer offers Restart, and the other button reads "Later".
  // That button calls `actions.close` under each of its three names.
  const hasVault = progress?.stage === 'received';
  const isDone = progress?.stage === 'syncing';
  return (
    <Dialog
      open
      size="sm"
      title={bringsVault ? 'Bring your vault from your phone' : 'Add a device'}
      onClose={actions.close}
      footer={
        <>
          <Button variant={isDone ? 'primary' : 'secondary'} onClick={actions.close}>
            {isDone ? 'Done' : hasVault ? 'Later' : 'Cancel'}
          </Button>
          {hasVault ? (
            <Button isLoading={running === 'restart'} onClick={() => void actions.restart()}>
              Restart Korvano
            </Button>
          ) : null}
        </>
      }
    >
      <Body {...pairing} bringsVault={bringsVault} device={device ?? null} />
      <StatusLine className="error" message={pairing.state.error || null} />
    </Dialog>
  );
}

interface BodyProps extends Pairing {
  readonly bringsVault: boolean;
  /** The phone, once it has been allowed. */
  readonly device: PairedDevice | null;
}

function Body({ state, vm, actions, bringsVault, device }: BodyProps) {
  const { code, error, progress, running } = state;
  // Expiry is tested first, so it wins over progress that may still be set. An error counts here
  // only without a code; with one, the code stays and the status line below tells of the error.
  if (vm.isExpired || (!code && error))
    return (
      <div className="pairingCode">
        {vm.isExpired ? <p>This pairing code expired.</p> : null}
        <Button onClick={() => void actions.showCode()}>Show a new code</Button>
      </div>
    );
  // Any progress takes the code off the screen. Removing the pairing from here asks for a new code
  // in the same dialog.
  if (progress)
    return (
      <PairingConnectedView
        progress={progress}
        device={device}
        onRemoved={() => void actions.showCode()}
        running={running}
        bringsVault={bringsVault}
        onAllow={() => void actions.allow()}
        onDeny={() => void actions.deny()}
        onNotMine={() => void actions.disconnect()}
      />
    );
  // Until the code is there, a busy placeholder stands in for it and no time is shown.
  return (
    <div className="pairingCode">
      <p>Open Korvano on your phone and scan this code. Both must be in the same network.</p>
      {code ? <PairingQr text={code.text} /> : <span className="pairingCodePlace" aria-busy="true" />}
      <p className="pairingTime">{code ? `Valid for ${minutesOf(vm.secondsLeft)}` : 'Preparing the code…'}</p>
    </div>
  );
}

/**
 * Expects whole seconds, zero or more. 125 gives 2 minutes and a rest of 5, padded to "2:05";
 * without the padding it would read "2:5".
 */
const minutesOf = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
