import { membersOf } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { getBridge } from '../../../api/bridge.ts';

/** An answer that the person keeps. */
export interface SavedAnswer {
  readonly id: string;
  readonly question: string;
  readonly answer: string;
  readonly savedAt: string;
  readonly citationCount: number;
}

const KEPT = 20;

/** Reads whatever is stored; what is no answer is left out. */
export function normalizeSavedAnswers(stored: unknown): readonly SavedAnswer[] {
  const entries = (Array.isArray(stored) ? stored : []).map(membersOf);
  return entries
    .filter(({ answer }) => textOf(answer).trim() !== '')
    .slice(0, KEPT)
    .map(({ id, question, answer, savedAt, citationCount }) => ({
      id: textOf(id) || `answer-note:${Date.now().toString(36)}`,
      question: textOf(question).trim(),
      answer: textOf(answer),
      savedAt: textOf(savedAt) || new Date(0).toISOString(),
      citationCount: Math.max(0, numberOf(citationCount) ?? 0),
    }));
}

export async function loadSavedAnswers(): Promise<readonly SavedAnswer[]> {
  return normalizeSavedAnswers((await getBridge().settings.getAll()).vaultSearch.savedAnswers);
}

/** One more than are kept would push out the oldest, which the person has not given up. */
export async function storeSavedAnswers(answers: readonly SavedAnswer[]): Promise<readonly SavedAnswer[]> {
  if (answers.length > KEPT)
    throw new Error(`Korvano keeps ${KEPT} answers. Remove one, then save this one.`);
  const savedAnswers = normalizeSavedAnswers(answers);
  await getBridge().settings.updateSection('vaultSearch', { savedAnswers });
  return savedAnswers;
}
