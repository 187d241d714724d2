import {
  type KindLabel,
  type KnownKind,
  PAPER_KINDS,
  typeOfKind,
} from '../../document-schema/kinds/paper-families.ts';
import { cuesOf } from '../../document-schema/paper-names.ts';
import type { TextTest } from '../../text/phrase-tests.ts';
import type { DocType } from './document-types.ts';

/** When one of its tests finds something in a document's context, a document of one of the types has the label. */
export interface SubtypeRule {
  readonly label: KindLabel;
  readonly docTypes: readonly DocType[];
  readonly patterns: readonly TextTest[];
  /** What has to be found beside them. */
  readonly besides?: TextTest | undefined;
}

/** The cues of all kinds. Within one document type the first rule that matches decides. */
export const SUBTYPE_RULES: readonly SubtypeRule[] = Object.freeze([
  ...PAPER_KINDS.filter(({ isTelling }) => isTelling).flatMap(rulesOf),
  ...PAPER_KINDS.filter(({ isTelling }) => !isTelling).flatMap(rulesOf),
]);

function rulesOf(kind: KnownKind): SubtypeRule[] {
  const { label, besides, readAs = [], cuesWithinType = [] } = kind;
  const own = typeOfKind(kind);
  const rules: SubtypeRule[] = [
    { label, docTypes: [own, ...readAs, 'Other'], patterns: cuesOf(kind), besides },
    { label, docTypes: [own, ...readAs], patterns: cuesWithinType, besides },
  ];
  return rules.filter(({ patterns }) => patterns.length > 0);
}
