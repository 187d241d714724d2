import { nameAtStart } from '../../../names/captured-name.ts';
import { isFullName, kindOfName, withoutBranch } from '../../../names/name-kind.ts';
import { columnsOf } from '../../../text/columns.ts';
import { wholeText } from '../../../text/word-patterns.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';
import { findOwnerCaptionRule, readOwnerCaptionRow } from './owner-captions.ts';
import type { OwnerCapture } from './owner-signal.ts';

const MAX_LINES = 180;
/** So many lines below its caption a name may stand: other columns need more lines for theirs. */
const REACH = 2;
const BILLED_REACH = 3;
const SCORE = 9;

/** Recognisers lose the gap between this caption and the next: "BILL TO INVOICE # 8817". */
const BILLED = /^\W*(?:(?:bill(?:ed)?|sold|invoiced?|charged?) ?to\b|to(?: to)?\W*$)/i;
const ROLE = '(?:recipient|employee|insured|patient|member|customer|taxpayer|student|borrower|tenant|guest)';
const CAPTION = wholeText(
  String.raw`(?:\S{1,2} )?(?:named insured|policy ?holder|account (?:holder|owner)|${ROLE}(?:['’]s)? name)\W*`,
);
/** It may also head a column of a table, or stand beside its value. */
const LONE_ROLE = wholeText(String.raw`${ROLE}\W*`);

/** Whom a row of captions asks for, with the name in the same column below: "Named insured | Vehicles". */
export function* readColumnCaptions(text: string): Iterable<OwnerCapture> {
  const rows = firstLinesOf(text, MAX_LINES).map(columnsOf);
  for (const [lineIndex, cells] of rows.entries()) {
    for (const [column, cell] of cells.entries()) {
      // Who bills stands above. On the first line the page's order is lost.
      const isBilled = lineIndex > 0 && BILLED.test(cell);
      if (!isBilled && !isCaption(cell, cells)) continue;
      const value = rows
        .slice(lineIndex + 1, lineIndex + 1 + (isBilled ? BILLED_REACH : REACH))
        .map((row) => nameIn(row[column] ?? row[0] ?? '', isBilled))
        .find((name) => name !== null);
      if (!value) continue;
      const rule = isBilled ? undefined : findOwnerCaptionRule(readOwnerCaptionRow(cell));
      const { label, role } = rule ?? { label: 'Billing Party', role: 'billing_party' };
      const source = 'owner_form_row';
      yield { value, label, role, score: SCORE, source, evidence: `${cell} ${value}`, lineIndex };
      break;
    }
  }
}

/** No form has more, and each is compared with all. */
const MOST_COLUMNS = 12;

/** A name beside the caption is its value, and none is to be looked for below. */
function isCaption(cell: string, cells: readonly string[]): boolean {
  if (cells.length < 2 || cells.length > MOST_COLUMNS) return false;
  if (cells.some((other) => isFullName(other) || other.includes(','))) return false;
  return CAPTION.test(cell) || (LONE_ROLE.test(cell) && !cells.some((other) => /\d/.test(other)));
}

/** Companies are billed too. */
function nameIn(cell: string, isBilled: boolean): string | null {
  const name = withoutBranch(cell);
  if (isBilled && kindOfName(name) === 'company') return name;
  return nameAtStart(cell);
}
