import { type KindKey, kindsOf } from '../../../document-schema/kinds/paper-families.ts';
import { cuesOf } from '../../../document-schema/paper-names.ts';
import type { PageTest } from './page-tests.ts';

/** Whether the page has words that tell one of the kinds. */
export function speaksOf(...keys: readonly KindKey[]): PageTest {
  const cues = kindsOf(...keys).flatMap(cuesOf);
  return ({ text }) => cues.some((cue) => cue.test(text));
}
