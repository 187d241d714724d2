import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { readingStoppedError } from '../../document-parsing/reader-errors.ts';
import type { CompletionProvider } from '../../local-models/completion-types.ts';
import type { ExtractOptions } from '../extraction-options.ts';
import { type ExtractionPerformance, millisecondsSince } from '../extraction-performance.ts';
import type { FieldQuestion } from './field-questions.ts';
import { type ModelAnswer, readModelAnswer } from './model-answer.ts';

export interface ModelLimits {
  /** For one question, in milliseconds. */
  readonly promptMs: number;
  /** For all questions about a document together: its pauses at checkpoints are not the model's. */
  readonly documentMs: number;
}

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

const MAX_TOKENS = 240;
/** After so many questions in a row without an answer the model is taken to be gone. */
const MOST_FAILURES = 2;
const OTHER_SEEDS = [43, 44];

/**
 * Puts the questions to the model, one after another. A value counts when the model gives it twice, the second time with
 * more of the text and another seed: one answer alone is a guess. Where two answers differ a third one decides. Fails
 * only when the signal stops the document, or the caller's checkpoint does.
 */
export async function askModel(
  complete: CompletionProvider,
  questions: readonly FieldQuestion[],
  { signal, onGroupProgress, onGroupCheckpoint }: ExtractOptions,
  limits: ModelLimits,
  performance: ExtractionPerformance,
): Promise<ModelPass> {
  const total = questions.length;
  const ask = new TimedQuestions(complete, limits, signal, performance);
  let answer: ModelAnswer = {};
  let failures = 0;
  let failure: string | null = null;
  tell(onGroupProgress, { done: 0, total });
  for (const [index, question] of questions.entries()) {
    try {
      answer = { ...answer, ...(await ask.vote(question)) };
      failures = 0;
    } catch (error) {
      if (signal?.aborted) throw readingStoppedError();
      failure ??= error instanceof Error ? error.message : String(error);
      failures += 1;
      if (failures === MOST_FAILURES || ask.isTimeUp) break;
    }
    const done = index + 1;
    tell(onGroupProgress, { done, total });
    await onGroupCheckpoint?.({ done, total, groupId: question.groupId });
  }
  return { answer, failure };
}

class TimedQuestions {
  readonly #complete: CompletionProvider;
  readonly #limits: ModelLimits;
  readonly #signal: AbortSignal | undefined;
  readonly #performance: ExtractionPerformance;
  #remainingMs: number;

  constructor(
    complete: CompletionProvider,
    limits: ModelLimits,
    signal: AbortSignal | undefined,
    performance: ExtractionPerformance,
  ) {
    this.#complete = complete;
    this.#limits = limits;
    this.#signal = signal;
    this.#performance = performance;
    this.#remainingMs = limits.documentMs;
  }

  get isTimeUp(): boolean {
    return this.#remainingMs <= 0;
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
    const text = await this.#withinLimits((signal) =>
      this.#complete({ ...look, systemPrompt, responseSchema, maxTokens: MAX_TOKENS, signal }),
    );
    this.#performance.generatedChars += text.length;
    return readModelAnswer(text, fields);
  }

  /** The limit also ends the wait for the model's turn, and for its loading. */
  async #withinLimits(work: (signal: AbortSignal) => Promise<string>): Promise<string> {
    const end = new AbortController();
    const stop = () => end.abort();
    let isLate = false;
    const start = performance.now();
    const timer = setTimeout(
      () => {
        isLate = true;
        end.abort();
      },
      Math.max(0, Math.min(this.#limits.promptMs, this.#remainingMs)),
    );
    this.#signal?.addEventListener('abort', stop, { once: true });
    if (this.#signal?.aborted) stop();
    try {
      return await work(end.signal);
    } catch (error) {
      if (!isLate) throw error;
      this.#countRetry('modelTimeout');
      throw new Error('Local AI took too long.');
    } finally {
      clearTimeout(timer);
      this.#signal?.removeEventListener('abort', stop);
      this.#remainingMs -= performance.now() - start;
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
