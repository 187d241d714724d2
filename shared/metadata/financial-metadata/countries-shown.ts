import { AMERICAN_ADDRESS } from '../location-patterns.ts';
import { DOLLARS, markedDollarsIn } from './currency-signs.ts';
import { currencyOfNumber, currencyOfRegion } from './currency-table.ts';
import { ANY_CODE } from './printed-signs.ts';

/** What hardly any paper from elsewhere prints: taxes, offices, numbers of people and firms, legal forms and postal codes. */
const OWN_SIGNS: Readonly<Record<string, string>> = {
  USD: String.raw`${AMERICAN_ADDRESS.source}|\b(?:IRS|SSN|FDIC|DMV|W-2|Medicaid|Social Security|ZIP|401\(k\))(?!\w)`,
  AUD: String.raw`\b(?:NSW|VIC|QLD|TAS|ACT|WA|SA|NT),? \d{4}\b|\b(?:ABN|ACN|Centrelink|BSB(?=\D{1,10}(?!000)\d{3}))\b|(?<!\()\bPty\.? Ltd\b`,
  // A Māori greeting, and the form of its accounts, are as good as the country's name.
  NZD: String.raw`\b(?:NZBN|Aotearoa|Kia ora|Ngā mihi)\b|\b\d{2}-\d{4}-\d{7}-\d{2,3}\b`,
  // The postal code behind the province may be misread, Swedish firms end in "AB" too, and only French-speaking Canada writes "45,90 $".
  CAD: String.raw`\b[A-Z]\d[A-Z] \d[A-Z]\d\b|\b(?:AB|BC|MB|NB|NS|ON|QC|SK) (?=\w*\d)(?=\w*[A-Z])\w{3} (?=\w*\d)\w{3}\b|\p{Ll}(?:,? (?:BC|MB|NS|QC|SK)|, AB)\b(?! ?\d{5})|\d,\d{2} ?\$|\b(?:HST|TVQ|QST|RRSP)\b`,
  SGD: String.raw`\b(?:NRIC|HDB|UEN|CHAS|Pte\.? Ltd)\b`,
  // Characters that only the People's Republic has shortened so.
  CNY: '[费额应业发]',
  HKD: String.raw`香港|商業登記|\bHKID\b`,
  MXN: String.raw`\bS\.? ?A\.? de C\.? ?V\b|\bM\. ?N\.|\b(?:CURP|CLABE)\b`,
  ARS: String.raw`\bD\.N\.I\.|\b(?:CUIT|CUIL|AFIP)\b`,
  CLP: String.raw`\b(?:RUT|Rut)\b`,
  COP: String.raw`\bNIT\b`,
  BRL: String.raw`\b(?:CNPJ|CEP)\b`,
  GBP: String.raw`\b[A-Z]{1,2}\d[A-Z\d]? \d[A-Z]{2}\b|\b(?:HMRC|DVLA|NHS|National Insurance|Council Tax)\b`,
  INR: String.raw`\b(?:GSTIN|CGST|SGST|IFSC|Aadhaar|AADHAAR|UPI)\b|(?<!\()\bPvt\.? Ltd\b|, ?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? ?[-–]? ?[1-9]\d{5}(?!\d)`,
  PKR: String.raw`\bCNIC\b`,
  MYR: String.raw`\b(?:S(?:dn|DN)\.? B(?:hd|HD)|NRIC|MyKad)\b`,
  KES: String.raw`\b(?:KRA|NHIF)\b`,
  KWD: String.raw`\bKD\b`,
  CHF: String.raw`\bCH-\d{4}\b|\bCHE-\d{3}|\b(?:AHV|MWST)\b|\d['’]\d{3}\b`,
  EUR: String.raw`\b(?:IRPF|I\.R\.P\.F|Eircode|PRSI|Partita IVA|P\. ?IVA|Codice Fiscale)\b`,
};
/** How plainly one of them shows its country. The name of a place counts one. */
export const OWN_SIGN = 3;

/** The names of countries and of their greatest towns. Any paper may speak of them. */
const PLACES: Readonly<Record<string, string>> = {
  USD: 'United States|U\\.S\\.|USA',
  AUD: 'Australian?|New South Wales|Queensland|Sydney|Melbourne|Brisbane|Adelaide|Canberra|Perth|Hobart|Darwin|Geelong',
  NZD: 'New Zealand|Auckland|Wellington|Christchurch|Dunedin|Tauranga',
  CAD: 'Canad(?:a|ian)|Alberta|British Columbia|Manitoba|Nova Scotia|Ontario|Saskatchewan|Newfoundland|New Brunswick|Qu[eé]bec|Montr[eé]al|Toronto|Vancouver|Ottawa|Calgary|Edmonton|Winnipeg|Halifax|Moncton',
  SGD: 'Singapore',
  HKD: 'Hong Kong|Kowloon',
  TWD: 'Taiwan|Taipei',
  JMD: 'Jamaica',
  TTD: 'Trinidad|Port of Spain',
  BBD: 'Barbados',
  FJD: 'Fiji|Suva|Viti Levu',
  NAD: 'Namibian?|Windhoek|Walvis Bay',
  MXN: 'M[eé]xico|Guadalajara|Monterrey',
  ARS: 'Argentina|Buenos Aires',
  CLP: 'Chile|Santiago',
  COP: 'Colombia|Bogot[aá]|Medell[ií]n',
  PKR: 'Pakistan|Karachi|Lahore|Islamabad|Rawalpindi|Faisalabad|Multan|Peshawar|Quetta|Sialkot',
  LKR: 'Sri Lankan?|Colombo|Kandy|Galle|Jaffna|Negombo|Kurunegala|Matara',
  NPR: 'Nepal|Kathmandu|Lalitpur|Pokhara|Biratnagar',
  MUR: 'Mauritius|Port Louis|Curepipe|Quatre Bornes',
  SEK: 'Sweden|Sverige|Stockholm|Göteborg|Malmö',
  NOK: 'Norway|Norge|Oslo|Bergen|Trondheim',
  DKK: 'Denmark|Danmark|København|Aarhus|Odense',
  ISK: 'Iceland|Ísland|Reykjavík',
};
const PLACE = 1;
/** A list of places, as of a journey, is no plainer. */
const MOST_PLACES = 2;

/** What bills say in the languages of the euro. Switzerland prints its francs. */
const EURO_WORDS =
  /\b(?:MwSt|USt|Rechnung|Betrag|Gesamtbetrag|Auszahlung|Kontostand|TTC|Fattura|Totale|BTW|Factuur|Totaal|Te betalen)\b/;

const expressionsOf = (table: Readonly<Record<string, string>>, frame: (signs: string) => RegExp) =>
  Object.entries(table).map(([currency, signs]) => [currency, frame(signs)] as const);
const OWN = expressionsOf(OWN_SIGNS, (signs) => new RegExp(signs, 'gu'));
const NAMES = expressionsOf(PLACES, (names) => new RegExp(`\\b(?:${names})(?!\\p{L})`, 'giu'));

const PHONE_NUMBER = /\+ ?(\d[\d ()-]{6,})/g;
/** Without the endings that are sold all over the world. */
const WEB_ADDRESS =
  /(?:www\.|@|https?:\/\/)[\w.-]{1,80}\.(?!(?:ai|am|cm|co|la|ly|me|so|to|ws)\b)([a-z]{2})\b|\.(?:com?|org|gov|govt|ac|net|nhs)\.([a-z]{2})\b/g;
const CODE = new RegExp(String.raw`\b(?:${ANY_CODE})\b`, 'g');
const IBAN = /\b([A-Z]{2})\d{2}(?: ?[\dA-Z*]{4}){3}/g;

/** How plainly a text shows the countries of each currency. One sign is nothing more for being repeated. */
export function countriesShown(text: string): ReadonlyMap<string, number> {
  const shown = new Map<string, number>();
  const add = (currency: string | null, weight: number) => {
    if (currency && weight > 0) shown.set(currency, (shown.get(currency) ?? 0) + weight);
  };
  const count = (signs: RegExp) => new Set(text.match(signs)?.map((sign) => sign.toLowerCase())).size;
  for (const [currency, signs] of OWN) add(currency, OWN_SIGN * count(signs));
  for (const [currency, names] of NAMES) add(currency, PLACE * Math.min(MOST_PLACES, count(names)));
  if (EURO_WORDS.test(text)) add('EUR', OWN_SIGN);
  // Any paper may name a price in the dollars of the United States.
  for (const currency of markedDollarsIn(text)) add(currency, currency === 'USD' ? PLACE : OWN_SIGN);
  for (const currency of new Set(text.match(CODE)))
    if (DOLLARS.currencies.includes(currency)) add(currency, PLACE);
  const own = new Set([
    ...Array.from(text.matchAll(PHONE_NUMBER), ([, number = '']) =>
      currencyOfNumber(number.replace(/\D/g, '')),
    ),
    ...Array.from(text.matchAll(WEB_ADDRESS), ([, domain, behind]) => currencyOfRegion(domain ?? behind)),
    ...Array.from(text.matchAll(IBAN), ([, region]) => currencyOfRegion(region)),
  ]);
  for (const currency of own) add(currency, OWN_SIGN);
  return shown;
}
