/*
 * Checks the digest functions against fixed SHA-256 values and by altering sealed input, with the
 * plain hash of the Node adapter passed in where a keyed one would fit as well.
 */
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { expect, it } from 'vitest';
import {
  manifestSha256Hex,
  operationIdentityBytes,
  receiptDigestHex,
  sealGroup,
  toHex,
  valueDigestHex,
  verifyGroup,
} from './digest.ts';

const { sha256 } = nodeAdapter;

it('digests the canonical text of values', () => {
  expect(valueDigestHex('abc', sha256)).toBe(
    '6cc43f858fbb763301637b5af970e2a46b46f461f27e5a0f41e009c59b827b25',
  );
  expect(manifestSha256Hex([], sha256)).toBe(
    '4f53cda18c2baa0c0354bb5f9a3ecbe5ed12ab4d8e11ba873c2f11161202b945',
  );
  expect(() => toHex(new Uint8Array(31))).toThrow('digest must be 32 bytes');
});

it('tells operations apart by every member, and not by their order', () => {
  // The prefix ends in a NUL byte, and the members come out sorted by key although `b` was given
  // first.
  expect(Buffer.from(operationIdentityBytes({ b: 1, a: {} })).toString()).toBe(
    'korvano/catalogue/op/v1\0{"a":{},"b":1}',
  );
  const digest = (operation: object) => receiptDigestHex(operation, sha256);
  expect(digest({ a: 1, extensions: {} })).toBe(digest({ extensions: {}, a: 1 }));
  expect(digest({ a: 1, extensions: {} })).not.toBe(digest({ a: 1, extensions: { b: 1 } }));
});

it('seals a group over all but its seal', () => {
  const group = sealGroup({ name: 'äöü', byteCount: 5, sha256: 'x' }, sha256);
  // The text has 14 UTF-16 units and each umlaut takes a second byte in UTF-8, so the seal counts
  // 17; the given 5 and `x` never enter the body.
  expect(group.byteCount).toBe('{"name":"äöü"}'.length + 3);
  expect(verifyGroup(group, sha256)).toBe(true);
  for (const change of [
    { name: 'a' },
    { byteCount: 18 },
    { sha256: group.sha256.toUpperCase() },
    { more: 1 },
  ]) {
    expect(verifyGroup({ ...group, ...change }, sha256)).toBe(false);
  }
});
