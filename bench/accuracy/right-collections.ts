import { readFileSync } from 'node:fs';

/** Where a person would look for each document of the corpus, by its name; told by people, never by the rules. */
export function readRightCollections(): ReadonlyMap<string, readonly string[]> {
  const lines = readFileSync('tests/fixtures/corpus/right-collections.txt', 'utf8').trim().split('\n');
  return new Map(
    lines.map((line) => {
      const [name = '', slugs = ''] = line.split(': ');
      return [name, slugs.split(' | ')];
    }),
  );
}
