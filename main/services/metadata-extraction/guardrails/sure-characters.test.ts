import { expect, test } from 'vitest';
import { extractByRules } from '../testing/extract-by-rules.ts';

const BILL = `Northgate Energy Ltd
Electricity Bill
Customer Name: Asha Rao
Account Number: 4471-2093-88
Issue Date: 14 March 2026
Total amount due: USD 1,234.50`;

/** The bill's words, of which the recogniser is sure except for some. */
const recognize = (unsure: readonly string[]) =>
  BILL.split(/\s+/).map((text) => ({ text, confidence: unsure.includes(text) ? 0.4 : 0.95 }));

test.each([
  ['issueDate', ['14']],
  ['amount', ['1,234.50']],
  ['ownerName', ['Rao']],
  ['primaryIdentifier', ['4471-2093-88']],
  ['providerName', ['Northgate']],
])('on a photograph %s waits for a person when %j may be misread', (field, unsure) => {
  const sure = extractByRules(BILL, { recognizedWords: recognize([]) }).fieldQuality;
  const misread = extractByRules(BILL, { recognizedWords: recognize(unsure) }).fieldQuality;
  expect(sure[field]?.status).toBe('accepted');
  // A currency says nothing without its amount.
  expect(misread).toEqual({ ...sure, [field]: misread[field], currency: misread['currency'] });
  expect(misread[field]).toMatchObject({
    value: sure[field]?.value,
    status: 'needs_review',
    reason: 'unsure_characters',
  });
});

test("a person's own word is never doubted", () => {
  const trustedMetadata = { fields: { amount: { value: 1234.5 } } };
  const recognizedWords = recognize(['1,234.50']);
  const { fieldQuality } = extractByRules(BILL, { recognizedWords, trustedMetadata });
  expect(fieldQuality.amount?.status).toBe('accepted');
});

test.each([
  ['accepted', 0.8],
  ['needs_review', 0.3],
])('the name that only a machine-readable zone holds is %s at a sureness of %f', (status, confidence) => {
  const zone = [
    'P<UTOERIKSSON<<ANNA<MARIA<<<<<<<<<<<<<<<<<<<',
    'L898902C36UTO7408122F1204159ZE184226B<<<<<10',
  ];
  const recognizedWords = zone.map((text) => ({ text, confidence }));
  const { fieldQuality } = extractByRules(zone.join('\n'), { recognizedWords });
  expect(fieldQuality.ownerName).toMatchObject({ value: 'Anna Maria Eriksson', status });
});
