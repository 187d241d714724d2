import type {
  CredentialEntry,
  CredentialHealth,
  CredentialListItem,
  CredentialListOptions,
  CredentialOrganization,
  CredentialPayload,
  CredentialSearchOptions,
  CredentialSearchResult,
  CredentialSummary,
  GeneratedSecret,
  SecretOptions,
  SshKeypair,
} from '@korvano/shared/bridge/credentials.ts';

/** The credential master key, lent for one call by a caller that a step-up has admitted. */
export type CredentialKey = Uint8Array | null | undefined;

/** A payment card near its end, in the shape of a document's reminder, so that one list holds both. */
export interface CardExpiryReminder {
  /** The item's id. */
  readonly id: string;
  readonly kind: 'credential';
  readonly credentialType: 'card';
  /** The title, or "Payment card". */
  readonly originalName: string;
  readonly cardholderName: string;
  readonly brand: string;
  readonly docType: 'Payment Card';
  /** Both are the last day of the card's last month, as YYYY-MM-DD. */
  readonly expiryDate: string;
  readonly alertDate: string;
  readonly dateKind: 'expiry';
}

/** What a question about the whole vault may know of an item, in the shape of a document's passage. Never a secret. */
export interface CredentialAiMetadataEntry {
  /** `credential:` and the item's id. */
  readonly chunkId: string;
  readonly documentId: string;
  readonly document: { readonly originalName: string; readonly docType: 'credential' };
  readonly chunkIndex: -1;
  /** `credential_` and the item's type. */
  readonly fieldKey: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  readonly aliases: readonly string[];
  readonly confidence: number;
  readonly text: string;
  readonly sectionLabel: 'Metadata';
}

/**
 * The passwords, cards, notes and keys of the vault. Every operation is synchronous. What lists, searches and reports
 * reads the open half of each item alone; secret values are read and written only with the credential master key,
 * which the service is lent for a call and never keeps. An item that does not open fails no list.
 */
export interface CredentialVaultService {
  /** Live items, the latest change first. Those that do not open are listed only when asked for. */
  listEntries(options?: number | CredentialListOptions | null): CredentialListItem[];
  /** The items in the Trash, the last one deleted first. */
  listDeletedEntries(limit?: number | null): CredentialSummary[];
  /** A live item, or null when it does not open. Without the key its secret fields are empty. Throws for an unknown id. */
  getEntry(id: string, key?: CredentialKey): CredentialEntry | null;

  createEntry(payload: CredentialPayload, key?: CredentialKey): CredentialEntry;
  /** Changes the fields that are given. Throws without the key when there are secrets, old or new. */
  updateEntry(id: string, payload: CredentialPayload, key?: CredentialKey): CredentialEntry;
  cloneEntry(id: string, key?: CredentialKey): CredentialEntry;
  /** Moves an item to the Trash, also one that does not open. */
  deleteEntry(id: string): { ok: boolean; id: string; deletedAt: string };
  restoreEntry(id: string): { ok: boolean; id: string; restoredAt: string };
  /** Deletes an item of the Trash for ever; paired phones learn of it. */
  purgeEntry(id: string): { ok: boolean; id: string };

  /** The best matches first; without words in the query every item that the filters admit, the latest change first. */
  searchEntries(options?: CredentialSearchOptions): CredentialSearchResult[];
  getHealthReport(): CredentialHealth;
  getCredentialOrganization(): CredentialOrganization;
  /** Cards that end within so many days, and those that have ended, the earliest first. None while the vault is locked. */
  listUpcomingCardExpirations(windowDays?: number, limit?: number): CardExpiryReminder[];
  /** The items changed last, but for archived ones, for questions about the whole vault. */
  listMetadataForAi(limit?: number): CredentialAiMetadataEntry[];

  /** Stores nothing. */
  generateSecret(options?: SecretOptions): GeneratedSecret;
  generateSshKeypair(options?: { readonly keyType?: string }): SshKeypair;
  /** Puts a field on the clipboard and empties it after half a minute if it still holds the value. */
  copyField(
    id: string,
    field: string,
    key?: CredentialKey,
  ): { ok: true; id: string; field: string; copiedAt: string };
  /** Brings rows of earlier builds into the present form. Safe to call again at any time. */
  migrateRowsToCredentialKey(key: CredentialKey): { migrated: number };
}
