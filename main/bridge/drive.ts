import type { DriveApi } from '@korvano/shared/bridge/drive.ts';
import { defineNamespace, event, request } from './define-namespace.ts';

export const drive = defineNamespace<DriveApi>()({
  getStatus: request('drive:get-status', ['withAccount', true]),
  connect: request('drive:connect'),
  disconnect: request('drive:disconnect'),
  chooseFilesWithPicker: request('drive:choose-files-with-picker'),
  cancelPickerSelection: request('drive:cancel-picker-selection'),
  listFiles: request('drive:list-files', ['options', {}]),
  getFilePreview: request('drive:get-file-preview', 'fileId'),
  importFiles: request('drive:import-files', ['fileIds', []]),
  stopImport: request('drive:stop-import'),
  onImportProgress: event('drive:import-progress', { emptyPayload: null }),
  getImportState: request('drive:get-import-state'),
  leaveOut: request('drive:leave-out', 'fileIds'),
});
