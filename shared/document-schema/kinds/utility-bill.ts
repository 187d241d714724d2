import { near, words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

export const UTILITY_BILL = paperFamily({
  docTypes: ['Other'],
  category: 'utilities',
  numbers: ['consumer_number', 'account_number', 'customer_id', 'invoice_number', 'reference_number', 'iban'],
  titleParts: ['issuer', 'issueDate'],
  isAboutAddress: true,
  askedLabels: {
    add: ['account number', 'billing period'],
    drop: ['date of birth', 'parent or guardian', 'spouse'],
  },
  fields: {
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
  kinds: {
    utility_bill: {
      label: 'Utility Bill',
      form: [
        /\b(?:service|supply) (?:address|period|from)\b/i,
        /\b(?:meter|usage|reading)\b/i,
        /\b(?:amount|total) due\b|\btotal to pay\b/i,
      ],
      readAs: ['Property'],
      cues: [
        words(
          '(?:utility|electric(?:ity)?|water|gas|energy|power) bill|consumer n(?:o|umber)|meter n(?:o|umber)',
        ),
      ],
      names: ['Electricity Bill', 'Water Bill', 'Gas Bill'],
      identifiers: ['account_number', 'consumer_number'],
      otherIdentifiers: ['invoice_number', 'customer_id'],
      required: ['primaryLocation', 'statementStartDate', 'statementEndDate'],
      notApplicable: ['authorName', 'eventDate'],
    },
    telecom_bill: {
      label: 'Telecom Bill',
      readAs: ['Banking'],
      cues: [
        words(
          '(?:mobile|phone|telephone|broadband|internet|telecom|wireless|cellular) (?:bill|statement|invoice)',
        ),
        near('wireless|cellular|telecom|broadband', 400, 'bill|amount due|total due'),
      ],
      names: [
        'Mobile Bill',
        'Telephone Bill',
        'Broadband Bill',
        'Internet Bill',
        'Phone Bill',
        'Wireless Statement',
        'Mobile Phone Bill',
        'Fibre Bill',
        'Phone Statement',
      ],
      identifiers: ['account_number', 'customer_id'],
      otherIdentifiers: ['invoice_number', 'consumer_number'],
      notApplicable: ['authorName', 'eventDate'],
    },
    disconnection_notice: {
      label: 'Disconnection Notice',
      names: ['Shutoff Notice', 'Shut-Off Notice', 'Notice of Disconnection', 'Final Disconnection Notice'],
      identifiers: ['account_number'],
      optional: ['eventDate'],
      provisional: true,
    },
  },
});
