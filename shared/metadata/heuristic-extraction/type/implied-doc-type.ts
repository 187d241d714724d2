import { PAPER_KINDS, typeOfKind } from '../../../document-schema/kinds/paper-families.ts';
import { numberOf } from '../../../text/number-forms.ts';
import { type DocumentProfileId, docTypesOfProfile } from '../../document-profile/document-profile-types.ts';
import { normalizeDocumentSubtype } from '../../document-type/document-subtype.ts';
import type { DocType } from '../../document-type/document-types.ts';
import type { DocumentProfile } from '../../records/classification-records.ts';

/** Bills and receipts are written by whoever is paid. */
const OF_EVERY_TYPE: DocumentProfileId = 'invoice_receipt';
/** Memberships, accounts and all the rest say nothing about the type, nor does a journey: a booked room is no identity paper. */
const WITHOUT_TYPE: readonly DocumentProfileId[] = [
  'account_record',
  'immigration_travel_record',
  'generic_document',
];

const TYPE_OF_SUBTYPE: ReadonlyMap<string, DocType> = new Map(
  PAPER_KINDS.filter(({ cues, profileId }) => cues && profileId !== OF_EVERY_TYPE)
    .map((kind) => [kind.label, typeOfKind(kind)] as const)
    .filter(([, docType]) => docType !== 'Other'),
);

const LEAST_PROFILE_CONFIDENCE = 0.55;

/** The type that a subtype implies, in any known spelling; null for a subtype that implies none. */
export function docTypeForSpecificDocumentSubtype(
  documentSubtype: string | null | undefined,
): DocType | null {
  const { value } = normalizeDocumentSubtype(documentSubtype);
  return (value && TYPE_OF_SUBTYPE.get(value)) || null;
}

/** The type that a profile implies, when the profile itself is beyond doubt. */
export function docTypeForSpecificDocumentProfile(
  profile: Partial<Pick<DocumentProfile, 'id' | 'confidence' | 'ambiguous'>> | null | undefined,
): DocType | null {
  if (!profile?.id || profile.ambiguous) return null;
  const isConfident = (numberOf(profile.confidence) ?? 0) >= LEAST_PROFILE_CONFIDENCE;
  return isConfident && !WITHOUT_TYPE.includes(profile.id)
    ? (docTypesOfProfile(profile.id)[0] ?? null)
    : null;
}
