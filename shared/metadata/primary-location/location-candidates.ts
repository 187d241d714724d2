/*
 * Turns the facts of an extraction into candidates for the place that a document is about. Facts
 * that show no sign of a place are skipped; the others get a role from their key or from the words
 * around them, and blank fields are filled with defaults. Repeats of a value in the same role are
 * dropped before the value is tested against the ordered refusals. What fails is returned beside
 * the candidates, with its reason, so that the decision can show it.
 */
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText, comparableAnyScript, comparableText } from '../../text/text-forms.ts';
import { hasStrongLocationSignal } from '../location-patterns.ts';
import type { DocumentFact } from '../records/document-fact.ts';
import type { EntityFact } from '../records/extraction-result.ts';
import type { LocationCandidate, LocationDecision } from '../records/location-decision.ts';
import {
  BOILERPLATE,
  EVENT_PLACE_CONTEXT,
  ISSUING_PLACE_CONTEXT,
  LABEL_ONLY_VALUE,
  NOT_A_PLACE,
  PERSON_OR_DEGREE,
  PROPERTY_CONTEXT,
} from './location-vocabulary.ts';

/** The facts of an extraction. Those about places are told by what they are called. */
export interface LocatedExtraction {
  /**
   * Read before the other list, so an entity fact is kept when both lists name the same place in
   * the same role.
   */
  readonly entityFacts?: readonly EntityFact[] | null;
  readonly facts?: readonly Partial<DocumentFact>[] | null;
}

/**
 * Any field may be missing, which is why toCandidate has a fallback for nearly all of them.
 */
type LocationFact = Partial<EntityFact & Pick<DocumentFact, 'evidenceQuote'>>;

type RejectedLocation = LocationDecision['rejected'][number];

/**
 * Both limits are inclusive: values of 5 and of 260 characters pass.
 */
const SHORTEST_VALUE = 5;
const LONGEST_VALUE = 260;
const DEFAULT_CONFIDENCE = 0.68;
/**
 * Matches inside longer words as well, so keys such as event_place or property_address are found.
 */
const PLACE_WORD = /location|address|place/;
/**
 * A value in one of these roles is refused unless it shows a strong sign of a place; other roles,
 * such as issuing_place, are spared that test.
 */
const ROLES_THAT_NEED_EVIDENCE: ReadonlySet<string> = new Set([
  'address',
  'property_location',
  'subject_location',
]);

/** In the order in which they are tried. */
const REJECTIONS: readonly (readonly [reason: string, holds: (value: string, role: string) => boolean])[] = [
  ['empty_location_value', (value) => value === ''],
  ['location_value_too_short', (value) => value.length < SHORTEST_VALUE],
  ['location_value_too_long', (value) => value.length > LONGEST_VALUE],
  ['location_has_no_words', (value) => !/\p{L}/u.test(value)],
  ['location_is_label_only', (value) => LABEL_ONLY_VALUE.test(value)],
  // "5. USE OF PREMISES"
  [
    'location_is_clause_heading',
    (value) => /^\d{1,2}(?:\.\d{1,2})*[.)]?\s+\P{Ll}+$/u.test(value) && !/\d.*\d/.test(value),
  ],
  ['location_is_boilerplate_text', (value) => BOILERPLATE.test(value)],
  ['location_value_is_not_a_place', (value) => NOT_A_PLACE.test(value)],
  [
    'location_value_looks_like_person_name',
    (value, role) => PERSON_OR_DEGREE.test(value) && !hasStrongLocationSignal(value, role),
  ],
  [
    'location_lacks_place_evidence',
    (value, role) => ROLES_THAT_NEED_EVIDENCE.has(role) && !hasStrongLocationSignal(value, role),
  ],
];

/** The places that the facts name, each once for every role it plays. */
export function collectLocationCandidates(extraction: LocatedExtraction): {
  readonly candidates: readonly LocationCandidate[];
  readonly rejected: readonly RejectedLocation[];
} {
  const facts: readonly LocationFact[] = [...(extraction.entityFacts ?? []), ...(extraction.facts ?? [])];
  const candidates: LocationCandidate[] = [];
  const rejected: RejectedLocation[] = [];
  const seen = new Set<string>();
  // The index runs over both lists together and counts skipped facts too, so it gives the position
  // of a fact in the joined input.
  for (const [index, fact] of facts.entries()) {
    if (!isLocationLikeFact(fact)) continue;
    const candidate = toCandidate(fact, index);
    // The role is part of the key: one address can stand once as address and once as
    // issuing_place.
    const key = `${candidate.role} ${comparableAnyScript(candidate.value)}`;
    if (seen.has(key)) continue;
    // Noted before the value is tested, so a refused value is also listed once. The first fact
    // wins, even if a later one has a higher confidence.
    seen.add(key);
    const rejectionReason = placeRejection(candidate.value, candidate.role);
    if (rejectionReason) rejected.push({ ...candidate, rejectionReason });
    else candidates.push(candidate);
  }
  return { candidates, rejected };
}

function slugOf(value: unknown): string {
  return comparableText(value).replaceAll(' ', '_');
}

function isLocationLikeFact({
  entityType,
  category,
  valueType,
  role,
  factKey,
  label,
}: LocationFact): boolean {
  // One sign is enough, because producers may mark a place by type, category, key or label alone.
  return (
    entityType === 'location' ||
    ['property', 'location', 'address'].includes(slugOf(category)) ||
    ['location', 'address'].includes(slugOf(valueType)) ||
    PLACE_WORD.test(slugOf(role || factKey)) ||
    PLACE_WORD.test(comparableText(label))
  );
}

function toCandidate(fact: LocationFact, originalIndex: number): LocationCandidate {
  // Worked out first, since the role may depend on the evidence, and the fact key and category
  // below may fall back on the role.
  const evidence = evidenceOf(fact);
  const role = inferLocationRole(fact, evidence);
  const value = cleanText(fact.value) || cleanText(fact.normalizedValue);
  // Cleaned texts are joined with ||, so a blank field gets its default just like a missing one.
  // The third fact without an id becomes location_candidate_3.
  return {
    id: cleanText(fact.id) || `location_candidate_${originalIndex + 1}`,
    value,
    normalizedValue: cleanText(fact.normalizedValue) || value,
    label: cleanText(fact.label) || 'Location',
    role,
    factKey: cleanText(fact.factKey) || role,
    category: cleanText(fact.category) || (role === 'property_location' ? 'property' : 'location'),
    valueType: cleanText(fact.valueType) || 'location',
    sourceConfidence: confidenceOf(fact.confidence, DEFAULT_CONFIDENCE),
    evidence,
    evidenceRef: fact.evidenceRef ?? null,
    source: cleanText(fact.source) || 'location_fact',
    status: cleanText(fact.status) || 'extracted',
    reason: cleanText(fact.reason),
    originalIndex,
  };
}

/** What the place has to do with the document: by the fact's role, or by what is printed around it. */
function inferLocationRole(fact: LocationFact, evidence: string): string {
  // A stated role goes before the fact key.
  const slug = slugOf(fact.role || fact.factKey);
  // Underscores become spaces so that the vocabulary patterns can find the words of the key as
  // they would in printed text.
  const context = [slug.replaceAll('_', ' '), cleanText(fact.label), evidence].join(' ');
  const isProperty = slug === 'property_address' || slug === 'property_location';
  // Property is tested first and wins over the rest: even a fact keyed event_place becomes
  // property_location if its label or evidence matches the property pattern.
  if (isProperty || PROPERTY_CONTEXT.test(context)) return 'property_location';
  if (slug === 'issuing_place' || ISSUING_PLACE_CONTEXT.test(context)) return 'issuing_place';
  if (slug === 'event_place' || EVENT_PLACE_CONTEXT.test(context)) return 'event_place';
  // A key that names a place in its own way is kept as the role. Anything else becomes address,
  // which then needs evidence of a place.
  return PLACE_WORD.test(slug) ? slug : 'address';
}

/** Why the text is no place of that role, or the empty text. */
export function placeRejection(value: string, role: string): string {
  // The first refusal that holds gives the reason, so the order of the table decides what is
  // reported when several apply.
  return REJECTIONS.find(([, holds]) => holds(value, role))?.[0] ?? '';
}

function evidenceOf({ evidence, evidenceQuote, evidenceRef }: LocationFact): string {
  // The first of the three that is not blank after cleaning; the empty text if there is none.
  return cleanText(evidence) || cleanText(evidenceQuote) || cleanText(evidenceRef?.quote);
}
