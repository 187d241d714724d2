import { withinColumn } from '../../text/columns.ts';
import {
  addIdentifierCandidate,
  type IdentifierProposal,
  type IdentifierReading,
} from './identifier-candidates.ts';
import { buildIdentifierLineVariants, findIdentifierLabelRule, withoutColon } from './identifier-captions.ts';
import type { IdentifierLabelRule } from './identifier-label-rules.ts';
import type { IdentifierSegment } from './identifier-segments.ts';
import { normalizeSpacedDigitRun, splitCandidateCells, valueLooksDateLike } from './identifier-text.ts';

type Found = Pick<IdentifierProposal, 'rawValue' | 'evidence' | 'source'> & { readonly bonus: number };

const CAPTION_AND_VALUE =
  /^([a-z][a-z0-9 /().&,'#-]{1,70})\s*(?:[:=|]|\s-\s)\s*([a-z0-9][a-z0-9/ -]{3,42}[a-z0-9])$/i;
const SEPARATOR = /[:=|]| - /;
/** "Please quote the claim number. Tel: 01632 960455" */
const SENTENCE_BEFORE = /^.*\b[a-z]{4,}\. (?=[A-Z])/;

/** A value that stands alone on its line. */
const WHOLE_LINE_IDENTIFIER_PATTERN = /^(?=.*\d)[a-z0-9][a-z0-9/#-]{2,30}[a-z0-9]$/i;
const SPACED_LINE_IDENTIFIER_PATTERN = /^(?=.*\d)[A-Z0-9]{2,}(?: [A-Z0-9]+){1,3}$/;
const LONGEST_SPACED_LINE = 24;

const VALUE_ABOVE_CAPTION = /^(?=.*\d)(?=.*[a-z])[a-z0-9][a-z0-9-]{3,18}[a-z0-9]$/i;
const SHORT_CAPTION = /^[a-z][a-z .'-]{1,30}$/i;

/** A passport prints its type, its country's code and its number in one row, below a row of captions. */
const TYPE_AND_COUNTRY = /^(?:P[A-Z]? +)?[A-Z]{3} +(?=[A-Z]{0,2}\d{6,9}$)/;

/** Reads the values that stand beside, below or above a line's caption. */
export function addCaptionedIdentifierCandidates(
  reading: IdentifierReading,
  segments: readonly IdentifierSegment[],
): void {
  const add = (rule: IdentifierLabelRule, { bonus, rawValue, ...found }: Found) =>
    addIdentifierCandidate(reading, {
      ...found,
      rawValue: rule.key === 'passport_number' ? rawValue.replace(TYPE_AND_COUNTRY, '') : rawValue,
      key: rule.key,
      label: rule.label,
      score: rule.score + bonus,
    });

  segments.forEach((segment, index) => {
    readSameLine(segment, add);
    readCells(segment.text, add);
    const rule = segment.isStandaloneCaption ? findIdentifierLabelRule(withoutColon(segment.text)) : null;
    if (!rule) return;
    for (const found of [
      ...readValueAbove(segments, index),
      ...readValueBelow(segments, index),
      ...readSecondValueBelow(segments, index),
    ]) {
      add(rule, found);
    }
  });
}

function readSameLine(
  { text: line, cells }: IdentifierSegment,
  add: (rule: IdentifierLabelRule, found: Found) => void,
): void {
  if (!SEPARATOR.test(line)) return;
  for (const variant of buildIdentifierLineVariants(line)) {
    const match = CAPTION_AND_VALUE.exec(variant);
    if (!match) continue;
    const rule = findIdentifierLabelRule((match[1] ?? '').replace(SENTENCE_BEFORE, ''));
    const source = variant === line ? 'identifier_label_value' : 'identifier_repaired_label_value';
    const rawValue = normalizeSpacedDigitRun(withinColumn(match[2] ?? '', cells));
    if (rule) add(rule, { rawValue, evidence: line, source, bonus: 1 });
    return;
  }
}

function readCells(line: string, add: (rule: IdentifierLabelRule, found: Found) => void): void {
  const cells = splitCandidateCells(line);
  cells.slice(0, -1).forEach((cell, place) => {
    const rule = findIdentifierLabelRule(cell);
    const rawValue = cells[place + 1] ?? '';
    if (rule) add(rule, { rawValue, evidence: line, source: 'identifier_table_pair', bonus: 0 });
  });
}

/** Cards may print a caption under its value. */
function readValueAbove(segments: readonly IdentifierSegment[], index: number): Found[] {
  const [above, next] = [segments[index - 1], segments[index + 1]];
  const isNextNoValue = !next || next.rule !== null || next.tokens.length === 0;
  // A caption above the value claims it.
  if (!above || !isNextNoValue || segments[index - 2]?.isStandaloneCaption) return [];
  if (!VALUE_ABOVE_CAPTION.test(above.text)) return [];
  const evidence = `${above.text} ${segments[index]?.text}`;
  return [{ rawValue: above.text, evidence, source: 'identifier_label_previous_line', bonus: -1 }];
}

function readValueBelow(segments: readonly IdentifierSegment[], index: number): Found[] {
  const [segment, next] = [segments[index], segments[index + 1]];
  if (!segment || !next || next.rule) return [];
  const evidence = `${segment.text} ${next.text}`;
  const values = valuesOfLine(next).filter((value) => isInColumn(value, segment, next));
  // Several numbers stand below as many captions.
  return (values.length > 1 ? [] : values).map((rawValue) => ({
    rawValue,
    evidence,
    source: 'identifier_label_next_line',
    bonus: 0,
  }));
}

/** Whether a value stands below the caption that names it, where both rows have the same columns. */
function isInColumn(value: string, { cells }: IdentifierSegment, next: IdentifierSegment): boolean {
  if (cells.length < 2 || cells.length !== next.cells.length) return true;
  const named = cells.findIndex((cell) => findIdentifierLabelRule(cell) !== null);
  return named < 0 || next.cells[named]?.includes(value) === true;
}

/** Two captions and then their two values: the second value lies beyond the first, which is a name. */
function readSecondValueBelow(segments: readonly IdentifierSegment[], index: number): Found[] {
  const [above, next, afterNext] = [segments[index - 1], segments[index + 1], segments[index + 2]];
  if (!above || !next || !afterNext || valuesOfLine(next).length > 0) return [];
  if (!SHORT_CAPTION.test(above.text) || above.text.split(' ').length > 3) return [];
  if (!WHOLE_LINE_IDENTIFIER_PATTERN.test(afterNext.text)) return [];
  const evidence = [above, segments[index], next, afterNext].map((segment) => segment?.text).join(' ');
  return [{ rawValue: afterNext.text, evidence, source: 'identifier_label_next_line', bonus: -1 }];
}

/** The line itself when it is one value, else the numbers on it. */
function valuesOfLine({ text, tokens }: IdentifierSegment): readonly string[] {
  const isOneValue =
    WHOLE_LINE_IDENTIFIER_PATTERN.test(text) ||
    (text.length <= LONGEST_SPACED_LINE && SPACED_LINE_IDENTIFIER_PATTERN.test(text));
  return isOneValue && !valueLooksDateLike(text) ? [text] : tokens;
}
