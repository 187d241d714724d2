/*
 * Holds the state and the actions behind the email alerts panel. The status is read from the
 * bridge on mount and again after each request, and it tells whether an address waits for its
 * code; while one does, a timer asks whether it was confirmed. Requests run through one helper for
 * the busy flag and failures, and those that prove an address add a second that reports refusals.
 */
import type { EmailAlertsAnswer, EmailAlertsStatus } from '@korvano/shared/bridge/email-alerts.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { describeVerificationProblem } from './email-alert-texts.ts';

export type EmailAlertSettings = ReturnType<typeof useEmailAlertSettings>;

/** How often it is asked whether the button in the e-mail was pressed. */
const POLL_MS = 4_000;
const ARE_ON = 'Email alerts are on for this device.';
const NOT_SENT = 'Could not send the code.';

/** One address is proved by a code or by the button of an e-mail; then this device sends to it. */
export function useEmailAlertSettings() {
  const { showSuccess, showError } = useNotifier();
  /** Null until it was read. */
  const [status, setStatus] = useState<EmailAlertsStatus | null>(null);
  const [isBusy, setBusy] = useState(false);
  const [address, setAddress] = useState('');
  const [code, setCode] = useState('');
  // Sets a pending address aside so that another can be typed. The bridge is not told, so the
  // status still names the old one.
  const [isChangingAddress, setChangingAddress] = useState(false);
  const pendingEmail = status?.pendingEmail ?? null;

  // A failed read leaves the last status in place. The function stays the same across renders, so
  // the effect below reads once and does not restart the timer.
  const load = useCallback(
    () =>
      getBridge()
        .emailAlerts.getStatus()
        .then(setStatus, () => {}),
    [],
  );
  useEffect(() => void load(), [load]);

  const isWaiting = pendingEmail !== null && !isChangingAddress;
  const isPolling = useRef(false);
  useEffect(() => {
    if (!isWaiting) return;
    const poll = async () => {
      // An answer may take longer than the interval; a tick that finds one still outstanding is
      // skipped.
      if (isPolling.current) return;
      isPolling.current = true;
      const answer = await getBridge()
        .emailAlerts.pollVerification()
        .catch(() => null);
      isPolling.current = false;
      // A failed call, and a refusal other than 'expired', pass in silence and the next tick asks
      // again.
      if (!answer || (!answer.ok && answer.error !== 'expired')) return;
      if (answer.ok) showSuccess(ARE_ON);
      else showError(describeVerificationProblem(answer.error, NOT_SENT));
      await load();
    };
    const timer = setInterval(() => void poll(), POLL_MS);
    return () => clearInterval(timer);
  }, [isWaiting, pendingEmail, load, showSuccess, showError]);

  const request = async <Answer>(ask: () => Promise<Answer>): Promise<Answer | null> => {
    setBusy(true);
    try {
      return await ask();
    } catch {
      showError('Could not reach the alert service. Try again when you are online.');
      return null;
    } finally {
      setBusy(false);
      // Runs after a failure too, and the caller gets its answer only when this read has ended.
      await load();
    }
  };
  /** Whether the service agreed; what it refuses is told. */
  const verify = async (otherwise: string, ask: () => Promise<EmailAlertsAnswer>): Promise<boolean> => {
    const answer = await request(ask);
    if (answer && !answer.ok) showError(describeVerificationProblem(answer.error, otherwise));
    return answer?.ok === true;
  };

  return {
    state: { isBusy, address, code, isWaiting },
    vm: { status },
    actions: {
      setAddress,
      setCode,

      sendCode: async () => {
        const email = address.trim();
        if (!email) return showError('Enter an email address first.');
        // After a refusal the typed address stays and can be corrected.
        if (!(await verify(NOT_SENT, () => getBridge().emailAlerts.startVerification(email)))) return;
        setChangingAddress(false);
        setCode('');
        showSuccess(
          `Sent to ${email}. Tap Confirm in that email, or enter the code below. Both expire in 15 minutes.`,
        );
      },

      resendCode: async () => {
        if (!pendingEmail) return;
        if (!(await verify(NOT_SENT, () => getBridge().emailAlerts.startVerification(pendingEmail)))) return;
        // Digits typed so far belong to the former code.
        setCode('');
        showSuccess(`New code sent to ${pendingEmail}. Only the newest code works.`);
      },

      changeAddress: () => {
        setAddress(pendingEmail ?? '');
        setCode('');
        setChangingAddress(true);
      },

      confirmCode: async () => {
        const confirm = () => getBridge().emailAlerts.confirmVerification(code);
        if (!(await verify('Could not confirm that code.', confirm))) return;
        setCode('');
        setAddress('');
        showSuccess(ARE_ON);
      },

      setEnabled: (isOn: boolean) => request(() => getBridge().emailAlerts.setEnabled(isOn)),
      sendDueNow: () => request(() => getBridge().emailAlerts.drain()),
      forget: async () => {
        // A failed call gives null, which request has already reported, so no success is claimed.
        if (await request(() => getBridge().emailAlerts.forget()))
          showSuccess('This device will not send alert emails.');
      },
    },
  };
}
