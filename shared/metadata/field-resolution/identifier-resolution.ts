import { findDocumentsByTerm } from '../../document-schema/document-catalogue.ts';
import { confidenceOf, scoreOf } from '../../text/number-forms.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import { canonicalizeIdentifier } from '../identifier-metadata/identifier-canonicalizer.ts';
import { enrichIdentifierFamily } from '../identifier-metadata/identifier-family-resolver.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import { comparableIdentifier, identifierRejectionReason } from './identifier-refusals.ts';
import { type IdentifierContext, scoreIdentifierCandidate } from './identifier-scores.ts';
import { isExplicitIdentifierSource, isGuessedIdentifier } from './identifier-sources.ts';
import { nothingSelected, rank, type Scored, screen, selectedValue, uniqueBy } from './ranking.ts';

type ScoredIdentifier = Scored<IdentifierItem>;

const MAX_ALTERNATES = 6;
/** Another number that scores no further below makes the choice doubtful. */
const CLOSE_SCORES = 0.08;
/** A number with its caption is preferred to a better one without, unless it scores further below. */
const CAPTION_MARGIN = 0.1;
/** The same for a number that nobody doubts. */
const DOUBT_MARGIN = 0.3;
const DEFAULT_CONFIDENCE = 0.5;
const MACHINE_ZONE = 'mrz_document_structure';
/** What recognisers take for digits, and digits for it. */
const LIKE_DIGITS: Readonly<Record<string, string>> = {
  o: '0',
  q: '0',
  d: '0',
  i: '1',
  l: '1',
  s: '5',
  b: '8',
  z: '2',
};

/** Keys that a document of a particular kind names more precisely. */
const CATALOGUE_SPECIFIC_KEYS: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  account_number: { loan_account_number: 'Loan Account Number', folio_number: 'Folio Number' },
  registration_number: { vehicle_registration_number: 'Vehicle Registration Number' },
};

/** Which of the numbers that were read on a document is its own. */
export function resolvePrimaryIdentifier(
  items: readonly Partial<IdentifierItem>[],
  context: IdentifierContext,
): FieldResolution<IdentifierItem> {
  const distinct = uniqueBy(items.map(normalizeIdentifierCandidate), ({ rawValue, value }) =>
    comparableIdentifier(rawValue || value),
  );
  const { valid, rejected } = screen(distinct, (item) =>
    identifierRejectionReason(item, context.profileId, context.text),
  );
  const ranked = rank(valid, (item) => scoreIdentifierCandidate(item, context));
  const picked = selectPromotableIdentifierCandidate(ranked);
  if (!picked) return nothingSelected('no_identifier_candidates', rejected);

  const selected = withCatalogueSpecificKey(asProvenByZone(picked, ranked), ranked, context.documentSubtype);
  const alternates = ranked.filter((item) => item !== picked);
  const isDoubted = needsReview(selected);
  const isAmbiguous = !isDoubted && isAmbiguousIdentifierTie(selected, alternates.find(isSettled));
  const reviewRequired = isAmbiguous || isDoubted;
  return selectedValue(selected, {
    alternates: alternates.slice(0, MAX_ALTERNATES),
    rejected,
    reason: isAmbiguous ? 'ambiguous_identifier_candidates' : 'schema_priority_selected',
    reviewRequired,
  });
}

function normalizeIdentifierCandidate(item: Partial<IdentifierItem>, index: number): IdentifierItem {
  const canonical = canonicalizeIdentifier(item.canonicalValue || item.rawValue || item.value, item);
  const key = cleanText(item.key) || comparableText(item.label) || 'identifier';
  const label = cleanText(item.label) || 'Identifier';
  const rawValue = cleanText(item.rawValue) || canonical.rawValue || null;
  const rankOfItem = scoreOf(item.rank) ?? 0;
  const value = cleanText(item.value) || canonical.displayValue;
  return {
    ...enrichIdentifierFamily({ ...item, key, label, value }),
    id: cleanText(item.id) || `${key}_${index + 1}`,
    key,
    label,
    value,
    rawValue,
    canonicalValue: canonical.canonicalValue || rawValue,
    confidence: confidenceOf(item.confidence, DEFAULT_CONFIDENCE),
    evidence: cleanText(item.evidence) || null,
    evidenceRef: item.evidenceRef ?? null,
    source: cleanText(item.source) || 'identifier_candidate',
    status: item.status ?? 'accepted',
    reason: cleanText(item.reason) || 'candidate',
    isPrimaryDocumentId: item.isPrimaryDocumentId === true,
    rank: rankOfItem > 0 ? rankOfItem : null,
    score: item.score ?? null,
    shape: cleanText(item.shape) || null,
    checksumValid: item.checksumValid ?? null,
    occurrenceCount: item.occurrenceCount ?? 0,
    crossReaderConfirmed: item.crossReaderConfirmed === true,
  };
}

/** The best number, or one close behind it that was read with its caption, or that nobody doubts. */
function selectPromotableIdentifierCandidate(
  ranked: readonly ScoredIdentifier[],
): ScoredIdentifier | undefined {
  const [top, ...others] = ranked;
  if (!top) return undefined;
  const isTopExplicit = isExplicitIdentifierSource(top.source);
  const settled = others.filter(isSettled);
  const captioned =
    needsReview(top) || !isTopExplicit
      ? settled.find(
          ({ source, key, resolverScore }) =>
            isExplicitIdentifierSource(source) &&
            resolverScore >= top.resolverScore - CAPTION_MARGIN &&
            (!isTopExplicit || key === top.key),
        )
      : undefined;
  if (captioned || !needsReview(top)) return captioned ?? top;
  return settled.find(({ resolverScore }) => resolverScore >= top.resolverScore - DOUBT_MARGIN) ?? top;
}

/** The number as a machine-readable zone has it, whose check digit tells "O" from "0" and "I" from "1". */
function asProvenByZone(picked: ScoredIdentifier, ranked: readonly ScoredIdentifier[]): ScoredIdentifier {
  const zone = ranked.find(
    ({ source, value }) => source === MACHINE_ZONE && asDigits(value) === asDigits(picked.value),
  );
  if (!zone) return picked;
  const { value, rawValue, canonicalValue } = zone;
  return { ...picked, value, rawValue, canonicalValue };
}

const asDigits = (value: string) =>
  comparableIdentifier(value).replace(/[a-z]/g, (letter) => LIKE_DIGITS[letter] ?? letter);

/** The number under the key that every document of the subtype's name lists first, when that says more. */
function withCatalogueSpecificKey(
  picked: ScoredIdentifier,
  ranked: readonly ScoredIdentifier[],
  documentSubtype: string | null | undefined,
): ScoredIdentifier {
  const specificKeys = Object.hasOwn(CATALOGUE_SPECIFIC_KEYS, picked.key)
    ? CATALOGUE_SPECIFIC_KEYS[picked.key]
    : undefined;
  if (!specificKeys) return picked;
  const mainKeys = findDocumentsByTerm(documentSubtype).flatMap(
    (entry) => entry.identifiers?.primary?.[0] ?? [],
  );
  const [key, ...others] = new Set<string>(mainKeys);
  const label = key && specificKeys[key];
  if (!label || others.length > 0 || ranked.some((item) => item.key === key)) return picked;
  const openFamily = { family: null, families: null, familyConfidence: null, familyReason: null };
  return enrichIdentifierFamily({ ...picked, key, label, ...openFamily });
}

function isAmbiguousIdentifierTie(selected: ScoredIdentifier, other: ScoredIdentifier | undefined): boolean {
  if (!other || selected.resolverScore - other.resolverScore > CLOSE_SCORES) return false;
  const isAnyExplicit = [selected, other].some(({ source }) => isExplicitIdentifierSource(source));
  return !(selected.key === other.key && isAnyExplicit);
}

function isSettled(item: IdentifierItem): boolean {
  return !needsReview(item);
}

function needsReview(item: IdentifierItem): boolean {
  return item.status === 'needs_review' || isGuessedIdentifier(item);
}
