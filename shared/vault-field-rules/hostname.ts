/** Every platform has it; the types of a pure module do not. */
declare const URL: new (address: string) => { readonly hostname: string };

/** The host of a stored address, without "www."; one without a scheme is a secure web address. */
export function hostnameOf(value: string | null | undefined): string {
  const text = (value ?? '').trim();
  if (text === '') return '';
  const withoutPrefix = (host: string) => host.replace(/^www\./i, '').toLowerCase();
  try {
    return withoutPrefix(new URL(/^[a-z]+:\/\//i.test(text) ? text : `https://${text}`).hostname);
  } catch {
    return withoutPrefix(text);
  }
}
