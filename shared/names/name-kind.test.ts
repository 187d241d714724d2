import { expect, it } from 'vitest';
import { nameAtStart } from './captured-name.ts';
import { kindOfName, type NameKind } from './name-kind.ts';

it.each<[text: string, kind: NameKind | null]>([
  ['Anita Rao', 'person'],
  ['Mr J Doe', 'person'],
  ['Vincent Price', 'person'],
  ['Bright Harbor Ltd', 'company'],
  ['Bright Harbor LLC', 'company'],
  ['Bright Harbor Realty', 'company'],
  ['Volksbank Lindenau eG', 'company'],
  ['United Airlines', 'company'],
  ['Department of Revenue', 'authority'],
  ['Wexcombe Borough Council', 'authority'],
  // Headings, captions, roles, desks and pieces of sentences name nobody.
  ['Home Insurance Renewal', null],
  ['Billed To', null],
  ['Current Electric Service', null],
  ['the Landlord and the Tenant', null],
  ['Income Collection Team', null],
  ['Mail Handling Site A', null],
  ['Anita Rao has paid', null],
])('%s is %s', (text, kind) => {
  expect(kindOfName(text)).toBe(kind);
});

it.each([
  ['Anita Rao DATE 10/03/2025', 'Anita Rao'],
  ['Karl & Anita Rao Karl & Anita Rao', 'Karl & Anita Rao'],
  ['Anita Rao, Due Date Sep 30', 'Anita Rao'],
  ['Payment Terms: Net 30', null],
])('%s begins with %s', (row, name) => {
  expect(nameAtStart(row)).toBe(name);
});
