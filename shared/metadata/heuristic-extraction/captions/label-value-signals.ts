import { withinColumn } from '../../../text/columns.ts';
import { cleanText, comparableText } from '../../../text/text-forms.ts';
import {
  isMetadataHelperLine,
  isReaderDiagnosticLine,
  looksLikeMetadataLabel,
  splitFields,
  splitLines,
} from '../../metadata-lines.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { isStandaloneMetadataLabel } from './standalone-labels.ts';

const MAX_LINES = 500;
const MAX_SIGNALS = 80;
const MAX_MERGED_SIGNALS = 120;
const LONGEST_VALUE = 160;
/** A shorter caption is not taken for the beginning or end of a longer one. */
const SHORTEST_PARTIAL_CAPTION = 6;

const CAPTION = "[A-Za-z][A-Za-z0-9 /().&,'’#-]{1,70}";
const INLINE_PAIR = new RegExp(String.raw`^(${CAPTION})\s*(?:[:=|]|\s-\s)\s*(.{2,${LONGEST_VALUE}})$`);
const LONE_CAPTION = new RegExp(String.raw`^(${CAPTION}?)\s*:?$`);
const CELL_BREAK = /\s{2,}|\|/;

type TextPair = readonly [source: string, label: string, value: string];

/** Reads the captioned values of a text, line by line: beside their caption, in the next cell, or below it. */
export function extractLabelValueSignals(text: unknown): LabelValueSignal[] {
  const rows = readableRows(text);
  const lines = rows.map(cleanText);
  const signals = new Map<string, LabelValueSignal>();
  for (const [lineIndex, row] of rows.entries()) {
    for (const pair of pairsOf(lines[lineIndex] ?? '', row, lines[lineIndex + 1])) {
      const signal = toSignal(pair, lineIndex);
      if (signal && !signals.has(keyOf(signal))) signals.set(keyOf(signal), signal);
    }
    if (signals.size >= MAX_SIGNALS) break;
  }
  return [...signals.values()].slice(0, MAX_SIGNALS);
}

/** One list of the pairs of several producers. The first that reports a caption with a value keeps the pair. */
export function mergeLabelValueSignals(
  ...groups: readonly (readonly LabelValueSignal[] | null | undefined)[]
): LabelValueSignal[] {
  const merged = new Map<string, LabelValueSignal>();
  for (const signal of groups.flatMap((group) => group ?? [])) {
    const label = signal.label.trim();
    const value = signal.value.trim();
    if (!label || !value) continue;
    const clean = {
      ...signal,
      label,
      normalizedLabel: comparableText(signal.normalizedLabel || label),
      value,
    };
    if (!merged.has(keyOf(clean))) merged.set(keyOf(clean), clean);
  }
  return [...merged.values()].slice(0, MAX_MERGED_SIGNALS);
}

/**
 * The value of the first pair whose caption is one of the labels. Unless `exact`, a caption that holds a label, or
 * is a good part of one, counts too.
 */
export function findLabelValue(
  signals: readonly LabelValueSignal[],
  labels: readonly string[],
  options: { readonly exact?: boolean } = {},
): string | null {
  const wanted = labels.map(comparableText).filter(Boolean);
  const isNamed = (caption: string) =>
    wanted.some(
      (label) =>
        caption === label ||
        (!options.exact &&
          (` ${caption} `.includes(` ${label} `) ||
            (caption.length >= SHORTEST_PARTIAL_CAPTION && label.includes(caption)))),
    );
  return signals.find((signal) => isNamed(captionOf(signal)))?.value.trim() || null;
}

/** A pair's caption in the form in which captions are compared. */
export function captionOf({ normalizedLabel, label }: LabelValueSignal): string {
  return comparableText(normalizedLabel || label);
}

/** The lines with their column breaks as two blanks. */
function readableRows(text: unknown): string[] {
  const rows: string[] = [];
  for (const line of splitLines(text).flatMap(splitFields)) {
    if (isMetadataHelperLine(line)) continue;
    const row = line
      .replaceAll('\t', '  ')
      .replace(/\s{2,}/g, '  ')
      .trim();
    if (row && !isReaderDiagnosticLine(row)) rows.push(row);
    if (rows.length === MAX_LINES) break;
  }
  return rows;
}

function* pairsOf(line: string, row: string, next: string | undefined): Iterable<TextPair> {
  const cells = row
    .split(CELL_BREAK)
    .map((cell) => cell.trim())
    .filter(Boolean);
  const inline = INLINE_PAIR.exec(line);
  if (inline) yield ['inline_label_value', inline[1] ?? '', withinColumn(inline[2] ?? '', cells)];

  for (let index = 0; index + 1 < cells.length; index += 2) {
    yield ['table_cell_pair', cells[index] ?? '', cells[index + 1] ?? ''];
  }

  const caption = LONE_CAPTION.exec(line)?.[1];
  if (caption && next && isStandaloneMetadataLabel(line)) yield ['label_next_line', caption, next];
}

function toSignal(
  [source, printedLabel, printedValue]: TextPair,
  lineIndex: number,
): LabelValueSignal | null {
  const label = printedLabel.trim();
  const value = printedValue.trim();
  if (!label || !value || value.length > LONGEST_VALUE) return null;
  if (isMetadataHelperLine(`${label}: ${value}`) || looksLikeMetadataLabel(value)) return null;
  if (isReaderDiagnosticLine(label) || isReaderDiagnosticLine(value)) return null;
  return { label, normalizedLabel: comparableText(label), value, source, lineIndex };
}

function keyOf({ normalizedLabel, value }: LabelValueSignal): string {
  return `${normalizedLabel}:${value.toLowerCase()}`;
}
