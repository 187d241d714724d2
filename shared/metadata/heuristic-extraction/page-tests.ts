import { type CatalogueHeadingMatch, findCatalogueHeadingDocument } from '../document-subtype.ts';

/** A question about one page. */
export type PageTest = (page: Page) => boolean;

/** One page of a document, which remembers what it was asked. */
export class Page {
  /** In lower case, with plain apostrophes. */
  readonly text: string;
  readonly #printedText: string;
  readonly #answers = new Map<PageTest, boolean>();
  #heading: CatalogueHeadingMatch | null | undefined;

  constructor(printedText: string) {
    this.#printedText = printedText;
    this.text = printedText.toLowerCase().replaceAll('’', "'");
  }

  /** The catalogue entry that one of the first lines names. */
  get heading(): CatalogueHeadingMatch | null {
    if (this.#heading === undefined) this.#heading = findCatalogueHeadingDocument(this.#printedText);
    return this.#heading;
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
  return ({ text }) => pattern.test(text);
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

function expressionOf(terms: readonly string[]): string {
  return terms.join('|').replaceAll('~?', String.raw`\s*`).replaceAll('~', String.raw`\s+`);
}
