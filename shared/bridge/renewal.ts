import type {
  RenewalCase,
  RenewalCaseWithParts,
  RenewalEvent,
  RenewalProgress,
  RenewalStep,
  RenewalStepChange,
} from '../renewal/renewal-case.ts';

/** How documents get renewed: one case for each, with four steps. */
export interface RenewalApi {
  /** The document's case, which is opened when there is none. */
  createCase(documentId: string): Promise<RenewalCase>;
  getCase(caseId: string): Promise<RenewalCaseWithParts | null>;
  /** Completes the step, unless told otherwise. */
  updateStep(caseId: string, stepKey: string, change?: RenewalStepChange): Promise<RenewalProgress>;
  listSteps(caseId: string): Promise<readonly RenewalStep[]>;
  /** Newest first. */
  getTracking(caseId: string): Promise<readonly RenewalEvent[]>;
  updateTracking(caseId: string, payload: { readonly eventType?: string }): Promise<RenewalTracking>;
}

export interface RenewalTracking {
  readonly ok: true;
  readonly caseId: string;
  readonly eventType: string;
  readonly tracking: readonly RenewalEvent[];
}
