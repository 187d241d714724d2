/**
 * What a file of plain text says. Some programs save it in UTF-16, and say so by its first two bytes. Malformed bytes
 * become replacement characters, and a byte-order mark at the start is dropped.
 */
export function decodeText(bytes: Uint8Array): string {
  const start = `${bytes[0]} ${bytes[1]}`;
  const encoding = start === '255 254' ? 'utf-16le' : start === '254 255' ? 'utf-16be' : 'utf-8';
  return new TextDecoder(encoding).decode(bytes);
}
