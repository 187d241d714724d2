/*
 * Writes a finished extraction to the debug log in up to four sections. Three appear only when
 * their step left something to tell, while the resolved values are logged for every extraction.
 */
import { logExtractionDebug } from '../extraction-debug-log.ts';
import type { FinishedExtraction } from './finalization/finalize-extraction.ts';
import { summariseForTrace } from './quality/extraction-trace.ts';

/** What a developer is shown of a finished extraction, section by section. */
export function logFinishedExtraction({ extraction, relationships }: FinishedExtraction): void {
  const { subtypeTrustShadow: shadow, partyRolePromotions, fieldQuality } = extraction;
  if (shadow) {
    // Evidence families are reduced to their names. The log reports authority as not applied even
    // when it was requested, because the shadow is recorded beside the chosen subtype.
    logExtractionDebug('subtype-trust-shadow', () => ({
      version: shadow.version,
      currentSubtype: shadow.currentSubtype,
      recommendedSubtype: shadow.recommendedSubtype,
      comparison: shadow.comparison,
      trusted: shadow.trusted,
      margin: shadow.margin,
      authorityRequested: shadow.authorityRequested,
      authorityApplied: false,
      candidates: shadow.candidates.map(({ value, score, evidenceFamilies }) => ({
        value,
        score,
        evidenceFamilies: evidenceFamilies.map(({ family }) => family),
      })),
    }));
  }
  // Both counts are added so that captions left unresolved are logged even when none was resolved.
  if (Object.keys(relationships.resolved).length + relationships.unresolved.length > 0)
    logExtractionDebug('relationship-ambiguity', relationships);
  if (partyRolePromotions) logExtractionDebug('party-role-promotion', partyRolePromotions);
  // An empty field shows its status alone, such as `missing`; a filled one reads like `accepted =
  // 2026-03-14`.
  logExtractionDebug('resolved-extraction', () => ({
    source: extraction.source,
    fallbackReason: extraction.fallbackReason,
    confidence: extraction.confidence,
    needsReview: extraction.needsReview,
    values: summariseForTrace(extraction),
    fields: Object.fromEntries(
      Object.values(fieldQuality).map(({ key, status, value }) => [
        key,
        value === null ? status : `${status} = ${value}`,
      ]),
    ),
  }));
}
