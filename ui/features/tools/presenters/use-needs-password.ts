import type { ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/** Whether a file opens with a password only. False until it has been looked at. */
export function useNeedsPassword(input: ToolInput | null): boolean {
  const key = input && JSON.stringify(input);
  const [protectedKey, setProtectedKey] = useState<string | null>(null);
  useEffect(() => {
    if (!key) return;
    let isShown = true;
    getBridge()
      .documentOps.inspectInput({ input: JSON.parse(key) as ToolInput })
      .then(
        ({ needsPassword }) => isShown && needsPassword && setProtectedKey(key),
        () => {},
      );
    return () => {
      isShown = false;
    };
  }, [key]);
  return key !== null && protectedKey === key;
}
