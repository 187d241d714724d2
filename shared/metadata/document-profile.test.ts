/*
 * Checks which profile wins for short sample papers, and pins the score, the reasons and the
 * fallback in a few exact cases. Every case goes through `resolveDocumentProfile`, so a change to
 * the word patterns, the points or the evidence policy can show up here.
 */
import { describe, expect, it } from 'vitest';
import { resolveDocumentProfile } from './document-profile.ts';

describe('resolveDocumentProfile', () => {
  // Each row holds a type, a text and the expected id. Some rows share a type, so that the words
  // must decide: both Employment rows name a universal account number, but the net pay on the
  // payslip keeps it an employment record. The last row has neither type nor text.
  it.each([
    [
      'Insurance',
      'Policy No. 4411-20\nPeriod of insurance 01/04/2024 to 31/03/2025\nPremium 12,400',
      'insurance_policy',
    ],
    ['Banking', 'Account statement\nTransactions\nClosing balance 1,204.11', 'bank_statement'],
    [
      'Banking',
      'Mortgage Statement\nLoan account 2231\nBorrower: J. Doe\nPayment due date 1 May',
      'loan_credit_record',
    ],
    ['Tax', 'FORM NO. 16\nCertificate under section 203\nTax deducted at source', 'tax_amount_document'],
    [
      'Identity',
      'INCOME TAX DEPARTMENT GOVT. OF INDIA\nPermanent Account Number Card\nABCPR1234K',
      'identity_document',
    ],
    [
      'Identity',
      'U.S. VISA\nControl Number 2008\nIssuing Post Name MUMBAI\nEntries M',
      'immigration_travel_record',
    ],
    [
      'Other',
      'Notice of Action\nForm I-797C\nReceipt Number\nApplicant: DOE, JANE',
      'immigration_travel_record',
    ],
    ['Property', 'SALE DEED\nFlat No. 12, Tower B\nSub Registrar, stamp duty paid', 'property_record'],
    ['Legal', 'CERTIFICATE OF MARRIAGE\nsolemnized on 4 May 1998\nRegistrar', 'civil_registration_document'],
    [
      'Employment',
      'Payslip March 2024\nEmployee ID 3321\nUAN 100200300400\nNet pay 71,000',
      'employment_record',
    ],
    ['Employment', 'EPFO\nUniversal Account Number 100200300400\nMember ID DLCPM001\nKYC', 'account_record'],
    ['Other', 'Electricity bill\nConsumer number 88120\nMeter number 12\nDue date 4 June', 'utility_bill'],
    ['Other', 'Tax Invoice\nInvoice number 88\nGrand total 340.00\nPaid by card', 'invoice_receipt'],
    ['Other', 'Vehicle Registration Certificate\nChassis MA3\nEngine number K12', 'vehicle_record'],
    ['Identity', 'भारत सरकार\nआधार\nजन्म तिथि: 04/05/1980\nपुरुष', 'identity_document'],
    ['Other', 'Dear neighbours, a number of you asked when the garden party is.', 'generic_document'],
    ['Other', 'FAX COVER SHEET\nTo: Ann\nFrom: Bob\nDate: 4 May\nSubject: bill', 'generic_document'],
    ['', '', 'generic_document'],
  ])('%s: %j', (docType, rawText, id) => {
    // Only the winner's id is compared, so points may shift without failing a row as long as the
    // same profile stays ahead.
    expect(resolveDocumentProfile({ docType, rawText }).id).toBe(id);
  });

  it('shows how it weighed a type that agrees', () => {
    // The 12 is 6 for the type, 4 for the insurance words and 2 because the type agrees. The cap
    // turns 1.2 into 0.95.
    expect(resolveDocumentProfile({ docType: 'Insurance' })).toMatchObject({
      id: 'insurance_policy',
      label: 'Insurance Policy',
      confidence: 0.95,
      reason:
        'document type is Insurance; insurance/policy signals found; established document type agrees with profile',
      candidates: [{ id: 'insurance_policy', score: 12 }],
      ambiguous: false,
      alternateProfiles: [],
    });
  });

  it('leaves a form without much evidence general, and still lists what it found', () => {
    // "Internet" gives `utility_bill` 5 points, which is under the 6 that a form of type Other
    // demands, even before the form penalty.
    const profile = resolveDocumentProfile({
      docType: 'Other',
      rawText: 'Service request form\nDate: 4 May\nInternet',
    });
    expect(profile).toMatchObject({
      id: 'generic_document',
      confidence: 0.45,
      reason: 'Generic business form context did not have enough specific profile evidence.',
      ambiguous: false,
    });
    // `toMatchObject` passes over extra keys, so the absence of this one needs its own check.
    expect(profile).not.toHaveProperty('alternateProfiles');
  });

  it('counts evidence on the opening page apart from what follows', () => {
    // The first page alone holds two medical signal groups, "clinic" and "patient", which is the
    // least that earns the opening page point.
    const pages = ['## Page 1 [ocr]\nPatient: A. Rao\nSeen at the clinic', '## Page 2\nDiagnosis: influenza'];
    const reasons = (rawText: string) => resolveDocumentProfile({ docType: 'Medical', rawText }).reason;
    const onOpeningPage = 'profile evidence appears on a high-salience opening page';
    expect(reasons(pages.join('\n'))).toContain(onOpeningPage);
    expect(reasons(['## Page 1\nThank you', ...pages].join('\n'))).not.toContain(onOpeningPage);
  });

  it('reads a long text in time that follows its length', () => {
    // Long runs of blanks and repeated words make a backtracking pattern retry from every
    // position. Over 200,000 blanks that would take far longer than the limit below.
    const started = performance.now();
    resolveDocumentProfile({
      docType: 'Other',
      rawText: `${' '.repeat(200_000)}a number ${'form '.repeat(40_000)}`,
    });
    expect(performance.now() - started).toBeLessThan(2000);
  });
});
