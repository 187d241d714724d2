/** In which a PDF that is made for the web says how long it is, and in which every PDF says that it ends. */
const EDGE = 1024;

/**
 * Whether a PDF opens though its end is missing, as after a download that broke off: one that is made for the web begins
 * with a list of its first objects, and opens without its last pages; one that was changed opens as it was before.
 */
export function breaksOff(pdf: Uint8Array): boolean {
  const bytes = Buffer.from(pdf.buffer, pdf.byteOffset, pdf.length);
  const [facts = ''] = /<<[^>]*\/Linearized\b[^>]*>>/.exec(bytes.toString('latin1', 0, EDGE)) ?? [];
  const [, length = 0] = /\/L\s+(\d+)/.exec(facts) ?? [];
  // Room that a copy never filled is no part of it.
  const begun = bytes.subarray(0, bytes.findLastIndex((byte) => byte !== 0) + 1);
  return begun.length < Number(length) ? !hasLastList(begun) : lacksEndOfChange(begun);
}

/** A list of all objects stands behind the last of them, or is the last of them. What follows it only tells where it is. */
const hasLastList = (pdf: Buffer): boolean =>
  pdf.subarray(-EDGE).includes('startxref') ||
  Math.max(pdf.lastIndexOf('\nxref'), pdf.lastIndexOf('/XRef')) > pdf.lastIndexOf(' obj');

/** What is filled in, signed or changed later stands behind the PDF's first end, and has an end of its own. */
function lacksEndOfChange(pdf: Buffer): boolean {
  const end = pdf.lastIndexOf('%%EOF');
  if (end === -1 || pdf.lastIndexOf('startxref') > end) return false;
  return /[\r\n]\d+ \d+ obj\b/.test(pdf.toString('latin1', end, end + EDGE));
}
