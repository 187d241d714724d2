import type { Application } from '@korvano/platform/application.ts';
import { buildAuth } from '../../bootstrap/services/auth.ts';
import { buildBackup } from '../../bootstrap/services/backup.ts';
import { buildDocumentStore } from '../../bootstrap/services/document-store.ts';
import { openVaultDatabase } from '../../bootstrap/vault/open-database.ts';
import { type AppPaths, createAppPaths } from '../../config/app-paths.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { BackupService, RestoreOptions } from '../backup/backup-service.ts';
import { recoverInterruptedRestore } from '../backup/interrupted-restore.ts';
import { VaultService } from '../vault/vault-service.ts';

const NO_KEYRING = {
  exists: () => false,
  isAvailable: () => false,
  tryAgain: () => {},
  encrypt: () => new Uint8Array(),
  decrypt: () => '',
  forget: async () => {},
};

/** A vault in a folder as a run of the application opens it: by its password, over the record and the database there. */
export class VaultWithPassword {
  readonly paths: AppPaths;
  readonly auth: AuthService;
  readonly store: DocumentStoreService;
  readonly service: VaultService;
  readonly backups: BackupService;

  constructor(folder: string) {
    this.paths = createAppPaths({ platform: 'linux', getUserDataFolder: () => folder }, { devBuild: false });
    recoverInterruptedRestore(this.paths.dataRoot);
    const foundation = { application: { platform: 'linux' } as Application, secureStorage: NO_KEYRING };
    const { authService, installId } = buildAuth({ ...foundation, appPaths: this.paths });
    this.auth = authService;
    this.store = buildDocumentStore({
      ...foundation,
      appPaths: this.paths,
      authService,
      installId,
    }).documentStoreService;
    this.auth.onUnlocked((vaultKey) =>
      openVaultDatabase(
        {
          appPaths: this.paths,
          authService: this.auth,
          documentStoreService: this.store,
          secureStorage: NO_KEYRING,
        },
        vaultKey,
      ),
    );
    this.service = new VaultService({
      paths: this.paths,
      authService: this.auth,
      documentStoreService: this.store,
      processingQueueService: { enqueue: () => {} },
    });
    this.backups = buildBackup({
      application: { ownsUserDataFolder: false },
      secureStorage: NO_KEYRING,
      appPaths: this.paths,
      authService: this.auth,
      documentStoreService: this.store,
      installId,
      vaultService: this.service,
    }).backupService;
  }

  /** Locks the vault and puts the backup in its place, as the application does. */
  async restore(backupPath: string, choices: RestoreOptions = {}): Promise<void> {
    const staged = await this.backups.stageRestore(backupPath, choices);
    const { dbEncryptionKey } = this.backups;
    this.close();
    await this.backups.completeRestore(staged, { dbEncryptionKey });
  }

  close(): void {
    this.auth.lock();
    this.store.close();
  }
}
