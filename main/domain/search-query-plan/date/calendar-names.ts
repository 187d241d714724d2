import { MONTH_NAMES } from '@korvano/shared/metadata/date-metadata/month-names.ts';

export const MONTHS = MONTH_NAMES;

export const WEEKDAYS: readonly string[] = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
];

/** The three months of each season, by the first of them. */
export const SEASONS: Readonly<Record<string, number>> = {
  spring: 3,
  summer: 6,
  autumn: 9,
  fall: 9,
  winter: 12,
};
