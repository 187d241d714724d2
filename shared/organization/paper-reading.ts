import { isByPerson } from '../metadata/confirmed-fields.ts';
import { docTypesOfProfile } from '../metadata/document-profile/document-profile-types.ts';
import type { MetadataCore } from '../metadata/notes.ts';
import { familyCategory } from './catalogue-category.ts';
import type { Category } from './category-keywords.ts';
import type { ClassifiedDocument } from './classified-document.ts';

/** Which papers a document was read as one of, and how sure that is. */
export interface PaperFamilyReading {
  readonly category: Category;
  readonly confidence: number;
}

/** Whether the stored kind of paper is only spoken of in the text, and no person said that it is right. */
export function isSubtypeOnlyMentioned(core: MetadataCore): boolean {
  const status = core.fieldQuality?.documentSubtype?.status;
  return status === 'needs_review' && !isByPerson(core, 'documentSubtype');
}

/** Nothing for a document of no family, and for one whose type a person has changed since. */
export function readFamily({ docType, metadataCore }: ClassifiedDocument): PaperFamilyReading | undefined {
  const { id, confidence } = metadataCore?.documentProfile ?? {};
  const category = familyCategory(id ?? '');
  const isOfType =
    !docType || docType === 'Other' || docTypesOfProfile(id ?? '').some((allowed) => allowed === docType);
  return category && isOfType ? { category, confidence: confidence ?? 0 } : undefined;
}
