import { DOC_TYPES, type DocType } from '../document-type/document-types.ts';
import { createJudge, type LearntTable } from '../last-days/learnt-signs.ts';
import { typeSigns } from './type-signs.ts';
import { TYPE_TABLE } from './type-table.ts';

/** Of the papers with less, nearly every second would get a wrong type. */
const LEAST_SHARE = 0.55;

/** Gives the type that a paper's words speak for, or null where they speak for none clearly. */
export type TypeJudge = (text: string) => DocType | null;

export function createTypeJudge(table: LearntTable): TypeJudge {
  const judge = createJudge(table, DOC_TYPES.length);
  return (text) => {
    const shares = judge(typeSigns(text));
    return DOC_TYPES.find((_type, at) => (shares[at] ?? 0) >= LEAST_SHARE) ?? null;
  };
}

export const judgeType: TypeJudge = createTypeJudge(TYPE_TABLE);
