import type { Signs } from './page-signs.ts';

/** Something on a paper that may be the number, the sum or the day that is sought. */
export interface PrintedValue<Value = string> {
  readonly value: Value;
  /** The line where it stands first. */
  readonly evidence: string;
  readonly signs: Signs;
}
