import { expect, test } from 'vitest';
import { peopleIn } from './joint-names.ts';

test.each([
  ['Mr K Rao & Mrs M Rao', ['Mr K Rao', 'Mrs M Rao']],
  ['K & Mrs M Rao', ['K Rao', 'Mrs M Rao']],
  ['Karl and Anita Rao', ['Karl Rao', 'Anita Rao']],
  ['KARL RAO & ANITA BERG', ['KARL RAO', 'ANITA BERG']],
  ['Karl Rao / Anita Berg', ['Karl Rao', 'Anita Berg']],
  ['Karl Rao, Anita Rao and Kavya Rao', ['Karl Rao', 'Anita Rao', 'Kavya Rao']],
  ['Mr and Mrs Rao', ['Mr and Mrs Rao']],
  ['Rao & Sons', ['Rao & Sons']],
  ['Bosnia and Herzegovina', ['Bosnia and Herzegovina']],
  ['Ministry of Housing and Urban Affairs', ['Ministry of Housing and Urban Affairs']],
  ['Larkfield Bread & Helen Marsh Ltd', ['Larkfield Bread & Helen Marsh Ltd']],
  ['Sandor Anders', ['Sandor Anders']],
])('%s', (name, people) => {
  expect(peopleIn(name)).toEqual(people);
});
