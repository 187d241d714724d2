import { rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { HarmResult } from './harm-result.ts';
import { flipByte, openHarmed, prepareVault, withCopy } from './harmed-vault.ts';

const PLACES = 120;

/** Flips one byte at a time in the files that a vault cannot do without. */
export async function run(): Promise<HarmResult[]> {
  console.warn = () => {};
  const { folder, contents } = await prepareVault();
  try {
    const results: HarmResult[] = [];
    for (const name of ['auth.json', 'korvano.db']) {
      const file = join('korvano/config', name);
      const { size } = statSync(join(folder, file));
      const reasons = new Map<string, number>();
      let [unharmed, reduced, missing] = [0, 0, 0];
      for (let trial = 0; trial < PLACES; trial++) {
        const outcome = await withCopy(folder, (copy) => {
          flipByte(join(copy, file), placeOf(trial, size));
          return openHarmed(copy, contents);
        });
        if (outcome.state === 'whole') unharmed++;
        if (outcome.state === 'reduced') reduced++;
        if (outcome.state === 'reduced') missing += outcome.missing;
        const [reason = ''] = outcome.reason.split(/[(:]/);
        if (reason) reasons.set(reason, (reasons.get(reason) ?? 0) + 1);
      }
      const note = [
        missing > 0 && `documents that lost something: ${missing}`,
        ...[...reasons].map(([reason, count]) => `${count} × ${reason}`),
      ];
      results.push({
        harm: `a byte flipped in ${name}`,
        times: PLACES,
        unharmed,
        reduced,
        note: note.filter(Boolean).join('; '),
      });
    }
    return results;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** Spread over the file as by chance, and the same in every run. */
const placeOf = (trial: number, size: number): number => (Math.imul(trial + 1, 2_654_435_761) >>> 0) % size;
