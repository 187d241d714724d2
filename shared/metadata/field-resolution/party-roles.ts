import { cleanText } from '../../text/text-forms.ts';
import { isRelationshipConnector } from '../relationship-markers.ts';

/** People who are named beside a document's own parties. They never own it. */
export const SECONDARY_PARTY_ROLES: ReadonlySet<string> = new Set([
  'parent_or_guardian',
  'spouse',
  'nominee',
  'beneficiary',
  'signer',
  'referenced_person',
]);

export const OWNER_PROMOTABLE_PARTY_ROLES: ReadonlySet<string> = new Set([
  'document_holder',
  'holder',
  'owner',
  'subject',
  'patient',
  'employee',
  'student',
  'taxpayer',
  'policyholder',
  'insured',
  'applicant',
  'account_holder',
  'deceased',
  'child',
  'borrower',
  'tenant',
  'lessee',
  'licensee',
  'buyer',
  'transferee',
]);

/** The source of the two people that a marriage is about. */
export const MARRIAGE_SOURCE = 'marriage_party_signal';

/** The source of the people whom the clauses of a deed name. */
export const DEED_SOURCE = 'deed_party_clause';

/** The source of the party that repeats the reading of the owner. */
export const OWNER_READING = 'owner_subject_party_signal';

const DEFAULT_LABELS: ReadonlyMap<string, string> = new Map([
  ['parent_or_guardian', 'Parent / Guardian'],
  ['nominee', 'Nominee'],
  ['beneficiary', 'Beneficiary'],
  ['signer', 'Signer'],
  ['referenced_person', 'Referenced Person'],
]);

/** Labels that say nothing about a role beside the owner's. */
const GENERIC_LABEL =
  /^(?:owner\W+subject|owner|subject|document\W+holder|person\W+party|people\W+parties|party)$/i;

export function normalizeRole(role: unknown): string {
  return cleanText(role).toLowerCase();
}

export function isSecondaryPartyRole(role: unknown): boolean {
  return SECONDARY_PARTY_ROLES.has(normalizeRole(role));
}

export function isOwnerPromotablePartyRole(role: unknown): boolean {
  return OWNER_PROMOTABLE_PARTY_ROLES.has(normalizeRole(role));
}

/** What a party is called. A connector such as "S/O" is no label. */
export function labelForPartyRole(role: unknown, label: unknown): string {
  const printed = cleanText(label);
  const own = isRelationshipConnector(printed) ? '' : printed;
  const standard = DEFAULT_LABELS.get(normalizeRole(role));
  return standard && (!own || GENERIC_LABEL.test(own)) ? standard : own || 'Party';
}
