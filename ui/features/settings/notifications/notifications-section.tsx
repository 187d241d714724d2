/*
 * Shows the notification switches and saves each one as soon as it is turned. The rows are data:
 * the key of a row names both the setting that it reads and the one that it writes, so one piece
 * of markup serves them all. No copy of the settings is held here, so a switch moves when the
 * settings prop changes.
 */
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { Switch } from '../../../components/switch.tsx';
import { SettingsPanel } from '../settings-panel.tsx';
import type { SaveSettingsSection } from '../use-section-save.ts';

type Settings = KnownSettings['notifications'];

interface NotificationsSectionProps {
  readonly settings: Settings;
  readonly save: SaveSettingsSection;
}

const PRIVATE_TEXT = 'Hide document names and providers in OS notifications';

/** What the person is told of, and how much of it the desktop may show. */
export function NotificationsSection({ settings, save }: NotificationsSectionProps) {
  const { desktopNotifications } = settings;
  // The closing 'as const' keeps each key a literal type, which settings[key] needs to be checked
  // against the settings.
  const rows = [
    {
      key: 'expiryAlerts',
      id: 'settings-expiry-alerts',
      icon: 'notifications_active',
      title: 'Expiry Alerts',
      detail: 'Notify 30, 7, and 1 day before a document, card, or renewal date — and on the day itself',
    },
    {
      key: 'processingAlerts',
      id: 'settings-processing-alerts',
      icon: 'rule_settings',
      title: 'Processing Alerts',
      detail: 'Notify when imports, smart details, or search need attention',
    },
    {
      key: 'desktopNotifications',
      id: 'settings-desktop-notifications',
      icon: 'desktop_windows',
      title: 'Desktop Notifications',
      detail: 'Show OS-level notifications in addition to the Korvano inbox',
    },
    {
      key: 'privacyMode',
      id: 'settings-private-notifications',
      icon: 'privacy_tip',
      title: 'Private Desktop Text',
      detail: desktopNotifications
        ? PRIVATE_TEXT
        : `${PRIVATE_TEXT} — available once Desktop Notifications is on`,
    },
  ] as const;
  // Just the changed key is sent: turning off the first row calls save('notifications', {
  // expiryAlerts: false }). The private text switch is disabled while desktop notifications are
  // off, yet it goes on showing its stored value.
  return (
    <SettingsPanel id="settings.notifications" title="Notifications">
      {rows.map(({ key, id, icon, title, detail }) => (
        <SettingsRow key={key}>
          <SettingsRowMain icon={icon} title={title} detail={detail} />
          <Switch
            id={id}
            aria-label={title}
            stateLabel={settings[key] ? 'On' : 'Off'}
            checked={settings[key]}
            disabled={key === 'privacyMode' && !desktopNotifications}
            onChange={(isOn) => void save('notifications', { [key]: isOn })}
          />
        </SettingsRow>
      ))}
    </SettingsPanel>
  );
}
