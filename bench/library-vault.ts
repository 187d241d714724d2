/*
 * Makes encrypted vaults of invented documents for measurements. One way gives a database with its
 * cipher, which the caller has to close; the other opens a whole store in a temporary folder,
 * lends it to a callback and clears it away afterwards. Both are filled by the same loop, which
 * computes ids, names and texts from a document's index alone, so that every run works on the same
 * ones.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { mergeLogInThread } from '@korvano/main/services/database-log/merge-log-in-thread.ts';
import type { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { deriveDbKeyFromVaultKey } from '@korvano/main/store/db/database-key.ts';
import { openDatabase } from '@korvano/main/store/db/open-database.ts';
import {
  createDocumentStoreService,
  type DocumentStoreService,
} from '@korvano/main/store/document-store-service.ts';
import { ColumnCipher } from '@korvano/main/store/field-cipher.ts';
import { initializeSchema } from '@korvano/main/store/schema/initialize-schema.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';

export interface LibraryVault {
  readonly db: DatabaseHandle;
  readonly cipher: ColumnCipher;
}

const MINUTE_MS = 60_000;
const FIRST_IMPORT = Date.parse('2024-01-01T08:00:00.000Z');
const WORDS_PER_DOCUMENT = 250;
const VOCABULARY = 6000;

/** An encrypted vault of that many documents, each with a sealed text and its entry in the full-text index. */
export function createLibraryVault(folder: string, documents: number): LibraryVault {
  // The count is in the file name, so vaults of different sizes can share a folder. This key opens
  // the file; the one below seals the columns.
  const db = openDatabase(join(folder, `${documents}.db`), new Uint8Array(32).fill(1));
  initializeSchema(db);
  const vaultKey = new Uint8Array(32).fill(7);
  const cipher = new ColumnCipher(db, () => vaultKey);
  fillLibraryVault({ db, cipher }, documents);
  return { db, cipher };
}

function fillLibraryVault(vault: LibraryVault, documents: number): void {
  // One transaction holds all the documents, because a commit for each of them would make filling
  // a large vault far slower.
  vault.db.transaction(() => {
    for (let index = 0; index < documents; index++) addDocument(vault, index);
  });
}

function addDocument({ db, cipher }: LibraryVault, index: number): void {
  // The scattered number in front keeps the ids from sorting in the order of import. Document 0
  // becomes 9e3779b1-0.
  const id = `${scatter(index).toString(16).padStart(8, '0')}-${index}`;
  const name = `${wordAt(index)} ${wordAt(index + 7)} ${2000 + (index % 25)}.pdf`;
  const provider = `${wordAt(index % 300)} ${wordAt((index % 300) + 1)} Ltd`;
  const docType = DOC_TYPES[index % DOC_TYPES.length] ?? 'Other';
  // Each document takes its own stretch of 250 word numbers: document 2 has those from 500 to 749.
  const text = Array.from({ length: WORDS_PER_DOCUMENT }, (_, word) =>
    wordAt(index * WORDS_PER_DOCUMENT + word),
  ).join(' ');
  // Year and month of the expiry date both follow index % 9, which keeps the month to one digit
  // behind the fixed 0: document 8 expires on 2033-09-15.
  insertDocument(db, id, {
    original_name: name,
    size_bytes: scatter(index) % 5_000_000,
    imported_at: new Date(FIRST_IMPORT + index * MINUTE_MS).toISOString(),
    status: index % 9 === 0 ? 'needs_review' : 'ready',
    raw_text: cipher.seal('document_text', [id], text),
    doc_type: docType,
    provider_name: provider,
    expiry_date: index % 4 === 0 ? `20${25 + (index % 9)}-0${1 + (index % 9)}-15` : null,
    amount: index % 3 === 0 ? index % 10_000 : null,
    currency: 'EUR',
  });
  db.run(
    'INSERT INTO documents_fts (doc_id, title, file_name, provider, doc_type, body) VALUES (?, ?, ?, ?, ?, ?)',
    id,
    name.slice(0, -4),
    name,
    provider,
    docType,
    text,
  );
}

/** Of some 6,000 made-up words, a few common and most rare, as in real text. The same number gives the same word. */
export function wordAt(index: number): string {
  // The exponent runs from 0 to just under 1, so ranks go from 1 to 5999 and about half of all
  // draws fall below 78, the square root of 6000. Index 0 gives the exponent 0.618, rank 216 and
  // the word le60.
  return wordOfRank(Math.floor(VOCABULARY ** (scatter(index) / 2 ** 32)));
}

/** The first ranks are the commonest words. */
function wordOfRank(rank: number): string {
  return `${'bcdfgklmnprstv'[rank % 14]}${'aeiou'[rank % 5]}${rank.toString(36)}`;
}

/**
 * Keeps the low 32 bits of the product, read as unsigned. The multiplier is odd, so different
 * indexes below 2 ** 32 give different numbers.
 */
function scatter(index: number): number {
  return Math.imul(index + 1, 2_654_435_761) >>> 0;
}

export interface OpenedVault {
  readonly store: DocumentStoreService;
  readonly cipher: ColumnCipher;
}

/** Lets `work` have an open vault with so many made documents, as the application has it after an unlock. */
export async function withLibraryVault<Result>(
  documents: number,
  work: (vault: OpenedVault) => Promise<Result>,
): Promise<Result> {
  const folder = mkdtempSync(join(tmpdir(), 'library-bench-'));
  const vaultKey = new Uint8Array(32).fill(7);
  const store = createDocumentStoreService({
    dbPath: join(folder, 'korvano.db'),
    getVaultKey: () => vaultKey,
  });
  // Does nothing until merging has begun, so that the cleanup can call it even if opening the
  // store fails.
  let endMerging = () => {};
  try {
    store.initialize();
    store.unlockDatabase(deriveDbKeyFromVaultKey(vaultKey));
    endMerging = mergeLogInThread(store, () => vaultKey);
    const cipher = new ColumnCipher(store.db, () => vaultKey);
    fillLibraryVault({ db: store.db, cipher }, documents);
    // Without this await the cleanup would close the store while the work is still using it.
    return await work({ store, cipher });
  } finally {
    // Merging uses the store and the store uses the folder, so they end in this order.
    endMerging();
    store.close();
    rmSync(folder, { recursive: true });
  }
}
