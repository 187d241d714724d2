import type { CredentialPayload, CustomField } from '@korvano/shared/bridge/credentials.ts';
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
    uris: rebaseList(typed.uris, before.uris, now.uris, findUri),
    customFields: rebaseList(typed.customFields, before.customFields, now.customFields, findField),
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

type Find<Item> = (items: readonly Item[], item: Item) => Item | undefined;

const findUri: Find<string> = (uris, uri) => uris.find((one) => one === uri);

/** Fields that phones store without an id get a new one each time they are read. */
const findField: Find<CustomField> = (fields, { id, name }) =>
  fields.find((field) => field.id === id) ?? fields.find((field) => field.name === name);

function rebaseList<Item>(
  typed: readonly Item[],
  before: readonly Item[],
  now: readonly Item[],
  find: Find<Item>,
): readonly Item[] {
  if (isSame(typed, before)) return now;
  const kept = typed.flatMap((item) => (isSame(find(before, item), item) ? (find(now, item) ?? []) : [item]));
  return [...kept, ...now.filter((item) => !find(before, item) && !find(kept, item))];
}
