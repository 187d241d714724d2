/*
 * Lists what leaves the person's devices and offers switches for analytics and crash reports. The
 * switches hold no state of their own: they show the `telemetry` they are given, and a change goes
 * out through `save`, so a switch moves once its owner passes new values down. The app info
 * fetched after mounting affects nothing but the explanation beside the crash report switch.
 */
import type { AppInfo } from '@korvano/shared/bridge/diagnostics.ts';
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { Switch } from '../../components/switch.tsx';
import { SettingsPanel } from './settings-panel.tsx';
import type { SaveSettingsSection } from './use-section-save.ts';

interface SharingPanelProps {
  readonly telemetry: KnownSettings['telemetry'];
  /**
   * Called with the section name, the changed field and the message to fall back on. The result is
   * not looked at here, so reporting a failure is left to `save`.
   */
  readonly save: SaveSettingsSection;
}

/** What the person lets the maker learn. */
export function SharingPanel({ telemetry, save }: SharingPanelProps) {
  // Null until the answer is there. The note that this build sends no reports needs a loaded info
  // that says so; until then the ordinary explanation stands.
  const [info, setInfo] = useState<AppInfo | null>(null);
  useEffect(() => {
    // Asked once per mount. A failure is swallowed on purpose, since it costs only the special
    // note and both switches work without it.
    getBridge()
      .diagnostics.getAppInfo()
      .then(setInfo, () => {});
  }, []);
  // Each switch sends only its own field, so turning one does not write back a possibly outdated
  // value of the other.
  const { analyticsEnabled, crashReportingEnabled } = telemetry;
  // The facts in this list are fixed text and follow neither the switches nor the app info.
  // Whoever changes what the program sends has to change these sentences as well. The crash report
  // switch stays usable in a build that sends none; only its explanation differs.
  return (
    <SettingsPanel id="settings.privacy-diagnostics" title="What Korvano shares">
      <ul className="sharingFacts">
        <li>
          <strong>Your documents and passwords</strong> never leave your own devices: this one, and any you
          pair it with over your Wi-Fi. Cloud reading is the one exception.
        </li>
        <li>
          <strong>Cloud reading</strong> is off until you turn it on on a paired phone. Then page images of
          the documents added there are sent to be read, and nothing is kept.
        </li>
        <li>
          <strong>Analytics, crash reports, email alerts and feedback</strong> are off until you choose them.
          Apart from these, Korvano collects nothing.
        </li>
        <li>
          <strong>Updates and AI models</strong> are looked for and downloaded. This carries nothing about you
          or your documents.
        </li>
      </ul>
      <SettingsRow>
        <SettingsRowMain
          icon="bar_chart"
          title="Anonymous Analytics"
          detail="Anonymous usage counts only — never document content or personal data. You can turn it off at any time."
        />
        <Switch
          id="settings-analytics-enabled"
          aria-label="Anonymous Analytics"
          stateLabel={analyticsEnabled ? 'On' : 'Off'}
          checked={analyticsEnabled}
          onChange={(isOn) =>
            void save(
              'telemetry',
              { analyticsEnabled: isOn },
              { fallbackError: 'Could not save the analytics preference.' },
            )
          }
        />
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain
          icon="bug_report"
          title="Automatic Crash Reports"
          detail={
            info && !info.crashReportingConfigured
              ? 'This build sends no crash reports, whatever you choose here.'
              : 'Where in the program an error happened, and its kind — never what you were working on.'
          }
        />
        <Switch
          id="settings-crash-reporting-enabled"
          aria-label="Automatic Crash Reports"
          stateLabel={crashReportingEnabled ? 'On' : 'Off'}
          checked={crashReportingEnabled}
          onChange={(isOn) =>
            void save(
              'telemetry',
              { crashReportingEnabled: isOn },
              { fallbackError: 'Could not save the crash reporting preference.' },
            )
          }
        />
      </SettingsRow>
    </SettingsPanel>
  );
}
