import { classifySearchQuery, parseSearchText } from '../../domain/keyword-search/search-query.ts';
import { expandSemanticSearchQuery } from '../../domain/keyword-search/search-semantic-expansion.ts';
import { isSemanticQueryEligible } from '../../domain/keyword-search/semantic-eligibility.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { TaskThread } from '../../workers/task-thread.ts';
import type { ChosenDocuments } from '../keyword-search/chosen-documents.ts';
import type { TextEmbedder } from '../passages/text-embedder.ts';
import { type VaultAccess, vaultThread } from '../vault-thread.ts';
import { withTimeout } from '../with-timeout.ts';
import type { FoundByMeaning, MeaningLane } from './found-by-meaning.ts';
import type { ComparedDocuments, ComparedText, MeaningTasks, NearPassage } from './meaning-messages.ts';

export interface MeaningServices extends VaultAccess {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    'dbPath' | 'hasDocumentEmbeddings' | 'onDatabaseClosing'
  >;
  readonly embeddingService: TextEmbedder;
  /** Its vectors serve until those of the chosen model have taken their place. */
  readonly builtInEmbeddingService?: TextEmbedder;
}

/** What the words found is not held back longer. */
const PATIENCE_MS = 4_000;
const TOO_SLOW = 'The comparison takes too long.';
/** The opened vectors are kept so long: of a large vault it takes seconds to open them again. */
const IDLE_MS = 30 * 60_000;

/** While vectors are to be made of a larger part of what is searched, the words alone decide the order. */
const NOTICEABLE = 0.05;

/** A model is loaded with its first text. */
const ANY_TEXT = 'passport';

export const NOT_CONFIGURED = 'Semantic search is not configured.';
const SILENT: MeaningLane['meaningDiagnostics'] = {
  semanticUnavailable: false,
  semanticError: '',
  semanticSkippedReason: '',
  semanticQueryExpanded: false,
};
const unavailable = (semanticError: string): MeaningLane => ({
  meaningDiagnostics: { ...SILENT, semanticUnavailable: true, semanticError },
});

/**
 * Finds what says the same in other words: the model on this computer turns the search into a vector, and a thread compares
 * it with those of the vault's texts. Without a model it finds nothing, at once; what goes wrong is told in the log.
 */
export class MeaningSearch {
  readonly #services: MeaningServices;
  readonly #thread: TaskThread<MeaningTasks>;
  /** Whether one took too long and has not ended yet. */
  #isBehind = false;
  /** Whether the vault was opened a moment ago, and nothing is loaded yet that compares its texts. */
  #isStarting = false;

  constructor(services: MeaningServices) {
    this.#services = services;
    this.#thread = vaultThread('search-by-meaning-worker', IDLE_MS, services);
    services.authService.onLock(() => {
      this.#isStarting = false;
    });
  }

  get isReady(): boolean {
    return this.#services.embeddingService.getReadiness().ready;
  }

  /** Searches are answered by their words until `prepare` has ended, which is to follow. */
  expectPreparation(): void {
    this.#isStarting = this.isReady;
  }

  /** Loads the model and opens the vectors before anybody searches: each takes seconds, and the first search would wait. */
  async prepare(): Promise<void> {
    try {
      if (!this.isReady) return;
      await Promise.all(
        this.#models().map((embedder) => {
          const model = embedder.getModelSignature();
          return Promise.all([
            embedder.embed(ANY_TEXT, { task: 'query' }),
            this.#withVaultKey((vaultKey) => this.#thread.run('prepare', { model, vaultKey })),
          ]);
        }),
      );
    } finally {
      this.#isStarting = false;
    }
  }

  /** For a search by words, which goes on without it. Never rejects. */
  async findDocuments(query: string, chosen: ChosenDocuments): Promise<MeaningLane> {
    const parsed = parseSearchText(query);
    if (parsed.terms.length === 0) return { meaningDiagnostics: SILENT };
    if (!this.isReady) return unavailable(NOT_CONFIGURED);
    // Whoever quotes wants the very words.
    if (parsed.phrases.length > 0) return { meaningDiagnostics: SILENT };
    if (this.#isStarting)
      return { meaningDiagnostics: { ...SILENT, semanticSkippedReason: 'model_loading' } };
    if (!isSemanticQueryEligible(parsed, classifySearchQuery(parsed)))
      return { meaningDiagnostics: { ...SILENT, semanticSkippedReason: 'query_not_natural_language' } };
    const text = expandSemanticSearchQuery(query);
    const model = this.#services.embeddingService.getModelSignature();
    try {
      const answers = await this.#compare(text, (compared) =>
        this.#thread.run('documents', { ...chosen, ...compared }),
      );
      return {
        meaning: { model, ...joinAnswers(answers) },
        meaningDiagnostics: { ...SILENT, semanticQueryExpanded: text !== parsed.source },
      };
    } catch (error) {
      tell(error);
      return unavailable('Semantic search is unavailable right now. Your words alone were searched for.');
    }
  }

  /** For a question, whose words are looked for anyway. Never rejects. */
  async findPassages(
    question: string,
    chosen: ChosenDocuments,
    limit: number,
  ): Promise<readonly NearPassage[]> {
    // The built-in model finds no better answers than the words.
    const { ready, isBuiltIn } = this.#services.embeddingService.getReadiness();
    if (!ready || isBuiltIn || this.#isStarting) return [];
    try {
      const answers = await this.#compare(question, (compared) =>
        this.#thread.run('passages', { ...chosen, ...compared, limit }),
      );
      return answers.flat();
    } catch (error) {
      tell(error);
      return [];
    }
  }

  /** Those whose vectors the vault has: for a while there may be two. */
  #models(): readonly TextEmbedder[] {
    const { embeddingService, builtInEmbeddingService: builtIn, documentStoreService } = this.#services;
    const earlier = builtIn?.getModelSignature() ?? '';
    const isOtherModel = builtIn?.getReadiness().ready && earlier !== embeddingService.getModelSignature();
    return builtIn && isOtherModel && documentStoreService.hasDocumentEmbeddings(earlier)
      ? [embeddingService, builtIn]
      : [embeddingService];
  }

  /** What takes too long goes on by itself; nobody waits again until it has ended. */
  async #compare<Found>(
    text: string,
    ask: (compared: ComparedText) => Promise<Found>,
  ): Promise<readonly Found[]> {
    if (this.#isBehind) throw new Error('An earlier comparison still runs.');
    const compareBy = async (embedder: TextEmbedder) => {
      const embedded = await embedder.embed(text, { task: 'query' });
      if (!embedded) throw new Error('There is nothing to compare.');
      return this.#withVaultKey((vaultKey) => ask({ ...embedded, vaultKey }));
    };
    const comparison = Promise.all(this.#models().map(compareBy));
    const ended = comparison.then(
      () => {},
      () => {},
    );
    try {
      return await withTimeout(() => comparison, PATIENCE_MS, TOO_SLOW);
    } catch (error) {
      if ((error as Error)?.message === TOO_SLOW) {
        this.#isBehind = true;
        void ended.then(() => {
          this.#isBehind = false;
        });
      }
      throw error;
    }
  }

  /** A copy, which the thread overwrites on its side. */
  async #withVaultKey<Result>(work: (vaultKey: Uint8Array) => Promise<Result>): Promise<Result> {
    const vaultKey = Uint8Array.from(this.#services.authService.getVaultKeyOrThrow());
    try {
      return await work(vaultKey);
    } finally {
      vaultKey.fill(0);
    }
  }
}

/** What one model has not compared yet may have a vector of the other. */
function joinAnswers(answers: readonly ComparedDocuments[]): Omit<FoundByMeaning, 'model'> {
  const [first, ...others] = answers;
  const uncompared = [...(first?.uncompared ?? [])].filter(([id]) =>
    others.every((other) => other.uncompared.has(id)),
  );
  const waiting = uncompared.filter(([, isWaiting]) => isWaiting).length;
  return {
    documents: answers.flatMap(({ near }) => near),
    uncompared: new Set(uncompared.map(([id]) => id)),
    isPartial: waiting > NOTICEABLE * (first?.chosen ?? 0),
  };
}

function tell(error: unknown): void {
  console.warn('[search] nothing was found by meaning:', (error as Error)?.message);
}
