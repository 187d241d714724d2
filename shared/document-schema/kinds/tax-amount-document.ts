import { near, unless, words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

export const TAX_AMOUNT_DOCUMENT = paperFamily({
  docTypes: ['Tax'],
  category: 'tax',
  // An employer's or an authority's number comes before the taxpayer's, which stands on all of his papers.
  numbers: [
    'ein',
    'receipt_number',
    'certificate_number',
    'document_id',
    'tax_id',
    'account_number',
    'invoice_number',
    'gstin',
    'reference_number',
    'pan_number',
    'ssn',
  ],
  titleParts: ['owner'],
  askedLabels: { add: ['taxpayer', 'assessment year', 'tax amount'], drop: ['parent or guardian', 'spouse'] },
  fields: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'amount', 'currency'],
    optional: [
      'issueDate',
      'generatedDate',
      'statementStartDate',
      'statementEndDate',
      'primaryLocation',
      'expiryDate',
    ],
    notApplicable: ['nomineeName', 'beneficiaryName', 'renewalDate'],
  },
  kinds: {
    form_16: {
      label: 'Form 16',
      isNational: true,
      readAs: ['Employment'],
      cues: [words(String.raw`form\s*16|form no\.?\s*16`)],
    },
    tax_deduction_certificate: {
      label: 'Tax Deduction Certificate',
      isNational: true,
      readAs: ['Medical', 'Insurance'],
      cues: [
        words(String.raw`section\s*80\s*d|80d|tax deduction certificate`),
        near('certificate', 80, 'deduction under section'),
        near('deduction under section', 40, 'certificate'),
      ],
    },
    challan_receipt: {
      label: 'Challan Receipt',
      isNational: true,
      readAs: ['Property'],
      cues: [],
    },
    challan_statement: {
      label: 'Challan Statement',
      isNational: true,
      readAs: ['Property'],
      cues: [
        words(
          String.raw`challan[\s-]*cum[\s-]*statement|challan statement|form\s*26qb|tds on sale of property`,
        ),
      ],
    },
    tax_challan: { label: 'Tax Challan', isNational: true, cues: [words('challan')] },
    form_1040: {
      label: 'Form 1040',
      isNational: true,
      isNamedByOthers: true,
      cues: [
        // A notice about a return names the return's form too.
        unless(
          words(String.raw`form\s*1040(?:-?(?:sr|nr|x))?`),
          /\bnotice(?:\s*cp\s*\d|\s+(?:number|date)\b)|\bapplication for (?:automatic )?extension\b/i,
        ),
        words(String.raw`u\.?\s*s\.? individual income tax return`),
      ],
    },
    tax_return: {
      label: 'Tax Return',
      isNamedByOthers: true,
      cues: [
        // A wage statement says with which return it is filed.
        unless(words('itr|tax return'), /\bwage and tax statement\b|\bform\s*(?:w-?2|1099|1098)\b/i),
      ],
      names: ['Personal Income Tax Return', 'Annual Tax Return'],
      identifiers: ['tax_id'],
      otherIdentifiers: ['reference_number'],
      required: ['statementEndDate'],
      optional: ['spouseName', 'dateOfBirth'],
    },
    tax_certificate: {
      label: 'Tax Certificate',
      cuesWithinType: [words('tax certificate')],
      names: ['Certificate of Tax Paid', 'Tax Payment Certificate'],
      identifiers: ['tax_id', 'certificate_number'],
      required: ['issueDate'],
      notApplicable: ['spouseName', 'gender'],
    },
    tax_notice: {
      label: 'Tax Notice',
      cues: [words('irs notice'), near('internal revenue service', 120, 'notice')],
      cuesWithinType: [words('notice number')],
      names: ['Tax Demand Notice', 'Tax Reminder Notice', 'Notice of Tax Due', 'Notice of Deficiency'],
      identifiers: ['document_id', 'tax_id'],
      required: ['issueDate'],
      optional: ['eventDate', 'spouseName'],
    },
    w_2_wage_statement: {
      label: 'W-2 Wage Statement',
      form: [/\bwage and tax statement\b/i, /\bwages, tips\b/i, /\bmedicare\b/i],
      isNational: true,
      readAs: ['Employment'],
      cues: [words(String.raw`form\s*w-?2`)],
    },
    form_1099_tax_statement: {
      label: '1099 Tax Statement',
      isNational: true,
      cues: [words(String.raw`form\s*1099|1099[\s-]?(?:int|misc|nec|div|r)`)],
    },
    tax_document: {
      label: 'Tax Document',
      cues: [words(String.raw`form\s*1098|w-?2|mortgage interest statement`)],
      names: ['Annual Tax Summary', 'Tax Information Slip', 'Statement of Remuneration Paid'],
      identifiers: ['tax_id', 'reference_number'],
      optional: ['spouseName', 'dateOfBirth', 'eventDate'],
      provisional: true,
    },
    tax_residency_certificate: {
      label: 'Tax Residency Certificate',
      names: ['Certificate of Tax Residence', 'Certificate of Residence for Tax Purposes'],
      identifiers: ['tax_id', 'certificate_number'],
      required: ['issueDate'],
      optional: ['expiryDate'],
      notApplicable: ['amount', 'currency', 'spouseName', 'gender'],
    },
    tax_clearance_certificate: {
      label: 'Tax Clearance Certificate',
      names: ['Certificate of Tax Clearance', 'Tax Compliance Certificate', 'Tax Good Standing Certificate'],
      identifiers: ['tax_id', 'certificate_number'],
      required: ['issueDate'],
      optional: ['expiryDate', 'amount', 'currency'],
      notApplicable: ['spouseName', 'gender'],
    },
    withholding_tax_certificate: {
      label: 'Withholding Tax Certificate',
      names: ['Certificate of Tax Withheld', 'Certificate of Withholding Tax', 'Statement of Tax Withheld'],
      identifiers: ['tax_id', 'certificate_number'],
      required: ['statementEndDate'],
      notApplicable: ['spouseName', 'gender'],
    },
    tax_assessment: {
      label: 'Tax Assessment',
      names: ['Notice of Assessment', 'Income Tax Assessment'],
      identifiers: ['tax_id', 'reference_number'],
      required: ['issueDate'],
      optional: ['spouseName', 'eventDate'],
      notApplicable: ['gender'],
    },
    tax_registration: {
      label: 'Tax Registration Certificate',
      names: [
        'VAT Registration Certificate',
        'Taxpayer Registration Certificate',
        'Certificate of Registration for VAT',
      ],
      identifiers: ['tax_id', 'certificate_number'],
      required: ['registrationDate'],
      notApplicable: ['amount', 'currency', 'statementStartDate', 'statementEndDate', 'spouseName', 'gender'],
    },
    benefits_in_kind: {
      label: 'Expenses and Benefits Statement',
      names: ['P11D Expenses and Benefits', 'Benefits in Kind Statement'],
      identifiers: ['tax_id'],
      required: ['statementEndDate'],
      notApplicable: ['spouseName', 'gender'],
      provisional: true,
    },
  },
});
