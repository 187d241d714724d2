import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { CredentialRow, CredentialVersion } from '../../store/credential-repository.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { AuthService } from '../auth/auth-service.ts';
import { toListedEntry } from './display-entry.ts';
import type { ItemCipher } from './item-cipher.ts';

const OPENED_TOGETHER = 40;

/** A row with what its open half tells, or null when it does not open. */
export interface OpenedRow {
  readonly row: CredentialRow;
  readonly entry: CredentialEntry | null;
}

interface OpenItemsOptions {
  readonly authService: Pick<AuthService, 'isUnlocked' | 'onLock'>;
  readonly store: Pick<DocumentStoreService, 'repositories'>;
  readonly cipher: ItemCipher;
}

interface Known {
  readonly repository: object;
  readonly state: string;
  readonly rows: readonly OpenedRow[];
}

/** Under way, for everybody who waits for it. */
interface Opening extends Known {
  readonly known: ReadonlyMap<string, OpenedRow>;
  readonly waiting: CredentialVersion[];
  readonly rows: OpenedRow[];
}

/**
 * The live items as lists, search and reports see them: without any secret value. Each is opened once, and all are
 * forgotten at the lock.
 */
export class OpenItems {
  readonly #options: OpenItemsOptions;
  #known: Known | null = null;
  #opening: Opening | null = null;

  constructor(options: OpenItemsOptions) {
    this.#options = options;
    options.authService.onLock(() => {
      this.#known = null;
      this.#opening = null;
    });
  }

  /** The latest change first. None while the vault is locked. The same list as long as no item changes. */
  rows(): readonly OpenedRow[] {
    const { authService, store } = this.#options;
    if (!authService.isUnlocked()) return [];
    const repository = store.repositories.credentials;
    const state = repository.state();
    if (this.#known?.repository === repository && this.#known.state === state) return this.#known.rows;
    const rows = this.#openUnknown(repository.listActiveVersions(), this.#knownRows(repository));
    this.#known = { repository, state, rows };
    return rows;
  }

  /** Whether the vault has stayed open since it gave these rows. Opens nothing. */
  hasKept(rows: readonly OpenedRow[]): boolean {
    return this.#known?.rows === rows;
  }

  /**
   * Opens what `rows` would have to open, in turns that nobody feels. Whoever comes while another is at it does the rest beside
   * that one, which may have time, and leave others theirs. False when a lock came before the end.
   */
  async prepare(): Promise<boolean> {
    if (!this.#options.authService.isUnlocked()) return false;
    this.#opening ??= this.#begin();
    const own = this.#opening;
    const turns = new WorkInTurns();
    while (own && own.waiting.length > 0) {
      await turns.pauseWhenDue();
      // The vault was locked, or another has finished it.
      if (own !== this.#opening) break;
      this.#openSome(own);
    }
    return this.#known !== null;
  }

  /** Nothing when there is none that isn't known. */
  #begin(): Opening | null {
    const repository = this.#options.store.repositories.credentials;
    const state = repository.state();
    if (this.#known?.repository === repository && this.#known.state === state) return null;
    const waiting = repository.listActiveVersions();
    if (waiting.length === 0) return null;
    return { repository, state, known: this.#knownRows(repository), waiting, rows: [] };
  }

  #openSome(opening: Opening): void {
    const { repository, state, known, waiting, rows } = opening;
    try {
      rows.push(...this.#openUnknown(waiting.splice(0, OPENED_TOGETHER), known));
    } catch (error) {
      // What was taken out is missing for everybody.
      this.#opening = null;
      throw error;
    }
    if (waiting.length > 0) return;
    this.#opening = null;
    // An item that has changed meanwhile is opened again by whoever asks first.
    this.#known = { repository, state, rows };
  }

  /** Opens rows as lists show them. */
  open(rows: readonly CredentialRow[]): OpenedRow[] {
    return this.#options.cipher.withOpenKey((openKey) =>
      rows.map((row) => ({ row: withoutSeals(row), entry: this.#entryOf(row, openKey) })),
    );
  }

  #knownRows(repository: object): ReadonlyMap<string, OpenedRow> {
    const rows = this.#known?.repository === repository ? this.#known.rows : [];
    return new Map(rows.map((opened) => [opened.row.id, opened]));
  }

  /** Reads and opens only those that have changed: their ciphertexts are most of the table. */
  #openUnknown(
    versions: readonly CredentialVersion[],
    known: ReadonlyMap<string, OpenedRow>,
  ): readonly OpenedRow[] {
    const before = versions.map(({ id, iv, updatedAt }) => {
      const opened = known.get(id);
      // Each sealing has an iv of its own.
      return opened?.row.iv === iv && opened.row.updatedAt === updatedAt ? opened : null;
    });
    const unknown = versions.filter((_, place) => !before[place]).map(({ id }) => id);
    if (unknown.length === 0) return before.flatMap((opened) => opened ?? []);
    const rows = this.open(this.#options.store.repositories.credentials.listActiveOf(unknown));
    const opened = new Map(rows.map((one) => [one.row.id, one]));
    return versions.flatMap(({ id }, place) => before[place] ?? opened.get(id) ?? []);
  }

  #entryOf(row: CredentialRow, openKey: Uint8Array): CredentialEntry | null {
    const { cipher } = this.#options;
    try {
      const item = cipher.open(row, openKey);
      return toListedEntry(row, item, cipher.missingFacts(row, item, openKey));
    } catch (error) {
      warnOfRow(row.id, error);
      return null;
    }
  }
}

export function warnOfRow(id: string, error: unknown): void {
  const reason = error instanceof Error ? error.message : 'unknown error';
  console.warn(`[credential-vault-service] Row ${id} could not be decrypted and is being skipped: ${reason}`);
}

const NOTHING = new Uint8Array();

/** The row without its ciphertexts, which would only take room. Whether there is a secret half stays to be seen. */
const withoutSeals = (row: CredentialRow): CredentialRow => ({
  ...row,
  encryptedPayload: NOTHING,
  encryptedSecret: row.encryptedSecret && NOTHING,
});
