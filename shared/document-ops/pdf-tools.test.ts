import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { PDFDocument, PDFName } from '@cantoo/pdf-lib';
import { expect, test } from 'vitest';
import { judgePdf, type PlacedWord, paper, placeWords, withFile } from '../../tests/documents/judge-pdf.ts';
import { makeScan } from '../../tests/documents/make-scan.ts';
import type { ToolFile } from './tool-file.ts';
import { createToolRunner } from './tool-runner.ts';

const FACES = 'node_modules/pdfjs-dist/standard_fonts/LiberationSans-';
const runner = createToolRunner({
  makeSecret: () => 'nobody knows this',
  typefaces: {
    load: async ({ bold, italic }) =>
      readFileSync(`${FACES}${(bold ? 'Bold' : '') + (italic ? 'Italic' : '') || 'Regular'}.ttf`),
  },
});

const form = paper('form-with-bookmarks');
const links = paper('linked-pages');
const turned = paper('turned-and-cut');

async function make(id: string, inputs: readonly ToolFile[], options = {}): Promise<ToolFile> {
  const { outputs } = await runner.run(id, inputs, options);
  const [output] = outputs;
  if (!output) throw new Error('Nothing was made.');
  return output;
}

/** The pages' first words, after the file has been found sound. */
function openingsOf(file: ToolFile, password?: string): string[] {
  const { complaints, pages } = judgePdf(file, password);
  expect(complaints).toBe('');
  return pages.map((page) => page.split(' ').slice(0, 2).join(' '));
}

test.each([
  [
    'merge',
    [form, turned],
    {},
    'Tenancy form|Second part|Third part|Turned and|A quarter|Upside down|Three quarters',
  ],
  ['extract', [form], { pages: '3,1' }, 'Third part|Tenancy form'],
  ['delete-pages', [form], { pages: '2' }, 'Tenancy form|Third part'],
  ['organise', [form], { plan: 'b, 2r90, 2' }, '|Second part|Second part'],
  ['insert-blank', [form], { after: 1, count: 2 }, 'Tenancy form|||Second part|Third part'],
  [
    'build',
    [form, links],
    {
      plan: JSON.stringify([
        { file: 1, page: 2 },
        { blank: true },
        { file: 0, page: 2 },
        { file: 1, page: 1 },
      ]),
    },
    'Terms of||Second part|Invoice 4711',
  ],
])('%s gives a sound file with these pages', async (id, inputs, options, pages) => {
  expect(openingsOf(await make(id, inputs, options)).join('|')).toBe(pages);
});

test('a page that was taken out brings no other one along, and keeps the answers of its form', async () => {
  const [invoice, answers] = [
    await make('extract', [links], { pages: '1' }),
    await make('extract', [form], { pages: '1' }),
  ];
  const objects = withFile(invoice.bytes, (path) =>
    execFileSync('qpdf', ['--json', path], { encoding: 'utf8' }),
  );
  expect(objects.match(/"\/Type": "\/Page"/g)).toHaveLength(1);
  expect(judgePdf(answers).pages[0]).toContain('Clara Winslow');
  expect((await runner.describe(answers)).contents.form).toBe(false);
});

test('numbers stand at the foot of every page as it is shown, however it is turned and cut', async () => {
  const numbered = await make('page-numbers', [turned], { format: 'page-n', start: 5 });
  openingsOf(numbered);
  const { pages } = await runner.describe(turned);
  for (const [index, { widthPt, heightPt }] of pages.entries()) {
    const words = placeWords(numbered).filter(({ page }) => page === index + 1);
    const [first, last] = words.filter(({ text }) => text === 'Page' || text === String(index + 5)) as [
      PlacedWord,
      PlacedWord,
    ];
    expect((first.left + last.right) / 2).toBeCloseTo(widthPt / 2, 0);
    expect(heightPt - first.bottom).toBeGreaterThan(20);
    expect(heightPt - first.bottom).toBeLessThan(30);
  }
});

test('a watermark is written in letters that Helvetica does not have, and refused where no face has them', async () => {
  const marked = await make('watermark', [turned], { text: 'Łucja Анна', style: 'tiled' });
  const text = withFile(marked.bytes, (path) =>
    execFileSync('pdftotext', ['-raw', path, '-'], { encoding: 'utf8' }),
  );
  expect(text.replace(/\s/g, '')).toContain('ŁucjaАнна');
  await expect(make('watermark', [turned], { text: '漢字' })).rejects.toMatchObject({
    code: 'document_ops_unsupported_text',
  });
});

test('a protected copy opens with its password alone, and any tool can open it again', async () => {
  const password = 'brackets ) and \\ strokes';
  const locked = await make('protect', [form], { newPassword: password });
  expect(judgePdf(locked, password)).toMatchObject({ complaints: '', isEncrypted: true });
  const encryption = withFile(locked.bytes, (path) =>
    execFileSync('qpdf', [`--password=${password}`, '--show-encryption', path], { encoding: 'utf8' }),
  );
  expect(encryption).toMatch(/extract for any purpose: not allowed[^]*AESv3/);
  // The password that the person knows is not the one that lifts the limits.
  expect(encryption).toContain('Supplied password is user password');
  expect(encryption).not.toContain('Supplied password is owner password');

  const message = (given?: string) =>
    make('extract', [locked], { pages: '1', password: given }).catch((error: Error) => error.message);
  expect(await message()).toContain('is password-protected');
  expect(await message('wrong')).toContain('That password does not open');
  const unlocked = await make('unlock', [locked], { password });
  expect(openingsOf(unlocked)).toEqual(openingsOf(form));
  expect(judgePdf(unlocked).isEncrypted).toBe(false);
  expect((await runner.describe(unlocked)).contents).toMatchObject({ bookmarks: true, form: true });
});

test('what a PDF hides is gone from the file, not only from sight', async () => {
  const document = await PDFDocument.load(
    await makeScan({ lines: ['Shown'], exif: { Artist: 'SECRET camera' } }),
  );
  document.setAuthor('SECRET author');
  document.addJavaScript('main', 'SECRET script');
  await document.attach(Buffer.from('SECRET attachment'), 'SECRET.txt');
  const full = { name: 'scan.pdf', bytes: await document.save() };
  const readable = ({ bytes }: ToolFile) =>
    withFile(bytes, (path) =>
      execFileSync('qpdf', ['--qdf', '--object-streams=disable', '--stream-data=uncompress', path, '-'], {
        encoding: 'latin1',
        maxBuffer: 50_000_000,
      }),
    ).replaceAll('\0', '');
  expect(readable(full).match(/SECRET/g)?.length).toBeGreaterThan(2);
  const scrubbed = await make('scrub-metadata', [full]);
  openingsOf(scrubbed);
  expect(readable(scrubbed)).not.toMatch(/SECRET|534543524554|005300450043/i);
});

/** A blue picture of 16 by 12 pixels, with a comment. */
const JPEG_2000 = Buffer.from(
  'AAAADGpQICANCocKAAAAFGZ0eXBqcDIgAAAAAGpwMiAAAAAtanAyaAAAABZpaGRyAAAADAAAABAAAwcHAAAAAAAPY29scgEAAAAAABAAAACoanAy' +
    'Y/9P/1EALwAAAAAAEAAAAAwAAAAAAAAAAAAAABAAAAAMAAAAAAAAAAAAAwcBAQcBAQcBAf9SAAwAAAABAQEEBAAB/1wAB0BASEhQ/2QAEQABU0VD' +
    'UkVUQ09NTUVOVP+QAAoAAAAAAEEAAf+TwfILEVBUrY4zIAAGEg/PtEQUAFyu8rkAAAYSEs3cgAYSD8fUFhFQVK7yuQAABhISgICA/9k=',
  'base64',
);

test('a JPEG 2000 picture loses what was written into it, and looks the same', async () => {
  const box = (type: string, text: string) => {
    const head = Buffer.alloc(4);
    head.writeUInt32BE(8 + text.length);
    return Buffer.concat([head, Buffer.from(type + text)]);
  };
  const start = JPEG_2000.indexOf('jp2c') - 4;
  const telling = [box('xml ', '<place>SECRET</place>'), box('uuid', '0123456789abcdefSECRET')];
  const picture = Buffer.concat([JPEG_2000.subarray(0, start), ...telling, JPEG_2000.subarray(start)]);
  const document = await PDFDocument.create();
  const page = document.addPage([160, 120]);
  const stream = document.context.stream(picture, {
    Type: 'XObject',
    Subtype: 'Image',
    Width: 16,
    Height: 12,
    Filter: 'JPXDecode',
  });
  const name = page.node.newXObject('Picture', document.context.register(stream));
  const drawing = document.context.stream(`160 0 0 120 0 0 cm ${name.asString()} Do`);
  page.node.set(PDFName.of('Contents'), document.context.register(drawing));
  const full = { name: 'scan.pdf', bytes: await document.save() };
  expect(
    Buffer.from(full.bytes)
      .toString('latin1')
      .match(/SECRET/g),
  ).toHaveLength(3);

  const scrubbed = await make('scrub-metadata', [full]);
  expect(Buffer.from(scrubbed.bytes).includes('SECRET')).toBe(false);
  const look = ({ bytes }: ToolFile) =>
    withFile(bytes, (path) => execFileSync('pdftoppm', ['-r', '72', path]).toString('hex'));
  expect(look(scrubbed)).toBe(look(full));
  expect(look(scrubbed)).toContain('3366cc');
});

test('a photo gets an upright page without what its camera wrote', async () => {
  const scan = await PDFDocument.load(await makeScan({ lines: ['Shown'] }));
  expect(scan.getPageCount()).toBe(1);
  const { default: sharp } = await import('sharp');
  const photo = await sharp({ create: { width: 40, height: 20, channels: 3, background: 'red' } })
    .withExif({ IFD0: { Artist: 'SECRET' }, IFD3: { GPSLatitude: '51/1 30/1 0/1' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();
  const pdf = await make('images-to-pdf', [{ name: 'photo.jpg', bytes: photo }], { pageSize: 'fit' });
  const { pages } = await runner.describe(pdf);
  expect(pages).toEqual([{ widthPt: 20, heightPt: 40 }]);
  expect(Buffer.from(pdf.bytes).includes('Exif')).toBe(false);

  const png = await sharp(photo).png().toBuffer();
  const named = await make('merge', [form, { name: 'really-a-png.jpg', bytes: png }]);
  expect(openingsOf(named)).toHaveLength(4);
});

test.each([false, true])(
  'a photo ends where its picture ends (in several parts: %s)',
  async (progressive) => {
    const { default: sharp } = await import('sharp');
    const raw = Buffer.from(Array.from({ length: 64 * 48 * 3 }, (_, at) => (at * 7919) % 251));
    const picture = await sharp(raw, { raw: { width: 64, height: 48, channels: 3 } })
      .jpeg({ progressive })
      .toBuffer();
    const second = await sharp(picture)
      .withExif({ IFD0: { Artist: 'SECRET place' } })
      .jpeg()
      .toBuffer();
    const index = Buffer.concat([Buffer.from([0xff, 0xe2, 0, 14]), Buffer.from('MPF\0SECRET  ')]);
    const film = Buffer.from('\0\0\0\x18ftypmp42 SECRET film with its sound');
    const bytes = Buffer.concat([picture.subarray(0, 2), index, picture.subarray(2), second, film]);
    const photo = { name: 'photo.jpg', bytes };

    const embedded = await PDFDocument.create();
    embedded.addPage([64, 48]).drawImage(await embedded.embedJpg(bytes), { width: 64, height: 48 });
    const scan = { name: 'scan.pdf', bytes: await embedded.save() };
    expect(Buffer.from(scan.bytes).includes('SECRET film')).toBe(true);
    const copies = await runner.runRecipe('copy-for-someone', [photo], { text: 'For the bank' });
    const page = JSON.stringify([{ file: 0, page: 1 }]);
    for (const made of [
      await make('scrub-metadata', [scan]),
      await make('images-to-pdf', [photo], { pageSize: 'fit' }),
      await make('build', [photo], { plan: page }),
      ...copies.outputs,
    ]) {
      expect(Buffer.from(made.bytes).includes('SECRET')).toBe(false);
      const [shown] = withFile(made.bytes, (path) => {
        execFileSync('pdfimages', ['-all', path, path]);
        return [readFileSync(`${path}-000.jpg`)];
      });
      expect(await sharp(shown).raw().toBuffer()).toEqual(await sharp(picture).raw().toBuffer());
    }
  },
);

test('a chain gives the password to the person’s own file, and protects every part', async () => {
  const locked = await make('protect', [form], { newPassword: 'old' });
  const { outputs, report } = await runner.runSteps(
    [
      { tool: 'page-numbers' },
      { tool: 'protect', params: { newPassword: 'new' } },
      { tool: 'split', params: { mode: 'every', every: 2 } },
    ],
    [locked],
    { password: 'old' },
  );
  expect(outputs.map((output) => openingsOf(output, 'new'))).toEqual([
    ['Tenancy form', 'Second part'],
    ['Third part'],
  ]);
  expect(outputs.every((output) => judgePdf(output, 'new').isEncrypted)).toBe(true);
  expect(report.steps?.map(({ tool }) => tool)).toEqual(['page-numbers', 'split', 'protect', 'protect']);

  const photo = { name: 'photo.jpg', bytes: await firstPictureOf(await makeScan({ lines: ['Shown'] })) };
  const copy = await runner.runRecipe('copy-for-someone', [photo], { text: 'For the bank' });
  expect(copy.report.steps?.map(({ tool }) => tool)).toEqual([
    'images-to-pdf',
    'watermark',
    'scrub-metadata',
  ]);
});

async function firstPictureOf(pdf: Uint8Array): Promise<Uint8Array> {
  const start = Buffer.from(pdf).indexOf(Buffer.from([0xff, 0xd8, 0xff]));
  return pdf.subarray(start, Buffer.from(pdf).lastIndexOf(Buffer.from([0xff, 0xd9])) + 2);
}

test('inputs are checked before anything is done', async () => {
  const failure = (id: string, inputs: readonly ToolFile[]) =>
    make(id, inputs).catch((error: Error) => error.message);
  expect(await failure('merge', [form])).toBe('Add at least 2 files for Merge.');
  expect(await failure('split', [form, links])).toBe('Split works on one file at a time.');
  expect(await failure('crop', [form])).toBe('That tool is not available here.');
  expect(await failure('merge', [form, { name: 'notes.txt', bytes: new Uint8Array(1) }])).toBe(
    'Merge does not work on "notes.txt". It accepts: pdf, jpg, jpeg, png.',
  );
  expect(await failure('flatten', [{ name: 'x.pdf', bytes: Buffer.from('no PDF') }])).toBe(
    '"x.pdf" could not be read as a PDF.',
  );
});

test.each([
  ['that all have text', [], { alreadySearchable: true, pagesWithoutText: 0 }],
  ['of which one has none', [2], { alreadySearchable: true, pagesWithoutText: 1 }],
  ['on which nothing can be read', [1, 2], { alreadySearchable: false, pagesWithoutText: 2 }],
])('pages %s are told apart when no text is recognised', async (_which, scanned, told) => {
  const recognizeText = async () => scanned.map((pageNumber) => ({ pageNumber, words: [] }));
  const reader = createToolRunner({ makeSecret: () => '', adapters: { recognizeText } });
  const { outputs, report } = await reader.run('searchable-pdf', [links]);
  expect(outputs).toEqual([links]);
  expect(report).toEqual({ unchanged: true, ...told });
});
