import type { FieldAgreement, Side } from './field-agreement.ts';

/** The annotation under which a document keeps the look-alike pairs that were compared and kept apart. */
export const WITHHELD_DUPLICATES_ANNOTATION = 'duplicate_withheld_v1';
export const MAX_WITHHELD_PAIRS = 50;
/** The least agreement, in percent, at which a pair that was kept apart is worth telling of. */
export const MIN_KEPT_APART_MATCH = 50;

const UNCERTAIN_FIELD = 'possible_duplicate_uncertain_field';
export const POSSIBLE_COPY = 'possible_duplicate_text_differs';

const FIELD_LABELS: ReadonlyMap<string, string> = new Map([
  ['pan_number', 'PAN'],
  ['aadhaar_number', 'Aadhaar number'],
  ['passport_number', 'passport number'],
  ['account_number', 'account number'],
  ['policy_number', 'policy number'],
  ['invoice_number', 'invoice number'],
  ['ownerName', 'owner'],
  ['owner_name', 'owner'],
  ['party_document_holder', 'owner'],
  ['party_parent_or_guardian', 'parent or guardian'],
  ['parentGuardianName', 'parent or guardian'],
  ['providerName', 'issuer'],
  ['issueDate', 'issue date'],
  ['issue_date', 'issue date'],
  ['expiryDate', 'expiry date'],
  ['expiry_date', 'expiry date'],
  ['dateOfBirth', 'date of birth'],
  ['date_of_birth', 'date of birth'],
  ['documentSubtype', 'document kind'],
  ['docType', 'document type'],
  ['total', 'amount'],
  ['amount', 'amount'],
  ['statementPeriod', 'statement period'],
  ['statementEndDate', 'statement end date'],
  ['closingBalance', 'closing balance'],
  ['renewalDate', 'renewal date'],
  ['primaryLocation', 'address'],
  ['primaryIdentifier', 'primary identifier'],
]);

/** A sentence for each code, made with the label of the field that the code names. */
const SENTENCES: ReadonlyMap<string, (label: string) => string> = new Map([
  [
    UNCERTAIN_FIELD,
    (label) =>
      `Possible duplicate: the ${label} may have been read differently. Compare the previews before deciding.`,
  ],
  [
    POSSIBLE_COPY,
    () =>
      'Possible duplicate: most of the text is the same, and some of it may have been read differently. Compare the previews before deciding.',
  ],
  ['record_match_content_differs', () => 'They concern the same record and say different things.'],
  ['text_differs', () => 'They say different things at the same place.'],
  ['record_match_field_differs', (label) => `Same record, but the ${label} needs review.`],
  ['subject_field_conflict', differs],
  ['document_field_conflict', differs],
  ['group_field_conflict', differs],
  ['person_match_field_differs', (label) => `Same owner, but the ${label} differs.`],
  ['group_field', (label) => `Only a shared ${label} matched, which many documents can have.`],
  ['person_match_only', () => 'Only the owner matched; the content differs.'],
  ['no_identifying_field_matched', () => 'No identifier or owner matched.'],
  [
    'same_record_different_document_kind',
    () => 'They refer to the same record but are different kinds of document.',
  ],
  ['document_field_other_issue', (label) => `The same ${label}, but other dates or amounts.`],
  ['document_field_issuer_mismatch', () => 'They were issued by different organisations.'],
]);

/** What a sentence calls the field. */
export function fieldLabel(key: string | null | undefined): string {
  const name = (key ?? '').trim();
  const words = name
    .replace(/^old_/, 'previous ')
    .replaceAll('_', ' ')
    .replace(/(?<=[a-z])[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
  return FIELD_LABELS.get(name) ?? (words || 'a field');
}

/** Why two documents were kept apart, in a sentence that may name a field and never a value. */
export function describeWithheldReason(reason: string | null | undefined): string {
  const [code = '', key] = (reason ?? '').split(':');
  const sentence = SENTENCES.get(code);
  if (sentence) return sentence(fieldLabel(key));
  return code ? `Not matched (${code.replaceAll('_', ' ')}).` : 'Not matched.';
}

/** Whether the two may be one document that was read differently: only a person can tell. */
export function isPossibleDuplicate(reason: string | null | undefined): boolean {
  return reason === POSSIBLE_COPY || (reason ?? '').startsWith(`${UNCERTAIN_FIELD}:`);
}

/** What a match leaves open: the fields that differ, and those that one document lacks. Empty when nothing. */
export function describeMatchDetails(
  { differing, oneSided }: Pick<FieldAgreement, 'differing' | 'oneSided'>,
  names: { readonly left: string; readonly right: string },
): string {
  const differingLabels = labelsOf(differing);
  const missingOn = (side: Side) =>
    labelsOf(oneSided.filter(({ readOn }) => readOn !== side).map(({ key }) => key));
  const parts = [
    differingLabels.length > 0 &&
      `${differingLabels.join(', ')} ${differingLabels.length === 1 ? 'differs' : 'differ'}`,
    ...(['left', 'right'] as const).map((side) => {
      const missing = missingOn(side);
      return missing.length > 0 && names[side] && `${missing.join(', ')} not read on ${names[side]}`;
    }),
  ];
  return parts.filter(Boolean).join(' · ');
}

function labelsOf(keys: readonly string[]): string[] {
  return [...new Set(keys.map(fieldLabel))];
}

function differs(label: string): string {
  return `The ${label} differs between the two documents.`;
}
