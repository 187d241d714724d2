/*
 * Runs small Markdown texts through extractMarkdownFieldPairs and checks which captions and values
 * it pairs, how it cuts a surplus, and that long runs of one character stay quick.
 */
import { expect, it } from 'vitest';
import { extractMarkdownFieldPairs } from './markdown-field-pair-extractor.ts';

const pairsOf = (markdown: string) =>
  extractMarkdownFieldPairs(markdown).pairs.map(({ label, value }) => `${label} = ${value}`);

// The separator row is skipped but the header row is not, hence "Field = Value". A lone "-" has no
// letter or digit and is no value. "Room: 7" leaves the table open, yet comes last because pairs
// of lines follow those of tables.
it.each([
  [
    'a list of fields',
    '| Field | Value |\n|---|---|\n| Policy: | 592 |\n| Dash | - |',
    ['Field = Value', 'Policy = 592'],
  ],
  [
    'a record of one row',
    '| Policy | Name | Paid |\n|---|---|---|\n| 592 | Anna |  |',
    ['Policy = 592', 'Name = Anna'],
  ],
  ['a grid of several rows', '| A1 | B1 | C1 |\n|---|---|---|\n| 1 | 2 | 3 |\n| 4 | 5 | 6 |', []],
  ['a bar inside a cell', '| Terms | either \\| or |\r', ['Terms = either | or']],
  ['two tables', '| Ab | 1 | 2 |\n\n| Cd | 3 |', ['Cd = 3']],
  ['a table around a line', '| Ab | 1 |\nRoom: 7\n| Cd | 3 |', ['Ab = 1', 'Cd = 3', 'Room = 7']],
  ['emphasis', '**Colour:** Blue', ['Colour = Blue']],
  ['the first colon', 'Starts at 10:30', ['Starts at 10 = 30']],
  ['a caption that is a sentence', 'This is much more than a caption: no\nThe end.: x', []],
  ['nothing', ' \n ', []],
])('reads %s', (_name, markdown, pairs) => {
  expect(pairsOf(markdown)).toEqual(pairs);
});

it('prefers tables where there are too many', () => {
  const lines = Array.from({ length: 10 }, (_, index) => `Line: ${index}`);
  const rows = Array.from({ length: 50 }, (_, index) => `| Row | ${index} |`);
  // Of 60 pairs found, the 50 from the table come first, so the cut at 40 drops all ten lines.
  const { pairs, diagnostics } = extractMarkdownFieldPairs([...lines, '', ...rows].join('\n'));
  expect([pairs.length, new Set(pairs.map((pair) => pair.label))]).toEqual([40, new Set(['Row'])]);
  expect(diagnostics).toMatchObject({ truncated: true, bySource: { docx_table: 40 } });
});

it.each([' ', '-', '|', 'a', '*'])('reads 200,000 times "%s" at once', { retry: 2 }, (character) => {
  const run = character.repeat(200_000);
  const start = performance.now();
  // The first line goes through readLine, the second through the table functions.
  extractMarkdownFieldPairs(`Name${run}x: ${run}x\n|${run}x|${run}`);
  expect(performance.now() - start).toBeLessThan(5_000);
});
