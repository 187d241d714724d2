// The papers of tools/names whose values true/ tells: "=== name", then a line for each kind of value.
import { readdirSync, readFileSync } from 'node:fs';
import { readWrittenPapers } from '../names/written-papers.mjs';

const FOLDER = 'tools/values/true';

/** The texts with their true number, sum and day of issue, '' where there is none, and all numbers that are the holder's. */
export function readTrueValues() {
  const texts = new Map(readWrittenPapers().map(({ name, text }) => [name, text]));
  return readdirSync(FOLDER)
    .sort()
    .flatMap((file) => readFileSync(`${FOLDER}/${file}`, 'utf8').split(/^=== /m).slice(1))
    .map((section) => {
      const [name, ...lines] = section.trimEnd().split('\n');
      const valuesOf = (key) =>
        lines
          .filter((line) => line.startsWith(`${key} `))
          .flatMap((line) => line.slice(key.length + 1).split(' | '))
          .map((value) => value.trim())
          .filter((value) => value !== '-' && value !== '');
      const numbersOf = (key) => valuesOf(key).map((value) => value.replace(/^[^:]*?: /, ''));
      const orNone = (values) => (values.length > 0 ? values : ['']);
      return {
        name: name.trim(),
        text: texts.get(name.trim()),
        number: orNone(numbersOf('number')),
        held: [...numbersOf('number'), ...numbersOf('also')],
        amount: orNone(valuesOf('amount')),
        issued: orNone(valuesOf('issued')),
      };
    })
    .filter(({ text }) => text);
}
