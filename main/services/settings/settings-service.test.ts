/*
 * Runs the settings service and the telemetry mirrors against a real document store in a temporary
 * folder. Each test starts with a closed vault and unlocks it itself, so what holds before the
 * unlock can be checked first. Settings go through the store, and the mirrors then copy consent,
 * account id and refusals into files beside the database.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { createDocumentStoreService, type DocumentStoreService } from '../../store/document-store-service.ts';
import { DATABASE_KEY } from '../../store/testing/test-vault.ts';
import { DEFAULT_SETTINGS } from './default-settings.ts';
import { SettingsService } from './settings-service.ts';
import { TelemetryMirrors } from './telemetry-mirrors.ts';

let folder: string;
let store: DocumentStoreService;
let settings: SettingsService;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'korvano-settings-'));
  store = createDocumentStoreService({ dbPath: join(folder, 'korvano.db'), getVaultKey: () => null });
  store.initialize();
  settings = new SettingsService(store);
});
afterEach(() => {
  // The store goes first, since Windows does not delete a database file that is still open.
  store.close();
  rmSync(folder, { recursive: true });
});

test('the defaults hold until the vault is open, and stored keys stand over them', () => {
  expect(settings.getAll()).toEqual(DEFAULT_SETTINGS);
  expect(() => settings.updateSection('appearance', { theme: 'dark' })).toThrow('Vault is locked.');
  store.unlockDatabase(DATABASE_KEY);
  settings.updateSection('security', { biometricEnabled: true });
  // Stored as typed and cleaned on reading: ' gb ' is trimmed and put in capitals, so `getAll`
  // gives 'GB'.
  settings.updateSection('documents', { region: ' gb ' });
  settings.updateSection('embedding', { activeProfileId: 'one of an earlier build' });
  store.writeInternalState('vault_identity', { vaultId: 'v' });
  expect(settings.getAll()).toMatchObject({
    security: { ...DEFAULT_SETTINGS.security, biometricEnabled: true, updatedAt: expect.any(String) },
    documents: { region: 'GB' },
    embedding: DEFAULT_SETTINGS.embedding,
    vault_identity: { vaultId: 'v' },
  });
  // Three letters are no country code here, so the region reads as null, though the update itself
  // goes through.
  settings.updateSection('documents', { region: 'USA' });
  expect(settings.getAll().documents.region).toBeNull();
});

test('the telemetry id exists only with consent, and comes back with it', () => {
  const appPaths = {
    telemetryConsentFile: join(folder, 'consent.json'),
    telemetryAccountFile: join(folder, 'account.json'),
    refusedConsentsFile: join(folder, 'refused.json'),
  };
  const mirrors = new TelemetryMirrors({
    appPaths,
    settingsService: settings,
    isDatabaseReady: () => store.isDatabaseReady(),
  });
  // The order matters: `sync` makes the missing id once consent is stored, and the peek afterwards
  // only reads it.
  const choose = (analyticsEnabled: boolean) => {
    settings.updateSection('telemetry', { analyticsEnabled });
    mirrors.sync(settings.getAll());
    return settings.peekTelemetryAccountId();
  };
  // Before the unlock `sync` returns at once, so mere defaults never overwrite the files of an
  // earlier run.
  mirrors.sync(settings.getAll());
  expect(existsSync(appPaths.telemetryConsentFile)).toBe(false);

  store.unlockDatabase(DATABASE_KEY);
  expect([choose(false), settings.ensureTelemetryAccountId()]).toEqual([null, null]);
  const id = choose(true);
  expect(JSON.parse(readFileSync(appPaths.telemetryAccountFile, 'utf8'))).toEqual({ accountId: id });
  expect(choose(false)).toBeNull();
  expect(existsSync(appPaths.telemetryAccountFile)).toBe(false);
  expect(readFileSync(appPaths.telemetryConsentFile, 'utf8')).toBe(
    '{"crashReportingEnabled":false,"analyticsEnabled":false}',
  );
  // Withdrawing consent removes the file but leaves `accountId` in the stored section, as an
  // update keeps the other keys; a renewed yes therefore finds the same id.
  expect(choose(true)).toBe(id);
});

test('no older yes takes the place of what was refused on this computer', () => {
  const appPaths = {
    telemetryConsentFile: join(folder, 'consent.json'),
    telemetryAccountFile: join(folder, 'account.json'),
    refusedConsentsFile: join(folder, 'refused.json'),
  };
  store.unlockDatabase(DATABASE_KEY);
  const isDatabaseReady = () => true;
  const mirrors = new TelemetryMirrors({ appPaths, settingsService: settings, isDatabaseReady });
  const answer = (analyticsEnabled: boolean, crashReportingEnabled: boolean) =>
    settings.updateSection('telemetry', {
      analyticsEnabled,
      crashReportingEnabled,
      consentPromptShown: true,
    });
  // Plays a restore: an older vault says yes to both, the mirrors forget what they wrote, and the
  // refusals file is laid over that vault.
  const restoreYes = () => {
    answer(true, true);
    mirrors.reset();
    mirrors.keepRefusals();
    return settings.getAll().telemetry;
  };
  // Who was never asked has refused nothing.
  mirrors.sync(settings.getAll());
  expect(restoreYes()).toMatchObject({ analyticsEnabled: true, crashReportingEnabled: true });
  answer(false, true);
  mirrors.sync(settings.getAll());
  // The sync before stored only analytics as refused, so that yes is turned back to false and
  // crash reporting keeps its own.
  expect(restoreYes()).toMatchObject({ analyticsEnabled: false, crashReportingEnabled: true });
  answer(true, true);
  mirrors.sync(settings.getAll());
  // Agreeing here and syncing rewrites the refusals as an empty object, so the restored yes
  // stands.
  expect(restoreYes()).toMatchObject({ analyticsEnabled: true });
});
