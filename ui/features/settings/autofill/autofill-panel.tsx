/*
 * Draws the settings for filling logins into web pages from what useAutofillSettings gives.
 * AutofillPanel chooses between the rows, a notice that the feature is absent, and an empty panel.
 * The rows keep no state of their own: a click calls an action, the hook merges the bridge's
 * answer into its state, and the panel renders again. While an action runs, isBusy disables the
 * switch and the buttons that would start another one.
 */
import type { AutofillState, ExtensionBrowser } from '@korvano/shared/bridge/autofill.ts';
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { Stack } from '../../../components/stack.tsx';
import { Switch } from '../../../components/switch.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import { formatDate } from '../../shared/formats.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import { findingOf } from './registration-texts.ts';
import { type AutofillSettings, useAutofillSettings } from './use-autofill-settings.ts';

/** The words need the whole width, and the field stands under them, beside the icon. */
const BELOW = { flexBasis: '100%', paddingInlineStart: 50 };

/**
 * The record is keyed by the whole browser type, so a new kind of browser without a label here
 * fails the type check.
 */
const BROWSERS: Readonly<Record<ExtensionBrowser, string>> = {
  chromium: 'Chrome, Edge and Brave',
  firefox: 'Firefox',
};

/**
 * Here autofill can't be null: AutofillPanel renders the rows only once the state has been read,
 * so they need no check of their own.
 */
interface RowProps extends Pick<AutofillSettings, 'state' | 'actions'> {
  readonly autofill: AutofillState;
}

/** Filling logins into web pages, and why that can't work where it can't. */
export function AutofillPanel() {
  const { state, vm, actions } = useAutofillSettings();
  // A null autofill has several causes. While the state is being read, or after an ordinary
  // failure, isOffered is still true and the panel stays empty; only when it has turned false does
  // the notice appear. Without this distinction the notice would flash up at each opening.
  const { autofill, isOffered } = vm;
  return (
    <SettingsPanel id="settings.autofill" title="Logins in your browser">
      {autofill ? (
        <Rows state={state} actions={actions} autofill={autofill} />
      ) : isOffered ? null : (
        <SettingsRow>
          <SettingsRowMain
            icon="extension_off"
            title="Not part of this version"
            detail="This version of Korvano doesn't fill logins into web pages. You can copy them from Passwords & cards."
          />
        </SettingsRow>
      )}
    </SettingsPanel>
  );
}

/**
 * Registration and the field for a new ID show only while filling is on. Allowed extensions and
 * approvals stay listed when it is off, so they can still be withdrawn.
 */
function Rows({ state, actions, autofill }: RowProps) {
  const { enabled, extensionIds, pairings } = autofill;
  // Joins both lists into one, Chromium first: one ID "a" there and "b@c" under Firefox give two
  // entries, each with its browser. The browser has to travel along, because the row key and
  // removeExtension need both.
  const allowed = (['chromium', 'firefox'] as const).flatMap((browser) =>
    extensionIds[browser].map((id) => ({ browser, id })),
  );
  // Approvals are keyed and taken back by the full fingerprint, while the page shows only its
  // first 16 characters in groups of four: "0123456789abcdef…" reads "0123-4567-89AB-CDEF".
  // Passing the shown form to unpair would not name the same value.
  return (
    <>
      <SettingsRow>
        <SettingsRowMain
          icon="password"
          title="Fill logins into web pages"
          detail="The Korvano extension gets the login of the page you are on, once you have confirmed it here with your fingerprint or master password."
        />
        <Switch
          id="settings-autofill"
          aria-label="Fill logins into web pages"
          stateLabel={enabled ? 'On' : 'Off'}
          checked={enabled}
          disabled={state.isBusy}
          onChange={(isOn) => void actions.setEnabled(isOn)}
        />
      </SettingsRow>
      {enabled ? <RegistrationRow state={state} actions={actions} autofill={autofill} /> : null}
      {allowed.map(({ browser, id }) => (
        <SettingsRow key={`${browser} ${id}`}>
          <SettingsRowMain icon="extension" title={`Extension for ${BROWSERS[browser]}`} detail={id} />
          <Button
            variant="secondary"
            size="sm"
            aria-label={`Remove the extension ${id}`}
            disabled={state.isBusy}
            onClick={() => void actions.removeExtension(id, browser)}
          >
            Remove
          </Button>
        </SettingsRow>
      ))}
      {pairings.map(({ fingerprint, pairedAt }) => (
        <SettingsRow key={fingerprint}>
          <SettingsRowMain
            icon="link"
            title={`Approved ${formatDate(pairedAt)}`}
            detail={`Extension fingerprint ${shownFingerprint(fingerprint)}`}
          />
          <Button
            variant="secondary"
            size="sm"
            aria-label={`Take back the approval of ${shownFingerprint(fingerprint)}`}
            disabled={state.isBusy}
            onClick={() => void actions.unpair(fingerprint)}
          >
            Take back
          </Button>
        </SettingsRow>
      ))}
      {enabled ? <AddRow state={state} actions={actions} /> : null}
    </>
  );
}

function RegistrationRow({ state, actions, autofill }: RowProps) {
  const { registration } = autofill;
  // One finding is shown at a time, even with several problems. Once it is mended, the answer
  // brings a new registration and the next finding takes this row.
  const finding = findingOf(registration);
  if (!finding) {
    // Only registered browsers are named: with Chrome registered and another one not, the detail
    // reads "Chrome".
    const ready = registration.browsers.filter(({ registered }) => registered);
    return (
      <SettingsRow>
        <SettingsRowMain
          icon="check_circle"
          title="Your browsers can find Korvano"
          detail={ready.map(({ browser }) => browser).join(', ')}
        />
      </SettingsRow>
    );
  }
  // The button depends on isMendable, since repair can't help with a missing part or an
  // unsupported system. For a missing extension ID the remedy is the field further down.
  return (
    <SettingsRow>
      <SettingsRowMain icon="warning" tone="warning" title={finding.title} detail={finding.detail} />
      {finding.isMendable ? (
        <Button variant="secondary" size="sm" disabled={state.isBusy} onClick={() => void actions.repair()}>
          Set up
        </Button>
      ) : null}
    </SettingsRow>
  );
}

/**
 * The text lives in the hook as newId, which lets addExtension clear it after a success. Input
 * made of spaces alone leaves the button disabled, and the field itself stays editable while an
 * action runs.
 */
function AddRow({ state, actions }: Omit<RowProps, 'autofill'>) {
  return (
    <SettingsRow>
      <SettingsRowMain
        icon="add"
        title="Allow an extension"
        detail="Its ID stands on your browser's page of extensions."
      />
      <Stack direction="row" gap="sm" align="end" style={BELOW}>
        <TextInput
          id="settings-autofill-extension"
          label="Extension ID"
          style={{ width: 360 }}
          value={state.newId}
          onChange={({ target }) => actions.setNewId(target.value)}
        />
        <Button
          size="sm"
          disabled={state.isBusy || state.newId.trim() === ''}
          onClick={() => void actions.addExtension()}
        >
          Allow
        </Button>
      </Stack>
    </SettingsRow>
  );
}

/** As the question shows it in which the person approved the extension. */
const shownFingerprint = (fingerprint: string): string =>
  (fingerprint.slice(0, 16).toUpperCase().match(/.{4}/g) ?? []).join('-');
