import { DUPLICATE_RULES_VERSION } from '@korvano/shared/duplicates/duplicate-verdict.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseJsonObject } from '../json-columns.ts';
import type { OrganizationContext } from './organization-context.ts';

/** What pairs are judged by of a document's own row, beside its text. */
export const COMPARED_COLUMNS: readonly string[] = [
  'original_name',
  'sha256',
  'doc_type',
  'provider_name',
  'issue_date',
  'expiry_date',
  'renewal_date',
  'statement_period_start',
  'statement_period_end',
  'amount',
  'currency',
  'text_source',
  'page_count',
];
/** What pairs are judged by of a row of `documents` under that name: never NULL. */
export const comparedOf = (alias: string) =>
  `json_array(${COMPARED_COLUMNS.map((name) => `${alias}.${name}`).join(', ')})`;
const COMPARED = `(SELECT ${comparedOf('documents')} FROM documents WHERE id = `;

/** Two documents in the order in which they were judged. */
export type JudgedPair = readonly [leftId: string, rightId: string];

/**
 * What was found out about pairs of documents, so that nobody has to read both of them again. It counts until one of the two
 * changes, or the rules by which pairs are judged.
 */
export interface KeptVerdicts {
  readVerdict(question: string, pair: JudgedPair): JsonRecord | null;
  /** For a verdict on the documents as they are stored now. */
  keepVerdict(question: string, pair: JudgedPair, verdict: object): void;
}

export function keptVerdicts({ db }: OrganizationContext): KeptVerdicts {
  return {
    readVerdict(question, pair) {
      const json = db.value<string>(
        `SELECT verdict_json FROM judged_pairs
         WHERE left_id = ? AND right_id = ? AND question = ? AND rules_version = ?
           AND left_row = ${COMPARED} left_id) AND right_row = ${COMPARED} right_id)`,
        ...pair,
        question,
        DUPLICATE_RULES_VERSION,
      );
      return json === undefined ? null : parseJsonObject(json);
    },

    keepVerdict: (question, pair, verdict) =>
      db.note(() =>
        db.transactionInPassing(() => {
          db.run(
            `INSERT OR REPLACE INTO judged_pairs
               (left_id, right_id, question, rules_version, left_row, right_row, verdict_json)
             SELECT l.id, r.id, ?, ?, ${COMPARED} l.id), ${COMPARED} r.id), ? FROM documents l, documents r
             WHERE l.id = ? AND r.id = ?`,
            question,
            DUPLICATE_RULES_VERSION,
            JSON.stringify(verdict),
            ...pair,
          );
        }),
      ),
  };
}

/** The condition by which rows of `judged_pairs` join two rows of `documents`: the same as for `readVerdict`. */
export const standingVerdictSql = (verdict: string, question: string, left: string, right: string) =>
  `${verdict}.left_id = ${left}.id AND ${verdict}.right_id = ${right}.id AND ${verdict}.question = ${question}
   AND ${verdict}.rules_version = ${DUPLICATE_RULES_VERSION}
   AND ${verdict}.left_row = ${comparedOf(left)} AND ${verdict}.right_row = ${comparedOf(right)}`;

/** For what changes a document's text, or what is kept beside its row. */
export function forgetVerdicts(db: DatabaseHandle, documentId: string): void {
  db.run('DELETE FROM judged_pairs WHERE left_id = @id OR right_id = @id', { id: documentId });
}
