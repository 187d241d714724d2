import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { PUBLISHED_FILES, type PublishedFile } from './published-files.ts';

/** One embedding model: its file, what it makes of a text, and how texts are prepared for it. */
export interface EmbeddingRuntimeProfile extends PublishedFile {
  /** First half of the signature that is stored beside each vector. */
  readonly id: string;
  readonly label: string;
  readonly description: string;
  readonly provider: string;
  readonly role: 'primary' | 'secondary';
  readonly fileName: string;
  /** Which token's state stands for the whole text. */
  readonly pooling: 'cls' | 'last' | 'mean';
  readonly outputDimension: number;
  /** A vector keeps its first components, this many. */
  readonly storedDimension: number;
  /** The evaluation under which the shorter vectors were accepted. */
  readonly storedDimensionValidation?: { readonly dataset: string; readonly minimumTop1Recall: number };
  /** How many threads it may keep busy; the runtime's own choice when left out. */
  readonly threads?: number;
  /** At most so many tokens at once. */
  readonly contextSize: number;
  readonly maxInputChars: number;
  /** How long passages of a document are for this model, and how much two neighbours share. */
  readonly chunkMaxChars: number;
  readonly chunkOverlapChars: number;
  readonly queryPrefix: string;
  readonly documentPrefix: string;
}

export const DEFAULT_EMBEDDING_PROFILE_ID = 'granite-embedding-311m-multilingual-r2-iq3-xxs';
export const SECONDARY_EMBEDDING_PROFILE_ID = 'qwen3-embedding-0.6b-q8';

const GRANITE_FILE = 'granite-embedding-311M-multilingual-r2-IQ3_XXS.gguf';
const QWEN_FILE = 'Qwen3-Embedding-0.6B-Q8_0.gguf';

/**
 * The model that comes with the application. It serves while the file of the chosen one isn't there, so it is never offered,
 * downloaded or missed.
 */
export const BUILT_IN_EMBEDDING_PROFILE: EmbeddingRuntimeProfile = {
  id: 'all-minilm-l6-v2',
  label: 'MiniLM L6',
  description: 'The small search model that comes with Korvano. It knows English best.',
  provider: 'Sentence Transformers',
  role: 'secondary',
  fileName: 'all-MiniLM-L6-v2.gguf',
  pooling: 'mean',
  outputDimension: 384,
  storedDimension: 384,
  threads: 1,
  contextSize: 512,
  maxInputChars: 2000,
  chunkMaxChars: 1000,
  chunkOverlapChars: 140,
  queryPrefix: '',
  documentPrefix: '',
};

/** What stands beside each vector. */
export const embeddingSignatureOf = ({ id, storedDimension }: EmbeddingRuntimeProfile): string =>
  `${id}:${storedDimension}`;

export const BUILT_IN_EMBEDDING_SIGNATURE = embeddingSignatureOf(BUILT_IN_EMBEDDING_PROFILE);

export const isBuiltInProfile = ({ id }: Pick<EmbeddingRuntimeProfile, 'id'>): boolean =>
  id === BUILT_IN_EMBEDDING_PROFILE.id;

/** Every embedding model that this build offers, the default first. */
export const EMBEDDING_RUNTIME_PROFILES: Readonly<Record<string, EmbeddingRuntimeProfile>> = {
  [DEFAULT_EMBEDDING_PROFILE_ID]: {
    id: DEFAULT_EMBEDDING_PROFILE_ID,
    label: 'Granite 311M Multilingual Q3',
    description:
      'Recommended local search model. 191 MB download with retrieval quality matching the full-precision build.',
    provider: 'IBM Granite',
    role: 'primary',
    fileName: GRANITE_FILE,
    ...PUBLISHED_FILES[GRANITE_FILE],
    pooling: 'cls',
    outputDimension: 768,
    storedDimension: 384,
    storedDimensionValidation: { dataset: 'search-p3-performance-v1', minimumTop1Recall: 0.95 },
    contextSize: 32768,
    maxInputChars: 2200,
    chunkMaxChars: 2000,
    chunkOverlapChars: 260,
    queryPrefix: '',
    documentPrefix: '',
  },
  [SECONDARY_EMBEDDING_PROFILE_ID]: {
    id: SECONDARY_EMBEDDING_PROFILE_ID,
    label: 'Qwen3 0.6B',
    description:
      'Secondary compatibility model. Larger download and vector index, kept as a fallback option.',
    provider: 'Qwen',
    role: 'secondary',
    fileName: QWEN_FILE,
    ...PUBLISHED_FILES[QWEN_FILE],
    pooling: 'last',
    outputDimension: 1024,
    storedDimension: 1024,
    contextSize: 32768,
    maxInputChars: 3600,
    chunkMaxChars: 3300,
    chunkOverlapChars: 320,
    queryPrefix: '',
    documentPrefix: '',
  },
};

/** The profile that the text names, else the default: ids of earlier builds are no longer offered. */
export function normalizeEmbeddingProfileId(value?: unknown): string {
  const id = textOf(value).trim();
  return Object.hasOwn(EMBEDDING_RUNTIME_PROFILES, id) ? id : DEFAULT_EMBEDDING_PROFILE_ID;
}

export function getEmbeddingRuntimeProfile(profileId?: unknown): EmbeddingRuntimeProfile {
  return EMBEDDING_RUNTIME_PROFILES[normalizeEmbeddingProfileId(profileId)] as EmbeddingRuntimeProfile;
}

/** Copies, the default first. */
export function listEmbeddingRuntimeProfiles(): EmbeddingRuntimeProfile[] {
  return Object.values(EMBEDDING_RUNTIME_PROFILES).map((profile) => ({ ...profile }));
}

/** The profile that the person chose in the settings. */
export function getEmbeddingProfileFromSettings(settings: unknown): string {
  return normalizeEmbeddingProfileId(membersOf(membersOf(settings)['embedding'])['activeProfileId']);
}
