import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { inOneLine } from '../prompts.ts';

/** What the vision model said. */
export interface ModelAnswer {
  readonly text: string;
  /** It came from the command-line program, which may print lines of its own log between the model's. */
  readonly hasLog: boolean;
}

/** The folder from which the command-line program loads pictures; a line with its path is never a document's. */
export const WORKER_IMAGES = 'worker-images';

const LOG_LINE = new RegExp(
  `^(?:${[
    'llama_',
    'ggml_',
    'load_',
    'main:',
    'sampler',
    'system_info:',
    'generate:',
    'clip_',
    'mtmd_',
    'common_',
    'print_info:',
    'warmup:',
    'encoding image',
    'image slice encoded',
    'decoding image',
    'image decoded',
    'find_slot:',
    'alloc_compute_meta:',
    'sched_',
    'decode:',
    'failed to decode',
    'WARN:',
  ].join('|')})`,
  'i',
);
const LOADED_IMAGE = /(?:^|\s)\S+\.(?:png|jpe?g|webp)\s+image loaded$/i;
const WORKER_IMAGE_PATH = new RegExp(`[\\\\/]${WORKER_IMAGES}[\\\\/]`, 'i');

const ESCAPE = String.fromCharCode(27);
const COLOUR_CODE = new RegExp(`${ESCAPE}\\[[\\d;]*m`, 'g');

/** A text of the model, tidy: its lines as they are, no colours of a terminal, no gaps. */
export function cleanText(value: unknown): string {
  return cleanBlockText(textOf(value).replace(COLOUR_CODE, ''));
}

/** The text without the lines that the command-line program logs. */
export function stripRuntimeNoise(value: string): string {
  return value
    .split('\n')
    .filter((line) => {
      const text = line.trim();
      return !LOG_LINE.test(text) && !LOADED_IMAGE.test(text) && !WORKER_IMAGE_PATH.test(text);
    })
    .join('\n');
}

/** The text without a copy of the prompt in front of it, as it was written or in one line. */
export function stripPromptEcho(value: string, prompt: string): string {
  const text = cleanText(value);
  const instruction = cleanText(prompt);
  const echo = [instruction, inOneLine(instruction)].find((copy) => copy !== '' && text.startsWith(copy));
  return echo === undefined ? text : cleanText(text.slice(echo.length));
}

/** The text without what the model thought aloud; nothing when it never stopped thinking. */
export function stripThinkingArtifacts(value: string): string {
  const spoken = cleanText(value).replace(/<think>[\s\S]*?<\/think>/gi, '\n');
  if (/^\s*<think>/i.test(spoken)) return '';
  return cleanText(spoken.replace(/<\/?think>/gi, ''));
}

/** The transcription in an answer to the prompt. */
export function cleanModelOutput({ text, hasLog }: ModelAnswer, prompt: string): string {
  return stripThinkingArtifacts(stripPromptEcho(hasLog ? stripRuntimeNoise(text) : text, prompt));
}
