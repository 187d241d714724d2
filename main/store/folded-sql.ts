/**
 * `fold_case` of a column, computed by the database itself wherever the text is plain ASCII: a call into
 * JavaScript for every row of a large vault is felt.
 */
export function foldedSql(column: string): string {
  return `(CASE WHEN ${column} GLOB '*[^ -~]*' THEN fold_case(${column}) ELSE LOWER(${column}) END)`;
}
