import { randomUUID } from 'node:crypto';
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { normalizeEmbeddingProfileId } from '../../domain/local-models/embedding-runtime-profile.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { DEFAULT_SETTINGS, type SettingsSection } from './default-settings.ts';

type SettingsStore = Pick<
  DocumentStoreService,
  'getAllSettings' | 'updateSettingSection' | 'isDatabaseReady'
>;

/** The shape of a telemetry account id, as phones and mirror files may hand it back. */
export const TELEMETRY_ACCOUNT_ID_RE = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i;

/** Stored values whose truth counts, whatever they are. */
const SWITCHES: readonly (readonly [SettingsSection, string])[] = [
  ['debug', 'showReaderOutput'],
  ['debug', 'readerComparison'],
  ['telemetry', 'analyticsEnabled'],
  ['telemetry', 'crashReportingEnabled'],
  ['telemetry', 'consentPromptShown'],
  ['autofill', 'enabled'],
  ['mobileSync', 'includeCredentials'],
];

/** Reads and writes the settings that the vault keeps. Nothing is cached: a change holds from the next read on. */
export class SettingsService {
  readonly #store: SettingsStore;

  constructor(documentStoreService: SettingsStore) {
    this.#store = documentStoreService;
  }

  /**
   * Every section over its defaults, a fresh object each time. Until the first unlock of this run these are the
   * defaults alone. Sections of newer builds come along as they are stored.
   */
  getAll(): AppSettings {
    return overDefaults(this.#store.getAllSettings());
  }

  /** What a locked vault tells: the defaults, as before the first unlock, and the theme. */
  getWhileLocked(): AppSettings {
    const { theme } = this.getAll().appearance;
    return overDefaults({ appearance: { theme } });
  }

  /** Replaces the given keys and keeps the section's others. */
  updateSection(section: SettingsSection, payload: JsonRecord = {}) {
    return this.#store.updateSettingSection(section, payload);
  }

  /** The id under which all devices of this vault report, while the person agrees to it; never makes one. */
  peekTelemetryAccountId(): string | null {
    try {
      const { analyticsEnabled, accountId } = membersOf(this.#store.getAllSettings()['telemetry']);
      return analyticsEnabled && typeof accountId === 'string' && TELEMETRY_ACCOUNT_ID_RE.test(accountId)
        ? accountId
        : null;
    } catch {
      return null;
    }
  }

  /** The same, made when the vault has none. None while the person does not agree, or before the first unlock. */
  ensureTelemetryAccountId(): string | null {
    const existing = this.peekTelemetryAccountId();
    if (existing) return existing;
    try {
      if (!this.#store.isDatabaseReady() || !this.getAll().telemetry.analyticsEnabled) return null;
      const accountId = randomUUID();
      this.updateSection('telemetry', { accountId });
      return accountId;
    } catch {
      return null;
    }
  }
}

function overDefaults(stored: Readonly<Record<string, JsonRecord>>): AppSettings {
  const settings: Record<string, JsonRecord> = { ...stored };
  for (const [section, defaults] of Object.entries(structuredClone(DEFAULT_SETTINGS)))
    settings[section] = { ...defaults, ...stored[section] };

  const amend = (section: SettingsSection, key: string, read: (value: unknown) => unknown): void => {
    settings[section] = { ...settings[section], [key]: read(settings[section]?.[key]) };
  };
  for (const [section, key] of SWITCHES) amend(section, key, Boolean);
  amend('documents', 'region', readRegion);
  amend('embedding', 'activeProfileId', normalizeEmbeddingProfileId);
  return settings as unknown as AppSettings;
}

/** A country's two letters; anything else reads as not stated. */
function readRegion(value: unknown): string | null {
  const region = typeof value === 'string' ? value.trim().toUpperCase() : '';
  return /^[A-Z]{2}$/.test(region) ? region : null;
}
