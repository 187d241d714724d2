const LONG = 20_000;
/** A document's text comes in few forms: whole, cleaned, in lower case. */
const MOST = 8;

/**
 * The work, which answers at once when the same long text comes again in the same run of code: the readers of a
 * document all begin with the same steps. Nothing of the document is kept when that run ends.
 */
export function rememberLongTexts<Result>(work: (text: string) => Result): (text: string) => Result {
  const answers = new Map<string, Result>();
  return (text) => {
    if (text.length < LONG) return work(text);
    const known = answers.get(text);
    if (known !== undefined) return known;
    const answer = work(text);
    if (answers.size === 0) void Promise.resolve().then(() => answers.clear());
    if (answers.size < MOST) answers.set(text, answer);
    return answer;
  };
}
