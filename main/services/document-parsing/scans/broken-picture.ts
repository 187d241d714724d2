import { jpegSegments } from '@korvano/shared/document-ops/image-orientation.ts';

/** Of a picture's rows. Many photos lack their last bytes, and below the last words there is an edge. */
const ROWS_WITH_WORDS = 0.97;
const JPEG_START = Buffer.from([0xff, 0xd8, 0xff]);
const JPEG_END = Buffer.from([0xff, 0xd9]);
const PNG_START = Buffer.from([0x89, 0x50, 0x4e, 0x47]);
/** The last checksum. */
const PNG_END = Buffer.from([0xae, 0x42, 0x60, 0x82]);
const START_OF_SCAN = Buffer.from([0xff, 0xda]);
/** How finely a progressive picture is drawn once its last detail is there. */
const FINEST = 63;
/** What stands behind the end of a picture: room that a copy never filled, or the end of a line. */
const PADDING: ReadonlySet<number | undefined> = new Set([0x00, 0x0a, 0x0d, 0x20]);

/** Whether a JPEG or PNG ends so early that words may be missing, as after a copy that broke off. */
export async function isBrokenPicture(bytes: Uint8Array): Promise<boolean> {
  const picture = withoutPadding(Buffer.from(bytes.buffer, bytes.byteOffset, bytes.length));
  const isJpeg = picture.subarray(0, JPEG_START.length).equals(JPEG_START);
  const isPng = picture.subarray(0, PNG_START.length).equals(PNG_START);
  if ((!isJpeg && !isPng) || endsWith(picture, isJpeg ? JPEG_END : PNG_END)) return false;
  const { default: sharp } = await import('sharp');
  try {
    const { width, height, isProgressive } = await sharp(picture, { failOn: 'none' }).metadata();
    if (isJpeg && isProgressive) return !isDrawnFinely(picture);
    await sharp(picture, { failOn: 'truncated' })
      .extract({ left: 0, top: 0, width, height: Math.ceil(height * ROWS_WITH_WORDS) })
      .resize({ width: 16, fastShrinkOnLoad: false })
      .toBuffer();
    return false;
  } catch {
    return true;
  }
}

/** Whether a PDF holds a JPEG that ends without its end. What a password protects is not seen. */
export function holdsUnendedJpeg(pdf: Uint8Array): boolean {
  const bytes = Buffer.from(pdf.buffer, pdf.byteOffset, pdf.length);
  for (let start = bytes.indexOf(JPEG_START); start !== -1; ) {
    const end = bytes.indexOf('endstream', start);
    if (end === -1) return true;
    if (!endsWith(withoutPadding(bytes.subarray(start, end)), JPEG_END)) return true;
    start = bytes.indexOf(JPEG_START, end);
  }
  return false;
}

/** A progressive JPEG is drawn whole several times, each time finer; what comes behind its last detail only polishes it. */
function isDrawnFinely(jpeg: Buffer): boolean {
  const first = [...jpegSegments(jpeg)].at(-1)?.end ?? 0;
  const scans: number[] = [];
  for (let scan = first; scan !== -1; scan = jpeg.indexOf(START_OF_SCAN, scan + 2)) scans.push(scan);
  const lightness = jpeg[first + 5];
  // In the last one the picture breaks off.
  return scans.slice(0, -1).some((scan) => {
    const components = jpeg[scan + 4] ?? 0;
    return jpeg[scan + 5] === lightness && jpeg[scan + 6 + 2 * components] === FINEST;
  });
}

function withoutPadding(bytes: Buffer): Buffer {
  let end = bytes.length;
  while (end > 0 && PADDING.has(bytes[end - 1])) end -= 1;
  return bytes.subarray(0, end);
}

const endsWith = (bytes: Buffer, end: Buffer) => bytes.subarray(-end.length).equals(end);
