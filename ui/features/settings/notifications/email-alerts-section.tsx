/*
 * Draws the email alerts panel from a single call of useEmailAlertSettings, whose state and
 * actions are handed down to the rows together with the status. The status decides which rows
 * appear, from the problem and the sending rows to the way of proving an address. The rows keep no
 * state of their own: typing and presses go to the hook's actions, and requests made there end
 * with a fresh read of the status, from which the panel is drawn again.
 */
import type { EmailAlertsStatus } from '@korvano/shared/bridge/email-alerts.ts';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { Stack } from '../../../components/stack.tsx';
import { Switch } from '../../../components/switch.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { countOf } from '../../shared/formats.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import { describeLastSent, describeSendingProblem } from './email-alert-texts.ts';
import { type EmailAlertSettings, useEmailAlertSettings } from './use-email-alert-settings.ts';

/**
 * The code field cuts to this length and the Confirm button waits for exactly this length, so the
 * two cannot drift apart.
 */
const CODE_LENGTH = 6;
/** The words need the whole width, and the fields stand under them, beside the icon. */
const BELOW = { flexBasis: '100%', paddingInlineStart: 50 };

/**
 * The status is not null here, unlike in the hook, because the section returns before it draws a
 * row without one.
 */
interface RowProps extends Pick<EmailAlertSettings, 'state' | 'actions'> {
  readonly status: EmailAlertsStatus;
}

/** Alerts by e-mail, for when the application is closed. */
export function EmailAlertsSection() {
  const { state, vm, actions } = useEmailAlertSettings();
  const { status } = vm;
  // Covers two cases: the status was not read yet, or it says that alerts are not offered. The
  // rows rely on this line for a status that is not null.
  if (!status?.isOffered) return null;
  const props = { state, actions, status };
  const { verified, email, lastError } = status;
  // The conditions are separate, so rows combine. An unverified address that waits for its code
  // shows the remove row and the code row; a verified one shows the sending rows and the remove
  // row. With 'state_unreadable' neither the code row nor the address row is drawn, so no new
  // address can be entered until the settings can be read.
  return (
    <SettingsPanel
      id="settings.email-alerts"
      title="Email Alerts"
      description="Get the same expiry and reminder alerts by email, so they reach you when you are away from this computer."
    >
      {lastError ? <ProblemRow code={lastError} /> : null}
      {verified ? <SendingRows {...props} /> : null}
      {email ? <RemoveRow {...props} /> : null}
      {verified || lastError === 'state_unreadable' ? null : state.isWaiting ? (
        <CodeRow {...props} />
      ) : (
        <AddressRow {...props} />
      )}
    </SettingsPanel>
  );
}

function ProblemRow({ code }: { code: string }) {
  // The spread hands over title and detail, so the names in the description must stay those of the
  // props of SettingsRowMain.
  return (
    <SettingsRow>
      <SettingsRowMain icon="error" tone="warning" {...describeSendingProblem(code)} />
      <Badge tone="warning">Paused</Badge>
    </SettingsRow>
  );
}

function SendingRows({ state, actions, status }: RowProps) {
  // The switch shows the stored value, not the press: it moves once setEnabled has ended and the
  // status was read again. With queued at 0 the second row says that nothing waits and its button
  // is disabled; with 3 it shows the count and the button works unless a request is running.
  const { enabled, email, queued, lastSentAt } = status;
  return (
    <>
      <SettingsRow>
        <SettingsRowMain
          icon="outgoing_mail"
          title="Email alerts from this device"
          detail={`Sent to ${email}. Unsubscribing from an alert email stops them as well.`}
        />
        <Switch
          id="settings-email-alerts"
          aria-label="Email alerts from this device"
          stateLabel={enabled ? 'On' : 'Off'}
          checked={enabled}
          onChange={(isOn) => void actions.setEnabled(isOn)}
        />
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain
          icon="schedule_send"
          title={queued > 0 ? `${countOf(queued, 'alert')} waiting to send` : 'Nothing waiting'}
          detail={`${describeLastSent(lastSentAt)}. Alerts wait here until they are due, and keep waiting if the machine is offline.`}
        />
        <Button
          variant="secondary"
          size="sm"
          disabled={state.isBusy || queued === 0}
          onClick={() => void actions.sendDueNow()}
        >
          Send due now
        </Button>
      </SettingsRow>
    </>
  );
}

/**
 * Depends on an address being present, not on its being verified, so a person can also drop one
 * that still waits for its code.
 */
function RemoveRow({ state, actions }: RowProps) {
  return (
    <SettingsRow>
      <SettingsRowMain
        icon="mail_off"
        title="Use a different address"
        detail="Forgets the address here and on your paired devices when they next sync, and clears anything queued."
      />
      <Button variant="secondary" size="sm" disabled={state.isBusy} onClick={() => void actions.forget()}>
        Remove
      </Button>
    </SettingsRow>
  );
}

/**
 * Offers two ways to the same end: the button in the email, which the hook notices by polling, and
 * the typed code, which goes through confirmCode.
 */
function CodeRow({ state, actions, status }: RowProps) {
  const { pendingEmail, pendingMatchWord: word } = status;
  // With a match word, the person is told to compare it with the page that the email opens.
  // Without one, that part of the text is left out.
  const detail = word
    ? `Sent to ${pendingEmail}. If you tap Confirm in that email, the page must show ${word} — if it shows anything else, someone else typed your address and you should close it. Or enter the code below. Both expire in 15 minutes.`
    : `Sent to ${pendingEmail}. Tap Confirm in that email, or enter the code below. Both expire in 15 minutes.`;
  // In the code field, other characters go before the cut. A pasted '123 456' becomes '123456';
  // cutting first would keep '123 45' and lose the last digit.
  return (
    <SettingsRow>
      <SettingsRowMain icon="pin" title="Tap Confirm in the email, or enter the code" detail={detail} />
      <Stack direction="row" gap="sm" align="end" style={BELOW}>
        <TextInput
          id="settings-email-alerts-code"
          label="Verification code"
          inputMode="numeric"
          placeholder="123456"
          style={{ width: 150 }}
          value={state.code}
          // An e-mail may show it in two halves.
          onChange={({ target }) => actions.setCode(target.value.replace(/\D/g, '').slice(0, CODE_LENGTH))}
        />
        <Button
          size="sm"
          disabled={state.isBusy || state.code.length !== CODE_LENGTH}
          onClick={() => void actions.confirmCode()}
        >
          Confirm
        </Button>
        <Button
          variant="secondary"
          size="sm"
          disabled={state.isBusy}
          onClick={() => void actions.resendCode()}
        >
          Resend code
        </Button>
        <Button variant="secondary" size="sm" disabled={state.isBusy} onClick={actions.changeAddress}>
          Change address
        </Button>
      </Stack>
    </SettingsRow>
  );
}

/**
 * Also appears after Change address, with the pending address filled in. The field keeps the text
 * as typed, while the button tests it trimmed, so blanks alone do not enable it; sendCode trims
 * again before it asks.
 */
function AddressRow({ state, actions }: RowProps) {
  return (
    <SettingsRow>
      <SettingsRowMain
        icon="alternate_email"
        title="Send alerts to"
        detail="We email a 6-digit code once, to prove the address is yours. From then on this device sends our alert service your address, and each alert's type and date — never a document's name or contents."
      />
      <Stack direction="row" gap="sm" align="end" style={BELOW}>
        <TextInput
          id="settings-email-alerts-address"
          type="email"
          label="Email address for alerts"
          placeholder="you@example.com"
          style={{ width: 320 }}
          value={state.address}
          onChange={({ target }) => actions.setAddress(target.value)}
        />
        <Button
          size="sm"
          disabled={state.isBusy || state.address.trim() === ''}
          onClick={() => void actions.sendCode()}
        >
          Send code
        </Button>
      </Stack>
    </SettingsRow>
  );
}
