export type FeatureFlagOverrides = Readonly<Record<string, boolean>>;

/** The developer's own feature switches on this computer; only developer builds answer. */
export interface FeatureFlagsApi {
  getOverrides(): Promise<FeatureFlagOverrides>;
  /** A null removes the override. Resolves with all overrides after the change. */
  setOverrides(partial?: Readonly<Record<string, boolean | null>>): Promise<FeatureFlagOverrides>;
  clearOverrides(): Promise<FeatureFlagOverrides>;
  /** Ends the application and starts it anew; never resolves. */
  relaunchApp(): Promise<void>;
}
