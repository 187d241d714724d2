const wordsIn = (...texts: readonly string[]): readonly string[] => texts.join(' ').split(' ');

/** Whoever asks says these, whatever is asked for. */
const OF_ASKING = wordsIn('please get gets got give tell know there if still also any anything has own');
const PEOPLE = wordsIn('we they them he him his she her their');

/**
 * Words that ask for papers, or tell how many, and never which: no search has to find them. They come on top of those that
 * phones leave out too, and none of them names a paper.
 */
export const IDLE_WORDS: ReadonlySet<string> = new Set([
  ...OF_ASKING,
  ...wordsIn('plz show find list retrieve mention mentioning regarding concerning mr mrs ms'),
  ...wordsIn('many much every everything each all only something thing things stuff'),
  ...wordsIn('paper papers record records doc docs owns owned belongs belonging'),
]);

/** So are these beside words that tell more. Before that they may say something together: "after leaving the job". */
export const IDLE_BESIDE_OTHERS: ReadonlySet<string> = new Set([
  ...PEOPLE,
  ...wordsIn('about for in on as but keep until ends with after an before details information been being'),
]);

/** Words that shape a question and stand in no answer. */
export const SAYS_NO_ANSWER: ReadonlySet<string> = new Set([
  ...OF_ASKING,
  ...PEOPLE,
  ...wordsIn(
    'much many long often soon high big happen happens does am us its be been being about into out up so',
  ),
  ...wordsIn('then than just'),
]);
