/*
 * Runs the catalogue's table definitions in an in-memory SQLite database and checks that the
 * schema itself refuses forbidden states, with no application code in between. Each test starts
 * from fresh tables made by the common and then the desktop SQL; the last one adds the mobile SQL
 * on top. The helpers write rows directly, so a test can try steps in the wrong order and match
 * the text of the error. A folder row needs a live lifetime behind it, which is why lifetimes are
 * begun before folders are inserted.
 */
import { MOBILE_SQL } from '@korvano/shared/sync/catalog/ddl.ts';
import { beforeEach, expect, it } from 'vitest';
import { DatabaseHandle } from '../db/database-handle.ts';
import { COMMON_SQL, DESKTOP_SQL } from './catalog-ddl.ts';

let db: DatabaseHandle;

beforeEach(() => {
  db = new DatabaseHandle(':memory:');
  db.execute(COMMON_SQL);
  db.execute(DESKTOP_SQL);
  // Vitest calls the function that beforeEach returns once the test is over, so each test closes
  // its own database.
  return () => db.close();
});

const bytes = (length: number) => new Uint8Array(length);

/**
 * The identity starts without a current lifetime and is pointed at one only when that row exists.
 * OR IGNORE keeps an identity that is already there, so the same id can try a second life; if that
 * insert throws, the pointer stays where it was.
 */
function beginLifetime(id: string, life: string, kind = 'folder', lifecycle = 'live'): void {
  db.run('INSERT OR IGNORE INTO catalog_identities VALUES (?, ?, NULL)', id, kind);
  db.run('INSERT INTO catalog_lifetimes VALUES (?, ?, ?, 0)', id, life, lifecycle);
  db.run('UPDATE catalog_identities SET current_incarnation = ? WHERE entity_id = ?', life, id);
}

/**
 * The key defaults to the code of the id's first character: 'a' gets 32 bytes of 97 and 'b' 32
 * bytes of 98. Names therefore clash only when a test passes the same key.
 */
function insertFolder(id: string, parent: string | null = null, key = id.charCodeAt(0)): void {
  const parentLife = parent && '1';
  const nameKey = bytes(32).fill(key);
  db.run("INSERT INTO catalog_folders VALUES (?, '1', ?, ?, ?, x'00', 0)", id, parent, parentLife, nameKey);
}

function makeFolder(id: string, parent: string | null = null, key?: number): void {
  beginLifetime(id, '1');
  insertFolder(id, parent, key);
}

const end = (id: string, lifecycle: string) =>
  db.run('UPDATE catalog_lifetimes SET lifecycle = ? WHERE entity_id = ?', lifecycle, id);
const raiseBarrier = (id: string) =>
  db.run("INSERT INTO catalog_barriers VALUES (?, '1', 'd', 'g', 0, 'desktop', 'o')", id);

it('ends a lifetime for good, and only once nothing shows it', () => {
  makeFolder('a');
  expect(() => end('a', 'deleted')).toThrow('live_projection_exists');
  expect(() => raiseBarrier('a')).toThrow('barrier_for_live_or_missing_lifetime');
  expect(() => beginLifetime('a', '2')).toThrow('UNIQUE');
  // With the folder row gone, the update that failed above goes through, and only then can the
  // ended lifetime take a barrier.
  db.run('DELETE FROM catalog_folders');
  end('a', 'deleted');
  raiseBarrier('a');
  expect(() => end('a', 'purged')).toThrow('invalid_lifecycle_transition');
  expect(() => end('a', 'live')).toThrow();
  expect(() => db.run('UPDATE catalog_barriers SET commit_seq = 1')).toThrow('barrier_immutable');
  expect(() => db.run('DELETE FROM catalog_barriers')).toThrow('barrier_permanent');
  expect(() => insertFolder('a')).toThrow('invalid_live_projection');
});

it('lets what is in the trash be purged, never revived', () => {
  beginLifetime('a', '1', 'document', 'trashed');
  expect(() => end('a', 'live')).toThrow();
  end('a', 'purged');
  expect(() => end('a', 'superseded')).toThrow('invalid_lifecycle_transition');
});

it('keeps folders a tree in which siblings have names of their own', () => {
  makeFolder('a');
  makeFolder('b', 'a');
  makeFolder('c', 'b');
  // Both folders are at the root, where the parent is NULL. SQLite treats NULLs in a unique index
  // as distinct, so a plain index over the parent column would miss this clash.
  expect(() => makeFolder('d', null, 'a'.charCodeAt(0))).toThrow('UNIQUE');
  db.run("DELETE FROM catalog_folders WHERE entity_id = 'd'");
  // The lifetime of 'd' was written before its folder row failed, so only the row is inserted
  // here. The key of 'a' is free under 'b', because names are compared among siblings.
  insertFolder('d', 'b', 'a'.charCodeAt(0));
  const move = (parent: string) =>
    db.run(
      "UPDATE catalog_folders SET parent_id = ?, parent_incarnation = '1' WHERE entity_id = 'a'",
      parent,
    );
  // Going up from 'c' leads through 'b' to 'a', so 'a' would become its own ancestor.
  expect(() => move('c')).toThrow('folder_cycle');
  expect(() => move('a')).toThrow();
  expect(() =>
    db.run("UPDATE catalog_identities SET current_incarnation = NULL WHERE entity_id = 'a'"),
  ).toThrow('remove_old_projection_first');
});

it('commits no group without its receipt, and no accepted receipt without its group', () => {
  const receipt = (outcome: string, group: string | null) =>
    db.run(
      "INSERT INTO catalog_receipts VALUES ('g', 'd', 'o', 'k', ?, ?, NULL, 1, ?, NULL, NULL)",
      bytes(32),
      outcome,
      group,
    );
  const group = () =>
    db.run("INSERT INTO catalog_event_groups VALUES ('g', 1, 'group', 'd', 'o', 1, 1, 1, ?)", bytes(32));
  // Outside a transaction each statement commits by itself, so whichever of the two rows comes
  // first is refused for lack of the other.
  expect(() => receipt('accepted', 'group')).toThrow('FOREIGN KEY');
  expect(group).toThrow('FOREIGN KEY');
  expect(() => receipt('no_change', 'group')).toThrow('CHECK');
  // Inside one transaction the receipt may briefly name a group that isn't there yet, since the
  // reference is checked at the commit.
  db.transaction(() => {
    receipt('accepted', 'group');
    group();
  });
});

it('never takes an acknowledgement back', () => {
  db.run("INSERT INTO catalog_peer_acks VALUES ('g', 'phone', 5, ?)", bytes(32));
  expect(() => db.run('UPDATE catalog_peer_acks SET committed_through = 4')).toThrow('ack_regression');
});

it("outdates a phone's views with every change of its outbox, and never alters what was sent", () => {
  db.execute(MOBILE_SQL);
  const version = () => db.value<number>('SELECT overlay_version FROM catalog_replica');
  db.run("INSERT INTO catalog_replica VALUES (1, 'g', 'phone', 0, 0, 1, NULL, NULL, 0)");
  db.run(
    "INSERT INTO catalog_outbox VALUES ('g', 'phone', 'o', 1, x'00', 'k', ?, 1, 'queued', NULL, NULL, 0, NULL)",
    bytes(32),
  );
  expect(() => db.run('UPDATE catalog_outbox SET command_digest = ?', bytes(32).fill(1))).toThrow(
    'attempted_command_immutable',
  );
  expect(() => db.run("UPDATE catalog_outbox SET state = 'published'")).toThrow('CHECK');
  // The ciphertext may still be replaced where the digest may not, and doing so raises the version
  // just as the deletion below does.
  db.run("UPDATE catalog_outbox SET command_cipher = x'01'");
  expect(version()).toBe(2);
  db.run('DELETE FROM catalog_outbox');
  expect(version()).toBe(3);
});
