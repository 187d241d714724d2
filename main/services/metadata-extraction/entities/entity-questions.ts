import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type { LooseFieldPair } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { EntityCandidate } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { type ModelQuestion, ModelTimeoutError } from '../model/document-questions.ts';
import { parseObjectWithin } from '../model/parse-answer.ts';

export interface ProviderContext {
  /** Captions and values as the readers of the page gave them; null when it was not read in pairs. */
  readonly ocrPairs: readonly LooseFieldPair[] | null;
  readonly profileId: string | null;
  readonly profileConfidence: number;
}

/** Finds entities without asking a model. Never fails: what went wrong stands in the diagnostics. */
export interface EntityCandidateProvider {
  readonly name: string;
  extract(text: string, context: ProviderContext): Promise<ProviderResult>;
}

/**
 * Puts one question to the model, from the thread that reads the document. Rejects when no answer comes, and with a
 * `ModelTimeoutError` when it comes too late.
 */
export type AskModel = (question: ModelQuestion) => Promise<string>;

/** What one finder of entities did, for diagnosis. */
export interface ProviderDiagnostics {
  readonly status: 'ok' | 'empty' | 'skipped' | 'failed' | 'rejected' | 'degraded';
  readonly provider: string;
  readonly reason?: string;
}

export interface ProviderResult {
  readonly entities: readonly EntityCandidate[];
  readonly diagnostics: ProviderDiagnostics;
}

/** One question for entities, and how its answer is read. */
export interface EntityQuestion {
  readonly provider: string;
  /** What is asked for, in words. */
  readonly purpose: string;
  readonly prompt: string;
  readonly documentText?: string;
  readonly schema: JsonRecord;
  readonly maxTokens: number;
  readonly timeoutMs: number;
  readonly read: (answer: JsonRecord) => {
    readonly entities: readonly EntityCandidate[];
    readonly diagnostics: Omit<ProviderDiagnostics, 'provider'>;
  };
}

const LONGEST_REASON = 300;

/** A model that was late once is asked nothing more by whoever asks like this. */
export function askWhileInTime(ask: AskModel): AskModel {
  let late: ModelTimeoutError | null = null;
  return async (question) => {
    if (late) throw late;
    try {
      return await ask(question);
    } catch (error) {
      if (error instanceof ModelTimeoutError) late = error;
      throw error;
    }
  };
}

/** Never fails: without an answer there are no entities, and the diagnostics say why. */
export async function askForEntities(
  ask: AskModel,
  { provider, purpose, schema: responseSchema, read, ...question }: EntityQuestion,
): Promise<ProviderResult> {
  try {
    const answer = parseObjectWithin(await ask({ ...question, responseSchema }));
    if (!answer) throw new Error('model returned no parsable JSON');
    const { entities, diagnostics } = read(answer);
    return { entities, diagnostics: { ...diagnostics, provider } };
  } catch (error) {
    const isLate = error instanceof ModelTimeoutError;
    const reason = isLate ? `${purpose} timed out after ${question.timeoutMs}ms` : reasonOf(error);
    console.warn(`[${purpose}] ${reason}`);
    return { entities: [], diagnostics: { status: 'failed', provider, reason } };
  }
}

export function skipped(provider: string, reason: string): ProviderResult {
  return { entities: [], diagnostics: { status: 'skipped', provider, reason } };
}

export function reasonOf(error: unknown): string {
  return (error instanceof Error ? error.message : String(error)).slice(0, LONGEST_REASON);
}
