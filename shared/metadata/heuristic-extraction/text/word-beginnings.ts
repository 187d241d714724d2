/** Longer beginnings are told apart by so many characters. */
const MOST_CHARACTERS = 8;
/** A power of two, with room for the beginnings of a long text's different words. */
const MARKS = 2 ** 20;

/**
 * With which letters the words of a text begin. One that no word has may be taken for one that is there, but never the
 * other way round: that spares a long text the list of its words, which takes twenty times as long.
 */
export class WordBeginnings {
  readonly #marks = new Uint8Array(MARKS);

  constructor(text: string) {
    let length = 0;
    let mark = 0;
    for (let index = 0; index < text.length; index++) {
      const code = text.charCodeAt(index);
      if (!isWordCharacter(code)) {
        length = 0;
        mark = 0;
      } else if (length < MOST_CHARACTERS) {
        length++;
        mark = nextMark(mark, code);
        this.#marks[mark] = 1;
      }
    }
  }

  mayInclude(beginning: string): boolean {
    let mark = 0;
    for (let index = 0; index < Math.min(beginning.length, MOST_CHARACTERS); index++)
      mark = nextMark(mark, beginning.charCodeAt(index));
    return this.#marks[mark] === 1;
  }
}

const nextMark = (mark: number, code: number) => (Math.imul(mark, 31) + code) & (MARKS - 1);

/** What "\w" stands for in an expression. */
function isWordCharacter(code: number): boolean {
  return (
    (code >= 97 && code <= 122) || (code >= 48 && code <= 57) || (code >= 65 && code <= 90) || code === 95
  );
}
