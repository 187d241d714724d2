import { readFileSync } from 'node:fs';
import { CORPUS_SETS, type CorpusSet } from '../accuracy/corpus.ts';

/** Two different papers that say the same but for one short value, as two tickets of one order do. */
export interface NearPair {
  readonly name: string;
  readonly set: CorpusSet;
  readonly texts: readonly [string, string];
}

const DIFFERENCE = /\{([^|}]*)\|([^}]*)\}/g;

/** Each a heading "=== name" and a text in which "{12|13}" stands where the two differ. */
export function readNearPairs(): NearPair[] {
  return CORPUS_SETS.flatMap((set) =>
    readFileSync(`tests/fixtures/near-pairs/${set}.txt`, 'utf8')
      .split(/^=== /m)
      .slice(1)
      .map((section): NearPair => {
        const end = section.indexOf('\n');
        const text = section.slice(end).trim();
        return {
          name: section.slice(0, end),
          set,
          texts: [text.replace(DIFFERENCE, '$1'), text.replace(DIFFERENCE, '$2')],
        };
      }),
  );
}
