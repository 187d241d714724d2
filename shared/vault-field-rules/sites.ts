import { getDomain } from 'tldts';
import { hostnameOf } from './hostname.ts';

/**
 * Endings under which each name has an owner of its own. They hold whatever the list of public suffixes says that the
 * build carries: phones of earlier builds decide by these alone.
 */
const MULTI_PART_SUFFIXES: ReadonlySet<string> = new Set(
  `
  co.uk org.uk ac.uk gov.uk co.in net.in org.in gov.in com.au net.au org.au co.nz co.jp co.kr com.br com.mx com.sg com.tr
  co.za co.il com.cn com.ph com.my com.hk com.tw com.ar co.th co.id com.pk com.sa com.ua com.vn com.eg com.ng co.ke
  github.io gitlab.io netlify.app vercel.app pages.dev workers.dev web.app firebaseapp.com herokuapp.com
  azurewebsites.net cloudfront.net appspot.com run.app fly.dev onrender.com deno.dev surge.sh blogspot.com wordpress.com
  weebly.com wixsite.com webflow.io ngrok.io ngrok.app
  `
    .trim()
    .split(/\s+/),
);

const IPV4 = /^\d{1,3}(?:\.\d{1,3}){3}$/;

/** The part of a host name that belongs to one owner. An IP address is a site of its own. */
export function registrableDomain(hostname: string): string {
  const host = hostname.toLowerCase();
  if (IPV4.test(host) || host.startsWith('[') || host.includes(':')) return host;
  const labels = host.split('.').filter((label) => label !== '');
  const suffix = labels.slice(-2).join('.');
  const byOwnList = labels.slice(MULTI_PART_SUFFIXES.has(suffix) ? -3 : -2).join('.');
  const name = labels.join('.');
  const byPublicList = getDomain(name, {
    allowPrivateDomains: true,
    extractHostname: false,
    validateHostname: false,
  });
  // Without an owner's part the name is itself an ending that many share, so it is no one else's site.
  const domain = byPublicList ?? name;
  return domain.length > byOwnList.length ? domain : byOwnList;
}

/** Whether a stored address is of the site that the page's host belongs to. */
export function isSameSite(storedUri: string | null | undefined, pageHostname: string): boolean {
  const stored = registrableDomain(hostnameOf(storedUri));
  return stored !== '' && stored === registrableDomain(pageHostname);
}
