import { expect, test } from 'vitest';
import { readableTitle } from './readable-title.ts';

test.each([
  ['ELECTRICITY BILL', 'Electricity Bill'],
  ['PATHOLOGY & LAB REPORT', 'Pathology & Lab Report'],
  ['OFFICIAL E-PRESCRIPTION', 'Official E-Prescription'],
  ['AUTHORIZATION', 'Authorization'],
  ['THE DRIVER’S HANDBOOK OF THE DMV', 'The Driver’s Handbook of the DMV'],
  ['FORM W-2 WAGE AND TAX STATEMENT', 'Form W-2 Wage and Tax Statement'],
  ['SCHEDULE A', 'Schedule A'],
  ['ACTE DE NAISSANCE', 'Acte de Naissance'],
  ['LOHNSTEUERBESCHEINIGUNG FÜR 2025', 'Lohnsteuerbescheinigung für 2025'],
  ['home insurance 2027', 'Home insurance 2027'],
  ['P60', 'P60'],
  ['Your energy bill', 'Your energy bill'],
  ['iPhone warranty', 'iPhone warranty'],
])('%s reads %s', (printed, readable) => {
  expect(readableTitle(printed)).toBe(readable);
});
