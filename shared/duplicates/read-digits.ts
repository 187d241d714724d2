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

/** The text with such letters read as the digits, in numbers that are mostly digits already. */
export function withReadDigits(text: string): string {
  return text.replace(/[\dOoQDlIi|ZSsB][\dOoQDlIi|ZSsB.,/-]{3,}/g, (number) =>
    number.replace(/\D/g, '').length * 2 > number.length
      ? number.replace(/[A-Za-z|]/g, (letter) => DIGITS[letter] ?? letter)
      : number,
  );
}
