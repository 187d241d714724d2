/** One measurement: how long a piece of work takes compared with another, so that it holds on any machine. */
export interface BenchResult {
  name: string;
  ratio: number;
  /** The greatest ratio that is accepted. */
  limit?: number;
  note?: string;
}
