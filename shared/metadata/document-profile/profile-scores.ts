/*
 * Holds the points that a document's type, words and findings give to each profile, or take from
 * it. `resolveDocumentProfile` adds up the rules that hold for a document and keeps the profiles
 * whose sum is positive. The page tests come from shared contexts, so one question, such as
 * whether a text is a visa, can raise one profile and lower another. The negative rules settle
 * overlaps: words that two profiles share count for both until such a rule pushes one of them
 * back.
 */
import type { DocType } from '../document-type/document-types.ts';
import { allOf, anyOf, not, type PageTest, says } from '../heuristic-extraction/text/page-tests.ts';
import type { DocumentProfileId } from './document-profile-types.ts';
import {
  isDriverLicence,
  isGenericWarranty,
  isImmigrationRecord,
  isLoanOrCredit,
  isPanIdentity,
  isPassport,
  isPayroll,
  isPropertyAgreement,
  isProvidentAccount,
  isResidenceCard,
  isRetirementAccount,
  isStatutoryTax,
  isVehicleRegistration,
  isVisa,
  namesCivilRegistration,
  namesPayOrPost,
} from './profile-contexts.ts';

/** What is known of a document besides its words. */
export type ProfileFinding = 'identifier' | 'amount' | 'receipt_heading';

/** Points for or against a profile. They count where everything that the rule names holds. */
export interface ProfileScoreRule {
  /**
   * Added once when the rule holds, however many of its words occur. The final score is divided by
   * 10 to give the confidence, so one point is worth 0.1 until the cap is reached.
   */
  readonly points: number;
  /**
   * One matching type is enough. Without the list the rule counts for a document of any type,
   * while an empty list would never match.
   */
  readonly docTypes?: readonly DocType[];
  /**
   * Given together with `found`, both must hold: in `identity_document` a date of birth earns its
   * 2 points only when an identifier was found as well.
   */
  readonly says?: PageTest;
  /**
   * Asks only whether the finding was made, not what its value is or where it stands.
   */
  readonly found?: ProfileFinding;
}

/**
 * The reasons are fixed sentences and do not trace single rules. Changing the points therefore
 * leaves the explanation as it was, and the two have to be kept in step by hand.
 */
export interface ProfileScoring {
  /**
   * Becomes the label of the result when the profile wins, unless the profile came in through a
   * catalogue heading alone, which brings its own label.
   */
  readonly label: string;
  /** The type that is named among the reasons when the document has it. */
  readonly docType?: DocType;
  /**
   * Given whenever the profile's sum is positive, even if the points came from the type alone. A
   * profile without it, such as `tax_amount_document`, just has one reason fewer.
   */
  readonly signalsReason?: string;
  /** A reason that is given where the finding was made. */
  readonly findingReason?: readonly [ProfileFinding, string];
  /**
   * The order does not matter, as the points are summed. Rules may overlap on purpose of their
   * patterns: "policy number" meets both the general insurance rule and the one for policy
   * details, which makes 4 + 3 = 7.
   */
  readonly rules: readonly ProfileScoreRule[];
}

/**
 * The general profile has no rules of its own, because it is what remains when no other reaches
 * the least score.
 */
export type ScoredProfileId = Exclude<DocumentProfileId, 'generic_document'>;

/**
 * Shared by the profiles for which an identifier is weak support. `account_record` has a rule of
 * its own instead, since there an identifier counts 2. It must be declared before the table, which
 * reads it while the module loads.
 */
const IDENTIFIER_FOUND: ProfileScoreRule = { points: 1, found: 'identifier' };
/**
 * Signs of an actual journey. A passport that shows none of them, and no visa or immigration
 * words, loses 4 of the 5 points that "passport" earns under `immigration_travel_record`, which
 * leaves the lead to `identity_document`. The words also earn points in that profile's own rules,
 * so a change here usually concerns those too.
 */
const TRAVEL_WORDS = 'pnr|booking reference|boarding pass|itinerary|arrival|departure';

/**
 * The key order breaks ties, so moving an entry can change the winner. The `Record` type demands
 * an entry for every scored id. Two traces show the negative rules at work. A page of type
 * Employment with "UAN" but no payroll words gives `employment_record` 6 + 3 - 8 = 1 from those
 * rules, while `account_record` gets 5 + 4 = 9. A "Tax Invoice" without statutory tax words gives
 * `tax_amount_document` 2 for "tax", at most 2 for an amount and -4 for "invoice", so it drops
 * out.
 */
export const PROFILE_SCORINGS: Readonly<Record<ScoredProfileId, ProfileScoring>> = Object.freeze({
  insurance_policy: {
    label: 'Insurance Policy',
    docType: 'Insurance',
    signalsReason: 'insurance/policy signals found',
    rules: [
      ofType(6, 'Insurance'),
      { points: 4, says: says('insurance|policy|premium|coverage|insured|explanation of benefits|eob') },
      {
        points: -6,
        says: says('extended warranty|warranty card|warranty certificate|protection plan|guarantee card'),
      },
      {
        points: 3,
        says: says(
          'policy~?(?:no|number)|period of insurance|sum insured|member id|group number|claim number',
        ),
      },
    ],
  },
  bank_statement: {
    label: 'Bank Statement',
    docType: 'Banking',
    signalsReason: 'statement/transaction period signals found',
    rules: [
      ofType(3, 'Banking'),
      { points: 1, says: says('bank|account') },
      {
        points: 4,
        says: says('statement|transaction|period from|closing balance|withdrawal amt|deposit amt'),
      },
      {
        points: -4,
        says: anyOf(says('loan|credit card|mutual fund|demat|portfolio|folio'), isRetirementAccount),
      },
    ],
  },
  account_record: {
    label: 'Account / Membership Record',
    signalsReason: 'account/member identifier signals found',
    findingReason: ['identifier', 'primary identifier extracted'],
    rules: [
      { points: 5, says: says('uan|universal account number|member id|customer id|client id') },
      { points: 2, says: says('account|member|kyc|card') },
      { points: 4, says: isProvidentAccount },
      { points: 2, found: 'identifier' },
      { points: -3, says: says('statement|transaction') },
      { points: -5, says: isGenericWarranty },
    ],
  },
  tax_amount_document: {
    label: 'Tax / Deduction Document',
    docType: 'Tax',
    findingReason: ['amount', 'financial amount signal found'],
    rules: [
      ofType(3, 'Tax'),
      {
        points: 2,
        says: says(
          String.raw`tax|gst|tds|itr|section \d{1,6}[a-z]?|form~?(?:1098|1099|w~?2)|irs|internal revenue service`,
          'mortgage interest statement',
        ),
      },
      {
        points: 2,
        says: says(
          'certificate|form~?(?:no~?)?16|challan|assessment year|deduction|mortgage interest received',
          'employer identification number|ein',
        ),
      },
      { points: 2, found: 'amount' },
      { points: -5, says: isPanIdentity },
      { points: -4, says: allOf(says('invoice|receipt|bill to|paid amount'), not(isStatutoryTax)) },
    ],
  },
  identity_document: {
    label: 'Identity Document',
    docType: 'Identity',
    signalsReason: 'identity identifier signals found',
    rules: [
      ofType(4, 'Identity'),
      {
        points: 4,
        says: says(
          'aadhaar|passport|pan|permanent account number|residence card|residence permit|driver|licen[cs]e',
          'national id|social security card|social security number',
        ),
      },
      { points: 3, says: anyOf(isPanIdentity, isDriverLicence) },
      { points: 2, says: says('date of birth|year of birth|dob|yob'), found: 'identifier' },
      IDENTIFIER_FOUND,
      { points: -4, says: allOf(isVisa, not(isResidenceCard)) },
      { points: -5, says: isVehicleRegistration },
    ],
  },
  property_record: {
    label: 'Property Record',
    docType: 'Property',
    signalsReason: 'property record signals found',
    rules: [
      ofType(4, 'Property'),
      {
        points: 3,
        says: says(
          'property|deed|land|lease|tenancy|premises|licensor|licensee|landlord|tenant|registry|mortgage',
          'trans(?:fer|er|eer) memorandum|agreement for transfer|allotment|mutation|letter of possession|no dues',
          'khasra|stamp duty|said unit|parcel|apn|county recorder',
        ),
      },
      { points: 4, says: isPropertyAgreement },
      { points: 2, says: says('flat|unit|tower|allottee|sub registrar') },
      { points: -4, says: says('mortgage interest statement|form~?1098') },
      { points: -5, says: isLoanOrCredit },
      { points: -5, says: isPassport },
    ],
  },
  medical_record: {
    label: 'Medical Record',
    docType: 'Medical',
    signalsReason: 'medical document signals found',
    rules: [
      ofType(4, 'Medical'),
      {
        points: 3,
        says: says(
          'hospital|medical|clinic|patient|prescription|diagnosis|vaccination|vaccine|cowin',
          'beneficiary reference id',
        ),
      },
      { points: 1, says: says('bill|receipt|invoice') },
      { points: -5, says: namesCivilRegistration },
    ],
  },
  civil_registration_document: {
    label: 'Civil Registration Document',
    signalsReason: 'civil registration/marriage certificate signals found',
    findingReason: ['identifier', 'registration/application identifier extracted'],
    rules: [
      { points: 7, says: namesCivilRegistration },
      {
        points: 3,
        says: says(
          'application id|sro office|solemnized|name of deceased|date of death|date of registration',
        ),
      },
      IDENTIFIER_FOUND,
    ],
  },
  legal_record: {
    label: 'Legal Record',
    docType: 'Legal',
    signalsReason: 'legal agreement/case signals found',
    rules: [
      ofType(4, 'Legal'),
      { points: 4, says: says('agreement|contract|affidavit|notary|court|petition|case~?number') },
      IDENTIFIER_FOUND,
      { points: -4, says: isPropertyAgreement },
      { points: -3, says: anyOf(namesCivilRegistration, says('registration of marriage')) },
    ],
  },
  education_record: {
    label: 'Education Record',
    docType: 'Education',
    signalsReason: 'education certificate/transcript signals found',
    rules: [
      ofType(4, 'Education'),
      {
        points: 4,
        says: says(
          'degree|marksheet|mark sheet|transcript|university|college|school|student|roll~?number',
          'passing certificate',
        ),
      },
      IDENTIFIER_FOUND,
    ],
  },
  employment_record: {
    label: 'Employment Record',
    docType: 'Employment',
    signalsReason: 'employment or payroll signals found',
    rules: [
      ofType(6, 'Employment'),
      {
        points: 4,
        says: anyOf(namesPayOrPost, says('employment|employee|employer|salary')),
      },
      { points: 3, says: says('uan|provident~?fund|member id') },
      IDENTIFIER_FOUND,
      ofType(-6, 'Insurance'),
      { points: -8, says: allOf(isProvidentAccount, not(isPayroll)) },
    ],
  },
  vehicle_record: {
    label: 'Vehicle / Transport Record',
    signalsReason: 'vehicle/transport registration signals found',
    findingReason: ['identifier', 'vehicle identifier extracted'],
    rules: [
      {
        points: 5,
        says: says(
          'vehicle|transport|rto|dmv|department of motor vehicles|registration certificate|chassis|engine number',
          'fitness certificate|vin',
        ),
      },
      { points: 2, says: says('registration number|regn|vehicle no|license plate') },
      { points: 3, says: isVehicleRegistration },
      IDENTIFIER_FOUND,
      { points: -5, says: says('insurance|policy|premium|insured') },
    ],
  },
  utility_bill: {
    label: 'Utility / Telecom Bill',
    signalsReason: 'utility/telecom billing signals found',
    findingReason: ['amount', 'amount signal found'],
    rules: [
      {
        points: 5,
        says: says(
          'electricity|electric|internet|(?:water|gas|mobile|phone|telecom) bill|telecom|broadband|utility',
          'wireless|cellular',
        ),
      },
      { points: 3, says: says('consumer (?:number|no)|subscriber id|amount due|due date') },
      { points: 1, found: 'amount' },
    ],
  },
  loan_credit_record: {
    label: 'Loan / Credit Record',
    signalsReason: 'loan/credit statement signals found',
    findingReason: ['amount', 'financial amount signal found'],
    rules: [
      {
        points: 5,
        says: says('loan|mortgage|emi|credit card|statement due|outstanding|borrower|lender'),
      },
      { points: 2, says: says('loan account|card number|minimum amount due|payment due') },
      { points: 3, says: isLoanOrCredit },
      { points: 1, found: 'amount' },
    ],
  },
  investment_record: {
    label: 'Investment / Securities Record',
    signalsReason: 'investment/securities signals found',
    findingReason: ['identifier', 'investment identifier extracted'],
    rules: [
      {
        points: 5,
        says: anyOf(says('mutual fund|folio|demat|depository|portfolio|isin|units'), isRetirementAccount),
      },
      { points: 3, says: says('market value|portfolio value|nav|statement of account|amc') },
      IDENTIFIER_FOUND,
    ],
  },
  immigration_travel_record: {
    label: 'Immigration / Travel Record',
    signalsReason: 'immigration/travel signals found',
    findingReason: ['identifier', 'travel identifier extracted'],
    rules: [
      {
        points: 5,
        says: says(
          'visa|passport|immigration|uscis|i~?797|i~?94|pnr|booking reference|boarding pass|itinerary',
        ),
      },
      {
        points: 2,
        says: says(
          'traveler|applicant|arrival|departure|valid until|nationality|entries|admission record',
          'notice of action',
        ),
      },
      IDENTIFIER_FOUND,
      { points: 4, says: anyOf(isVisa, isImmigrationRecord) },
      {
        points: 2,
        says: says('visa number|booking reference|uscis receipt number|i~?94 number'),
      },
      {
        points: 2,
        says: says('confirmation code|trip confirmation|reservation slip|e~?ticket|boarding pass'),
      },
      {
        points: -4,
        says: allOf(isPassport, not(isVisa), not(isImmigrationRecord), not(says(TRAVEL_WORDS))),
      },
      { points: -4, says: isResidenceCard },
    ],
  },
  invoice_receipt: {
    label: 'Invoice / Receipt',
    signalsReason: 'invoice/receipt signals found',
    findingReason: ['amount', 'amount signal found'],
    rules: [
      {
        points: 5,
        says: says('invoice|receipt|bill to|sold to|payment (?:detail|record|list)'),
      },
      {
        points: 4,
        says: says(
          '(?:invoice|receipt) number|payment transaction~?(?:no|number)|payment received|deposit amount',
          'grand total|total payable|paid amount',
        ),
      },
      { points: 2, found: 'amount' },
      { points: 2, docTypes: ['Other', 'Tax', 'Medical'], found: 'receipt_heading' },
      { points: -5, docTypes: ['Tax'], says: isStatutoryTax },
    ],
  },
});

/**
 * A rule that rests on the type alone. Negative points work too: `employment_record` loses 6 when
 * the type is Insurance. It has to stay a function declaration, which is hoisted, because the
 * table above calls it while the module loads; a `const` at this place would throw.
 */
function ofType(points: number, docType: DocType): ProfileScoreRule {
  return { points, docTypes: [docType] };
}
