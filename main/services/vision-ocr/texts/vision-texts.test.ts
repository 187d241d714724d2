/*
 * Pins down how an answer of the model becomes a page's text: cleaning, cutting of repetitions,
 * scoring, comparison with the platform's reading, and rescue of JSON that breaks off. The
 * functions are called directly on short strings, and one sample page serves as good text, as
 * anchor and as the base of damaged variants. Only the last test carries state from call to call,
 * in a `WorkerAnswers`.
 */
import { describe, expect, it, test } from 'vitest';
import { DEFAULT_PROMPT, inOneLine } from '../prompts.ts';
import { withoutTypedLine } from '../runs/chat-process.ts';
import { hasImageLoadFailure } from '../runs/mtmd-cli-worker.ts';
import { WorkerAnswers } from '../runs/worker-answers.ts';
import { groundsAgainstNativeAnchor, nativeAnchorMatches, nativeAnchorTextForPage } from './anchor.ts';
import { cleanModelOutput } from './clean-answer.ts';
import { finalizePageText, isPromptEcho, trimShortPeriodicTail } from './repetitions.ts';
import { parseStructuredOcrOutput, shouldRetryStructuredOcr } from './structured-answer.ts';
import { scoreOcrTextQuality } from './text-quality.ts';

/**
 * Must stay strong enough for a reliable anchor: it has 5 lines, 33 tokens and several field
 * words, and the date is its only identifier. Without that date the grounding test could not
 * measure.
 */
const PAGE = [
  'Certificate of residence',
  'Name: Anna Berg',
  'Address: Harbour Street 12, Offenbach',
  'Date: 12/03/2024',
  'Registration 592 88 of the department for foreign nationals, issued without a fee and valid for one year',
].join('\n');
const MRZ = 'P<UTOERIKSSON<<ANNA<MARIA<<<<<<<<<<<<<<<<<<<\nL898902C36UTO7408122F1204159ZE184226B';

describe('an answer of the model', () => {
  const clean = (text: string, hasLog = false) => cleanModelOutput({ text, hasLog }, DEFAULT_PROMPT);

  it.each([
    ['thoughts', `<think>A page.</think>\n${PAGE}`, PAGE],
    ['thoughts without an end', `<think>A page. ${PAGE}`, ''],
    ['the prompt in front', `${DEFAULT_PROMPT}\n${PAGE}`, PAGE],
    ['the prompt in one line', `${inOneLine(DEFAULT_PROMPT)}\n${PAGE}`, PAGE],
    ['colours and gaps', `\u001b[32mTotal\u001b[0m  \r\n\n\n\n12`, 'Total\n\n12'],
  ])('is taken without %s', (_, answer, text) => {
    expect(clean(answer)).toBe(text);
  });

  // All three lines look like a log's, as `Main:` and `Decode:` match without regard to case. Only
  // `hasLog` tells the letter from a log.
  it('loses the lines of a log only where there is one', () => {
    const letter = 'Main: 555 0100\nDecode: Morse\n/tmp/worker-images/image-1.png image loaded';
    expect(clean(letter)).toBe(letter);
    expect(clean(`${letter}\nDear Anna`, true)).toBe('Dear Anna');
  });

  it('comes after the line that was typed, which the program corrects while it shows it', () => {
    expect(
      withoutTypedLine('/\b/\b/image /\b/\b/tmp/a.png\n/tmp/a.png image loaded', '/image /tmp/a.png'),
    ).toBe('\n/tmp/a.png image loaded');
  });

  // The folder's name contains `error`, which alone must not count as a failure.
  it('tells of a picture that could not be loaded, whatever its folder is called', () => {
    const path = '/home/anna/errors/page.png';
    expect(hasImageLoadFailure(`${path} image loaded`, path)).toBe(false);
    expect(hasImageLoadFailure(`Unable to open file ${path}`, path)).toBe(true);
  });
});

// The digits form one word on one line, so collapsing lines and words leaves them alone. Trimming
// the tail has to remove them, and since all of it repeats with a period of 3, nothing remains.
test.each([
  ['a good page', PAGE, PAGE],
  ['a line without end', `${PAGE}\n${'Total 12\n'.repeat(50)}`, `${PAGE}\n${'Total 12\n'.repeat(8)}`.trim()],
  ['a word without end', `Sum ${'12 '.repeat(200)}`, `Sum${' 12'.repeat(8)}`],
  ['digits without end and nothing before them', '011'.repeat(800), ''],
  ['the instructions', DEFAULT_PROMPT, ''],
  ['the instructions in one line', inOneLine(DEFAULT_PROMPT), ''],
  ['one sentence that is an instruction too', 'Do not include thoughts.', 'Do not include thoughts.'],
])('of %s what is true remains', (_, text, expected) => {
  expect(finalizePageText(text, 8)).toBe(expected);
});

// The cut is found by halving, not to the exact character: the whole zone must survive, with at
// most 18 surplus `<` behind it.
test('a zone that the model goes on filling up ends where it ended', () => {
  const text = finalizePageText(`${PAGE}\n${MRZ}${'<'.repeat(2000)}`, 8);
  expect(text.startsWith(`${PAGE}\n${MRZ}`)).toBe(true);
  expect(text.length).toBeLessThan(PAGE.length + MRZ.length + 20);
  // Twelve equal characters are the shortest tail that is cut; eleven stay.
  expect([
    trimShortPeriodicTail(`ab${'x'.repeat(11)}`),
    trimShortPeriodicTail(`ab${'x'.repeat(12)}`),
  ]).toEqual([`ab${'x'.repeat(11)}`, 'ab']);
});

test('the instructions are known by most of their lines', () => {
  const lines = DEFAULT_PROMPT.split('\n');
  const mixed = (instructions: number, others: number) =>
    [...lines.slice(0, instructions), ...PAGE.split('\n').slice(0, others)].join('\n');
  // 4 of 5 lines is 0.8 and just reaches the share; 7 of 10 is 0.7 and does not.
  expect([isPromptEcho(mixed(4, 1)), isPromptEcho(mixed(7, 3))]).toEqual([true, false]);
});

// The long run of `<` does the passport no harm, because runs are counted in lines and words, not
// in characters. The twelve equal lines exceed the default limit of 8.
test.each<[string, string, boolean]>([
  ['a page', PAGE, true],
  ['a passport', `${MRZ}\nName Anna Maria`, true],
  [
    'a page that says "based on the information provided"',
    `${PAGE}\nIssued based on the information provided.`,
    true,
  ],
  ['nothing', '', false],
  ['a chat', `Here's a detailed breakdown of the page:\n${PAGE}`, false],
  ['a heading of a chat', `## **Document Analysis**\n${PAGE}`, false],
  ['a list of findings', `- **Name:** Anna Berg\n- **Place:** Offenbach`, false],
  [
    'a description',
    'The image shows a letter from an office. The document contains a stamp and a signature in blue.',
    false,
  ],
  ['one line without end', 'Total sum\n'.repeat(12), false],
  ['line breaks that are written out', `${'\\n'.repeat(20)} one two three`, false],
  ['the instructions', DEFAULT_PROMPT, false],
])('%s is usable: %s', (_, text, usable) => {
  const quality = scoreOcrTextQuality(text);
  expect(quality.usable).toBe(usable);
  expect(quality.score).toBeGreaterThanOrEqual(0);
});

test('what the platform read proves which page was read', () => {
  const other = 'Menu of the day\nSoup with bread\nFish and chips\nIce cream, coffee';
  const ground = (text: string, anchor: string) => {
    const { grounded, measurable } = groundsAgainstNativeAnchor(text, anchor);
    return [grounded, measurable];
  };
  // One misread word costs one hit, and the many others still reach the 4 that are enough.
  expect(ground(PAGE.replace('Anna', 'Aona'), PAGE)).toEqual([true, true]);
  expect(ground(other, PAGE)).toEqual([false, true]);
  // Without a date or a number it proves nothing, and a few words not even a hint.
  expect(ground(other, other)).toEqual([false, false]);
  expect([nativeAnchorMatches(other, PAGE), nativeAnchorMatches(other, 'Anna Berg')]).toEqual([false, true]);
  const anchor = { rawText: PAGE, provider: 'native_ocr', pages: [{ pageNumber: 3, text: 'third' }] };
  // Page 4 has no reading of its own. The raw text stands in only when a single page was selected,
  // since otherwise it could belong to another page.
  expect([3, 4].map((page) => nativeAnchorTextForPage(anchor, page, 2))).toEqual(['third', '']);
  expect(nativeAnchorTextForPage(anchor, 4, 1)).toBe(PAGE);
});

// Two objects in a row are cut out as one piece that does not parse, so the first `text` field is
// read directly. A lone backslash at the end is dropped, as it would escape the closing quote. A
// real line break inside a string is invalid JSON, which leads to plain replacement of the
// escapes.
test.each([
  ['{"text":"Name:\\nAnna"}', 'Name:\nAnna'],
  ['Sure! {"text": "Anna"} Anything else?', 'Anna'],
  ['{"text":"Anna"} {"text":"Berg"}', 'Anna'],
  ['{"text":"Anna \\"Ann\\" Be', 'Anna "Ann" Be'],
  ['{"text":"Anna\\', 'Anna'],
  ['{"text":"Anna\nBerg\\n12', 'Anna\nBerg\n12'],
  ['{"text":null}', ''],
  ['Anna Berg', ''],
])('of the answer %j the text is kept', (text, expected) => {
  expect(parseStructuredOcrOutput({ text, hasLog: false })).toBe(expected);
});

// The reasoning phrase and the run of 8 are sought in the raw answer, so a good cleaned text does
// not hide them. Closed thoughts are tolerated while the text is usable.
test.each([
  [PAGE, PAGE, false],
  [`The user wants me to read. ${PAGE}`, PAGE, true],
  [`<think>Well.</think>${PAGE}`, PAGE, false],
  ['<think>Well, a page', '', true],
  ['Total 12\n'.repeat(8), 'Total 12', true],
])('the answer %j makes another attempt worth while', (answer, text, expected) => {
  expect(shouldRetryStructuredOcr(answer, text, 8)).toBe(expected);
});

test('an answer about an earlier picture is noticed, until that is forgotten', () => {
  const answers = new WorkerAnswers();
  const faultOf = (text: string) => answers.findFault({ text, hasLog: true }, DEFAULT_PROMPT);
  expect(
    [
      '',
      'Anna Berg, Offenbach',
      'A line of forty characters and some more.',
      '**Name**: Anna\nBerg, Offenbach, 12 March 2024',
    ].map(faultOf),
  ).toEqual([
    'empty_worker_output',
    'too_short_worker_output',
    'single_line_short_worker_output',
    'markdown_field_worker_output',
  ]);
  // From here the order matters: the same page again is no fault, one that differs in a single
  // word is, until `forget` is called.
  answers.remember({ text: PAGE, hasLog: true }, DEFAULT_PROMPT);
  expect([faultOf(PAGE), faultOf(PAGE.replace('Anna', 'Aona'))]).toEqual([undefined, 'stale_worker_context']);
  answers.forget();
  expect(faultOf(PAGE.replace('Anna', 'Aona'))).toBeUndefined();
});
