import { isDeclaration, isFragment } from '../../names/captured-name.ts';
import { holdsBodyWord } from '../../names/name-kind.ts';
import { DOCUMENT_TITLE_WORD_PATTERN, isPageWord } from '../../names/paper-words.ts';
import { namesOnlyRoles } from '../../names/role-words.ts';
import { withoutTitle } from '../../names/titles.ts';
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import { wholeText, wholeWords } from '../../text/word-patterns.ts';
import {
  inspectPersonCandidate,
  type PersonRejection,
} from '../entity-extraction/person-candidate-quality.ts';
import type { OwnerCandidate } from '../records/field-candidate.ts';
import type { OwnerDecision } from '../records/field-decision.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { isRelationshipIntroducedName } from '../relationship-markers.ts';
import { type OwnerDocument, ownerRolePriority } from './owner-roles.ts';
import { isPartOfName } from './party-display.ts';
import { isSecondaryPartyRole } from './party-roles.ts';
import { clamp, comparedValue, nothingSelected, rank, screen, selectedValue, uniqueBy } from './ranking.ts';

/** Who wrote the document, and so doesn't own it. */
export interface OwnerWriters {
  readonly providerName?: string | null;
  readonly authorName?: string | null;
}

export interface OwnerContext extends OwnerDocument, OwnerWriters {}

/** Why a value cannot be the document's owner. */
export type OwnerRejection =
  | PersonRejection
  | 'empty_owner_candidate'
  | 'owner_candidate_is_secondary_party_role'
  | 'owner_matches_provider'
  | 'owner_candidate_is_document_boilerplate'
  | 'owner_candidate_is_document_title'
  | 'owner_value_is_label_or_stopword'
  | 'owner_value_is_metadata_label'
  | 'owner_value_is_sentence_fragment'
  | 'owner_value_is_declarative_sentence'
  | 'owner_candidate_contains_multiple_people'
  | 'owner_matches_author'
  | 'owner_is_relationship_named_person'
  | 'owner_label_is_issuer_context'
  | 'owner_looks_like_issuer';

/** What an owner is judged by besides the value. */
export interface OwnerEvidence extends OwnerWriters {
  /** The role that the capturing rule gave. */
  readonly role?: string;
  /** The text around the value. */
  readonly evidence?: string | null;
  readonly crossReaderConfirmed?: boolean;
}

type Refusal = readonly [reason: OwnerRejection, holds: (value: string, read: OwnerEvidence) => boolean];

const OWNER_LABEL = 'Owner / Subject';
/** The same on the scale of the readers' own scores. */
const CLOSE_READER_SCORES = 2;
const CERTAIN_CONFIDENCE = 0.7;
/** Another person who scores no further below makes the owner doubtful. */
const CLOSE_SCORES = 0.08;
const MAX_ALTERNATES = 4;
const DEFAULT_CONFIDENCE = 0.5;

/** What two extractors that read the same name independently are worth, and all further ones together. */
const AGREEMENT_BONUS_PER_FAMILY = 0.1;
const AGREEMENT_BONUS_MAX = 0.15;

/** What registration and application forms say about themselves. */
export const OWNER_BOILERPLATE_PATTERN =
  /\b(?:an application for|registration of|this is to certify|has been presented|has been registered|wherein it has been declared|certificate of registration|under the\b.*(?:rules?|act)\b)/i;
const METADATA_LABEL = wholeWords('number|identifier|amount|date|total|balance');
const STOPWORDS = wholeText(
  'name|relationship|with|the guidelines|policyholder name|insured person|member name',
);
const ISSUER_WORDS = wholeWords(
  'provider|issuer|issued by|issuing authority|prepared by|signed by|author|office|department',
);
/** Whom such a caption names is a person: it opens the name of a company's desk too. */
const ROLES_OF_PEOPLE = wholeText(
  'patient|employee|student|deceased|child|addressee|traveler|generic_name|local_ai',
);
/** Only a bare "Name" caption or a model's answer is taken for an issuer by what stands around it. */
const UNTOLD_ROLES = wholeText('generic_name|local_ai');

/** In the order in which they are tried. */
const REFUSALS: readonly Refusal[] = [
  ['empty_owner_candidate', (value) => comparedValue(value) === ''],
  ['owner_candidate_is_secondary_party_role', (_, { role }) => isSecondaryPartyRole(role)],
  ['owner_matches_provider', (value, { providerName }) => isWithin(value, providerName)],
  ['owner_candidate_is_document_boilerplate', (value) => OWNER_BOILERPLATE_PATTERN.test(value)],
  ['owner_candidate_is_document_title', (value) => DOCUMENT_TITLE_WORD_PATTERN.test(value)],
  ['owner_value_is_metadata_label', (value) => METADATA_LABEL.test(value)],
  [
    'owner_value_is_label_or_stopword',
    (value) => namesOnlyRoles(value) || isPageWord(value) || STOPWORDS.test(value),
  ],
  ['owner_value_is_sentence_fragment', isFragment],
  ['owner_value_is_declarative_sentence', isDeclaration],
  ['owner_candidate_contains_multiple_people', (value) => peopleIn(value).length > 1],
  ['owner_matches_author', (value, { authorName }) => isSameName(value, authorName)],
  [
    'owner_is_relationship_named_person',
    (value, { evidence }) => isRelationshipIntroducedName(value, evidence),
  ],
  [
    'owner_label_is_issuer_context',
    (_, { role, evidence }) => UNTOLD_ROLES.test(role ?? '') && ISSUER_WORDS.test(evidence ?? ''),
  ],
  ['owner_looks_like_issuer', (value, { role }) => ROLES_OF_PEOPLE.test(role ?? '') && holdsBodyWord(value)],
];

/** Why the value cannot be the document's owner, or null when it can. Companies own papers too. */
export function getOwnerCandidateRejection(value: string, read: OwnerEvidence = {}): OwnerRejection | null {
  const refusal = REFUSALS.find(([, holds]) => holds(value, read));
  if (refusal) return refusal[0];
  return holdsBodyWord(value) ? null : inspectPersonCandidate(value, read).reason;
}

/** The people whom the text names; one text where it names a single one, or a company. */
export function peopleIn(value: string): readonly string[] {
  const names = value.split(/\s*[,;/&]\s*|\s+and\s+/i).filter((name) => name.includes(' '));
  const people = names.filter((name) => inspectPersonCandidate(name).valid);
  return people.length > 1 && !holdsBodyWord(value) ? people : [value];
}

/** Whose document it is. */
export function resolveOwner(
  items: readonly OwnerCandidate[],
  context: OwnerContext,
): FieldResolution<OwnerCandidate> {
  const people = uniqueBy(items.map(normalizeOwner), nameKey);
  const { valid, rejected } = screen(people, (candidate) => ownerRejectionReason(candidate, context));
  const ranked = rank(
    valid.map((candidate) => ({ ...candidate, agreementBonus: independentAgreementBonus(candidate) })),
    (candidate) =>
      candidate.confidence +
      clamp((candidate.score ?? 0) / 100, 0, 0.1) +
      ownerRolePriority(candidate, context) +
      candidate.agreementBonus,
  );
  const [selected, ...others] = ranked;
  if (!selected) return nothingSelected('no_valid_owner_candidate', rejected);
  // One of several joint owners is no rival of theirs.
  const rival = others.find((other) => !isPartOfName(nameKey(other), nameKey(selected)));
  const isAmbiguous = rival !== undefined && selected.resolverScore - rival.resolverScore <= CLOSE_SCORES;
  const reviewRequired = isAmbiguous || selected.status === 'needs_review';
  return selectedValue(selected, {
    alternates: others.slice(0, MAX_ALTERNATES),
    rejected,
    reason: isAmbiguous ? 'ambiguous_owner_candidates' : 'schema_owner_selected',
    reviewRequired,
  });
}

/** From how many independent readings the value comes is worth something beyond what each of them says. */
export function independentAgreementBonus({
  derivationFamilies = [],
  source,
  reason,
}: Pick<OwnerCandidate, 'derivationFamilies' | 'source' | 'reason'>): number {
  const isMarked = /consensus/i.test(source) || reason === 'independent_candidate_agreement';
  const families = Math.max(derivationFamilies.length, isMarked ? 2 : 1);
  return Math.min(AGREEMENT_BONUS_MAX, AGREEMENT_BONUS_PER_FAMILY * (families - 1));
}

function normalizeOwner(candidate: OwnerCandidate, index: number): OwnerCandidate {
  return {
    ...candidate,
    id: cleanText(candidate.id) || `owner_${index + 1}`,
    label: cleanText(candidate.label) || 'Owner / Subject',
    value: cleanText(candidate.value),
    role: cleanText(candidate.role) || 'owner',
    confidence: confidenceOf(candidate.confidence, DEFAULT_CONFIDENCE),
    evidence: cleanText(candidate.evidence) || null,
    evidenceRef: candidate.evidenceRef ?? null,
    source: cleanText(candidate.source) || 'owner_candidate',
    status: candidate.status ?? 'accepted',
    reason: cleanText(candidate.reason) || 'candidate',
  };
}

/** A deed or the certificate of a marriage belongs to several people, each of whom is judged. */
function ownerRejectionReason({ value, role, evidence }: OwnerCandidate, context: OwnerWriters): string {
  const reasons = peopleIn(value).map((person) =>
    getOwnerCandidateRejection(person, { ...context, role, evidence }),
  );
  return reasons.find(Boolean) ?? '';
}

/** The form in which two candidates are the same person. */
function nameKey({ value }: OwnerCandidate): string {
  return comparedValue(withoutTitle(value));
}

function isSameName(value: string, name: string | null | undefined): boolean {
  return comparedValue(value) === comparedValue(name);
}

/** Whether one of the names holds the other. */
function isWithin(value: string, name: string | null | undefined): boolean {
  const [one, other] = [` ${comparedValue(value)} `, ` ${comparedValue(name)} `];
  return other.trim() !== '' && (one.includes(other) || other.includes(one));
}

/** The first candidate as the owner. The same person read twice is agreement, and no rival. */
export function createOwnerDecisionFromSignals(
  signals: readonly OwnerCandidate[] | null | undefined,
  { strategy }: { readonly strategy?: string } = {},
): OwnerDecision {
  const items = signals ?? [];
  const [owner, ...others] = items;
  if (!owner) return missingOwner(strategy ?? 'heuristic');
  const name = comparedValue(owner.value);
  const rival = others.find(({ value }) => comparedValue(value) !== name);
  const ambiguous = rival !== undefined && (owner.score ?? 0) - (rival.score ?? 0) <= CLOSE_READER_SCORES;
  const reviewRequired = ambiguous || owner.confidence < CERTAIN_CONFIDENCE;
  return {
    status: reviewRequired ? 'needs_review' : (owner.status ?? 'accepted'),
    value: owner.value,
    label: owner.label ?? OWNER_LABEL,
    confidence: owner.confidence,
    reason: ambiguous ? 'ambiguous_owner_candidates' : (owner.reason ?? 'owner_detected'),
    source: owner.source || strategy || 'owner_signal',
    evidence: owner.evidence ?? null,
    evidenceRef: owner.evidenceRef ?? null,
    candidateCount: items.length,
    ambiguous,
    reviewRequired,
    items,
  };
}

function missingOwner(source: string): OwnerDecision {
  return {
    status: 'missing',
    value: null,
    label: OWNER_LABEL,
    confidence: 0,
    reason: 'owner_not_detected',
    source,
    evidence: null,
    evidenceRef: null,
    candidateCount: 0,
    ambiguous: false,
    reviewRequired: false,
    items: [],
  };
}
