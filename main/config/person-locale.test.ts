import { expect, test } from 'vitest';
import { personLocale } from './person-locale.ts';

test.each([
  [{ LANG: 'de_DE.UTF-8' }, 'de-DE'],
  [{ LANG: 'en_US.UTF-8', LC_TIME: 'en_GB.UTF-8' }, 'en-GB'],
  [{ LANG: 'sr_RS@latin' }, 'sr-RS'],
  [{ LANG: 'C.UTF-8' }, new Intl.DateTimeFormat().resolvedOptions().locale],
  [{}, new Intl.DateTimeFormat().resolvedOptions().locale],
])('%o is %s', (env, locale) => {
  expect(personLocale(env)).toBe(locale);
});
