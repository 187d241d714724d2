import { type PDFDocument, type PDFFont, StandardFonts } from '@cantoo/pdf-lib';
import type { Typefaces } from '../host-adapters.ts';

export interface FaceStyle {
  readonly bold: boolean;
  readonly italic: boolean;
}

const PLAIN: FaceStyle = { bold: false, italic: false };

/** Written from right to left: the library sets letters in the order in which they are given. */
export const RIGHT_TO_LEFT = /[\p{Script=Hebrew}\p{Script=Arabic}]/u;

/**
 * The fonts of one document. Helvetica is in every reader and takes no room, but has only western letters; what it cannot
 * write is written in a face that the document brings along.
 */
export class TextFaces {
  readonly #document: PDFDocument;
  readonly #typefaces: Typefaces | undefined;
  readonly #fonts = new Map<string, Promise<Face>>();

  constructor(document: PDFDocument, typefaces: Typefaces | undefined) {
    this.#document = document;
    this.#typefaces = typefaces;
  }

  /** The font that writes most of the text, and what of the text it can write. */
  async faceFor(text: string, style: FaceStyle = PLAIN): Promise<{ font: PDFFont; written: string }> {
    const standard = await this.#standard(style);
    const written = standard.write(text);
    if (written === text || !this.#typefaces) return { font: standard.font, written };
    const own = await this.#embedded(style, this.#typefaces);
    const writtenByOwn = own.write(text);
    return writtenByOwn.length > written.length
      ? { font: own.font, written: writtenByOwn }
      : { font: standard.font, written };
  }

  #standard({ bold, italic }: FaceStyle): Promise<Face> {
    const name = bold
      ? italic
        ? StandardFonts.HelveticaBoldOblique
        : StandardFonts.HelveticaBold
      : italic
        ? StandardFonts.HelveticaOblique
        : StandardFonts.Helvetica;
    return this.#once(name, async () => new Face(await this.#document.embedFont(name)));
  }

  #embedded(style: FaceStyle, typefaces: Typefaces): Promise<Face> {
    return this.#once(JSON.stringify(style), async () => {
      // Large, and seldom needed.
      const { default: fontkit } = await import('@cantoo/fontkit');
      this.#document.registerFontkit(fontkit);
      return new Face(await this.#document.embedFont(await typefaces.load(style), { subset: true }));
    });
  }

  #once(key: string, make: () => Promise<Face>): Promise<Face> {
    const face = this.#fonts.get(key) ?? make();
    this.#fonts.set(key, face);
    return face;
  }
}

class Face {
  readonly font: PDFFont;
  readonly #characters: ReadonlySet<number>;

  constructor(font: PDFFont) {
    this.font = font;
    this.#characters = new Set(font.getCharacterSet());
  }

  /** The characters of the text that the font has. */
  write(text: string): string {
    return Array.from(text.normalize('NFC'))
      .filter((letter) => this.#characters.has(letter.codePointAt(0) ?? 0) && !RIGHT_TO_LEFT.test(letter))
      .join('');
  }
}
