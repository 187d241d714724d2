import type { IdentifierKey } from './identifier-keys.ts';

/** What a paper calls one of its numbers, in English, German, French, Spanish and Dutch. */
export interface NumberName {
  readonly key: IdentifierKey;
  readonly label: string;
  /** What is numbered: "policy" in "Policy No." */
  readonly of: string;
  /** Whole names, which need no word for a number: "MRN". */
  readonly whole?: string;
}

/** The first name that fits a caption counts. */
export const NUMBER_NAMES: readonly NumberName[] = [
  {
    key: 'policy_number',
    label: 'Policy Number',
    of: 'policy|versicherungsschein|versicherungs|policen?|contrat|police|p[oó]liza|polis',
  },
  { key: 'claim_number', label: 'Claim Number', of: 'claim|schaden|sinistre' },
  { key: 'loan_account_number', label: 'Loan Account Number', of: 'loan(?: account)?|mortgage(?: account)?' },
  {
    key: 'patient_id',
    label: 'Patient ID',
    of: 'patient|hospital|medical record|chart|nhs|health record',
    whole: 'mrn|uhid',
  },
  {
    key: 'invoice_number',
    label: 'Invoice Number',
    of: '(?:tax )?invoice|rechnungs?|facture|factura|factuur',
  },
  { key: 'receipt_number', label: 'Receipt Number', of: 'receipt' },
  {
    key: 'booking_reference',
    label: 'Booking Reference',
    of: 'booking|reservation|reservierungs|buchungs',
    whole: 'pnr',
  },
  {
    key: 'account_number',
    label: 'Account Number',
    of: 'account|acct\\.?|a/c|konto|depot|compte|cuenta|rekening',
  },
  {
    key: 'customer_id',
    label: 'Customer ID',
    of: 'customer|client|cliente|kunden|klant',
  },
  {
    key: 'employee_id',
    label: 'Employee ID',
    of: 'employee|staff|payroll|personnel|personal(?=-?n[ur])|matricule|personeels',
  },
  { key: 'member_id', label: 'Member ID', of: 'member(?:ship)?|subscriber|insured|beneficiary' },
  { key: 'roll_number', label: 'Roll Number', of: 'student|candidate' },
  { key: 'vin', label: 'VIN', of: 'chassis|vehicle identification|frame', whole: 'vin' },
  { key: 'identity_reference', label: 'EPIC Number', of: 'epic', whole: 'epic' },
  {
    key: 'reference_number',
    label: 'Order Number',
    of: 'confirmation|(?:rental )?agreement|(?:work |repair |purchase |sales )?order|job|ticket|quot(?:e|ation)|estimate',
  },
];
