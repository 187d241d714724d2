import { holdsBodyWord, holdsTradeWord } from '../../../names/name-kind.ts';
import { comparableText } from '../../../text/text-forms.ts';
import { findCatalogueHeadingDocument } from '../../document-type/document-subtype.ts';
import { getIssuerRejection } from '../../field-resolution/provider-resolution.ts';
import type { ProviderCandidate } from '../../records/field-candidate.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { findLabelValue } from '../captions/label-value-signals.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { findEvidenceRef } from '../text/evidence-refs.ts';
import { extractIssuerSignals, isFilledInFormOf, readFilerOfForm } from './issuer-signals.ts';
import { detectProvider } from './letterhead.ts';
import { readNameOfWebsite } from './name-of-website.ts';
import { buildProviderCandidateFromValue, cleanProviderName } from './provider-names.ts';
import { type PublicLetterhead, readPublicLetterhead } from './public-bodies.ts';
import { readSenderLine } from './sender-line.ts';
import { extractSovereignIssuerSignals } from './sovereign-issuers.ts';

export interface DocumentProvider {
  readonly name: string | null;
  /** Everybody whom the text names as an issuer. */
  readonly issuers: readonly ProviderCandidate[];
}

const PROVIDER_CAPTIONS = [
  'service provider',
  'issuer',
  'issued by',
  'organization',
  'organisation',
  'insurer',
  'authority',
  'issuing authority',
  'department',
  'agency',
];

/** On a permit or a card these name where its holder studies or works. */
const HOLDERS_OWN_CAPTION = /\b(?:institution|university|college|school|employer)\b/i;

const CREDENTIAL = /\b(?:permit|visa|passport|licen[cs]e)\b/i;
const LEAST_PROVIDER_CONFIDENCE = 0.75;
const HEAD_LINES = 4;

/** "Office of Admission" below the name of a university is a part of it. */
const OWN_OFFICE = /^(?:office|department) of\b|^registrar\b/i;

/** Whose document it is: the letterhead says it first, then a caption, then the issuers that the text names. */
export function readDocumentProvider(
  { metadata, comparison, lines, comparisonLines }: DocumentTexts,
  signals: readonly LabelValueSignal[],
): DocumentProvider {
  const letterhead = readPublicLetterhead(lines);
  const organisation = detectProvider(lines.slice(0, 1));
  // The letterhead says whose paper it is; a caption further down may name another party.
  const isOther = (source: string, value: string) =>
    source === 'issuer_label_value' && !comparableText(organisation).includes(comparableText(value));
  const heading = findCatalogueHeadingDocument(metadata);
  const isHeading = (value: string) => comparableText(value) === comparableText(heading?.term ?? '');
  const isCredential =
    heading?.docType === 'Identity' || CREDENTIAL.test(lines.slice(0, HEAD_LINES).join(' '));
  const issuers = [
    ...(letterhead ? [toIssuer(letterhead)] : []),
    ...extractSovereignIssuerSignals(metadata),
    ...extractIssuerSignals(metadata, signals),
    ...extractIssuerSignals(comparison),
  ]
    .map(rebuildIssuer)
    .filter((issuer) => issuer !== null)
    .filter(({ value }) => !getIssuerRejection(value) && !isFilledInFormOf(value, metadata))
    .filter(
      (issuer) =>
        !isPlaceOfAuthority(issuer) && !(isCredential && HOLDERS_OWN_CAPTION.test(issuer.label ?? '')),
    )
    .filter(({ value, source }) => !(organisation && (OWN_OFFICE.test(value) || isOther(source, value))))
    .map((issuer) => (letterhead ? demoteParent(issuer, letterhead) : issuer));

  const source = 'deterministic_provider';
  const captioned = {
    providerRole: 'explicit_issuer',
    documentRole: 'issuer',
    score: 9,
    confidence: 0.86,
  };
  const candidates = [
    buildProviderCandidateFromValue(detectProvider(lines), source, 'heuristic_provider'),
    buildProviderCandidateFromValue(detectProvider(comparisonLines), source, 'comparison_heuristic_provider'),
    buildProviderCandidateFromValue(
      findLabelValue(signals, PROVIDER_CAPTIONS),
      'label_value_provider',
      'explicit_label_value_provider',
      captioned,
    ),
    ...issuers,
  ];
  const isTaxForm = candidates.some((candidate) => candidate && isFilledInFormOf(candidate.value, metadata));
  const filer = isTaxForm ? readFilerOfForm(lines) : null;
  const chosen = candidates.find(
    (candidate) =>
      candidate &&
      !isHeading(candidate.value) &&
      !getIssuerRejection(candidate.value) &&
      !isFilledInFormOf(candidate.value, metadata),
  );
  const named = filer ?? chosen?.value ?? readSenderLine(lines) ?? undefined;
  // A single word may be any heading, unless the paper's own pages are called so too.
  if (named?.includes(' ')) return { name: cleanProviderName(named), issuers };
  const ofWebsite = buildProviderCandidateFromValue(
    readNameOfWebsite(metadata),
    'name_of_website',
    'name_of_own_website',
    captioned,
  );
  if (!ofWebsite || (named !== undefined && comparableText(named) !== comparableText(ofWebsite.value)))
    return { name: named === undefined ? null : cleanProviderName(named), issuers };
  return { name: ofWebsite.value, issuers: [ofWebsite, ...issuers] };
}

/** "Licensing Authority: Bengaluru East" tells where the authority sits, and not which it is. */
function isPlaceOfAuthority({ value, evidence }: ProviderCandidate): boolean {
  return (
    /^[a-z ]*authority\b(?! of\b| for\b)/i.test(evidence ?? '') &&
    !holdsBodyWord(value) &&
    !holdsTradeWord(value)
  );
}

function toIssuer({ issuer, above }: PublicLetterhead): ProviderCandidate {
  return {
    value: issuer,
    source: 'public_letterhead',
    reason: 'lowest_public_body_of_letterhead',
    confidence: 0.95,
    score: 12,
    providerRole: 'explicit_issuer',
    documentRole: 'issuer',
    evidence: [...above, issuer].join(' / '),
    status: 'accepted',
  };
}

/** The bodies above the issuer are no rivals of it. */
function demoteParent(issuer: ProviderCandidate, { above }: PublicLetterhead): ProviderCandidate {
  const name = comparableText(issuer.value);
  if (!above.some((parent) => comparableText(parent).includes(name))) return issuer;
  const parent = 'parent_authority';
  return { ...issuer, providerRole: parent, documentRole: parent, authorityLevel: 'government' };
}

/** The signal as a candidate with its name cleaned, or null when nothing of the name is left. */
function rebuildIssuer({ value, ...known }: ProviderCandidate): ProviderCandidate | null {
  return buildProviderCandidateFromValue(
    value,
    known.source || 'issuer_signal',
    known.reason ?? 'issuer_signal',
    known,
  );
}

/** Every issuer, and behind them the chosen provider under one name, whoever supplied it. */
export function providerCandidates({ name, issuers }: DocumentProvider, text: string, confidence: number) {
  if (!name) return issuers;
  const chosen = {
    value: name,
    source: 'deterministic_provider',
    // How much else was found says nothing against a name in the letterhead.
    confidence: Math.max(confidence, LEAST_PROVIDER_CONFIDENCE),
    score: 8,
    reason: 'heuristic_provider',
    evidence: name,
    evidenceRef: findEvidenceRef(text, name),
  };
  return [...issuers, chosen];
}
