import { cleanText, trimCharacters } from '../../text/text-forms.ts';
import { hasStrongLocationSignal } from '../location-patterns.ts';

/** A place that a sentence names as the one that is let or sold. */
export interface LetPlace {
  readonly value: string;
  readonly evidence: string;
}

/** "the property located at 123 Main Street, Apt 1A, Cityville", over the lines of a paragraph. */
const LET_PLACE = new RegExp(
  [
    String.raw`\b(?:property|premises|apartment|house|home|dwelling|flat|unit|residence|room)\b[^.;:]{0,60}?`,
    String.raw`\b(?:located|situated?|known|found) (?:at|as) `,
    String.raw`((?=\S*\d|\S+ \d)[^;:()"“”]{8,160}?)`,
    String.raw`(?=,? (?:including|consisting|together|for|hereinafter|hereafter|which|and all|with|to|as|in the county)\b| ?[(;"“]|\. |\.?$)`,
  ].join(''),
  'i',
);
const MAX_CHARACTERS = 12_000;

/** The first place that the text says is let or sold; null when no sentence tells one. */
export function readLetPlace(text: string): LetPlace | null {
  const prose = cleanText(text.slice(0, MAX_CHARACTERS));
  const [evidence, place = ''] = LET_PLACE.exec(prose) ?? [];
  const value = trimCharacters(place, ' ,.');
  return evidence && hasStrongLocationSignal(value) ? { value, evidence } : null;
}
