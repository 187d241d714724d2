import { nameAtStart } from '../../../names/captured-name.ts';
import { columnsOf } from '../../../text/columns.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';
import type { OwnerCapture } from './owner-signal.ts';

const MAX_LINES = 60;
const REACH = 3;
const SCORE = 9;
const CAPTION = /^\W*(?:(?:bill(?:ed)?|sold|invoiced?|charged?) ?to\b|to(?: to)?\W*$)/i;

/**
 * Whom an invoice bills, below "Bill to". Other captions stand beside it, and their values beside the name, in columns
 * that a recogniser may have lost.
 */
export function* readBilledCustomer(text: string): Iterable<OwnerCapture> {
  const rows = firstLinesOf(text, MAX_LINES).map(columnsOf);
  for (const [lineIndex, cells] of rows.entries()) {
    const column = cells.findIndex((cell) => CAPTION.test(cell));
    if (column < 0) continue;
    const value = rows
      .slice(lineIndex + 1, lineIndex + 1 + REACH)
      .map((row) => nameAtStart(row[column] ?? row[0] ?? ''))
      .find((name) => name !== null);
    if (!value) continue;
    const evidence = `${cells[column]} ${value}`;
    const source = 'owner_form_row';
    yield { value, label: 'Billing Party', role: 'billing_party', score: SCORE, source, evidence, lineIndex };
  }
}
