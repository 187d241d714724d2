import { editDistance } from '@korvano/shared/text/edit-distance.ts';

const RELATIVE_DAYS = ['today', 'tomorrow', 'yesterday'] as const;

/** The day that the word names, one typing mistake forgiven; null when it names none for certain. */
export function relativeDay(value: string): (typeof RELATIVE_DAYS)[number] | null {
  const word = value.toLowerCase();
  const exact = RELATIVE_DAYS.find((day) => day === word);
  if (exact) return exact;
  if (!/^[a-z]{6,10}$/.test(word)) return null;
  const near = RELATIVE_DAYS.filter((day) => editDistance(word, day, 1) === 1);
  return near.length === 1 ? (near[0] ?? null) : null;
}
