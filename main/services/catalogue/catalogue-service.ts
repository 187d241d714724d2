import type { CatalogueRepair } from '@korvano/shared/bridge/library.ts';
import { diskToBeFree } from '../../background/busy-disk.ts';
import { inBackground } from '../../background/window-first.ts';
import { RowsInTurn, WorkInTurns } from '../../background/work-in-turns.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { type CatalogContext, readCatalogMeta } from '../../store/catalog/catalog-context.ts';
import { createDesktopCatalogCrypto } from '../../store/catalog/catalog-crypto.ts';
import { CatalogDeliveryService } from '../../store/catalog/catalog-delivery-service.ts';
import {
  type CatalogDesktopWriter,
  createCatalogDesktopWriter,
} from '../../store/catalog/catalog-desktop-writer.ts';
import {
  beginInstall,
  bringInMissed,
  finishInstall,
  isCatalogueInstalled,
  removeMissedHistory,
} from '../../store/catalog/catalog-install.ts';
import { continueReset, countHistory, countLiving, isResetDue } from '../../store/catalog/catalog-reset.ts';
import { CatalogWriteService } from '../../store/catalog/catalog-write-service.ts';
import { listCatalogueRepairs, mendVault } from '../../store/catalog/mend-vault.ts';
import {
  countDocuments,
  countMissedDocuments,
  hasMissedChanges,
  noteMissedChanges,
  stopNotingChanges,
} from '../../store/catalog/missed-changes.ts';
import type { DeviceClock } from '../../store/device-clock.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { neighbouringId } from '../../store/neighbouring-id.ts';
import { vaultIdFor } from '../../store/vault-identity.ts';
import type { AuthService } from '../auth/auth-service.ts';
import { clearResetFence, readResetFence, writeResetFence } from './reset-fence.ts';
import { snapshotInThread } from './snapshot-in-thread.ts';

/** What phones reach of an attached catalogue. */
export interface CatalogueForPhones {
  readonly writeService: CatalogWriteService;
  readonly deliveryService: CatalogDeliveryService;
}

export interface CatalogueOptions {
  readonly appPaths: Pick<AppPaths, 'dataRoot'>;
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'onLock'>;
  readonly documentStoreService: DocumentStoreService;
  readonly deviceClock: DeviceClock;
  readonly installId: string;
  /** Resolves when the window has drawn the open vault. */
  readonly untilFirstScreen: () => Promise<void>;
}

/** So many documents are taken in while the person waits for the vault to open. */
const TAKEN_IN_AT_ONCE = 200;

/** Of a history that has to begin anew, so many rows are removed meanwhile. */
const REMOVED_AT_ONCE = 2_000;

/** Whether another computer decides about the vault's folders, collections and where papers are. */
function isLedElsewhere({
  db,
  authorityDeviceId,
}: Pick<CatalogContext, 'db' | 'authorityDeviceId'>): boolean {
  return isCatalogueInstalled(db) && readCatalogMeta(db)?.authorityDeviceId !== authorityDeviceId;
}

/**
 * Gives the open vault its catalogue, which from then on decides about folders, collections and where papers are. Until it
 * is there, and whenever it cannot be, the vault's own tables are written as before, and the catalogue takes that in later.
 */
export class CatalogueService {
  readonly #options: CatalogueOptions;
  readonly #readSnapshot: ReturnType<typeof snapshotInThread>;
  #writer: CatalogDesktopWriter | null = null;
  #forPhones: CatalogueForPhones | null = null;
  /** Changes with every attempt, so that what goes on in turns knows when it is no longer wanted. */
  #attempt = Symbol('detached');
  /** The attempt that goes on in turns. */
  #attemptInTurns: symbol | null = null;

  constructor(options: CatalogueOptions) {
    this.#options = options;
    this.#readSnapshot = snapshotInThread(options);
    options.authService.onLock(() => this.detachCatalogue());
    options.documentStoreService.onDatabaseClosing(() => this.#stop());
  }

  /**
   * To be called at each unlock and for each new connection to the open vault, before anybody writes into it. Never throws.
   * A large vault that has no catalogue yet gets it while the person works.
   */
  attachCatalogue(vaultKey: Uint8Array): void {
    const { appPaths, documentStoreService: store, installId } = this.#options;
    this.#orDetach(() => {
      this.detachCatalogue();
      if (!store.isDatabaseReady()) return;
      const { db } = store;
      const context: CatalogContext = {
        db,
        catalogCrypto: createDesktopCatalogCrypto(vaultKey, vaultIdFor(db)),
        authorityDeviceId: installId,
        newUuid: neighbouringId,
        now: Date.now,
      };
      const isAboutAll = !isCatalogueInstalled(db) || isResetDue(db, readResetFence(appPaths));
      const waiting = isAboutAll ? countDocuments(db) : countMissedDocuments(db);
      const isOutdated = isCatalogueInstalled(db) && (isAboutAll || hasMissedChanges(db));
      if (waiting > TAKEN_IN_AT_ONCE || (isOutdated && countHistory(db) > REMOVED_AT_ONCE)) {
        const attempt = this.#attempt;
        this.#attemptInTurns = attempt;
        void this.#attachInTurns(context).finally(() => {
          if (this.#attemptInTurns === attempt) this.#attemptInTurns = null;
        });
        return;
      }
      while (this.#continueReset(context, TAKEN_IN_AT_ONCE));
      if (this.#begin(context)) this.#finish(context);
    });
  }

  /** Null while no catalogue is attached. Ask at every use. */
  get forPhones(): CatalogueForPhones | null {
    return this.#forPhones;
  }

  /** Whether a large vault is about to get its catalogue, while the person works. */
  get isBeingTakenIn(): boolean {
    return this.#attemptInTurns === this.#attempt;
  }

  /** What a person has to agree to before the vault can have its catalogue. */
  listRepairs(): readonly CatalogueRepair[] {
    const { db } = this.#options.documentStoreService;
    return isCatalogueInstalled(db) ? [] : listCatalogueRepairs(db);
  }

  repairAndAttach(): void {
    const { authService, documentStoreService } = this.#options;
    const vaultKey = authService.getVaultKeyOrThrow();
    mendVault(documentStoreService.db);
    this.attachCatalogue(vaultKey);
  }

  /** Whether another computer decides about folders and collections, as in a vault that a phone has brought here. */
  isKeptElsewhere(): boolean {
    const { appPaths, documentStoreService: store, installId } = this.#options;
    if (!store.isDatabaseReady() || !isCatalogueInstalled(store.db)) return false;
    // A history that is about to begin anew begins here.
    if (this.isBeingTakenIn && readResetFence(appPaths)) return false;
    return readCatalogMeta(store.db)?.authorityDeviceId !== installId;
  }

  /**
   * From now on this computer decides, and phones begin its history anew. Ended halfway, the next unlock goes on. When it
   * fails, no catalogue is attached afterwards and none is being taken in.
   */
  takeOver(): void {
    const { appPaths, authService, installId } = this.#options;
    const vaultKey = authService.getVaultKeyOrThrow();
    writeResetFence(appPaths, { cause: 'authority_replace', authorityDeviceId: installId });
    this.attachCatalogue(vaultKey);
  }

  detachCatalogue(): void {
    const { documentStoreService: store } = this.#options;
    this.#stop();
    if (store.isDatabaseReady()) noteMissedChanges(store.db);
  }

  #stop(): void {
    const { documentStoreService: store } = this.#options;
    this.#attempt = Symbol('attempt');
    this.#writer?.close();
    this.#writer = null;
    this.#forPhones?.deliveryService.end();
    this.#forPhones = null;
    if (store.isDatabaseReady()) store.setCatalogFolderWriter(null);
  }

  /** False when the vault has to do without its catalogue for now. */
  #begin(context: CatalogContext): boolean {
    const { db } = context;
    if (isLedElsewhere(context)) {
      console.warn(
        '[catalog] This desktop is not the catalogue authority for this vault; catalogue services stay detached.',
      );
      return false;
    }
    let state = beginInstall(context);
    if (state.status === 'blocked' && listCatalogueRepairs(db).length === 0) {
      // Only what nobody would see stands in the way.
      mendVault(db);
      state = beginInstall(context);
    }
    if (state.status !== 'blocked') return true;
    const { length } = state.report.blocking;
    console.warn(`[catalog] Catalogue sync is waiting for a vault repair: ${length} problem(s).`);
    return false;
  }

  /** One step of a history reset that is due. Says whether more may follow. */
  #continueReset(context: CatalogContext, documents: number): boolean {
    const { appPaths } = this.#options;
    const { db } = context;
    if (!isCatalogueInstalled(db)) return false;
    const fence = readResetFence(appPaths);
    // What another computer left half done is completed when this one takes over.
    if (!fence && isLedElsewhere(context)) return false;
    if (isResetDue(db, fence)) {
      continueReset(context, fence, documents);
      if (isResetDue(db, fence)) return true;
      console.info(`[catalog] History reset: ${countLiving(db)} lifetime(s) reminted into a new generation.`);
    }
    if (fence) clearResetFence(appPaths);
    return false;
  }

  async #attachInTurns(context: CatalogContext): Promise<void> {
    const attempt = this.#attempt;
    const isWanted = () => this.#attempt === attempt;
    await this.#options.untilFirstScreen();
    await inBackground(async () => {
      const turns = new WorkInTurns();
      const rows = new RowsInTurn();
      /** Turn by turn until the step says that no more follows. False when it failed or nobody wants it any more. */
      const repeat = async (step: (count: number) => boolean) => {
        let isMore: boolean | undefined = true;
        while (isMore) {
          await diskToBeFree();
          await turns.pause();
          if (!isWanted()) return false;
          isMore = this.#orDetach(() => rows.read(step));
        }
        return isMore === false;
      };
      if (!(await repeat((count) => this.#continueReset(context, count)))) return;
      if (!isLedElsewhere(context) && !(await repeat((count) => removeMissedHistory(context, count)))) return;
      await turns.pause();
      if (!isWanted()) return;
      if (!this.#orDetach(() => this.#begin(context))) return;
      if (!(await repeat((count) => bringInMissed(context, count)))) return;
      this.#orDetach(() => this.#finish(context));
    });
  }

  /** Runs the work; when that fails, the vault goes on without its catalogue until the next unlock. */
  #orDetach<Result>(work: () => Result): Result | undefined {
    try {
      return work();
    } catch (error) {
      this.#stop();
      console.error('[catalog] Catalogue services not attached:', (error as Error)?.message);
      return undefined;
    }
  }

  #finish(context: CatalogContext): void {
    const { db } = context;
    const { appPaths, documentStoreService, deviceClock } = this.#options;
    if (finishInstall(context)) {
      console.info('[catalog] Catalogue component installed (schema 8).');
      // No phone knows anything of this history yet.
      clearResetFence(appPaths);
    }
    const writeService = new CatalogWriteService(context);
    this.#writer = createCatalogDesktopWriter({ db, writeService, deviceClock });
    const { catalogCrypto } = context;
    const deliveryService = new CatalogDeliveryService({
      db,
      catalogCrypto,
      readSnapshot: this.#readSnapshot,
    });
    this.#forPhones = { writeService, deliveryService };
    void inBackground(() => deliveryService.removeSpent());
    documentStoreService.setCatalogFolderWriter(this.#writer);
    stopNotingChanges(db);
  }
}
