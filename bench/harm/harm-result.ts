/** What became of vaults to which the same kind of harm was done. */
export interface HarmResult {
  /** What was done, as the table's first column tells it. */
  readonly harm: string;
  readonly times: number;
  /** How often the person lost nothing at all. */
  readonly unharmed: number;
  /** How often they went on with less, or had to wait: told them, and no more than what was hit. */
  readonly reduced?: number;
  /** What happened otherwise, or what it cost. */
  readonly note?: string;
}
