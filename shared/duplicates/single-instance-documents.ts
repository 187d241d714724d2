import { findDocumentsByTerm } from '../document-schema/document-catalogue.ts';
import { textOf } from '../text/text-forms.ts';

/**
 * The profiles whose documents all exist once for each identifier. Documents of every other profile recur: a
 * statement each month, a tax form each year.
 */
export const SINGLE_INSTANCE_PROFILES: ReadonlySet<string> = new Set([
  'identity_document',
  'civil_registration_document',
  'immigration_travel_record',
]);

export interface ClassifiedDocument {
  readonly documentSubtype?: string | null;
  readonly documentProfileId?: string | null;
}

/** Whether both are the same kind of document, and one that exists only once for each identifier. */
export function isSingleInstancePair(left: ClassifiedDocument, right: ClassifiedDocument): boolean {
  const subtype = subtypeOf(left).toLowerCase();
  if (subtype === '' || subtype !== subtypeOf(right).toLowerCase()) return false;
  const profile = profileFor(left);
  return SINGLE_INSTANCE_PROFILES.has(profile) && profile === profileFor(right);
}

/** The profile that the subtype names, else the document's own; none when the subtype names several. */
function profileFor(document: ClassifiedDocument): string {
  const entries = findDocumentsByTerm(subtypeOf(document));
  const profiles = new Set(entries.map(({ profileId }) => profileId).filter(Boolean));
  if (profiles.size > 1) return '';
  const [profile = textOf(document.documentProfileId).trim()] = profiles;
  return profile;
}

function subtypeOf(document: ClassifiedDocument): string {
  return textOf(document.documentSubtype).trim();
}
