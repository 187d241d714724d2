import { cleanText } from '../../text/text-forms.ts';

interface Named {
  readonly value: string;
}

/** A shorter name inside a longer one may stand there by chance. */
const LONGEST_CHANCE_PART = 5;
const SMALL_WORDS: ReadonlySet<string> = new Set(['and', 'of', 'the', 'for', 'in', 'at', 'by']);

/** Whether both names denote one organisation: "FNB" and "First National Bank" do. */
export function providerCandidatesRepresentSameEntity(left: Named, right: Named): boolean {
  return isNamedBy(left.value, right.value) || isNamedBy(right.value, left.value);
}

/** Whether the name is the other one, its initials or a part of it. */
function isNamedBy(name: string, other: string): boolean {
  const compact = compactProviderValue(name);
  const compactOther = compactProviderValue(other);
  if (!compact || !compactOther) return false;
  return (
    compact === compactOther ||
    compact === acronymFor(other) ||
    (compact.length > LONGEST_CHANCE_PART && compactOther.includes(compact))
  );
}

function compactProviderValue(value: string): string {
  return value.replace(/[^a-z0-9]/gi, '').toUpperCase();
}

/** The initials of a name's words, or the empty text for a single word. */
function acronymFor(value: string): string {
  const words = cleanText(value)
    .replace(/\bu\.? ?s\b\.?/gi, 'United States')
    .split(/[^a-z0-9]+/i)
    .filter((word) => word && !SMALL_WORDS.has(word.toLowerCase()));
  return words.length < 2 ? '' : words.map((word) => word.charAt(0).toUpperCase()).join('');
}
