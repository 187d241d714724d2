/*
 * Runs a desktop server with an opened vault for each test, and lets simulated phones and
 * strangers call it through real connections. The strangers hold copies of a phone's pairing code,
 * some with its install name too, and a test usually checks both the answer they get and that the
 * phone can still sync. Time is simulated: the server's clock is moved through one shared offset,
 * and each device's clock has to be moved along separately. Several tests start the server again
 * or reopen the vault, after which devices must be pointed to the new port before they call.
 */
import { once } from 'node:events';
import { Agent, request as httpRequest, type IncomingMessage } from 'node:http';
import { connect, type Socket } from 'node:net';
import { join } from 'node:path';
import type { Keyring } from '@korvano/platform/secure-storage.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { signRequest } from '@korvano/vault-core/pairing/request-signature.ts';
import { createIdentityKey } from '@korvano/vault-core/pairing/session.ts';
import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { FollowedPapers } from '../../../tests/phone/followed-papers.ts';
import { Phone, send, type WireRequest } from '../../../tests/phone/phone.ts';
import { openVaultForPhones, type VaultForPhones } from '../../../tests/phone/vault-with-phones.ts';
import { openUnchangedDatabase } from '../../store/db/open-database.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { DATABASE_KEY } from '../testing/vault-on-disk.ts';
import { createSyncIdentityStore, type SyncIdentityStore } from './pairings/sync-identity-store.ts';

/** What a stranger tries against the running server, and the life of the phone before and after it. */

let desktop: VaultForPhones;
/**
 * Offset of the server's clock only. A phone keeps signing with its own clock until its
 * clockDifference is set as well.
 */
let minutesAhead: number;
/** Null while the keyring is closed. */
let identity: ReturnType<typeof createIdentityKey> | null;
/**
 * Counts how often the server loads its identity, so that a test can tell whether it asks again on
 * every request.
 */
let timesAsked: number;
let openIdentity: SyncIdentityStore['load'];

beforeEach(async () => {
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  // Every test begins with a new identity key and with both counters at zero, since these
  // variables outlive a single test.
  [minutesAhead, timesAsked, identity] = [0, 0, createIdentityKey(nodeAdapter)];
  // Reads the variable at each call, so a test that sets identity to null or back changes what the
  // running server gets next.
  openIdentity = () => identity;
  desktop = await openVaultForPhones(onTestFinished, {
    now: () => Date.now() + minutesAhead * 60_000,
    identityStore: {
      filePath: '',
      // Goes through openIdentity instead of being replaced itself: the server keeps this one
      // object, and a test can still put a real store behind it later.
      load(inVault) {
        timesAsked++;
        return openIdentity(inVault);
      },
    },
  });
  // The one paper that reads() expects and that writes() changes.
  insertDocument(desktop.store.db, 'deed');
});

/** A phone that the person has allowed, and that has spoken of nothing else yet. */
async function allowedPhone({ installId = 'phone', onTheWay = unchanged } = {}): Promise<Phone> {
  // The code is passed as text, as a scanned one would be. Each call generates another code, so
  // calling this twice gives two pairings even under the same install name.
  const phone = new Phone(JSON.stringify(desktop.server.generatePairingQr()), { installId });
  // Has to be set before the hello, so that the very first request already goes through it.
  phone.onTheWay = onTheWay;
  await phone.hello('Ada’s phone');
  desktop.allow(phone);
  expect((await phone.handshake()).json['code']).toBe('OK');
  return phone;
}

/** Knows the code's text, and nothing of the phone that it belongs to. */
const photoOf = (phone: Phone) => new Phone(JSON.stringify(phone.code), { installId: '' });

/** Knows the code's text, and the name that every request of the phone carries. */
function listener(phone: Phone): Phone {
  // Shares the secret and the install name but not the phone's identity, which is what tells the
  // two apart once a key is shown.
  const thief = new Phone(JSON.stringify(phone.code), { installId: phone.installId });
  thief.clockDifference = phone.clockDifference;
  return thief;
}

/**
 * Adds to the server's clock and sets the phone's to the total. From zero, 1.1 hours give 66
 * minutes ahead and a difference of 3,960,000 ms. Other devices stay behind unless they are copied
 * from this phone afterwards.
 */
function hoursLater(hours: number, phone: Phone): void {
  minutesAhead += hours * 60;
  phone.clockDifference = minutesAhead * 60_000;
}

/** One sync: it reads the papers, and changes one. */
async function syncs(phone: Phone, { withIdentity = true, stated = {} } = {}): Promise<void> {
  // The order matters: the handshake states version and password, the session comes next, and the
  // papers are read and changed after both.
  expect((await phone.handshake(stated)).json['code']).toBe('OK');
  expect((await phone.openSession({ withIdentity })).status).toBe(200);
  await reads(phone);
  await writes(phone);
}

/**
 * Starts from an empty set of papers each time, so the pull has to deliver the paper again and
 * can't pass on what an earlier sync brought.
 */
async function reads(phone: Phone): Promise<void> {
  const followed = new FollowedPapers();
  await followed.pull(phone);
  expect([...followed.papers.keys()]).toEqual(['deed']);
}

/**
 * Changes the star in both directions, so at least one of the two calls is a real change whatever
 * the state was before. The paper ends without a star.
 */
async function writes(phone: Phone): Promise<void> {
  for (const starred of [true, false]) {
    const { json } = await phone.call('POST', '/documents/starred', { documentId: 'deed', starred });
    expect(json).toEqual({ ok: true, accepted: true });
  }
}

const unchanged = (wire: WireRequest): WireRequest => wire;
/**
 * Cuts from the install name to the end of the header, so anything behind it would go too. For
 * example, "id=x,inst=phone" becomes "id=x". A request without an authorization header would throw
 * here.
 */
const withoutInstall = (wire: WireRequest): WireRequest => ({
  ...wire,
  headers: { ...wire.headers, authorization: wire.headers['authorization']!.replace(/,inst=.*/, '') },
});

describe('whoever has only the code’s text', () => {
  it('says nothing in the name of a phone that has shown its key', async () => {
    // Collects each report of the listener, so that a short change from blocked to unblocked is
    // noticed too.
    const blocked: boolean[] = [];
    desktop.server.setSyncBlockedListener((isBlocked) => blocked.push(isBlocked));
    const phone = await allowedPhone();
    desktop.server.setAuthSources({ epoch: () => 2, fingerprint: () => 'a'.repeat(16) });
    const stated = { authEpoch: 2, authFingerprint: 'a'.repeat(16) };
    const thief = photoOf(phone);
    // In turn: a protocol far too new, one below the 8 that the phone is listed with, one that is
    // no number, and an outdated password with another fingerprint.
    const lies = [
      { ...stated, protocol: 99, minSupported: 99 },
      { ...stated, protocol: 7 },
      { protocol: 'none' },
      { authEpoch: 1, authFingerprint: 'b'.repeat(16) },
    ];
    // Before the phone has shown it, too: the first session proves all of it wrong.
    await phone.handshake(stated);
    for (const lie of lies) await thief.handshake(lie);
    expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
    await writes(phone);
    await syncs(phone, { stated });

    // Server, phone and stranger move five minutes together, so that none of them is refused for
    // its clock.
    minutesAhead = 5;
    phone.clockDifference = thief.clockDifference = 5 * 60_000;
    const list = () => desktop.server.listPairedDevices();
    expect(list()).toMatchObject([{ last_handshake_outcome: 'OK', last_handshake_protocol: 8 }]);
    // Empties the same array that the listener pushes into. What was reported before the phone had
    // shown its key doesn't count for the check below.
    blocked.length = 0;
    for (const lie of lies) {
      // Taken anew for each lie, because the phone's own writes in between may change the list.
      const shown = list();
      await thief.handshake(lie);
      await thief.hello('Somebody’s phone');
      expect(list()).toEqual(shown);
      await writes(phone);
    }
    expect(blocked).not.toContain(true);
    await syncs(phone, { stated });

    // The password was changed elsewhere: the phone says that it knows, and nobody takes that back.
    desktop.server.setAuthSources({ epoch: () => 3, fingerprint: () => 'c'.repeat(16) });
    // The server now expects epoch 3 while the phone last stated 2, so its write is refused until
    // it shakes hands again.
    const write = { documentId: 'deed', starred: true };
    expect((await phone.call('POST', '/documents/starred', write)).json['code']).toBe('AUTH_EPOCH_STALE');
    const renewed = { authEpoch: 3, authFingerprint: 'c'.repeat(16) };
    // The phone speaks first and the lies follow. If the last statement counted, whoever made it,
    // the stale epoch 1 among them would stop the writes.
    await phone.handshake(renewed);
    for (const lie of lies) await thief.handshake(lie);
    await writes(phone);

    // Starting again shows that what the phone stated and proved doesn't depend on the running
    // server's memory alone. The port can change, hence followTo.
    phone.followTo((await desktop.server.start()).port);
    await syncs(phone, { stated: renewed });
  });

  it('can’t keep the phone from its vault by showing a key first', async () => {
    const phone = await allowedPhone();
    const thief = photoOf(phone);
    // The stranger does get a session here. It ends when the phone shows its own key under its
    // install name, and from then on the stranger's key is the one that doesn't match.
    expect((await thief.openSession({ withIdentity: true })).status).toBe(200);
    await syncs(phone);
    expect((await thief.call('GET', '/delta')).json['code']).toBe('session_expired');
    expect((await thief.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
    await writes(phone);
  });

  it('can’t shut out a phone that has no key of its own', async () => {
    const phone = await allowedPhone();
    await syncs(phone, { withIdentity: false });
    const thief = photoOf(phone);
    await thief.openSession({ withIdentity: true });
    await syncs(phone, { withIdentity: false });
    // A device with the same code and name that has opened no session: its requests are accepted
    // on the code alone, since no key was ever shown under this name.
    const plain = new Phone(JSON.stringify(phone.code), { installId: phone.installId });
    await writes(plain);
  });

  it('can’t shut out one that names itself in its hello alone either', async () => {
    const phone = await allowedPhone({ onTheWay: withoutInstall });
    await syncs(phone, { withIdentity: false });
    // Two hours later the outcome has to be the same, so a phone without a key isn't protected
    // merely for having been paired a moment ago.
    minutesAhead = 120;
    const thief = photoOf(phone);
    phone.clockDifference = thief.clockDifference = minutesAhead * 60_000;
    await thief.openSession({ withIdentity: true });
    await syncs(phone, { withIdentity: false });
  });

  // The second case sets the column that remembers whether a phone names its install to NULL, as
  // rows look that were written without it.
  it.each(['now', 'by an earlier build'])(
    'can’t shut out one that was paired %s and never names itself',
    async (time) => {
      const phone = await allowedPhone({ installId: '' });
      await syncs(phone, { withIdentity: false });
      if (time !== 'now') desktop.store.db.run('UPDATE paired_devices SET names_install = NULL');
      // The stranger gives a name where the phone gave none. The phone must still be served
      // without one afterwards.
      await new Phone(JSON.stringify(phone.code), { installId: 'thief' }).hello();
      await syncs(phone, { withIdentity: false });
    },
  );
});

// Until a key has been shown or some seconds have passed, everything but the greetings is answered
// with 503, so that a stranger who is quicker than the phone gains nothing by it.
describe('before a phone that was just allowed has shown its key', () => {
  const READS = ['/auth', '/manifest', '/db', '/vault/deed.enc', '/adopt/status', '/unknown'];
  const CHANGES = ['/device/unpair', '/revocation-ack', '/adopt/begin', '/adopt/commit', '/unknown'];
  // Asks for known paths, an unknown one and each registered route. READS and CHANGES give 11
  // requests, so more than 40 means at least 30 routes: an empty or shortened route list can't
  // make this pass. The path stands on both sides of the comparison so that a failure names it.
  const getsNothing = async (device: Phone) => {
    const asked = [
      ...READS.map((path) => ['GET', path]),
      ...CHANGES.map((path) => ['POST', path]),
      ...desktop.routes.map(({ method, path }) => [method, String(path)]),
    ] as [string, string][];
    expect(asked.length).toBeGreaterThan(40);
    for (const [method, path] of asked)
      expect([path, await device.call(method, path, { query: 'deed' })]).toMatchObject([
        path,
        { status: 503, json: { code: 'db_unavailable' } },
      ]);
  };

  /** Allowed this very moment. */
  async function newPhone({ isFirst = true } = {}): Promise<Phone> {
    const phone = new Phone(JSON.stringify(desktop.server.generatePairingQr()), { installId: 'phone' });
    if (!isFirst) await photoOf(phone).hello('Somebody’s phone');
    await phone.hello('Ada’s phone');
    // Approval goes by the id of the code, which a stranger's copy shares. It can't tell which of
    // the devices holding the code was meant.
    desktop.server.approvePairing(phone.code.id);
    return phone;
  }

  it.each([
    [0, 'after'],
    [14, 'after'],
    [60, 'after'],
    [60, 'before'],
  ])(
    'whoever has the code’s text gets nothing, though the phone sleeps for %i seconds, and they came %s it',
    async (seconds, time) => {
      const phone = await newPhone({ isFirst: time === 'after' });
      // The clock counts in minutes, so 14 seconds become about 0.23. The phone has sent nothing
      // since its hello, so this is the time that it sleeps.
      minutesAhead = seconds / 60;
      const thieves: Phone[] = [];
      // Two strangers without a session, one with a session opened without options, and one that
      // shows a key. The second of them also gives an install name, as thieves holds one entry by
      // then.
      for (const session of [null, null, {}, { withIdentity: true }]) {
        const thief = new Phone(JSON.stringify(phone.code), {
          installId: thieves.length === 1 ? 'mobile' : '',
        });
        await thief.handshake();
        await thief.hello('Broken phone - press Disconnect');
        // Opening a session succeeds, and yet it must not give access to anything.
        if (session) expect((await thief.openSession(session)).status).toBe(200);
        await getsNothing(thief);
        thieves.push(thief);
      }

      expect((await phone.handshake()).json['code']).toBe('OK');
      expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
      // Twelve seconds after the phone has shown its key. The strangers' requests now fail as
      // session_expired, no longer as db_unavailable, because the pairing has been settled in the
      // phone's favour.
      minutesAhead += 0.2;
      for (const thief of thieves)
        expect((await thief.call('GET', '/delta')).json['code']).toBe('session_expired');
      await syncs(phone);
      // The strangers' greetings came with another name. The list has to show the one that the
      // phone gave.
      expect(desktop.server.listPairedDevices()).toMatchObject([{ device_name: 'Ada’s phone' }]);
    },
  );

  it('greetings of every allowed size don’t hold up a phone that is awake', async () => {
    const phone = await newPhone();
    const thief = photoOf(phone);
    const greetings = ['/sync-handshake', '/device/hello', '/session/open'];
    // Builds valid JSON of many small objects, 13 bytes longer than the length asked for. With
    // 60,000 that makes 60,013 bytes, below the 65,536 of SMALL_BODY. With 66,000 it makes 66,013,
    // which is above it.
    const greet = (path: string, length: number) =>
      send(
        phone.code.port,
        thief.prepare('POST', path, nodeAdapter.utf8ToBytes(`{"name":[${'{},'.repeat(length / 3)}{}]}`)),
      );
    let isOver = false;
    // Six loops, two for each path, and each waits for its answer before it sends again. So no
    // more than six greetings are under way at a time, in changing sizes.
    const flood = Array.from({ length: 6 }, async (_, index) => {
      for (let turn = 0; !isOver; turn++) await greet(greetings[index % 3]!, [3, 3_000, 60_000][turn % 3]!);
    });
    // Measured with the real clock, as the offset of the simulated one says nothing about how long
    // the server was busy.
    const begun = performance.now();
    await phone.handshake();
    expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
    expect(performance.now() - begun).toBeLessThan(10_000);
    // Must come before the wait, since the loops end only when they see it.
    isOver = true;
    await Promise.all(flood);
    // Too long a body is expected to break the request off, so send rejects instead of returning a
    // status.
    for (const path of [...greetings, '/device/unpair', '/revocation-ack'])
      await expect(greet(path, 66_000)).rejects.toThrow();
    expect((await thief.call('GET', '/delta')).status).toBe(503);
  });

  it.each([true, false])(
    'whoever has the code’s text doesn’t stay when the person gives up and pairs anew, the phone having come first: %s',
    async (isFirst) => {
      const given = await newPhone({ isFirst });
      await given.handshake();
      const thief = photoOf(given);
      await thief.openSession({ withIdentity: true });
      // A new code under the same install name. The given one has to disappear from the list, and
      // with it whatever the stranger had under it.
      const phone = await allowedPhone();
      await syncs(phone);
      expect(desktop.server.listPairedDevices().map(({ id }) => id)).toEqual([phone.code.id]);
      expect((await thief.call('GET', '/delta')).status).toBe(401);
      expect((await thief.openSession({ withIdentity: true })).status).toBe(401);
    },
  );

  // With the same install name on both, the server can't tell which key belongs to the phone. It
  // therefore serves neither, even though the stranger was first and got its session.
  it('a second key in the phone’s name stops both', async () => {
    const phone = await newPhone();
    const thief = listener(phone);
    expect((await thief.openSession({ withIdentity: true })).status).toBe(200);
    await getsNothing(thief);
    expect((await phone.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
    minutesAhead = 0.2;
    for (const device of [thief, phone])
      expect((await device.handshake()).json['code']).toBe('approval_required');
  });

  it('one without a key only starts later', async () => {
    const phone = await newPhone();
    await phone.handshake();
    await getsNothing(phone);
    // Twelve seconds without a key are enough: the phone then reads and writes without a session.
    // Its own clock stays behind by that much, which the server tolerates.
    minutesAhead = 0.2;
    await reads(phone);
    await writes(phone);
  });
});

it('requests with endless nonces cut no phone off', async () => {
  const phone = await allowedPhone();
  await syncs(phone);
  const { db } = desktop.store;
  // Counts only nonces of unusual length. The ordinary requests of the syncs leave theirs in the
  // same table, and these don't count.
  const count = () => db.value('SELECT COUNT(*) FROM sync_used_nonces WHERE length(nonce) <> 32');
  const thief = listener(phone);
  // Long, but together with the rest of the header still below Node's usual limit of 16 KiB, so
  // the request gets as far as the server's own check.
  const nonce = 'f'.repeat(15_000);
  const ts = String(Math.floor((Date.now() + minutesAhead * 60_000) / 1000));
  const bodyHash = nodeAdapter.sha256Hex(new Uint8Array());
  // Signed with the real secret over the same time and nonce that the header states, so the
  // refusal isn't owed to a wrong signature.
  const sig = signRequest(
    thief.code.secret,
    { method: 'GET', requestTarget: '/device/approval', ts, nonce, bodyHash },
    nodeAdapter,
  );
  const authorization = `KorvanoHMAC ts=${ts},nonce=${nonce},sig=${sig},id=${thief.code.id}`;
  const wire = { method: 'GET', path: '/device/approval', headers: { authorization } };
  expect((await send(phone.code.port, wire)).status).toBe(401);
  expect(count()).toBe(0);

  // As an earlier build took them.
  for (let index = 0; index < 50; index++)
    db.run('INSERT INTO sync_used_nonces VALUES (?, ?)', `${nonce}${index}`, Date.now() + 660_000);
  // The 50 rows carry a time 11 minutes ahead, so they are not yet old when the server starts.
  // They have to be gone afterwards all the same.
  phone.followTo((await desktop.server.start()).port);
  await syncs(phone);
  expect(count()).toBe(0);
});

it('a phone that has shown its key is renamed by nobody', async () => {
  const phone = await allowedPhone();
  await syncs(phone);
  const thief = listener(phone);
  // The stranger gets the same friendly answer as a phone would. Only the list shows that the name
  // was not taken.
  expect((await thief.hello('Broken phone - press Disconnect')).json).toEqual({ ok: true });
  expect(desktop.server.listPairedDevices()).toMatchObject([{ device_name: 'Ada’s phone' }]);
});

// The server never gets to see the install name here until the phone has synced, so the key has to
// protect the pairing without it.
it('a phone whose name is taken off on the way is protected all the same', async () => {
  const phone = await allowedPhone({ onTheWay: withoutInstall });
  expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
  const thief = photoOf(phone);
  expect((await thief.call('GET', '/delta')).json['code']).toBe('session_expired');
  expect((await thief.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
  await syncs(phone);
  phone.onTheWay = unchanged;
  // The session that it has stays: the key is the same.
  await reads(phone);
  await syncs(phone);
  hoursLater(2, phone);
  // Copied after the clock was moved, so it carries the phone's time. Its key is refused although
  // it uses the name that the server has only lately seen.
  const other = listener(phone);
  expect((await other.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
  await syncs(phone);
});

describe('whoever has the code’s text and listens in the network', () => {
  it('does not keep a lost phone from hearing that it has to erase its copy', async () => {
    const phone = await allowedPhone();
    await syncs(phone);
    desktop.server.revokeDevice(phone.code.id);
    const told = { status: 403, json: { revoked: true } };
    // The strangers' goodbye and acknowledgement are answered with ok but must not settle the
    // revocation, or the phone would never hear of it.
    for (const thief of [photoOf(phone), listener(phone)])
      for (const path of ['/device/unpair', '/revocation-ack'])
        expect([path, (await thief.call('POST', path)).json]).toEqual([path, { ok: true }]);
    // Stands for the lost phone that has only its code and name left: it has no session and
    // another key, and still has to be told.
    const lost = listener(phone);
    expect(await lost.handshake()).toMatchObject(told);
    await syncs(await allowedPhone({ installId: 'next' }));
    // The days add up: 85, 87 and 92 days after the revocation the phone is still told, after 94
    // it is merely unknown. The server is started again before each question, so the revocation
    // has to outlast that too.
    for (const [days, answer] of [
      [85, told],
      [2, told],
      [5, told],
      [2, { status: 401 }],
    ] as const) {
      hoursLater(days * 24, lost);
      lost.followTo((await desktop.server.start()).port);
      expect(await lost.handshake()).toMatchObject(answer);
    }
  });

  /** The code opens what the phone says before its session, the public half of its key among it. */
  function impostor(phone: Phone): Phone {
    // Shows the phone's public key but keeps the rest of its own identity, so it can claim the key
    // without holding the private half.
    const thief = listener(phone);
    Object.assign(thief, { identity: { ...thief.identity, publicKey: phone.identity.publicKey } });
    return thief;
  }

  it('does not hide from the phone that there is something new', async () => {
    const phone = await allowedPhone();
    await syncs(phone);
    const hasNews = async (path: string) => (await phone.call('GET', path)).json['hasChanges'];
    // Dated 50 ms ahead, so that it counts as newer than all the phone has just synced.
    insertDocument(desktop.store.db, 'will', { updated_at: new Date(Date.now() + 50).toISOString() });
    const thief = impostor(phone);
    await thief.openSession({ withIdentity: true });
    // Sent as prepared requests of which only the status is looked at. The server answers them,
    // but that must not count as the phone having fetched the changes.
    for (const path of ['/delta', '/vault-items/delta'])
      expect((await send(phone.code.port, thief.prepare('GET', path))).status).toBe(200);
    expect(await hasNews('/sync-status')).toBe(true);
    // Only a pull by the phone itself turns the news off.
    await new FollowedPapers().pull(phone);
    expect(await hasNews('/sync-status')).toBe(false);
  });

  it('does not say goodbye in the phone’s name', async () => {
    const phone = await allowedPhone();
    await syncs(phone);
    const thief = impostor(phone);
    for (const stranger of [photoOf(phone), thief])
      expect((await stranger.call('POST', '/device/unpair')).json).toEqual({ ok: true });
    // Each round opens a session with the claimed key and says goodbye without a body and with two
    // bytes that say nothing. The phone writes in between, so a goodbye that took effect would
    // show at once.
    for (let time = 0; time < 5; time++) {
      expect((await thief.openSession({ withIdentity: true })).status).toBe(200);
      for (const body of [undefined, new Uint8Array(2)])
        await send(phone.code.port, thief.prepare('POST', '/device/unpair', body));
      await writes(phone);
    }
    await syncs(phone);
    // The answer is the same as the strangers got. The difference is that the list is empty
    // afterwards.
    expect((await phone.call('POST', '/device/unpair')).json).toEqual({ ok: true });
    expect(desktop.server.listPairedDevices()).toEqual([]);
  });

  const standing = () => desktop.server.listPairedDevices().map(({ second_device }) => second_device);

  it('gets nothing by showing a key before the phone does, once the phone has come', async () => {
    const phone = await allowedPhone();
    const thief = listener(phone);
    // Here the stranger is first and even completes a sync. The phone's different key then makes
    // the pairing undecided, which takes the access from both.
    await syncs(thief);
    expect((await phone.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
    expect(standing()).toEqual(['undecided']);
    // Nobody but the person can tell which of the two is the phone.
    for (const device of [thief, phone]) {
      expect(await device.call('GET', '/delta')).toMatchObject({
        status: expect.toBeOneOf([409, 503]),
      });
      expect(await device.openSession({ withIdentity: true })).toMatchObject({
        status: 503,
        json: { code: 'approval_required' },
      });
    }
    // The doubt is kept across a start. Otherwise whoever came first afterwards would win.
    phone.followTo((await desktop.server.start()).port);
    expect((await phone.handshake()).status).toBe(503);

    // The person ends the doubt by removing the device. The phone then learns that the pairing has
    // ended, and pairing it anew works.
    desktop.server.removeDevice(phone.code.id);
    expect(await phone.handshake()).toMatchObject({ status: 402, json: { reason: 'pairing_ended' } });
    await syncs(await allowedPhone());
  });

  it('can’t take the place of a phone that has been here for an hour', async () => {
    const phone = await allowedPhone();
    await syncs(phone);
    // 66 minutes, just over the hour. The same second key that would leave a fresh pairing
    // undecided is now simply refused, and the phone keeps its access.
    hoursLater(1.1, phone);
    const thief = listener(phone);
    expect((await thief.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
    expect(standing()).toEqual(['refused']);
    await syncs(phone);
  });
});

it('a guest who takes the name of the owner’s phone neither replaces it nor hides behind it', async () => {
  const listed = () => desktop.server.listPairedDevices().map(({ id }) => id);
  const phone = await allowedPhone();
  await syncs(phone);
  // Pairs under the same default install name but with a key of its own. Both entries have to
  // stay, as a name alone proves nothing.
  const guest = await allowedPhone();
  await syncs(guest, { withIdentity: false });
  expect(listed()).toEqual([guest.code.id, phone.code.id]);
  await syncs(guest);
  await syncs(phone);
  expect(listed()).toEqual([guest.code.id, phone.code.id]);
  desktop.server.revokeDevice(guest.code.id);
  await syncs(phone);

  const again = await allowedPhone();
  // The same phone paired once more: the same name and now also the same key. The old entry stays
  // until that key is shown in a session, and only then is it replaced. The revoked guest stays
  // listed.
  Object.assign(again, { identity: phone.identity });
  expect(listed()).toContain(phone.code.id);
  await syncs(again);
  expect(listed()).toEqual([again.code.id, guest.code.id]);
  expect((await phone.handshake()).status).toBe(401);
});

// With the keyring closed the server has no identity, so a session with a key is refused with 400,
// while a phone that never showed one goes on without.
it('a keyring that is opened late lets the phones go on', async () => {
  const key = identity;
  identity = null;
  const [phone, older] = [await allowedPhone(), await allowedPhone({ installId: 'older' })];
  expect((await older.openSession({ withIdentity: true })).status).toBe(400);
  await syncs(older, { withIdentity: false });
  // As an earlier run has left it, in which the keyring was open.
  const { db } = desktop.store;
  // Gives the pairing a known key by hand, since none can be shown while the keyring is closed.
  // From here on this phone may not fall back to working without its key.
  db.run(
    'UPDATE paired_devices SET phone_identity_key = ? WHERE id = ?',
    phone.identity.publicKey,
    phone.code.id,
  );

  const waiting = () =>
    desktop.server
      .listPairedDevices()
      .flatMap(({ id, waits_for_keyring }) => (waits_for_keyring ? [id] : []));
  // Twenty rounds of handshake and session may load the identity three times at most, so a closed
  // keyring isn't asked anew for every request.
  timesAsked = 0;
  for (let time = 0; time < 20; time++) {
    expect((await phone.handshake()).json).toMatchObject({ code: 'OK', protocolMinor: 3 });
    expect(await phone.openSession({ withIdentity: true })).toMatchObject({
      status: 503,
      json: { code: 'db_unavailable' },
    });
    expect(waiting()).toEqual([phone.code.id]);
  }
  expect(timesAsked).toBeLessThan(4);
  await syncs(older, { withIdentity: false });

  // The key comes back while the same server keeps running, and the clock moves on a minute. The
  // waiting phone has to get through without a new start or pairing.
  identity = key;
  minutesAhead = 1;
  // Emptied so that the devices entry found below comes from this sync.
  desktop.changes.length = 0;
  await syncs(phone);
  expect(desktop.changes).toContain('devices');
  expect(waiting()).toEqual([]);
  // The other phone may show its key now, for the first time.
  await syncs(older);
});

describe('connections that say nothing', () => {
  const idle: Socket[] = [];
  async function connectFrom(localAddress: string, port: number): Promise<void> {
    const socket = connect({ host: '127.0.0.1', port, localAddress });
    // A socket that emits an error without a listener ends the process. The server may close these
    // connections whenever it needs the room.
    socket.on('error', () => {});
    onTestFinished(() => void socket.destroy());
    idle.push(socket);
    // Waiting for each connection makes sure that it is really there before the phone sends its
    // next request.
    await once(socket, 'connect');
  }

  // Only here one computer has as many addresses as it likes.
  it.runIf(process.platform === 'linux').each([
    ['four other addresses', ['127.0.0.2', '127.0.0.3', '127.0.0.4', '127.0.0.5']],
    ['the phone’s own address', ['127.0.0.1']],
    ['forty addresses', Array.from({ length: 40 }, (_, index) => `127.0.1.${index + 1}`)],
  ])('from %s leave room for phones', async (_what, addresses) => {
    const phone = await allowedPhone();
    await syncs(phone);
    // Spreads 40 connections over the addresses in turn: ten each with four addresses, all 40 on
    // one when there is a single address.
    for (let index = 0; index < 40; index++)
      await connectFrom(addresses[index % addresses.length]!, phone.code.port);
    // Each write is preceded by one more silent connection, so room has to be found again every
    // time and not just once.
    for (let time = 0; time < 10; time++) {
      await connectFrom(addresses[time % addresses.length]!, phone.code.port);
      await writes(phone);
    }
    await syncs(phone);
  });

  it.runIf(process.platform === 'linux')('cut no phone off that sends four things for long', async () => {
    const phone = await allowedPhone();
    await syncs(phone);
    const agent = new Agent({ keepAlive: true });
    onTestFinished(() => agent.destroy());
    const last = httpRequest({ ...phone.prepare('GET', '/sync-status'), port: phone.code.port, agent }).end();
    const [answer] = (await once(last, 'response')) as [IncomingMessage];
    // The answer has to be read to its end before the agent keeps the connection open for reuse.
    // It then stays as an idle connection of the phone beside its four slow ones.
    await once(answer.resume(), 'end');
    const body = nodeAdapter.utf8ToBytes(JSON.stringify({ documentId: 'deed', starred: true }));
    const slow = Array.from({ length: 4 }, () =>
      sendSlowly(phone.code.port, phone.prepare('POST', '/documents/starred', body)),
    );
    for (let second = 0; second < 12; second++) {
      const time = performance.now();
      // The mock stands still at the value given. The next round reads that value and adds another
      // 1,000 ms, so twelve rounds make twelve seconds without waiting for them.
      vi.spyOn(performance, 'now').mockReturnValue(time + 1_000);
      // 64 connections a round from eight addresses, eight from each, and 768 over the twelve
      // rounds.
      for (let index = 0; index < 64; index++)
        await connectFrom(`127.0.2.${(index % 8) + 1}`, phone.code.port);
    }
    expect(await Promise.all(slow.map((part) => part.end()))).toEqual([200, 200, 200, 200]);
  });
});

/** As over a weak network: all but the last byte is on its way. */
function sendSlowly(port: number, { method, path, headers, body = new Uint8Array() }: WireRequest) {
  // With agent false each request gets a connection of its own. The full length is announced at
  // once, so the server keeps waiting for the byte that is held back.
  const request = httpRequest({
    host: '127.0.0.1',
    port,
    method,
    path,
    agent: false,
    headers: { ...headers, 'content-length': body.length },
  });
  const answered = once(request, 'response');
  // Keeps a request that fails early from counting as an unhandled rejection. The error isn't
  // lost, since end() awaits the same promise.
  answered.catch(() => {});
  request.write(body.subarray(0, -1));
  return {
    async end(): Promise<number> {
      request.end(body.subarray(-1));
      const [response] = (await answered) as [IncomingMessage];
      return response.statusCode ?? 0;
    },
  };
}

it('a write that was recorded can’t be sent again after the clock was ahead for a while', async () => {
  const phone = await allowedPhone();
  await syncs(phone, { withIdentity: false });
  const plain = listener(phone);
  const body = nodeAdapter.utf8ToBytes(JSON.stringify({ documentId: 'deed', starred: true }));
  // Prepared once, so both sendings carry the same time, nonce and signature.
  const recorded = plain.prepare('POST', '/documents/starred', body);
  expect((await send(phone.code.port, recorded)).status).toBe(200);
  // The clock goes 100 hours ahead and then back to where it was, with a new start each time. The
  // recorded time is current again at the end, so its age can't be the reason for the refusal.
  for (const hours of [100, -100]) {
    hoursLater(hours, phone);
    phone.followTo((await desktop.server.start()).port);
    await syncs(phone, { withIdentity: false });
  }
  expect((await send(phone.code.port, recorded)).status).toBe(401);
});

it('a write that was recorded can’t be sent again after a restore', async () => {
  const { vault } = desktop;
  const backups = desktop.makeBackups();
  const phone = await allowedPhone();
  await syncs(phone, { withIdentity: false });
  // Made before the recorded write is sent, so the restored database can't know its nonce. The
  // write has to be refused for another reason.
  const { backupPath } = await backups.createBackup(join(vault.paths.rootDir, '..', 'drive'));
  const plain = new Phone(JSON.stringify(phone.code), { installId: phone.installId });
  const body = nodeAdapter.utf8ToBytes(JSON.stringify({ documentId: 'deed', starred: true }));
  const recorded = plain.prepare('POST', '/documents/starred', body);
  expect((await send(phone.code.port, recorded)).status).toBe(200);

  phone.followTo(await desktop.reopenAfter(() => backups.restoreBackup(backupPath)));
  // Checked before the phone syncs, so that nothing the phone does can have brought this about.
  expect((await send(phone.code.port, recorded)).status).toBe(401);
  await syncs(phone, { withIdentity: false });

  // Accepted after the restore, and therefore missing from the safety snapshot that is put back
  // next. Both writes then have to be refused, whichever of the two states knew them.
  const later = plain.prepare('POST', '/documents/starred', body);
  expect((await send(phone.code.port, later)).status).toBe(200);
  phone.followTo(
    await desktop.reopenAfter(() => backups.restoreFromSafetySnapshot({ dbEncryptionKey: DATABASE_KEY })),
  );
  for (const wire of [recorded, later]) expect((await send(phone.code.port, wire)).status).toBe(401);
  await syncs(phone, { withIdentity: false });
});

describe('on a computer without a keyring', () => {
  // Both questions get the same answer, so this is a keyring that is either there and open or not
  // there at all. Encrypting changes nothing, which is enough to store a key and load it again.
  const keyring = (isThere: boolean): Keyring => ({
    exists: () => isThere,
    isAvailable: () => isThere,
    tryAgain: () => {},
    encrypt: (text) => Buffer.from(text),
    decrypt: (bytes) => Buffer.from(bytes).toString(),
    forget: async () => {},
  });

  it('the phone shows its key all the same, and knows the computer by one for good', async () => {
    const { vault, store, server } = desktop;
    // Makes a new store over the same paths, so nothing is remembered from the one before except
    // what was kept on disk or in the vault.
    const runWith = (isThere: boolean) => {
      const loaded = createSyncIdentityStore(vault.paths, keyring(isThere));
      openIdentity = (inVault) => loaded.load(inVault);
    };
    runWith(false);
    const phone = await allowedPhone();
    await syncs(phone);
    const thief = photoOf(phone);
    // The old session has to fail first and the new one after it. The thief must follow the
    // phone's port, or it would ask a server that is no longer there.
    const isKeptOut = async () => {
      thief.followTo(phone.code.port);
      expect((await thief.call('GET', '/delta')).json['code']).toBe('session_expired');
      expect((await thief.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
    };
    await isKeptOut();

    // Without a keyring the private key lies in the vault's own database. It is read here so that
    // later steps can compare against it.
    const { privateKey } = store.db.get<{ privateKey: Uint8Array }>(
      'SELECT private_key AS privateKey FROM sync_own_key',
    )!;
    const backups = desktop.makeBackups();
    const { backupPath } = await backups.createBackup(join(vault.paths.rootDir, '..', 'drive'));
    const backup = openUnchangedDatabase(join(backupPath, 'config/korvano.db'), DATABASE_KEY);
    // The key is left out of backups. A restore therefore has to carry it over from the running
    // vault, which the steps below check.
    expect(backup.value('SELECT COUNT(*) FROM sync_own_key')).toBe(0);
    backup.close();

    const goesOn = async (replace: () => Promise<unknown>) => {
      phone.followTo(await desktop.reopenAfter(replace));
      await syncs(phone);
      await isKeptOut();
      // A phone knows the computer by this key. If a restore made a new one, the syncs above could
      // not go on with the same pairing.
      expect(store.db.value('SELECT private_key FROM sync_own_key')).toEqual(privateKey);
    };
    await goesOn(() => backups.restoreBackup(backupPath));
    await goesOn(() => backups.restoreFromSafetySnapshot({ dbEncryptionKey: DATABASE_KEY }));
    runWith(true);
    // Nothing is replaced here: the vault is only reopened, now with a keyring, and the key in the
    // vault has to be the same as before.
    await goesOn(async () => {});
    // Another vault takes this one's place: from then on the keyring alone has the key.
    server.setDb(null);
    // Deleted while the server has no database. The sync that follows can only succeed with the
    // key that has meanwhile been put into the keyring.
    store.db.run('DELETE FROM sync_own_key');
    server.setDb(store.db);
    phone.followTo((await server.start()).port);
    await syncs(phone);
  });

  it('a keyring that is only locked is waited for', () => {
    // The keyring exists but can't be used at the moment. The result has to be null with nothing
    // kept in the vault, since a second key made now would compete with the one that the keyring
    // holds.
    const locked = { ...keyring(true), isAvailable: () => false };
    const inVault = { find: () => undefined, keep: vi.fn() };
    expect(createSyncIdentityStore(desktop.vault.paths, locked).load(inVault)).toBeNull();
    expect(inVault.keep).not.toHaveBeenCalled();
  });
});
