/*
 * Decides whether a candidate can be what its type says and how well the document bears it out.
 * The value must first be found in its evidence, unless the caller waives that; then the check for
 * its type looks at shape and wording and returns the first reason against it. Only a candidate
 * without such a reason gets a grounding level. The checks keep no state, and their order decides
 * which reason is reported when several apply.
 */
import { holdsBodyWord } from '../../names/name-kind.ts';
import { comparableWords, isUnspacedScript } from '../../text/comparable-words.ts';
import { cleanText } from '../../text/text-forms.ts';
import { wholeWords } from '../../text/word-patterns.ts';
import type { EntityCandidate, EntityType } from '../records/entity-enrichment.ts';
import { normalizeDateEntityValue } from './date-entity-metadata.ts';
import { GENERIC_PLACE_WORD } from './location-words.ts';
import { inspectPersonCandidate, type PersonRejection } from './person-candidate-quality.ts';

export type EntityRejection =
  | 'evidence_does_not_contain_value'
  | PersonRejection
  | 'person_value_is_label_or_stopword'
  | 'single_token_person_without_strong_label'
  | 'organization_shape_invalid'
  | 'organization_value_is_identifier_like'
  | 'organization_value_is_product'
  | 'identifier_shape_invalid'
  | 'identifier_value_is_url_or_exclusion_code'
  | 'identifier_is_product_code'
  | 'date_value_is_invalid'
  | 'date_evidence_is_missing'
  | 'location_shape_invalid'
  | 'location_value_is_label'
  | 'location_evidence_is_weak'
  | 'location_value_is_organization_name'
  | 'money_shape_invalid';

/** How strongly a candidate is borne out, the strongest first. */
export type GroundingLevel =
  'cross_reader_confirmed' | 'structurally_validated' | 'label_value_aligned' | 'text_matched';

/**
 * Testing valid narrows the other two fields: a reason exists only for a refused candidate, a
 * grounding level only for an accepted one.
 */
export type EntityValidation =
  | { readonly valid: true; readonly reason: null; readonly level: GroundingLevel }
  | { readonly valid: false; readonly reason: EntityRejection; readonly level: 'rejected' };

export type ValidatedEntity = Pick<EntityCandidate, 'type' | 'value'> &
  Partial<
    Pick<
      EntityCandidate,
      'sourceValue' | 'evidence' | 'evidenceRef' | 'label' | 'crossReaderConfirmed' | 'metadata'
    >
  >;

/** Whether a candidate is well formed for its type and stands in its evidence. */
export function validateEntityCandidate(
  candidate: ValidatedEntity,
  options: { readonly requireEvidenceValue?: boolean } = {},
): EntityValidation {
  // The value as it was read is preferred, because a normalised one such as "1500 INR" need not
  // stand in the document. The quote of the reference likewise goes before the candidate's own
  // evidence.
  const value = cleanText(candidate.sourceValue) || cleanText(candidate.value);
  const evidence = cleanText(candidate.evidenceRef?.quote) || cleanText(candidate.evidence);
  // Only an explicit false waives the evidence; an option left undefined keeps the requirement.
  const isProved = options.requireEvidenceValue === false || evidenceContainsValue(value, evidence);
  const reason = isProved
    ? VALUE_CHECKS[candidate.type](value, evidence, cleanText(candidate.label))
    : 'evidence_does_not_contain_value';
  return reason
    ? { valid: false, reason, level: 'rejected' }
    : { valid: true, reason, level: groundingLevelOf(candidate, value, evidence) };
}

/** Whether the evidence holds the value, in whatever case, punctuation and grouping. */
export function evidenceContainsValue(value: unknown, evidence: unknown): boolean {
  // Spaces are dropped on both sides, so "1234 5678 9012" is found in "No 123456789012". A value
  // with nothing comparable in it is refused first, since every text includes the empty string.
  const [wanted, text] = [comparableWords(value), comparableWords(evidence)];
  return wanted !== '' && text.replaceAll(' ', '').includes(wanted.replaceAll(' ', ''));
}

function groundingLevelOf(candidate: ValidatedEntity, value: string, evidence: string): GroundingLevel {
  const { type, label, metadata, crossReaderConfirmed = false } = candidate;
  // The levels are tried from the strongest down, and the first that holds is returned, so a
  // confirmed candidate is never ranked by its label.
  if (crossReaderConfirmed) return 'cross_reader_confirmed';
  const person = type === 'person' ? inspectPersonCandidate(value, { evidence }) : null;
  if ((person?.valid && person.structurallyValidated) || metadata?.structurallyValidated === true)
    return 'structurally_validated';
  return label ? 'label_value_aligned' : 'text_matched';
}

/** Why a cleaned value cannot be what its type says; null when it can. */
type ValueCheck = (value: string, evidence: string, label: string) => EntityRejection | null;

/**
 * The record is keyed by EntityType, so a new type does not compile until it has a check here.
 */
const VALUE_CHECKS: Readonly<Record<EntityType, ValueCheck>> = {
  person: validatePerson,
  organization: validateOrganization,
  identifier: validateIdentifier,
  date: validateDate,
  location: validateLocation,
  money: validateMoney,
};

/**
 * The value is looked up in the form comparableWords gives it, so entries must be in lower case
 * and without punctuation. That is how "Name:" is caught.
 */
const PERSON_STOPWORDS: ReadonlySet<string> = new Set([
  'name',
  'relationship',
  'with',
  'the guidelines',
  'policyholder name',
  'insured person',
  'member name',
  'not applicable',
  'unknown',
]);
const METADATA_LABEL_PATTERN =
  /^(?:name|relationship|policyholder|insured|owner|applicant|member|number|id|date|address|amount|total|provider|issuer)(?: (?:name|number|id|date|address))?$/i;
/**
 * The word stands alone or with a single word after it: "for treatment" matches, "for the
 * treatment" does not.
 */
const CONNECTIVE_PATTERN = /^(?:an?|and|as|at|by|for|from|in|of|on|or|the|to|with|without)(?: [a-z0-9_]+)?$/i;
/**
 * This is looked for in the evidence, not in the value: "Asha" passes in "Patient Asha" but not in
 * "Asha, residing".
 */
const STRONG_PERSON_LABEL = wholeWords('name|holder|insured|applicant|patient|employee|student');
const SENTENCE_FRAGMENT = wholeWords('for the period|member wise|premium|policy no|issued to|date of birth');
const LONGEST_PERSON = 80;
const MOST_PERSON_WORDS = 6;

function validatePerson(value: string, evidence: string): EntityRejection | null {
  const isLabel = METADATA_LABEL_PATTERN.test(value) || CONNECTIVE_PATTERN.test(value);
  if (!value || isLabel || PERSON_STOPWORDS.has(comparableWords(value)))
    return 'person_value_is_label_or_stopword';
  const words = value.split(' ').length;
  // Digits of any script count here, so a name followed by a number is refused whatever numerals
  // it uses. Six words and 80 characters are still allowed.
  if (/[\p{Nd}@]|https?:/u.test(value) || words > MOST_PERSON_WORDS || value.length > LONGEST_PERSON)
    return 'person_shape_invalid';
  // A full name is one word where a script has no spaces.
  if (words === 1 && !STRONG_PERSON_LABEL.test(evidence) && !isUnspacedScript(value))
    return 'single_token_person_without_strong_label';
  if (SENTENCE_FRAGMENT.test(value)) return 'person_value_is_sentence_fragment';
  // The closer inspection comes last, and its reason is passed on as it is; null means that the
  // person is accepted.
  return inspectPersonCandidate(value, { evidence }).reason;
}

const PRODUCT_PHRASE = wholeWords('add[ -]?on|product uin|wellness corner|unlimited restore|limitless');
/** The rest of a caption or a heading, and what stands beside a signature. */
const NO_ORGANIZATION = /^(?:of|by|from|at|in)(?: |$)|\b(?:signature|signed|seal)\b/i;
const LONGEST_ORGANIZATION = 140;
/**
 * The share of digits among letters, marks and digits. "ABC1234" has 4 of 7, about 0.57, and is
 * over it; "ABC1234 Bank" has 4 of 11, about 0.36, and passes only for its body word.
 */
const MOST_DIGITS_IN_A_NAME = 0.35;

function validateOrganization(value: string): EntityRejection | null {
  if (!value || value.length > LONGEST_ORGANIZATION || NO_ORGANIZATION.test(value))
    return 'organization_shape_invalid';
  // Marks are kept along with letters because scripts such as Devanagari write vowels as marks;
  // leaving them out would raise the share of digits.
  const characters = value.replace(/[^\p{L}\p{M}\p{N}]/gu, '');
  const digits = value.replace(/\P{Nd}/gu, '');
  if (digits.length > MOST_DIGITS_IN_A_NAME * characters.length && !holdsBodyWord(value))
    return 'organization_value_is_identifier_like';
  return PRODUCT_PHRASE.test(value) ? 'organization_value_is_product' : null;
}

/**
 * A bare host needs a slash after its ending to match, as in "care.example/p1". Slashes alone do
 * not count, so "MH/12/2020/345" stays an identifier.
 */
const WEB_ADDRESS = /https?:|www\.[a-z0-9-]|[a-z0-9-]\.[a-z]{2,}\//i;
const EXCLUSION_CODE = wholeWords(String.raw`code-excl|excl\d+`);
const PRODUCT_CODE = wholeWords('product uin|add[ -]?on|uin');
const DOCUMENT_NUMBER = wholeWords('(?:policy|certificate|application|registration) ?(?:no|number|id)');
const LONGEST_IDENTIFIER = 64;

function validateIdentifier(value: string, evidence: string, label: string): EntityRejection | null {
  // A digit of any script is enough, but there must be one: a word like "PENDING" beside a number
  // caption is no identifier.
  if (!/\p{Nd}/u.test(value) || value.length > LONGEST_IDENTIFIER) return 'identifier_shape_invalid';
  if (WEB_ADDRESS.test(value) || EXCLUSION_CODE.test(value))
    return 'identifier_value_is_url_or_exclusion_code';
  // Label and evidence are searched together. A product caption speaks against the value unless a
  // document number is named as well: "Product UIN AB12V01" is refused, "Policy No AB12V01 Product
  // UIN" is not.
  const context = `${label} ${evidence}`;
  return PRODUCT_CODE.test(context) && !DOCUMENT_NUMBER.test(context) ? 'identifier_is_product_code' : null;
}

function validateDate(value: string, evidence: string): EntityRejection | null {
  // The value has to be a day that exists, which 31/02/2020 is not.
  if (!normalizeDateEntityValue(value)) return 'date_value_is_invalid';
  // Matters above all when the evidence was waived, since a date with empty evidence gets this far
  // then.
  return /\d/.test(evidence) ? null : 'date_evidence_is_missing';
}

const SHORTEST_LOCATION = 5;
const LONGEST_LOCATION = 240;

function validateLocation(value: string, evidence: string): EntityRejection | null {
  // Both bounds are inclusive. "City" with its 4 characters fails here, before its wording is
  // looked at.
  if (value.length < SHORTEST_LOCATION || value.length > LONGEST_LOCATION) return 'location_shape_invalid';
  if (GENERIC_PLACE_WORD.test(value)) return 'location_value_is_label';
  // A postal code alone, such as "110 001", has no letter and is too little for a place.
  if (!/\p{L}/u.test(value) || !evidence) return 'location_evidence_is_weak';
  // A number turns a body word into part of an address: "12 Hospital Road" is a place, "City
  // Hospital" an organisation.
  const isOrganization = !/\p{Nd}/u.test(value) && holdsBodyWord(value);
  return isOrganization ? 'location_value_is_organization_name' : null;
}

const LONGEST_AMOUNT = 80;

function validateMoney(value: string): EntityRejection | null {
  // An amount needs a digit in some script, so "Nil" is refused even beside a total.
  return value.length > LONGEST_AMOUNT || !/\p{Nd}/u.test(value) ? 'money_shape_invalid' : null;
}
