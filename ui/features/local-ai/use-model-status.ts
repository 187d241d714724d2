import type { ModelStatus } from '@korvano/shared/bridge/models.ts';
import { useCallback, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';

/** What is known of the models; null until somebody has asked. */
export function useModelStatus() {
  const [modelStatus, setModelStatus] = useState<ModelStatus | null>(null);
  const loadModelStatus = useCallback(async () => {
    const status = await getBridge().models.getStatus();
    setModelStatus(status);
    return status;
  }, []);
  return { modelStatus, loadModelStatus };
}
