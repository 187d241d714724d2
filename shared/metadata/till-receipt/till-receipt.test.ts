/*
 * Feeds whole printed receipts to readTillReceipt and checks the seller, place, day, total and
 * currency it returns. Four sample receipts serve as the readable cases. Most later tests swap one
 * fragment of a sample through String.replace, so that a single changed line explains the changed
 * result. A fragment must match its sample to the letter, blanks and line breaks included, because
 * replace returns the text unchanged when it finds nothing.
 */
import { describe, expect, it } from 'vitest';
import { readTillReceipt } from './till-receipt.ts';

/**
 * Passed in so that results do not depend on the clock. It is later than each date printed in the
 * four samples.
 */
const TODAY = { year: 2026, month: 7, day: 1 };

/**
 * The total can be reached in several ways, which the tests below take away in turn: goods 9.00 +
 * 12.00, cash 50.00 - 29.00, and net 19.81 + tax 1.19 all give 21.00. The seller is not the first
 * line either.
 */
const HARDWARE = `4-1107
(JM0554102-K)
LIM BROTHERS HARDWARE SDN BHD
No. 14, Jalan Kenanga 3,
Taman Seri Kenanga,
43200 Cheras, Selangor.
Tel : 03-9074 5512
GST No : 000884120576

TAX INVOICE
Bill To: CASH
Invoice No : CS-004417   Date : 14/03/2025 5:23:26 PM
Cashier : AMIR
Qty Description       Price   Amount
2   PAINT BRUSH 2"     4.50     9.00
1   WOOD GLUE         12.00    12.00
Total Sales (Incl. GST) : 21.00
CASH : 50.00
Change : 29.00
GST Summary  Amount(RM)  Tax(RM)
SR @ 6%      19.81       1.19
Goods sold are not returnable. Thank you`;

/**
 * Month first: in 06/19/2026 the 19 can be no month. No currency sign is printed, yet USD is
 * expected.
 */
const CAFE = `HARBOUR BEAN CAFE
212 Water Street
Portland, OR 97204
(503) 555-0142
Server: Dana       Table 7
06/19/2026 8:42 AM
1 Latte            4.75
1 Scone            3.50
Subtotal           8.25
Tax                0.00
Total              8.25
VISA ****4471      8.25
Thank you, come again!`;

/**
 * Decimal commas, and tax letters behind the prices: 1,49 + 3,95 = 5,44, as is 10,00 - 4,56.
 */
const GERMAN = `Biomarkt Lindenhof GmbH
Hauptstr. 41
50667 Köln
Vollmilch               1,49 A
Küchenrolle             3,95 B
SUMME             EUR   5,44
BAR               EUR  10,00
Rückgeld          EUR   4,56
MwSt A 7%               0,10
Datum 14.06.2026 Uhrzeit 18:22
Bon-Nr. 4471  Kasse 2`;

/**
 * The 2,60 is already the price of both croissants: 2,60 + 3,40 = 6,00, while counting it twice
 * would give 8,60.
 */
const FRENCH = `BOULANGERIE MOREL
8 rue des Lilas
69003 LYON
2 x Croissant      2,60
Pain complet       3,40
TOTAL TTC          6,00 EUR
CB                 6,00 EUR
14/06/2026 08:12  Caisse 1
Merci de votre visite`;

describe('the receipt of a till', () => {
  it('names the registered company, its address, the day and what was paid', () => {
    expect(readTillReceipt(HARDWARE, TODAY)).toMatchObject({
      seller: { value: 'LIM BROTHERS HARDWARE SDN BHD' },
      place: { value: 'No. 14, Jalan Kenanga 3, Taman Seri Kenanga, 43200 Cheras, Selangor' },
      day: { value: '2025-03-14' },
      total: { amount: 21 },
      currency: 'MYR',
    });
  });

  it('names the shop above the address where no company is registered', () => {
    expect(readTillReceipt(CAFE, TODAY)).toMatchObject({
      seller: { value: 'HARBOUR BEAN CAFE' },
      place: { value: '212 Water Street, Portland, OR 97204' },
      day: { value: '2026-06-19' },
      total: { amount: 8.25 },
      currency: 'USD',
    });
  });

  it.each([
    ['Germany', GERMAN, 'Biomarkt Lindenhof GmbH', 'Hauptstr. 41, 50667 Köln', 5.44],
    ['France', FRENCH, 'BOULANGERIE MOREL', '8 rue des Lilas, 69003 LYON', 6],
  ])('is read from %s too', (_, text, seller, place, amount) => {
    expect(readTillReceipt(text, TODAY)).toMatchObject({
      seller: { value: seller },
      place: { value: place },
      day: { value: '2026-06-14' },
      total: { amount },
      currency: 'EUR',
    });
  });

  it.each([
    ['over two lines', 'LIM BROTHERS HARDWARE\nSDN BHD', 'LIM BROTHERS HARDWARE SDN BHD'],
    ['above its branch in brackets', 'DI HUA HARDWARE\n(CHERAS)', 'DI HUA HARDWARE'],
  ])('names a seller %s', (_, printed, value) => {
    // The fragment spans the first three lines, so the printed name becomes the head of the
    // receipt, directly above the street.
    const receipt = HARDWARE.replace('4-1107\n(JM0554102-K)\nLIM BROTHERS HARDWARE SDN BHD', printed);
    expect(readTillReceipt(receipt, TODAY)?.seller).toMatchObject({ value });
  });

  it('ends an address below its town, also where the next caption was misread', () => {
    // Compares with the place of the untouched sample, whose value the first test pins; without
    // that test two missing places would pass as equal.
    const receipt = HARDWARE.replace('Tel : 03-9074', 'T l 03-9074');
    expect(readTillReceipt(receipt, TODAY)?.place).toEqual(readTillReceipt(HARDWARE, TODAY)?.place);
  });

  it('ends an American address with its postal code', () => {
    // With the telephone line gone, only the postal code can show that the order line is no longer
    // address.
    const receipt = CAFE.replace('(503) 555-0142', 'Order 118  Rosa');
    expect(readTillReceipt(receipt, TODAY)?.place?.value).toBe('212 Water Street, Portland, OR 97204');
  });

  it.each([
    ['at the total', 'TOTAL £5.30\nCASH 10.00\nCHANGE 4.70', 'GBP'],
    ['at the payment', 'TOTAL 5.30\nVISA €5.30', 'EUR'],
    ['at another figure, where it may be misread', 'TOTAL 5.30\nCASH €10.00\nCHANGE 4.70', null],
  ])('has the currency of a single sign %s', (_, paid, currency) => {
    // No address is printed, so the sign is the only hint of a currency. The total stays provable
    // in each row, by 2.20 + 3.10 = 5.30, and only the currency may be left open.
    const receipt = `CORNER CAFE\nTea 2.20\nScone 3.10\n${paid}\n12/05/2026 10:04\nThank you`;
    expect(readTillReceipt(receipt, TODAY)).toMatchObject({ total: { amount: 5.3 }, currency });
  });

  it('tells the day that has a time from one of an offer, and not from a misread one', () => {
    // Gives undefined both for an open day and for a text that is no receipt.
    const dayWith = (other: string) =>
      readTillReceipt(HARDWARE.replace('Thank you', `Thank you ${other}`), TODAY)?.day?.value;
    expect(dayWith('Offer since 24/11/2024')).toBe('2025-03-14');
    // Differs from the printed 14/03/2025 in one digit, so either may be the misreading and
    // neither is chosen.
    expect(dayWith('14/05/2025')).toBeUndefined();
  });

  // Each pair is a printed fragment and its replacement. What then proves the total is, in turn,
  // 9.00 + 12.00, 50.00 - 29.00 in spite of the damaged caption, 21.00 - 0.00, 21.02 - 0.02, and
  // 21.00 - 10.00 = 11.00.
  it.each([
    ['the goods add up to it', ['CASH : 50.00\nChange : 29.00\n', ''], 21],
    ['payment and change differ by it', ['Change : 29.00', 'Ch nge : 29.00'], 21],
    ['a zero was read as a letter', ['CASH : 50.00\nChange : 29.00', 'CASH : RM21.00\nChange : RMO.00'], 21],
    ['it was rounded', ['21.00\nCASH : 50.00\nChange : 29.00', '21.02\nRounding -0.02\nTotal 21.00'], 21],
    [
      'a discount was taken off the goods',
      ['Total Sales (Incl. GST) : 21.00\nCASH : 50.00\nChange : 29.00', 'Discount -10.00\nTOTAL 11.00'],
      11,
    ],
  ])('reads the total where %s', (_, [printed = '', other = ''], amount) => {
    expect(readTillReceipt(HARDWARE.replace(printed, other), TODAY)?.total).toMatchObject({ amount });
  });

  // In the first row 60.00 - 29.00 = 31.00 speaks against 21.00, and the total stays open although
  // the goods still add up. In the second both days carry a time, so the time cannot decide.
  it.each([
    ['a total that the payment contradicts', 'CASH : 50.00', 'CASH : 60.00', { total: null }],
    ['two days', 'Thank you', 'Printed 15/04/2025 10:20', { day: null }],
    ['a name that could not be read', 'LIM BROTHERS HARDWARE SDN BHD', 'L|M 8R{} H=RDW', { seller: null }],
  ])('leaves open %s', (_, printed, misread, left) => {
    // A null result would fail here too: one open value must not make the whole receipt unknown.
    expect(readTillReceipt(HARDWARE.replace(printed, misread), TODAY)).toMatchObject(left);
  });

  it.each([
    ['an invoice that will be paid later', 'Bill To: CASH', 'Bill To: Mei Tan\nDue date: 14/04/2025'],
    ['a letter', 'Bill To: CASH', 'Dear Ms Tan,'],
  ])('is not %s', (_, printed, other) => {
    // The rest of the sample keeps its till wording, so the one replaced line has to outweigh it.
    expect(readTillReceipt(HARDWARE.replace(printed, other), TODAY)).toBeNull();
  });
});
