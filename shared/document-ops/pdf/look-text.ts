import {
  decodePDFRawStream,
  PDFDict,
  PDFHexString,
  PDFName,
  PDFRawStream,
  type PDFStream,
  PDFString,
} from '@cantoo/pdf-lib';

// What a small drawing, such as that of a form's answer, writes.

const TOKENS = /\((?:\\[^]|[^\\()])*\)|<[\da-f\s]*>|\/[^\s/<>[\]()]+|[a-z'"][a-z*]*/gi;
const SHOWS_TEXT: ReadonlySet<string> = new Set(['Tj', 'TJ', "'", '"']);
/** These encodings give the characters themselves. */
const UNICODE_ENCODING = /-(?:UCS2|UTF16)-H$/;

type Decoder = (bytes: Uint8Array) => string | undefined;

/** The written text without its blanks; nothing when one of its fonts doesn't tell which letters it draws. */
export function textOfLook(look: PDFStream, formFonts: unknown): string | undefined {
  const decoders = new Map<string, Decoder>();
  const resources = [look.dict.lookup(PDFName.of('Resources')), formFonts];
  const decoderOf = (name: string): Decoder => {
    const known = decoders.get(name) ?? decoderFor(fontIn(resources, name));
    decoders.set(name, known);
    return known;
  };
  let text = '';
  let [name, font] = ['', ''];
  let shown: Uint8Array[] = [];
  for (const [token] of contentOf(look).matchAll(TOKENS)) {
    if (token.startsWith('/')) name = token.slice(1);
    else if (token.startsWith('(')) shown.push(PDFString.of(token.slice(1, -1)).asBytes());
    else if (token.startsWith('<')) shown.push(PDFHexString.of(token.slice(1, -1)).asBytes());
    else {
      if (token === 'Tf') font = name;
      if (SHOWS_TEXT.has(token))
        for (const bytes of shown) {
          const part = decoderOf(font)(bytes);
          if (part === undefined) return undefined;
          text += part;
        }
      shown = [];
    }
  }
  return withoutBlanks(text);
}

const PAINTS: ReadonlySet<string> = new Set([
  'f',
  'F',
  'f*',
  'B',
  'B*',
  'b',
  'b*',
  'S',
  's',
  'sh',
  'Do',
  'EI',
]);

/** Whether it leaves out the answer; a frame or a ground, which stand before it, may be there. */
export function isEmptyLook(look: PDFStream, formFonts: unknown): boolean {
  const tokens = Array.from(contentOf(look).matchAll(TOKENS), ([token]) => token);
  const isPainted = tokens.slice(tokens.lastIndexOf('BMC') + 1).some((token) => PAINTS.has(token));
  return !isPainted && textOfLook(look, formFonts) === '';
}

export const withoutBlanks = (text: string): string => text.normalize('NFC').replace(/\s/g, '');

const latin1 = (bytes: Uint8Array): string => Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

const contentOf = (stream: PDFStream): string =>
  latin1(stream instanceof PDFRawStream ? decodePDFRawStream(stream).decode() : stream.getContents());

function fontIn(resources: readonly unknown[], name: string): PDFDict | undefined {
  for (const dict of resources) {
    const fonts = dict instanceof PDFDict ? dict.lookup(PDFName.of('Font')) : undefined;
    const font = fonts instanceof PDFDict ? fonts.lookup(PDFName.of(name)) : undefined;
    if (font instanceof PDFDict) return font;
  }
  return undefined;
}

function decoderFor(font: PDFDict | undefined): Decoder {
  const table = font?.lookup(PDFName.of('ToUnicode'));
  if (table instanceof PDFRawStream) return byTable(contentOf(table));
  const encoding = String(font?.lookup(PDFName.of('Encoding')) ?? '');
  const isWide = font?.lookup(PDFName.of('Subtype')) === PDFName.of('Type0');
  if (!isWide) return latin1;
  return UNICODE_ENCODING.test(encoding) ? utf16 : () => undefined;
}

function utf16(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at + 1 < bytes.length; at += 2) text += String.fromCharCode(codeAt(bytes, at, 2));
  return text;
}

const codeAt = (bytes: Uint8Array, from: number, length: number): number =>
  bytes.subarray(from, from + length).reduce((code, byte) => code * 256 + byte, 0);

/** By the font's own table, in which a letter stands alone or in a run of letters that follow each other. */
function byTable(table: string): Decoder {
  const letters = new Map<number, string>();
  let length = 1;
  for (const [, kind, entries = ''] of table.matchAll(/beginbf(char|range)([^]*?)endbf/g)) {
    const row = kind === 'char' ? /<(\w+)>()\s*<(\w+)>/g : /<(\w+)>\s*<(\w+)>\s*(?:<(\w+)>|\[([^\]]*)\])/g;
    for (const [, first = '', last = '', target = '', list = ''] of entries.matchAll(row)) {
      length = first.length / 2;
      const start = Number.parseInt(first, 16);
      const end = last ? Math.min(Number.parseInt(last, 16), start + 0xffff) : start;
      const listed = list.match(/\w+/g);
      const base = target ? PDFHexString.of(target).asBytes() : new Uint8Array();
      for (let code = start; code <= end; code++) {
        const letter = listed ? utf16(PDFHexString.of(listed[code - start] ?? '').asBytes()) : utf16(base);
        const shift = listed ? 0 : code - start;
        letters.set(
          code,
          letter.slice(0, -1) + String.fromCharCode(letter.charCodeAt(letter.length - 1) + shift),
        );
      }
    }
  }
  return (bytes) => {
    let text = '';
    for (let at = 0; at < bytes.length; at += length) {
      const letter = letters.get(codeAt(bytes, at, length));
      if (letter === undefined) return undefined;
      text += letter;
    }
    return text;
  };
}
