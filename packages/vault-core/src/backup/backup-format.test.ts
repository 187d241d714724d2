/*
 * Takes the backup format from its limits on key derivation, versions and passphrases through the
 * plain bundle to the sealed archive. A small bundle of two files is assembled, written, verified,
 * sealed and opened again; most refusals are provoked by changing a single value of something good
 * and are told apart by their message. The tests of the archive share one envelope that is sealed
 * before them, so they work on copies or on its text and leave the object itself as it is.
 */
import { beforeAll, describe, expect, it, onTestFinished } from 'vitest';
import { desktopBackupAdapter } from '../node/backup-adapter.ts';
import { assertAdapter, type BackupAdapter } from './adapter.ts';
import { assembleBundle, assertBundleIntact, type BackupBundle, verifyBundle } from './bundle.ts';
import { configureBundle } from './bundle-settings.ts';
import {
  type BackupEnvelope,
  openEnvelope,
  parseEnvelope,
  readPassphraseHint,
  sealBundle,
} from './envelope.ts';
import { assertKdfCost, assertSupportedFormatVersion, validateBackupPassphrase } from './format.ts';
import { assertRestorableOn, canRestoreDatabaseOn, SQLITE_MAGIC } from './restorable.ts';
import { BUNDLE_V2_MAGIC, deserializeBundle, serializeBundle } from './serialize-bundle.ts';

/**
 * With a fixed time, a bundle made anew inside an expectation can equal the one that was sealed
 * earlier, and `createdAt` can be compared literally.
 */
const adapter: BackupAdapter = { ...desktopBackupAdapter, now: () => '2026-01-02T03:04:05.678Z' };
const PASSPHRASE = 'ten or more';
const bytes = (text: string) => new TextEncoder().encode(text);

/**
 * The default database does not begin like a plain SQLite file, which the tests for phones rely
 * on. The second file has a backslash, quotes and an umlaut in its path, and its content takes 7
 * bytes in UTF-8 because the "ö" takes two.
 */
function makeBundle(database: Uint8Array = bytes('encrypted, from its first byte on')): BackupBundle {
  return assembleBundle(
    {
      files: [
        { relativePath: 'config/korvano.db', bytes: database },
        { relativePath: 'vault\\ä "b".pdf.enc', bytes: bytes('körper') },
      ],
      dbKeyHex: 'ab'.repeat(32),
      databaseCipher: 'sqlcipher',
      platform: 'desktop',
      schemaVersion: 8,
    },
    adapter,
  );
}

/** The bundle with other values somewhere inside. */
function changed(bundle: BackupBundle, change: (copy: Record<string, any>) => void): BackupBundle {
  // A deep copy, so that a change inside `files` or `manifest` does not reach the bundle that was
  // passed in. JSON loses nothing here, as the contents are base64 text.
  const copy = JSON.parse(JSON.stringify(bundle)) as BackupBundle;
  change(copy);
  return copy;
}

describe('limits of what an archive may ask for', () => {
  // A cost that is absent is refused and not filled in, and a fraction is refused like an excess.
  // `toString` is there because every plain object inherits a property of that name, which a
  // careless lookup would find.
  it.each([
    [{ name: 'argon2id', timeCost: 3, memoryCost: 32767 }, 'weak key derivation (argon2id memoryCost=32767)'],
    [{ name: 'argon2id', memoryCost: 65536 }, 'weak key derivation (argon2id timeCost=undefined)'],
    [{ name: 'argon2id', timeCost: 3, memoryCost: 262145 }, 'more key-derivation work'],
    [{ name: 'argon2id', timeCost: 3, memoryCost: 65536.5 }, 'more key-derivation work'],
    [
      { name: 'argon2id', timeCost: 3, memoryCost: 65536, parallelism: 5 },
      'Maximum acceptable: parallelism=4',
    ],
    [{ name: 'scrypt', N: 262144, r: 16 }, 'scrypt r=16'],
    [{ name: 'toString' }, 'unknown key-derivation scheme ("toString")'],
    [{}, 'unknown key-derivation scheme ("missing")'],
  ])('refuses %j', (kdf, message) => {
    expect(() => assertKdfCost(kdf)).toThrow(message);
  });

  // 262144 is the highest memory cost that passes, as 262145 is refused above. For scrypt a
  // missing `r` is no reason to refuse.
  it.each([
    { name: 'argon2id', timeCost: 2, memoryCost: 262144 },
    { name: 'scrypt', N: 16384 },
  ])('takes %j', (kdf) => {
    expect(assertKdfCost(kdf).name).toBe(kdf.name);
  });

  it('refuses newer versions and short passphrases alone', () => {
    expect(() => assertSupportedFormatVersion('bundle', 3, 2)).toThrow(
      "This backup's bundle format (v3) is newer than this version of Korvano supports (up to v2). Update Korvano, then try restoring again.",
    );
    // Only a number above the supported one counts as newer; a missing version or a text passes
    // this check.
    for (const version of [undefined, '2', 'none']) assertSupportedFormatVersion('bundle', version, 2);
    expect(() => validateBackupPassphrase('123456789')).toThrow('at least 10 characters');
    // Eight digits and two blanks make the ten characters: blanks count, and they are not trimmed
    // away.
    expect(validateBackupPassphrase(' 12345678 ')).toBe(' 12345678 ');
  });

  it('names what an adapter lacks', () => {
    const { gunzip: _, ...half } = adapter;
    expect(() => assertAdapter(half as BackupAdapter)).toThrow('Backup adapter is missing: gunzip.');
  });
});

describe('a bundle', () => {
  it('is the same after both ways to write it', () => {
    const bundle = makeBundle();
    const json = serializeBundle(bundle, adapter);
    expect(new TextDecoder().decode(json)).toBe(JSON.stringify(bundle));
    expect(deserializeBundle(json, adapter)).toEqual(bundle);
    const container = serializeBundle(bundle, adapter, { version: 2 });
    // The container gives back the same content; only the version tells which way it was written.
    expect(deserializeBundle(container, adapter)).toEqual({ ...bundle, version: 2 });
    assertBundleIntact(deserializeBundle(container, adapter), adapter);
    for (const length of [9, 12, container.length - 1])
      expect(() => deserializeBundle(container.subarray(0, length), adapter)).toThrow('truncated');
    // A lone brace is no JSON. This has to be told apart from a container that was cut short.
    expect(() => deserializeBundle(bytes(`${BUNDLE_V2_MAGIC}\0\0\0\x01{`), adapter)).toThrow(
      'could not be read',
    );
  });

  // "more" has 4 bytes where the manifest says 7, so the size gives it away. "abcdefg" has exactly
  // 7, so only the checksum can.
  it.each<[string, (copy: any) => void, string]>([
    [
      'one byte more',
      ({ files }) => (files[1].contentBase64 = btoa('more')),
      'is 4 bytes but the manifest says 7',
    ],
    [
      'another byte',
      ({ files }) => (files[1].contentBase64 = btoa('abcdefg')),
      'does not match its recorded checksum',
    ],
    ['no digest', ({ manifest }) => delete manifest.files[0].sha256, 'config/korvano.db does not match'],
    ['a file less', ({ files }) => files.pop(), 'missing from the backup'],
    ['a file twice', ({ files }) => files.push(files[0]), 'config/korvano.db appears twice in the backup'],
  ])('with %s is not intact', (_name, change, problem) => {
    expect(() => assertBundleIntact(changed(makeBundle(), change), adapter)).toThrow(
      /^This backup failed its integrity check and was not restored:\n- /,
    );
    // `verifyBundle` returns the problems in a list, where `assertBundleIntact` throws them as one
    // message.
    expect(verifyBundle(changed(makeBundle(), change), adapter).problems.join()).toContain(problem);
  });

  it('vouches for no file that its manifest does not name', () => {
    // A file that the manifest does not name leaves the bundle intact but is reported, so that a
    // caller can leave it out.
    const bundle = changed(makeBundle(), ({ files }) => files.push({ relativePath: 'x', contentBase64: '' }));
    expect(verifyBundle(bundle, adapter)).toMatchObject({ ok: true, unlisted: ['x'] });
    // Index 2 is the file added above, behind the two of `makeBundle`. A path that leads out of
    // the backup throws even here, instead of joining the list of problems.
    const escaping = changed(bundle, ({ files }) => (files[2].relativePath = '../x'));
    expect(() => verifyBundle(escaping, adapter)).toThrow('escapes the backup');
  });

  it('is refused on a phone by the bytes of its database, whatever it declares', () => {
    // This setting outlasts the call, so it is put back when the test finishes, even if an
    // expectation fails.
    configureBundle({ databaseEntry: 'config/korvano.db' });
    onTestFinished(() => configureBundle({}));
    const declaredPlain = changed(makeBundle(), ({ database }) => (database.cipher = 'none'));
    // Without an adapter only the declared cipher is judged, and "none" passes. With one, the
    // first bytes of the database decide.
    expect(canRestoreDatabaseOn(declaredPlain, 'mobile')).toEqual({ ok: true });
    expect(() => assertRestorableOn(declaredPlain, 'mobile', adapter)).toThrow('made on a computer');
    // Still declared as `sqlcipher`, yet it begins like a plain SQLite file and is therefore
    // accepted.
    const plain = makeBundle(new Uint8Array([...SQLITE_MAGIC, 1]));
    expect(canRestoreDatabaseOn(plain, 'mobile', adapter)).toEqual({ ok: true });
    expect(canRestoreDatabaseOn(makeBundle(), 'desktop', adapter)).toEqual({ ok: true });
  });
});

describe('an archive', () => {
  let envelope: BackupEnvelope;
  beforeAll(async () => {
    envelope = await sealBundle(makeBundle(), PASSPHRASE, adapter, { passphraseHint: '  the usual ' });
  });

  it('gives back what was sealed, and its hint before that', async () => {
    const read = parseEnvelope(JSON.stringify(envelope));
    expect(read && readPassphraseHint(read)).toBe('the usual');
    expect(read).toMatchObject({ version: 3, fileCount: 2, createdAt: '2026-01-02T03:04:05.678Z' });
    expect(await openEnvelope(read as BackupEnvelope, PASSPHRASE, adapter)).toEqual({
      bundle: makeBundle(),
      isMended: false,
    });
  });

  // Hint and time can be read without the passphrase, but changing either keeps the archive
  // closed. The cheap key is reported as weak and not as a change, so its cost is judged before
  // anything is decrypted. A passphrase of nine characters fails for its length, not as a wrong
  // one.
  it.each([
    ['another passphrase', {}, 'another one', 'Check the passphrase'],
    ['a short passphrase', {}, '123456789', 'at least 10 characters'],
    ['another hint', { passphraseHint: 'call 555' }, PASSPHRASE, 'changed or damaged'],
    ['another time', { createdAt: '2030-01-01T00:00:00.000Z' }, PASSPHRASE, 'changed or damaged'],
    ['no salt', { salt: null }, PASSPHRASE, 'damaged and cannot be restored'],
    ['a number that is none', { totalBytes: -1e99 }, PASSPHRASE, 'damaged and cannot be restored'],
    ['a field more', { note: 'x' }, PASSPHRASE, 'changed or damaged'],
    ['a newer version', { version: 4 }, PASSPHRASE, 'Update Korvano'],
    [
      'a cheap key',
      { kdf: { name: 'argon2id', timeCost: 3, memoryCost: 8 } },
      PASSPHRASE,
      'weak key derivation',
    ],
  ])('stays closed with %s', async (_name, change, passphrase, message) => {
    await expect(
      openEnvelope({ ...envelope, ...change } as BackupEnvelope, passphrase, adapter),
    ).rejects.toThrow(message);
  });

  it('opens with its passphrase as another keyboard sends it', async () => {
    const typed = 'Grüße aus Đà Nẵng';
    // NFD writes "ü" as a letter and a mark, NFC as one character. The bytes differ, so both must
    // be brought to one form before a key is derived.
    const sealed = await sealBundle(makeBundle(), typed.normalize('NFD'), adapter);
    expect(await openEnvelope(sealed, typed.normalize('NFC'), adapter)).toMatchObject({ isMended: false });
  });

  it.each(['"', '\\', '=', '-', '�', 'A', 'B'])('opens with %j in place of a character', async (damage) => {
    const text = JSON.stringify(envelope);
    // 14 is the length of `"ciphertext":"`, so this is the first character of the ciphertext.
    const start = text.indexOf('"ciphertext":"') + 14;
    // An "A" is what stands in for a character that cannot be decoded.
    for (const place of [start, text.indexOf('A', start), text.length - 100, text.length - 7]) {
      // One character replaces one, so the length stays. A quote or a backslash can make the text
      // invalid JSON, and `parseEnvelope` still has to find the envelope in it.
      const damaged = parseEnvelope(text.slice(0, place) + damage + text.slice(place + 1));
      // `isMended` is not compared: an "A" put in place of an "A" damages nothing.
      const { bundle } = await openEnvelope(damaged as BackupEnvelope, PASSPHRASE, adapter);
      expect(bundle).toEqual(makeBundle());
    }
  });

  it('is refused for a vault that no text can hold', async () => {
    const { manifest, ...rest } = makeBundle();
    // Only the declared total is large, so the refusal has to come from that number. In base64 it
    // would be about 507 million characters, close to the longest string that V8 can hold.
    const large = { ...rest, manifest: { ...manifest, totalBytes: 380_000_001 } };
    await expect(sealBundle(large, PASSPHRASE, adapter)).rejects.toThrow('Create a folder backup instead');
  });

  // Text without an envelope gives null and no exception. The second one names a format but breaks
  // off there, so reading damaged JSON must not go as far as accepting this.
  it.each(['', '{"format":"korvano-encrypted-backup-v3"', '[]', 'null', '{}'])(
    'is not found in %j',
    (text) => {
      expect(parseEnvelope(text)).toBeNull();
    },
  );
});
