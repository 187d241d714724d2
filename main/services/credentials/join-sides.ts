import { randomUUID } from 'node:crypto';
import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ITEM_TYPES } from '@korvano/shared/vault-item-schema.ts';
import { personLocale } from '../../config/person-locale.ts';
import { type DeserializedItem, EXT_SECRET_KEY } from '../../store/item-serializer.ts';
import { digestsOf, hasHadPassword, type SecretVersion, versionsIn } from './secret-versions.ts';

/** An item with the secrets that one device left, or with those of several. */
export interface Side {
  readonly item: DeserializedItem;
  /** All that its secrets were made of, and themselves. */
  readonly versions: readonly SecretVersion[];
}

const LABELS = new Map<string, string>(
  ITEM_TYPES.flatMap(({ fields }) => fields.map(({ key, label }) => [key, label] as const)).reverse(),
);

/**
 * Each field has the value that one side has changed. Where both have, the last one stays, and the other is in a hidden field: words
 * of notes are found without a proof.
 */
export function joinSides(own: Side, other: Side, openKey: Uint8Array): Side {
  const unknown = other.versions.filter((version) => !own.versions.includes(version));
  if (unknown.length === 0) return own;
  const [digestsHere, digestsThere] = [digestsOf(own.item, openKey), digestsOf(other.item, openKey)];
  const secrets: Record<string, unknown> = {};
  const others: unknown[] = [];
  for (const field of SECRET_FIELD_KEYS) {
    const [here, there] = [digestsHere[field], digestsThere[field]];
    if (here === there) continue;
    const last = lastToChange(field, { side: own, digest: here }, { side: other, digest: there });
    if (last === own) continue;
    const [mine, its] = [changeOf(own, field, here), changeOf(other, field, there)];
    const [stays, goes] = last === other || isLater(its, mine) ? [its, mine] : [mine, its];
    secrets[field] = last ? stays.value : joinedValue(field, stays.value, goes.value);
    const isLost = !last && secrets[field] === stays.value && goes.value && !isOfOnePhone(stays, goes);
    if (isLost) others.push(otherField(field, goes));
  }
  const customFields = [...listOf(secrets['customFields'] ?? own.item['customFields']), ...others];
  const item = {
    ...own.item,
    ...secrets,
    ...(others.length > 0 && { customFields }),
    [EXT_SECRET_KEY]: { ...other.item[EXT_SECRET_KEY], ...own.item[EXT_SECRET_KEY] },
  };
  return { item, versions: [...own.versions, ...unknown] };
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
  const common = other.side.versions.findLast((version) => one.side.versions.includes(version));
  if (common?.digests[field] === other.digest) return one.side;
  return common?.digests[field] === one.digest ? other.side : null;
}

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
  one?.phone !== undefined && one.phone.deviceId === other?.phone?.deviceId;

const isLater = (one: Change, other: Change): boolean =>
  isOfOnePhone(one, other)
    ? (one.origin?.phone?.sequence ?? 0) > (other.origin?.phone?.sequence ?? 0)
    : (one.origin?.madeAt ?? '') > (other.origin?.madeAt ?? '');

/** What is written on everywhere is there once. Of any other two values one stays. */
function joinedValue(field: string, stays: unknown, goes: unknown): unknown {
  if (!stays || !goes) return stays || goes;
  if (field === 'customFields') {
    const contentOf = (row: unknown) => JSON.stringify([membersOf(row)['name'], membersOf(row)['value']]);
    const kept = new Set(listOf(stays).map(contentOf));
    const missing = listOf(goes).filter((row) => !kept.has(contentOf(row)));
    return [...listOf(stays), ...missing.map((row) => ({ ...membersOf(row), id: randomUUID() }))];
  }
  if (field !== 'notes' && field !== 'note') return stays;
  const lines = textOf(stays).split('\n');
  const missing = textOf(goes)
    .split('\n')
    .filter((line) => !lines.includes(line));
  return [...lines, ...missing].join('\n');
}

function otherField(field: string, { value, origin }: Change) {
  const label = LABELS.get(field) ?? field;
  const secret = /^.[A-Z]/.test(label) ? label : label.charAt(0).toLowerCase() + label.slice(1);
  const day = new Intl.DateTimeFormat(personLocale(), { dateStyle: 'long' }).format(
    new Date(origin?.madeAt ?? Date.now()),
  );
  const name = `Other ${secret}, set on ${origin?.phone ? 'a phone' : 'the computer'} on ${day}`;
  return { id: randomUUID(), name, type: 'hidden', value };
}
