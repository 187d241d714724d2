/*
 * Lists the feature flags with a switch for each, and below them the buttons to restart, to reset
 * and to hide these settings. All data and actions come from useDeveloperFlags, and the panel
 * decides only what is drawn. A switch hands its key and new position to the hook, whose changed
 * state then returns as new rows and as the request to restart.
 */
import { Button } from '../../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { Switch } from '../../../components/switch.tsx';
import { SettingsPanel } from '../settings-panel.tsx';
import type { DeveloperFlags } from './use-developer-flags.ts';

/**
 * The mark "(overridden)" goes by whether a flag has a stored override, not by whether its value
 * differs. A flag that is off by default, switched on and then off again, is still marked, and the
 * reset button stays enabled until the overrides are cleared.
 */
export function FeatureFlagsPanel({ state, vm, actions }: DeveloperFlags) {
  return (
    <SettingsPanel
      id="settings.feature-flags-developer"
      title="Feature Flags"
      description="Developer feature flags stored on this device. Changes take effect after restarting Korvano."
    >
      {vm.flagRows.map(({ key, description, effectiveValue, label, overridden }) => (
        <SettingsRow key={key}>
          <SettingsRowMain
            icon="flag"
            title={label}
            detail={overridden ? `${description} (overridden)` : description}
          />
          <Switch
            id={`feature-flag-${key}`}
            aria-label={label}
            stateLabel={effectiveValue ? 'On' : 'Off'}
            checked={effectiveValue}
            onChange={(isOn) => actions.handleToggleFlag(key, isOn)}
          />
        </SettingsRow>
      ))}
      <SettingsRow>
        {state.restartRequired ? (
          <>
            <StatusLine message="Restart Korvano to apply feature flag changes." />
            <Button size="sm" onClick={() => actions.handleRestartApp()}>
              Restart App Now
            </Button>
          </>
        ) : null}
        <Button
          size="sm"
          variant="secondary"
          disabled={!vm.hasOverrides}
          onClick={() => actions.handleResetOverrides()}
        >
          Reset to Defaults
        </Button>
        <Button size="sm" variant="secondary" onClick={() => actions.handleHideDeveloperSettings()}>
          Hide Developer Settings
        </Button>
      </SettingsRow>
    </SettingsPanel>
  );
}
