/*
 * Checks the text forms of a snapshot, the listing of its details and the wrapping of text for the
 * picture. One small snapshot with awkward values serves both file formats.
 */
import { expect, it } from 'vitest';
import { buildSnapshotEntityRows, type SmartSnapshot } from './smart-snapshot.ts';
import { formatSmartSnapshotCsv, formatSmartSnapshotText } from './snapshot-files.ts';
import { wrapCanvasText } from './wrap-canvas-text.ts';

/**
 * The label doubles as the id, so cards with the same label also share an id.
 */
const card = (label: string, value: string, meta = '') => ({ id: label, label, value, icon: '', meta });

/**
 * The uneven spaces in the title, the blank issue date, the formula and the quotes are each there
 * for a check below.
 */
const snapshot: SmartSnapshot = {
  title: ' Motor  Policy ',
  badges: [{ label: 'Live Snapshot', tone: 'info' }],
  sections: [
    { title: 'Dates', rows: [card('Expiry', '2027-02-15', 'Reviewed'), card('Issue', ' ')] },
    { title: 'Amounts', rows: [card('Premium', '=HYPERLINK("x")')] },
  ],
  actionRows: [card('Renew', 'soon, or "today"')],
  entityRows: [],
  metricCards: [{ id: 'length', icon: '', label: 'Document Length', value: '2', unit: 'pages' }],
};

it('the text file tells each section once, with its notes', () => {
  expect(formatSmartSnapshotText(snapshot)).toBe(
    [
      'Korvano Smart Document Metadata',
      'Title: Motor Policy',
      'Status: Live Snapshot',
      '',
      'Metadata',
      '',
      '[Dates]',
      'Expiry: 2027-02-15',
      '  Reviewed',
      '',
      '[Amounts]',
      'Premium: =HYPERLINK("x")',
      '',
      '[Metrics]',
      'Document Length: 2 pages',
      '',
      '[Suggested Next Steps]',
      'Renew: soon, or "today"',
      '',
    ].join('\n'),
  );
});

it('a spreadsheet takes no value of the table for a formula', () => {
  const lines = formatSmartSnapshotCsv(snapshot).split('\r\n');
  // The apostrophe in front makes a spreadsheet read the value as text, and quotes inside a field
  // are doubled.
  expect(lines[2]).toBe(`"Amounts","Premium","'=HYPERLINK(""x"")",""`);
  expect(lines[4]).toBe('"Suggested Next Steps","Renew","soon, or ""today""",""');
});

it('a repeated detail is listed once', () => {
  const sections = [
    { title: 'A', rows: [card('Owner', 'Ana'), card('Owner', 'ANA'), card('', 'Bo'), card('Issuer', ' ')] },
  ];
  // "ANA" counts as a repeat of "Ana", a card without a label takes the section's title, and a
  // blank value is left out.
  expect(buildSnapshotEntityRows(sections).map(({ name, value }) => [name, value])).toEqual([
    ['Owner', 'Ana'],
    ['A', 'Bo'],
  ]);
});

it.each([
  ['one two three', 7, 4, ['one two', 'three']],
  ['one two three', 7, 1, ['one two...']],
  ['abcdefghij kl', 4, 4, ['abcd', 'efgh', 'ij', 'kl']],
  ['abcdefghijklmnop next', 4, 3, ['abcd', 'efgh', 'ijkl...']],
  ['  ', 4, 4, []],
])('"%s" in lines of %i: %j', (text, width, maxLines, lines) => {
  // Each character counts as 1 wide, so the widths in the table are numbers of characters. "one
  // two" fits 7 exactly, and the dots of a cut line come on top of the width.
  const context = { measureText: (line: string) => ({ width: line.length }) as TextMetrics };
  expect(wrapCanvasText(context, text, width, maxLines)).toEqual(lines);
});
