import { describe, expect, it } from 'vitest';
import { readInvoice } from './invoice.ts';

const TODAY = { year: 2026, month: 7, day: 1 };

const AMERICAN = `Brightline Tools
Suite 4 88 Mill Road
Austin, TX 78701
Bill To:                         INVOICE
Omar Reyes                       # 2291-B
5 Oak Lane                       Date: Feb 5 , 2026
Austin, TX 78704                 Due Date: Mar 5, 2026
Total $310.00`;

const GERMAN = `Musterbau GmbH • Hauptstraße 5 • 10115 Berlin
Frau Erika Muster
Lindenweg 3
Rechnung
Rechnungs-Nr.: 2026-0417
Datum: 17. April 2026
Kunden-Nr.: 3321`;

const valuesOf = (text: string, isInvoice: boolean) =>
  Object.fromEntries(
    Object.entries(readInvoice(text, TODAY, isInvoice) ?? {}).map(([key, found]) => [key, found?.value]),
  );

describe('an invoice', () => {
  it('tells its number, its day and who sells where', () => {
    expect(valuesOf(AMERICAN, true)).toEqual({
      seller: 'Brightline Tools',
      place: 'Suite 4 88 Mill Road, Austin, TX 78701',
      number: '2291-B',
      day: '2026-02-05',
    });
    expect(valuesOf(GERMAN, false)).toEqual({
      seller: 'Musterbau GmbH',
      place: 'Hauptstraße 5, 10115 Berlin',
      number: '2026-0417',
      day: '2026-04-17',
    });
  });

  it('tells them also where a heading and a greeting are all that parts them', () => {
    const text = `Elektro Hansen e.K.\nAm Markt 7, 24937 Flensburg\nHerrn\nJens Petersen\nRechnung 118/26`;
    expect(valuesOf(text, false)).toMatchObject({
      seller: 'Elektro Hansen e.K.',
      place: 'Am Markt 7, 24937 Flensburg',
      number: '118/26',
    });
  });

  it('takes nobody for the seller who is the buyer, and no other day for its own', () => {
    const toBuyer = AMERICAN.replace('Brightline Tools', 'Omar Reyes').replace('Date: Feb', 'Ship date: Feb');
    expect(valuesOf(toBuyer, true)).toEqual({ number: '2291-B' });
  });

  it.each([
    ['a packing list', 'Packing list\nInvoice number: A-5512\nShip to: Omar Reyes'],
    ['a reminder', `Mahnung\n${GERMAN}`],
    ['a letter', 'Dear Mr Reyes,\nenclosed is invoice no. 5521 dated 3 May 2026.'],
  ])('is not %s', (_, text) => {
    expect(readInvoice(text, TODAY, false)).toBeNull();
  });
});
