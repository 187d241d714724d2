import { canAnswer } from './answer-kinds.ts';
import { rowsIn, rowsOf } from './form-rows.ts';
import {
  type Block,
  blocksOf,
  type Cell,
  ENDED,
  isProse,
  isValue,
  LIST_MARK,
  OPEN_END,
} from './text-blocks.ts';

/** Something that a text says by itself, with its place in it. */
export interface Statement {
  readonly text: string;
  readonly start: number;
  readonly end: number;
  /** A whole sentence, the caption and values of a form or table, or a part of a list or of anything else. */
  readonly form: 'sentence' | 'row' | 'part';
  /** Of a row: what its values are called. */
  readonly caption: string;
  /** Of a row: its values alone. */
  readonly values: string;
  /** The headings above, and the words that a list goes on from. */
  readonly heading: string;
  /** The nearest of them. */
  readonly intro: string;
  /** A row without values, "Fire and theft  All drivers", which is about those below it. */
  readonly row: string;
}

/** What a part of the text says, wherever it stands. */
export type Said = Omit<Statement, 'heading' | 'intro' | 'row'>;

const LONGEST = 600;
const LONGEST_HEADING = 80;
const MOST_HEADINGS = 3;
const LONGEST_INTRODUCTION = 120;
/** With the first of its items a list says enough. */
const LONGEST_LIST = 300;

/** A full stop after these ends no sentence: "Rs. 500", "Dr. Marsh", "No. 12", and that of "1." neither. */
const ABBREVIATION =
  /(?:^|[\s(])(?:rs|re|no|nr|mr|mrs|ms|dr|prof|st|sr|jr|inc|ltd|co|corp|dept|approx|max|min|art|sec|tel|fig|vs|etc|e\.g|i\.e|a\.m|p\.m|p|pp|vol|ext|apt|ave|blvd|rd|jan|feb|mar|apr|jun|jul|aug|sep|sept|oct|nov|dec|\p{L})\.$|^\s*(?:\d{1,2}\.)+$/iu;
/** "9. Governing Law." */
const INLINE_HEADING =
  /^(?:(?:\d{1,2}|\(?[a-z])[.)]+ ?)*\p{Lu}[\p{L}-]*(?: (?:\p{Lu}[\p{L}-]*|of|and|or|to|the|by|for|in)){0,5}\s?\.$/u;
/** Sums side by side are those of a table. */
const SUMS = /\d[.,]\d\d\)? [-–$£€(]*\d[\d,]*[.,]\d\d\b/;
/** "How your discount was earned" is a caption. */
const QUESTION = /^(?:how|what|why|who|which|where|when)\b/i;
const VERB =
  /\b(?:will|is|are|was|were|has|have|can|may|must|shall|please|does|do|call|contact|see|visit|covered|starts|ends|begins|expires|covers|includes|costs)\b|['’](?:re|ll|s)\b/;

/**
 * What a text says: the sentences of its paragraphs, and the rows of its forms and tables. A sentence ends only at a mark with
 * white space or the end behind it, so never within 1250.75. `above` is the text before it, which may hold its headings.
 */
export function statementsOf(text: string, above = ''): Statement[] {
  const reader = new StatementReader();
  reader.read(above);
  return reader.read(text);
}

/** Reads on from one text to the next with the headings that hold there. */
class StatementReader {
  #headings: readonly string[] = [];
  #intro = '';
  #row = '';
  /** Captions that wait for the values below them. */
  #captions: readonly Cell[] = [];
  #statements: Statement[] = [];

  read(text: string): Statement[] {
    this.#statements = [];
    let before: Block | undefined;
    for (const block of blocksOf(text)) {
      const captions = this.#captions;
      this.#captions = [];
      if (block.cells.every(isValue) && captions.length === block.cells.length) {
        this.#headings = this.#headings.slice(0, -1);
        this.#say(captions.flatMap((caption, place) => rowsOf([caption, block.cells[place] as Cell])));
      } else if (block.isRow) {
        this.#readRow(block.cells);
        if (isTableRow(captions, block.cells)) {
          this.#say(captions.map((caption, place) => underCaption(caption, block.cells[place] as Cell)));
          this.#captions = captions;
        }
      } else this.#readParagraph(block.cells, before);
      before = block;
    }
    return this.#statements;
  }

  #readRow(cells: readonly Cell[]): void {
    this.#intro = '';
    this.#say(rowsOf(cells));
    if (cells.some(isValue)) return;
    this.#captions = cells;
    if (!cells.some(({ text }) => text.includes(':'))) this.#row = cells.map(({ text }) => text).join(' ');
  }

  #readParagraph(cells: readonly Cell[], before: Block | undefined): void {
    const prose = joinCells(cells);
    const [only] = cells;
    const rows = only && cells.length === 1 ? rowsIn(only) : [];
    if (rows.length > 0) {
      this.#intro = '';
      this.#say(rows);
      return;
    }
    this.#row = '';
    if (isHeading(prose.text)) {
      this.#say(sentencesOf(prose));
      const isBelowOther = before && !before.isRow && isHeading(joinCells(before.cells).text);
      this.#headings = [...(isBelowOther ? this.#headings : []), prose.text].slice(-MOST_HEADINGS);
      this.#intro = '';
      this.#captions = cells;
      return;
    }
    const [first, ...others] = sentencesOf(prose);
    if (!first) return;
    // "You are invited on:" goes on with the day below it.
    const isItem = LIST_MARK.test(prose.text) || (others.length === 0 && isDay(first));
    if (!isItem) this.#intro = '';
    if (others.length > 0 && INLINE_HEADING.test(first.text)) {
      this.#headings = [first.text];
      this.#say(others);
    } else this.#say([first, ...others]);
    if (isItem && this.#intro) this.#addToList(prose.text, prose.placeOf(prose.text.length));
    const last = (others.at(-1) ?? first).text;
    // What stands below a paragraph belongs to what it said, and no longer to the heading above it.
    if (!isItem) this.#headings = last.length <= LONGEST_INTRODUCTION ? [last] : [];
    if (last.endsWith(':')) this.#intro = last;
  }

  #say(said: readonly Said[]): void {
    const heading = [...this.#headings, this.#row, this.#intro].filter(Boolean).join(' ');
    const intro = this.#intro || this.#row || (this.#headings.at(-1) ?? '');
    for (const one of said)
      this.#statements.push({ ...one, text: one.text.slice(0, LONGEST), heading, intro, row: this.#row });
  }

  /** "You’re covered to drive someone else’s car if:" says nothing without what follows. */
  #addToList(item: string, end: number): void {
    const index = this.#statements.findLastIndex(({ text }) => text.startsWith(this.#intro));
    const list = this.#statements[index];
    if (!list || list.text.length + item.length >= LONGEST_LIST) return;
    const text = `${list.text} ${item}`;
    this.#statements[index] = {
      ...list,
      text,
      end,
      form: !LIST_MARK.test(item) && isSpoken(text) ? 'sentence' : list.form,
    };
  }
}

const LONGEST_CAPTION = 30;
/** Of two lines in columns the upper one is known for captions by one of these. */
const CAPTION_WORD =
  /\b(?:names?|id|no|numbers?|date|type|code|amount|total|price|reason|status|description|balance|class|grade|result)\b/i;

const isTableRow = (captions: readonly Cell[], cells: readonly Cell[]): boolean =>
  captions.length > 1 &&
  captions.length === cells.length &&
  captions.every(({ text }) => text.length <= LONGEST_CAPTION && !ENDED.test(text) && !OPEN_END.test(text)) &&
  captions.some(({ text }) => CAPTION_WORD.test(text)) &&
  !cells.some(({ text }) => text.endsWith(':') || CAPTION_WORD.test(text));

const underCaption = (caption: Cell, { text, start, end }: Cell): Said => ({
  text: `${caption.text}: ${text}`,
  start,
  end,
  form: 'row',
  caption: caption.text,
  values: text,
});

/** The text of a paragraph, and where each of its characters stands. */
interface Prose {
  readonly text: string;
  readonly placeOf: (position: number) => number;
}

function joinCells(cells: readonly Cell[]): Prose {
  const starts: { readonly at: number; readonly cell: Cell }[] = [];
  let text = '';
  for (const cell of cells) {
    if (text) text += ' ';
    starts.push({ at: text.length, cell });
    text += cell.text;
  }
  return {
    text,
    placeOf: (position) => {
      const found = starts.findLast(({ at }) => at <= position) ?? starts[0];
      return found ? Math.min(found.cell.end, found.cell.start + position - found.at) : 0;
    },
  };
}

function sentencesOf({ text, placeOf }: Prose): Said[] {
  const sentences: Said[] = [];
  const add = (from: number, to: number) => {
    const sentence = text.slice(from, to).trim();
    if (!sentence) return;
    sentences.push({
      text: sentence,
      start: placeOf(text.indexOf(sentence, from)),
      end: placeOf(to),
      form: isSpoken(sentence) ? 'sentence' : 'part',
      caption: '',
      values: '',
    });
  };
  let from = 0;
  for (const mark of text.matchAll(/[.!?]["”’)]*(?=\s|$)/g)) {
    const to = mark.index + mark[0].length;
    if (mark[0] === '.' && ABBREVIATION.test(text.slice(Math.max(from, to - 12), to))) continue;
    add(from, to);
    from = to;
  }
  add(from, text.length);
  return sentences;
}

/** With a full stop few words make a sentence; without one it must say something. */
function isSpoken(text: string): boolean {
  if (!/^["“‘'([]*(?:\p{Lu}|\d|[•·*–-]\s)/u.test(text) || OPEN_END.test(text)) return false;
  if (SUMS.test(text) || (QUESTION.test(text) && !ENDED.test(text))) return false;
  if (/\p{Ll} \p{Ll}.*[.!]["”’)]*$/u.test(text)) return true;
  const plain = /\p{Ll}{3}/u.test(text) ? text : text.toLowerCase();
  return isProse({ text: plain }) && VERB.test(plain);
}

const isDay = ({ text, form }: Said): boolean => form === 'part' && canAnswer('date', text);

/** "SECURITY DEPOSIT", "What’s not covered under section 6" */
const isHeading = (text: string): boolean =>
  text.length <= LONGEST_HEADING &&
  /^(?:\d[\d.]*\s+)?["“]?\p{Lu}/u.test(text) &&
  !ENDED.test(text) &&
  !LIST_MARK.test(text) &&
  !/\d{3}|: /.test(text);
