import { type FamilyId, ofEachFamily, PAPER_FAMILIES } from '../../document-schema/kinds/paper-families.ts';
import type { DocType } from '../document-type/document-types.ts';

/** The kinds of paper between a document's type and its subtype. */
export type DocumentProfileId = FamilyId;

export const PROFILE_DOC_TYPES = ofEachFamily(({ docTypes }) => docTypes);

export const DOCUMENT_PROFILE_IDS = Object.freeze(Object.keys(PAPER_FAMILIES) as DocumentProfileId[]);

/** The document types a profile allows; none for an id that is no profile. */
export function docTypesOfProfile(profileId: string): readonly DocType[] {
  return Object.hasOwn(PROFILE_DOC_TYPES, profileId) ? PROFILE_DOC_TYPES[profileId as DocumentProfileId] : [];
}
