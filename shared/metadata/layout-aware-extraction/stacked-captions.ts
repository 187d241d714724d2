import { NOMINEES, PARENTS, SPOUSES } from '../../names/relatives.ts';
import { cleanBlockText } from '../../text/block-text.ts';
import { wholeWords } from '../../text/word-patterns.ts';
import { type CaptionedLine, type FoundPair, pairOnLine } from './found-pair.ts';
import { looksLikeLabel } from './known-labels.ts';

const MOST_CAPTIONS = 8;
const LONGEST_VALUE = 180;
const LEAST_PAIRS = 2;
/** Of the pairs of a block, so many must make sense for any of them to count. */
const COMPATIBLE_SHARE = 0.7;

const holdsDigit = (value: string) => /\d/.test(value) && !looksLikeLabel(value);

/** What a value must look like below a caption that holds the words. The first that fits decides. */
const VALUE_TESTS: readonly { readonly caption: RegExp; readonly accepts: (value: string) => boolean }[] = [
  { caption: /k ?y ?c/, accepts: (value) => /^(?:yes|no|verified|not verified)$/i.test(value) },
  {
    caption:
      /\b(?:number|no|id|uan|account|pan|aadhaar|aadhar|passport|licen[cs]e|registration|certificate|reference|receipt|application)\b/,
    accepts: holdsDigit,
  },
  {
    caption: wholeWords(
      `name|${PARENTS}|${SPOUSES}|${NOMINEES}`,
      'buyer|seller|transferor|transferee|tenant|landlord|borrower',
    ),
    accepts: (value) => /[a-z]/i.test(value) && !/\d/.test(value) && !looksLikeLabel(value),
  },
  { caption: /\b(?:date|dob|birth|expiry|issue|issued|renewal)\b/, accepts: holdsDigit },
  {
    caption: /\b(?:amount|total|currency)\b/,
    accepts: (value) => /[a-z0-9\p{Sc}]/iu.test(value) && !looksLikeLabel(value),
  },
];

/** Pairs captions with values in forms whose captions were all read first and their values after them. */
export function* readStackedCaptions(lines: readonly CaptionedLine[]): Iterable<FoundPair> {
  yield* readBlocks(lines);
  // Once more without the lines in another script, which may part the captions.
  const latin = lines.filter(({ normalized }) => normalized !== '');
  if (latin.length < lines.length) yield* readBlocks(latin);
}

function* readBlocks(lines: readonly CaptionedLine[]): Iterable<FoundPair> {
  for (const [start, first] of lines.entries()) {
    if (!first.isCaptionOnly) continue;
    const captions = runFrom(
      lines,
      start,
      MOST_CAPTIONS,
      first.pageNumber,
      ({ isCaptionOnly }) => isCaptionOnly,
    );
    const values = runFrom(
      lines,
      start + captions.length,
      captions.length,
      first.pageNumber,
      ({ isCaption, text }) => !isCaption && text.length <= LONGEST_VALUE,
    );
    if (Math.min(captions.length, values.length) < LEAST_PAIRS) continue;
    const pairs = values
      .map((value, place) => ({ caption: captions[place] ?? first, value }))
      .filter(({ caption, value }) => isCompatible(caption.normalized, value.text));
    if (pairs.length < LEAST_PAIRS || pairs.length / values.length < COMPATIBLE_SHARE) continue;
    for (const { caption, value } of pairs) {
      yield pairOnLine(caption, 'layout_stacked_label_value', caption.text, value.text, {
        lineIndex: value.lineIndex,
        bbox: value.bbox ?? caption.bbox,
        zone: value.zone ?? caption.zone,
        evidence: `${caption.text}: ${value.text}`,
      });
    }
  }
}

/** The lines from `start` on that follow each other on the page and pass the test. */
function runFrom(
  lines: readonly CaptionedLine[],
  start: number,
  most: number,
  pageNumber: number,
  test: (line: CaptionedLine) => boolean,
): readonly CaptionedLine[] {
  const candidates = lines.slice(start, start + most);
  const end = candidates.findIndex((line) => line.pageNumber !== pageNumber || !test(line));
  return end < 0 ? candidates : candidates.slice(0, end);
}

function isCompatible(caption: string, rawValue: string): boolean {
  const value = cleanBlockText(rawValue);
  return value !== '' && VALUE_TESTS.find((test) => test.caption.test(caption))?.accepts(value) === true;
}
