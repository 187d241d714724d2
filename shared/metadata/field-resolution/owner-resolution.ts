import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import {
  inspectPersonCandidate,
  looksLikeOrganizationName,
} from '../entity-extraction/person-candidate-quality.ts';
import type { OwnerCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { isRelationshipIntroducedName } from '../relationship-markers.ts';
import { namesOnlyRoles } from '../role-words.ts';
import { type OwnerDocument, ownerRolePriority } from './owner-roles.ts';
import { isPartOfName } from './party-display.ts';
import { isSecondaryPartyRole } from './party-roles.ts';
import { clamp, comparedValue, nothingSelected, rank, screen, uniqueBy } from './ranking.ts';

export interface OwnerContext extends OwnerDocument {
  readonly providerName?: string | null;
  readonly authorName?: string | null;
}

type Refusal = readonly [
  reason: string,
  holds: (candidate: OwnerCandidate, context: OwnerContext) => boolean,
];

/** Another person who scores no further below makes the owner doubtful. */
const CLOSE_SCORES = 0.08;
const MAX_ALTERNATES = 4;
const DEFAULT_CONFIDENCE = 0.5;

/** What two extractors that read the same name independently are worth, and all further ones together. */
const AGREEMENT_BONUS_PER_FAMILY = 0.1;
const AGREEMENT_BONUS_MAX = 0.15;

const HONORIFIC = /^(?:mr|mrs|ms|miss|mx|dr|prof|shri|sri|smt|kumari) /;

/** In the order in which they are tried. Whether the value is a person's name at all is asked last. */
const REFUSALS: readonly Refusal[] = [
  ['owner_candidate_is_secondary_party_role', ({ role }) => isSecondaryPartyRole(role)],
  ['owner_matches_provider', ({ value }, { providerName }) => isSameName(value, providerName)],
  ['owner_matches_author', ({ value }, { authorName }) => isSameName(value, authorName)],
  [
    'owner_is_relationship_named_person',
    ({ value, evidence }) => isRelationshipIntroducedName(value, evidence),
  ],
  valueMatches(
    'owner_candidate_is_document_boilerplate',
    /\b(?:an application for|registration of|this is to certify|has been (?:presented|registered)|wherein it has been declared|certificate of registration)\b|\bunder the\b.*\b(?:rules?|act)\b/i,
  ),
  // A company that only a role names would pass for an organisation.
  ['owner_value_is_label_or_stopword', ({ value }) => namesOnlyRoles(value)],
  valueMatches('owner_value_is_metadata_label', /\b(?:number|identifier|amount|date|total|balance)\b/i),
  valueMatches(
    'owner_value_is_label_or_stopword',
    /^(?:name|relationship|with|the guidelines|policyholder name|insured person|member name)$/i,
  ),
  valueMatches(
    'owner_value_is_sentence_fragment',
    /\b(?:for the period|member wise|premium break up|issued to)\b/i,
  ),
  valueMatches(
    'owner_value_is_declarative_sentence',
    /^(?:i|we|you|he|she|they|this|that) (?:have|has|am|are|is|confirm|declare|acknowledge|certify|agree)\b/i,
  ),
];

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
  return {
    status: reviewRequired ? 'needs_review' : 'accepted',
    selected,
    alternates: others.slice(0, MAX_ALTERNATES),
    rejected,
    reason: isAmbiguous ? 'ambiguous_owner_candidates' : 'schema_owner_selected',
    reviewRequired,
    confidence: selected.confidence,
  };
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

function ownerRejectionReason(candidate: OwnerCandidate, context: OwnerContext): string {
  const refusal = REFUSALS.find(([, holds]) => holds(candidate, context));
  if (refusal) return refusal[0];
  const { value, evidence } = candidate;
  if (looksLikeOrganizationName(value)) return '';
  const inspections = value.split(/, | and /i).map((name) => inspectPersonCandidate(name, { evidence }));
  return inspections.find(({ valid }) => !valid)?.reason ?? '';
}

/** The form in which two candidates are the same person. */
function nameKey({ value }: OwnerCandidate): string {
  return comparedValue(value).replace(HONORIFIC, '');
}

function isSameName(value: string, name: string | null | undefined): boolean {
  return comparedValue(value) === comparedValue(name);
}

function valueMatches(reason: string, pattern: RegExp): Refusal {
  return [reason, ({ value }) => pattern.test(value)];
}
