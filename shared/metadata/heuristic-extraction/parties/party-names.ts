import { cleanName, TRAILING_AMOUNT } from '../../../names/captured-name.ts';
import {
  PARTY_PROVENANCE_VALUE_PATTERN,
  RELATIONSHIP_NAME_LABEL_PATTERN,
} from '../../../names/name-captions.ts';
import { holdsBodyWord, isHeading, isWordOfPapers } from '../../../names/name-kind.ts';
import { NAME_TOKEN_PATTERN } from '../../../names/name-shape.ts';
import { namesOnlyRoles } from '../../../names/role-words.ts';
import { withoutTitle } from '../../../names/titles.ts';
import { cleanText, comparableText, trimCharacters } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import type { DocType } from '../../document-type/document-types.ts';
import { OWNER_BOILERPLATE_PATTERN } from '../../field-resolution/owner-resolution.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { ROW_GROUNDED_PAIR_SOURCES } from '../captions/pair-sources.ts';

const SHORTEST_NAME = 3;
const LONGEST_NAME = 110;
const MAX_WORDS = 6;
const GREATEST_SHARE_OF_DIGITS = 0.2;

/** The word in front of such a number's caption belongs to the caption. */
const NUMBER_CAPTION = new RegExp(
  String.raw`(?:\b[a-z][a-z0-9-]{1,10}\s)?\b(?:${[
    'registration|certificate|application|document|notice|receipt|policy|account|member|group|claim|license',
    'passport',
  ].join('|')})\s(?:no|number|id)\b`,
  'i',
);
/** Where the next field or a sentence begins. */
const NEXT_FIELD = wholeWords(
  "date of birth|age|[sdwc]/o|(?:father|mother)['’]?s? name|spouse name|i-?94 number|property address",
  'rental property|premises|monthly rent|security deposit|lease term|term|lender|recipient|tin|uan|residing at',
  "has been|with|and mrs?|member portal|(?:employees['’]? )?provident fund organisation|income tax department",
  'government of india|issuing authority|issued by',
);
const TRAILING_ROLE =
  /\s(?:tenant|landlord|licensor|licensee|(?:co-?)?borrower|buyer|seller|transferor|transferee)(?:\s?[:-].*)?$/i;

const RELATIVE = wholeWords('father|mother|spouse|husband|wife|guardian|nominee|parent');
const NAME_CAPTION = /^(?:full\s+)?name\s*[:-]?$/i;

/** The name that a captured value holds, without title and without what follows it; null when it holds none. */
export function cleanPartyName(value: unknown): string | null {
  const captured = withoutTitle(trimCharacters(cleanText(value), ' :;|,.-'));
  const name = cutAt(cutAt(captured, NUMBER_CAPTION), NEXT_FIELD)
    .trim()
    .replace(TRAILING_ROLE, '')
    .replace(TRAILING_AMOUNT, '')
    .trim();
  if (name.length < SHORTEST_NAME || name.length > LONGEST_NAME || name.includes('@')) return null;
  if (OWNER_BOILERPLATE_PATTERN.test(name) || PARTY_PROVENANCE_VALUE_PATTERN.test(name)) return null;
  if (isHeading(name) || !looksLikePartyName(name)) return null;
  if (name.replace(/\D/g, '').length / name.length > GREATEST_SHARE_OF_DIGITS) return null;
  return /^[A-Z .'-]+$/.test(name) && /[A-Z]/.test(name) ? capitalise(name) : name;
}

/** Whether the text has the shape of a person's or an organisation's name. Capitals matter. */
export function looksLikePartyName(value: unknown): boolean {
  const text = cleanText(value);
  const words = text.split(' ');
  if (!text || words.length > MAX_WORDS || namesOnlyRoles(text)) return false;
  // "Borrower Services" is a desk: such a word alone names nobody.
  if (holdsBodyWord(text)) return words.length > 1;
  return words.every((word) => NAME_TOKEN_PATTERN.test(word) && !isWordOfPapers(word));
}

/** The first of the candidates that reads as a name. */
export function pickPersonLikeName(...candidates: readonly (string | null | undefined)[]): string | null {
  return candidates.find((candidate) => looksLikePartyName(candidate))?.trim() ?? null;
}

/** A value without the address that follows a name: "Anita Rao, 14 Hill Road" is "Anita Rao". */
export function withoutAddressTail(value: string): string {
  const address = /,\s*\d/.exec(value);
  return value.slice(0, address?.index).replace(/(?<![\s,.;:])[\s,.;:]+$/, '');
}

export interface RowGroundedNameContext {
  readonly docType?: DocType;
  readonly labelValueSignals?: readonly LabelValueSignal[];
  readonly layoutLabelValueSignals?: readonly LabelValueSignal[];
}

/**
 * The one name that an identity document prints in the row of a bare "Name". Null when there are two, or when any
 * caption on the page asks for a relative.
 */
export function findUniqueRowGroundedName(context: RowGroundedNameContext): string | null {
  const signals = [...(context.layoutLabelValueSignals ?? []), ...(context.labelValueSignals ?? [])];
  if (context.docType !== 'Identity' || signals.some(asksForRelative)) return null;
  const names = new Map<string, string>();
  for (const { source, label, value } of signals) {
    if (!ROW_GROUNDED_PAIR_SOURCES.has(source) || !NAME_CAPTION.test(label.trim())) continue;
    const name = cleanName(value);
    const key = comparableText(name);
    if (name && key) names.set(key, name);
  }
  const [name] = names.values();
  return names.size === 1 && name ? name : null;
}

function asksForRelative({ label }: LabelValueSignal): boolean {
  return RELATIVE.test(label) || RELATIONSHIP_NAME_LABEL_PATTERN.test(label);
}

function cutAt(text: string, pattern: RegExp): string {
  return text.slice(0, pattern.exec(text)?.index);
}

function capitalise(name: string): string {
  return name.toLowerCase().replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
}
