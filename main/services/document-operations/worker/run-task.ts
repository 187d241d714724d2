import { randomBytes } from 'node:crypto';
import { onlyInput, type ToolFile } from '@korvano/shared/document-ops/tool-file.ts';
import { createToolRunner, type ToolRunner } from '@korvano/shared/document-ops/tool-runner.ts';
import { NativeOcrService } from '../../native-ocr/native-ocr-service.ts';
import { openPages, type ShownPages } from './draw-pages.ts';
import type { TaskName, ToolJob, ToolTasks } from './messages.ts';
import { createImageCodec } from './photo-codec.ts';
import { rasterize } from './rasterize.ts';
import { createTextRecognition } from './recognize-text.ts';
import { LIBERATION_SANS } from './typefaces.ts';

interface TaskResult<Name extends TaskName> {
  readonly value: ToolTasks[Name]['answer'];
  readonly outputs: readonly ToolFile[];
}

type Task<Name extends TaskName> = (
  request: ToolTasks[Name]['request'],
  files: readonly ToolFile[],
  runner: ToolRunner,
) => Promise<TaskResult<Name>>;

/** The document whose pages are being looked at. */
let shown: ShownPages | undefined;

const TASKS: { readonly [Name in TaskName]: Task<Name> } = {
  async run({ kind, id, steps, options }, files, runner) {
    const { outputs, report } =
      kind === 'pipeline'
        ? await runner.runSteps(steps, files, options)
        : kind === 'recipe'
          ? await runner.runRecipe(id, files, options)
          : await runner.run(id, files, options);
    return { value: report, outputs };
  },

  async describe({ password }, files, runner) {
    const { pageCount, contents } = await runner.describe(onlyInput(files), { password });
    return { value: { pageCount, contents }, outputs: [] };
  },

  async preview({ id, options, picture }, files, runner) {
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
};

export function runTask<Name extends TaskName>(
  { task, request, nativeOcr }: ToolJob<Name>,
  files: readonly ToolFile[],
): Promise<TaskResult<Name>> {
  const runner = createToolRunner({
    adapters: {
      rasterize,
      imageCodec: createImageCodec(),
      recognizeText: createTextRecognition(new NativeOcrService(nativeOcr)),
    },
    platform: 'desktop',
    typefaces: LIBERATION_SANS,
    makeSecret: () => randomBytes(32).toString('hex'),
  });
  return TASKS[task](request, files, runner);
}
