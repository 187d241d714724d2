import { hasLegalForm, isWordOfPapers } from '../../names/name-kind.ts';
import { type Sense, senseOf } from './caption-senses.ts';
import { type Cell, cellBelow, plainWords, type Rows } from './page-layout.ts';

/** Which piece of a name a box asks for. "Name" beside one for the surname asks for the given names, and else for it. */
type Piece = 'given' | 'middle' | 'surname' | 'second surname' | 'name';

interface Part {
  readonly value: string;
  readonly piece: Piece;
  /** Which relative's name it is, if any's, in the caption's word. */
  readonly whose: string | undefined;
  readonly cell: Cell;
}

/** A name that a form prints in several boxes, or with the surname first. */
export interface ComposedName {
  readonly value: string;
  readonly parts: readonly string[];
  readonly row: number;
}

const PIECES: Readonly<Record<Piece, string>> = {
  'second surname': 'segundo 2o materno second',
  surname:
    'surname surnames last family lastname familyname familienname nachname zuname famille apellido apellidos paterno cognome achternaam sobrenome sobrenomes apelido apelidos nazwisko soyadi etternavn efternavn efternamn sukunimi prijmeni prezime vezeteknev ln',
  middle: 'middle mi',
  given:
    'first given forename forenames firstname christian other vorname vornamen prenom prenoms nombre nombres voornaam voornamen imie imiona adi fornavn fornavne fornamn etunimet jmeno utonev ime nome nomes fn',
  name: 'name names nom naam',
};
const PIECE_OF_WORD = new Map(
  Object.entries(PIECES).flatMap(([piece, words]) =>
    words.split(' ').map((word) => [word, piece as Piece] as const),
  ),
);
const ADJECTIVE = /^(?:first|last|given|family|famille|other|christian|middle|second|segundo)$/;
/** "Nom d'usage" and "Geburtsname" are names that somebody has besides. */
const BY_NAME = /^(?:usage|maiden|birth|naissance|alias|known)$/;
/** "Surname: RAO" */
const MARKED_CAPTION = /^(.*?)[:：]\s(.*)$/;
/** "Surname RAO" and, on American licences, "LN RAO". */
const OWN_CAPTION = /^((?:sur|first |last |given |family |fore|other )?names?(?:\(s\))?|[lf]n)\s+(.*)$/i;
const STARTS_LOUD = /^\p{Lu}/u;
const REACH = 8;
const MOST_WORDS = 4;
const LONGEST_CAPTION = 6;
const PART = /^\p{Lu}[\p{L}\p{M}.'’1|0-]*$/u;
const SMALL_PART = /^(?:de|del|della|da|di|la|van|von|der|den|dos|das|do|bin|binti|al|el)$/i;
const JOINING =
  /^(?:.|of|the|and|or|in|as|on|de|del|della|des|du|di|da|do|le|la|et|y|e|o|van|het|der|des|und)$/;
const RELATIVES: ReadonlySet<Sense | undefined> = new Set(['parent', 'spouse', 'nominee']);
const SURNAME_FIRST = /^([^,]+),\s([^,]+)$/;

/** Given names and surnames that stand under captions of their own, each with the nearest others of the same person. */
export function composeNames(rows: Rows, stackedCaptionOf: (cell: Cell) => string): ComposedName[] {
  const parts: Part[] = [];
  const composed: ComposedName[] = [];
  const captions = new CaptionsOfBoxes(rows);
  for (const cell of rows.flat()) {
    const { own, behind } = captionIn(cell.text);
    const text = behind ?? cell.text;
    const around = [captions.beside(cell), captions.above(cell), stackedCaptionOf(cell)];
    const value = captions.isHeader(cell) ? null : partIn(text, own ? [own] : around);
    if (!value) continue;
    const near = own ? [own] : around.filter((caption) => !captionIn(caption).behind);
    const words = near.map(captionWords).find((one) => one.some(isAskingForName)) ?? [];
    const piece = pieceAskedBy(words);
    const [, surname, given] = SURNAME_FIRST.exec(text) ?? [];
    if (surname && given && (!piece || piece === 'name')) {
      const isWhole = words.includes('name') || !given.includes(' ') || surname === surname.toUpperCase();
      if (isWhole && isAskingForName(words.at(-1) ?? '') && !hasLegalForm(text))
        composed.push({ value: `${given} ${surname}`, parts: [given, surname], row: cell.row });
    } else if (piece) {
      const whose = words.find((word) => RELATIVES.has(senseOf(word)));
      parts.push({ value, piece, whose, cell });
    }
  }
  return [...composed, ...parts.flatMap((part) => joinParts(part, parts))];
}

/** Where the captions of a form stand. */
class CaptionsOfBoxes {
  readonly #rows: Rows;
  /** A row that asks for several pieces next to each other has its values below. */
  readonly #headers: readonly boolean[];

  constructor(rows: Rows) {
    this.#rows = rows;
    const isAsking = rows.map((row) =>
      row.map(({ text }) => !captionIn(text).behind && captionWords(text).some(isAskingForName)),
    );
    this.#headers = isAsking.map((asks) => asks.some((one, index) => one && asks[index + 1]));
  }

  isHeader({ row }: Cell): boolean {
    return this.#headers[row] === true;
  }

  beside({ row, column }: Cell): string {
    return this.#rows[row]?.[column - 1]?.text ?? '';
  }

  /** What has its value beside it asks for nothing below. */
  above(cell: Cell): string {
    const isTable = (this.#rows[cell.row]?.length ?? 0) > 1;
    // A stray mark may stand between a table's captions and its values.
    const isStray = (distance: number) => isTable && this.#rows[cell.row - distance]?.length === 1;
    const distance = [1, 2].find((one) => !isStray(one)) ?? 1;
    const row = cell.row - distance;
    const text = cellBelow(this.#rows, cell, -distance);
    const next = this.#rows[row]?.[this.#rows[row].findIndex((one) => one.text === text) + 1];
    const isAnswered = next && !this.#headers[row] && (/\d/.test(next.text) || partIn(next.text));
    return isAnswered ? '' : text;
  }
}

function captionWords(caption: string): string[] {
  return plainWords(caption.replaceAll('ı', 'i'));
}

function isAskingForName(word: string): boolean {
  return PIECE_OF_WORD.has(word) || senseOf(word) === 'holder';
}

/** A caption that asks for given names and the surname at once asks for a whole name. */
function pieceAskedBy(words: readonly string[]): Piece | undefined {
  const isNoPart = (word: string) => BY_NAME.test(word) || senseOf(word) === 'issuer';
  if (words.length > LONGEST_CAPTION || words.some(isNoPart)) return undefined;
  // "Mother's name before her first marriage" asks for no first name.
  const asking = words.filter(
    (word, index) => words.length === 1 || !ADJECTIVE.test(word) || PIECE_OF_WORD.has(words[index + 1] ?? ''),
  );
  const asked = new Set(asking.map((word) => PIECE_OF_WORD.get(word)));
  if (asked.has('given') && asked.has('surname')) return undefined;
  const piece = (Object.keys(PIECES) as Piece[]).find((one) => asked.has(one));
  return piece === 'name' && !words.every(isAboutPeople) ? undefined : piece;
}

/** "Vaccine Name" and "Issuing Post Name" ask for the names of things, "Name of the Patient" for somebody's. */
function isAboutPeople(word: string): boolean {
  return isAskingForName(word) || senseOf(word) !== undefined || JOINING.test(word) || /^\d+$/.test(word);
}

/** The name that begins with this part. */
function joinParts(first: Part, parts: readonly Part[]): ComposedName[] {
  if (first.piece !== 'given' && first.piece !== 'name') return [];
  const nearest = (piece: Piece) => {
    const distanceTo = ({ cell }: Part) =>
      1000 * Math.abs(cell.row - first.cell.row) + Math.abs(cell.start - first.cell.start);
    return parts
      .filter(
        (one) =>
          one.piece === piece &&
          one.whose === first.whose &&
          one.value !== first.value &&
          Math.abs(one.cell.row - first.cell.row) <= REACH,
      )
      .sort((one, other) => distanceTo(one) - distanceTo(other))[0];
  };
  const surname = nearest('surname') ?? (first.piece === 'given' ? nearest('name') : undefined);
  // "Selvakumar" stands in "Murugan Selvakumar".
  if (!surname || plainWords(surname.value).some((word) => plainWords(first.value).includes(word))) return [];
  const values = [first, nearest('middle'), surname, nearest('second surname')].flatMap(
    (part) => part?.value ?? [],
  );
  return [{ value: values.join(' '), parts: values, row: first.cell.row }];
}

const isQuietCaption = (text: string): boolean =>
  /\p{Ll}/u.test(text) && captionWords(text).some((word) => PIECE_OF_WORD.has(word));

/** The caption that stands in the same cell as its value. */
function captionIn(text: string): {
  readonly own?: string | undefined;
  readonly behind?: string | undefined;
} {
  const [, first, firstValue] = MARKED_CAPTION.exec(text.trim()) ?? [];
  if (firstValue !== undefined) return { own: first, behind: firstValue };
  const [, own, behind] = OWN_CAPTION.exec(text.trim()) ?? [];
  return behind && STARTS_LOUD.test(behind) ? { own, behind } : {};
}

/** "Mae" is Portuguese for a mother, and "Ward" a child: in capitals, below a caption that has none, they are names. */
function partIn(text: string, captions: readonly string[] = []): string | null {
  const isLoud = text === text.toUpperCase() && captions.some(isQuietCaption);
  const words = text.replaceAll(',', ' ').trim().split(/\s+/);
  const isName = words.every((word) => {
    const [plain = ''] = plainWords(word);
    const isCaption = PIECE_OF_WORD.has(plain) || (!isLoud && (senseOf(plain) || isWordOfPapers(plain)));
    return SMALL_PART.test(word) || (PART.test(word) && !isCaption);
  });
  const value = words.join(' ');
  return words.length <= MOST_WORDS && isName && value.length > 1 ? value : null;
}
