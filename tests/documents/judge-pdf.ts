import { execFileSync, spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ToolFile } from '@korvano/shared/document-ops/tool-file.ts';

// What other programs say of a PDF.

/** A PDF that another program made: with bookmarks and a form, with links, with turned and cut pages. */
export const paper = (name: 'form-with-bookmarks' | 'linked-pages' | 'turned-and-cut'): ToolFile => ({
  name: `${name}.pdf`,
  bytes: readFileSync(join(import.meta.dirname, '../fixtures/tool-papers', `${name}.pdf`)),
});

export interface JudgedPdf {
  /** Empty for a sound file. */
  readonly complaints: string;
  readonly isEncrypted: boolean;
  /** Of each page, without blanks around it. */
  readonly pages: readonly string[];
}

export function judgePdf({ bytes }: Pick<ToolFile, 'bytes'>, password = ''): JudgedPdf {
  return withFile(bytes, (path) => {
    const { status, stdout, stderr } = spawnSync('qpdf', [`--password=${password}`, '--check', path], {
      encoding: 'utf8',
    });
    const text = execFileSync('pdftotext', ['-upw', password, '-layout', path, '-'], { encoding: 'utf8' });
    return {
      complaints: status === 0 ? '' : stderr + stdout,
      isEncrypted: !stdout.includes('File is not encrypted'),
      pages: text
        .split('\f')
        .slice(0, -1)
        .map((page) => page.trim().replace(/\s+/g, ' ')),
    };
  });
}

export interface PlacedWord {
  readonly text: string;
  readonly page: number;
  /** In points of the page as shown, from its top left corner. */
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

/** Where each word stands on the page as shown. */
export function placeWords({ bytes }: Pick<ToolFile, 'bytes'>): PlacedWord[] {
  return withFile(bytes, (path) => {
    const table = execFileSync('pdftotext', ['-bbox', '-cropbox', path, '-'], { encoding: 'utf8' });
    return table.split('<page ').flatMap((part, page) =>
      Array.from(
        part.matchAll(/<word xMin="(.+?)" yMin="(.+?)" xMax="(.+?)" yMax="(.+?)">(.*?)</g),
        ([, left, top, right, bottom, text = '']) => ({
          text,
          page,
          left: Number(left),
          top: Number(top),
          right: Number(right),
          bottom: Number(bottom),
        }),
      ),
    );
  });
}

/** The same document as a server sends it that lets people read the first page before the rest is there. */
export const writeForWeb = (bytes: Uint8Array): Buffer =>
  withFile(bytes, (path) => {
    execFileSync('qpdf', ['--replace-input', '--linearize', '--object-streams=generate', path]);
    return readFileSync(path);
  });

export function withFile<Result>(bytes: Uint8Array, work: (path: string) => Result): Result {
  const folder = mkdtempSync(join(tmpdir(), 'judged-'));
  try {
    const path = join(folder, 'paper.pdf');
    writeFileSync(path, bytes);
    return work(path);
  } finally {
    rmSync(folder, { recursive: true });
  }
}
