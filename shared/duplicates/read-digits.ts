/** Letters that scanning puts in place of digits. */
const DIGITS: Readonly<Record<string, string>> = {
  O: '0',
  o: '0',
  Q: '0',
  D: '0',
  l: '1',
  I: '1',
  i: '1',
  '|': '1',
  Z: '2',
  S: '5',
  s: '5',
  B: '8',
};

const MAYBE_NUMBER = /[\dOoQDlIi|ZSsB][\dOoQDlIi|ZSsB.,/-]{3,}/g;
const LETTER = /[A-Za-z|]/g;

/** The text with such letters read as the digits, in numbers that are mostly digits already. */
export function withReadDigits(text: string): string {
  let read = '';
  let end = 0;
  // Putting each match back, changed or not, would take ten times as long.
  for (const { 0: number, index } of text.matchAll(MAYBE_NUMBER)) {
    if (number.search(LETTER) === -1 || number.replace(/\D/g, '').length * 2 <= number.length) continue;
    read += text.slice(end, index) + number.replace(LETTER, (letter) => DIGITS[letter] ?? letter);
    end = index + number.length;
  }
  return read + text.slice(end);
}
