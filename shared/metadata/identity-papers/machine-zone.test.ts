/*
 * Joins sample zone lines with printed page text and checks what readMachineZone makes of both,
 * then tests parseMrzDate by itself. The passport and card specimens are the base; most cases
 * damage one of them to show which values survive. A value needs its own check digit, while the
 * name and the issue date also depend on the page around the zone.
 */
import { describe, expect, it } from 'vitest';
import { parseMrzDate, readMachineZone } from './machine-zone.ts';

/** The specimens of the standard that defines the zone. */
const PASSPORT = [
  'P<UTOERIKSSON<<ANNA<MARIA<<<<<<<<<<<<<<<<<<<',
  'L898902C36UTO7408122F1204159ZE184226B<<<<<10',
];
const CARD = [
  'I<UTOD231458907<<<<<<<<<<<<<<<',
  '7408122F1204159UTO<<<<<<<<<<<6',
  'ERIKSSON<<ANNA<MARIA<<<<<<<<<<',
];
const PRINT = 'UTOPIA\nEriksson\nAnna Maria\n12 Aug 1974';
const read = (...lines: readonly string[]) => readMachineZone(lines.join('\n'), { currentYear: 2025 });
const NUMBERS = { dateOfBirth: '1974-08-12', expiryDate: '2012-04-15' };

describe('a machine-readable zone', () => {
  // The passport expires on 2012-04-15, so an issue date may share its month and day or those of
  // the day after: 16 April fits, 17 April does not.
  it('gives the name as the page prints it, and the day from which the passport is valid for whole years', () => {
    expect(read(PRINT, 'Issued 16.04.2007', ...PASSPORT)).toMatchObject({
      subtype: 'Passport',
      holder: { name: 'Anna Maria Eriksson', isSure: true },
      number: { key: 'passport_number', value: 'L898902C3' },
      ...NUMBERS,
      issueDate: '2007-04-16',
    });
    expect(read(PRINT, 'Printed 17.04.2007', ...PASSPORT)?.issueDate).toBeNull();
  });

  it('of a card stands in three lines', () => {
    expect(read(PRINT, ...CARD)).toMatchObject({
      subtype: 'National Identity Card',
      holder: { name: 'Anna Maria Eriksson', isSure: true },
      number: { key: 'document_id', value: 'D23145890' },
      ...NUMBERS,
    });
  });

  it.each([
    ['in small letters', PASSPORT.map((line) => line.toLowerCase())],
    [
      'with blanks and small letters for fillers',
      [PASSPORT[0]?.replace('<<<<<<', '< <ccc') ?? '', 'L898902C36UTO 7408122F120415 9ZE184226B<<<'],
    ],
    ['with letters among the digits', [PASSPORT[0] ?? '', 'L898902C36UTO74O8I22F12O4IS9ZE184226B<<<<<10']],
  ])('is read %s', (_, lines) => {
    expect(read(...lines)).toMatchObject({ number: { value: 'L898902C3' }, ...NUMBERS });
  });

  // Two proven values out of three are enough to find the zone by its dates, so one spoilt value
  // leaves the other two standing.
  it('gives no number and no date that its check digit does not prove', () => {
    const [names = '', numbers = ''] = PASSPORT;
    expect(read(names, numbers.replace('L898902C3', 'L898902C5'))).toMatchObject({
      number: null,
      ...NUMBERS,
    });
    expect(read(names, numbers.replace('1204159', '1204157'))).toMatchObject({
      expiryDate: null,
      issueDate: null,
    });
    // Only the number is still proven here, so the zone is found by its name line instead, a path
    // that gives no passport number at all.
    expect(read(names, numbers.replace('7408122F1204159', '7408123F1204157'))).toMatchObject({
      number: null,
      dateOfBirth: null,
      expiryDate: null,
    });
  });

  // The name is sure only when the page prints all of it, and then the page's spelling wins over
  // the zone's plain letters.
  it.each([
    ['is not printed', 'UTOPIA', 'Anna Maria Eriksson', false],
    ['is half printed', 'Eriksson', 'Anna Maria Eriksson', false],
    ['is printed with other letters', 'ERIKSSÖN\nANNA-MARIA', 'Anna-Maria Erikssön', true],
  ])('a name that %s', (_, print, name, isSure) => {
    expect(read(print, ...PASSPORT)?.holder).toEqual({ name, isSure });
  });

  // Birth alone is proven, one short of the two needed, so the card is recognised by the form of
  // its first line and a name line below it.
  it('of a card whose numbers are misread is known by its form, and gives the date that is proven', () => {
    const [first = '', , names = ''] = CARD;
    const misread = [first.replace('D23', 'D29'), '7408122F1204157UTO<<<<<<<<<<<6', names];
    expect(read(...misread)).toMatchObject({
      subtype: 'National Identity Card',
      holder: { name: 'Anna Maria Eriksson' },
      number: null,
      dateOfBirth: '1974-08-12',
      expiryDate: null,
    });
  });

  // Without a filler, small letters beside a capital are enough to rule a row out.
  it('is not found in other rows of digits', () => {
    expect(
      read('Account 12345678901234567890123456789012', 'Total 1 234 567 890 123 456 789 012 345'),
    ).toBeNull();
  });
});

// Counting from 2025, year 25 stays in this century and 26 falls back to 1926, unless the date is
// an expiry. 30 February and a value of five digits give null.
it.each([
  ['250101', false, '2025-01-01'],
  ['260101', false, '1926-01-01'],
  ['990101', true, '2099-01-01'],
  ['000230', false, null],
  ['35010', false, null],
])('reads %s (expiry: %s) as %s', (value, future, expected) => {
  expect(parseMrzDate(value, { currentYear: 2025, future })).toBe(expected);
});
