/** How long the passages of a text may be, in characters. */
export interface ChunkingOptions {
  /** A passage ends as soon as it is that long. */
  readonly maxChars: number;
  /** Headings and blank lines end only a passage that is that long. */
  readonly minChars: number;
  /** How much of a passage's end is repeated at the start of the next, in whole lines. */
  readonly overlapChars: number;
}

export interface TextChunk {
  readonly text: string;
  readonly chunkIndex: number;
  /** The page and the heading under which the passage ends, where the text tells them. */
  readonly pageLabel?: string;
  readonly sectionLabel?: string;
  /** In the text with its line ends made one character. */
  readonly startOffset: number;
  readonly endOffset: number;
  readonly tokenCount: number;
}

/** What a model that makes vectors reads at once. */
export interface ReadingProfile {
  readonly maxInputChars?: number;
  readonly chunkMaxChars?: number;
  readonly chunkOverlapChars?: number;
}

interface Line {
  readonly text: string;
  readonly start: number;
  readonly end: number;
}

type Draft = Omit<TextChunk, 'chunkIndex' | 'tokenCount'>;

const SPARE_INPUT = 120;
const LEAST_MAX = 700;
const DEFAULT_MAX = 900;
const MOST_MIN = 320;
const MOST_OVERLAP = 300;
const SHORTEST_TAIL = 120;

const PAGE_MARKS = [/\bpage\s+(\d{1,4})\b/i, /\bp\.?\s*(\d{1,4})\b/i];
const HEADING_SHAPES = [/^[A-Z\d :()-]+$/, /^[A-Z][a-z]+(?:\s+[A-Z][a-z]+){0,6}:?$/];

export function resolveChunkingOptionsFromEmbeddingProfile(
  profile: ReadingProfile = {},
  overrides: Partial<ChunkingOptions> = {},
): ChunkingOptions {
  const safeMax = profile.maxInputChars
    ? Math.max(LEAST_MAX, profile.maxInputChars - SPARE_INPUT)
    : DEFAULT_MAX;
  const modelMax = profile.chunkMaxChars || safeMax;
  return {
    maxChars: Math.max(1, overrides.maxChars || modelMax),
    minChars: overrides.minChars || Math.min(MOST_MIN, Math.floor(modelMax * 0.35)),
    overlapChars:
      overrides.overlapChars ??
      (profile.chunkOverlapChars || Math.min(MOST_OVERLAP, Math.floor(modelMax * 0.14))),
  };
}

/** Cuts a text into passages at its headings and blank lines, or wherever one gets too long. Every line is in one. */
export function splitTextIntoChunks(
  text: string,
  options: ChunkingOptions = resolveChunkingOptionsFromEmbeddingProfile(),
): TextChunk[] {
  const { maxChars, minChars } = options;
  const chunks: Draft[] = [];
  let labels: Pick<Draft, 'pageLabel' | 'sectionLabel'> = {};
  let open: readonly Line[] = [];
  /** How many of the open lines only repeat the end of the passage before. */
  let repeated = 0;

  const emit = (overlap: number) => {
    // Repeated lines alone would say nothing new.
    if (open.length > repeated) {
      const [first, last] = [open[0], open.at(-1)];
      chunks.push({
        text: open.map((line) => line.text).join('\n'),
        ...labels,
        startOffset: first?.start ?? 0,
        endOffset: last?.end ?? 0,
      });
    }
    open = overlap > 0 ? lastLines(open, overlap) : [];
    repeated = open.length;
  };

  for (const line of linesOf(text)) {
    const page = PAGE_MARKS.map((mark) => mark.exec(line.text)?.[1]).find(Boolean);
    if (page) labels = { ...labels, pageLabel: `Page ${page}` };
    const isLong = lengthOf(open) >= minChars;
    if (isSectionHeading(line.text)) {
      if (isLong) emit(options.overlapChars);
      labels = { ...labels, sectionLabel: line.text.replace(/:$/, '') };
    }
    if (!line.text) {
      if (isLong) emit(options.overlapChars);
    } else if (line.text.length > maxChars) {
      emit(0);
      chunks.push(...segmentsOf(line, options).map((segment) => ({ ...segment, ...labels })));
    } else {
      open = [...open, line];
      if (lengthOf(open) >= maxChars) emit(options.overlapChars);
    }
  }
  emit(0);
  return mergeTail(chunks, minChars).map((chunk, chunkIndex) => ({
    ...chunk,
    chunkIndex,
    tokenCount: estimateTokenCount(chunk.text),
  }));
}

export function estimateTokenCount(text: string): number {
  return Math.max(1, text.split(/\s+/).filter(Boolean).length);
}

function linesOf(text: string): Line[] {
  let start = 0;
  return text
    .replace(/\r\n?/g, '\n')
    .split('\n')
    .map((raw) => {
      const line = { text: raw.trim(), start, end: start + raw.length };
      start += raw.length + 1;
      return line;
    });
}

/** A line of its own in capitals, or of a few capitalised words. */
function isSectionHeading(line: string): boolean {
  return (
    line.length >= 3 &&
    line.length <= 90 &&
    line.replace(/[^a-z]/gi, '').length >= 3 &&
    !/\d{3}/.test(line) &&
    HEADING_SHAPES.some((shape) => shape.test(line))
  );
}

const lengthOf = (lines: readonly Line[]): number =>
  lines.reduce((sum, { text }) => sum + text.length + 1, 0);

function lastLines(lines: readonly Line[], length: number): Line[] {
  let from = lines.length;
  while (from > 0 && lengthOf(lines.slice(from)) < length) from--;
  return lines.slice(from);
}

/** A line without an end, as some readers give a whole page, in overlapping pieces. */
function segmentsOf({ text, start }: Line, { maxChars, overlapChars }: ChunkingOptions): Draft[] {
  const step = Math.max(maxChars - overlapChars, 1);
  const segments: Draft[] = [];
  for (let cursor = 0; cursor < text.length; cursor += step) {
    const segment = text.slice(cursor, cursor + maxChars).trim();
    const startOffset = start + cursor;
    if (segment) segments.push({ text: segment, startOffset, endOffset: startOffset + segment.length });
    if (cursor + maxChars >= text.length) break;
  }
  return segments;
}

/** A last passage of a few words goes to the one before it. */
function mergeTail(chunks: readonly Draft[], minChars: number): readonly Draft[] {
  const [before, last] = chunks.slice(-2);
  if (!before || !last || last.text.length >= Math.min(SHORTEST_TAIL, minChars * 0.45)) return chunks;
  // What both hold is not said twice.
  const isRepeated = last.startOffset < before.endOffset;
  const tail = isRepeated ? withoutOverlap(before.text, last.text) : last.text;
  return [
    ...chunks.slice(0, -2),
    { ...before, text: `${before.text}\n${tail}`.trim(), endOffset: last.endOffset },
  ];
}

function withoutOverlap(before: string, text: string): string {
  const lines = text.split('\n');
  while (lines.length > 0 && !before.endsWith(lines.join('\n'))) lines.pop();
  return text.split('\n').slice(lines.length).join('\n');
}
