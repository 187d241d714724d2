import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { documentTypeLabel } from '../shared/documents/document-words.ts';

export type StepNumber = 1 | 2 | 3 | 4;
export const STEP_NUMBERS: readonly StepNumber[] = [1, 2, 3, 4];
export const stepKeyOf = (step: StepNumber): string => `step-${step}`;

export interface CheckItem {
  readonly key: string;
  readonly title: string;
  readonly detail?: string;
}

export interface FieldItem {
  readonly key: string;
  readonly label: string;
  readonly placeholder?: string;
  readonly isDay?: true;
}

/** What one step asks for: things to tick, or fields to fill in. */
export interface RenewalStepPlan {
  readonly title: string;
  readonly text: string;
  readonly checks: readonly CheckItem[];
  readonly fields: readonly FieldItem[];
  /** Of the step's summary: "2 of 3 checklist items". */
  readonly counted: string;
}

export type RenewalPlan = Readonly<Record<StepNumber, RenewalStepPlan>>;

/** The values of one step, by the keys of its plan. */
export type StepValues = Readonly<Record<string, string | boolean>>;

const APPLICATION_FIELDS: readonly FieldItem[] = [
  { key: 'fullLegalName', label: 'Full Legal Name' },
  { key: 'dateOfBirth', label: 'Date of Birth', isDay: true },
  { key: 'mailingAddress', label: 'Mailing Address', placeholder: 'Street, city, state, zip' },
];

const TRACKING: RenewalStepPlan = {
  title: 'Shipment Tracking',
  text: 'Keep here what you know of your application on its way. Nothing leaves this computer.',
  checks: [],
  fields: [
    { key: 'trackingId', label: 'Transit Identifier' },
    { key: 'carrier', label: 'Carrier' },
    { key: 'shipmentStatus', label: 'Status' },
  ],
  counted: 'tracking fields',
};

const FINAL_CHECKS: readonly CheckItem[] = [
  { key: 'fullNameCorrect', title: 'Full name is correct' },
  { key: 'dobCorrect', title: 'Date of birth is correct' },
  { key: 'signaturePresent', title: 'Signature is present' },
];

const US_PASSPORT: RenewalPlan = {
  1: {
    title: 'Requirement Checklist',
    text: 'Verify the required artifacts before moving into form completion.',
    checks: [
      { key: 'existingPassport', title: 'Existing Passport', detail: 'Required for identity verification.' },
      {
        key: 'recentPhoto',
        title: 'Recent Passport Photo',
        detail: 'Biometric-compliant photo from the last 6 months.',
      },
      {
        key: 'ds82Generated',
        title: 'Form DS-82',
        detail: 'The official form, from the Department of State. The next step gathers what it asks for.',
      },
    ],
    fields: [],
    counted: 'checklist items',
  },
  2: {
    title: 'Form DS-82',
    text: 'What your vault knows is filled in. Confirm or change it, and copy it into the form.',
    checks: [],
    fields: [
      ...APPLICATION_FIELDS,
      { key: 'placeOfBirth', label: 'Place of Birth', placeholder: 'City, state, country' },
      { key: 'passportNumber', label: 'Passport Number' },
    ],
    counted: 'form fields',
  },
  3: {
    title: 'Review',
    text: 'Compare your filled-in form with these details before you send it.',
    checks: FINAL_CHECKS,
    fields: [],
    counted: 'verifications',
  },
  4: TRACKING,
};

const planForOthers = (kind: string): RenewalPlan => ({
  1: {
    title: 'Requirement Checklist',
    text: 'Have these ready before you fill in the application.',
    checks: [
      { key: 'existingDocument', title: `Existing ${kind}`, detail: 'The one that ends.' },
      {
        key: 'requirements',
        title: 'Forms and Proofs',
        detail: 'Whoever issued it says what they ask for, and what it costs.',
      },
    ],
    fields: [],
    counted: 'checklist items',
  },
  2: {
    title: 'Application',
    text: 'What your vault knows is filled in. Confirm or change it, and use it for your application.',
    checks: [],
    fields: [...APPLICATION_FIELDS, { key: 'documentNumber', label: 'Document Number' }],
    counted: 'form fields',
  },
  3: { ...US_PASSPORT[3], text: 'Compare your application with these details before you send it.' },
  4: TRACKING,
});

type Renewed = Pick<
  DocumentDetail,
  | 'docType'
  | 'documentSubtype'
  | 'documentTitle'
  | 'providerName'
  | 'primaryLocation'
  | 'ownerName'
  | 'dateOfBirth'
  | 'primaryIdentifierValue'
>;

/** Only an issuer of the United States makes a passport one for their form. */
export function isUsPassport({ documentSubtype, docType, documentTitle, providerName }: Renewed): boolean {
  const kind = [documentSubtype, docType, documentTitle].filter(Boolean).join(' ');
  return /passport/i.test(kind) && /\bunited states\b|\bu\.s\.|\busa?\b/i.test(providerName ?? '');
}

/** "Passport": what the new document will be as well. */
export const renewedKindOf = (document: Renewed): string =>
  document.documentSubtype || documentTypeLabel(document);

export function planFor(document: Renewed): RenewalPlan {
  if (isUsPassport(document)) return US_PASSPORT;
  return planForOthers(renewedKindOf(document));
}

/** What was kept, and in a field that was never kept what the vault knows. What nobody entered is empty. */
export function valuesOf(plan: RenewalStepPlan, stored: JsonRecord, document: Renewed): StepValues {
  const known: Readonly<Record<string, string | null>> = {
    fullLegalName: document.ownerName,
    dateOfBirth: document.dateOfBirth,
    passportNumber: document.primaryIdentifierValue,
    documentNumber: document.primaryIdentifierValue,
  };
  return Object.fromEntries([
    ...plan.checks.map(({ key }) => [key, stored[key] === true]),
    ...plan.fields.map(({ key }) => [
      key,
      Object.hasOwn(stored, key) ? textOf(stored[key]) : (known[key] ?? ''),
    ]),
  ]);
}

/** "2 of 3 checklist items". */
export function summarizeStep({ checks, fields, counted }: RenewalStepPlan, values: StepValues): string {
  const keys = [...checks, ...fields].map(({ key }) => key);
  const done = keys.filter((key) => (typeof values[key] === 'string' ? values[key].trim() : values[key]));
  return `${done.length} of ${keys.length} ${counted}`;
}
