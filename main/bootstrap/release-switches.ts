import type { Application } from '@korvano/platform/application.ts';

/** They would open the page, and with it an unlocked vault, to another program. */
const REFUSED_RELEASE_SWITCHES = [
  'remote-debugging-port',
  'remote-debugging-pipe',
  'remote-allow-origins',
  'auto-open-devtools-for-tabs',
  'no-sandbox',
  'disable-web-security',
  'js-flags',
];

/** The first switch of the command line that a released build does not start with. */
export function refusedReleaseSwitch(application: Pick<Application, 'hasSwitch'>): string | undefined {
  return REFUSED_RELEASE_SWITCHES.find((name) => application.hasSwitch(name));
}
