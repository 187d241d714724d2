import type { EmailAlertsApi } from '@korvano/shared/bridge/email-alerts.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const emailAlerts = defineNamespace<EmailAlertsApi>()({
  getStatus: request('emailAlerts:get-status'),
  startVerification: request('emailAlerts:start-verification', 'email'),
  confirmVerification: request('emailAlerts:confirm-verification', 'code'),
  pollVerification: request('emailAlerts:poll-verification'),
  setEnabled: request('emailAlerts:set-enabled', 'enabled'),
  forget: request('emailAlerts:forget'),
  drain: request('emailAlerts:drain'),
});
