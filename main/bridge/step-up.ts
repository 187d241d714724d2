import type { StepUpApi } from '@korvano/shared/bridge/step-up.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const stepUp = defineNamespace<StepUpApi>()({
  required: request('step-up:required', ['tier', 'sensitive']),
  keepAlive: request('step-up:keep-alive', ['tier', 'secret']),
  verify: request('step-up:verify', ['options', {}]),
});
