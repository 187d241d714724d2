import type { JsonRecord } from '../json/records.ts';

export interface RenewalCase {
  readonly id: string;
  readonly documentId: string;
  readonly title: string;
  readonly status: 'active' | 'completed';
  /** From 1 to 4. */
  readonly currentStep: number;
  /** Per cent. */
  readonly progress: number;
  readonly createdAt: string;
  readonly updatedAt: string;
}

export interface RenewalStep {
  readonly caseId: string;
  /** `step-1` to `step-4`, and what callers add. */
  readonly step: string;
  readonly status: string;
  readonly data: JsonRecord;
  readonly updatedAt: string;
}

export interface RenewalStepChange {
  /** `completed` when absent. */
  readonly status?: string | null;
  readonly data?: object | null;
  /** Replaces the case's draft. */
  readonly draft?: object | null;
}

export interface RenewalEvent {
  readonly id: number;
  readonly caseId: string;
  readonly eventType: string;
  readonly payload: JsonRecord;
  readonly createdAt: string;
}

export interface RenewalDraft {
  readonly data: JsonRecord;
  readonly updatedAt: string;
}

export interface RenewalCaseWithParts extends RenewalCase {
  readonly steps: readonly RenewalStep[];
  readonly draft: RenewalDraft | null;
}

export interface RenewalProgress {
  readonly case: RenewalCase;
  readonly steps: readonly RenewalStep[];
}
