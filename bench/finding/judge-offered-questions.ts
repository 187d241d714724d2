/*
 * Asks each document in the vault the questions it suggests itself and reports the share that no
 * detail answers.
 */
import type { BenchResult } from '../bench-result.ts';
import type { PaperVault } from './paper-vault.ts';

/** Whether each question that the page of a document offers is answered by a detail of it. */
export async function judgeOfferedQuestions({ services, idOf }: PaperVault): Promise<BenchResult[]> {
  const { documentDetailService } = services;
  let [offered, declined, beside] = [0, 0, 0];
  for (const id of idOf.values())
    for (const { question } of (await documentDetailService.getDetail(id)).suggestedQuestions) {
      const { abstained, citations } = await documentDetailService.answerQuestion(id, { question });
      offered++;
      // A question is counted under one of the two at most, so they can be added: 2 declined and 1
      // beside out of 30 give 0.1, above the limit of 0.
      if (abstained) declined++;
      else if (citations[0]?.source !== 'metadata') beside++;
    }
  return [
    {
      name: 'offered questions: declined or answered by mere places of the text',
      ratio: (declined + beside) / Math.max(1, offered),
      limit: 0,
      note: `${declined} and ${beside} of ${offered}`,
    },
  ];
}
