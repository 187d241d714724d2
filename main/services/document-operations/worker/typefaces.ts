import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { Typefaces } from '@korvano/shared/document-ops/host-adapters.ts';

/** It comes with the library that reads PDFs, which draws with it what a file leaves to the reader. */
export const LIBERATION_SANS: Typefaces = {
  load({ bold, italic }) {
    const installed = dirname(createRequire(import.meta.url).resolve('pdfjs-dist/package.json'));
    const face = `${bold ? 'Bold' : ''}${italic ? 'Italic' : ''}` || 'Regular';
    return readFile(join(installed, 'standard_fonts', `LiberationSans-${face}.ttf`));
  },
};
