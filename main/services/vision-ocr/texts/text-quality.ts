/*
 * Measures a text read from a page and decides from the counts whether it can pass for a
 * transcription. Written-out line breaks become real ones first, then the counts feed three
 * judgements: a stuck reading, talk about the document, a copy of the instructions. Each of these
 * acts twice, as a bar to `usable` and as a deduction from `score`, and `usable` never looks at
 * the score. The run counters also serve callers that ask about repetition alone.
 */
import { compressionRatio, MIN_COMPRESSION_RATIO } from '../../document-parsing/text-information.ts';
import { isPromptEcho } from './repetitions.ts';

/** Whether an answer of the vision model is a transcription at all, and by what that is told. Lengths are in characters. */
export interface VisionTextQuality {
  readonly usable: boolean;
  /** 0 to 0.85, to compare readings of one page. */
  readonly score: number;
  readonly visibleChars: number;
  readonly tokenCount: number;
  /** Letters and numbers for each character. */
  readonly signalDensity: number;
  /** Line breaks and tabs that were written out, as `\n`. */
  readonly escapedControlCount: number;
  /**
   * Replacement characters (U+FFFD), which stand where something could not be decoded.
   */
  readonly garbageCount: number;
  readonly garbageRatio: number;
  readonly lineCount: number;
  readonly uniqueTokenCount: number;
  /** The longest line's share of the text. */
  readonly singleLineDominance: number;
  readonly symbolRatio: number;
  readonly duplicateLineRatio: number;
  readonly fieldSignalCount: number;
  readonly identifierOrDateSignalCount: number;
  readonly labelValueLineCount: number;
  readonly numericTokenCount: number;
  readonly proseSentenceCount: number;
  readonly documentDescriptionClauseCount: number;
  readonly descriptiveProseLike: boolean;
  readonly escapedControlFlood: boolean;
  /**
   * Also true when `lowInformation` is, so `degenerateRun` may lie far below the limit.
   */
  readonly hasDegenerateRun: boolean;
  readonly degenerateRun: number;
  /** Absent when the text is too short to tell. */
  readonly compressionRatio?: number;
  readonly lowInformation: boolean;
  /** It tells of the document instead of copying it. */
  readonly summaryLike: boolean;
}

const FIELD_WORDS =
  /\b(?:name|dob|date of birth|issue date|issued on|expiry|validity|address|amount|total|account|passport|visa|aadhaar|aadhar|pan|license|licence|certificate|authority|department|registration|invoice|receipt)\b/gi;

/**
 * Case counts here, unlike in the field words: `ABC1234D` matches and `abc1234d` does not.
 * `12/03/2024` is one match.
 */
const IDENTIFIERS_AND_DATES = new RegExp(
  `\\b(?:${[
    String.raw`\d{1,2}[-/][A-Za-z]{3}[-/]\d{2,4}`,
    String.raw`\d{1,2}[-/]\d{1,2}[-/]\d{2,4}`,
    String.raw`[A-Z]{3,5}\d{4}[A-Z]`,
    String.raw`\d{4}\s?\d{4}\s?\d{4}`,
    String.raw`[A-Z]{1,2}[-/]?\d{2}[-/]?\d{4}[-/]?\d{4,}`,
  ].join('|')})\\b`,
  'g',
);

const LABELLED_LINES = [
  /^\p{L}[\p{L}\s/.()-]{1,40}\s*[:：]\s*\S/u,
  /^(?:name|date|address|number|no\.?|id|sex|gender|authority|department)\s+\S/i,
];

const DESCRIPTIONS =
  /\b(?:the|this|an?)\s+(?:provided\s+)?(?:image|photograph|scan|document|page|card|file)\s+(?:provided\s+)?(?:is|shows?|depicts?|contains?|includes?|serves?|appears?|features?|displays?|provides?)\b/gi;

/**
 * The `m` flag lets a phrase open any line, not just the text. The start of a JSON object counts
 * too, so an answer still wrapped in its JSON is not usable.
 */
const SUMMARY = new RegExp(
  `^\\s*(?:${[
    '```(?:json)?',
    String.raw`\{\s*"[^"]*"\s*:`,
    String.raw`here\s+is\s+(?:a\s+)?(?:summary|detailed breakdown|breakdown)`,
    'this image shows',
    'this document appears',
    "here['’]s what",
    'card details:',
    'document details table',
    'important notes:',
    'formatted for clarity',
    'not explicitly stated',
    String.raw`likely \w+ based on context`,
    String.raw`[-*]\s+\*\*[^*\n]*:\*\*`,
  ].join('|')})`,
  'im',
);

/** Only at the beginning: genuine documents say "based on the information provided" too. */
const CHAT_OPENING = new RegExp(
  String.raw`^\s*(?:#+\s+)?(?:\*\*)?\s*(?:${[
    String.raw`based on\s+(?:(?:the|this)\s+)?(?:(?:provided|attached|uploaded)\s+)?(?:image|visual|photo|photograph|scan|scanned|picture|screenshot)`,
    String.raw`here(?:['’]?s)?\s+(?:is\s+)?(?:an?\s+)?(?:(?:structured|detailed|brief)\s+)?(?:analysis|breakdown|description|overview)\b`,
    String.raw`(?:the|this)\s+(?:(?:provided|attached)\s+)?(?:image|photo|photograph|scan|picture|screenshot)\s+(?:shows|contains|depicts|displays|appears|is)\b`,
    String.raw`i can see\b`,
    String.raw`sure[,!]?\s+here`,
  ].join('|')})`,
  'i',
);
const CHAT_OPENING_LENGTH = 240;
const CHAT_HEADING = /^\s*#{1,6}\s*\*\*\s*document\s+(?:identification|analysis|overview|summary)\b/im;

const ESCAPED_CONTROL = /\\[nrt]/g;
const CONTROLS: Readonly<Record<string, string>> = { '\\n': '\n', '\\r': '\r', '\\t': '\t' };

/**
 * `maxRepeatRun` is the first length that counts as stuck: with 8, a run of seven equal lines
 * stays below it and a run of eight does not.
 */
export function scoreOcrTextQuality(value: string, maxRepeatRun = 8): VisionTextQuality {
  const text = value.replace(ESCAPED_CONTROL, (control) => CONTROLS[control] ?? '').trim();
  const visibleChars = text.length;
  const tokens = text.match(/[\p{L}\p{N}]+/gu) ?? [];
  const lines = nonEmptyLines(text);
  // An empty text gives 0 and not NaN, which would spread into `score`.
  const share = (count: number, whole = visibleChars) => (whole === 0 ? 0 : count / whole);

  // Counted in `value`, since `text` no longer holds them. Twenty written-out breaks and three
  // words make a flood: 20 escapes, fewer than 5 tokens.
  const escapedControlCount = countMatches(value, ESCAPED_CONTROL);
  const garbageCount = countMatches(text, /\uFFFD/g);
  const distinctLines = new Set(lines.map((line) => line.toLowerCase().replace(/\s+/g, ' ')));
  const degenerateRun = longestDegenerateRun(text);
  const ratio = compressionRatio(text);
  const lowInformation = ratio !== undefined && ratio < MIN_COMPRESSION_RATIO;
  const counts = {
    signalDensity: share(countMatches(text, /[\p{L}\p{N}]/gu)),
    garbageRatio: share(garbageCount),
    singleLineDominance: share(Math.max(0, ...lines.map((line) => line.length))),
    identifierOrDateSignalCount: countMatches(text, IDENTIFIERS_AND_DATES),
    labelValueLineCount: lines.filter((line) => LABELLED_LINES.some((shape) => shape.test(line))).length,
    numericTokenCount: tokens.filter((token) => /[0-9]/.test(token)).length,
    proseSentenceCount: countMatches(text, /[.!?](?=\s|$)/g),
    documentDescriptionClauseCount: countMatches(text, DESCRIPTIONS),
    escapedControlFlood: escapedControlCount >= 20 && tokens.length < 5,
    hasDegenerateRun: degenerateRun >= maxRepeatRun || lowInformation,
  };
  // All five conditions must hold, so a single date or identifier keeps a text from being taken
  // for prose about a document. Two numeric tokens are allowed, or 4 % of a longer text: 100
  // tokens allow 4.
  const descriptiveProseLike =
    counts.documentDescriptionClauseCount >= 2 &&
    counts.proseSentenceCount >= 2 &&
    counts.identifierOrDateSignalCount === 0 &&
    counts.labelValueLineCount <= 1 &&
    counts.numericTokenCount <= Math.max(2, Math.floor(0.04 * tokens.length));
  const summaryLike =
    SUMMARY.test(text) ||
    descriptiveProseLike ||
    CHAT_OPENING.test(text.slice(0, CHAT_OPENING_LENGTH)) ||
    CHAT_HEADING.test(text);
  const isEcho = isPromptEcho(text);

  // The first three terms reach their ceilings at 28 tokens, 250 characters and a density of 1.
  // With 40 tokens, 300 characters and a density of 0.8 they give 0.35 + 0.25 + 0.2 = 0.8, and a
  // stuck run leaves 0.15. Deductions add up and can pass below 0, hence the clamp in the result.
  // A written-out break counts once but fills two characters, so its limit of 0.15 means 30 % of
  // `value`.
  const score =
    Math.min(0.35, tokens.length / 80) +
    Math.min(0.25, visibleChars / 1000) +
    Math.min(0.25, 0.25 * counts.signalDensity) -
    (counts.escapedControlFlood ? 0.45 : 0) -
    (share(escapedControlCount, value.length) > 0.15 ? 0.2 : 0) -
    (counts.hasDegenerateRun ? 0.65 : 0) -
    (summaryLike ? 0.6 : 0) -
    (isEcho ? 0.65 : 0) -
    (counts.garbageRatio > 0.02 ? 0.15 : 0) -
    (counts.singleLineDominance > 0.7 ? 0.1 : 0);
  return {
    usable:
      visibleChars >= 24 &&
      tokens.length >= 4 &&
      counts.signalDensity >= 0.2 &&
      !counts.escapedControlFlood &&
      !counts.hasDegenerateRun &&
      counts.garbageRatio <= 0.08 &&
      !summaryLike &&
      !isEcho,
    score: Math.min(1, Math.max(0, score)),
    visibleChars,
    tokenCount: tokens.length,
    uniqueTokenCount: new Set(tokens.map((token) => token.toLowerCase())).size,
    lineCount: lines.length,
    escapedControlCount,
    garbageCount,
    symbolRatio: share(countMatches(text, /[^\p{L}\p{N}\s]/gu)),
    duplicateLineRatio: share(lines.length - distinctLines.size, lines.length),
    fieldSignalCount: countMatches(text, FIELD_WORDS),
    descriptiveProseLike,
    degenerateRun,
    ...(ratio !== undefined && { compressionRatio: ratio }),
    lowInformation,
    summaryLike,
    ...counts,
  };
}

/** How often the same line, or the same word, stands in a row. */
export function longestDegenerateRun(value: string): number {
  // Both views are needed: when `Total 12` fills eight lines, its words alternate and give a run
  // of 1, while the lines give 8.
  return Math.max(longestRun(nonEmptyLines(value)), longestRun(value.split(/\s+/).filter(Boolean)));
}

/**
 * Gives 0 for an empty list and 1 when no neighbours are equal; `a b b a` gives 2. The comparison
 * is exact, case included.
 */
export function longestRun(items: readonly string[]): number {
  let longest = 0;
  let run = 0;
  for (const [index, item] of items.entries()) {
    run = index > 0 && item === items[index - 1] ? run + 1 : 1;
    longest = Math.max(longest, run);
  }
  return longest;
}

/**
 * Blank lines drop out, so equal lines with gaps between them still form one run.
 */
const nonEmptyLines = (text: string): string[] =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/**
 * The pattern needs the `g` flag: without it `match` returns the first hit and its groups, and the
 * length would be no count.
 */
function countMatches(text: string, pattern: RegExp): number {
  return text.match(pattern)?.length ?? 0;
}
