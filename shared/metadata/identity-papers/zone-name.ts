import type { IdentityPaperHolder } from './identity-paper.ts';

// Fillers, and the letters that are read for them: one parts the words of a surname or of the given names, two stand
// between the two, and the rest of the line is filled.
const ONE_FILLER = /^[<CEKLS]/;
const TWO_FILLERS = /^[<CEKLS]{2}/;
const LONE_LETTER = /(?<=<)[CEKLS](?=<)/g;
const END_OF_NAMES = /^(?:<<|[<CEKLS]{4}|<?$)/;

/** The zone's spelling of letters that other alphabets have. */
const TRANSCRIBED: readonly (readonly [inPrint: RegExp, inZone: string])[] = [
  [/Ä|Æ/g, 'AE'],
  [/Ö|Ø|Œ/g, 'OE'],
  [/Ü/g, 'UE'],
  [/Å/g, 'AA'],
  [/ß/g, 'SS'],
];

interface PrintedName {
  readonly given: readonly string[];
  readonly surname: readonly string[];
}

/** One word of the page as the zone may spell it. */
interface PrintedWord {
  readonly inZone: string;
  readonly printed: string;
}

/**
 * The names that begin a zone's line. No check digit proves a name: it is sure when the page prints the same surname and
 * given names, and then as the page spells them.
 */
export function readZoneName(line: string, page: string): IdentityPaperHolder | null {
  const printed = matchName(line, wordsOf(page), 'surname');
  if (printed) {
    const parts = [printed.given, printed.surname].map((words) => joinAsPrinted(words, page));
    return { name: inTitleCase(parts.join(' ')), isSure: true };
  }
  const [surname = '', given = ''] = line
    .replace(LONE_LETTER, '<')
    .replace(/^<+/, '')
    .split(/<<+/)
    .map((part) => part.replaceAll('<', ' ').trim());
  const name = [given, surname].filter(Boolean).join(' ');
  return name ? { name: inTitleCase(name), isSure: false } : null;
}

/** The name, when printed words make up all that the line says before its fillers. */
function matchName(
  line: string,
  words: readonly PrintedWord[],
  part: 'surname' | 'given',
): PrintedName | null {
  for (const { inZone, printed } of words) {
    if (!line.startsWith(inZone)) continue;
    const rest = line.slice(inZone.length);
    if (part === 'given' && END_OF_NAMES.test(rest)) return { given: [printed], surname: [] };
    const next = part === 'surname' && TWO_FILLERS.test(rest) && matchName(rest.slice(2), words, 'given');
    if (next) return { ...next, surname: [printed] };
    const further = ONE_FILLER.test(rest) && matchName(rest.slice(1), words, part);
    if (further) return { ...further, [part]: [printed, ...further[part]] };
  }
  return null;
}

/** The longest first. */
function wordsOf(page: string): readonly PrintedWord[] {
  const printed = new Set(page.normalize('NFC').match(/\p{L}{2,}/gu));
  return [...printed]
    .flatMap((word) => {
      const capitals = word.toUpperCase();
      const transcribed = TRANSCRIBED.reduce(
        (text, [letter, spelled]) => text.replace(letter, spelled),
        capitals,
      );
      return [...new Set([withoutMarks(transcribed), withoutMarks(capitals)])].map((inZone) => ({
        inZone,
        printed: word,
      }));
    })
    .sort((one, other) => other.inZone.length - one.inZone.length);
}

/** "Kowalska-Kwiatkowska" is one name. */
function joinAsPrinted(words: readonly string[], page: string): string {
  const hyphened = words.join('-');
  return page.normalize('NFC').includes(hyphened) ? hyphened : words.join(' ');
}

function withoutMarks(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '');
}

export function inTitleCase(name: string): string {
  return name.toLowerCase().replace(/(?<!\p{L})\p{L}/gu, (letter) => letter.toUpperCase());
}
