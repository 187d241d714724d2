/*
 * Adds weighted terms to the confidence of a candidate's source and turns the sum into a
 * confidence from 0 to 0.99. The candidate is first judged together with the document's profile
 * and type, which gives the plain facts that the terms test. Several terms can hold at once, so
 * bonuses and penalties add up, and the codes of those that hold are returned as reasons in the
 * order of the table. Candidates are scored one at a time, without comparing them.
 */
import { ofEachFamily } from '../../document-schema/kinds/paper-families.ts';
import { cleanText } from '../../text/text-forms.ts';
import { clamp, roundToFour } from '../field-resolution/ranking.ts';
import type { LocationCandidate, ScoredLocationCandidate } from '../records/location-decision.ts';
import {
  EVENT_PLACE_CONTEXT,
  ISSUING_PLACE_CONTEXT,
  OFFICE_ADDRESS_CONTEXT,
  PARTY_ADDRESS_CONTEXT,
  PROPERTY_BOUNDARY_LANGUAGE,
  PROPERTY_COMPONENTS,
  PROPERTY_CONTEXT,
} from './location-vocabulary.ts';

/** The kind of document that the place is chosen for. */
export interface LocationContext {
  readonly profileId: string;
  readonly docType: string;
}

interface JudgedLocation {
  readonly role: string;
  readonly category: string;
  /** Everything that is printed of and around the place. */
  readonly text: string;
  readonly isForProperty: boolean;
  /** On such documents a plain address is the place they are about. */
  readonly isAddressExpected: boolean;
  /**
   * Counts the kinds of address part found in the value alone, not in the evidence. Two parts of
   * the same kind count once.
   */
  readonly components: number;
}

interface ScoreTerm {
  readonly code: string;
  readonly points: number | ((place: JudgedLocation) => number);
  readonly holds: (place: JudgedLocation) => boolean;
}

const IS_ABOUT_ADDRESS: Readonly<Record<string, boolean | undefined>> = ofEachFamily(
  ({ isAboutAddress }) => isAboutAddress,
);

const TERMS: readonly ScoreTerm[] = [
  ofRole('property_location', 0.55, 'explicit_property_location_role'),
  ofRole('subject_location', 0.3, 'explicit_subject_location_role'),
  {
    code: 'generic_address_role_expected_for_profile',
    points: 0.32,
    holds: ({ role, isAddressExpected }) => role === 'address' && isAddressExpected,
  },
  {
    code: 'generic_address_role',
    points: 0.05,
    holds: ({ role, isAddressExpected }) => role === 'address' && !isAddressExpected,
  },
  ofRole('issuing_place', -0.2, 'issuing_place_not_subject_location'),
  ofRole('event_place', -0.16, 'event_place_not_property_location'),
  ofRole('referenced_location', -0.25, 'referenced_location_not_primary_subject'),
  { code: 'property_fact_category', points: 0.14, holds: ({ category }) => category === 'property' },
  says(PROPERTY_CONTEXT, 0.32, 'property_label_or_evidence'),
  says(PROPERTY_BOUNDARY_LANGUAGE, 0.14, 'property_boundary_or_situated_language'),
  {
    code: 'address_components_present',
    // "Flat 12, Tower B, Sector 62, 201301" has four kinds (flat, tower, sector, a run of three or
    // more digits) and gets 0.16. A fifth kind would make 0.2 and is held at 0.18.
    points: ({ components }) => Math.min(0.18, 0.04 * components),
    holds: ({ components }) => components > 0,
  },
  {
    code: 'property_profile_prefers_property_location',
    points: 0.3,
    holds: (place) => place.isForProperty && isProperty(place),
  },
  {
    code: 'property_profile_requires_location_review',
    points: -0.08,
    holds: (place) => place.isForProperty && !isProperty(place),
  },
  {
    code: 'party_address_context',
    // The party and office terms can both hold for one place. Together they take 0.66 off on a
    // property document and 0.4 on others, even if the role is property_location.
    points: ({ isForProperty }) => (isForProperty ? -0.34 : -0.22),
    holds: ({ text }) => PARTY_ADDRESS_CONTEXT.test(text),
  },
  {
    code: 'office_address_context',
    points: ({ isForProperty }) => (isForProperty ? -0.32 : -0.18),
    holds: ({ text }) => OFFICE_ADDRESS_CONTEXT.test(text),
  },
  {
    code: 'registrar_or_issuing_place_context',
    points: -0.28,
    // A place with the property role is spared, because the text includes its evidence, which may
    // well mention a registrar beside the property.
    holds: (place) => !isProperty(place) && ISSUING_PLACE_CONTEXT.test(place.text),
  },
  {
    code: 'event_place_context',
    points: -0.22,
    holds: (place) => !isProperty(place) && EVENT_PLACE_CONTEXT.test(place.text),
  },
];

/** How likely the document is about the place. */
export function scoreLocationCandidate(
  candidate: LocationCandidate,
  context: LocationContext,
): ScoredLocationCandidate {
  const place = judge(candidate, context);
  const terms = TERMS.filter((term) => term.holds(place));
  const score = terms.reduce(
    (sum, { points }) => sum + (typeof points === 'number' ? points : points(place)),
    candidate.sourceConfidence,
  );
  // Only the confidence is clamped. A score of 0 gives 0.45 and one of 0.9 gives 0.69, while
  // scores from 2.025 up share 0.99 and can be told apart by the score alone.
  return {
    ...candidate,
    score: roundToFour(score),
    confidence: roundToFour(clamp(0.45 + (score / 1.8) * 0.48, 0, 0.99)),
    selectionReasons: terms.map(({ code }) => code),
  };
}

function judge(candidate: LocationCandidate, { profileId, docType }: LocationContext): JudgedLocation {
  const { factKey, label, role, evidence, value, category } = candidate;
  return {
    role,
    category,
    text: cleanText([factKey, label, role, evidence, value].join(' ')),
    isForProperty: profileId === 'property_record' || docType.toLowerCase() === 'property',
    isAddressExpected: IS_ABOUT_ADDRESS[profileId] === true,
    components: PROPERTY_COMPONENTS.filter((component) => component.test(value)).length,
  };
}

function isProperty({ role }: JudgedLocation): boolean {
  return role === 'property_location';
}

/**
 * TERMS calls this while the module loads, which works because function declarations are hoisted.
 * A const arrow function in this place would throw there.
 */
function ofRole(role: string, points: number, code: string): ScoreTerm {
  return { code, points, holds: (place) => place.role === role };
}

/**
 * The pattern is shared by all candidates, so it must not have the g flag: test would then
 * remember its position from one text to the next.
 */
function says(words: RegExp, points: number, code: string): ScoreTerm {
  return { code, points, holds: ({ text }) => words.test(text) };
}
