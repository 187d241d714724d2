import { FIRST_SCREEN_MS } from '../../background/after-first-screen.ts';
import type { Services } from '../build-steps.ts';

/** Looks for a newer release once the window stands, and then every hour. */
export function keepUpToDate({ autoUpdateService }: Services): void {
  setTimeout(() => autoUpdateService.start(), FIRST_SCREEN_MS).unref();
}
