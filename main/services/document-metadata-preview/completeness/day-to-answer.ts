import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { readLastDays } from '@korvano/shared/metadata/last-days/read-last-days.ts';

/** A letter asks for its answer on its first pages, and a preview may not hold up the screens. */
const ASKING_LENGTH = 20_000;
const START_OF_SENTENCE = /(?<=[.!?])\s+(?=\p{Lu})/u;

/**
 * The words in which a paper with an event names another day, by which the reader has to answer; null once it has passed.
 * No detail holds that day, and nobody is reminded of it.
 */
export function quoteDayToAnswer(text: string, cameOn: string, now: Date): string | null {
  const { answer } = readLastDays(text.slice(0, ASKING_LENGTH), cameOn);
  if (!answer || answer.value < localIsoDate(now)) return null;
  return answer.quote.split(START_OF_SENTENCE).at(-1) ?? null;
}
