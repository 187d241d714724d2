import type { LearntTable } from '@korvano/shared/metadata/last-days/learnt-signs.ts';

export interface Examples {
  readonly letters: readonly object[];
  readonly datesOfLetters: readonly object[];
  readonly singleDates: readonly object[];
  readonly lines: readonly object[];
}
export type Tables = Readonly<Record<'DATE_TABLE' | 'LETTER_TABLE' | 'LENGTH_TABLE', LearntTable>>;

export declare function readExamples(): Examples;
export declare function createLearner(examples: Examples): (isUsed?: (example: object) => boolean) => Tables;
export declare function learnLines(examples: Pick<Examples, 'lines'>): LearntTable;
