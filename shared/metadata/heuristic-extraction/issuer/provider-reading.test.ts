import { expect, it } from 'vitest';
import { getIssuerRejection } from '../../field-resolution/provider-resolution.ts';
import { extractLabelValueSignals } from '../captions/label-value-signals.ts';
import { extractIssuerSignals } from './issuer-signals.ts';
import { detectProvider } from './letterhead.ts';
import { readNameOfWebsite } from './name-of-website.ts';
import { cleanProviderName } from './provider-names.ts';
import { readSenderLine } from './sender-line.ts';
import { extractSovereignIssuerSignals } from './sovereign-issuers.ts';

it.each<[lines: string, provider: string | null]>([
  ['Skylark Airways\nE-Ticket', 'Skylark Airways'],
  ['Skylark Bill', null],
  ['SKYLARK CREDIT TERMS OF SERVICE', null],
  ['Skylark\nYOUR HOME INSURANCE IS DUE', null],
  ['x\nAnita Rao\nMill Court', null],
  ['x\nMILL COUNTY COURT', 'MILL COUNTY COURT'],
  ['x\nProfession   DENTAL ASSISTANT', null],
  ['x\nSkylark Income Fund   4,000   212.5', null],
  ['Home Insurance\nCertificate', null],
  ['ANITA RAO\nDOB 1990', null],
  ['Passport\nHillside Dental Clinic', 'Hillside Dental Clinic'],
  ['Hillside Dental Clinic\nRiverside Medical Clinic', 'Hillside Dental Clinic'],
  ['Green Valley Public\nSchool', 'Green Valley Public School'],
  ['Meridian Bank   14 Mill Road   Tel 555 0101', 'Meridian Bank'],
  ['Page copy\nDELTA FREIGHT LINES\nFax Cover Sheet', 'DELTA FREIGHT LINES'],
  ['S/O RAMESH KUMAR RAO\nx\nApplication Form', null],
  // Whom an account paid issued nothing.
  ['Max Berg\n06.01. Transfer 1.000,00\nDELTA TRADING LTD', null],
])('the letterhead of %j', (lines, provider) => {
  expect(detectProvider(lines.split('\n'))).toBe(provider);
});

it.each<[text: string, name: string | null]>([
  ['A Delta Power |\nYour bill\nPay at deltapower.com', 'Delta Power'],
  ['Charges of DPG&E and of DPG&E Gas. Visit www.dpge.com', 'DPG&E'],
  // Neither a page that many people have, nor one whose name the paper does not print.
  ['Facebook: facebook.com/anita', null],
  ['See deltapower.com', null],
])('whose pages %j names', (text, name) => {
  expect(readNameOfWebsite(text)).toBe(name);
});

it.each<[line: string, name: string | null]>([
  ['Deutsche Nordbank, Hafenstr. 7-9, 10117 Berlin', 'Deutsche Nordbank'],
  ['Anna Berg, Hafenstr. 7, 10117 Berlin', null],
  ['Vermieter: Nordbau AG, Hafenstr. 7, 8001 Zürich', null],
])('the sender in %j', (line, name) => {
  expect(readSenderLine([line])).toBe(name);
});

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
  expect(getIssuerRejection('Skylark')).toBeNull();
});

const issuersOf = (text: string) =>
  extractIssuerSignals(text, extractLabelValueSignals(text)).map(({ value, score, documentRole }) =>
    [value, score, documentRole].join(', '),
  );

it.each<[text: string, issuers: string[]]>([
  [
    "Internal Revenue Service\nEmployer's name: Delta Freight LLC",
    ['Delta Freight LLC, 8, issuer', 'Internal Revenue Service, 7, parent_authority'],
  ],
  ['Internal Revenue Service', ['Internal Revenue Service, 10, issuer']],
  ['Provider: Sunrise Family Clinic', ['Sunrise Family Clinic, 8, issuer']],
  ['Claim Number 5\nProvider: Sunrise Family Clinic', []],
  ['Referring Physician: Anita Rao\nBank A/c: Meridian', []],
  ['Issuing Authority: Pune', ['Issuing Authority: Pune, 8, issuer', 'Pune, 8, issuer']],
  [
    'Department of the Treasury — Internal Revenue Service',
    ['Internal Revenue Service, 10, issuer', 'Department of the Treasury, 8, parent_authority'],
  ],
  // Sentences name nobody.
  ['You have the authority to sign at the office of the registrar.', []],
  ['Interest on U.S. Savings Bonds and Treasury obligations', []],
])('the issuers of %j', (text, issuers) => {
  expect(issuersOf(text)).toEqual(issuers);
});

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
