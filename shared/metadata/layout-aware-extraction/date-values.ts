import { MONTH_WORD_PATTERN } from '../date-metadata/month-names.ts';

const DATE_VALUE = [
  String.raw`\b\d{1,2}[/.-]\d{1,2}[/.-]\d{2,4}\b`,
  String.raw`\b\d{4}-\d{2}-\d{2}\b`,
  String.raw`\b\d{1,2}[\s./-]?${MONTH_WORD_PATTERN}[\s./,-]*\d{2,4}\b`,
].join('|');

/** A printed date anywhere in a value. */
export const DATE_VALUE_PATTERN = new RegExp(DATE_VALUE, 'i');
