import { ofEachFamily, PAPER_KINDS } from '../document-schema/kinds/paper-families.ts';
import { groupBy } from '../duplicates/group-by.ts';
import type { DocumentProfileId } from '../metadata/document-profile/document-profile-types.ts';
import type { DocType } from '../metadata/document-type/document-types.ts';
import { type Category, isCategory } from './category-keywords.ts';
import { candidatesFor } from './schema-entry-resolution.ts';

/** The category that the catalogue of known documents gives a document. */
export interface CatalogueCategory {
  readonly category: Category;
  readonly subtype: string;
  /** How many entries the subtype names. */
  readonly entryCount: number;
  readonly via: 'profileId' | 'docType';
  /** It was read as of the type that they have, and not only as of their name. */
  readonly isOfType: boolean;
  /** The document was read as another type than all of them have: one of the two is wrong. */
  readonly isDisputed: boolean;
}

export const PROFILE_TO_CATEGORY: Readonly<Record<DocumentProfileId, Category | undefined>> = ofEachFamily(
  ({ category }) => category,
);

/** Where people keep the papers of a family; none for an id that is no family's. */
export function familyCategory(profileId: string): Category | undefined {
  if (profileId === 'invoice_receipt') return 'receipts';
  return Object.hasOwn(PROFILE_TO_CATEGORY, profileId)
    ? PROFILE_TO_CATEGORY[profileId as DocumentProfileId]
    : undefined;
}

const KINDS_BY_LABEL = groupBy(PAPER_KINDS, ({ label }): string => label);

/** Nothing when the subtype is unknown, or names documents that disagree. */
export function schemaCategoryFor(document: {
  readonly documentSubtype?: string | null;
  readonly docType?: string | null;
}): CatalogueCategory | undefined {
  const subtype = document.documentSubtype?.trim() ?? '';
  const entries = candidatesFor(subtype);
  const [first] = entries;
  if (!first) return undefined;
  const kinds = [...new Set(entries.map(({ label }) => label))].flatMap(
    (label) => KINDS_BY_LABEL.get(label) ?? [],
  );
  const type = document.docType?.trim() as DocType | undefined;
  const isDisputed =
    Boolean(type) &&
    entries.every((entry) => entry.docType !== type) &&
    !kinds.some(({ readAs = [] }) => type && readAs.includes(type));
  const found = {
    subtype,
    entryCount: entries.length,
    isOfType: type !== 'Other' && entries.some((entry) => entry.docType === type),
    isDisputed,
  };
  const byProfile = entries.every(({ profileId }) => profileId === first.profileId)
    ? (kinds[0]?.category ?? PROFILE_TO_CATEGORY[first.profileId])
    : undefined;
  if (byProfile) return { ...found, category: byProfile, via: 'profileId' };
  const docType = first.docType.toLowerCase();
  return isCategory(docType) && entries.every((entry) => entry.docType === first.docType)
    ? { ...found, category: docType, via: 'docType' }
    : undefined;
}
