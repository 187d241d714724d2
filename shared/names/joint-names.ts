import { judgeString } from './string-judge.ts';
import { withoutTitle } from './titles.ts';

const JOINS = /\s+(?:&|\+|\/|and|und|et)\s+/iu;
/** Behind a first name or an initial. */
const HAS_SURNAME = /\S\s+\p{L}{2}/u;

/** Those whom one name tells of: "Mr H & Mrs M Rao" are two. A company stays one, and so do "Mr and Mrs Rao". */
export function peopleIn(name: string): readonly string[] {
  if (!JOINS.test(name)) return [name];
  const surname = name.split(' ').at(-1) ?? '';
  const people = name
    .split(JOINS)
    .flatMap((part) => part.split(/,\s*/))
    .map((part) =>
      part.endsWith(surname) || HAS_SURNAME.test(withoutTitle(part)) ? part : `${part} ${surname}`,
    );
  return people.every(isWholePerson) ? people : [name];
}

function isWholePerson(name: string): boolean {
  const { person, place, body, words } = judgeString(name);
  // Many surnames are places too.
  return withoutTitle(name).includes(' ') && person + place > body + words;
}
