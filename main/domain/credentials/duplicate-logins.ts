import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { hostFromUri, normalizeSearchText } from '@korvano/shared/credentials/search-text.ts';
import { hostnameOf } from '@korvano/shared/vault-field-rules/hostname.ts';

/** Logins for one account of one site. */
export interface DuplicateLogins {
  readonly key: string;
  readonly domain: string;
  readonly username: string;
  /** By title. */
  readonly entries: readonly CredentialEntry[];
}

/** The host by which a login is known: that of its first address that has one. */
export const siteOf = (entry: CredentialEntry): string =>
  entry.uris.find((uri) => hostFromUri(uri) !== '') ?? '';

/** Every account that two or more of the logins are for, the most frequent first. */
export function groupDuplicateLogins(entries: readonly CredentialEntry[]): DuplicateLogins[] {
  const groups = new Map<string, CredentialEntry[]>();
  for (const entry of entries) {
    const key = accountKeyOf(entry);
    if (!key) continue;
    const group = groups.get(key);
    if (group) group.push(entry);
    else groups.set(key, [entry]);
  }
  return [...groups]
    .filter(([, members]) => members.length > 1)
    .map(([key, members]) => {
      const [first] = members as [CredentialEntry];
      return {
        key,
        domain: hostnameOf(siteOf(first)),
        username: normalizeSearchText(first.username),
        entries: members.toSorted((a, b) => a.title.localeCompare(b.title)),
      };
    })
    .sort((a, b) => b.entries.length - a.entries.length || a.domain.localeCompare(b.domain));
}

/** An item that changes is another entry. */
const accountKeys = new WeakMap<CredentialEntry, string>();

/** What logins for one account have in common; empty for anything else. */
export function accountKeyOf(entry: CredentialEntry): string {
  const known = accountKeys.get(entry);
  if (known !== undefined) return known;
  const key = accountKey(entry);
  accountKeys.set(entry, key);
  return key;
}

function accountKey(entry: CredentialEntry): string {
  if (entry.type !== 'login' || !entry.username) return '';
  const domain = hostFromUri(siteOf(entry));
  const username = normalizeSearchText(entry.username);
  return domain && username && `${domain}|${username}`;
}
