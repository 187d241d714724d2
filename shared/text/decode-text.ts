/** Every platform has it, and none of their types are known here. */
declare const TextDecoder: new (encoding: string) => { decode(bytes: Uint8Array): string };

/**
 * What a file of plain text says. Some programs save it in UTF-16, and say so by its first two bytes; older ones of Windows
 * in an encoding of their own, and don't say so. Malformed bytes of others become replacement characters, and a byte-order
 * mark at the start is dropped.
 */
export function decodeText(bytes: Uint8Array): string {
  const start = `${bytes[0]} ${bytes[1]}`;
  const encoding = start === '255 254' ? 'utf-16le' : start === '254 255' ? 'utf-16be' : 'utf-8';
  const text = new TextDecoder(encoding).decode(bytes);
  if (encoding !== 'utf-8' || !text.includes('\uFFFD')) return text;
  const windows = decodeWindows(bytes);
  return isOfWindows(windows, text) ? windows : text;
}

/** What Windows writes in place of the controls from 0x80 on. Node 20 leaves them as they are. */
const WINDOWS_SIGNS = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8DŽ\x8F\x90‘’“”•–—˜™š›œ\x9DžŸ';

const decodeWindows = (bytes: Uint8Array): string =>
  new TextDecoder('windows-1252')
    .decode(bytes)
    .replace(/[\x80-\x9F]/g, (sign) => WINDOWS_SIGNS[sign.charCodeAt(0) - 0x80] ?? sign);

/** Stand for nothing there, and for "ü" or half a Japanese letter elsewhere. */
const NO_SIGN = /[\x81\x8D\x8F\x90\x9D]/;
/** "zap³aty" is "zapłaty", and "£ódź" would make pounds of its sums. */
const POLISH_WORD = /\p{L}[£³]\p{L}/u;
/** A replacement character that stood in the file already. */
const REPLACED_BEFORE = /ï¿½/g;

/** Not so for UTF-8 with a damaged place, and for Russian or Chinese, of which most letters would become wrong ones. */
function isOfWindows(windows: string, utf8: string): boolean {
  if (NO_SIGN.test(windows) || POLISH_WORD.test(windows)) return false;
  const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;
  const replacedBefore = count(windows, REPLACED_BEFORE);
  const malformed = count(utf8, /\uFFFD/g) - replacedBefore;
  if (malformed <= count(utf8, /[^\0-\x7F\uFFFD]/gu) + replacedBefore) return false;
  const accented = count(windows, /[À-ÿ]/g);
  // The names in a web page's code are plain in every language; words that go on in other letters are not.
  const inForeignWords = (windows.match(/[À-ÿ]{3,}/g) ?? []).join('').length;
  return accented <= count(windows, /[A-Za-z]/g) && 2 * inForeignWords <= accented;
}
