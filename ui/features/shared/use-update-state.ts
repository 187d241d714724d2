import type { AutoUpdateState } from '@korvano/shared/bridge/updates.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';

/** How far an update is; null until it is known. */
export function useUpdateState(): AutoUpdateState | null {
  const [state, setState] = useState<AutoUpdateState | null>(null);
  useEffect(() => {
    const { app } = getBridge();
    const stopListening = app.onUpdateState(setState);
    // What was told meanwhile is newer than this answer.
    app.getUpdateState().then(
      (answer) => setState((told) => told ?? answer),
      () => {},
    );
    return stopListening;
  }, []);
  return state;
}
