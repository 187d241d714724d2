import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import type TurndownService from 'turndown';
import { rowsToMarkdown } from './markdown-table.ts';

/** What is used of the converter's own document elements. */
interface HtmlElement {
  readonly nodeName: string;
  readonly parentNode: HtmlElement | null;
  readonly previousSibling: { readonly textContent: string | null } | null;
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
  // Shops print cents small and high.
  service.addRule('cents', {
    filter: 'sup',
    replacement: (content, small) =>
      /^\d\d$/.test(content) && /\d$/.test((small as HtmlElement).previousSibling?.textContent ?? '')
        ? `.${content}`
        : content,
  });
  addTableRules(service);
  return service;
}

/**
 * The converter meets the innermost elements first: each cell is converted once, and handed to its row and table. What
 * else stands between them, a caption for one, stays where it is.
 */
function addTableRules(service: TurndownService): void {
  const cells = new WeakMap<HtmlElement, string[]>();
  const rows = new WeakMap<HtmlElement, string[][]>();
  service.addRule('cell', {
    filter: ['td', 'th'],
    replacement: (content, cell) => append(cells, findAbove(cell as HtmlElement, ['TR']), content.trim()),
  });
  service.addRule('row', {
    filter: 'tr',
    replacement: (content, row) =>
      content + append(rows, findAbove(row as HtmlElement, ['TABLE']), cells.get(row as HtmlElement) ?? []),
  });
  service.addRule('table', {
    filter: 'table',
    replacement(content, table) {
      const found = rows.get(table as HtmlElement) ?? [];
      // A cell is one line of its own table: there, another table's lines and bars would only stand in the way.
      const isInCell = findAbove(table as HtmlElement, ['TD', 'TH', 'TABLE']) !== null;
      const text = isInCell ? found.map((row) => row.join(' ')).join('\n') : rowsToMarkdown(found);
      return `\n\n${[content.trim(), text].filter(Boolean).join('\n\n')}\n\n`;
    },
  });
}

/** Nothing is left of the value in its own place. */
function append<Value>(lists: WeakMap<HtmlElement, Value[]>, owner: HtmlElement | null, value: Value): '' {
  if (!owner) return '';
  const list = lists.get(owner);
  if (list) list.push(value);
  else lists.set(owner, [value]);
  return '';
}

function findAbove(element: HtmlElement, names: readonly string[]): HtmlElement | null {
  let above = element.parentNode;
  while (above && !names.includes(above.nodeName)) above = above.parentNode;
  return above;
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
