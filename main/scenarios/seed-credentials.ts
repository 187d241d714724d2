import type { SeededCredentials } from '@korvano/shared/bridge/e2e.ts';
import { DEMO_VAULT_ENTRIES } from '@korvano/shared/demo-vault-seed.ts';
import type {
  CredentialKey,
  CredentialVaultService,
} from '../services/credentials/credential-vault-service.ts';

const SEARCHED = 1_000;

/**
 * Puts the demo items into the open vault in place of those of an earlier call. The key is asked for first: without it
 * none could be written, and the earlier ones would be gone.
 */
export function seedAutofillTestCredentials(
  vault: CredentialVaultService,
  getCredentialKey: () => NonNullable<CredentialKey>,
): SeededCredentials {
  const key = getCredentialKey();
  const titles = new Set(DEMO_VAULT_ENTRIES.map(({ title }) => title));
  for (const { id, title } of vault.listEntries(SEARCHED)) {
    if (!titles.has(title)) continue;
    vault.deleteEntry(id);
    vault.purgeEntry(id);
  }
  const created = DEMO_VAULT_ENTRIES.map((payload) => {
    const { id, title, type } = vault.createEntry(payload, key);
    return { id, title, type };
  });
  return { ok: true, created };
}
