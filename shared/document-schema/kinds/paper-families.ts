/*
 * The families are joined into one frozen table, from which both the types and the runtime lists
 * are derived. A kind added to a family thus appears in KindKey, KindLabel and PAPER_KINDS without
 * further edits, while a new family must be entered in the table. Its place there sets when its
 * cues are tried.
 */
import type { DocType } from '../../metadata/document-type/document-types.ts';
import { ACCOUNT_RECORD } from './account-record.ts';
import { BANK_STATEMENT } from './bank-statement.ts';
import { CIVIL_REGISTRATION_DOCUMENT } from './civil-registration-document.ts';
import { EDUCATION_RECORD } from './education-record.ts';
import { EMPLOYMENT_RECORD } from './employment-record.ts';
import { GENERIC_DOCUMENT } from './generic-document.ts';
import { IDENTITY_DOCUMENT } from './identity-document.ts';
import { IMMIGRATION_TRAVEL_RECORD } from './immigration-travel-record.ts';
import { INSURANCE_POLICY } from './insurance-policy.ts';
import { INVESTMENT_RECORD } from './investment-record.ts';
import { INVOICE_RECEIPT } from './invoice-receipt.ts';
import { LEGAL_RECORD } from './legal-record.ts';
import { LOAN_CREDIT_RECORD } from './loan-credit-record.ts';
import { MEDICAL_RECORD } from './medical-record.ts';
import type { PaperFamily, PaperKind } from './paper-family.ts';
import { PROPERTY_RECORD } from './property-record.ts';
import { TAX_AMOUNT_DOCUMENT } from './tax-amount-document.ts';
import { UTILITY_BILL } from './utility-bill.ts';
import { VEHICLE_RECORD } from './vehicle-record.ts';

/** Every family by its profile. The cues of its kinds are tried in this order. */
export const PAPER_FAMILIES = Object.freeze({
  civil_registration_document: CIVIL_REGISTRATION_DOCUMENT,
  tax_amount_document: TAX_AMOUNT_DOCUMENT,
  insurance_policy: INSURANCE_POLICY,
  immigration_travel_record: IMMIGRATION_TRAVEL_RECORD,
  identity_document: IDENTITY_DOCUMENT,
  investment_record: INVESTMENT_RECORD,
  bank_statement: BANK_STATEMENT,
  account_record: ACCOUNT_RECORD,
  loan_credit_record: LOAN_CREDIT_RECORD,
  medical_record: MEDICAL_RECORD,
  vehicle_record: VEHICLE_RECORD,
  property_record: PROPERTY_RECORD,
  employment_record: EMPLOYMENT_RECORD,
  education_record: EDUCATION_RECORD,
  legal_record: LEGAL_RECORD,
  utility_bill: UTILITY_BILL,
  invoice_receipt: INVOICE_RECEIPT,
  generic_document: GENERIC_DOCUMENT,
});

export type FamilyId = keyof typeof PAPER_FAMILIES;

type KindsOf<Id extends FamilyId> = (typeof PAPER_FAMILIES)[Id]['kinds'];

/** The catalogue key of a kind, under which the regions name it. */
export type KindKey = { [Id in FamilyId]: keyof KindsOf<Id> }[FamilyId];

/**
 * The inner mapped type gathers the labels of one family and the outer one joins the families.
 * This yields literal labels only because paperFamily keeps them as types.
 */
export type KindLabel = {
  [Id in FamilyId]: { [Key in keyof KindsOf<Id>]: LabelOf<KindsOf<Id>[Key]> }[keyof KindsOf<Id>];
}[FamilyId];

type LabelOf<Kind> = Kind extends { readonly label: infer Label extends string } ? Label : never;

export interface KnownKind extends PaperKind {
  readonly key: string;
  readonly profileId: FamilyId;
  readonly label: KindLabel;
}

const FAMILIES = Object.entries(PAPER_FAMILIES) as [FamilyId, PaperFamily][];

/**
 * Key and profile are written after the spread, so they win over properties of the same name. The
 * list keeps the order of families and of kinds within them.
 */
export const PAPER_KINDS: readonly KnownKind[] = Object.freeze(
  FAMILIES.flatMap(([profileId, { kinds }]) =>
    Object.entries(kinds).map(([key, kind]) => ({ ...kind, key, profileId, label: kind.label as KindLabel })),
  ),
);

/**
 * The result follows the catalogue's order and not that of the arguments; a repeated key gives one
 * kind, and no keys give an empty list.
 */
export function kindsOf(...keys: readonly KindKey[]): readonly KnownKind[] {
  const wanted: readonly string[] = keys;
  return PAPER_KINDS.filter(({ key }) => wanted.includes(key));
}

/**
 * A kind without its own type takes the first of its family, which the tuple type guarantees to
 * exist. A loan_statement thus becomes Banking.
 */
export function typeOfKind({ docType, profileId }: Pick<KnownKind, 'docType' | 'profileId'>): DocType {
  return docType ?? PAPER_FAMILIES[profileId].docTypes[0];
}

/** What each family says of one thing. */
export function ofEachFamily<Value>(tell: (family: PaperFamily) => Value): Readonly<Record<FamilyId, Value>> {
  // The cast is needed because Object.fromEntries forgets the exact keys. Freezing is shallow: the
  // told values themselves stay changeable.
  return Object.freeze(
    Object.fromEntries(FAMILIES.map(([id, family]) => [id, tell(family)])) as Record<FamilyId, Value>,
  );
}
