import { comparableText, textOf } from '@korvano/shared/text/text-forms.ts';

const SHORTEST_PROVIDER = 3;
/** Behind a name these say that it was cut off before a number. */
const NUMBER_CAPTION = /^\s*\.?\s*(?:registration|reg|number|no)\b/i;

/** Whether the text holds the value, also as a part of a longer one. Values in other scripts are never found. */
export function isGroundedInText(value: unknown, text: unknown = ''): boolean {
  const wanted = comparableText(value);
  return wanted !== '' && comparableText(text).includes(wanted);
}

/** Whether the value can be a provider's name, and is no fragment that runs into a registration number. */
export function isPlausibleProviderName(value: unknown, text: unknown = ''): boolean {
  const name = textOf(value).trim();
  if (name.length < SHORTEST_PROVIDER) return false;
  const source = textOf(text);
  const [lowerSource, lowerName] = [source.toLowerCase(), name.toLowerCase()];
  for (let at = lowerSource.indexOf(lowerName); at >= 0; at = lowerSource.indexOf(lowerName, at + 1)) {
    const end = at + lowerName.length;
    if (NUMBER_CAPTION.test(lowerSource.slice(end, end + 40))) return false;
  }
  return true;
}
