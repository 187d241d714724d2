// A photo from a phone may lie on its side, with a number in the file that says how it is to be shown.

/** To show a photo upright: mirror it left to right, then turn it clockwise. */
export interface PhotoTurn {
  readonly degrees: 0 | 90 | 180 | 270;
  readonly mirror: boolean;
}

const TURNS: Readonly<Record<number, PhotoTurn>> = {
  2: { degrees: 0, mirror: true },
  3: { degrees: 180, mirror: false },
  4: { degrees: 180, mirror: true },
  5: { degrees: 270, mirror: true },
  6: { degrees: 90, mirror: false },
  7: { degrees: 90, mirror: true },
  8: { degrees: 270, mirror: false },
};
const AS_STORED: PhotoTurn = { degrees: 0, mirror: false };

const ORIENTATION_TAG = 0x0112;
const ENTRY_BYTES = 12;
const APP1 = 0xe1;
const START_OF_SCAN = 0xda;
const END_OF_IMAGE = 0xd9;
const EXIF = [0x45, 0x78, 0x69, 0x66];

export const orientationTurn = (orientation: number): PhotoTurn => TURNS[orientation] ?? AS_STORED;

/** The orientation that a JPEG carries, from 1 to 8; 1 for anything that tells none. */
export function jpegOrientation(bytes: Uint8Array): number {
  for (const { marker, start, end } of jpegSegments(bytes)) {
    const isExif =
      marker === APP1 && end - start >= 6 && EXIF.every((byte, at) => bytes[start + at] === byte);
    if (isExif) return readTiffOrientation(bytes, start + 6, Math.min(end, bytes.length));
  }
  return 1;
}

export interface JpegSegment {
  readonly marker: number;
  /** Of its data, behind marker and length. */
  readonly start: number;
  readonly end: number;
}

/** What stands in a JPEG before its picture. */
export function* jpegSegments(bytes: Uint8Array): Generator<JpegSegment> {
  if (bytes.length < 4 || bytes[0] !== 0xff || bytes[1] !== 0xd8) return;
  for (let at = 2; at + 4 <= bytes.length && bytes[at] === 0xff; ) {
    const marker = bytes[at + 1] ?? 0;
    const length = ((bytes[at + 2] ?? 0) << 8) | (bytes[at + 3] ?? 0);
    if (marker === START_OF_SCAN || marker === END_OF_IMAGE || length < 2) return;
    yield { marker, start: at + 4, end: at + 2 + length };
    at += 2 + length;
  }
}

function readTiffOrientation(bytes: Uint8Array, start: number, end: number): number {
  if (end - start < 8) return 1;
  const view = new DataView(bytes.buffer, bytes.byteOffset + start, end - start);
  const isLittle = bytes[start] === 0x49 && bytes[start + 1] === 0x49;
  const directory = view.getUint32(4, isLittle);
  if (directory + 2 > view.byteLength) return 1;
  const count = view.getUint16(directory, isLittle);
  for (let entry = directory + 2, left = count; left > 0; entry += ENTRY_BYTES, left--) {
    if (entry + ENTRY_BYTES > view.byteLength) return 1;
    if (view.getUint16(entry, isLittle) !== ORIENTATION_TAG) continue;
    const orientation = view.getUint16(entry + 8, isLittle);
    return orientation >= 1 && orientation <= 8 ? orientation : 1;
  }
  return 1;
}
