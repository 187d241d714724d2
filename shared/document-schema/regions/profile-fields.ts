import type { DocumentProfileId } from '../../metadata/document-profile-types.ts';
import type { CatalogueFieldKey } from '../document-catalogue-types.ts';

/** Which fields a document carries. A field in none of the lists is undescribed. */
export interface FieldLists {
  /** Normally printed on the document. */
  readonly required?: readonly CatalogueFieldKey[];
  /** Printed on some of them. */
  readonly optional?: readonly CatalogueFieldKey[];
  /** Printed on none of them. */
  readonly notApplicable?: readonly CatalogueFieldKey[];
}

/** What the papers of a profile have in common. A document's own description says where it differs. */
export const PROFILE_FIELDS: Readonly<Record<DocumentProfileId, FieldLists>> = {
  identity_document: {
    required: ['providerName', 'ownerName', 'primaryIdentifier'],
    optional: ['dateOfBirth', 'gender', 'issueDate', 'expiryDate', 'primaryLocation'],
    notApplicable: [
      'nomineeName',
      'beneficiaryName',
      'renewalDate',
      'generatedDate',
      'eventDate',
      'registrationDate',
      'statementStartDate',
      'statementEndDate',
      'amount',
      'currency',
    ],
  },
  immigration_travel_record: {
    required: ['providerName', 'ownerName', 'primaryIdentifier'],
    optional: ['dateOfBirth', 'gender', 'issueDate', 'expiryDate', 'primaryLocation'],
    notApplicable: [
      'nomineeName',
      'renewalDate',
      'registrationDate',
      'statementStartDate',
      'statementEndDate',
      'amount',
      'currency',
    ],
  },
  civil_registration_document: {
    required: ['providerName', 'ownerName', 'primaryIdentifier'],
    optional: [
      'eventDate',
      'registrationDate',
      'issueDate',
      'generatedDate',
      'parentGuardianName',
      'authorName',
      'primaryLocation',
    ],
    notApplicable: [
      'nomineeName',
      'beneficiaryName',
      'expiryDate',
      'renewalDate',
      'statementStartDate',
      'statementEndDate',
      'amount',
      'currency',
    ],
  },
  legal_record: {
    required: ['ownerName'],
    optional: [
      'providerName',
      'authorName',
      'primaryIdentifier',
      'issueDate',
      'eventDate',
      'primaryLocation',
    ],
    notApplicable: ['statementStartDate', 'statementEndDate', 'nomineeName', 'gender'],
  },
  property_record: {
    required: ['ownerName', 'primaryLocation'],
    optional: [
      'providerName',
      'authorName',
      'primaryIdentifier',
      'issueDate',
      'registrationDate',
      'eventDate',
      'amount',
      'currency',
      'expiryDate',
      'renewalDate',
    ],
    notApplicable: ['nomineeName', 'beneficiaryName', 'gender', 'statementStartDate', 'statementEndDate'],
  },
  tax_amount_document: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'amount', 'currency'],
    optional: [
      'issueDate',
      'generatedDate',
      'statementStartDate',
      'statementEndDate',
      'primaryLocation',
      'expiryDate',
    ],
    notApplicable: ['nomineeName', 'beneficiaryName', 'renewalDate'],
  },
  insurance_policy: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'expiryDate'],
    optional: [
      'issueDate',
      'renewalDate',
      'generatedDate',
      'nomineeName',
      'dateOfBirth',
      'gender',
      'primaryLocation',
      'authorName',
      'amount',
      'currency',
    ],
    notApplicable: ['statementStartDate', 'statementEndDate'],
  },
  bank_statement: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'statementStartDate', 'statementEndDate'],
    optional: ['issueDate', 'generatedDate', 'amount', 'currency', 'primaryLocation'],
    notApplicable: ['expiryDate', 'renewalDate', 'registrationDate', 'gender'],
  },
  account_record: {
    required: ['providerName', 'ownerName', 'primaryIdentifier'],
    optional: ['issueDate', 'generatedDate', 'primaryLocation'],
  },
  loan_credit_record: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'amount', 'currency'],
    optional: ['issueDate', 'generatedDate', 'statementStartDate', 'statementEndDate', 'primaryLocation'],
    notApplicable: ['renewalDate', 'registrationDate', 'gender'],
  },
  investment_record: {
    required: ['providerName', 'ownerName', 'primaryIdentifier'],
    optional: [
      'issueDate',
      'generatedDate',
      'statementStartDate',
      'statementEndDate',
      'amount',
      'currency',
      'nomineeName',
      'primaryLocation',
    ],
    notApplicable: ['renewalDate', 'registrationDate', 'gender'],
  },
  medical_record: {
    required: ['providerName', 'ownerName'],
    optional: [
      'authorName',
      'primaryIdentifier',
      'eventDate',
      'issueDate',
      'generatedDate',
      'dateOfBirth',
      'gender',
      'primaryLocation',
      'expiryDate',
      'amount',
      'currency',
    ],
    notApplicable: [
      'nomineeName',
      'beneficiaryName',
      'renewalDate',
      'statementStartDate',
      'statementEndDate',
    ],
  },
  education_record: {
    required: ['providerName', 'ownerName'],
    optional: [
      'primaryIdentifier',
      'issueDate',
      'eventDate',
      'generatedDate',
      'authorName',
      'primaryLocation',
    ],
    notApplicable: [
      'spouseName',
      'nomineeName',
      'beneficiaryName',
      'expiryDate',
      'renewalDate',
      'statementStartDate',
      'statementEndDate',
      'amount',
      'currency',
    ],
  },
  employment_record: {
    required: ['providerName', 'ownerName'],
    optional: [
      'primaryIdentifier',
      'issueDate',
      'eventDate',
      'authorName',
      'primaryLocation',
      'statementStartDate',
      'statementEndDate',
    ],
    notApplicable: ['nomineeName', 'beneficiaryName', 'expiryDate', 'renewalDate'],
  },
  vehicle_record: {
    required: ['providerName', 'primaryIdentifier'],
    optional: ['ownerName', 'issueDate', 'expiryDate', 'primaryLocation'],
    notApplicable: [
      'nomineeName',
      'beneficiaryName',
      'dateOfBirth',
      'gender',
      'statementStartDate',
      'statementEndDate',
    ],
  },
  utility_bill: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'issueDate', 'amount', 'currency'],
    optional: ['statementStartDate', 'statementEndDate', 'generatedDate', 'primaryLocation', 'expiryDate'],
    notApplicable: [
      'spouseName',
      'nomineeName',
      'beneficiaryName',
      'dateOfBirth',
      'gender',
      'renewalDate',
      'registrationDate',
    ],
  },
  invoice_receipt: {
    required: ['providerName', 'primaryIdentifier', 'issueDate', 'amount', 'currency'],
    optional: ['ownerName', 'generatedDate', 'eventDate', 'primaryLocation', 'expiryDate'],
    notApplicable: [
      'parentGuardianName',
      'spouseName',
      'nomineeName',
      'renewalDate',
      'registrationDate',
      'dateOfBirth',
      'gender',
    ],
  },
  generic_document: {
    optional: ['providerName', 'ownerName', 'primaryIdentifier', 'issueDate'],
  },
};
