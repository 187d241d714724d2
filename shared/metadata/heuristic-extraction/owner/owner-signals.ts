import { boundName } from '../../../names/captured-name.ts';
import { OTHER_NAME_LABEL_PATTERN, RELATIONSHIP_NAME_LABEL_PATTERN } from '../../../names/name-captions.ts';
import { NAME_TOKEN_PATTERN } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { columnsOf, withinColumn } from '../../../text/columns.ts';
import { cleanText, comparableText } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { isGroundedPairSource } from '../captions/pair-sources.ts';
import { isStandaloneMetadataLabel } from '../captions/standalone-labels.ts';
import { findUniqueRowGroundedName } from '../parties/party-names.ts';
import { findEvidenceRef } from '../text/evidence-refs.ts';
import {
  isMetadataHelperLine,
  isReaderDiagnosticLine,
  looksLikeMetadataLabel,
  splitFields,
  splitLines,
  stripMetadataHelperLines,
  stripOrphanedLabelSeparator,
} from '../text/metadata-lines.ts';
import { readAddressees, readAddresseesBeside } from './addressees.ts';
import { readColumnCaptions } from './column-captions.ts';
import { readGreetedPerson } from './greeted-person.ts';
import { acceptOwner } from './owner-acceptance.ts';
import {
  findOwnerCaptionRule,
  GENERIC_NAME_ROLE,
  LONE_ROLE_CAPTION_PATTERN,
  OWNER_CAPTION_RULES,
  type OwnerCaptionRule,
  readOwnerCaptionRow,
} from './owner-captions.ts';
import { readFormRows } from './owner-form-rows.ts';
import { readAddressee, readDemographicBlock, readNameParts, readStackedCaptions } from './owner-layouts.ts';
import {
  readAttestedSubjects,
  readCertificateSentences,
  readHoldersBeforeBirthDate,
  readRecipientBlocks,
} from './owner-sentences.ts';
import type { OwnerCapture, OwnerReading, OwnerReadingContext, OwnerSignal } from './owner-signal.ts';

const MAX_LINES = 180;
const MAX_OWNERS = 8;
const LONGEST_CAPTION_WORDS = 6;
const LONGEST_CAPTION_BELOW = 30;
const LONE_ROLE_SCORE = 3;
const CAPTION_REACH = 40;

/** The letter or figure that a form prints in front of a box. */
const BOX = /^[A-Za-z0-9]{1,2}$/;
const LEADING_BOX = /^[A-Za-z0-9]{1,2}\s/;
const PRINTED_CAPTION = /[A-Za-z]\s*:$/;
/** What a caption does not hold: an amount or a number. */
const FIGURES = /[$€£¥₹]|\d{3}/;
const NEXT_CAPTION =
  /\s+(?:\S+\s+(?:no|number|id|code|date|name|class|type|group|status|year|period|rate)\.?|\S+)\s*$/i;
/** "Previous Owner" and "Emergency Contact Name" ask for somebody else, "Sum insured" for a sum, "Signed by the Tenant" for a hand. */
const OTHER_PARTY = /\b(?:previous|former|prior|other|next|emergency|sum)\s+$|\bco-?\s*$|\bsigned\b/i;
/** Where somebody rents, the premises' owner is the landlord. */
const LET_TO = /\b(?:tenant|lessee)(?: name)?\s?[:-]|\b(?:tenant|lessee) name\b/i;
const FIELD_WORD = wholeWords(String.raw`date|valid|validity|expir\w*|no|number|code|type|class|regn|period`);

/** Whom a text may be about, the strongest reading of each person first. */
export function extractOwnerSignals(text: unknown, context: OwnerReadingContext = {}): OwnerSignal[] {
  const reading = prepareReading(text, context);
  const accepted: OwnerSignal[] = [];
  const accept = (captures: Iterable<OwnerCapture>) => {
    for (const capture of captures) {
      const signal =
        acceptOwner(capture, reading) ?? (capture.otherwise ? acceptOwner(capture.otherwise, reading) : null);
      if (signal) accepted.push({ id: `owner_${accepted.length + 1}`, ...signal });
    }
  };
  accept(findOwners(reading));
  const isDoubtful = accepted.every(({ status }) => status === 'needs_review');
  if (isDoubtful && context.docType !== 'Identity') accept(readAddresseesBeside(reading.text));
  const isLet = accepted.some(({ role }) => role === 'tenant') || LET_TO.test(reading.text);
  const people = new Map<string, OwnerSignal>();
  accepted.sort(
    (left, right) => (right.score ?? 0) - (left.score ?? 0) || right.confidence - left.confidence,
  );
  for (const signal of accepted) {
    const key = comparableText(signal.value);
    if (key && !people.has(key) && !(isLet && signal.role === 'owner')) people.set(key, signal);
  }
  return [...people.values()]
    .slice(0, MAX_OWNERS)
    .map((signal) => ({ ...signal, evidenceRef: findEvidenceRef(reading.text, signal.evidence) }));
}

/** Every way in which documents print their subject, in the order in which equals are preferred. */
function* findOwners(reading: OwnerReading): Iterable<OwnerCapture> {
  for (const lineIndex of reading.lines.keys()) {
    yield* readInlineCaptions(reading, lineIndex);
    yield* readLineEndingInCaption(reading, lineIndex);
  }
  yield* readGroundedPairs(reading);
  yield* readHoldersBeforeBirthDate(reading.text);
  yield* readAttestedSubjects(reading.text);
  yield* readColumnCaptions(reading.text);
  yield* readGreetedPerson(reading.text);
  yield* readAddressee(reading.lines);
  yield* readAddressees(reading.text, reading.context.docType === 'Identity');
  yield* readFormRows(reading.text);
  yield* readStackedCaptions(reading);
  yield* readNameParts(reading.lines);
  yield* readCertificateSentences(reading.text);
  if (reading.context.docType === 'Identity') {
    yield* readDemographicBlock(reading.lines);
    yield* readRecipientBlocks(reading.text);
  }
}

function prepareReading(text: unknown, context: OwnerReadingContext): OwnerReading {
  const source = stripMetadataHelperLines(text);
  const lines: string[] = [];
  const columns: string[][] = [];
  const printedCaptions = new Set<string>();
  for (const field of splitLines(source).flatMap(splitFields)) {
    const printed = cleanText(field);
    if (PRINTED_CAPTION.test(printed)) printedCaptions.add(stripOrphanedLabelSeparator(printed));
    const prepared = stripOrphanedLabelSeparator(cleanText(readOwnerCaptionRow(field)));
    if (!prepared || isReaderDiagnosticLine(prepared) || isMetadataHelperLine(prepared)) continue;
    lines.push(prepared);
    columns.push(columnsOf(field));
    if (lines.length === MAX_LINES) break;
  }
  return { text: source, lines, columns, printedCaptions, context };
}

/** "Patient: Anita Rao", for every caption that the line holds. */
function* readInlineCaptions({ lines, columns }: OwnerReading, lineIndex: number): Iterable<OwnerCapture> {
  const line = lines[lineIndex] ?? '';
  for (const { label, role, score, inline } of OWNER_CAPTION_RULES) {
    const match = inline.exec(line);
    const captured = match?.[1];
    if (!match || !captured) continue;
    const caption = match[0].slice(0, -captured.length);
    const value = withinColumn(
      withoutNextCaption(captured, line.slice(match.index + match[0].length)).trim(),
      columns[lineIndex] ?? [],
    );
    const before = line.slice(0, match.index);
    if (caption.endsWith('-') || OTHER_PARTY.test(before)) continue;
    if (!/[:-]\s*$/.test(caption) && !isCaptionWithoutSeparator(caption, before, value)) continue;
    if (role === GENERIC_NAME_ROLE && asksForSomebodyElse(`${before.slice(-CAPTION_REACH)}name`)) continue;
    const end = match.index + Math.min(match[0].length + 80, 280);
    const evidence = line.slice(Math.max(0, match.index - 40), end).trim();
    // The paper is the member's, also where it is about a dependant.
    const strength = /\(depend[ae]nt\)/i.test(captured) ? score - 2 : score;
    yield { value, label, role, score: strength, source: 'owner_inline_label', evidence, lineIndex };
  }
}

/** "Anita Rao Payroll No" in front of a colon: scans lose the gap between a value and the next caption. */
function withoutNextCaption(value: string, rest: string): string {
  return /^\s*[:#]/.test(rest) ? value.replace(NEXT_CAPTION, '') : value;
}

/** Without a colon the caption must open the line, and a name must follow it. */
function isCaptionWithoutSeparator(caption: string, before: string, value: string): boolean {
  const box = before.trim();
  return (
    (box === '' || BOX.test(box)) &&
    !LONE_ROLE_CAPTION_PATTERN.test(caption.trim()) &&
    startsWithNameTokens(boundName(value) ?? '')
  );
}

/** Whether two words of a name open the text. */
function startsWithNameTokens(value: string): boolean {
  const words = value.trim().split(/\s+/);
  return (
    words.length >= 2 && words.slice(0, 2).every((word) => NAME_TOKEN_PATTERN.test(word.replace(/,$/, '')))
  );
}

/** A caption that ends its line, with the owner on the next line, or else above it. */
function* readLineEndingInCaption(reading: OwnerReading, lineIndex: number): Iterable<OwnerCapture> {
  const line = reading.lines[lineIndex] ?? '';
  const next = reading.lines[lineIndex + 1];
  // Above "cc patient" stands who signed.
  if (/^(?:cc|copy to)\b/i.test(line)) return;
  if (FIGURES.test(line) || line.split(' ').length > LONGEST_CAPTION_WORDS) return;
  const isLoneRole = LONE_ROLE_CAPTION_PATTERN.test(line.replace(LEADING_BOX, ''));
  for (const rule of OWNER_CAPTION_RULES) {
    const { label, role, score, caption } = rule;
    if (!caption.test(line) || (role === GENERIC_NAME_ROLE && asksForSomebodyElse(line))) continue;
    const above = readNameAbove(reading, lineIndex, rule);
    if (next && !looksLikeMetadataLabel(next)) {
      yield {
        value: next,
        label,
        role,
        score: isLoneRole ? LONE_ROLE_SCORE : score - 1,
        source: 'owner_label_next_line',
        evidence: `${line} ${next}`,
        lineIndex,
        ...(above && { otherwise: above }),
      };
    } else if (above) yield above;
  }
}

/** The name above a short caption that is printed below its value. */
function readNameAbove(
  { lines, printedCaptions }: OwnerReading,
  lineIndex: number,
  { label, role, score }: OwnerCaptionRule,
): OwnerCapture | null {
  const line = lines[lineIndex] ?? '';
  const value = lines[lineIndex - 1];
  // Above "Bill to" stands who bills.
  if (role === GENERIC_NAME_ROLE || role === 'billing_party') return null;
  if (line.length > LONGEST_CAPTION_BELOW || !value) return null;
  const words = value.split(' ');
  const isName =
    words.length >= 2 &&
    words.length <= 4 &&
    words.every((word) => NAME_TOKEN_PATTERN.test(word)) &&
    !DOCUMENT_NOUN_PATTERN.test(value) &&
    !FIELD_WORD.test(value) &&
    !looksLikeMetadataLabel(value) &&
    !isStandaloneMetadataLabel(value);
  const before = lines[lineIndex - 2] ?? '';
  if (!isName || printedCaptions.has(before) || isNameCaption(before)) return null;
  const source = 'owner_label_previous_line';
  return { value, label, role, score: score - 2, source, evidence: `${value} ${line}`, lineIndex };
}

function isNameCaption(line: string): boolean {
  return RELATIONSHIP_NAME_LABEL_PATTERN.test(line) || findOwnerCaptionRule(line) !== undefined;
}

/** Pairs that the page's layout shows, which say as much as a caption on the value's own line. */
function* readGroundedPairs({ text, context }: OwnerReading): Iterable<OwnerCapture> {
  const uniqueName = comparableText(findUniqueRowGroundedName(context));
  for (const signal of context.labelValueSignals ?? []) {
    const { label: caption, value, lineIndex } = trimmed(signal);
    if (!isGroundedPairSource(signal.source) || !caption || !value || looksLikeMetadataLabel(value)) continue;
    const rule = OWNER_CAPTION_RULES.find(
      (candidate) =>
        candidate.caption.test(caption) &&
        !(candidate.role === GENERIC_NAME_ROLE && asksForSomebodyElse(caption)),
    );
    if (!rule || (rule.role === GENERIC_NAME_ROLE && isNameOfSomebodyElse(value, text))) continue;
    const { label, role, score } = rule;
    const isUnique = role === GENERIC_NAME_ROLE && uniqueName !== '' && comparableText(value) === uniqueName;
    yield {
      value,
      label,
      role,
      score,
      source: 'owner_grounded_label_pair',
      evidence: `${caption}: ${value}`,
      lineIndex,
      ...(isUnique && { reason: 'unique_grounded_name_label' }),
    };
  }
}

function trimmed({ label, value, lineIndex }: LabelValueSignal) {
  return { label: label.trim(), value: value.trim(), lineIndex };
}

/** Whether the text itself has a longer caption in front of the value: a pair's "Name" may be the rest of one. */
function isNameOfSomebodyElse(value: string, text: string): boolean {
  const at = text.indexOf(value);
  return at > 0 && asksForSomebodyElse(text.slice(Math.max(0, at - CAPTION_REACH), at));
}

/** Whether a caption ending in "name" asks for a relative's, or for that of a thing. */
function asksForSomebodyElse(caption: string): boolean {
  return RELATIONSHIP_NAME_LABEL_PATTERN.test(caption) || OTHER_NAME_LABEL_PATTERN.test(caption);
}
