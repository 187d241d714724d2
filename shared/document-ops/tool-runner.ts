import { numberOf } from '../text/number-forms.ts';
import type { Capability, RecipeRecord, ToolEntry, ToolPlatform } from './catalog/records.ts';
import type { HostAdapters, Typefaces } from './host-adapters.ts';
import { createImageOps } from './image-ops.ts';
import { type DocumentDescription, describeDocument } from './pdf/describe-document.ts';
import { workOn } from './pdf/open-document.ts';
import { createPdfOps } from './pdf-ops.ts';
import { createProtectionOps } from './pdf-protection-ops.ts';
import { createStampOps } from './pdf-stamp-ops.ts';
import { createRasterOps } from './raster-ops.ts';
import { createTextLayerOps } from './text-layer-ops.ts';
import { acceptedExtensions, getRecipe, getTool, isAvailableOn, listRecipes } from './tool-catalog.ts';
import {
  extensionOf,
  isPhoto,
  type Operation,
  type OperationResult,
  opsError,
  type ToolFile,
  type ToolOptions,
  type ToolReport,
} from './tool-file.ts';

export interface ToolRunnerOptions {
  readonly adapters?: HostAdapters;
  readonly platform?: ToolPlatform;
  readonly typefaces?: Typefaces;
  /** A text that nobody can guess. */
  readonly makeSecret: () => string;
}

export interface ToolStep {
  readonly tool: string;
  readonly params?: ToolOptions;
  /** Left out when there is one PDF at this point. */
  readonly skipWhenSingle?: boolean;
}

/**
 * Runs tools on files in memory. It never touches a disk and never changes an input, so the caller decides what becomes of
 * a result. Every failure carries a code and the one sentence that the person sees.
 */
export interface ToolRunner {
  readonly capabilities: readonly Capability[];
  run(id: string, inputs: readonly ToolFile[], options?: ToolOptions): Promise<OperationResult>;
  /** Options by the keys of the recipe's own parameters, and the `password` that opens the inputs. */
  runRecipe(id: string, inputs: readonly ToolFile[], options?: ToolOptions): Promise<OperationResult>;
  /** Steps that the caller put together; `options` has the `password` that opens the inputs. */
  runSteps(
    steps: readonly ToolStep[],
    inputs: readonly ToolFile[],
    options?: ToolOptions,
  ): Promise<OperationResult>;
  describe(input: ToolFile, options?: ToolOptions): Promise<DocumentDescription>;
}

const CAPABILITIES = ['rasterize', 'imageCodec', 'recognizeText'] as const satisfies readonly Capability[];

export function createToolRunner({
  adapters = {},
  platform = 'desktop',
  typefaces,
  makeSecret,
}: ToolRunnerOptions): ToolRunner {
  const protection = createProtectionOps({ typefaces, makeSecret });
  const textLayer = createTextLayerOps(adapters, typefaces);
  const operations: Readonly<Record<string, Operation>> = {
    ...createPdfOps(typefaces),
    ...createStampOps(typefaces),
    ...protection,
    ...createRasterOps({
      adapters,
      typefaces,
      cleanUp: protection['clean-up'] as Operation,
      addTextLayer: textLayer.addTextLayer,
    }),
    ...createImageOps(adapters),
    ...textLayer.ops,
  };
  const capabilities = CAPABILITIES.filter((name) => typeof adapters[name] === 'function');

  const run: ToolRunner['run'] = async (id, inputs, options = {}) => {
    const tool = getTool(id);
    const operation = Object.hasOwn(operations, id) ? operations[id] : undefined;
    if (!tool || !operation || !isAvailableOn(tool, platform, capabilities))
      throw opsError('unknown_tool', 'That tool is not available here.');
    checkInputs(tool, inputs);
    return workOn(inputs, () => operation(inputs, options));
  };

  const runSteps: ToolRunner['runSteps'] = async (steps, inputs, { password } = {}) => {
    if (steps.length === 0) throw opsError('missing_input', 'Nothing to run.');
    return new Chain(run, inputs, password).run(steps);
  };

  return {
    capabilities,
    run,
    runSteps,
    async runRecipe(id, inputs, options = {}) {
      const recipe = getRecipe(id);
      if (!recipe || !listRecipes(platform, capabilities).includes(recipe))
        throw opsError('unknown_tool', 'That recipe is not available here.');
      checkInputs(recipe, inputs);
      return runSteps(stepsOf(recipe, options), inputs, options);
    },
    describe: (input, options = {}) => workOn([input], () => describeDocument(input, options)),
  };
}

function checkInputs({ label, minInputs, maxInputs, accepts }: ToolEntry, inputs: readonly ToolFile[]): void {
  if (inputs.length < minInputs)
    throw opsError(
      'missing_input',
      minInputs > 1 ? `Add at least ${minInputs} files for ${label}.` : `Add a file for ${label}.`,
    );
  if (maxInputs !== 0 && inputs.length > maxInputs)
    throw opsError(
      'too_many_inputs',
      `${label} works on ${maxInputs === 1 ? 'one file' : `${maxInputs} files`} at a time.`,
    );
  const extensions = acceptedExtensions(accepts);
  for (const { name, bytes } of inputs) {
    if (bytes.length === 0) throw opsError('missing_input', `"${name}" is empty.`);
    if (extensions.length > 0 && !extensions.includes(extensionOf(name)))
      throw opsError(
        'wrong_type',
        `${label} does not work on "${name}". It accepts: ${extensions.join(', ')}.`,
      );
  }
}

function stepsOf({ steps, params }: RecipeRecord, options: ToolOptions): ToolStep[] {
  return steps.map(({ with: fixed, ...step }, index) => {
    const chosen = params
      .filter(({ key, to }) => to[0] === index && options[key] !== undefined)
      .map(({ key, to }) => [to[1], options[key]]);
    return { ...step, params: { ...fixed, ...Object.fromEntries(chosen) } };
  });
}

/** More than so many bytes are kept back for what the last steps add. */
const SPARE_BYTES = 1024;

/** Steps one after another, each on what the one before it made. */
class Chain {
  readonly #runTool: ToolRunner['run'];
  readonly #inputs: readonly ToolFile[];
  readonly #password: unknown;
  readonly #report: (ToolReport & { readonly tool: string })[] = [];

  constructor(runTool: ToolRunner['run'], inputs: readonly ToolFile[], password: unknown) {
    this.#runTool = runTool;
    this.#inputs = inputs;
    this.#password = password;
  }

  async run(steps: readonly ToolStep[]): Promise<OperationResult> {
    // A protected file cannot be worked on any more: its parts are protected, each for itself.
    const last = steps.filter(({ tool }) => tool === 'protect');
    const others = steps.filter(({ tool }) => tool !== 'protect');
    const open = await this.#follow(others, this.#inputs);
    const outputs = await this.#follow(last, open);
    const fit = steps.find(({ tool }) => tool === 'fit-to-size');
    const fitted = fit ? await this.#fitAgain(fit, open, outputs, last) : outputs;
    return { outputs: fitted, report: { steps: this.#report } };
  }

  async #follow(steps: readonly ToolStep[], inputs: readonly ToolFile[]): Promise<readonly ToolFile[]> {
    let files = inputs;
    for (const step of steps) {
      const isSinglePdf = files.length === 1 && files.every(({ name }) => extensionOf(name) === 'pdf');
      if (!(step.skipWhenSingle && isSinglePdf)) files = await this.#runStep(step, files);
    }
    return files;
  }

  async #runStep({ tool, params }: ToolStep, files: readonly ToolFile[]): Promise<readonly ToolFile[]> {
    // A single photo has nothing to be merged with and becomes a PDF all the same.
    const isSinglePhoto = tool === 'merge' && files.length === 1 && files.every(isPhoto);
    const name = isSinglePhoto ? 'images-to-pdf' : tool;
    // What a step has written is open. What it left as it was still needs the person's password.
    const isOwn = files.some((file) => this.#inputs.some(({ bytes }) => bytes === file.bytes));
    const options = { ...params, password: isOwn ? this.#password : undefined };
    const takesOne = getTool(name)?.maxInputs === 1;
    const groups = takesOne && files.length > 1 ? files.map((file) => [file]) : [files];
    const outputs: ToolFile[] = [];
    for (const group of groups) {
      const result = await this.#runTool(name, group, options);
      this.#report.push({ tool: name, ...result.report });
      outputs.push(...result.outputs);
    }
    return outputs;
  }

  /** Later steps may have added something, and the limit is one for the file that is handed in. */
  async #fitAgain(
    fit: ToolStep,
    open: readonly ToolFile[],
    outputs: readonly ToolFile[],
    last: readonly ToolStep[],
  ): Promise<readonly ToolFile[]> {
    const limit = Math.round((numberOf(fit.params?.['targetKb']) ?? 0) * 1024);
    const added = Math.max(
      ...outputs.map(({ bytes }, index) => bytes.length - (open[index]?.bytes.length ?? 0)),
    );
    if (outputs.every(({ bytes }) => bytes.length <= limit)) return outputs;
    const targetKb = (limit - Math.max(0, added) - SPARE_BYTES) / 1024;
    const smaller = await this.#follow([{ ...fit, params: { ...fit.params, targetKb } }, ...last], open);
    if (smaller.some(({ bytes }) => bytes.length > limit))
      throw opsError('target_unreachable', 'This file cannot get under the limit with everything you chose.');
    return smaller;
  }
}
