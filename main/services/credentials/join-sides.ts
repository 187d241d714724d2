import { randomUUID } from 'node:crypto';
import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { fieldNameWithin } from '@korvano/shared/vault-item-schema.ts';
import { personLocale } from '../../config/person-locale.ts';
import { type DeserializedItem, EXT_SECRET_KEY } from '../../store/item-serializer.ts';
import { digestsOf, partsOf, type SecretVersion } from './secret-versions.ts';

/** An item with the secrets that one device left, or with those of several. */
export interface Side {
  readonly item: DeserializedItem;
  /** All that its secrets were made of, and themselves. */
  readonly versions: readonly SecretVersion[];
  /** Whether these are known. An earlier build leaves secrets without a word of what they were made of. */
  readonly isTold: boolean;
}

/** Lists and lines, each of which is changed by itself. */
const FIELDS_OF_PARTS = new Set(['customFields', 'notes', 'note']);

/**
 * Each field has the value that one side has changed. Where both have, the last one stays, and the other is in a hidden field: words
 * of notes are found without a proof. `all` versions tell where a value came from, also of a phone that doesn't remember it.
 */
export function joinSides(here: Side, there: Side, all: readonly SecretVersion[], openKey: Uint8Array): Side {
  const unknown = there.versions.filter((version) => !here.versions.includes(version));
  if (unknown.length === 0) return here;
  const [valueHere, valueThere] = [valuesOf(here, all, openKey), valuesOf(there, all, openKey)];
  const secrets: Record<string, unknown> = {};
  const others: unknown[] = [];
  for (const field of SECRET_FIELD_KEYS) {
    const [ours, theirs] = [valueHere(field), valueThere(field)];
    const last = ours.digest === theirs.digest ? here : lastToChange(field, ours, theirs);
    if (last === here) continue;
    const isTheirs = last === there || isLater(theirs, ours);
    const [stays, goes] = isTheirs ? [theirs, ours] : [ours, theirs];
    if (last) secrets[field] = stays.value;
    else if (FIELDS_OF_PARTS.has(field))
      secrets[field] = joinParts(field, stays, goes, partsOfBoth(field, here, there), openKey);
    else {
      secrets[field] = stays.value || goes.value;
      if (stays.value && goes.value && !isOfOnePhone(stays, goes))
        others.push({
          id: randomUUID(),
          name: nameOfOther(fieldNameWithin(field), goes),
          type: 'hidden',
          value: goes.value,
        });
    }
  }
  const customFields = [...listOf(secrets['customFields'] ?? here.item['customFields']), ...others];
  const item = {
    ...here.item,
    ...secrets,
    ...(others.length > 0 && { customFields }),
    [EXT_SECRET_KEY]: { ...there.item[EXT_SECRET_KEY], ...here.item[EXT_SECRET_KEY] },
  };
  return { item, versions: [...here.versions, ...unknown], isTold: here.isTold || there.isTold };
}

interface Value {
  readonly side: Side;
  readonly value: unknown;
  readonly digest: string | undefined;
  /** The first that had it. */
  readonly origin: SecretVersion | undefined;
}

function valuesOf(side: Side, all: readonly SecretVersion[], openKey: Uint8Array): (field: string) => Value {
  const its = digestsOf(side.item, openKey);
  return (field) => ({
    side,
    value: side.item[field],
    digest: its[field],
    origin: all.find(({ digests }) => digests[field] === its[field]),
  });
}

/** The side that alone has changed the value since they parted. Null where both have. */
function lastToChange(field: string, one: Value, other: Value): Side | null {
  if (one.side.isTold && other.side.isTold) {
    const common = commonVersion(one.side, other.side)?.digests[field];
    if (common === other.digest) return one.side;
    return common === one.digest ? other.side : null;
  }
  // Whoever knew the other's value has replaced it.
  const hasHad = ({ versions }: Side, digest: string | undefined) =>
    versions.some(({ digests }) => digests[field] === digest);
  const [isKnownToOne, isKnownToOther] = [hasHad(one.side, other.digest), hasHad(other.side, one.digest)];
  if (isKnownToOne !== isKnownToOther) return isKnownToOne ? one.side : other.side;
  if (!isKnownToOne) return null;
  return other.side.isTold ? other.side : one.side;
}

const commonVersion = (one: Side, other: Side): SecretVersion | undefined =>
  other.versions.findLast((version) => one.versions.includes(version));

/** Whoever changed a secret twice on a phone has replaced it, even where the phone had lost sight of the first change. */
const isOfOnePhone = ({ origin: one }: Value, { origin: other }: Value): boolean =>
  one?.phone !== undefined && one.phone.pairingId === other?.phone?.pairingId;

const isLater = (one: Value, other: Value): boolean =>
  isOfOnePhone(one, other)
    ? (one.origin?.phone?.sequence ?? 0) > (other.origin?.phone?.sequence ?? 0)
    : (one.origin?.madeAt ?? '') > (other.origin?.madeAt ?? '');

/** The digests of what both sides had before they parted. Of one that remembers nothing it isn't known what was removed there. */
function partsOfBoth(field: string, here: Side, there: Side): ReadonlySet<string> {
  if (!here.isTold || !there.isTold) return new Set();
  return new Set(commonVersion(here, there)?.digests[field]?.split(' '));
}

/** What either side has added is there, once, and nothing that one of them has removed or replaced. */
function joinParts(
  field: string,
  stays: Value,
  goes: Value,
  ofBoth: ReadonlySet<string>,
  openKey: Uint8Array,
): unknown {
  const staying = partsOf(field, stays.value, openKey);
  const going = partsOf(field, goes.value, openKey);
  const isIn = (parts: typeof staying, digest: string) => parts.some((part) => part.digest === digest);
  const kept = staying.filter(({ digest }) => !ofBoth.has(digest) || isIn(going, digest));
  const added = going.filter(({ digest }) => !ofBoth.has(digest) && !isIn(staying, digest));
  if (field !== 'customFields') return [...kept, ...added].map(({ value }) => value).join('\n');
  const newNames = kept
    .filter(({ digest }) => !ofBoth.has(digest) && !isIn(going, digest))
    .map(({ value }) => membersOf(value)['name']);
  const rows = added.map(({ value }) => {
    const row = membersOf(value);
    const isOther = newNames.includes(row['name']);
    return { ...row, id: randomUUID(), ...(isOther && { name: nameOfOther(textOf(row['name']), goes) }) };
  });
  return [...kept.map(({ value }) => value), ...rows];
}

function nameOfOther(name: string, { origin }: Value): string {
  const day = new Intl.DateTimeFormat(personLocale(), { dateStyle: 'long' }).format(
    new Date(origin?.madeAt ?? Date.now()),
  );
  return `Other ${name}, set on ${origin?.phone ? 'a phone' : 'the computer'} on ${day}`;
}
