import { schemaPromptBlock } from '@korvano/shared/document-schema/narrowed-model-request.ts';
import type { DocumentProfile } from '@korvano/shared/metadata/records/classification-records.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { resolveDocumentSchemaCandidates, type SchemaSettings } from '../document-schema.ts';
import type { AskedField, FieldGroup } from './field-groups.ts';
import { MEANINGS } from './field-groups.ts';
import { PROFILE_EXTRACTION_GUIDANCE } from './profile-guidance.ts';

const MAX_SCORED_LINES = 24;
const MAX_LEADING_LINES = 44;
const MOST_PROFILES = 3;
/** What tells a reader most about the rest of a paper. */
const BASELINE_FIELDS = [
  'docType',
  'documentSubtype',
  'documentTitle',
  'providerName',
  'ownerName',
  'issueDate',
  'expiryDate',
] as const;
const RULES: readonly (readonly [applies: RegExp, rule: string])[] = [
  [/./, 'Use null if unknown.'],
  [
    /parties|identifiers|issuers|locations|Facts|Assessments|Issues/,
    'Use [] when a requested list field has no reliable visible values.',
  ],
  [/Date/, 'Keep dates in YYYY-MM-DD only.'],
  [
    /expiryDate|renewalDate/,
    'Dates must be internally consistent: expiryDate and renewalDate come after issueDate, and a statement period ends after it starts. Return null rather than a pair that breaks that order.',
  ],
  [
    /currency/,
    'Keep currency as 3-letter ISO code only. Map local symbols to their ISO code: $=USD, €=EUR, £=GBP, ¥=JPY, ₹=INR, RM=MYR, Rp=IDR, ₱=PHP, ₩=KRW, ₫=VND.',
  ],
  [
    /parties|identifiers|issuers|locations|Facts|Kind|Profile/,
    'For structured roles and categories, choose the closest allowed enum value and use other only when no specific value fits.',
  ],
  [/./, 'Do not invent values if evidence is weak.'],
];

/** What one group is told before the document's text. The same for every document of a kind, so that it is read once. */
export function buildInstructions(
  group: FieldGroup,
  fields: readonly AskedField[],
  background: string,
): string {
  const example = Object.fromEntries(fields.map((field) => [field, group.example[field] ?? null]));
  const asked = fields.join(', ');
  return [
    ...(group.id === 'combined'
      ? [
          'You extract structured metadata from personal, financial, legal, medical, identity, and household documents.',
        ]
      : [
          'You extract one small group of structured metadata from a personal document.',
          `Field group: ${group.id} (${group.label}).`,
        ]),
    'Output only one valid JSON object and nothing else.',
    'Do not use markdown fences or commentary.',
    `Return exactly these keys (no extras): ${asked}.`,
    ...fields.map((field) => `- ${field}: ${MEANINGS[field]}.`),
    `An answer for another document: ${JSON.stringify(example)}`,
    'Rules:',
    ...RULES.filter(([applies]) => applies.test(asked)).map(([, rule]) => `- ${rule}`),
    'Profile-specific extraction guidance:',
    background,
  ].join('\n');
}

export function buildProfileBlock(profile: DocumentProfile): string {
  const { label, promptRules } = PROFILE_EXTRACTION_GUIDANCE[profile.id];
  const others = profile.candidates
    .slice(0, MOST_PROFILES)
    .map((candidate) => `${candidate.label || candidate.id} ${candidate.confidence.toFixed(2)}`);
  return [
    `Likely document profile: ${label} (${profile.id}).`,
    `Profile confidence: ${profile.confidence.toFixed(2)}${profile.ambiguous ? ' (ambiguous)' : ''}.`,
    ...(others.length > 0 ? [`Possible profiles: ${others.join(', ')}.`] : []),
    ...promptRules.map((rule) => `- ${rule}`),
  ].join('\n');
}

/** What the catalogue knows of such documents; empty when it knows none. */
export function buildCatalogueBlock(
  text: string,
  extraction: MetadataExtractionResult,
  fieldKeys: readonly AskedField[],
  settings: SchemaSettings,
): string {
  const { candidates } = resolveDocumentSchemaCandidates(text, extraction, settings);
  return schemaPromptBlock(candidates, { fieldKeys }) ?? '';
}

/**
 * What the rules are sure of, without the fields that are asked for: a model that is shown a doubtful value repeats it,
 * and its answer would count as a second opinion.
 */
export function buildBaseline(extraction: MetadataExtractionResult, asked: readonly AskedField[]): string {
  const sure = BASELINE_FIELDS.filter(
    (field) =>
      !asked.includes(field) && extraction[field] && extraction.fieldQuality[field]?.status === 'accepted',
  );
  return JSON.stringify(Object.fromEntries(sure.map((field) => [field, extraction[field]])));
}

/** What is sent of the document, and which part of that is its text. */
export interface DocumentPart {
  readonly prompt: string;
  readonly documentText: string;
}

export function buildDocumentPart(baseline: string, documentText: string): DocumentPart {
  const prompt = `Deterministic baseline (may be partial):\n${baseline}\n\nRelevant document snippets:\n${documentText}`;
  return { prompt, documentText };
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
