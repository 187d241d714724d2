import { randomUUID } from 'node:crypto';
import type { SeededCredentials, SeededItems } from '@korvano/shared/bridge/e2e.ts';
import { DEMO_VAULT_ENTRIES } from '@korvano/shared/demo-vault-seed.ts';
import { normalizePayload } from '../domain/credentials/normalize-payload.ts';
import type { AuthService } from '../services/auth/auth-service.ts';
import type { StepUpService } from '../services/auth/step-up-service.ts';
import type { CredentialVaultService } from '../services/credentials/credential-vault-service.ts';
import { type CredentialKey, ItemCipher } from '../services/credentials/item-cipher.ts';
import type { CredentialRepository } from '../store/credential-repository.ts';
import type { DocumentStoreService } from '../store/document-store-service.ts';
import { UNDECRYPTABLE_ID } from '../store/seeded-rows.ts';
import { isoTimestampFromNow } from './relative-dates.ts';
import type { ScenarioCredential } from './scenario-credentials.ts';

const SEARCHED = 1_000;

interface ItemSeeding {
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'credentialKeyOfSession'>;
  readonly documentStoreService: DocumentStoreService;
  readonly stepUpService: Pick<StepUpService, 'holdCredentialKey' | 'noteVerified'>;
}

/**
 * Puts the items of a scenario into the open vault, each in place of that of the last one. Whoever drives the application
 * may read them then without a prompt, as right after a proof.
 */
export function seedScenarioCredentials(
  { authService, documentStoreService: store, stepUpService }: ItemSeeding,
  entries: readonly ScenarioCredential[],
): SeededItems {
  const key = authService.credentialKeyOfSession();
  if (!key) return { ok: false, reason: 'The vault was not opened with its password.' };
  const cipher = new ItemCipher({ authService, getDb: () => store.db, getOwnWords: () => [] });
  const countsByType: Record<string, number> = {};
  try {
    const credentialIds = entries.map(({ id, createdAgo, updatedAgo, payload }) => {
      const item = normalizePayload(payload, null, { deviceId: 'e2e', newId: randomUUID });
      const sealed = cipher.withOpenKey((openKey) => cipher.seal(item, id, openKey, key));
      const [createdAt, updatedAt] = [isoTimestampFromNow(-createdAgo), isoTimestampFromNow(-updatedAgo)];
      countsByType[item.type] = (countsByType[item.type] ?? 0) + 1;
      return store.repositories.credentials.upsert({ ...sealed, id, createdAt, updatedAt }).id;
    });
    stepUpService.holdCredentialKey(key.slice());
    stepUpService.noteVerified('password');
    return { ok: true, credentialIds, countsByType };
  } finally {
    key.fill(0);
  }
}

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

/** Puts an item into the open vault whose seal no key opens. */
export function seedUndecryptableCredential(
  vault: Pick<CredentialVaultService, 'getEntry'>,
  repository: Pick<CredentialRepository, 'upsert'>,
) {
  const base64Of = (length: number) => Buffer.alloc(length, 1).toString('base64');
  repository.upsert({
    id: UNDECRYPTABLE_ID,
    encryptedPayload: new Uint8Array(64),
    iv: base64Of(12),
    tag: base64Of(16),
    keyVersion: 2,
    encryptedSecret: null,
    secretIv: null,
    secretTag: null,
  });
  return { ok: true, id: UNDECRYPTABLE_ID, readable: vault.getEntry(UNDECRYPTABLE_ID) !== null } as const;
}
