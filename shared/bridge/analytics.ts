export interface AnalyticsApi {
  /** Raises a usage event; whether it leaves this computer is the person's decision. */
  track(eventName: string, properties?: Readonly<Record<string, unknown>>): Promise<{ readonly ok: boolean }>;
}
