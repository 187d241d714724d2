import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { type AnswerKind, type AskedWord, canAnswer, isMeant } from './asked-words.ts';
import { type Sentence, sentencesOf } from './sentences.ts';

/** Something that a text says, and how much of a question it takes up. */
export interface Evidence extends Sentence {
  /** 0 to 1. */
  readonly share: number;
}

export interface AskedQuestion {
  readonly words: readonly (AskedWord & {
    /** How much the word tells: a rare one tells more. */
    readonly weight: number;
  })[];
  readonly kind: AnswerKind;
}

/** A caption and what stands below it are one statement. */
const LONGEST_CAPTION = 60;
/** A word in the heading or the line before is no less an answer's, but tells less of it. */
const NEARBY = 0.8;
/** How much more of the question a row of a table must take up than a sentence. */
const SPOKEN = 0.1;

/**
 * The statement of the text that says most of what was asked. `context` is what is known of the text as a whole, such as
 * the document's name: what the question says of it need not be said again, but something must be said.
 */
export function bestEvidence(text: string, asked: AskedQuestion, context: string): Evidence | null {
  const whole = asked.words.reduce((sum, { weight }) => sum + weight, 0);
  if (whole === 0) return null;
  const known = wordsOf(context);
  const sentences = sentencesOf(text);
  let best: Evidence | null = null;
  let bestOrder = 0;
  for (const [index, sentence] of sentences.entries()) {
    const next = sentences[index + 1];
    const isCaption = sentence.text.length <= LONGEST_CAPTION && !/[.!?]$/.test(sentence.text);
    const candidates =
      next && (isCaption || sentence.text.endsWith(':')) && isOpen(asked.kind, sentence.text, next.text)
        ? [{ ...sentence, text: `${sentence.text} ${next.text}`, end: next.end }]
        : [sentence];
    for (const candidate of candidates) {
      if (!canAnswer(asked.kind, candidate.text) || isQuestion(candidate.text)) continue;
      const own = wordsOf(candidate.text);
      const nearby = wordsOf(sentences[index - 1]?.text ?? '');
      let [said, found] = [0, 0];
      for (const word of asked.words)
        if (own.some((one) => isMeant(word, one))) {
          said += word.weight;
          found += word.weight;
        } else if (nearby.some((one) => isMeant(word, one)) || known.some((one) => isMeant(word, one)))
          found += NEARBY * word.weight;
      // A statement that takes up nothing of the question answers another one.
      const share = said > 0 ? found / whole : 0;
      const order = share + (isSpoken(candidate.text) ? SPOKEN : 0) - own.length / 1000;
      if (share > 0 && order > bestOrder) [best, bestOrder] = [{ ...candidate, share }, order];
    }
  }
  return best;
}

/** The first says what it is about, and the second says it. */
const isOpen = (kind: AnswerKind, caption: string, text: string): boolean =>
  caption.endsWith(':') || (!canAnswer(kind, caption) && canAnswer(kind, text));
/** A whole sentence says more than a row of a table. */
const isSpoken = (text: string): boolean => /\p{Ll}[.!]$/u.test(text) && /\p{Ll} \p{Ll}/u.test(text);
const isQuestion = (text: string): boolean => text.endsWith('?');
const wordsOf = (text: string): string[] => comparableAnyScript(text).split(' ').filter(Boolean);
