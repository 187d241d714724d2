/*
 * Checks how passage lengths follow from what a model can read, and how a text is cut by them. The
 * limits are worked out first and then handed to the splitter. Tiny limits let a few short lines
 * force cuts and overlap; only the one-word text relies on the defaults.
 */
import { expect, test } from 'vitest';
import { resolveChunkingOptionsFromEmbeddingProfile, splitTextIntoChunks } from './rag-chunking.ts';

const SMALL = { maxChars: 60, minChars: 20, overlapChars: 12 };
const textsOf = (text: string, options = SMALL) =>
  splitTextIntoChunks(text, options).map((chunk) => chunk.text);

// Without chunkMaxChars, 120 is taken off maxInputChars, with 700 as the floor: 1000 gives 880,
// 500 gives 700. Shares are rounded down, and 700 * 0.35 falls just below 245 in floating point,
// hence 244.
test.each([
  [{ maxInputChars: 2200, chunkMaxChars: 2000, chunkOverlapChars: 260 }, [2000, 320, 260]],
  [{}, [900, 315, 126]],
  [{ maxInputChars: 1000 }, [880, 308, 123]],
  [{ maxInputChars: 500 }, [700, 244, 98]],
])('a model that reads %j gets passages of %j', (profile, [maxChars, minChars, overlapChars]) => {
  expect(resolveChunkingOptionsFromEmbeddingProfile(profile)).toEqual({ maxChars, minChars, overlapChars });
});

test('passages tell their page, heading and place', () => {
  const text =
    'Page 2 of 5\r\nDENTAL CARE\r\nTwo check-ups a year are covered in full.\r\n\r\nGeneral Terms\r\nNone.';
  const chunks = splitTextIntoChunks(text, { ...SMALL, overlapChars: 0 });
  // The heading does not cut here, as only 12 characters are open and minChars is 20. The sentence
  // brings them to 66, past maxChars.
  expect(chunks[0]).toMatchObject({ pageLabel: 'Page 2', sectionLabel: 'DENTAL CARE', startOffset: 0 });
  const normalized = text.replaceAll('\r\n', '\n');
  for (const { startOffset, endOffset, text: passage } of chunks)
    expect(normalized.slice(startOffset, endOffset)).toContain(passage.split('\n')[0]);
});

test('every line is in a passage, and no passage only repeats the one before', () => {
  const lines = Array.from({ length: 40 }, (_, index) => `Line ${index} says something of its own.`);
  // 150 digits exceed maxChars, so this line is cut by itself into pieces starting at 0, 48 and
  // 96.
  const long = Array.from({ length: 50 }, (_, index) => index + 100).join('');
  const text = ['Short before.', long, ...lines, '', 'End.'].join('\n');
  const passages = textsOf(text);
  for (const line of ['Short before.', ...lines, 'End.'])
    expect(passages.some((passage) => passage.includes(line))).toBe(true);
  passages.slice(1).forEach((passage, index) => expect(passages[index]).not.toContain(passage));
});

test('a text without words has no passages, and a short one a single one', () => {
  expect(textsOf(' \n\r\n ')).toEqual([]);
  expect(splitTextIntoChunks('Hello')).toMatchObject([
    { text: 'Hello', chunkIndex: 0, startOffset: 0, endOffset: 5, tokenCount: 1 },
  ]);
});
