import { existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { BackupService } from '../backup/backup-service.ts';
import { recoverInterruptedRestore } from '../backup/interrupted-restore.ts';
import { DATABASE_KEY, VaultOnDisk } from './vault-on-disk.ts';

/** A vault on the disk with its backups, as a run of the application has them. */
export class BackedUpVault extends VaultOnDisk {
  /** Null as while the vault is locked. */
  databaseKey: Uint8Array | null = DATABASE_KEY;
  readonly backups = new BackupService(this.paths, {
    installId: 'this-installation',
    getDbEncryptionKey: () => this.databaseKey,
    getProofKey: () => this.databaseKey,
    holdDatabaseFile: () => this.store.file.hold(),
    mendBodies: (backupPath, relativePaths) => this.service.mendBodies(backupPath, relativePaths),
  });

  /** What the start does first. */
  static start(folder: string): BackedUpVault {
    recoverInterruptedRestore(join(folder, 'korvano'));
    return new BackedUpVault(folder);
  }

  constructor(folder: string) {
    super(folder);
    // Nobody types a password here.
    if (!existsSync(this.paths.authFile)) writeFileSync(this.paths.authFile, '{"version":1}');
  }

  async add(...names: string[]): Promise<void> {
    const files = names.map((name) => join(this.paths.rootDir, '..', `${name}.txt`));
    for (const file of files) writeFileSync(file, file);
    const { imported } = await this.service.importService.importFiles(files);
    if (imported.length !== names.length) throw new Error('Not everything was imported.');
  }

  /** The names of all documents, each of which opens. */
  async documents(): Promise<string[]> {
    const names: string[] = [];
    for (const { id, originalName } of this.store.listDocuments())
      if ((await this.read(id)).includes(originalName)) names.push(originalName.replace('.txt', ''));
    return names.sort();
  }
}
