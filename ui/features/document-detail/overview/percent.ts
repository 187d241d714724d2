import { numberOf } from '@korvano/shared/text/number-forms.ts';

/** A confidence or a score as a share of one; null when there is none. Some readers count to a hundred. */
export function shareOf(value: unknown): number | null {
  const number = numberOf(value);
  if (number === null) return null;
  return Math.min(1, Math.max(0, number > 1 ? number / 100 : number));
}
