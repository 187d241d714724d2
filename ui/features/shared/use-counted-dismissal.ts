import { useEffect, useState } from 'react';
import { readStored, writeStored } from '../../api/device-storage.ts';

/**
 * A notice about a number of things that stays dismissed until there are more of them. Fewer of them are remembered, so
 * that the next one counts as new.
 */
export function useCountedDismissal(key: string, count: number) {
  const [dismissedCount, setDismissedCount] = useState(() => {
    const stored = readStored(key);
    return typeof stored === 'number' ? stored : 0;
  });
  const remember = (next: number) => {
    setDismissedCount(next);
    writeStored(key, next);
  };
  // 0 may also mean that nothing has been counted yet.
  const isLess = count > 0 && count < dismissedCount;
  useEffect(() => {
    if (isLess) writeStored(key, count);
  }, [isLess, key, count]);
  if (isLess) setDismissedCount(count);
  return { isDismissed: count <= dismissedCount, dismiss: () => remember(count) };
}
