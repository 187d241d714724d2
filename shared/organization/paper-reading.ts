import { membersOf } from '../json/records.ts';
import { isByPerson } from '../metadata/confirmed-fields.ts';
import { docTypesOfProfile } from '../metadata/document-profile/document-profile-types.ts';
import { numberOf } from '../text/number-forms.ts';
import { textOf } from '../text/text-forms.ts';
import { familyCategory } from './catalogue-category.ts';
import type { Category } from './category-keywords.ts';
import type { ClassifiedDocument } from './classified-document.ts';

/** Which papers a document was read as one of, and how sure that is. */
export interface PaperFamilyReading {
  readonly category: Category;
  readonly confidence: number;
}

/** Whether the stored kind of paper is only spoken of in the text, and no person said that it is right. */
export function isSubtypeOnlyMentioned(metadataCore: unknown): boolean {
  const { status } = membersOf(membersOf(membersOf(metadataCore).fieldQuality).documentSubtype);
  return status === 'needs_review' && !isByPerson(metadataCore, 'documentSubtype');
}

/** Nothing for a document of no family, and for one whose type a person has changed since. */
export function readFamily({ docType, metadataCore }: ClassifiedDocument): PaperFamilyReading | undefined {
  const profile = membersOf(membersOf(metadataCore).documentProfile);
  const id = textOf(profile.id);
  const category = familyCategory(id);
  const isOfType =
    !docType || docType === 'Other' || docTypesOfProfile(id).some((allowed) => allowed === docType);
  return category && isOfType ? { category, confidence: numberOf(profile.confidence) ?? 0 } : undefined;
}
