import {
  compareDocumentFields,
  type FieldComparison,
  type FieldEvidences,
} from './compare-document-fields.ts';
import { classifyField, supersededBaseKey } from './document-field-classes.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import { type Side, sameExtractedFields } from './field-agreement.ts';
import { anchorFor, issuersConflict, valueSet, valuesAgree } from './identifying-values.ts';
import type { Verdict } from './relation-types.ts';

/**
 * Whoever changes a rule that could change a stored relationship raises it: the rules here, the classes of fields, the
 * kinds of document that exist once, what documents are compared on, or how they are found. Every vault then judges its
 * documents anew.
 */
export const DUPLICATE_RULES_VERSION = 5;

/** Texts at least this alike are one copy. */
export const CONTENT_SAME_COPY = 0.9;
/** Documents of one trip or case share most of their words. */
export const GROUP_SAME_COPY = 0.99;

export interface VerdictSignals {
  /** How much of the two texts' words is shared, from 0 to 1. Absent when it could not be measured; never a difference. */
  readonly contentSimilarity?: number | null;
  /** Both are of a kind of which a person has one for each identifier. */
  readonly singleInstance?: boolean;
  readonly fieldEvidence?: FieldEvidences;
}

export interface DuplicateVerdict {
  readonly verdict: Verdict;
  /** A code; one that names a field ends in a colon and the field's key. */
  readonly reason: string;
  /** What joins the two, value and all: see `anchorFor`. */
  readonly anchor: string | null;
  /** Which one names the other's identifier as its predecessor. */
  readonly newer?: Side;
}

interface Evidence {
  readonly left: DocumentFieldMap;
  readonly right: DocumentFieldMap;
  readonly fields: FieldComparison;
  readonly content: number | null;
  readonly hasSameContent: boolean;
  readonly isSingleInstance: boolean;
}

type Rule = (evidence: Evidence) => DuplicateVerdict | null;

/** From the strongest evidence to the weakest: the first that has something to say decides. */
const RULES: readonly Rule[] = [
  differentDocument,
  differentRecord,
  sameDocument,
  renewedOrDifferentPerson,
  differentEpisode,
  sameEpisode,
  nothingShared,
  samePerson,
  sameRecordOtherKind,
  sameRecordChanged,
  sameRecordInDoubt,
  sameRecordSameFields,
];

/** Judges how two documents relate by what was read from them, and by nothing else. The same on every device. */
export function decideDuplicateVerdict(
  left: DocumentFieldMap,
  right: DocumentFieldMap,
  signals: VerdictSignals = {},
): DuplicateVerdict {
  const content = signals.contentSimilarity ?? null;
  const evidence: Evidence = {
    left,
    right,
    fields: compareDocumentFields(left, right, signals.fieldEvidence),
    content,
    hasSameContent: content !== null && content >= CONTENT_SAME_COPY,
    isSingleInstance: signals.singleInstance === true,
  };
  for (const rule of RULES) {
    const decision = rule(evidence);
    if (decision) return decision;
  }
  return sameRecordByContent(evidence);
}

/** The side that names the other's identifier as its predecessor, and so replaced it. */
export function renewalLink(left: DocumentFieldMap, right: DocumentFieldMap): Side | null {
  if (declaresPredecessor(left, right)) return 'left';
  return declaresPredecessor(right, left) ? 'right' : null;
}

function differentDocument({ fields }: Evidence) {
  const [key] = fields.documentConflicts;
  return key ? decide('unrelated', `document_field_conflict:${key}`) : null;
}

/** A name may be written in many ways and waits for later rules; an identifier does not. */
function differentRecord({ fields, left, right }: Evidence) {
  const key = fields.subjectConflicts.find((conflict) => !isNameKey(conflict));
  return key && !renewalLink(left, right) ? decide('unrelated', `subject_field_conflict:${key}`) : null;
}

function sameDocument({ fields, left, right, hasSameContent }: Evidence) {
  const [key] = fields.documentMatches;
  if (!key) return null;
  const anchor = anchorFor(left, right, key);
  if (!issuersConflict(left.get('providerName'), right.get('providerName')))
    return decide('duplicate', `document_field:${key}`, anchor);
  // Two issuers may well have given the same number.
  return hasSameContent
    ? decide('duplicate', 'document_field_other_issuer_same_content', anchor)
    : decide('similar', 'document_field_issuer_mismatch');
}

function renewedOrDifferentPerson({ fields, left, right }: Evidence): DuplicateVerdict | null {
  const [key] = fields.subjectConflicts;
  if (!key) return null;
  const newer = renewalLink(left, right);
  return newer
    ? { ...decide('version', 'superseded_identifier'), newer }
    : decide('unrelated', `subject_field_conflict:${key}`);
}

function differentEpisode({ fields }: Evidence) {
  const [key] = fields.groupConflicts;
  return key ? decide('similar', `group_field_conflict:${key}`) : null;
}

function sameEpisode({ fields, left, right, content }: Evidence) {
  const [key] = fields.groupMatches;
  if (!key) return null;
  return content !== null && content >= GROUP_SAME_COPY
    ? decide('duplicate', `group_field_same_content:${key}`, anchorFor(left, right, key))
    : decide('similar', `group_field:${key}`);
}

function nothingShared({ fields }: Evidence) {
  return fields.subjectMatches.length === 0 ? decide('similar', 'no_identifying_field_matched') : null;
}

/** Every document of a person carries the name: it takes the whole text to make two of them one. */
function samePerson({ fields, hasSameContent }: Evidence) {
  const { subjectMatches, mutableDiffs, unknownDiffs, doubtfulDiffs } = fields;
  if (!subjectMatches.every((key) => isPersonKey(key) || classifyField(key) === 'unknown')) return null;
  const [difference] = [...mutableDiffs, ...unknownDiffs, ...doubtfulDiffs];
  if (difference) return decide('similar', `person_match_field_differs:${difference}`);
  return hasSameContent
    ? decide('duplicate', 'person_match_same_content')
    : decide('similar', 'person_match_only');
}

// From here on an identifier agrees: the two concern one record.

function sameRecordOtherKind({ left, right }: Evidence) {
  const [leftKinds, rightKinds] = [kindsOf(left), kindsOf(right)];
  const isOtherKind =
    leftKinds.size > 0 && rightKinds.size > 0 && ![...leftKinds].some((kind) => rightKinds.has(kind));
  return isOtherKind ? decide('similar', 'same_record_different_document_kind') : null;
}

function sameRecordChanged(evidence: Evidence) {
  const [key] = evidence.fields.mutableDiffs;
  return key ? decide('version', `record_match_changed:${key}`, recordAnchor(evidence)) : null;
}

/** Such a difference proves no replacement, and rules a copy out. */
function sameRecordInDoubt(evidence: Evidence) {
  const { unknownDiffs, doubtfulDiffs } = evidence.fields;
  const misread = doubtfulDiffs.find((key) => classifyField(key) === 'mutable');
  if (misread)
    return decide('similar', `possible_duplicate_uncertain_field:${misread}`, recordAnchor(evidence));
  const [key] = [...unknownDiffs, ...doubtfulDiffs];
  return key ? decide('similar', `record_match_field_differs:${key}`, recordAnchor(evidence)) : null;
}

/**
 * Whatever was read is the same on both. A document that recurs needs a date, a period or an amount among it; a field
 * read on one side only may be the back of a card.
 */
function sameRecordSameFields({ fields, left, right, isSingleInstance }: Evidence) {
  if (!isSingleInstance && fields.instanceMatches.length === 0) return null;
  const key = fields.subjectMatches.find(
    (match) => classifyField(match) === 'subject' && !isPersonKey(match),
  );
  return key && sameExtractedFields(left, right)
    ? decide('duplicate', `record_match_same_metadata:${key}`, anchorFor(left, right, key))
    : null;
}

function sameRecordByContent(evidence: Evidence) {
  const { fields, content, hasSameContent } = evidence;
  const anchor = recordAnchor(evidence);
  if (hasSameContent)
    return decide('duplicate', `record_match:${mostSpecificMatch(fields.subjectMatches)}`, anchor);
  return decide(
    'version',
    content === null ? 'record_match_content_unknown' : 'record_match_content_differs',
    anchor,
  );
}

function decide(verdict: Verdict, reason: string, anchor: string | null = null): DuplicateVerdict {
  return { verdict, reason, anchor };
}

function recordAnchor({ left, right, fields }: Evidence): string | null {
  return anchorFor(left, right, mostSpecificMatch(fields.subjectMatches));
}

/** An identifier before a date of birth, and that before a name. */
function mostSpecificMatch(matches: readonly string[]): string {
  const rankOf = (key: string) => (isNameKey(key) ? 2 : isPersonKey(key) ? 1 : 0);
  const [first = ''] = [...matches].sort((one, other) => rankOf(one) - rankOf(other));
  return first;
}

function declaresPredecessor(one: DocumentFieldMap, other: DocumentFieldMap): boolean {
  return [...one].some(([key, values]) => {
    const base = supersededBaseKey(key);
    return base !== null && valuesAgree(values, other.get(base)) === true;
  });
}

function kindsOf(fields: DocumentFieldMap): ReadonlySet<string> {
  return valueSet(fields.get('documentSubtype') ?? fields.get('docType'));
}

const isNameKey = (key: string): boolean => /name|holder/i.test(key);

/** What every document of one person may carry. */
const isPersonKey = (key: string): boolean =>
  isNameKey(key) || /^(?:dateofbirth|date_of_birth|dob|birth_date|birthdate)$/i.test(key.trim());
