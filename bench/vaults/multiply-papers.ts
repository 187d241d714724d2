/*
 * Enlarges a vault by copying papers that it has already read, without reading them again. Each
 * original is loaded once with its sealed columns opened and its document key unwrapped; a copy
 * then gets new ids, altered names and values, and is sealed again as its rows are inserted. The
 * file of a copy is a hard link to that of its original. The ids of the copies are remembered by
 * original and generation, and a last step uses them to repeat the relationships and verdicts. The
 * vault has to stay unlocked, as its key is asked for with each paper.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { linkSync } from 'node:fs';
import { join } from 'node:path';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import { gcmAdapter } from '@korvano/main/services/crypto-utils.ts';
import type { DatabaseHandle, SqlValue } from '@korvano/main/store/db/database-handle.ts';
import { annotationJson } from '@korvano/main/store/documents/annotation-content.ts';
import { parseJsonObject } from '@korvano/main/store/json-columns.ts';
import { columnNames } from '@korvano/main/store/schema/columns.ts';
import { vaultIdFor } from '@korvano/main/store/vault-identity.ts';
import { FIELD_COLUMNS, type FieldRecordType } from '@korvano/shared/crypto/app-record-types.ts';
import { unwrapDocumentKey, wrapDocumentKey } from '@korvano/vault-core/crypto/document-key.ts';

/**
 * The names become column names in the SQL of `insertRow`, so a row may hold nothing that is not a
 * column of its table.
 */
type Row = Record<string, SqlValue>;

/** How a table tells which document a row belongs to. */
const DOCUMENT_COLUMNS = ['document_id', 'doc_id', 'entity_id'];
/** One row for each document, found by its text alone. */
const FULL_TEXT = 'documents_fts';
/** Each has an entry in an index of its own, by its row's number. */
const PASSAGES = 'document_chunks';
const ANNOTATIONS = 'document_annotations';
const PAPERS_IN_COMMIT = 500;
const MINUTE_MS = 60_000;
const FOLDERS = 40;

/** Everything that the database keeps of one paper, sealed values opened. */
interface StoredPaper {
  readonly document: Row;
  readonly tables: readonly { readonly table: string; readonly rows: readonly Row[] }[];
  readonly key: Uint8Array;
  /** Names that another paper has others of. */
  readonly names: readonly string[];
}

/** Adds papers until the vault has that many: each as one that was read, with names, dates and amounts of its own. */
export function multiplyPapers(services: Services, ids: readonly string[], count: number): void {
  const { documentStoreService: store } = services;
  const papers = ids.map((id) => readStored(services, id));
  const folders = Array.from(
    { length: FOLDERS },
    (_, index) => store.createFolder({ name: `Folder ${index}` }).id,
  );
  /** By the paper that each was made from and its generation. */
  const copies = new Map<string, string>();
  // A vault that breaks off is made anew.
  store.db.pragma('synchronous = OFF');
  // The originals count as generation 0, so copies begin at `ids.length`. With 200 ids and a count
  // of 10,000, index 200 is the first paper in generation 1 and index 9,999 the last in generation
  // 49. `ids` must not be empty, and a count that is not above its length adds no paper.
  for (let start = ids.length; start < count; start += PAPERS_IN_COMMIT)
    store.db.transaction(() => {
      for (let index = start; index < Math.min(start + PAPERS_IN_COMMIT, count); index++) {
        const paper = papers[index % papers.length] as StoredPaper;
        const generation = Math.floor(index / papers.length);
        // `folders` has 40 entries and the remainder runs up to 119, so one paper in three gets a
        // folder: index 245 gives folder 5, index 300 gives 60 and thus none.
        const id = addCopy(services, paper, { index, generation }, folders[index % (3 * FOLDERS)] ?? null);
        copies.set(`${String(paper.document['id'])} ${generation}`, id);
      }
    });
  copyRelationships(store, Math.ceil(count / papers.length), copies);
  store.db.pragma('synchronous = FULL');
  store.db.pragma('wal_checkpoint(TRUNCATE)');
}

/** Copies of two papers that are alike are as alike, when they are of one generation. */
function copyRelationships(
  store: Services['documentStoreService'],
  generations: number,
  copies: ReadonlyMap<string, string>,
): void {
  const { db } = store;
  // Read before any copy is inserted, so that copies are not copied again.
  const relationships = db.all<Row>('SELECT * FROM document_relationships');
  const verdicts = db.all<Record<'left_id' | 'right_id' | 'question' | 'verdict_json', string>>(
    'SELECT left_id, right_id, question, verdict_json FROM judged_pairs',
  );
  db.transaction(() => {
    for (let generation = 1; generation < generations; generation++) {
      const copyOf = (id: SqlValue | undefined) => copies.get(`${String(id)} ${generation}`);
      for (const row of relationships) {
        const [source, target] = [copyOf(row['source_document_id']), copyOf(row['target_document_id'])];
        // The last generation may be incomplete, and then one side has no copy.
        if (!source || !target) continue;
        const copy = { ...row, id: randomUUID(), source_document_id: source, target_document_id: target };
        insertRow(db, 'document_relationships', copy);
      }
      for (const { left_id, right_id, question, verdict_json } of verdicts) {
        const [left, right] = [copyOf(left_id), copyOf(right_id)];
        // For 'match' the smaller id comes first. New ids are random and may stand the other way
        // round than the old ones, so the pair is sorted again; for other questions the order of
        // the sides is kept.
        if (left && right)
          store
            .getOrganizationRepository()
            .keepVerdict(question, left < right || question !== 'match' ? [left, right] : [right, left], {
              ...parseJsonObject(verdict_json),
            });
      }
    }
  });
}

function insertRow(db: DatabaseHandle, table: string, row: Row): number | bigint {
  const columns = Object.keys(row);
  return db.run(
    `INSERT INTO ${table} (${columns.join(', ')}) VALUES (${columns.map(() => '?').join(', ')})`,
    ...Object.values(row),
  ).lastInsertRowid;
}

function readStored({ documentStoreService: store, authService }: Services, id: string): StoredPaper {
  const { db } = store;
  const [document] = open('documents', db.all<Row>('SELECT * FROM documents WHERE id = ?', id));
  if (!document) throw new Error('The paper is not in the vault.');
  // Short owner names are left out because `addCopy` replaces a name wherever it occurs in a text,
  // also inside other words.
  const names = db
    .all<{ content_json: string }>('SELECT content_json FROM document_annotations WHERE document_id = ?', id)
    .map(({ content_json }) => parseJsonObject(content_json)['ownerName'])
    .filter((name) => typeof name === 'string' && name.length > 3) as string[];
  // `documents` is copied by itself. Full-text tables are left out together with the tables that
  // SQLite keeps behind them, and FULL_TEXT alone is added again below. The backslash makes the
  // underscore a plain character, as LIKE would otherwise let it stand for any one.
  const tableNames = db
    .all<{ name: string }>(
      `SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT IN ('documents', 'search_changes') AND name NOT LIKE '%\\_fts%' ESCAPE '\\'`,
    )
    .map(({ name }) => name);
  const tables = [...tableNames, FULL_TEXT].flatMap((table) => {
    const column = columnNames(db, table).find((name) => DOCUMENT_COLUMNS.includes(name));
    if (!column) return [];
    const rows = open(table, db.all<Row>(`SELECT * FROM ${table} WHERE ${column} = ?`, id));
    return rows.length > 0 ? [{ table, rows }] : [];
  });
  const key = unwrapDocumentKey(
    String(document['wrapped_dek']),
    authService.getVaultKeyOrThrow(),
    gcmAdapter,
    { vaultId: vaultIdFor(db), documentId: id },
  );
  return {
    document,
    tables,
    key,
    names: [...new Set([...names, String(document['provider_name'] ?? '')])].filter(Boolean),
  };

  function open(table: string, rows: readonly Row[]): Row[] {
    return rows.map((row) => {
      const opened = withSealed(table, row, (type, keys, text) => store.cipher.open(type, keys, text));
      if (table === ANNOTATIONS)
        opened['content_json'] = JSON.stringify(parseJsonObject(String(row['content_json'])));
      return opened;
    });
  }
}

function addCopy(
  services: Services,
  paper: StoredPaper,
  { index, generation }: { readonly index: number; readonly generation: number },
  folderId: string | null,
): string {
  const { documentStoreService: store, authService, appPaths } = services;
  const { db, cipher } = store;
  const oldId = String(paper.document['id']);
  const id = randomUUID();
  const extension = String(paper.document['extension']);
  const vaultFileName = `${id}${extension}.enc`;
  linkSync(
    join(appPaths.vaultDir, String(paper.document['vault_file_name'])),
    join(appPaths.vaultDir, vaultFileName),
  );
  const change = (value: SqlValue): SqlValue => {
    if (typeof value !== 'string') return value;
    let text = value.replaceAll(oldId, id);
    for (const name of paper.names) text = text.replaceAll(name, nameLike(name, generation));
    return text;
  };
  const insert = (table: string, row: Row) => {
    // Sealed after the ids were changed, because the key columns of the row go into the sealing
    // and have to be the new ones.
    const sealed = withSealed(table, row, (type, keys, text) => cipher.seal(type, keys, text));
    const rowId = insertRow(db, table, sealed);
    if (table === PASSAGES)
      insertRow(db, 'document_chunks_fts', {
        chunk_id: rowId,
        document_id: id,
        content: row['chunk_text'] ?? '',
      });
  };

  // Eleven minutes further back for each index: 200 lies 36 hours and 40 minutes ago. A higher
  // index is thus an older paper.
  const importedAt = new Date(Date.now() - index * 11 * MINUTE_MS).toISOString();
  const changed = Object.fromEntries(
    Object.entries(paper.document).map(([name, value]) => [name, change(value)]),
  );
  // What follows `changed` overrides it; `id` needs no line, since `change` has put the new one in
  // place of the old. Most values follow from the index: 200 gives an amount of 1400, unless the
  // original has none, and, being divisible by 4, the expiry date 2027-03-15. The hash is random,
  // so that copies of one file do not share it.
  insert('documents', {
    ...changed,
    original_name: `${String(paper.document['original_name']).replace(/\.\w+$/, '')} ${index}${extension}`,
    vault_file_name: vaultFileName,
    sha256: randomBytes(32).toString('hex'),
    wrapped_dek: wrapDocumentKey(paper.key, authService.getVaultKeyOrThrow(), gcmAdapter, {
      vaultId: vaultIdFor(db),
      documentId: id,
    }),
    size_bytes: Number(paper.document['size_bytes']) + (index % 9973),
    amount: paper.document['amount'] === null ? null : (index * 7) % 5000,
    expiry_date: index % 4 === 0 ? `20${25 + (index % 9)}-0${1 + (index % 9)}-15` : null,
    starred: Number(index % 997 === 0),
    folder_id: folderId,
    imported_at: importedAt,
    created_at: importedAt,
    updated_at: importedAt,
  });
  for (const { table, rows } of paper.tables)
    for (const row of rows) {
      const copy = Object.fromEntries(Object.entries(row).map(([name, value]) => [name, change(value)]));
      // A numeric id is left for the database to assign, and `insert` uses the assigned number for
      // the index of passages. A text id is replaced by a random one.
      if (typeof copy['id'] === 'number') delete copy['id'];
      else if ('id' in copy) copy['id'] = randomUUID();
      if (table === ANNOTATIONS)
        copy['content_json'] = annotationJson(
          String(copy['annotation_type']),
          JSON.parse(String(copy['content_json'])),
        );
      if ('source_updated_at' in copy) copy['source_updated_at'] = importedAt;
      insert(table, copy);
    }
  return id;
}

/** The row with each of its sealed columns put through the function. */
function withSealed(
  table: string,
  row: Row,
  change: (type: FieldRecordType, keys: (string | number)[], text: string) => string | null,
): Row {
  // A copy, so that the caller's row stays as it was: `insert` still needs the readable text from
  // it after sealing. Null and empty values are not put through the function.
  const changed = { ...row };
  for (const { table: owner, column, recordType, keyColumns } of FIELD_COLUMNS) {
    const value = owner === table ? row[column] : null;
    if (typeof value === 'string' && value !== '')
      changed[column] =
        change(
          recordType,
          keyColumns.map((name) => row[name] as string | number),
          value,
        ) ?? '';
  }
  return changed;
}

/** One of forty names in place of each: a vault has few owners and more issuers than one. */
const nameLike = (name: string, index: number) =>
  `${name.slice(0, -1)}${'abcdefghijklmnopqrstuvwxyz'[index % 26]}`;
