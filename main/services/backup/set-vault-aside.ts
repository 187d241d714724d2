import { renameWithRetry } from '../../config/rename-with-retry.ts';
import { newOperationId, siblingPath } from './root-siblings.ts';
import { preserveMachineLocalConfig } from './swap-root.ts';

/** Makes room for a new vault. The old one stays beside it until the person removes it, and gives its new path. */
export function setVaultAside(root: string): string {
  const aside = siblingPath(root, 'aside', newOperationId());
  renameWithRetry(root, aside);
  preserveMachineLocalConfig(aside, root);
  return aside;
}
