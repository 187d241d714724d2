/*
 * Checks how captioned values and bare page text become scored identifiers. fromPair hands over
 * one ready pair, so that the rule for its caption can be seen alone, while read switches the
 * pairs off and leaves the document shapes and the line windows to work. The last test lets the
 * extractor read its own pairs and looks at ranking, cutting and confirmation.
 */
import { describe, expect, it } from 'vitest';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import { extractLayoutIdentifierSignals, type LayoutIdentifierOptions } from './layout-identifier-signals.ts';

/** The items read from one captioned value, as "key=value score". */
function fromPair(label: string, value: string, text = '', source = 'inline_label_value') {
  // Without evidence in the signal, the extractor makes it up from the caption and the value, so
  // the date and postal checks see just those two.
  const labelValueSignals = [{ label, normalizedLabel: '', value, source, lineIndex: 0 } as LabelValueSignal];
  return extractLayoutIdentifierSignals(text, { labelValueSignals }).items;
}

/**
 * The empty list is not the same as none: it keeps the extractor from reading pairs itself, so
 * none of the expected items can come from them.
 */
function read(text: string, options: LayoutIdentifierOptions = { labelValueSignals: [] }) {
  const { items } = extractLayoutIdentifierSignals(text, options);
  return items.map(({ key, value, score, source }) => `${key}=${value} ${score} ${source}`);
}

describe('identifiers of captioned values', () => {
  // A pair scores one above its rule, and a change of key by context adds another point. "Account
  // Number" starts at 8, becomes a loan account at 9 because the text says "EMI", and ends at 10.
  it.each([
    ['Policy Number', 'K123456789', '', 'policy_number=K123456789 9'],
    ['Receipt Number', 'RC-2024-00981', '', 'receipt_number=RC-2024-00981 10'],
    ['Receipt Number', 'EAC1234567890', '', 'uscis_receipt_number=EAC1234567890 11'],
    ['Routing Number', '021000021', '', 'routing_number=021000021 8'],
    ['GSTIN', '27AAPFU0939F1ZV', '', 'gstin=27AAPFU0939F1ZV 9'],
    ['Aadhaar Number', '2345 6789 0124', '', 'aadhaar_number=234567890124 10'],
    ['Certificate Number', '1234567890', 'Sale Deed', 'registration_number=1234567890 10'],
    ['Account Number', '50100123456', 'EMI', 'loan_account_number=50100123456 10'],
    ['Certificate Number', '12/05/2024', '', undefined],
    ['Invoice No', '1234567 12-05-2024', '', 'invoice_number=1234567 8'],
    ['Holder Name', 'ASHA RAO', '', undefined],
  ])('%s: %s %s', (label, value, text, expected) => {
    const [item] = fromPair(label, value, text);
    expect(item && `${item.key}=${item.value} ${item.score}`).toBe(expected);
  });

  it('trusts a pair that was read from its place on the page', () => {
    // The source decides the confidence: geometry gets a fixed 0.88, while the written pair is
    // rated by its score of 9, as (620 + 9 * 25) / 1000 = 0.845.
    const [placed] = fromPair('Policy Number', 'K123456789', '', 'layout_geometry_same_row');
    const [written] = fromPair('Policy Number', 'K123456789');
    expect([placed?.confidence, written?.confidence]).toEqual([0.88, 0.845]);
    expect(placed?.source).toBe('layout_geometry_same_row_identifier');
  });

  it('asks for review when a check digit fails', () => {
    const [item] = fromPair('Aadhaar Number', '2345 6789 0123');
    expect([item?.checksumValid, item?.status]).toEqual([false, 'needs_review']);
  });
});

describe('identifiers of a page', () => {
  // The source at the end of each expectation tells which way won. Shapes are proposed before line
  // windows, so a number found by both keeps the shape's source. In the "IFSC" case the line with
  // its own caption is passed over and the account number is taken from the line below it.
  it.each<[string, string[], LayoutIdentifierOptions?]>([
    ['Policy Number\nK123456789', ['policy_number=K123456789 8 layout_context_identifier']],
    ['PAN\nABCPE1234F', ['pan_number=ABCPE1234F 10 layout_document_shape_identifier']],
    // The number ends with its line, whatever the next one begins with.
    [
      'Account No 1234567890\n2024 was a good year',
      ['account_number=1234567890 8 layout_context_identifier'],
    ],
    [
      'Account Number\nIFSC: MERB0000451\n5010 0123 4567\nRef 98123',
      ['account_number=501001234567 8 layout_context_identifier'],
    ],
    [
      'Government of India\nAadhaar\n2345 6789 0124',
      ['aadhaar_number=234567890124 10 layout_document_shape_identifier'],
    ],
    ['Aadhaar enrolment no\n2345 6789 0124', [], { docType: 'Identity', labelValueSignals: [] }],
    [
      'Non-Judicial e-Stamp\nIN-KA04920318552719W',
      ['certificate_number=IN-KA04920318552719W 12 layout_document_shape_identifier'],
    ],
  ])('%s', (text, expected, options) => {
    expect(read(text, options)).toEqual(expected);
  });

  it('ranks, cuts and confirms', () => {
    // The nine values tie on score, which makes the result ambiguous, and one falls to the limit
    // of eight. The comparison text matches K123456781 despite its blank, dashes and small letter.
    const text = Array.from({ length: 9 }, (_, index) => `Policy Number: K12345678${index}`).join('\n');
    const result = extractLayoutIdentifierSignals(text, { comparisonText: 'k 123-456-781' });
    expect([result.candidateCount, result.items.length, result.ambiguous]).toEqual([9, 8, true]);
    expect(result.items.map(({ rank }) => rank)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
    expect(result.items.filter(({ crossReaderConfirmed }) => crossReaderConfirmed)).toHaveLength(1);
  });
});
