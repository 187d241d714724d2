import { comparableWords } from '../../text/comparable-words.ts';
import { cutText } from '../../text/cut-text.ts';
import { cleanText, trimCharacters } from '../../text/text-forms.ts';
import {
  CITY_LIST_PATTERN,
  CITY_STATE_PATTERN,
  hasStrongLocationSignal,
  STREET_OR_POSTAL_PATTERN,
} from '../location-patterns.ts';
import { readLetPlace } from './location-sentences.ts';
import {
  ADDRESS_CONTINUATION,
  FORM_CAPTION,
  GENERIC_PLACE_WORD,
  HARD_STOP,
  LOCATION_LABEL_RULES,
  type LocationLabelRule,
  type LocationRole,
  NON_LOCATION_SECTION,
  PLACE_BOUNDARY,
  US_STATE_CODE,
  VALUATION,
} from './location-words.ts';

/** A place that a document names under a caption. */
export interface LocationEntity {
  readonly type: 'location';
  readonly value: string;
  readonly label: string;
  readonly role: LocationRole;
  /** The caption's line and those read below it. */
  readonly evidence: string;
  readonly confidence: number;
  readonly source: 'deterministic_location_block';
}

export const LOCATION_MAX_LENGTH = 240;
const SHORTEST_LOCATION = 5;
const MAX_CHARACTERS = 80_000;
const PROPERTY_CONFIDENCE = 0.88;
const CONFIDENCE = 0.84;

const PLACE_ITSELF = /^(?:flat|room|unit|apartment|plot|khasra|khata)\b/i;
const MOST_LINES = Math.max(...LOCATION_LABEL_RULES.map(({ continuationLines }) => continuationLines));
const COLUMN_GAP = /\s{2,}|\t/;
/** "HI 71418 . Assessments are due". */
const BEHIND_STATE_AND_CODE = /(\b[A-Z]{2},? \d{5}(?:-\d{4})?)\b.*$/;
/** The last line of an address. */
const POSTAL_CODE_AT_END =
  /\b(?:\d{5}(?:-\d{4})?|\d{6}|[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}|[A-Z]\d[A-Z] ?\d[A-Z]\d)$/;
/** A line with a caption of its own: "Account No : 0032". */
const OTHER_CAPTION = /^\p{L}[\p{L} .'/()-]{1,30} ?:(?=\s|$)/u;
/** The same behind a place, on its line. */
const CAPTION_BEHIND = / (?:\p{Lu}[\p{L}.]* )?\p{Lu}[\p{L}.]* ?:(?=\s)/u;
const SENTENCE = /(?:\b\p{Ll}{2,} ){4}/u;

/** What a form prints where an address is to be filled in. */
const ASKS_FOR_PLACE =
  /\b(?:zip|postal) code\b|\bstate or province\b|\bstreet address\b.*\bcity\b|\bcity, (?:town|state)\b|\baddress,? and\b|\bapt\. (?:no|or suite)\b|\bno\., street\b|\breturn this portion\b/i;

/** Roles whose place is a bare name, as in "Place of Issue: Springfield". */
const NAMED_PLACE_ROLES: ReadonlySet<LocationRole> = new Set(['issuing_place', 'event_place']);

const LABEL_SHAPE = /^[a-z][a-z /().'-]{1,48}:?$/i;
const PLACE_NAME = /^[a-z][a-z .,'()/-]{2,80}$/i;

/** The places of a text in the order of their captions, each place once for each role. */
export function extractLocationCandidates(
  text: string | null | undefined,
  options: { readonly maxChars?: number } = {},
): LocationEntity[] {
  const rows = (text ?? '')
    .slice(0, options.maxChars || MAX_CHARACTERS)
    .split('\n')
    .map(splitCells);
  const found = new Map<string, LocationEntity>();
  const letPlace = readLetPlace(text ?? '');
  if (letPlace)
    found.set(`property_location:${comparableWords(letPlace.value)}`, {
      ...letPlace,
      type: 'location',
      label: 'Location',
      role: 'property_location',
      confidence: PROPERTY_CONFIDENCE,
      source: 'deterministic_location_block',
    });
  for (const [index, cells] of rows.entries()) {
    for (const [column, cell] of cells.entries()) {
      const rule = findRule(cell);
      const location = rule && readLocation(columnBelow(rows, index, column), rule);
      const key = location && `${location.role}:${comparableWords(location.value)}`;
      // The next line of the same sentence.
      const isTold = location && letPlace?.value.includes(location.value.split(' (', 1)[0] ?? '');
      if (key && !isTold && !found.has(key)) found.set(key, location);
    }
  }
  return [...found.values()];
}

/** The text of a place up to where another field begins, with its commas in order. */
export function normalizeLocationValue(value: unknown): string {
  const place = trimAtBoundary(cleanText(value).replace(/^your address /i, ''))
    .replace(BEHIND_STATE_AND_CODE, '$1')
    .replaceAll(' , ', ', ')
    .replace(/,(?: ?,)+/g, ',');
  // Of a bracket that a column or a mark cut off nothing is left.
  const whole = place.replace(/ \([^)]*$/, '');
  return cutText(trimCharacters(whole, ' ;|'), LOCATION_MAX_LENGTH).trim();
}

function findRule(line: string): LocationLabelRule | undefined {
  return line ? LOCATION_LABEL_RULES.find(({ caption }) => caption.test(line)) : undefined;
}

function splitCells(line: string): string[] {
  const cells = line.trim().split(COLUMN_GAP).map(normalizeLine);
  return cells.length > 1 ? cells.filter(Boolean) : cells;
}

/**
 * The cell with the lines of its column below it, as far as one place may go. A caption whose value stands in the next
 * cell is joined with it.
 */
function columnBelow(rows: readonly (readonly string[])[], index: number, column: number): string[] {
  const row = rows[index] ?? [];
  const [cell = '', next = ''] = row.slice(column);
  const isCaption = next !== '' && isLabelOnly(cell) && /\d/.test(next) && !findRule(next);
  // Where captions and values stand side by side, the next row belongs to another caption.
  const isValue = column > 0 && isLabelOnly(row[column - 1] ?? '') && !isLabelOnly(cell);
  const below = rows.slice(index + 1, index + 1 + MOST_LINES).map((cells) => {
    if (cells.length === 1) return column === 0 || isValue ? (cells[0] ?? '') : '';
    if (isValue || isCaption) return '';
    return (column > 0 && column === row.length - 1 ? cells.at(-1) : cells[column]) ?? '';
  });
  return [isCaption ? `${cell} ${next}` : cell, ...below];
}

function readLocation([line = '', ...below]: readonly string[], rule: LocationLabelRule) {
  const { role, label } = rule;
  const inline = inlineValue(line, rule);
  const takesInline = NAMED_PLACE_ROLES.has(role) || !isLabelOnly(inline);
  const block = readContinuation(
    below.slice(0, rule.continuationLines),
    role,
    POSTAL_CODE_AT_END.test(inline),
  );
  const value = normalizeLocationValue([takesInline ? inline : '', ...block.parts].join(' '));
  if (!isPlace(value, role)) return null;
  return {
    type: 'location',
    value,
    label,
    role,
    evidence: [line, ...block.evidence].join(' '),
    confidence: role === 'property_location' ? PROPERTY_CONFIDENCE : CONFIDENCE,
    source: 'deterministic_location_block',
  } as const;
}

/** What stands behind the caption, or the whole line where the caption stands within a sentence. */
function inlineValue(line: string, { caption, role }: LocationLabelRule): string {
  const found = caption.exec(line);
  const before = line.slice(0, found?.index);
  const behind = line.slice(before.length + (found?.[0].length ?? 0));
  // "Plaats / Location", "Supply address:" and "Geburtsort/Place of birth/Lieu de naissance" open with other words.
  const isCaption =
    /^\p{L}[\p{L} ]*\/ ?$/u.test(before) || (/^\p{L}[\p{L} ]* $/u.test(before) && behind.startsWith(':'));
  if (found && before && (isCaption || NAMED_PLACE_ROLES.has(role)))
    return /^[:#. -]*\p{Lu}|^[: ]*\d/u.test(behind) ? normalizeLine(behind.replace(/^[:#. -]+/, '')) : '';
  // "Flat 3" is the place itself.
  if (found?.index !== 0 || PLACE_ITSELF.test(found[0])) return line;
  return normalizeLine(line.slice(found[0].length).replace(/^[:#./ -]+/, ''));
}

/** The lines below a caption that go on with its place. */
function readContinuation(lines: readonly string[], role: LocationRole, isComplete: boolean) {
  const parts: string[] = [];
  const evidence: string[] = [];
  for (const line of isComplete ? [] : lines) {
    const part = endsBlock(line, role) ? '' : trimAtBoundary(line);
    if (isLabelOnly(part)) break;
    parts.push(part);
    evidence.push(line);
    if (PLACE_BOUNDARY.test(line) || POSTAL_CODE_AT_END.test(line)) break;
  }
  return { parts, evidence };
}

function endsBlock(line: string, role: LocationRole): boolean {
  return (
    findRule(line) !== undefined ||
    OTHER_CAPTION.test(line) ||
    SENTENCE.test(line) ||
    (HARD_STOP.test(line) && !ADDRESS_CONTINUATION.test(line)) ||
    isLabelOnly(line) ||
    (role !== 'property_location' && VALUATION.test(line))
  );
}

/** Whether the text can only be a caption: a few words and nothing of a place. */
function isLabelOnly(text: string): boolean {
  if (text === '' || (FORM_CAPTION.test(text) && !/\d/.test(text))) return true;
  return LABEL_SHAPE.test(text) && !hasStrongLocationSignal(text);
}

function isPlace(value: string, role: LocationRole): boolean {
  if (value.length < SHORTEST_LOCATION || !/[a-z]{3}/i.test(value) || GENERIC_PLACE_WORD.test(value))
    return false;
  // A scan lost the gap to the next column.
  if (/\p{Sc}/u.test(value)) return false;
  if (SENTENCE.test(value) || ASKS_FOR_PLACE.test(value)) return false;
  const isStrong = hasStrongLocationSignal(value, role);
  if (!isStrong && NON_LOCATION_SECTION.test(value)) return false;
  if (NAMED_PLACE_ROLES.has(role)) return PLACE_NAME.test(value);
  if (role !== 'subject_location') return isStrong;
  return (
    STREET_OR_POSTAL_PATTERN.test(value) ||
    CITY_STATE_PATTERN.test(value) ||
    CITY_LIST_PATTERN.test(value) ||
    (US_STATE_CODE.test(value) && value.includes(','))
  );
}

/** The text before the first word of another field. A place may itself begin with such a word. */
function trimAtBoundary(text: string): string {
  const ends = [PLACE_BOUNDARY, CAPTION_BEHIND].map((boundary) => boundary.exec(text)?.index).filter(Boolean);
  return ends.length > 0 ? trimCharacters(text.slice(0, Math.min(...(ends as number[]))), ',;:- ') : text;
}

function normalizeLine(line: string): string {
  return trimCharacters(cleanText(line), '|•*#:;,- ');
}
