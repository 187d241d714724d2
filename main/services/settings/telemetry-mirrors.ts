import { readFileSync, rmSync } from 'node:fs';
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { replaceFile } from '../replace-file.ts';
import type { SettingsService } from './settings-service.ts';

interface MirrorOptions {
  readonly appPaths: Pick<AppPaths, 'telemetryConsentFile' | 'telemetryAccountFile' | 'refusedConsentsFile'>;
  readonly settingsService: Pick<SettingsService, 'ensureTelemetryAccountId' | 'getAll' | 'updateSection'>;
  /** Until then the files keep what an earlier run wrote. */
  readonly isDatabaseReady: () => boolean;
}

const CONSENTS = ['analyticsEnabled', 'crashReportingEnabled'] as const;

/**
 * Copies of the telemetry consent and account id in two small files, for what has to know them before the vault is
 * unlocked. The vault's own settings decide; a copy that cannot be written reads as no consent. A third file stays on this computer
 * over a restore: what was refused here.
 */
export class TelemetryMirrors {
  readonly #options: MirrorOptions;
  #writtenConsent: string | undefined;
  #writtenRefusals: string | undefined;
  /** Null once the file is known to be gone. */
  #writtenAccountId: string | null | undefined;

  constructor(options: MirrorOptions) {
    this.#options = options;
  }

  /** For the first unlock after a restore, before anybody asks: no older yes takes the place of a no. */
  keepRefusals(): void {
    const { appPaths, settingsService } = this.#options;
    let refused = {};
    attempt(() => {
      refused = membersOf(JSON.parse(readFileSync(appPaths.refusedConsentsFile, 'utf8')));
    });
    const { telemetry } = settingsService.getAll();
    const returned = CONSENTS.filter((consent) => telemetry[consent] && consent in refused);
    if (returned.length > 0) settingsService.updateSection('telemetry', refusalOf(returned));
  }

  /** Brings the files in step, and writes only what changed. */
  sync({ telemetry }: AppSettings): void {
    const { appPaths, settingsService, isDatabaseReady } = this.#options;
    if (!isDatabaseReady()) return;
    const { crashReportingEnabled, analyticsEnabled } = telemetry;
    const consent = JSON.stringify({ crashReportingEnabled, analyticsEnabled });
    if (consent !== this.#writtenConsent) attempt(() => replaceFile(appPaths.telemetryConsentFile, consent));
    this.#writtenConsent = consent;
    // Who was never asked has refused nothing.
    const refusals = JSON.stringify(refusalOf(CONSENTS.filter((each) => !telemetry[each])));
    if (telemetry.consentPromptShown && refusals !== this.#writtenRefusals) {
      attempt(() => replaceFile(appPaths.refusedConsentsFile, refusals));
      this.#writtenRefusals = refusals;
    }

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
    this.#writtenRefusals = undefined;
    this.#writtenAccountId = undefined;
  }
}

const refusalOf = (consents: readonly string[]) =>
  Object.fromEntries(consents.map((consent) => [consent, false]));

function attempt(write: () => void): void {
  try {
    write();
  } catch {
    // At worst nothing is sent until a later write succeeds.
  }
}
