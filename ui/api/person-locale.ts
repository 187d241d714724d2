/** By whose customs dates and numbers are written; the browser's own where the main process names none. */
export const personLocale = (): string | undefined => globalThis.korvano?.env.locale;
