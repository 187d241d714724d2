import { comparableText } from '../../../text/text-forms.ts';
import { findCatalogueHeadingDocument } from '../../document-type/document-subtype.ts';
import type { DocType } from '../../document-type/document-types.ts';
import { getIssuerRejection } from '../../field-resolution/provider-resolution.ts';
import { weighNames } from '../../printed-names/weigh-names.ts';
import type { ProviderCandidate } from '../../records/field-candidate.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { findLabelValue } from '../captions/label-value-signals.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { findEvidenceRef } from '../text/evidence-refs.ts';
import { detectProvider } from './letterhead.ts';
import { readNameOfWebsite } from './name-of-website.ts';
import { buildProviderCandidateFromValue, cleanProviderName } from './provider-names.ts';
import { readPublicLetterhead, readRegistry } from './public-bodies.ts';
import { readSenderLine } from './sender-line.ts';
import { extractSovereignIssuerSignals } from './sovereign-issuers.ts';
import { isFilledInFormOf, readFilerOfForm } from './tax-form-filer.ts';

export interface DocumentProvider {
  readonly name: string | null;
  /** Who else may have issued it. */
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
const LEAST_PROVIDER_CONFIDENCE = 0.75;
const EXPLICIT = { providerRole: 'explicit_issuer', documentRole: 'issuer', score: 9, confidence: 0.86 };
const ENOUGH = 0.7;

/** Whose document it is: the letterhead says it first, then a caption, then the government in its head. */
export function readDocumentProvider(
  { metadata, lines, comparisonLines }: DocumentTexts,
  signals: readonly LabelValueSignal[],
  docType: DocType,
): DocumentProvider {
  const heading = comparableText(findCatalogueHeadingDocument(metadata)?.term ?? '');
  const isIssuer = (name: string) =>
    comparableText(name) !== heading && !getIssuerRejection(name) && !isFilledInFormOf(name, metadata);
  const registry = buildProviderCandidateFromValue(readRegistry(lines), 'registry', 'signed_by_registry', {
    ...EXPLICIT,
    confidence: 0.95,
  });
  const issuers = [...(registry ? [registry] : []), ...extractSovereignIssuerSignals(metadata)].filter(
    ({ value }) => isIssuer(value),
  );
  const proposed = [
    readPublicLetterhead(lines, docType),
    detectProvider(lines),
    detectProvider(comparisonLines),
    findLabelValue(signals, PROVIDER_CAPTIONS),
    docType === 'Identity' ? null : standingOut(metadata, docType),
    ...issuers.map(({ value }) => value),
  ].map(cleanProviderName);
  const isTaxForm = proposed.some((name) => name && isFilledInFormOf(name, metadata));
  const filer = isTaxForm ? readFilerOfForm(lines) : null;
  const named = filer ?? proposed.find((name) => name && isIssuer(name)) ?? readSenderLine(lines);
  // A single word may be any heading, unless the paper's own pages are called so too.
  if (named?.includes(' ')) return { name: cleanProviderName(named), issuers };
  const ofWebsite = buildProviderCandidateFromValue(
    readNameOfWebsite(metadata),
    'name_of_website',
    'name_of_own_website',
    EXPLICIT,
  );
  const isOther = named !== null && comparableText(named) !== comparableText(ofWebsite?.value);
  return ofWebsite && !isOther
    ? { name: ofWebsite.value, issuers: [ofWebsite, ...issuers] }
    : { name: named, issuers };
}

/** The name that most speaks for, whatever its place. */
function standingOut(text: string, docType: DocType): string | null {
  const [best] = weighNames(text, docType).issuers;
  return best &&
    best.share >= ENOUGH &&
    best.signs.has('whole') &&
    best.nature.body > Math.max(best.nature.words, best.nature.person)
    ? best.value
    : null;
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
