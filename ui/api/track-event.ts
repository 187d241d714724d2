import { getBridge } from './bridge.ts';

interface Analytics {
  track(eventName: string, properties: Readonly<Record<string, unknown>>): Promise<unknown>;
}

/** Reports a usage event, in builds that know usage events. A failure concerns nobody. */
export function trackEvent(name: string, properties: Readonly<Record<string, unknown>> = {}): void {
  try {
    const { analytics } = getBridge() as { analytics?: Analytics };
    analytics?.track(name, properties).catch(() => {});
  } catch {
    // Outside the application's window there is nobody to tell.
  }
}
