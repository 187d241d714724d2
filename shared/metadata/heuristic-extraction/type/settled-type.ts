import { type CatalogueHeadingMatch } from '../../document-type/document-subtype.ts';
import { DEFAULT_TYPE, type DocTypeCandidate } from '../../document-type/document-type-decision.ts';
import type { DocType } from '../../document-type/document-types.ts';
import type { DocTypeDecision, DocumentProfile } from '../../records/classification-records.ts';
import { docTypeForSpecificDocumentProfile, docTypeForSpecificDocumentSubtype } from './implied-doc-type.ts';

const MENTIONS: ReadonlySet<string> = new Set([
  'identity_keyword',
  'travel_document',
  'bank_statement',
  'banking_keyword',
  'medical_bill',
  'medical_context',
  'insurance_policy',
  'tax_filing',
]);
/** The paper itself says so. */
const OWN_WORDS: ReadonlySet<string> = new Set(['catalogue_heading', 'course_certificate']);
/** Whoever is paid for something writes these. */
const OF_EVERY_TYPE = /^(?:(?:tax )?invoice|receipt|payment record)$/i;
const MANY_TYPES = 4;
const HEADED = /^(?:headed|metered)_/;

/** Whether the paper has no type of its own, whatever types its words speak of. `isBare`: nothing else was read in it. */
export function isWithoutType(
  decision: DocTypeDecision,
  heading: CatalogueHeadingMatch | null,
  isBare: boolean,
): boolean {
  return (isBare && isNote(decision, heading)) || isOfManyTypes(decision, heading);
}

/** A list of papers to bring speaks of many kinds and is none of them. */
function isNote({ contested, evidence }: DocTypeDecision, heading: CatalogueHeadingMatch | null): boolean {
  return contested && heading === null && !OWN_WORDS.has(evidence?.signals[0] ?? '');
}

/** Whether words of so many types stand together that only the paper's own heading could tell, and it has none. */
function isOfManyTypes(
  { alternatives, evidence }: DocTypeDecision,
  heading: CatalogueHeadingMatch | null,
): boolean {
  return alternatives.length >= MANY_TYPES && !heading && !HEADED.test(evidence?.signals[0] ?? '');
}

/** What a page calls itself also says which of the profiles is its own. */
export function profileOfHeading(
  { evidence, profileId }: DocTypeDecision,
  profile: DocumentProfile,
): DocumentProfile {
  const isHeaded = HEADED.test(evidence?.signals[0] ?? '');
  const own = isHeaded && profile.candidates.find(({ id }) => id === profileId);
  return own
    ? { ...profile, id: own.id, label: own.label, confidence: own.confidence, ambiguous: false }
    : profile;
}

/** The type that the subtype or the profile implies, for a document that nothing typed. */
export function settleDocType(
  decision: DocTypeDecision,
  documentSubtype: string | null,
  profile: DocumentProfile,
  heading: CatalogueHeadingMatch | null,
  headed: readonly DocTypeCandidate[],
): DocType {
  const { type, candidateCount, reason, alternatives } = decision;
  const isOpen = type === 'Other' && candidateCount === 0 && heading?.docType !== 'Other';
  const implied =
    docTypeForSpecificDocumentSubtype(documentSubtype) ?? docTypeForSpecificDocumentProfile(profile);
  // Of several types with evidence, the one whose document heads the page.
  const named = heading && (docTypeForSpecificDocumentSubtype(heading.label) ?? heading.docType);
  const isSettled =
    reason === 'contested_no_adjudicator' && alternatives.some((alternative) => alternative.type === named);
  const settled = (isOpen && implied) || (isSettled && named) || typeBeyondKeywords(decision);
  if (settled) return settled;
  const isTold = documentSubtype !== null && !OF_EVERY_TYPE.test(documentSubtype);
  return isTold || !restsOnMention(decision) ? type : typeByHeadings(decision, headed);
}

/**
 * Whether all that speaks for the type are words that stand on papers of every type, as "passport" and "account", or signs
 * beside which others speak for another type.
 */
function restsOnMention({ evidence, contested }: DocTypeDecision): boolean {
  const signals = evidence?.signals ?? [];
  if (signals.length === 0 || signals.some((signal) => OWN_WORDS.has(signal) || HEADED.test(signal)))
    return false;
  return contested || signals.every((signal) => MENTIONS.has(signal));
}

/** Of the types that the text speaks of, the one that the paper's headings speak of too. */
function typeByHeadings(
  { type, evidence, alternatives }: DocTypeDecision,
  headed: readonly DocTypeCandidate[],
): DocType {
  const named = headed.filter(({ signal }) => !isKeyword(signal));
  const isOwn = (candidate: DocTypeCandidate) => candidate.type === type;
  // A single sign needs headings that speak of nothing else.
  const isHeaded =
    evidence?.signals.length === 1
      ? named.length > 0 && headed.every(isOwn)
      : (named.length > 0 ? named : headed).some(isOwn);
  if (isHeaded) return type;
  const sure = new Set(
    named.filter(({ signal }) => !MENTIONS.has(signal)).map((candidate) => candidate.type),
  );
  return alternatives.find((alternative) => sure.has(alternative.type))?.type ?? DEFAULT_TYPE;
}

/** A type that single words speak for gives way to one that the document's form shows. */
function typeBeyondKeywords({ reason, evidence, alternatives }: DocTypeDecision): DocType | undefined {
  if (reason !== 'contested_no_adjudicator' || !evidence?.signals.every(isKeyword)) return undefined;
  return alternatives.find(({ signals }) => !signals.every(isKeyword))?.type;
}

function isKeyword(signal: string): boolean {
  return signal.endsWith('_keyword');
}
