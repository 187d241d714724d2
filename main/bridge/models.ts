/*
 * Declares the requests for model status, the model list, the configuration and the asset files,
 * plus one event for asset progress. Progress has a channel of its own, apart from the requests
 * that start or cancel a download.
 */
import type { ModelsApi } from '@korvano/shared/bridge/models.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

export const models = defineNamespace<ModelsApi>()({
  getStatus: request('models:get-status'),
  list: request('models:list'),
  getConfig: request('models:get-config'),
  updateConfig: request('models:update-config', 'updates'),
  pickModelFile: request('models:pick-model-file'),
  getAssetStatus: request('models:get-asset-status'),
  downloadAssets: request('models:download-assets'),
  downloadAssetsParallel: request('models:download-assets-parallel'),
  cancelAssetDownload: request('models:cancel-asset-download'),
  importAssetPack: request('models:import-asset-pack'),
  onAssetsProgress: event('models:assets-progress'),
});
