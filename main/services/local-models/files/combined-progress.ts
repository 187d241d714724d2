import type {
  ModelAssetProgress,
  ParallelAssetProgress,
  ParallelProgress,
} from '@korvano/shared/bridge/models.ts';
import type { ModelAssetDefinition } from './asset-definitions.ts';

/** Several downloads as one. */
export class CombinedProgress {
  readonly #assets: Map<string, ParallelAssetProgress>;
  readonly #expectedBytes: number;

  constructor(assets: readonly ModelAssetDefinition[]) {
    this.#assets = new Map(
      assets.map(({ id, label, expectedSize = 0 }) => [
        id,
        { id, label, downloadedBytes: 0, totalBytes: expectedSize, percent: 0, state: 'starting' },
      ]),
    );
    this.#expectedBytes = assets.reduce((sum, { expectedSize = 0 }) => sum + expectedSize, 0);
  }

  /** Where all of them stand after one has gone on. */
  add(progress: ModelAssetProgress): ParallelProgress {
    const before = this.#assets.get(progress.id);
    if (before) this.#assets.set(progress.id, { ...before, ...changeOf(progress) });
    const assets = [...this.#assets.values()];
    const downloadedBytes = assets.reduce((sum, asset) => sum + asset.downloadedBytes, 0);
    const totalBytes = this.#expectedBytes;
    return {
      type: 'parallel',
      state: 'downloading',
      overallPercent: totalBytes > 0 ? Math.round((downloadedBytes / totalBytes) * 100) : null,
      totalBytes,
      downloadedBytes,
      assets,
    };
  }
}

/** A new attempt tells nothing of bytes, and what has arrived stays. */
function changeOf(progress: ModelAssetProgress): Partial<ParallelAssetProgress> {
  if (progress.state === 'retrying') return { state: 'retrying' };
  const { state, downloadedBytes, totalBytes, percent } = progress;
  return { state, downloadedBytes, totalBytes, percent };
}
