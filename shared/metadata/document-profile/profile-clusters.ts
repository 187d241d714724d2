import { speaksOf } from '../heuristic-extraction/text/kind-tests.ts';
import { anyOf, type PageTest, says } from '../heuristic-extraction/text/page-tests.ts';
import { namesCivilRegistration, namesRegistrar } from './profile-contexts.ts';
import type { ScoredProfileId } from './profile-scores.ts';

/**
 * Groups of words that documents of a profile hold independently of one another. Words of two groups say more
 * than many of one.
 */
export const PROFILE_SIGNAL_CLUSTERS: { readonly [Profile in ScoredProfileId]?: readonly PageTest[] } =
  Object.freeze({
    insurance_policy: [
      says('insurance|insurer|insured'),
      says('policy~?(?:no|number)|policyholder'),
      says('premium|sum insured|coverage|explanation of benefits|eob'),
      says('period of insurance|renewal date'),
    ],
    bank_statement: [
      says('bank|account holder'),
      says('statement period|account statement|statement of account|statement from'),
      says('transaction|debit|credit'),
    ],
    tax_amount_document: [
      says('income tax|tds|gst|irs|internal revenue service'),
      says('deduction|assessment year|form 16|form~?w~?2|form~?1099|wage and tax statement'),
      says('tax paid|challan|ein|employer identification number'),
    ],
    identity_document: [
      says(
        'aadhaar|passport|national id|driver s license|driving license|driver license|licen[cs]e number|pan card',
        'permanent account number card|residence card|residence permit|social security card',
      ),
      says('date of birth|year of birth|birth year|dob|yob'),
      says(
        '(?:identity|aadhaar|passport|permanent account|residence card|permit|social security) number',
        'dl~?(?:no|number)',
      ),
    ],
    medical_record: [
      says('hospital|clinic|medical|vaccination|vaccine'),
      says('patient|uhid'),
      says('diagnosis|prescription|treatment|covid|beneficiary reference id'),
    ],
    civil_registration_document: [
      namesCivilRegistration,
      says('solemnized|spouse|date of birth|child|name of deceased|date of death'),
      namesRegistrar,
    ],
    employment_record: [
      says('employer|employee'),
      anyOf(speaksOf('payslip'), says('salary')),
      says('uan|provident fund|epfo'),
    ],
    education_record: [
      says('university|college|school'),
      says('student|candidate'),
      says(
        'degree|marksheet|mark sheet|transcript|roll number|passing certificate|secondary school certificate',
      ),
    ],
    property_record: [
      says('property|land|plot|flat|premises|khasra|tower|unit|parcel|apn'),
      says('deed|registry|lease|trans(?:fer|er|eer) memorandum|allotment|mutation|no dues'),
      says('owner|transferee|transferor|allottee|seller|buyer|vendor|vendee|first party|second party'),
      says(
        'sub registrar|sro office|stamp duty|registration|schedule of property|county recorder|property tax',
      ),
    ],
    legal_record: [
      says('agreement|contract|affidavit'),
      says('court|petition|case number'),
      says('party|executed|notary'),
    ],
    invoice_receipt: [
      says('invoice|receipt|bill|payment record|payment list'),
      says('total|amount due|paid|payment received|deposit amount'),
      says('invoice number|receipt number|payment transaction~?(?:no|number)'),
    ],
    vehicle_record: [
      says('vehicle|dmv|department of motor vehicles'),
      says('registration certificate|vehicle registration|vin|vehicle identification number'),
      says('chassis|engine number|license plate'),
    ],
    utility_bill: [
      says('utility|electricity|electric|water bill|gas bill|internet'),
      says('consumer number|service address|meter number|amount due'),
      says('due date|bill date'),
    ],
    loan_credit_record: [
      says('loan|mortgage|credit card'),
      says('borrower|lender|loan account'),
      says('payment due|amount due|outstanding balance|minimum amount due'),
    ],
    immigration_travel_record: [
      says('visa|passport|immigration|uscis|i~?797|i~?94'),
      says('arrival|departure|admission record|notice of action'),
      says('traveler|applicant|alien registration number|uscis receipt number'),
    ],
  });
