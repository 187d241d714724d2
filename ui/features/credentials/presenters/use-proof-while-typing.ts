import { useEffect, useRef } from 'react';
import { getSilentBridge } from '../../../api/bridge.ts';

/** Well within the time that a proof of the password lasts by itself. */
const BETWEEN_MS = 20_000;

/** Whoever goes on typing an item is still there: their proof of the password lives on, and saving asks for none. */
export function useProofWhileTyping(typed: unknown): void {
  const last = useRef(0);
  useEffect(() => {
    if (!typed || Date.now() - last.current < BETWEEN_MS) return;
    last.current = Date.now();
    getSilentBridge()
      .stepUp.keepAlive('secret')
      .catch(() => {});
  }, [typed]);
}
