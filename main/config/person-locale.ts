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

const ownLocale = (): string => new Intl.DateTimeFormat().resolvedOptions().locale;
