// What the scripted model says where it is asked for labels instead of fields: which values belong to them, and what captions mean.

/** Whose value stands under a label, or beside a caption of that role. */
const FIELD_OF = {
  'document holder': 'ownerName',
  'insured person': 'ownerName',
  'patient name': 'ownerName',
  taxpayer: 'ownerName',
  investor: 'ownerName',
  'parent or guardian': 'guardianName',
  spouse: 'spouseName',
  'issuing authority': 'providerName',
  provider: 'providerName',
  'bank name': 'providerName',
  'issue date': 'issueDate',
  'expiry date': 'expiryDate',
  'date of birth': 'birthDate',
};
const ROLES = {
  issueDate: 'issue_date',
  expiryDate: 'expiry_date',
  amount: 'total_amount',
  providerName: 'provider_name',
  ownerName: 'owner_name',
};
/** How far behind its caption a value may stand. */
const REACH = 80;

/** The values of a list that the schema asks for, or null when it asks for none. `find` gives the printed value of a field. */
export function answerList({ fields, assignments }, sent, find) {
  if (fields) {
    const labels = fields.prefixItems.map(({ properties }) => properties.label.const);
    return { fields: labels.map((label) => ({ label, value: find(FIELD_OF[label])?.printed ?? '' })) };
  }
  if (!assignments) return null;
  const labels = assignments.prefixItems[0].properties.label.enum;
  const values = Array.from(sent.matchAll(/^\d+\. (.+)$/gm), ([, value]) => value);
  const labelOf = (value) =>
    labels.find((label) => find(FIELD_OF[label])?.printed.toLowerCase() === value.toLowerCase()) ?? 'none';
  return { assignments: values.map((value) => ({ value, label: labelOf(value) })) };
}

/** What the value beside a caption of the paper is. */
export function roleOfCaption(caption, text, find) {
  const at = text.indexOf(caption);
  const beside = at < 0 ? '' : text.slice(at + caption.length, at + caption.length + REACH);
  const field = Object.keys(ROLES).find((name) => {
    const { printed } = find(name) ?? {};
    return printed && beside.includes(printed);
  });
  return ROLES[field] ?? 'other';
}
