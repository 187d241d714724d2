/*
 * Declares the step-up requests and the event that calls for one. Only `verify` is wrapped in
 * `sealed`. `required` and `keepAlive` carry different tiers, `sensitive` and `secret`.
 */
import type { StepUpApi } from '@korvano/shared/bridge/step-up.ts';
import { defineNamespace, event, request, sealed } from './define-namespace.ts';

export const stepUp = defineNamespace<StepUpApi>()({
  required: request('step-up:required', ['tier', 'sensitive']),
  keepAlive: request('step-up:keep-alive', ['tier', 'secret']),
  verify: sealed(request('step-up:verify', ['options', {}])),
  onRequested: event('step-up:requested', { waitsForListener: true, emptyPayload: null }),
  decline: request('step-up:decline'),
});
