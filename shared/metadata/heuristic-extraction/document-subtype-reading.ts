import { findDocumentsByTerm } from '../../document-schema/document-catalogue.ts';
import { type CatalogueHeadingMatch, normalizeDocumentSubtype } from '../document-subtype.ts';
import type { DocType } from '../document-types.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import type { DocumentTexts } from './document-texts.ts';
import { findLabelValue } from './label-value-signals.ts';

export interface DocumentSubtype {
  readonly value: string | null;
  /** A caption of the document states it. */
  readonly isCaptioned: boolean;
}

const LONGEST_SUBTYPE = 80;

/** "Category of PAN" names a category of the person, and so only these very captions count. */
const SUBTYPE_CAPTIONS = ['document subtype', 'subtype', 'document category', 'category'];

/** What kind of document of its type it is: by its own caption, by its heading, or by the subtype rules. */
export function readDocumentSubtype(
  { classification }: DocumentTexts,
  signals: readonly LabelValueSignal[],
  docType: DocType,
  heading: CatalogueHeadingMatch | null,
): DocumentSubtype {
  const captioned = findLabelValue(signals, SUBTYPE_CAPTIONS, { exact: true });
  // "Category: Adult" is the person's.
  if (captioned && isKnownSubtype(captioned)) return { value: captioned, isCaptioned: true };
  const { value } = normalizeDocumentSubtype(null, { docType, rawText: classification });
  const byRule = value?.slice(0, LONGEST_SUBTYPE) ?? null;
  const agrees = findDocumentsByTerm(byRule).some(({ key }) => key === heading?.key);
  return { value: (!agrees && labelOf(heading)) || byRule, isCaptioned: false };
}

function isKnownSubtype(value: string): boolean {
  const { reason } = normalizeDocumentSubtype(value);
  return (
    reason === 'canonical_label' || reason === 'catalogue_label' || findDocumentsByTerm(value).length > 0
  );
}

/** The document's name in the catalogue, also where several countries' documents share it. */
function labelOf(heading: CatalogueHeadingMatch | null): string | null {
  if (!heading || heading.label) return heading?.label ?? null;
  const [label, ...others] = new Set(findDocumentsByTerm(heading.term).map((entry) => entry.label));
  return others.length === 0 ? (label ?? null) : null;
}
