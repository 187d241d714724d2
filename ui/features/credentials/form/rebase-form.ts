import type { CredentialPayload } from '@korvano/shared/bridge/credentials.ts';
import type { CredentialForm } from './credential-form.ts';

/**
 * The form once a phone has changed the item while the person edited it: what they typed stays as it is, and whatever else
 * the item says now takes the place of what it said before.
 */
export function rebaseForm(
  typed: CredentialForm,
  before: CredentialForm,
  now: CredentialForm,
): CredentialForm {
  return {
    ...now,
    ...changedValues(typed, before),
    uris: rebaseList(typed.uris, before.uris, now.uris, (uri) => uri),
    customFields: rebaseList(
      typed.customFields,
      before.customFields,
      now.customFields,
      ({ id }) => id,
      ({ name }) => name,
    ),
  };
}

/** What is sent: what the person has changed of the item that the form was made from. */
export function changesOf(form: CredentialForm, before: CredentialForm): CredentialPayload {
  const changes: CredentialPayload = changedValues(form, before);
  // The website is stored among the addresses too, where the old one would stay.
  return 'website' in changes ? { ...changes, uris: form.uris } : changes;
}

const isSame = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);

const changedValues = (form: CredentialForm, before: CredentialForm): Partial<CredentialForm> =>
  Object.fromEntries(
    Object.entries(form).filter(([key, value]) => !isSame(value, before[key as keyof CredentialForm])),
  );

/** An item is known again by its key; where that is made anew at each read, by its name and its order among those of one name. */
function rebaseList<Item>(
  typed: readonly Item[],
  before: readonly Item[],
  now: readonly Item[],
  keyOf: (item: Item) => string,
  nameOf = keyOf,
): readonly Item[] {
  if (isSame(typed, before)) return now;
  const find = (items: readonly Item[], key: string) => items.find((item) => keyOf(item) === key);
  const unknown = now.filter((item) => !find(before, keyOf(item)));
  const takeByName = (name: string) => {
    const index = unknown.findIndex((item) => nameOf(item) === name);
    return index < 0 ? undefined : unknown.splice(index, 1)[0];
  };
  const successors = new Map(
    before.map((item) => [keyOf(item), find(now, keyOf(item)) ?? takeByName(nameOf(item))]),
  );
  const kept = typed.flatMap((item) =>
    isSame(find(before, keyOf(item)), item) ? (successors.get(keyOf(item)) ?? []) : [item],
  );
  return [...kept, ...unknown.filter((item) => !find(kept, keyOf(item)))];
}
