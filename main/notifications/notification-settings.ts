import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';

/** Each is on until the person switches it off. */
const NOTIFICATION_DEFAULTS = {
  expiryAlerts: true,
  processingAlerts: true,
  backupAlerts: true,
  desktopNotifications: true,
  /** The desktop, which others may see, shows no names. */
  privacyMode: true,
};

type Switch = keyof typeof NOTIFICATION_DEFAULTS;
export type NotificationSettings = Readonly<Record<Switch, boolean>>;

/** The first rule that fits decides which switch a type of notification belongs to. */
const SWITCH_RULES: readonly (readonly [Switch, RegExp])[] = [
  ['expiryAlerts', /^expiry|^reminder$|^document_reminder$/],
  ['backupAlerts', /^backup|recovery/],
  ['processingAlerts', /^(?:processing|import|maintenance|metadata)|index|setup/],
];

export function readNotificationSettings(stored: unknown): NotificationSettings {
  const section: JsonRecord = membersOf(stored);
  const settings: Record<Switch, boolean> = { ...NOTIFICATION_DEFAULTS };
  for (const name of Object.keys(settings) as Switch[]) settings[name] = section[name] !== false;
  return settings;
}

/** A type that belongs to no switch is always enabled. */
export function isTypeEnabled(type: string, settings: NotificationSettings): boolean {
  const normalized = type.trim().toLowerCase();
  const rule = SWITCH_RULES.find(([, form]) => form.test(normalized));
  return !rule || settings[rule[0]];
}
