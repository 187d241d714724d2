import { MAKER_WEBSITE_HOST, SUPPORT_MAILBOX } from '@korvano/shared/maker.ts';
import { CARRIERS } from '@korvano/shared/renewal/carriers.ts';

const MAKER_PAGE = /^\/(support|privacy|terms)(\/|\.html)?$/;

/** The outside pages that the screens link to. */
const ALLOWED_PAGES: ReadonlyMap<string, (path: string) => boolean> = new Map<
  string,
  (path: string) => boolean
>([
  ['accounts.google.com', () => true],
  ['myaccount.google.com', () => true],
  [MAKER_WEBSITE_HOST, (path) => MAKER_PAGE.test(path)],
  ...CARRIERS.map(({ host, path: own }) => [host, (path: string) => path === own] as const),
]);

/** Whether an address that the page asks for may go to the system's browser or mail program. */
export function isAllowedExternalUrl(raw: string): boolean {
  if (!URL.canParse(raw)) return false;
  const address = new URL(raw);
  if (address.protocol === 'mailto:') return isSupportMailbox(address.pathname);
  if (address.protocol !== 'https:' || address.username || address.password || address.port) return false;
  return ALLOWED_PAGES.get(address.hostname)?.(address.pathname) ?? false;
}

function isSupportMailbox(encoded: string): boolean {
  try {
    return decodeURIComponent(encoded).toLowerCase() === SUPPORT_MAILBOX;
  } catch {
    return false;
  }
}
