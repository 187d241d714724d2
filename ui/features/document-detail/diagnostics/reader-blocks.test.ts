/*
 * Feeds short texts to parseReaderOutputBlocks and expects exactly the listed blocks. The cases
 * cover mixed line ends, too many heading marks, a fence left open, tables with odd shapes, lists
 * and blank input.
 */
import { expect, test } from 'vitest';
import { parseReaderOutputBlocks, type ReaderBlock } from './reader-blocks.ts';

/**
 * Without rows it gives an empty list, as for a table that has only a header.
 */
const table = (headers: string[], ...rows: string[][]): ReaderBlock => ({ type: 'table', headers, rows });

test.each<[string, ReaderBlock[]]>([
  [
    '# Title\r\n\r\nBody of\rthe text',
    [
      { type: 'heading', level: 1, text: 'Title' },
      { type: 'paragraph', text: 'Body of the text' },
    ],
  ],
  ['####### Seven', [{ type: 'paragraph', text: '####### Seven' }]],
  ['```js\n  a\n\nb', [{ type: 'code', text: 'a\n\nb' }]],
  ['| --- | --- |\n| A | B |', [table(['A', 'B'])]],
  ['| A | B |\n|---|:-:|\n| 1 | 2 | 3 | 4 |', [table(['A', 'B', '', ''], ['1', '2', '3', '4'])]],
  ['| alone | row |', [{ type: 'paragraph', text: '| alone | row |' }]],
  [
    '1. first\n  and more\n7. second\n- other',
    [
      { type: 'list', ordered: true, items: ['first and more', 'second'] },
      { type: 'list', ordered: false, items: ['other'] },
    ],
  ],
  [' \n ', []],
])('%j', (text, blocks) => {
  // toEqual compares by content, so both the order and the number of blocks count.
  expect(parseReaderOutputBlocks(text)).toEqual(blocks);
});
