import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { logExtractionDebug } from '../../extraction-debug-log.ts';
import type { ExtractOptions } from '../extraction-options.ts';
import { type ExtractionPerformance, millisecondsSince } from '../extraction-performance.ts';
import type { ModelWriting } from '../runtime-config.ts';
import { type DocumentQuestions, ModelTimeoutError } from './document-questions.ts';
import type { AskedField, FieldGroup } from './field-groups.ts';
import { type FieldQuestion, narrowQuestion, type PlannedQuestions } from './field-questions.ts';
import { type ModelAnswer, readModelAnswer } from './model-answer.ts';
import type { DocumentPart } from './prompt-blocks.ts';

export interface ModelPass {
  readonly answer: ModelAnswer;
  /** What kept the model from answering a question; the first reason. */
  readonly failure: string | null;
}

interface AskOptions extends Pick<ExtractOptions, 'onGroupProgress' | 'onGroupCheckpoint'> {
  readonly writing: ModelWriting;
  /** Whether fields that an answer left out are asked for once more. */
  readonly asksForLeftOut: boolean;
}

interface Look extends DocumentPart {
  readonly temperature?: number;
  readonly seed?: number;
}

/** After so many questions in a row without an answer the model is taken to be gone. */
const MOST_FAILURES = 2;
const OTHER_SEEDS = [43, 44];
/** Colder, another look would only repeat the first. */
const LEAST_TEMPERATURE_OF_OTHERS = 0.4;

/**
 * Puts the questions to the model, one after another. A value counts when the model gives it twice, the second time with
 * more of the text and another seed: one answer alone is a guess. Where two answers differ a third one decides. Fails
 * only when the signal stops the document, or the caller's checkpoint does.
 */
export async function askModel(
  model: DocumentQuestions,
  { questions, otherwise }: PlannedQuestions,
  { onGroupProgress, onGroupCheckpoint, writing, asksForLeftOut }: AskOptions,
  performance: ExtractionPerformance,
): Promise<ModelPass> {
  const total = questions.length;
  const ask = new VotedQuestions(model, { writing, asksForLeftOut }, performance);
  let answer: ModelAnswer = {};
  let failures = 0;
  let failure: string | null = null;
  let isUnderstood = true;
  tell(onGroupProgress, { done: 0, total });
  for (const [index, question] of questions.entries()) {
    try {
      answer = { ...answer, ...(await ask.vote(question)) };
      failures = 0;
    } catch (error) {
      model.throwIfStopped();
      failure ??= error instanceof Error ? error.message : String(error);
      isUnderstood = !(error instanceof InvalidAnswerError);
      failures += 1;
      if (failures === MOST_FAILURES || model.isTimeUp) break;
    }
    const done = index + 1;
    tell(onGroupProgress, { done, total });
    await onGroupCheckpoint?.({ done, total, groupId: question.group.id });
  }
  // A model that loses itself in the small questions may still answer one for everything, and the other way round.
  if (isUnderstood || !isEmpty(answer)) return { answer, failure };
  const others: ModelAnswer[] = [];
  for (const question of otherwise) {
    if (model.isTimeUp) break;
    others.push(...(await ask.vote(question).then(listOf, () => [])));
    model.throwIfStopped();
  }
  return others.length > 0 ? { answer: Object.assign({}, ...others), failure: null } : { answer, failure };
}

const listOf = (answer: ModelAnswer) => [answer];

class InvalidAnswerError extends Error {
  constructor() {
    super('Local AI did not return valid metadata.');
  }
}

class VotedQuestions {
  readonly #model: DocumentQuestions;
  readonly #writing: ModelWriting;
  readonly #asksForLeftOut: boolean;
  readonly #performance: ExtractionPerformance;

  constructor(
    model: DocumentQuestions,
    { writing, asksForLeftOut }: Pick<AskOptions, 'writing' | 'asksForLeftOut'>,
    performance: ExtractionPerformance,
  ) {
    this.#asksForLeftOut = asksForLeftOut;
    this.#model = model;
    this.#writing = writing;
    this.#performance = performance;
  }

  /** What two of at most three answers say. */
  async vote(question: FieldQuestion): Promise<ModelAnswer> {
    const start = performance.now();
    const attemptsBefore = this.#performance.llmAttempts;
    const { short, wide } = question;
    let isResolved = false;
    try {
      let first = await this.#answer(question, short);
      if (isEmpty(first) && wide) {
        this.#countRetry(first ? 'compactEvidenceInsufficient' : 'invalidStructuredOutput');
        first = await this.#answer(question, wide);
      }
      if (!first) throw new InvalidAnswerError();
      isResolved = true;
      if (isEmpty(first)) return {};
      const answers = [first];
      const temperature = Math.max(this.#writing.temperature ?? 0, LEAST_TEMPERATURE_OF_OTHERS);
      for (const seed of OTHER_SEEDS) {
        const look = { ...(wide ?? short), temperature, seed };
        answers.push((await this.#answer(question, look)) ?? {});
        if (isSettled(answers)) break;
      }
      return agreementOf(answers);
    } finally {
      this.#countGroup(question.group.id, start, this.#performance.llmAttempts - attemptsBefore, isResolved);
    }
  }

  /** Fields that an answer left out, because it was cut off, are asked for once more by themselves. */
  async #answer(question: FieldQuestion, look: Look): Promise<ModelAnswer | null> {
    const read = await this.#ask(question, look);
    if (!read || read.leftOut.length === 0 || !this.#asksForLeftOut) return read?.values ?? null;
    this.#countRetry('partialResponse');
    const rest = await this.#ask(narrowQuestion(question, read.leftOut), look);
    return { ...read.values, ...rest?.values };
  }

  async #ask(question: FieldQuestion, look: Look): Promise<ReturnType<typeof readModelAnswer>> {
    const { group, systemPrompt, responseSchema, fields } = question;
    const { tooLong } = this.#model;
    this.#performance.llmAttempts += 1;
    this.#performance.promptChars += systemPrompt.length + 1 + look.prompt.length;
    try {
      const text = await this.#model.ask({ ...this.#writing, ...look, systemPrompt, responseSchema });
      this.#performance.generatedChars += text.length;
      const read = readModelAnswer(text, fields);
      if (!read || !isWorkedExampleEcho(read.values, group)) return read;
      logExtractionDebug('worked-example-echo', { group: group.id, answer: read.values });
      return null;
    } catch (error) {
      if (error instanceof ModelTimeoutError) this.#countRetry('modelTimeout');
      throw error;
    } finally {
      this.#countRetry('contextLength', this.#model.tooLong - tooLong);
    }
  }

  #countRetry(reason: string, times = 1): void {
    const { retryReasons } = this.#performance;
    if (times > 0) retryReasons[reason] = (retryReasons[reason] ?? 0) + times;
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

/** The values that two answers share; of lists the items. */
function agreementOf(answers: readonly ModelAnswer[]): ModelAnswer {
  const said = answers.flatMap((answer) => Object.entries(answer));
  const agreed = said.flatMap(([field, value]): [string, unknown][] => {
    const others = said.filter(([other]) => other === field).map(([, one]) => one as unknown);
    if (!Array.isArray(value))
      return others.filter((one) => isSame(one, value)).length > 1 ? [[field, value]] : [];
    const isShared = (item: unknown) =>
      others.filter((list) => (list as readonly unknown[]).some((one) => isSame(one, item))).length > 1;
    const items = value.filter(isShared);
    return items.length > 0 ? [[field, items]] : [];
  });
  return Object.fromEntries(agreed);
}

/** A model that gives back what it was shown of another document has read nothing of this one. */
function isWorkedExampleEcho(answer: ModelAnswer, { example }: FieldGroup): boolean {
  const said = Object.entries(answer).filter(([field]) => Object.hasOwn(example, field));
  return said.length > 1 && said.every(([field, value]) => isSame(value, example[field as AskedField]));
}

function isSettled(answers: readonly ModelAnswer[]): boolean {
  const agreed = agreementOf(answers);
  return answers.every((answer) => Object.keys(answer).every((field) => Object.hasOwn(agreed, field)));
}

function isSame(one: unknown, other: unknown): boolean {
  const [left, right] = [one, other].map((value) =>
    comparableAnyScript(typeof value === 'object' ? JSON.stringify(value) : value),
  );
  return left === right;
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
