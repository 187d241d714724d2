import { getBridge } from './bridge.ts';

/** Raises a usage event. Whether it leaves this computer is the person's decision; a failure concerns nobody. */
export function trackEvent(name: string, properties: Readonly<Record<string, unknown>> = {}): void {
  try {
    getBridge()
      .analytics.track(name, properties)
      .catch(() => {});
  } catch {
    // Outside the application's window there is nobody to tell.
  }
}
