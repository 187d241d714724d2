/*
 * Tests the delivery of the catalogue to phones against a real test vault, with a writer that
 * makes the history and a clock that the tests move. A phone starts a session, fetches pages or
 * chunks with its token, and acknowledges what it has stored; the session row records how far it
 * was served, which limits what it may acknowledge. Refusals come back as values with a failure
 * code, so most tests compare results instead of catching errors. Small page and chunk sizes force
 * the paths that large data would take.
 */
import { randomUUID } from 'node:crypto';
import { toHex, verifyGroup } from '@korvano/shared/sync/catalog/digest.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { parseStrict } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { expect, onTestFinished, test } from 'vitest';
import { openTestVault } from '../testing/test-vault.ts';
import { CatalogDeliveryService, type DeliveryOptions } from './catalog-delivery-service.ts';
import { prepareSnapshot } from './catalog-snapshot.ts';
import { openTestCatalogue, PHONE } from './testing/test-catalogue.ts';
import { sha256 } from './values.ts';

/**
 * Equals the lifetime the service gives a token, so moving the clock by it lands exactly on the
 * expiry.
 */
const DAY_MS = 86_400_000;

/**
 * Options are spread last, so a test can replace the page size, the chunk size or the snapshot
 * reader.
 */
function openDelivery(options: Partial<DeliveryOptions> = {}) {
  const { db } = openTestVault();
  onTestFinished(() => db.close());
  const { context, clock, writer } = openTestCatalogue(db);
  // Vitest runs these hooks in reverse order, so the writer is closed before the database it works
  // on.
  onTestFinished(() => writer.close());
  const service = new CatalogDeliveryService({
    ...context,
    readSnapshot: async (id) => prepareSnapshot(context, id),
    ...options,
  });
  const vault = db.get<{ vaultId: string; authorityGeneration: string }>(
    'SELECT vault_id AS vaultId, authority_generation AS authorityGeneration FROM catalog_meta',
  );
  const request = { schemaVersion: 1, ...vault };
  // The change is spread last and may override a member or add an unknown one, which is how
  // malformed requests are made.
  const start = async (afterCommitSeq = '0', change: object = {}, actor = PHONE) =>
    service.start(actor, { ...request, afterCommitSeq, mode: 'changes', ...change });
  const open = async (...args: Parameters<typeof start>) => {
    const session = await start(...args);
    if ('failure' in session) throw new Error(session.failure.code);
    return session;
  };
  const ack = (token: string, committedThrough: string) =>
    service.ack(PHONE, { ...request, token, committedThrough });
  // Each folder is a commit of its own, so five folders in a new vault bring the history to 5.
  const makeFolders = (count: number, name = 'Folder') => {
    for (let made = 0; made < count; made += 1)
      writer.createFolder({ name: `${name} ${made}`, parentFolderId: null });
  };
  /** What was served so far. */
  const servedThrough = () => db.value<number>('SELECT served_through FROM catalog_delivery_sessions');
  return { db, service, clock, start, open, ack, makeFolders, servedThrough };
}

/**
 * Matches the code alone; the other members of the failure are left open.
 */
const refused = (code: string) => ({ failure: expect.objectContaining({ code }) });
const INVALID = refused('INVALID_REQUEST');

test('the history comes page by page, up to where it stood at the start', async () => {
  const { service, open, ack, makeFolders } = openDelivery({ pageBytes: 2000 });
  expect(await service.changes(PHONE, (await open()).token, '0')).toMatchObject({ groups: [], more: false });

  makeFolders(5);
  // The session runs from 1 to 5. The folder made next becomes commit 6, beyond the high water
  // fixed here, and must not turn up in any page.
  const { token, highWater } = await open('1');
  makeFolders(1, 'Later');
  expect(highWater).toBe('5');
  const seen: string[] = [];
  for (let after = '1', more = true; more; ) {
    // One past what was served is refused: with after at '1' the phone has been served through 1,
    // so acknowledging 2 fails until the page below has been fetched.
    expect(await ack(token, formatSeq(Number(after) + 1))).toEqual(INVALID);
    const page = await service.changes(PHONE, token, after);
    if (!('groups' in page)) throw new Error('Every group fits on a page.');
    expect(page.groups.every((group) => verifyGroup(group, sha256))).toBe(true);
    seen.push(...page.groups.map(({ commitSeq }) => commitSeq));
    ({ throughCommitSeq: after, more } = page);
  }
  expect(seen).toEqual(['2', '3', '4', '5']);
  expect(await ack(token, '5')).toMatchObject({ acknowledgedThrough: '5' });
  // Repeating an acknowledgement is harmless, but going back from 5 to 4 is refused.
  expect(await ack(token, '5')).toMatchObject({ acknowledgedThrough: '5' });
  expect(await ack(token, '4')).toEqual(INVALID);
  // The session began after 1, so a cursor of 0 lies before its range.
  expect(await service.changes(PHONE, token, '0')).toEqual(INVALID);
});

test('a group that is larger than a page comes in chunks, in any order', async () => {
  // A group of more than 500 bytes doesn't fit on a page, and cut into chunks of 300 it gives at
  // least two.
  const { service, open, makeFolders, servedThrough } = openDelivery({ pageBytes: 500, chunkBytes: 300 });
  makeFolders(2);
  const { token } = await open();
  const announced = await service.changes(PHONE, token, '0');
  if (!('chunkCount' in announced)) throw new Error('The group is too large for a page.');
  const { groupId, chunkCount, totalBytes, objectSha256, groupSha256 } = announced;
  const chunks: Buffer[] = [];
  // Fetching from the last chunk to the first shows that order doesn't matter. The group counts as
  // served only when no chunk is left, which moves the session from 0 to 1.
  for (let index = chunkCount - 1; index >= 0; index -= 1) {
    expect(servedThrough()).toBe(0);
    const chunk = await service.chunk(PHONE, token, 'group', groupId, index);
    if ('failure' in chunk) throw new Error(chunk.failure.code);
    const bytes = Buffer.from(chunk.bytesBase64, 'base64');
    expect(toHex(sha256(bytes))).toBe(chunk.chunkSha256);
    chunks.unshift(bytes);
  }
  expect(servedThrough()).toBe(1);
  const whole = Buffer.concat(chunks);
  // Two digests are at work: objectSha256 covers the bytes that were sent, while groupSha256 is
  // the one sealed inside the group and is compared after parsing.
  expect([whole.length, toHex(sha256(whole))]).toEqual([totalBytes, objectSha256]);
  expect(parseStrict(whole.toString())).toMatchObject({ groupId, sha256: groupSha256 });
  // A changes session has no snapshot, so the group's id under that type is refused. The next
  // index is one past the last chunk.
  expect(await service.chunk(PHONE, token, 'snapshot', groupId, 0)).toEqual(INVALID);
  expect(await service.chunk(PHONE, token, 'group', groupId, chunkCount)).toEqual(INVALID);
});

test('a snapshot holds what is there, and is served once all of it was', async () => {
  const { db, service, ack, open, start, makeFolders, servedThrough } = openDelivery({ chunkBytes: 700 });
  makeFolders(3);
  // Only 3 commits exist, so changes after 9 can't be asked for. A snapshot ignores the cursor and
  // starts from 0, so the same '9' is accepted below.
  expect(await start('9')).toEqual(INVALID);
  const { token, snapshotId, highWater } = await open('9', { mode: 'snapshot' });
  const read = async (index: number) => {
    const chunk = await service.chunk(PHONE, token, 'snapshot', snapshotId, index);
    if ('failure' in chunk) throw new Error(chunk.failure.code);
    return chunk;
  };
  // Reading chunk 0 here and again in the loop is allowed, and the repeat doesn't count as another
  // chunk served.
  const { count } = await read(0);
  let text = '';
  for (let index = 0; index < count; index += 1) {
    expect(servedThrough()).toBe(0);
    text += Buffer.from((await read(index)).bytesBase64, 'base64');
  }
  expect(servedThrough()).toBe(3);
  expect(parseStrict(text)).toMatchObject({
    highWater,
    counts: { lifetimes: 3, projections: 3, fieldClocks: 6, barriers: 0 },
    projections: [0, 1, 2].map(() => ({ type: 'folder.upsert', parent: null })),
  });

  // The phone has stored it, so nobody needs it any more.
  const chunks = () => db.value('SELECT COUNT(*) FROM catalog_delivery_chunks');
  expect(chunks()).toBe(count);
  await ack(token, highWater);
  // The acknowledgement starts the clean-up without waiting for it, so the chunks disappear some
  // time after the answer.
  await expect.poll(chunks).toBe(0);
});

test('a token is good for its own phone, for a day, and until the next one', async () => {
  const { db, service, clock, start, open } = openDelivery();
  const { token } = await open();
  expect(await service.changes('other phone', token, '0')).toEqual(INVALID);
  // The database holds the token's hash, never the token that the phone was given.
  expect(db.column('SELECT token_hash FROM catalog_delivery_sessions')).toEqual([sha256(Buffer.from(token))]);
  await open('0', { mode: 'snapshot' }, 'slow phone');
  clock.now += DAY_MS;
  // The clean-up drops the chunks of the expired snapshot but keeps the session rows, so the old
  // token is still answered with TOKEN_EXPIRED and not as unknown.
  await service.removeSpent();
  expect(db.value('SELECT COUNT(*) FROM catalog_delivery_chunks')).toBe(0);
  expect(await service.changes(PHONE, token, '0')).toEqual(refused('TOKEN_EXPIRED'));

  // The second start of the same phone replaces the first while that one waits for its snapshot,
  // so the first gives up when it resumes. The other phone is tracked apart and isn't disturbed.
  const [earlier, latest] = await Promise.all([
    start('0', { mode: 'snapshot' }),
    open('0', { mode: 'snapshot' }),
    open('0', {}, 'other phone'),
  ]);
  expect(earlier).toEqual(INVALID);
  await open();
  expect(await service.chunk(PHONE, latest.token, 'snapshot', latest.snapshotId, 0)).toEqual(INVALID);
  // One session is left for each of the three phones, the slow one's expired session included. The
  // chunks of the replaced snapshot went with its session.
  expect(db.value('SELECT COUNT(*) FROM catalog_delivery_sessions')).toBe(3);
  expect(db.value('SELECT COUNT(*) FROM catalog_delivery_chunks')).toBe(0);
});

// Members must match exactly, in name and type. Another generation gets a code of its own, so a
// phone can tell it from a malformed request.
test.each<[object, string]>([
  [{ more: 1 }, 'INVALID_REQUEST'],
  [{ schemaVersion: '1' }, 'INVALID_REQUEST'],
  [{ vaultId: 'other' }, 'INVALID_REQUEST'],
  [{ mode: 'subtree' }, 'INVALID_REQUEST'],
  [{ authorityGeneration: randomUUID() }, 'GENERATION_MISMATCH'],
])('no session is opened for %j', async (change, code) => {
  expect(await openDelivery().start('0', change)).toEqual(refused(code));
});

test('a history that is damaged or incomplete is never served', async () => {
  const { db, service, open, makeFolders } = openDelivery();
  makeFolders(3);
  const { token } = await open();
  db.run('UPDATE catalog_event_groups SET byte_count = byte_count + 1 WHERE commit_seq = 2');
  // Group 1 is intact, yet the page fails as a whole when group 2 doesn't match its recorded size.
  // Starting after 2 never reads that group and succeeds.
  expect(await service.changes(PHONE, token, '0')).toEqual(refused('INTEGRITY_FAILURE'));
  expect(await service.changes(PHONE, token, '2')).toMatchObject({ more: false });
  // An accepted receipt refers to its group, so the row can be deleted only with foreign keys off.
  // The gap must then be reported, not skipped.
  db.pragma('foreign_keys = OFF');
  db.run('DELETE FROM catalog_event_groups WHERE commit_seq = 2');
  expect(await service.changes(PHONE, token, '0')).toEqual(refused('INTEGRITY_FAILURE'));
});

test('nothing is served while delivery is off, after a lock, or of more than a phone can take', async () => {
  const { db, service, start } = openDelivery({ readSnapshot: async () => null });
  expect(await start('0', { mode: 'snapshot' })).toEqual(refused('LIMIT_EXCEEDED'));
  db.run('UPDATE catalog_meta SET publish_reads = 0');
  // Turning reads off leaves the capability readable and writes accepted; after the end there is
  // no capability at all.
  expect(service.capability()).toMatchObject({ publishReads: false, acceptWrites: true, highWater: '0' });
  expect(await start()).toEqual(refused('TEMPORARILY_UNAVAILABLE'));
  service.end();
  expect(service.capability()).toBeNull();
});
