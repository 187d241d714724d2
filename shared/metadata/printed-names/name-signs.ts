import { hasLegalForm, isWordOfPapers } from '../../names/name-kind.ts';
import { judgeString, KINDS, likeliestKind, type StringNature } from '../../names/string-judge.ts';
import { endsAddress, isAddressLine } from './address-lines.ts';
import { senseOf } from './caption-senses.ts';
import { isTitleWord, kindOfName } from './name-words.ts';
import { type Cell, cellBelow, lineOf, plainWords, type Rows } from './page-layout.ts';
import { alignStackedCaptions } from './stacked-captions.ts';

/** Takes note of one thing that may tell who a name is, and of how much of it there is. */
export type NoteSign = (sign: string, size?: number) => void;

/** A run of words that may be a name, where it stands once. */
export interface Mention {
  readonly value: string;
  readonly kind: string;
  readonly cell: Cell;
  /** What stands around it in its cell. */
  readonly before: string;
  readonly behind: string;
  /** Whether the words next to it are written as names are. */
  readonly runsOn: { readonly before: boolean; readonly behind: boolean };
}

const GREETING =
  /^\s*(?:dear|hi|hello|sehr geehrte|liebe|ch[eè]re?|madame|monsieur|estimad|geachte|beste|gentile|egregi|hola|hallo|querid|car[oa])\b/i;
const CLOSING =
  /\b(?:regards|sincerely|faithfully|truly|signed|signature|gru(?:ss|ß)|grüßen|cordialement|atentamente|salut|groet|saluti|yours|for and on behalf|authori[sz]ed)\b/i;
const TOPICS = new Set(
  'invoice statement certificate report payslip policy receipt agreement licence passport prescription discharge tax rechnung facture factura order school quotation'.split(
    ' ',
  ),
);
/** What has a name and owns nothing. Each may be the last word of a caption, or stand before "name". */
const THINGS = new Set(
  'make model vehicle car vessel boat ship yacht horse pet dog cat animal marke modell fahrzeug marque modele vehicule marca modelo vehiculo modello veicolo merk voertuig'.split(
    ' ',
  ),
);
const OF_INSPECTORS = new Set(['issuer', 'inspector', 'tester', 'examiner']);
const HOST = /(?:www\.|@|https?:\/\/)([a-z0-9-]{3,30})\.[a-z]{2,}/gi;
const HEAD = 5;
const CLOSING_REACH = 4;
const HEADING_REACH = 13;
const TABLE_REACH = 7;

/** Everything on a paper that may tell who a name on it is. What it tells is learnt (`tools/names`). */
export class PaperSigns {
  readonly #rows: Rows;
  readonly #stacked: ReadonlyMap<number, number>;
  readonly #captions = new Map<Cell, readonly string[]>();
  readonly #greeting: number;
  readonly #greeted: readonly string[];
  readonly #closings: readonly boolean[];
  readonly #addresses: readonly boolean[];
  readonly #topic: string;
  readonly #hosts: readonly string[];

  constructor(rows: Rows) {
    const lines = rows.map(lineOf);
    this.#rows = rows;
    this.#stacked = alignStackedCaptions(rows);
    this.#greeting = lines.findIndex((line) => GREETING.test(line));
    this.#greeted = plainWords(lines[this.#greeting] ?? '')
      .slice(1)
      .filter((word) => !isTitleWord(word));
    this.#closings = lines.map((line) => CLOSING.test(line));
    this.#addresses = rows.map((row) =>
      row.some(({ text }) => isAddressLine(text.trim()) || endsAddress(text.trim())),
    );
    this.#topic = plainWords(lines.slice(0, HEAD).join(' ')).find((word) => TOPICS.has(word)) ?? '';
    this.#hosts = Array.from(lines.join('\n').matchAll(HOST), ([, host = '']) =>
      host.toLowerCase().replaceAll('-', ''),
    );
  }

  /** The captions that may belong to a cell, the likeliest first. */
  captionsOf(cell: Cell): readonly string[] {
    const known = this.#captions.get(cell);
    if (known) return known;
    const row = this.#rows[cell.row] ?? [];
    // A table has its captions far above.
    const above = Array.from({ length: TABLE_REACH }, (_, index) => index + 1)
      .filter(
        (distance) =>
          distance === 1 || (row.length > 1 && (this.#rows[cell.row - distance]?.length ?? 0) > 1),
      )
      .map((distance) => cellBelow(this.#rows, cell, -distance));
    const captions = [this.stackedCaptionOf(cell), this.#besideOf(cell, -1), ...above].filter(isCaption);
    this.#captions.set(cell, captions);
    return captions;
  }

  /** The caption of a cell whose column a recogniser set below the one with the captions, or above it. */
  stackedCaptionOf({ row }: Cell): string {
    return this.#rows[row]?.length === 1 ? lineOf(this.#rows[this.#stacked.get(row) ?? -1]) : '';
  }

  /** Whether the place says that it is nobody's paper who is called so: a thing's name, or who signs in an office's name. */
  isOfNoOwner(mention: Mention): boolean {
    const isInSentence = hasWords(mention.before) && !isCaptioned(mention);
    const asked = isInSentence ? [] : plainWords(this.#captionOf(mention));
    const last = asked.at(-1) ?? '';
    const named = senseOf(last) === 'name' ? (asked.at(-2) ?? '') : '';
    return THINGS.has(last) || THINGS.has(named) || OF_INSPECTORS.has(named) || this.#signsForOffice(mention);
  }

  /** What stands around a name in one place. */
  tellMention(mention: Mention, note: NoteSign): void {
    this.#tellWordsOfLine(mention, note);
    // Inside a sentence the lines around it say nothing of the name.
    if (!hasWords(mention.before) || isCaptioned(mention)) this.#tellColumn(mention, note);
    this.#tellPlace(mention, note);
  }

  /** What the name itself is like, wherever it stands. */
  tellValue(value: string, nature: StringNature, times: number, note: NoteSign): void {
    const kind = kindOfName(value, nature);
    const words = plainWords(value);
    const own = words.filter((word) => !isTitleWord(word));
    const letters = words.join('');
    note('any');
    for (const one of KINDS) note(`nature ${one}`, Math.log(nature[one] + 0.02) + 2);
    note(`is ${kind}`);
    note(`is ${kind} ${this.#topic}`);
    note(`words ${Math.min(words.length, 6)}`);
    note(`words ${Math.min(words.length, 6)} ${kind}`);
    note('times', Math.log(Math.min(times, 6)));
    note(`first ${words[0]}`);
    note(`last ${words.at(-1)}`);
    for (const word of words.slice(0, 6)) note(`word ${word}`);
    if (words.length > 1) {
      note(`first is ${kindOfWord(words[0] ?? '')}`);
      note(`last is ${kindOfWord(words.at(-1) ?? '')}`);
      // "Patient Arjun Menon Age" has captions at both ends.
      note(`first ~${senseOf(words[0] ?? '')}`);
      note(`last ~${senseOf(words.at(-1) ?? '')}`);
      if (isWordOfPapers(words.at(-1) ?? '')) note('last stands on papers');
      if (isWordOfPapers(words[0] ?? '')) note('first stands on papers');
    }
    if (words[0] !== own[0]) note('title');
    if (value === value.toUpperCase()) note('loud');
    if (/\d/.test(value)) note('figures');
    if (GREETING.test(value)) note('greeting');
    if (hasLegalForm(value)) note('legal form');
    if (
      this.#hosts.some((host) => letters.startsWith(host) || (letters.length > 3 && host.startsWith(letters)))
    )
      note('own website');
    // "Dear Mr Rao" means the Karl Rao of the address.
    const isGreeted = this.#greeted.length > 0 && this.#greeted.every((word) => own.includes(word));
    if (own.length > 1 && isGreeted) {
      note('greeted');
      note(`greeted ${kind}`);
      note(this.#greeted.includes(own[0] ?? '') ? 'greeted by first name' : 'greeted by surname');
    }
  }

  #tellWordsOfLine({ kind, cell, before, behind, runsOn }: Mention, note: NoteSign): void {
    const wordsBefore = plainWords(before).slice(-4);
    const wordsBehind = plainWords(behind).slice(0, 3);
    if (wordsBefore.length === 0 && wordsBehind.length === 0) {
      note('whole');
      note(`whole ${kind}`);
      note(`whole ${this.#topic} ${kind}`);
    }
    if (wordsBefore.length > 0)
      tellWords(/[:：]\s*$/.test(before) ? 'beside' : 'before', wordsBefore, kind, note);
    else if (cell.column > 0)
      tellWords('beside', plainWords(this.#besideOf(cell, -1)).slice(0, 6), kind, note);
    else note('opens line');
    if (runsOn.before) note(`runs on from ${kindOfWord(wordsBefore.at(-1) ?? '')}`);
    if (runsOn.behind) note(`runs on to ${kindOfWord(wordsBehind[0] ?? '')}`);
    if (wordsBehind.length > 0) {
      note(`next ${wordsBehind[0]}`);
      tellEach('behind', wordsBehind, note);
    } else tellEach('next cell', plainWords(this.#besideOf(cell, 1)).slice(0, 3), note);
  }

  #tellColumn(mention: Mention, note: NoteSign): void {
    const { kind, cell, before } = mention;
    const above = plainWords(cellBelow(this.#rows, cell, -1)).slice(0, 6);
    if (!hasWords(before)) {
      tellWords('above', above, kind, note);
      note(`above all ${above.join(' ')}`);
    }
    const below = plainWords(cellBelow(this.#rows, cell, 1)).slice(0, 4);
    tellEach(
      'below',
      below.filter((word) => !/\d/.test(word)),
      note,
    );
    if (this.#addresses[cell.row + 1]) {
      note('address below');
      note(`address below ${kind} ${this.#form}`);
    }
    const asked = plainWords(this.#captionOf(mention)).slice(-6);
    tellWords('caption', asked, kind, note);
    note(asked.length > 0 ? `caption all ${asked.join(' ')}` : `no caption ${kind}`);
    tellEach('section', plainWords(this.#headingOver(cell.row)).slice(0, 5), note);
  }

  #signsForOffice({ cell, before, behind }: Mention): boolean {
    const below = plainWords(cellBelow(this.#rows, cell, 1));
    const isWhole = !hasWords(before + behind) && below.length > 0;
    const isBelowLetter = this.#greeting >= 0 && cell.row > this.#greeting;
    return isWhole && isBelowLetter && below.every((word) => senseOf(word) === 'signer');
  }

  #captionOf(mention: Mention): string {
    return isCaptioned(mention) ? mention.before : (this.captionsOf(mention.cell)[0] ?? '');
  }

  #tellPlace({ kind, cell: { row }, before, behind }: Mention, note: NoteSign): void {
    const form = this.#form;
    note(`at ${Math.floor((10 * row) / this.#rows.length)} ${form}`);
    if (row < HEAD) {
      note(`line ${row} ${form}`);
      note(`line ${row} ${kind}`);
      note(`line ${row} ${this.#topic}`);
    }
    if (form === 'letter') {
      const side = row < this.#greeting ? 'before' : row === this.#greeting ? 'in' : 'behind';
      note(`${side} greeting ${kind}`);
    }
    const isWhole = !hasWords(before + behind);
    if (isWhole && row < this.#greeting) {
      const isBetween =
        this.#addresses.slice(0, row).includes(true) &&
        this.#addresses.slice(row + 1, row + 4).includes(true);
      note(isBetween ? 'between addresses' : 'over address');
    }
    const closing = this.#closings.slice(Math.max(0, row - CLOSING_REACH), row + 1).lastIndexOf(true);
    if (closing >= 0) {
      note('closing');
      note(`closing ${Math.min(Math.min(CLOSING_REACH, row) - closing, 2)} ${kind}`);
    }
  }

  get #form(): string {
    return this.#greeting < 0 ? 'form' : 'letter';
  }

  #besideOf({ row, column }: Cell, distance: number): string {
    return this.#rows[row]?.[column + distance]?.text ?? '';
  }

  #headingOver(row: number): string {
    for (let above = row - 1; above >= Math.max(0, row - HEADING_REACH); above -= 1) {
      const [cell, other] = this.#rows[above] ?? [];
      const text = cell?.text ?? '';
      if (other || text.length > 40 || text.length < 4 || /[\d:]/.test(text.slice(2))) continue;
      if (text === text.toUpperCase() || senseOf(plainWords(text).at(-1) ?? '')) return text;
    }
    return '';
  }
}

function hasWords(text: string): boolean {
  return /[\p{L}\p{N}]/u.test(text);
}

function isCaptioned({ before }: Mention): boolean {
  return /[:：]\s*$/.test(before);
}

/** Words that stand in a certain place around a name: the last of them says most. */
function tellWords(place: string, words: readonly string[], kind: string, note: NoteSign): void {
  const last = words.at(-1);
  if (last === undefined) return;
  note(`${place} last ${last}`);
  note(`${place} last ${last} ${kind}`);
  note(`${place} ends ${words.slice(-2).join(' ')}`);
  if (senseOf(last)) note(`${place} last ~${senseOf(last)}`);
  for (const word of words) if (senseOf(word)) note(`${place} ~${senseOf(word)} ${kind}`);
  tellEach(place, words, note);
}

function tellEach(place: string, words: readonly string[], note: NoteSign): void {
  for (const word of words) {
    note(`${place} ${word}`);
    if (senseOf(word)) note(`${place} ~${senseOf(word)}`);
  }
}

function isCaption(text: string): boolean {
  if (text === '' || text.length >= 60 || /\d{3}/.test(text)) return false;
  return (
    /[:：]\s*$/.test(text) || plainWords(text).some((word) => senseOf(word)) || kindOfWord(text) === 'words'
  );
}

const kinds = new Map<string, string>();
const MOST_KINDS = 20_000;

/** Papers repeat their words. */
function kindOfWord(word: string): string {
  const known = kinds.get(word);
  if (known) return known;
  if (kinds.size === MOST_KINDS) kinds.clear();
  const kind = likeliestKind(judgeString(word));
  kinds.set(word, kind);
  return kind;
}
