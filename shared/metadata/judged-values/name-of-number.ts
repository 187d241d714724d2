import { findIdentifierLabelRule } from '../identifier-metadata/identifier-captions.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';
import { NUMBER_NAMES } from '../identifier-metadata/number-names.ts';

/** What a number is called. */
export interface NumberCaption {
  readonly key: IdentifierKey;
  readonly label: string;
}

const NUMBER_WORD = String.raw`(?:numbers?|nummer|numéro|número|num|no|nr|ref(?:erence)?|id|code|n°|nº|#)(?![\p{L}\d])`;
const NUMBER_OF = String.raw`(?:n(?:um[ée]ro|[uú]mero|°|º|o\.?)) ?(?:de |du |d['’])?`;
/** Behind what is numbered stands a word for a number, or a colon. */
const NAMES = NUMBER_NAMES.map(({ key, label, of, whole }) => {
  const alone = whole ? `|(?:${whole})(?![\\p{L}\\d])` : '';
  return {
    key,
    label,
    pattern: new RegExp(
      `(?<!\\p{L})(?:(?:${of})(?:[ -]?${NUMBER_WORD}|(?= ?:))|${NUMBER_OF}(?:${of})(?!\\p{L})${alone})`,
      'iu',
    ),
  };
});
const MOST_CAPTIONS = 5000;
const captions = new Map<string, NumberCaption | null>();

/** The number that a caption names; null where it names none. */
export function nameOfNumber(caption: string): NumberCaption | null {
  if (!/\p{L}{2}/u.test(caption)) return null;
  let known = captions.get(caption);
  if (known === undefined) {
    if (captions.size === MOST_CAPTIONS) captions.clear();
    known = findIdentifierLabelRule(caption) ?? NAMES.find(({ pattern }) => pattern.test(caption)) ?? null;
    captions.set(caption, known);
  }
  return known;
}
