import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { type EntityExtractionFlags, resolveEntityExtractionFlags } from '../../config/entity-sources.ts';
import type { FocusLimits } from './extraction-options.ts';
import type { ModelLimits } from './model/document-questions.ts';
import { resolveFocusLimits } from './texts/metadata-focus.ts';

/** What can be set when the service is made. */
export interface ExtractionSettingsOptions {
  /** With less confidence a document asks for review. */
  readonly threshold?: number;
  readonly entityEnrichmentEnabled?: boolean;
  /** For one question to the model, at least 5 seconds. */
  readonly localAiPromptTimeoutMs?: number;
  /** For all questions about one document, at least 10 seconds. */
  readonly localAiDocumentTimeoutMs?: number;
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
  readonly entitySources: EntityExtractionFlags;
  /** Whether the model is also asked for what no field waits for. */
  readonly asksOptionalGroups: boolean;
  /** Whether the model is asked for one small group of fields after another, or for all at once. */
  readonly asksByGroup: boolean;
  /** Whether fields that an answer left out are asked for once more. */
  readonly asksForLeftOut: boolean;
  /** Whether a question that finds nothing is put again with more of the text. */
  readonly widensText: boolean;
  /** Whether a group is asked only for those of its fields that the rules aren't sure of. */
  readonly skipsSureFields: boolean;
  readonly focusLimits: FocusLimits;
  readonly modelLimits: ModelLimits;
}

const REVIEW_THRESHOLD = 0.85;
const SHORTEST_PROMPT_MS = 5000;
const USUAL_PROMPT_MS = 120_000;
const SHORTEST_DOCUMENT_MS = 10_000;
const USUAL_DOCUMENT_MS = 500_000;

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
    entitySources: resolveEntityExtractionFlags({ env }),
    asksByGroup: env['KORVANO_METADATA_FIELD_GROUPS'] !== '0',
    asksForLeftOut: env['KORVANO_METADATA_SELECTIVE_FIELD_RETRY'] !== '0',
    widensText: env['KORVANO_METADATA_ADAPTIVE_CONTEXT'] !== '0',
    skipsSureFields: env['KORVANO_METADATA_TRUSTED_GROUP_SHORT_CIRCUIT'] === '1',
    asksOptionalGroups: env['KORVANO_METADATA_OPTIONAL_GROUPS'] === '1',
    focusLimits: resolveFocusLimits({
      maxPages: options.maxMetadataPages,
      maxLines: options.maxMetadataLines,
      maxChars: options.maxMetadataChars,
    }),
    modelLimits: {
      hasGrammar: env['KORVANO_DYNAMIC_METADATA_GRAMMAR'] !== '0',
      promptMs: Math.max(
        SHORTEST_PROMPT_MS,
        options.localAiPromptTimeoutMs ??
          millisecondsOf(env['KORVANO_METADATA_PROMPT_TIMEOUT_MS'], USUAL_PROMPT_MS),
      ),
      documentMs: Math.max(
        SHORTEST_DOCUMENT_MS,
        options.localAiDocumentTimeoutMs ??
          millisecondsOf(env['KORVANO_METADATA_DOCUMENT_TIMEOUT_MS'], USUAL_DOCUMENT_MS),
      ),
    },
  };
}

function millisecondsOf(value: string | undefined, otherwise: number): number {
  return numberOf(value) ?? otherwise;
}
