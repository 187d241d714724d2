import { canBeName } from '../../names/can-be-name.ts';
import { hasLegalForm, holdsBodyWord, isHeading, LEGAL_FORM } from '../../names/name-kind.ts';
import { isTitleCaseLine } from '../../names/name-shape.ts';
import { OFFICE_FORM_TITLE_PATTERN } from '../../names/paper-words.ts';
import { isAddressed } from '../../names/titles.ts';
import { confidenceOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { ProviderCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { isDocumentHeading } from '../titles/title-vocabulary.ts';
import { normalizeRole } from './party-roles.ts';
import { providerCandidatesRepresentSameEntity } from './provider-sameness.ts';
import { clamp, comparedValue, nothingSelected, rank, screen, selectedValue, uniqueBy } from './ranking.ts';

/** Why a value cannot be the document's issuer. */
export type IssuerRejection =
  | 'reader_diagnostic_provider'
  | 'provider_matches_owner'
  | 'provider_length_invalid'
  | 'provider_is_no_name'
  | 'provider_value_is_metadata_label'
  | 'provider_value_is_product'
  | 'provider_value_is_heading'
  | 'provider_value_is_sentence_fragment'
  | 'provider_is_addressed_person';

type Refusal = readonly [reason: IssuerRejection, holds: (value: string, ownerName: string) => boolean];

/** Another body that scores no further below makes the issuer doubtful. */
const CLOSE_SCORES = 0.08;
const MAX_ALTERNATES = 5;
const DEFAULT_CONFIDENCE = 0.55;
const SHORTEST = 3;
const LONGEST = 140;

/** The office that issued a document comes before the ministry printed above it. */
const PROVIDER_ROLE_PRIORITIES: Readonly<Record<string, number>> = {
  explicit_issuer: 0.28,
  issuing_department: 0.22,
  issuing_office: 0.2,
  registration_office: 0.18,
  service_provider: 0.14,
  facility: 0.08,
  platform: -0.08,
  sovereign_authority: -0.1,
  parent_authority: -0.12,
};
const AUTHORITY_LEVEL_PRIORITIES: Readonly<Record<string, number>> = {
  department: 0.06,
  office: 0.06,
  government: -0.06,
};

const GOVERNMENT_ROLES: ReadonlySet<string> = new Set(['sovereign_authority', 'parent_authority']);

/** In the order in which they are tried. */
const REFUSALS: readonly Refusal[] = [
  [
    'reader_diagnostic_provider',
    (value) => /^(?:pdf text layer|visual ocr|native ocr|ocr text|page \d+)$/i.test(value),
  ],
  ['provider_matches_owner', (value, ownerName) => comparedValue(value) === comparedValue(ownerName)],
  ['provider_length_invalid', ({ length }) => length < SHORTEST || length > LONGEST],
  [
    'provider_value_is_metadata_label',
    (value) => /\b(?:number|identifier|amount|date|total|balance)\b/i.test(value) || isEmptyCaption(value),
  ],
  [
    'provider_value_is_product',
    (value) => /\b(?:add[ -]?on|product uin|wellness corner|unlimited restore|limitless)\b/i.test(value),
  ],
  ['provider_value_is_heading', isTitleOrHeading],
  ['provider_value_is_sentence_fragment', isProse],
  ['provider_is_addressed_person', (value) => isAddressed(value) && !hasLegalForm(value)],
  ['provider_is_no_name', isNoName],
];

/** A caption whose value was empty, as in "Department  .". */
const EMPTY_VALUE = /^(.*\S)\s([.:–—|/-]+)$/;

/** Who sells a policy and sends its papers. */
const AGENT = /\b(?:agency|agcy|agy|brokers?)$/i;
/** Where also a single word can only be a name. */
const SOURCES_OF_WORDS: ReadonlySet<string> = new Set(['name_of_website']);

/** Why the value cannot be the document's issuer, or null when it can. */
export function getIssuerRejection(value: string, ownerName = ''): IssuerRejection | null {
  const name = cleanText(value);
  return REFUSALS.find(([, holds]) => holds(name, ownerName))?.[0] ?? null;
}

/** Who issued the document. */
export function resolveProvider(
  candidates: readonly ProviderCandidate[],
  context: { readonly ownerName?: string | null; readonly documentProfile?: { readonly id: string } | null },
): FieldResolution<ProviderCandidate> {
  const distinct = uniqueBy(candidates.map(normalizeProvider), ({ value }) => comparedValue(value));
  const { valid, rejected } = screen(
    distinct,
    ({ value }) => getIssuerRejection(value, context.ownerName ?? '') ?? '',
  );
  const ranked = rank(
    valid,
    (candidate) =>
      candidate.confidence + clamp(candidate.score ?? 0, 0, 12) / 40 + providerRolePriority(candidate),
  );
  // A government is the issuer of what none of its bodies issued.
  const isGovernment = ({ providerRole }: ProviderCandidate) =>
    GOVERNMENT_ROLES.has(normalizeRole(providerRole));
  const bodies = ranked.filter((one) => !isGovernment(one));
  const governments = ranked.filter(isGovernment);
  // "Authority: HMPO": a passport is its state's, whatever short name the office has in that year.
  const isStatePaper =
    context.documentProfile?.id === 'identity_document' && bodies[0] && isLoneWord(bodies[0]);
  const [top, second] = isStatePaper ? [...governments, ...bodies] : [...bodies, ...governments];
  if (!top) return nothingSelected('no_valid_provider_candidate', rejected);
  const isAlias = second !== undefined && providerCandidatesRepresentSameEntity(top, second);
  const selected = isAlias && second.value.length > top.value.length ? second : top;
  const isRivalled =
    second !== undefined &&
    !isAlias &&
    isGovernment(top) === isGovernment(second) &&
    top.resolverScore - second.resolverScore <= CLOSE_SCORES;
  const isWord = isLoneWord(selected) && !isAlias;
  const isAgent = context.documentProfile?.id === 'insurance_policy' && AGENT.test(selected.value);
  const reviewRequired = isRivalled || isWord || isAgent || selected.status === 'needs_review';
  return selectedValue(selected, {
    alternates: ranked.filter((candidate) => candidate !== selected).slice(0, MAX_ALTERNATES),
    rejected,
    reason:
      (isAlias && 'provider_alias_selected') ||
      (isRivalled ? 'ambiguous_provider_candidates' : 'schema_provider_selected'),
    reviewRequired,
  });
}

function normalizeProvider(candidate: ProviderCandidate): ProviderCandidate {
  return {
    ...candidate,
    value: cleanText(candidate.value),
    confidence: confidenceOf(candidate.confidence, DEFAULT_CONFIDENCE),
    source: cleanText(candidate.source) || 'provider_candidate',
    reason: cleanText(candidate.reason) || 'candidate',
    evidence: cleanText(candidate.evidence) || null,
    evidenceRef: candidate.evidenceRef ?? null,
  };
}

/** A single word may be any heading. */
function isLoneWord({ value, source }: ProviderCandidate): boolean {
  return !value.includes(' ') && !SOURCES_OF_WORDS.has(source ?? '');
}

function providerRolePriority({
  role,
  providerRole,
  authorityLevel,
  documentRole,
}: ProviderCandidate): number {
  return (
    (PROVIDER_ROLE_PRIORITIES[normalizeRole(providerRole || role)] ?? 0) +
    (AUTHORITY_LEVEL_PRIORITIES[normalizeRole(authorityLevel)] ?? 0) +
    (normalizeRole(documentRole) === 'issuer' ? 0.12 : 0)
  );
}

/** What heads a page, or is the name of a paper or a form. */
function isTitleOrHeading(value: string): boolean {
  const isTitle = OFFICE_FORM_TITLE_PATTERN.test(value) || isDocumentHeading(value);
  return (isTitle && !holdsBodyWord(value)) || (value.includes(' ') && isHeading(value));
}

/** "Sdn Bhd" alone, or a heading in pieces. What a single word is, its letters don't say. */
function isNoName(value: string): boolean {
  if (value.replace(LEGAL_FORM, '').trim() === '') return true;
  return value.includes(' ') && !holdsBodyWord(value) && !canBeName(value, 'anybody');
}

/** A piece of a sentence, as "having jurisdiction over" and "courts in New York.", or the rest of a bracket. */
function isProse(value: string): boolean {
  const [first = ''] = value.split(',', 1);
  return !isTitleCaseLine(first) || /^[^(]*\)|@/.test(value);
}

function isEmptyCaption(value: string): boolean {
  const [, caption = '', marks = ''] = EMPTY_VALUE.exec(value) ?? [];
  return marks.includes(':') || (caption !== '' && !caption.includes(' '));
}
