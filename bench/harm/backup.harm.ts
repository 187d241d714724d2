/*
 * Measures how backups and the vaults behind them stand up to harm, giving one HarmResult for each
 * kind. The run makes a folder backup and an archive of a prepared vault, changes bytes in both,
 * then edits the vault so that its old and its restored state can be told apart. Restores killed
 * midway and drives without room follow, all from that same folder backup, so each step must leave
 * it as it was found. The trials that fill a drive mount a tmpfs and need root.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { HarmResult } from './harm-result.ts';
import { HarmedVault, openHarmed, PASSWORD, prepareVault, withCopy } from './harmed-vault.ts';
import { runUntilKilled } from './kill-process.ts';

const FLIPS = 30;
const ARCHIVE_FLIPS = 10;
const KILLS = 30;
const PASSPHRASE = 'a passphrase for drives';
const DRIVE_SIZE = 4 * 2 ** 20;

/** Does harm to backups, and to vaults while they are backed up and restored. */
export async function run(): Promise<HarmResult[]> {
  // Replaced for the whole process and not put back.
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  const drive = mkdtempSync(join(tmpdir(), 'korvano-drive-'));
  try {
    const vault = new HarmedVault(folder);
    await vault.auth.unlock(PASSWORD);
    const { backupPath } = await vault.backups.createBackup(drive);
    const { archivePath } = await vault.backups.createCompressedBackup(drive, { passphrase: PASSPHRASE });
    const results = [
      await flipBytes('one byte of a folder backup changed', vault, backupPath, FLIPS),
      await flipBytes('one byte of an archive changed', vault, archivePath, ARCHIVE_FLIPS),
    ];
    // What a restore takes away must be there afterwards, or all of it be gone.
    for (const { id } of vault.store.listDocuments()) vault.store.saveDocumentUserNote(id, 'Changed since.');
    // Read after the notes are saved, while `contents` dates from before the backup. A restore
    // that ended gives `contents`, one that never took hold gives `changed`, and a mixture matches
    // neither.
    const changed = await vault.contents();
    // The trials below open and copy this same folder, so it is closed first.
    vault.close();
    results.push(await killRestores(folder, backupPath, [contents, changed]));
    results.push(...(await fillDrives(folder, backupPath, changed)));
    return results;
  } finally {
    rmSync(folder, { recursive: true, force: true });
    rmSync(drive, { recursive: true, force: true });
  }
}

/** Unharmed is who learns of it before they need the backup. */
async function flipBytes(
  harm: string,
  vault: HarmedVault,
  backupPath: string,
  times: number,
): Promise<HarmResult> {
  // An archive is a single file. A folder backup is taken apart into its files, directories left
  // out, and the flips go round them in turn.
  const files = statSync(backupPath).isDirectory()
    ? readdirSync(backupPath, { recursive: true, encoding: 'utf8' })
        .map((name) => join(backupPath, name))
        .filter((path) => statSync(path).isFile())
    : [backupPath];
  let unharmed = 0;
  for (let flip = 0; flip < times; flip++) {
    const path = files[flip % files.length] ?? backupPath;
    const whole = readFileSync(path);
    const bytes = Buffer.from(whole);
    // The middle of one of `times` equal stretches: with 30 flips in a file of 3000 bytes, flip 0
    // hits byte 50 and flip 29 byte 2950. Files of any length are thus struck from near their
    // start to near their end.
    const position = Math.floor((bytes.length * (flip + 0.5)) / times);
    // XOR with 1 turns over the lowest bit, so the new byte differs from the old one whatever it
    // was.
    bytes[position] = (bytes[position] ?? 0) ^ 1;
    writeFileSync(path, bytes);
    // Only a rejection counts as noticed; a verification that resolves has missed the change.
    const isNoticed = await vault.backups.verifyBackupSource(backupPath, { passphrase: PASSPHRASE }).then(
      () => false,
      () => true,
    );
    if (isNoticed) unharmed++;
    // Put back before the next flip, so that there is one changed byte at a time.
    writeFileSync(path, whole);
  }
  // Throws if the mended backup is still refused. Without this, a verification that rejects
  // everything would score full marks.
  await vault.backups.verifyBackupSource(backupPath, { passphrase: PASSPHRASE });
  return { harm, times, unharmed };
}

/**
 * Kills a restore in a fresh copy each time and asks which of the two states is found whole. The
 * order of `states` matters: the first is counted as restored, the second as old.
 */
async function killRestores(
  folder: string,
  backupPath: string,
  states: readonly ReadonlyMap<string, string>[],
): Promise<HarmResult> {
  const found = [0, 0];
  for (let kill = 0; kill < KILLS; kill++)
    await withCopy(folder, async (copy) => {
      // The wait grows by 40 ms a trial, from 0 to 1160 ms, so that the kills fall at different
      // moments of the restore.
      await runUntilKilled(join(import.meta.dirname, 'restoring-process.js'), [copy, backupPath], () =>
        wait(kill * 40),
      );
      // A copy that matches neither state adds to no count, and so lowers `unharmed`.
      for (const [index, state] of states.entries())
        if ((await openHarmed(copy, state)).state === 'whole') found[index] = (found[index] ?? 0) + 1;
    });
  const [restored = 0, old = 0] = found;
  return {
    harm: 'killed while restoring',
    times: KILLS,
    unharmed: restored + old,
    note: `the old vault ${old} times, the restored one ${restored} times`,
  };
}

/** A drive too small for the backup, one that fills up meanwhile, and a computer without room for the restore. */
async function fillDrives(
  folder: string,
  backupPath: string,
  contents: ReadonlyMap<string, string>,
): Promise<HarmResult[]> {
  const disk = mkdtempSync(join(tmpdir(), 'korvano-disk-'));
  const mount = (size: number) =>
    execFileSync('mount', ['-t', 'tmpfs', '-o', `size=${size}`, 'tmpfs', disk], { stdio: 'ignore' });
  const unmount = () => execFileSync('umount', ['-l', disk]);
  try {
    // Doubles as the test for root and as the 1 MiB drive of the first trial below. Where it
    // fails, zero trials are reported instead of an error.
    mount(2 ** 20);
  } catch {
    rmSync(disk, { recursive: true });
    return [{ harm: 'a full drive', times: 0, unharmed: 0, note: 'only root can try this' }];
  }
  const results: HarmResult[] = [];
  const vault = new HarmedVault(folder);
  await vault.auth.unlock(PASSWORD);
  // Uses up the mounted drive: it unmounts at the end, so each call needs a mount before it.
  const backUp = async (harm: string, meanwhile: () => void) => {
    // Success and failure both become text at once, so a rejection already has its handler while
    // `meanwhile` runs.
    const backup = vault.backups.createBackup(disk).then(
      () => 'a backup is there',
      (error: Error) => error.message,
    );
    meanwhile();
    const note = await backup;
    // The trial counts as unharmed when nothing named after korvano stays behind, be it half a
    // backup or a whole one. The message is only noted.
    const left = readdirSync(disk).filter((name) => name.includes('korvano'));
    results.push({ harm, times: 1, unharmed: Number(left.length === 0), note });
    unmount();
  };
  await backUp('a drive that is too small', () => {});
  mount(DRIVE_SIZE);
  await backUp('a drive that another program fills', () => {
    try {
      // Takes 3.5 of the 4 MiB, which leaves at most 512 KiB for the backup that has already
      // begun.
      writeFileSync(join(disk, 'other'), new Uint8Array(DRIVE_SIZE - 2 ** 19));
    } catch {
      // It is full now.
    }
  });
  vault.close();

  // Rounds each entry up to whole blocks of 4096 bytes, as a file takes up whole pages on a tmpfs:
  // 5000 bytes count as 8192.
  const sizeOf = (path: string): number =>
    readdirSync(path, { recursive: true, encoding: 'utf8' }).reduce(
      (sum, name) => sum + Math.ceil(statSync(join(path, name)).size / 4096) * 4096,
      0,
    );
  // The vault fits with about 1 MiB to spare, and that is all the restore gets.
  mount(sizeOf(folder) + 2 ** 20);
  cpSync(folder, disk, { recursive: true });
  const full = new HarmedVault(disk);
  await full.auth.unlock(PASSWORD);
  const note = await full.restore(backupPath).then(
    () => 'restored all the same',
    (error: Error) => error.message,
  );
  // The refused restore must leave the vault with the contents it had before.
  const { state } = await openHarmed(disk, contents);
  results.push({
    harm: 'a restore without room for it',
    times: 1,
    unharmed: Number(state === 'whole'),
    note,
  });
  // Needs the vault on the small disk, so it comes before the unmount.
  results.push(await backUpFromFullDrive(disk));
  unmount();
  rmSync(disk, { recursive: true });
  return results;
}

/** The drive that the backup goes to has room: the person must learn that it is the other one. */
async function backUpFromFullDrive(disk: string): Promise<HarmResult> {
  const drive = mkdtempSync(join(tmpdir(), 'korvano-drive-'));
  const vault = new HarmedVault(disk);
  // Unlocked while there is still room, so that what fails afterwards is the backup.
  await vault.auth.unlock(PASSWORD);
  try {
    writeFileSync(join(disk, 'other'), new Uint8Array(2 ** 24));
  } catch {
    // It is full now.
  }
  const note = await vault.backups.createBackup(drive).then(
    () => 'backed up all the same',
    (error: Error) => error.message,
  );
  vault.close();
  // Compares the wording itself, so a change to that message must be made here too. The other
  // drive must also be left empty.
  const isTold = note.includes('The drive that your vault is on is full') && readdirSync(drive).length === 0;
  rmSync(drive, { recursive: true });
  return { harm: "a backup while the vault's own drive is full", times: 1, unharmed: Number(isTold), note };
}
