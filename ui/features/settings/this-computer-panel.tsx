/*
 * Puts together the settings category for this installation: version and updates, theme, disk
 * usage, autofill and the diagnostic logs. The theme and the logs are drawn here from props, and
 * their changes go back through the presenter's actions. The other panels are mounted without
 * props, so nothing from this component reaches them.
 */
import { THEME_SOURCES, type ThemeSource } from '@korvano/shared/bridge/appearance.ts';
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { Button } from '../../components/button.tsx';
import { NativeSelect } from '../../components/native-select.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { AutofillPanel } from './autofill/autofill-panel.tsx';
import { SettingsPanel } from './settings-panel.tsx';
import { InstallationPanels } from './updates/installation-panels.tsx';
import { LocalDiskUsagePanel } from './updates/local-disk-usage-panel.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

/**
 * The `Record` type demands a label for each `ThemeSource`, so a new theme does not compile until
 * it is named here. The order of the options comes from `THEME_SOURCES`, not from this object.
 */
const THEME_LABELS: Readonly<Record<ThemeSource, string>> = {
  light: 'Light',
  dark: 'Dark',
  system: 'Like this computer',
};

interface ThisComputerPanelProps {
  readonly appearance: AppSettings['appearance'];
  /**
   * While the folder is being opened the button is disabled and renamed, which prevents a second
   * request on top of the first.
   */
  readonly state: Pick<SettingsPresenter['state'], 'isOpeningLogs'>;
  readonly actions: Pick<SettingsPresenter['actions'], 'setAppearanceTheme' | 'handleOpenDiagnosticLogs'>;
}

/** What belongs to Korvano on this computer rather than to the vault. */
export function ThisComputerPanel({ appearance, state, actions }: ThisComputerPanelProps) {
  // The stored theme is matched against the known ones, so the select always has an option for its
  // value. `dark` stays `dark`, while an unknown value is shown as `light`; it is not overwritten
  // until the person picks something.
  const theme = THEME_SOURCES.find((source) => source === appearance.theme) ?? 'light';
  // The cast of `target.value` further down holds because the options are built from
  // `THEME_SOURCES` alone.
  return (
    <>
      <InstallationPanels />
      <SettingsPanel
        id="settings.appearance"
        title="Appearance"
        description="Applies to Korvano on this computer only."
      >
        <SettingsRow>
          <SettingsRowMain icon="palette" title="Theme" detail="Light or dark." />
          <NativeSelect
            id="settings-appearance-theme"
            size="sm"
            aria-label="Theme"
            value={theme}
            onChange={({ target }) => void actions.setAppearanceTheme(target.value as ThemeSource)}
          >
            {THEME_SOURCES.map((source) => (
              <option key={source} value={source}>
                {THEME_LABELS[source]}
              </option>
            ))}
          </NativeSelect>
        </SettingsRow>
      </SettingsPanel>
      <LocalDiskUsagePanel />
      <AutofillPanel />
      <SettingsPanel id="settings.diagnostics" title="When something goes wrong">
        <SettingsRow>
          <SettingsRowMain
            icon="description"
            title="Diagnostic logs"
            detail="Opens this computer's Korvano log folder. Useful when someone is helping you with a problem."
          />
          <Button
            variant="secondary"
            size="sm"
            disabled={state.isOpeningLogs}
            onClick={() => void actions.handleOpenDiagnosticLogs()}
          >
            {state.isOpeningLogs ? 'Opening…' : 'Open Diagnostic Logs'}
          </Button>
        </SettingsRow>
      </SettingsPanel>
    </>
  );
}
