/**
 * Holds the introduction's texts and icon names as plain data, which IntroWalkthrough draws by
 * index. The order of the array is the order of the steps, and each entry also gets a progress
 * dot, so a new step needs no new markup there. An `id` is the React key of its step and dot and
 * must be unique in the list; within `points` the icon is the key, so one step must not use the
 * same icon for two points.
 */
export interface IntroStep {
  readonly id: string;
  readonly icon: string;
  readonly eyebrow: string;
  readonly title: string;
  readonly body: string;
  readonly points: readonly { readonly icon: string; readonly label: string }[];
}

/**
 * Whichever entry stands last is shown with the closing hint and the Create My Vault button, so
 * its text should lead into choosing a password.
 */
export const INTRO_STEPS: readonly IntroStep[] = [
  {
    id: 'welcome',
    icon: 'folder_open',
    eyebrow: 'Welcome to Korvano',
    title: 'A quiet place for your important papers',
    body: 'Passports, policies, contracts, certificates. Keep them together, and have the right one at hand when it counts.',
    points: [
      { icon: 'description', label: 'PDFs, scans, photos and office files' },
      { icon: 'fact_check', label: 'Names, dates and numbers are read for you' },
      { icon: 'folder', label: 'Folders that follow your own order' },
    ],
  },
  {
    id: 'private',
    icon: 'lock',
    eyebrow: 'Private from the start',
    title: 'Nothing leaves this computer unless you send it',
    body: 'Your documents are encrypted here and read here. There is no account to open, and no copy anywhere else.',
    points: [
      { icon: 'encrypted', label: 'Every file is encrypted before it is saved' },
      { icon: 'cloud_off', label: 'It works without an internet connection' },
      { icon: 'visibility_off', label: 'We cannot look inside, even if you ask us to' },
    ],
  },
  {
    id: 'keys',
    icon: 'key',
    eyebrow: 'Two keys, both yours',
    title: 'A password for every day, a key for emergencies',
    body: 'You choose a master password now. Then you get a recovery key, the only other way in. Keep it somewhere safe.',
    points: [
      { icon: 'password', label: 'The master password opens your vault' },
      { icon: 'vpn_key', label: 'The recovery key helps if you forget it' },
      { icon: 'lock_clock', label: 'The vault locks itself when you are away' },
    ],
  },
];

export const INTRO_CLOSING_HINT = 'It takes about a minute.';
