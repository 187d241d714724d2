/*
 * Papers about borrowed money are described here, from the offer through statements and schedules
 * to the closing letter, together with credit reports. The family asks for lender, borrower,
 * number, amount and currency, and the kinds differ mainly in their dates: statements need the end
 * of a period, letters and agreements the day of issue. Some kinds have cues that work anywhere in
 * a text, while the others are told by their heading alone.
 */
import { unless, words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

/**
 * Banking stands first and no kind states a docType, so typeOfKind gives Banking for all of them;
 * Other is merely allowed. The exclusion in the loan_statement cue keeps closing letters out:
 * "loan account" beside "no dues" or "repaid in full" doesn't count, and loan_closure_letter has
 * no cues of its own to win such a text back. A form needs all its patterns, so "new balance"
 * makes a card statement only together with a minimum payment and a credit limit or available
 * credit. As loan_statement comes first, "outstanding principal" in a text is decided before "loan
 * approval" is tried.
 */
export const LOAN_CREDIT_RECORD = paperFamily({
  docTypes: ['Banking', 'Other'],
  category: 'loans',
  // The account that pays the instalments is printed beside the loan's own.
  numbers: [
    'loan_account_number',
    'account_number',
    'application_number',
    'reference_number',
    'customer_id',
    'iban',
    'routing_number',
  ],
  isAboutAddress: true,
  askedLabels: { add: ['loan account number', 'lender'], drop: ['parent or guardian', 'spouse'] },
  fields: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'amount', 'currency'],
    optional: ['issueDate', 'generatedDate', 'statementStartDate', 'statementEndDate', 'primaryLocation'],
    notApplicable: ['renewalDate', 'registrationDate', 'gender'],
  },
  kinds: {
    loan_statement: {
      label: 'Loan Statement',
      cues: [
        unless(
          words('loan statement|mortgage statement|loan account|outstanding (?:loan|principal)'),
          /\bno (?:objection|dues)\b|\brepaid in full\b/i,
        ),
      ],
      names: [
        'Loan Account Statement',
        'Statement of Loan Account',
        'Loan Balance Statement',
        'Home Loan Statement',
        'Personal Loan Statement',
      ],
      identifiers: ['loan_account_number'],
      otherIdentifiers: ['customer_id'],
      required: ['statementEndDate'],
      optional: ['expiryDate', 'eventDate'],
      notApplicable: ['dateOfBirth', 'nomineeName', 'beneficiaryName'],
    },
    credit_card_statement: {
      label: 'Credit Card Statement',
      form: [/\bnew balance\b/i, /\bminimum (?:amount|payment)\b/i, /\b(?:credit limit|available credit)\b/i],
      cues: [
        words(
          'credit card statement|minimum (?:amount|payment) due|available credit|card number|kreditkartenabrechnung',
        ),
      ],
      names: ['Credit Card Account Statement', 'Card Member Statement', 'Credit Card Bill'],
      identifiers: ['account_number'],
      otherIdentifiers: ['customer_id'],
      required: ['statementEndDate', 'issueDate'],
      notApplicable: [
        'dateOfBirth',
        'nomineeName',
        'beneficiaryName',
        'expiryDate',
        'parentGuardianName',
        'spouseName',
      ],
    },
    loan_agreement: {
      label: 'Loan Agreement',
      names: ['Credit Agreement', 'Personal Loan Agreement', 'Promissory Note', 'Facility Agreement'],
      identifiers: ['loan_account_number', 'application_number'],
      required: ['issueDate'],
      optional: ['expiryDate', 'spouseName', 'parentGuardianName', 'dateOfBirth'],
    },
    loan_sanction_letter: {
      label: 'Loan Sanction Letter',
      form: [/\bapproved\b/i, /\bloan amount\b/i],
      cues: [words('loan approval|loan sanction|loan has been approved')],
      names: ['Loan Approval Letter', 'Loan Offer Letter', 'Mortgage Offer', 'Loan Commitment Letter'],
      identifiers: ['application_number', 'loan_account_number'],
      required: ['issueDate'],
      optional: ['expiryDate', 'spouseName'],
      notApplicable: ['statementStartDate', 'statementEndDate', 'beneficiaryName'],
    },
    loan_closure_letter: {
      label: 'Loan Closure Letter',
      names: [
        'Loan Closure Certificate',
        'Loan Payoff Letter',
        'Paid in Full Letter',
        'No Dues Letter for Loan',
      ],
      identifiers: ['loan_account_number'],
      required: ['issueDate'],
      optional: ['amount', 'currency', 'eventDate'],
      notApplicable: ['statementStartDate', 'statementEndDate', 'dateOfBirth', 'expiryDate'],
    },
    repayment_schedule: {
      label: 'Loan Repayment Schedule',
      names: ['Amortization Schedule', 'Amortisation Schedule', 'Repayment Schedule'],
      identifiers: ['loan_account_number'],
      optional: ['expiryDate'],
      notApplicable: ['dateOfBirth', 'beneficiaryName', 'nomineeName', 'parentGuardianName'],
    },
    credit_report: {
      label: 'Credit Report',
      names: ['Credit Information Report', 'Credit Score Report', 'Consumer Credit Report'],
      identifiers: ['reference_number'],
      required: ['generatedDate'],
      optional: ['dateOfBirth', 'amount', 'currency', 'gender'],
      notApplicable: [
        'statementStartDate',
        'statementEndDate',
        'nomineeName',
        'beneficiaryName',
        'expiryDate',
      ],
    },
  },
});
