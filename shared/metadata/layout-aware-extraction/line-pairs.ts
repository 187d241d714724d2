import { comparableText } from '../../text/text-forms.ts';
import { OTHER_DATE_CAPTIONS, ROLE_CONFIG } from '../date-metadata/date-roles.ts';
import {
  type FlexiblePhrase,
  findPhrase,
  flexiblePhrase,
  squeeze,
} from '../identifier-metadata/flexible-phrase.ts';
import { DATE_VALUE_PATTERN } from './date-values.ts';
import { type CaptionedLine, captionedCells, type FoundPair, pairOnLine } from './found-pair.ts';
import { KNOWN_LABEL_PHRASES, looksLikeLabel } from './known-labels.ts';

interface LabelMatcher {
  readonly phrase: FlexiblePhrase;
  /** An ordinary word elsewhere, it is a caption only in front of a date. */
  readonly needsDate: boolean;
}

/** A caption, a separator and a value that fill the line. */
const INLINE_PAIR = /^([a-z][a-z0-9 /().&,'#-]{1,90})\s*(?:[:=|]|\s{2}| - )\s*(.{2,180})$/i;
const LONGEST_VALUE = 180;
/** So much in front of a caption may be what OCR made of its other-script half; more is a sentence. */
const MAX_LABEL_NOISE_PREFIX = 24;
const SHORTEST_DATE_CAPTION = 3;

/** What stands between a caption and its value, such as its plural or the same in another script behind a slash. */
const LEAD_IN =
  /^(?:\.|\(s\)|\s*\/[^a-z0-9:]*)?\s*(?:(?:no\.|#|(?:no|number|id)(?![a-z0-9]))\s*)?(?:[:=|-]\s*)?/i;

let matchers: readonly LabelMatcher[] | undefined;

/** Reads a line that is a caption, a separator and a value. */
export function* readInlinePair(line: CaptionedLine): Iterable<FoundPair> {
  // A wide gap counts as two blanks, however wide it is.
  const match = INLINE_PAIR.exec(line.text.replace(/\s{3,}/g, '  '));
  if (match) yield pairOnLine(line, 'layout_inline_label_value', match[1] ?? '', match[2] ?? '');
}

export function* readCells(line: CaptionedLine): Iterable<FoundPair> {
  for (const [label, value] of captionedCells(line.text)) {
    yield pairOnLine(line, 'layout_table_cell_pair', label, value);
  }
}

/** Reads a caption line and the value on the line after it. */
export function* readNextLine(
  line: CaptionedLine,
  next: CaptionedLine | undefined,
  previousOnPage: CaptionedLine | undefined,
): Iterable<FoundPair> {
  if (!line.isCaptionOnly || previousOnPage?.isCaptionOnly || !next || next.isCaption) return;
  yield pairOnLine(line, 'layout_label_next_line', line.text, next.text);
}

/** Reads every known caption of a line with what follows it, if only on the next line. */
export function* readKnownCaptions(
  line: CaptionedLine,
  next: CaptionedLine | undefined,
): Iterable<FoundPair> {
  const squeezed = squeeze(line.text);
  for (const { phrase, needsDate } of getLabelPhraseMatchers()) {
    const match = findPhrase(phrase, line.text, squeezed);
    if (!match) continue;
    const isAccepted = (value: string) =>
      !looksLikeLabel(value) && (!needsDate || DATE_VALUE_PATTERN.test(value));
    const [label] = match;
    const value = line.text
      .slice(match.index + label.length)
      .replace(LEAD_IN, '')
      .trim();
    if (value) {
      if (value.length <= LONGEST_VALUE && isAccepted(value)) {
        yield pairOnLine(line, 'layout_inline_known_label', label, value);
      }
    } else if (
      match.index <= MAX_LABEL_NOISE_PREFIX &&
      next?.pageNumber === line.pageNumber &&
      isAccepted(next.text)
    ) {
      yield pairOnLine(line, 'layout_known_label_next_line', label, next.text);
    }
  }
}

/** The known captions, and then those of the date reader. */
function getLabelPhraseMatchers(): readonly LabelMatcher[] {
  if (matchers) return matchers;
  const known = new Set(KNOWN_LABEL_PHRASES.map(({ normalized }) => normalized));
  const dateCaptions = new Set(
    Object.values(ROLE_CONFIG)
      .flatMap(({ keywords }) => keywords)
      .concat(OTHER_DATE_CAPTIONS)
      .filter((keyword) => {
        const normalized = comparableText(keyword);
        return (
          /[a-z]/.test(normalized) && normalized.length >= SHORTEST_DATE_CAPTION && !known.has(normalized)
        );
      }),
  );
  matchers = [
    ...KNOWN_LABEL_PHRASES.map((phrase) => ({ phrase, needsDate: false })),
    ...Array.from(dateCaptions, (caption) => ({ phrase: flexiblePhrase(caption), needsDate: true })),
  ];
  return matchers;
}
