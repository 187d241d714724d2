import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { type AnswerKind, type AskedWord, canAnswer, isMeant } from './asked-words.ts';
import { type Sentence, sentencesOf } from './sentences.ts';

/** Something that a text says, and how much of a question it takes up. */
export interface Evidence extends Sentence {
  /** 0 to 1. */
  readonly share: number;
  /** Of statements that take up as much of the question the one with the higher order says it better. */
  readonly order: number;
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
/** A word in the heading above is no less an answer's, but tells less of it. */
const NEARBY = 0.8;
/** The row below "Oil change" that has a price is that of any part. */
const NEARBY_ROW = 0.3;
/** In characters: how far apart words may stand that belong together, and what is said of them. */
const TOGETHER = 110;
const BESIDE = 60;
/** A number further away belongs to something else. */
const CLOSE = 30;
const NUMBERS: ReadonlySet<AnswerKind> = new Set(['amount', 'count', 'usage', 'value']);
/** How much more of the question a row of a table must take up than a sentence. */
const SPOKEN = 0.1;
/** "Landlord: Margaret Thornton" says it best. */
const LABELLED = 0.15;

/** A row with a name for its number is about that. */
const OWN_LABEL = /^\p{L}{3,} \p{L}[^.!?]*\d[\d.,]*$/u;
/** A row of a table that answers by yes or no. */
const SAYS_IT =
  /\b(?:not?|none|yes|included|excluded|covered|allowed|authorized|permitted|prohibited|must|may)\b/i;
const NAME_AFTER =
  /^["”]?(?: (?:name|by|is|was|are))?(?: by| the)?[:,]? +(?!Th[ei]|Agreement|Date)\p{Lu}[\p{L}'’.-]+,? (?:\p{Lu}\.? )?\p{Lu}[\p{L}'’-]+/u;
const NAME_BEFORE = /\p{Lu}[\p{L}'’-]+[.,]* \p{Lu}[\p{L}'’-]+\.?,? ?(?:,|\()[^()]{0,20}$/u;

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
  for (const [index, sentence] of sentences.entries()) {
    const next = sentences[index + 1];
    const isCaption = sentence.text.length <= LONGEST_CAPTION && !/[.!?]$/.test(sentence.text);
    const candidates =
      next && (isCaption || sentence.text.endsWith(':')) && isOpen(asked.kind, sentence.text, next.text)
        ? [{ ...sentence, text: `${sentence.text} ${next.text}`, end: next.end }]
        : [sentence];
    const before = sentences[index - 1]?.text ?? '';
    const nearby = isHeading(before) ? wordsOf(before) : [];
    for (const candidate of candidates) {
      if (isQuestion(candidate.text) || isHeading(candidate.text)) continue;
      const own = bestPart(candidate.text, asked);
      if (!own) continue;
      const isRow = !isSpoken(candidate.text);
      let [said, found] = [0, 0];
      for (const word of asked.words)
        if (own.has(word)) {
          said += word.weight;
          found += word.weight;
        } else if (nearby.some((one) => isMeant(word, one)) || known.some((one) => isMeant(word, one)))
          found += (isRow ? NEARBY_ROW : NEARBY) * word.weight;
      // A statement that takes up nothing of the question answers another one.
      const share = said > 0 ? found / whole : 0;
      const form = isLabelled(candidate.text, asked.words) ? LABELLED : isSpoken(candidate.text) ? SPOKEN : 0;
      const order = share + form - candidate.text.length / 5000;
      if (share > 0 && order > (best?.order ?? 0)) best = { ...candidate, share, order };
    }
  }
  return best;
}

/** The asked words that stand together with what answers them; a long sentence may speak of each for itself. */
function bestPart(text: string, { words, kind }: AskedQuestion): ReadonlySet<AskedWord> | null {
  const places = [...text.matchAll(/[\p{L}\p{M}\p{N}]+/gu)].flatMap(({ 0: one, index }) => {
    const comparable = comparableAnyScript(one);
    return words
      .filter((word) => isMeant(word, comparable))
      .map((word) => ({ word, start: index, end: index + one.length }));
  });
  let best: ReadonlySet<AskedWord> | null = null;
  let bestWeight = 0;
  for (const [index, { start }] of places.entries()) {
    const together = places.slice(index).filter((place) => place.end - start <= TOGETHER);
    const found = new Set(together.map(({ word }) => word));
    const weight = [...found].reduce((sum, word) => sum + word.weight, 0);
    const beside = NUMBERS.has(kind) ? CLOSE : BESIDE;
    const part = text.slice(Math.max(0, start - beside), (together.at(-1)?.end ?? start) + beside);
    if (weight <= bestWeight || !canAnswer(kind, part)) continue;
    if (kind === 'name' && ![...found].some((word) => isNameBeside(text, word))) continue;
    [best, bestWeight] = [found, weight];
  }
  return best;
}

/** The first says what it is about, and the second says it. */
const isOpen = (kind: AnswerKind, caption: string, text: string): boolean =>
  caption.endsWith(':') || (!canAnswer(kind, caption) && canAnswer(kind, text) && !OWN_LABEL.test(text));
/** A whole sentence says more than a row of a table. */
const isSpoken = (text: string): boolean => /\p{Ll}[.!]$/u.test(text) && /\p{Ll} \p{Ll}/u.test(text);

/** "SECURITY DEPOSIT" and "Pet Policy Declarations" say nothing. */
function isHeading(text: string): boolean {
  if (/[\d:]/.test(text) || SAYS_IT.test(text)) return false;
  return (text.match(/\p{L}{4,}/gu) ?? []).every((word) => /^\p{Lu}/u.test(word));
}

/** What stands before the colon is what was asked for. */
function isLabelled(text: string, words: readonly AskedWord[]): boolean {
  const label = /^(?:[^:]* )?((?:\S+ ){0,3}\S+): ?\S/.exec(text)?.[1];
  return label !== undefined && words.every((word) => wordsOf(label).some((one) => isMeant(word, one)));
}

/** "Landlord: Margaret Thornton", "signed by Ada Byron" and "Ada Byron (the “Licensor”)" name somebody. */
function isNameBeside(text: string, asked: AskedWord): boolean {
  return [...text.matchAll(/[\p{L}'’-]+/gu)].some(
    ({ 0: word, index }) =>
      isMeant(asked, comparableAnyScript(word)) &&
      (NAME_AFTER.test(text.slice(index + word.length)) || NAME_BEFORE.test(text.slice(0, index))),
  );
}

const isQuestion = (text: string): boolean => text.endsWith('?');
const wordsOf = (text: string): string[] => comparableAnyScript(text).split(' ').filter(Boolean);
