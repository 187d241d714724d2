/** The text around a value. Each expression is searched in it once, however many values stand there. */
export class Surroundings {
  readonly text: string;
  readonly #found = new Map<RegExp, boolean>();

  constructor(text: string) {
    this.text = text;
  }

  /** Whether the expression, which must not be global, is found in the text. */
  holds(words: RegExp): boolean {
    let isFound = this.#found.get(words);
    if (isFound === undefined) {
      isFound = words.test(this.text);
      this.#found.set(words, isFound);
    }
    return isFound;
  }
}
