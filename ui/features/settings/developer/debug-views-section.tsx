/*
 * Draws one switch for each debug view and saves a change at once through the function it is
 * given. The component keeps no copy of the settings, so a switch shows its new position only when
 * the parent passes new values.
 */
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { Switch } from '../../../components/switch.tsx';
import { SettingsPanel } from '../settings-panel.tsx';
import type { SaveSettingsSection } from '../use-section-save.ts';

/**
 * Each key must name a boolean field of the debug settings, because it is used both to read the
 * value and to save it. The const assertion keeps the keys as literal types, which lets the
 * compiler check that lookup.
 */
const VIEWS = [
  {
    key: 'showReaderOutput',
    id: 'settings-debug-reader-output',
    icon: 'bug_report',
    title: 'Show Raw Reader Text',
    label: 'Show raw reader text',
    detail: 'Only turn this on while troubleshooting extraction results.',
  },
  {
    key: 'readerComparison',
    id: 'settings-debug-parser-shadow',
    icon: 'rule_settings',
    title: 'Show Reader Comparison',
    label: 'Show reader comparison',
    detail:
      'Korvano uses the new local reader first. Turn this on to show reader component results in document detail.',
  },
] as const;

/** For who wants to know how a document was read: its page tells more with these. */
export function DebugViewsSection({
  settings,
  save,
}: {
  settings: KnownSettings['debug'];
  save: SaveSettingsSection;
}) {
  // Only the switched key is sent: turning on the first view calls save('debug', {
  // showReaderOutput: true }), without the value of the other one.
  return (
    <SettingsPanel
      id="settings.debug-views"
      title="Debug Views"
      description="Extra output rendered into document detail. Off in every build until you turn it on here."
    >
      {VIEWS.map(({ key, id, icon, title, label, detail }) => (
        <SettingsRow key={key}>
          <SettingsRowMain icon={icon} title={title} detail={detail} />
          <Switch
            id={id}
            aria-label={label}
            stateLabel={settings[key] ? 'On' : 'Off'}
            checked={settings[key]}
            onChange={(isOn) => void save('debug', { [key]: isOn })}
          />
        </SettingsRow>
      ))}
    </SettingsPanel>
  );
}
