import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const ASSETS = 'dist/ui/assets';
const NAME = /--kv-[\w-]+/g;
/** In a style sheet, as the key of a style that the page sets, or as the name of an element that others are laid to. */
const DEFINITION = /(?<=anchor-name:)--kv-[\w-]+|--kv-[\w-]+(?=["'`]?:)/g;

// Names are put together by the design library's look too, so only the built page tells which ones are used.
it('uses no colour or measure that nothing defines', () => {
  const built = readdirSync(ASSETS)
    .filter((name) => /\.(?:css|js)$/.test(name))
    .map((name) => readFileSync(`${ASSETS}/${name}`, 'utf8'))
    .join('\n');
  const defined = new Set(built.match(DEFINITION));
  const used = new Set(built.match(NAME));
  expect(used.size).toBeGreaterThan(50);
  expect([...used].filter((name) => !defined.has(name))).toEqual([]);
});
