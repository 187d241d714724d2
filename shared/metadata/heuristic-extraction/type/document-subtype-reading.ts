import { findDocumentsByTerm } from '../../../document-schema/document-catalogue.ts';
import { PAPER_KINDS } from '../../../document-schema/kinds/paper-families.ts';
import {
  type CatalogueHeadingMatch,
  normalizeDocumentSubtype,
} from '../../document-type/document-subtype.ts';
import type { DocType } from '../../document-type/document-types.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { findLabelValue } from '../captions/label-value-signals.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { headingsOf } from '../text/headings.ts';
import { Page } from '../text/page-tests.ts';
import { isHeadedInvoice, isMeteredBill } from './document-contexts.ts';

export interface DocumentSubtype {
  readonly value: string | null;
  /** A caption of the document states it. */
  readonly isCaptioned: boolean;
  /** The document only speaks of that kind, and does not call itself so. */
  readonly isMentioned: boolean;
}

export const NO_SUBTYPE: DocumentSubtype = { value: null, isCaptioned: false, isMentioned: false };

const LONGEST_SUBTYPE = 80;
/** Land has certificates of title too. */
const VEHICLE = /\b(?:vin|vehicle|chassis|engine|odometer|motor|car|immatriculation)\b/i;
/** Kinds whose words stand on invoices too. */
const OF_MANY_PAPERS = /^(?:|account record|payment record|receipt|invoice)$/i;

/** "Category of PAN" names a category of the person, and so only these very captions count. */
const SUBTYPE_CAPTIONS = ['document subtype', 'subtype', 'document category', 'category'];

/** What kind of document of its type it is: by its own caption, by its heading, or by the subtype rules. */
export function readDocumentSubtype(
  texts: DocumentTexts,
  signals: readonly LabelValueSignal[],
  docType: DocType,
  heading: CatalogueHeadingMatch | null,
): DocumentSubtype {
  const { classification } = texts;
  const captioned = findLabelValue(signals, SUBTYPE_CAPTIONS, { exact: true });
  // "Category: Adult" is the person's.
  if (captioned && isKnownSubtype(captioned))
    return { value: captioned, isCaptioned: true, isMentioned: false };
  const { value } = normalizeDocumentSubtype(null, { docType, rawText: classification });
  const byRule = value?.slice(0, LONGEST_SUBTYPE) ?? null;
  const agrees = findDocumentsByTerm(byRule).some(({ key }) => key === heading?.key);
  const isOfAnother = /\bvehicle\b/i.test(labelOf(heading) ?? '') && !VEHICLE.test(classification);
  const headed = (!agrees && !isOfAnother && labelOf(heading)) || null;
  const isMentioned =
    headed === null &&
    !agrees &&
    !hasFormOf(byRule, classification) &&
    normalizeDocumentSubtype(null, { docType, rawText: readHeadings(texts) }).value !== value;
  const bill =
    headed === null && OF_MANY_PAPERS.test(byRule ?? '') ? kindOfBill(new Page(classification)) : null;
  if (bill) return { value: bill, isCaptioned: false, isMentioned: false };
  return { value: headed ?? byRule, isCaptioned: false, isMentioned };
}

function hasFormOf(label: string | null, text: string): boolean {
  const form = PAPER_KINDS.find((kind) => kind.label === label)?.form;
  return form?.every((part) => part.test(text)) ?? false;
}

function kindOfBill(page: Page): string | null {
  if (page.holds(isMeteredBill)) return 'Utility Bill';
  return page.holds(isHeadedInvoice) ? 'Invoice' : null;
}

/** What the document calls itself, a heading to a line, and last how its file is called. */
export function readHeadings({ lines, comparisonLines, originalName }: DocumentTexts): string {
  return [...headingsOf(lines), ...headingsOf(comparisonLines), originalName].join('\n');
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

/** The kind as one that the resolution may choose, as sure as the whole reading. */
export function subtypeCandidates({ value, isCaptioned, isMentioned }: DocumentSubtype, confidence: number) {
  if (!value) return [];
  return [
    {
      value,
      source: isCaptioned ? 'label_value_subtype' : 'subtype_signal',
      confidence,
      score: isCaptioned ? 9 : 7,
      reason: isCaptioned ? 'label_value_subtype' : 'deterministic_subtype',
      ...(isMentioned && { status: 'needs_review' as const }),
    },
  ];
}
