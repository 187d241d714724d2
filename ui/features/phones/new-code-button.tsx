import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Button } from '../../components/button.tsx';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

interface NewCodeButtonProps {
  readonly device: PairedDevice;
  /** The next code can be shown. */
  readonly onRemoved: () => void;
}

/** For a phone whose code a second device has used. The phone keeps its papers, and is paired again by a code that nobody else has. */
export function NewCodeButton({ device, onRemoved }: NewCodeButtonProps) {
  const { showError } = useNotifier();
  const [isBusy, setBusy] = useState(false);
  const remove = () =>
    runAction({
      before: () => setBusy(true),
      action: async () => {
        await getBridge().pairing.removeDevice(device.id);
        onRemoved();
      },
      fallbackError: 'Could not remove this pairing.',
      area: 'phones',
      setError: (message) => message && showError(message),
      after: () => setBusy(false),
    });
  return (
    <Button size="sm" variant="secondary" disabled={isBusy} onClick={() => void remove()}>
      Remove and show a new code
    </Button>
  );
}
