import type { DocumentProfileId } from '../../document-profile/document-profile-types.ts';
import type { DocType } from '../../document-type/document-types.ts';
import { speaksOf } from '../text/kind-tests.ts';
import { allOf, anyOf, mentions, not, type PageTest, says, saysAgain } from '../text/page-tests.ts';
import {
  certifiesCourse,
  hasBankStatementContext,
  hasDriverLicenseContext,
  hasEarlyPropertyDocumentContext,
  hasEmploymentLetterContext,
  hasHealthPlanCardContext,
  hasLoanCreditContext,
  hasMedicalBillContext,
  hasMedicalContext,
  hasPanCardIdentityContext,
  hasPassportIdentityContext,
  hasPaymentReceiptContext,
  hasPayrollContext,
  hasPolicyDocumentContext,
  hasSocialSecurityCardContext,
  hasStrongPropertyContext,
  hasTaxChallanContext,
  hasTravelBookingContext,
  hasUscisImmigrationContext,
  hasUtilityUsageContext,
  hasVaccineCertificateContext,
  hasVehicleRegistrationContext,
  hasVisaDocumentContext,
  hasVoterCardContext,
  hasWageForm,
  hasWarrantyContext,
  isHeadedAgreement,
  isHeadedCarRental,
  isHeadedInvoice,
  isHeadedPolicy,
  isMeteredBill,
  isTaxInvoice,
} from './document-contexts.ts';
import { hasForeignPolicyContext, hasForeignStatementContext } from './foreign-contexts.ts';
import { hasGenericBusinessFormContext, hasSpecificDomainContext } from './generic-forms.ts';

/** Evidence for one type of document. */
export interface DocTypeRule {
  readonly signal: string;
  /** Null where the page's heading names both. */
  readonly implies: readonly [DocType, DocumentProfileId] | null;
  readonly holds: PageTest;
}

const hasBirthCertificate = speaksOf('birth_certificate');
const hasMarriageCertificate = speaksOf('marriage_certificate');
const hasDeathCertificate = speaksOf('death_certificate');
const namesIdentityCard = says(
  'pan card|permanent account number card|residence card|residence permit|unique identification authority',
);
const namesUtilityBill = speaksOf('utility_bill');

/** What a document is called here says more than a catalogue name among its first lines. */
const namedDocumentRule = anyOf(
  hasPayrollContext,
  hasEmploymentLetterContext,
  hasPaymentReceiptContext,
  hasDeathCertificate,
  hasVaccineCertificateContext,
  hasUtilityUsageContext,
  namesIdentityCard,
  namesUtilityBill,
  hasBirthCertificate,
  hasMarriageCertificate,
);

const hasHeadingOfAnotherType: PageTest = ({ heading }) => heading !== null && heading.docType !== 'Identity';

/**
 * Every kind of evidence for a document's type. All are tried on every page; where they speak for several types,
 * the first one decides until somebody knows better, so that their order is behaviour.
 */
export const DOC_TYPE_RULES: readonly DocTypeRule[] = Object.freeze([
  {
    signal: 'early_property_document',
    implies: ['Property', 'property_record'],
    holds: hasEarlyPropertyDocumentContext,
  },
  {
    signal: 'identity_credential',
    implies: ['Identity', 'identity_document'],
    // Certificates, tax forms and travel bookings name the holder's passport or licence too.
    holds: anyOf(
      hasPanCardIdentityContext,
      allOf(
        not(hasHeadingOfAnotherType),
        anyOf(
          hasDriverLicenseContext,
          hasVisaDocumentContext,
          hasPassportIdentityContext,
          hasSocialSecurityCardContext,
          hasUscisImmigrationContext,
          hasVoterCardContext,
        ),
      ),
    ),
  },
  {
    signal: 'tax_form',
    implies: ['Tax', 'tax_amount_document'],
    holds: anyOf(
      says(
        // A letter tells on which form something will be reported.
        '(?<!(?:on|by|with|see|file|in|from|using)\\s)form~?(?:1098|1099|w-?2|16)|wage and tax statement|mortgage interest statement|irs notice',
        'internal revenue service',
      ),
      hasWageForm,
      hasTaxChallanContext,
    ),
  },
  {
    signal: 'vehicle_registration',
    implies: ['Other', 'vehicle_record'],
    holds: hasVehicleRegistrationContext,
  },
  {
    signal: 'catalogue_heading',
    implies: null,
    holds: (page) => page.heading !== null && !page.holds(namedDocumentRule),
  },
  // What a page calls itself says more than the bank, the school or the property that it mentions.
  {
    signal: 'metered_bill',
    implies: ['Other', 'utility_bill'],
    holds: isMeteredBill,
  },
  {
    signal: 'headed_invoice',
    implies: ['Other', 'invoice_receipt'],
    holds: allOf(isHeadedInvoice, not(hasMedicalContext), not(isTaxInvoice)),
  },
  { signal: 'headed_car_rental', implies: ['Other', 'vehicle_record'], holds: isHeadedCarRental },
  { signal: 'headed_policy', implies: ['Insurance', 'insurance_policy'], holds: isHeadedPolicy },
  {
    signal: 'headed_quotation',
    implies: ['Other', 'invoice_receipt'],
    holds: allOf(says('(?:estimate|quotation|quote)~?(?:no|number|ref)'), not(says('policy|vehicle'))),
  },
  { signal: 'headed_agreement', implies: ['Legal', 'legal_record'], holds: isHeadedAgreement },
  { signal: 'loan_credit', implies: ['Banking', 'loan_credit_record'], holds: hasLoanCreditContext },
  { signal: 'payroll', implies: ['Employment', 'employment_record'], holds: hasPayrollContext },
  {
    signal: 'employment_letter',
    implies: ['Employment', 'employment_record'],
    holds: hasEmploymentLetterContext,
  },
  { signal: 'course_certificate', implies: ['Education', 'education_record'], holds: certifiesCourse },
  {
    signal: 'payment_receipt',
    implies: ['Other', 'invoice_receipt'],
    holds: anyOf(hasPaymentReceiptContext, speaksOf('premium_receipt')),
  },
  { signal: 'bank_statement', implies: ['Banking', 'bank_statement'], holds: hasBankStatementContext },
  { signal: 'foreign_statement', implies: ['Banking', 'bank_statement'], holds: hasForeignStatementContext },
  { signal: 'foreign_policy', implies: ['Insurance', 'insurance_policy'], holds: hasForeignPolicyContext },
  { signal: 'identity_card_phrase', implies: ['Identity', 'identity_document'], holds: namesIdentityCard },
  {
    signal: 'utility_bill',
    implies: ['Other', 'utility_bill'],
    holds: anyOf(namesUtilityBill, hasUtilityUsageContext, speaksOf('telecom_bill')),
  },
  {
    signal: 'birth_certificate',
    implies: ['Legal', 'civil_registration_document'],
    holds: hasBirthCertificate,
  },
  {
    signal: 'death_certificate',
    implies: ['Legal', 'civil_registration_document'],
    holds: hasDeathCertificate,
  },
  {
    signal: 'marriage_certificate',
    implies: ['Legal', 'civil_registration_document'],
    holds: hasMarriageCertificate,
  },
  {
    signal: 'vaccine_certificate',
    implies: ['Medical', 'medical_record'],
    holds: hasVaccineCertificateContext,
  },
  {
    signal: 'ayushman_card',
    implies: ['Insurance', 'insurance_policy'],
    holds: speaksOf('ayushman_bharat_card'),
  },
  {
    signal: 'travel_booking',
    implies: ['Other', 'immigration_travel_record'],
    holds: hasTravelBookingContext,
  },
  { signal: 'warranty', implies: ['Other', 'generic_document'], holds: hasWarrantyContext },
  {
    signal: 'generic_business_form',
    implies: ['Other', 'generic_document'],
    holds: (page) => hasGenericBusinessFormContext(page.text) && !page.holds(hasSpecificDomainContext),
  },
  { signal: 'strong_property', implies: ['Property', 'property_record'], holds: hasStrongPropertyContext },
  {
    signal: 'tax_invoice',
    implies: ['Other', 'invoice_receipt'],
    holds: allOf(not(hasMedicalContext), isTaxInvoice),
  },
  {
    signal: 'insurance_policy',
    implies: ['Insurance', 'insurance_policy'],
    holds: anyOf(
      hasHealthPlanCardContext,
      allOf(
        // National and social insurance numbers are a taxpayer's.
        anyOf(
          says('explanation of benefits|eob|policy|premium|coverage|(?<!federally )insured'),
          allOf(says('(?<!national |social )insurance'), not(hasMedicalContext)),
        ),
        anyOf(not(hasMedicalBillContext), hasPolicyDocumentContext),
      ),
    ),
  },
  {
    signal: 'medical_bill',
    implies: ['Medical', 'medical_record'],
    holds: allOf(hasMedicalContext, mentions('bill|invoice|receipt|amount payable|patient')),
  },
  {
    // Receipts print the shop's tax registration: a bare "GST" or "VAT" is not enough.
    signal: 'tax_filing',
    implies: ['Tax', 'tax_amount_document'],
    holds: allOf(
      not(hasPanCardIdentityContext),
      anyOf(
        mentions(
          'income~?tax|gst~(?:return|notice|assessment|filing|refund|deduction)|internal revenue service',
          'tax~(?:notice|return|deduction|certificate|challan|paid|withheld)|assessment~year|form~?16',
          'vat~(?:return|notice|assessment|filing)|challan',
        ),
        says('tds|itr|irs'),
      ),
    ),
  },
  {
    signal: 'identity_keyword',
    implies: ['Identity', 'identity_document'],
    holds: mentions(
      'passport|national id|driver(?!~(?:&|and)~vehicle)|identity|aadhaa?r|pan~?card|permanent~account~number',
      'residence~card|social security (?:card|number)|आधार',
    ),
  },
  {
    // A payment card's brand is no travel document.
    signal: 'travel_document',
    implies: ['Identity', 'immigration_travel_record'],
    holds: says(
      String.raw`visa(?!~(?:ending|card|debit|credit|signature|platinum|gold|classic|xx|\*|(?:\w{1,3} )?[$€£]?\d))`,
      'uscis|i-?797|i-?94|admission record',
    ),
  },
  {
    signal: 'travel_booking',
    implies: ['Other', 'immigration_travel_record'],
    holds: says('booking reference'),
  },
  { signal: 'medical_context', implies: ['Medical', 'medical_record'], holds: hasMedicalContext },
  {
    signal: 'employment_keyword',
    implies: ['Employment', 'employment_record'],
    holds: anyOf(
      speaksOf('payslip', 'offer_letter', 'employment_letter'),
      says('employment|employer|salary|uan|provident~?fund|epfo|employee~?(?:name|id|number|no)'),
    ),
  },
  {
    signal: 'marriage_registration',
    implies: ['Legal', 'civil_registration_document'],
    holds: mentions(
      'marriage registration|registration of marriage|certificate of registration of marriage|solemnized',
    ),
  },
  {
    signal: 'legal_keyword',
    implies: ['Legal', 'legal_record'],
    holds: anyOf(
      says(
        "(?:district|county|high|supreme|superior|family|magistrates?'?|crown|circuit|municipal|land|civil|criminal)~court|court~(?:of|at|order|case|fee|clerk|no|file)|petition|case~?number|affidavit|notary|solicitors|attorneys at law",
      ),
      saysAgain('the~court|legal(?! owner)'),
      // A bill tells how to end the contract.
      allOf(says('contract|agreement'), not(says('bill (?:no|number|date)|total due'))),
    ),
  },
  {
    signal: 'property_keyword',
    implies: ['Property', 'property_record'],
    holds: says('property|deed|land(?! /)|lease|registry|mortgage|sub~?registrar'),
  },
  {
    signal: 'banking_keyword',
    implies: ['Banking', 'bank_statement'],
    holds: anyOf(
      says(
        'bank|credit union|swift|ifsc|account statement|statement period|account record|account details',
        'membership account record',
      ),
      // Whoever sends bills has accounts too.
      allOf(says('account'), says('statement|transaction|balance|holder|number|no'), not(says('bill'))),
    ),
  },
  {
    signal: 'education_keyword',
    implies: ['Education', 'education_record'],
    // Clubs, museums and railways have a price for students.
    holds: anyOf(
      says('degree|marksheet|transcript|university|college|school|roll~?number'),
      allOf(says('students?'), not(says('membership|subscription|tickets?|fares?|admission fee'))),
    ),
  },
]);
