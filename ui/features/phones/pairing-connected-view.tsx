/*
 * Shows what happens after a phone has scanned the code, and asks for permission first. It keeps
 * no state: `stage` and `approved` pick the text and buttons, `running` shows which action is
 * under way, and `device` adds what the paired record knows, such as a refusal or a second device.
 * Each decision goes back to the parent through a callback.
 */
import { STAYS_BEHIND } from '@korvano/shared/adoption/adoption-protocol.ts';
import { ONBOARDING } from '@korvano/shared/auth/key-change-messages.ts';
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { NewCodeButton } from './new-code-button.tsx';
import type { PairingProgress } from './pairing-progress.ts';
import { phoneRefusal } from './phone-status.ts';

interface PairingConnectedViewProps {
  readonly progress: PairingProgress;
  /** Null before it has been allowed. */
  readonly device: PairedDevice | null;
  /**
   * Names the action under way, such as `allow`, `deny` or `disconnect`; null when idle.
   */
  readonly running: string | null;
  /** The phone brings its vault: nothing of this computer is at stake, and Cancel ends it. */
  readonly bringsVault: boolean;
  readonly onAllow: () => void;
  readonly onDeny: () => void;
  /**
   * Offered only after approval, as the way back for a phone that was allowed by mistake. Before
   * approval, `onDeny` does that job.
   */
  readonly onNotMine: () => void;
  /** The pairing is gone, and the next code can be shown. */
  readonly onRemoved: () => void;
}

/** A phone has scanned the code. Nothing moves before the person has allowed it. */
export function PairingConnectedView({
  progress,
  device,
  running,
  bringsVault,
  onAllow,
  onDeny,
  onNotMine,
  onRemoved,
}: PairingConnectedViewProps) {
  const { approved, deviceName, percent, replaced, stage } = progress;
  // Any running action disables the decision buttons, so Allow and Don't allow cannot both be
  // sent. Only the button whose action runs changes its wording.
  const isBusy = running !== null;
  // Null without a device, and then the usual text for the stage is shown. A refusal replaces that
  // text, and while syncing it also hides the advice on several devices, which would not fit a
  // phone that is turned away.
  const refusal = device && phoneRefusal(device);
  // The blocks are tested one by one, and several can show together. At `connected` without
  // approval there is only the question. After approval comes "Continue on your phone." with the
  // disconnect button, unless the phone brings its vault. If a second device has used the code,
  // `NewCodeButton` takes the place of that button. While receiving, an unknown percentage counts
  // as 0.
  return (
    <div className="pairingConnected" role="status">
      <p className="pairingConnectedTitle">
        <Icon name="check_circle" />
        <strong>{deviceName ? `Phone connected — ${deviceName}` : 'Phone connected'}</strong>
      </p>
      {stage === 'connected' && !approved ? (
        <>
          <p>
            Allow {deviceName ? <strong>{deviceName}</strong> : 'this phone'} to connect to this computer?
            Allow it only if it is your phone, in your hand now.
          </p>
          <div className="pairingDecision">
            <Button variant="secondary" disabled={isBusy} onClick={onDeny}>
              {running === 'deny' ? 'Refusing…' : "Don't allow"}
            </Button>
            <Button disabled={isBusy} onClick={onAllow}>
              {running === 'allow' ? 'Allowing…' : 'Allow'}
            </Button>
          </div>
        </>
      ) : null}
      {stage === 'connected' && approved ? <p>{refusal ?? 'Continue on your phone.'}</p> : null}
      {stage === 'syncing' ? <p>{refusal ?? 'Connected — your phone is syncing.'}</p> : null}
      {stage === 'syncing' && !refusal ? (
        <section>
          <h3>{ONBOARDING.MULTI_DEVICE.title}</h3>
          <p>{ONBOARDING.MULTI_DEVICE.body}</p>
        </section>
      ) : null}
      {device?.second_device ? <NewCodeButton device={device} onRemoved={onRemoved} /> : null}
      {approved &&
      !device?.second_device &&
      !bringsVault &&
      (stage === 'connected' || stage === 'syncing') ? (
        <Button variant="ghost" size="sm" disabled={isBusy} onClick={onNotMine}>
          {running === 'disconnect' ? 'Disconnecting…' : 'Not your phone? Disconnect it'}
        </Button>
      ) : null}
      {stage === 'received' ? (
        <p>
          Your phone's vault has arrived. Restart Korvano to open it with the password that you use on your
          phone.
          {replaced ? ' The vault of this computer is kept, in case you need it back.' : ''} {STAYS_BEHIND}
        </p>
      ) : null}
      {stage === 'receiving' ? (
        <ProgressBar label={`Receiving your phone's vault… ${percent ?? 0}%`} value={percent ?? 0} />
      ) : null}
    </div>
  );
}
