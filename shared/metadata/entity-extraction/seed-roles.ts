import type { EntityType } from '../records/entity-enrichment.ts';

/** The roles of the rules' own candidates that entities call otherwise. */
const SEED_ROLE_ALIASES: Readonly<Partial<Record<EntityType, ReadonlyMap<string, string>>>> = {
  person: new Map([
    ['holder', 'document_holder'],
    ['generic_name', 'subject'],
    ['billing_party', 'subject'],
    ['party', 'referenced_person'],
    ['first_party', 'referenced_person'],
    ['second_party', 'referenced_person'],
    ['co_borrower', 'borrower'],
    ['guardian', 'parent_or_guardian'],
    ['father', 'parent_or_guardian'],
    ['mother', 'parent_or_guardian'],
    ['deceased_person', 'deceased'],
    ['lessor', 'seller'],
    ['lessee', 'tenant'],
    ['landlord', 'owner'],
  ]),
  organization: new Map([
    ['authority', 'issuing_authority'],
    ['office', 'registrar'],
    ['institution', 'provider'],
  ]),
  identifier: new Map([
    ['identity_reference', 'document_id'],
    ['customer_id', 'account_number'],
    ['gstin', 'document_id'],
    ['claim_number', 'reference_number'],
  ]),
};

/** The role under which an entity of that type takes up a candidate's role. */
export function seedRole(type: EntityType, role: string | null | undefined): string | null {
  const name = (role ?? '').trim().toLowerCase();
  return SEED_ROLE_ALIASES[type]?.get(name) ?? (name || null);
}
