/*
 * Exercises what a password or recovery key change does to copies of the vault lying beside it.
 * Each test copies the live data folder to a sibling name, changes a secret through the live
 * vault, and then tries old and new secrets on a further copy opened under a home of its own.
 * Every test starts from a fresh temporary folder, vault and recovery key, all of which the
 * helpers share.
 */
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { listFormerVaults, removeFormerVaults } from '../backup/kept-vaults.ts';
import { VaultWithPassword } from '../testing/vault-with-password.ts';
import { authCopyPathFor } from './auth-record-file.ts';

const OLD = 'correct horse battery';
const NEW = 'tomorrow is another day';

let folder: string;
let vault: VaultWithPassword;
let recoveryKey: string;
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-kept-'));
  vault = new VaultWithPassword(join(folder, 'home'));
  ({ recoveryKey } = await vault.auth.setupMasterPassword(OLD));
});
afterEach(() => {
  vault.close();
  rmSync(folder, { recursive: true });
});

/** Keeps the vault as it is now, under the name that a restore or the start gives it. */
function keep(kind: 'pre-restore' | 'set-aside'): string {
  // The stamp is fixed, so a second copy of the same kind within one test would land in the same
  // folder.
  const path = `${vault.paths.dataRoot}-${kind}-20260102-030405-aabbcc`;
  cpSync(vault.paths.dataRoot, path, { recursive: true });
  return path;
}

/** Works with a kept vault as if it had been put back. */
async function inKept<Result>(
  path: string,
  work: (kept: VaultWithPassword) => Promise<Result>,
): Promise<Result> {
  // Unlocking and resetting write to this second copy alone, so the kept folder stays as the live
  // vault left it for later checks.
  const home = mkdtempSync(join(folder, 'put-back-'));
  cpSync(path, join(home, 'korvano'), { recursive: true });
  const kept = new VaultWithPassword(home);
  try {
    return await work(kept);
  } finally {
    kept.close();
  }
}

const former = () => listFormerVaults(vault.paths.dataRoot, vault.auth);

/** The vault gets a credential key of its own, as after a reset that had to give up the one before. */
async function replaceCredentialKey(): Promise<Uint8Array> {
  const { authFile } = vault.paths;
  const {
    wrappedCredentialKeyByPassword: _,
    wrappedCredentialKeyByRecovery: __,
    ...record
  } = JSON.parse(readFileSync(authFile, 'utf8'));
  // The copy of the record goes too, leaving only the stripped record to read. Finding no wrapped
  // key there, unwrapCredentialKey makes a random one under the password alone.
  rmSync(authCopyPathFor(authFile));
  writeFileSync(authFile, JSON.stringify(record));
  return vault.auth.unwrapCredentialKey(OLD);
}

test.each(['password', 'recovery key'])(
  'a password replaced by its %s opens no kept vault either, and passwords stored there stay readable',
  async (proof) => {
    const storedThere = await vault.auth.unwrapCredentialKey(OLD);
    const kept = [keep('pre-restore'), keep('set-aside')];
    // Were both keys equal, the checks below could not tell a kept key from the live one sealed in
    // its place.
    expect(await replaceCredentialKey()).not.toEqual(storedThere);
    if (proof === 'password') await vault.auth.changeMasterPassword(OLD, NEW);
    else await vault.auth.resetMasterPassword(recoveryKey, NEW);
    for (const path of kept)
      await inKept(path, async ({ auth }) => {
        await expect(auth.unlock(OLD)).rejects.toThrow('Invalid master password.');
        expect(await auth.unwrapCredentialKey(NEW)).toEqual(storedThere);
        // Resetting by recovery key shows that this half of the kept record still opens and yields
        // the same credential key.
        await auth.resetMasterPassword(recoveryKey, OLD);
        expect(await auth.unwrapCredentialKey(OLD)).toEqual(storedThere);
      });
    expect(former()).toEqual([]);
  },
);

test('a replaced recovery key opens no kept vault either', async () => {
  const credentialKey = await vault.auth.unwrapCredentialKey(OLD);
  const path = keep('pre-restore');
  const { recoveryKey: next } = await vault.auth.rotateRecoveryKey(credentialKey);
  await inKept(path, async ({ auth }) => {
    await expect(auth.unlockWithRecoveryKey(recoveryKey)).rejects.toThrow('does not open this vault');
    await auth.resetMasterPassword(next, NEW);
    expect(await auth.unwrapCredentialKey(NEW)).toEqual(credentialKey);
  });
  expect(former()).toEqual([]);
});

test('a kept vault that takes another password is told, and goes only when the person says so', async () => {
  await vault.auth.changeMasterPassword(OLD, NEW);
  const path = keep('set-aside');
  const before = readFileSync(join(path, 'config/auth.json'));
  // As after the restore of an older backup: nobody has typed the password that the kept vault takes.
  await vault.auth.resetMasterPassword(recoveryKey, OLD);
  // The reset sealed the kept record anew under OLD. Putting the earlier bytes back makes it take
  // NEW again, so the next change, proven with OLD, cannot open it.
  writeFileSync(join(path, 'config/auth.json'), before);
  rmSync(join(path, 'config/auth.json.copy'));
  await vault.auth.changeMasterPassword(OLD, 'yet another password');
  expect(readFileSync(join(path, 'config/auth.json'))).toEqual(before);
  expect(former()).toMatchObject([{ kind: 'set_aside' }]);

  // Another vault is none of this one's business, whatever its password.
  const stranger = new VaultWithPassword(join(folder, 'stranger'));
  // It shares the live password on purpose: its record does open, but gives a different vault key,
  // and that alone must keep it from being changed.
  await stranger.auth.setupMasterPassword('yet another password');
  stranger.close();
  const other = `${vault.paths.dataRoot}-pre-restore-other`;
  cpSync(stranger.paths.dataRoot, other, { recursive: true });
  const strangersRecord = readFileSync(join(other, 'config/auth.json'));
  await vault.auth.changeMasterPassword('yet another password', NEW);
  expect(readFileSync(join(other, 'config/auth.json'))).toEqual(strangersRecord);
  expect(former()).toHaveLength(1);

  // None of these names is a listed former vault: the live one, the stranger and a path leading
  // out of the folder.
  removeFormerVaults(vault.paths.dataRoot, vault.auth, ['korvano', 'korvano-pre-restore-other', '../home']);
  expect(existsSync(path)).toBe(true);
  removeFormerVaults(
    vault.paths.dataRoot,
    vault.auth,
    former().map(({ name }) => name),
  );
  // The live vault and the stranger have outlasted both calls.
  expect(readdirSync(join(folder, 'home')).sort()).toEqual(['korvano', 'korvano-pre-restore-other']);
});
