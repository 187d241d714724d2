import type { ImportReadiness } from './import-readiness.ts';

/** What became of an attempt to put the local setup right. */
export interface LocalSetupRepairResult {
  /** Nothing is left to do. */
  readonly ok: boolean;
  readonly repaired: readonly { readonly area: string; readonly message: string }[];
  readonly unresolved: readonly UnresolvedSetupIssue[];
  readonly readiness: ImportReadiness;
}

export interface UnresolvedSetupIssue {
  readonly area: string;
  readonly message: string;
  /** Where to go and what for; empty when the message says it. */
  readonly action: string;
}
