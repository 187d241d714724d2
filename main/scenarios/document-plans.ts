/*
 * Describes the documents of the scenarios as plain data, which `makeDocuments` and
 * `makeProtectedDocuments` turn into full scenario documents. Most dates are offsets in days, so a
 * passport with 25 days left still has 25 days left whenever its plan is used. Facts are listed
 * either by a common name, filled in later from the document and its metadata, or ready made
 * through `fact` and `money`. Values such as an identifier stand in the metadata, in the text and
 * sometimes in a fact too, and nothing here checks that they agree, so they have to be changed
 * together.
 */
import {
  fact,
  type ScenarioDocument,
  type ScenarioFact,
  type ScenarioMetadata,
} from './scenario-document.ts';

/** A fact that says what the document's metadata says. */
export type CommonFact = 'title' | 'owner' | 'provider' | 'location' | 'identifier' | 'expiry' | 'renewal';

/** A document of a scenario with its dates in days from today. */
export interface DocumentPlan {
  /**
   * Becomes the id of the document unchanged, so two plans used together need different ids even
   * when all else is equal.
   */
  readonly id: string;
  /**
   * Becomes the original name of the document.
   */
  readonly file: string;
  /**
   * Used three times by `makeDocument`: as the title, as the first line of the raw text and, if
   * there is text, as the title in the metadata.
   */
  readonly title: string;
  readonly docType: string;
  /**
   * The common fact 'provider' takes its value from here, but its confidence from the metadata.
   */
  readonly providerName: string;
  /**
   * Negative for the past: -3400 lies a little over nine years back. Left out, the issue date is
   * null.
   */
  readonly issued?: number;
  /**
   * Positive for a document still valid, negative for one that has run out: -5 means five days
   * ago. Zero counts as today and not as missing.
   */
  readonly expires?: number;
  /**
   * The passport notice has 10 here and 25 in `expires`, so its renewal falls 15 days before the
   * expiry. The common fact 'renewal' needs this, or its value is an empty string.
   */
  readonly renews?: number;
  /**
   * Fixed calendar dates, unlike the offsets above, because the title and text of the statement
   * name the same month. They do not move with today.
   */
  readonly period?: readonly [start: string, end: string];
  /**
   * Also decides the currency: with an amount it is USD, without one both are null. Zero counts as
   * an amount.
   */
  readonly amount?: number;
  /**
   * Becomes the text source; 'qwen_vision_ocr' is used when it is left out.
   */
  readonly readBy?: string;
  /**
   * A share from 0 to 1. The locked statement has 0, as it has no text.
   */
  readonly ocrConfidence: number;
  /**
   * From 0.9 upwards `buildReliability` puts the document in the 'high' band, below that in
   * 'medium'.
   */
  readonly extractionConfidence: number;
  /** Never, unless given. */
  readonly reviewedDaysAgo?: number;
  /**
   * Sets both the status 'needs_review' and the review flag. Otherwise `makeDocument` adds neither
   * of the two members, rather than setting them to false.
   */
  readonly needsReview?: boolean;
  /**
   * Ignored when `text` is empty, since the document then gets empty metadata. A `documentTitle`
   * given here would win over `title`.
   */
  readonly metadata: ScenarioMetadata;
  /**
   * Their order is kept in the document. A bare name is looked up in `COMMON_FACTS`; a ready fact
   * goes through as it is.
   */
  readonly facts: readonly (CommonFact | ScenarioFact)[];
  /** Under which key the identifier is a fact. */
  readonly identifierKey?: string;
  /** What stands below the title. */
  readonly text: readonly string[];
  /**
   * Laid over the finished document last, so a member given here replaces the derived one whole,
   * the facts included.
   */
  readonly more?: Partial<ScenarioDocument>;
}

/**
 * Shared by metadata and text, so that the owner found in one also stands in the other.
 */
const OWNER = 'Automation Owner';
/**
 * Stands in the metadata, the text and the field pairs of the one plan that uses it.
 */
const MEMBER = 'MEERA ANAND KULKARNI';

/**
 * The value is text written by hand, such as '1250 USD', and is not derived from `amount`. The
 * insurance policy therefore states 1250 twice, while the tax transcript has only the fact of
 * 84500 USD and its document amount stays null.
 */
const money = (factKey: string, label: string, value: string, confidence: number) =>
  fact(factKey, label, value, 'financial', confidence, 'amount');

/**
 * A mixed set in which the states differ on purpose of the data: the passport and the deed need a
 * review and have no review date, while the other three were reviewed 2, 3 and 4 days ago. The
 * identifiers of those two, at 0.74 and 0.77, also lie below the 0.8 at which `buildReliability`
 * accepts an identifier. The policy gives its address as a fact of its own key instead of the
 * common 'location', and its renewal date reaches the document but not its facts.
 */
export const CORE: readonly DocumentPlan[] = [
  {
    id: 'e2e-passport-renewal',
    file: 'automation-passport-renewal.pdf',
    title: 'Automation Passport Renewal Notice',
    docType: 'Identity',
    providerName: 'United States Department of State',
    issued: -3400,
    expires: 25,
    renews: 10,
    ocrConfidence: 0.97,
    extractionConfidence: 0.91,
    needsReview: true,
    metadata: {
      documentSubtype: 'Passport Renewal',
      titleConfidence: 0.95,
      ownerName: OWNER,
      ownerConfidence: 0.91,
      primaryLocation: 'San Francisco, California',
      locationConfidence: 0.84,
      primaryIdentifier: { label: 'Passport Number', value: 'PZ4410E2E', confidence: 0.74 },
      expiryDateConfidence: 0.97,
    },
    identifierKey: 'passport_number',
    facts: ['title', 'owner', 'provider', 'location', 'identifier', 'expiry', 'renewal'],
    text: [
      `Applicant: ${OWNER}`,
      'Passport Number: PZ4410E2E',
      'Issued by the United States Department of State',
      'San Francisco, California',
      'This notice asks the applicant to renew the passport before it expires.',
    ],
  },
  {
    id: 'e2e-insurance-policy',
    file: 'securelife-home-policy.pdf',
    title: 'SecureLife Home Insurance Policy',
    docType: 'Insurance',
    providerName: 'SecureLife Insurance',
    issued: -335,
    expires: 82,
    renews: 67,
    amount: 1250,
    ocrConfidence: 0.94,
    extractionConfidence: 0.88,
    reviewedDaysAgo: 2,
    metadata: {
      documentSubtype: 'Home Insurance Policy',
      titleConfidence: 0.97,
      ownerName: OWNER,
      ownerConfidence: 0.89,
      primaryLocation: '44 Market Street, San Francisco, CA',
      locationConfidence: 0.87,
      primaryIdentifier: { label: 'Policy Number', value: 'HOP-8821-E2E', confidence: 0.92 },
      financialConfidence: 0.83,
    },
    identifierKey: 'policy_number',
    facts: [
      'title',
      'owner',
      'provider',
      'identifier',
      fact('coverage_address', 'Coverage Address', '44 Market Street, San Francisco, CA', 'location', 0.87),
      'expiry',
      money('premium_amount', 'Premium Amount', '1250 USD', 0.83),
    ],
    text: [
      `Named insured: ${OWNER}`,
      'Policy Number: HOP-8821-E2E',
      'Issued by SecureLife Insurance',
      '44 Market Street, San Francisco, CA',
      'This policy covers the home named above for one year.',
    ],
  },
  {
    id: 'e2e-tax-transcript',
    file: 'tax-transcript-2025.pdf',
    title: '2025 Federal Tax Transcript',
    docType: 'Tax',
    providerName: 'Internal Revenue Service',
    issued: -120,
    readBy: 'pdf_text_and_qwen_layout',
    ocrConfidence: 0.98,
    extractionConfidence: 0.9,
    reviewedDaysAgo: 3,
    metadata: {
      documentSubtype: 'Tax Transcript',
      titleConfidence: 0.96,
      ownerName: OWNER,
      ownerConfidence: 0.93,
      primaryIdentifier: { label: 'Tax Year', value: '2025', confidence: 0.86 },
      financialConfidence: 0.85,
    },
    identifierKey: 'tax_year',
    facts: [
      'title',
      'owner',
      'provider',
      'identifier',
      money('adjusted_gross_income', 'Adjusted Gross Income', '84500 USD', 0.85),
    ],
    text: [
      `Taxpayer: ${OWNER}`,
      'Tax Year: 2025',
      'Issued by the Internal Revenue Service',
      'Adjusted Gross Income: 84500 USD',
      'This transcript shows the return as it was filed.',
    ],
  },
  {
    id: 'e2e-bank-statement',
    file: 'bank-statement-may-2026.pdf',
    title: 'May 2026 Checking Statement',
    docType: 'Banking',
    providerName: 'Northstar Bank',
    issued: -36,
    period: ['2026-05-01', '2026-05-31'],
    amount: 3488.25,
    readBy: 'pdf_text_and_qwen_layout',
    ocrConfidence: 0.96,
    extractionConfidence: 0.87,
    reviewedDaysAgo: 4,
    metadata: {
      documentSubtype: 'Checking Statement',
      titleConfidence: 0.96,
      ownerName: OWNER,
      ownerConfidence: 0.9,
      primaryIdentifier: { label: 'Account Number Ending', value: '7788', confidence: 0.81 },
      financialConfidence: 0.88,
    },
    identifierKey: 'account_number_last_four',
    facts: [
      'title',
      'owner',
      'provider',
      'identifier',
      fact('statement_start_date', 'Statement Start Date', '2026-05-01', 'date', 0.88, 'date'),
      fact('statement_end_date', 'Statement End Date', '2026-05-31', 'date', 0.88, 'date'),
      money('ending_balance', 'Ending Balance', '3488.25 USD', 0.88),
    ],
    text: [
      `Account holder: ${OWNER}`,
      'Account Number Ending: 7788',
      'Issued by Northstar Bank',
      'Ending Balance: 3488.25 USD',
      'This statement covers 1 May 2026 to 31 May 2026.',
    ],
  },
  {
    id: 'e2e-property-deed',
    file: 'property-deed-austin.pdf',
    title: 'Warranty Deed Austin Property',
    docType: 'Property',
    providerName: 'Travis County Clerk',
    issued: -800,
    ocrConfidence: 0.92,
    extractionConfidence: 0.84,
    needsReview: true,
    metadata: {
      documentSubtype: 'Warranty Deed',
      titleConfidence: 0.94,
      ownerName: OWNER,
      ownerConfidence: 0.82,
      primaryLocation: '120 Congress Avenue, Austin, Texas',
      locationConfidence: 0.93,
      primaryIdentifier: { label: 'Instrument Number', value: 'WD-2026-E2E', confidence: 0.77 },
    },
    identifierKey: 'instrument_number',
    facts: [
      'title',
      'owner',
      fact('grantor', 'Grantor', 'Lone Star Land Company', 'organization', 0.89),
      'provider',
      'location',
      'identifier',
    ],
    text: [
      `Grantee: ${OWNER}`,
      'Grantor: Lone Star Land Company',
      'Instrument Number: WD-2026-E2E',
      'Recorded by the Travis County Clerk',
      '120 Congress Avenue, Austin, Texas',
      'This deed conveys the property named above with a general warranty.',
    ],
  },
];

/**
 * The doubt lies in the title alone: 0.61 for it, against 0.82 or more for owner, identifier and
 * expiry. As `needsReview` is left out, `buildReliability` still calls the document accepted, in
 * the 'medium' band because 0.89 is just under 0.9. The garbled title also becomes the first line
 * of the raw text and the value of the title fact, so tidying it would take away what sets this
 * plan apart.
 */
export const LOW_CONFIDENCE_TITLE: readonly DocumentPlan[] = [
  {
    id: 'e2e-low-confidence-title',
    file: 'noisy-passport-title.pdf',
    title: '3н чечі₴ a 36 yes i, This passport contains 36 pages.',
    docType: 'Identity',
    providerName: 'Passport Authority',
    issued: -1500,
    expires: 160,
    ocrConfidence: 0.71,
    extractionConfidence: 0.89,
    metadata: {
      documentSubtype: 'Passport',
      titleConfidence: 0.61,
      ownerName: OWNER,
      ownerConfidence: 0.84,
      primaryIdentifier: { label: 'Passport Number', value: 'NOISY-4410', confidence: 0.82 },
      expiryDateConfidence: 0.87,
    },
    identifierKey: 'passport_number',
    facts: ['title', 'owner', 'provider', 'identifier', 'expiry'],
    text: [
      `Holder: ${OWNER}`,
      'Passport Number: NOISY-4410',
      'Issued by the Passport Authority',
      'The visible title area of this page is noisy.',
    ],
  },
];

/**
 * Besides the usual members this plan brings field pairs and a trace of the reading through
 * `more`, which `makeDocument` copies without deriving anything. The `count` of 3 in the trace is
 * the number of field pairs, so a pair added or removed changes both. The source named in the
 * trace is the same string as `readBy`.
 */
export const EPFO_REGRESSION: readonly DocumentPlan[] = [
  {
    id: 'e2e-epfo-regression',
    file: 'epfo-regression.pdf',
    title: 'EPFO Member KYC Record',
    docType: 'Employment',
    providerName: "Employees' Provident Fund Organisation",
    issued: -30,
    readBy: 'native_ocr_anchor_fast_path',
    ocrConfidence: 0.94,
    extractionConfidence: 0.9,
    reviewedDaysAgo: 1,
    metadata: {
      documentSubtype: 'Member KYC Record',
      titleConfidence: 0.96,
      ownerName: MEMBER,
      ownerConfidence: 0.93,
      primaryIdentifier: { label: 'UAN', value: '100200300400', confidence: 0.9 },
    },
    identifierKey: 'uan',
    facts: [
      'title',
      'owner',
      'provider',
      'identifier',
      fact('kyc_status', 'KYC Status', 'Yes', 'general', 0.9),
    ],
    text: [
      "Employees' Provident Fund Organisation",
      `Member Name: ${MEMBER}`,
      'KYC Status: Yes',
      'UAN: 100200300400',
      'The organisation issued this record about the member.',
    ],
    more: {
      fieldPairs: [
        { label: 'Member Name', value: MEMBER },
        { label: 'UAN', value: '100200300400' },
        { label: 'KYC status', value: 'Yes' },
      ],
      ocrTrace: [
        { stage: 'native_anchor_fast_path', source: 'native_ocr_anchor_fast_path', eligible: true },
        {
          stage: 'qwen_vision_field_pair_schema',
          rawTextSource: 'native_ocr_anchor_fast_path',
          count: 3,
        },
      ],
    },
  },
];

/**
 * Three facts are locations: the premises at 0.94, the notices at 0.78 and the payments at 0.76.
 * The metadata names the premises as the primary one, with the same 0.94, so the highest
 * confidence and the primary location agree. Tenant and landlord take the places of the common
 * owner and provider facts. Issued 14 days ago and expiring in 351, the lease spans 365 days,
 * which fits the one year in its text.
 */
export const LOCATION_HEAVY_AGREEMENT: readonly DocumentPlan[] = [
  {
    id: 'e2e-agreement-location',
    file: 'lease-agreement-multiple-locations.pdf',
    title: 'Residential Lease Agreement',
    docType: 'Legal',
    providerName: 'Acme Property Management',
    issued: -14,
    expires: 351,
    ocrConfidence: 0.93,
    extractionConfidence: 0.86,
    metadata: {
      documentSubtype: 'Lease Agreement',
      titleConfidence: 0.96,
      ownerName: OWNER,
      ownerConfidence: 0.85,
      primaryLocation: '221B Baker Street, Austin, Texas',
      locationConfidence: 0.94,
      primaryIdentifier: { label: 'Agreement Reference', value: 'LEASE-E2E-2026', confidence: 0.79 },
    },
    identifierKey: 'agreement_reference',
    facts: [
      'title',
      fact('tenant', 'Tenant', OWNER, 'person', 0.85),
      fact('landlord', 'Landlord', 'Acme Property Management', 'organization', 0.9),
      fact('premises_location', 'Premises Location', '221B Baker Street, Austin, Texas', 'location', 0.94),
      fact('notice_address', 'Notice Address', '900 Legal Plaza, Dallas, Texas', 'location', 0.78),
      fact('payment_address', 'Payment Address', 'PO Box 1200, Houston, Texas', 'location', 0.76),
      'identifier',
    ],
    text: [
      `Tenant: ${OWNER}`,
      'Landlord: Acme Property Management',
      'Agreement Reference: LEASE-E2E-2026',
      'Premises: 221B Baker Street, Austin, Texas',
      'Notices: 900 Legal Plaza, Dallas, Texas',
      'Payments: PO Box 1200, Houston, Texas',
      'The landlord lets the premises to the tenant for one year.',
    ],
  },
];

/**
 * All that the two certificates have in common. Leaving `id` and `file` out of the type makes the
 * compiler demand both wherever this is spread into a plan. The spread is shallow, so both plans
 * hold the same metadata, facts and text, and a change in place would show in both.
 */
const CERTIFICATE: Omit<DocumentPlan, 'id' | 'file'> = {
  title: 'Duplicate Insurance Certificate',
  docType: 'Insurance',
  providerName: 'SecureLife Insurance',
  issued: -45,
  expires: 180,
  ocrConfidence: 0.95,
  extractionConfidence: 0.88,
  reviewedDaysAgo: 1,
  metadata: {
    documentSubtype: 'Insurance Certificate',
    titleConfidence: 0.96,
    ownerName: OWNER,
    ownerConfidence: 0.9,
    primaryIdentifier: { label: 'Policy Number', value: 'DUP-4410-E2E', confidence: 0.91 },
  },
  identifierKey: 'policy_number',
  facts: ['title', 'owner', 'provider', 'identifier', 'expiry'],
  text: [
    `Named insured: ${OWNER}`,
    'Policy Number: DUP-4410-E2E',
    'Issued by SecureLife Insurance',
    'This certificate confirms that the policy is in force.',
  ],
};

/**
 * Title, dates, identifier, facts and text are equal in the two, and only id and file name tell
 * them apart. A difference put into one of them would end the duplicate.
 */
export const DUPLICATES: readonly DocumentPlan[] = [
  { ...CERTIFICATE, id: 'e2e-duplicate-original', file: 'duplicate-insurance-certificate.pdf' },
  { ...CERTIFICATE, id: 'e2e-duplicate-copy', file: 'duplicate-insurance-certificate-copy.pdf' },
];

/**
 * Ran out five days ago, and with -3650 for the issue its validity spans 3645 days. The provider
 * is named in the plan and in the text but left out of the facts.
 */
export const EXPIRED: readonly DocumentPlan[] = [
  {
    id: 'e2e-expired-passport',
    file: 'expired-passport-alert.pdf',
    title: 'Expired Passport Alert',
    docType: 'Identity',
    providerName: 'Passport Authority',
    issued: -3650,
    expires: -5,
    ocrConfidence: 0.94,
    extractionConfidence: 0.9,
    reviewedDaysAgo: 2,
    metadata: {
      documentSubtype: 'Passport',
      titleConfidence: 0.96,
      ownerName: OWNER,
      ownerConfidence: 0.88,
      primaryIdentifier: { label: 'Passport Number', value: 'EXP-4410', confidence: 0.87 },
      expiryDateConfidence: 0.93,
    },
    identifierKey: 'passport_number',
    facts: ['title', 'owner', 'identifier', 'expiry'],
    text: [
      `Holder: ${OWNER}`,
      'Passport Number: EXP-4410',
      'Issued by the Passport Authority',
      'This passport is no longer valid for travel.',
    ],
  },
];

/**
 * The base of the three plans below. From -3630 to 20 it spans 3650 days, and the renewed
 * passport, from -10 to 3640, spans the same. The number K1234567 has to read alike in the
 * metadata and the text: the renewed plan sets a new one in its metadata and swaps it in the text
 * by `replace`, which leaves a line unchanged without complaint when the old number is not found.
 */
const OLD_PASSPORT: DocumentPlan = {
  id: 'e2e-old-passport',
  file: 'passport.pdf',
  title: 'Passport',
  docType: 'Identity',
  providerName: 'Republic of Velmora',
  issued: -3630,
  expires: 20,
  ocrConfidence: 0.95,
  extractionConfidence: 0.92,
  reviewedDaysAgo: 30,
  metadata: {
    documentSubtype: 'Passport',
    titleConfidence: 0.96,
    ownerName: OWNER,
    ownerConfidence: 0.94,
    primaryIdentifier: { label: 'Passport Number', value: 'K1234567', confidence: 0.94 },
    expiryDateConfidence: 0.95,
  },
  identifierKey: 'passport_number',
  facts: [
    'title',
    'owner',
    'provider',
    'identifier',
    'expiry',
    fact('date_of_birth', 'Date of Birth', '1991-04-18', 'date', 0.95, 'date'),
  ],
  text: [
    'REPUBLIC OF VELMORA',
    `Holder: ${OWNER}`,
    'Passport Number: K1234567',
    'Date of Birth: 1991-04-18',
    'This passport remains the property of the republic that issued it.',
  ],
};

/** A passport that runs out, its photograph, and the one that took its place. */
export const RENEWED_PASSPORT: readonly DocumentPlan[] = [
  OLD_PASSPORT,
  { ...OLD_PASSPORT, id: 'e2e-old-passport-photograph', file: 'passport-photograph.jpg' },
  {
    ...OLD_PASSPORT,
    id: 'e2e-new-passport',
    file: 'passport-renewed.pdf',
    issued: -10,
    expires: 3640,
    metadata: {
      ...OLD_PASSPORT.metadata,
      primaryIdentifier: { label: 'Passport Number', value: 'Z7654321', confidence: 0.94 },
    },
    text: OLD_PASSPORT.text.map((line) => line.replace('K1234567', 'Z7654321')),
  },
];

/**
 * The provider fact is written out here because the common one would take its confidence from the
 * metadata, which gives none, and so fall back to 0.97 instead of the 0.79 wanted. Owner at 0.69
 * and identifier at 0.66 are low as well, and 0.68 for the extraction puts the document in the
 * 'medium' band.
 */
export const NEEDS_REVIEW: readonly DocumentPlan[] = [
  {
    id: 'e2e-needs-review-policy',
    file: 'needs-review-policy.pdf',
    title: 'Low Confidence Insurance Policy',
    docType: 'Insurance',
    providerName: 'SecureLife Insurance',
    issued: -20,
    expires: 45,
    ocrConfidence: 0.76,
    extractionConfidence: 0.68,
    needsReview: true,
    metadata: {
      documentSubtype: 'Insurance Policy',
      titleConfidence: 0.82,
      ownerName: OWNER,
      ownerConfidence: 0.69,
      primaryIdentifier: { label: 'Policy Number', value: 'NR-4410-E2E', confidence: 0.66 },
      expiryDateConfidence: 0.7,
    },
    identifierKey: 'policy_number',
    facts: [
      'title',
      'owner',
      fact('provider_name', 'Provider / Issuer', 'SecureLife Insurance', 'organization', 0.79),
      'identifier',
      'expiry',
    ],
    text: [
      `Named insured: ${OWNER}`,
      'Policy Number: NR-4410-E2E',
      'Issued by SecureLife Insurance',
      'Parts of this policy could hardly be read.',
    ],
  },
];

/**
 * With no text, `makeDocument` leaves the metadata empty and the raw text holds the title alone.
 * `makeProtectedDocuments` then blanks that text and adds the status, the password state and the
 * blocked pipeline, none of which `makeDocuments` would supply. No dates are given, so all of them
 * come out null.
 */
export const PASSWORD_PROTECTED: readonly DocumentPlan[] = [
  {
    id: 'e2e-password-required',
    file: 'locked-bank-statement.pdf',
    title: 'locked bank statement',
    docType: 'Banking',
    providerName: 'Northstar Bank',
    readBy: 'password_required',
    ocrConfidence: 0,
    extractionConfidence: 0,
    metadata: {},
    facts: [],
    text: [],
  },
];
