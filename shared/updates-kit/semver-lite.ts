/** The precedence of Semantic Versioning 2.0.0, for releases: no ranges, no loose forms but a leading "v". */

const MAX_LENGTH = 256;
const NUMBER = '(0|[1-9]\\d*)';
/** A number without a leading zero, or anything with a letter or a hyphen in it. */
const PRERELEASE = '(?:0|[1-9]\\d*|\\d*[A-Za-z-][\\dA-Za-z-]*)';
const BUILD = '[\\dA-Za-z-]+';
const VERSION = new RegExp(
  `^v?${NUMBER}\\.${NUMBER}\\.${NUMBER}(?:-(${PRERELEASE}(?:\\.${PRERELEASE})*))?(?:\\+${BUILD}(?:\\.${BUILD})*)?$`,
);

interface Parts {
  readonly numbers: readonly number[];
  readonly prerelease: readonly string[];
}

/** The version without what doesn't count: "1.2.3-rc.1" for " v1.2.3-rc.1+7". None for what is no version. */
export function valid(version: unknown): string | undefined {
  const parts = parse(version);
  return parts && [parts.numbers.join('.'), parts.prerelease.join('.')].filter(Boolean).join('-');
}

/** Above zero when the first is the newer one. Throws for what `valid` doesn't accept. */
export function compare(first: string, second: string): -1 | 0 | 1 {
  const [a, b] = [parse(first), parse(second)];
  if (!a || !b) throw new Error('Only valid versions can be compared.');
  const difference = a.numbers
    .map((number, index) => number - (b.numbers[index] ?? 0))
    .find((each) => each !== 0);
  return Math.sign(difference ?? comparePrereleases(a.prerelease, b.prerelease)) as -1 | 0 | 1;
}

export const gt = (first: string, second: string): boolean => compare(first, second) > 0;

/** Sorts the newest first. */
export const rcompare = (first: string, second: string): -1 | 0 | 1 => compare(second, first);

function parse(version: unknown): Parts | undefined {
  if (typeof version !== 'string' || version.length > MAX_LENGTH) return undefined;
  const match = VERSION.exec(version.trim());
  if (!match) return undefined;
  const numbers = match.slice(1, 4).map(Number);
  if (!numbers.every(Number.isSafeInteger)) return undefined;
  return { numbers, prerelease: match[4]?.split('.') ?? [] };
}

/** A version without one ranks above those that lead to it. */
function comparePrereleases(a: readonly string[], b: readonly string[]): number {
  if (a.length === 0 || b.length === 0) return b.length - a.length;
  for (const [index, left] of a.entries()) {
    const right = b[index];
    if (right === undefined) return 1;
    if (left === right) continue;
    const [isLeftNumber, isRightNumber] = [left, right].map((identifier) => /^\d+$/.test(identifier));
    if (isLeftNumber && isRightNumber) return Number(left) - Number(right);
    if (isLeftNumber !== isRightNumber) return isLeftNumber ? -1 : 1;
    return left < right ? -1 : 1;
  }
  return a.length - b.length;
}
