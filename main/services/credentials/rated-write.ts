import { once } from 'node:events';
import type { GuessEstimator } from '@korvano/shared/passwords/guess-estimator.ts';
import { ThreadPool } from '../../workers/thread-pool.ts';
import { guessesNeeded } from './guesses-needed.ts';

export interface PasswordQuestion {
  readonly password: string;
  readonly ownWords: readonly string[];
}

/** Ends a write that needs a rating which isn't there yet, before it has changed anything. */
class RatingMissing extends Error {
  readonly question: PasswordQuestion;

  constructor(question: PasswordQuestion) {
    super('The password is not rated yet.');
    this.question = question;
  }
}

const threads = new ThreadPool('rate-password-worker');
/** Those of the write that runs now; without any, a password is rated at once. */
let ratings: ReadonlyMap<string, number> | undefined;

const keyOf = ({ password, ownWords }: PasswordQuestion) => JSON.stringify([password, ownWords]);

/**
 * Runs a write of items whose passwords are rated by a thread: the word lists for that would hold up the window for as long
 * as they take to load, and stay in memory. The write begins anew once a rating is there.
 */
export async function withPasswordsRated<Result>(write: () => Result): Promise<Result> {
  const known = new Map<string, number>();
  for (;;)
    try {
      return writeWith(known, write);
    } catch (error) {
      if (!(error instanceof RatingMissing)) throw error;
      known.set(keyOf(error.question), await rateInThread(error.question));
    }
}

function writeWith<Result>(known: ReadonlyMap<string, number>, write: () => Result): Result {
  ratings = known;
  try {
    return write();
  } finally {
    ratings = undefined;
  }
}

/** For writes: within `withPasswordsRated` it gives what the thread has found. */
export const guessesForWrite: GuessEstimator = (password, ownWords = []) => {
  if (!ratings) return guessesNeeded(password, ownWords);
  const question = { password, ownWords };
  const rating = ratings.get(keyOf(question));
  if (rating === undefined) throw new RatingMissing(question);
  return rating;
};

/** Somebody changes an item: its password is rated soon. */
export function expectPasswords(): void {
  threads.prepare(null);
}

async function rateInThread(question: PasswordQuestion): Promise<number> {
  const thread = threads.take();
  try {
    const answer = once(thread, 'message');
    thread.postMessage(question);
    const [rating] = (await answer) as [number];
    return rating;
  } catch (error) {
    console.warn('[credentials] a password is rated without a thread:', (error as Error).message);
    return guessesNeeded(question.password, question.ownWords);
  } finally {
    threads.release(thread);
  }
}
