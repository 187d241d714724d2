/*
 * Feeds short texts to extractLocationCandidates and checks the places that come back. The first
 * table holds texts with exactly one place, the second texts with none. The tests after them check
 * a whole entity with its evidence, the time spent on very long lines, and a place told in a
 * sentence instead of under a caption.
 */
import { expect, test } from 'vitest';
import { extractLocationCandidates } from './location-entity-extractor.ts';

// The first rule whose caption a line holds decides, so "Address: Plot 7, Sector 21" is a
// property_location through "Plot". As that word stands inside the line, the whole line is the
// value, "Address:" included.
test.each([
  ['Address: 12 Park Road, Sector 5\nMobile: 123', 'address', '12 Park Road, Sector 5'],
  [
    'Permanent Address\n14 Station Road\nSpringfield, IL\nPhone: 123',
    'address',
    '14 Station Road Springfield, IL',
  ],
  ['Place of Issue: Springfield\nDate of Issue: 12/01/2020', 'issuing_place', 'Springfield'],
  ['For property: 19 Jetty Street, Leeds (Lot 4)', 'property_location', '19 Jetty Street, Leeds (Lot 4)'],
  ['Supply address: 2 Harbour Steps, Tolsay', 'address', '2 Harbour Steps, Tolsay'],
  ['Insured property: 12 Quay Street, Bristol', 'property_location', '12 Quay Street, Bristol'],
  ['Ship To: Springfield, IL', 'subject_location', 'Springfield, IL'],
  ['Address\n12 Park Road\nNear City Mall\nAge: 42', 'address', '12 Park Road'],
  [
    'The applicant is a resident of Green Park Colony, Ward 4',
    'address',
    'The applicant is a resident of Green Park Colony, Ward 4',
  ],
  ['Address: Plot 7, Sector 21', 'property_location', 'Address: Plot 7, Sector 21'],
  [
    'Schedule of Property: Plot 7, Sector 21\nMarket value of the property 5000000',
    'property_location',
    'Plot 7, Sector 21',
  ],
  [
    'Address: 12 Park Road, Springfield\nMarket value of the house 500',
    'address',
    '12 Park Road, Springfield',
  ],
  ['Address: 12 Park Road\n1. The tenant shall pay', 'address', '12 Park Road'],
  ['Address: 12 Park Road , , Springfield ;', 'address', '12 Park Road, Springfield'],
  ['Address: 12 Park Road, Springfield Agency Road', 'address', '12 Park Road, Springfield'],
  ['Service Address 44 Birch Lane, Madison', 'address', '44 Birch Lane, Madison'],
  ['Address: Agency Road 12, Sector 5', 'address', 'Agency Road 12, Sector 5'],
  ['Address: Cost Centre 12, Block C', 'address', 'Cost Centre 12, Block C'],
  ['Address: 5 Elm Street\n\nAddress: 5 ELM STREET.', 'address', '5 Elm Street'],
  ['Flat No. 12, Tower B, Sector 5', 'property_location', 'Flat No. 12, Tower B, Sector 5'],
  // A place ends where another caption begins: beside it, below it or in the next column.
  ['Address: 12 Park Road, Leeds Meter No: 4471', 'address', '12 Park Road, Leeds'],
  ['Service address\n12 Park Road\nLeeds LS1 4AP\nBill for May', 'address', '12 Park Road Leeds LS1 4AP'],
  [
    'Thank you for your payment   ACCOUNT NO   SERVICE ADDRESS\nNew prices apply.   4471   12 PARK ROAD\nfrom June.   88   LEEDS LS1 4AP',
    'address',
    '12 PARK ROAD LEEDS LS1 4AP',
  ],
  ['Address   12 Park Road, Leeds\nRent   500.00 per month', 'address', '12 Park Road, Leeds'],
])('%j names one place', (text, role, value) => {
  // An array here must match in length too, so a second place fails the row.
  expect(extractLocationCandidates(text)).toMatchObject([{ role, value }]);
});

// Different rules refuse these: "Rome" has four characters where five are needed, the digit in
// "Sector 5" fails PLACE_NAME, and the blank line below "Address:" ends the block. The 80,000
// spaces push the last caption behind the cut at MAX_CHARACTERS.
test.each([
  'Place of Issue: Rome',
  'Place of Issue: Sector 5, Springfield',
  'Geburtsort/Place of birth/Lieu de naissance',
  'Old Passport No. with Date and Place of Issue',
  'Place of Issue\nSpringfield',
  'Location: Springfield',
  'Address:\n\n12 Park Road',
  'Business Unit: Finance',
  "c Employer's name, address, and ZIP code\nHarborlight Coffee",
  "FILER'S name, street address, city, state, ZIP code, and telephone number 1 Payments received for",
  'address, phone number or other personal information of any subscriber in Austin, TX 78701',
  `${' '.repeat(80_000)}Address: 5 Elm Street`,
])('%j names no place', (text) => {
  expect(extractLocationCandidates(text)).toEqual([]);
});

test('a place carries the lines that it was read from', () => {
  // The asterisks and the comma after "Road" are trimmed from each line before the lines are
  // joined, so neither value nor evidence holds them. "Name: A" opens another field and ends the
  // block.
  const [place] = extractLocationCandidates(
    '* Permanent Address *\r\n14 Station Road,\r\nSpringfield, IL\r\nName: A',
  );
  expect(place).toEqual({
    type: 'location',
    value: '14 Station Road Springfield, IL',
    label: 'Address',
    role: 'address',
    evidence: 'Permanent Address 14 Station Road Springfield, IL',
    confidence: 0.84,
    source: 'deterministic_location_block',
  });
});

// A pattern that rescans the rest of the line from each position would take about 80,000 times
// 80,000, or 6.4 billion, steps and break the limit.
test.each([',', '-', ' ', 'a', '1 ', 'a, ', 'flat ', 'address 1 '])(
  'a line of many %j is read in time that grows with its length',
  (piece) => {
    const start = performance.now();
    extractLocationCandidates(`Address: 1 ${piece.repeat(80_000)}x`);
    expect(performance.now() - start).toBeLessThan(2_500);
  },
);

test('reads the place that a lease lets from its sentence, over the end of a line', () => {
  // The line break falls inside the address. readLetPlace joins the lines before it searches, and
  // its match stops ahead of the bracket.
  const text =
    '1. PREMISES\nThe Landlord lets the property located at 14 Harbour Street, Apt 2,\nPortsmouth, NH 03801 (the "Premises").';
  expect(extractLocationCandidates(text).map(({ role, value }) => [role, value])).toContainEqual([
    'property_location',
    '14 Harbour Street, Apt 2, Portsmouth, NH 03801',
  ]);
});
