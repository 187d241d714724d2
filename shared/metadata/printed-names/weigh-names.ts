import { SIGN_WEIGHTS } from './name-weights.ts';
import { measureSigns, nameKey, type PrintedName, readPrintedNames } from './printed-names.ts';

export interface WeighedName extends PrintedName {
  readonly key: string;
  /** How likely it is the one sought, among all names on the paper and none of them. */
  readonly share: number;
}

/** All names on a paper, the likeliest first. */
export interface WeighedNames {
  readonly issuers: readonly WeighedName[];
  readonly owners: readonly WeighedName[];
}

/** Who of all that a paper names wrote it, and whose it is, by what stands around each name and what it looks like. */
export function weighNames(text: string, docType: string): WeighedNames {
  const names = [...readPrintedNames(text)].map(([key, name]) => ({ ...name, key }));
  const measures = names.map((name) => Object.entries(measureSigns(name, docType)));
  const weigh = (of: 0 | 1): WeighedName[] => {
    const scores = measures.map((found) =>
      found.reduce((sum, [sign, size]) => sum + (SIGN_WEIGHTS[sign]?.[of] ?? 0) * size, 0),
    );
    const most = Math.max(0, ...scores);
    const powers = scores.map((score) => Math.exp(score - most));
    const whole = powers.reduce((sum, power) => sum + power, Math.exp(-most));
    return names
      .map((name, index) => ({ ...name, share: (powers[index] ?? 0) / whole }))
      .sort((one, other) => other.share - one.share);
  };
  return { issuers: weigh(0), owners: weigh(1) };
}

/** How likely the name is the one sought. It may be printed with more or less around it. */
export function shareOf(names: readonly WeighedName[], value: string): number {
  const wanted = nameKey(value);
  const same = names.filter(({ key }) => {
    const [short, long] = key.length < wanted.length ? [key, wanted] : [wanted, key];
    return holds(long, short) && short.length >= long.length / 2;
  });
  return same.reduce((sum, { share }) => sum + share, 0);
}

function holds(long: string, short: string): boolean {
  return ` ${long} `.includes(` ${short} `);
}
