/*
 * Plays a phone against a vault of 50,000 papers and measures how long each kind of exchange keeps
 * the computer's event loop busy. The steps build on each other: a full pull, then deletions, a
 * chunked upload, confirmations and logins, and at last a second pull by the same follower, whose
 * count of papers proves that the earlier steps arrived. Most of the traffic goes through
 * watchExchanges, which adds up the turns of many requests while leaving the preparing and opening
 * of messages out of them.
 */
import { randomBytes } from 'node:crypto';
import type { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { insertDocument } from '@korvano/main/store/testing/test-vault.ts';
import { FollowedPapers } from '../tests/phone/followed-papers.ts';
import { type Phone, type PhoneAnswer, send, type WireRequest } from '../tests/phone/phone.ts';
import { openVaultForPhones } from '../tests/phone/vault-with-phones.ts';
import type { BenchResult } from './bench-result.ts';
import { watchTurns } from './watch-turns.ts';

const PAPERS = 50_000;
/** As long as the sealed text of a page or two. */
const TEXT_BYTES = 3_000;
const TRASHED = 2_000;
const FILE_BYTES = 100_000_000;
const CHUNK_BYTES = 4_000_000;

/** What it costs the window that a new phone reads a large vault, and that one sends all that it did in a week. */
export async function run(): Promise<BenchResult[]> {
  // It starts as a function that does nothing, and the vault's opener replaces it with its own
  // ending through the callback, so the finally block can call it in any case.
  let close = () => {};
  const { store, pairPhone } = await openVaultForPhones((end) => {
    close = end;
  });
  try {
    fill(store.db);
    const phone = await pairPhone();
    const papers = new FollowedPapers();
    const first = watchExchanges(phone);
    await papers.pull(phone, first.exchange);
    if (papers.papers.size !== PAPERS) throw new Error(`The phone has ${papers.papers.size} papers.`);

    const deletedAt = new Date().toISOString();
    // These are the oldest papers, paper-0 to paper-1999. The sequence numbers rise from push to
    // push: 1 here, 2 for the confirmations, 3 and more for the logins.
    const items = Array.from({ length: TRASHED }, (_, index) => ({
      documentId: `paper-${index}`,
      deletedAt,
      deviceSeq: 1,
      originDeviceId: 'phone',
    }));
    const push = await watchTurns(() => phone.call('POST', '/documents/delete', { items }));
    const upload = watchExchanges(phone);
    const { uploadId } = await upload.post('/upload/init', { originalName: 'Scan.pdf' });
    // 25 chunks, at offsets 0 to 96,000,000. The random bytes are made and encoded before the
    // post, so that work is not in the measured turns.
    for (let offset = 0; offset < FILE_BYTES; offset += CHUNK_BYTES) {
      const data = randomBytes(CHUNK_BYTES).toString('base64');
      await upload.post('/upload/chunk', { uploadId, offset, data });
    }
    if (!(await upload.post('/upload/commit', { uploadId }))['ok'])
      throw new Error('The file was not taken in.');

    const details = watchExchanges(phone);
    await details.post('/documents/metadata', { items: Array.from({ length: 500 }, confirmation) });
    const logins = watchExchanges(phone);
    await logins.post('/vault-items/push', { items: Array.from({ length: 5_000 }, sealedLogin) });
    const last = await watchTurns(() => papers.pull(phone));
    // 50,000 papers less 2,000 trashed, plus the one uploaded as Scan.pdf, makes 48,001.
    if (papers.papers.size !== PAPERS - TRASHED + 1)
      throw new Error('The phone did not learn of the deletions.');
    const result = (name: string, { total, longest }: { total: number; longest: number }): BenchResult => ({
      name: `${name}: longest turn in ms / 50`,
      limit: 1,
      ratio: longest / 50,
      note: `${longest.toFixed(0)} ms, ${(total / 1000).toFixed(1)} s in all`,
    });
    return [
      result(`a phone reads ${PAPERS} papers in ${papers.pages.length} pages`, first.turns),
      result(`a phone trashes ${TRASHED} papers`, push),
      result(`a phone uploads ${FILE_BYTES / 1e6} MB`, upload.turns),
      result('a phone confirms 500 papers', details.turns),
      result('a phone sends 5000 logins', logins.turns),
      result('a phone asks for what is new', last),
    ];
  } finally {
    close();
  }
}

/** Asks the computer, and notes how long it kept others waiting. The phone's own work is none of the computer's. */
function watchExchanges(phone: Phone) {
  // One object is changed in place by each exchange, so a caller that holds on to it sees the sums
  // so far and must read them after its last request.
  const turns = { total: 0, longest: 0 };
  const exchange = async (wire: WireRequest): Promise<PhoneAnswer> => {
    let answer: PhoneAnswer | undefined;
    // The watcher gives back times alone, so the answer leaves the watched function through the
    // variable outside it.
    const { total, longest } = await watchTurns(async () => {
      answer = await send(phone.code.port, wire);
    });
    turns.total += total;
    turns.longest = Math.max(turns.longest, longest);
    if (!answer) throw new Error('No answer came.');
    return answer;
  };
  const post = async (path: string, body: object) => {
    const wire = phone.prepare('POST', path, Buffer.from(JSON.stringify(body)));
    const answer = await exchange(wire);
    // A sealed answer is opened together with the request that it belongs to, so the wire has to
    // be kept until then.
    return answer.isSealed ? phone.open(answer, wire).json : answer.json;
  };
  return { turns, exchange, post };
}

/**
 * Array.from passes the empty element first and the index second. Ids begin behind the trashed
 * papers, at paper-2000, so no confirmation is for a deleted one.
 */
function confirmation(_: unknown, index: number) {
  const at = new Date().toISOString();
  return {
    id: `paper-${TRASHED + index}`,
    updatedAt: at,
    reviewedAt: at,
    reviewRequired: 0,
    providerName: `Provider ${index}`,
    deviceSeq: 2,
  };
}

function sealedLogin(_: unknown, index: number) {
  return {
    id: `login-${index}`,
    encrypted_payload: randomBytes(600).toString('base64'),
    iv: Buffer.from([3, ...randomBytes(12)]).toString('base64'),
    tag: randomBytes(16).toString('base64'),
    updated_at: new Date().toISOString(),
    device_seq: 3 + index,
  };
}

function fill(db: DatabaseHandle): void {
  const collections = db.column<string>('SELECT id FROM smart_collections LIMIT 2');
  const now = Date.now();
  db.transaction(() => {
    for (let index = 0; index < PAPERS; index++) {
      const id = `paper-${index}`;
      // Papers lie one millisecond apart, from 50,000 ms before now to 1 ms before it, so no two
      // share an updated_at and their order is that of their index.
      const time = new Date(now - PAPERS + index).toISOString();
      // 3,000 random bytes become 4,000 characters of base64, and randomness keeps them from being
      // compressed to much less.
      const text = randomBytes(TEXT_BYTES).toString('base64');
      insertDocument(db, id, { updated_at: time, raw_text: text, owner_name: '', preview_subtype: '' });
      // With two collections this makes 100,000 memberships. The id joins collection and paper,
      // which keeps it unique for each pair.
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
