import { homedir, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { developerEnv, isDeveloperBuild } from '../../config/dev-build.ts';
import { workerPath } from '../../workers/worker-path.ts';

/** Plain values only, so that a thread can build a service like its caller's. */
export interface NativeOcrOptions {
  readonly platform?: NodeJS.Platform;
  /** The folder that the packaged helpers lie in. */
  readonly processResourcesPath?: string;
  /** Helpers below it are used in developer builds only. */
  readonly cwd?: string;
  /** Decrypted inputs, for the length of one call. */
  readonly tempDir?: string;
  /** Helpers that were copied or built at run time. */
  readonly cacheDir?: string;
  readonly macosHelperSourcePath?: string;
  readonly windowsHelperSourcePath?: string;
  /** Tried before every other place. */
  readonly helperPath?: string;
  /** How long one run of a helper may take. */
  readonly timeoutMs?: number;
  readonly developerBuild?: boolean;
}

export type NativeOcrSettings = Required<NativeOcrOptions>;

const TIMEOUT_MS = 120_000;

/** A released build takes its helpers from the application's own folder alone, wherever it was started. */
export function resolveNativeOcrOptions(options: NativeOcrOptions): NativeOcrSettings {
  const cwd = options.cwd ?? process.cwd();
  const developerBuild = options.developerBuild ?? isDeveloperBuild();
  const processResourcesPath = options.processResourcesPath ?? builtResources();
  return {
    platform: options.platform ?? process.platform,
    processResourcesPath,
    cwd,
    tempDir: options.tempDir ?? join(tmpdir(), 'korvano-native-ocr'),
    cacheDir: options.cacheDir ?? join(homedir(), '.cache', 'korvano', 'native-ocr'),
    macosHelperSourcePath:
      options.macosHelperSourcePath ??
      (developerBuild
        ? join(cwd, 'native/recognition/korvano-vision-ocr.swift')
        : join(processResourcesPath, 'native-ocr/darwin/korvano-vision-ocr.swift')),
    windowsHelperSourcePath:
      options.windowsHelperSourcePath ??
      (developerBuild
        ? join(cwd, 'native/recognition/korvano-windows-ocr.ps1')
        : join(processResourcesPath, 'native-ocr/win32/korvano-windows-ocr.ps1')),
    helperPath:
      options.helperPath ?? developerEnv('KORVANO_NATIVE_OCR_HELPER_PATH', process.env, developerBuild) ?? '',
    timeoutMs: options.timeoutMs || TIMEOUT_MS,
    developerBuild,
  };
}

/** The helpers are built beside the main process's own files. */
function builtResources(): string {
  return dirname(dirname(workerPath('reading-worker')));
}
