import { expect, test } from 'vitest';
import { adoptMacRegion, personLocale, personRegion } from './person-locale.ts';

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
  expect(personRegion({}, 'darwin')).toBeNull();
});

test.each([
  [{}, 'de_DE\n', 'de-DE'],
  [{}, 'en_US@rg=dezzzz\n', 'en-DE'],
  [{}, 'en_GB@currency=EUR\n', 'en-GB'],
  [{}, 'zh-Hans_CN\n', 'zh-CN'],
  [{}, 'es_419\n', 'es-419'],
  [{}, 'fr\n', 'fr'],
  [{ LANG: 'en_US.UTF-8' }, 'en_AT\n', 'en-AT'],
  [{ LANG: 'en_GB.UTF-8' }, '', 'en-GB'],
  [{ LC_ALL: 'en_GB.UTF-8' }, 'de_DE\n', 'en-GB'],
])('on a Mac with %o and the region %j it is %s', (given, region, locale) => {
  const env: NodeJS.ProcessEnv = { ...given };
  adoptMacRegion(env, 'darwin', () => region);
  expect(personLocale(env)).toBe(locale);
});
