/*
 * Tests the reading of a passport's two machine-readable lines, from whole texts down to single
 * six-digit dates. Most cases alter one part of a good specimen and check that only what depended
 * on it is lost.
 */
import { describe, expect, it } from 'vitest';
import { mrzCheckDigit } from './mrz-line.ts';
import { extractMrzMetadata, parseMrzDate } from './mrz-metadata.ts';

const NAME_LINE = 'P<UTOERIKSSON<<ANNA<MARIA<<<<<<<<<<<<<<<<<<<';
/** The specimen of the standard that defines the zone. */
const SECOND_LINE = 'L898902C36UTO7408122F1204159ZE184226B<<<<<10';
/**
 * The year is fixed, so the century chosen for two-digit years does not depend on the day of the
 * run.
 */
const read = (text: string) => extractMrzMetadata(text, { currentYear: 2025 });

describe('the machine-readable zone of a passport', () => {
  it('is read with its check digits, and the issue date from the printed page', () => {
    // Of the three printed dates, the first equals the date of birth and the last is not before
    // the expiry, which leaves 16-04-2007 as the issue date.
    const text = `Date of birth 12/08/1974\nIssued 16-04-2007 Expires 15/04/2012\n${NAME_LINE}\n${SECOND_LINE}`;
    expect(read(text)).toMatchObject({
      name: { value: 'Anna Maria Eriksson', issuingCountry: 'UTO' },
      fields: {
        passportNumber: 'L898902C3',
        passportNumberValid: true,
        nationality: 'UTO',
        dateOfBirth: '1974-08-12',
        sex: 'F',
        expiryDate: '2012-04-15',
        validCheckCount: 3,
      },
      issueDate: { value: '2007-04-16', evidence: '16-04-2007', index: 32 },
      confidence: 0.97,
    });
  });

  it('never gives the expiry as the issue date when its check digit fails', () => {
    // The check digit of 120415 is 9 (7 + 6 + 0 + 28 + 3 + 5 = 49), so 7 fails while the other two
    // checks still hold.
    const damaged = SECOND_LINE.replace('1204159', '1204157');
    const reading = read(`Issued 16/04/2007 Expires 15/04/2012\n${damaged}`);
    expect(reading?.fields).toMatchObject({ expiryDate: null, expiryDateValid: false, validCheckCount: 2 });
    expect([reading?.issueDate, reading?.visibleDates.length]).toEqual([null, 2]);
  });

  it.each([
    ['lower case', `${NAME_LINE}\n${SECOND_LINE}`.toLowerCase(), 'Anna Maria Eriksson', 'L898902C3'],
    ['a surname alone', 'P<INDPATEL<<<<<<<<<<<<<<<<<<<<<<', 'Patel', undefined],
    ['no name in the name line', `P<IND${'<'.repeat(39)}`, undefined, undefined],
    ['a digit in the name line', NAME_LINE.replace('ANNA', 'ANN4'), undefined, undefined],
    ['a line broken by a blank', SECOND_LINE.replace('740', '7 40'), undefined, undefined],
    ['nothing', '', undefined, undefined],
  ])('%s', (_, text, name, passportNumber) => {
    const reading = read(text);
    expect([reading?.name?.value, reading?.fields?.passportNumber]).toEqual([name, passportNumber]);
  });

  it('counts the fillers of a short number in its check digit, and keeps a number that fails it', () => {
    const line = (digit: number) =>
      `K123456<<${digit}IND${'800101'}${mrzCheckDigit('800101')}M2501017<<<<<<<<<<<<<<<<`;
    // K counts as 20, so the sum is 140 + 3 + 2 + 21 + 12 + 5 + 42 = 225 and the digit is 5; the
    // fillers add 0.
    const valid = mrzCheckDigit('K123456<<');
    expect(read(line(valid))?.fields).toMatchObject({ passportNumber: 'K123456', passportNumberValid: true });
    expect(read(line((valid + 1) % 10))?.fields).toMatchObject({
      passportNumber: 'K123456',
      passportNumberValid: false,
    });
  });

  // With 2025 as the current year, 2035 is just within the ten years allowed and 2036 falls back
  // to 1936. An expiry skips that rule, 30 February is no date, and five digits do not fit the
  // pattern.
  it.each([
    ['350101', false, '2035-01-01'],
    ['360101', false, '1936-01-01'],
    ['990101', true, '2099-01-01'],
    ['000230', false, null],
    ['35010', false, null],
  ])('reads %s (expiry: %s) as %s', (value, future, expected) => {
    expect(parseMrzDate(value, { currentYear: 2025, future })).toBe(expected);
  });
});
