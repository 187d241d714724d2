import type { AppPaths } from '../../config/app-paths.ts';
import { createAppPaths } from '../../config/app-paths.ts';
import { recoverInterruptedRestore } from '../../services/backup/interrupted-restore.ts';
import type { Foundation } from '../foundation.ts';

/** Before any service opens a file of the vault. When the vault cannot be put back, nothing else may start. */
export function repairInterruptedRestore({
  application,
  appPaths,
}: Pick<Foundation, 'application'> & { appPaths: AppPaths }): void {
  if (!recoverInterruptedRestore(appPaths.dataRoot).recovered) return;
  console.warn('[backup] a restore was interrupted; the vault from before it is back.');
  createAppPaths(application);
}
