import { boundName, cleanName } from '../../../names/captured-name.ts';
import {
  RELATION_MARKER_LINE_PATTERN,
  RELATIONSHIP_NAME_LABEL_PATTERN,
} from '../../../names/name-captions.ts';
import { holdsBodyWord, isFullName } from '../../../names/name-kind.ts';
import { isWordsOfLetters } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { isAddressed, TITLE, withoutTitle } from '../../../names/titles.ts';
import { wholeText } from '../../../text/word-patterns.ts';
import { isDocumentHeading } from '../../titles/title-vocabulary.ts';
import { isStandaloneMetadataLabel } from '../captions/standalone-labels.ts';
import { looksLikePartyName } from '../parties/party-names.ts';
import { looksLikeMetadataLabel } from '../text/metadata-lines.ts';
import { GENERIC_NAME_ROLE, OWNER_CAPTION_RULES } from './owner-captions.ts';
import type { OwnerCapture, OwnerReading } from './owner-signal.ts';

/** One half of a name, with the caption that asks for it. */
interface NamePart {
  readonly value: string;
  readonly lineIndex: number;
  readonly evidence: string;
}

/** A letterhead's own address stands in the first two lines. */
const ADDRESSEE_LINES = { first: 2, end: 30 };
const STACKED_REACH = 8;
const STACKED_ROLE_REACH = 3;

const ADDRESSEE = new RegExp(
  [
    String.raw`^(?:to,?\s)?(?:${TITLE}\s)?([a-z][a-z.'’-]*(?:\s[a-z][a-z.'’-]*){1,3}?)`,
    String.raw`(?:\sand\s[^,]{3,60})?,\s(?:\d+[a-z]?\s(?!(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\.?\s\d{4})[a-z]|(?:flat|apt|apartment|house|unit|suite|plot|door|room|block)\b)`,
  ].join(''),
  'i',
);
const WEEKDAY_OR_HYPHEN = /\b(?:mon|tue|wed|thu|fri|sat|sun)\b|-/i;

const STACKED_ROLE_CAPTION = wholeText(
  'patient|member|insured|policyholder|plan holder|claimant|applicant|voter|assessee|card ?holder|depositor|investor',
  'student|guest',
);
const STACKED_NAME_CAPTION = wholeText(
  '(?:full |person |subject |holder |member |employee |customer |client |subscriber |consumer |owner )?name',
  'account holder(?: name)?|document holder|registered owner|applicant name|name of (?:applicant|employee|member)',
);
const STACKED_NON_VALUE = wholeText(
  String.raw`(?:father|mother|spouse|husband|wife|guardian)(?:['’]s)?(?: ?/ ?husband(?:['’]s)?)? name`,
  String.raw`k\.? ?y\.? ?c\.?|yes|no|www|website|signature|date|dob|date of birth|universal account number|uan`,
  'account number|number',
);

/** "3 Name", "4a. Surname" and "[a] Name/Surname/Nom": cards number their captions and print them in several languages. */
const CAPTION_NUMBER = String.raw`(?:\[?[0-9]?[a-z]?\]?[.)]?\s)?`;
const OTHER_LANGUAGES = String.raw`(?:\s?/\s?[\p{L}.]+(?:\s\(\d\))?){0,3}`;
const SURNAME = new RegExp(
  String.raw`^${CAPTION_NUMBER}(?:(?:name|last)\s?/\s?)?(?:sur ?name|last ?name|family ?name|ln\b)${OTHER_LANGUAGES}\s?[:-]?\s?(.*)$`,
  'iu',
);
const GIVEN_NAME = new RegExp(
  [
    String.raw`^${CAPTION_NUMBER}(?:[\p{L}]+\s?/\s?)?`,
    String.raw`(?:first \(given\) name|(?:given|first|fore|other) ?names?(?: ?\(s\))?(?: (?:or|and)(?: middle)? initials?)?|names(?=$)|fn\b)`,
    String.raw`${OTHER_LANGUAGES}\s?[:-]?\s?(.*)$`,
  ].join(''),
  'iu',
);
/** What cards print around the parts of a name. */
const ID_CARD_CAPTION = wholeText(
  'nationality|sex|gender|place of birth|date of birth|date of issue|date of expir(?:y|ation)|authority|type|code',
  String.raw`type ?/ ?code|country code|passport no\.?|signature|height|eyes|class|address|dob|exp|iss|ln|fn|dl`,
);

/** Such a caption, also with its words in other languages: "Nationality/Nationalité (3)". */
export function isCardCaption(line: string): boolean {
  return ID_CARD_CAPTION.test(line) || ID_CARD_CAPTION.test(line.slice(0, line.indexOf('/')).trim());
}

const BIRTH_DATE_OR_SEX = /\b(?:dob|date of birth|male|female)\b/i;

/** The person to whom a letter is addressed, in front of a street address. */
export function* readAddressee(lines: readonly string[]): Iterable<OwnerCapture> {
  for (const [offset, line] of lines.slice(ADDRESSEE_LINES.first, ADDRESSEE_LINES.end).entries()) {
    const value = ADDRESSEE.exec(line)?.[1];
    if (!value || isCaptionedRow(line) || !looksLikePartyName(value) || isNoAddressee(value)) continue;
    yield {
      value,
      label: 'Addressee',
      role: 'addressee',
      score: 5,
      source: 'addressee_block',
      evidence: line.slice(0, 120),
      lineIndex: offset + ADDRESSEE_LINES.first,
      // Offices and banks stand in front of their street too.
      isDoubtful:
        !/^to\b/i.test(line) &&
        !isAddressed(line) &&
        lines.filter((other) => other.includes(value)).length < 2,
    };
  }
}

/** A caption on a line of its own, with the name some lines below, or above it when captions follow their values. */
export function* readStackedCaptions(reading: OwnerReading): Iterable<OwnerCapture> {
  for (const [lineIndex, line] of reading.lines.entries()) {
    const isRole = STACKED_ROLE_CAPTION.test(line);
    if (!isRole && !STACKED_NAME_CAPTION.test(line)) continue;
    const above = readNameAboveCaption(reading, lineIndex);
    if (above !== undefined) {
      if (above) yield above;
      continue;
    }
    const below = readNameBelowCaption(reading, lineIndex, isRole);
    if (below) yield below;
  }
}

/** A passport's surname and given names, joined. One half alone is no name. */
export function* readNameParts(lines: readonly string[]): Iterable<OwnerCapture> {
  const surname = findNamePart(lines, SURNAME);
  const given = surname && findNamePart(lines, GIVEN_NAME, [surname.value]);
  if (!given) return;
  const value = `${given.value} ${surname.value}`;
  // A word in other letters than the rest is of the next column, or misread.
  const isWritten = (form: RegExp) => value.split(' ').every((word) => form.test(word));
  if (
    !isWritten(/^[^\p{Ll}]+$/u) &&
    !isWritten(/^(?:\p{Lu}.*\p{Ll}|\p{L}\P{L}*$|(?:de|da|do|dos|del|di|la|van|von|der|bin|al|el)$)/u)
  )
    return;
  const evidence = `${given.evidence} ${surname.evidence}`.trim();
  yield holder(value, 10, 'name_part_composition', evidence, given.lineIndex);
}

/** On an identity document: a line with a name above one with the date of birth or the sex. */
export function* readDemographicBlock(lines: readonly string[]): Iterable<OwnerCapture> {
  for (const [lineIndex, line] of lines.entries()) {
    const next = lines[lineIndex + 1] ?? '';
    const above = lines[lineIndex - 1] ?? '';
    if (!BIRTH_DATE_OR_SEX.test(next) || introducesRelative(above) || isCardCaption(above)) continue;
    if (asksForHalfAName(above)) continue;
    const value = cleanName(line);
    const isName =
      value !== null &&
      isWordsOfLetters(value, 2, 4) &&
      value.split(' ').every((word) => word.length >= 2) &&
      !DOCUMENT_NOUN_PATTERN.test(value) &&
      !holdsBodyWord(value);
    if (isName) yield holder(value, 9, 'identity_name_demographic_block', `${line} ${next}`, lineIndex);
  }
}

/** "Given names" and "Surname". */
export function asksForHalfAName(line: string): boolean {
  return GIVEN_NAME.test(line) || SURNAME.test(line);
}

/** The first half of a name that a caption asks for: behind it, on the next line, or above it as cards print it. */
function findNamePart(
  lines: readonly string[],
  caption: RegExp,
  excludedValues: readonly string[] = [],
): NamePart | null {
  for (const [lineIndex, line] of lines.entries()) {
    const match = caption.exec(line);
    if (!match) continue;
    const isNamePart = (value: string) => isNamePartValue(value) && !excludedValues.includes(value);
    const inline = cleanNamePart(match[1]);
    if (isNamePart(inline)) return { value: inline, lineIndex, evidence: line };
    const next = lines[lineIndex + 1] ?? '';
    const below = looksLikeMetadataLabel(next) ? '' : cleanNamePart(next);
    if (isNamePart(below)) return { value: below, lineIndex, evidence: `${line} ${next}` };
    const previous = lines[lineIndex - 1] ?? '';
    const above = isDocumentHeading(previous) ? '' : cleanNamePart(previous);
    if (isNamePart(above)) return { value: above, lineIndex, evidence: `${previous} ${line}` };
  }
  return null;
}

/** Undefined where the page prints its values below their captions. */
function readNameAboveCaption({ lines, printedCaptions }: OwnerReading, lineIndex: number) {
  const [above = '', caption = '', below = '', second = '', third = ''] = [-1, 0, 1, 2, 3].map(
    (distance) => lines[lineIndex + distance],
  );
  const isBelowItsValue =
    !isPassedOver(below, printedCaptions) &&
    RELATIONSHIP_NAME_LABEL_PATTERN.test(second) &&
    isNameLine(above) &&
    !isNameLine(third);
  if (!isBelowItsValue) return undefined;
  const value = cleanName(above);
  return value && holder(value, 9, 'owner_stacked_label', `${above} ${caption}`, lineIndex);
}

function readNameBelowCaption(
  { lines, printedCaptions }: OwnerReading,
  lineIndex: number,
  isRole: boolean,
): OwnerCapture | null {
  const caption = lines[lineIndex] ?? '';
  const reach = isRole ? STACKED_ROLE_REACH : STACKED_REACH;
  for (const [index, line] of lines.slice(lineIndex + 1, lineIndex + 1 + reach).entries()) {
    const value = isPassedOver(line, printedCaptions) ? null : cleanName(boundName(line));
    if (value && isWordsOfLetters(value, 2, 5) && !holdsBodyWord(value)) {
      const score = isRole ? 9 - (index + 1) : 9;
      return holder(value, score, 'owner_stacked_label', `${caption} ${line}`, lineIndex);
    }
  }
  return null;
}

function isPassedOver(line: string, printedCaptions: ReadonlySet<string>): boolean {
  return !line || STACKED_NON_VALUE.test(line) || looksLikeMetadataLabel(line) || printedCaptions.has(line);
}

function isNameLine(line: string): boolean {
  return (
    isWordsOfLetters(line, 2, 5) &&
    line.split(' ').every((word) => /^[A-Z]/.test(word)) &&
    !DOCUMENT_NOUN_PATTERN.test(line) &&
    !holdsBodyWord(line)
  );
}

function introducesRelative(line: string): boolean {
  return RELATIONSHIP_NAME_LABEL_PATTERN.test(line) || RELATION_MARKER_LINE_PATTERN.test(line);
}

function isCaptionedRow(line: string): boolean {
  return OWNER_CAPTION_RULES.some(({ role, inline }) => role !== GENERIC_NAME_ROLE && inline.test(line));
}

function isNoAddressee(value: string): boolean {
  return WEEKDAY_OR_HYPHEN.test(value) || !isFullName(withoutTitle(value));
}

/** Half a name may have two letters, as "Li" has. */
function cleanNamePart(value = ''): string {
  return /^[A-Za-z]{2}$/.test(value.trim()) ? value.trim() : (cleanName(value) ?? '');
}

function isNamePartValue(value: string): boolean {
  return (
    isWordsOfLetters(value, 1, 4) &&
    !ID_CARD_CAPTION.test(value) &&
    !SURNAME.test(value) &&
    !GIVEN_NAME.test(value) &&
    !isStandaloneMetadataLabel(value)
  );
}

function holder(
  value: string,
  score: number,
  source: string,
  evidence: string,
  lineIndex: number,
): OwnerCapture {
  return { value, label: 'Document Holder', role: 'holder', score, source, evidence, lineIndex };
}
