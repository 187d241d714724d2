import { useCallback, useRef, useState } from 'react';
import { runAction } from '../../shared/run-action.ts';
import { useLatest } from '../../shared/use-latest.ts';

/**
 * What the main process answered last; null until then. An answer that a newer one has overtaken is dropped, and what is
 * shown stays when it can't be renewed. `load` never fails: what went wrong stands in `error`.
 */
export function useLoaded<Value>(read: () => Promise<Value>, fallbackError: string) {
  const [value, setValue] = useState<Value | null>(null);
  const [error, setError] = useState('');
  const lastLoad = useRef(0);
  const latest = useLatest({ read, fallbackError });
  const load = useCallback(async () => {
    const number = ++lastLoad.current;
    const isNewest = () => number === lastLoad.current;
    await runAction({
      action: async () => {
        const answer = await latest.current.read();
        if (isNewest()) setValue(answer);
      },
      fallbackError: latest.current.fallbackError,
      setError: (message) => {
        if (isNewest()) setError(message);
      },
    });
  }, [latest]);
  return { value, error, load, isLoading: value === null && error === '' };
}
