/*
 * Turns values that the rules already extracted, together with relatives and places read straight
 * from the text, into entity candidates that the text can back. Each kind of finding is first
 * brought into one common seed shape, then cleaned, anchored to a quote in the text and validated;
 * a seed that fails any of these steps is dropped. The survivors are merged by type and value, and
 * only then receive their ids. The address test for identifiers is also exported for use on its
 * own.
 */
import { comparableWords } from '../../text/comparable-words.ts';
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import { parseAmount, readLineAmounts } from '../financial-metadata/amount-tokens.ts';
import type { EntityCandidate, EntityType } from '../records/entity-enrichment.ts';
import type { EntityEvidenceRef } from '../records/evidence-ref.ts';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type {
  AmountCandidate,
  OwnerCandidate,
  PartyItem,
  ProviderCandidate,
} from '../records/field-candidate.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { cleanOrganizationDisplayValue, cleanPersonDisplayValue } from './display-values.ts';
import { validateEntityCandidate } from './entity-candidate-validator.ts';
import { findEvidenceRef } from './entity-normalizer.ts';
import { extractLocationCandidates, type LocationEntity } from './location-entity-extractor.ts';
import { extractRelationshipPeople, type RelationshipPerson } from './relationship-people.ts';
import { seedRole } from './seed-roles.ts';

/** What is read of the rules' extraction. */
export type SeededExtraction = Partial<
  Pick<
    MetadataExtractionResult,
    'partyDecision' | 'ownerDecision' | 'providerCandidates' | 'identifierDecision' | 'financialDecision'
  >
>;

/** A candidate of the rules on its way to an entity. */
interface SeedSource {
  /**
   * Picks the display cleaning, decides whether evidence alone may anchor the value, and forms the
   * prefix of the final id.
   */
  readonly type: EntityType;
  readonly value: string;
  /** The value as read, where that is another text. */
  readonly rawValue?: string | undefined;
  readonly label: string | null | undefined;
  readonly role: string | null | undefined;
  readonly evidence?: string | null | undefined;
  readonly confidence?: number | undefined;
  /**
   * Ties the entity to the candidate it was made from; an empty one ends up as null on the entity.
   */
  readonly rootCandidateId?: string | null | undefined;
  readonly source: string;
  readonly metadata?: EntityCandidate['metadata'];
}

const DEFAULT_CONFIDENCE = 0.82;
/**
 * The bound is inclusive: an amount at 0.7 is seeded, one at 0.69 is not.
 */
const LEAST_AMOUNT_CONFIDENCE = 0.7;

/**
 * The entities that the rules already found, as far as the text bears them out. Each names the candidate it came
 * from, so that the two never count as two readings.
 */
export function seedGroundedEntities(
  text: string | null | undefined,
  extraction: SeededExtraction = {},
): EntityCandidate[] {
  const searched = text ?? '';
  // The order decides which of several equal seeds stays.
  const sources: readonly SeedSource[] = [
    ...(extraction.partyDecision?.items ?? []).map((item) => personSeed(item, 'deterministic_party_seed')),
    ...(extraction.ownerDecision?.items ?? []).map((item) => personSeed(item, 'deterministic_owner_seed')),
    ...extractRelationshipPeople(searched).map(relativeSeed),
    ...(extraction.providerCandidates ?? []).map(providerSeed),
    ...(extraction.identifierDecision?.items ?? []).filter(isNoAddress).map(identifierSeed),
    ...(extraction.financialDecision?.items ?? []).filter(isReliableAmount).map(amountSeed),
    ...extractLocationCandidates(searched).map(locationSeed),
  ];
  // Rejected seeds vanish here, before numbering, so they leave no gaps in the ids.
  return numberSeeds(sources.flatMap((source) => createSeed(searched, source) ?? []));
}

/**
 * The word must open the value and a digit must follow it: "Plot A-12" matches, "Sector" alone
 * does not.
 */
const ADDRESS_PART =
  /^(?:sector|block|plot|house|flat|floor|road|street|lane|avenue|village|district|pin|pincode|postal|zip)\s*[-:#]?\s*[a-z0-9-]*\d/i;
/**
 * Consulted only for values with six digits, since words this common would otherwise rule out too
 * many identifiers.
 */
const ADDRESS_WORD =
  /\b(?:address|residing|resident|road|street|sector|district|state|pin|postal|property|flat|plot|tower|noida|delhi|pradesh|india|nagar|west|east)\b/i;
const POSTAL_CODE_DIGITS = 6;

/** Whether what was read as an identifier belongs to an address: "Sector 62", or a postal code. */
export function isAddressLikeIdentifier(
  value: unknown,
  evidence: string | null | undefined = '',
  label: string | null | undefined = '',
): boolean {
  const text = cleanText(value);
  // Only digits are counted, so "110 001" qualifies as well as "110001".
  const isPostalCode = text.replace(/\D/g, '').length === POSTAL_CODE_DIGITS;
  // Six digits alone prove nothing, so the label or evidence must also speak of an address. A null
  // label is written into the string as "null", which matches none of the words.
  return ADDRESS_PART.test(text) || (isPostalCode && ADDRESS_WORD.test(`${label} ${evidence}`));
}

function isNoAddress({ rawValue, value, evidence, label }: IdentifierItem): boolean {
  return !isAddressLikeIdentifier(rawValue || value, evidence, label);
}

/**
 * An estimated amount is left out however high its confidence is.
 */
function isReliableAmount({ confidence, status }: AmountCandidate): boolean {
  return confidence >= LEAST_AMOUNT_CONFIDENCE && status !== 'estimated';
}

/**
 * Serves owners and parties alike. An empty value falls back to the item's name where it has one,
 * and a missing root id falls back to the item's own id.
 */
function personSeed(item: OwnerCandidate | PartyItem, source: string): SeedSource {
  const { value, label, role, evidence, confidence, id } = item;
  // Not every item has this field, so its absence counts as false, and only a literal true is
  // accepted.
  const structurallyValidated = 'structurallyValidated' in item && item.structurallyValidated === true;
  return {
    type: 'person',
    value: value || ('name' in item ? item.name : ''),
    label,
    role,
    evidence,
    confidence,
    rootCandidateId: item.rootCandidateId || id,
    source,
    metadata: { structurallyValidated, ...originOf(item) },
  };
}

/**
 * The source is set after the spread, so it replaces any source that the person brings along.
 */
function relativeSeed(person: RelationshipPerson): SeedSource {
  return { type: 'person', ...person, source: 'relationship_label_seed' };
}

/**
 * Without a root id, one is built from the comparable words of the name, so providers whose names
 * compare as equal share a root.
 */
function providerSeed({ value, label, role, evidence, confidence, ...item }: ProviderCandidate): SeedSource {
  return {
    type: 'organization',
    value,
    label: label || role || 'Provider / Issuer',
    role,
    evidence,
    confidence,
    rootCandidateId: item.rootCandidateId || `provider:${comparableWords(value)}`,
    source: 'deterministic_provider_seed',
  };
}

/**
 * The raw reading is preferred over the value because the text is searched for it. The
 * identifier's key serves as its role, and the outcome of its checks travels on in the metadata.
 */
function identifierSeed(item: IdentifierItem): SeedSource {
  const { rawValue, value, label, key, evidence, confidence, id } = item;
  const { isPrimaryDocumentId, shape, checksumValid, crossReaderConfirmed } = item;
  return {
    type: 'identifier',
    value: rawValue || value,
    label,
    role: key,
    evidence,
    confidence,
    rootCandidateId: id,
    source: 'deterministic_identifier_seed',
    metadata: { ...originOf(item), isPrimaryDocumentId, shape, checksumValid, crossReaderConfirmed },
  };
}

function amountSeed(item: AmountCandidate): SeedSource {
  const { amount, currency, label, role, evidence, confidence, id } = item;
  // Looks in the evidence for the amount as printed, since the numeric form may not occur in the
  // text. Signs are ignored: an amount of -1250 looks for a token that parses to 1250. With no
  // match the raw value stays undefined and the composed value is searched for instead.
  const printed = readLineAmounts(evidence ?? '', currency).find(
    ({ rawWhole, rawFraction }) => parseAmount(rawWhole, rawFraction) === Math.abs(amount),
  );
  return {
    type: 'money',
    value: [amount, currency].filter(Boolean).join(' '),
    rawValue: printed?.rawToken,
    label: label || role || 'Amount',
    role: role || 'other',
    evidence,
    confidence,
    rootCandidateId: id,
    source: 'deterministic_financial_seed',
    metadata: originOf(item),
  };
}

/**
 * The root id includes the role, so one place read in two roles has two roots, although seeds of
 * equal value are still merged later. The extractor's own source survives in the metadata.
 */
function locationSeed({ value, label, role, evidence, confidence, source }: LocationEntity): SeedSource {
  return {
    type: 'location',
    value,
    label,
    role,
    evidence,
    confidence,
    rootCandidateId: `location:${comparableWords(role)}:${comparableWords(value)}`,
    source: 'deterministic_location_seed',
    metadata: { candidateSource: source, candidateStatus: 'accepted' },
  };
}

function originOf({ source, status }: Pick<OwnerCandidate, 'source' | 'status'>) {
  return { candidateSource: source || null, candidateStatus: status ?? null };
}

/** How the value of each type is shown; the others stay as they are. */
const DISPLAY_VALUE: Readonly<Partial<Record<EntityType, (value: string) => string>>> = {
  person: cleanPersonDisplayValue,
  organization: cleanOrganizationDisplayValue,
};

/** The entity without its id, or null where the text does not bear it out. */
function createSeed(text: string, seed: SeedSource): EntityCandidate | null {
  const { type, source, metadata = null } = seed;
  // Names get their own display cleaning; the other types only have their text cleaned.
  const value = (DISPLAY_VALUE[type] ?? cleanText)(seed.value);
  // Kept apart from the display value, which may have lost parts that are printed in the document
  // and needed to find it.
  const sourceValue = cleanText(seed.rawValue) || cleanText(seed.value);
  if (!value) return null;
  const label = cleanText(seed.label) || null;
  const evidenceRef = findAnchor(text, {
    type,
    value,
    sourceValue,
    label,
    evidence: cleanText(seed.evidence),
  });
  if (!evidenceRef) return null;
  // The evidence is the quote found in the text, not what the rule supplied. The id stays empty
  // until duplicates are merged.
  const entity = {
    id: '',
    type,
    value,
    sourceValue,
    label,
    suggestedRole: seedRole(type, seed.role),
    evidence: evidenceRef.quote,
    evidenceRef,
    confidence: confidenceOf(seed.confidence, DEFAULT_CONFIDENCE),
    source,
    grounded: true,
    rootCandidateId: seed.rootCandidateId || null,
    derivationFamily: 'deterministic',
    crossReaderConfirmed: false,
    metadata,
  };
  // Validation comes last because it judges the finished entity, including its quote, and also
  // supplies the grounding level.
  const { valid, level } = validateEntityCandidate(entity);
  return valid ? { ...entity, groundingLevel: level } : null;
}

type Anchored = Pick<EntityCandidate, 'type' | 'value' | 'sourceValue' | 'label' | 'evidence'>;

/** Where the value stands in the text, or else the evidence that can stand for it. */
function findAnchor(text: string, candidate: Anchored): EntityEvidenceRef | null {
  const { type, value, sourceValue, evidence } = candidate;
  // The text as read is tried first, with the evidence to help place it, then the display value on
  // its own.
  const found = findEvidenceRef(text, sourceValue, evidence) ?? findEvidenceRef(text, value);
  // A person or organization must itself be found in the text; evidence about it is not enough.
  // Other types may go on to the evidence.
  if (found || !evidence || type === 'person' || type === 'organization') return found;
  // For an identifier the validator is told to require the value within the evidence; amounts,
  // places and other types are spared this.
  const requireEvidenceValue = type === 'identifier';
  return validateEntityCandidate(candidate, { requireEvidenceValue }).valid
    ? findEvidenceRef(text, evidence)
    : null;
}

/** Each value of a type once, numbered in order. What a later seed knows more is added to the first. */
function numberSeeds(seeds: readonly EntityCandidate[]): EntityCandidate[] {
  // A map keeps the position of a key's first insertion, so replacing a joined entry does not
  // change the order of the result.
  const distinct = new Map<string, EntityCandidate>();
  const counts = new Map<EntityType, number>();
  for (const seed of seeds) {
    const key = `${seed.type}:${comparableWords(seed.value)}`;
    const known = distinct.get(key);
    const count = (counts.get(seed.type) ?? 0) + 1;
    // The counter moves only for new values. For persons A, B, A, C the ids are person_1, person_2
    // and person_3: the second A computes 3 but does not store it, so C receives it.
    if (!known) counts.set(seed.type, count);
    distinct.set(key, known ? joinSeeds(known, seed) : { ...seed, id: `${seed.type}_${count}` });
  }
  return [...distinct.values()];
}

/**
 * The first seed keeps its id, value, evidence, root and metadata. The later one can only raise
 * the confidence, as from 0.82 to 0.9, fill a missing label or role, and add its source once.
 */
function joinSeeds(known: EntityCandidate, later: EntityCandidate): EntityCandidate {
  return {
    ...known,
    confidence: Math.max(known.confidence, later.confidence),
    label: known.label ?? later.label,
    suggestedRole: known.suggestedRole ?? later.suggestedRole,
    sources: [...new Set([...(known.sources ?? [known.source]), later.source])],
  };
}
