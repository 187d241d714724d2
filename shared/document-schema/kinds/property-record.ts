import { near, unless, words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

/** Cars are rented and leased by an agreement too. */
const RENTED_CAR =
  /\b(?:renter|odometer|mileage|license plate|vehicle class|rent[- ]a[- ]car|car (?:rental|hire|lease)|vehicle lease|vin)\b/i;

/** Who keeps a tenant's deposit names both parties of the lease. */
const DEPOSIT_PAPER = /\bdeposit (?:protection )?(?:certificate|scheme)\b|\bdeposit is protected\b/i;

export const PROPERTY_RECORD = paperFamily({
  docTypes: ['Property'],
  category: 'property',
  numbers: [
    'registration_number',
    'document_id',
    'certificate_number',
    'reference_number',
    'parcel_number',
    'apn',
    'account_number',
    'loan_account_number',
    'receipt_number',
    'application_number',
    'customer_id',
  ],
  askedLabels: {
    add: ['property address', 'registration number', 'seller', 'buyer'],
    drop: ['date of birth', 'parent or guardian', 'spouse'],
  },
  fields: {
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
  kinds: {
    mutation_record: {
      label: 'Mutation Record',
      isNational: true,
      readAs: ['Legal'],
      cues: [words('mutation (?:entry|record|certificate|register)|register of mutations|dakhil kharij')],
    },
    transfer_deed: {
      label: 'Transfer Deed',
      isNational: true,
      readAs: ['Legal'],
      cues: [words('transfer deed|transfer of lease|lease hold rights|transferor|transferee')],
    },
    transfer_memorandum: {
      label: 'Transfer Memorandum',
      isNational: true,
      readAs: ['Legal'],
      cues: [
        // Two misreadings of "transfer" are common enough to be listed.
        words(String.raw`trans(?:f|e)?er[\s-]+memorandum|memorandum of transfer`),
      ],
    },
    lease_deed: {
      label: 'Lease Deed',
      isNational: true,
      readAs: ['Legal'],
      cues: [words('lease deed|deed of lease')],
    },
    sale_deed: {
      label: 'Sale Deed',
      readAs: ['Legal'],
      cues: [words('sale deed|deed of sale')],
      names: ['Deed of Sale', 'Deed of Absolute Sale', 'Deed of Conveyance'],
      identifiers: ['registration_number'],
      required: ['registrationDate', 'amount', 'currency'],
      optional: ['parentGuardianName', 'spouseName'],
      notApplicable: ['dateOfBirth'],
    },
    no_dues_certificate: {
      label: 'No Dues Certificate',
      isNational: true,
      isTelling: true,
      readAs: ['Legal'],
      cues: [words('no dues|dues cleared')],
    },
    lease_agreement: {
      label: 'Lease Agreement',
      readAs: ['Legal'],
      cues: [
        words('residential lease|tenancy (?:agreement|contract)'),
        unless(words('lease agreement|rent(?:al)? agreement'), RENTED_CAR),
        words('leave and licen[cs]e agreement|licensed premises'),
        unless(unless(near('landlord|lessor', 400, 'tenant|lessee'), DEPOSIT_PAPER), RENTED_CAR),
        unless(unless(near('tenant|lessee', 400, 'landlord|lessor'), DEPOSIT_PAPER), RENTED_CAR),
      ],
      names: ['Rental Contract', 'House Rental Contract', 'Tenancy Contract', 'Lease Renewal Agreement'],
      namesIn: { es: ['Contrato de Arrendamiento'], pt: ['Contrato de Locação'], ar: ['عقد إيجار'] },
      identifiers: ['registration_number', 'reference_number'],
      required: ['issueDate', 'expiryDate', 'amount', 'currency'],
      optional: ['renewalDate', 'parentGuardianName'],
    },
    property_tax_receipt: {
      label: 'Property Tax Receipt',
      readAs: ['Tax'],
      cues: [words('property tax|tax parcel|parcel number|apn')],
      names: ['Property Tax Bill', 'Property Tax Statement'],
      identifiers: ['parcel_number'],
      otherIdentifiers: ['receipt_number'],
      required: ['providerName', 'primaryIdentifier', 'amount', 'currency'],
      optional: ['statementStartDate', 'statementEndDate'],
      notApplicable: ['registrationDate', 'authorName'],
    },
    property_record: {
      label: 'Property Record',
      cues: [
        words(
          'land registry|sub-?registrar|mutation|allottee|allotment letter|khasra|stamp duty|county recorder',
        ),
      ],
      cuesWithinType: [words('registry|registrar')],
      names: ['Property Registration Record', 'Property Ownership Record', 'Ownership Certificate'],
      identifiers: ['registration_number', 'parcel_number'],
      optional: ['parentGuardianName', 'spouseName'],
      provisional: true,
    },
    title_deed: {
      label: 'Title Deed',
      names: ['Certificate of Title to Land', 'Land Title Certificate', 'Property Title Deed'],
      identifiers: ['registration_number', 'parcel_number'],
      required: ['providerName', 'primaryIdentifier'],
      optional: ['spouseName'],
    },
    mortgage_deed: {
      label: 'Mortgage Deed',
      names: ['Deed of Mortgage', 'Mortgage Agreement', 'Legal Charge'],
      identifiers: ['loan_account_number', 'registration_number'],
      required: ['providerName', 'amount', 'currency'],
      optional: ['expiryDate', 'spouseName'],
    },
    building_permit: {
      label: 'Building Permit',
      names: ['Planning Permission', 'Construction Permit', 'Building Plan Approval'],
      identifiers: ['document_id', 'application_number'],
      required: ['providerName', 'primaryIdentifier', 'issueDate'],
      optional: ['expiryDate'],
    },
    occupancy_certificate: {
      label: 'Occupancy Certificate',
      names: ['Certificate of Occupancy', 'Completion Certificate', 'Occupancy Permit'],
      identifiers: ['certificate_number', 'document_id'],
      required: ['providerName', 'issueDate'],
      notApplicable: ['amount', 'currency', 'expiryDate'],
    },
    property_valuation: {
      label: 'Property Valuation Report',
      names: ['Property Appraisal Report', 'Residential Appraisal Report', 'Valuation Report'],
      identifiers: ['reference_number'],
      required: ['providerName', 'authorName', 'issueDate', 'amount', 'currency'],
      notApplicable: ['registrationDate'],
    },
    property_inspection: {
      label: 'Property Inspection Report',
      names: ['Home Inspection Report', 'Building Inspection Report', 'Property Condition Report'],
      identifiers: ['reference_number'],
      required: ['authorName', 'eventDate'],
      notApplicable: ['registrationDate', 'amount', 'currency'],
    },
    purchase_agreement: {
      label: 'Property Purchase Agreement',
      names: [
        'Real Estate Purchase Agreement',
        'Agreement for Purchase of Property',
        'Property Sale Contract',
        'Sale and Purchase Agreement',
        'Purchase and Sale Agreement',
        'Contract of Sale of Real Estate',
        'Contract for the Sale of Land',
      ],
      required: ['issueDate', 'amount', 'currency'],
      optional: ['expiryDate', 'spouseName'],
    },
  },
});
