/*
 * Holds a fixed list of invented documents, together with the shapes they are written in. The
 * helpers identifier, money and party build the common kinds of facts, while facts about places,
 * dates and general matters are written out in place. Dates of a document are day offsets, so
 * whoever reads the list has to add them to the current day. Only the outer array is frozen at
 * runtime; the entries and their facts are guarded by their readonly types alone.
 */
import type { DocType } from './metadata/document-type/document-types.ts';

/** One thing that a demo document says. */
export interface DemoFact {
  /**
   * Tells facts apart within a document, where no key occurs twice.
   */
  readonly factKey: string;
  /**
   * Not an identifier: the sale deed and the vehicle certificate both have a "Registration Number"
   * under different keys.
   */
  readonly label: string;
  /**
   * Text even for sums, as plain digits without separators or currency: the closing balance is
   * '48250.75'.
   */
  readonly value: string;
  readonly category: 'identifier' | 'location' | 'general' | 'date' | 'money' | 'party';
  /**
   * Optional even where the category suggests it: the admission date has 'date' here, while the
   * date of birth has only its category. The money helper sets 'amount'.
   */
  readonly valueType?: 'amount' | 'date';
}

/** A made-up document for a vault that is shown around. Its days count from today, so that it never grows old. */
export interface DemoDocument {
  /**
   * Unique in the list; a repeated key would make two documents indistinguishable by it.
   */
  readonly key: string;
  readonly originalName: string;
  /**
   * Includes the dot and repeats the ending of originalName, so both change together: 'PAN
   * Card.jpeg' goes with '.jpeg'.
   */
  readonly extension: string;
  /**
   * Left out only for the scan on which nothing was found, so readers must cope without it.
   */
  readonly docType?: DocType;
  /**
   * Free text that the compiler does not check against docType. 'Other' alone covers a utility
   * bill, a vehicle certificate, an invoice and a receipt.
   */
  readonly documentSubtype?: string;
  /** Null when nothing was found on it. */
  readonly documentTitle: string | null;
  readonly providerName?: string;
  /**
   * Missing on the unread scan and on the deleted receipt; elsewhere it is one of the two
   * constants below.
   */
  readonly ownerName?: string;
  /**
   * Negative days lie in the past: -20 on the payslip means issued twenty days ago.
   */
  readonly issueDateOffset?: number;
  /**
   * The sign decides between expired and still valid: the electricity bill at -2 is past its date,
   * the health policy at 21 is close to it and the passport at 1850 is far from it.
   */
  readonly expiryDateOffset?: number;
  /**
   * Set on the health policy only, where 14 falls a week before its expiry at 21.
   */
  readonly renewalDateOffset?: number;
  /**
   * The sale deed has this in place of an issue date.
   */
  readonly registrationDateOffset?: number;
  /**
   * Goes with the end offset and must be the smaller of the two: the bank statement runs from -60
   * to -30, a span of thirty days.
   */
  readonly statementPeriodStartOffset?: number;
  readonly statementPeriodEndOffset?: number;
  /**
   * In whole units of the currency with decimals, not in its smallest unit: 48_250.75. It need not
   * equal a money fact: the health policy has 22_400 here and a sum insured of 1000000.
   */
  readonly amount?: number;
  /**
   * Present on exactly those entries that have an amount. The type does not enforce the pair, so a
   * new entry has to give both.
   */
  readonly currency?: string;
  readonly pageCount: number;
  /**
   * The only value the type allows, so review, trash and expiry are told by the other properties
   * and not by the status.
   */
  readonly status: 'ready';
  readonly starred?: boolean;
  /**
   * Both entries that set this also give an extractionConfidence.
   */
  readonly reviewRequired?: boolean;
  /**
   * Zero is a real value here, used for the unread scan, so test for undefined and not for
   * falsiness. The other entry that gives it has 0.61.
   */
  readonly extractionConfidence?: number;
  readonly deleted?: boolean;
  /**
   * Given together with `deleted`, though the type does not tie the two.
   */
  readonly deletedReason?: string;
  /**
   * An empty array and never missing, so it can be looped over without a check.
   */
  readonly facts: readonly DemoFact[];
}

/** How the ids of documents made from these begin. */
export const DEMO_DOCUMENT_PREFIX = 'demo-doc-';

/**
 * Owners are in capitals, while the party facts write the same names in mixed case, so comparing
 * the two must ignore case.
 */
const MAIN_PERSON = 'TOVAN HARROWMONT';
const SECOND_PERSON = 'MELISA HARROWMONT';

/**
 * The value stays a string, which keeps leading zeros and blanks, as in '0000 1111 2222'. No
 * valueType is set.
 */
const identifier = (factKey: string, label: string, value: string): DemoFact => ({
  factKey,
  label,
  value,
  category: 'identifier',
});
/**
 * Takes the sum as text and does not format or check it, so callers pass bare digits with an
 * optional decimal point.
 */
const money = (factKey: string, label: string, value: string): DemoFact => ({
  factKey,
  label,
  value,
  category: 'money',
  valueType: 'amount',
});
/**
 * For people named in a document, such as a nominee, landlord or tenant; the issuing body goes
 * into providerName instead.
 */
const party = (factKey: string, label: string, value: string): DemoFact => ({
  factKey,
  label,
  value,
  category: 'party',
});

/**
 * Every type of document and every state that screens forget: waiting for review, expired, soon to expire, starred, in the
 * trash, and one of which nothing was read. Numbers look real and fail their check digits.
 */
export const DEMO_DOCUMENTS: readonly DemoDocument[] = Object.freeze([
  {
    key: 'passport',
    originalName: 'Passport - T Harrowmont.pdf',
    extension: '.pdf',
    docType: 'Identity',
    documentSubtype: 'Passport',
    documentTitle: 'Republic of India Passport',
    providerName: 'Ministry of External Affairs',
    ownerName: MAIN_PERSON,
    issueDateOffset: -1800,
    expiryDateOffset: 1850,
    pageCount: 2,
    status: 'ready',
    starred: true,
    facts: [
      identifier('passport_number', 'Passport Number', 'Z1234567'),
      {
        factKey: 'place_of_birth',
        label: 'Place of Birth',
        value: 'PUNE, MAHARASHTRA',
        category: 'location',
      },
      { factKey: 'nationality', label: 'Nationality', value: 'INDIAN', category: 'general' },
    ],
  },
  {
    key: 'pan',
    originalName: 'PAN Card.jpeg',
    extension: '.jpeg',
    docType: 'Identity',
    documentSubtype: 'PAN Card',
    documentTitle: 'Permanent Account Number Card',
    providerName: 'Income Tax Department',
    ownerName: MAIN_PERSON,
    pageCount: 1,
    status: 'ready',
    facts: [
      identifier('pan_number', 'PAN', 'AAAPZ1234C'),
      { factKey: 'date_of_birth', label: 'Date of Birth', value: '1991-04-18', category: 'date' },
    ],
  },
  {
    key: 'aadhaar',
    originalName: 'Aadhaar.pdf',
    extension: '.pdf',
    docType: 'Identity',
    documentSubtype: 'Aadhaar Card',
    documentTitle: 'Aadhaar',
    providerName: 'Unique Identification Authority of India',
    ownerName: SECOND_PERSON,
    pageCount: 1,
    status: 'ready',
    reviewRequired: true,
    extractionConfidence: 0.61,
    facts: [identifier('aadhaar_number', 'Aadhaar Number', '0000 1111 2222')],
  },
  {
    key: 'bank-statement',
    originalName: 'Statement Mar 2026.pdf',
    extension: '.pdf',
    docType: 'Banking',
    documentSubtype: 'Bank Statement',
    documentTitle: 'Savings Account Statement',
    providerName: 'Meridian Bank',
    ownerName: MAIN_PERSON,
    statementPeriodStartOffset: -60,
    statementPeriodEndOffset: -30,
    amount: 48_250.75,
    currency: 'INR',
    pageCount: 6,
    status: 'ready',
    facts: [
      identifier('account_number', 'Account Number', 'XXXXXX4417'),
      money('closing_balance', 'Closing Balance', '48250.75'),
    ],
  },
  {
    key: 'insurance',
    originalName: 'Health Policy 2026.pdf',
    extension: '.pdf',
    docType: 'Insurance',
    documentSubtype: 'Health Insurance Policy',
    documentTitle: 'Family Floater Health Policy',
    providerName: 'Northwind Assurance',
    ownerName: MAIN_PERSON,
    issueDateOffset: -320,
    expiryDateOffset: 21,
    renewalDateOffset: 14,
    amount: 22_400,
    currency: 'INR',
    pageCount: 12,
    status: 'ready',
    facts: [
      identifier('policy_number', 'Policy Number', 'NW-HLT-556231'),
      money('sum_insured', 'Sum Insured', '1000000'),
      party('nominee', 'Nominee', 'Melisa Harrowmont'),
    ],
  },
  {
    key: 'payslip',
    originalName: 'Payslip Feb 2026.pdf',
    extension: '.pdf',
    docType: 'Employment',
    documentSubtype: 'Pay Slip',
    documentTitle: 'Salary Slip — February 2026',
    providerName: 'Lumen Software Pvt. Ltd.',
    ownerName: MAIN_PERSON,
    issueDateOffset: -20,
    amount: 185_000,
    currency: 'INR',
    pageCount: 1,
    status: 'ready',
    facts: [
      identifier('employee_id', 'Employee ID', 'LMN-4471'),
      identifier('uan', 'UAN', '100200300400'),
      money('net_pay', 'Net Pay', '185000'),
    ],
  },
  {
    key: 'tax-return',
    originalName: 'ITR AY 2025-26.pdf',
    extension: '.pdf',
    docType: 'Tax',
    documentSubtype: 'Income Tax Return',
    documentTitle: 'Income Tax Return Acknowledgement',
    providerName: 'Income Tax Department',
    ownerName: MAIN_PERSON,
    issueDateOffset: -210,
    amount: 61_200,
    currency: 'INR',
    pageCount: 3,
    status: 'ready',
    facts: [
      { factKey: 'assessment_year', label: 'Assessment Year', value: '2025-26', category: 'general' },
      identifier('acknowledgement_number', 'Acknowledgement Number', '1122334455667788'),
    ],
  },
  {
    key: 'medical',
    originalName: 'Discharge Summary.pdf',
    extension: '.pdf',
    docType: 'Medical',
    documentSubtype: 'Discharge Summary',
    documentTitle: 'Inpatient Discharge Summary',
    providerName: 'Riverside General Hospital',
    ownerName: SECOND_PERSON,
    issueDateOffset: -95,
    amount: 74_300.5,
    currency: 'INR',
    pageCount: 4,
    status: 'ready',
    facts: [
      identifier('patient_id', 'Patient ID', 'RGH-88213'),
      {
        factKey: 'admission_date',
        label: 'Admission Date',
        value: '2025-10-28',
        category: 'date',
        valueType: 'date',
      },
    ],
  },
  {
    key: 'property',
    originalName: 'Sale Deed - Flat 906.pdf',
    extension: '.pdf',
    docType: 'Property',
    documentSubtype: 'Sale Deed',
    documentTitle: 'Deed of Sale — Tower 1, Flat 906',
    providerName: 'Office of the Sub-Registrar',
    ownerName: MAIN_PERSON,
    registrationDateOffset: -900,
    amount: 8_750_000,
    currency: 'INR',
    pageCount: 34,
    status: 'ready',
    facts: [
      identifier('registration_number', 'Registration Number', 'SR/2023/00918'),
      {
        factKey: 'property_location',
        label: 'Property Location',
        value: 'Tower 1, Flat 906, Riverbank Estate',
        category: 'location',
      },
      money('stamp_duty', 'Stamp Duty', '437500'),
    ],
  },
  {
    key: 'education',
    originalName: 'Degree Certificate.pdf',
    extension: '.pdf',
    docType: 'Education',
    documentSubtype: 'Degree Certificate',
    documentTitle: 'Bachelor of Engineering',
    providerName: 'Institute of Technology, Pune',
    ownerName: MAIN_PERSON,
    issueDateOffset: -3600,
    pageCount: 1,
    status: 'ready',
    facts: [identifier('roll_number', 'Roll Number', 'BE-2012-4417')],
  },
  {
    key: 'utility',
    originalName: 'Electricity Bill Mar.pdf',
    extension: '.pdf',
    docType: 'Other',
    documentSubtype: 'Utility Bill',
    documentTitle: 'Electricity Bill',
    providerName: 'Statewide Power Distribution',
    ownerName: MAIN_PERSON,
    issueDateOffset: -12,
    expiryDateOffset: -2,
    amount: 3120.4,
    currency: 'INR',
    pageCount: 2,
    status: 'ready',
    facts: [identifier('consumer_number', 'Consumer Number', 'SPD-9911-2280')],
  },
  {
    key: 'vehicle',
    originalName: 'RC Book.pdf',
    extension: '.pdf',
    docType: 'Other',
    documentSubtype: 'Vehicle Registration Certificate',
    documentTitle: 'Certificate of Registration',
    providerName: 'Regional Transport Office',
    ownerName: MAIN_PERSON,
    issueDateOffset: -1400,
    expiryDateOffset: 900,
    pageCount: 2,
    status: 'ready',
    facts: [identifier('vehicle_registration_number', 'Registration Number', 'MH-12-AB-0000')],
  },
  {
    key: 'invoice',
    originalName: 'Invoice 20260114.pdf',
    extension: '.pdf',
    docType: 'Other',
    documentSubtype: 'Invoice',
    documentTitle: 'Tax Invoice',
    providerName: 'Kestrel Interiors',
    ownerName: MAIN_PERSON,
    issueDateOffset: -45,
    amount: 129_999,
    currency: 'INR',
    pageCount: 1,
    status: 'ready',
    facts: [identifier('invoice_number', 'Invoice Number', 'KI-2026-0114')],
  },
  {
    key: 'legal',
    originalName: 'Rental Agreement.pdf',
    extension: '.pdf',
    docType: 'Legal',
    documentSubtype: 'Rental Agreement',
    documentTitle: 'Leave and License Agreement',
    providerName: 'Office of the Sub-Registrar',
    ownerName: MAIN_PERSON,
    issueDateOffset: -200,
    expiryDateOffset: 165,
    amount: 32_000,
    currency: 'INR',
    pageCount: 14,
    status: 'ready',
    facts: [party('landlord', 'Landlord', 'Belvin Quillfen'), party('tenant', 'Tenant', 'Tovan Harrowmont')],
  },
  {
    key: 'unclassified',
    originalName: 'Scan 2026-03-02.pdf',
    extension: '.pdf',
    documentTitle: null,
    pageCount: 1,
    status: 'ready',
    reviewRequired: true,
    extractionConfidence: 0,
    facts: [],
  },
  {
    key: 'deleted',
    originalName: 'Old Draft.pdf',
    extension: '.pdf',
    docType: 'Other',
    documentSubtype: 'Receipt',
    documentTitle: 'Superseded Receipt',
    providerName: 'Kestrel Interiors',
    pageCount: 1,
    status: 'ready',
    deleted: true,
    deletedReason: 'user_deleted',
    facts: [],
  },
] satisfies DemoDocument[]);
