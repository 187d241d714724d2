/** Boxes that say something about the picture: texts, places and rights. No program needs them to show it. */
const TELLING_BOXES: ReadonlySet<string> = new Set(['xml ', 'uuid', 'uinf', 'jp2i', 'asoc', 'lbl ']);
const CODESTREAM_BOX = 'jp2c';
const BOX_HEAD = 8;

const START_OF_CODESTREAM = 0xff4f;
const COMMENT = 0xff64;
const START_OF_TILE = 0xff90;
const START_OF_DATA = 0xff93;
const BLANK = 0x20;

/** The same JPEG 2000 picture without what its camera or a program wrote into it. What is none stays as it is. */
export function withoutJpeg2000Metadata(bytes: Uint8Array): Uint8Array {
  const picture = bytes.slice();
  const view = viewOf(picture);
  if (picture.length > 1 && view.getUint16(0) === START_OF_CODESTREAM) {
    blankComments(picture);
    return picture;
  }
  const kept: Uint8Array[] = [];
  for (const { type, box, contents } of boxesOf(picture)) {
    if (type === CODESTREAM_BOX) blankComments(contents);
    if (!TELLING_BOXES.has(type)) kept.push(box);
  }
  const clean = new Uint8Array(kept.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const box of kept) {
    clean.set(box, at);
    at += box.length;
  }
  return clean;
}

interface Box {
  readonly type: string;
  readonly box: Uint8Array;
  readonly contents: Uint8Array;
}

function* boxesOf(bytes: Uint8Array): Generator<Box> {
  const view = viewOf(bytes);
  for (let start = 0; start < bytes.length; ) {
    const hasHead = start + BOX_HEAD <= bytes.length;
    const stated = hasHead ? view.getUint32(start) : 0;
    const isLong = stated === 1 && start + 2 * BOX_HEAD <= bytes.length;
    const length = isLong ? Number(view.getBigUint64(start + BOX_HEAD)) : stated;
    const head = isLong ? 2 * BOX_HEAD : BOX_HEAD;
    // The last one may leave its length open; a damaged one ends what can be told apart.
    const end = length < head ? bytes.length : Math.min(start + length, bytes.length);
    yield {
      type: hasHead ? String.fromCharCode(...bytes.subarray(start + 4, start + BOX_HEAD)) : '',
      box: bytes.subarray(start, end),
      contents: bytes.subarray(start + head, end),
    };
    start = end;
  }
}

/** In place: each part of a codestream states how long it is. */
function blankComments(codestream: Uint8Array): void {
  const view = viewOf(codestream);
  let tileEnd = 0;
  for (let at = 2; at + 4 <= codestream.length; ) {
    const marker = view.getUint16(at);
    if (marker === START_OF_DATA) {
      at = tileEnd;
      continue;
    }
    const length = view.getUint16(at + 2);
    if (marker >> 8 !== 0xff || length < 2) return;
    if (marker === COMMENT) codestream.fill(BLANK, at + 6, at + 2 + length);
    if (marker === START_OF_TILE) {
      if (at + 10 > codestream.length) return;
      const tileLength = view.getUint32(at + 6);
      // The last one may leave its length open; one that ends within its own head is damaged.
      tileEnd = tileLength > length + 2 ? at + tileLength : codestream.length;
    }
    at += 2 + length;
  }
}

const viewOf = ({ buffer, byteOffset, length }: Uint8Array) => new DataView(buffer, byteOffset, length);
