/** The letters and figures of a number, by which two prints of it are the same. */
export function compactNumber(value: string): string {
  return value
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '');
}
