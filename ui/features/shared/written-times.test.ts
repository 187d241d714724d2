import { afterEach, expect, test } from 'vitest';
import { readTime, writeTime } from './written-times.ts';

const writeAs = (locale: string) => {
  globalThis.korvano = { env: { isDevBuild: false, locale } } as typeof korvano;
};
afterEach(() => {
  globalThis.korvano = undefined;
});

test.each([
  ['de-DE', '20:30'],
  ['en-GB', '20:30'],
  ['en-US', '8:30 PM'],
  ['fi-FI', '20.30'],
  ['zh-TW', '晚上8:30'],
  ['en-US-u-hc-h23', '20:30'],
])('%s writes %s, and reads either clock', (locale, written) => {
  writeAs(locale);
  expect(writeTime('20:30')).toBe(written);
  for (const typed of [written, '20:30', '2030', '20:30 Uhr', '20 h 30', '8:30 p. m.', '8:30pm'])
    expect(readTime(typed)).toBe('20:30');
  for (const stored of ['00:00', '00:05', '09:00', '12:00', '23:59'])
    expect(readTime(writeTime(stored))).toBe(stored);
});

test.each(['', '24:00', '20:60', '20:3', '13 pm', 'noon'])('"%s" is no time', (written) => {
  writeAs('en-US');
  expect(readTime(written)).toBeUndefined();
});
