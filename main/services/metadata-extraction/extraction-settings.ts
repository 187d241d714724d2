import type { FocusLimits } from './extraction-options.ts';
import { resolveFocusLimits } from './texts/metadata-focus.ts';

/** What can be set when the service is made. */
export interface ExtractionSettingsOptions {
  /** With less confidence a document asks for review. */
  readonly threshold?: number;
  readonly entityEnrichmentEnabled?: boolean;
  readonly maxMetadataPages?: number;
  readonly maxMetadataLines?: number;
  readonly maxMetadataChars?: number;
}

/** The switches and limits of one service, settled when it is made. */
export interface ExtractionSettings {
  readonly threshold: number;
  /** The rules alone read every document. */
  readonly forceHeuristic: boolean;
  /** Whether critical values must be found in the text. */
  readonly isGuarded: boolean;
  readonly isEntityEnrichmentEnabled: boolean;
  readonly focusLimits: FocusLimits;
}

const REVIEW_THRESHOLD = 0.85;

export function resolveExtractionSettings(
  options: ExtractionSettingsOptions,
  env: NodeJS.ProcessEnv,
): ExtractionSettings {
  return {
    threshold: options.threshold || REVIEW_THRESHOLD,
    forceHeuristic: env['KORVANO_FORCE_HEURISTIC'] === '1',
    isGuarded: env['KORVANO_GUARDED_QWEN08'] !== '0',
    isEntityEnrichmentEnabled:
      options.entityEnrichmentEnabled !== false && env['KORVANO_LLM_ENTITY_ENRICHMENT'] !== '0',
    focusLimits: resolveFocusLimits({
      maxPages: options.maxMetadataPages,
      maxLines: options.maxMetadataLines,
      maxChars: options.maxMetadataChars,
    }),
  };
}
