import { cpSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { seedScenarioData } from '@korvano/main/scenarios/seed-scenario.ts';
import { VaultWithPassword } from '@korvano/main/services/testing/vault-with-password.ts';
import { deriveDbKeyFromVaultKey, quickCheck } from '@korvano/main/store/db/database-key.ts';

export const PASSWORD = 'correct horse battery';

/** A vault that harm is done to, with the repairs that the application makes. */
export class HarmedVault extends VaultWithPassword {
  /** What the check does that follows the first unlock of a run. */
  repair(): void {
    if (quickCheck(this.store.db) === 'ok') return;
    this.store.rebuildDamaged(deriveDbKeyFromVaultKey(this.auth.getVaultKeyOrThrow()));
  }

  /** What the first unlock of a run does with the files. */
  async recover(): Promise<void> {
    this.service.recoverInterruptedPurges();
    await this.service.importService.removeInterruptedImports();
    await this.service.removeOrphanedBodies();
  }

  /** The names of the documents' files. */
  files(): string[] {
    return readdirSync(this.paths.vaultDir);
  }

  /** Everything that a person would miss, by document. */
  async contents(): Promise<Map<string, string>> {
    const contents = new Map<string, string>();
    for (const { id } of this.store.listDocuments()) {
      const { originalName, docType, providerName, expiryDate, amount, folderId, rawText } =
        this.store.getDocument(id) ?? {};
      const body = await this.service.loadPlaintextForProcessing(id).then(
        ({ plaintext }) => plaintext.length,
        () => 'does not open',
      );
      const facts = this.store.listDocumentFacts(id).map(({ factKey, value }) => [factKey, value]);
      const note = this.store.getDocumentUserNote(id);
      contents.set(
        id,
        JSON.stringify({
          originalName,
          docType,
          providerName,
          expiryDate,
          amount,
          folderId,
          rawText,
          body,
          facts,
          note,
        }),
      );
    }
    return contents;
  }
}

/** A vault of twelve read documents, each with a note, and what it holds. The folder is the caller's to remove. */
export async function prepareVault(): Promise<{ folder: string; contents: Map<string, string> }> {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-harm-'));
  const vault = new HarmedVault(folder);
  await vault.auth.setupMasterPassword(PASSWORD);
  seedScenarioData(
    { appPaths: vault.paths, authService: vault.auth, documentStoreService: vault.store },
    'site-walkthrough',
    process.cwd(),
  );
  for (const { id } of vault.store.listDocuments()) vault.store.saveDocumentUserNote(id, `A note on ${id}.`);
  const contents = await vault.contents();
  vault.close();
  return { folder, contents };
}

/** Gives the task a copy of the vault's folder, which is gone afterwards. */
export async function withCopy<Result>(
  folder: string,
  task: (copy: string) => Promise<Result>,
): Promise<Result> {
  const copy = mkdtempSync(join(tmpdir(), 'korvano-harm-'));
  try {
    cpSync(folder, copy, { recursive: true });
    return await task(copy);
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

/** What a person finds who opens the vault with the password: everything, a part of it, or no way in. */
export async function openHarmed(
  folder: string,
  before: ReadonlyMap<string, string>,
): Promise<{
  readonly state: 'whole' | 'reduced' | 'closed';
  readonly missing: number;
  readonly reason: string;
}> {
  let vault: HarmedVault | undefined;
  try {
    vault = new HarmedVault(folder);
    await vault.auth.unlock(PASSWORD);
    vault.repair();
    const after = await vault.contents();
    const missing = [...before].filter(([id, content]) => after.get(id) !== content).length;
    return { state: missing === 0 ? 'whole' : 'reduced', missing, reason: '' };
  } catch (error) {
    return { state: 'closed', missing: before.size, reason: (error as Error).message };
  } finally {
    try {
      vault?.close();
    } catch {
      // Damaged files may not close either.
    }
  }
}
