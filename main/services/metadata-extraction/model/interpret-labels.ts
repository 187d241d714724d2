import { textOf } from '@korvano/shared/text/text-forms.ts';
import { parseObjectWithin } from './parse-answer.ts';
import { requiredObjectSchema } from './schema-fragments.ts';
import type { Generate } from './voted-selection.ts';

/** What a printed caption can stand for. */
export const LABEL_ROLES = [
  'issue_date',
  'expiry_date',
  'event_date',
  'registration_date',
  'period_start_date',
  'period_end_date',
  'total_amount',
  'line_item_amount',
  'tax_amount',
  'provider_name',
  'owner_name',
  'document_identifier',
  'address',
  'phone_or_contact',
  'other',
] as const;
export type LabelRole = (typeof LABEL_ROLES)[number];

const MOST_LABELS = 8;
const LONGEST_LABEL = 60;

/** The role of each caption that the model could place, by the caption as it was given. Never fails. */
export async function interpretLabels({
  generate,
  labels,
}: {
  readonly generate: Generate;
  readonly labels: readonly string[];
}): Promise<ReadonlyMap<string, Exclude<LabelRole, 'other'>>> {
  const labelOfKey = new Map<string, string>();
  for (const label of labels) {
    const key = keyOfLabel(label);
    if (key && !labelOfKey.has(key) && labelOfKey.size < MOST_LABELS) labelOfKey.set(key, label.trim());
  }
  if (labelOfKey.size === 0) return new Map();

  const keys = [...labelOfKey.keys()];
  const prompt = [
    'You classify what each printed document field label means.',
    `Allowed roles: ${LABEL_ROLES.join(', ')}.`,
    'Use other when unsure. Labels may be abbreviated, misspelled by OCR, or in any language.',
    'Answer with only one JSON object mapping each label to its role.',
    `Labels: ${JSON.stringify(keys)}`,
  ].join('\n');
  const schema = requiredObjectSchema(Object.fromEntries(keys.map((key) => [key, { enum: LABEL_ROLES }])));
  const answer = await generate(prompt, { responseSchema: schema }).then(parseObjectWithin, () => null);
  const placed = [...labelOfKey].flatMap(([key, label]) => {
    const said = answer && Object.hasOwn(answer, key) ? textOf(answer[key]).trim() : '';
    const role = LABEL_ROLES.find((known) => known === said);
    return role && role !== 'other' ? [[label, role] as const] : [];
  });
  return new Map(placed);
}

/** It becomes a quoted name in the answer's grammar: a line break, a quotation mark or a backslash would break that. */
function keyOfLabel(label: string): string {
  return label
    .replace(/\p{Cc}+/gu, ' ')
    .replace(/["\\]/g, '')
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, LONGEST_LABEL);
}
