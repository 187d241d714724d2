import type { DocumentProfileId } from '@korvano/shared/metadata/document-profile-types.ts';

/**
 * What a document of each profile normally carries. Still open, these are worth a question to the model.
 * `primaryIdentifierValue` stands for the number with its caption, `amount` for the amount with its currency.
 */
export const REQUIRED_FIELDS: Readonly<Record<DocumentProfileId, readonly string[]>> = Object.freeze({
  insurance_policy: [
    'providerName',
    'ownerName',
    'primaryIdentifierValue',
    'issueDate',
    'expiryDate',
    'amount',
  ],
  bank_statement: ['providerName', 'ownerName', 'primaryIdentifierValue', 'issueDate'],
  account_record: ['providerName', 'ownerName', 'primaryIdentifierValue'],
  tax_amount_document: ['providerName', 'ownerName', 'primaryIdentifierValue', 'issueDate', 'amount'],
  identity_document: ['providerName', 'ownerName', 'primaryIdentifierValue', 'dateOfBirth'],
  medical_record: ['providerName', 'ownerName', 'issueDate'],
  civil_registration_document: ['providerName', 'ownerName', 'primaryIdentifierValue', 'registrationDate'],
  legal_record: ['documentTitle', 'ownerName', 'issueDate'],
  property_record: ['ownerName', 'primaryIdentifierValue', 'primaryLocation', 'issueDate'],
  education_record: ['providerName', 'ownerName', 'primaryIdentifierValue', 'issueDate'],
  employment_record: ['providerName', 'ownerName', 'issueDate'],
  vehicle_record: ['providerName', 'ownerName', 'primaryIdentifierValue', 'issueDate'],
  utility_bill: ['providerName', 'ownerName', 'primaryIdentifierValue', 'issueDate', 'amount'],
  loan_credit_record: ['providerName', 'ownerName', 'primaryIdentifierValue', 'amount'],
  investment_record: ['providerName', 'ownerName', 'primaryIdentifierValue', 'amount'],
  immigration_travel_record: ['providerName', 'ownerName', 'primaryIdentifierValue', 'expiryDate'],
  invoice_receipt: ['providerName', 'primaryIdentifierValue', 'issueDate', 'amount'],
  generic_document: ['documentTitle', 'providerName', 'ownerName'],
});
