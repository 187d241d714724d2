import { accessSync, constants, statSync } from 'node:fs';
import { join } from 'node:path';
import { resolveUnpacked } from '../../config/resolve-unpacked.ts';
import type { NativeOcrSettings } from './native-ocr-options.ts';

export function isFile(path: string): boolean {
  return path !== '' && (statSync(path, { throwIfNoEntry: false })?.isFile() ?? false);
}

export function isExecutableFile(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return isFile(path);
  } catch {
    return false;
  }
}

/**
 * Where a packaged helper may lie, best first. What happens to lie in the working folder is started in developer
 * builds only.
 */
export function packagedHelpers(settings: NativeOcrSettings, name: string): string[] {
  const { helperPath, processResourcesPath, developerBuild, cwd } = settings;
  return [
    helperPath,
    processResourcesPath && resolveUnpacked(join(processResourcesPath, 'native-ocr', name)),
    developerBuild ? join(cwd, 'resources/native-ocr', name) : '',
  ].filter(Boolean);
}
