import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { formatDate } from '../shared/formats.ts';
import type { FieldItem, RenewalStepPlan, RenewedDocument } from './renewal-plan.ts';

/** The values of one step, by the keys of its plan; and of the switches beside them. */
export type StepValues = Readonly<Record<string, string | boolean>>;

/** The person alone changes the fields of the application. */
export const MANUAL_MODE = 'manualMode';
export const TIP_DISMISSED = 'tipDismissed';

type Known = Readonly<Record<string, string>>;

function knownOf(document: RenewedDocument): Known {
  const number = document.primaryIdentifierValue ?? '';
  return {
    fullLegalName: document.ownerName ?? '',
    dateOfBirth: document.dateOfBirth ?? '',
    passportNumber: number,
    documentNumber: number,
  };
}

/**
 * What was kept, and in a field that was not kept what the vault knows. What nobody entered is empty; an application
 * without a name is none, so an emptied name is that of the owner again.
 */
export function valuesOf(plan: RenewalStepPlan, stored: JsonRecord, document: RenewedDocument): StepValues {
  const known = knownOf(document);
  const valueOf = (key: string): string => {
    const kept = textOf(stored[key]).trim();
    return Object.hasOwn(stored, key) && (kept || key !== 'fullLegalName') ? kept : (known[key] ?? '');
  };
  return Object.fromEntries([
    ...[...plan.checks.map(({ key }) => key), MANUAL_MODE, TIP_DISMISSED].map((key) => [
      key,
      stored[key] === true,
    ]),
    ...plan.fields.map(({ key }) => [key, valueOf(key)]),
  ]);
}

/**
 * What is to be kept of a step that is not done yet. A field that shows what the vault knows is left out, so that it
 * shows the better when the vault learns better; in manual mode everything stays as it is.
 */
export function keptOf(values: StepValues, document: RenewedDocument): StepValues {
  if (values[MANUAL_MODE] === true) return values;
  const known = knownOf(document);
  return Object.fromEntries(Object.entries(values).filter(([key, value]) => known[key] !== value));
}

/** Whether the vault filled in anything. */
export const isPrefilled = (document: RenewedDocument): boolean =>
  Object.values(knownOf(document)).some(Boolean);

/** "2/3 checklist items". */
export function summarizeStep({ checks, fields, counted }: RenewalStepPlan, values: StepValues): string {
  const keys = [...checks, ...fields].map(({ key }) => key);
  const done = keys.filter((key) => isGiven(values[key]));
  return `${done.length}/${keys.length} ${counted}`;
}

/** Whether the person has done what the step asks for, and not only passed over it. */
export function isStepDone({ checks, fields }: RenewalStepPlan, values: StepValues): boolean {
  return [...checks, ...fields].every(({ key, isOptional }) => isOptional || isGiven(values[key]));
}

/** A ticked box, or a field with something in it. */
const isGiven = (value: string | boolean | undefined): boolean =>
  typeof value === 'string' ? value.trim() !== '' : value === true;

/** Whether that is said by boxes alone: nobody but the person ticks one, while the vault fills in fields. */
export const isStepTicked = (plan: RenewalStepPlan, values: StepValues): boolean =>
  plan.fields.length === 0 && plan.checks.some(({ isOptional }) => !isOptional) && isStepDone(plan, values);

/** A field's value for reading: a day in words. */
export function shownValue({ key, kind }: FieldItem, values: StepValues): string {
  const value = textOf(values[key]).trim();
  return (kind === 'birth' && /^\d{4}-\d\d-\d\d$/.test(value) && formatDate(value)) || value;
}
