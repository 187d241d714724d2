import { readFileSync } from 'node:fs';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SettingsService } from '../settings/settings-service.ts';

export type Consent = 'analyticsEnabled' | 'crashReportingEnabled';

/** Asks anew at each call. What cannot be read is no consent. */
export function telemetryConsent({
  documentStoreService,
  settingsService,
  consentFile,
}: {
  readonly documentStoreService: Pick<DocumentStoreService, 'isDatabaseReady'>;
  readonly settingsService: Pick<SettingsService, 'getAll'>;
  /** Answers until the vault's own settings can be read. */
  readonly consentFile: string;
}): (consent: Consent) => boolean {
  return (consent) => {
    try {
      const given = documentStoreService.isDatabaseReady()
        ? settingsService.getAll().telemetry
        : membersOf(JSON.parse(readFileSync(consentFile, 'utf8')));
      return given[consent] === true;
    } catch {
      return false;
    }
  };
}
