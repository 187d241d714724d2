/*
 * Bank statements and records of single transactions are described here as one Banking family in
 * the finance collection. The lists at the top hold what both have in common, and each kind adds
 * its own names, cues and fields. The two part over time: a statement covers a period, which the
 * family requires, while a transaction has one date and amount and rules the period out. All of it
 * is data that paperFamily returns unchanged.
 */
import { near, unless, words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

/**
 * The order of the kinds counts: a text with both "account statement" and "transaction details"
 * becomes a bank statement, because that kind's cues come first. All four patterns of its form
 * must be found together, so an opening balance alone proves nothing. The exclusions in its first
 * cue leave "statement period" beside "minimum payment due" to the credit card statement, whose
 * family is tried later.
 */
export const BANK_STATEMENT = paperFamily({
  docTypes: ['Banking'],
  category: 'finance',
  numbers: [
    'iban',
    'account_number',
    'loan_account_number',
    'folio_number',
    'customer_id',
    'reference_number',
    'routing_number',
  ],
  titleParts: ['issuer', 'period'],
  isAboutAddress: true,
  askedLabels: {
    add: ['account number', 'statement period', 'bank name', 'balance'],
    drop: ['date of birth', 'parent or guardian', 'spouse'],
  },
  fields: {
    required: ['providerName', 'ownerName', 'primaryIdentifier', 'statementStartDate', 'statementEndDate'],
    optional: ['issueDate', 'generatedDate', 'amount', 'currency', 'primaryLocation'],
    notApplicable: ['expiryDate', 'renewalDate', 'registrationDate', 'gender'],
  },
  kinds: {
    bank_statement: {
      label: 'Bank Statement',
      form: [
        /\b(?:beginning|opening|previous|starting) balance\b/i,
        /\b(?:ending|closing|new) balance\b/i,
        /\b(?:deposits?|credits)\b/i,
        /\b(?:withdrawals?|debits)\b/i,
      ],
      isNamedByOthers: true,
      cues: [
        // Pension plans, card issuers and doctors send statements of their accounts too.
        unless(
          words('(?:bank|account|transaction) statement|statement (?:period|of account|from)'),
          words(
            'vested|employer (?:match|contributions?)|minimum payment due|available credit|patient|procedure',
          ),
        ),
        words('kontoauszug|relev. de compte|extracto bancario'),
      ],
      namesIn: { es: ['Estado de Cuenta'], pt: ['Extrato Bancário'], ar: ['كشف حساب'] },
      identifiers: ['account_number'],
      otherIdentifiers: ['customer_id', 'iban'],
      notApplicable: ['eventDate', 'authorName'],
    },
    transaction_record: {
      label: 'Transaction Record',
      isNamedByOthers: true,
      cues: [
        words(
          'confirm transaction|transfer within the bank|third party funds transfer|processing successful',
        ),
        near('acknowledg?ement', 80, 'reference no|amount|status'),
        words('transaction (?:id|reference|details|record)|upi (?:ref|reference|transaction)'),
      ],
      names: [
        'Transaction Confirmation',
        'Wire Transfer Confirmation',
        'Fund Transfer Receipt',
        'Remittance Advice',
      ],
      identifiers: ['reference_number', 'account_number'],
      required: ['eventDate', 'amount', 'currency'],
      optional: ['beneficiaryName'],
      notApplicable: [
        'statementStartDate',
        'statementEndDate',
        'dateOfBirth',
        'parentGuardianName',
        'spouseName',
      ],
    },
  },
});
