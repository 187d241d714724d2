/*
 * Sends folder commands as a phone would and checks the decision that each gets, written as a
 * short string such as 'accepted' or 'conflict folder_cycle'. Every test calls openFolders for a
 * vault of its own, builds a small tree with the helpers it returns, and then tries the changes
 * under test. Some checks go further and read the tables, or make an edit at the desktop through
 * the writer. The steps of a test build on each other, so their order matters.
 */
import { randomUUID } from 'node:crypto';
import { manifestSha256Hex } from '@korvano/shared/sync/catalog/digest.ts';
import type { FolderRef } from '@korvano/shared/sync/catalog/operations.ts';
import { expect, test } from 'vitest';
import { insertDocument, openTestVault } from '../../testing/test-vault.ts';
import { subtreeEntries } from '../folder-subtree.ts';
import { deletionIdOf, RECOVERY_MS } from '../lifetimes.ts';
import { newRef, openTestCatalogue } from '../testing/test-catalogue.ts';
import { sha256 } from '../values.ts';

function openFolders() {
  const { db } = openTestVault();
  const catalogue = openTestCatalogue(db);
  const { phone } = catalogue;
  const create = (name: string, parent: FolderRef | null, target = newRef('folder')) =>
    phone.send((stamped) => ({
      type: 'folder.create',
      target,
      name: stamped(name),
      parent: stamped(parent),
    }));
  // Expects the creation to succeed, so that a broken setup fails here and not in a later,
  // misleading check.
  const folder = (name: string, parent: FolderRef | null = null): FolderRef => {
    const target = newRef('folder');
    expect(create(name, parent, target)).toBe('accepted');
    return target;
  };
  // Each folder lies in the one before it. The first has none before it and goes to the top, so
  // index 0 is level 1 and index 63 is level 64.
  const chain = (levels: number, name: string) => {
    const folders: FolderRef[] = [];
    for (let level = 1; level <= levels; level += 1)
      folders.push(folder(`${name} ${level}`, folders.at(-1) ?? null));
    return folders;
  };
  // A change left undefined is not sent at all, while a parent of null is sent and moves the
  // folder to the top. The checks must therefore compare with undefined and not test for truth.
  const patch = (target: FolderRef, changes: { name?: string; parent?: FolderRef | null }) =>
    phone.send((stamped) => ({
      type: 'folder.patch',
      target,
      changes: {
        ...(changes.name !== undefined && { name: stamped(changes.name) }),
        ...(changes.parent !== undefined && { parent: stamped(changes.parent) }),
      },
    }));
  // Describes the subtree as the database has it at the moment of the call.
  const manifest = (target: FolderRef) => {
    const entries = subtreeEntries(db, target);
    return { entries, count: entries.length, sha256: manifestSha256Hex(entries, sha256) };
  };
  // The default is worked out anew at each call, so a plain remove has seen the latest state.
  // Passing an earlier manifest plays a phone that has fallen behind.
  const remove = (target: FolderRef, observedSubtree = manifest(target)) =>
    phone.send(() => ({ type: 'folder.delete', target, observedSubtree }));
  // Asks for the same entity id under a new reference. A folder without a recorded deletion gets a
  // random deletion id, which keeps the command well formed.
  const again = (previous: FolderRef, parent: FolderRef | null = null) => ({
    previous,
    parent,
    deletionId: deletionIdOf(db, previous) ?? randomUUID(),
    target: newRef('folder', previous.entityId),
  });
  const restore = (...items: ReturnType<typeof again>[]) =>
    phone.send(() => ({ type: 'folder.restore', items }));
  const names = () => db.column('SELECT name FROM vault_folders ORDER BY name');
  return { db, ...catalogue, create, folder, chain, patch, manifest, remove, again, restore, names };
}

test('names may stand side by side only when they differ in more than their letter case', () => {
  const { create, folder, patch } = openFolders();
  const home = folder('Home');
  expect(create('HOME', null)).toBe('conflict sibling_name_collision');
  expect(create('Home', home)).toBe('accepted');
  // A folder doesn't collide with itself, so a change of letter case alone goes through; repeating
  // it changes nothing.
  expect(patch(home, { name: 'home' })).toBe('accepted');
  expect(patch(home, { name: 'home' })).toBe('no_change');
  const car = folder('Car');
  const inner = folder('Papers', car);
  folder('papers');
  // At the top 'Papers' would meet 'papers'. Once it is renamed, the same move is accepted.
  expect(patch(inner, { parent: null })).toBe('conflict sibling_name_collision');
  expect(patch(inner, { name: 'Old papers' })).toBe('accepted');
  expect(patch(inner, { parent: null })).toBe('accepted');
});

test('a folder lies neither within itself nor deeper than 64 levels', () => {
  const { create, chain, folder, patch } = openFolders();
  const deep = chain(64, 'deep');
  // The parent is at level 64, so the new folder would be at level 65.
  expect(create('too deep', deep[63] as FolderRef)).toBe('rejected limit_exceeded');
  const [top, , below] = chain(3, 'small') as [FolderRef, FolderRef, FolderRef];
  expect(patch(top, { parent: below })).toBe('conflict folder_cycle');
  expect(patch(top, { parent: top })).toBe('conflict folder_cycle');
  // The moved folder brings two levels below it. Under deep[61], at level 62, they would take
  // levels 63 to 65; under deep[60] they take 62 to 64, which just fits.
  expect(patch(top, { parent: deep[61] as FolderRef })).toBe('rejected limit_exceeded');
  expect(patch(top, { parent: deep[60] as FolderRef })).toBe('accepted');
  expect(patch(folder('other'), { parent: newRef('folder') })).toBe('conflict stale_incarnation');
});

test('the later edit wins, wherever it was made', () => {
  const { folder, phone, writer, names } = openFolders();
  const home = folder('Home');
  writer.renameFolder(home.entityId, 'Desktop');
  const rename = (name: string, deviceSeq: string) =>
    phone.send((stamped) => ({ type: 'folder.patch', target: home, changes: { name: stamped(name) } }), {
      deviceSeq,
    });
  expect(rename('Phone', '2')).toBe('accepted');
  // This arrives after '2' but carries a lower number, and it is the number that decides.
  expect(rename('Earlier', '1')).toBe('conflict stale_field');
  expect(rename('Far ahead', '500')).toBe('accepted');
  // Accepting 500 raised the catalogue's logical counter to at least that, so the next edit at the
  // desktop still counts as later.
  writer.renameFolder(home.entityId, 'Desktop again');
  expect(names()).toEqual(['Desktop again']);
});

test('a deleted folder takes what lies in it along, but no document, and comes back within 30 days', () => {
  const { db, clock, writer, folder, manifest, remove, again, restore, create, names, patch } = openFolders();
  const home = folder('Home');
  const car = folder('Car', home);
  const tax = folder('Tax', car);
  insertDocument(db, 'bill');
  writer.registerDocument('bill', { documentId: 'bill', sha256: '', sizeBytes: 1, extension: '.pdf' });
  writer.fileDocument('bill', tax.entityId);

  // Taken before the rename and the new folder below, so it no longer fits when it is sent.
  const seen = manifest(home);
  patch(tax, { name: 'Taxes' });
  folder('New', car);
  expect(remove(home, seen)).toBe('conflict subtree_changed');
  // The entries are current but the digest isn't theirs, so the command contradicts itself: it is
  // rejected, where an outdated manifest is a conflict.
  expect(remove(home, { ...manifest(home), sha256: '0'.repeat(64) })).toBe('rejected invalid_command');
  expect(remove(home)).toBe('accepted');
  expect([names(), db.all('SELECT id, folder_id FROM documents')]).toEqual([
    [],
    [{ id: 'bill', folder_id: null }],
  ]);
  // The parent is gone by now, yet the folder is not refused: it lands at the top.
  expect(create('Late', home)).toBe('accepted');
  expect(db.value("SELECT parent_folder_id FROM vault_folders WHERE name = 'Late'")).toBe(null);

  const homeAgain = again(home);
  const inner = again(car, homeAgain.target);
  // Each of the two would be the parent of the other, so neither could come first.
  expect(restore({ ...homeAgain, parent: inner.target }, inner)).toBe('rejected invalid_command');
  // The period excludes its end: at exactly RECOVERY_MS it is too late, and one millisecond
  // earlier it still works.
  clock.now += RECOVERY_MS;
  expect(restore(homeAgain)).toBe('conflict recovery_unavailable');
  clock.now -= 1;
  // The inner folder is named before its parent, so the order of the items doesn't matter. Only
  // these two return; 'Taxes' and 'New' were not asked for.
  expect(restore(inner, homeAgain)).toBe('accepted');
  expect(names()).toEqual(['Car', 'Home', 'Late']);
  expect(restore(again(home))).toBe('conflict stale_incarnation');
});
