import type { AuthApi } from '@korvano/shared/bridge/auth.ts';
import { defineNamespace, event, request, sealed } from './define-namespace.ts';

export const auth = defineNamespace<AuthApi>()({
  getStatus: request('auth:get-status'),
  setupMasterPassword: sealed(request('auth:setup-master-password', 'password')),
  unlock: sealed(request('auth:unlock', 'password')),
  unlockRecovery: sealed(request('auth:unlock-recovery', 'recoveryKey')),
  resetMasterPassword: sealed(request('auth:reset-master-password', 'recoveryKey', 'newPassword')),
  changeMasterPassword: sealed(request('auth:change-master-password', 'currentPassword', 'newPassword')),
  lock: request('auth:lock', 'reason'),
  leavePage: request('auth:leave-page'),
  rotateRecoveryKey: request('auth:rotate-recovery-key'),
  copySecret: request('auth:copy-secret', 'secret', 'isCut'),
  keyChangeCopy: request('auth:key-change-copy', 'change', 'context'),
  biometricStatus: request('auth:biometric-status'),
  enableBiometric: request('auth:enable-biometric'),
  disableBiometric: request('auth:disable-biometric'),
  unlockBiometric: request('auth:unlock-biometric'),
  onForceLock: event('auth:force-lock'),
});
