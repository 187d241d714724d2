import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { OPEN_FACT_KEYS, SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { ENVELOPE_KEYS, EXT_OPEN_KEY } from '../../store/item-serializer.ts';

/**
 * In an open half: what it was when it was last sealed here. Phones send it back with whatever they change, as everything that they
 * don't know, so it tells which fields they have changed, and which secrets.
 */
export const READING = 'secretsRead';

interface Reading {
  /** Of the secrets that belong to it. */
  readonly name?: string;
  /** Of all secrets that the item has had here: a phone with one of these has no later ones. */
  readonly names?: readonly string[];
  /** Of this sealing. */
  readonly seal?: string;
  readonly fields?: JsonRecord;
  /** By its pairing, what a phone had changed of another sealing when it last sent it: it may go on from there without reading. */
  readonly sent?: Readonly<Record<string, { readonly seal?: string; readonly changed: JsonRecord }>>;
  /** The digest of the password, where an earlier build has sealed it. */
  readonly password?: string | null;
}

/** The last edit of the item decides about these, and its secrets about what is told of them. */
const NO_FIELDS: ReadonlySet<string> = new Set([
  ...ENVELOPE_KEYS,
  ...OPEN_FACT_KEYS,
  ...SECRET_FIELD_KEYS,
  READING,
  'title',
  'favorite',
  'archived',
  'folderId',
]);
/** Its digest stands for it. */
const PASSWORD = 'passwordDigest';

const isRemembered = (key: string): boolean => key === PASSWORD || !NO_FIELDS.has(key);

/** An empty field is none. */
const isSame = (one: unknown, other: unknown): boolean => isDeepStrictEqual(one || '', other || '');

/** What stands otherwise in the open half than it stood before. */
function changesOf(open: JsonRecord, before: JsonRecord): JsonRecord {
  const keys = Object.keys({ ...before, ...open }).filter(isRemembered);
  return Object.fromEntries(
    keys.filter((key) => !isSame(open[key], before[key])).map((key) => [key, open[key] ?? '']),
  );
}

/** Of an open half, or of the item that was read from it. */
export const readingOf = (open: JsonRecord): Reading =>
  membersOf(open[READING] ?? membersOf(open[EXT_OPEN_KEY])[READING]);

/** The open half remembering its fields as they are. */
export function withReading(open: JsonRecord): JsonRecord {
  const { name, names, sent } = readingOf(open);
  const reading = { name, names, seal: randomUUID().slice(0, 8), fields: changesOf(open, {}), sent };
  return { ...open, [READING]: reading satisfies Reading };
}

/** What a phone's open half was when it and the stored one parted. Null where nothing tells. */
export function partedFrom(own: JsonRecord, its: JsonRecord, pairingId: string): JsonRecord | null {
  const { seal, fields } = readingOf(its);
  const sent = readingOf(own).sent?.[pairingId];
  return fields ? { ...fields, ...(sent?.seal === seal && sent?.changed) } : null;
}

/** The open half that was edited last, with what only the other one has changed since they parted. Null where that is nothing. */
export function joinHalves(last: JsonRecord, other: JsonRecord, parted: JsonRecord): JsonRecord | null {
  const changed = changesOf(last, parted);
  const others = Object.entries(changesOf(other, parted)).filter(
    ([key]) => key !== PASSWORD && !(key in changed),
  );
  return others.length > 0 ? { ...last, ...Object.fromEntries(others) } : null;
}

/** The sent changes that the stored open half remembers, with those that a phone sends now. */
export function withSent(own: JsonRecord, its: JsonRecord, pairingId: string): Reading['sent'] {
  const { seal, fields } = readingOf(its);
  const changed = fields ? changesOf(its, fields) : {};
  const { [pairingId]: _, ...others } = readingOf(own).sent ?? {};
  return Object.keys(changed).length > 0 ? { ...others, [pairingId]: { seal, changed } } : others;
}
