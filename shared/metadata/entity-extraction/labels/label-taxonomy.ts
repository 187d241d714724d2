/*
 * Translates role labels in plain words into an entity type and, where there is one, a role. A
 * label is normalized, looked up in one map joined from the type and role tables, and otherwise
 * judged by its last word. The role is checked against what the entity schema allows for the type,
 * so a table entry cannot introduce a role the schema rejects.
 */
import { cleanText } from '../../../text/text-forms.ts';
import type { EntityType } from '../../records/entity-enrichment.ts';
import { isAllowedRole } from '../entity-schema.ts';

/** What a role label in plain words means. */
export interface LabelMapping {
  readonly type: EntityType;
  /** Null when the label names a type only. */
  readonly role: string | null;
}

/**
 * Keys must be written as normalizeModelLabel returns them, in lower case and with clean spacing,
 * or a lookup will never reach them.
 */
type MappingTable = Readonly<Record<string, LabelMapping>>;

/** Labels that name a type; an address is also a role. */
export const TYPE_LABEL_MAPPINGS: MappingTable = Object.freeze({
  person: { type: 'person', role: null },
  organization: { type: 'organization', role: null },
  date: { type: 'date', role: null },
  identifier: { type: 'identifier', role: null },
  address: { type: 'location', role: 'address' },
  amount: { type: 'money', role: null },
});

/**
 * Several labels may lead to one role, as "place of issue" and "place of registration" both do, so
 * a role cannot be turned back into a single label. A label missing here may still get its type
 * from its last word, but loses its role: without its entry, "policy number" would be a mere
 * identifier.
 */
export const ROLE_LABEL_MAPPINGS: MappingTable = Object.freeze({
  'document holder': { type: 'person', role: 'document_holder' },
  'parent or guardian': { type: 'person', role: 'parent_or_guardian' },
  spouse: { type: 'person', role: 'spouse' },
  'insured person': { type: 'person', role: 'insured' },
  'patient name': { type: 'person', role: 'patient' },
  taxpayer: { type: 'person', role: 'taxpayer' },
  investor: { type: 'person', role: 'account_holder' },
  'issuing authority': { type: 'organization', role: 'issuing_authority' },
  institution: { type: 'organization', role: 'educational_institution' },
  employer: { type: 'organization', role: 'employer' },
  provider: { type: 'organization', role: 'provider' },
  'bank name': { type: 'organization', role: 'bank' },
  court: { type: 'organization', role: 'court' },
  lender: { type: 'organization', role: 'lender' },
  vendor: { type: 'organization', role: 'seller' },
  'issue date': { type: 'date', role: 'issue_date' },
  'expiry date': { type: 'date', role: 'expiry_date' },
  'date of birth': { type: 'date', role: 'date_of_birth' },
  'diagnosis date': { type: 'date', role: 'event_date' },
  'statement period': { type: 'date', role: 'other' },
  'billing period': { type: 'date', role: 'other' },
  'assessment year': { type: 'date', role: 'other' },
  'reference number': { type: 'identifier', role: 'reference_number' },
  'identity number': { type: 'identifier', role: 'other' },
  'policy number': { type: 'identifier', role: 'policy_number' },
  'account number': { type: 'identifier', role: 'account_number' },
  'loan account number': { type: 'identifier', role: 'loan_account_number' },
  'roll number': { type: 'identifier', role: 'roll_number' },
  'registration number': { type: 'identifier', role: 'registration_number' },
  'case number': { type: 'identifier', role: 'case_number' },
  'invoice number': { type: 'identifier', role: 'invoice_number' },
  'folio number': { type: 'identifier', role: 'folio_number' },
  'employee identifier': { type: 'identifier', role: 'employee_id' },
  'vehicle identifier': { type: 'identifier', role: 'vehicle_registration_number' },
  address: { type: 'location', role: 'address' },
  'property address': { type: 'location', role: 'property_location' },
  'place of issue': { type: 'location', role: 'issuing_place' },
  'place of registration': { type: 'location', role: 'issuing_place' },
  nationality: { type: 'location', role: 'referenced_location' },
  amount: { type: 'money', role: null },
  'premium amount': { type: 'money', role: 'premium' },
  'tax amount': { type: 'money', role: 'tax_paid' },
  'sum insured': { type: 'money', role: 'sum_insured' },
  examination: { type: 'identifier', role: 'other' },
});

/**
 * The role table is spread last and wins where both have a key. "address" and "amount" stand in
 * both with the same meaning, so the order changes nothing at present; keep them equal when
 * editing either. Being a map, it does not answer to inherited names such as "constructor".
 */
export const ALL_MAPPINGS: ReadonlyMap<string, LabelMapping> = new Map(
  Object.entries({ ...TYPE_LABEL_MAPPINGS, ...ROLE_LABEL_MAPPINGS }),
);

/** What the last word of any other label says, in the order in which they are tried. */
export const SUFFIX_TYPE_RULES: readonly (readonly [lastWord: string, type: EntityType])[] = Object.freeze([
  ['date', 'date'],
  ['number', 'identifier'],
  ['identifier', 'identifier'],
  ['amount', 'money'],
  ['address', 'location'],
  ['name', 'person'],
]);

/** The form of the labels and profile ids of the label policy. Captions printed on documents follow other rules. */
export function normalizeModelLabel(label: string | null | undefined): string {
  // The policy also passes profile ids through here, so a change to this form affects family
  // lookups as well as labels.
  return cleanText(label).toLowerCase();
}

/** The type, and the role if any, that a label stands for; null for a label that is not known. */
export function mapLabel(label: string | null | undefined): LabelMapping | null {
  const key = normalizeModelLabel(label);
  const known = ALL_MAPPINGS.get(key);
  // A role that the type may not play is dropped, but the type is kept. The shared entry itself is
  // left untouched, and a new object is returned.
  if (known) return isAllowedRole(known.type, known.role) ? known : { type: known.type, role: null };
  // The space put before both sides makes the match one of whole words: " renewal date" ends with
  // " date", while " update" does not. It also lets a label consisting of that single word match.
  const rule = SUFFIX_TYPE_RULES.find(([lastWord]) => ` ${key}`.endsWith(` ${lastWord}`));
  // A last word tells the type only, so the role is null even for a label that seems to name one.
  return rule ? { type: rule[1], role: null } : null;
}

export function entityTypeForLabel(label: string | null | undefined): EntityType | null {
  return mapLabel(label)?.type ?? null;
}

/**
 * Null has two meanings here: the label is unknown, or it names a type without a role. Use
 * mapLabel where the difference matters.
 */
export function roleForLabel(label: string | null | undefined): string | null {
  return mapLabel(label)?.role ?? null;
}
