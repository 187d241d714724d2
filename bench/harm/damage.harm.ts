/*
 * Damages the key record or the database of a vault in set ways and counts how often it still
 * opens whole. Each entry of the table is tried many times, each trial on its own copy of one
 * prepared vault, at a place computed from the trial's number. What opens with documents missing
 * is counted apart from what opens whole, and the reasons given are tallied into the note.
 */
import { readFileSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HarmResult } from './harm-result.ts';
import { openHarmed, prepareVault, withCopy } from './harmed-vault.ts';

const PAGE = 4096;

interface Damage {
  readonly harm: string;
  readonly file: 'auth.json' | 'korvano.db';
  readonly times: number;
  /** Damages the file of that size at a place that was drawn for the trial. */
  readonly apply: (path: string, place: number, size: number) => void;
}

/**
 * Any change but zero gives a different byte: 0xff turns over all eight bits, 0x10 a single one.
 */
const changeByte = (change: number) => (path: string, place: number) =>
  rewrite(path, (bytes) => {
    bytes[place] = Number(bytes[place]) ^ change;
  });

const DAMAGES: readonly Damage[] = [
  { harm: 'a byte altered in the key record', file: 'auth.json', times: 120, apply: changeByte(0xff) },
  { harm: 'a bit flipped in the database', file: 'korvano.db', times: 120, apply: changeByte(0x10) },
  // To find such a byte takes some seconds.
  { harm: 'a byte altered in the database', file: 'korvano.db', times: 10, apply: changeByte(0xff) },
  {
    harm: 'a page of the database overwritten',
    file: 'korvano.db',
    times: 60,
    // Rounds the place down to the start of its page and blanks that page: place 22961 lies 2481
    // bytes into it, so bytes 20480 to 24575 become zero.
    apply: (path, place) =>
      rewrite(path, (bytes) => void bytes.fill(0, place - (place % PAGE), place - (place % PAGE) + PAGE)),
  },
  {
    harm: 'the end of the database cut off',
    file: 'korvano.db',
    times: 20,
    // Keeps at least about half of the file and always loses its end, as the place is below the
    // size: of 40960 bytes, place 22961 leaves 31960.
    apply: (path, place, size) => truncateSync(path, Math.floor(size / 2 + place / 2)),
  },
];

/** Damages the files that a vault cannot do without. */
export async function run(): Promise<HarmResult[]> {
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  try {
    const results: HarmResult[] = [];
    for (const damage of DAMAGES) results.push(await tryOut(damage, folder, contents));
    return results;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function tryOut(
  { harm, file, times, apply }: Damage,
  folder: string,
  contents: ReadonlyMap<string, string>,
): Promise<HarmResult> {
  // Measured once on the unharmed vault, which holds for every trial because only copies are
  // damaged.
  const size = statSync(join(folder, 'korvano/config', file)).size;
  const reasons = new Map<string, number>();
  let [unharmed, reduced, missing] = [0, 0, 0];
  for (let trial = 0; trial < times; trial++) {
    const outcome = await withCopy(folder, (copy) => {
      // With a size of 40960, trial 0 strikes at 22961.
      apply(join(copy, 'korvano/config', file), placeOf(trial, size), size);
      return openHarmed(copy, contents);
    });
    if (outcome.state === 'whole') unharmed++;
    if (outcome.state === 'reduced') {
      reduced++;
      missing += outcome.missing;
    }
    // Cuts the reason at its first bracket or colon, so that messages differing only in their
    // details are counted as one. An empty reason is not counted.
    const [reason = ''] = outcome.reason.split(/[(:]/);
    if (reason) reasons.set(reason, (reasons.get(reason) ?? 0) + 1);
  }
  // `missing` grows only together with `reduced`, so the division is never by zero: 6 missing over
  // 4 reduced vaults reads 1.5.
  const note = [
    missing > 0 && `${(missing / reduced).toFixed(1)} of ${contents.size} documents miss something then`,
    ...[...reasons].map(([reason, count]) => `${count} × ${reason}`),
  ];
  return { harm, times, unharmed, reduced, note: note.filter(Boolean).join('; ') };
}

/**
 * `change` must alter the buffer in place; what it returns is ignored.
 */
function rewrite(path: string, change: (bytes: Buffer) => void): void {
  const bytes = readFileSync(path);
  change(bytes);
  writeFileSync(path, bytes);
}

/** Spread over the file as by chance, and the same in every run. */
const placeOf = (trial: number, size: number): number => (Math.imul(trial + 1, 2_654_435_761) >>> 0) % size;
