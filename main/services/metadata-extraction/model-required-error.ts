/*
 * Turns the state of the extraction runtime into an error whose message tells the person what to
 * do, while its details keep that state for diagnosis. What the model itself failed with goes into
 * the details alone, not into the message.
 */
import { type ExtractionRuntimeConfig, isModelConfigured } from './runtime-config.ts';

const REQUIRED = 'Re-read requires Local AI metadata extraction';

/** A model had to answer, and none did. */
export class ModelRequiredError extends Error {
  readonly code = 'llm_required_unavailable_or_invalid_output';
  readonly details: Readonly<Record<string, unknown>>;

  /** `runtimeError`: what the model that was asked failed with. */
  constructor(runtime: ExtractionRuntimeConfig, runtimeError: string | null = null) {
    super(resolveRequiredLlmFailureReason(runtime));
    this.name = 'ModelRequiredError';
    this.details = {
      startupIssue: runtime.startupIssue,
      runtimeError,
      modelPath: runtime.activeModelPath,
      inProcessRuntimeAvailable: runtime.inProcessRuntimeAvailable,
      mode: runtime.mode,
    };
  }
}

/** What the person can do about it. */
export function resolveRequiredLlmFailureReason(runtime: ExtractionRuntimeConfig): string {
  // The first reason that applies wins, so heuristic-only mode is named even when the runtime is
  // unavailable too. The model path matters only once the three checks before it have passed.
  if (!isModelConfigured(runtime))
    return `${REQUIRED}. Turn off heuristic-only mode in Settings, then retry.`;
  if (!runtime.inProcessRuntimeAvailable)
    return `${REQUIRED}, but the local LLM runtime is unavailable. Repair Local AI setup in Settings, then retry.`;
  if (runtime.startupIssue) return runtime.startupIssue;
  return runtime.activeModelPath
    ? `${REQUIRED}. Repair Local AI setup in Settings, then retry.`
    : 'Re-read requires the smart-details model. Open Settings > Documents to download or import it, then retry.';
}
