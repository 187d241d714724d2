import { recognizedWordsOf } from '@korvano/shared/metadata/character-sureness.ts';
import { localDay } from '@korvano/shared/time/calendar-days.ts';
import type { ExtractOptions } from './extraction-options.ts';
import type { ExtractionPerformance } from './extraction-performance.ts';
import type { ExtractionSettings } from './extraction-settings.ts';
import type { FinalizationOptions, FinishedExtraction } from './finalization/finalize-extraction.ts';
import { ModelRequiredError } from './model-required-error.ts';
import { type ExtractionRuntimeConfig, withoutModel } from './runtime-config.ts';
import type { ExtractionThreads } from './worker/extraction-threads.ts';

export interface ExtractionContext {
  readonly threads: ExtractionThreads;
  readonly settings: ExtractionSettings;
  readonly runtime: ExtractionRuntimeConfig;
  readonly finalization: Pick<FinalizationOptions, 'region' | 'usesCatalogue' | 'subtypeShadow'>;
  readonly now: Date;
}

/** Takes one document through the stages of an extraction. The rules read every document. */
export async function extractDocument(
  rawText: string,
  options: ExtractOptions,
  context: ExtractionContext,
  performance: ExtractionPerformance,
): Promise<FinishedExtraction> {
  const { threads, settings, now } = context;
  const runtime = options.forceHeuristic === true ? withoutModel(context.runtime) : context.runtime;
  const { finished, measured } = await threads.extractByRules({
    rawText,
    readerSources: options.readerSources,
    readerComparisonText: options.readerComparisonText,
    originalName: options.originalName ?? '',
    requestedFocus: options.metadataFocus,
    focusLimits: settings.focusLimits,
    today: localDay(now),
    runtime,
    settings,
    finalization: {
      ...context.finalization,
      now,
      trustedMetadata: options.trustedMetadata,
      recognizedWords: recognizedWordsOf(options.readerSources),
    },
  });
  if (!measured) return finished;
  Object.assign(performance, measured);
  if (options.requireLlm === true) throw new ModelRequiredError(runtime);
  return finished;
}
