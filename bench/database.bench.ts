import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { openDatabase } from '@korvano/main/store/db/open-database.ts';
import { initializeSchema } from '@korvano/main/store/schema/initialize-schema.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import type { BenchResult } from './bench-result.ts';
import { timedAtOnce } from './timed.ts';

const ROUNDS = 8;
const BULK = 500;
const SINGLE = 150;
const QUERIES = 40;
const PAGE_OF_WORDS = 300;

interface Work {
  readonly name: string;
  readonly limit: number;
  readonly run: (db: DatabaseHandle, round: number) => void;
}

const WORKS: readonly Work[] = [
  {
    name: 'insert many documents at once',
    limit: 1.6,
    run: (db, round) =>
      db.transaction(() => {
        for (let index = 0; index < BULK; index++) addIndexedDocument(db, `bulk-${round}-${index}`, index);
      }),
  },
  {
    name: 'insert documents one by one',
    limit: 2.5,
    run(db, round) {
      for (let index = 0; index < SINGLE; index++)
        db.transaction(() => addIndexedDocument(db, `single-${round}-${index}`, index));
    },
  },
  {
    name: 'find words in a warm index',
    limit: 1.3,
    run(db) {
      for (let index = 0; index < QUERIES; index++)
        db.all(
          'SELECT doc_id FROM documents_fts WHERE documents_fts MATCH ? ORDER BY bm25(documents_fts) LIMIT 50',
          `${wordAt(index)} ${wordAt(index + 1)}`,
        );
    },
  },
];

/** What encryption costs: the same work on an encrypted and on a plain database of the same schema. */
export async function run(): Promise<BenchResult[]> {
  const folder = mkdtempSync(join(tmpdir(), 'database-bench-'));
  const encrypted = openDatabase(join(folder, 'encrypted.db'), new Uint8Array(32).fill(1));
  const plain = openDatabase(join(folder, 'plain.db'));
  try {
    for (const db of [encrypted, plain]) initializeSchema(db);
    return WORKS.map(({ name, limit, run: work }) => ({
      name: `${name}, encrypted / plain`,
      limit,
      ratio: compare(
        (round) => work(encrypted, round),
        (round) => work(plain, round),
      ),
    }));
  } finally {
    encrypted.close();
    plain.close();
    rmSync(folder, { recursive: true });
  }
}

/** In turns, so that a busy moment of the machine meets both; the best round is the undisturbed one. */
function compare(work: (round: number) => void, other: (round: number) => void): number {
  let best = Number.POSITIVE_INFINITY;
  let bestOther = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS; round++) {
    best = Math.min(
      best,
      timedAtOnce(() => work(round)),
    );
    bestOther = Math.min(
      bestOther,
      timedAtOnce(() => other(round)),
    );
  }
  return best / bestOther;
}

/** A document with one page of text in its full-text index. */
function addIndexedDocument(db: DatabaseHandle, id: string, seed: number): void {
  insertDocument(db, id, { provider_name: wordAt(seed) });
  const body = Array.from({ length: PAGE_OF_WORDS }, (_, index) => wordAt(seed * PAGE_OF_WORDS + index));
  db.run(
    'INSERT INTO documents_fts (doc_id, title, body) VALUES (?, ?, ?)',
    id,
    wordAt(seed),
    body.join(' '),
  );
}

/** Of some 4,000 made-up words, a few common and most rare, as in real text. The same number gives the same word. */
function wordAt(index: number): string {
  const spread = ((index * 2_654_435_761) % 4_294_967_296) / 4_294_967_296;
  return `w${Math.floor(4000 ** spread).toString(36)}${'aeiou'[Math.floor(spread * 5)]}`;
}
