import { randomUUID } from 'node:crypto';
import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { fieldNameWithin } from '@korvano/shared/vault-item-schema.ts';
import { personLocale } from '../../config/person-locale.ts';
import { type DeserializedItem, EXT_SECRET_KEY } from '../../store/item-serializer.ts';
import { digestsOf, hasHadPassword, partsOf, type SecretVersion, versionsIn } from './secret-versions.ts';

/** An item with the secrets that one device left, or with those of several. */
export interface Side {
  readonly item: DeserializedItem;
  /** All that its secrets were made of, and themselves. */
  readonly versions: readonly SecretVersion[];
}

/** Lists and lines, each of which is changed by itself. */
const FIELDS_OF_PARTS = new Set(['customFields', 'notes', 'note']);

/**
 * Each field has the value that one side has changed. Where both have, the last one stays, and the other is in a hidden field: words
 * of notes are found without a proof.
 */
export function joinSides(here: Side, there: Side, openKey: Uint8Array): Side {
  const unknown = there.versions.filter((version) => !here.versions.includes(version));
  if (unknown.length === 0) return here;
  const [digestsHere, digestsThere] = [digestsOf(here.item, openKey), digestsOf(there.item, openKey)];
  const secrets: Record<string, unknown> = {};
  const others: unknown[] = [];
  for (const field of SECRET_FIELD_KEYS) {
    const [digestHere, digestThere] = [digestsHere[field], digestsThere[field]];
    if (digestHere === digestThere) continue;
    const last = lastToChange(
      field,
      { side: here, digest: digestHere },
      { side: there, digest: digestThere },
    );
    if (last === here) continue;
    const [changeHere, changeThere] = [
      changeOf(here, field, digestHere),
      changeOf(there, field, digestThere),
    ];
    const isTheirs = last === there || isLater(changeThere, changeHere);
    const [stays, goes] = isTheirs ? [changeThere, changeHere] : [changeHere, changeThere];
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
  return { item, versions: [...here.versions, ...unknown] };
}

interface Value {
  readonly side: Side;
  readonly digest: string | undefined;
}

/** The side that knew the other's value and has another one now. Null where both have changed what they knew. */
function lastToChange(field: string, one: Value, other: Value): Side | null {
  const hasHad = ({ versions, item }: Side, digest: string | undefined) =>
    versions.some(({ digests }) => digests[field] === digest) ||
    (field === 'password' && hasHadPassword(item, digest));
  const [isKnownToOne, isKnownToOther] = [hasHad(one.side, other.digest), hasHad(other.side, one.digest)];
  if (isKnownToOne !== isKnownToOther) return isKnownToOne ? one.side : other.side;
  if (!isKnownToOne) return null;
  // One of them is an earlier value: set anew, or by an earlier build, of whose secrets nothing tells how old they are.
  if (versionsIn(other.side.item).length === 0) return one.side;
  if (versionsIn(one.side.item).length === 0) return other.side;
  const common = commonVersion(one.side, other.side);
  if (common?.digests[field] === other.digest) return one.side;
  return common?.digests[field] === one.digest ? other.side : null;
}

const commonVersion = (one: Side, other: Side): SecretVersion | undefined =>
  other.versions.findLast((version) => one.versions.includes(version));

interface Change {
  readonly value: unknown;
  readonly origin: SecretVersion | undefined;
}

const changeOf = ({ item, versions }: Side, field: string, digest: string | undefined): Change => ({
  value: item[field],
  origin: versions.find(({ digests }) => digests[field] === digest),
});

/** Whoever changed a secret twice on a phone has replaced it, even where the phone had lost sight of the first change. */
const isOfOnePhone = ({ origin: one }: Change, { origin: other }: Change): boolean =>
  one?.phone !== undefined && one.phone.pairingId === other?.phone?.pairingId;

const isLater = (one: Change, other: Change): boolean =>
  isOfOnePhone(one, other)
    ? (one.origin?.phone?.sequence ?? 0) > (other.origin?.phone?.sequence ?? 0)
    : (one.origin?.madeAt ?? '') > (other.origin?.madeAt ?? '');

/** The digests of what both sides had before they parted. Of one that remembers nothing it isn't known what was removed there. */
function partsOfBoth(field: string, here: Side, there: Side): ReadonlySet<string> {
  if ([here, there].some(({ item }) => versionsIn(item).length === 0)) return new Set();
  return new Set(commonVersion(here, there)?.digests[field]?.split(' '));
}

/** What either side has added is there, once, and nothing that one of them has removed or replaced. */
function joinParts(
  field: string,
  stays: Change,
  goes: Change,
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

function nameOfOther(name: string, { origin }: Change): string {
  const day = new Intl.DateTimeFormat(personLocale(), { dateStyle: 'long' }).format(
    new Date(origin?.madeAt ?? Date.now()),
  );
  return `Other ${name}, set on ${origin?.phone ? 'a phone' : 'the computer'} on ${day}`;
}
