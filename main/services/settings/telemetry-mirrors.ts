import { rmSync } from 'node:fs';
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { replaceFile } from '../replace-file.ts';
import type { SettingsService } from './settings-service.ts';

interface MirrorOptions {
  readonly appPaths: Pick<AppPaths, 'telemetryConsentFile' | 'telemetryAccountFile'>;
  readonly settingsService: Pick<SettingsService, 'ensureTelemetryAccountId'>;
  /** Until then the files keep what an earlier run wrote. */
  readonly isDatabaseReady: () => boolean;
}

/**
 * Copies of the telemetry consent and account id in two small files, for what has to know them before the vault is
 * unlocked. The vault's own settings decide; a copy that cannot be written reads as no consent.
 */
export class TelemetryMirrors {
  readonly #options: MirrorOptions;
  #writtenConsent: string | undefined;
  /** Null once the file is known to be gone. */
  #writtenAccountId: string | null | undefined;

  constructor(options: MirrorOptions) {
    this.#options = options;
  }

  /** Brings both files in step, and writes only what changed. */
  sync({ telemetry }: AppSettings): void {
    const { appPaths, settingsService, isDatabaseReady } = this.#options;
    if (!isDatabaseReady()) return;
    const { crashReportingEnabled, analyticsEnabled } = telemetry;
    const consent = JSON.stringify({ crashReportingEnabled, analyticsEnabled });
    if (consent !== this.#writtenConsent) attempt(() => replaceFile(appPaths.telemetryConsentFile, consent));
    this.#writtenConsent = consent;

    if (!analyticsEnabled) {
      if (this.#writtenAccountId !== null)
        attempt(() => rmSync(appPaths.telemetryAccountFile, { force: true }));
      this.#writtenAccountId = null;
      return;
    }
    if (this.#writtenAccountId) return;
    const accountId = settingsService.ensureTelemetryAccountId();
    if (!accountId) return;
    this.#writtenAccountId = accountId;
    attempt(() => replaceFile(appPaths.telemetryAccountFile, JSON.stringify({ accountId })));
  }

  /** After a restore: the next `sync` writes both files for the restored vault. */
  reset(): void {
    this.#writtenConsent = undefined;
    this.#writtenAccountId = undefined;
  }
}

function attempt(write: () => void): void {
  try {
    write();
  } catch {
    // At worst nothing is sent until a later write succeeds.
  }
}
