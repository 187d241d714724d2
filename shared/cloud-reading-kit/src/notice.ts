import { membersOf } from '../../json/records.ts';
import { CLOUD_AI_NOTICE_VERSION } from './contract.ts';

/** What a person reads before they let pages leave their device. */
export interface CloudNotice {
  readonly version: string;
  readonly title: string;
  readonly body: string;
}

export const CLOUD_AI_NOTICE: CloudNotice = Object.freeze({
  version: CLOUD_AI_NOTICE_VERSION,
  title: 'Read documents in the cloud?',
  body: [
    [
      'Pages of the documents that you add on this phone are sent to Korvano’s cloud service, where AI reads their details.',
      'Documents that you imported on this phone earlier and that have not been read yet are sent too.',
      'Location and other hidden details are removed from photos first.',
      'Pages are discarded as soon as they are read: they are not kept, and not used for training.',
      'Your passwords and vault items are never sent.',
    ].join(' '),
    [
      'You can switch this off at any time, or erase your data with “Delete my cloud data”.',
      'Our privacy policy has the details.',
    ].join(' '),
  ].join('\n\n'),
});

const MAX_VERSION = 64;
const MAX_TITLE = 160;
const MAX_BODY = 5000;

/**
 * The notice to show before cloud reading is turned on: the service's own, or the one that the app carries when an older
 * service has none. Throws when the text of the notice that counts is not to be had.
 */
export function noticeFromCapabilities(capabilities: unknown, carried = CLOUD_AI_NOTICE): CloudNotice {
  const { notice, noticeVersion } = membersOf(capabilities);
  const { version, title, body } = membersOf(notice);
  if (
    version === noticeVersion &&
    isTextUpTo(version, MAX_VERSION) &&
    isTextUpTo(title, MAX_TITLE) &&
    isTextUpTo(body, MAX_BODY)
  )
    return { version, title, body };
  if ((notice ?? null) === null && noticeVersion === carried.version) return carried;
  throw new Error('Cloud reading notice is unavailable. Please try again later.');
}

function isTextUpTo(value: unknown, length: number): value is string {
  return typeof value === 'string' && value.trim() !== '' && value.length <= length;
}
