import { existsSync } from 'node:fs';
import type { HeuristicOptions } from '@korvano/shared/metadata/heuristic-extraction/extract-heuristically.ts';
import type { ReaderSourcesInput } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { developerEnv } from '../../config/dev-build.ts';
import {
  applyFamilyGraphMetadataContext,
  type FamilyContext,
  type FamilyRoles,
} from '../../domain/family-graph-metadata-context.ts';
import { logExtractionDebug } from '../extraction-debug-log.ts';
import type { CompletionProvider } from '../local-models/completion-types.ts';
import { isLlamaLibraryPresent } from '../local-models/llama-library.ts';
import type { PackedPages } from '../readings/open-pages.ts';
import type { PaperPlans } from '../readings/paper-plans.ts';
import { EXTRACTION_CODE } from './cache-key.ts';
import {
  type EarlierPaper,
  type ExtractionContext,
  extractDocument,
  findCacheKey,
  findLastDaysAgain,
} from './extract-document.ts';
import type { ExtractOptions } from './extraction-options.ts';
import { createPerformanceRecord, millisecondsSince } from './extraction-performance.ts';
import {
  type ExtractionSettings,
  type ExtractionSettingsOptions,
  resolveExtractionSettings,
} from './extraction-settings.ts';
import type { FactMembers, PartialExtraction } from './extraction-stages.ts';
import { logFinishedExtraction } from './finished-extraction-log.ts';
import type { LastDaysAgain } from './last-days-again.ts';
import {
  type ExtractionModelService,
  type ExtractionRuntimeConfig,
  readRuntimeConfig,
} from './runtime-config.ts';
import { ExtractionThreads } from './worker/extraction-threads.ts';

export interface MetadataExtractionOptions extends ExtractionSettingsOptions {
  readonly modelService?: ExtractionModelService;
  /** Asks the model. Without it the rules alone read. */
  readonly complete?: CompletionProvider;
  /** Settles what a caption leaves open; without it such captions stay so. */
  readonly familyGraphService?: FamilyRoles;
  /** Where the person's documents come from, as an ISO 3166-1 code. One that fails gives no region. */
  readonly readRegion?: () => string | null | undefined;
  /** Where the computer stands, for a person who has chosen no region. */
  readonly computerRegion?: string | null;
  /** Found out when not given. */
  readonly inProcessRuntimeAvailable?: boolean;
  readonly modelFileExists?: (path: string) => boolean;
  /** Tells one version of the code that reads from every other; without one no extraction is kept. */
  readonly extractionCodeFingerprint?: string;
  readonly env?: NodeJS.ProcessEnv;
  readonly now?: () => Date;
}

/** Turns a document's text into its metadata. The rules work in threads of their own, and calls may overlap. */
export class MetadataExtractionService {
  readonly #options: MetadataExtractionOptions;
  readonly #env: NodeJS.ProcessEnv;
  readonly #settings: ExtractionSettings;
  readonly #inProcessRuntimeAvailable: boolean;
  readonly #threads = new ExtractionThreads();

  constructor(options: MetadataExtractionOptions = {}) {
    this.#options = options;
    this.#env = options.env ?? process.env;
    this.#settings = resolveExtractionSettings(options, this.#env);
    this.#inProcessRuntimeAvailable = options.inProcessRuntimeAvailable ?? isLlamaLibraryPresent();
  }

  /** To be called when a text is about to come: a thread gets ready meanwhile. */
  prepare(): void {
    this.#threads.prepare();
  }

  /**
   * Everything that the document says, each value with the reason why. Fails with
   * `llm_required_unavailable_or_invalid_output` when a model had to answer and none did; without that demand the rules
   * alone are enough, and `source` says so.
   */
  async extract(rawText: string, options: ExtractOptions = {}): Promise<MetadataExtractionResult> {
    const start = performance.now();
    const measured = createPerformanceRecord();
    try {
      const finished = await extractDocument(rawText, options, this.#context(), measured);
      logFinishedExtraction(finished);
      return finished.extraction;
    } finally {
      measured.totalMs = millisecondsSince(start);
      logExtractionDebug('performance', () => measured);
      reportTo(options.onPerformance, measured);
    }
  }

  /** Names everything that the extraction would depend on; null for one that is not worth keeping. */
  buildCacheKey(
    rawText: string,
    options: ExtractOptions & { readonly documentHash?: string | null } = {},
  ): Promise<string | null> {
    const { extractionCodeFingerprint = EXTRACTION_CODE } = this.#options;
    return findCacheKey(rawText, options, this.#context(), extractionCodeFingerprint);
  }

  /** Settles by the person's family what a caption left open. */
  applyFamilyGraphContext<Extraction extends object>(
    extraction: Extraction,
    context: Omit<FamilyContext, 'familyGraphService'>,
  ): Extraction {
    const { familyGraphService } = this.#options;
    return applyFamilyGraphMetadataContext(extraction, { ...context, familyGraphService });
  }

  /** Whether a local model can be asked, and if not, why. */
  getRuntimeConfig(): ExtractionRuntimeConfig {
    const { modelService, modelFileExists = existsSync } = this.#options;
    return readRuntimeConfig({
      modelService,
      defaultModelPath: developerEnv('KORVANO_LLM_MODEL', this.#env),
      forceHeuristic: this.#settings.forceHeuristic,
      inProcessRuntimeAvailable: this.#inProcessRuntimeAvailable,
      modelFileExists,
    });
  }

  /** What the rules alone read, without the last steps of an extraction. */
  extractHeuristically(text: string, options: HeuristicOptions): Promise<HeuristicExtraction> {
    return this.#threads.run('extractHeuristically', text, { homeRegion: this.#homeRegion(), ...options });
  }

  /** The last days of a paper that was read before, as the rules of today find them. */
  readLastDaysAgain(paper: EarlierPaper): Promise<LastDaysAgain> {
    return findLastDaysAgain(paper, this.#context());
  }

  /** Of a paper with the text that came on that day, the parts from each of the given days on. */
  readPlans(text: string, cameOn: string, days: readonly string[]): Promise<PaperPlans> {
    return this.#threads.run('readPlans', text, cameOn, days);
  }

  /** What the readers of a paper stored of it, for `openStoredSources`. */
  openPages(pages: PackedPages): Promise<ReaderSourcesInput> {
    return this.#threads.run('openPages', pages);
  }

  /** A reading with its primary location and its facts. */
  async withDocumentFacts<E extends PartialExtraction>(
    text: string,
    extraction: E,
    originalName = '',
  ): Promise<E & FactMembers> {
    return (await this.#threads.run('withDocumentFacts', text, extraction, originalName)) as E & FactMembers;
  }

  #context(): ExtractionContext {
    return {
      threads: this.#threads,
      settings: this.#settings,
      runtime: this.getRuntimeConfig(),
      finalization: {
        region: this.#readRegion(),
        usesCatalogue: this.#env['KORVANO_DISABLE_DOCUMENT_SCHEMA'] !== '1',
        subtypeShadow: this.#subtypeShadow(),
      },
      now: this.#options.now?.() ?? new Date(),
      homeRegion: this.#homeRegion(),
      complete: this.#options.complete,
    };
  }

  #homeRegion(): string | null {
    return this.#readRegion() ?? this.#options.computerRegion ?? null;
  }

  #readRegion(): string | null {
    try {
      return this.#options.readRegion?.()?.trim() || null;
    } catch {
      return null;
    }
  }

  #subtypeShadow() {
    if (this.#env['KORVANO_SUBTYPE_TRUST_SHADOW'] === '0') return 'off';
    return this.#env['KORVANO_SUBTYPE_TRUST_AUTHORITY'] === '1' ? 'requested' : 'recorded';
  }
}

function reportTo<Report>(listener: ((report: Report) => void) | undefined, report: Report): void {
  try {
    listener?.(structuredClone(report));
  } catch {
    // Whoever listens cannot spoil the extraction.
  }
}
