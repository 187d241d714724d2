import { toHex as hexOf } from '@korvano/vault-core/crypto/bytes.ts';
import { canonicalBytes, canonicalize, utf8 } from '@korvano/vault-core/sync/catalog/canonical-json.ts';

/** The digests by which devices recognise an operation, an event group, a subtree and a value. */

/** What the bytes of an operation's digest begin with. */
export const OPERATION_DOMAIN = 'korvano/catalogue/op/v1\u0000';

/** SHA-256, or HMAC-SHA256 under a key that the function holds. */
export type Digest = (bytes: Uint8Array) => Uint8Array;

/** 64 lower-case digits of a 32-byte digest. */
export function toHex(digest: Uint8Array): string {
  if (digest?.length !== 32) throw new TypeError('digest must be 32 bytes');
  return hexOf(digest);
}

/** The bytes that the receipt digest covers: the whole operation, as it was submitted. */
export function operationIdentityBytes(operation: unknown): Uint8Array {
  return utf8(OPERATION_DOMAIN + canonicalize(operation));
}

export function receiptDigestHex(operation: unknown, hmacSha256: Digest): string {
  return toHex(hmacSha256(operationIdentityBytes(operation)));
}

export interface GroupSeal {
  /** The number of bytes of the group without its seal. */
  byteCount: number;
  sha256: string;
}

/** The bytes of a group without its seal. */
export function groupBodyBytes(group: object): Uint8Array {
  const { byteCount: _byteCount, sha256: _sha256, ...body } = group as Partial<GroupSeal>;
  return canonicalBytes(body);
}

/** The group with its byte count and hash, in place of those that it may have. */
export function sealGroup<Group extends object>(group: Group, sha256: Digest): Group & GroupSeal {
  const body = groupBodyBytes(group);
  return { ...group, byteCount: body.length, sha256: toHex(sha256(body)) };
}

/** Whether a group is as it was sealed. */
export function verifyGroup(group: object, sha256: Digest): boolean {
  const { byteCount, sha256: hash } = group as Partial<GroupSeal>;
  const body = groupBodyBytes(group);
  return byteCount === body.length && hash === toHex(sha256(body));
}

export function manifestSha256Hex(entries: readonly unknown[], sha256: Digest): string {
  return valueDigestHex(entries, sha256);
}

export function valueDigestHex(value: unknown, sha256: Digest): string {
  return toHex(sha256(canonicalBytes(value)));
}
