/*
 * Maps the captions printed on documents to the kind of identifier that stands under them. The
 * table is built once, when the module loads: its rows pass through one helper that turns plain
 * strings into phrases ready for tolerant matching. No text is searched here; a reader of the
 * table does the matching and takes the key, the label and the score from the row that fits. The
 * same captions are written out a second time in known-labels.ts, and the two lists have to be
 * kept in step by hand.
 */
import { type FlexiblePhrase, flexiblePhrase } from '../identifier-metadata/flexible-phrase.ts';
import type { IdentifierKey } from '../identifier-metadata/identifier-keys.ts';

/** The kind of number that a caption announces. */
export interface IdentifierCaptionRule {
  /**
   * Not unique in the table: document_id has one row labelled "Document ID" with score 8 and
   * another labelled "Acknowledgement Number" with score 9. A lookup by key alone therefore cannot
   * tell which caption was meant.
   */
  readonly key: IdentifierKey;
  /** The caption shown with an identifier found under it. */
  readonly label: string;
  /** 7 to 10. */
  readonly score: number;
  /**
   * Alternative spellings of one caption, any of which stands for the row. A spelling added here
   * but not in known-labels.ts is not recognised by looksLikeLabel, unless it contains a phrase
   * already known there, so its line could be taken for a value.
   */
  readonly phrases: readonly FlexiblePhrase[];
}

/**
 * Rows overlap, so a caption can fit more than one. "Receipt number" stands under
 * uscis_receipt_number with 10 and under receipt_number with 9, while "loan account number" (9)
 * contains "account number" (8). Changing a score or a phrase can thus shift the balance between
 * two kinds. The rows are not sorted by score. Freezing protects the array itself; the row objects
 * inside are kept from change by their readonly types alone.
 */
export const LAYOUT_IDENTIFIER_LABELS: readonly IdentifierCaptionRule[] = Object.freeze([
  rule('uan', 'UAN', 10, ['uan', 'universal account number']),
  rule('ein', 'Employer Identification Number', 10, [
    'employer identification number',
    'federal employer identification number',
    'ein',
    'fein',
  ]),
  rule('alien_registration_number', 'Alien Registration Number', 10, [
    'alien registration number',
    'alien number',
    'uscis number',
  ]),
  rule('uscis_receipt_number', 'USCIS Receipt Number', 10, ['uscis receipt number', 'receipt number']),
  rule('i94_number', 'I-94 Number', 10, ['i-94 number', 'i 94 number', 'admission record number']),
  rule('parcel_number', 'Parcel Number', 9, [
    'parcel number',
    'parcel no',
    'parcel id',
    'property id',
    'tax parcel',
  ]),
  rule('apn', 'Assessor Parcel Number', 9, ['apn', 'assessor parcel number']),
  rule('routing_number', 'Routing Number', 7, ['routing number', 'routing no', 'aba number']),
  rule('group_number', 'Group Number', 7, ['group number', 'group no']),
  rule('policy_number', 'Policy Number', 8, ['policy number', 'policy no']),
  rule('certificate_number', 'Certificate Number', 8, [
    'certificate number',
    'certificate no',
    'certificate id',
  ]),
  rule('document_id', 'Document ID', 8, ['document id', 'document number', 'document no']),
  rule('registration_number', 'Registration Number', 9, [
    'registration number',
    'registration no',
    'regn no',
    'reg no',
    'registered document number',
    'registered document no',
    'deed number',
    'deed no',
    'book number',
    'book no',
    'serial number',
    'serial no',
    'allotment number',
    'allotment no',
    'transfer memorandum no',
  ]),
  rule('document_id', 'Acknowledgement Number', 9, [
    'acknowledgement number',
    'acknowledgment number',
    'acknowledgement no',
    'acknowledgment no',
  ]),
  rule('reference_number', 'Reference Number', 7, [
    'reference number',
    'reference no',
    'ref no',
    'booking reference',
    'pnr',
    'unique doc reference',
    'unique document reference',
  ]),
  rule('account_number', 'Account Number', 8, ['account number', 'account no', 'a/c no']),
  rule('loan_account_number', 'Loan Account Number', 9, [
    'loan account number',
    'loan account no',
    'loan a/c no',
  ]),
  rule('member_id', 'Member ID', 8, ['member id', 'member number', 'member no']),
  rule('employee_id', 'Employee ID', 8, ['employee id', 'employee code', 'emp id', 'emp code']),
  rule('invoice_number', 'Invoice Number', 7, ['invoice number', 'invoice no', 'bill number', 'bill no']),
  rule('receipt_number', 'Receipt Number', 9, [
    'receipt number',
    'receipt no',
    'payment transaction number',
    'payment transaction no',
    'challan identification number',
    'challan number',
    'challan no',
    'cin',
  ]),
  rule('application_number', 'Application Number', 8, [
    'application id',
    'application number',
    'application no',
  ]),
  rule('passport_number', 'Passport Number', 9, ['passport number', 'passport no']),
  rule('aadhaar_number', 'Aadhaar Number', 9, [
    'aadhaar number',
    'aadhaar no',
    'aadhar number',
    'aadhar no',
    'uidai',
    'uid',
  ]),
  rule('pan_number', 'PAN', 9, ['pan', 'pan no', 'pan number', 'permanent account number']),
  rule('gstin', 'GSTIN', 8, ['gstin', 'gst number', 'gst no']),
  rule('license_number', 'License Number', 8, [
    'license number',
    'licence number',
    'license no',
    'licence no',
    'dl no',
  ]),
  rule('vehicle_registration_number', 'Vehicle Registration Number', 8, [
    'vehicle registration number',
    'vehicle reg no',
    'rc number',
    'rc no',
  ]),
  rule('vin', 'VIN', 9, ['vin', 'vehicle identification number']),
  rule('patient_id', 'Patient ID', 8, ['patient id', 'patient number', 'patient no']),
  rule('roll_number', 'Roll Number', 8, ['roll number', 'roll no', 'student id', 'student number']),
  rule('case_number', 'Case Number', 8, ['case number', 'case no']),
  rule('consumer_number', 'Consumer Number', 8, [
    'consumer number',
    'consumer no',
    'subscriber number',
    'subscriber no',
    'service number',
    'service no',
  ]),
  rule('folio_number', 'Folio Number', 8, ['folio number', 'folio no']),
  rule('visa_number', 'Visa Number', 9, ['visa number', 'visa no', 'e-visa number']),
  rule('tax_id', 'Tax ID', 8, ['tax id', 'tin', 'vat number', 'vat no']),
  rule('ssn', 'Social Security Number', 10, ['ssn', 'social security number', 'social security no']),
]);

/**
 * Has to stay a function declaration: the table above calls it while the module is still loading,
 * and a const arrow function at this place would not be initialised yet.
 */
function rule(
  key: IdentifierKey,
  label: string,
  score: number,
  phrases: readonly string[],
): IdentifierCaptionRule {
  // map also passes the index and the whole array, so a second parameter added to flexiblePhrase
  // would silently receive positions.
  return { key, label, score, phrases: phrases.map(flexiblePhrase) };
}
