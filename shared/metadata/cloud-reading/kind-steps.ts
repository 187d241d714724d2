import type { DocumentCatalogueEntry } from '../../document-schema/document-catalogue-types.ts';
import { isBlank } from '../../text/text-forms.ts';
import { normalizeDocumentSubtype } from '../document-type/document-subtype.ts';
import { coerceDocTypeLoose, type DocType } from '../document-type/document-types.ts';
import { agreedOn, isCatchAll, namedBy, namedWithin } from './catalogue-names.ts';
import type { ReadingDraft } from './reading-draft.ts';

/** What the paper is: its subtype, type and profile, in the words of the catalogue. */

const SUBTYPE = 'documentSubtype';

/** A subtype that any kind of paper could bear. */
const GENERIC_SUBTYPE =
  /^(?:final\s+)?(?:invoice|bill|statement|report|certificate|letter|receipt|form|document|record)$/;

/** The first run keeps the service's own wording, from which every later one starts again. */
export function keepTypeWording(draft: ReadingDraft): void {
  if (Object.hasOwn(draft.core, 'cloudDocTypeLabel')) return;
  const isWording = !draft.isConfirmed('docType');
  draft.core.cloudDocTypeLabel = (isWording && draft.textOf('docType')) || null;
}

export function nameSubtypeAsWritten(draft: ReadingDraft): void {
  if (draft.isConfirmed(SUBTYPE)) return;
  const written = draft.textOf(SUBTYPE);
  const label = written && agreedOn(namedBy(written, draft.region), labelOf);
  if (label) return replaceSubtype(draft, label);
  const { value, changed } = normalizeDocumentSubtype(draft.core[SUBTYPE], {
    docType: looseTypeOf(draft),
    documentTitle: draft.textOf('documentTitle'),
  });
  if (!value) delete draft.core[SUBTYPE];
  else if (changed) replaceSubtype(draft, value);
  else draft.core[SUBTYPE] = value;
}

/** A title often names the paper more closely than the subtype does. */
export function preferSubtypeOfTitle(draft: ReadingDraft): void {
  if (draft.isConfirmed(SUBTYPE)) return;
  const titled = namedWithin(draft.textOf('documentTitle'), draft.region);
  const label = agreedOn(titled.entries, labelOf);
  if (!label || label === draft.core[SUBTYPE]) return;
  const subtype = draft.textOf(SUBTYPE).toLowerCase();
  const known = namedBy(subtype, draft.region);
  const isCloser =
    isCatchAll(titled.entries) === isCatchAll(known)
      ? titled.term.length > subtype.length
      : isCatchAll(known);
  if (known.length === 0 || GENERIC_SUBTYPE.test(subtype) || isCloser) replaceSubtype(draft, label);
}

export function findCandidates(draft: ReadingDraft): void {
  const { region } = draft;
  const subtype = draft.textOf(SUBTYPE);
  const wording = draft.textOf('cloudDocTypeLabel');
  const searches = [
    () => namedBy(subtype, region),
    () => namedBy(wording, region),
    () => namedWithin(subtype, region).entries,
    () => namedWithin(draft.textOf('documentSubtypeOriginal'), region).entries,
    () => namedWithin(wording, region).entries,
  ];
  for (const search of searches) {
    draft.candidates = search();
    if (draft.candidates.length > 0) return;
  }
}

export function takeSubtypeOfCandidates(draft: ReadingDraft): void {
  if (draft.isConfirmed(SUBTYPE) || namedBy(draft.textOf(SUBTYPE), draft.region).length > 0) return;
  const label = agreedOn(draft.candidates, labelOf);
  if (label) replaceSubtype(draft, label);
}

export function settleType(draft: ReadingDraft): void {
  if (draft.isConfirmed('docType')) return;
  const type = agreedOn(draft.candidates, ({ docType }) => docType);
  if (type || draft.textOf('cloudDocTypeLabel')) draft.core.docType = type ?? looseTypeOf(draft);
}

export function settleProfile(draft: ReadingDraft): void {
  const id = agreedOn(draft.candidates, ({ profileId }) => profileId);
  if (id && isBlank(draft.core.documentProfile)) draft.core.documentProfile = { id };
}

function looseTypeOf(draft: ReadingDraft): DocType {
  const confirmed = draft.isConfirmed('docType') ? draft.core.docType : '';
  return coerceDocTypeLoose(draft.textOf('cloudDocTypeLabel') || confirmed);
}

/** Keeps the first wording that is replaced. */
function replaceSubtype(draft: ReadingDraft, label: string): void {
  const former = draft.textOf(SUBTYPE);
  if (former && former !== label && isBlank(draft.core.documentSubtypeOriginal))
    draft.core.documentSubtypeOriginal = former;
  draft.core[SUBTYPE] = label;
}

const labelOf = ({ label }: DocumentCatalogueEntry): string => label;
