import { wholeText, wholeWords } from '../../../text/word-patterns.ts';

/** Words in the names of bodies that issue documents. */
export const PROVIDER_ORGANIZATION_PATTERN = wholeWords(
  'insurance|bank|credit|union|agency|corporation|corp|limited|ltd|inc|llc|company|assurance|associates',
  'department|authority|organi[sz]ation|hospital|clinic|university|college|school|court|registrar|office|fund',
  'employer|government|loans|lender|services?|treasury|dmv|group|management|diagnostics|laborator(?:y|ies)|labs',
  'land registry|practice|surgery|dental|electric|energy|utilities|realty|properties|partners|mutual|plc|gmbh|sarl|srl|pty|pte|bhd',
);

/** Words of trades and public bodies, which a letterhead may carry instead. */
export const LETTERHEAD_TRADE_WORD_PATTERN = new RegExp(
  String.raw`\b(?:${[
    'air|airlines?|airways|railways?|rail|wireless|telecom|communications|mobile|pharmacy|chemists?|care|health',
    'healthcare|plans?|protection|servicing|appliances|electronics|securities|finance|financial|capital|motors?',
    'auto|automotive|commission|board|council|county|city|borough|municipal(?:ity)?|kommune|gemeinde|trust|foundation|institute|academy|center',
    'centre|travels?|tours|hotels?|resorts?|fitness|gym|studios?|works|traders|stores?|mart|retail|logistics',
    'systems|technologies|solutions|enterprises|industries|labs?|medical|eye|vision|optical|hospitals?|clinics?',
    'workshop|garage|dealers?|showroom|building society',
  ].join('|')})\b|&`,
  'i',
);

/** Words of an issuing body that is no document's holder. */
export const PROVIDER_LIKE_OWNER_PATTERN = wholeWords(
  'department|authority|organi[sz]ation|government|registrar|commissioner|office|ministry|board|corporation',
  'hospital|clinic|university|college|school|bank|insurance|assurance|fund|epfo|provident',
);

/** Words of a company's name, which may own a record. */
export const OWNER_ORG_WORD_PATTERN = wholeWords(
  String.raw`pvt|private|limited|ltd|llp|inc|corp|company|co\.|trust|society|foundation|enterprises|industries`,
  'solutions|technologies|bank|finance|capital|services',
);

/** The forms in which companies are registered. */
export const LEGAL_FORM = new RegExp(
  String.raw`\b(?:s[do]n\.? ?bhd|s\.?/?b|ltd|limited|llc|llp|inc|plc|plt|corp|gmbh|co)\b\.?`,
  'i',
);

/** One word that belongs to an issuer's caption and not to its name. */
export const ISSUER_CAPTION_WORD_PATTERN = wholeText(
  'provider|service|supplier|issuer|issuing|issued|by|authority|institution|university|college|school|bank',
  'insurer|insurance|company|hospital|employer|payer|payor|lender|filer|registrar|sub|department|agency|ministry',
  'treasury|dmv|name|address|and|of|the|details|branch|code|type|contact|office|number|no|organi[sz]ation|[a-z]',
);

/** Words that names write small, and the legal form of British companies. */
const CONNECTOR = /^(?:of|and|the|for|de|du|del|da|di|la|le|et|y|von|van|on|in|at|plc)$/;

/** Whether every word of the line begins with a capital or only connects others. Figures and signs do not count. */
export function isTitleCaseLine(line: string): boolean {
  return line
    .split(/\s+/)
    .every(
      (word) => !/^\p{L}/u.test(word) || /^\p{Lu}/u.test(word) || CONNECTOR.test(word.replace(/\P{L}/gu, '')),
    );
}
