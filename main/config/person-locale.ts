/**
 * How the person writes dates and numbers, as a language tag: "de-DE". The browser's own language does not tell, since
 * on Linux it knows only those whose packages are installed.
 */
export function personLocale(env: NodeJS.ProcessEnv = process.env): string {
  // "de_DE.UTF-8@euro"; "C" and "POSIX" name no country's customs.
  const named = (env['LC_ALL'] || env['LC_TIME'] || env['LANG'] || '')
    .replace(/[.@].*/, '')
    .replace('_', '-');
  try {
    return Intl.getCanonicalLocales(named)[0] ?? ownLocale();
  } catch {
    return ownLocale();
  }
}

/** The country of those customs, as an ISO 3166-1 code; null where the computer was told none. */
export function personRegion(env: NodeJS.ProcessEnv = process.env): string | null {
  const isUnset = /^(?:C|POSIX)?(?:\.|$)/.test(env['LC_ALL'] || env['LC_TIME'] || env['LANG'] || '');
  return isUnset && process.platform === 'linux' ? null : (new Intl.Locale(personLocale(env)).region ?? null);
}

const ownLocale = (): string => new Intl.DateTimeFormat().resolvedOptions().locale;
