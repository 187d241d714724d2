import {
  RELATIONSHIP_NAME_LABEL_PATTERN,
  RELATIONSHIP_VALUE_PREFIX_PATTERN,
} from '../../../names/name-captions.ts';
import { holdsBodyWord } from '../../../names/name-kind.ts';
import { NAME_WORD } from '../../../names/name-shape.ts';
import { TITLE } from '../../../names/titles.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { wholeText } from '../../../text/word-patterns.ts';
import { looksLikePartyName } from '../parties/party-names.ts';
import { asksForHalfAName, isCardCaption } from './owner-layouts.ts';
import type { OwnerCapture } from './owner-signal.ts';

/** A name, and the text that introduces it. */
export interface IntroducedName {
  readonly value: string;
  readonly evidence: string;
}

/** A name in front of the words that follow it. */
interface NameInFront extends IntroducedName {
  readonly start: number;
  readonly end: number;
}

/** How far in front of the words that follow it a name may begin. */
const NAME_REACH = 160;
const INTRODUCTION_REACH = 40;

const HONORIFICS = String.raw`(?:${TITLE}[ 	]+)*`;
const ATTESTED_SUBJECT = new RegExp(
  String.raw`\b(?:${[
    'certif(?:y|ies|ied) that|(?:certified|awarded|presented|granted|issued) to|conferred (?:on|upon)',
    'in favou?r of|established for|confirms? that',
  ]
    .join('|')
    .replaceAll(
      ' ',
      String.raw`[ \t]+`,
    )})(?:[ \t]+|[ \t]*\r?\n[ \t]*)${HONORIFICS}(${NAME_WORD}(?:[ \t]+${NAME_WORD}){0,3})`,
  'gi',
);
/** "I, Anita Rao, a resident of ...": who makes a will or an affidavit. */
const DECLARANT = new RegExp(
  String.raw`^[ \t]*I,[ \t]+${HONORIFICS}(${NAME_WORD}(?:[ \t]+${NAME_WORD}){1,3}),`,
  'gim',
);
const CERTIFICATE_SENTENCES = ['this is to certify that', 'certified that'].map(
  (phrase) =>
    new RegExp(
      String.raw`\b${phrase}\s+${HONORIFICS}([a-z][a-z .,'’-]{2,100}?)(?=\s+(?:has|is|was)\b|[,.])`,
      'i',
    ),
);

const BIRTH_DATE_CAPTION = /\b(?:d\.o\.b\b|dob\b|date of birth\b|birth date\b|year of birth\b)/gi;
const BIRTH_DATE_FIELD = /\b(?:dob|date of birth)\s*[:-]/gi;
/** Recognisers take its letters for figures. */
const RELATION_MARKER = /(?<=\s)[CSDW$]\/[O0]\b/g;

const ANY_NAME = new RegExp(
  String.raw`(?<![A-Za-z.'’-]|,\s?)${NAME_WORD}(?:[^\S\n]+${NAME_WORD}){0,3}(?=(?:\s*[/|,;-])?\s*$)`,
);
const FULL_NAME = new RegExp(String.raw`(?<!\S)${NAME_WORD}(?:[^\S\n]+${NAME_WORD}){1,3}(?=\s+$)`);
const CAPITALISED_NAME = /(?<!\S)[A-Z][A-Za-z.'’-]+(?:[^\S\n]+[A-Z][A-Za-z.'’-]+){1,3}(?=\s+$)/;

const ISSUER_WORD = wholeText(
  String.raw`government|govt\.?|of|india|republic|authority|unique|identification|department|ministry|the`,
);
const RELATIVE_IN_FRONT = /(?:\b[csdw]\/o|\b(?:son|daughter|wife)\s+of)[\s:.-]*$/i;
/** What a passport prints between the name and the date of birth: "Nationality/Nationalité (3) BRITISH CITIZEN". */
const NATIONALITY_IN_FRONT =
  /\b(?:nationality|citizenship)(?:\s?\/\s?[\p{L}.]+)*(?:\s?\(\d\))?\s*[:-]?\s*$/iu;
const CITIZEN = /\bcitizen$/i;
const CAPTION_END = /\b(?:no|number|num|code|id|ref)\.?$/i;

/** The subjects that phrases such as "awarded to" introduce. */
export function extractAttestedSubject(text: string): IntroducedName[] {
  return Array.from(text.matchAll(ATTESTED_SUBJECT), ([match, run = '']) => {
    const words = run.split(/[ \t]+/);
    // The run may go on into the next field: the longest name in it counts.
    const value = [4, 3, 2]
      .filter((count) => count <= words.length)
      .map((count) => words.slice(0, count).join(' '))
      .find((name) => looksLikePartyName(name) && !holdsBodyWord(name));
    return value ? { value, evidence: cleanText(match) } : null;
  }).filter((subject) => subject !== null);
}

/** The names printed right in front of a birth date's caption, unless they are a relative's. */
export function extractIdentityHolderBeforeBirthDate(text: string): IntroducedName[] {
  return findNamesInFront(text, BIRTH_DATE_CAPTION, ANY_NAME).flatMap(({ value, evidence, start }) => {
    const name = value
      .split(' ')
      .filter((word) => !ISSUER_WORD.test(word))
      .join(' ');
    const isHolder =
      name.includes(' ') &&
      !CAPTION_END.test(name) &&
      looksLikePartyName(name) &&
      !holdsBodyWord(name) &&
      !isRelativeIntroduced(text, start) &&
      !isNationality(name, text, start) &&
      // "23 Banksia Loop" is a street.
      !/\d[a-z]? $/i.test(text.slice(Math.max(0, start - 5), start)) &&
      !RELATIONSHIP_NAME_LABEL_PATTERN.test(lineBefore(text, start)) &&
      !isCardCaption(lineBefore(text, start)) &&
      !asksForHalfAName(lineBefore(text, start));
    return isHolder ? [{ value: name, evidence }] : [];
  });
}

export function* readHoldersBeforeBirthDate(text: string): Iterable<OwnerCapture> {
  for (const name of extractIdentityHolderBeforeBirthDate(text)) {
    yield holder(name, 7, 'identity_card_holder_before_birth_date');
  }
}

export function* readAttestedSubjects(text: string): Iterable<OwnerCapture> {
  for (const [evidence, value = ''] of text.matchAll(DECLARANT)) {
    if (looksLikePartyName(value)) yield holder({ value, evidence: cleanText(evidence) }, 8, 'declarant');
  }
  for (const name of extractAttestedSubject(text)) yield holder(name, 7, 'attestation_introduced_subject');
}

/** "This is to certify that Anita Rao has ..." */
export function* readCertificateSentences(text: string): Iterable<OwnerCapture> {
  for (const sentence of CERTIFICATE_SENTENCES) {
    const match = sentence.exec(text);
    // What is certified may also be a fact.
    if (!match?.[1] || !looksLikePartyName(match[1])) continue;
    const name = { value: match[1], evidence: match[0] };
    yield { ...holder(name, 8, 'certificate_sentence'), label: 'Certified Person' };
  }
}

/** On an identity document: the name in front of S/O and the like, or of the date of birth. */
export function* readRecipientBlocks(text: string): Iterable<OwnerCapture> {
  const names = [
    ...findNamesInFront(text, RELATION_MARKER, CAPITALISED_NAME),
    ...findNamesInFront(text, BIRTH_DATE_FIELD, FULL_NAME),
  ];
  for (const { value, start, end } of names) {
    if (isRelativeIntroduced(text, start) || isNationality(value, text, start)) continue;
    const evidence = cleanText(text.slice(Math.max(0, start - 24), end + 48));
    yield holder({ value, evidence }, 9, 'identity_recipient_block');
  }
}

/** The names that stand right in front of each match of `what`, which is global. */
function findNamesInFront(text: string, what: RegExp, name: RegExp): NameInFront[] {
  return Array.from(text.matchAll(what), (match) => {
    const from = Math.max(0, match.index - NAME_REACH);
    const found = name.exec(text.slice(from, match.index));
    if (!found) return null;
    const start = from + found.index;
    const end = match.index + match[0].length;
    return { value: cleanText(found[0]), evidence: cleanText(text.slice(start, end)), start, end };
  }).filter((found) => found !== null);
}

/** Whether the text in front of a name says that somebody's relative follows. */
function isRelativeIntroduced(text: string, start: number): boolean {
  const before = text.slice(Math.max(0, start - INTRODUCTION_REACH), start);
  return RELATIVE_IN_FRONT.test(before) || RELATIONSHIP_VALUE_PREFIX_PATTERN.test(before);
}

/** Nobody is called "British Citizen". */
function isNationality(value: string, text: string, start: number): boolean {
  const before = text.slice(Math.max(0, start - INTRODUCTION_REACH), start);
  return CITIZEN.test(value) || NATIONALITY_IN_FRONT.test(before);
}

/** What stands in front of the place on its own line, or else the nearest line above that is not empty. */
function lineBefore(text: string, start: number): string {
  const before = text.slice(Math.max(0, start - NAME_REACH), start).trimEnd();
  return before.slice(before.lastIndexOf('\n') + 1).trim();
}

function holder({ value, evidence }: IntroducedName, score: number, source: string): OwnerCapture {
  return { value, label: 'Document Holder', role: 'holder', score, source, evidence, lineIndex: null };
}
