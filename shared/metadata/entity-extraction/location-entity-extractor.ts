import { comparableWords } from '../../text/comparable-words.ts';
import { cutText } from '../../text/cut-text.ts';
import { cleanText, trimCharacters } from '../../text/text-forms.ts';
import {
  CITY_LIST_PATTERN,
  CITY_STATE_PATTERN,
  NUMBERED_UNIT_PATTERN,
  STREET_OR_POSTAL_PATTERN,
  STRONG_LOCATION_SIGNAL_PATTERN,
} from '../location-patterns.ts';
import {
  ADDRESS_CONTINUATION,
  FORM_CAPTION,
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

/** Roles whose place is a bare name, as in "Place of Issue: Springfield". */
const NAMED_PLACE_ROLES: ReadonlySet<LocationRole> = new Set(['issuing_place', 'event_place']);

const GENERIC_PLACE_WORD = /^(?:address|place|location|city|state|country|pin|pincode|postal code)$/i;
const LABEL_SHAPE = /^[a-z][a-z /().'-]{1,48}:?$/i;
const PLACE_NAME = /^[a-z][a-z .,'()/-]{2,80}$/i;

/** The places of a text in the order of their captions, each place once for each role. */
export function extractLocationCandidates(
  text: string | null | undefined,
  options: { readonly maxChars?: number } = {},
): LocationEntity[] {
  const lines = (text ?? '')
    .slice(0, options.maxChars || MAX_CHARACTERS)
    .split('\n')
    .map(normalizeLine);
  const found = new Map<string, LocationEntity>();
  for (const [index, line] of lines.entries()) {
    const rule = findRule(line);
    const location = rule && readLocation(lines, index, rule);
    const key = location && `${location.role}:${comparableWords(location.value)}`;
    if (key && !found.has(key)) found.set(key, location);
  }
  return [...found.values()];
}

/** The text of a place up to where another field begins, with its commas in order. */
export function normalizeLocationValue(value: unknown): string {
  const place = trimAtBoundary(cleanText(value))
    .replaceAll(' , ', ', ')
    .replace(/,(?: ?,)+/g, ',');
  return cutText(trimCharacters(place, ' ;|'), LOCATION_MAX_LENGTH).trim();
}

function findRule(line: string): LocationLabelRule | undefined {
  return line ? LOCATION_LABEL_RULES.find(({ caption }) => caption.test(line)) : undefined;
}

function readLocation(lines: readonly string[], index: number, rule: LocationLabelRule) {
  const { role, label } = rule;
  const line = lines[index] ?? '';
  const inline = inlineValue(line, rule);
  const takesInline = NAMED_PLACE_ROLES.has(role) || !isLabelOnly(inline);
  const block = readContinuation(lines.slice(index + 1, index + 1 + rule.continuationLines), role);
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
function inlineValue(line: string, { caption }: LocationLabelRule): string {
  const found = caption.exec(line);
  if (found?.index !== 0) return line;
  return normalizeLine(line.slice(found[0].length).replace(/^[:#./ -]+/, ''));
}

/** The lines below a caption that go on with its place. */
function readContinuation(lines: readonly string[], role: LocationRole) {
  const parts: string[] = [];
  const evidence: string[] = [];
  for (const line of lines) {
    const part = endsBlock(line, role) ? '' : trimAtBoundary(line);
    if (isLabelOnly(part)) break;
    parts.push(part);
    evidence.push(line);
    if (PLACE_BOUNDARY.test(line)) break;
  }
  return { parts, evidence };
}

function endsBlock(line: string, role: LocationRole): boolean {
  return (
    findRule(line) !== undefined ||
    (HARD_STOP.test(line) && !ADDRESS_CONTINUATION.test(line)) ||
    isLabelOnly(line) ||
    (role !== 'property_location' && VALUATION.test(line))
  );
}

/** Whether the text can only be a caption: a few words and nothing of a place. */
function isLabelOnly(text: string): boolean {
  if (text === '' || (FORM_CAPTION.test(text) && !/\d/.test(text))) return true;
  return LABEL_SHAPE.test(text) && !hasStrongSignal(text);
}

function hasStrongSignal(value: string, role?: LocationRole): boolean {
  return (
    STREET_OR_POSTAL_PATTERN.test(value) ||
    CITY_STATE_PATTERN.test(value) ||
    NUMBERED_UNIT_PATTERN.test(value) ||
    (STRONG_LOCATION_SIGNAL_PATTERN.test(value) && /[\d,]/.test(value)) ||
    (role === 'subject_location' && CITY_LIST_PATTERN.test(value))
  );
}

function isPlace(value: string, role: LocationRole): boolean {
  if (value.length < SHORTEST_LOCATION || !/[a-z]/i.test(value) || GENERIC_PLACE_WORD.test(value))
    return false;
  const isStrong = hasStrongSignal(value, role);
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
  const end = PLACE_BOUNDARY.exec(text)?.index;
  return end ? trimCharacters(text.slice(0, end), ',;:- ') : text;
}

function normalizeLine(line: string): string {
  return trimCharacters(cleanText(line), '|•*#:;,- ');
}
