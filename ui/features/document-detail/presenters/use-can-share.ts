import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/** Whether this computer has a way of its own to hand files to other programs. */
export function useCanShare(): boolean {
  const [canShare, setCanShare] = useState(false);
  useEffect(() => {
    let isShown = true;
    getBridge()
      .documentOps.getCatalog()
      .then(
        (catalog) => isShown && setCanShare(catalog.canShare),
        () => {},
      );
    return () => {
      isShown = false;
    };
  }, []);
  return canShare;
}
