const HEAD_CHARACTERS = 3000;
const STATEMENT =
  /(?<!\bnot an? )(?:\b(?:bank|savings|checking|current|account) statement\b|\bstatement of account\b)|\b(?:beginning|opening|closing) balance\b/i;

/** A name, what was paid, and what is left. */
const BOOKED_ROW = /\p{L}.*\s[-+]?\p{Sc}?\d[\d.,]*\s+[-+]?\p{Sc}?\d[\d.,]*$/u;
const LONGEST_ROW = 200;

export function isStatementOfAccount(text: string): boolean {
  return STATEMENT.test(text.slice(0, HEAD_CHARACTERS));
}

/** The text without the payments that a statement of account lists: whose bills and policies they were is not its subject. */
export function withoutBookedRows(text: string): string {
  if (!isStatementOfAccount(text)) return text;
  return text
    .split('\n')
    .filter((line) => line.length > LONGEST_ROW || !BOOKED_ROW.test(line.trimEnd()))
    .join('\n');
}
