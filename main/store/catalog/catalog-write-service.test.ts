/*
 * Puts the write service through its rules with a simulated phone and a test vault. The helpers
 * build stamped operations, submit them, or do both at once, and the checks compare outcomes,
 * tables and counters. Within a test the order of the steps matters, as later expectations count
 * on the commits made before.
 */
import { randomUUID } from 'node:crypto';
import { expect, test } from 'vitest';
import { openTestVault } from '../testing/test-vault.ts';
import { installedMeta } from './catalog-context.ts';
import { newRef, openTestCatalogue, outcomeOf } from './testing/test-catalogue.ts';

/**
 * Opens a new vault for each call, so the commit numbers in a test begin at 1.
 */
function openCatalogue() {
  const { db } = openTestVault();
  return { db, ...openTestCatalogue(db) };
}

test('an operation is decided once, in one piece, and answered alike for ever', () => {
  const { db, phone } = openCatalogue();
  const target = newRef('folder');
  const create = phone.operation((stamped) => ({
    type: 'folder.create',
    target,
    name: stamped('Home'),
    parent: stamped(null),
  }));
  const first = phone.submit(create);
  expect(first).toMatchObject({ replayed: false, receipt: { outcome: 'accepted', publicationFence: '1' } });
  expect(db.all('SELECT id, name FROM vault_folders')).toEqual([{ id: target.entityId, name: 'Home' }]);

  // Moves the catalogue on to commit 2, so the repeated answer below has to come from the stored
  // receipt and not from the present state.
  phone.send((stamped) => ({ type: 'folder.patch', target, changes: { name: stamped('House') } }));
  expect(phone.submit(structuredClone(create))).toEqual({ ...first, replayed: true });
  // The same operation id with other content has another digest.
  expect(outcomeOf(phone.submit({ ...create, extensions: { colour: 'red' } }))).toBe('ID_REUSE');
  expect(installedMeta(db)).toMatchObject({ commitSeq: 2, logicalCounter: 2 });
});

test('what fails half-way leaves nothing behind, and what is refused only its receipt', () => {
  const { db, phone } = openCatalogue();
  const target = newRef('folder');
  const create = phone.operation((stamped) => ({
    type: 'folder.create',
    target,
    name: stamped('Home'),
    parent: stamped(null),
  }));
  // Runs after the plan has written its rows. An Error is not a Decision, so it is thrown on and
  // the transaction takes everything back before any receipt exists, which is why the same
  // operation is accepted below.
  const domain = () => {
    throw new Error('No room');
  };
  expect(() => phone.submit(create, { domain })).toThrow('No room');
  expect(db.value('SELECT COUNT(*) FROM catalog_identities')).toBe(0);
  expect(db.value('SELECT COUNT(*) FROM vault_folders')).toBe(0);
  expect(outcomeOf(phone.submit(create))).toBe('accepted');

  // Lacks the observed subtree, hence the cast. Such a fault in the command gets a receipt but no
  // row in catalog_conflicts.
  expect(phone.send(() => ({ type: 'folder.delete', target: newRef('folder') }) as never)).toBe(
    'rejected invalid_command',
  );
  const unknown = newRef('folder');
  expect(
    phone.send((stamped) => ({ type: 'folder.patch', target: unknown, changes: { name: stamped('A') } })),
  ).toBe('conflict stale_incarnation');
  expect(db.value('SELECT COUNT(*) FROM catalog_conflicts')).toBe(1);
  // Only the accepted creation counts; the refusals raise neither number.
  expect(installedMeta(db)).toMatchObject({ commitSeq: 1, logicalCounter: 1 });
});

test('who may not write, or writes too far ahead, is turned away', () => {
  const { db, phone, writeService } = openCatalogue();
  const rename = (change: Parameters<typeof phone.operation>[1] = {}) =>
    phone.operation(
      (stamped) => ({
        type: 'folder.create',
        target: newRef('folder'),
        name: stamped(randomUUID()),
        parent: stamped(null),
      }),
      change,
    );
  const ask = (operation: unknown, actor = 'phone') => outcomeOf(writeService.submit(operation, { actor }));
  expect(ask(rename(), 'other phone')).toBe('AUTH_BLOCKED');
  expect(ask(rename({ vaultId: 'another' }))).toBe('AUTH_BLOCKED');
  expect(ask(rename({ authorityGeneration: randomUUID() }))).toBe('GENERATION_MISMATCH');
  expect(ask({ ...rename(), more: 1 })).toBe('INVALID_REQUEST');
  // The logical counter is still 0 here, so 0 + 1,000,000 is the highest count that is let in.
  expect(ask(rename({ deviceSeq: '1000001' }))).toBe('rejected invalid_clock');
  expect(ask(rename({ deviceSeq: '1000000' }))).toBe('accepted');
  db.run('UPDATE catalog_meta SET drain_writes = 0');
  expect(ask(rename())).toBe('TEMPORARILY_UNAVAILABLE');
  // The route is compared before the meta is read, hence the null generation and a code that says
  // nothing of the closed writes.
  expect(writeService.submitDocument(rename(), { actor: 'phone', route: 'document.purge' })).toMatchObject({
    failure: { code: 'INVALID_REQUEST', authorityGeneration: null },
  });
  // Built while the table is still there, so that only the submission meets its absence.
  const late = rename();
  db.execute('ALTER TABLE catalog_meta RENAME TO gone');
  expect(ask(late)).toBe('TEMPORARILY_UNAVAILABLE');
});

test('an operation waits for the one it builds on, and fails with it', () => {
  const { phone } = openCatalogue();
  const target = newRef('folder');
  const create = phone.operation((stamped) => ({
    type: 'folder.create',
    target,
    name: stamped('Home'),
    parent: stamped(null),
  }));
  const { originDeviceId, operationId } = create;
  const live = { type: 'live', target } as const;
  const build = (name: string) =>
    phone.operation((stamped) => ({ type: 'folder.patch', target, changes: { name: stamped(name) } }), {
      dependencies: [{ operation: { originDeviceId, operationId }, requiredEffect: live }],
      expected: [{ effect: live, revision: { fromOperation: { originDeviceId, operationId } } }],
    });
  const rename = build('House');
  // A retry stores no receipt, so the same operation can still be accepted once its dependency is
  // there.
  expect(phone.submit(rename)).toMatchObject({ outcome: 'retry_dependency', missing: rename.dependencies });
  phone.submit(create);
  expect(outcomeOf(phone.submit(rename))).toBe('accepted');
  // The creation was commit 1 and the rename commit 2, so revision 1 of the name is out of date.
  const nameSeen = { type: 'field', target, field: 'name', valueDigest: '0'.repeat(64) } as const;
  expect(
    phone.send((stamped) => ({ type: 'folder.patch', target, changes: { name: stamped('B') } }), {
      expected: [{ effect: nameSeen, revision: '1' }],
    }),
  ).toBe('conflict stale_revision');
  // An unknown operation of another device ends in a conflict, not in a retry as above.
  const foreign = { originDeviceId: 'other', operationId: randomUUID() };
  expect(
    phone.send((stamped) => ({ type: 'folder.patch', target, changes: { name: stamped('C') } }), {
      dependencies: [{ operation: foreign, requiredEffect: live }],
    }),
  ).toBe('conflict unknown_dependency');
});
