/** A country by what papers from it show. */
export interface Country {
  /** ISO 3166-1 */
  readonly region: string;
  /** ISO 4217 */
  readonly currency: string;
  /** Without the plus sign; '' where several countries share it. */
  readonly callingCode: string;
}

export interface Currency {
  /** ISO 4217 */
  readonly code: string;
  /** How many people write, which may be fewer than the norm has. */
  readonly decimals: number;
  /** Its countries part cents by a comma, and thousands by a point. */
  readonly hasDecimalComma: boolean;
  /** What is written for it besides its code; others may write the same. */
  readonly signs: readonly string[];
  /** What else its code may be where no figure stands beside it, or where one does. */
  readonly codeIs: 'nothing else' | 'an abbreviation' | 'a word';
  readonly countries: readonly Country[];
}

/** Code, decimals with their mark | countries with their calling codes | signs */
const ROWS: Readonly<Record<Currency['codeIs'], readonly string[]>> = {
  'nothing else': [
    'USD 2. | EC593 SV503 TL670 US ZW263 | $ US$ U.S.$ usd',
    'EUR 2, | AD376 AT43 BE32 CY357 DE49 EE372 ES34 FI358 FR33 GR30 HR385 IE353 IT39 LT370 LU352 LV371 MC377 ME382 MT356 NL31 PT351 SI386 SK421 XK383 | € euro euros Euro Euros EURO EUROS eur',
    'JPY 0. | JP81 | ¥ 円',
    'INR 2. | IN91 | ₹ inr Rs RS rs',
    'GBP 2. | GB44 | £ gbp',
    'AUD 2. | AU61 | $ A$ AU$',
    'CAD 2. | CA | $ C$ CA$',
    'SGD 2. | SG65 | $ S$',
    'CHF 2. | CH41 LI423 | Fr Sfr SFr',
    'AED 2. | AE971 | Dhs Dh DHS',
    'SAR 2. | SA966',
    'MYR 2. | MY60 | RM Rm',
    'THB 2. | TH66 | ฿',
    'IDR 2, | ID62 | Rp RP',
    'PHP 2. | PH63 | ₱ Php PhP',
    'VND 0, | VN84 | ₫',
    'KRW 0. | KR82 | ₩ 원',
    'CNY 2. | CN86 | ¥ RMB 元',
    'HKD 2. | HK852 | $ HK$',
    'TWD 2. | TW886 | $ NT$ 元',
    'NZD 2. | NZ64 | $ NZ$',
    'MXN 2. | MX52 | $ MX$',
    'BRL 2, | BR55 | $ R$',
    'ZAR 2. | ZA27 | R',
    'RUB 2, | RU7 | ₽ руб',
    'PLN 2, | PL48 | zł',
    'SEK 2, | SE46 | kr Kr kroner kronor',
    'NOK 2, | NO47 | kr Kr kroner kronor',
    'DKK 2, | DK45 FO298 | kr Kr kroner kronor',
    'ILS 2. | IL972 | ₪',
    'EGP 2. | EG20',
    'PKR 2. | PK92 | Rs RS rs',
    'BDT 2. | BD880 | Tk ৳',
    'LKR 2. | LK94 | Rs RS rs',
    'NPR 2. | NP977 | Rs RS rs',
    'KWD 3. | KW965 | KD',
    'QAR 2. | QA974',
    'BHD 3. | BH973 | BD',
    'OMR 3. | OM968',
    'JOD 3. | JO962 | JD',
    'NGN 2. | NG234 | ₦',
    'KES 2. | KE254 | KSh Ksh KSH KShs Kshs KSHS',
    'GHS 2. | GH233 | GH₵ GH¢ GHC ₵',
    'JMD 2. | JM1876 | $ J$ JA$',
    'TTD 2. | TT1868 | $ TT$',
    'BBD 2. | BB1246 | $ BBD$ BDS$ Bds$',
    'XCD 2. | AG1268 AI1264 DM1767 GD1473 KN1869 LC1758 VC1784 | $ EC$',
    'FJD 2. | FJ679 | $ FJ$',
    'UGX 0. | UG256 | USh Ush UShs',
    'TZS 2. | TZ255 | TSh Tsh TShs',
    'ZMW 2. | ZM260',
    'BWP 2. | BW267',
    'MUR 2. | MU230 | Rs RS rs',
    'HUF 2, | HU36 | Ft',
    'CZK 2, | CZ420 | Kč',
  ],
  'an abbreviation': [
    'AFN 2. | AF93',
    'AMD 2, | AM374',
    'AOA 2, | AO244',
    'ARS 2, | AR54 | $',
    'AWG 2, | AW297',
    'AZN 2, | AZ994',
    'BAM 2, | BA387',
    'BGN 2, | BG359',
    'BIF 0, | BI257',
    'BMD 2. | BM1441 | $',
    'BND 2. | BN673',
    'BOB 2, | BO591 | Bs',
    'BSD 2. | BS1242 | $',
    'BTN 2. | BT975',
    'BYN 2, | BY375',
    'BZD 2. | BZ501 | $',
    'CDF 2, | CD243',
    'CLP 0, | CL56 | $',
    'COP 2, | CO57 | $',
    'CRC 2, | CR506',
    'CVE 2, | CV238',
    'DJF 0, | DJ253',
    'DOP 2. | DO1809 | $ RD$',
    'DZD 2, | DZ213',
    'ERN 2. | ER291',
    'ETB 2. | ET251 | birr Birr',
    'GIP 2. | GI350',
    'GMD 2. | GM220',
    'GNF 0, | GN224',
    'GTQ 2. | GT502',
    'GYD 2. | GY592 | $',
    'HNL 2. | HN504',
    'HTG 2. | HT509',
    'IQD 0. | IQ964',
    'IRR 0. | IR98',
    'ISK 0, | IS354 | kr Kr kroner kronor',
    'KGS 2, | KG996',
    'KHR 2, | KH855',
    'KMF 0, | KM269',
    'KYD 2. | KY1345 | $',
    'KZT 2, | KZ77 | ₸',
    'LAK 2, | LA856',
    'LBP 0. | LB961',
    'LRD 2. | LR231 | $',
    'LSL 2. | LS266',
    'LYD 3, | LY218',
    'MAD 2, | MA212',
    'MDL 2, | MD373',
    'MGA 2, | MG261',
    'MKD 2, | MK389',
    'MMK 2. | MM95',
    'MNT 2. | MN976',
    'MRU 2, | MR222',
    'MVR 2. | MV960',
    'MWK 2. | MW265',
    'MZN 2, | MZ258',
    'NAD 2. | NA264 | $ N$',
    'NIO 2. | NI505',
    'PAB 2. | PA507',
    'PGK 2. | PG675',
    'PYG 0, | PY595',
    'RON 2, | RO40 | lei',
    'RSD 2, | RS381',
    'RWF 0, | RW250',
    'SBD 2. | SB677',
    'SCR 2. | SC248',
    'SDG 2. | SD249',
    'SLL 2. | SL232',
    'SOS 2. | SO252',
    'SRD 2, | SR597 | $',
    'SSP 2. | SS211',
    'SYP 0. | SY963',
    'SZL 2. | SZ268',
    'TJS 2, | TJ992',
    'TMT 2, | TM993',
    'TND 3, | TN216 | DT',
    'TRY 2, | TR90 | ₺ TL',
    'UAH 2, | UA380 | ₴ грн',
    'UYU 2, | UY598 | $',
    'UZS 2, | UZ998',
    'VES 2, | VE58',
    'VUV 0. | VU678',
    'WST 2. | WS685',
    'XAF 0, | CF236 CG242 CM237 GA241 GQ240 TD235',
    'XOF 0, | BF226 BJ229 CI225 GW245 ML223 NE227 SN221 TG228',
    'YER 0. | YE967',
  ],
  'a word': [
    'ALL 2, | AL355',
    'TOP 2. | TO676 | $ T$',
    'CUP 2. | CU53',
    'PEN 2. | PE51 | S/',
    'MOP 2. | MO853',
    'GEL 2, | GE995',
  ],
};

export const CURRENCIES: readonly Currency[] = Object.entries(ROWS).flatMap(([codeIs, rows]) =>
  rows.map((row) => {
    const [form = '', countries = '', signs] = row.split(' | ');
    const [code = '', decimals = ''] = form.split(' ');
    return {
      code,
      decimals: Number.parseInt(decimals, 10),
      hasDecimalComma: decimals.endsWith(','),
      signs: signs?.split(' ') ?? [],
      codeIs: codeIs as Currency['codeIs'],
      countries: countries.split(' ').map((country) => ({
        region: country.slice(0, 2),
        currency: code,
        callingCode: country.slice(2),
      })),
    };
  }),
);

const BY_CODE: ReadonlyMap<string | null, Currency> = new Map(CURRENCIES.map((one) => [one.code, one]));
const COUNTRIES = CURRENCIES.flatMap(({ countries }) => countries);

export const currencyOfCode = (code: string | null): Currency | null => BY_CODE.get(code) ?? null;

/** The currency of a region, in any case and as web addresses write it; null where there is none. */
export function currencyOfRegion(region: string | null | undefined): string | null {
  const code = region?.toUpperCase() === 'UK' ? 'GB' : region?.toUpperCase();
  return COUNTRIES.find((country) => country.region === code)?.currency ?? null;
}

/** The currency of the country that a telephone number begins with, given without its plus sign. */
export function currencyOfNumber(digits: string): string | null {
  const [country] = COUNTRIES.filter(({ callingCode }) => callingCode && digits.startsWith(callingCode)).sort(
    (one, other) => other.callingCode.length - one.callingCode.length,
  );
  return country?.currency ?? null;
}
