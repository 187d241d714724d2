import { PROFILE_FIELDS } from '@korvano/shared/document-schema/regions/profile-fields.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { IDENTIFIER_KEYS } from '@korvano/shared/metadata/identifier-keys.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { getProfileAwareUnresolvedSchemaFields } from '../unresolved-fields.ts';
import { type AskedField, type FieldGroup, LLM_FIELD_GROUPS } from './field-groups.ts';

/** What the model is asked about one group of fields. */
export interface FieldQuestion {
  readonly groupId: string;
  readonly fields: readonly AskedField[];
  readonly systemPrompt: string;
  /** The lines that tell most about the fields. */
  readonly prompt: string;
  /** The same with more of the text; absent when the short one holds all of it. */
  readonly widePrompt?: string;
  readonly responseSchema: JsonRecord;
}

/** In characters. With the longest instructions and the answer the wide one takes less than half of the model's context. */
const SNIPPETS = { short: 1800, wide: 3600 };
const RARE_FIELDS: ReadonlySet<AskedField> = new Set(['expiryDate', 'renewalDate']);
const MAX_SCORED_LINES = 24;
const MAX_LEADING_LINES = 44;

const TYPES: Readonly<Record<AskedField, JsonRecord>> = {
  providerName: { type: ['string', 'null'] },
  ownerName: { type: ['string', 'null'] },
  issueDate: dateOrNull(),
  expiryDate: dateOrNull(),
  renewalDate: dateOrNull(),
  amount: { type: ['number', 'null'] },
  currency: { type: ['string', 'null'] },
  primaryIdentifierValue: { type: ['string', 'null'] },
  primaryIdentifierKind: { enum: [...IDENTIFIER_KEYS, null] },
};

/** One question for every group of which something is open. What the rules are sure of is not asked again. */
export function planQuestions(
  text: string,
  reading: HeuristicExtraction,
  finished: MetadataExtractionResult,
): FieldQuestion[] {
  const unresolved = new Set(getProfileAwareUnresolvedSchemaFields(reading, reading.documentProfile));
  const { required = [] } = PROFILE_FIELDS[reading.documentProfile.id];
  // Most papers never expire. A model that is asked when they do gives any day.
  const mayCarry = (field: AskedField) => !RARE_FIELDS.has(field) || required.some((key) => key === field);
  const isOpen = (field: AskedField) => {
    const { status } = finished.fieldQuality[qualityKeyOf(field)] ?? {};
    return status === 'needs_review' || (status === 'missing' && unresolved.has(field) && mayCarry(field));
  };
  return LLM_FIELD_GROUPS.flatMap((group) => {
    const fields = group.fields.filter(isOpen);
    // An amount and its currency, a number and its kind are one answer.
    const isOneAnswer = group.id === 'money' || group.id === 'number';
    const asked = isOneAnswer && fields.length > 0 ? group.fields : fields;
    return asked.length > 0 ? [askFor(group, asked, text)] : [];
  });
}

function qualityKeyOf(field: AskedField): string {
  return field.startsWith('primaryIdentifier') ? 'primaryIdentifier' : field;
}

function askFor(group: FieldGroup, fields: readonly AskedField[], text: string): FieldQuestion {
  const short = selectSnippets(text, group.keywords, SNIPPETS.short);
  const wide = selectSnippets(text, group.keywords, SNIPPETS.wide);
  return {
    groupId: group.id,
    fields,
    systemPrompt: [
      'You read one document of a person and answer with one JSON object.',
      ...fields.map((field) => `- ${field}: ${group.meaning[field]}.`),
      'Copy names and numbers exactly as the document prints them. Write dates as YYYY-MM-DD.',
      'Answer null for what the document does not say. Never guess.',
    ].join('\n'),
    prompt: short,
    ...(wide !== short && { widePrompt: wide }),
    responseSchema: {
      type: 'object',
      properties: Object.fromEntries(fields.map((field) => [field, TYPES[field]])),
      required: fields,
      additionalProperties: false,
    },
  };
}

/** A short text whole; of a long one the lines with a keyword or a number, each with its neighbours, in their order. */
export function selectSnippets(text: string, keywords: readonly string[], longest: number): string {
  const lines = text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
  const whole = lines.join('\n');
  if (whole.length <= longest) return whole;
  const scored = lines
    .map((line, index) => ({ index, score: scoreLine(line.toLowerCase(), keywords) }))
    .filter(({ score }) => score > 0)
    .sort((left, right) => right.score - left.score || left.index - right.index)
    .slice(0, MAX_SCORED_LINES);
  const taken = new Set(scored.flatMap(({ index }) => [index - 1, index, index + 1]));
  const chosen =
    scored.length > 0 ? lines.filter((_, index) => taken.has(index)) : lines.slice(0, MAX_LEADING_LINES);
  return chosen.join('\n').slice(0, longest);
}

function scoreLine(line: string, keywords: readonly string[]): number {
  return (/\d/.test(line) ? 1 : 0) + 2 * keywords.filter((keyword) => line.includes(keyword)).length;
}

function dateOrNull(): JsonRecord {
  return { oneOf: [{ type: 'string', format: 'date' }, { const: null }] };
}
