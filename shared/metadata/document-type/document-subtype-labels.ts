import { type KindLabel, PAPER_KINDS } from '../../document-schema/kinds/paper-families.ts';
import type { DocType } from './document-types.ts';

export type SubtypeLabel = KindLabel;

/** The labels that a document's wording tells. The document catalogue adds others. */
export const SUBTYPE_LABELS: readonly SubtypeLabel[] = PAPER_KINDS.filter(
  ({ cues, cuesWithinType }) => cues || cuesWithinType,
).map(({ label }) => label);

/** The general label of each document type, recognised as a subtype although no rule yields it. */
export const GENERIC_BY_DOC_TYPE: Readonly<Record<DocType, string>> = Object.freeze({
  Insurance: 'Insurance Document',
  Tax: 'Tax Document',
  Identity: 'Identity Document',
  Property: 'Property Document',
  Banking: 'Banking Document',
  Medical: 'Medical Document',
  Legal: 'Legal Document',
  Education: 'Education Document',
  Employment: 'Employment Document',
  Other: 'General Document',
});
