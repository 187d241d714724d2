import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExtensionBrowser, ExtensionIds } from '@korvano/shared/bridge/autofill.ts';
import { type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { replaceFile } from '../replace-file.ts';

type Paths = Pick<AppPaths, 'configDir'>;

const CHROMIUM_ID = /^[a-p]{32}$/;
const FIREFOX_ID = /^(?:[\w.-]+@[\w.-]+|[\da-f-]{36})$/;

/** The extensions that may reach the vault, by the kind of browser. None when the file can't be read, which then stays. */
export function readExtensionIds(paths: Paths): ExtensionIds {
  const stored = readStored(paths);
  if (stored === undefined) {
    write(paths, { chromium: [], firefox: [] });
    return { chromium: [], firefox: [] };
  }
  return idsIn(stored);
}

/** Throws with a sentence for the person when no browser has such ids. */
export function addExtensionId(paths: Paths, id: string, browser: ExtensionBrowser): void {
  if (!CHROMIUM_ID.test(id) && !FIREFOX_ID.test(id))
    throw new Error(
      'Invalid extension ID. Chrome IDs are 32 lowercase letters (a–p). Firefox IDs look like "name@host".',
    );
  const stored = readStored(paths) ?? {};
  const ids = idsIn(stored);
  if (!ids[browser].includes(id)) write(paths, { ...stored, ...ids, [browser]: [...ids[browser], id] });
}

/** Says whether it was on that list. */
export function removeExtensionId(paths: Paths, id: string, browser: ExtensionBrowser): boolean {
  const stored = readStored(paths) ?? {};
  const ids = idsIn(stored);
  if (!ids[browser].includes(id)) return false;
  write(paths, { ...stored, ...ids, [browser]: ids[browser].filter((one) => one !== id) });
  return true;
}

export const hasExtensionIds = ({ chromium, firefox }: ExtensionIds): boolean =>
  chromium.length + firefox.length > 0;

const idsIn = ({ chromium, firefox }: JsonRecord): ExtensionIds => ({
  chromium: listOf(chromium).filter(isId),
  firefox: listOf(firefox).filter(isId),
});

const isId = (value: unknown): value is string => typeof value === 'string' && value !== '';

const pathOf = ({ configDir }: Paths): string => join(configDir, 'browser-extension-ids.json');

/** Undefined when there is no file; nothing in one that can't be read. */
function readStored(paths: Paths): JsonRecord | undefined {
  try {
    return membersOf(JSON.parse(readFileSync(pathOf(paths), 'utf8')));
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ENOENT' ? undefined : {};
  }
}

function write(paths: Paths, content: JsonRecord): void {
  mkdirSync(paths.configDir, { recursive: true });
  replaceFile(pathOf(paths), JSON.stringify(content, null, 2));
}
