import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { shareOf } from './percent.ts';

export interface QuestionChip {
  readonly id: string;
  readonly label: string;
  readonly question: string;
  readonly confidence: number;
  readonly reason: string;
}

/** Below it the answer would be a guess. */
const LEAST_CONFIDENCE = 0.72;

export function normalizeSuggestedQuestions({
  suggestedQuestions,
}: Pick<DocumentDetail, 'suggestedQuestions'>): readonly QuestionChip[] {
  if (!Array.isArray(suggestedQuestions)) return [];
  return suggestedQuestions.flatMap((suggestion, index) => {
    const question = textOf(suggestion.question).trim();
    const confidence = shareOf(suggestion.confidence) ?? 0;
    if (!question || confidence < LEAST_CONFIDENCE) return [];
    return {
      id: textOf(suggestion.id).trim() || `suggestion_${index + 1}`,
      label: textOf(suggestion.label).trim() || question,
      question,
      confidence,
      reason: textOf(suggestion.reason).trim(),
    };
  });
}
