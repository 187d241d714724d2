import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ChannelRegistry } from '@korvano/platform/channels.ts';
import { EVENTS } from '@korvano/shared/telemetry-event-registry.ts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { readTelemetryConfig } from '../../config/telemetry-config.ts';
import { reportUses, USES } from '../../ipc/report-uses.ts';
import { AnalyticsService } from './analytics-service.ts';
import { CrashReportingService } from './crash-reporting-service.ts';
import { pageFramesOf } from './describe-error.ts';
import { FeedbackService } from './feedback-service.ts';

const SECRET = 'Zanzibar';
/** Wherever it is looked into, there is a name that must not leave. */
const planted = {
  query: SECRET,
  factor: SECRET,
  sourceType: SECRET,
  results: [{ title: `${SECRET}.pdf` }],
  message: SECRET,
  name: SECRET,
};

let folder: string;
let recorder: Server;
let received: { url: string; body: string }[];
let isConsented: boolean;
let answers: number;
let analytics: AnalyticsService;
let crashReporting: CrashReportingService;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-telemetry-'));
  received = [];
  isConsented = false;
  answers = 200;
  recorder = createServer((request, response) => {
    let body = '';
    request.on('data', (part) => {
      body += part;
    });
    request.on('end', () => {
      received.push({ url: request.url ?? '', body });
      response.writeHead(answers).end();
    });
  });
  await new Promise<void>((resolve) => recorder.listen(0, '127.0.0.1', resolve));
  const { port } = recorder.address() as AddressInfo;
  const config = readTelemetryConfig({
    KORVANO_TELEMETRY_MOCK: `http://127.0.0.1:${port}`,
    KORVANO_E2E: '1',
  });
  const application = { version: '1.2.3', isPackaged: false, installFolder: process.cwd() };
  analytics = new AnalyticsService({
    application,
    apiKey: config.analyticsKey,
    host: config.analyticsHost,
    isConsented: () => isConsented,
    anonymousIdFile: join(folder, 'analytics-id.json'),
    accountIdFile: join(folder, 'telemetry-account.json'),
  });
  crashReporting = new CrashReportingService({ application, address: config.crashReportAddress });
});
afterEach(() => {
  recorder.close();
  rmSync(folder, { recursive: true });
});

/** Everything that is ever noticed, with the name in each place. */
async function useEverything(): Promise<void> {
  const handlers = new Map<string, (...request: unknown[]) => unknown>();
  const channels = { handle: handlers.set.bind(handlers) } as unknown as ChannelRegistry;
  const reported = reportUses(channels, analytics);
  for (const channel of Object.keys(USES)) reported.handle(channel, () => planted);
  for (const handler of handlers.values()) await handler({}, planted, [SECRET], planted);
  analytics.track('app_launched', planted);
  analytics.track(SECRET, planted);

  const error = new TypeError(`${SECRET}\n    at ${SECRET} (${process.cwd()}/${SECRET}.js:1:1)`);
  crashReporting.captureException(Object.assign(error, { code: `No ${SECRET}`, path: `/home/${SECRET}` }));
  crashReporting.captureException(`${SECRET} was thrown`);
  crashReporting.capturePageError({ name: `${SECRET} it is`, stack: `\n  at ${SECRET} Street 1` });
  await analytics.shutdown();
}

test('without consent nothing leaves, and with it nothing that names a person or a paper', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  crashReporting.start(() => isConsented);
  await useEverything();
  expect(received).toEqual([]);

  isConsented = true;
  await useEverything();
  await expect.poll(() => received.filter(({ url }) => url.includes('envelope'))).toHaveLength(3);
  const events = received
    .filter(({ url }) => url === '/analytics/capture/')
    .map(({ body }) => JSON.parse(body));
  expect(events).toHaveLength(Object.keys(USES).length + 1);
  expect(events.every(({ event }) => event in EVENTS)).toBe(true);
  expect(new Set(events.map((event) => event.distinct_id)).size).toBe(1);
  expect(JSON.stringify(received)).not.toContain(SECRET);
  expect(JSON.stringify(received)).toContain('what-leaves.test.ts');
});

test('of the page, the places in its own scripts are told', () => {
  const stack = `
    at open (https://korvano.invalid/assets/index-a1.js:3:14)
    at https://korvano.invalid/assets/index-a1.js:9:2
    at ${SECRET} Street (somewhere:1:1)`;
  expect(pageFramesOf(stack)).toEqual([
    { function: '?', filename: 'app:///index-a1.js', lineno: 9, colno: 2 },
    { function: 'open', filename: 'app:///index-a1.js', lineno: 3, colno: 14 },
  ]);
});

test('errors of the start wait for the consent, and are forgotten without it', async () => {
  crashReporting.captureException(new Error('early'));
  expect(crashReporting.isActive()).toBe(false);
  crashReporting.start(() => isConsented);
  isConsented = true;
  expect(crashReporting.isActive()).toBe(true);
  crashReporting.captureMessage('Renderer process gone: oom');
  await expect.poll(() => received).toHaveLength(1);
  expect(received[0]?.body).toContain('Renderer process gone: oom');
});

test('feedback goes out by itself, word for word, and a failure is told', async () => {
  let now = 0;
  const feedback = new FeedbackService({ analyticsService: analytics, now: () => now });
  answers = 500;
  await expect(feedback.submit({ message: 'connection = slow' })).rejects.toThrow('could not be sent');
  answers = 200;
  await feedback.submit({ type: 'praise', rating: '4', message: ' connection = slow <b> ', email: 'a@b.ch' });
  now = 10_000;
  await expect(feedback.submit({ message: 'more' })).rejects.toThrow('Please wait 5s before');
  now = 15_000;
  await expect(feedback.submit({ message: ' ab ' })).rejects.toThrow('a little more detail');
  await expect(feedback.submit({ message: 'more', email: 'a@b' })).rejects.toThrow('does not look valid');
  await expect(feedback.submit({ message: '<'.repeat(400) })).rejects.toThrow('shorten');
  const [failed, sent] = received.map(({ body }) => JSON.parse(body));
  expect(sent.properties).toMatchObject({
    feedback_type: 'other',
    rating: 4,
    message: 'connection = slow &lt;b&gt;',
    contact_email: 'a@b.ch',
  });
  expect(sent.properties).not.toHaveProperty('run_id');
  expect(sent.distinct_id).not.toBe(failed.distinct_id);
});

test('a damaged id file gets a new id, which stays', async () => {
  isConsented = true;
  writeFileSync(join(folder, 'analytics-id.json'), '{"id":');
  writeFileSync(join(folder, 'telemetry-account.json'), JSON.stringify({ accountId: 'Zanzibar' }));
  analytics.track('app_launched');
  analytics.track('app_launched');
  await analytics.shutdown();
  const ids = received.map(({ body }) => JSON.parse(body).distinct_id);
  expect(ids[0]).toMatch(/^[\da-f-]{36}$/);
  expect(ids[1]).toBe(ids[0]);
});

test.each([
  [{}, false, null],
  [{ KORVANO_ANALYTICS_KEY: 'key' }, true, 'key'],
  [{ KORVANO_ANALYTICS_KEY: 'key' }, false, null],
  [{ KORVANO_ANALYTICS_KEY: 'key', KORVANO_E2E: '1' }, true, null],
  [{ KORVANO_TELEMETRY_MOCK: 'http://evil.example' }, true, null],
  [{ KORVANO_TELEMETRY_MOCK: 'file://localhost/tmp' }, true, null],
  [{ KORVANO_TELEMETRY_MOCK: 'http://[::1]:80', KORVANO_E2E: '1' }, false, 'recorder'],
])('with %j, developer build %s, the analytics key is %s', (env, developerBuild, key) => {
  expect(readTelemetryConfig(env, developerBuild).analyticsKey).toBe(key);
});
