import { randomBytes } from 'node:crypto';
import {
  isPhoto,
  onlyInput,
  opsError,
  passwordOf,
  type ToolFile,
} from '@korvano/shared/document-ops/tool-file.ts';
import type { ToolRunner } from '@korvano/shared/document-ops/tool-runner.ts';
import { breaksOff } from '../../document-parsing/pdf/breaks-off.ts';
import { isBrokenPicture } from '../../document-parsing/scans/broken-picture.ts';
import type { ShownPages } from './draw-pages.ts';
import type { TaskName, ToolJob, ToolTasks } from './messages.ts';

interface TaskResult<Name extends TaskName> {
  readonly value: ToolTasks[Name]['answer'];
  readonly outputs: readonly ToolFile[];
}

type Task<Name extends TaskName> = (
  request: ToolTasks[Name]['request'],
  files: readonly ToolFile[],
  nativeOcr: ToolJob['nativeOcr'],
) => Promise<TaskResult<Name>>;

/** The document whose pages are being looked at. */
let shown: ShownPages | undefined;

const TASKS: { readonly [Name in TaskName]: Task<Name> } = {
  async run({ kind, id, steps, options }, files, nativeOcr) {
    const runner = await loadRunner(nativeOcr);
    const { outputs, report } =
      kind === 'pipeline'
        ? await runner.runSteps(steps, files, options)
        : kind === 'recipe'
          ? await runner.runRecipe(id, files, options)
          : await runner.run(id, files, options);
    return { value: report, outputs };
  },

  async describe({ password }, files) {
    const file = onlyInput(files);
    // The tools would make a sound file of one that broke off, and words would be missing in it without a sign.
    if (isPhoto(file)) {
      if (await isBrokenPicture(file.bytes)) throw opsError('unreadable', `"${file.name}" breaks off.`);
      return { value: { pageCount: 0 }, outputs: [] };
    }
    if (breaksOff(file.bytes)) throw opsError('unreadable', `"${file.name}" could not be read as a PDF.`);
    const { describeDocument } = await import('@korvano/shared/document-ops/pdf/describe-document.ts');
    const { pageCount, contents } = await describeDocument(file, { password });
    const pages = await openPages(file, passwordOf({ password }, file));
    await pages.close();
    return { value: { pageCount, contents }, outputs: [] };
  },

  async preview({ id, options, picture }, files, nativeOcr) {
    const runner = await loadRunner(nativeOcr);
    const { outputs, report } = await runner.run(id, files, options);
    const pages = await openPages(onlyInput(outputs), '');
    try {
      const bytes = await pages.encode({ ...picture, pageNumber: 1 });
      const fontSize = report.fontSize ?? null;
      return { value: { pageCount: pages.count, fontSize }, outputs: [{ name: 'page.jpg', bytes }] };
    } finally {
      await pages.close();
    }
  },

  async open({ password }, files) {
    await shown?.close();
    shown = await openPages(onlyInput(files), password);
    return { value: { pageCount: shown.count }, outputs: [] };
  },

  async draw(picture) {
    if (!shown) throw new Error('No document is open.');
    return { value: null, outputs: [{ name: 'page.jpg', bytes: await shown.encode(picture) }] };
  },

  async close() {
    await shown?.close();
    shown = undefined;
    return { value: null, outputs: [] };
  },
};

export function runTask<Name extends TaskName>(
  { task, request, nativeOcr }: ToolJob<Name>,
  files: readonly ToolFile[],
): Promise<TaskResult<Name>> {
  return TASKS[task](request, files, nativeOcr);
}

// The libraries are large. A process loads those that its task needs, as somebody waits for it.

async function openPages(file: ToolFile, password: string): Promise<ShownPages> {
  const drawing = await import('./draw-pages.ts');
  return drawing.openPages(file, password);
}

export const loadTools = () =>
  Promise.all([import('@korvano/shared/document-ops/tool-runner.ts'), import('./typefaces.ts')]);

async function loadRunner(nativeOcr: ToolJob['nativeOcr']): Promise<ToolRunner> {
  const [{ createToolRunner }, { LIBERATION_SANS }] = await loadTools();
  return createToolRunner({
    adapters: {
      rasterize: async (...input) => (await import('./rasterize.ts')).rasterize(...input),
      imageCodec: async (input) => (await import('./photo-codec.ts')).createImageCodec()(input),
      readOwnWords: async (...input) => (await import('./read-own-words.ts')).readOwnWords(...input),
      async recognizeText(...input) {
        const [{ createTextRecognition }, { NativeOcrService }] = await Promise.all([
          import('./recognize-text.ts'),
          import('../../native-ocr/native-ocr-service.ts'),
        ]);
        return createTextRecognition(new NativeOcrService(nativeOcr))(...input);
      },
    },
    platform: 'desktop',
    typefaces: LIBERATION_SANS,
    makeSecret: () => randomBytes(32).toString('hex'),
  });
}
