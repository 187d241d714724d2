import { getBridge } from './bridge.ts';

/** Reports a usage event. The main process decides whether anything is sent; a failure concerns nobody. */
export function trackEvent(name: string, properties: Record<string, unknown> = {}): void {
  try {
    getBridge()
      .analytics.track(name, properties)
      .catch(() => {});
  } catch {
    // Outside the application's window there is nobody to tell.
  }
}
