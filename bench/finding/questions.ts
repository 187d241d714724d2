import { readFileSync } from 'node:fs';

export interface Question {
  /** The paper that is asked. */
  readonly name: string;
  readonly question: string;
  /** What the answer must hold one of; null where the paper doesn't say it. */
  readonly answers: readonly string[] | null;
}

/** Questions to papers: "=== paper", then a line for each, "question | what the answer holds || or that", "-" for none. */
export const readQuestions = (file: string): Question[] =>
  sectionsOf(file).flatMap(({ name, questions }) =>
    questions.map((line) => {
      const [question = '', answer = '-'] = line.split(' | ');
      return { name, question, answers: answer === '-' ? null : answer.split(' || ') };
    }),
  );

/** Papers that are written out below their questions, behind a line "---". */
export const readPapersOf = (file: string): { readonly name: string; readonly text: string }[] =>
  sectionsOf(file).map(({ name, text }) => ({ name, text }));

const sectionsOf = (file: string) =>
  readFileSync(`bench/finding/${file}`, 'utf8')
    .split(/^=== /m)
    .slice(1)
    .map((section) => {
      const [head = '', text = ''] = section.split('\n---\n');
      const [name = '', ...questions] = head.trim().split('\n');
      return { name, questions, text: text.trimEnd() };
    });
