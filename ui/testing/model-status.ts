import type { ModelAsset, ModelAssetStatus, ModelStatus } from '@korvano/shared/bridge/models.ts';

export function modelAsset(asset: Partial<ModelAsset> & Pick<ModelAsset, 'id' | 'label'>): ModelAsset {
  const { ready = false } = asset;
  return {
    fileName: `${asset.id}.gguf`,
    destinationPath: `/models/${asset.id}.gguf`,
    installed: ready,
    ready,
    needsSetup: !ready,
    installedSize: 0,
    expectedSize: null,
    checksumConfigured: false,
    downloadConfigured: false,
    manifestConfigured: false,
    active: true,
    required: true,
    profileId: null,
    pooling: null,
    outputDimension: null,
    storedDimension: null,
    ...asset,
  };
}

/** What a new computer answers, where nothing can be downloaded: no model is there. */
export function modelStatus(changes: Partial<ModelAssetStatus> = {}): ModelStatus {
  const assets = changes.assets ?? [
    modelAsset({ id: 'extraction', label: 'Smart Details' }),
    modelAsset({ id: 'embedding:granite', label: 'Search by Meaning (Granite 311M Multilingual Q3)' }),
  ];
  const missingCount = assets.filter(({ needsSetup }) => needsSetup).length;
  const modelAssets: ModelAssetStatus = {
    ready: missingCount === 0,
    downloadConfigured: false,
    manifestPath: null,
    modelsDir: '/models',
    embeddingProfiles: [],
    activeEmbeddingProfileId: 'granite',
    missingCount,
    summary:
      missingCount === 0
        ? 'Local AI setup is ready on this device.'
        : `${missingCount} local AI files need setup before smart features work offline.`,
    ...changes,
    assets,
  };
  const startupIssue = modelAssets.ready ? null : 'Local AI setup is incomplete.';
  return {
    config: {
      mode: 'auto',
      activeModelPath: null,
      temperature: 0.1,
      maxTokens: 260,
      forceHeuristic: false,
      updatedAt: null,
    },
    models: [],
    activeModelExists: modelAssets.ready,
    activeModelFileStatus: {},
    inProcessRuntimeAvailable: true,
    modeDescription: 'auto-llm-with-fallback',
    requiredModelFile: 'extraction.gguf',
    runtimeProfile: {},
    startupIssue,
    canRunLlmExtraction: modelAssets.ready,
    guardedPipelineEnabled: true,
    embeddingStatus: { ready: modelAssets.ready, startupIssue },
    embeddingProfiles: [],
    modelAssets,
    hasModelServer: true,
    startupIssues: startupIssue ? [startupIssue] : [],
  };
}
