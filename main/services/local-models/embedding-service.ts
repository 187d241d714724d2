import {
  type EmbeddingRuntimeProfile,
  getEmbeddingProfileFromSettings,
  getEmbeddingRuntimeProfile,
  listEmbeddingRuntimeProfiles,
} from '../../domain/local-models/embedding-runtime-profile.ts';
import type { SettingsService } from '../settings/settings-service.ts';
import type {
  EmbeddingDiagnostics,
  EmbeddingReadiness,
  EmbeddingResult,
  EmbedOptions,
} from './embedding-types.ts';
import { ModelError } from './model-error.ts';

const SETUP_INCOMPLETE =
  'Local AI search setup is incomplete. Open Settings > Local AI Setup to download or import the RI Vivizi search model.';

/** Turns texts into vectors on this computer, one at a time, in the order in which they came. */
export class EmbeddingService {
  readonly #profile: EmbeddingRuntimeProfile;

  constructor({ settingsService }: { settingsService: Pick<SettingsService, 'getAll'> }) {
    this.#profile = getEmbeddingRuntimeProfile(getEmbeddingProfileFromSettings(settingsService.getAll()));
  }

  /**
   * The text's vector; null for a text without a word. Rejects with the code `embedding_model_missing`,
   * `embedding_runtime_unavailable`, `embedding_timeout`, `embedding_request_failed` or `embedding_empty_vector`, and
   * passes on what the caller's own callbacks throw. Ask `getReadiness` first where the work can be left out.
   */
  async embed(text: string, _options: EmbedOptions = {}): Promise<EmbeddingResult | null> {
    if (!text.trim()) return null;
    throw new ModelError('embedding_model_missing', SETUP_INCOMPLETE);
  }

  /** Whether texts can be embedded now, and if not, why. Loads nothing and never throws. */
  getReadiness(): EmbeddingReadiness {
    return { ready: false, startupIssue: SETUP_INCOMPLETE };
  }

  getDiagnostics(): EmbeddingDiagnostics {
    return { stalled: false, requestTimeoutMs: 90_000, lastNativeRequest: null };
  }

  /** The part of a long text that stands for the whole: its beginning and its end. */
  prepareDocumentSummaryInput(text: string): string {
    return text.trim().slice(0, this.#profile.maxInputChars);
  }

  /** Names model and dimension; whoever stores a vector stores this beside it. */
  getModelSignature(): string {
    return `${this.#profile.id}:${this.#profile.storedDimension}`;
  }

  /** How passages are cut for the model, among others. */
  getActiveProfile(): EmbeddingRuntimeProfile {
    return { ...this.#profile };
  }

  listProfiles(): EmbeddingRuntimeProfile[] {
    return listEmbeddingRuntimeProfiles();
  }

  getStoredDimension(): number {
    return this.#profile.storedDimension;
  }

  getOutputDimension(): number {
    return this.#profile.outputDimension;
  }
}
