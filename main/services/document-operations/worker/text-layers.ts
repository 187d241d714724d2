import type { PaintedText } from './painted-text.ts';
import type { Corners, PlacedWord } from './placed-word.ts';

// Where words stand over others, such as a new sum over an old one or a stamp over a letter, it takes more than to look at
// their place to know which of them are seen. So they are put into layers, which can be left out one by one.

/** More than so many on top of each other are taken together. */
const MOST_LAYERS = 3;

export interface TextLayers {
  /** What paints the text of each layer, from the bottom up. */
  readonly operators: readonly ReadonlySet<number>[];
  /** For each word the layers that may hold it. */
  readonly layersOf: readonly ReadonlySet<number>[];
}

export function layText(words: readonly PlacedWord[], painted: readonly PaintedText[]): TextLayers {
  const heights = stack(words);
  const paintedBy = findOperators(words, painted);
  const layerOf = new Map(painted.map(({ operator }) => [operator, 0]));
  for (const [index, operators] of paintedBy.entries())
    for (const operator of operators)
      layerOf.set(operator, Math.max(layerOf.get(operator) ?? 0, heights[index] ?? 0));
  const all = [...new Set(layerOf.values())].sort((one, other) => one - other);
  return {
    operators: all.map(
      (layer) =>
        new Set(
          painted.flatMap(({ operator, shapes = operator }) =>
            layerOf.get(operator) === layer ? [operator, shapes] : [],
          ),
        ),
    ),
    layersOf: paintedBy.map(
      (operators) =>
        new Set(
          operators.length > 0 ? operators.map((one) => all.indexOf(layerOf.get(one) ?? 0)) : all.keys(),
        ),
    ),
  };
}

interface Box {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

/** How many words each one has below it. */
function stack(words: readonly PlacedWord[]): number[] {
  const boxes = words.map(({ corners, field }) => boxOf(field ?? corners));
  const heights: number[] = [];
  for (const [index, { text }] of words.entries()) {
    let height = 0;
    for (let below = 0; below < index; below++)
      if (overlap(boxes[index] as Box, boxes[below] as Box))
        // Some programs write twice to make letters bold.
        height = Math.max(height, (heights[below] ?? 0) + (text === words[below]?.text ? 0 : 1));
    heights.push(Math.min(height, MOST_LAYERS - 1));
  }
  return heights;
}

function boxOf([topLeft, topRight, bottomLeft]: Corners): Box {
  const last = [topRight[0] + bottomLeft[0] - topLeft[0], topRight[1] + bottomLeft[1] - topLeft[1]] as const;
  const [across, down] = [0, 1].map((axis) =>
    [topLeft, topRight, bottomLeft, last].map((corner) => corner[axis] ?? 0),
  ) as [number[], number[]];
  return {
    left: Math.min(...across),
    top: Math.min(...down),
    right: Math.max(...across),
    bottom: Math.max(...down),
  };
}

/** Lines and words that stand close touch each other's boxes. */
const TOUCHING = 0.3;

function overlap(one: Box, other: Box): boolean {
  const height = Math.min(one.bottom - one.top, other.bottom - other.top);
  const width = Math.min(one.right - one.left, other.right - other.left);
  const down = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
  const across = Math.min(one.right, other.right) - Math.max(one.left, other.left);
  return down > TOUCHING * height && across > TOUCHING * Math.min(width, height);
}

/** So many letters may stand between two words of which the page's text tells. */
const FARTHEST = 1000;

const lettersIn = (text: string) => text.normalize('NFKC').replace(/[^\p{L}\p{N}]/gu, '');

/** What paints each word: both come in the same order. Nothing for those that are not found. */
function findOperators(words: readonly PlacedWord[], painted: readonly PaintedText[]): (readonly number[])[] {
  let letters = '';
  const operators: number[] = [];
  for (const { operator, glyphs } of painted) {
    letters += lettersIn(glyphs.map(({ text }) => text).join(''));
    while (operators.length < letters.length) operators.push(operator);
  }
  const typed = painted.filter(({ isTyped }) => isTyped).map(({ operator }) => operator);
  let from = 0;
  return words.map(({ text, field }) => {
    if (field) return typed;
    const wanted = lettersIn(text);
    const start = letters.slice(from, from + FARTHEST).indexOf(wanted);
    if (wanted === '' || start < 0) return [];
    const found = operators.slice(from + start, from + start + wanted.length);
    from += start + wanted.length;
    return [...new Set(found)];
  });
}
