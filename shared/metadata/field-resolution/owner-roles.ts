/*
 * Judges a candidate by the role it was captured under. One exported function returns points,
 * which resolveOwner adds to a candidate's confidence when it ranks; the other answers yes or no
 * to whether the role may fill the owner's field at all. Neither calls the other, so a role can
 * earn points and still be refused. Both normalize the role first, because the lists and
 * comparisons below hold lower-case names.
 */
import { cleanText, comparableText } from '../../text/text-forms.ts';
import type { OwnerCandidate } from '../records/field-candidate.ts';
import { isOwnerPromotablePartyRole, normalizeRole } from './party-roles.ts';

/** The document that its owner is chosen for. */
export interface OwnerDocument {
  readonly docType: string;
  readonly profileId: string;
  readonly documentSubtype?: string | null;
  readonly documentTitle?: string | null;
}

type RolePriority = readonly [points: number, roles: readonly string[]];

/**
 * The two groups share no role, so a role gets points from at most one of them.
 */
const ROLE_PRIORITIES: readonly RolePriority[] = [
  [0.08, ['owner', 'subject', 'document_holder', 'holder']],
  [
    0.06,
    [
      'policyholder',
      'insured',
      'account_holder',
      'patient',
      'employee',
      'student',
      'taxpayer',
      'applicant',
      'borrower',
      'tenant',
      'lessee',
      'licensee',
    ],
  ],
];

/**
 * These points come on top of the general ones. An employee in an employment_record gets 0.1 as a
 * promotable role, 0.06 from the general list and 0.12 here, 0.28 in all.
 */
const PROFILE_ROLE_PRIORITIES: Readonly<Record<string, RolePriority>> = {
  invoice_receipt: [0.14, ['billing_party']],
  tax_amount_document: [0.12, ['taxpayer', 'employee', 'account_holder']],
  insurance_policy: [0.12, ['policyholder', 'insured', 'patient']],
  bank_statement: [0.12, ['account_holder']],
  employment_record: [0.12, ['employee']],
  immigration_travel_record: [0.12, ['applicant', 'holder', 'document_holder']],
  identity_document: [0.1, ['holder', 'document_holder', 'applicant']],
};

/** Of a lease the tenant is the owner, and of other property papers who gets it. */
const LEASE_ROLE_PRIORITIES: readonly RolePriority[] = [
  [0.18, ['tenant', 'lessee', 'licensee', 'borrower']],
  [-0.08, ['landlord', 'lessor', 'licensor', 'seller']],
];
const PROPERTY_OWNERS: readonly string[] = ['owner', 'buyer', 'transferee'];
/**
 * Buyer and transferee are promotable in any case; what this list adds for property papers is the
 * seller and the transferor.
 */
const PROPERTY_PARTIES: readonly string[] = ['buyer', 'seller', 'transferor', 'transferee'];

/** Papers about one person, so that a bare "Name" is that person's. */
const PROFILES_ABOUT_A_PERSON: ReadonlySet<string> = new Set([
  'identity_document',
  'education_record',
  'employment_record',
  'medical_record',
  'tax_amount_document',
  'bank_statement',
  'account_record',
  'investment_record',
  'loan_credit_record',
  'immigration_travel_record',
]);

/**
 * Neither this pattern nor the next ignores case, so the text must go through comparableText
 * before it is tested.
 */
const LEASE = /\b(?:lease|rental|tenancy|licen[cs]e agreement)\b/;
const HOLDER_CAPTION =
  /\b(?:employee|taxpayer|recipient|applicant|travell?er|member|patient|policyholder|insured|account holder|customer|tenant|borrower|student|holder) name\b/;

/** How much the candidate's role speaks for its being the document's owner. */
export function ownerRolePriority(candidate: OwnerCandidate, document: OwnerDocument): number {
  const { profileId } = document;
  const role = normalizeRole(candidate.role);
  const evidence = comparableText(candidate.evidence);
  // A profile without an entry gives undefined, and then the general list alone counts.
  const ofProfile = PROFILE_ROLE_PRIORITIES[profileId];
  // On a lease a tenant reaches 0.1 + 0.06 + 0.18 = 0.34, while a landlord falls to -0.08, below a
  // role that is in no list.
  return (
    (isOwnerPromotablePartyRole(role) ? 0.1 : 0) +
    pointsFor(role, ofProfile ? [...ROLE_PRIORITIES, ofProfile] : ROLE_PRIORITIES) +
    (role === 'generic_name' && HOLDER_CAPTION.test(evidence) ? 0.08 : 0) +
    (profileId === 'property_record' ? propertyPriority(role, candidate, document) : 0)
  );
}

/** It belongs to all who sign it, and only they know who keeps this copy. */
const AGREEMENT = /\bagreement\b/i;

/** Whether somebody in that role may stand in the owner's field. */
export function isOwnerCanonicalPromotionRole(
  candidate: Partial<OwnerCandidate>,
  { docType, profileId, documentSubtype }: Pick<OwnerDocument, 'docType' | 'profileId' | 'documentSubtype'>,
): boolean {
  const role = normalizeRole(candidate.role);
  // Stands before the role checks, so that even the role "owner" is refused for such an agreement.
  if (profileId === 'legal_record' && AGREEMENT.test(documentSubtype ?? '')) return false;
  if (
    role === 'local_ai' ||
    role === 'addressee' ||
    role === 'billing_party' ||
    isOwnerPromotablePartyRole(role)
  )
    return true;
  if (role === 'generic_name') return isNameOfHolder(candidate, docType, profileId);
  return profileId === 'property_record' && PROPERTY_PARTIES.includes(role);
}

/** Whether a bare "Name" caption can only mean the holder. */
function isNameOfHolder(candidate: Partial<OwnerCandidate>, docType: string, profileId: string): boolean {
  // An empty or generic profile says too little for the caption alone to settle it.
  const isKnownProfile = profileId !== '' && profileId !== 'generic_document';
  return (
    (isKnownProfile && HOLDER_CAPTION.test(captionAndEvidence(candidate))) ||
    (PROFILES_ABOUT_A_PERSON.has(profileId) && /\bname [a-z]/.test(comparableText(candidate.evidence))) ||
    (docType === 'Identity' && cleanText(candidate.reason) === 'unique_grounded_name_label')
  );
}

function propertyPriority(
  role: string,
  candidate: OwnerCandidate,
  { documentSubtype, documentTitle }: OwnerDocument,
): number {
  // A lease is settled here and never reaches the owners' list below: a buyer named in one gets no
  // points from this function.
  if (LEASE.test(comparableText(`${documentSubtype ?? ''} ${documentTitle ?? ''}`))) {
    return pointsFor(role, LEASE_ROLE_PRIORITIES);
  }
  // The caption counts whatever the role is, so a generic_name captioned "Owner Name" gets the
  // same 0.14 as a buyer.
  return PROPERTY_OWNERS.includes(role) || /\bowner name\b/.test(captionAndEvidence(candidate)) ? 0.14 : 0;
}

function pointsFor(role: string, priorities: readonly RolePriority[]): number {
  return priorities.reduce((sum, [points, roles]) => (roles.includes(role) ? sum + points : sum), 0);
}

/**
 * Label and evidence are joined because the caption may stand in either.
 */
function captionAndEvidence({ label, evidence }: Partial<OwnerCandidate>): string {
  return comparableText(`${label ?? ''} ${evidence ?? ''}`);
}
