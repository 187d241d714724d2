import { speaksOf } from '../heuristic-extraction/text/kind-tests.ts';
import { allOf, anyOf, not, says } from '../heuristic-extraction/text/page-tests.ts';

/*
 * Questions about a document's words in comparable form, where every sign is a blank: "401(k)" reads "401 k" and
 * "driver's licence" reads "driver s licence".
 */

/** The certificates of a registrar, by the nouns for them. */
const CIVIL_REGISTRATIONS = 'registration of births? and deaths?';

export const isProvidentAccount = says('uan|universal account number|provident~?fund|epfo');

/** A payslip, or a letter about a job. */
export const namesPayOrPost = speaksOf('payslip', 'offer_letter', 'employment_letter');

export const isPayroll = anyOf(namesPayOrPost, says('salary|gross pay|net pay'));

export const isGenericWarranty = says('warranty|serial~?(?:no|number)|model~?(?:no|number)|product~?support');

const STATUTORY_TAX =
  'form~?(?:no~?)?16|form~?w~?2|wage and tax statement|form~?1099|irs|internal revenue service|tds|challan';

export const isStatutoryTax = says(
  STATUTORY_TAX,
  'income tax|tax deducted at source|assessment year|certificate under section',
);

const isTaxFiling = says(
  STATUTORY_TAX,
  'income tax return|tax deducted at source|assessment year|certificate under section',
  'tax (?:return|deduction|certificate|challan|paid)',
);

export const isPanIdentity = anyOf(
  says('pan card|permanent account number card'),
  allOf(
    anyOf(
      allOf(says('pan'), says('income tax department|government of india|govt of india')),
      allOf(
        says('permanent account number'),
        says('father s name|date of birth|income tax department|government of india'),
      ),
    ),
    not(isTaxFiling),
  ),
);

export const isResidenceCard = says(
  'residence card|permanent resident|residence card number|residence permit|permit number',
);

export const isDriverLicence = says('(?:driver|driving) licen[cs]e|driver s licen[cs]e|dl~?(?:no|number)');

export const isPassport = says(
  'passport|united states department of state|government of india|citizens resident abroad',
);

export const isVisa = says(
  'visa (?:type|number|class|category)|non ?immigrant visa|immigrant visa|control number|issuing post|entries',
  'annotation',
);

/** "A number of" opens many a sentence: the alien's number counts only with its figures behind it. */
export const isImmigrationRecord = says(
  'uscis|i~?797|i~?94|notice of action|admission record number|alien registration number|uscis receipt number',
  String.raw`a~?number a? ?\d{3,9}`,
);

export const isVehicleRegistration = says(
  'vehicle registration|vin|vehicle identification number|license plate|dmv|department of motor vehicles',
);

export const isLoanOrCredit = allOf(
  says('mortgage statement|loan statement|loan account|payment due date|amount due|borrower|lender'),
  says('mortgage|loan account|borrower|lender|payment due'),
);

export const isPropertyAgreement = allOf(
  says(
    'sale deed|lease deed|transfer deed|trans(?:fer|er|eer) memorandum|agreement|provisional allotment|allotment',
    'no dues',
  ),
  says('property|land|plot|flat|premises|khasra|tower|unit|said unit|allottee|stamp duty|sub registrar'),
);

export const isRetirementAccount = says(
  '40[13] ?[kb]|457~?b|(?:roth|traditional|rollover) ira|retirement (?:plan|account|savings)|vested balance',
  'brokerage account',
);

/** Births, deaths and marriages, which other profiles keep away from. */
export const namesCivilRegistration = anyOf(
  speaksOf('birth_certificate', 'death_certificate', 'marriage_certificate'),
  says(`registration officer|${CIVIL_REGISTRATIONS}`),
);

export const namesRegistrar = says(`registrar|registration officer|sro office|${CIVIL_REGISTRATIONS}`);
