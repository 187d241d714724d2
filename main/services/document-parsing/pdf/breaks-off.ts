/** In which a PDF that is made for the web says how long it is, and in which every PDF says that it ends. */
const EDGE = 1024;

/**
 * Whether the end of a PDF that is made for the web is missing, as after a download that broke off. Such a file begins with
 * a list of its first objects, so that it opens all the same, without its last pages.
 */
export function breaksOff(pdf: Uint8Array): boolean {
  const bytes = Buffer.from(pdf.buffer, pdf.byteOffset, pdf.length);
  const [facts = ''] = /<<[^>]*\/Linearized\b[^>]*>>/.exec(bytes.toString('latin1', 0, EDGE)) ?? [];
  const [, length] = /\/L\s+(\d+)/.exec(facts) ?? [];
  if (!length) return false;
  // Room that a copy never filled is no part of it.
  const end = bytes.findLastIndex((byte) => byte !== 0) + 1;
  return end < Number(length) && !bytes.subarray(0, end).subarray(-EDGE).includes('%%EOF');
}
