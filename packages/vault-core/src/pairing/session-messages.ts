/*
 * Turns the two messages that open a session into JSON bytes and back, and refuses input that
 * doesn't fit. The encoders choose the version by whether an identity key is given; the parsers go
 * the other way, checking the version first and reading an identity key where it calls for one.
 * Binary values travel as lower-case hex of a fixed length, so a parsed message holds keys and ids
 * of the right size. Sealing is left to the caller, and no state is kept between calls.
 */
import { fromHex } from '../crypto/bytes.ts';
import {
  hexOf,
  SESSION_ID_LENGTH,
  SESSION_VERSION,
  SESSION_VERSION_IDENTITY,
  X25519_KEY_LENGTH,
} from './session-values.ts';

/** What the devices tell each other to open a session: JSON, sealed like any other body. */
export interface OpenRequest {
  readonly version: number;
  readonly phonePublic: Uint8Array;
  /**
   * Null in version 1 and 32 bytes in version 2, as identityOf reads it from the version.
   */
  readonly phoneIdentity: Uint8Array | null;
}

export interface OpenAnswer {
  readonly version: number;
  readonly sessionId: Uint8Array;
  readonly desktopPublic: Uint8Array;
  readonly desktopIdentity: Uint8Array | null;
  /** In whole seconds. */
  readonly expiresIn: number;
}

interface Identity {
  readonly identityPublic?: Uint8Array | null;
}

const encode = (message: object): Uint8Array => new TextEncoder().encode(JSON.stringify(message));

export function encodeOpenRequest(
  phonePublic: Uint8Array,
  { identityPublic = null }: Identity = {},
): Uint8Array {
  const pub = hexOf(phonePublic, 'phone key');
  // The version follows the key: with spk it is 2, without it 1. The parser relies on this
  // pairing.
  return identityPublic
    ? encode({ v: SESSION_VERSION_IDENTITY, pub, spk: hexOf(identityPublic, 'phone identity key') })
    : encode({ v: SESSION_VERSION, pub });
}

export function parseOpenRequest(bytes: Uint8Array): OpenRequest {
  const message = parse(bytes, 'open request');
  return {
    version: message.v as number,
    phonePublic: hexField(message, 'pub', X25519_KEY_LENGTH),
    phoneIdentity: identityOf(message),
  };
}

export function encodeOpenAnswer(
  answer: {
    readonly sessionId: Uint8Array;
    readonly desktopPublic: Uint8Array;
    readonly expiresIn: number;
  } & Identity,
): Uint8Array {
  const { sessionId, desktopPublic, expiresIn, identityPublic } = answer;
  const pub = hexOf(desktopPublic, 'desktop key');
  const id = hexOf(sessionId, 'session id', SESSION_ID_LENGTH);
  return identityPublic
    ? encode({
        v: SESSION_VERSION_IDENTITY,
        id,
        pub,
        spk: hexOf(identityPublic, 'desktop identity key'),
        expiresIn,
      })
    : encode({ v: SESSION_VERSION, id, pub, expiresIn });
}

export function parseOpenAnswer(bytes: Uint8Array): OpenAnswer {
  const message = parse(bytes, 'open answer');
  const { expiresIn } = message;
  // Refuses 0, 1.5, "60" and a missing value, so that a caller can count with it unchecked.
  if (!Number.isSafeInteger(expiresIn) || (expiresIn as number) < 1)
    throw new Error('session: expiresIn must be a positive whole number of seconds.');
  return {
    version: message.v as number,
    sessionId: hexField(message, 'id', SESSION_ID_LENGTH),
    desktopPublic: hexField(message, 'pub', X25519_KEY_LENGTH),
    desktopIdentity: identityOf(message),
    expiresIn: expiresIn as number,
  };
}

function parse(bytes: Uint8Array, what: string): Record<string, unknown> {
  let message: unknown;
  try {
    // Without fatal, bytes that aren't UTF-8 would become replacement characters and could pass
    // inside a JSON string.
    message = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
  } catch {
    throw new Error(`session: ${what} is not JSON.`);
  }
  // typeof gives "object" for null and for arrays too, so both need their own test.
  if (typeof message !== 'object' || message === null || Array.isArray(message))
    throw new Error(`session: ${what} is not an object.`);
  const record = message as Record<string, unknown>;
  // The strict comparison refuses "1" as text as well, which makes the callers' casts of v to
  // number sound.
  if (record.v !== SESSION_VERSION && record.v !== SESSION_VERSION_IDENTITY)
    throw new Error(`session: unsupported ${what} version.`);
  return record;
}

/**
 * In version 1 an spk field is ignored; in version 2 a missing one throws in hexField.
 */
const identityOf = (message: Record<string, unknown>): Uint8Array | null =>
  message.v === SESSION_VERSION_IDENTITY ? hexField(message, 'spk', X25519_KEY_LENGTH) : null;

function hexField(message: Record<string, unknown>, name: string, length: number): Uint8Array {
  const value = message[name];
  // Two digits a byte: a 16-byte session id takes 32 characters, a 32-byte key 64. Refusing upper
  // case leaves each value one spelling.
  if (typeof value !== 'string' || value.length !== length * 2 || !/^[0-9a-f]+$/.test(value))
    throw new Error(`session: ${name} must be ${length} bytes of lower-case hex.`);
  return fromHex(value);
}
