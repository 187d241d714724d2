import type { CredentialDraft } from '@korvano/shared/bridge/credentials.ts';
import { openDraft, type SealedDraft, sealDraft } from '../sealed-draft.ts';

interface DraftServices {
  readonly authService: { getVaultKeyOrThrow(): Uint8Array };
}

/**
 * Items that a person has changed and not saved yet. They lie in memory alone, sealed under the vault's key: a lock leaves
 * them there and closes them, the end of the process ends them.
 */
export class CredentialDrafts {
  readonly #services: DraftServices;
  readonly #sealed = new Map<string, SealedDraft>();

  constructor(services: DraftServices) {
    this.#services = services;
  }

  /** The id of the last one; null when there is none. */
  find(): string | null {
    return [...this.#sealed.keys()].at(-1) ?? null;
  }

  /** Takes the place of the one with the same id. Throws while the vault is locked. */
  keep(draft: CredentialDraft): void {
    this.#sealed.set(draft.id, sealDraft(draft, this.#services.authService.getVaultKeyOrThrow()));
  }

  drop(id: string): void {
    this.#sealed.delete(id);
  }

  /** Null when there is none, and when it belongs to another vault. Throws while the vault is locked. */
  read(id: string): CredentialDraft | null {
    const key = this.#services.authService.getVaultKeyOrThrow();
    const sealed = this.#sealed.get(id);
    const draft = sealed ? openDraft<CredentialDraft>(sealed, key) : null;
    if (!draft) this.drop(id);
    return draft;
  }
}
