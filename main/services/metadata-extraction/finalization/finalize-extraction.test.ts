/*
 * Runs short documents through `extractByRules` and checks the finished extraction: the chosen
 * values, the quality status and reason of their fields, the facts and the trace. Most cases start
 * from one bill and append a single line, so a changed outcome can be traced to that line. Others
 * bring a note, a till receipt and a tax card, where the point is what must stay empty or general.
 */
import { expect, test } from 'vitest';
import { extractByRules } from '../testing/extract-by-rules.ts';

/**
 * Appended lines follow the total, and their dates are judged against the issue date here, 14
 * March 2026. Changing that date changes what the expiry tests prove.
 */
const BILL = `Northgate Energy Ltd
Electricity Bill
Customer Name: Asha Rao
Account Number: 4471-2093-88
Issue Date: 14 March 2026
Total amount due: USD 1,234.50`;

test('every value of a bill is found in its text, with its reason', () => {
  const result = extractByRules(BILL);
  expect(result).toMatchObject({
    source: 'heuristic',
    providerName: 'Northgate Energy Ltd',
    ownerName: 'Asha Rao',
    issueDate: '2026-03-14',
    amount: 1234.5,
    currency: 'USD',
    primaryIdentifier: { value: '4471-2093-88' },
  });
  expect(result.fieldQuality.issueDate).toMatchObject({
    status: 'accepted',
    evidence: 'Issue Date: 14 March 2026',
  });
  expect(result.facts.map(({ value }) => value)).toContain('Asha Rao');
  // An exact generation time can only match because the helper does not use the real clock.
  expect(result.extractionTrace).toMatchObject({ version: 'v1', generatedAt: '2026-07-01T12:00:00.000Z' });
});

test('the profile is that of the settled type: a packing note needs no policy number', () => {
  const note = `Packing list for Lisbon
Passports, insurance card, chargers
Ask Tom about the car tax and the bank card
Medicine for Mia, school homework`;
  // The note mentions passports, insurance, tax, a bank card, medicine and school, yet must settle
  // on the general type and profile.
  expect(extractByRules(note)).toMatchObject({
    docType: 'Other',
    documentProfile: { id: 'generic_document' },
  });
});

test('a bill has a last day to pay it, on which it does not end', () => {
  const result = extractByRules(`${BILL}\nDue date: 4 April 2026`);
  // The caption decides the field: the same day must fill the payment date and leave the expiry
  // empty.
  expect([result.paymentDueDate, result.expiryDate]).toEqual(['2026-04-04', null]);
  expect(result.fieldQuality.paymentDueDate?.status).toBe('accepted');
  expect(result.facts).toContainEqual(
    expect.objectContaining({ factKey: 'payment_due_date', normalizedValue: '2026-04-04' }),
  );
});

test("a till's receipt names its shop, where that is and what was paid, and no owner", () => {
  const result = extractByRules(`HARBOUR BEAN CAFE
212 Water Street
Portland, OR 97204
Server: Dana
06/19/2026 8:42 AM
2 Almond Croissant 8.25
Total 8.25
VISA 8.25
Thank you, come again!`);
  expect(result).toMatchObject({
    docType: 'Other',
    documentSubtype: 'Receipt',
    providerName: 'HARBOUR BEAN CAFE',
    primaryLocation: '212 Water Street, Portland, OR 97204',
    issueDate: '2026-06-19',
    amount: 8.25,
    ownerName: null,
    parties: [],
  });
  for (const field of ['providerName', 'issueDate', 'amount', 'documentSubtype'])
    expect(result.fieldQuality[field]?.status).toBe('accepted');
});

test('an expiry before the issue date is emptied, and the document asks for review and says why', () => {
  const result = extractByRules(`${BILL}\nExpiry Date: 1 February 2026`);
  expect(result.expiryDate).toBeNull();
  // The field is emptied, but the decision keeps 2026-02-01 with its reason, so a reviewer can
  // still see what was read.
  expect(result.dateDecision).toMatchObject({
    reviewRequired: true,
    fields: { expiryDate: { status: 'needs_review', reason: 'issue_after_expiry', value: '2026-02-01' } },
  });
  expect(result.needsReview).toBe(true);
  expect(result.fieldQuality.expiryDate).toMatchObject({ value: null, reason: 'issue_after_expiry' });
});

test("what a person confirmed wins, is never refused, and speaks with the person's word", () => {
  const trustedMetadata = {
    fields: {
      providerName: { value: 'Home Power' },
      expiryDate: { value: '2026-02-01' },
      amount: { value: 99 },
      documentSubtype: { value: 'Electricity Bill' },
    },
  };
  // The confirmed 1 February and the printed 1 January both precede the issue date of 14 March.
  // The confirmed day survives because overrides are applied after the guardrails.
  const result = extractByRules(`${BILL}\nExpiry Date: 1 January 2026`, { trustedMetadata });
  expect(result).toMatchObject({ providerName: 'Home Power', expiryDate: '2026-02-01', amount: 99 });
  expect(result.source).toBe('heuristic+trusted_override');
  for (const field of ['providerName', 'expiryDate', 'amount'])
    expect(result.fieldQuality[field]).toMatchObject({
      status: 'accepted',
      confidence: 1,
      source: 'trusted_metadata_v1',
    });
  // The owner was not among the confirmed fields, so it must not borrow their source.
  expect(result.fieldQuality.ownerName?.source).not.toBe('trusted_metadata_v1');
});

test('a field that the document cannot carry is not missing, unless the catalogue is switched off', () => {
  const card = `INCOME TAX DEPARTMENT GOVT. OF INDIA
Permanent Account Number Card
ABCPK1234D
Name
SUNITA KAMBLE
Date of Birth
12/04/1985`;
  expect(extractByRules(card).fieldQuality.expiryDate).toMatchObject({
    status: 'not_applicable',
    confidence: 0.8,
  });
  // Without the catalogue nothing says that this card has no expiry, so the same empty field
  // counts as missing.
  expect(extractByRules(card, { usesCatalogue: false }).fieldQuality.expiryDate?.status).toBe('missing');
});
