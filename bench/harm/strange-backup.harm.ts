/*
 * Makes one vault and one backup of it, then tries in turn what changed, outdated or interrupted
 * data can do. Two trials alter copies of the backup and restore them, one puts a replaced vault
 * back by hand, one kills a process that backs up, and one deletes papers during a backup. All but
 * the trial with the kills work on copies of the vault, so that what they change doesn't reach the
 * next.
 */
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { HarmResult } from './harm-result.ts';
import { HarmedVault, openHarmed, PASSWORD, prepareVault, withCopy } from './harmed-vault.ts';
import { runUntilKilled } from './kill-process.ts';

const NEW_PASSWORD = 'five calm white storks';
const PRIVATE = 'a private file of this computer';
const KILLS = 12;
const DELETIONS = 5;

type Contents = ReadonlyMap<string, string>;

/** Restores backups that somebody has changed, tries former passwords, and disturbs backups while they are written. */
export async function run(): Promise<HarmResult[]> {
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  const scratch = mkdtempSync(join(tmpdir(), 'korvano-strange-'));
  try {
    const vault = new HarmedVault(folder);
    await vault.auth.unlock(PASSWORD);
    const { backupPath } = await vault.backups.createBackup(join(scratch, 'drive'));
    vault.close();
    return [
      ...(await plantFiles(folder, backupPath, scratch)),
      await plantDatabase(folder, backupPath, scratch, contents),
      await tryFormerPassword(folder, backupPath),
      await killBackups(folder, scratch),
      await deleteMeanwhile(folder, scratch),
    ];
  } finally {
    rmSync(folder, { recursive: true, force: true });
    rmSync(scratch, { recursive: true, force: true });
  }
}

/** What is no ordinary file must neither come into the vault nor hold up its restore. */
async function plantFiles(folder: string, backupPath: string, scratch: string): Promise<HarmResult[]> {
  const secret = join(scratch, 'private');
  writeFileSync(secret, PRIVATE);
  const plants: readonly (readonly [string, (path: string) => void])[] = [
    ['a link to a private file', (path) => symlinkSync(secret, path)],
    ['a device without an end', (path) => symlinkSync('/dev/zero', path)],
    ['a pipe that nobody writes', (path) => execFileSync('mkfifo', [path])],
    ['a file larger than listed', (path) => writeFileSync(path, new Uint8Array(2 ** 26))],
  ];
  const results: HarmResult[] = [];
  for (const [name, plant] of plants) {
    const changed = mkdtempSync(join(scratch, 'changed-'));
    cpSync(backupPath, changed, { recursive: true });
    const [body = ''] = readdirSync(join(changed, 'vault'));
    // The place has to be free, since neither a link nor a pipe can be made over an existing file.
    rmSync(join(changed, 'vault', body));
    plant(join(changed, 'vault', body));
    const manifest = JSON.parse(readFileSync(join(changed, 'manifest.json'), 'utf8'));
    // JSON.stringify leaves out what is undefined, so the manifest is written with neither a proof
    // nor a digest of the planted file, and a mismatch of these can't give the plant away.
    manifest.proof = undefined;
    for (const file of manifest.files) if (file.relativePath.endsWith(body)) file.sha256 = undefined;
    writeFileSync(join(changed, 'manifest.json'), JSON.stringify(manifest));
    // Left in place, this second manifest would lack the changes just written.
    rmSync(join(changed, 'manifest-copy.json'));
    const isOut = await withCopy(folder, async (copy) => {
      const vault = new HarmedVault(copy);
      // No vault there has the file to put in its place.
      rmSync(join(vault.paths.vaultDir, body));
      await vault.auth.unlock(PASSWORD);
      const restored = vault.restore(changed, { unproven: true, withoutDamaged: true }).then(() => true);
      // Opening a pipe without a writer blocks, and reading /dev/zero comes to no end, so a
      // restore that hasn't finished after 60 s counts as harm.
      const isInTime = await Promise.race([restored, wait(60_000).then(() => false)]);
      return isInTime && !readdirSync(vault.paths.vaultDir).includes(body);
    });
    results.push({ harm: `in place of a paper of a backup ${name}`, times: 1, unharmed: Number(isOut) });
  }
  return results;
}

/** Another database with digests that fit, beside the person's own sign-in record. */
async function plantDatabase(
  folder: string,
  backupPath: string,
  scratch: string,
  contents: Contents,
): Promise<HarmResult> {
  const changed = join(scratch, 'planted');
  cpSync(backupPath, changed, { recursive: true });
  const stranger = await prepareVault();
  const planted = readFileSync(new HarmedVault(stranger.folder).paths.dbFile);
  rmSync(stranger.folder, { recursive: true });
  writeFileSync(join(changed, 'config/korvano.db'), planted);
  const manifest = JSON.parse(readFileSync(join(changed, 'manifest.json'), 'utf8'));
  // The size and the digest become those of the planted database, so comparing it with its entry
  // finds nothing wrong. The proof is left as it was.
  for (const file of manifest.files)
    if (file.relativePath === 'config/korvano.db')
      Object.assign(file, {
        sizeBytes: planted.length,
        sha256: createHash('sha256').update(planted).digest('hex'),
      });
  writeFileSync(join(changed, 'manifest.json'), JSON.stringify(manifest));
  rmSync(join(changed, 'manifest-copy.json'));
  return withCopy(folder, async (copy) => {
    // Nobody has the vault open, as after a start that failed: only the unlock can tell.
    await new HarmedVault(copy).backups.restoreBackup(changed);
    // Both have to hold: the planted database leaves the vault closed, and going back to the
    // snapshot makes it whole again. A vault that opens with the planted one gives 0, even if the
    // way back works.
    const { state, reason } = await openHarmed(copy, contents);
    await new HarmedVault(copy).backups.restoreFromSafetySnapshot();
    const undone = await openHarmed(copy, contents);
    return {
      harm: 'another database beside the sign-in record',
      times: 1,
      unharmed: Number(state === 'closed' && undone.state === 'whole'),
      note: reason,
    };
  });
}

/** The vault that a restore replaced must not open with a password that was replaced since. */
function tryFormerPassword(folder: string, backupPath: string): Promise<HarmResult> {
  return withCopy(folder, async (copy) => {
    const vault = new HarmedVault(copy);
    await vault.auth.unlock(PASSWORD);
    await vault.restore(backupPath);
    const restored = new HarmedVault(copy);
    await restored.auth.unlock(PASSWORD);
    await restored.auth.changeMasterPassword(PASSWORD, NEW_PASSWORD);
    // The restore above kept the vault it replaced, and that one still has the password from
    // before the change.
    const [kept] = restored.backups.listSafetySnapshots();
    const { dataRoot } = restored.paths;
    restored.close();
    // Puts the kept vault where the current one was, as a person could by hand. The current one
    // was closed first, as its folder is deleted here.
    rmSync(dataRoot, { recursive: true });
    renameSync(kept?.path ?? '', dataRoot);
    const former = await new HarmedVault(copy).auth.unlock(PASSWORD).then(
      () => true,
      () => false,
    );
    // This has to succeed, or its rejection ends the run: a vault that no password opens would
    // otherwise pass as one that refuses the former password.
    await new HarmedVault(copy).auth.unlock(NEW_PASSWORD);
    return { harm: 'a former password tried on a kept vault', times: 1, unharmed: Number(!former) };
  });
}

async function killBackups(folder: string, scratch: string): Promise<HarmResult> {
  let unharmed = 0;
  let abandoned = 0;
  for (let kill = 0; kill < KILLS; kill++) {
    const drive = mkdtempSync(join(scratch, 'killed-'));
    const isHalf = () => readdirSync(drive).some((name) => name.startsWith('.'));
    await runUntilKilled(join(import.meta.dirname, 'backing-up-process.js'), [folder, drive], async () => {
      // Waits until an entry beginning with a dot shows that the backup is being written, then 0
      // ms more in the first round and 11 ms in the twelfth, so that the kills can hit different
      // steps.
      while (!isHalf()) await wait(1);
      await wait(kill);
    });
    // Counted before the next backup clears up. A kill that came too late leaves nothing half
    // done, so the note tells how many rounds did interrupt one.
    if (isHalf()) abandoned++;
    const vault = new HarmedVault(folder);
    await vault.auth.unlock(PASSWORD);
    const { backupPath } = await vault.backups.createBackup(drive);
    const isSound = await vault.backups.verifyBackupSource(backupPath).then(({ ok }) => ok);
    vault.close();
    if (isSound && !isHalf()) unharmed++;
  }
  return {
    harm: 'killed while backing up, then backed up again',
    times: KILLS,
    unharmed,
    note: `${abandoned} left half a backup, which the next one removed`,
  };
}

async function deleteMeanwhile(folder: string, scratch: string): Promise<HarmResult> {
  let unharmed = 0;
  for (let deletion = 0; deletion < DELETIONS; deletion++)
    await withCopy(folder, async (copy) => {
      const drive = join(scratch, `deleted-${deletion}`);
      mkdirSync(drive);
      const vault = new HarmedVault(copy);
      await vault.auth.unlock(PASSWORD);
      const backup = vault.backups.createBackup(drive);
      // The backup isn't awaited yet, so it can still be running when the papers go, after 0, 50,
      // 100, 150 or 200 ms.
      await wait(deletion * 50);
      const [first, ...others] = vault.store.listDocuments();
      for (const { id } of others) {
        vault.service.deleteDocument(id);
        vault.service.purgeDocument(id);
      }
      const { backupPath } = await backup;
      const { ok } = await vault.backups.verifyBackupSource(backupPath);
      // The first paper is kept. A vault without papers would prove nothing, so such a round
      // doesn't count as unharmed.
      if (ok && first) unharmed++;
      vault.close();
    });
  return { harm: 'papers deleted while backing up', times: DELETIONS, unharmed };
}
