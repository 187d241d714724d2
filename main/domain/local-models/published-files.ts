/** Where a model file is published, and how one knows that what arrived is that very file. */
export interface PublishedFile {
  /** None: the file cannot be downloaded, only imported from a local model pack. */
  readonly url?: string;
  /** SHA-256, 64 lower-case hexadecimal digits. */
  readonly sha256?: string;
  /** In bytes. Without it any file of the right name that is not empty counts as the model. */
  readonly expectedSize?: number;
  readonly repoId?: string;
  readonly revision?: string;
}

/**
 * Everything that a release knows of the published model files, by their names. The manifest `model-assets.json` of a
 * release or of a test says the same in its place.
 */
export const PUBLISHED_FILES = {
  'Qwen_Qwen3.5-0.8B-Q8_0.gguf': {},
  'mmproj-Qwen3.5-0.8b-Q8_0.gguf': {},
  'granite-embedding-311M-multilingual-r2-IQ3_XXS.gguf': {},
  'Qwen3-Embedding-0.6B-Q8_0.gguf': {},
} as const satisfies Readonly<Record<string, PublishedFile>>;
