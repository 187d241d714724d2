import { expect, test } from 'vitest';
import { findDetailsToCheck } from './details-to-check.ts';

const SURE = { value: 'x', status: 'accepted' };
const OPEN = { value: null, status: 'missing' };
const DOUBTFUL = { value: 'x', status: 'needs_review' };
const POLICY = {
  providerName: SURE,
  ownerName: SURE,
  primaryIdentifier: SURE,
  expiryDate: SURE,
  amount: SURE,
};
const RECEIPT = { providerName: SURE, ownerName: OPEN, primaryIdentifier: OPEN };

test.each([
  ['whose key details are sure', 'insurance_policy', POLICY, '', {}, []],
  [
    'of which a detail is open that it does not print',
    'insurance_policy',
    { ...POLICY, expiryDate: OPEN },
    '',
    {},
    [],
  ],
  [
    'that prints what nobody found',
    'insurance_policy',
    { ...POLICY, expiryDate: OPEN },
    'Expiry date: 1 May 2030',
    {},
    ['Expiry Date'],
  ],
  [
    'with an unsure number',
    'insurance_policy',
    { ...POLICY, primaryIdentifier: DOUBTFUL },
    '',
    {},
    ['Policy Number'],
  ],
  ['without an owner, as receipts are', 'invoice_receipt', RECEIPT, '', {}, []],
  [
    'with an unsure detail that is no key to it',
    'invoice_receipt',
    { ...RECEIPT, issueDate: DOUBTFUL },
    '',
    {},
    [],
  ],
  ['of which nothing is known', 'invoice_receipt', {}, '', {}, ['Issuer']],
  [
    'that a friend wrote, and nobody issued',
    'generic_document',
    {},
    '3 May 2024\n\nDear Margaret,\nThank you for the lovely afternoon.\n\nWith love,\nEllen and Tom\n',
    {},
    [],
  ],
  [
    'that greets like a friend, from an office',
    'generic_document',
    {},
    'Dear Margaret,\nYour table is booked. Call 020 7946 0958.\nEllen',
    {},
    ['Issuer'],
  ],
  [
    'with an amount that a guard doubts',
    'invoice_receipt',
    { ...RECEIPT, amount: DOUBTFUL },
    '',
    { financialDecision: { reviewRequired: true } },
    ['Amount'],
  ],
  [
    'whose refused amount nobody could compare',
    'invoice_receipt',
    { ...RECEIPT, amount: OPEN },
    '',
    { financialDecision: { reviewRequired: true } },
    [],
  ],
  [
    'that expires before it was issued',
    'invoice_receipt',
    { ...RECEIPT, expiryDate: SURE },
    '',
    { consistencyDecision: { issues: [{ field: 'expiryDate', severity: 'high' }] } },
    ['Expiry Date'],
  ],
])('a document %s', (_what, id, fieldQuality, text, decisions, labels) => {
  const found = findDetailsToCheck(text, { documentProfile: { id }, fieldQuality, ...decisions });
  expect(found.map(({ label }) => label)).toEqual(labels);
});

test('a text that was hard to read makes every key detail unsure', () => {
  const reading = { documentProfile: { id: 'account_record' }, fieldQuality: POLICY };
  const found = findDetailsToCheck('', reading, { isTextUnsure: true });
  expect(found.map(({ field }) => field)).toEqual(['providerName', 'primaryIdentifier']);
});
