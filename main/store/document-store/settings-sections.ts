import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import { parseJsonObject } from '../json-columns.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface SavedSection {
  readonly section: string;
  /** The whole section after the change. */
  readonly payload: JsonRecord;
  readonly updatedAt: string;
}

/** The vault's settings, one JSON object for each section, and what other services note down beside them. */
export interface SettingsSections {
  /** By name, each with the time of its last change as `updatedAt`. Empty until the first unlock of this run. */
  getAllSettings(): Record<string, JsonRecord>;
  /**
   * Replaces the given keys of the section and keeps its others. Throws `vault_locked` before the first unlock. Each search
   * is noted here, for which nobody is to wait until a busy disk has taken it: a power cut may undo it before `flushLog`.
   */
  updateSettingSection(section: string, payload?: JsonRecord): SavedSection;
  /** A service's own notes; empty when there are none. */
  readInternalState(section: string): JsonRecord;
  /** Replaces them whole, without an audit event. */
  writeInternalState(section: string, payload: JsonRecord): void;
}

interface SectionRow {
  readonly section: string;
  readonly payload_json: string;
  readonly updated_at: string;
}

export function settingsSections(store: VaultDatabase): SettingsSections {
  const read = (section: string): JsonRecord =>
    parseJsonObject(
      store.db.value<string>('SELECT payload_json FROM app_settings WHERE section = ?', section),
    );
  const write = (section: string, payload: JsonRecord): string => {
    const updatedAt = new Date().toISOString();
    store.db.run(
      `INSERT INTO app_settings (section, payload_json, updated_at) VALUES (?, ?, ?)
       ON CONFLICT (section) DO UPDATE SET payload_json = excluded.payload_json, updated_at = excluded.updated_at`,
      section,
      JSON.stringify(payload),
      updatedAt,
    );
    return updatedAt;
  };

  return {
    getAllSettings() {
      if (!store.isDatabaseReady()) return {};
      const rows = store.db.all<SectionRow>('SELECT * FROM app_settings ORDER BY section');
      return Object.fromEntries(
        rows.map((row) => [row.section, { ...parseJsonObject(row.payload_json), updatedAt: row.updated_at }]),
      );
    },
    updateSettingSection(name, payload = {}) {
      const section = name.trim();
      if (!section) throw new Error('Settings section is required.');
      if (!store.isDatabaseReady()) throw vaultLockedError();
      return store.db.transactionInPassing(() => {
        const merged = { ...read(section), ...payload };
        const updatedAt = write(section, merged);
        store.repositories.audit.logAuditEvent('settings_updated', null, { section });
        return { section, payload: merged, updatedAt };
      });
    },
    readInternalState: read,
    writeInternalState: (section, payload) => void write(section, payload),
  };
}
