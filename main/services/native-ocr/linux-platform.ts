/*
 * Turns OCR work on Linux into command lines for one helper script. Nothing is run here: `start`
 * only gives the command, arguments and environment to the caller. The helper is looked up anew
 * for every command and readiness check, so its coming or going is noticed without a restart.
 */
import { TESSERACT_PATHS } from '../../config/system-tools.ts';
import { createReaderError } from '../document-parsing/reader-errors.ts';
import { isExecutableFile, isFile, packagedHelpers } from './helper-files.ts';
import { MISSING_TESSERACT, TIME_LIMIT_VARIABLE } from './linux/helper-arguments.ts';
import type { CreateOcrPlatform } from './ocr-platform.ts';

const HELPER = 'linux/korvano-tesseract-ocr.js';

/** A program of ours over Tesseract, run by the application's own Node. */
export const createLinuxPlatform: CreateOcrPlatform = (settings) => {
  const provider = 'tesseract_ocr';
  // Being a file is enough, as Node reads the script and it needs no execute permission.
  const findHelper = () => packagedHelpers(settings, HELPER).find(isFile);
  const start = async (args: readonly string[]) => {
    const helper = findHelper();
    if (!helper) throw createReaderError('native_ocr_helper_missing', 'Native OCR helper is missing.');
    return {
      command: process.execPath,
      args: [helper, ...args],
      env: { [TIME_LIMIT_VARIABLE]: String(settings.timeoutMs) },
    };
  };
  return {
    provider,
    readsWantedPages: true,
    async getReadiness() {
      const helperPath = findHelper();
      // The helper is checked first, so a missing Tesseract is reported only once the helper is
      // there.
      const startupIssue = !helperPath
        ? 'Native OCR helper is missing. Reinstall Korvano.'
        : TESSERACT_PATHS.some(isExecutableFile)
          ? null
          : MISSING_TESSERACT;
      return {
        ready: startupIssue === null,
        supported: true,
        provider,
        ...(helperPath && { helperPath }),
        startupIssue,
      };
    },
    // Pages 2 and 5 become `--pages=2,5`; without page numbers the option is left out altogether.
    recognize: (inputPath, { pageNumbers, withCorners } = {}) =>
      start([
        inputPath,
        ...(pageNumbers ? [`--pages=${pageNumbers.join(',')}`] : []),
        ...(withCorners ? ['--corners'] : []),
      ]),
    renderPages: ({ inputPath, outputDir, maxPages, pageSelection }) =>
      start(['--render-pages', inputPath, outputDir, String(maxPages), pageSelection]),
  };
};
