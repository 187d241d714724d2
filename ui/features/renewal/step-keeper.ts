import type { RenewalProgress, RenewalStep } from '@korvano/shared/renewal/renewal-case.ts';
import { getBridge } from '../../api/bridge.ts';
import { type RenewalPlan, type RenewedDocument, type StepNumber, stepKeyOf } from './renewal-plan.ts';
import { isStepDone, isStepTicked, keptOf, type StepValues } from './step-values.ts';

export interface StepKeeperOptions {
  readonly caseId: string;
  readonly document: RenewedDocument;
  readonly plan: RenewalPlan;
  readonly steps: readonly RenewalStep[];
}

/** Keeps what a person enters into a renewal. */
export class StepKeeper {
  readonly #options: StepKeeperOptions;
  readonly #completed: Set<string>;

  constructor(options: StepKeeperOptions) {
    this.#options = options;
    this.#completed = new Set(
      options.steps.filter(({ status }) => status === 'completed').map(({ step }) => step),
    );
  }

  /** A step whose boxes are all ticked is done. Any other that was done stays so, as long as nothing of it is taken back. Rejects when the values were not kept. */
  async save(step: StepNumber, values: StepValues, isDone = false): Promise<RenewalProgress> {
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
      throw failure;
    }
  }
}
