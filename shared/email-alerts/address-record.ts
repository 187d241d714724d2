import { isRecord } from '../json/records.ts';
import { numberOf } from '../text/number-forms.ts';

/** The one address of a vault that alerts go to, as its devices tell each other of it. */
export interface AddressRecord {
  readonly email: string | null;
  /** Proves to the alert service that the address was confirmed. */
  readonly token: string | null;
  readonly verifiedAt: string | null;
  /** When it was last set or removed, in milliseconds since 1970; 0 for never. */
  readonly addressUpdatedAt: number;
}

const LONGEST = { email: 254, token: 512, verifiedAt: 64 } as const;

/** Null for anything but a whole record. */
export function readAddressRecord(value: unknown): AddressRecord | null {
  if (!isRecord(value)) return null;
  const { email = null, token = null, verifiedAt = null } = value;
  const addressUpdatedAt = numberOf(value['addressUpdatedAt']);
  const isText = (text: unknown, longest: number): text is string | null =>
    text === null || (typeof text === 'string' && text !== '' && text.length <= longest);
  const isWhole =
    isText(email, LONGEST.email) &&
    isText(token, LONGEST.token) &&
    isText(verifiedAt, LONGEST.verifiedAt) &&
    (email === null) === (token === null) &&
    addressUpdatedAt !== null &&
    addressUpdatedAt > 0;
  return isWhole ? { email, token, verifiedAt, addressUpdatedAt } : null;
}
