import { createHash } from 'node:crypto';
import { copyFile, link, mkdir } from 'node:fs/promises';
import { basename, dirname, extname, join, resolve } from 'node:path';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { cleanModelOutput, cleanText, type ModelAnswer, WORKER_IMAGES } from '../texts/clean-answer.ts';

// A program that stays loaded may answer with what it still has in mind of an earlier picture.

const REMEMBERED = 8;
const MARKDOWN_FIELD = /\*\*[^*\n]{3,80}\*\*\s*:/;
const SAME_TEXT = 0.92;
const SHORTEST_PART = 24;
const SHORT_TEXT = 180;

export type FallbackReason =
  | 'empty_worker_output'
  | 'too_short_worker_output'
  | 'single_line_short_worker_output'
  | 'markdown_field_worker_output'
  | 'stale_worker_context';

/** The last answers, to compare new ones with. They are texts of documents, and forgotten with a lock. */
export class WorkerAnswers {
  #recent: readonly string[] = [];

  /** Why the answer is not to be trusted; nothing when it is. */
  findFault(answer: ModelAnswer, prompt: string): FallbackReason | undefined {
    const text = cleanModelOutput(answer, prompt);
    const form = normalizeForSimilarity(text);
    if (form === '') return 'empty_worker_output';
    if (text.length < 30) return 'too_short_worker_output';
    if (text.length < 90 && textLineCount(text) <= 1) return 'single_line_short_worker_output';
    if (text.length < SHORT_TEXT && MARKDOWN_FIELD.test(text)) return 'markdown_field_worker_output';
    const isStale = this.#recent.some(
      (earlier) =>
        earlier !== form &&
        (diceSimilarity(form, earlier) >= SAME_TEXT || (text.length < SHORT_TEXT && isPartOf(form, earlier))),
    );
    return isStale ? 'stale_worker_context' : undefined;
  }

  remember(answer: ModelAnswer, prompt: string): void {
    const form = normalizeForSimilarity(cleanModelOutput(answer, prompt));
    if (form !== '') this.#recent = [form, ...this.#recent].slice(0, REMEMBERED);
  }

  forget(): void {
    this.#recent = [];
  }
}

export const normalizeForSimilarity = (value: string): string => comparableAnyScript(cleanText(value));

export const textLineCount = (value: string): number =>
  cleanText(value)
    .split('\n')
    .filter((line) => line.trim() !== '').length;

/** How many pairs of neighbouring characters two texts share: 1 for equal ones. */
export function diceSimilarity(left: string, right: string): number {
  const [first, second] = [normalizeForSimilarity(left), normalizeForSimilarity(right)];
  if (first === '' || second === '') return first === second ? 1 : 0;
  const [pairs, others] = [pairsOf(first), pairsOf(second)];
  const unpaired = new Map<string, number>();
  for (const pair of pairs) unpaired.set(pair, (unpaired.get(pair) ?? 0) + 1);
  let shared = 0;
  for (const pair of others) {
    const count = unpaired.get(pair) ?? 0;
    if (count === 0) continue;
    unpaired.set(pair, count - 1);
    shared++;
  }
  return (2 * shared) / (pairs.length + others.length);
}

const pairsOf = (text: string): string[] =>
  text.length <= 2 ? [text] : Array.from({ length: text.length - 1 }, (_, at) => text.slice(at, at + 2));

function isPartOf(one: string, other: string): boolean {
  const [part = '', whole = ''] = [one, other].sort((a, b) => a.length - b.length);
  return part.length >= SHORTEST_PART && whole.includes(part);
}

/**
 * The picture under another name, in the folder that only the program's pictures lie in, so that a line with its path is known for
 * one of the program's own.
 */
export async function copyForWorker(imagePath: string): Promise<string> {
  const source = resolve(imagePath);
  const folder = dirname(source);
  if (basename(folder) === WORKER_IMAGES) return source;
  const extension = extname(source).toLowerCase();
  const name = createHash('sha256').update(source).digest('hex').slice(0, 16);
  const copy = join(
    folder,
    WORKER_IMAGES,
    `image-${name}${/^\.[a-z0-9]+$/.test(extension) ? extension : '.png'}`,
  );
  await mkdir(dirname(copy), { recursive: true, mode: 0o700 });
  // Memory holds it once.
  await link(source, copy).catch((error: NodeJS.ErrnoException) =>
    error.code === 'EEXIST' ? undefined : copyFile(source, copy),
  );
  return copy;
}
