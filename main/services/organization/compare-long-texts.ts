import { once } from 'node:events';
import { isDeepStrictEqual } from 'node:util';
import {
  type ComparedText,
  compareTexts,
  type TextComparison,
} from '@korvano/shared/duplicates/compare-texts.ts';
import { ThreadPool } from '../../workers/thread-pool.ts';

/** Two texts that are longer together would hold up the window. */
const LONG = 60_000;

const threads = new ThreadPool('compare-texts-worker');

/** Compares two texts, or gives the promise that the answer is there when the same two come again. */
export type CompareInTurns = (left: ComparedText, right: ComparedText) => TextComparison | Promise<void>;

/** For one run of comparisons: what it remembers of the texts is gone with it. */
export function startComparing(): CompareInTurns {
  let pair: readonly [ComparedText, ComparedText] | undefined;
  let comparison: TextComparison | undefined;
  return (left, right) => {
    if ((left.text?.length ?? 0) + (right.text?.length ?? 0) < LONG) return compareTexts(left, right);
    if (comparison && isDeepStrictEqual(pair, [left, right])) return comparison;
    return compareInThread(left, right).then((answer) => {
      pair = [left, right];
      comparison = answer;
    });
  };
}

async function compareInThread(left: ComparedText, right: ComparedText): Promise<TextComparison> {
  const thread = threads.take();
  try {
    const answer = once(thread, 'message');
    thread.postMessage([left, right]);
    const [comparison] = (await answer) as [TextComparison];
    return comparison;
  } finally {
    threads.release(thread);
  }
}
