import { type KindKey, kindsOf } from '../../../document-schema/kinds/paper-families.ts';
import { cuesOf } from '../../../document-schema/paper-names.ts';
import type { PageTest } from './page-tests.ts';

/** Whether the page has words that tell one of the kinds. */
export function speaksOf(...keys: readonly KindKey[]): PageTest {
  const kinds = kindsOf(...keys).map((kind) => ({ cues: cuesOf(kind), besides: kind.besides }));
  return ({ text }) =>
    kinds.some(({ cues, besides }) => cues.some((cue) => cue.test(text)) && (besides?.test(text) ?? true));
}
