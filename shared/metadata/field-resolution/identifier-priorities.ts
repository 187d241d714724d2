import { ofEachFamily } from '../../document-schema/kinds/paper-families.ts';
import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import type { DocType } from '../document-type/document-types.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';

export const IDENTIFIER_ROLE_PRIORITY_BY_PROFILE: Readonly<
  Record<DocumentProfileId, readonly IdentifierKey[] | undefined>
> = ofEachFamily(({ numbers }) => numbers);

const PROFILE_OF_DOC_TYPE: Readonly<Record<Exclude<DocType, 'Other'>, DocumentProfileId>> = {
  Insurance: 'insurance_policy',
  Banking: 'bank_statement',
  Tax: 'tax_amount_document',
  Identity: 'identity_document',
  Medical: 'medical_record',
  Legal: 'legal_record',
  Education: 'education_record',
  Employment: 'employment_record',
  Property: 'property_record',
};

const PROFILE_STEP = 0.12;
const DOC_TYPE_STEP = 0.09;

/** How much a kind of number counts on a document: by its profile, or else by its type. */
export function priorityScore(key: string, profileId: string, docType: string): number {
  return (
    placeScore(key, profileId) * PROFILE_STEP ||
    placeScore(key, PROFILE_OF_DOC_TYPE[docType as keyof typeof PROFILE_OF_DOC_TYPE]) * DOC_TYPE_STEP
  );
}

/** How many places the key stands above the list's end; 0 when it is not listed. */
function placeScore(key: string, profileId: string | undefined): number {
  const keys: readonly string[] = IDENTIFIER_ROLE_PRIORITY_BY_PROFILE[profileId as DocumentProfileId] ?? [];
  const place = keys.indexOf(key);
  return place < 0 ? 0 : keys.length - place;
}
