/** Words of two texts that stand between the same neighbours and are not the same. Either side may be empty. */
export interface Gap {
  readonly left: readonly string[];
  readonly right: readonly string[];
}

/** Where in the left text. */
export interface PlacedGap extends Gap {
  readonly from: number;
  readonly to: number;
}

type Range = readonly [from: number, to: number];

/** With more pairs of words in a stretch without a telling word, the stretch is one gap. */
const MOST_COMPARED = 40_000;
/** Each word is looked at a few times in texts that people write, and no more often in any other. */
const MOST_LOOKS = 40;

/**
 * Lays two texts beside each other, as one who compares them would: by the words that each has once and in the same order,
 * and between these by the longest row of equal words.
 */
export function findGaps(left: readonly string[], right: readonly string[]): PlacedGap[] {
  const gaps: PlacedGap[] = [];
  let looksLeft = MOST_LOOKS * (left.length + right.length);
  const waiting: [Range, Range][] = [
    [
      [0, left.length],
      [0, right.length],
    ],
  ];
  for (let stretch = waiting.pop(); stretch; stretch = waiting.pop()) {
    let [[from, to], [otherFrom, otherTo]] = stretch;
    while (from < to && otherFrom < otherTo && left[from] === right[otherFrom]) {
      from++;
      otherFrom++;
    }
    while (from < to && otherFrom < otherTo && left[to - 1] === right[otherTo - 1]) {
      to--;
      otherTo--;
    }
    if (from === to && otherFrom === otherTo) continue;
    const ranges = [
      [from, to],
      [otherFrom, otherTo],
    ] as const;
    looksLeft -= to - from + otherTo - otherFrom;
    const anchors =
      from === to || otherFrom === otherTo || looksLeft < 0 ? [] : anchorsIn(left, right, ...ranges);
    if (anchors.length === 0) {
      gaps.push({ from, to, left: left.slice(from, to), right: right.slice(otherFrom, otherTo) });
      continue;
    }
    // The last stretch first: it is taken out last.
    const between: [Range, Range][] = [];
    let [start, otherStart] = [from, otherFrom];
    for (const [place, otherPlace] of anchors) {
      between.push([
        [start, place],
        [otherStart, otherPlace],
      ]);
      [start, otherStart] = [place + 1, otherPlace + 1];
    }
    between.push([
      [start, to],
      [otherStart, otherTo],
    ]);
    waiting.push(...between.reverse());
  }
  return gaps;
}

type Match = readonly [place: number, otherPlace: number];

function anchorsIn(
  left: readonly string[],
  right: readonly string[],
  [from, to]: Range,
  [otherFrom, otherTo]: Range,
): readonly Match[] {
  const others = placesOfSingles(right, otherFrom, otherTo);
  const singles = [...placesOfSingles(left, from, to)].flatMap(([word, place]): Match[] => {
    const otherPlace = others.get(word);
    return otherPlace === undefined ? [] : [[place, otherPlace]];
  });
  if (singles.length > 0) return longestRising(singles);
  return (to - from) * (otherTo - otherFrom) <= MOST_COMPARED
    ? commonRow(left.slice(from, to), right.slice(otherFrom, otherTo)).map(([place, otherPlace]) => [
        place + from,
        otherPlace + otherFrom,
      ])
    : [];
}

/** The places of the words that occur once, in the order of the text. */
function placesOfSingles(words: readonly string[], from: number, to: number): ReadonlyMap<string, number> {
  const places = new Map<string, number>();
  for (let place = from; place < to; place++) {
    const word = words[place] as string;
    places.set(word, places.has(word) ? -1 : place);
  }
  for (const [word, place] of places) if (place === -1) places.delete(word);
  return places;
}

/** Of matches in the order of one text the most that are in the order of the other too. */
function longestRising(matches: readonly Match[]): Match[] {
  const ends: number[] = [];
  const before = matches.map(() => -1);
  for (const [index, [, otherPlace]] of matches.entries()) {
    let [low, high] = [0, ends.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((matches[ends[middle] as number] as Match)[1] < otherPlace) low = middle + 1;
      else high = middle;
    }
    before[index] = ends[low - 1] ?? -1;
    ends[low] = index;
  }
  const row: Match[] = [];
  for (let index = ends.at(-1) ?? -1; index !== -1; index = before[index] as number)
    row.push(matches[index] as Match);
  return row.reverse();
}

function commonRow(left: readonly string[], right: readonly string[]): Match[] {
  const width = right.length + 1;
  const lengths = new Uint16Array((left.length + 1) * width);
  const at = (place: number, otherPlace: number) => lengths[place * width + otherPlace] as number;
  for (let place = left.length - 1; place >= 0; place--)
    for (let otherPlace = right.length - 1; otherPlace >= 0; otherPlace--)
      lengths[place * width + otherPlace] =
        left[place] === right[otherPlace]
          ? at(place + 1, otherPlace + 1) + 1
          : Math.max(at(place + 1, otherPlace), at(place, otherPlace + 1));
  const row: Match[] = [];
  for (let [place, otherPlace] = [0, 0]; place < left.length && otherPlace < right.length; )
    if (left[place] === right[otherPlace]) row.push([place++, otherPlace++]);
    else if (at(place + 1, otherPlace) >= at(place, otherPlace + 1)) place++;
    else otherPlace++;
  return row;
}
