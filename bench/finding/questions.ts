import { readFileSync } from 'node:fs';
import type { FiledPaper } from './corpus-vault.ts';

export interface Question {
  readonly paper: FiledPaper;
  readonly question: string;
  /** What the answer must hold one of; null where the paper doesn't say it. */
  readonly answers: readonly string[] | null;
  /** Never looked at when a rule is written. */
  readonly isHeldBack: boolean;
}

/** Questions to papers of the corpus: "=== paper", then a line for each, "question | what the answer holds || or that", "-" for none. */
export function readQuestions(papers: readonly FiledPaper[]): Question[] {
  const byName = new Map(papers.map((paper) => [paper.name, paper]));
  return ['questions.txt', 'questions-held-back.txt'].flatMap((file, place) =>
    readFileSync(`bench/finding/${file}`, 'utf8')
      .split(/^=== /m)
      .slice(1)
      .flatMap((section) => {
        const [name = '', ...lines] = section.trim().split('\n');
        const paper = byName.get(name);
        if (!paper) throw new Error(`There is no paper ${name}.`);
        return lines.map((line) => {
          const [question = '', answer = '-'] = line.split(' | ');
          return {
            paper,
            question,
            answers: answer === '-' ? null : answer.split(' || '),
            isHeldBack: place === 1,
          };
        });
      }),
  );
}
