import type { CatalogueRepair } from '@korvano/shared/bridge/library.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

export type CatalogueRepairs = ReturnType<typeof useCatalogueRepairs>;

/** What of the folders and collections has to change before every device can keep them. */
export function useCatalogueRepairs(onRepaired: () => unknown) {
  const [repairs, setRepairs] = useState<readonly CatalogueRepair[]>([]);
  const [isRepairing, setRepairing] = useState(false);
  const [error, setError] = useState('');
  useEffect(() => {
    getBridge()
      .vault.listCatalogueRepairs()
      .then(setRepairs, () => {});
  }, []);

  const repair = async () => {
    setRepairing(true);
    setError('');
    try {
      await getBridge().vault.repairForCatalogue();
      setRepairs([]);
      await onRepaired();
    } catch (reason) {
      setError((reason as Error).message);
    } finally {
      setRepairing(false);
    }
  };
  return { repairs, isRepairing, error, repair };
}
