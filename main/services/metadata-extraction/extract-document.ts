import { recognizedWordsOf } from '@korvano/shared/metadata/character-sureness.ts';
import { createMissingFinancialDecision } from '@korvano/shared/metadata/heuristic-extraction/financial-decision.ts';
import { createMissingIdentifierDecision } from '@korvano/shared/metadata/heuristic-extraction/identifier-decision.ts';
import { createOwnerDecisionFromSignals } from '@korvano/shared/metadata/heuristic-extraction/owner-decision.ts';
import { createPartyDecisionFromSignals } from '@korvano/shared/metadata/heuristic-extraction/party-decision.ts';
import type { EntityEnrichmentResult } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { localDay } from '@korvano/shared/time/calendar-days.ts';
import { applyPlatformCandidateDiscoveryPolicy } from './candidate-discovery.ts';
import { createMissingDateDecision } from './date-decisions.ts';
import type { ExtractOptions } from './extraction-options.ts';
import { type ExtractionPerformance, millisecondsSince } from './extraction-performance.ts';
import type { ExtractionSettings } from './extraction-settings.ts';
import type { UnfinishedExtraction } from './extraction-stages.ts';
import type { FinalizationOptions, FinishedExtraction } from './finalization/finalize-extraction.ts';
import { ModelRequiredError } from './model-required-error.ts';
import { type ExtractionRuntimeConfig, isModelConfigured, withoutModel } from './runtime-config.ts';
import { ALL_UNRESOLVED_KEYS, getProfileAwareUnresolvedSchemaFields } from './unresolved-fields.ts';
import type { ExtractionThreads } from './worker/extraction-threads.ts';

export interface ExtractionContext {
  readonly threads: ExtractionThreads;
  readonly settings: ExtractionSettings;
  readonly runtime: ExtractionRuntimeConfig;
  readonly finalization: Pick<FinalizationOptions, 'region' | 'usesCatalogue' | 'subtypeShadow'>;
  readonly now: Date;
}

/**
 * Takes one document through the stages of an extraction. The rules read every document; what they found is finished in
 * the same way on every road.
 */
export async function extractDocument(
  rawText: string,
  options: ExtractOptions,
  context: ExtractionContext,
  measured: ExtractionPerformance,
): Promise<FinishedExtraction> {
  const start = performance.now();
  const { threads, settings, now } = context;
  const originalName = options.originalName ?? '';
  const finish = (text: string, extraction: UnfinishedExtraction, isGuarded: boolean) =>
    threads.run('finalizeExtraction', text, extraction, {
      ...context.finalization,
      now,
      originalName,
      trustedMetadata: options.trustedMetadata,
      reviewThreshold: settings.threshold,
      isGuarded,
      recognizedWords: recognizedWordsOf(options.readerSources),
    });

  const read = await threads.readByRules({
    rawText,
    readerSources: options.readerSources,
    readerComparisonText: options.readerComparisonText,
    originalName,
    requestedFocus: options.metadataFocus,
    focusLimits: settings.focusLimits,
    today: localDay(now),
  });
  if (!read.isReadable) return finish(read.text, createEmptyExtraction(read.reason), false);
  measured.deterministicMs = read.milliseconds;
  measured.preparationMs = Math.max(0, millisecondsSince(start) - read.milliseconds);

  const runtime = options.forceHeuristic === true ? withoutModel(context.runtime) : context.runtime;
  if (options.requireLlm === true) throw new ModelRequiredError(runtime);
  const reading = applyPlatformCandidateDiscoveryPolicy(read.reading);
  return finish(read.texts.authoritative, rulesOnly(reading, runtime, settings), settings.isGuarded);
}

/** The rules reading as the result, with the reason why no model took part when one was wanted. */
function rulesOnly(
  reading: HeuristicExtraction,
  runtime: ExtractionRuntimeConfig,
  { isGuarded, isEntityEnrichmentEnabled, threshold }: ExtractionSettings,
): UnfinishedExtraction {
  const unresolved = isGuarded
    ? getProfileAwareUnresolvedSchemaFields(reading, reading.documentProfile)
    : ALL_UNRESOLVED_KEYS;
  const isModelMissed = isModelConfigured(runtime) && unresolved.length > 0;
  return {
    ...reading,
    entityEnrichment: skippedEnrichment(
      isEntityEnrichmentEnabled ? 'local_ai_runtime_unavailable' : 'entity_enrichment_disabled',
    ),
    source: isModelMissed ? 'heuristic-fallback' : 'heuristic',
    fallbackReason: isModelMissed ? (runtime.startupIssue ?? 'llm_model_unavailable') : null,
    needsReview: reading.confidence < threshold,
  };
}

function skippedEnrichment(reason: string): EntityEnrichmentResult {
  return {
    version: 'v2',
    entities: [],
    assignments: [],
    candidates: [],
    diagnostics: { status: 'skipped', reason },
  };
}

/** What is known of a document without a text that says anything. */
function createEmptyExtraction(reason: 'empty_text' | 'unreadable_text'): UnfinishedExtraction {
  return {
    docType: 'Other',
    providerName: null,
    issueDate: null,
    expiryDate: null,
    renewalDate: null,
    amount: null,
    currency: null,
    documentTitle: null,
    documentSubtype: null,
    ownerName: null,
    authorName: null,
    primaryIdentifier: null,
    metadataFocus: null,
    facts: [],
    confidence: 0,
    source: reason === 'empty_text' ? 'empty' : 'unreadable',
    needsReview: true,
    fallbackReason: null,
    financialDecision: createMissingFinancialDecision(reason),
    dateDecision: createMissingDateDecision(reason),
    identifierDecision: createMissingIdentifierDecision(reason),
    ownerDecision: createOwnerDecisionFromSignals([], { strategy: reason }),
    partyDecision: createPartyDecisionFromSignals([], { strategy: reason }),
  };
}
