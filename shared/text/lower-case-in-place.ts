import { rememberLongTexts } from './remember-long-texts.ts';

/** Lower case with every character in its place: İ alone would become two, and move all offsets behind it. */
export const lowerCaseInPlace = rememberLongTexts((text) => text.replaceAll('İ', 'i').toLowerCase());
