import { expect, test } from 'vitest';
import { isEventAllowed, sanitizeEventProperties } from '../telemetry-event-registry.ts';
import { scrubBreadcrumb, scrubErrorEvent, scrubString } from './telemetry.ts';

test.each([
  ['/home/ada/x and /home/ada', '~/x and ~'],
  ['/Users/bob/notes', '/Users/<redacted>/notes'],
  ['"my lease 2024.pdf" is gone', '"<file>.pdf" is gone'],
  ['a one two three four five.JPG', 'a <file>.JPG'],
  ['/data/papers/lease.pdf', '/data/papers/<file>.pdf'],
  ['write to ada.l+x@mail.example.org now', 'write to <email> now'],
  ['id 0f8fad5b-d9cb-469f-a165-70867728950e', 'id <token>'],
  ['c:\\users\\ada', 'c:\\users\\ada'],
])('%s leaves as %s', (text, scrubbed) => {
  expect(scrubString(text, '/home/ada')).toBe(scrubbed);
});

test('a long text is cut so that no half name is left, and takes no time', () => {
  const start = performance.now();
  expect(scrubString(`${'ab '.repeat(660)}Ada Lovelace Passport ${'x'.repeat(1_000_000)}`)).not.toContain(
    'Ada',
  );
  expect(scrubString('a'.repeat(5_000_000))).toBe('');
  expect(performance.now() - start).toBeLessThan(2_000);
});

test('an event loses what tells of a person and keeps its trace', () => {
  const trace = { trace_id: '0'.repeat(32) };
  const event = {
    message: 'lease.pdf',
    exception: {
      values: [{ value: 'a@b.ch', stacktrace: { frames: [{ filename: 'x.js', vars: { key: 1 } }] } }],
    },
    breadcrumbs: [
      { category: 'Console', message: 'x' },
      { data: { url: 'https://a/b#c?d', 'http.query': 'd' } },
    ],
    contexts: { trace, deep: { a: { b: { c: { d: { e: { f: 'x' } } } } } } },
    user: { id: 1 },
  };
  expect(scrubErrorEvent(event, { strict: true, keepUrlFragment: true })).toEqual({
    message: '<file>.pdf',
    exception: { values: [{ value: '<email>', stacktrace: { frames: [{ filename: 'x.js' }] } }] },
    breadcrumbs: [{ data: { url: 'https://a/b#c' } }],
    contexts: { trace, deep: { a: { b: { c: { d: { e: { f: '[depth-limited]' } } } } } } },
  });
  const broken = { data: Object.freeze({ 'http.query': 'd' }) };
  expect(scrubBreadcrumb(broken)).toBeNull();
});

test('the registry decides who may tell what', () => {
  expect(isEventAllowed('app_launched', 'renderer')).toBe(false);
  expect(isEventAllowed('app_launched')).toBe(true);
  expect(isEventAllowed('notification_opened', 'renderer')).toBe(true);
  expect([['app_launched'], 'constructor', '__proto__', 1].some((name) => isEventAllowed(name))).toBe(false);
  expect(sanitizeEventProperties('screen_viewed', { screen: 'x'.repeat(250), title: 'x' })).toEqual({
    screen: 'x'.repeat(200),
  });
  expect(
    sanitizeEventProperties('action_failed', { action: null, area: {}, error_name: Number.NaN }),
  ).toEqual({});
});
