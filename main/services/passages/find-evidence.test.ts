import { expect, test } from 'vitest';
import type { FoundPassage, PassageWords } from '../../store/search/passage-words.ts';
import { findEvidence } from './find-evidence.ts';

const TAX = `HM Revenue & Customs
Unique Taxpayer Reference: 44718 82044
How to pay

Pay by bank transfer
Sort code: 08-32-10
Account number: 12001039`;
const BIRTH = `BIRTH CERTIFICATE
Name: Rohan Deshpande
Mother's Aadhaar No.: 4471 8820 4417
Registration No.: 2015/447`;
const POLICY = `Policyholder: Nora Ashby
Nominee: Tom Ashby, National Insurance No. QQ 123456 C`;

const inPassage = (text: string) => {
  const passage = { chunkId: 1, documentId: 'd', startOffset: 0, text } as unknown as FoundPassage;
  return { bestFor: () => [passage], byIds: () => [], firstOf: () => [passage] } as unknown as PassageWords;
};

const LEASE = `Landlord: Agnes Fairweather
Property: 8 Larch Close, Hexham NE46 3PL
Tenant: Tom Vance`;

test.each([
  ['What is my account number?', TAX, undefined],
  ['Which account number do I pay the tax to?', TAX, 'Account number: 12001039'],
  ['What is my taxpayer reference?', TAX, 'Unique Taxpayer Reference: 44718 82044'],
  ['What is my Aadhaar number?', BIRTH, undefined],
  ['What is my Aadhaar number?', `${BIRTH}\nAadhaar No.: 5512 0039 1188`, 'Aadhaar No.: 5512 0039 1188'],
  ["What is my mother's Aadhaar number?", BIRTH, "Mother's Aadhaar No.: 4471 8820 4417"],
  ["What is my wife's Aadhaar number?", BIRTH, undefined],
  ["What is my mother-in-law's Aadhaar number?", BIRTH, undefined],
  ['What is my National Insurance number?', POLICY, undefined],
  ['Who is the nominee?', POLICY, 'Nominee: Tom Ashby, National Insurance No. QQ 123456 C'],
  ["What is my landlord's address?", LEASE, undefined],
  [
    "What is my landlord's address?",
    `Landlord: Agnes Fairweather\nAddress: 3 Hill Road, York\n${LEASE}`,
    'Address: 3 Hill Road, York',
  ],
  ['What is the address of the property?', LEASE, 'Property: 8 Larch Close, Hexham NE46 3PL'],
  [
    "What is the address of my son's school?",
    'ROSE LANE SCHOOL\n12 Rose Lane, Leeds',
    'ROSE LANE SCHOOL 12 Rose Lane, Leeds',
  ],
])("%s is answered by no number or address of somebody else's", (question, text, quote) => {
  const request = { question, limit: 3, documentIds: ['d'], isOfDocument: true };
  expect(findEvidence(inPassage(text), request, () => '')[0]?.quote).toBe(quote);
});

test('a row of a table is found by the head of its column, and quoted without its marks', () => {
  const text = `# Collection days
| Bin | Days |
| --- | --- |
| Black (rubbish) | Thursday 7 and 21 January |
| Blue (paper) | Thursday 14 and 28 January |
Missed? [Tell us](https://thornby.example/days).`;
  const passage = { chunkId: 1, documentId: 'd', fileName: 'days.html', startOffset: 0, text };
  const index = { bestFor: () => [passage], byIds: () => [] } as unknown as PassageWords;
  const request = { question: 'When do the blue bins go out?', limit: 1 };
  expect(findEvidence(index, request, () => '')).toMatchObject([
    {
      quote: 'Blue (paper) Thursday 14 and 28 January',
      textBefore: expect.stringContaining('Black (rubbish)   Thursday 7'),
      textAfter: expect.stringMatching(/^\s+Missed\? Tell us/),
    },
  ]);
});
