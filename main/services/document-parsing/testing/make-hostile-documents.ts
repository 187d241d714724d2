/*
 * Builds small documents in memory that are costly or awkward to read: Office packages, a PDF,
 * pictures and nested HTML. The Office makers describe their XML with file, and zip writes the
 * archive by hand, because packed repeats blocks that are already compressed. That way the
 * unpacked size can grow to many megabytes without being held here. The PDF bomb uses packed
 * directly, and the scan goes through makeScanPdf.
 */
import { constants, deflateRawSync } from 'node:zlib';
import sharp from 'sharp';
import { makeScanPdf } from './make-documents.ts';

// Small files that ask for much: each is made as a stranger might send it.

interface Entry {
  readonly name: string;
  readonly data: Uint8Array;
  /** How often the data follows itself. */
  readonly times?: number;
}

/**
 * The override names the type of the main part, which would otherwise count as plain XML by its
 * extension.
 */
const CONTENT_TYPES = (part: string, type: string) =>
  `<Types xmlns="http://schemas.openxmlformats.org/package/2006/content-types"><Default Extension="xml" ContentType="application/xml"/><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="${part}" ContentType="application/vnd.openxmlformats-officedocument.${type}.main+xml"/></Types>`;
/**
 * Used both as the start of each relationship type and as the r: namespace of the workbook, and
 * the two have to agree.
 */
const OFFICE_RELATIONSHIPS = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const RELATIONSHIP = (id: string, type: string, target: string) =>
  `<Relationship Id="${id}" Type="${OFFICE_RELATIONSHIPS}/${type}" Target="${target}"/>`;
const RELATIONSHIPS = (...relationships: string[]) =>
  `<Relationships xmlns="http://schemas.openxmlformats.org/package/2006/relationships">${relationships.join('')}</Relationships>`;

/** A letter of Word whose parts, `document` and any `header1` or `footer1`, hold this XML. */
export function makeDocx(parts: Readonly<Record<string, string>>): Uint8Array {
  // Declared on every root element, so the XML passed in can use w: and mc: without declaring
  // them.
  const names =
    'xmlns:w="http://schemas.openxmlformats.org/wordprocessingml/2006/main" ' +
    'xmlns:mc="http://schemas.openxmlformats.org/markup-compatibility/2006"';
  return zip([
    file('[Content_Types].xml', CONTENT_TYPES('/word/document.xml', 'wordprocessingml.document')),
    file('_rels/.rels', RELATIONSHIPS(RELATIONSHIP('rId1', 'officeDocument', 'word/document.xml'))),
    ...Object.entries(parts).map(([name, xml]) =>
      name === 'document'
        ? file('word/document.xml', `<w:document ${names}><w:body>${xml}</w:body></w:document>`)
        : file(`word/${name}.xml`, `<w:hdr ${names}>${xml}</w:hdr>`),
    ),
  ]);
}

/** A Word file whose text unpacks to so many megabytes. */
export function makeDocxBomb(megabytes: number): Uint8Array {
  // A whole paragraph of 64 bytes, so 16,384 of them fill a megabyte exactly and the XML stays
  // well formed wherever one copy meets the next.
  const paragraph = '<w:p><w:r><w:t>The same words again and again.</w:t></w:r></w:p>';
  return zip([
    file('[Content_Types].xml', CONTENT_TYPES('/word/document.xml', 'wordprocessingml.document')),
    file('_rels/.rels', RELATIONSHIPS(RELATIONSHIP('rId1', 'officeDocument', 'word/document.xml'))),
    file(
      'word/document.xml',
      '<w:document xmlns:w="http://schemas.openxmlformats.org/wordprocessingml/2006/main"><w:body>',
      fill(paragraph),
      megabytes,
      '</w:body></w:document>',
    ),
  ]);
}

/** A workbook whose sheets have one word each, or none, or the cells that are given, or are a chart. */
export function makeXlsx(
  sheets: readonly {
    /**
     * Wins over cells, and is written into the XML as it is, so it must not hold < or &. Being an
     * inline string, it needs no shared list of texts.
     */
    readonly word?: string;
    /**
     * Ready-made cell elements for the first and only row.
     */
    readonly cells?: string;
    readonly state?: string;
    /**
     * Changes the folder, the root element and the relationship type together.
     */
    readonly isChart?: boolean;
  }[],
): Uint8Array {
  return zip(
    workbookOf(
      sheets.map(({ word, cells = '', state = 'visible', isChart = false }) => ({
        state,
        kind: isChart ? 'chartsheet' : 'worksheet',
        cells: word ? `<c r="A1" t="inlineStr"><is><t>${word}</t></is></c>` : cells,
      })),
    ),
  );
}

/** A spreadsheet whose list of texts unpacks to so many megabytes. */
export function makeXlsxBomb(megabytes: number): Uint8Array {
  // The only cell holds index 0, so it points to the first text of the huge list.
  return zip([
    ...workbookOf([{ state: 'visible', kind: 'worksheet', cells: '<c r="A1" t="s"><v>0</v></c>' }]),
    file(
      'xl/sharedStrings.xml',
      `<sst xmlns="${SHEETS}">`,
      fill('<si><t>The same words again</t></si>'),
      megabytes,
      '</sst>',
    ),
  ]);
}

/**
 * Declared below functions that use it, which works as long as none of them is called while this
 * module is still loading.
 */
const SHEETS = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';

function workbookOf(
  sheets: readonly { readonly state: string; readonly kind: string; readonly cells: string }[],
) {
  // The rId here must match the one in placed at the same index; sheetId counts from 1, the file
  // names from 0.
  const listed = sheets.map(
    ({ state }, index) =>
      `<sheet name="Sheet${index}" sheetId="${index + 1}" state="${state}" r:id="rId${index}"/>`,
  );
  // Targets are relative to xl/, so worksheets/sheet0.xml has to be the file that is written below
  // as xl/worksheets/sheet0.xml.
  const placed = sheets.map(({ kind }, index) =>
    RELATIONSHIP(`rId${index}`, kind, `${kind}s/sheet${index}.xml`),
  );
  return [
    file('[Content_Types].xml', CONTENT_TYPES('/xl/workbook.xml', 'spreadsheetml.sheet')),
    file('_rels/.rels', RELATIONSHIPS(RELATIONSHIP('rId1', 'officeDocument', 'xl/workbook.xml'))),
    file('xl/_rels/workbook.xml.rels', RELATIONSHIPS(...placed)),
    file(
      'xl/workbook.xml',
      `<workbook xmlns="${SHEETS}" xmlns:r="${OFFICE_RELATIONSHIPS}"><sheets>${listed.join('')}</sheets></workbook>`,
    ),
    ...sheets.map(({ kind, cells }, index) =>
      file(
        `xl/${kind}s/sheet${index}.xml`,
        `<${kind} xmlns="${SHEETS}"><sheetData><row r="1">${cells}</row></sheetData></${kind}>`,
      ),
    ),
  ];
}

/** A PDF whose one page draws text for so many megabytes. */
export function makePdfBomb(megabytes: number): Uint8Array {
  // FlateDecode expects a zlib stream while packed gives bare deflate data, so the two header
  // bytes go in front.
  const content = Buffer.concat([
    Buffer.from([0x78, 0x9c]),
    packed([
      { name: '', data: fill('BT /F1 9 Tf 50 700 Td (The same words again) Tj ET\n'), times: megabytes },
    ]),
  ]);
  // The position gives the object its number: the first is 1 0 obj. Moving an entry breaks
  // references such as 4 0 R, which means the page content.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${content.length}/Filter/FlateDecode>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  return Buffer.concat([
    Buffer.from('%PDF-1.7\n'),
    ...objects.flatMap((object, index) => [
      Buffer.from(`${index + 1} 0 obj\n${object}\n`),
      ...(object.includes('FlateDecode')
        ? [Buffer.from('stream\n'), content, Buffer.from('\nendstream\n')]
        : []),
      Buffer.from('endobj\n'),
    ]),
    Buffer.from('trailer <</Root 1 0 R>>\n'),
  ]);
}

/** A scan whose pages are pictures of so many megapixels, each its own. */
export async function makePdfOfLargePictures(pictures: number, megapixels: number): Promise<Uint8Array> {
  // The height is 1.4 times the width, so 1.4 megapixels give 1000 by 1400.
  const width = Math.round(Math.sqrt((megapixels * 1e6) / 1.4));
  // Every picture gets a buffer of its own, because makeScanPdf embeds the same buffer only once.
  // The red value starts at 200 and would pass 255 with the 57th picture.
  const pages = await Promise.all(
    Array.from({ length: pictures }, (_, shade) =>
      sharp({
        create: {
          width,
          height: Math.round(width * 1.4),
          channels: 3,
          background: { r: 200 + shade, g: 220, b: 240 },
        },
      })
        .jpeg()
        .toBuffer(),
    ),
  );
  return makeScanPdf(pages);
}

/** A picture in which every pixel is the same: a few kilobytes for each megapixel. */
export function makeLargePicture(megapixels: number): Promise<Buffer> {
  // A square: 4 megapixels give 2000 by 2000.
  const width = Math.round(Math.sqrt(megapixels * 1e6));
  return sharp({
    create: { width, height: width, channels: 3, background: 'white' },
    limitInputPixels: false,
  })
    .png({ compressionLevel: 9, palette: false })
    .toBuffer();
}

/** A web page whose tables lie in one another, with words in the innermost one. */
export function makeNestedTables(depth: number): Uint8Array {
  // All openings come before the words and equally many closings after them, so the tags balance
  // at any depth.
  return Buffer.from(
    `${'<table><tr><td>'.repeat(depth)}Premium 84.50 EUR${'</td></tr></table>'.repeat(depth)}`,
  );
}

const MEGABYTE = 2 ** 20;

/**
 * Rounds up to whole copies, so the result may run slightly over: a text of 36 bytes is repeated
 * 29,128 times and gives 1,048,608 bytes. The count goes by characters, which equals bytes only
 * for ASCII.
 */
const fill = (text: string): Buffer => Buffer.from(text.repeat(Math.ceil(MEGABYTE / text.length)));

/**
 * Splits the content into a start, a repeated filling and an end. A filling needs times as well,
 * since the default of 0 leaves it out.
 */
function file(
  name: string,
  start: string,
  filling?: Uint8Array,
  times = 0,
  end = '',
): Entry & { parts: Entry[] } {
  const parts = [
    { name, data: Buffer.from(start) },
    ...(filling ? [{ name, data: filling, times }] : []),
    { name, data: Buffer.from(end) },
  ];
  // The archive is built from parts alone; data here holds just the start.
  return { name, data: Buffer.from(start), parts };
}

/** Each part is packed once and then repeated as it is packed, which takes no memory for what it unpacks to. */
function packed(parts: readonly Entry[]): Buffer {
  const blocks = parts.flatMap(({ data, times = 1 }) => {
    // A full flush ends the block on a byte boundary, forgets what came before and does not close
    // the stream. Only therefore can blocks be repeated and joined freely.
    const block = deflateRawSync(data, { finishFlush: constants.Z_FULL_FLUSH, level: 9 });
    // The array holds one buffer many times over; copies are made only in the concat, at their
    // packed size.
    return Array<Buffer>(times).fill(block);
  });
  // Deflating nothing yields the closing block, without which the stream would have no end.
  return Buffer.concat([...blocks, deflateRawSync(Buffer.alloc(0))]);
}

/**
 * Writes the entries, then the directory that points back at them, then the end record.
 */
function zip(files: readonly (Entry & { parts: Entry[] })[]): Uint8Array {
  const bodies: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const { name, parts } of files) {
    const body = packed(parts);
    // Calculated, as the content is never unpacked here. It must fit in 32 bits: a filling of 4096
    // megabytes makes writeUInt32LE throw.
    const size = parts.reduce((sum, { data, times = 1 }) => sum + data.length * times, 0);
    // These fields stand in the same order in the local header and the directory entry, so one
    // buffer serves both: the method, 8 for deflate, then the packed and unpacked sizes.
    const sizes = Buffer.alloc(18);
    sizes.writeUInt16LE(8, 0);
    sizes.writeUInt32LE(body.length, 10);
    sizes.writeUInt32LE(size, 14);
    // Only the low byte is filled, so names must be ASCII and at most 255 characters long.
    const nameLength = Buffer.from([name.length, 0]);
    const local = Buffer.concat([
      Buffer.from('PK\x03\x04\x14\0\0\0', 'latin1'),
      sizes,
      nameLength,
      Buffer.alloc(2),
      Buffer.from(name),
      body,
    ]);
    const place = Buffer.alloc(4);
    // Where this entry's local header starts, so offset may move on only after this.
    place.writeUInt32LE(offset);
    directory.push(
      Buffer.concat([
        Buffer.from('PK\x01\x02\x14\0\x14\0\0\0', 'latin1'),
        sizes,
        nameLength,
        Buffer.alloc(12),
        place,
        Buffer.from(name),
      ]),
    );
    bodies.push(local);
    offset += local.length;
  }
  const list = Buffer.concat(directory);
  const end = Buffer.alloc(22);
  end.write('PK\x05\x06', 0, 'latin1');
  end.writeUInt16LE(files.length, 8);
  end.writeUInt16LE(files.length, 10);
  end.writeUInt32LE(list.length, 12);
  // By now offset is the length of all entries, which is where the directory begins.
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...bodies, list, end]);
}
