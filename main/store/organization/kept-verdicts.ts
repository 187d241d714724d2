import { DUPLICATE_RULES_VERSION } from '@korvano/shared/duplicates/duplicate-verdict.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { parseJsonObject } from '../json-columns.ts';
import type { OrganizationContext } from './organization-context.ts';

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
  /** For what changes a document and leaves its own row as it is. */
  forgetVerdicts(documentId: string): void;
}

export function keptVerdicts({ db }: OrganizationContext): KeptVerdicts {
  return {
    readVerdict(question, pair) {
      const json = db.value<string>(
        `SELECT verdict_json FROM document_verdicts
         WHERE left_id = ? AND right_id = ? AND question = ? AND rules_version = ?
           AND left_updated_at = (SELECT updated_at FROM documents WHERE id = left_id)
           AND right_updated_at = (SELECT updated_at FROM documents WHERE id = right_id)`,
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
            `INSERT OR REPLACE INTO document_verdicts
             (left_id, right_id, question, rules_version, left_updated_at, right_updated_at, verdict_json)
           SELECT l.id, r.id, ?, ?, l.updated_at, r.updated_at, ? FROM documents l, documents r
           WHERE l.id = ? AND r.id = ?`,
            question,
            DUPLICATE_RULES_VERSION,
            JSON.stringify(verdict),
            ...pair,
          );
        }),
      ),

    forgetVerdicts: (documentId) =>
      void db.run('DELETE FROM document_verdicts WHERE left_id = @id OR right_id = @id', { id: documentId }),
  };
}
