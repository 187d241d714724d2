import { unpackTexts } from './office-archive.ts';

/** What stands above and below the text of every page, as paragraphs of a web page. */
export interface DocxMargins {
  readonly headers: string;
  readonly footers: string;
}

/** Of a run what it shows, and the end of each paragraph. Field codes and deleted text have other names. */
const SHOWN = /<w:t(?: [^>]*)?>([^<]*)<\/w:t>|(<w:(?:tab|br|cr)(?: w:type="[^"]*")?\/>)|(<\/w:p>)/g;
/** Between them the same stands once more, for programs that don't know text boxes. */
const [REPEATED, REPEATED_END] = ['<mc:Fallback', '</mc:Fallback>'];

/** The converter leaves them out, and a letterhead often stands there. A paragraph that several kinds of page have is there once. */
export function readDocxMargins(file: Uint8Array, mostBytes: number): DocxMargins {
  const read = (names: RegExp) => {
    const paragraphs = new Set(
      unpackTexts(file, (name) => names.test(name), mostBytes).flatMap(paragraphsOf),
    );
    return Array.from(paragraphs, (paragraph) => `<p>${paragraph}</p>`).join('');
  };
  return {
    headers: read(/^word\/header\d*\.xml$/i),
    footers: read(/^word\/footer\d*\.xml$/i),
  };
}

function paragraphsOf(xml: string): string[] {
  const [start = '', ...rest] = xml.split(REPEATED);
  const once = [start, ...rest.map((part) => part.split(REPEATED_END)[1] ?? '')].join('');
  return Array.from(once.matchAll(SHOWN), ([, text = '', gap, end]) => (end ? '\n' : gap ? ' ' : text))
    .join('')
    .split('\n')
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
}
