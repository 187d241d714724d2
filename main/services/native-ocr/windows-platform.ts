/*
 * Builds the commands that have PowerShell run the OCR script on Windows, for reading a file and
 * for drawing PDF pages, and tells whether both are at hand. Either command needs the script
 * first, copied into the cache folder when none is found, and then a PowerShell that answers a
 * probe. Nothing is remembered between calls, so each one looks at the disk and probes again. The
 * caller starts the command that comes back.
 */
import { copyFile, mkdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { powershellPath } from '../../config/system-tools.ts';
import { createReaderError } from '../document-parsing/reader-errors.ts';
import { isFile, packagedHelpers } from './helper-files.ts';
import type { NativeOcrSettings } from './native-ocr-options.ts';
import type { CreateOcrPlatform } from './ocr-platform.ts';
import type { RunTool } from './run-tool.ts';

const HELPER = 'win32/korvano-windows-ocr.ps1';
/**
 * `-File` has to stay last: PowerShell takes what follows it as the script's path and the script's
 * own arguments.
 */
const RUN_SCRIPT = ['-NoProfile', '-NonInteractive', '-ExecutionPolicy', 'Bypass', '-File'];

/** A script over Windows OCR, run by PowerShell. */
export const createWindowsPlatform: CreateOcrPlatform = (settings, runTool) => {
  const provider = 'windows_media_ocr';
  const start = async (args: readonly string[], purpose: string) => {
    const script = findHelper(settings) ?? (await copyHelper(settings));
    const command = await findPowerShell(settings, runTool);
    if (!command)
      throw createReaderError('native_ocr_powershell_missing', `PowerShell is required to ${purpose}.`);
    return { command, args: [...RUN_SCRIPT, script, ...args] };
  };
  return {
    provider,
    async getReadiness() {
      const state = { supported: true, provider };
      // The script is looked for first, so no PowerShell is started to probe when it is absent.
      const helperPath = findHelper(settings);
      if (!helperPath) {
        const startupIssue = 'Windows OCR helper is missing. Re-run setup or reinstall Korvano.';
        return { ...state, ready: false, startupIssue };
      }
      const ready = (await findPowerShell(settings, runTool)) !== undefined;
      const startupIssue = ready ? null : 'PowerShell is required to run the Windows OCR helper.';
      return { ...state, ready, helperPath, startupIssue };
    },
    // Wanted page numbers are not passed on. As `readsWantedPages` is not set here, the service
    // has those pages drawn first and sends each picture through this method.
    recognize: (inputPath) => start([inputPath], 'run the Windows OCR helper'),
    renderPages: ({ inputPath, outputDir, maxPages, pageSelection }) =>
      start(
        [
          inputPath,
          '-Mode',
          'render-pages',
          '-OutputDir',
          outputDir,
          '-MaxPages',
          String(maxPages),
          '-PageSelection',
          pageSelection,
        ],
        'render PDF pages on Windows',
      ),
  };
};

function findHelper(settings: NativeOcrSettings): string | undefined {
  return [...packagedHelpers(settings, HELPER), join(settings.cacheDir, HELPER)].find(isFile);
}

async function copyHelper({ windowsHelperSourcePath, cacheDir }: NativeOcrSettings): Promise<string> {
  if (!isFile(windowsHelperSourcePath))
    throw createReaderError('native_ocr_helper_missing', 'Windows OCR helper source is missing.');
  const helper = join(cacheDir, HELPER);
  // `HELPER` includes a folder, which `copyFile` would not make by itself.
  await mkdir(dirname(helper), { recursive: true });
  await copyFile(windowsHelperSourcePath, helper);
  return helper;
}

/** The system's own PowerShell; developers may name another one, or have one on the search path. */
async function findPowerShell(settings: NativeOcrSettings, runTool: RunTool): Promise<string | undefined> {
  const candidates = settings.developerBuild
    ? [
        powershellPath(),
        process.env['KORVANO_POWERSHELL_PATH'],
        'powershell.exe',
        'pwsh.exe',
        'powershell',
        'pwsh',
      ]
    : [powershellPath()];
  for (const candidate of candidates) {
    if (!candidate) continue;
    const { status } = await runTool(candidate, [
      '-NoProfile',
      '-Command',
      '$PSVersionTable.PSVersion.Major',
    ]);
    // A program that could not be started gives the status null, so the search just goes on to the
    // next candidate.
    if (status === 0) return candidate;
  }
  return undefined;
}
