import type { RenewalProgress, RenewalStep } from '@korvano/shared/renewal/renewal-case.ts';
import { getBridge } from '../../api/bridge.ts';
import { type RenewalPlan, type RenewedDocument, type StepNumber, stepKeyOf } from './renewal-plan.ts';
import { isStepDone, isStepTicked, keptOf, type StepValues } from './step-values.ts';

/** How long a person pauses before what they have entered is kept. */
const PAUSE_MS = 300;

interface Entry {
  readonly step: StepNumber;
  readonly values: StepValues;
}

export interface StepKeeperOptions {
  readonly caseId: string;
  readonly document: RenewedDocument;
  readonly plan: RenewalPlan;
  readonly steps: readonly RenewalStep[];
  /** What was kept by itself. */
  readonly onKept: (progress: RenewalProgress) => void;
  readonly onFailed: (failure: unknown) => void;
}

/** Keeps what a person enters into a renewal, also when they leave it without a word. */
export class StepKeeper {
  readonly #options: StepKeeperOptions;
  readonly #completed: Set<string>;
  #noted: Entry | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(options: StepKeeperOptions) {
    this.#options = options;
    this.#completed = new Set(
      options.steps.filter(({ status }) => status === 'completed').map(({ step }) => step),
    );
  }

  /** Keeps the values a moment later, unless something newer comes before. */
  note(step: StepNumber, values: StepValues): void {
    this.#noted = { step, values };
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => void this.flush(), PAUSE_MS);
  }

  /** Keeps at once what is still waiting. */
  async flush(): Promise<void> {
    if (!this.#noted) return;
    const { step, values } = this.#noted;
    try {
      this.#options.onKept(await this.save(step, values));
    } catch (failure) {
      this.#options.onFailed(failure);
    }
  }

  /** A step whose boxes are all ticked is done. Any other that was done stays so, as long as nothing of it is taken back. Rejects when the values were not kept. */
  async save(step: StepNumber, values: StepValues, isDone = false): Promise<RenewalProgress> {
    clearTimeout(this.#timer);
    this.#noted = null;
    const key = stepKeyOf(step);
    const wasDone = this.#completed.has(key);
    const plan = this.#options.plan[step];
    const isComplete = isStepTicked(plan, values) || ((wasDone || isDone) && isStepDone(plan, values));
    // What was typed meanwhile must not open the step again.
    if (isComplete) this.#completed.add(key);
    else this.#completed.delete(key);
    try {
      return await getBridge().renewal.updateStep(this.#options.caseId, key, {
        status: isComplete ? 'completed' : 'active',
        data: isComplete ? values : keptOf(values, this.#options.document),
      });
    } catch (failure) {
      if (wasDone) this.#completed.add(key);
      else this.#completed.delete(key);
      // Whoever leaves now gives it another try.
      this.#noted ??= { step, values };
      throw failure;
    }
  }
}
