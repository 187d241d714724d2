import { findDocumentsByTerm } from '../../../document-schema/document-catalogue.ts';
import {
  hasLegalForm,
  holdsBodyWord,
  holdsTradeWord,
  isFullName,
  isHeading,
  namesPaper,
} from '../../../names/name-kind.ts';
import { isTitleCaseLine } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN, OFFICE_FORM_TITLE_PATTERN } from '../../../names/paper-words.ts';
import { isAddressed } from '../../../names/titles.ts';
import { trimCharacters } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import { findCatalogueHeadingDocument } from '../../document-type/document-subtype.ts';
import { isDocumentHeading } from '../../titles/title-vocabulary.ts';
import { endsAddress, isAddressLine } from '../text/address-lines.ts';
import { looksLikeMetadataLabel } from '../text/metadata-lines.ts';

const LONGEST_PROVIDER = 90;
/** An organisation named further down is more often somebody else. */
const HEAD_LINES = 12;
/** The sender's own address begins so far down. */
const LAST_STREET = 3;
const ADDRESS_LINES = 4;

/** How far below the name of its issuer a document says what it is. */
const HEADING_REACH = 3;

const SOVEREIGN_OPENING =
  /^(?:(?:government|govt\.?|republic|union|united states|commonwealth|kingdom|department|ministry|state)\s+of\b|united states\b)/i;
const SENTENCE_OPENING =
  /^(?:upon|in|on|to|for|from|by|with|at|dear|re|subject|this|these|we|our|your|my)\b/i;
const FOREIGN_SOVEREIGN = wholeWords(
  'estados unidos|rep[uú]blica|r[eé]publique|repubblica|republik|bundesrepublik|jamhuri|reino|royaume|k[oö]nigreich',
);
/** "Karoo Mining (Pty) Ltd". */
const LEGAL_FORM_IN_BRACKETS = /\((pty|pvt|private|india|uk|international)\)/i;
const COLUMN_BREAK = /\s{2,}|\s[·•|](?:\s|$)/;
/** "Earnings Statement - Larkfield Inc." */
const TITLE_AND_NAME = /^(.+?)\s[–—-]\s(.+)$/;
const WRAPPED_WORDS = /^[A-Z][A-Za-z.'’&-]*(?:\s[A-Z][A-Za-z.'’&-]*)?$/;
const PLAIN_LINE = /^[A-Z0-9][A-Za-z0-9&.,'\s-]{3,79}$/;

/** What a paper is and no name of who wrote it, though it has a company's words. */
const TITLE_OF_PAPER = /\bterms (?:of|and)\b|\blimited warranty\b/i;

/** Whether the text reads as an organisation's name in a letterhead, and not as a title, a sentence or a person. */
export function isLetterheadName(value: string): boolean {
  const text = value.trim().replace(LEGAL_FORM_IN_BRACKETS, '$1');
  const words = text.split(/\s+/);
  const hasOrganisationWord = holdsBodyWord(text);
  return (
    words.length >= 2 &&
    words.length <= 7 &&
    text.length >= 4 &&
    text.length <= 80 &&
    !/[\d:;()]/.test(text) &&
    (hasLegalForm(text) || words.filter((word) => word.replace(/\P{L}/gu, '').length >= 3).length >= 2) &&
    isTitleCaseLine(text) &&
    !namesPaper(text) &&
    (hasOrganisationWord || !isDocumentHeading(text)) &&
    (hasOrganisationWord || holdsTradeWord(text)) &&
    !OFFICE_FORM_TITLE_PATTERN.test(text) &&
    !SOVEREIGN_OPENING.test(text) &&
    !SENTENCE_OPENING.test(text) &&
    !isGeneric(text)
  );
}

/** The organisation whose paper it is, as the first lines of a document name it, or null. */
export function detectProvider(lines: readonly string[]): string | null {
  const provider = readLetterhead(lines) ?? readNameAboveAddress(lines);
  return provider ? withoutDocumentName(provider).slice(0, LONGEST_PROVIDER) : null;
}

/** "Skylark Airways TRAVEL ITINERARY", where both stood on one line. */
function withoutDocumentName(provider: string): string {
  const words = provider.split(' ');
  const start = words.findIndex(
    (_, index) => index >= 2 && findDocumentsByTerm(words.slice(index).join(' ')).length > 0,
  );
  const name = words.slice(start).join(' ');
  return start < 0 || holdsBodyWord(name) ? provider : words.slice(0, start).join(' ');
}

/** One of the first two lines. The second counts only below a heading, or as the rest of the first. */
function readLetterhead(lines: readonly string[]): string | null {
  const [first = '', second = ''] = lines.slice(0, 2).map(firstCell);
  // "Earnings Statement - Larkfield Inc.": the name may stand behind the title.
  const named = cellsOf(lines[0] ?? '')
    .slice(0, 2)
    .find(isLetterheadName);
  if (named !== undefined) return named;
  const isTitle = findDocumentsByTerm(first).length > 0;
  const whole = `${first} ${second}`;
  if (!isTitle && first && WRAPPED_WORDS.test(second) && isLetterheadName(whole)) return whole;
  const isHeading =
    isTitle ||
    isDocumentHeading(first) ||
    OFFICE_FORM_TITLE_PATTERN.test(first) ||
    SOVEREIGN_OPENING.test(first);
  if (isHeading) return isLetterheadName(second) ? second : null;
  const isCredential = findCatalogueHeadingDocument(lines.join('\n'))?.docType === 'Identity';
  const isAnnounced = lines.slice(1, 1 + HEADING_REACH).some(isHeadingLine);
  return isAnnounced && !isCredential && isUnknownName(first) && !FOREIGN_SOVEREIGN.test(first)
    ? first
    : null;
}

/** A name that opens the page above its address, whatever its trade. A person there is who the letter is for. */
function readNameAboveAddress(lines: readonly string[]): string | null {
  const cells = lines.slice(0, HEAD_LINES).map(firstCell);
  const street = cells.findIndex(isAddressLine);
  const name = cells[street - 1] ?? '';
  if (street < 1 || street > LAST_STREET) return null;
  const isAddress = cells.slice(street, street + ADDRESS_LINES).some(endsAddress);
  return isAddress && isUnknownName(name) && !isFullName(name) && !isAddressed(name) ? name : null;
}

/** Whether a line above a document's heading can only be the name of who issued it, whatever its trade. */
function isUnknownName(line: string): boolean {
  const words = line.split(' ');
  return (
    words.length >= 2 &&
    words.length <= 7 &&
    PLAIN_LINE.test(line) &&
    !/^\d|\d{3}|\bFOR\b/.test(line) &&
    isTitleCaseLine(line) &&
    !looksLikeMetadataLabel(line) &&
    !SENTENCE_OPENING.test(line) &&
    !DOCUMENT_NOUN_PATTERN.test(line) &&
    !isGeneric(line)
  );
}

function isHeadingLine(line: string): boolean {
  const heading = firstCell(line);
  return (
    !/[\d:]/.test(heading) &&
    (DOCUMENT_NOUN_PATTERN.test(heading) || findCatalogueHeadingDocument(heading) !== null)
  );
}

function firstCell(line: string): string {
  return cellsOf(line)[0] ?? '';
}

function cellsOf(line: string): string[] {
  const [, left = '', right = ''] = TITLE_AND_NAME.exec(line.trim()) ?? [];
  const isTitled = DOCUMENT_NOUN_PATTERN.test(left) !== DOCUMENT_NOUN_PATTERN.test(right);
  const cells = isTitled ? [left, right] : line.trim().split(COLUMN_BREAK);
  return cells.map((cell) => trimCharacters(cell, ' ·•|,;–—-'));
}

/** "Home Insurance" names a product, "Beacon Insurance" a company. */
function isGeneric(text: string): boolean {
  return TITLE_OF_PAPER.test(text) || isHeading(text);
}
