import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { ExtractOptions } from '../extraction-options.ts';
import { type ExtractionPerformance, millisecondsSince } from '../extraction-performance.ts';
import { type DocumentQuestions, ModelTimeoutError } from './document-questions.ts';
import type { FieldQuestion } from './field-questions.ts';
import { type ModelAnswer, readModelAnswer } from './model-answer.ts';

export interface ModelPass {
  readonly answer: ModelAnswer;
  /** What kept the model from answering a question; the first reason. */
  readonly failure: string | null;
}

interface Look {
  readonly prompt: string;
  readonly temperature: number;
  readonly seed: number;
}

/** After so many questions in a row without an answer the model is taken to be gone. */
const MOST_FAILURES = 2;
const OTHER_SEEDS = [43, 44];

/**
 * Puts the questions to the model, one after another. A value counts when the model gives it twice, the second time with
 * more of the text and another seed: one answer alone is a guess. Where two answers differ a third one decides. Fails
 * only when the signal stops the document, or the caller's checkpoint does.
 */
export async function askModel(
  model: DocumentQuestions,
  questions: readonly FieldQuestion[],
  { onGroupProgress, onGroupCheckpoint }: ExtractOptions,
  performance: ExtractionPerformance,
): Promise<ModelPass> {
  const total = questions.length;
  const ask = new VotedQuestions(model, performance);
  let answer: ModelAnswer = {};
  let failures = 0;
  let failure: string | null = null;
  tell(onGroupProgress, { done: 0, total });
  for (const [index, question] of questions.entries()) {
    try {
      answer = { ...answer, ...(await ask.vote(question)) };
      failures = 0;
    } catch (error) {
      model.throwIfStopped();
      failure ??= error instanceof Error ? error.message : String(error);
      failures += 1;
      if (failures === MOST_FAILURES || model.isTimeUp) break;
    }
    const done = index + 1;
    tell(onGroupProgress, { done, total });
    await onGroupCheckpoint?.({ done, total, groupId: question.groupId });
  }
  return { answer, failure };
}

class VotedQuestions {
  readonly #model: DocumentQuestions;
  readonly #performance: ExtractionPerformance;

  constructor(model: DocumentQuestions, performance: ExtractionPerformance) {
    this.#model = model;
    this.#performance = performance;
  }

  /** What two of at most three answers say. */
  async vote(question: FieldQuestion): Promise<ModelAnswer> {
    const start = performance.now();
    const attemptsBefore = this.#performance.llmAttempts;
    const { prompt, widePrompt } = question;
    let isResolved = false;
    try {
      let first = await this.#ask(question, { prompt, temperature: 0, seed: 42 });
      if (isEmpty(first) && widePrompt) {
        this.#countRetry(first ? 'compactEvidenceInsufficient' : 'invalidStructuredOutput');
        first = await this.#ask(question, { prompt: widePrompt, temperature: 0, seed: 42 });
      }
      if (!first) throw new Error('Local AI did not return valid metadata.');
      isResolved = true;
      if (isEmpty(first)) return {};
      const answers = [first];
      for (const seed of OTHER_SEEDS) {
        const look = { prompt: widePrompt ?? prompt, temperature: 0.4, seed };
        answers.push((await this.#ask(question, look)) ?? {});
        if (isSettled(answers)) break;
      }
      return agreementOf(answers);
    } finally {
      this.#countGroup(question.groupId, start, this.#performance.llmAttempts - attemptsBefore, isResolved);
    }
  }

  async #ask(
    { systemPrompt, responseSchema, fields }: FieldQuestion,
    look: Look,
  ): Promise<ModelAnswer | null> {
    this.#performance.llmAttempts += 1;
    this.#performance.promptChars += systemPrompt.length + 1 + look.prompt.length;
    try {
      const text = await this.#model.ask({ ...look, systemPrompt, responseSchema });
      this.#performance.generatedChars += text.length;
      return readModelAnswer(text, fields);
    } catch (error) {
      if (error instanceof ModelTimeoutError) this.#countRetry('modelTimeout');
      throw error;
    }
  }

  #countRetry(reason: string): void {
    const { retryReasons } = this.#performance;
    retryReasons[reason] = (retryReasons[reason] ?? 0) + 1;
  }

  #countGroup(groupId: string, start: number, attempts: number, isResolved: boolean): void {
    const retries = Math.max(0, attempts - 1);
    this.#performance.llmRetries += retries;
    this.#performance.llmGroups[groupId] = {
      calls: 1,
      attempts,
      retries,
      resolvedCalls: isResolved ? 1 : 0,
      ms: millisecondsSince(start),
    };
  }
}

/** The values that two answers share. */
function agreementOf(answers: readonly ModelAnswer[]): ModelAnswer {
  const values = answers.flatMap((answer) => Object.entries(answer));
  return Object.fromEntries(
    values.filter(
      ([field, value]) => values.filter(([other, said]) => other === field && isSame(said, value)).length > 1,
    ),
  );
}

function isSettled(answers: readonly ModelAnswer[]): boolean {
  const agreed = agreementOf(answers);
  return answers.every((answer) => Object.keys(answer).every((field) => Object.hasOwn(agreed, field)));
}

function isSame(one: unknown, other: unknown): boolean {
  return comparableAnyScript(one) === comparableAnyScript(other);
}

function isEmpty(answer: ModelAnswer | null): boolean {
  return !answer || Object.keys(answer).length === 0;
}

function tell<Report>(listener: ((report: Report) => void) | undefined, report: Report): void {
  try {
    listener?.(report);
  } catch {
    // Whoever listens cannot spoil the extraction.
  }
}
