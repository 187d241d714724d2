import { expect, test } from 'vitest';
import { personLocale, personRegion } from './person-locale.ts';

test.each([
  [{ LANG: 'de_DE.UTF-8' }, 'de-DE'],
  [{ LANG: 'en_US.UTF-8', LC_TIME: 'en_GB.UTF-8' }, 'en-GB'],
  [{ LANG: 'sr_RS@latin' }, 'sr-RS'],
  [{ LANG: 'C.UTF-8' }, new Intl.DateTimeFormat().resolvedOptions().locale],
  [{}, new Intl.DateTimeFormat().resolvedOptions().locale],
])('%o is %s', (env, locale) => {
  expect(personLocale(env)).toBe(locale);
});

test('the country of a computer that was told one', () => {
  expect(personRegion({ LANG: 'en_GB.UTF-8' })).toBe('GB');
  expect(personRegion({ LANG: 'eo.UTF-8' })).toBeNull();
});
