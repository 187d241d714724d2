/*
 * Loads the device list on mounting and again at each devices event, and polls while a phone waits
 * for the keychain. A failure sets hasFailed and keeps the former list; the next good answer
 * clears it.
 */
import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';

const KEYCHAIN_TICK_MS = 10_000;

/** The phones that are paired with this computer, kept current while somebody looks at them. */
export function usePairedDevices() {
  const [devices, setDevices] = useState<readonly PairedDevice[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  const refresh = useCallback(
    () =>
      getBridge()
        .pairing.listDevices()
        .then(
          (answer) => {
            // A pairing without an activation time isn't listed yet.
            setDevices(answer.devices.filter(({ activated_at }) => activated_at !== null));
            setFailed(false);
          },
          () => setFailed(true),
        )
        .finally(() => setLoading(false)),
    [],
  );

  useEffect(() => {
    void refresh();
    return getBridge().mobileSync.onDataChanged(({ kind }) => {
      if (kind === 'devices') void refresh();
    });
  }, [refresh]);

  // A boolean, so a new list with the same answer doesn't restart the timer, and it stops once no
  // phone waits.
  const isWaiting = devices.some(({ waits_for_keyring }) => waits_for_keyring);
  useEffect(() => {
    // Nobody tells when the keychain is unlocked.
    const timer = isWaiting ? setInterval(() => void refresh(), KEYCHAIN_TICK_MS) : undefined;
    return () => clearInterval(timer);
  }, [isWaiting, refresh]);

  return { state: { devices, isLoading, hasFailed }, refresh };
}
