import { rememberLongTexts } from '../../../text/remember-long-texts.ts';
import {
  type CatalogueHeadingMatch,
  findCatalogueHeadingDocument,
} from '../../document-type/document-subtype.ts';
import { WordBeginnings } from './word-beginnings.ts';

/** A question about one page. */
export type PageTest = (page: Page) => boolean;

const LONG = 20_000;
/** Most long texts are in lower case already, and finding nothing takes a tenth of the time of changing nothing. */
const CHANGES = /[A-Z\u0080-\uffff]/;
const beginningsIn = rememberLongTexts((text) => new WordBeginnings(text));

/** One page of a document, which remembers what it was asked. */
export class Page {
  /** In lower case, with plain apostrophes. */
  readonly text: string;
  readonly #printedText: string;
  readonly #answers = new Map<PageTest, boolean>();
  #beginnings: WordBeginnings | undefined;
  #heading: CatalogueHeadingMatch | null | undefined;

  constructor(printedText: string) {
    this.#printedText = printedText;
    this.text = CHANGES.test(printedText) ? printedText.toLowerCase().replaceAll('’', "'") : printedText;
  }

  /** The catalogue entry that one of the first lines names. */
  get heading(): CatalogueHeadingMatch | null {
    if (this.#heading === undefined) this.#heading = findCatalogueHeadingDocument(this.#printedText);
    return this.#heading;
  }

  /** Whether a word may begin so. Looking that up takes a long text a thousandth of the time of an expression. */
  mayHaveWord(beginning: string): boolean {
    if (this.text.length < LONG) return true;
    this.#beginnings ??= beginningsIn(this.text);
    return this.#beginnings.mayInclude(beginning);
  }

  holds(test: PageTest): boolean {
    const known = this.#answers.get(test);
    if (known !== undefined) return known;
    const answer = test(this);
    this.#answers.set(test, answer);
    return answer;
  }
}

/**
 * Whether the page has one of the terms as whole words. A term is a part of an expression in which a blank is one
 * blank, "~" any white space, and "~?" any or none.
 */
export function says(...terms: readonly string[]): PageTest {
  const pattern = new RegExp(String.raw`\b(?:${expressionOf(terms)})\b`);
  const beginnings = beginningsOf(terms);
  return (page) =>
    (!beginnings || beginnings.some((beginning) => page.mayHaveWord(beginning))) && pattern.test(page.text);
}

/**
 * The same for terms that people also use in passing, when they stand in two places: once says nothing of what the page is
 * about. Several readers may have read the one place, so that different words follow in each of two.
 */
export function saysAgain(...terms: readonly string[]): PageTest {
  const isSaid = says(...terms);
  const place = new RegExp(String.raw`\b(?:${expressionOf(terms)})\b\W*\w*`, 'g');
  return (page) => isSaid(page) && new Set(page.text.match(place)).size > 1;
}

/** The same for terms that may stand inside longer words. */
export function mentions(...terms: readonly string[]): PageTest {
  const pattern = new RegExp(expressionOf(terms));
  return ({ text }) => pattern.test(text);
}

export function anyOf(...tests: readonly PageTest[]): PageTest {
  return (page) => tests.some((test) => page.holds(test));
}

export function allOf(...tests: readonly PageTest[]): PageTest {
  return (page) => tests.every((test) => page.holds(test));
}

export function not(test: PageTest): PageTest {
  return (page) => !page.holds(test);
}

/** The letters with which each term begins; nothing when the expression of one leaves them open. */
function beginningsOf(terms: readonly string[]): readonly string[] | undefined {
  const beginnings = splitTerms(terms.join('|')).map((term) => {
    const [, letters = '', next = ''] = /^([a-z0-9]*)(.?)/.exec(term) ?? [];
    // The last letter may be missing.
    return '?*{'.includes(next || ' ') ? letters.slice(0, -1) : letters;
  });
  return beginnings.includes('') ? undefined : beginnings;
}

/** At every "|" outside brackets. */
function splitTerms(expression: string): string[] {
  const terms = [''];
  let depth = 0;
  for (const [part] of expression.matchAll(/\\.|\[(?:\\.|[^\]\\])*\]|[^]/g)) {
    if (part === '(') depth++;
    if (part === ')') depth--;
    if (part === '|' && depth === 0) terms.push('');
    else terms[terms.length - 1] += part;
  }
  return terms;
}

function expressionOf(terms: readonly string[]): string {
  return terms.join('|').replaceAll('~?', String.raw`\s*`).replaceAll('~', String.raw`\s+`);
}
