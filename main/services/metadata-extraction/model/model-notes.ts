import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { ModelAnswer } from './model-answer.ts';
import { isPrinted } from './proposals.ts';

/** What the model remarked besides the fields. Of facts only those count that the paper prints. */
export function notesOf(text: string, answer: ModelAnswer): Partial<MetadataExtractionResult> {
  const { importantFacts = [], missingFieldAssessments = [], consistencyIssues = [] } = answer;
  return {
    llmProfileHint: answer.documentProfileId ?? null,
    providerSelection: answer.providerSelection ?? null,
    ownerSelection: answer.ownerSelection ?? null,
    llmImportantFacts: importantFacts
      .filter(({ value = '' }) => isPrinted(text, value))
      .map((fact, index) => ({
        ...fact,
        id: `llm_fact_${index + 1}`,
        evidence: fact['value'],
        source: 'local_ai_important_fact',
        confidence: 0.7,
      })),
    llmMissingFieldAssessments: missingFieldAssessments.map((assessment) => ({
      ...assessment,
      source: 'local_ai_missing_assessment',
    })),
    llmConsistencyIssues: consistencyIssues.map((issue) => ({ ...issue, source: 'local_ai_consistency' })),
  };
}
