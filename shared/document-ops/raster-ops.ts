import { numberOf } from '../text/number-forms.ts';
import type { HostAdapters, PageImageSetting, RasterHandle } from './host-adapters.ts';
import { type PageSize, pageSizesOf } from './pdf/describe-document.ts';
import { createDocument, openDocument, saveDocument } from './pdf/open-document.ts';
import { pictureOfPage } from './pdf/page-picture.ts';
import { nameFrom } from './pdf-ops.ts';
import { formatBytes } from './report-wording.ts';
import { type AddTextLayer, unsupportedHere } from './text-layer-ops.ts';
import {
  type Operation,
  type OperationResult,
  onlyInput,
  opsError,
  passwordOf,
  type ToolFile,
  type ToolOptions,
} from './tool-file.ts';

type Rung = Omit<PageImageSetting, 'grayscale'>;

/** From the best to the smallest. A file that does not fit at the last rung is refused: below it nobody can read it. */
const LADDER: readonly Rung[] = [
  { longEdgePx: 2000, quality: 80 },
  { longEdgePx: 1800, quality: 72 },
  { longEdgePx: 1600, quality: 65 },
  { longEdgePx: 1400, quality: 60 },
  { longEdgePx: 1200, quality: 55 },
  { longEdgePx: 1000, quality: 50 },
  { longEdgePx: 900, quality: 45 },
  { longEdgePx: 800, quality: 40 },
  { longEdgePx: 700, quality: 35 },
];

const BALANCED: Rung = { longEdgePx: 1400, quality: 60 };
const LEVELS: Readonly<Record<string, Rung>> = {
  light: { longEdgePx: 1800, quality: 75 },
  balanced: BALANCED,
  strong: { longEdgePx: 1000, quality: 45 },
};

const LEAST_TARGET_BYTES = 10 * 1024;

export interface RasterOpsOptions {
  readonly adapters: HostAdapters;
  /** Packs a PDF anew without any loss. */
  readonly cleanUp: Operation;
  readonly addTextLayer: AddTextLayer;
}

/** Tools that make a PDF smaller: without loss where that is enough, else with a picture for each page. */
export function createRasterOps({
  adapters,
  cleanUp,
  addTextLayer,
}: RasterOpsOptions): Readonly<Record<string, Operation>> {
  const packAnew = async (input: ToolFile, options: ToolOptions): Promise<ToolFile> => {
    const { outputs } = await cleanUp([input], options);
    return { ...onlyInput(outputs), name: nameFrom(input, 'small') };
  };

  /** Draws the pages once, for as many files as `work` makes of them. */
  const withPages = async <Result>(
    input: ToolFile,
    options: ToolOptions,
    work: (build: (setting: PageImageSetting) => Promise<ToolFile>) => Promise<Result>,
  ): Promise<Result> => {
    if (!adapters.rasterize) throw unsupportedHere();
    const document = await openDocument(input, options);
    const sizes = pageSizesOf(document);
    const pictures = document.getPages().map(pictureOfPage);
    const handle = await adapters.rasterize(input, { password: passwordOf(options), pictures });
    try {
      return await work((setting) => buildFromPictures(handle, setting, sizes, nameFrom(input, 'small')));
    } finally {
      await handle.dispose();
    }
  };

  /** The file with the text of its pictures, unless that fails or makes it too large. */
  const keepSearchable = async (
    file: ToolFile,
    limit: number,
  ): Promise<{ output: ToolFile; textKept: boolean }> => {
    const asItIs = { output: file, textKept: false };
    if (!adapters.recognizeText) return asItIs;
    try {
      const pages = await adapters.recognizeText(file, { password: '', isScan: true });
      if (pages.every(({ words }) => words.length === 0)) return asItIs;
      const { output } = await addTextLayer(file, pages, {}, file.name);
      return output.bytes.length > limit ? asItIs : { output, textKept: true };
    } catch {
      return asItIs;
    }
  };

  return {
    async compress(inputs, options) {
      const input = onlyInput(inputs);
      const level = LEVELS[String(options['level'])] ?? BALANCED;
      const beforeBytes = input.bytes.length;
      // The pages are drawn elsewhere meanwhile.
      const [drawn, packed] = await Promise.all([
        withPages(input, options, (build) => build({ ...level, grayscale: false })),
        packAnew(input, options),
      ]);
      const better = drawn.bytes.length < packed.bytes.length ? drawn : packed;
      if (better.bytes.length >= beforeBytes) return answer(input, input, { unchanged: true });
      if (better === packed) return answer(input, packed, { rasterized: false });
      const { output, textKept } = await keepSearchable(drawn, beforeBytes - 1);
      return answer(input, output, { rasterized: true, textKept });
    },

    async 'fit-to-size'(inputs, options) {
      const input = onlyInput(inputs);
      const targetBytes = Math.round((numberOf(options['targetKb']) ?? 0) * 1024);
      if (targetBytes < LEAST_TARGET_BYTES)
        throw opsError('missing_option', 'Choose a size limit of at least 10 KB.');
      if (input.bytes.length <= targetBytes) return answer(input, input, { unchanged: true, targetBytes });
      const packed = await packAnew(input, options);
      if (packed.bytes.length <= targetBytes) return answer(input, packed, { targetBytes });
      const mayBeGrey = options['grayscale'] === true;
      const { file, grayscale } = await withPages(input, options, (build) =>
        findFitting(build, targetBytes, mayBeGrey),
      );
      const { output, textKept } = await keepSearchable(file, targetBytes);
      return answer(input, output, { targetBytes, rasterized: true, grayscale, textKept });
    },
  };
}

function answer(input: ToolFile, output: ToolFile, report: OperationResult['report']): OperationResult {
  const sizes = { beforeBytes: input.bytes.length, afterBytes: output.bytes.length };
  return { outputs: [output], report: { ...sizes, ...report } };
}

async function buildFromPictures(
  handle: RasterHandle,
  setting: PageImageSetting,
  pages: readonly PageSize[],
  name: string,
): Promise<ToolFile> {
  const pictures = await handle.encode(setting).catch(() => []);
  if (pictures.length !== pages.length)
    throw opsError('render_failed', 'Some pages could not be rendered, so nothing was changed.');
  const document = await createDocument();
  for (const [index, { widthPt: width, heightPt: height }] of pages.entries()) {
    const picture = await document.embedJpg(pictures[index]?.bytes ?? new Uint8Array());
    document.addPage([width, height]).drawImage(picture, { x: 0, y: 0, width, height });
  }
  return saveDocument(document, name);
}

/** The best rung whose file fits, in colour before grey. Each rung gives a smaller file than the one above it. */
async function findFitting(
  build: (setting: PageImageSetting) => Promise<ToolFile>,
  targetBytes: number,
  mayBeGrey: boolean,
): Promise<{ file: ToolFile; grayscale: boolean }> {
  let smallest = Number.POSITIVE_INFINITY;
  for (const grayscale of mayBeGrey ? [false, true] : [false]) {
    let fitting: ToolFile | undefined;
    for (let first = 0, last = LADDER.length - 1; first <= last; ) {
      const middle = Math.floor((first + last) / 2);
      const file = await build({ ...(LADDER[middle] ?? BALANCED), grayscale });
      smallest = Math.min(smallest, file.bytes.length);
      if (file.bytes.length <= targetBytes) {
        fitting = file;
        last = middle - 1;
      } else first = middle + 1;
    }
    if (fitting) return { file: fitting, grayscale };
  }
  const advice = mayBeGrey
    ? 'Try splitting it into fewer pages.'
    : 'Allowing black & white, or splitting it into fewer pages, may help.';
  throw opsError(
    'target_unreachable',
    `This file cannot get under ${formatBytes(targetBytes)} and stay readable — the smallest it goes is about ${formatBytes(smallest)}. ${advice}`,
  );
}
