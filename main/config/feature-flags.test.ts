import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { sanitizeOverrides } from '../ipc/register-feature-flags-ipc.ts';
import {
  clearFeatureFlagOverrides,
  getFeatureFlagOverride,
  loadFeatureFlagOverrides,
  resetFeatureFlagOverridesCache,
  setFeatureFlagOverrides,
} from './feature-flag-overrides.ts';
import {
  isBrowserBridgeEnabled,
  isMobileCompanionEnabled,
  isSearchCitedAnswersEnabled,
  resolveOcrFeatureFlags,
} from './feature-flags.ts';
import { setRunningApplication } from './running-application.ts';

let folder: string;
let file: string;

function runAs(isPackaged: boolean): void {
  setRunningApplication({ isPackaged, installFolder: folder, getUserDataFolder: () => folder });
  resetFeatureFlagOverridesCache();
}

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'flags-'));
  file = join(folder, 'feature-flag-overrides.json');
  runAs(false);
});

afterEach(() => {
  setRunningApplication(undefined);
  rmSync(folder, { recursive: true });
});

test('a variable is read in any spelling, and an unreadable value gives the default', () => {
  const nativeOcr = (value: string) =>
    resolveOcrFeatureFlags({ env: { KORVANO_NATIVE_OCR_ENABLED: value } }).nativeOcr;
  expect(['maybe', '', ' Disabled '].map(nativeOcr)).toEqual([true, true, false]);
  expect(resolveOcrFeatureFlags({ env: {}, overrides: { layoutAwareExtraction: true } })).toMatchObject({
    layoutAwareExtraction: true,
    combinedOcrResults: false,
  });
});

test('a switch has other names, of which the first that is given decides', () => {
  const env = { KORVANO_NATIVE_OCR_ENABLED: 'maybe', KORVANO_NATIVE_OCR: '0' };
  expect(resolveOcrFeatureFlags({ env }).nativeOcr).toBe(true);
  expect(resolveOcrFeatureFlags({ env: { KORVANO_NATIVE_OCR: '0' } }).nativeOcr).toBe(false);
  const overrides = { layoutCoordinates: true, pdfPageRoutingEnabled: 'no' };
  expect(resolveOcrFeatureFlags({ env, overrides })).toMatchObject({
    layoutAwareExtraction: true,
    pdfPageRouting: false,
  });
});

test('an unreadable override turns the phone companion off, an unreadable variable does not', () => {
  expect(isMobileCompanionEnabled({ env: {}, overrides: { mobileCompanion: 'maybe' } })).toBe(false);
  expect(isMobileCompanionEnabled({ env: { KORVANO_ENABLE_MOBILE_COMPANION: 'maybe' } })).toBe(true);
});

test('a stored override outranks the environment in a developer build and does not exist in a released one', () => {
  writeFileSync(file, JSON.stringify({ mobileCompanion: false, browserAutofill: true }));
  const env = { KORVANO_ENABLE_MOBILE_COMPANION: '1', KORVANO_ENABLE_BROWSER_BRIDGE: '1' };
  expect([isMobileCompanionEnabled({ env }), isBrowserBridgeEnabled({ env })]).toEqual([false, true]);

  runAs(true);
  expect([isMobileCompanionEnabled({ env }), isBrowserBridgeEnabled({ env })]).toEqual([true, false]);
  expect(isSearchCitedAnswersEnabled({ env: { KORVANO_ENABLE_SEARCH_CITED_ANSWERS: '1' } })).toBe(false);
  expect(isBrowserBridgeEnabled({ env, overrides: { browserAutofill: 'yes' } })).toBe(true);
});

test('the stored file holds flag names with booleans and nothing else', () => {
  const sent = {
    mobileCompanion: true,
    searchCitedAnswers: 'true',
    '1st': true,
    layoutAwareExtraction: null,
  };
  setFeatureFlagOverrides({ layoutAwareExtraction: true });
  expect(setFeatureFlagOverrides(sanitizeOverrides(sent))).toEqual({ mobileCompanion: true });
  expect(readFileSync(file, 'utf8')).toBe('{\n  "mobileCompanion": true\n}');
  expect(sanitizeOverrides([true])).toEqual({});

  resetFeatureFlagOverridesCache();
  expect(getFeatureFlagOverride('mobileCompanion')).toBe(true);
  expect(clearFeatureFlagOverrides()).toEqual({});
  for (const damaged of ['[true]', '"text"', '{']) {
    writeFileSync(file, damaged);
    resetFeatureFlagOverridesCache();
    expect(loadFeatureFlagOverrides()).toEqual({});
  }
});
