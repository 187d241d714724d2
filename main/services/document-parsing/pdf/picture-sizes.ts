/** Of one picture: an A3 sheet at 600 dots an inch. Drawing a larger one would take more memory than a document may have. */
export const MAX_PICTURE_PIXELS = 72_000_000;

const WIDTH = '/Width';
const LONGEST_DESCRIPTION = 1000;

/**
 * The pixels of the largest picture in a PDF, before anything of it is unpacked: what a file says of its pictures is
 * never packed itself. 0 when it says nothing.
 */
export function largestPicture(pdf: Uint8Array): number {
  const file = Buffer.from(pdf.buffer, pdf.byteOffset, pdf.length);
  let largest = 0;
  for (let at = file.indexOf(WIDTH); at !== -1; at = file.indexOf(WIDTH, at + 1)) {
    const before = file
      .toString('latin1', Math.max(0, at - LONGEST_DESCRIPTION), at)
      .split('obj')
      .at(-1);
    const [after] = file.toString('latin1', at, at + LONGEST_DESCRIPTION).split('stream', 1);
    const description = `${before}${after}`;
    largest = Math.max(largest, sizeOf('Width', description) * sizeOf('Height', description));
  }
  return largest;
}

const sizeOf = (side: string, description: string): number =>
  Number(new RegExp(`/${side}\\s*(\\d+)`).exec(description)?.[1] ?? 0);
