import { LEGAL_FORM } from '../../names/name-kind.ts';
import { cleanText, trimCharacters } from '../../text/text-forms.ts';
import { US_STATE_CODE } from '../entity-extraction/location-words.ts';
import type { FormValue } from '../form-values.ts';
import {
  ADDRESS_BEGINS,
  HEADING,
  PLACE_NAME,
  POSTAL_CODE,
  SALE_BEGINS,
  SELLER_DETAIL,
  STREET,
} from './receipt-words.ts';

export interface ReceiptHead {
  readonly seller: FormValue | null;
  /** The shop's address. */
  readonly place: FormValue | null;
}

const HEAD_LINES = 18;
const ADDRESS_LINES = 6;
const LONGEST_LINE = 200;
const SHORTEST_NAME = 4;
const LONGEST_NAME = 60;
const SHORTEST_ADDRESS = 15;
/** Two stains, or words that mix small letters and capitals. */
const UNREADABLE = /[{}|\\=~<>«»_“”!?;%^[\]].*[{}|\\=~<>«»_“”!?;%^[\]]|(?:\b\p{Ll}+\p{Lu}+\p{L}*\b.*){2}/u;
/** American, Canadian, Australian and British addresses end with their postal code. */
const END_OF_ADDRESS = new RegExp(
  String.raw`(?:${US_STATE_CODE.source},? \d{5}(?:-\d{4})?|\b(?:NSW|VIC|QLD|TAS|ACT|WA|SA|NT) \d{4}|\b[A-Z]\d[A-Z] ?\d[A-Z]\d|\b[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2})\W*$`,
);
/** "Server: Dana", but not "No: 28". */
const CAPTIONED = /^\W*\p{L}{3,}[\p{L} .]*:/u;

/** "SUNFISH (484297-M)": what a seller is registered as, with the words around it. */
const REGISTRATION =
  /\s*[([{<$][^)\]}>]*(?:\d{4,}|\b(?:co|reg|no)\b)[^)\]}>]*[)\]}>]?.*$|\s+[A-Z]{0,3}\d{5,}[ -]?[A-Z]?\b.*$/i;
/** A number of a register that stands right behind the name it belongs to. */
const REGISTERED = /\p{L}.*[([{]\d{5,}[ -]?[A-Z]\b/iu;
const LEADING_NUMBER = /^\W*#?\d{5,}\s+/;
/** "SDN BHD", "(SEMENYIH) SDN BHD" */
const REST_OF_NAME = new RegExp(String.raw`^\W*(?:\([^)\d]*\) ?)?(?:${LEGAL_FORM.source})\W*$`, 'i');
const LEGAL_FORM_ALONE = new RegExp(String.raw`^(?:\S+ )?(?:${LEGAL_FORM.source})`, 'i');
/** Marks that no name holds: the recogniser saw a logo or a stain. */
const STAINS = /(\p{L})\1\1|(?<=\s)\.|\bno\.?$|[@{}|\\$*=~<>«»_"“”!?;%^[\]]/iu;
/** What may stand below the town. */
const REGION = /^(?!.*\b(?:tax|gst|sst|cash|invoice|receipt|tel|fax)\b)[\p{L} .,'()-]{2,40}$/iu;
/** It would hide the beginning of "_ Tel: 012-321 6447". */
const STAIN_IN_FRONT = /^[_|~]+ */;
/** So much of it stands in words of more than two letters, unless the recogniser guessed at them. */
const LEAST_IN_LONG_WORDS = 0.7;
const READABLE_WORD = /\b(?=\p{L}*[aeiouyäöüéè])(?=\p{L}*[^aeiouy\W\d_])\p{Lu}\p{L}{2,}/iu;

/** What may stand between the name and the street: brackets around a number or a branch, and the number of the house. */
const BESIDE_NAME = /^\W*[([{].*[)\]}]\W*$|^\W*no\b[.:, ]*\d[\d\s&,/-]*$/i;

/** Who sells, and where, as the lines above the sale say it. */
export function readReceiptHead(lines: readonly string[]): ReceiptHead {
  const head = headOf(lines);
  const address = head.findIndex(beginsAddress);
  return { seller: readSeller(head, address), place: readPlace(head, address) };
}

/** The lines above the sale. What stands below "Tax Invoice" may be the buyer, unless the seller is still to come. */
function headOf(lines: readonly string[]): string[] {
  const head = lines
    .slice(0, HEAD_LINES)
    .map((line) => cleanText(line.slice(0, LONGEST_LINE)).replace(STAIN_IN_FRONT, ''));
  const isComplete = (end: number) => head.slice(0, end).some(beginsAddress);
  const end = head.findIndex(
    (line, index) => index > 2 && (isSale(line) || (HEADING.test(line) && isComplete(index))),
  );
  return end < 0 ? head : head.slice(0, end);
}

/** The registered company, or else what stands right above the first address or registration. */
function readSeller(head: readonly string[], address: number): FormValue | null {
  const isName = (line: string | undefined): line is string =>
    line !== undefined &&
    !HEADING.test(line) &&
    !isSale(line) &&
    !beginsAddress(line) &&
    nameIn(line) !== null;
  const company = head.findIndex(
    (line, index) =>
      (isName(line) && (LEGAL_FORM.test(line) || REGISTERED.test(line))) ||
      (REST_OF_NAME.test(line) && isName(head[index - 1])),
  );
  // A shop above its address, and a company below: a person tells which of them matters.
  if (address > 0 && company > address && isName(head[address - 1])) return null;
  if (company >= 0) {
    const line = head[company] ?? '';
    const above = head[company - 1];
    const isRest = REST_OF_NAME.test(line) || LEGAL_FORM_ALONE.test(nameIn(line) ?? '');
    return toName(isRest && isName(above) && !SELLER_DETAIL.test(above) ? [above, line] : [line]);
  }
  const detail = head.findIndex((line, index) => index > 0 && SELLER_DETAIL.test(line));
  const ends = [address, detail].filter((index) => index > 0);
  // A small shop prints no more than its name above "Receipt".
  const end = ends.length > 0 ? Math.min(...ends) : head.findIndex((line) => HEADING.test(line));
  const above = head.slice(0, Math.max(0, end)).findLast((line) => !BESIDE_NAME.test(line));
  return isName(above) && !SELLER_DETAIL.test(above) ? toName([above]) : null;
}

function toName(lines: readonly string[]): FormValue | null {
  const value = nameIn(lines.join(' '));
  // The name in front of "SDN BHD" could not be read.
  const isNamed = value !== null && /\p{L}{2}/u.test(value.replace(LEGAL_FORM, ''));
  return isNamed ? { value, evidence: lines[0] ?? '' } : null;
}

/** The name that a line holds, or null where it is no name or could not be read. */
function nameIn(line: string): string | null {
  const name = trimCharacters(
    line
      .replace(LEADING_NUMBER, '')
      .replace(REGISTRATION, '')
      .replace(/\$(?=[A-Z])/g, 'S'),
    ' .,:;-–—\'’"|_*#',
  );
  const words = name.split(' ');
  const letters = name.replace(/\P{L}/gu, '').length;
  const isReadable =
    name.length >= SHORTEST_NAME &&
    name.length <= LONGEST_NAME &&
    letters >= name.replace(/\s/g, '').length * 0.7 &&
    !STAINS.test(name) &&
    words.filter((word) => word.length > 2).join('').length >= words.join('').length * LEAST_IN_LONG_WORDS &&
    (!PLACE_NAME.test(name) || LEGAL_FORM.test(name)) &&
    // A single word may be the rest of a name, or a part of the address.
    words.length > 1 &&
    READABLE_WORD.test(name) &&
    /^(?:\p{Ll}?\p{Lu}|\d)/u.test(name);
  return isReadable ? name : null;
}

function readPlace(head: readonly string[], address: number): FormValue | null {
  if (address < 0) return null;
  const lines: string[] = [];
  for (const line of head.slice(address, address + ADDRESS_LINES)) {
    if (SELLER_DETAIL.test(line) || HEADING.test(line) || CAPTIONED.test(line)) break;
    if (lines.length > 0 && LEGAL_FORM.test(line)) break;
    if (lines.some(holdsTown) && !REGION.test(line)) break;
    lines.push(trimCharacters(line, ' .,;:|_-*'));
    if (END_OF_ADDRESS.test(line)) break;
  }
  const value = lines.join(', ');
  const isAddress =
    value.length >= SHORTEST_ADDRESS &&
    !UNREADABLE.test(value) &&
    STREET.test(value) &&
    (POSTAL_CODE.test(value) || lines.length >= 2);
  return isAddress ? { value, evidence: head[address] ?? '' } : null;
}

/** "43000 KAJANG", but not "LOT 26151 BANDAR SUNGAI LONG". */
function holdsTown(line: string): boolean {
  const [before = '', behind] = line.split(/\b\d{5}\b/);
  return (
    behind !== undefined &&
    /\p{L}{2}/u.test(behind) &&
    !STREET.test(behind) &&
    !/\b(?:lot|no)\W*$/i.test(before)
  );
}

function beginsAddress(line: string): boolean {
  if ([SELLER_DETAIL, HEADING, LEGAL_FORM, CAPTIONED].some((other) => other.test(line))) return false;
  const isStreet = STREET.test(line) || POSTAL_CODE.test(line);
  return isStreet && (ADDRESS_BEGINS.test(line) || (/\d/.test(line) && line.includes(',')));
}

function isSale(line: string): boolean {
  return SALE_BEGINS.test(line) && !SELLER_DETAIL.test(line);
}
