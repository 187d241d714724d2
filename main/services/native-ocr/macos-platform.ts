import { chmod, mkdir, stat } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { createReaderError } from '../document-parsing/reader-errors.ts';
import { isExecutableFile, isFile, packagedHelpers } from './helper-files.ts';
import type { NativeOcrSettings } from './native-ocr-options.ts';
import type { CreateOcrPlatform } from './ocr-platform.ts';
import type { RunTool } from './run-tool.ts';

const HELPER = 'darwin/korvano-vision-ocr';
const COMPILERS = ['/usr/bin/swiftc', '/Library/Developer/CommandLineTools/usr/bin/swiftc'];
const TOOL_LOCATOR = '/usr/bin/xcrun';

/** A program over the Vision framework. Developer builds make it from its source when it is missing. */
export const createMacosPlatform: CreateOcrPlatform = (settings, runTool) => {
  const provider = 'macos_vision';
  const obtain = async () => (await findHelper(settings)) ?? buildHelper(settings, runTool);
  return {
    provider,
    async getReadiness() {
      const state = { supported: true, provider };
      const helperPath = await findHelper(settings);
      if (helperPath) return { ...state, ready: true, helperPath, startupIssue: null };
      const canBuild =
        settings.developerBuild &&
        isFile(settings.macosHelperSourcePath) &&
        (await findCompiler(settings, runTool)) !== undefined;
      if (canBuild) return { ...state, ready: true, startupIssue: null, buildRequired: true };
      const startupIssue =
        'Native OCR helper is missing. Build the macOS Vision helper from setup, then retry.';
      return { ...state, ready: false, startupIssue };
    },
    async recognize(inputPath) {
      return { command: await obtain(), args: [inputPath] };
    },
    async renderPages({ inputPath, outputDir, maxPages, pageSelection }) {
      const args = ['--render-pages', inputPath, outputDir, String(maxPages), pageSelection];
      return { command: await obtain(), args };
    },
  };
};

async function findHelper(settings: NativeOcrSettings): Promise<string | undefined> {
  const packaged = packagedHelpers(settings, HELPER).find(isExecutableFile);
  if (packaged) return packaged;
  const cached = join(settings.cacheDir, HELPER);
  return isExecutableFile(cached) && (await isUpToDate(cached, settings.macosHelperSourcePath))
    ? cached
    : undefined;
}

async function isUpToDate(built: string, source: string): Promise<boolean> {
  if (!isFile(source)) return true;
  return (await stat(built)).mtimeMs >= (await stat(source)).mtimeMs;
}

async function buildHelper(settings: NativeOcrSettings, runTool: RunTool): Promise<string> {
  const { macosHelperSourcePath: source, cacheDir, cwd } = settings;
  const compiler = await findCompiler(settings, runTool);
  if (!compiler)
    throw createReaderError(
      'native_ocr_helper_build_unavailable',
      'Native OCR helper is not built, and no Swift compiler is available to build it.',
    );
  if (!isFile(source))
    throw createReaderError('native_ocr_helper_missing', 'Native OCR helper source is missing.');
  const helper = join(cacheDir, HELPER);
  await mkdir(dirname(helper), { recursive: true });
  const { status, stdout, stderr } = await runTool(compiler, ['-O', source, '-o', helper], cwd);
  if (status !== 0)
    throw createReaderError(
      'native_ocr_helper_build_failed',
      stderr.trim() || stdout.trim() || 'Could not build native OCR helper.',
    );
  await chmod(helper, 0o755);
  return helper;
}

async function findCompiler(settings: NativeOcrSettings, runTool: RunTool): Promise<string | undefined> {
  const installed = COMPILERS.find(isExecutableFile);
  // Without developer tools the locator offers to install them, which no released build may do.
  if (installed || !settings.developerBuild) return installed;
  const { status, stdout } = await runTool(TOOL_LOCATOR, ['--find', 'swiftc']);
  return (status === 0 && stdout.trim()) || undefined;
}
