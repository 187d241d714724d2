import type { ListedField } from './cloud-values.ts';
import { valueText } from './cloud-values.ts';
import type { ReadingDraft } from './reading-draft.ts';

/** Who issued the paper and whose it is, where only fields of the model's own naming say so. */

const SURNAME_IDS = ['surname', 'last_name', 'family_name'];
const GIVEN_NAME_IDS = ['given_names', 'given_name', 'first_name', 'first_names', 'forenames'];
const EMPLOYER_IDS = ['employer_name', 'employer'];

/** It receives the paper, or sets its form; the employer gives it. */
const TAX_AUTHORITY =
  /\b(?:internal revenue|department of the treasury|income tax department|hm revenue|tax administration)\b/i;

/** Whoever has this part in a paper is whose paper it is. */
const OWNER_ROLE = new RegExp(
  `^(?:${[
    'purchaser|buyer|grantee|tenant|lessee|insured|policyholder|policy_holder|account_holder|cardholder|card_holder',
    'patient|employee|applicant|student|member|taxpayer|borrower',
  ].join('|')})(?:_1)?(?:_names?)?$`,
);
const HONORIFIC = /^(?:mr|mrs|ms|miss|shri|smt|kumari|dr)\.?\s+/i;

export function takeEmployerAsProvider(draft: ReadingDraft): void {
  const employer = firstText(draft, ({ id }) => EMPLOYER_IDS.includes(id)).replace(/[,;]+$/, '');
  const isByAuthority =
    !draft.isConfirmed('providerName') && TAX_AUTHORITY.test(draft.textOf('providerName'));
  if (employer && (draft.isOpen('providerName') || isByAuthority)) draft.core.providerName = employer;
}

export function joinOwnerName(draft: ReadingDraft): void {
  const given = firstText(draft, ({ id }) => GIVEN_NAME_IDS.includes(id));
  const surname = firstText(draft, ({ id }) => SURNAME_IDS.includes(id));
  if (given && surname && draft.isOpen('ownerName')) draft.core.ownerName = `${given} ${surname}`;
}

export function takeOwnerByRole(draft: ReadingDraft): void {
  const owner = firstText(draft, ({ id }) => OWNER_ROLE.test(id)).replace(HONORIFIC, '');
  if (owner && draft.isOpen('ownerName')) draft.core.ownerName = owner;
}

function firstText({ listed }: ReadingDraft, test: (field: ListedField) => boolean): string {
  return valueText(listed.find((field) => typeof field.value === 'string' && test(field))?.value);
}
