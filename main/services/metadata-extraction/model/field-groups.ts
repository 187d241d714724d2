/*
 * Holds the fields that the model can be asked for, the groups in which they share a question,
 * what each one means and how long its text may be. It is all types and constant data.
 * `AskedField` ties the tables together: `MEANINGS` has to cover it completely, so a new field
 * doesn't compile without a meaning, while a missing length limit goes unnoticed. A field is asked
 * for only through a group, because `planQuestions` walks `LLM_FIELD_GROUPS`: a name that stands
 * in no group compiles but never reaches the model.
 */
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';

/** What the model is asked for, each by the name under which it answers. */
export type AskedField =
  | 'docType'
  | 'documentProfileId'
  | 'documentSubtype'
  | 'documentTitle'
  | 'providerName'
  | 'ownerName'
  | 'parties'
  | AskedDate
  | 'amount'
  | 'currency'
  | 'primaryIdentifierValue'
  | 'primaryIdentifierKind'
  | 'primaryLocation'
  | 'identifiers'
  | 'issuers'
  | 'locations'
  | 'importantFacts'
  | 'missingFieldAssessments'
  | 'consistencyIssues';

/**
 * `Extract` keeps only those of the five names that `DateFieldKey` has too. If one is renamed
 * there, it silently drops out of this type, and the compiler then complains where the name is
 * still used below, in the groups and in `MEANINGS`.
 */
export type AskedDate = Extract<
  DateFieldKey,
  'issueDate' | 'expiryDate' | 'renewalDate' | 'eventDate' | 'registrationDate'
>;

/** Fields that one short question asks for together. */
export interface FieldGroup {
  /** Written into the performance record, so that it stays as it is. */
  readonly id: string;
  readonly label: string;
  /**
   * The order counts in a group that is whole, since the first field decides for all. In `money`,
   * an open `amount` brings `currency` along, and when `amount` is settled a missing `currency` is
   * not asked for alone. A question may still carry fewer fields than its group: with
   * `skipsSureFields` an accepted `currency` is left out while `amount` is asked.
   */
  readonly fields: readonly AskedField[];
  /** Its fields are one answer, and asked for when the first is open: the others say nothing without it. */
  readonly isWhole?: true;
  /** Asked only while optional groups are switched on. */
  readonly optional?: true;
  /** In lower case: lines that hold one are sent first when the text is too long. */
  readonly keywords: readonly string[];
  /** A finished answer for another paper. A model that gives it back has read nothing. */
  readonly example: Partial<Readonly<Record<AskedField, unknown>>>;
}

/**
 * Questions are planned in this order. The group `kind` is also looked up by its id to learn which
 * fields describe the kind of document: under another id that set would be empty, and those fields
 * would be judged by the general tests instead. Some keywords are stems on purpose, as `expir` is
 * found in "expiry", "expires" and "expiration". When groups are combined their examples are
 * merged into one object, where a later group would overwrite an equal key, so each field should
 * have its example in one group only.
 */
export const LLM_FIELD_GROUPS: readonly FieldGroup[] = [
  {
    id: 'names',
    label: 'Issuer and owner',
    fields: ['providerName', 'ownerName'],
    keywords: [
      'ltd',
      'limited',
      'inc',
      'llc',
      'company',
      'bank',
      'insurance',
      'agency',
      'authority',
      'issued by',
      'name',
      'applicant',
      'insured',
      'holder',
      'patient',
      'employee',
      'student',
      'bill to',
      'customer',
    ],
    example: { providerName: 'Larkfield Water Board', ownerName: 'Ines Okonkwo' },
  },
  {
    id: 'dates',
    label: 'Dates',
    fields: ['issueDate', 'expiryDate', 'renewalDate', 'eventDate', 'registrationDate'],
    keywords: ['issue', 'dated', 'date', 'effective', 'expir', 'valid', 'until', 'renew', 'regist'],
    example: { issueDate: '2019-11-23', expiryDate: '2024-11-22' },
  },
  {
    id: 'money',
    label: 'Amount',
    fields: ['amount', 'currency'],
    isWhole: true,
    keywords: ['amount', 'total', 'due', 'premium', 'balance', 'payable', 'fee', '$', '€', '£', '₹'],
    example: { amount: 317.46, currency: 'NZD' },
  },
  {
    id: 'number',
    label: 'Main number',
    fields: ['primaryIdentifierValue', 'primaryIdentifierKind'],
    isWhole: true,
    keywords: ['number', 'no.', 'no:', 'policy', 'invoice', 'certificate', 'reference', 'account', 'case'],
    example: { primaryIdentifierValue: 'LWB-90417-K', primaryIdentifierKind: 'customer_id' },
  },
  {
    id: 'kind',
    label: 'Kind of document',
    fields: ['docType', 'documentProfileId', 'documentSubtype', 'documentTitle'],
    keywords: ['certificate', 'statement', 'policy', 'invoice', 'receipt', 'agreement', 'bill', 'record'],
    example: { documentSubtype: 'Water Supply Agreement', documentTitle: 'Water Supply Agreement' },
  },
  {
    id: 'people_and_place',
    label: 'People and place',
    fields: ['parties', 'primaryLocation'],
    keywords: ['name', 'party', 'spouse', 'nominee', 'beneficiary', 'address', 'property', 'premises'],
    example: {
      parties: [{ name: 'Ines Okonkwo', role: 'tenant' }],
      primaryLocation: '7 Fernhill Rise, Larkfield',
    },
  },
  {
    id: 'roles',
    label: 'Numbers, issuers and places',
    fields: ['identifiers', 'issuers', 'locations'],
    optional: true,
    keywords: ['number', 'no.', 'reference', 'issued', 'authority', 'office', 'address', 'place of'],
    example: {
      identifiers: [{ value: 'LWB-90417-K', role: 'customer_id' }],
      issuers: [{ name: 'Larkfield Water Board', role: 'service_provider' }],
      locations: [{ value: '7 Fernhill Rise, Larkfield', role: 'property_location' }],
    },
  },
  {
    id: 'notes',
    label: 'Noteworthy facts',
    fields: ['importantFacts', 'missingFieldAssessments', 'consistencyIssues'],
    optional: true,
    keywords: ['total', 'valid', 'coverage', 'period', 'status', 'not applicable'],
    example: { importantFacts: [{ label: 'Meter', value: 'read each March', category: 'utility' }] },
  },
];

/** What each field means, in the model's words. */
export const MEANINGS: Readonly<Record<AskedField, string>> = {
  docType: 'the broad type of this document',
  documentProfileId: 'the closest of the allowed profiles; it must not contradict docType',
  documentSubtype: 'what such a document is called, in words that it prints',
  documentTitle: 'its own visible title, never a name, a caption, an address or boilerplate',
  providerName: 'the company, office or institution that issued this document',
  ownerName:
    'the person or company that this document is about or made out to, never who issued, signed or prepared it, and no relative',
  parties: 'the people and companies that it names in a part of their own',
  issueDate: 'the day on which this document was issued, never a date of birth',
  expiryDate: 'the last day on which this document is valid',
  renewalDate: 'the day on which it is renewed',
  eventDate: 'the day of the event that it tells of',
  registrationDate: 'the day on which it was registered',
  amount: 'the one amount that this document is about, as a number exactly as it is printed',
  currency: 'its currency as three letters',
  primaryIdentifierValue:
    'the number by which this document is known, such as its policy, invoice or certificate number, exactly as it is printed, never a telephone number, a date or an amount',
  primaryIdentifierKind: 'which kind of number that is',
  primaryLocation: 'the place that this document is about, not where it was signed',
  identifiers: 'every number that identifies something, exactly as it is printed, and what it identifies',
  issuers: 'who issued this document, and as what',
  locations: 'the places that it names, and what each has to do with it',
  importantFacts: 'what helps its owner to recognise it or to act on it',
  missingFieldAssessments: 'fields that it lacks, and why',
  consistencyIssues: 'what in it contradicts itself',
};

/** How long the texts may be that are asked for, in characters. Some models would never end one. */
export const LONGEST_TEXTS: Partial<Readonly<Record<AskedField, number>>> = {
  providerName: 120,
  ownerName: 120,
  documentSubtype: 80,
  documentTitle: 160,
  currency: 3,
  primaryIdentifierValue: 60,
  primaryLocation: 200,
};

/** The same for the members of lists. */
export const LONGEST_MEMBERS = {
  name: 110,
  role: 40,
  label: 80,
  value: 180,
  category: 40,
  field: 80,
  state: 20,
  severity: 10,
  reason: 220,
} as const;
/**
 * Follows the keys of the table, so a member gets its name and its limit in one place. A limit
 * belongs to the member's name and not to a list: `value` has the same 180 characters in
 * `identifiers`, `locations` and `importantFacts`, and raising it for one raises it for the
 * others.
 */
export type ListMember = keyof typeof LONGEST_MEMBERS;
