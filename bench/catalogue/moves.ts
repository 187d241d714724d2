/*
 * Compares moving 1000 documents through the catalogue's writer with plainly inserting the rows
 * that those moves leave behind. Each round makes the real moves, reads out what they added,
 * deletes the history and writes it again by hand. This is done twice, first with a transaction
 * for each move and then with one around them all, which takes the waiting for the disk out of the
 * comparison. The quickest of seven rounds counts on either side.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { VaultOnDisk } from '@korvano/main/services/testing/vault-on-disk.ts';
import { openTestCatalogue } from '@korvano/main/store/catalog/testing/test-catalogue.ts';
import type { DatabaseHandle, SqlValue } from '@korvano/main/store/db/database-handle.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import type { BenchResult } from '../bench-result.ts';
import { timedAtOnce } from '../timed.ts';

const MOVED = 1000;
const ROUNDS = 7;

/** What it costs that every change is decided, sealed and published. */
export async function measureMoves(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-catalogue-'));
  const { store } = new VaultOnDisk(folder);
  const { db } = store;
  const { writer } = openTestCatalogue(db);
  try {
    const ids = Array.from({ length: MOVED }, (_, index) => `paper-${index}`);
    db.transaction(() => {
      for (const id of ids) {
        insertDocument(db, id);
        writer.registerDocument(id, { documentId: id, sha256: '', sizeBytes: 1, extension: '.pdf' });
      }
    });
    const places = ['Here', 'There'].map((name) => writer.createFolder({ name, parentFolderId: null }));

    /** Each move and each bare insert ends with the disk, or all of them together do. */
    const compare = (together: (work: () => void) => void) => {
      let [decided, bare] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
      for (let round = 0; round < ROUNDS; round += 1) {
        // The array is reversed in place, so the target changes with every round and each move
        // really changes the folder. The rounds go There, Here and so on to There; the second
        // comparison then begins with Here.
        const target = places.reverse()[0] as string;
        // Whatever the coming moves add has a higher number than this, which is how their rows are
        // found and deleted.
        const before = db.value<number>('SELECT commit_seq FROM catalog_meta') ?? 0;
        const moveAll = () => ids.forEach((id) => db.transaction(() => writer.fileDocument(id, target)));
        decided = Math.min(
          decided,
          timedAtOnce(() => together(moveAll)),
        );
        // The rows have to be read before they are deleted, for they are what the bare inserts
        // write.
        const moves = movesSince(db, before);
        removeSince(db, before);
        const writeAll = () => moves.forEach((move) => db.transaction(() => writeMove(db, move, target)));
        bare = Math.min(
          bare,
          timedAtOnce(() => together(writeAll)),
        );
      }
      return { ratio: decided / bare, note: `${decided.toFixed(0)} ms against ${bare.toFixed(0)} ms` };
    };
    return [
      {
        name: `moving ${MOVED} documents / bare inserts of the same rows`,
        limit: 2,
        ...compare((work) => work()),
      },
      { name: 'the same without waiting for the disk', ...compare((work) => db.transaction(work)) },
    ];
  } finally {
    writer.close();
    store.close();
    rmSync(folder, { recursive: true });
  }
}

type Row = Readonly<Record<string, SqlValue>>;
/** What one move has added, by table. */
interface Move {
  /**
   * This number becomes the document's revision and the catalogue's latest commit when the move is
   * written by hand.
   */
  readonly documentId: string;
  readonly seq: number;
  readonly added: ReadonlyMap<string, Row>;
}

/** The tables that grow with every change, and where each names its commit. Events go before their group. */
const HISTORY = {
  catalog_events: 'commit_seq',
  catalog_event_groups: 'commit_seq',
  catalog_receipts: 'publication_fence',
};

/**
 * Puts the rows of four tables together by their place: the fifth row of each belongs to the fifth
 * move. That holds only while a move adds one row to each table and all are sorted by commit.
 */
function movesSince(db: DatabaseHandle, before: number): Move[] {
  // The clocks must stay last, since they are taken from the end of the list below and supply each
  // move's document and number.
  const columns = { ...HISTORY, catalog_field_clocks: 'revision' };
  const rows = Object.entries(columns).map(
    ([table, seq]) =>
      [table, db.all<Row>(`SELECT * FROM ${table} WHERE ${seq} > ? ORDER BY ${seq}`, before)] as const,
  );
  const clocks = rows.at(-1)?.[1] ?? [];
  return clocks.map((clock, index) => ({
    documentId: String(clock.entity_id),
    seq: Number(clock.revision),
    added: new Map(rows.map(([table, all]) => [table, all[index] as Row])),
  }));
}

function removeSince(db: DatabaseHandle, before: number): void {
  db.transaction(() => {
    // The field clocks stay; writing the move replaces them.
    for (const [table, seq] of Object.entries(HISTORY))
      db.run(`DELETE FROM ${table} WHERE ${seq} > ?`, before);
  });
}

function writeMove(db: DatabaseHandle, { documentId, seq, added }: Move, folderId: string): void {
  // The map keeps the order of the tables, so events are written before their group here too.
  for (const [table, row] of added) {
    const names = Object.keys(row);
    db.run(
      `INSERT OR REPLACE INTO ${table} (${names.join()}) VALUES (${names.map(() => '?').join()})`,
      ...Object.values(row),
    );
  }
  // Both folder columns come from one row of the folder table, so they cannot belong to different
  // folders.
  db.run(
    `UPDATE catalog_documents SET revision = ?,
       (folder_id, folder_incarnation) = (SELECT entity_id, incarnation_id FROM catalog_folders WHERE entity_id = ?)
     WHERE entity_id = ?`,
    seq,
    folderId,
    documentId,
  );
  const now = new Date().toISOString();
  db.run('UPDATE documents SET folder_id = ?, updated_at = ? WHERE id = ?', folderId, now, documentId);
  db.run('UPDATE catalog_meta SET commit_seq = ?, logical_counter = ?', seq, seq);
}
