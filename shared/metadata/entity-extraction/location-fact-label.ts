import { cleanText } from '../../text/text-forms.ts';

const SHORTEST_CAPTION = 4;
const FEWEST_LETTERS = 3;
const LEAST_SHARE_OF_LETTERS = 0.6;

/** What a place is shown under: its printed caption where that reads as a label, else its role. */
export function labelForEntityRole(role: string, label: string | null = ''): string {
  const caption = cleanText(label);
  if (role === 'property_location' || /^property[ _-]+location$/i.test(caption)) return 'Location';
  return isPresentableCaption(caption) ? caption : role.replaceAll('_', ' ') || caption;
}

/** Whether a printed caption reads as a label of its own, in any script. "R/o" and "Add." do not. */
export function isPresentableCaption(caption: string | null | undefined): boolean {
  const text = cleanText(caption);
  const letters = text.match(/[\p{L}\p{M}]/gu)?.length ?? 0;
  return (
    text.length >= SHORTEST_CAPTION &&
    letters >= FEWEST_LETTERS &&
    letters / text.length >= LEAST_SHARE_OF_LETTERS
  );
}
