import { isFullName, isNameBehindTitle } from '../../../names/name-kind.ts';
import { isAddressed, isTitle, TITLE, withoutTitle } from '../../../names/titles.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { endsAddress, isAddressLine } from '../text/address-lines.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';
import { isGreeting, toAddressee } from './greeted-person.ts';
import type { OwnerCapture } from './owner-signal.ts';

const MAX_LINES = 30;
const LINES_WITH_SLIP = 180;
const ADDRESS_LINES = 4;
const SCORE = 6;
/** Behind what the row holds besides, as the number of a contract, but no caption, as "Secretary:". */
const TITLED_AT_END = new RegExp(String.raw`(?<!:)\s${TITLE} (\S+(?: \S+){1,3})$`, 'iu');
/** A bill that captions its customer has the sender's address above. */
const CUSTOMER_CAPTION = /\b(?:bill(?:ed)?|sold|ship|invoice) to\b/i;

/** Whom a letter or a bill is sent to: the name that opens the address in its window. */
export function* readAddressees(text: string, isCard: boolean): Iterable<OwnerCapture> {
  const isBilled = CUSTOMER_CAPTION.test(text);
  const rows = firstLinesOf(text, MAX_LINES).map((line) => line.split(/\s{2,}/).map(cleanText));
  const greeting = rows.findIndex(([cell = '']) => isGreeting(cell));
  for (const [lineIndex, [cell = '']] of rows.slice(0, greeting < 0 ? undefined : greeting).entries()) {
    // The first line is the sender's, and what stands below a single word may be the rest of a name.
    const above = rows[lineIndex - 1]?.[0] ?? '';
    const isTitled = isAddressed(cell) || isTitle(above);
    if (lineIndex === 0 || (!isTitled && /^\p{L}{4,}$/u.test(rows[lineIndex - 1]?.join(' ') ?? ''))) continue;
    // Of "Ms Anita Rao & Mr Vikram Rao" the first stands for both.
    const name = withoutTitle(cell.split(/ (?:&|and) (?=\S+ \S+ \S)/, 1)[0] ?? '');
    // Of two people at one address the first one stands for both.
    const isName = isFullName(name) || (isTitled && name.includes(' ') && isNameBehindTitle(name));
    if (!isName || isFullName(above)) continue;
    const isJoint = isFullName(rows[lineIndex + 1]?.[0] ?? '');
    const below = rows.slice(lineIndex + 1, lineIndex + (isJoint ? 4 : 3)).map(([next = '']) => next);
    // A card prints parts of a name above the address.
    if (!isTitled && (isCard || !below.some(isAddressLine))) continue;
    const address = rows.slice(lineIndex + 1, lineIndex + 1 + ADDRESS_LINES).map(([next = '']) => next);
    const isProven = isTitled || (!isBilled && (isPrintedAgain(name, text) || address.some(endsAddress)));
    const evidence = [cell, ...below.slice(0, 1)].join(', ');
    yield { ...toAddressee(inFull(name, text), SCORE, evidence, lineIndex), isDoubtful: !isProven };
  }
}

/**
 * The same where the address doesn't open the page's rows: in the right column, behind a title, or on the slip that goes
 * back with the payment. Only an address that ends in a town with its code tells it from everything else there.
 */
export function* readAddresseesBeside(text: string): Iterable<OwnerCapture> {
  if (CUSTOMER_CAPTION.test(text)) return;
  const rows = firstLinesOf(text, LINES_WITH_SLIP).map((line) => line.split(/\s{2,}/).map(cleanText));
  for (const [lineIndex, row] of rows.entries()) {
    const isSlip = lineIndex >= MAX_LINES;
    const lastCell = row.at(-1) ?? '';
    const titled = isSlip ? undefined : TITLED_AT_END.exec(row.join(' '))?.[1];
    const name = titled ?? (row.length > 1 !== isSlip ? withoutTitle(lastCell) : '');
    if (!isFullName(name) || (isSlip && !isPrintedAgain(name, text))) continue;
    const below = rows.slice(lineIndex + 1, lineIndex + 1 + ADDRESS_LINES);
    const address = below
      .filter((cells) => titled !== undefined || isSlip || cells.length > 1)
      .map((cells) => cells.at(-1) ?? '');
    if (!address.some(isAddressLine) || !address.some(endsAddress)) continue;
    yield toAddressee(name, SCORE, `${name}, ${address[0]}`, lineIndex);
  }
}

/** "N Dube" as "Nomvula Dube", where the paper prints that too. */
function inFull(name: string, text: string): string {
  const [, initial, surname] = /^(\p{Lu})\.? (\p{L}[\p{L}'’-]+)$/u.exec(name) ?? [];
  if (!initial || !surname) return name;
  const full = new RegExp(String.raw`(?<!\p{L})${initial}\p{L}+ ${surname}(?!\p{L})`, 'iu').exec(text)?.[0];
  return full && isFullName(full) ? full : name;
}

/** Papers name whom they are for more than once. */
function isPrintedAgain(name: string, text: string): boolean {
  return text.toLowerCase().split(name.toLowerCase()).length > 2;
}
