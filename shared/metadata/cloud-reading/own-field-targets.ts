import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';

const PERIOD = 'period|term|coverage|cover|policy|insurance|billing|bill|service|statement';
const ISSUED = [
  'issue|issuance|filing|bill|billing|statement|report|reported|purchase|invoice|sanction|loan|disbursal',
  'disbursement|discharge|certificate',
].join('|');

const periodEdge = (edge: string): RegExp =>
  new RegExp(`(?:^|_)(?:${PERIOD})(?:_[a-z0-9]+)*_(?:${edge})(?:_date)?$`);

/** Which field a value belongs to that the model named in its own way. The first rule that matches decides. */
const OWN_FIELD_TARGETS: readonly (readonly [target: MetadataFieldKey, ids: readonly RegExp[]])[] = [
  ['statementStartDate', [periodEdge('start|from|begin|beginning|commencement')]],
  ['statementEndDate', [periodEdge('end|to|until|expiry')]],
  ['issueDate', [new RegExp(`^(?:${ISSUED})_(?:date|on)$`), new RegExp(`^date_of_(?:${ISSUED})$`)]],
  [
    'eventDate',
    [
      /^(?:admission|visit|service|test|collection|sample_collection)_date$/,
      /^date_of_(?:admission|visit|service|test|collection)$/,
    ],
  ],
  [
    'expiryDate',
    [
      /(?:^|_)valid(?:ity)?_(?:until|till|upto|to)(?:_date)?$/,
      /^expires?_on$/,
      /^(?:expiration_date|maturity_date|date_of_maturity)$/,
    ],
  ],
  [
    'amount',
    [
      /(?:^|_)premium(?:_(?:amount|paid|payable))?$/,
      /^(?:total_|net_)?(?:amount|balance)_(?:due|payable)$/,
      /^(?:total_due|total_payable|net_payable|new_balance|net_pay)$/,
      /^(?:ending|closing)_(?:value|balance)$/,
      /^total_value(?:_of_holdings)?$/,
      /^(?:loan_)?amount_(?:sanctioned|disbursed)$/,
      /^(?:loan|sanctioned)_amount(?:_sanctioned)?$/,
      /^(?:gross_)?total_income$/,
    ],
  ],
];

/** The field that an id such as "policy_valid_to" means; none for most. */
export function ownFieldTarget(id: string): MetadataFieldKey | undefined {
  return OWN_FIELD_TARGETS.find(([, ids]) => ids.some((pattern) => pattern.test(id)))?.[0];
}
