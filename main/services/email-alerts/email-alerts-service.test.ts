/*
 * Drives the service over a store on a temporary file, with a fake keychain, a scripted `post` and
 * a clock that moves only when a test moves it. Each test begins with a verified address. Answers
 * given with `mockResolvedValueOnce` are used up in the order of the requests, so each must be set
 * before the call that needs it.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PostToService, ServiceAnswer } from './alert-service-client.ts';
import { resolveEmailAlertsApiBaseUrl } from './email-alerts-config.ts';
import { EmailAlertsService } from './email-alerts-service.ts';
import { EmailAlertsStore } from './email-alerts-store.ts';

let folder: string;
let file: string;
let hasKeychain: boolean;
let now: number;
let service: EmailAlertsService;
const post = vi.fn<PostToService>();
/**
 * Reversed bytes are enough to keep the token from standing in the file as plain text.
 * `hasKeychain` is read at each call, so a test can take the keychain from a running service.
 */
const keychain = {
  isAvailable: () => hasKeychain,
  encrypt: (text: string) => Buffer.from(text).reverse(),
  decrypt: (bytes: Uint8Array) => Buffer.from(bytes).reverse().toString(),
};
const DAY = 86_400_000;
const answer = (status: number, body = {}, retryAfterSeconds = 0): ServiceAnswer => ({
  status,
  body,
  retryAfterSeconds,
});
const alert = (key: string, sendAt = now) => ({ key, kind: 'expiry', date: '2026-05-01', sendAt }) as const;
/**
 * Only what is on the disk carries over to the new service, as when the app starts again.
 */
const restart = () => {
  service = new EmailAlertsService({ store: new EmailAlertsStore(file, keychain), post, now: () => now });
};

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-email-'));
  file = join(folder, 'email-alerts.json');
  hasKeychain = true;
  now = Date.parse('2026-04-01T09:00Z');
  post.mockReset();
  restart();
  // The first answer goes to `startVerification`, the second to `confirmVerification`.
  post
    .mockResolvedValueOnce(answer(202, { claim: 'c' }))
    .mockResolvedValueOnce(answer(200, { token: 'secret-token' }));
  await service.startVerification('ada@example.com');
  await service.confirmVerification('123456');
});
afterEach(() => rmSync(folder, { recursive: true }));

test('a rebuild keeps what is on its way, and what has failed only while its source is there', async () => {
  service.syncSchedule([alert('a')], new Set(['a']));
  let fail: (error: Error) => void = () => {};
  // Holds the request open, so that the next rebuild happens while `a` is on its way.
  post.mockReturnValueOnce(
    new Promise((_resolve, reject) => {
      fail = reject;
    }),
  );
  const sending = service.drain();
  // `a` is not in the schedule and has no failed attempt yet: only being on its way keeps it in
  // the queue.
  service.syncSchedule([], new Set(['a']));
  fail(new Error('offline'));
  expect(await sending).toEqual({ sent: 0, skipped: 'offline' });
  expect(service.getStatus()).toMatchObject({ queued: 1, lastError: 'offline' });
  // After a failure the wait is at least 60 seconds, and the clock has not moved.
  expect(await service.drain()).toMatchObject({ skipped: 'nothing_due' });
  // The clock was wrong by a year when the next attempt was set.
  now -= 365 * DAY;
  // Seen from a year earlier `a` is not due, so it is not owed but scheduled anew, keeping its
  // attempts and its wait.
  service.syncSchedule([alert('a')], null);
  now += 365 * DAY;
  // The empty set, unlike `null`, says that no source is left, so the failed alert goes.
  service.syncSchedule([], new Set());
  expect(service.getStatus().queued).toBe(0);
  service.syncSchedule([alert('b')], null);
  post.mockResolvedValueOnce(answer(202));
  expect(await service.drain()).toEqual({ sent: 1 });
  // `b` is remembered as sent, so the same schedule does not queue it again.
  service.syncSchedule([alert('b')], null);
  expect(service.getStatus().queued).toBe(0);
});

test('after a long sleep one alert tells of a date, and its earlier ones are not sent later', async () => {
  const ofPassport = (key: string, sendAt: number) => ({ ...alert(key, sendAt), subject: 'passport' });
  service.syncSchedule([ofPassport('week', now + DAY), ofPassport('day', now + 7 * DAY)], null);
  // Both are due now, at one and seven days; `day` is the later one of the same subject and makes
  // `week` outdated.
  now += 8 * DAY;
  // Without `mockClear` the first recorded call would be that of the verification.
  post.mockClear().mockResolvedValue(answer(202));
  expect(await service.drain()).toEqual({ sent: 1 });
  expect(post.mock.calls[0]?.[1]).toMatchObject({ alerts: [{ key: 'day' }] });
  // `week` was put down as sent together with `day`.
  expect(await service.drain()).toMatchObject({ skipped: 'nothing_due' });
});

test('a late answer says nothing of an address that was forgotten meanwhile', async () => {
  service.syncSchedule([alert('a')], null);
  let reply: (late: ServiceAnswer) => void = () => {};
  post.mockReturnValueOnce(
    new Promise((resolve) => {
      reply = resolve;
    }),
  );
  const sending = service.drain();
  service.forget();
  // Had the address not been forgotten, this answer would leave `unsubscribed` as the last error.
  reply(answer(410, { reason: 'unsubscribed' }));
  await sending;
  expect(service.getStatus()).toMatchObject({ email: null, lastError: null });
});

// Only 202 counts as accepted: after a 200 the alert stays queued. A 401 keeps the alert but loses
// the verification, while 410 and 400 both empty the queue.
test.each([
  [401, { verified: false, queued: 1, lastError: 'verification_required' }],
  [410, { verified: true, enabled: false, queued: 0, lastError: 'unsubscribed' }],
  [400, { verified: true, enabled: true, queued: 0, lastError: 'rejected' }],
  [200, { verified: true, enabled: true, queued: 1, lastError: 'http_200' }],
])('the answer %i leaves %o', async (status, expected) => {
  service.syncSchedule([alert('a')], null);
  post.mockResolvedValueOnce(answer(status));
  await service.drain();
  expect(service.getStatus()).toMatchObject(expected);
});

test('a file that cannot be read is told, and never written over', () => {
  expect(readFileSync(file, 'utf8')).not.toContain('secret-token');
  const stored = readFileSync(file, 'utf8');
  hasKeychain = false;
  expect(() => service.forget()).toThrow('keychain');
  restart();
  expect(service.getStatus().lastError).toBe('state_unreadable');
  // Writing after a failed read would destroy the stored address and token, so the file must stay
  // exactly as it was.
  expect(() => service.forget()).toThrow('keychain');
  expect(readFileSync(file, 'utf8')).toBe(stored);
  writeFileSync(file, '{"version":1,"encrypted":true}');
  restart();
  expect(service.getStatus().lastError).toBe('state_unreadable');
});

test('without a keychain the proof of the address is never on the disk, and is asked for again', async () => {
  // The file from `beforeEach` was encrypted and could not be read without the keychain.
  rmSync(file);
  hasKeychain = false;
  restart();
  post
    .mockResolvedValueOnce(answer(202, { claim: 'c' }))
    .mockResolvedValueOnce(answer(200, { token: 'secret-token' }));
  await service.startVerification('ada@example.com');
  await service.confirmVerification('123456');
  // The token still serves this run from memory; after the restart only the address is left.
  expect(service.getStatus()).toMatchObject({ verified: true, encryptedAtRest: false });
  expect(readFileSync(file, 'utf8')).not.toContain('secret-token');
  restart();
  expect(service.getStatus()).toMatchObject({
    email: 'ada@example.com',
    verified: false,
    lastError: 'verification_required',
  });
});

test('a build that knows no alert service offers none, and sends nothing to an address from before', async () => {
  service.syncSchedule([alert('a')], null);
  service = new EmailAlertsService({
    store: new EmailAlertsStore(file, keychain),
    post: null,
    now: () => now,
  });
  // The alert queued by the earlier service is read from the file and stays there, unsent.
  expect(service.getStatus()).toMatchObject({ isOffered: false, queued: 1 });
  expect(await service.drain()).toEqual({ sent: 0, skipped: 'not_configured' });
  expect(await service.startVerification('a@b.example')).toEqual({ ok: false, error: 'service_unavailable' });
  // Only a developer's build heeds the variable; spaces around it and one slash at its end are
  // dropped.
  expect([
    resolveEmailAlertsApiBaseUrl(false, { KORVANO_EMAIL_ALERTS_API: 'http://elsewhere/api' }),
    resolveEmailAlertsApiBaseUrl(true, { KORVANO_EMAIL_ALERTS_API: ' http://here/api/ ' }),
  ]).toEqual([null, 'http://here/api']);
});
