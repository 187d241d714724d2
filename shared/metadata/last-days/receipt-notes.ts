import { maskDays } from '../financial-metadata/plain-captions.ts';

const CAME = [
  String.raw`received|rec['’]?d|paid|settled|erhalten|eingegangen|beglichen|bezahlt|reçue?|payée?|réglée?`,
  'recibid[oa]|pagad[oa]|ricevut[oa]|pagat[oa]|ontvangen|betaald',
].join('|');
/** Whether something is said of money that came, or didn't. */
export const TELLS_OF_PAYMENT = new RegExp(String.raw`(?<!\p{L})(?:${CAME}|your payment)(?!\p{L})`, 'iu');

/** Any other word may say "once", "not yet", "late" or "of your last bill". */
const WORDS_OF_RECEIPT = [
  CAME,
  'your|our|the|in|full|of|we|have|has|been|was|is|on|by|with|many|thanks?|you|already|online|card|cash|cheque|bank|transfer',
  'payment|amount|sum|total|balance|invoice|bill|eur|euros?|gbp|usd|chf',
  'ihre?|die|der|über|von|ist|wurden?|haben|wir|am|per|mit|bar|karte|überweisung|dankend|vielen|dank|bereits|vollständig',
  'betrag|zahlung|rechnung|rechnungsbetrag|gesamtbetrag',
  'votre|le|la|du|de|a|été|est|nous|avons|bien|merci|par|carte|bancaire|virement|chèque|déjà|paiement|règlement|montant|facture',
  'su|el|ha|sido|hemos|con|por|tarjeta|transferencia|gracias|ya|pago|importe|factura',
  'il|è|stato|abbiamo|carta|bonifico|grazie|pagamento|importo|fattura|uw|wij|hebben|op|met|betaling|bedrag|factuur',
].join('|');
const OTHER_WORD = new RegExp(
  String.raw`(?<!\p{L}|\p{L}['’])(?!(?:${WORDS_OF_RECEIPT})(?!\p{L}))\p{L}`,
  'iu',
);
/** "Amount paid: £0.00", and the lines of a slip for whoever pays or receives: "Amount paid £", "Paid on: ____", "Received by" */
const SAYS_NOTHING =
  /(?<![\d.,])0(?:[.,]0+)?(?![\d.,])|__|\.{3}|…|(?:\b(?:by|on|am|le|el|amount paid)|:|(?<!\d ?)\p{Sc})\s*$/iu;

/** Whether a line says that money came, and nothing else: "Payment received 20/12/26, thank you". */
export function isReceipt(line: string): boolean {
  const note = maskDays(line);
  return TELLS_OF_PAYMENT.test(note) && !OTHER_WORD.test(note) && !SAYS_NOTHING.test(note);
}
