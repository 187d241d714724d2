import { type ChildProcessByStdio, spawn } from 'node:child_process';
import type { Readable, Writable } from 'node:stream';
import { endWithApplication } from '../../../workers/end-with-application.ts';
import { llamaSpawnEnv } from '../../local-models/server/llama-binaries.ts';
import type { OwnedProcessRegistry } from '../../system-state/owned-process-registry.ts';
import type { ModelSources } from '../model-sources.ts';
import type { VisionSettings } from '../vision-ocr-options.ts';

export interface GenerationLimits {
  readonly maxTokens?: number | undefined;
  readonly imageMinTokens?: number | undefined;
}

/** The program's arguments without a question, as the one that stays loaded is started. */
export function buildLlamaBaseArgs(
  sources: ModelSources,
  settings: VisionSettings,
  { maxTokens, imageMinTokens }: GenerationLimits = {},
): string[] {
  const { hfRepo, modelPath, mmprojPath } = sources;
  const projector = mmprojPath
    ? ['--mmproj', mmprojPath]
    : settings.mmprojUrl
      ? ['--mmproj-url', settings.mmprojUrl]
      : [];
  return [
    ...(hfRepo ? ['--hf-repo', hfRepo] : ['-m', modelPath, ...projector]),
    '-c',
    String(settings.contextSize),
    '-n',
    String(maxTokens ?? settings.maxTokens),
    '--temp',
    '0',
    '--repeat-penalty',
    String(settings.repeatPenalty),
    '--repeat-last-n',
    String(settings.repeatLastN),
    '--image-min-tokens',
    String(imageMinTokens ?? settings.imageMinTokens),
    '--no-warmup',
  ];
}

/** The arguments of a run that answers one question about pictures. */
export function buildLlamaArgs(
  baseArgs: readonly string[],
  imagePaths: readonly string[],
  prompt: string,
  jsonSchema?: string,
): string[] {
  return [
    ...baseArgs,
    '--image',
    imagePaths.join(','),
    '-p',
    prompt,
    ...(jsonSchema ? ['--json-schema', jsonSchema] : []),
  ];
}

export type ModelProgram = ChildProcessByStdio<Writable, Readable, Readable>;

/** Starts the command-line program. It ends with this process, however that ends. */
export function startModelProgram(
  binary: string,
  args: readonly string[],
  { cwd, registry }: { readonly cwd: string; readonly registry?: OwnedProcessRegistry | undefined },
): ModelProgram {
  const program = spawn(binary, args, {
    cwd,
    env: llamaSpawnEnv(),
    stdio: ['pipe', 'pipe', 'pipe'],
    windowsHide: true,
  });
  const callOffWatcher = endWithApplication(program.pid);
  const unregister = registry?.register({ pid: program.pid, kind: 'llama-mtmd-cli' });
  const forget = () => {
    callOffWatcher();
    unregister?.();
  };
  program.once('exit', forget).once('error', forget);
  // One that ends tells so by its end, whatever was on the way to it.
  program.stdin.on('error', () => {});
  return program;
}
