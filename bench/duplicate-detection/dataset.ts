/*
 * Builds a hand-written set of documents whose relations to one another are known, and the verdict
 * expected for chosen pairs of them. The constants made with `kind` say what sort of paper
 * something is; `sample` joins a kind with lines, identifiers and an owner, and the small builders
 * on top of it fix what a group of papers has in common and take what differs as parameters.
 * `DOCUMENTS` gathers the results, and `openSampleVault` hands them to `openVault` as two maps
 * under the same ids. `EXPECTATIONS` refers to documents by id alone, so renaming one means
 * changing its pairs too.
 */
import type { Verdict } from '@korvano/shared/duplicates/relation-types.ts';
import { type MeasuredVault, openVault } from './pipeline.ts';

/**
 * One value found on a document, under a key that says what it is. A key may occur twice on one
 * document, as on 'passport-renewed' and 'multi-value-id'.
 */
export interface SampleFact {
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  /**
   * `factOf` puts the value in lower case and does nothing more: 'PT-88213' becomes 'pt-88213',
   * but the spaces of '2345 6789 0123' stay, so it still differs from '234567890123'.
   */
  readonly normalizedValue: string;
  /**
   * 'identifier' unless the caller of `factOf` says otherwise; the father's name on
   * 'aadhaar-sibling' is the one 'person'.
   */
  readonly category: 'identifier' | 'person';
}

/** A document as the vault holds it, its fields written by hand. */
export interface SampleDocument {
  /**
   * Has to be unique within `DOCUMENTS`, because it is the key of both maps in `openSampleVault`:
   * a second document with the same id would silently replace the first.
   */
  readonly id: string;
  readonly originalName: string;
  /** Stands for a digest: the same on two that are one file. */
  readonly sha256: string;
  /**
   * Issuer, title and then the lines, one per row, as `sample` joins them. The blank captures, the
   * two cards with a VID and the misread warranty replace or extend it afterwards.
   */
  readonly rawText: string;
  /**
   * Fields as they were read from the page. Nothing derives them from `rawText`, so an amount or a
   * date has to reach both; the builders see to that by taking it once and using it twice.
   */
  readonly metadataCore: Readonly<Record<string, unknown>>;
  readonly facts: readonly SampleFact[];
}

/**
 * What a document owes to its sort and not to its content. The subtype serves three times: as a
 * field, as the label of the profile and as the second line of the text.
 */
interface Kind {
  readonly docType: string;
  readonly documentSubtype: string;
  readonly profile: string;
  readonly issuer: string;
}

interface Sample {
  /**
   * The text below issuer and title. Neither identifiers nor owner are added to it, so a number or
   * name that is to be readable on the page must be written here as well.
   */
  readonly lines: readonly string[];
  /**
   * In the order of the first three parameters of `factOf`, into which `sample` spreads each
   * tuple; the category then falls back to 'identifier'.
   */
  readonly identifiers?: readonly (readonly [factKey: string, label: string, value: string])[];
  /**
   * Left out, it means the usual subject. Null means that nobody is named, and `ownerName` is then
   * missing from the metadata, as on 'anonymous-notice'.
   */
  readonly owner?: string | null;
  /**
   * Spread in last, so a key given here wins over the one `sample` sets itself.
   */
  readonly core?: Readonly<Record<string, unknown>>;
  /**
   * Comes as a finished fact, because its category is not the default one, and is placed after the
   * identifiers.
   */
  readonly person?: SampleFact;
}

/**
 * Owner of each sample that passes no `owner` of its own.
 */
const SUBJECT = 'Ilan Merrowby';
const SECOND_PERSON = 'Petra Vosslund';
/**
 * Has surname, home and father in common with the subject, but another card number.
 * 'aadhaar-sibling' thus checks that a shared household does not relate two cards: the verdict
 * expected is 'unrelated'.
 */
const SIBLING = 'Tamsin Merrowby';
const FATHER = 'Corin Merrowby';
const MOTHER = 'Selma Merrowby';
const DOCTOR = 'Dr Odette Farnham';
/**
 * Kept as two lines because the page prints them one below the other; the metadata holds them
 * joined by a comma as a single address.
 */
const HOME = ['14 Lantern Street, Harbour Ward', 'Pune 411001'];
const NEW_HOME = ['92 Quarry Road, Mill Colony', 'Nagpur 440001'];

/**
 * All four parameters are strings, so the compiler does not notice two that are swapped.
 */
const kind = (docType: string, documentSubtype: string, profile: string, issuer: string): Kind => ({
  docType,
  documentSubtype,
  profile,
  issuer,
});

const AADHAAR = kind(
  'Identity Document',
  'Aadhaar Card',
  'aadhaar_card',
  'Unique Identification Authority of India',
);
/**
 * Has the type of the Aadhaar card but its own profile and issuer. Two identity papers of one
 * person are expected to be 'similar', not versions of each other.
 */
const PAN = kind('Identity Document', 'PAN Card', 'pan_card', 'Income Tax Department');
const LICENCE = kind('Driving Licence', 'Driving Licence', 'driving_licence', 'Regional Transport Office');
const invoiceOf = (vendor: string) => kind('Invoice', 'Tax Invoice', 'invoice', vendor);
const RECEIPT = kind('Receipt', 'Cash Receipt', 'receipt', 'Metro Home Appliances');
const ORDER = kind('Purchase Order', 'Purchase Order', 'purchase_order', 'Acme Ltd');
const STATEMENT = kind('Bank Statement', 'Savings Statement', 'bank_statement', 'Cascade Trust Bank');
const LOAN = kind('Loan Statement', 'Home Loan Statement', 'loan_statement', 'Cascade Trust Bank');
const POLICY = kind('Insurance Policy', 'Motor Policy', 'insurance_policy', 'Shield General Insurance');
/**
 * Same issuer as the policy, with a type and profile of its own. What ties a claim to its policy
 * is the policy number among its facts.
 */
const CLAIM = kind('Insurance Claim', 'Claim Intimation', 'insurance_claim', 'Shield General Insurance');
const PRESCRIPTION = kind('Medical Record', 'Prescription', 'medical_record', 'City Care Clinic');
/**
 * Shares type and profile with the prescription and differs in subtype and issuer, so 'rx-a' and
 * 'lab-report' meet as two papers of one broad sort, expected to be 'similar'.
 */
const LAB = kind('Medical Record', 'Lab Report', 'medical_record', 'Precision Diagnostics');
const PASSPORT = kind('Passport', 'Passport', 'passport', 'Republic of Velmora');
const VISA = kind('Visa', 'Entry Visa', 'visa', 'Embassy of the Republic of Velmora');
const BOARDING = kind('Travel Document', 'Boarding Pass', 'boarding_pass', 'Kestrel Airways');
const PAYSLIP = kind('Payslip', 'Monthly Payslip', 'payslip', 'Acme Ltd');
const WAGES = kind('Tax Form', 'W-2', 'tax_form', 'Globex Inc');
const POWER = kind('Utility Bill', 'Electricity Bill', 'utility_bill', 'Metro Power Distribution');
const WARRANTY = kind('Warranty', 'Warranty Certificate', 'warranty', 'Acme Appliances');
const PROPERTY_TAX = kind('Tax Receipt', 'Property Tax Receipt', 'property_tax', 'Municipal Corporation');
const MARKSHEET = kind('Education Record', 'Marksheet', 'marksheet', 'State Board of Examinations');
const LEASE = kind('Agreement', 'Rental Agreement', 'legal_agreement', 'Metro Realty');
const LETTER = kind('Letter', 'Customer Notice', 'correspondence', 'Cascade Trust Bank');
/**
 * Only the subtype differs from `STATEMENT`. Although 'multi-value-id' also carries the account
 * number of the October statement, the two are expected to be 'similar' and not versions.
 */
const CONFIRMATION = kind('Bank Statement', 'Account Confirmation', 'bank_statement', 'Cascade Trust Bank');
const ALLOTMENT = kind('Other', 'Allotment', 'other', 'Riverside Housing Authority');
const FILING = kind('Court Filing', 'Court Filing', 'legal_filing', 'District Court of Eastmarch');
const APPLICATION = kind('Application', 'Application Form', 'application', 'Velmora Passport Office');
/**
 * Another subtype, and with it another title in the text, while the profile id stays
 * 'application'. Form and acknowledgement share their application number too and are still two
 * papers.
 */
const ACKNOWLEDGEMENT = { ...APPLICATION, documentSubtype: 'Acknowledgement Letter' };
const NOTICE = kind('Notice', 'Public Notice', 'other', 'Municipal Corporation');

const factOf = (
  factKey: string,
  label: string,
  value: string,
  category: SampleFact['category'] = 'identifier',
): SampleFact => ({ factKey, label, value, normalizedValue: value.toLowerCase(), category });

/**
 * Turns a kind and its particulars into a document. File name and digest are derived from the id,
 * so two calls with different ids never share a digest. Two records of one file are made by
 * copying a finished document and keeping its `sha256`, as `DOCUMENTS` does with `cardA`.
 */
function sample(id: string, of: Kind, { lines, identifiers = [], owner = SUBJECT, core, person }: Sample) {
  const title = of.documentSubtype;
  return {
    id,
    originalName: `${id}.pdf`,
    sha256: `sha-${id}`,
    rawText: [of.issuer, title, ...lines].join('\n'),
    metadataCore: {
      docType: of.docType,
      documentSubtype: title,
      documentProfile: { id: of.profile, label: title },
      providerName: of.issuer,
      ...(owner && { ownerName: owner }),
      ...core,
    },
    facts: [...identifiers.map((fact) => factOf(...fact)), ...(person ? [person] : [])],
  } satisfies SampleDocument;
}

/**
 * The same content under a new id, file name and digest, so only the content can show that both
 * are one paper: 'pan-a' gives 'pan-a-rescan' with the digest 'sha-pan-a-rescan'. Metadata and
 * facts are the very objects of the source, not copies, so changing them in place would change
 * both documents.
 */
const scannedAgain = (source: SampleDocument, id = `${source.id}-rescan`): SampleDocument => ({
  ...source,
  id,
  originalName: `${id}.pdf`,
  sha256: `sha-${id}`,
});

/**
 * The number is taken as written, spaces included, into both the fact and the text. Owner and home
 * can be exchanged separately: the same number with another home is expected to be a 'version',
 * another number with the same home 'unrelated'.
 */
const aadhaar = (id: string, number: string, owner = SUBJECT, home = HOME, person?: SampleFact) =>
  sample(id, AADHAAR, {
    owner,
    identifiers: [['aadhaar_number', 'Aadhaar Number', number]],
    core: { address: home.join(', ') },
    lines: [
      `Name: ${owner}`,
      `Father: ${FATHER}`,
      `Aadhaar Number: ${number}`,
      ...home,
      'Proof of identity, not of citizenship',
      'Verify online with the secure code',
    ],
    ...(person && { person }),
  });
/**
 * A scan on which only the heading could be read. `sample` would still print issuer and title, so
 * the text is replaced by the heading alone; no identifier is left, and the heading also stands as
 * the owner. Two of these have equal text and are nevertheless expected to be only 'similar', as
 * nothing in them points to one particular card.
 */
const blankCapture = (id: string) => ({
  ...sample(id, AADHAAR, { owner: 'Government of India', lines: [] }),
  rawText: 'Government of India',
});

/**
 * The number is fixed and the expiry date varies, which makes two licences versions of one. The
 * metadata keeps the date as given, while the page shows its parts in reverse: '2024-03-31' is
 * printed as '31/03/2024'.
 */
const licence = (id: string, expiryDate: string) =>
  sample(id, LICENCE, {
    identifiers: [['license_number', 'DL No', 'MH1220190012345']],
    core: { expiryDate },
    lines: [
      'DL No: MH1220190012345',
      `Holder: ${SUBJECT}`,
      `Valid till: ${expiryDate.split('-').reverse().join('/')}`,
      'Authorised to drive motor cycles with gear and light motor vehicles',
    ],
  });

/**
 * The invoice number is the same whoever the vendor is, so it cannot decide alone. 'Acme Ltd' and
 * 'Acme Limited' with 18,400 each are expected to be a 'duplicate', but 'Globex Inc' with 2,950
 * only 'similar'. The metadata holds the amount as a number; the page prints it with two decimals,
 * as '18400.00'.
 */
const invoice = (id: string, vendor: string, amount: number, goods: readonly string[]) =>
  sample(id, invoiceOf(vendor), {
    identifiers: [['invoice_number', 'Invoice No', 'INV-2024-0117']],
    core: { amount },
    lines: [
      'Invoice No: INV-2024-0117',
      'GSTIN 27AAACA1111A1Z5',
      `Billed to ${SUBJECT}`,
      ...goods,
      `Total payable ${amount.toFixed(2)}`,
    ],
  });
const CHAIRS = ['Office chairs with armrests, four pieces', 'Delivery and assembly included'];

/**
 * Shop and buyer stay the same while number, amount and goods change. Two purchases in one shop
 * are expected to be 'unrelated', a stricter verdict than two invoices get.
 */
const receipt = (id: string, number: string, amount: number, goods: string) =>
  sample(id, RECEIPT, {
    identifiers: [['receipt_number', 'Receipt No', number]],
    core: { amount },
    lines: [`Receipt No: ${number}`, `Sold to ${SUBJECT}`, goods, `Paid in cash ${amount.toFixed(2)}`],
  });

/**
 * The month comes as a pair: the name for the page and the first day for the metadata. Both must
 * mean the same month of 2024, as the year is fixed in the printed line. Another month of one
 * account is expected to be a 'version', the same month of another account 'unrelated'. The
 * closing balance is a string here, unlike the amounts of other builders.
 */
const statement = (
  id: string,
  [month, statementStartDate]: readonly [string, string],
  closingBalance: string,
  { account = '50012345678901', owner = SUBJECT } = {},
) =>
  sample(id, STATEMENT, {
    owner,
    identifiers: [['account_number', 'Account Number', account]],
    core: { statementStartDate, closingBalance },
    lines: [
      `Account holder: ${SUBJECT}`,
      `Account Number: ${account}`,
      `Statement for ${month} 2024`,
      'Salary credited, rent transferred, groceries, electricity, pharmacy',
      `Closing balance ${closingBalance}`,
    ],
  });
/**
 * Without `as const` this would be a list of strings of unknown length, which `statement` does not
 * accept as a pair.
 */
const OCTOBER = ['October', '2024-10-01'] as const;
const NOVEMBER = ['November', '2024-11-01'] as const;

/**
 * Premium and expiry date change under a lasting policy number, as they do at a renewal, so the
 * two years are expected to be versions.
 */
const policy = (id: string, amount: number, expiryDate: string) =>
  sample(id, POLICY, {
    identifiers: [['policy_number', 'Policy No', 'POL-77881234']],
    core: { amount, expiryDate },
    lines: [
      'Policy No: POL-77881234',
      `Insured: ${SUBJECT}`,
      'Own damage, third party liability, personal accident',
      `Premium ${amount.toFixed(2)}`,
      `Valid until ${expiryDate}`,
    ],
  });

/**
 * Carries two identifiers: its own number, which tells claims apart, and the number of the policy.
 * The second links 'claim-a' to 'claim-b' and to 'policy-2023', and each time the verdict expected
 * is 'similar', because a shared reference does not make two papers one.
 */
const claim = (id: string, number: string, loss: string) =>
  sample(id, CLAIM, {
    identifiers: [
      ['claim_number', 'Claim No', number],
      ['policy_number', 'Policy No', 'POL-77881234'],
    ],
    lines: [`Claim No: ${number}`, 'Policy No: POL-77881234', `Claimant ${SUBJECT}`, loss],
  });

/**
 * Doctor, medicine and advice are the same for everybody, so the prescriptions of two patients
 * read almost alike. Owner and patient number have to outweigh the text: 'rx-a' and
 * 'rx-other-patient' are expected to be 'unrelated'.
 */
const prescription = (id: string, owner: string, patient: string) =>
  sample(id, PRESCRIPTION, {
    owner,
    identifiers: [['patient_id', 'Patient ID', patient]],
    lines: [
      DOCTOR,
      `Patient: ${owner}`,
      `Patient ID: ${patient}`,
      'Amoxicillin capsules three times daily after meals',
      'Drink plenty of water and rest',
    ],
  });

/**
 * Both legs of a journey have booking reference and passenger in common and differ in flight and
 * route alone. They are expected to be 'similar', since neither takes the place of the other.
 */
const boardingPass = (id: string, flight: string, leg: string) =>
  sample(id, BOARDING, {
    identifiers: [['booking_reference', 'Booking Reference', 'QX7RT2']],
    lines: [
      'Booking Reference: QX7RT2',
      `Passenger ${SUBJECT}`,
      flight,
      leg,
      'Gate closes twenty minutes before departure',
    ],
  });

/**
 * The month is printed by name and given again as a date, and the caller has to keep the two in
 * step. A new month under the same employee number is expected to be a 'version'.
 */
const payslip = (id: string, month: string, statementStartDate: string, amount: number) =>
  sample(id, PAYSLIP, {
    identifiers: [['employee_id', 'Employee Id', 'EMP-44718']],
    core: { statementStartDate, amount },
    lines: [
      `Payslip for ${month} 2024`,
      'Employee Id: EMP-44718',
      `Employee ${SUBJECT}`,
      `Gross pay ${amount.toFixed(2)}`,
      'Basic salary, house rent allowance, provident fund',
    ],
  });

/**
 * The units appear only in the text, whereas the amount is in the metadata as well. Consumer
 * number and wording stay fixed, so period, units and amount are what sets two bills apart.
 */
const powerBill = (id: string, month: string, statementStartDate: string, units: number, amount: number) =>
  sample(id, POWER, {
    identifiers: [['consumer_number', 'Consumer No', '170012349876']],
    core: { statementStartDate, amount },
    lines: [
      'Consumer No: 170012349876',
      `Consumer ${SUBJECT}`,
      `Billing period ${month} 2024`,
      `Units consumed ${units}`,
      'Energy charges, fixed charges, electricity duty',
      `Amount payable ${amount.toFixed(2)}`,
    ],
  });

/**
 * Has no identifiers, so `facts` is empty, and two letters share even their metadata. With
 * greeting and closing the same as well, only `body` can tell 'letter-a' from 'letter-b'.
 */
const letter = (id: string, body: readonly string[]) =>
  sample(id, LETTER, { lines: [`Dear ${SUBJECT},`, ...body, 'Yours faithfully, Branch Manager'] });

/**
 * The case number is fixed, and 'rent-agreement' carries it too. Motion, reply and agreement
 * therefore share a number without being the same paper, and the pairs are expected to be
 * 'similar'.
 */
const filing = (id: string, body: readonly string[]) =>
  sample(id, FILING, {
    identifiers: [['case_number', 'Case No', 'CASE-2024-18']],
    lines: ['Case No: CASE-2024-18', `Petitioner ${SUBJECT}`, ...body],
  });

/**
 * Two of these differ in nothing but the code, under a key that no other sample uses. They are
 * expected to be 'similar', where two receipts with different numbers are 'unrelated'.
 */
const allotment = (id: string, code: string) =>
  sample(id, ALLOTMENT, {
    identifiers: [['allotment_code', 'Allotment Code', code]],
    lines: [`Allotment Code: ${code}`, `Allottee ${SUBJECT}`, 'Parking space within the residential complex'],
  });

/**
 * Not an entry itself: the first two documents are spread from it and so keep its digest
 * 'sha-aadhaar-a'.
 */
const cardA = aadhaar('aadhaar-a', '2345 6789 0123');
const panA = sample('pan-a', PAN, {
  identifiers: [['pan_number', 'PAN', 'ABCDE1234F']],
  lines: [
    `Name ${SUBJECT}`,
    `Father's Name ${FATHER}`,
    'Permanent Account Number ABCDE1234F',
    'Signature of the holder',
  ],
});
const order = sample('purchase-order', ORDER, {
  identifiers: [['document_id', 'Document No', 'PO-55120']],
  lines: [
    'Document No: PO-55120',
    'Please deliver printer paper, toner cartridges and envelopes',
    `Ordered by ${SUBJECT}`,
  ],
});
/**
 * Has a name because it is needed twice, as a document and as the source of its rescan.
 */
const octoberStatement = statement('stmt-oct', OCTOBER, '48250.75');
const prescriptionA = prescription('rx-a', SUBJECT, 'PT-88213');
/**
 * Front and back get the same number but different fields: the front has the expiry date, the back
 * the address. Their text has little in common, so the number has to show that they belong
 * together. 'passport-renewed' is built with `sample` directly, as it needs two numbers under one
 * key.
 */
const passport = (id: string, number: string, core: object, lines: readonly string[]) =>
  sample(id, PASSPORT, {
    identifiers: [['passport_number', 'Passport No', number]],
    core: { ...core },
    lines: [`Passport No: ${number}`, ...lines],
  });
/**
 * Its rescan has three misreadings in the text, among them 'Induction' with a small l in front.
 * Facts and metadata stay as they are here, and the pair is still expected to be a 'duplicate'.
 */
const warranty = sample('warranty', WARRANTY, {
  identifiers: [['certificate_number', 'Certificate No', 'WC-20417']],
  lines: [
    'Certificate No: WC-20417',
    'Induction cooker LX model',
    `Purchased by ${SUBJECT}`,
    'Covers manufacturing defects for twenty four months',
  ],
});
const letterA = letter('letter-a', [
  'your new cheque book has been dispatched to the registered address',
  'and should arrive within seven working days',
]);
const motion = filing('filing-motion', [
  'Motion to adjourn the hearing because the witness travels abroad',
  'The petitioner requests another date next month',
]);

/**
 * The first two are one file held twice: the digest is equal and both texts show the VID, but only
 * the first has it as a fact. The next two each change one thing about the card, the spacing of
 * its number and then the home. On 'passport-renewed' the old number stands beside the new one,
 * which links it to 'passport-front'. On 'multi-value-id' the account number appears twice, the
 * second time with the letter O for its first zero.
 */
export const DOCUMENTS: readonly SampleDocument[] = [
  {
    ...cardA,
    rawText: `${cardA.rawText}\nVID: 9123 4567 8901 2345`,
    facts: [...cardA.facts, factOf('vid_number', 'VID', '9123 4567 8901 2345')],
  },
  {
    ...cardA,
    id: 'aadhaar-a-copy',
    originalName: 'aadhaar-a-copy.pdf',
    rawText: `${cardA.rawText}\nVID: 9123 4567 8901 2345`,
  },
  aadhaar('aadhaar-a-spaced', '234567890123'),
  aadhaar('aadhaar-a-moved', '2345 6789 0123', SUBJECT, NEW_HOME),
  aadhaar('aadhaar-b', '8765 4321 0987', SECOND_PERSON),
  aadhaar(
    'aadhaar-sibling',
    '5566 7788 9900',
    SIBLING,
    HOME,
    factOf('father_name', "Father's Name", FATHER, 'person'),
  ),
  blankCapture('aadhaar-blank-1'),
  blankCapture('aadhaar-blank-2'),
  panA,
  scannedAgain(panA),
  licence('dl-2019', '2024-03-31'),
  licence('dl-2024', '2044-03-31'),
  invoice('invoice-acme', 'Acme Ltd', 18_400, CHAIRS),
  invoice('invoice-acme-variant', 'Acme Limited', 18_400, CHAIRS),
  invoice('invoice-globex', 'Globex Inc', 2950, ['Replacement pump for the garden fountain']),
  invoice('invoice-acme-health', 'Acme Healthcare', 760, ['Blood pressure monitor, batteries']),
  sample('rechnung', kind('Rechnung', 'Rechnung', 'invoice', 'Muster GmbH'), {
    identifiers: [['invoice_number', 'Rechnung Nr', '2024-0117']],
    lines: [
      'Rechnung Nr: 2024-0117',
      `Kunde ${SUBJECT}`,
      'Lieferung von Werkzeug und Zubehör',
      'Zahlbar innerhalb von vierzehn Tagen',
    ],
  }),
  receipt('receipt-a', 'RC-10441', 3200, 'Mixer grinder with three jars'),
  receipt('receipt-b', 'RC-10893', 950, 'Steam iron with ceramic plate'),
  order,
  scannedAgain(order),
  octoberStatement,
  statement('stmt-nov', NOVEMBER, '51904.10'),
  scannedAgain(octoberStatement),
  statement('stmt-oct-other', OCTOBER, '7312.66', { account: '50098765432109', owner: SECOND_PERSON }),
  sample('loan-stmt', LOAN, {
    identifiers: [['loan_account_number', 'Loan Account', '70044556677889']],
    lines: [
      'Loan Account: 70044556677889',
      `Borrower ${SUBJECT}`,
      'Principal outstanding, interest charged, instalments received',
    ],
  }),
  policy('policy-2023', 8420, '2024-06-30'),
  policy('policy-2024', 9115, '2025-06-30'),
  claim('claim-a', 'CLM-30071', 'Rear bumper damaged while parked near the market'),
  claim('claim-b', 'CLM-30552', 'Windscreen cracked by gravel on the highway'),
  prescriptionA,
  scannedAgain(prescriptionA),
  prescription('rx-other-patient', SECOND_PERSON, 'PT-90455'),
  sample('lab-report', LAB, {
    identifiers: [['reference_number', 'Reference No', 'LAB-61209']],
    lines: [
      'Reference No: LAB-61209',
      `Patient ${SUBJECT}`,
      'Haemoglobin, platelets and cholesterol within normal range',
    ],
  }),
  passport('passport-front', 'K1234567', { expiryDate: '2025-05-11' }, [
    `Holder ${SUBJECT}`,
    'Nationality Velmoran',
    'Date of expiry 11/05/2025',
    'Place of birth Harbour Ward',
  ]),
  passport('passport-back', 'K1234567', { address: HOME.join(', ') }, [
    `Father ${FATHER}`,
    `Mother ${MOTHER}`,
    ...HOME,
    'Old passport H7654321 issued Harbour Ward',
    'File number VM1072233445566',
  ]),
  sample('passport-renewed', PASSPORT, {
    identifiers: [
      ['passport_number', 'Passport No', 'Z9081726'],
      ['passport_number', 'Old Passport No', 'K1234567'],
    ],
    core: { expiryDate: '2035-04-01' },
    lines: [
      'Passport No: Z9081726',
      'Old Passport No: K1234567',
      `Holder ${SUBJECT}`,
      'Nationality Velmoran',
      'Date of expiry 01/04/2035',
    ],
  }),
  sample('visa-a', VISA, {
    identifiers: [['visa_number', 'Visa Number', 'V5540918']],
    lines: ['Visa Number: V5540918', `Bearer ${SUBJECT}`, 'Multiple entries, tourism, ninety days'],
  }),
  boardingPass('boarding-out', 'Flight KE204 seat 14C gate 7', 'Pune to Harbour City'),
  boardingPass('boarding-return', 'Flight KE209 seat 22A gate 3', 'Harbour City to Pune'),
  payslip('payslip-oct', 'October', '2024-10-01', 92_000),
  payslip('payslip-nov', 'November', '2024-11-01', 94_500),
  sample('w2', WAGES, {
    identifiers: [['ein', 'EIN', '12-3456789']],
    lines: ['EIN: 12-3456789', `Employee ${SUBJECT}`, 'Wages, tips, federal income tax withheld'],
  }),
  powerBill('power-apr', 'April', '2024-04-01', 214, 1840.5),
  powerBill('power-may', 'May', '2024-05-01', 268, 2312.25),
  warranty,
  {
    ...scannedAgain(warranty),
    originalName: 'scan-of-certificate.pdf',
    rawText: warranty.rawText
      .replace('Acme Appliances', 'Acme Appllances')
      .replace('LX model', 'IX model')
      .replace('Induction', 'lnduction'),
  },
  sample('property-tax', PROPERTY_TAX, {
    identifiers: [['apn', 'Assessment No', 'AS4471820']],
    lines: [
      'Assessment No: AS4471820',
      `Owner ${SUBJECT}`,
      'General tax, water benefit tax, street lighting paid in full',
    ],
  }),
  sample('marksheet', MARKSHEET, {
    identifiers: [['roll_number', 'Roll No', 'B2044718']],
    lines: [
      'Roll No: B2044718',
      `Candidate ${SUBJECT}`,
      'Mathematics, physics, chemistry, history passed with distinction',
    ],
  }),
  sample('rent-agreement', LEASE, {
    identifiers: [['case_number', 'Case No', 'CASE-2024-18']],
    lines: [
      'Case No: CASE-2024-18',
      `Tenant ${SUBJECT}`,
      'The tenant keeps the premises clean and pays every month in advance',
    ],
  }),
  letterA,
  scannedAgain(letterA),
  letter('letter-b', [
    'the interest paid on fixed deposits changes from next quarter',
    'Existing deposits keep their agreed rates until maturity',
  ]),
  sample('multi-value-id', CONFIRMATION, {
    identifiers: [
      ['account_number', 'Account Number', '50012345678901'],
      ['account_number', 'Account Number', '5O012345678901'],
    ],
    lines: [
      'Account Number: 50012345678901',
      `We confirm that ${SUBJECT} holds a savings account`,
      'opened at the Harbour Ward branch',
    ],
  }),
  allotment('unknown-key-a', 'AL-10001'),
  allotment('unknown-key-b', 'AL-99999'),
  motion,
  filing('filing-reply', [
    'Reply of the respondent who objects to any further delay',
    'Earlier adjournments were granted twice already',
  ]),
  scannedAgain(motion),
  sample('application-form', APPLICATION, {
    identifiers: [['application_number', 'Application No', 'APP-720551']],
    lines: [
      'Application No: APP-720551',
      `Applicant ${SUBJECT}`,
      'Fresh passport, thirty six pages, normal processing',
    ],
  }),
  sample('application-ack', ACKNOWLEDGEMENT, {
    identifiers: [['application_number', 'Application No', 'APP-720551']],
    lines: [
      'Application No: APP-720551',
      `${SUBJECT}, we received your papers`,
      'Bring originals to the appointment counter on Monday',
    ],
  }),
  sample('claim-survey', CLAIM, {
    identifiers: [['claim_number', 'Claim No', 'CLM-30071']],
    lines: [
      'Claim No: CLM-30071',
      'Surveyor inspected the vehicle at the workshop',
      `Repairs recommended for ${SUBJECT}: bumper, paint, sensor`,
    ],
  }),
  sample('anonymous-notice', NOTICE, {
    owner: null,
    lines: ['Water supply will be interrupted on Sunday morning', 'Residents should store enough beforehand'],
  }),
];

/** What the rules must say of two of them, whichever comes first. */
export const EXPECTATIONS: readonly (readonly [left: string, right: string, verdict: Verdict])[] = [
  ['aadhaar-a', 'aadhaar-a-copy', 'duplicate'],
  ['aadhaar-a', 'aadhaar-a-spaced', 'duplicate'],
  ['aadhaar-a', 'aadhaar-a-moved', 'version'],
  ['aadhaar-a', 'aadhaar-b', 'unrelated'],
  ['aadhaar-a', 'aadhaar-sibling', 'unrelated'],
  ['aadhaar-blank-1', 'aadhaar-blank-2', 'similar'],
  ['aadhaar-a', 'pan-a', 'similar'],
  ['pan-a', 'pan-a-rescan', 'duplicate'],
  ['dl-2019', 'dl-2024', 'version'],
  ['invoice-acme', 'invoice-acme-variant', 'duplicate'],
  ['invoice-acme', 'invoice-globex', 'similar'],
  ['invoice-acme', 'invoice-acme-health', 'similar'],
  ['invoice-acme', 'rechnung', 'unrelated'],
  ['receipt-a', 'receipt-b', 'unrelated'],
  ['purchase-order', 'purchase-order-rescan', 'duplicate'],
  ['stmt-oct', 'stmt-nov', 'version'],
  ['stmt-oct', 'stmt-oct-rescan', 'duplicate'],
  ['stmt-oct', 'stmt-oct-other', 'unrelated'],
  ['stmt-oct', 'loan-stmt', 'similar'],
  ['policy-2023', 'policy-2024', 'version'],
  ['claim-a', 'claim-b', 'similar'],
  ['claim-a', 'claim-survey', 'similar'],
  ['claim-a', 'policy-2023', 'similar'],
  ['rx-a', 'rx-a-rescan', 'duplicate'],
  ['rx-a', 'rx-other-patient', 'unrelated'],
  ['rx-a', 'lab-report', 'similar'],
  ['passport-front', 'passport-back', 'version'],
  ['passport-front', 'passport-renewed', 'version'],
  ['passport-front', 'visa-a', 'similar'],
  ['boarding-out', 'boarding-return', 'similar'],
  ['payslip-oct', 'payslip-nov', 'version'],
  ['payslip-oct', 'w2', 'similar'],
  ['power-apr', 'power-may', 'version'],
  ['warranty', 'warranty-rescan', 'duplicate'],
  ['property-tax', 'marksheet', 'similar'],
  ['rent-agreement', 'filing-motion', 'similar'],
  ['letter-a', 'letter-a-rescan', 'duplicate'],
  ['letter-a', 'letter-b', 'similar'],
  ['multi-value-id', 'stmt-oct', 'similar'],
  ['unknown-key-a', 'unknown-key-b', 'similar'],
  ['filing-motion', 'filing-reply', 'similar'],
  ['filing-motion', 'filing-motion-rescan', 'duplicate'],
  ['application-form', 'application-ack', 'similar'],
  ['anonymous-notice', 'letter-a', 'similar'],
];

/** The samples as if they had been read into a vault. */
export function openSampleVault(): MeasuredVault {
  // Both maps are made from the same array and so have the same keys. The first holds whole
  // documents, the second just what reading them would have yielded, with `reliability` left empty
  // for each.
  return openVault(
    new Map(DOCUMENTS.map((document) => [document.id, document])),
    new Map(DOCUMENTS.map(({ id, metadataCore, facts }) => [id, { metadataCore, facts, reliability: {} }])),
  );
}
