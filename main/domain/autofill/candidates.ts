import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { hostnameOf } from '@korvano/shared/vault-field-rules/hostname.ts';
import { maskEmailOrUsername } from '@korvano/shared/vault-field-rules/masks.ts';
import { isSameSite, registrableDomain } from '@korvano/shared/vault-field-rules/sites.ts';
import type { FieldGroup } from '@korvano/shared/vault-item-schema/canonical-fields.ts';
import {
  type CanonicalFieldId,
  groupForCanonical,
  type ItemTypeId,
} from '@korvano/shared/vault-item-schema.ts';
import { canFill, type ListedItem } from './fill-values.ts';

/** An item as the extension shows it. It holds no secret. */
export interface Candidate {
  readonly id: string;
  readonly title: string;
  /** By which the person knows the item. */
  readonly preview: string;
  readonly website: string;
}

export interface CandidateGroup {
  readonly group: FieldGroup | 'other';
  readonly candidates: readonly Candidate[];
  /** Present when there are logins, but none of this site. */
  readonly noSiteMatch?: true;
  readonly site?: string;
}

/** What is offered for a page, and which of it belongs to the page's site. */
export interface Offer {
  readonly groups: readonly CandidateGroup[];
  /** The items that may also give their login. */
  readonly loginIds: ReadonlySet<string>;
}

const CANDIDATES_PER_GROUP = 10;
const RESULTS_PER_GROUP = 25;

const GROUP_OF_TYPE: Readonly<Record<ItemTypeId, FieldGroup>> = {
  login: 'login',
  passkey: 'login',
  subscription: 'login',
  card: 'card',
  bank_account: 'bank',
  investment: 'bank',
  identity: 'identity',
  secure_note: 'identity',
  pin: 'pin',
  crypto_wallet: 'crypto',
  api_key: 'infra',
  server: 'infra',
  wifi: 'infra',
  domain: 'infra',
  ssh_key: 'infra',
};

/** The items that can fill fields of a page, the best first, under what the fields are about. */
export function offerFor(
  items: readonly ListedItem[],
  canonicals: readonly CanonicalFieldId[],
  origin: string,
): Offer {
  const host = hostnameOf(origin);
  const ownItems = itemsOfSite(items, host);
  const groups = [...new Set(canonicals.map(groupForCanonical))].flatMap((group): CandidateGroup[] => {
    const wanted = canonicals.filter((canonical) => groupForCanonical(canonical) === group);
    const found = items
      .filter((item) => ownItems.has(item) || (group !== 'login' && !isLogin(item)))
      .map((item) => ({
        item,
        isOwn: ownItems.has(item),
        matches: wanted.filter((canonical) => canFill(item, canonical)).length,
      }))
      .filter(({ matches }) => matches > 0)
      .sort((one, other) => Number(other.isOwn) - Number(one.isOwn) || other.matches - one.matches)
      .slice(0, CANDIDATES_PER_GROUP);
    if (found.length > 0)
      return [{ group, candidates: found.map(({ item }) => candidateOf(item.entry, group)) }];
    if (group !== 'login' || !host) return [];
    return [{ group, candidates: [], noSiteMatch: true, site: registrableDomain(host) }];
  });
  return { groups, loginIds: new Set([...ownItems].map(({ entry }) => entry.id)) };
}

/** Without a host, as for a file of this computer, no site can be told. */
const itemsOfSite = (items: readonly ListedItem[], host: string): ReadonlySet<ListedItem> =>
  new Set(items.filter(({ entry }) => !host || entry.uris.some((address) => isSameSite(address, host))));

/** Whether the item belongs to the site that it was saved for. */
export const isLogin = ({ entry }: ListedItem): boolean => GROUP_OF_TYPE[entry.type] === 'login';

/**
 * The items that may also give their login after a search. Whoever looks for one by its name and picks it wants it here, whatever
 * site it was saved for; without words nobody has named any.
 */
export function loginsAfterSearch(
  items: readonly ListedItem[],
  query: string,
  origin: string,
): ReadonlySet<string> {
  const ownItems = itemsOfSite(items, hostnameOf(origin));
  const allowed = items.filter((item) => query || !isLogin(item) || ownItems.has(item));
  return new Set(allowed.map(({ entry }) => entry.id));
}

/** The items in which the words stand, each under its own kind. */
export function searchItems(items: readonly ListedItem[], query: string): CandidateGroup[] {
  const words = query.toLowerCase();
  const groups = new Map<FieldGroup, Candidate[]>();
  for (const { entry } of items) {
    if (!searchedText(entry).includes(words)) continue;
    const group = GROUP_OF_TYPE[entry.type] ?? 'login';
    const candidates = groups.get(group) ?? [];
    if (candidates.length < RESULTS_PER_GROUP) candidates.push(candidateOf(entry, group));
    groups.set(group, candidates);
  }
  return [...groups].map(([group, candidates]) => ({ group, candidates }));
}

function searchedText(entry: CredentialEntry): string {
  const texts = [
    entry.title,
    entry.username,
    entry.email,
    entry.website,
    entry.cardholderName,
    entry.bankName,
    entry.service,
    entry.accountHolder,
    entry.ssid,
    entry.domainName,
    ...entry.uris,
  ];
  return texts.filter(Boolean).join(' ').toLowerCase();
}

function candidateOf(entry: CredentialEntry, group: CandidateGroup['group']): Candidate {
  const { id, title, website } = entry;
  return { id, title, preview: previewOf(entry, group) || title, website };
}

function previewOf(entry: CredentialEntry, group: CandidateGroup['group']): string {
  switch (group) {
    case 'login':
      return maskEmailOrUsername(entry.username) || maskEmailOrUsername(entry.email);
    case 'card':
      return entry.cardholderName;
    case 'bank':
      return entry.bankName;
    case 'contact':
    case 'address':
    case 'identity':
      return maskEmailOrUsername(entry.email) || entry.firstName;
    case 'pin':
      return '••••';
    default:
      return '';
  }
}
