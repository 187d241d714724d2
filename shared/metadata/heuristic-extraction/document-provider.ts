import type { ProviderCandidate } from '../records/field-candidate.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { DocumentTexts } from './document-texts.ts';
import { extractIssuerSignals } from './issuer-signals.ts';
import { findLabelValue } from './label-value-signals.ts';
import { detectProvider } from './letterhead.ts';
import {
  buildProviderCandidateFromValue,
  cleanProviderName,
  isUsableProviderCandidate,
} from './provider-names.ts';
import { extractSovereignIssuerSignals } from './sovereign-issuers.ts';

export interface DocumentProvider {
  readonly name: string | null;
  /** Everybody whom the text names as an issuer. */
  readonly issuers: readonly ProviderCandidate[];
}

const PROVIDER_CAPTIONS = [
  'provider',
  'service provider',
  'supplier',
  'issuer',
  'issued by',
  'organization',
  'organisation',
  'bank',
  'lender',
  'insurer',
  'hospital',
  'institution',
  'employer',
  'authority',
  'issuing authority',
  'department',
  'agency',
];

/** Whose document it is: the letterhead says it first, then a caption, then the issuers that the text names. */
export function readDocumentProvider(
  { metadata, comparison, lines, comparisonLines }: DocumentTexts,
  signals: readonly LabelValueSignal[],
): DocumentProvider {
  const issuers = [
    ...extractSovereignIssuerSignals(metadata),
    ...extractIssuerSignals(metadata, signals),
    ...extractIssuerSignals(comparison),
  ]
    .map(rebuildIssuer)
    .filter((issuer) => issuer !== null);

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
  const chosen = candidates.find((candidate) => isUsableProviderCandidate(candidate?.value));
  return { name: cleanProviderName(chosen?.value), issuers };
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
