/*
 * Shows how the vault is opened and locked, and leads to the change of password and recovery key.
 * Values come from the security settings and the presenter's biometric state, and changes go back
 * through the presenter's actions. The biometric button can lose the keyboard focus while it
 * works, so an effect finds it by its id and gives the focus back.
 */
import type { SecuritySettings } from '@korvano/shared/bridge/settings.ts';
import { useEffect, useRef } from 'react';
import { Button } from '../../components/button.tsx';
import { NativeSelect } from '../../components/native-select.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { Switch } from '../../components/switch.tsx';
import { SettingsPanel } from './settings-panel.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

/**
 * The button and the focus effect must share this id, since the effect looks the button up in the
 * document.
 */
const BIOMETRIC_BUTTON = 'settings-biometric';
/**
 * A select gives its value as text, so 'Never' comes back as '0' and is turned into this number
 * before handleSetAutoLock gets it.
 */
const NEVER = 0;
const AUTO_LOCK_MINUTES = [1, 5, 10, 15, 30, NEVER];

interface SecuritySettingsPanelProps extends Pick<SettingsPresenter, 'vm' | 'actions'> {
  readonly security: SecuritySettings;
  readonly onOpenCredentials: () => void;
}

export function SecuritySettingsPanel({
  vm,
  actions,
  security,
  onOpenCredentials,
}: SecuritySettingsPanelProps) {
  const { biometric } = vm;
  useFocusAfterWork(BIOMETRIC_BUTTON, biometric.busy);
  const toggle = biometric.enrolled ? 'Turn off' : 'Turn on';
  // Made a number because includes compares strictly: a stored '10' would not match 10. A stored
  // 20 is not in the list and is put in front, so the choices read 20, 1, 5, 10, 15, 30 and Never,
  // and the select has an option for its value.
  const minutes = Number(security.autoLockMinutes);
  // Another build may have stored a time that is none of ours: it is shown as it is.
  const options = AUTO_LOCK_MINUTES.includes(minutes) ? AUTO_LOCK_MINUTES : [minutes, ...AUTO_LOCK_MINUTES];
  return (
    <SettingsPanel
      id="settings.unlock-auto-lock"
      title="Unlock & auto-lock"
      description="How this vault opens, and when it closes itself again."
    >
      <SettingsRow>
        <SettingsRowMain
          icon="fingerprint"
          title="Unlock with biometrics"
          detail={biometricDetail(biometric)}
        />
        <Button
          variant="secondary"
          size="sm"
          id={BIOMETRIC_BUTTON}
          aria-label={`${toggle} biometrics`}
          isLoading={biometric.busy}
          disabled={!biometric.available}
          onClick={() => void actions.handleToggleBiometric()}
        >
          {toggle}
        </Button>
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain icon="timer" title="Automatic Lock" detail="Lock vault after inactivity" />
        <NativeSelect
          size="sm"
          aria-label="Automatic lock"
          value={minutes}
          onChange={(change) => void actions.handleSetAutoLock(Number(change.target.value))}
        >
          {options.map((option) => (
            <option key={option} value={option}>
              {option === NEVER ? 'Never' : `${option} min`}
            </option>
          ))}
        </NativeSelect>
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain
          icon="blur_on"
          title="Privacy Blur"
          detail="Blur document previews until you show them"
        />
        <Switch
          id="settings-privacy-blur"
          aria-label="Privacy Blur"
          stateLabel={security.privacyBlur ? 'On' : 'Off'}
          checked={security.privacyBlur}
          onChange={(isOn) => void actions.handleTogglePrivacyBlur(isOn)}
        />
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain
          icon="key"
          title="Password & recovery key"
          detail="Change your master password, or replace the recovery key that can reset it."
        />
        <Button variant="secondary" size="sm" onClick={onOpenCredentials}>
          Change…
        </Button>
      </SettingsRow>
    </SettingsPanel>
  );
}

/** A button that is disabled while it works loses the keyboard's place; this gives it back. */
function useFocusAfterWork(buttonId: string, isBusy: boolean): void {
  // A ref and not state, since remembering the former value should not draw anything again.
  const wasBusy = useRef(false);
  useEffect(() => {
    // True just on the run in which the work ends. On mount the former value is false, so the page
    // does not open with the focus pulled to this button.
    const hasEnded = wasBusy.current && !isBusy;
    // Has to follow the comparison; set earlier, it would compare isBusy with itself and the end
    // would go unnoticed.
    wasBusy.current = isBusy;
    // The body is the active element when no control has the focus. A person who has moved on to
    // another control meanwhile is left there.
    if (hasEnded && document.activeElement === document.body) document.getElementById(buttonId)?.focus();
  }, [buttonId, isBusy]);
}

function biometricDetail({ available, enrolled }: SettingsPresenter['vm']['biometric']): string {
  // Comes first because the next test would tell a person who has enrolled that the computer has
  // no sensor. In both cases the button is disabled, so the text has to give the reason.
  if (enrolled && !available) return 'Your fingerprint or face can’t be checked now.';
  if (!available) return 'This computer has no fingerprint or face sensor that Korvano can use.';
  return enrolled
    ? 'Your fingerprint or face opens this vault.'
    : 'Open this vault with your fingerprint or face.';
}
