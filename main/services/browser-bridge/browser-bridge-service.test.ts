/*
 * Runs a bridge on a Unix socket in a temporary folder and talks to it as scripted extensions do,
 * through the wrapper of the native host, or as a bare socket client. Vault, session and step-up
 * service keep real state, while the person's part is played by `answers`, `isOn` and the
 * `askForSecrets` mock, which the bridge reaches through closures, so a test can change them in
 * the middle of a request. Most tests follow one path: pair, get an offer through detect or
 * search, then reveal from that offer. Each test gets its own folder, vault and bridge.
 */
import { chmodSync, existsSync, mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { loadPeerCredentials } from '@korvano/platform/peer-credentials.ts';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { Services } from '../../bootstrap/build-steps.ts';
import { registerAutofillIpc } from '../../ipc/register-autofill-ipc.ts';
import { createStepUpService } from '../auth/step-up-service.ts';
import { CREDENTIAL_KEY, openTestCredentials, type TestCredentials } from '../testing/credential-vault.ts';
import { ScriptedExtension } from '../testing/scripted-extension.ts';
import type { AutofillSwitch } from './autofill-switch.ts';
import { MAX_PENDING_FRAME_BYTES } from './bridge-connection.ts';
import { type BrowserBridgeOptions, BrowserBridgeService } from './browser-bridge-service.ts';
import { addExtensionId } from './extension-ids.ts';
import { NativeHostRegistration, originOf } from './native-host-registration.ts';
import { pauseServingBrowsers } from './serve-browsers.ts';

/**
 * Thirty-two letters from a to p, the form that Chromium gives its extension ids.
 */
const EXTENSION_ID = 'abcdefghijklmnopabcdefghijklmnop';
const ORIGIN = originOf(EXTENSION_ID);
const SITE = 'https://accounts.harbour.example';
const LOGIN_FIELDS = ['username', 'password', 'totp'] as const;

let folder: string;
let credentials: TestCredentials;
let options: BrowserBridgeOptions;
let bridge: BrowserBridgeService;
let stepUpService: ReturnType<typeof createStepUpService>;
/**
 * The setup doesn't empty this list, so a test that counts events has to do so first.
 */
const told: unknown[] = [];
let registration: NativeHostRegistration;
let wrapperPath: string;
let isOn: boolean;
/** What the person does at each question. */
let answers: { pairs: boolean; proves: boolean };
/**
 * One mock for the whole run. The setup resets it, so counts of calls begin at zero in each test.
 */
const askForSecrets = vi.fn();
let loginId: string;

beforeEach(async () => {
  // As a browser of this user finds it, whoever else may look.
  folder = mkdtempSync(join(tmpdir(), 'browser-bridge-'));
  isOn = true;
  answers = { pairs: true, proves: true };
  credentials = openTestCredentials();
  const { vault, store, session } = credentials;
  // The website equals `SITE`, which makes this the site's own login. Its username `ada` is what
  // the offer previews as `a*a`.
  loginId = vault.createEntry(
    {
      title: 'Harbour',
      website: SITE,
      username: 'ada',
      password: 'velvet-otter',
      totpSecret: 'JBSWY3DPEHPK3PXP',
    },
    CREDENTIAL_KEY,
  ).id;
  const authService = {
    isUnlocked: () => session.isUnlocked(),
    // A getter, because the session changes when a test locks and opens the vault. A plain
    // property would keep the id from the time of the setup.
    get sessionId() {
      return session.id;
    },
    watchSession: () => session.watch(),
    lock: (reason?: string) => session.lock(reason),
    endSession: () => void session.lock(),
    onLock: (listener: () => void) => session.onLock(listener),
    getBiometricStatus: () => ({ available: false, enrolled: false, hardwareBacked: false }),
    isCredentialBiometricEnrolled: () => false,
    // No reader is reported above, so a request that still took the biometric way would fail here
    // instead of passing unnoticed.
    unlockWithSecrets: async () => {
      throw new Error('There is no reader.');
    },
    unwrapCredentialBiometric: async () => {
      throw new Error('There is no reader.');
    },
    // A copy, so that whoever overwrites the key they were given doesn't spoil the constant with
    // which the tests create entries.
    credentialKeyOfSession: () => Uint8Array.from(CREDENTIAL_KEY),
  };
  stepUpService = createStepUpService({
    authService,
    getSettings: () => ({ security: { stepUpGraceMinutes: 5 } }),
  });
  // The reset also drops a one-time implementation that a failed test may have left unused.
  askForSecrets.mockReset().mockImplementation(async () => {
    // A successful prompt does more than return true: it leaves the key and the time of the proof
    // with the step-up service, where later reveals find them. A refusal leaves neither.
    if (answers.proves) stepUpService.holdCredentialKey(Uint8Array.from(CREDENTIAL_KEY));
    if (answers.proves) stepUpService.noteVerified('password', 'secret');
    return answers.proves;
  });
  const paths = {
    rootDir: folder,
    configDir: join(folder, 'config'),
    browserBridgeSocketPath: join(folder, 'bridge.sock'),
    browserBridgeTokenPath: join(folder, 'browser-bridge.token'),
  };
  addExtensionId(paths, EXTENSION_ID, 'chromium');
  registration = new NativeHostRegistration({
    appPaths: paths,
    platform: 'linux',
    execPath: process.execPath,
    installFolder: process.cwd(),
  });
  registration.register();
  ({ wrapperPath } = registration);
  // Kept outside the setup so that a test can start a second bridge on the same socket. The dialog
  // gives 1 when the person agrees to pair and 0 when not.
  options = {
    analyticsService: { track: (...event) => void told.push(event) },
    authService,
    stepUpService,
    credentialVaultService: vault,
    documentStoreService: store,
    presencePrompt: { askForSecrets },
    mainWindow: { current: () => ({}) as never, reveal: () => {} },
    dialogs: { showMessage: async () => (answers.pairs ? 1 : 0) },
    platform: 'linux',
    socketPath: paths.browserBridgeSocketPath,
    tokenPath: paths.browserBridgeTokenPath,
    pairingPath: join(folder, 'config/paired-extensions.json'),
    // A function and not a value, so that the bridge sees a switch that is turned off while a
    // question is open.
    isAutofillEnabled: () => isOn,
    allowedOrigins: () => [ORIGIN],
    peerCredentials: loadPeerCredentials(process.cwd()),
  };
  bridge = new BrowserBridgeService(options);
  await bridge.start();
});

afterEach(() => {
  // The bridge goes first, because its socket and token lie in the folder that is removed next.
  bridge.stop();
  rmSync(folder, { recursive: true });
});

/**
 * Makes a new identity at each call, so two calls give two separately paired extensions with the
 * same origin. Needs `isOn` and `answers.pairs` to be true.
 */
async function pair(): Promise<ScriptedExtension> {
  const extension = new ScriptedExtension(wrapperPath, ORIGIN, await ScriptedExtension.newIdentity());
  expect(await extension.shakeHands()).toMatchObject({ paired: true });
  return extension;
}

const detect = (fields: readonly string[] = LOGIN_FIELDS, origin = SITE) => ({
  type: 'detect-fields',
  origin,
  fields: fields.map((canonical) => ({ canonical })),
});
/**
 * Names an item and fields but no site: the site is that of the last offer on the same connection.
 */
const reveal = (fields: readonly string[] = LOGIN_FIELDS, id = loginId) => ({
  type: 'reveal-selection',
  id,
  fields,
});
/**
 * Leaves out the events of the vault itself, so that tests can compare the whole list.
 */
const audited = () =>
  credentials.store
    .listAuditLog()
    .map(({ eventType }) => eventType)
    .filter((type) => type.startsWith('browser_'));

test('a paired extension gets the login of the site it is on after one proof, and each offer serves once', async () => {
  const extension = await pair();
  expect(await extension.ask(detect())).toEqual({
    type: 'list-candidates',
    origin: SITE,
    groups: [
      { group: 'login', candidates: [{ id: loginId, title: 'Harbour', preview: 'a*a', website: SITE }] },
    ],
  });
  expect(await extension.ask(reveal())).toMatchObject({
    values: { username: 'ada', password: 'velvet-otter', totp: expect.stringMatching(/^\d{6}$/) },
  });
  // The reveal before this one used up the offer, so the very same request fails until another
  // detect brings a new one.
  expect(await extension.ask(reveal())).toMatchObject({ error: 'not_approved' });
  await extension.ask(detect());
  expect(await extension.ask(reveal())).toMatchObject({ values: { password: 'velvet-otter' } });
  // Two reveals gave the password, but the first proof still counted for the second, within the
  // five minutes of grace set above.
  expect(askForSecrets).toHaveBeenCalledOnce();
  expect(JSON.stringify(credentials.store.listAuditLog())).not.toContain('otter');
  expect(audited()).toContain('browser_autofill_revealed');
});

test('another site is offered no login, and gets one only when the person searches for it', async () => {
  credentials.vault.createEntry(
    { title: 'Ada', type: 'identity', email: 'ada@mail.example' },
    CREDENTIAL_KEY,
  );
  const extension = await pair();
  const fields = ['password', 'email'];
  // The host contains the word harbour, but its site is `evil.example`, while the login belongs to
  // `harbour.example`. A likeness in the name must not count as a match.
  const page = detect(fields, 'https://harbour.evil.example');
  const { groups } = await extension.ask(page);
  expect(groups).toMatchObject([
    { group: 'login', candidates: [], noSiteMatch: true, site: 'evil.example' },
    { group: 'contact', candidates: [{ title: 'Ada' }] },
  ]);
  // The login wasn't among the candidates. This attempt also takes the offer, so the search below
  // has to make a new one.
  expect(await extension.ask(reveal())).toMatchObject({ error: 'not_approved' });
  await extension.ask({ ...page, type: 'search', query: 'harb' });
  expect(await extension.ask(reveal(['password']))).toMatchObject({ values: { password: 'velvet-otter' } });
  // The closing quote matters: the host of the page contains `harb` too, but only the search words
  // themselves would end there.
  expect(JSON.stringify(credentials.store.listAuditLog())).not.toContain('harb"');
});

test('without words to search for, only the site’s own logins can be filled, and other items as ever', async () => {
  const { id: identityId } = credentials.vault.createEntry(
    { title: 'Ada', type: 'identity', email: 'ada@mail.example' },
    CREDENTIAL_KEY,
  );
  // With an email of its own the login could fill a field that isn't secret, and on a foreign site
  // it must not give even that.
  credentials.vault.updateEntry(loginId, { email: 'ada@harbour.example' }, CREDENTIAL_KEY);
  const extension = await pair();
  const fields = ['username', 'password', 'email'];
  // Without an `id` the default of `reveal` applies, which is the Harbour login. The blank query
  // lists that login on every site, so being listed is not enough to be filled.
  const fill = async (origin: string, id?: string) => {
    const { groups } = await extension.ask({ ...detect(fields, origin), type: 'search', query: ' ' });
    expect(JSON.stringify(groups)).toContain('Harbour');
    return (await extension.ask(reveal(fields, id)))['values'];
  };
  expect(await fill('https://evil.example')).toEqual({});
  expect(askForSecrets).not.toHaveBeenCalled();
  expect(await fill('https://evil.example', identityId)).toEqual({ email: 'ada@mail.example' });
  expect(await fill(SITE)).toMatchObject({ username: 'ada', password: 'velvet-otter' });
});

// The arguments are functions because the table is built before any bridge exists, and the
// fingerprint only exists once an extension has paired.
test.each([
  ['autofill:unpair', () => [bridge.pairingStore.list()[0]?.fingerprint]],
  ['autofill:remove-extension-id', () => [EXTENSION_ID, 'chromium']],
])('an extension that is connected gets nothing more after %s', async (channel, named) => {
  vi.stubEnv('KORVANO_ENABLE_BROWSER_BRIDGE', '1');
  onTestFinished(() => void vi.unstubAllEnvs());
  // Collects the handlers by channel, so that the test can call them as a window would.
  const handlers = new Map<string, (event: never, ...request: unknown[]) => unknown>();
  registerAutofillIpc.register(
    'autofill',
    { handle: (name, handler) => void handlers.set(name, handler) } as ChannelRegistry,
    {
      appPaths: { configDir: join(folder, 'config') },
      application: {},
      authService: options.authService,
      autofillSwitch: { isOn: () => isOn },
      autostart: {},
      browserBridgeService: bridge,
      nativeHostRegistration: registration,
    } as unknown as Services,
  );
  const extension = await pair();
  await extension.ask(detect());
  await handlers.get(channel)?.({} as never, ...named());
  extension.send(reveal());
  // Null stands for the end of the connection. Any answer, even a refusal, would arrive here as a
  // message.
  expect(await extension.receive()).toBeNull();
});

test('a page that others can read on the way gets no secret, and nobody is asked for one', async () => {
  const extension = await pair();
  await extension.ask(detect(LOGIN_FIELDS, 'http://accounts.harbour.example'));
  expect(await extension.ask(reveal())).toMatchObject({ values: { username: 'ada' } });
  expect(askForSecrets).not.toHaveBeenCalled();
});

test('a locked vault asks once, for the fill and its secrets, and other requests go on meanwhile', async () => {
  credentials.session.lock();
  const extension = await pair();
  // Sent without waiting for the answer, which can't come before the unlock below. The telemetry
  // request overtakes it on the same connection.
  await extension.request(detect());
  expect(
    await extension.ask({
      type: 'telemetry-batch',
      events: [{ event: 'ext_popup_opened', properties: {} }, { event: 'app_launched' }, null],
    }),
  ).toEqual({ type: 'telemetry-batch', ok: true });
  // Of the three events only the first is passed on. The unknown name and the null are dropped
  // without failing the batch.
  expect(told).toEqual([['ext_popup_opened', {}, { product: 'browser-extension' }]]);
  credentials.session.open(new Uint8Array(32).fill(7));
  // The unlock counts as the proof too, which is why the reveal below asks nothing.
  stepUpService.noteAuthenticated('password');
  expect(await extension.answer()).toMatchObject({ groups: [{ candidates: [{ id: loginId }] }] });
  expect(await extension.ask(reveal())).toMatchObject({ values: { password: 'velvet-otter' } });
  expect(askForSecrets).not.toHaveBeenCalled();
  expect(credentials.session.isUnlocked()).toBe(true);
});

test('of the events that one extension reports, a minute passes on 120', async () => {
  told.length = 0;
  const extension = await pair();
  const report = (count: number) =>
    extension.ask({ type: 'telemetry-batch', events: Array(count).fill({ event: 'ext_popup_opened' }) });
  expect(await report(51)).toMatchObject({ ok: false });
  for (let batch = 0; batch < 3; batch += 1) expect(await report(50)).toMatchObject({ ok: true });
  // The three accepted batches hold 150 events. The 30 above the limit are dropped, though the
  // sender is still told ok.
  expect(told).toHaveLength(120);
  expect(
    await (await pair()).ask({ type: 'telemetry-batch', events: [{ event: 'ext_popup_opened' }] }),
  ).toEqual({
    type: 'telemetry-batch',
    ok: true,
  });
  expect(told).toHaveLength(121);
});

test('after the question nothing is revealed that may no longer be', async () => {
  const extension = await pair();
  await extension.ask(detect());
  answers.proves = false;
  expect(await extension.ask(reveal())).toMatchObject({ error: 'user_declined' });
  for (const [happens, error] of [
    [() => credentials.session.lock(), 'locked'],
    [() => (isOn = false), 'autofill_disabled'],
  ] as const) {
    await extension.ask(detect());
    // Changes the state while the question is open and still answers yes, so only a check made
    // after the question can refuse.
    askForSecrets.mockImplementationOnce(async () => {
      happens();
      return true;
    });
    expect(await extension.ask(reveal())).toMatchObject({ error });
    // The first round locked the vault, and the second needs it open to reach its own refusal.
    credentials.session.open(new Uint8Array(32).fill(7));
  }
});

test('the twenty-first reveal in a minute gets nothing, whichever connection asks', async () => {
  const extensions = [await pair(), await pair()];
  for (let count = 1; count <= 21; count += 1) {
    // Odd counts use one connection and even counts the other, 11 and 10 reveals. Neither comes
    // near 20 alone, so the limit must be shared.
    const extension = extensions[count % 2] as ScriptedExtension;
    await extension.ask(detect());
    expect(await extension.ask(reveal())).toMatchObject(
      count <= 20 ? { values: { password: 'velvet-otter' } } : { error: 'rate_limited' },
    );
  }
  expect(audited()).toContain('browser_autofill_rate_limited');
});

test('five guesses close the reveals for everybody', async () => {
  const extension = await pair();
  // Nothing was detected before, so each reveal is a guess. Afterwards even a proper offer is
  // refused.
  for (let count = 0; count < 5; count += 1)
    expect(await extension.ask(reveal())).toMatchObject({ error: 'not_approved' });
  await extension.ask(detect());
  expect(await extension.ask(reveal())).toMatchObject({ error: 'rate_limited' });
});

test('strangers learn nothing', async () => {
  const identity = await ScriptedExtension.newIdentity();
  const connectAs = (origin: string) => new ScriptedExtension(wrapperPath, origin, identity);
  expect(await connectAs(originOf('p'.repeat(32))).receive()).toEqual({
    type: 'error',
    error: 'unauthenticated',
  });
  expect(audited()).toEqual(['browser_autofill_origin_rejected']);
  answers.pairs = false;
  expect(await connectAs(ORIGIN).shakeHands()).toMatchObject({ paired: false, error: 'pairing_declined' });
  // The person would still decline, so `bad_handshake` instead of `pairing_declined` shows that
  // the check comes before the question.
  expect(await connectAs(ORIGIN).shakeHands({ nonce: '' })).toMatchObject({ error: 'bad_handshake' });
  expect(await connectAs(ORIGIN).shakeHands({ pub: 'AAAA' })).toMatchObject({ error: 'bad_handshake' });
  expect(await connectAs(ORIGIN).shakeHands({ protocolVersion: 0 })).toMatchObject({
    error: 'extension_outdated',
  });
  isOn = false;
  expect(await connectAs(ORIGIN).shakeHands()).toMatchObject({ error: 'autofill_disabled' });
  expect(bridge.pairingStore.list()).toEqual([]);
  // Somebody who found the socket but not the token.
  expect(await talk('{"type":"auth","token":"guess"}\n')).toBe(
    '{"type":"error","error":"unauthenticated"}\n',
  );
  // A malformed line leaves the connection open. The second frame gets it refused, without which
  // `talk` would wait for an end that doesn't come.
  expect(await talk('no JSON\n{}\n')).toContain('Malformed request.');
  // One byte over the limit and no line break: the bridge hangs up without an answer.
  expect(await talk('x'.repeat(MAX_PENDING_FRAME_BYTES + 1))).toBe('');
});

test('a replayed frame ends the session', async () => {
  const extension = await pair();
  await extension.ask(detect());
  // Has the outer form of a sealed frame, so it fails only when the bridge tries to open it.
  extension.send({ t: 'enc', data: 'AAAA' });
  expect(await extension.receive()).toEqual({ type: 'error', error: 'bad_frame' });
  expect(await extension.receive()).toBeNull();
});

test.runIf(process.getuid?.() === 0)('a program of another user is turned away unheard', async () => {
  // It has found out the token, and may reach the socket.
  const { token } = JSON.parse(readFileSync(join(folder, 'browser-bridge.token'), 'utf8'));
  // The empty path is the folder itself. With both opened to everybody, only the check of the
  // peer's user is left to stop the caller.
  for (const path of ['', 'bridge.sock']) chmodSync(join(folder, path), 0o777);
  const asStranger = (call: () => Promise<string>) => {
    process.seteuid?.(65_534);
    try {
      // Returned without awaiting: the connection is begun under the other user's id, and the
      // process has its own id back before anything else runs.
      return call();
    } finally {
      process.seteuid?.(0);
    }
  };
  const frame = `${JSON.stringify({ type: 'auth', token, callerOrigin: ORIGIN })}\n`;
  expect(await asStranger(() => talk(frame))).toBe('');
  expect(audited()).toEqual(['browser_autofill_peer_rejected']);
});

test('one application serves at a time, and its end leaves nothing behind', async () => {
  const socketPath = join(folder, 'bridge.sock');
  const tokenPath = join(folder, 'browser-bridge.token');
  expect([socketPath, tokenPath].map((path) => statSync(path).mode & 0o777)).toEqual([0o600, 0o600]);
  const extension = await pair();
  const second = new BrowserBridgeService(options);
  await expect(second.start()).rejects.toThrow('already serving the browser bridge');
  // The failed start of the second bridge must not have taken the socket away from the first.
  expect(await extension.ask(detect())).toMatchObject({ type: 'list-candidates' });
  bridge.stop();
  expect([socketPath, tokenPath].filter(existsSync)).toEqual([]);
  expect(await extension.receive()).toBeNull();
  const late = new ScriptedExtension(wrapperPath, ORIGIN, await ScriptedExtension.newIdentity());
  // No bridge is running, so this answer comes from the program behind the wrapper.
  expect(await late.receive()).toEqual({ type: 'error', error: 'app_not_running' });
  await bridge.start();
  await pair();
});

test('the folder of the vault can be replaced: the new one gets what browsers need', async () => {
  vi.stubEnv('KORVANO_ENABLE_BROWSER_BRIDGE', '1');
  const serveAgain = pauseServingBrowsers({
    autofillSwitch: { isOn: () => isOn } as AutofillSwitch,
    browserBridgeService: bridge,
    nativeHostRegistration: registration,
  });
  expect(existsSync(join(folder, 'browser-bridge.token'))).toBe(false);
  // Plays the new folder, which has no wrapper yet. Pairing below works only if serving again has
  // written it.
  rmSync(wrapperPath);
  serveAgain();
  // `serveAgain` isn't awaited, so the bridge may come up a little later.
  await expect.poll(() => bridge.isServing).toBe(true);
  await pair();
  vi.unstubAllEnvs();
});

/** Everything that the bridge says to whoever sends this. */
function talk(text: string): Promise<string> {
  return new Promise((resolve) => {
    let answer = '';
    const socket = connect(join(folder, 'bridge.sock'), () => socket.write(text));
    socket.setEncoding('utf8').on('data', (part: string) => {
      answer += part;
    });
    // A bridge that hangs up while text is still on its way can cause a socket error, which would
    // be thrown without a listener. The close that follows resolves with whatever had arrived.
    socket.on('error', () => {}).once('close', () => resolve(answer));
  });
}
