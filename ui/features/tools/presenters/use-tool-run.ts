import type { ToolResult, ToolRunRequest } from '@korvano/shared/bridge/document-ops.ts';
import { useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { codeOf, toUserMessage } from '../../shared/user-message.ts';

/** Runs a tool; a person can stop it. What was chosen stays as it is, whatever becomes of the run. */
export function useToolRun() {
  const [isRunning, setRunning] = useState(false);
  const [result, setResult] = useState<ToolResult | null>(null);
  const [error, setError] = useState('');
  const last = useRef(0);

  return {
    isRunning,
    result,
    error,
    run: async (request: ToolRunRequest): Promise<ToolResult | null> => {
      const turn = ++last.current;
      setRunning(true);
      setError('');
      try {
        const made = await getBridge().documentOps.run(request);
        if (turn !== last.current) return null;
        setResult(made);
        return made;
      } catch (failure) {
        const isStopped = codeOf(failure) === 'document_ops_cancelled';
        if (turn === last.current && !isStopped)
          setError(toUserMessage(failure, 'This did not work. Nothing was changed.'));
        return null;
      } finally {
        if (turn === last.current) setRunning(false);
      }
    },
    stop: () => {
      last.current++;
      setRunning(false);
      void getBridge()
        .documentOps.cancel()
        .catch(() => {});
    },
    forget: () => {
      setResult(null);
      setError('');
    },
  };
}
