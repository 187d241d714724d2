import type { Llama, LlamaChatSession, LlamaContextSequence, LlamaGrammar, LlamaModel } from 'node-llama-cpp';
import { createLlama } from '../llama-library.ts';

export interface LibraryQuestion {
  readonly prompt: string;
  readonly systemPrompt?: string | undefined;
  readonly maxTokens: number;
  readonly temperature: number;
  readonly seed?: number | undefined;
  readonly responseSchema?: object | undefined;
}

export interface CompletionModelOptions {
  readonly modelPath: string;
  readonly contextSize: number;
  readonly batchSize?: number | undefined;
  /** The library's own choice when left out. */
  readonly threads?: number | undefined;
}

/** What the chat's marks around the messages take, and a few tokens to spare. */
const TOKENS_OF_MARKS = 64;
/** Whoever allows longer answers than this gets what room the question leaves. */
const ROOM_FOR_ANSWER = 260;

/** In the library's grammars: a new line with its indentation, where a blank would do. */
const INDENTATION = /\[\\n\](?: \([^)]*\))? \| (?=\[ \]\?)/g;

/** One language model in this thread, with all that it needs to answer one question after another. */
export class CompletionModel {
  readonly #llama: Llama;
  readonly #model: LlamaModel;
  readonly #sequence: LlamaContextSequence;
  readonly #createSession: (sequence: LlamaContextSequence, systemPrompt: string) => LlamaChatSession;
  readonly #contextSize: number;
  /** By their schemas: the same questions come for every document. */
  readonly #grammars = new Map<string, Promise<LlamaGrammar | undefined>>();

  private constructor(
    llama: Llama,
    model: LlamaModel,
    sequence: LlamaContextSequence,
    contextSize: number,
    createSession: (sequence: LlamaContextSequence, systemPrompt: string) => LlamaChatSession,
  ) {
    this.#llama = llama;
    this.#model = model;
    this.#sequence = sequence;
    this.#contextSize = contextSize;
    this.#createSession = createSession;
  }

  static async load({
    modelPath,
    contextSize,
    batchSize,
    threads,
  }: CompletionModelOptions): Promise<CompletionModel> {
    const { LlamaChatSession, resolveChatWrapper } = await import('node-llama-cpp');
    const llama = await createLlama();
    const model = await llama.loadModel({ modelPath });
    const context = await model.createContext({
      contextSize,
      ...(batchSize && { batchSize }),
      ...(threads && { threads }),
    });
    // The model server is asked to leave out the thinking too.
    const chatWrapper = resolveChatWrapper(model, {
      customWrapperSettings: { qwen: { thoughts: 'discourage' } },
    });
    return new CompletionModel(
      llama,
      model,
      context.getSequence(),
      contextSize,
      (contextSequence, systemPrompt) =>
        new LlamaChatSession({ contextSequence, chatWrapper, systemPrompt, autoDisposeSequence: false }),
    );
  }

  /** Rejects when the question and its answer don't fit: what is too long would silently lose its beginning. */
  async answer(question: LibraryQuestion, signal: AbortSignal): Promise<string> {
    const { systemPrompt = '', prompt } = question;
    const asked = this.#model.tokenize(systemPrompt + prompt).length + TOKENS_OF_MARKS;
    const needed = asked + Math.min(question.maxTokens, ROOM_FOR_ANSWER);
    if (needed > this.#contextSize)
      throw new Error(
        `The question exceeds the context size: ${needed} tokens, and ${this.#contextSize} fit.`,
      );
    const grammar = await this.#grammarFor(question.responseSchema);
    const limited = { ...question, maxTokens: Math.min(question.maxTokens, this.#contextSize - asked) };
    try {
      return await this.#prompt(limited, signal, grammar);
    } catch (error) {
      if (signal.aborted || !grammar) throw error;
      return this.#prompt(limited, signal);
    }
  }

  /** Only when no question runs. */
  dispose(): Promise<void> {
    return this.#llama.dispose();
  }

  async #prompt(
    { prompt, systemPrompt = '', maxTokens, temperature, seed }: LibraryQuestion,
    signal: AbortSignal,
    grammar?: LlamaGrammar,
  ): Promise<string> {
    await this.#sequence.clearHistory();
    const session = this.#createSession(this.#sequence, systemPrompt);
    try {
      const limits = { maxTokens, temperature, signal, ...(seed !== undefined && { seed }) };
      return await session.prompt(prompt, grammar ? { ...limits, grammar } : limits);
    } finally {
      session.dispose();
    }
  }

  /** None where the library cannot follow the schema: whoever reads the answer copes with more than it asks for. */
  #grammarFor(schema: object | undefined): Promise<LlamaGrammar | undefined> {
    if (!schema) return Promise.resolve(undefined);
    const key = JSON.stringify(schema);
    const known = this.#grammars.get(key);
    if (known) return known;
    const grammar = this.#createGrammar(schema).catch(() => undefined);
    this.#grammars.set(key, grammar);
    return grammar;
  }

  /** The library would allow an answer to be indented, which half of its tokens could go into. */
  async #createGrammar(schema: object): Promise<LlamaGrammar> {
    const { grammar, stopGenerationTriggers, trimWhitespaceSuffix } =
      await this.#llama.createGrammarForJsonSchema(schema as never);
    return this.#llama.createGrammar({
      grammar: grammar.replace(INDENTATION, ''),
      stopGenerationTriggers,
      trimWhitespaceSuffix,
    });
  }
}
