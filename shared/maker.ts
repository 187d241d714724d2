/** The maker's own addresses: the only outside places, besides Google's account pages, that a screen may link to. */
export const MAKER_WEBSITE_HOST = 'korvano.app';
export const SUPPORT_MAILBOX = 'support@korvano.app';
export const RELEASE_ORIGIN = 'https://downloads.korvano.app';
export const ANALYTICS_HOST = 'https://events.korvano.app';
/** Public write-only addresses, filled in for a release. While one is empty, nothing of its kind is ever sent. */
export const ANALYTICS_KEY = '';
export const CRASH_REPORT_ADDRESS = '';
/**
 * Where the service for alerts by e-mail answers: an HTTPS address that ends in "/api", filled in for a release. While it
 * is empty, such alerts are not offered: nobody's address may go to a place that somebody else could own.
 */
export const EMAIL_ALERTS_API = '';
