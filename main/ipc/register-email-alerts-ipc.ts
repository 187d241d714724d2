import type { EmailAlertsAnswer } from '@korvano/shared/bridge/email-alerts.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const LONGEST_ADDRESS = 254;
const LONGEST_CODE = 12;

const isTextUpTo = (value: unknown, length: number): value is string =>
  typeof value === 'string' && value.length <= length;

const EMAIL_ALERTS = {
  ...ORDINARY_CHANNEL,
  area: 'email-alerts',
  lockedAnswer: { ok: false, error: 'locked' },
} as const;

export const registerEmailAlertsIpc = defineRegistrar(
  ['emailAlertsService', 'reminderNotifier'],
  [
    {
      ...EMAIL_ALERTS,
      channels: ['emailAlerts:get-status'],
      operation: 'read',
      sensitivity: 'email-address-and-queue-counts',
      inputValidation: 'none-no-input',
      fileSystem: 'read-app-email-alerts-state',
      notes:
        'Reports the verified address, the switch and the queued and last-sent counts; the address is the only personal datum the feature keeps.',
    },
    {
      ...EMAIL_ALERTS,
      channels: ['emailAlerts:set-enabled', 'emailAlerts:forget'],
      operation: 'write',
      sensitivity: 'email-alerts-preference',
      inputValidation: 'boolean-flag-or-no-input',
      fileSystem: 'write-app-email-alerts-state',
      notes:
        'A local switch and a local forget; forgetting clears the address, the token and the queue on this computer.',
    },
    {
      ...EMAIL_ALERTS,
      channels: [
        'emailAlerts:start-verification',
        'emailAlerts:confirm-verification',
        'emailAlerts:poll-verification',
      ],
      operation: 'network-submit',
      sensitivity: 'email-address',
      inputValidation: 'email-alerts-service-address-and-code-shape',
      fileSystem: 'write-app-email-alerts-state',
      network: 'korvano-email-alerts-service',
      runtimeGate: 'email-alerts-config',
      notes: 'Sends the address that the person typed, and the code that proves it.',
    },
    {
      ...EMAIL_ALERTS,
      channels: ['emailAlerts:drain'],
      operation: 'network-submit',
      sensitivity: 'alert-kind-date-and-opaque-id',
      inputValidation: 'none-no-input',
      fileSystem: 'write-app-email-alerts-state',
      network: 'korvano-email-alerts-service',
      runtimeGate: 'email-alerts-enabled-and-verified',
      notes: 'Alerts carry their kind, their date and a derived id: no name, type, issuer or message.',
    },
  ],
  ({ emailAlertsService, reminderNotifier }) => {
    /** A new address gets its queue at once. */
    const queueAfter = (answer: EmailAlertsAnswer): EmailAlertsAnswer => {
      if (answer.ok) reminderNotifier.runEmailAlerts();
      return answer;
    };
    return {
      'emailAlerts:get-status': () => emailAlertsService.getStatus(),
      'emailAlerts:start-verification': async (_event, email) =>
        isTextUpTo(email, LONGEST_ADDRESS)
          ? emailAlertsService.startVerification(email)
          : { ok: false, error: 'invalid_email' },
      'emailAlerts:confirm-verification': async (_event, code) =>
        isTextUpTo(code, LONGEST_CODE)
          ? queueAfter(await emailAlertsService.confirmVerification(code))
          : { ok: false, error: 'invalid_code' },
      'emailAlerts:poll-verification': async () => queueAfter(await emailAlertsService.pollVerification()),
      'emailAlerts:set-enabled': (_event, enabled) => {
        emailAlertsService.setEnabled(Boolean(enabled));
        if (enabled) reminderNotifier.runEmailAlerts();
        return emailAlertsService.getStatus();
      },
      'emailAlerts:forget': () => emailAlertsService.forget(),
      'emailAlerts:drain': async () => {
        await emailAlertsService.drain();
        return emailAlertsService.getStatus();
      },
    };
  },
);
