/*
 * Pins how an issuer's name is read from short invented papers, mostly one reader at a time and
 * once through the whole extraction. In the tables null means that no name may be returned, and
 * those rows matter as much as the others: they hold back people, products, captions and payees. A
 * looser pattern in a reader tends to show up there first.
 */
import { expect, it } from 'vitest';
import { getIssuerRejection } from '../../field-resolution/provider-resolution.ts';
import { extractHeuristically } from '../extract-heuristically.ts';
import { detectProvider } from './letterhead.ts';
import { readNameOfWebsite } from './name-of-website.ts';
import { cleanProviderName } from './provider-names.ts';
import { readSenderLine } from './sender-line.ts';
import { extractSovereignIssuerSignals } from './sovereign-issuers.ts';

// "Mill Court" on a third line cannot be returned, as readLetterhead takes names from the first
// two alone. "School" is joined to the line above because it is one capitalised word and the whole
// then reads as a name.
it.each<[lines: string, provider: string | null]>([
  ['Skylark Airways\nE-Ticket', 'Skylark Airways'],
  ['Skylark Bill', null],
  ['SKYLARK CREDIT TERMS OF SERVICE', null],
  ['Skylark\nYOUR HOME INSURANCE IS DUE', null],
  ['x\nAnita Rao\nMill Court', null],
  ['x\nProfession   DENTAL ASSISTANT', null],
  ['x\nSkylark Income Fund   4,000   212.5', null],
  ['Home Insurance\nCertificate', null],
  ['ANITA RAO\nDOB 1990', null],
  ['Passport\nHillside Dental Clinic', 'Hillside Dental Clinic'],
  ['Hillside Dental Clinic\nRiverside Medical Clinic', 'Hillside Dental Clinic'],
  ['Green Valley Public\nSchool', 'Green Valley Public School'],
  ['Meridian Bank   14 Mill Road   Tel 555 0101', 'Meridian Bank'],
  ['S/O RAMESH KUMAR RAO\nx\nApplication Form', null],
  // Whom an account paid issued nothing.
  ['Max Berg\n06.01. Transfer 1.000,00\nDELTA TRADING LTD', null],
])('the letterhead of %j', (lines, provider) => {
  expect(detectProvider(lines.split('\n'))).toBe(provider);
});

it.each([
  ['x\nMILL COUNTY COURT', 'MILL COUNTY COURT'],
  [
    'Page copy\nDELTA FREIGHT LINES LTD\n14 Harbour Road, Leeds LS1 4AP\nFax Cover Sheet\nTo: Anita Rao',
    'DELTA FREIGHT LINES LTD',
  ],
  ["Wage and Tax Statement\nEmployer's name, address\nDelta Freight LLC", 'Delta Freight LLC'],
])('the issuer further down in %j', (text, name) => {
  // The day is fixed so that the outcome cannot hang on when the test runs.
  expect(extractHeuristically(text, { today: { year: 2026, month: 7, day: 1 } }).providerName).toBe(name);
});

// "deltapower" is searched with gaps allowed between its letters and finds "Delta Power" at index
// 2; within the opening one find is enough. The gap also admits the "&" of "DPG&E".
it.each<[text: string, name: string | null]>([
  ['A Delta Power |\nYour bill\nPay at deltapower.com', 'Delta Power'],
  ['Charges of DPG&E and of DPG&E Gas. Visit www.dpge.com', 'DPG&E'],
  // Neither a page that many people have, nor one whose name the paper does not print.
  ['Facebook: facebook.com/anita', null],
  ['See deltapower.com', null],
])('whose pages %j names', (text, name) => {
  expect(readNameOfWebsite(text)).toBe(name);
});

// Anna Berg's line has the right shape but no organisation's word. The colon after "Vermieter"
// keeps the third from matching at all.
it.each<[line: string, name: string | null]>([
  ['Deutsche Nordbank, Hafenstr. 7-9, 10117 Berlin', 'Deutsche Nordbank'],
  ['Anna Berg, Hafenstr. 7, 10117 Berlin', null],
  ['Vermieter: Nordbau AG, Hafenstr. 7, 8001 Zürich', null],
])('the sender in %j', (line, name) => {
  expect(readSenderLine([line])).toBe(name);
});

// In the account row the number cuts the tokens to "Meridian Bank A/C", and then the word with the
// slash is dropped. A code in first place leaves no words, hence null.
it.each<[value: string, name: string | null]>([
  ['Issuing Authority: Transport Department', 'Transport Department'],
  ['Studio: Light', 'Studio: Light'],
  ['Meridian Bank A/C 50100123456', 'Meridian Bank'],
  ['Vistara Analytics Pvt. Ltd.', 'Vistara Analytics Pvt. Ltd.'],
  ['Meridian Bank, ', 'Meridian Bank'],
  ['Delta Freight Ltd, Gannet Court', 'Delta Freight Ltd'],
  ['For Delta Freight Ltd', 'Delta Freight Ltd'],
  ['IN-KA04920318552719W', null],
  ['Issuing Authority', null],
  ['Service Period', null],
  ['Sdn Bhd', null],
])('the name in %s', (value, name) => {
  expect(cleanProviderName(value)).toBe(name);
});

it('no caption, form or heading stands as a provider', () => {
  for (const value of [
    'Department  .',
    'Issuer :',
    'Medical Report',
    'Service Address',
    'courts in New York.',
    'Foreign Assets Control) Notice',
    '',
  ]) {
    expect(getIssuerRejection(value)).not.toBeNull();
  }
  // Null means accepted; without this case a check that rejects everything would pass.
  expect(getIssuerRejection('Skylark')).toBeNull();
});

// "INDIA" is in capitals, so the mixed-case "Anita" ends the jurisdiction. "the United States of
// America" has exactly the five words allowed, and "the" alone is stripped to nothing.
it.each<[line: string, sovereigns: string[]]>([
  ['GOVERNMENT OF INDIA Anita Rao', ['Government of India']],
  ["PEOPLE'S REPUBLIC OF CHINA", ["People's Republic of China"]],
  ['Government of the', []],
  [
    'United Kingdom of Great Britain and Northern Ireland',
    ['United Kingdom of Great Britain and Northern Ireland'],
  ],
  ['COMMONWEALTH OF AUSTRALIA', ['Commonwealth of Australia']],
  [
    'Government of the United States of America\nUNITED STATES OF AMERICA',
    ['Government of the United States of America', 'United States of America'],
  ],
])('the governments in %j', (line, sovereigns) => {
  expect(extractSovereignIssuerSignals(line).map(({ value }) => value)).toEqual(sovereigns);
});
