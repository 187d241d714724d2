import { LEGAL_FORM } from '../../names/name-kind.ts';
import { trimCharacters } from '../../text/text-forms.ts';
import type { FormValue } from '../form-values.ts';

export interface InvoiceSeller {
  readonly name: FormValue | null;
  readonly place: FormValue | null;
}

/** Who is asked to pay. What stands above is the seller's. */
const BUYER =
  /\b(?:(?:bill|ship|sold|invoice)(?:ed)? to|customer name|k[äa]ufer|nabywca|client|acheteur|attn)\b|^\W*(?:to|herrn?|frau|firma)\W*$/i;
const SELLER =
  /^\W*(?:verk[äa]ufer|lieferant|sprzedawca|seller|sold by|vendor|supplier|vendeur|fournisseur)\s*:\s*(.*)$/i;
/** The line above the buyer's address in the window of an envelope: "Muster GmbH • Hauptstr. 2 • 60435 Frankfurt" */
const SENDER =
  /^(\S.{2,60}?)\s*[•·|]\s*(\S.{2,40}?\d+(?: ?[a-z])?)\s*[•·|,]\s*((?:[A-Z]{1,2}-)?\d{4,5} \p{L}[\p{L} ./-]+)$/iu;
/** Captions of the next column. */
const NEXT_COLUMN =
  /\s{2,}.*$|\s+(?:(?:invoice|due|customer|order|ship) ?)?(?:date|#|id|number|no\.?)\b.*$/iu;
const TOWN =
  /\b[A-Z]{2},? \d{5}(?:-\d{4})?$|\b[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$|(?:^|, )(?:[A-Z]{1,2}-)?\d{5} \p{Lu}[\p{L} -]+$/u;
const STREET =
  /^(?:(?:apt|suite|unit|p\.? ?o\.? box|post office box)\b.*\d|\d+[A-Z]?\s+\S|\p{L}[\p{L} .-]{2,40} \d+ ?[a-z]?(?:,|$))/iu;
/** "88 Mill Road, Austin, TX 78701" */
const ONE_LINE = /^(?:\d+[A-Z]? [^,]+|\p{L}[\p{L} .-]{2,40} \d+ ?[a-z]?),/iu;
const NAME = /^(?=.*\p{Lu}\p{L}{2})[\p{Lu}\d][\p{L}\d&.,'’ -]{3,60}$/u;
const NO_NAME = /\b(?:invoice|headquarters|office|phone|tel|page|original|copy|number)\b/i;
const HEADED_BY_NAME = /^(\p{Lu}[\p{L}\d]*(?: \p{Lu}[\p{L}\d]*){1,3}) (?:Invoice|INVOICE)$/u;
const HEAD_LINES = 12;

/** Who sells, by its caption, by the sender's line, or as the first address above the buyer's. */
export function readInvoiceSeller(lines: readonly string[]): InvoiceSeller {
  return readCaptioned(lines) ?? readSender(lines) ?? readHeading(lines) ?? readHead(lines);
}

function readCaptioned(lines: readonly string[]): InvoiceSeller | null {
  const index = lines.findIndex((line) => SELLER.test(line));
  const line = lines[index];
  if (line === undefined) return null;
  const beside = SELLER.exec(line)?.[1]?.trim();
  const name = toName(beside || lines[index + 1]);
  return name && { name, place: null };
}

function readSender(lines: readonly string[]): InvoiceSeller | null {
  for (const line of lines.slice(0, HEAD_LINES)) {
    const [, name = '', street = '', town = ''] = SENDER.exec(line) ?? [];
    if (name)
      return {
        name: { value: name, evidence: line },
        place: { value: `${street}, ${town}`, evidence: line },
      };
  }
  return null;
}

/** "Larkfield Web Services Invoice", where the paper speaks of them again. */
function readHeading(lines: readonly string[]): InvoiceSeller | null {
  const evidence = lines.slice(0, HEAD_LINES).find((line) => HEADED_BY_NAME.test(line));
  const value = HEADED_BY_NAME.exec(evidence ?? '')?.[1];
  const isNamed = value !== undefined && lines.some((line) => line !== evidence && line.includes(value));
  return isNamed && evidence !== undefined ? { name: { value, evidence }, place: null } : null;
}

function readHead(lines: readonly string[]): InvoiceSeller {
  const buyer = lines.findIndex((line) => BUYER.test(line));
  const head = lines.slice(0, Math.min(buyer, HEAD_LINES)).map((line) => line.replace(NEXT_COLUMN, ''));
  const town = buyer < 0 ? -1 : head.findIndex((line) => TOWN.test(line));
  const isOneLine = ONE_LINE.test(head[town] ?? '');
  const first = isOneLine ? town : town - 1;
  const street = head[first];
  if (street === undefined || !STREET.test(street)) return { name: null, place: null };
  // Somebody who is named again as the buyer stood in the window of the envelope.
  const buyers = lines.slice(buyer).join('\n');
  const above = head.slice(0, first).filter((line) => /\p{L}/u.test(line) && !NO_NAME.test(line));
  const rest = above.at(-1) ?? '';
  const isRest = rest.replace(LEGAL_FORM, '').trim() === '';
  const name = toName(isRest ? above.slice(-2).join(' ') : rest);
  if (!name || buyers.includes(name.value)) return { name: null, place: null };
  return {
    name,
    place: {
      value: head
        .slice(first, town + 1)
        .map((line) => trimCharacters(line, ' ,'))
        .join(', '),
      evidence: street,
    },
  };
}

function toName(line: string | undefined): FormValue | null {
  const value = trimCharacters(line?.replace(NEXT_COLUMN, '') ?? '', ' ,;:|');
  return NAME.test(value) && !NO_NAME.test(value) ? { value, evidence: value } : null;
}
