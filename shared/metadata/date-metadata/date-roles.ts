import type { DateFieldKey } from '../records/field-candidate.ts';

export interface DateRoleCaptions {
  /** Captions that name the role. */
  readonly keywords: readonly string[];
  /** Captions that speak against it. */
  readonly antiKeywords: readonly string[];
}

/**
 * The one list of date captions, in lower case. The label readers recognise dates by it too, so a caption that is
 * added here is known everywhere.
 */
export const ROLE_CONFIG: Readonly<Record<DateFieldKey, DateRoleCaptions>> = Object.freeze({
  issueDate: {
    keywords: [
      'issue date',
      'issued on',
      'date of issue',
      'date issued',
      'issued',
      'notice date',
      'date of notice',
      'letter date',
      'agreement date',
      'date of agreement',
      'entered into',
      'entered into on',
      'made on',
      'made as of',
      'made at',
      'made in',
      'executed on',
      'executed at',
      'effective from',
      'valid from',
      'commencement',
      'bill date',
      'invoice date',
      'payment date',
      'pay date',
      'process date',
      'revision date',
      'completed date',
      'completion date',
      '支給日',
      '交付年月日',
      'signed date',
      'signed on',
      'signed this',
      'date of payment',
      'date prepared',
      'account date',
      'statement date',
      'filed date',
      'filing date',
      'submitted on',
      'submitted electronically on',
      'date of examination',
      'examination date',
      'information as of',
      'document date',
      'report date',
      'date of report',
      'registration date',
      'date of registration',
      // "4a ISS" on a driving licence.
      'iss',
      'dated',
      'date of certification',
      'certified on',
      'booked on',
      'booking date',
      'date of booking',
      'purchased on',
      'purchase date',
      'date of purchase',
      'coverage starts',
      'coverage start date',
      'cover starts',
      'sworn before me on',
      'sworn on',
      'affirmed on',
      'verified at',
      'conferred',
      'receipt date',
      'reported:',
      'reported on',
      'ausstellungsdatum',
      'ausgestellt am',
      'rechnungsdatum',
      'date de délivrance',
      'délivré le',
      "date d'émission",
      'date de facture',
      'facture du',
      'relevé du',
      'rechnung vom',
      'abrechnung vom',
      'kontoauszug vom',
      'fecha de emisión',
      'fecha de expedición',
      'data di emissione',
      'factuurdatum',
    ],
    antiKeywords: [
      'expiry',
      'expires',
      'expir',
      'exp',
      'renewal',
      'valid till',
      'start date',
      'end date',
      'lease start',
      'lease end',
      'term start',
      'term end',
    ],
  },
  expiryDate: {
    keywords: [
      'expiry date',
      'date of expiry',
      'expires on',
      'expires',
      'valid till',
      'valid until',
      'insurance ends',
      'ending at midnight on',
      'until midnight on',
      'valid to',
      'validity',
      'expiry',
      'expiration',
      'valid through',
      'valid up to',
      'maturity date',
      'date of maturity',
      'end date',
      'lease end date',
      'term end',
      // "4b EXP" on a driving licence.
      'exp',
      'ending on',
      'ends on',
      'coverage ends',
      'coverage end date',
      'cover ends',
      '有効期限',
      'gültig bis',
      'versicherungsablauf',
      'vertragsende',
      'ablaufdatum',
      'valable jusqu',
      'válido hasta',
      'valido fino al',
      'geldig tot',
    ],
    antiKeywords: ['issue', 'issued', 'renewal'],
  },
  renewalDate: {
    keywords: ['renewal date', 'next renewal', 'renew by', 'renewal due', 'renewal on', 'next due'],
    antiKeywords: ['issue', 'issued', 'expiry', 'expires'],
  },
  generatedDate: {
    keywords: [
      'generated on',
      'generated date',
      'printed on',
      'printed from',
      'downloaded on',
      'prepared on',
      'created on',
    ],
    antiKeywords: ['expiry', 'expires', 'valid till', 'renewal', 'owner'],
  },
  dateOfBirth: {
    keywords: [
      'date of birth',
      'birth date',
      'dob',
      'd.o.b',
      'born on',
      'date of birth (dd/mm/yyyy)',
      'जन्म की तारीख',
      'जन्म तिथि',
      '生年月日',
      'geburtsdatum',
      'geboren am',
      'date de naissance',
      'fecha de nacimiento',
      'data di nascita',
      'geboortedatum',
    ],
    antiKeywords: [
      'issue',
      'issued',
      'expiry',
      'expires',
      'valid till',
      'renewal',
      'registration',
      'printed',
      'generated',
    ],
  },
  eventDate: {
    keywords: [
      'event date',
      'date of event',
      'date of marriage',
      'marriage date',
      'solemnized on',
      'date of death',
      'service date',
      'admission date',
      'discharge date',
      'date of 1st dose',
      'date of first dose',
      'date of 2nd dose',
      'date of second dose',
      'date of dose',
      'dose date',
      'vaccination date',
      'date of vaccination',
      'date of test',
      'test date',
      'sample date',
      'date of sample',
      'date of visit',
      'visit date',
      'date of service',
      'dates of service',
    ],
    antiKeywords: ['expiry', 'expires', 'renewal', 'generated', 'printed'],
  },
  registrationDate: {
    keywords: [
      'registration date',
      'date of registration',
      'registered on',
      'certificate date',
      'date registered',
      'date of regn',
      'regn date',
      'and registration',
    ],
    antiKeywords: ['expiry', 'expires', 'renewal'],
  },
  statementStartDate: {
    keywords: [
      'statement from',
      'statement period',
      'period from',
      'period start',
      'period beginning',
      'from date',
      'start date',
    ],
    antiKeywords: ['expiry', 'expires', 'valid till'],
  },
  statementEndDate: {
    keywords: [
      'statement to',
      'statement period',
      'period to',
      'period end',
      'week ending',
      'to date',
      'end date',
    ],
    antiKeywords: ['issue', 'issued'],
  },
});

/** Captions of days that fill none of the roles. A bill that is paid late does not expire. */
export const OTHER_DATE_CAPTIONS: readonly string[] = Object.freeze([
  'due date',
  'payment due',
  'due by',
  'pay by',
  'date of joining',
  'joining date',
  'open date',
  'opening date',
  'date opened',
  'value date',
  'date description',
  'date particulars',
  'date transaction',
  'date of regn',
  'date of entry',
  'starts on',
  'begins on',
  'closing date',
  // What is owed or held on a day may be printed on another.
  'as on',
  'as of',
]);

export const DATE_ROLES = Object.freeze(Object.keys(ROLE_CONFIG) as DateFieldKey[]);

/** Up to this length a caption is an abbreviation and stands alone: "exp" is not found in "expenses". */
const LONGEST_ABBREVIATION = 3;

/** Whether a lower-cased text holds the caption from a word's start. */
export function matchesDateKeyword(lineLower: string, keyword: string): boolean {
  const standsAlone = keyword.length <= LONGEST_ABBREVIATION;
  for (let at = lineLower.indexOf(keyword); at >= 0; at = lineLower.indexOf(keyword, at + 1)) {
    const isWordStart = !isLetter(lineLower.charAt(at - 1));
    if (isWordStart && !(standsAlone && isLetter(lineLower.charAt(at + keyword.length)))) return true;
  }
  return false;
}

export function hasDateKeyword(lineLower: string, keywords: readonly string[]): boolean {
  return keywords.some((keyword) => matchesDateKeyword(lineLower, keyword));
}

function isLetter(character: string): boolean {
  return character >= 'a' && character <= 'z';
}
