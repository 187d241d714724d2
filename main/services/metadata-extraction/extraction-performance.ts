/**
 * How long the stages of one extraction took, in milliseconds with two decimals; a stage that did not run took 0. The
 * record is written into the audit log, so its names stay as they are.
 */
export interface ExtractionPerformance {
  readonly version: 'v1';
  totalMs: number;
  preparationMs: number;
  deterministicMs: number;
  documentTypeAdjudicationMs: number;
  semanticLabelMs: number;
  entityEnrichmentMs: number;
  localAiMs: number;
  llmGroups: Record<string, FieldGroupPerformance>;
  llmAttempts: number;
  llmRetries: number;
  promptChars: number;
  generatedChars: number;
  modelColdStartMs: number;
  retryReasons: Record<string, number>;
  trustedFieldsSkipped: number;
  trustedGroupsSkipped: number;
  trustedShortCircuitCandidates: number;
  reconciliationMs: number;
  guardrailMs: number;
  finalizationMs: number;
}

export interface FieldGroupPerformance {
  calls: number;
  attempts: number;
  retries: number;
  resolvedCalls: number;
  ms: number;
}

export function createPerformanceRecord(): ExtractionPerformance {
  return {
    version: 'v1',
    totalMs: 0,
    preparationMs: 0,
    deterministicMs: 0,
    documentTypeAdjudicationMs: 0,
    semanticLabelMs: 0,
    entityEnrichmentMs: 0,
    localAiMs: 0,
    llmGroups: {},
    llmAttempts: 0,
    llmRetries: 0,
    promptChars: 0,
    generatedChars: 0,
    modelColdStartMs: 0,
    retryReasons: {},
    trustedFieldsSkipped: 0,
    trustedGroupsSkipped: 0,
    trustedShortCircuitCandidates: 0,
    reconciliationMs: 0,
    guardrailMs: 0,
    finalizationMs: 0,
  };
}

/** The time since then, as the record keeps it. */
export function millisecondsSince(start: number): number {
  return Math.round((performance.now() - start) * 100) / 100;
}
