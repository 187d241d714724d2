import type { ChannelEvent } from '@korvano/platform/channels.ts';
import type { ModelAssetsProgress, ModelDownloadResult } from '@korvano/shared/bridge/models.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { hasLlamaRuntime, serverOverrides } from '../services/local-models/server/llama-binaries.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { MODEL_PROGRESS, sendModelProgress } from './send-model-progress.ts';

const MODEL_CHANNEL = {
  ...ORDINARY_CHANNEL,
  area: 'models',
  vaultState: 'allowed-while-locked',
  runtimeGate: 'local-ai-setup',
} as const;

/** The model files and their use. They lie outside the vault, and are set up before there is one. */
export const registerModelsIpc = defineRegistrar(
  ['extractionModelService', 'embeddingService', 'modelAssetService', 'qwenVisionOcrService', 'dialogs'],
  [
    {
      ...MODEL_CHANNEL,
      channels: ['models:get-status', 'models:list', 'models:get-config', 'models:get-asset-status'],
      operation: 'read',
      sensitivity: 'local-model-config',
      fileSystem: 'read-model-dir-and-config',
      notes: 'Reads the local model set-up and configuration.',
    },
    {
      ...MODEL_CHANNEL,
      channels: ['models:update-config'],
      operation: 'write-config',
      sensitivity: 'local-model-config',
      fileSystem: 'write-app-model-config',
      notes: 'Changes the local model configuration.',
    },
    {
      ...MODEL_CHANNEL,
      channels: ['models:pick-model-file', 'models:import-asset-pack'],
      operation: 'import-model',
      sensitivity: 'local-model-binary',
      inputValidation: 'native-open-dialog-and-checksum-verification',
      fileSystem: 'read-user-selected-model-and-write-model-dir',
      externalSurface: 'os-file-dialog',
      notes: 'Imported files are verified against the set-up manifest before use.',
    },
    {
      ...MODEL_CHANNEL,
      channels: ['models:download-assets', 'models:download-assets-parallel', 'models:cancel-asset-download'],
      operation: 'download-model',
      sensitivity: 'local-model-binary',
      stepUp: 'explicit-user-consent-in-ui',
      inputValidation: 'manifest-url-and-sha256',
      fileSystem: 'write-model-dir',
      network: 'model-download',
      externalSurface: 'configured-model-host',
      notes: 'Needs a configured address and digest for each file, and checks the digest before it is used.',
    },
  ],
  ({ extractionModelService, embeddingService, modelAssetService, qwenVisionOcrService, dialogs }) => {
    const takeNewFiles = () => {
      embeddingService.refreshModelPath();
      qwenVisionOcrService.clearReadinessCache();
    };
    /** Tells the window that asked how the download ended, and lets new models be used at once. */
    const finish = (
      { sender }: ChannelEvent,
      result: ModelDownloadResult,
      kind: { readonly type?: 'parallel' },
    ): ModelDownloadResult => {
      takeNewFiles();
      const state = result.cancelled ? 'cancelled' : result.ok ? 'complete' : 'failed';
      sender.send(MODEL_PROGRESS, { ...kind, state, status: result.status } satisfies ModelAssetsProgress);
      return result;
    };
    return {
      'models:get-status': () => {
        const extraction = extractionModelService.getStatus();
        const embeddingStatus = embeddingService.getReadiness();
        const issues = [extraction.startupIssue, embeddingStatus.startupIssue];
        return {
          ...extraction,
          embeddingStatus,
          embeddingProfiles: embeddingService.listProfiles(),
          modelAssets: modelAssetService.getStatus(),
          hasModelServer: hasLlamaRuntime('llama-server', serverOverrides()),
          startupIssues: issues.filter((issue) => issue !== null),
        };
      },
      'models:list': () => extractionModelService.listModels(),
      'models:get-config': () => extractionModelService.getConfig(),
      'models:update-config': (_event, updates) => extractionModelService.updateConfig(membersOf(updates)),
      'models:pick-model-file': async () => {
        const [path] = await dialogs.showOpen({
          kind: 'files',
          title: 'Select local GGUF model',
          filters: [
            { name: 'GGUF Model', extensions: ['gguf'] },
            { name: 'All files', extensions: ['*'] },
          ],
        });
        return path ?? null;
      },
      'models:get-asset-status': () => modelAssetService.getStatus(),
      'models:download-assets': async (event) =>
        finish(event, await modelAssetService.downloadAll(sendModelProgress(event)), {}),
      'models:download-assets-parallel': async (event) =>
        finish(event, await modelAssetService.downloadAllParallel(sendModelProgress(event)), {
          type: 'parallel',
        }),
      'models:cancel-asset-download': () => modelAssetService.cancelDownload(),
      'models:import-asset-pack': async () => {
        // A folder, because no dialog of Linux offers files and folders together; it may be a whole drive.
        const paths = await dialogs.showOpen({ kind: 'folder', title: 'Select Korvano local AI model pack' });
        if (paths.length === 0) return null;
        const result = await modelAssetService.importFromPaths(paths);
        takeNewFiles();
        return result;
      },
    };
  },
);
