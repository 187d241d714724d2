import { existsSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FilePreferenceStore, MemoryPreferenceStore, preferencesFilePath } from './preference-store.ts';
import { PreferencesService } from './preferences-service.ts';
import { PROCESSING_PAUSED_PREFERENCE, preferenceKey, ZOOM_LEVEL_KEY } from './registry.ts';

let folder: string;
let file: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'preferences-'));
  file = preferencesFilePath(folder);
});
afterEach(() => rmSync(folder, { recursive: true }));

const open = () => new PreferencesService(new FilePreferenceStore(file));

test.each([
  [12, 8],
  [-9, -7],
  [' 3 ', 3],
  [2.5, 3],
  [-2.5, -2],
  [-0.4, 0],
  [true, 0],
  [[5], 0],
  ['', 0],
  ['wide', 0],
  [Number.POSITIVE_INFINITY, 0],
  [undefined, 0],
])('a zoom level of %j is stored as %j', (given, stored) => {
  expect(open().set(ZOOM_LEVEL_KEY, given)).toEqual({ applied: true, value: stored, persisted: true });
  expect(open().get(ZOOM_LEVEL_KEY)).toBe(stored);
});

test('the file keeps what this build does not know, and repeating a value does not touch it', () => {
  writeFileSync(file, JSON.stringify({ 'app:future': [1], [ZOOM_LEVEL_KEY]: 99 }));
  const preferences = open();
  const heard = vi.fn();
  preferences.subscribe(() => {
    throw new Error('a listener of its own trouble');
  });
  preferences.subscribe(heard);
  expect(preferences.getAll()).toMatchObject({ [PROCESSING_PAUSED_PREFERENCE]: false, [ZOOM_LEVEL_KEY]: 8 });
  preferences.set(ZOOM_LEVEL_KEY, 8);
  expect(heard).not.toHaveBeenCalled();
  expect(preferences.set('app:future', 2)).toEqual({ applied: false });

  preferences.set(PROCESSING_PAUSED_PREFERENCE, true);
  expect(heard).toHaveBeenCalledExactlyOnceWith({ key: PROCESSING_PAUSED_PREFERENCE, value: true });
  expect(readFileSync(file, 'utf8')).toBe(
    '{\n  "app:future": [\n    1\n  ],\n  "app:zoomLevel": 99,\n  "app:processingPaused": true\n}\n',
  );
  expect(statSync(file).mode & 0o777).toBe(0o600);
});

test('a damaged file reads as empty', () => {
  for (const damaged of ['', '{', '[1]', '7', 'null']) {
    writeFileSync(file, damaged);
    expect(open().snapshot()).toEqual({});
  }
});

test('a value that could not be written is in force for this run and is written at the next chance', () => {
  const store = new MemoryPreferenceStore();
  const write = vi.spyOn(store, 'write').mockReturnValueOnce(false);
  const preferences = new PreferencesService(store);
  expect(preferences.set(ZOOM_LEVEL_KEY, 2)).toEqual({ applied: true, value: 2, persisted: false });
  expect(preferences.get(ZOOM_LEVEL_KEY)).toBe(2);
  expect(preferences.set(ZOOM_LEVEL_KEY, 2)).toMatchObject({ persisted: true });
  expect(write).toHaveBeenCalledTimes(2);

  const blocked = new FilePreferenceStore(join(file, 'below-a-file.json'));
  writeFileSync(file, '{}');
  expect(blocked.write({})).toBe(false);
  expect(existsSync(`${file}.writing`)).toBe(false);
});

test('a key has the segments that its scope asks for', () => {
  expect(preferenceKey('section', 'settings', 'backup', 'open.v2')).toBe('section:settings:backup:open.v2');
  expect(() => preferenceKey('page', 'settings')).toThrow("Scope 'page' takes 2 segment(s), received 1");
  expect(() => preferenceKey('app', 'a:b')).toThrow('Invalid preference key segment in: a:b');
  expect(() => preferenceKey('toString' as 'app', 'a')).toThrow('Unknown preference scope: toString');
});
