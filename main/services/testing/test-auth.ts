import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { createAppPaths } from '../../config/app-paths.ts';
import type { AuthRecord } from '../auth/auth-record.ts';
import { authCopyPathFor } from '../auth/auth-record-file.ts';
import { AuthService } from '../auth/auth-service.ts';
import { createBiometricGate } from '../biometrics/biometric-service.ts';
import {
  CREDENTIAL_KEY_ACCOUNT,
  createHardwareKeyService,
  VAULT_KEY_ACCOUNT,
} from '../biometrics/hardware-key-service.ts';
import { BiometricsDouble } from './biometrics-double.ts';

export const PASSWORD = 'correct horse battery';

/** The real service over a folder of its own, on a computer with a fingerprint reader. */
export class TestAuth {
  readonly folder = mkdtempSync(join(tmpdir(), 'korvano-auth-'));
  readonly paths = createAppPaths(
    { platform: 'linux', getUserDataFolder: () => this.folder },
    { devBuild: false },
  );
  readonly reader = new BiometricsDouble();
  platform: NodeJS.Platform = 'darwin';
  service = this.restart();

  /** A new run of the application over the same files. */
  restart(): AuthService {
    const { paths, platform, reader } = this;
    const slot = (filePath: string, accountId: string) =>
      createHardwareKeyService({ filePath, accountId, provider: reader });
    this.service = new AuthService(paths, {
      deviceId: 'this-device',
      platform,
      secureStorage: keychainDouble,
      biometric: createBiometricGate({
        platform,
        verification: {
          isAvailable: () => true,
          requestVerification: (reason) => reader.requestVerification(reason),
        },
      }),
      hardwareKey: slot(paths.hardwareKeyFile, VAULT_KEY_ACCOUNT),
      credentialHardwareKey: slot(paths.credentialHardwareKeyFile, CREDENTIAL_KEY_ACCOUNT),
    });
    return this.service;
  }

  get record(): AuthRecord {
    return JSON.parse(readFileSync(this.paths.authFile, 'utf8'));
  }

  /** As a restore puts it there. */
  set record(record: object) {
    mkdirSync(this.paths.configDir, { recursive: true });
    rmSync(authCopyPathFor(this.paths.authFile), { force: true });
    writeFileSync(this.paths.authFile, JSON.stringify(record));
  }

  remove(): void {
    rmSync(this.folder, { recursive: true, force: true });
  }
}

/** Hides nothing; tests only ask that what goes in comes out. */
const keychainDouble: SecureStorage = {
  isAvailable: () => true,
  encrypt: (text) => new TextEncoder().encode(text),
  decrypt: (bytes) => new TextDecoder().decode(bytes),
};
