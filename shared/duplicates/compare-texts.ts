import { valuesAgree } from './identifying-values.ts';
import { findTextDifferences, type TextDifferences } from './text-differences.ts';
import { type FigureOverlap, isNamedIn, measureFigureOverlap, measureTextOverlap } from './text-overlap.ts';

/** What of a document its text is compared by. */
export interface ComparedText {
  readonly text: string | null | undefined;
  /** Whose document it is, as far as that was read. */
  readonly ownerNames: readonly string[] | undefined;
}

/** What the texts of two documents say about the pair. */
export interface TextComparison {
  /** Null when there is too little text to tell. */
  readonly contentSimilarity: number | null;
  readonly figures: FigureOverlap | null;
  /** Null for texts that say different things throughout. */
  readonly differences: TextDifferences | null;
  /** Whether one document's owner is the other's, or at least named in its text. Null when that can't be told. */
  readonly sharesOwner: boolean | null;
}

/** Texts less alike say different things throughout. */
const LIKE_TEXTS = 0.3;

/** The part of judging a pair that takes long for long texts: it asks for nothing else, so that a thread can do it. */
export function compareTexts(left: ComparedText, right: ComparedText): TextComparison {
  const contentSimilarity = measureTextOverlap(left.text, right.text);
  return {
    contentSimilarity,
    figures: measureFigureOverlap(left.text, right.text),
    differences:
      contentSimilarity !== null && contentSimilarity >= LIKE_TEXTS
        ? findTextDifferences(left.text ?? '', right.text ?? '')
        : null,
    sharesOwner: sharesOwner(left, right),
  };
}

function sharesOwner(left: ComparedText, right: ComparedText): boolean | null {
  if (valuesAgree(left.ownerNames, right.ownerNames)) return true;
  const answers = [isAnyNamedIn(right, left.ownerNames), isAnyNamedIn(left, right.ownerNames)];
  return answers.find((isNamed) => isNamed) ?? answers.find((isNamed) => isNamed !== null) ?? null;
}

function isAnyNamedIn({ text }: ComparedText, names: readonly string[] | undefined): boolean | null {
  return names && text ? names.some((name) => isNamedIn(text, name)) : null;
}
