import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { useSession } from '../session/session-context.ts';

/** A new page is there much earlier. */
const PATIENCE_MS = 10_000;

/**
 * Whether this page is about to be replaced: one that has shown an open vault may still hold it in memory, so the lock
 * screen belongs to a new one. Until then nothing is to be shown into which somebody could type.
 */
export function usePageRenewal(): boolean {
  const { hasShownVault, isUnlocked } = useSession().vm;
  const [isStaying, setStaying] = useState(false);
  const isLeaving = hasShownVault && !isUnlocked && !isStaying;
  useEffect(() => {
    if (!isLeaving) return;
    const stay = () => setStaying(true);
    const timer = setTimeout(stay, PATIENCE_MS);
    getBridge()
      .auth.leavePage()
      .then((isReplaced) => {
        if (!isReplaced) stay();
      }, stay);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return isLeaving;
}
