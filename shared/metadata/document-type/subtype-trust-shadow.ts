import { findDocumentsByTerm, getDocument } from '../../document-schema/document-catalogue.ts';
import { cleanText, comparableCaption } from '../../text/text-forms.ts';
import type { SubtypeTrustCandidate, SubtypeTrustShadow } from '../records/classification-records.ts';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import { normalizeDocumentSubtype } from './document-subtype.ts';

type Extraction = Partial<MetadataExtractionResult>;

/** What all candidates are judged by. */
interface SubtypeEvidence {
  readonly docType: string | undefined;
  readonly lines: readonly string[];
  /** What the identifiers found in the document are called. */
  readonly identifierNames: readonly string[];
  readonly schemaKey: string | null | undefined;
}

type EvidenceFamily = SubtypeTrustCandidate['evidenceFamilies'][number];

export const VERSION = 'subtype_trust_shadow_v1';

const FAMILY_WEIGHTS = {
  user_review: 10,
  structured_label: 4,
  machine_readable_zone: 4,
  deterministic_rule: 3,
  local_ai: 2,
  existing_pipeline: 1,
  visible_heading: 4,
  identifier_family: 4,
  jurisdiction_schema: 2,
} as const;

/** Who proposed a subtype, told by a part of the source's name. The first that matches decides. */
const SOURCE_FAMILIES: readonly (readonly [family: keyof typeof FAMILY_WEIGHTS, names: RegExp])[] = [
  ['user_review', /trusted|manual|reviewed/],
  ['structured_label', /label.value|structured/],
  ['local_ai', /llm|local.(?:ai|model)/],
  ['machine_readable_zone', /mrz|barcode|qr/],
  ['deterministic_rule', /deterministic|subtype.signal|profile.signal|canonical/],
];

const LONGEST_HEADING = 80;
/** How much longer than the subtype's name a heading may be. */
const HEADING_TAIL = 16;

const TRUSTED_SCORE = 6;
const TRUSTED_MARGIN = 2;
const MAX_CANDIDATES = 5;

/**
 * Which subtype independent evidence would recommend, beside the one that the extraction chose. It only measures:
 * nothing follows from it.
 */
export function evaluateSubtypeTrustShadow(
  rawText: string,
  extraction: Extraction,
  options: { readonly authorityRequested?: boolean } = {},
): SubtypeTrustShadow {
  const currentSubtype = cleanText(extraction.documentSubtype) || null;
  const candidates = rankSubtypes(rawText, extraction, currentSubtype);
  const [top, second] = candidates;
  const margin = top ? top.score - (second?.score ?? 0) : 0;
  const trusted = top !== undefined && isTrusted(top, margin);
  const recommendedSubtype = trusted ? top.value : null;
  const isAgreed = comparableCaption(recommendedSubtype) === comparableCaption(currentSubtype);
  return {
    version: VERSION,
    mode: 'shadow',
    authorityRequested: options.authorityRequested === true,
    authorityApplied: false,
    authorityReason: 'benchmark_promotion_required',
    currentSubtype,
    recommendedSubtype,
    comparison: recommendedSubtype === null ? 'abstained' : isAgreed ? 'agreed' : 'disagreed',
    trusted,
    margin,
    candidates: candidates.slice(0, MAX_CANDIDATES),
  };
}

function isTrusted({ score, evidenceFamilies }: SubtypeTrustCandidate, margin: number): boolean {
  return (
    evidenceFamilies.some(({ family }) => family === 'user_review') ||
    (score >= TRUSTED_SCORE && evidenceFamilies.length >= 2 && margin >= TRUSTED_MARGIN)
  );
}

/** Every proposed subtype once, with everything that speaks for it, the best first. */
function rankSubtypes(
  rawText: string,
  extraction: Extraction,
  currentSubtype: string | null,
): SubtypeTrustCandidate[] {
  const evidence: SubtypeEvidence = {
    docType: extraction.docType,
    lines: rawText.split(/\r?\n/).map(comparableCaption),
    identifierNames: identifierNamesOf(extraction),
    schemaKey: extraction.schemaCandidateResolution?.selectedKey,
  };
  const current = {
    value: currentSubtype,
    source: extraction.metadataResolution?.subtype.selected?.source || extraction.source,
    reason: undefined,
  };
  const merged = new Map<string, SubtypeTrustCandidate>();
  for (const { value, source, reason } of [...(extraction.documentSubtypeCandidates ?? []), current]) {
    if (!cleanText(value)) continue;
    const candidate = evaluate(cleanText(value), cleanText(source) || cleanText(reason), evidence);
    const key = comparableCaption(candidate.value);
    const known = merged.get(key);
    merged.set(key, known ? merge(known, candidate) : candidate);
  }
  return [...merged.values()].sort(
    (left, right) => right.score - left.score || left.value.localeCompare(right.value),
  );
}

function evaluate(proposed: string, source: string, evidence: SubtypeEvidence): SubtypeTrustCandidate {
  const value = normalizeDocumentSubtype(proposed, { docType: evidence.docType }).value || proposed;
  const name = comparableCaption(value);
  const sourceFamily = SOURCE_FAMILIES.find(([, names]) => names.test(source.toLowerCase()))?.[0];
  const families = [weighed(sourceFamily ?? 'existing_pipeline')];
  if (evidence.lines.some((line) => isHeadedBy(line, name))) families.push(weighed('visible_heading'));
  const identifier = findExpectedIdentifier(value, evidence.identifierNames);
  if (identifier) families.push(weighed('identifier_family', identifier));
  const schema = getDocument(evidence.schemaKey);
  if (schema && comparableCaption(schema.label) === name) {
    families.push(weighed('jurisdiction_schema', schema.key));
  }
  return candidateOf(value, families, source ? [source] : []);
}

/** One subtype from two proposals. Evidence of one family counts once. */
function merge(known: SubtypeTrustCandidate, other: SubtypeTrustCandidate): SubtypeTrustCandidate {
  const families = new Map<string, EvidenceFamily>();
  for (const entry of [...known.evidenceFamilies, ...other.evidenceFamilies]) {
    if (!families.has(entry.family)) families.set(entry.family, entry);
  }
  const sources = new Set([...known.originalSources, ...other.originalSources]);
  return candidateOf(known.value, [...families.values()], [...sources]);
}

function candidateOf(
  value: string,
  evidenceFamilies: readonly EvidenceFamily[],
  originalSources: readonly string[],
): SubtypeTrustCandidate {
  const score = evidenceFamilies.reduce((sum, { weight }) => sum + weight, 0);
  return { value, score, evidenceFamilies, originalSources };
}

function weighed(family: keyof typeof FAMILY_WEIGHTS, value?: string): EvidenceFamily {
  return { family, weight: FAMILY_WEIGHTS[family], ...(value && { value }) };
}

function isHeadedBy(line: string, name: string): boolean {
  if (!name || line === name) return name !== '';
  return line.startsWith(name) && line.length <= Math.min(LONGEST_HEADING, name.length + HEADING_TAIL);
}

/** The first identifier of the subtype's catalogue entries that the document carries. */
function findExpectedIdentifier(subtype: string, identifierNames: readonly string[]): string | undefined {
  const expected = findDocumentsByTerm(subtype).flatMap(({ identifiers }) => [
    ...(identifiers?.primary ?? []),
    ...(identifiers?.secondary ?? []),
  ]);
  return expected.find((key) => identifierNames.includes(identifierName(key)));
}

function identifierNamesOf({ primaryIdentifierLabel, identifierDecision }: Extraction): string[] {
  const items = identifierDecision?.items ?? [];
  return [primaryIdentifierLabel, ...items.flatMap(({ key, label }) => [key, label])]
    .map(identifierName)
    .filter(Boolean);
}

/** "PAN Number" and "pan" are one name. */
function identifierName(label: string | null | undefined): string {
  return comparableCaption(label).replace(/ number$/, '');
}
