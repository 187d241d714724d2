import { join } from 'node:path';
import { createBiometrics } from '@korvano/platform/biometrics.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { AuthService } from '../../services/auth/auth-service.ts';
import { keptVaults } from '../../services/backup/kept-vaults.ts';
import { AUTH_RECORD } from '../../services/backup/vault-contents.ts';
import { createBiometricGate } from '../../services/biometrics/biometric-service.ts';
import {
  CREDENTIAL_KEY_ACCOUNT,
  createHardwareKeyService,
  VAULT_KEY_ACCOUNT,
} from '../../services/biometrics/hardware-key-service.ts';
import { readOrCreateInstallId } from '../../services/install-id.ts';
import type { Foundation } from '../foundation.ts';

export function buildAuth({
  application,
  secureStorage,
  appPaths,
}: Pick<Foundation, 'application' | 'secureStorage'> & { appPaths: AppPaths }) {
  const { platform } = application;
  const { verification, secrets: provider } = createBiometrics(application);
  const installId = readOrCreateInstallId(appPaths.configDir);
  const authService = new AuthService(appPaths, {
    deviceId: installId,
    platform,
    secureStorage,
    listKeptAuthFiles: () => keptVaults(appPaths.dataRoot).map((path) => join(path, AUTH_RECORD)),
    biometric: createBiometricGate({ platform, verification }),
    // Each slot has a credential of its own: what opens the vault does not by that alone open stored secrets.
    hardwareKey: createHardwareKeyService({
      filePath: appPaths.hardwareKeyFile,
      accountId: VAULT_KEY_ACCOUNT,
      provider,
    }),
    credentialHardwareKey: createHardwareKeyService({
      filePath: appPaths.credentialHardwareKeyFile,
      accountId: CREDENTIAL_KEY_ACCOUNT,
      provider,
    }),
  });
  return { installId, authService };
}
