import { describe, expect, it } from 'vitest';
import { extractIdentifierSignals, type IdentifierSignalOptions } from './identifier-signals.ts';
import { extractSchemaScopedIdentifierSignals } from './schema-scoped-identifiers.ts';

function read(rawText: string, options: IdentifierSignalOptions = {}) {
  return extractIdentifierSignals({ rawText, ...options });
}

/** Each item as "key=value source". */
function itemsOf(text: string, options: IdentifierSignalOptions = {}): string[] {
  return read(text, options).items.map(({ key, value, source }) => `${key}=${value} ${source}`);
}

describe('identifiers of a text', () => {
  it.each<[string, string[], IdentifierSignalOptions?]>([
    ['Policy No: AB123456', ['policy_number=AB123456 identifier_signal']],
    ['P o l i c y  N u m b e r : AB123456', ['policy_number=AB123456 identifier_repaired_text_signal']],
    ['Our ref: WQH/11/RR26     RTB tenancy', ['reference_number=WQH/11/RR26 identifier_signal']],
    ['Questions about this bill: 0330 555 0142', []],
    ['Service: 1-855-555-0149   TTY 1-855-555-0150', []],
    ['Passport Number\nK1234567', ['passport_number=K1234567 identifier_label_next_line']],
    ['Passport No.\nUSA 553104982', ['passport_number=553104982 identifier_label_next_line']],
    ['7KTR512\nLicence No.\nCLASS C', ['license_number=7KTR512 identifier_label_previous_line']],
    ['Member\nMember ID\nJANE ROWE\nMBR-55120', ['member_id=MBR-55120 unlabeled_identifier_context']],
    ['Invoice No.\nAB/25/4410', ['invoice_number=AB/25/4410 identifier_label_next_line']],
    ['Invoice No.\nAB/25/4410\nPolicy No: AB123456', ['policy_number=AB123456 identifier_signal']],
    ['Policy No | AB123456 | 2026', ['policy_number=AB123456 identifier_table_pair']],
    [
      'Your reference is AB-1234, ref: XQ-7-31004 dated 01/04/2025',
      [
        'reference_number=XQ-7-31004 identifier_signal',
        'reference_number=AB-1234 unlabeled_identifier_context',
      ],
    ],
    [
      'Notice of Action\nReceipt Number: E0C1234567890',
      ['uscis_receipt_number=EOC1234567890 identifier_signal'],
    ],
    ['Receipt Number: EAC1234567890', ['uscis_receipt_number=EAC1234567890 identifier_signal']],
    ['Tax ID: 12-3456789', ['ein=12-3456789 identifier_signal']],
    ['Policy Number Page 1 of 1', []],
    ['PCN Number: RC48213377', ['document_id=RC48213377 identifier_signal']],
    ['Rx BIN: 610494  PCN: 9999', []],
    // What German and French papers call their number.
    ['Versicherungsschein-Nr.: 447 188-20 vom 3. Mai', ['policy_number=447 188-20 identifier_signal']],
    ['Kontonummer 0044718820 / BIC', ['account_number=0044718820 identifier_signal']],
    ['N° de contrat : AB 4471882', ['policy_number=AB4471882 identifier_signal']],
    ['Policy Number: 4329-98-11-11', ['policy_number=4329-98-11-11 identifier_signal']],
    [
      'Your first name  Your social security number\nAna Ruiz  337-18-2333\nSpouse\n337-18-2444',
      ['ssn=337-18-2333 identifier_label_next_line', 'ssn=337-18-2444 unlabeled_identifier_context'],
      { docType: 'Tax' },
    ],
    ["Firm's EIN\nGo to www.irs.gov/Form1040 for instructions", []],
    ['Billing period: January to June 2025\nBill No: March 2026', []],
    ['GOVERNMENT of nowhere', [], { docType: 'Identity' }],
    [
      'Card KX77AB12C of nowhere',
      ['identity_reference=KX77AB12C identifier_signal'],
      { docType: 'Identity' },
    ],
    // A bare number gets its role from the words around it, or from the document's type.
    ['Your policy\nKL-MX-88231', ['policy_number=KL-MX-88231 unlabeled_identifier_context']],
    [
      'Wage statement\n912-34-5678\nSSN',
      ['reference_number=912-34-5678 unlabeled_identifier_context'],
      { docType: 'Tax' },
    ],
    ['Call our office\n9830012345', [], { docType: 'Banking' }],
    // The document's kind gives these away.
    ['e-Stamp\nIN-KA04920318552719W', ['registration_number=IN-KA04920318552719W identifier_context_shape']],
    ['Flat b2 104, Tower 5', ['registration_number=B2-104 identifier_context_shape']],
    [
      'REPUBLIC OF INDIA\nK1234567<3IND8001014M2501017<<<<',
      ['passport_number=K1234567 identifier_context_shape'],
    ],
    ['Visa entries\nEntries M 20240115 AB7731902', ['visa_number=AB7731902 identifier_context_shape']],
    ['Payslip for May\nEmp Code: AB1042', ['employee_id=AB1042 identifier_signal']],
    ['UIDAI\n2345 6789 0124', ['aadhaar_number=234567890124 identifier_context_shape']],
    ['UIDAI VID 9345 6789 0124 5678', []],
  ])('%s', (text, expected, options) => {
    expect(itemsOf(text, options)).toEqual(expected);
  });
});

describe('what is said about an identifier', () => {
  it('asks for review when a check digit fails, and scores one that holds', () => {
    const [valid] = read('Aadhaar No: 2345 6789 0124').items;
    const [invalid] = read('Aadhaar No: 2345 6789 0123').items;
    expect([valid?.checksumValid, valid?.status]).toEqual([true, 'accepted']);
    expect([invalid?.checksumValid, invalid?.status]).toEqual([false, 'needs_review']);
    expect((valid?.score ?? 0) - (invalid?.score ?? 0)).toBe(2.25);
  });

  it('confirms a value that a second reader saw with other gaps', () => {
    const text = 'Policy No: AB-123456\nCertificate No: XY-99812';
    const [first, second] = read(text, { comparisonText: 'policy ab 123 456' }).items;
    expect([first?.crossReaderConfirmed, second?.crossReaderConfirmed]).toEqual([true, false]);
    expect(read(text).items[0]?.score).toBe((first?.score ?? 0) - 1.2);
  });

  it('keeps the whole number, not its tail, and each value once', () => {
    const text = 'Policy No: KLM-42QX-5501234\nYour insurance\n5501234\nReference No: KLM-42QX-5501234';
    expect(itemsOf(text, { docType: 'Insurance' })).toEqual([
      'policy_number=KLM-42QX-5501234 identifier_signal',
    ]);
  });

  it.each([
    ['Reference No: 24/03/2026', 'identifier_shape_invalid'],
    ['Reference No: January to June 2025', 'identifier_value_is_date'],
    ['Reference No: Financial year 2025-26', 'identifier_value_is_prose'],
    ['Document No: PLOT 22871', 'identifier_local_false_positive'],
  ])('says why it refused %s', (text, reason) => {
    expect(read(text).rejected.map(({ rejectedReason }) => rejectedReason)).toContain(reason);
  });

  it('takes a bare number in the file name for no identifier, but a captioned one', () => {
    const named = { originalName: 'scan AB-123456.pdf' };
    expect(itemsOf('Our insurance\nAB-123456', named)).toEqual([]);
    expect(itemsOf('Policy No: AB-123456', named)).toHaveLength(1);
  });

  it('returns as many as asked for, and the first refusals only', () => {
    const text = Array.from(
      { length: 30 },
      (_, index) => `Policy No: AB${index}77120\nself-declared word${index}`,
    );
    const { items, candidateCount, rejected } = read(text.join('\n'), { maxIdentifiers: 3 });
    expect([items.length, candidateCount, rejected.length]).toEqual([3, 30, 12]);
  });

  it('reads nothing from nothing', () => {
    expect(read('')).toEqual({
      items: [],
      candidateCount: 0,
      rejected: [],
      ambiguous: false,
      reviewRequired: false,
    });
  });
});

describe('identifiers that a catalogue entry asks for', () => {
  it('takes only what its format proves, and nothing beside a telephone', () => {
    const rawText = [
      'Card 2345-6789-0124',
      '2345 6789 0123',
      'Mobile 2345 6789 0124',
      'ABCPE1234F ABCXE1234F',
    ].join('\n');
    const keys = ['aadhaar_number', 'pan_number', 'policy_number'];
    const { items, rejected, ambiguous } = extractSchemaScopedIdentifierSignals({ rawText, keys });
    expect(
      items.map(({ id, value, rawValue, occurrenceCount }) => [id, value, rawValue, occurrenceCount]),
    ).toEqual([
      ['aadhaar_number_schema_1', '234567890124', '2345-6789-0124', 2],
      ['pan_number_schema_2', 'ABCPE1234F', 'ABCPE1234F', 1],
    ]);
    expect(rejected.map(({ value }) => value)).toEqual(['2345 6789 0123', 'ABCXE1234F']);
    expect(ambiguous).toBe(false);
  });
});

describe('numbers beside the names that papers give them', () => {
  it.each<[string, string[]]>([
    ['Account ID: 5573996000', ['account_number=5573996000']],
    ['MRN: 00482913', ['patient_id=00482913']],
    ['Booking ref. XK4P9Q', ['booking_reference=XK4P9Q']],
    ['Invoice#\nINV-000007', ['invoice_number=INV-000007']],
    // Each value belongs to the caption of its own column.
    [
      'Customer no  Invoice no  Date\n44821  INV-7781  3 May 2026',
      ['customer_id=44821', 'invoice_number=INV-7781'],
    ],
    ['Policy number:  830 935 999  Page 2 of 3', ['policy_number=830935999']],
    ['Re: Car loan - Loan number 7720-118845', ['loan_account_number=7720-118845']],
  ])('%j', (text, expected) => {
    expect(itemsOf(text).map((item) => item.replace(/ .*/, ''))).toEqual(expected);
  });
});
