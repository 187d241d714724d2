/*
 * Turns one item into labelled, weighted texts that the words of a query are compared with.
 * ownSearchFields collects the item's own values and leaves out groups that come out empty, while
 * tagField adds one more field made of state words and health issues. Both go through field, which
 * joins the values, normalizes them and lets searchable cut the text and split it into words.
 */
import type { CredentialEntry, CredentialSummary, HealthIssue } from '../../bridge/credentials.ts';
import { getItemType } from '../../vault-item-schema.ts';
import { SECRET_FIELD_KEYS } from '../item-fields.ts';
import { hostFromUri, normalizeSearchText, typeLabel } from '../search-text.ts';
import { cleanText } from '../stored-values.ts';
import { type FieldMatching, type SearchableText, searchable } from './word-match.ts';

/** An item as it is listed, or with more than that. */
export type SearchableEntry = Omit<CredentialSummary, 'unreadable'> & Partial<CredentialEntry>;

/** A part of an item that a query is compared with. */
export interface SearchField extends SearchableText {
  readonly label: string;
  /**
   * Counts relative to the other fields: the title has the highest at 42, custom field names the
   * lowest at 12.
   */
  readonly weight: number;
  readonly matching: FieldMatching;
}

/** The item types' fields that have a place of their own below. */
const COVERED_KEYS: ReadonlySet<string> = new Set([
  'website',
  'username',
  'cardholderName',
  'brand',
  'namePrefix',
  'firstName',
  'middleName',
  'lastName',
  'organization',
  'email',
  'phone',
  'address',
  'address1',
  'address2',
  'address3',
  'city',
  'state',
  'zipCode',
  'country',
  'sshHost',
  'sshUsername',
  'keyType',
  'notes',
]);

/** What of an item a query is compared with, in the order in which matches are told. Never a secret value. */
export function ownSearchFields(entry: SearchableEntry): SearchField[] {
  // The type label is matched literally, so a misspelt query word does not find every item of that
  // type. An item without SSH data passes an empty list, whose text is '' and is filtered out at
  // the end.
  return [
    field('title', 42, [entry.title]),
    field('type', 24, [typeLabel(entry.type)], 'literal'),
    field('website', 34, [entry.website, ...entry.uris.map(hostFromUri)]),
    field('URI', 24, entry.uris),
    field('username', 26, [entry.username]),
    field('custom field names', 12, entry.customFieldNames ?? []),
    field('card details', 18, [entry.cardholderName, entry.brand]),
    field('identity details', 18, [
      fullNameOf(entry),
      entry.organization,
      entry.email,
      entry.phone,
      entry.address,
      entry.address1,
      entry.address2,
      entry.address3,
      entry.city,
      entry.state,
      entry.zipCode,
      entry.country,
    ]),
    field(
      'SSH details',
      24,
      entry.type === 'ssh_key' || entry.sshHost
        ? [entry.sshHost, entry.sshUsername, entry.keyType, entry.fingerprint, entry.comment]
        : [],
    ),
    field('item details', 24, itemDetails(entry)),
  ].filter(({ text }) => text !== '');
}

/** The words by which the application itself describes the item. Most of thousands share theirs, which are `known` then. */
export function tagField(
  entry: SearchableEntry,
  issues: readonly HealthIssue[],
  known = new Map<string, SearchField>(),
): SearchField {
  const tags = tagsOf(entry, issues);
  // Items with the same tags share one field object, so the text is normalized and split once for
  // each distinct combination. Without a `known` map from the caller, each call starts an empty
  // one and nothing is shared.
  const tagged = known.get(tags) ?? field('organization tags', 18, [tags], 'whole-words');
  known.set(tags, tagged);
  return tagged;
}

function tagsOf(entry: SearchableEntry, issues: readonly HealthIssue[]): string {
  // The order is fixed because the joined string is also the key in `known`. A favorite login with
  // a password and no other flags gives its type label, then "favorite active has password".
  const tags = [
    typeLabel(entry.type),
    entry.favorite && 'favorite',
    entry.archived ? 'archived' : 'active',
    entry.hasPassword ? 'has password' : 'missing password',
    entry.hasPin && 'has pin',
    entry.hasTotp && 'totp authenticator 2fa mfa',
    entry.hasNotes && 'has notes note',
    entry.hasCustomFields && 'custom fields metadata',
    entry.type === 'ssh_key' && entry.hasPrivateKey && !entry.hasPassphrase && 'unprotected private key',
    ...issues,
  ];
  return tags.filter(Boolean).join(' ');
}

function itemDetails(entry: SearchableEntry): string[] {
  return (getItemType(entry.type)?.fields ?? [])
    .filter(({ key, searchable: isSearchable }) => {
      // A key that gets a field of its own in ownSearchFields must also be in COVERED_KEYS, or its
      // value is compared twice under two weights.
      return isSearchable && !SECRET_FIELD_KEYS.has(key) && !COVERED_KEYS.has(key);
    })
    .map(({ key }) => cleanText(entry[key as keyof SearchableEntry], 300));
}

function field(
  label: string,
  weight: number,
  parts: readonly (string | undefined)[],
  matching: FieldMatching = 'free',
): SearchField {
  // Empty and missing parts go before the join, so they leave no stray blanks.
  const text = normalizeSearchText(parts.filter(Boolean).join(' '));
  return { label, weight, matching, ...searchable(text) };
}

export const fullNameOf = (entry: SearchableEntry): string =>
  [entry.namePrefix, entry.firstName, entry.middleName, entry.lastName]
    .map((part) => cleanText(part, 120))
    .filter(Boolean)
    .join(' ');
