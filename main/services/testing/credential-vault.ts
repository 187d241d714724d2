import type { Clipboard } from '@korvano/platform/clipboard.ts';
import { DeviceClockService } from '../../store/device-clock.ts';
import { openTestStore, type TestStore } from '../../store/testing/test-store.ts';
import { VaultSession } from '../auth/vault-session.ts';
import {
  type CredentialVaultOptions,
  type CredentialVaultService,
  createCredentialVaultService,
} from '../credentials/credential-vault-service.ts';

/** What a step-up would hand out. */
export const CREDENTIAL_KEY = new Uint8Array(32).fill(9);

class ClipboardDouble implements Clipboard {
  text = '';
  keepsTexts = false;
  async writeText(text: string): Promise<void> {
    this.text = text;
  }
  async readText(): Promise<string> {
    return this.text;
  }
}

export interface TestCredentials {
  readonly vault: CredentialVaultService;
  readonly store: TestStore['store'];
  readonly session: VaultSession;
  readonly clipboard: ClipboardDouble;
}

/** The real service over an unlocked vault in a file, until the current test is finished. */
export function openTestCredentials(options: Partial<CredentialVaultOptions> = {}): TestCredentials {
  const test = openTestStore();
  const session = new VaultSession();
  session.open(new Uint8Array(32).fill(7));
  const { store } = test;
  store.setDeviceClock(new DeviceClockService(store.db, 'this-device'));
  const clipboard = new ClipboardDouble();
  const vault = createCredentialVaultService({
    authService: {
      getVaultKeyOrThrow: () => session.getVaultKeyOrThrow(),
      isUnlocked: () => session.vaultKey !== null,
      onLock: (listener) => session.onLock(listener),
    },
    documentStoreService: store,
    clipboard,
    deviceId: 'this-device',
    ...options,
  });
  return { vault, store, session, clipboard };
}
