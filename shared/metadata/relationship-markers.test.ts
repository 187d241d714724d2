import { expect, it } from 'vitest';
import { isRelationshipIntroducedName } from './relationship-markers.ts';

it.each([
  ['Ravi', 'Anita Rao S/O: Mr. Ravi Rao', true],
  ['Anita Rao', 'Anita Rao S/O: Mr. Ravi Rao', false],
  ['RAVI RAO', 'Father Name: Mr RAVI RAO', true],
  ['Ravi Rao', 'Son/Daughter of Smt. Ravi Rao', true],
  ['Ravi Rao', 'S/O Late Shri\nRavi Rao, 12 Park Road', true],
  ['Ravi Rao', 'W/O M/S Ravi Rao', true],
  ['Ravi Rao', "Husband's Name Ravi Rao", true],
  ['Ravi', 'S/O Ravindra Nath', false],
  ['Ravi Rao', 'Owner Name: Ravi Rao', false],
  ['Ravi Rao', 'Card so Ravi Rao', false],
  ['रवि राव', 'S/O रवि राव', false],
  ['', 'S/O', false],
  [null, undefined, false],
])('%j in %j', (name, evidence, expected) => {
  expect(isRelationshipIntroducedName(name, evidence)).toBe(expected);
});
