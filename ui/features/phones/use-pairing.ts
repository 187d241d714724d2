/*
 * Holds the state of one pairing: the shown code, the phone's progress, the running action and its
 * error. Mounting asks for a code; its pairingId then starts the clock and the subscription, whose
 * events mergePairingProgress folds into the progress. Denying, closing and disconnecting end in
 * onDone, while allowing leaves the pairing open to be followed.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { runAction } from '../shared/run-action.ts';
import { loadPairingCode, type ShownCode } from './pairing-code.ts';
import { mergePairingProgress, type PairingProgress } from './pairing-progress.ts';

const TICK_MS = 1000;

type Running = 'code' | 'allow' | 'deny' | 'disconnect' | 'restart' | null;

/** Follows one phone from the shown code to its first sync. */
export function usePairing(onDone: () => void, bringsVault: boolean) {
  const [code, setCode] = useState<ShownCode | null>(null);
  const [progress, setProgress] = useState<PairingProgress | null>(null);
  const [running, setRunning] = useState<Running>(null);
  const [error, setError] = useState('');
  const [now, setNow] = useState(Date.now);

  // The returned true lets deny and disconnect tell success from failure, whatever the bridge call
  // resolves to.
  const run = useCallback(
    (what: Running, fallbackError: string, action: () => Promise<unknown>) =>
      runAction({
        before: () => setRunning(what),
        action: async () => {
          await action();
          return true;
        },
        fallbackError,
        area: 'phones',
        setError,
        after: () => setRunning(null),
      }),
    [],
  );

  const showCode = useCallback(
    () =>
      run('code', 'Could not generate a pairing code.', async () => {
        // Cleared before loading, so a failed load leaves no old code on show. Without a pairingId
        // the old clock and subscription end too.
        setCode(null);
        setProgress(null);
        setCode(await loadPairingCode(bringsVault));
        // The clock stands still while there is no code. Without this the first countdown would
        // start from an old time and show too many seconds.
        setNow(Date.now());
      }),
    [run, bringsVault],
  );

  // Once for each opening, also where React runs effects twice: each code asks for a proof and leaves an invitation.
  const isAsked = useRef(false);
  useEffect(() => {
    if (isAsked.current) return;
    isAsked.current = true;
    void showCode();
  }, [showCode]);

  const pairingId = code?.pairingId;
  useEffect(() => {
    if (!pairingId) return;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    const unsubscribe = getBridge().mobileSync.onDataChanged((change) => {
      // Events of other pairings come through the same channel and must not move this one.
      if (change.kind === 'pairing-progress' && change.pairingId === pairingId)
        setProgress((current) => mergePairingProgress(current, change));
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [pairingId]);

  // Rounded up, so 400 ms still show as 1 and 0 means that the time is over.
  const secondsLeft = code ? Math.max(0, Math.ceil((code.expiresAt - now) / 1000)) : 0;
  // A phone that has begun to sync needs the code no more.
  const isExpired = code !== null && secondsLeft === 0 && (progress?.stage ?? 'connected') === 'connected';
  const id = pairingId ?? '';
  return {
    state: { code, progress, running, error },
    vm: { secondsLeft, isExpired },
    actions: {
      showCode,
      allow: () => run('allow', 'Could not allow this phone.', () => getBridge().pairing.approve(id)),
      deny: async () => {
        const isDenied = await run('deny', 'Could not refuse this phone.', () =>
          getBridge().pairing.deny(id),
        );
        // After a failure the dialog stays, so the error can be read and the step tried again.
        if (isDenied) onDone();
      },
      /** Nothing waits for a phone any more; what has arrived stays. */
      close: () => {
        // Closing doesn't wait for the transfer to stop, and drops a failure to stop it, so onDone
        // runs either way.
        if (bringsVault)
          getBridge()
            .setup.stopPhoneTransfer()
            .catch(() => {});
        onDone();
      },
      restart: () =>
        run('restart', 'Could not restart Korvano. Quit it and open it again.', () =>
          getBridge().setup.restartToOpenVault(),
        ),
      /** A stranger's phone: it is to keep nothing. */
      disconnect: async () => {
        const isGone = await run('disconnect', 'Could not disconnect this phone.', () =>
          getBridge().pairing.revokeDevice(id),
        );
        if (isGone) onDone();
      },
    },
  };
}

export type Pairing = ReturnType<typeof usePairing>;
