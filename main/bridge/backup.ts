import type { BackupApi } from '@korvano/shared/bridge/backup.ts';
import { defineNamespace, event, request, sealed } from './define-namespace.ts';

export const backup = defineNamespace<BackupApi>()({
  pickDestination: request('backup:pick-destination'),
  pickSource: request('backup:pick-source', ['sourceType', 'archive']),
  listVaultBackups: request('backup:list-vault-backups', 'sourcePath'),
  inspectSource: sealed(request('backup:inspect-source', 'sourcePath', ['options', {}])),
  getHealth: request('backup:get-health'),
  create: request('backup:create', 'destinationDir'),
  createArchive: sealed(request('backup:create-archive', 'destinationDir', ['options', {}])),
  verify: sealed(request('backup:verify', 'backupPath', ['options', {}])),
  restore: sealed(request('backup:restore', 'backupPath', ['options', {}])),
  listSafetySnapshots: request('backup:list-safety-snapshots'),
  restoreSafetySnapshot: request('backup:restore-safety-snapshot'),
  listFormerVaults: request('backup:list-former-vaults'),
  removeFormerVaults: request('backup:remove-former-vaults', 'names'),
  onProgress: event('backup:progress'),
});
