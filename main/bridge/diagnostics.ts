import type { DiagnosticsApi } from '@korvano/shared/bridge/diagnostics.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const diagnostics = defineNamespace<DiagnosticsApi>()({
  getAppInfo: request('diagnostics:get-app-info'),
  reportPageError: request('diagnostics:report-page-error', 'error'),
});
