import type { EmailAlertsAnswer } from '@korvano/shared/bridge/email-alerts.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const LONGEST_ADDRESS = 254;
const LONGEST_CODE = 12;

const EMAIL_ALERTS = {
  ...ORDINARY_CHANNEL,
  area: 'email-alerts',
  fileSystem: 'write-app-email-alerts-state',
} as const;

const isTextUpTo = (value: unknown, length: number): value is string =>
  typeof value === 'string' && value.length <= length;

export const registerEmailAlertsIpc = defineRegistrar(
  ['emailAlertsService', 'reminderNotifier'],
  [
    {
      ...EMAIL_ALERTS,
      channels: ['emailAlerts:get-status', 'emailAlerts:set-enabled', 'emailAlerts:forget'],
      operation: 'read-or-write-settings',
      sensitivity: 'email-address',
      notes: 'Only an open vault can change where alerts go.',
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
      inputValidation: 'bounded-text',
      network: 'korvano-email-alerts-service',
      notes: 'Sends the address that the person typed, and the code that proves it.',
    },
    {
      ...EMAIL_ALERTS,
      channels: ['emailAlerts:drain'],
      operation: 'network-submit',
      sensitivity: 'alert-kind-date-and-opaque-id',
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
