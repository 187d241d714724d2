import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { documentTypeLabel } from '../shared/documents/document-words.ts';

export type StepNumber = 1 | 2 | 3 | 4;
export const STEP_NUMBERS: readonly StepNumber[] = [1, 2, 3, 4];
export const stepKeyOf = (step: StepNumber): string => `step-${step}`;

export interface CheckItem {
  readonly key: string;
  readonly title: string;
  readonly detail?: string;
  /** The step is done without it. */
  readonly isOptional?: true;
}

export interface FieldItem {
  readonly key: string;
  readonly label: string;
  readonly placeholder?: string;
  readonly kind?: 'birth' | 'secret';
  /** Stands on the printed sheet, and not in its preview. */
  readonly isOnlyPrinted?: true;
  /** The step is done without it. */
  readonly isOptional?: true;
}

/** What one step asks for: things to tick, or fields to fill in. */
export interface RenewalStepPlan {
  readonly title: string;
  readonly text: string;
  readonly checks: readonly CheckItem[];
  readonly fields: readonly FieldItem[];
  /** Of the step's summary: "2/3 checklist items". */
  readonly counted: string;
  /** A note to the person that they can put away. */
  readonly tip?: string;
}

export type RenewalPlan = Readonly<Record<StepNumber, RenewalStepPlan>>;

const FULL_NAME: FieldItem = {
  key: 'fullLegalName',
  label: 'Full Legal Name',
  placeholder: 'Full legal name',
};
const DATE_OF_BIRTH: FieldItem = { key: 'dateOfBirth', label: 'Date of Birth', kind: 'birth' };
const MAILING_ADDRESS: FieldItem = {
  key: 'mailingAddress',
  label: 'Mailing Address',
  placeholder: 'Street, city, state, zip',
};

const TRACKING: RenewalStepPlan = {
  title: 'Shipment Tracking',
  text: 'Monitor courier and agency milestones while everything stays local-first.',
  checks: [
    {
      key: 'smsAlerts',
      title: 'Text alerts ordered',
      detail: 'Your carrier sends them. Its tracking page says how.',
      isOptional: true,
    },
    {
      key: 'insuranceReview',
      title: 'Shipping insurance reviewed',
      detail: 'Your receipt says what the carrier pays when the envelope is lost.',
      isOptional: true,
    },
  ],
  fields: [
    { key: 'trackingId', label: 'Transit Identifier', placeholder: 'From your receipt', isOptional: true },
    { key: 'carrier', label: 'Carrier', placeholder: 'USPS, for example', isOptional: true },
    { key: 'shipmentStatus', label: 'Status', placeholder: 'Mailed to Agency, for example' },
  ],
  counted: 'tracking fields',
};

const REVIEW: Omit<RenewalStepPlan, 'title'> = {
  text: 'Review generated fields and complete final verification before printing.',
  checks: [
    { key: 'fullNameCorrect', title: 'Full name is correct' },
    { key: 'dobCorrect', title: 'Date of birth is correct' },
    { key: 'signaturePresent', title: 'Signature is present' },
  ],
  fields: [],
  counted: 'verifications',
};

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
        detail: 'The official form, from the Department of State. The next steps gather what it asks for.',
      },
    ],
    fields: [],
    counted: 'checklist items',
    tip: 'Draft DS-82 fields were pre-filled from details in your vault. Review now or continue later.',
  },
  2: {
    title: 'Form DS-82',
    text: 'Update or confirm fields before generating the review-ready draft.',
    checks: [],
    fields: [
      FULL_NAME,
      DATE_OF_BIRTH,
      MAILING_ADDRESS,
      {
        key: 'placeOfBirth',
        label: 'Place of Birth',
        placeholder: 'City, state, country',
        isOnlyPrinted: true,
        isOptional: true,
      },
      {
        key: 'socialSecurity',
        label: 'Social Security Number',
        placeholder: '***-**-****',
        kind: 'secret',
        isOnlyPrinted: true,
        isOptional: true,
      },
      { key: 'passportNumber', label: 'Passport Number', placeholder: 'Passport number' },
    ],
    counted: 'form fields',
  },
  3: {
    ...REVIEW,
    title: 'DS-82 Preview',
  },
  4: TRACKING,
};

/** Offices take the application by post, and send the new document so. */
const planForApplication = (kind: string): RenewalPlan => ({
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
    tip: 'Your application was pre-filled from details in your vault. Review now or continue later.',
  },
  2: {
    title: 'Application',
    text: 'Update or confirm fields before generating the review-ready draft.',
    checks: [],
    // Not every application asks for all of them.
    fields: [
      FULL_NAME,
      { ...DATE_OF_BIRTH, isOptional: true },
      MAILING_ADDRESS,
      { key: 'documentNumber', label: 'Document Number', isOptional: true },
    ],
    counted: 'form fields',
  },
  3: {
    ...REVIEW,
    title: 'Application Preview',
  },
  4: TRACKING,
});

/** How an agreement calls itself and whoever offers it. */
interface AgreementWords {
  readonly paper: string;
  readonly issuer: string;
  readonly number: string;
  readonly terms: string;
  readonly end: string;
}

/** Nobody applies for insurance, a warranty or a service plan by post: there is an offer, and then a new paper. */
const planForAgreement = ({ paper, issuer, number, terms, end }: AgreementWords): RenewalPlan => ({
  1: {
    title: 'Offer',
    text: 'Have these ready before you decide.',
    checks: [
      { key: 'existingDocument', title: `Existing ${paper}`, detail: 'It says until when you can cancel.' },
      { key: 'offer', title: 'Renewal Offer', detail: `From ${issuer}, with the new price.` },
      { key: 'compared', title: 'Other Offers Compared', detail: 'If you want to.', isOptional: true },
    ],
    fields: [],
    counted: 'checklist items',
  },
  2: {
    title: 'Your Details',
    text: `What ${issuer} needs from you.`,
    checks: [],
    fields: [FULL_NAME, MAILING_ADDRESS, { key: 'documentNumber', label: number, isOptional: true }],
    counted: 'details',
  },
  3: {
    title: 'Check the Offer',
    text: 'Compare the offer with what you need before you accept it.',
    checks: [
      { key: 'fullNameCorrect', title: 'Name and address are correct' },
      { key: 'coverCorrect', title: terms },
      { key: 'priceCorrect', title: 'The price is right' },
    ],
    fields: [],
    counted: 'verifications',
  },
  4: {
    title: `New ${paper}`,
    text: `The renewal is done once ${end}.`,
    checks: [
      { key: 'accepted', title: 'Renewal accepted', detail: 'Or agreed with somebody else.' },
      {
        key: 'policyReceived',
        title: `New ${paper.toLowerCase()} received`,
        detail: 'Add it to your vault.',
      },
    ],
    fields: [],
    counted: 'checklist items',
  },
});

const INSURANCE = planForAgreement({
  paper: 'Policy',
  issuer: 'your insurer',
  number: 'Policy Number',
  terms: 'What is insured, and for how much, is right',
  end: 'you are insured again',
});
const AGREEMENT = planForAgreement({
  paper: 'Document',
  issuer: 'whoever issued it',
  number: 'Document Number',
  terms: 'What it covers, and for how long, is right',
  end: 'you have what takes the place of the old one',
});

export type RenewedDocument = Pick<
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

const INSURES = /\b(?:insurance|policy)\b/i;

/** Only an issuer of the United States makes a passport one for their form. */
export function isUsPassport({
  documentSubtype,
  docType,
  documentTitle,
  providerName,
}: RenewedDocument): boolean {
  const kind = [documentSubtype, docType, documentTitle].filter(Boolean).join(' ');
  return /passport/i.test(kind) && /\bunited states\b|\bu\.s\.|\busa?\b/i.test(providerName ?? '');
}

/** "Passport": what the new document will be as well. */
export const renewedKindOf = (document: RenewedDocument): string =>
  document.documentSubtype || documentTypeLabel(document);

/** Whether the application goes somewhere by post. */
export const isShipped = (plan: RenewalPlan): boolean => plan[4] === TRACKING;

export function planFor(document: RenewedDocument): RenewalPlan {
  if (isUsPassport(document)) return US_PASSPORT;
  const kind = renewedKindOf(document);
  // A home insurance may be filed under the home.
  if (document.docType === 'Insurance' || INSURES.test(kind)) return INSURANCE;
  return document.docType === 'Identity' ? planForApplication(kind) : AGREEMENT;
}
