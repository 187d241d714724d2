/*
 * Feeds whole printed licences, as multi-line text, to readDrivingLicence and compares the fields
 * it returns. Later cases are replacements in the American text, so a change there reaches them
 * too. The last ones draw the line between a licence and a paper that merely mentions one.
 */
import { expect, it } from 'vitest';
import { readDrivingLicence } from './driving-licence.ts';

const BRITISH = `DRIVING LICENCE
1. MORGAN
2. MRS SARAH
MEREDYTH
3. 11.03.1976 UNITED KINGDOM
4a. 19.01.2013 4c. DVLA
4b. 18.01.2023
5. MORGA753116SM9IJ 35
8. 122 BURNS CRESCENT EDINBURGH`;

/**
 * The REV day has to be skipped: with four days instead of three, the misread case could not sort
 * them and would lose its expiry date.
 */
const AMERICAN = `OHIO DRIVER LICENSE
4d LIC# RS123456
1 SAMPLE
2 JANE ANN
8 12 MAIN STREET
3 DOB 07/09/1980 4a ISS 07/10/2019
4b EXP 07/09/2023
5 DD 12345678901234
REV 01/15/2017`;

// In the last case, birth in 2018 and issue in 2019 give an age of 1, below the least 15, so all
// three days go.
it.each([
  [
    'a British licence',
    BRITISH,
    ['Sarah Morgan', 'MORGA753116SM9IJ', '1976-03-11', '2013-01-19', '2023-01-18'],
  ],
  ['an American one', AMERICAN, ['Jane Ann Sample', 'RS123456', '1980-07-09', '2019-07-10', '2023-07-09']],
  [
    'one whose field numbers are misread, by the order of its days',
    AMERICAN.replace('3 DOB', 'a bos').replace('4a ISS', 'aa iss').replace('4b EXP', 'ap'),
    ['Jane Ann Sample', 'RS123456', '1980-07-09', '2019-07-10', '2023-07-09'],
  ],
  [
    'one with a day that cannot be',
    AMERICAN.replace('07/09/1980', '07/09/2018'),
    ['Jane Ann Sample', 'RS123456', null, null, null],
  ],
])('%s', (_, text, [name, number, dateOfBirth, issueDate, expiryDate]) => {
  expect(readDrivingLicence(text)).toMatchObject({
    subtype: 'Driver License',
    holder: { name },
    number: { key: 'license_number', value: number },
    dateOfBirth,
    issueDate,
    expiryDate,
  });
});

it('takes no day for a number', () => {
  // DDN fits the American number pattern, so 1992/10/17 is captured, then refused for its shape.
  const canadian =
    "DRIVER'S LICENCE\n1 BEAULIEU\n2 SOPHIE ANNE\n3 DOB/DDN 1992/10/17\nSEX F HGT 168 EYES BLU";
  expect(readDrivingLicence(canadian)).toMatchObject({ subtype: 'Driver License', number: null });
});

it('reads the number below its caption', () => {
  const row = '4d Customer Identifier 4b Exp\n15-239-1250  07/09/2023';
  expect(readDrivingLicence(AMERICAN.replace('4d LIC# RS123456', row))?.number?.value).toBe('15-239-1250');
});

// The letter's first line passes as a heading and its steps even read as a holder, but one filled
// field and two captions are too few.
it.each([
  [
    'a letter about a licence',
    'Your driving licence expires soon.\n1. Renew it online.\n2. Send the old one.',
  ],
  ['a paper with the number of one', 'Driver License No: D1234567\nDOB 01/02/1980\n1 SAMPLE\n2 JANE'],
])('%s is none', (_, text) => {
  expect(readDrivingLicence(text)).toBeNull();
});

it('a licence without readable fields is still one', () => {
  expect(readDrivingLicence('DRIVER LICENSE\nCLASS D END NONE\nSEX F HGT 5-05 EYES BLU')).toMatchObject({
    subtype: 'Driver License',
    holder: null,
    number: null,
  });
});
