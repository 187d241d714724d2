import type { Services } from '../build-steps.ts';

/** A timer stands still while the computer sleeps: what became due meanwhile is told as soon as it wakes. */
export function remindInTime({ reminderNotifier, powerMonitor }: Services): void {
  reminderNotifier.start();
  powerMonitor.on('resume', () => reminderNotifier.runSweep());
}
