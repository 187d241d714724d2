import { inSingleWords } from '../words/phrases.ts';
import { stemsIn } from '../words/stems.ts';
import { type AskedQuestion, likenessOf, namesRelative } from './asked-question.ts';
import { type Quote, quotesOf } from './quotes.ts';

/** A text to find an answer in. */
export interface QuotedText {
  readonly text: string;
  /** It tells which marks the text may have that people don't read. */
  readonly fileName?: string;
  /** What is known of the paper it stands in: its title, kind and names. */
  readonly about?: string;
  /** How near it is to the question in meaning, 0 to 1. */
  readonly nearness?: number;
}

export interface RankedQuote<Text extends QuotedText> extends Quote {
  readonly source: Text;
  /** How much of the question's words the quote and what it stands in take up, 0 to 1. */
  readonly share: number;
  /** The same of those words that an answer can't lack: papers name people, and hardly ever say whose father they are. */
  readonly neededShare: number;
  /** 0 to 1. */
  readonly score: number;
}

/** Weights that many questions to many papers have chosen; none of them decides much. */
const CONTEXT = 0.4;
const FORM = 0.6;
const ANY_FORM = 0.2;
const BARE = 0.2;
/** What would be is no answer to what is: "If you want to end your cover, tell us before 17 January." */
const CONDITIONAL = 0.3;
const CONDITION = /^(?:if|should you|unless|in case)\b/i;
const OF_WHAT_MAY_BE = stemsIn('if can could may must should would');
const NEARNESS = 0.3;
const SMALL_WORDS = 0.05;
const HIGHEST = 1 + SMALL_WORDS + FORM + NEARNESS;

/** All that the texts say, what answers the question best first. */
export function rankQuotes<Text extends QuotedText>(
  { words, smallWords, form }: AskedQuestion,
  texts: readonly Text[],
): RankedQuote<Text>[] {
  const known = new Map<string, string>();
  const asksForFact = form?.isValue === true && !smallWords.some((stem) => OF_WHAT_MAY_BE.has(stem));
  const quotes = texts.flatMap((source) => {
    const about = stemsIn(source.about ?? '', known);
    return quotesOf(source.text, source.fileName).map((quote) => {
      const [own, context] = [
        stemsIn(inSingleWords(quote.text.toLowerCase()), known),
        new Set([...stemsIn(quote.context, known), ...about]),
      ];
      const likeness = words.map((word) => likenessOf(word, own));
      return {
        quote,
        source,
        likeness: likeness.map((like, index) => {
          const word = words[index];
          return like === 1 || !word ? like : Math.max(like, CONTEXT * likenessOf(word, context));
        }),
        isSaid: likeness.map((like) => like > 0),
        smallShare: smallWords.filter((stem) => own.has(stem)).length / Math.max(1, smallWords.length),
      };
    });
  });
  // What is said everywhere tells little.
  const weights = words.map((_, index) =>
    Math.log(1 + quotes.length / Math.max(1, quotes.filter(({ isSaid }) => isSaid[index]).length)),
  );
  const needed = words.some((word) => !namesRelative(word))
    ? weights.map((weight, index) => (words[index] && namesRelative(words[index]) ? 0 : weight))
    : weights;
  return quotes
    .map(({ quote, source, likeness, smallShare }) => {
      const share = shareOf(likeness, weights);
      const fits = form ? (form.states.test(quote.text) ? FORM : 0) : ANY_FORM;
      const nearness = NEARNESS * (source.nearness ?? 0);
      const lacking =
        (quote.isBare ? BARE : 0) + (asksForFact && CONDITION.test(quote.text) ? CONDITIONAL : 0);
      const score = share + SMALL_WORDS * smallShare + fits + nearness - lacking;
      return {
        ...quote,
        source,
        share,
        neededShare: shareOf(likeness, needed),
        score: Math.max(0, score / HIGHEST),
      };
    })
    .sort((one, other) => other.score - one.score);
}

function shareOf(likeness: readonly number[], weights: readonly number[]): number {
  const heaviest = weights.reduce((sum, weight) => sum + weight, 0) || 1;
  return likeness.reduce((sum, like, index) => sum + like * (weights[index] ?? 0), 0) / heaviest;
}
