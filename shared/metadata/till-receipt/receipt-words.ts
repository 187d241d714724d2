import { wholeWords } from '../../text/word-patterns.ts';

/** What only tills print, each sign for another thing. */
export const TILL_SIGNS: readonly RegExp[] = [
  wholeWords(
    'cashier|served by|server|counter|till|terminal|pos (?:no|id)|salesperson|pump|parking',
    'kasse|kassierer(?:in)?|bon-?nr|caisse',
  ),
  /^[^\w\n]*(?:(?:cash )?c[hn]an[gq]e|r[uü]ckgeld|zur[uü]ck|rendu)\b|\bc[hn]an[gq]e\b.{0,30}\d[.,] ?\d{2}/im,
  /^.{0,4}\b(?:cash|visa|master ?card|amex|debit|credit card|tender(?:ed)?|paid|payment|bar|girocard|ec-?(?:karte|cash)|cb|esp[eè]ces)\b.{0,30}\d[.,] ?\d{2}|^[^\w\n]*tendered\b/im,
  wholeWords('rounding|round adj'),
  /^[^\w\n]*(?:tip|gratuity|trinkgeld)\b.{0,30}(?:\d[.,] ?\d{2}|__)/im,
  wholeWords('(?:auth|approval) code|aid'),
  wholeWords(
    'come again|goods sold|(?:non-?|not )(?:returnable|refundable)|have a nice day|thank you for shopping',
    'dank für ihren (?:einkauf|besuch)|merci de votre visite',
  ),
  wholeWords('(?:gst|sst|vat|tax) (?:summary|analysis)'),
  /(?:\d{1,4}[/.-]\d{1,2}[/.-]\d{2,4}|\b[a-z]{3,9}\.? \d{1,2}, \d{4})\W{1,3}(?:\(\w{3}\) )?\d{1,2}[:.]\d{2}/i,
];

/** What they print as other papers about money do. */
export const SALE_SIGNS: readonly RegExp[] = [
  /^[^\w\n]*(?:(?:simplified )?tax inv|(?:cash |official |sales )?receipt|cash sales?|guest check)/im,
  wholeWords('sub ?total|total|net amt|amount due|summe|gesamtbetrag'),
  wholeWords('thank you|vielen dank|merci'),
  wholeWords(String.raw`(?:qty|quantity)\b.{0,40}\b(?:price|amount|total|amt)`),
];

/** What a receipt never shows: somebody who is written to, or who will pay later. */
export const NO_RECEIPT = wholeWords(
  String.raw`(?:bill|invoice|ship|sold) to(?!\W*cash)|dear|sincerely|due date|payment due|pay by|payment terms`,
  '(?:pay|paid|settled) (?:before|within)|(?:charge|infringement|violation) notice',
  'policy|patient|agreement|statement|account number|meter|service address',
  // A hotel's bill names who slept there.
  'guest name|room charges?|accommodation|folio no',
  'sehr geehrte|zahlbar bis|kundennummer|kontoauszug|vertrag|patientin',
);

/** What bills that are sent print, and some tills. */
export const OF_BILLS = wholeWords('bill date|rechnung|facture');

/** A line of the head that numbers or reaches the seller: a registration, a telephone, a page on the web. */
export const SELLER_DETAIL = new RegExp(
  [
    String.raw`\b(?:gst|sst|vat|tax|abn|roc|brn|uen|tin|co|company|business)\b[ .]{0,2}(?:id|no|number|reg\w*)\b`,
    String.raw`\b(?:reg(?:istration)?|licen[cs]e)\.? ?(?:no|number)\b|\b(?:ust-?id|steuer-?n|siret)`,
    String.raw`^\W*(?:te?l|phone|telephone|fax|mobile|whatsapp|hotline|e-?mail|web ?site|site|outlet|branch|store|opening hours)\b(?!.*,)`,
    String.raw`@|\bwww\b|https?:|\.com\b`,
    // Nothing but a number, perhaps with the letters of a register.
    String.raw`^\W*[A-Z]{0,4} ?\d[\d ()/+-]{5,}(?:[ -]?[A-Z])?\W*$`,
    String.raw`^\W*[A-Z]{0,3}\d{5,}[ -]{0,2}[A-Z]{0,2}\W*$`,
  ].join('|'),
  'i',
);

/** What the head says besides the seller. */
export const HEADING = new RegExp(
  String.raw`^\W*(?:${[
    '(?:simplified )?tax invoice|invoice|(?:cash |official |sales )?receipt|cash sales?|guest check|welcome|thank you|tq for',
    'rechnung|facture',
    'duplicate|copy|original',
  ].join('|')})\b|^(?:\S+ ){1,3}(?:receipt|invoice|bill|ticket)\W*$`,
  'i',
);

/** Where the sale itself begins. */
export const SALE_BEGINS = new RegExp(
  [
    String.raw`^\W*(?:date|time|cashier|table|counter|order|bill|invoice|receipt|inv|doc|slip|station|pos|terminal|served|staff|salesperson|trn|ticket|qty|item|description|desc|code|model|product)\b.{0,12}[:#.\d]`,
    String.raw`\b(?:qty|quantity)\b.*\b(?:price|amount|total|amt|description)\b|\b(?:description|item)\b.*\b(?:price|amount|total|amt)\b`,
    String.raw`\d{1,2}[/.-]\d{1,2}[/.-]\d{2,4}`,
    String.raw`\b\d{1,3}[.,]\d{2}\b(?:\s?[A-Z]{1,3})?$`,
  ].join('|'),
  'i',
);

/** The words of a street, a building or a quarter, in the countries whose receipts are read. */
export const STREET = wholeWords(
  'street|st|road|rd|avenue|ave|boulevard|blvd|lane|ln|drive|dr|square|plaza|highway|hwy|way|place|court|quay',
  'route|rte|parkway|pkwy|turnpike|pike|terrace|circle|trail',
  'lot|unit|level|floor|block|blk|suite|building|tower|mall|shopping centre|shopping center|complex|park',
  String.raw`\w*(?:str|stra(?:ß|ss)e|weg|platz|gasse|allee)|rue|quai|chemin`,
  'jalan|jln|jin|lorong|lrg|lebuh|persiaran|taman|tmn|bandar|kampung|kg|wisma|menara|plaza|pusat|seksyen|section|batu',
);

/** A quarter or a building, which stands where the seller's name might. */
export const PLACE_NAME = /^(?:taman|tmn|bandar|jalan|jln|kampung|kg|pusat|wisma|menara|lorong|persiaran)\b/i;

/** How the first line of an address begins. */
export const ADDRESS_BEGINS = new RegExp(
  String.raw`^\W*(?:no\b[.:, ]*\d|\d+[A-Z]?\b[\d&, /-]*\p{L}|[A-Z](?:-?[A-Z])?[-.]?\d|(?:lot|unit|level|ground floor|first floor|(?:\d+(?:st|nd|rd|th)) floor|block|blk|suite|jalan|jln|lorong|lebuh|persiaran)\b|[\p{L}-]+(?:str\.|stra(?:ß|ss)e|weg|platz|gasse|allee) \d)`,
  'iu',
);

export const POSTAL_CODE =
  /\b\d{5}\b|\b[A-Z]\d[A-Z] ?\d[A-Z]\d\b|\b(?:NSW|VIC|QLD|TAS|ACT|WA|SA|NT) \d{4}\b|\b[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}\b/;

/** What is paid for the whole sale. */
export const TOTAL = new RegExp(
  String.raw`\b(?:t[o0]ta ?[l1i|]|net ?(?:amt|amount)|nett?|amount (?:due|payable|to be paid)|due|amt payable|ttl|summe|gesamtbetrag)(?![a-z\d])`,
  'i',
);
/** A total that holds the tax, and is no sum of taxes. */
export const INCLUSIVE = /\btotal\b.*\b(?:incl\w*|inc|with|after)\b/i;
export const SUBTOTAL = /\bsub[- ]?total\b/i;
/** What makes of the sum of the goods the one that is paid. */
export const ADJUSTMENT = /\b(?:round\w*|rnd)\b/i;
/** Both in one line. */
export const TOTAL_PAID = /\btotal (?:amount )?paid\b/i;
/** Sums that are not what is paid. */
export const PARTIAL = wholeWords(
  String.raw`qty|quantity|items?|saving|savings|points|discount|disc|excl\w*|tax|gst|vat|mwst|tva|netto|service|summary`,
);
export const PAYMENT = new RegExp(
  String.raw`\b(?:cash|visa|master ?card|amex|debit|credit card|card|tender(?:ed)?|paid|pay(?:ment)?|received|accepted|girocard|ec-?(?:karte|cash)|kreditkarte|gegeben|cb|esp[eè]ces)\b|^\W*bar\W+(?:eur\W+)?\d`,
  'i',
);
export const CARD = /\b(?:visa|master ?card|amex|debit|girocard|carte bancaire)\b/i;
export const CHANGE = /\b(?:c[hn]an[gq]e|r[uü]ckgeld|zur[uü]ck|rendu)\b/i;
