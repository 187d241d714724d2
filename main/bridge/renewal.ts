/*
 * Declares the requests around a renewal case. `createCase` starts from a document; the other
 * calls name a `caseId`, and `updateStep` also names the step's key.
 */
import type { RenewalApi } from '@korvano/shared/bridge/renewal.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const renewal = defineNamespace<RenewalApi>()({
  createCase: request('renewal:create-case', 'documentId'),
  getCase: request('renewal:get-case', 'caseId'),
  updateStep: request('renewal:update-step', 'caseId', 'stepKey', ['change', {}]),
  listSteps: request('renewal:list-steps', 'caseId'),
  getTracking: request('renewal:get-tracking', 'caseId'),
  updateTracking: request('renewal:update-tracking', 'caseId', ['payload', {}]),
});
