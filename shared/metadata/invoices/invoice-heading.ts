/** Its names, as part of a pattern. */
export const INVOICE = '(?:invoice|inv|(?:handels)?rechnungs?|facture|faktura|fattura|factura|factuur)';

/** A line that heads an invoice, or tells its number or day. */
export const INVOICE_HEADING = new RegExp(
  String.raw`(?:^|\s{2,})\W*(?:(?:tax|commercial|sales|service|proforma) )?${INVOICE}(?:\W*$|\s{2,}|.{0,3}(?:n[or°º]|num|datum|date|#)|\s\S*\d\S*$)|^\S+(?: \S+){0,3} invoice\W*$`,
  'i',
);
