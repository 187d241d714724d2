import { expect, test } from 'vitest';
import { describeLosses, toolsBehind } from './losses.ts';
import {
  chunkPages,
  complementPageList,
  parsePageGroups,
  parsePageList,
  parsePagePlan,
} from './page-ranges.ts';
import { formatBytes, resultDetail } from './report-wording.ts';
import { defaultParamValues, getTool, isParamActive, listFamilies, listRecipes } from './tool-catalog.ts';

const ALL = ['rasterize', 'imageCodec', 'recognizeText'] as const;
const idsOf = (entries: readonly { readonly id: string }[]) => entries.map(({ id }) => id).join(' ');
const offered = (...host: Parameters<typeof listFamilies>) =>
  listFamilies(...host).flatMap(({ id, tools }) => (tools.length > 0 ? [`${id}: ${idsOf(tools)}`] : []));

test('each host is offered what it can run, and a richer tool in place of those whose job it does', () => {
  expect(offered('desktop', ALL)).toEqual([
    'arrange: build split page-numbers',
    'shrink: fit-to-size compress image-to-size',
    'create: images-to-pdf searchable-pdf id-photo signature-image',
    'protect: flatten protect unlock watermark scrub-metadata',
  ]);
  expect(offered('ios')).toEqual([
    'arrange: merge split extract reorder delete-pages rotate insert-blank page-numbers',
    'create: images-to-pdf',
    'protect: flatten protect unlock watermark scrub-metadata',
  ]);
  expect(idsOf(listRecipes('desktop', ALL))).toBe('ready-to-submit copy-for-someone application-bundle');
  expect(idsOf(listRecipes('ios'))).toBe('copy-for-someone application-bundle');
});

test('an option applies while its conditions hold', () => {
  const { params = [] } = getTool('images-to-pdf') ?? {};
  const isMarginActive = (pageSize: string) =>
    params.some((param) => param.key === 'margin' && isParamActive(param, { pageSize }));
  expect(['a4', 'letter', 'fit'].filter(isMarginActive)).toEqual(['a4', 'letter']);
  expect(defaultParamValues(params)).toEqual({ pageSize: 'a4', margin: 24 });
});

test.each([
  ['', '1 2 3 4 5 6 7 8 9 10 11'],
  ['ALL', '1 2 3 4 5 6 7 8 9 10 11'],
  ['1-3, 5, 8-', '1 2 3 5 8 9 10 11'],
  ['3,1,1', '3 1 1'],
  ['5 - 1', '5 4 3 2 1'],
  ['-3', '1 2 3'],
  ['last-9,,', '11 10 9'],
  ['12', 'Page 12 does not exist — this document has 11 pages.'],
  ['0-2', 'Page 0 does not exist — this document has 11 pages.'],
  ['1-3-5', '"1-3-5" is not a page or a range. Use something like 1-3, 5, 8-.'],
  ['5 7', '"5 7" is not a page or a range. Use something like 1-3, 5, 8-.'],
  ['all, 3', '"all" is not a page or a range. Use something like 1-3, 5, 8-.'],
  [', ,', 'No pages were selected.'],
])('the page list %j', (list, result) => {
  expect(attempt(() => numbers(parsePageList(list, 11)))).toBe(result);
});

test('pages left out, in groups and in plans', () => {
  expect(numbers(complementPageList('2, 5-6', 7))).toBe('1 3 4 7');
  expect(attempt(() => complementPageList('', 7))).toBe('That would delete every page.');
  expect(parsePageGroups('1-3, 4-6, 7-', 11).map(numbers)).toEqual(['1 2 3', '4 5 6', '7 8 9 10 11']);
  expect(chunkPages('4', 11).map(numbers)).toEqual(['1 2 3 4', '5 6 7 8', '9 10 11']);
  expect(attempt(() => chunkPages(2.5, 11))).toBe('Pages per file must be a whole number of 1 or more.');
  expect(parsePagePlan('3r90, 1, B, 2', 3)).toEqual([
    { index: 2, rotate: 90 },
    { index: 0, rotate: 0 },
    { blank: true },
    { index: 1, rotate: 0 },
  ]);
  expect(attempt(() => parsePagePlan('3r45', 3))).toBe(
    '"3r45" is not a page. A plan looks like 3r90, 1, b, 2.',
  );
  expect(attempt(() => parsePagePlan('b, b', 3))).toBe('That would leave no pages.');
});

const numbers = (pages: readonly number[]) => pages.map((page) => page + 1).join(' ');

function attempt<Result>(work: () => Result): Result | string {
  try {
    return work();
  } catch (error) {
    return (error as Error).message;
  }
}

test.each([
  [
    { unchanged: true, targetBytes: 204_800 },
    'Already under the limit at 150 KB — nothing needed to change.',
  ],
  [{ unchanged: true }, 'Already as small as it gets at 150 KB.'],
  [
    { rasterized: true, textKept: true },
    '150 KB → 60 KB. The pages were saved as images to get this small; the text was read back in, so it can still be searched and copied.',
  ],
  [
    { searchable: { pages: 1, words: 8, skippedWords: 3, skippedPages: 2 } },
    '8 words on 1 page can now be searched and copied. Some text is in a script this tool cannot add yet, so it was left out. 2 pages are at angles that were left as they were.',
  ],
  [
    { steps: [{ tool: 'scrub-metadata', keepsUnseenText: true }] },
    '150 KB → 60 KB. Words that a page hides, in white, under a box or beyond its edge, are still there: whoever gets the file can copy them.',
  ],
  [
    {
      steps: [
        { tool: 'scrub-metadata', keepsUnseenText: true },
        { tool: 'fit-to-size', rasterized: true },
      ],
    },
    '150 KB → 60 KB. Words that a page hides, in white, under a box or beyond its edge, are still there: whoever gets the file can copy them. To get this small the pages were saved as images, so text in this copy cannot be selected.',
  ],
  [{ steps: [] }, '150 KB → 60 KB.'],
  [
    { unchanged: true, pagesWithoutText: 2, alreadySearchable: false },
    'No text could be read in this file, so it was left as it was.',
  ],
  [
    { unchanged: true, pagesWithoutText: 1, alreadySearchable: true },
    'No text could be read on 1 page. The others already have text that can be searched.',
  ],
])('a result is told (%j)', (report, sentence) => {
  expect(resultDetail({ outputs: [{ sizeBytes: 61_440 }], inputBytes: 153_600, report })).toBe(sentence);
});

test('sizes as people read them', () => {
  expect([0, 1536, 1_048_575, 1_048_576, undefined].map(formatBytes)).toEqual([
    '1 KB',
    '2 KB',
    '1024 KB',
    '1.0 MB',
    '',
  ]);
});

test('what a tool leaves behind is told before it runs', () => {
  const paper = {
    attachments: true,
    bookmarks: true,
    form: false,
    signature: true,
    comments: true,
    hiddenLayers: false,
  };
  expect(describeLosses(['build'], [paper])).toBe(
    'The result will not have the attached files and bookmarks. The digital signature will no longer be valid on the result.',
  );
  expect(describeLosses(['scrub-metadata'], [{ ...paper, signature: false }])).toBe(
    'The result will not have the attached files. The result will still have its comments.',
  );
  expect(describeLosses(['page-numbers'], [{ ...paper, signature: false }])).toBe('');
  expect(describeLosses(['rotate'], [], true)).toBe('The result will open without a password.');
  expect(['protect', 'unlock'].map((tool) => describeLosses(['rotate', tool], [], true))).toEqual(['', '']);
  // A form that became small enough without pictures of its pages can still be filled in.
  const form = { ...paper, attachments: false, bookmarks: false, form: true, signature: false };
  const lossesOf = (rasterized: boolean) => describeLosses(toolsBehind({ rasterized }, 'compress'), [form]);
  expect([false, true].map(lossesOf)).toEqual([
    '',
    'The result will not have the form fields that can be filled in.',
  ]);
});
