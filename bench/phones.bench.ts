import { randomBytes } from 'node:crypto';
import type { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import { FollowedPapers } from '../tests/phone/followed-papers.ts';
import { type PhoneAnswer, send } from '../tests/phone/phone.ts';
import { openVaultForPhones } from '../tests/phone/vault-with-phones.ts';
import type { BenchResult } from './bench-result.ts';
import { watchTurns } from './watch-turns.ts';

const PAPERS = 50_000;
/** As long as the sealed text of a page or two. */
const TEXT_BYTES = 3_000;
const TRASHED = 2_000;

/** What it costs the window that a new phone reads a large vault, and that one sends all that it did in a week. */
export async function run(): Promise<BenchResult[]> {
  let close = () => {};
  const { store, pairPhone } = await openVaultForPhones((end) => {
    close = end;
  });
  try {
    fill(store.db);
    const phone = await pairPhone();
    const papers = new FollowedPapers();
    // The phone's own work is none of the computer's.
    const first = { total: 0, longest: 0 };
    await papers.pull(phone, async (wire) => {
      let answer: PhoneAnswer | undefined;
      const { total, longest } = await watchTurns(async () => {
        answer = await send(phone.code.port, wire);
      });
      first.total += total;
      first.longest = Math.max(first.longest, longest);
      if (!answer) throw new Error('No answer came.');
      return answer;
    });
    if (papers.papers.size !== PAPERS) throw new Error(`The phone has ${papers.papers.size} papers.`);

    const deletedAt = new Date().toISOString();
    const items = Array.from({ length: TRASHED }, (_, index) => ({
      documentId: `paper-${index}`,
      deletedAt,
      deviceSeq: 1,
      originDeviceId: 'phone',
    }));
    const push = await watchTurns(() => phone.call('POST', '/documents/delete', { items }));
    const last = await watchTurns(() => papers.pull(phone));
    if (papers.papers.size !== PAPERS - TRASHED) throw new Error('The phone did not learn of the deletions.');
    const result = (name: string, { total, longest }: { total: number; longest: number }): BenchResult => ({
      name: `${name}: longest turn in ms / 50`,
      limit: 1,
      ratio: longest / 50,
      note: `${longest.toFixed(0)} ms, ${(total / 1000).toFixed(1)} s in all`,
    });
    return [
      result(`a phone reads ${PAPERS} papers in ${papers.pages.length} pages`, first),
      result(`a phone trashes ${TRASHED} papers`, push),
      result('a phone asks for what is new', last),
    ];
  } finally {
    close();
  }
}

function fill(db: DatabaseHandle): void {
  const collections = db.column<string>('SELECT id FROM smart_collections LIMIT 2');
  const now = Date.now();
  db.transaction(() => {
    for (let index = 0; index < PAPERS; index++) {
      const id = `paper-${index}`;
      const time = new Date(now - PAPERS + index).toISOString();
      const text = randomBytes(TEXT_BYTES).toString('base64');
      insertDocument(db, id, { updated_at: time, raw_text: text, owner_name: '', preview_subtype: '' });
      for (const collection of collections)
        db.run(
          `INSERT INTO collection_memberships (id, collection_id, document_id, source, created_at, updated_at)
           VALUES (?, ?, ?, 'rule', ?, ?)`,
          `${collection} ${id}`,
          collection,
          id,
          time,
          time,
        );
    }
  });
}
