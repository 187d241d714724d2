import type TurndownService from 'turndown';
import { cleanBlockText } from '../../../domain/ocr/clean-block-text.ts';
import { rowsToMarkdown } from './markdown-table.ts';

/** What is used of the converter's own document elements. */
interface HtmlElement {
  readonly nodeName: string;
  readonly parentNode: HtmlElement | null;
  readonly childNodes: ArrayLike<HtmlElement>;
  readonly innerHTML: string;
  querySelectorAll(selector: string): ArrayLike<HtmlElement>;
  getAttribute(name: string): string | null;
}

let converter: Promise<TurndownService> | undefined;

/** The document's text with its headings, lists and tables. Never fails: a page that cannot be parsed loses its tags. */
export async function htmlToMarkdown(html: string): Promise<string> {
  try {
    converter ??= createConverter();
    return cleanBlockText((await converter).turndown(html));
  } catch {
    return htmlToMarkdownFallback(html);
  }
}

async function createConverter(): Promise<TurndownService> {
  const { default: Turndown } = await import('turndown');
  const service = new Turndown({ headingStyle: 'atx', codeBlockStyle: 'fenced', bulletListMarker: '-' });
  // The text is read, not shown: a backslash before an underscore would become part of a value.
  service.escape = (text) => text;
  service.remove(['script', 'style', 'noscript']);
  service.addRule('picture', {
    filter: 'img',
    replacement: (_content, picture) => (picture as HtmlElement).getAttribute('alt') ?? '',
  });
  service.addRule('table', {
    filter: 'table',
    replacement: (_content, table) => `\n\n${rowsToMarkdown(readRows(service, table as HtmlElement))}\n\n`,
  });
  return service;
}

function readRows(service: TurndownService, table: HtmlElement): string[][] {
  return Array.from(table.querySelectorAll('tr'))
    .filter((row) => closestTable(row) === table)
    .map((row) =>
      Array.from(row.childNodes)
        .filter((cell) => /^T[HD]$/.test(cell.nodeName))
        .map((cell) => (cell.innerHTML.trim() ? service.turndown(cell.innerHTML) : '')),
    );
}

/** Rows of a table inside a cell belong to that cell. */
function closestTable(element: HtmlElement): HtmlElement | null {
  let parent = element.parentNode;
  while (parent && parent.nodeName !== 'TABLE') parent = parent.parentNode;
  return parent;
}

const OPENING = new Map([
  ['h1', '\n# '],
  ['h2', '\n## '],
  ['h3', '\n### '],
  ['li', '\n- '],
  ['br', '\n'],
]);
const CLOSING = new Map([
  ['h1', '\n'],
  ['h2', '\n'],
  ['h3', '\n'],
  ['br', '\n'],
  ['p', '\n\n'],
]);

/** The text between the tags, with line breaks where the commonest of them make some. */
export function htmlToMarkdownFallback(html: string): string {
  const lowerCase = html.toLowerCase();
  /** Elements whose content is no text. One that is never closed hides nothing. */
  const unshown = new Set(['script', 'style']);
  let text = '';
  let position = 0;
  while (position < html.length) {
    const start = html.indexOf('<', position);
    const end = start === -1 ? -1 : html.indexOf('>', start);
    if (end === -1) break;
    text += html.slice(position, start);
    const [, slash, name = ''] = /^<(\/?)([a-z][a-z0-9]*)?/.exec(lowerCase.slice(start, start + 20)) ?? [];
    text += (slash ? CLOSING : OPENING).get(name) ?? ' ';
    position = end + 1;
    if (slash || !unshown.has(name)) continue;
    const contentEnd = lowerCase.indexOf(`</${name}`, end);
    if (contentEnd === -1) unshown.delete(name);
    else position = contentEnd;
  }
  const plain = (text + html.slice(position))
    .replaceAll('&nbsp;', ' ')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&amp;', '&');
  return cleanBlockText(plain);
}
