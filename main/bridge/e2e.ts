import type { E2eApi } from '@korvano/shared/bridge/e2e.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const e2e = defineNamespace<E2eApi>()({
  expireStepUp: request('e2e:expire-step-up'),
  setSystemIdleSeconds: request('e2e:set-system-idle-seconds', 'seconds'),
  seedScenario: request('e2e:seed-scenario', ['scenario', 'core']),
  resetData: request('e2e:reset-data'),
  getState: request('e2e:get-state'),
  seedAutofillCredentials: request('e2e:seed-autofill-credentials'),
  updateSimulate: request('e2e:update-simulate', 'step'),
  simulatePhone: request('e2e:simulate-phone', ['input', {}]),
  setSyncProtocol: request('e2e:set-sync-protocol', 'numbers'),
  crash: request('e2e:crash', ['input', {}]),
  seedUndecryptableCredential: request('e2e:seed-undecryptable-credential'),
  setSystemPressureState: request('e2e:set-system-pressure-state', 'input'),
  setClock: request('e2e:set-clock', ['move', null]),
});
