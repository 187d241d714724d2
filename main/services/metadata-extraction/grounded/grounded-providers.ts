import type { ProviderCandidate } from '@korvano/shared/metadata/records/field-candidate.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { comparableText } from '@korvano/shared/text/text-forms.ts';
import type { PartialExtraction } from '../extraction-stages.ts';
import { quoteOf } from '../guardrails/printed-evidence.ts';
import { isPlausibleProviderName } from '../name-grounding.ts';

const LEAST_CONFIDENCE = 0.68;
const DEFAULT_CONFIDENCE = 0.78;

/** The issuers that were read surely enough to stand without the other rules, each once. */
export function preserveGroundedProviderCandidates(reading: PartialExtraction): ProviderCandidate[] {
  const { providerName, providerCandidates = [], source, confidence } = reading;
  const current: Partial<ProviderCandidate> = {
    value: providerName ?? '',
    confidence,
    score: 8,
    source: source || 'current_metadata',
    reason: 'current_metadata',
    evidence: providerName,
  };
  const proposed: readonly Partial<ProviderCandidate>[] = [
    ...providerCandidates,
    ...(providerName?.trim() ? [current] : []),
  ];
  const kept = new Map<string, ProviderCandidate>();
  for (const candidate of proposed) {
    const value = candidate.value?.trim() ?? '';
    const key = comparableText(value);
    const stated = candidate.confidence === undefined ? null : scoreOf(candidate.confidence);
    const isWeak = stated !== null && stated < LEAST_CONFIDENCE;
    if (!isPlausibleProviderName(value) || !(quoteOf(candidate) || value) || isWeak || !key || kept.has(key))
      continue;
    kept.set(key, {
      ...candidate,
      value,
      confidence: stated ?? DEFAULT_CONFIDENCE,
      source: candidate.source || 'deterministic_provider_candidate',
      reason: candidate.reason || 'grounded_deterministic_provider_preserved',
    });
  }
  return [...kept.values()];
}
