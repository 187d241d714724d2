import { senseOf } from './caption-senses.ts';
import { type Cell, plainWords, type Rows } from './page-layout.ts';

interface Part {
  readonly value: string;
  readonly cell: Cell;
}

/** A name that a form prints in several boxes. */
export interface ComposedName {
  readonly value: string;
  readonly parts: readonly string[];
  readonly row: number;
}

/** "Surname: RAO", "Surname RAO" and, on American licences, "LN RAO". */
const OWN_CAPTION =
  /^(.*?)[:：]\s(.*)$|^((?:(?:sur|first|last|given|family|fore|other)? ?names?(?:\(s\))?|[LF]N))\s+(?=\p{Lu})(.*)$/iu;
const REACH = 8;
const MOST_WORDS = 4;
const SURNAME =
  /\b(?:surnames?|last na(?:m|rn)e|family name|familienname|nachname|zuname|nom de famille|apellidos?|cognome|achternaam|sobrenome|apelidos?|nazwisko|soyadi|etternavn|efternamn|efternavn|sukunimi|prijmeni|prezime|vezeteknev)\b|^(?:\w{1,2} )?(?:nom|name|ln)$/;
const GIVEN_NAME =
  /\b(?:first na(?:m|rn)es?|given na(?:m|rn)es?|forenames?|other names?|christian names?|vornamen?|prenoms?|nombres?|voornaa?m(?:en)?|imie|imiona|adi|fornavn|fornamn|etunimet|jmeno|utonev|ime|nome|fn)\b/;
const PART = /^\p{Lu}[\p{L}\p{M}.'’1|0-]*$/u;
const SMALL_PART = /^(?:de|del|della|da|di|la|van|von|der|den|dos|das|do|bin|binti|al|el)$/i;

/** Given names and surnames that stand under captions of their own, each with the nearest of the other. */
export function composeNames(rows: Rows, captionsOf: (cell: Cell) => readonly string[]): ComposedName[] {
  const surnames: Part[] = [];
  const givenNames: Part[] = [];
  for (const cell of rows.flat()) {
    const { own, behind } = captionIn(cell.text);
    const value = partIn(behind ?? cell.text);
    if (!value) continue;
    // What has its value beside it asks for nothing below.
    const others = captionsOf(cell).filter((caption) => !partIn(captionIn(caption).behind ?? ''));
    for (const caption of own === undefined ? others : [own]) {
      const asked = plainWords(caption).join(' ');
      const isSurname = SURNAME.test(asked);
      const isGiven = GIVEN_NAME.test(asked);
      if (isSurname && !isGiven) surnames.push({ value, cell });
      if (isGiven && !isSurname) givenNames.push({ value, cell });
      break;
    }
  }
  return givenNames.flatMap(({ value, cell }) => {
    const distanceTo = (other: Cell) =>
      1000 * Math.abs(other.row - cell.row) + Math.abs(other.start - cell.start);
    const [surname] = surnames
      .filter((one) => Math.abs(one.cell.row - cell.row) <= REACH && one.value !== value)
      .sort((one, other) => distanceTo(one.cell) - distanceTo(other.cell));
    return surname
      ? [{ value: `${value} ${surname.value}`, parts: [value, surname.value], row: cell.row }]
      : [];
  });
}

/** The caption that stands in the same cell as its value. */
function captionIn(text: string): {
  readonly own?: string | undefined;
  readonly behind?: string | undefined;
} {
  const [, first, firstValue, second, secondValue] = OWN_CAPTION.exec(text) ?? [];
  return { own: first ?? second, behind: firstValue ?? secondValue };
}

function partIn(text: string): string | null {
  const words = text.replaceAll(',', ' ').trim().split(/\s+/);
  const isName = words.every(
    (word) => (PART.test(word) || SMALL_PART.test(word)) && !senseOf(plainWords(word)[0] ?? ''),
  );
  return words.length <= MOST_WORDS && isName ? words.join(' ') : null;
}
