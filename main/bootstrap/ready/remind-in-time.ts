import { inBackground } from '../../background/window-first.ts';
import { tellWhatIsDue } from '../../notifications/tell-what-is-due.ts';
import type { Services } from '../build-steps.ts';

/** A timer stands still while the computer sleeps: what became due meanwhile is told as soon as it wakes. */
export function remindInTime(services: Services): void {
  const sweep = () => void inBackground(() => tellWhatIsDue(services));
  services.reminderNotifier.start(undefined, sweep);
  services.powerMonitor.on('resume', sweep);
}
