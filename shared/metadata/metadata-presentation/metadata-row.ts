import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { textOf } from '../../text/text-forms.ts';
import { storedKeyFor } from '../canonical-fact-key.ts';
import { resolveSemanticField, type SemanticItem } from '../semantic-field-resolver.ts';
import {
  canonicalFieldKeyOf,
  displayCaption,
  displayValue,
  hasCustomLabel,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
  statedConfidence,
} from './captions.ts';
import type { ProfilePolicy } from './profile-policy.ts';

/** The lists of a metadata preview, in the order in which they are read. */
export type SourceGroup =
  'keyFacts' | 'importantDates' | 'identifiers' | 'additionalIdentifiers' | 'financials' | 'facts';

/** An item of one of those lists, as it is stored. */
export interface PreviewItem extends PresentedRow, SemanticItem {
  readonly status?: unknown;
  readonly entityCorroboration?: unknown;
}

const CATEGORIES = {
  document: ['Document', 0],
  people: ['People', 1],
  organization: ['Organization', 2],
  identifier: ['Identifier', 3],
  date: ['Date', 4],
  location: ['Location', 5],
  financial: ['Financial', 6],
  contact: ['Contact', 7],
  field: ['Field', 8],
} as const;
export type MetadataCategory = keyof typeof CATEGORIES;

const SOURCE_ORDER: readonly SourceGroup[] = [
  'keyFacts',
  'identifiers',
  'additionalIdentifiers',
  'importantDates',
  'financials',
  'facts',
];

/** How far each kind of source is relied on; lower is better. */
const SOURCE_RELIABILITY = {
  Reviewed: 0,
  'Resolved metadata': 1,
  'Matched document layout': 2,
  'Detected identifier': 3,
  'Detected date': 3,
  'Detected amount': 3,
  'Resolved by AI': 4,
  'Detected field': 5,
} as const;
export type SourceLabel = keyof typeof SOURCE_RELIABILITY;

/** One value that several rows under one caption held. */
export interface GroupedValue {
  readonly value: string;
  readonly confidence: number | null;
  readonly source: string | null;
}

export interface MetadataRow {
  readonly id: string;
  readonly fieldKey: string;
  readonly canonicalFieldKey: string;
  readonly fieldFamily: string;
  readonly semanticRole: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly rawValue: unknown;
  readonly confidence: number | null;
  readonly status: string;
  readonly category: string;
  readonly categoryKey: MetadataCategory;
  readonly categoryOrder: number;
  readonly sourceLabel: SourceLabel;
  readonly sourceReliability: number;
  readonly sourceGroups: readonly SourceGroup[];
  readonly sourcePriority: number;
  /** Whether the entities found in the document say the same. */
  readonly entityCorroboration: string;
  readonly entityCategory: string;
  readonly evidence: string;
  readonly source: string;
  /** Only when rows with different values were joined. */
  readonly groupedValues?: readonly GroupedValue[];
}

/** They are shown elsewhere. */
const OMITTED_CAPTIONS = new Set([
  'status',
  'file type',
  'extraction quality',
  'key details',
  'missing fields',
  'next action',
]);
const DAY_TO_PAY = 'paymentDueDate';
const WITHOUT_A_VALUE = new Set(['missing', 'rejected']);

/**
 * What makes an item a row of a category, the first that fits. Captions are tested by whole words, and only where the
 * item's own category says nothing: an account holder is a person.
 */
const CATEGORY_RULES: readonly {
  readonly key: MetadataCategory;
  readonly groups?: readonly SourceGroup[];
  readonly category: RegExp;
  readonly caption?: RegExp;
}[] = [
  {
    key: 'date',
    groups: ['importantDates'],
    category: /date/,
    caption: /\b(?:date|expiry|renewal|issued|generated|statement)\b/,
  },
  {
    key: 'identifier',
    groups: ['identifiers', 'additionalIdentifiers'],
    category: /identifier/,
    caption:
      /\b(?:identifier|number|id|aadhaar|passport|pan|license|licence|uan|policy|account|certificate)\b/,
  },
  { key: 'financial', groups: ['financials'], category: /financial|amount|money/, caption: /\bamount\b/ },
  {
    key: 'people',
    category: /person/,
    caption: /\b(?:owner|subject|holder|party|parties|author|preparer|patient|student|employee)\b/,
  },
  {
    key: 'organization',
    category: /organization/,
    caption: /\b(?:provider|issuer|organization|institution|employer|authority)\b/,
  },
  {
    key: 'location',
    category: /location|property|address/,
    caption: /\b(?:location|address|property|premises)\b/,
  },
  { key: 'contact', category: /contact/, caption: /\b(?:email|phone|mobile|contact)\b/ },
  { key: 'document', category: /classification/, caption: /\b(?:document|type|subtype|title)\b/ },
];

/** What a source tag, or else the list, says of where a value comes from. */
const SOURCE_RULES: readonly {
  readonly label: SourceLabel;
  readonly source: RegExp;
  readonly groups?: readonly SourceGroup[];
}[] = [
  { label: 'Reviewed', source: /manual|trusted/ },
  { label: 'Resolved by AI', source: /local ai|llm|qwen|local model|llama/ },
  { label: 'Matched document layout', source: /layout/ },
  { label: 'Detected field', source: /fallback|key value/, groups: ['facts'] },
  { label: 'Detected identifier', source: /identifier/, groups: ['identifiers', 'additionalIdentifiers'] },
  { label: 'Detected date', source: /^date\b/, groups: ['importantDates'] },
  { label: 'Detected amount', source: /financial/, groups: ['financials'] },
  { label: 'Resolved metadata', source: /metadata/, groups: ['keyFacts'] },
];

/** The row that an item is shown as, or null when it isn't. */
export function metadataRowFromItem(
  item: PreviewItem,
  sourceGroup: SourceGroup,
  index: number,
  profilePolicy?: ProfilePolicy,
): MetadataRow | null {
  if (!shouldIncludeMetadataField(item)) return null;
  const isCustom = hasCustomLabel(item) && canBeCustom(item, sourceGroup);
  const semantic = isCustom
    ? null
    : resolveSemanticField(item, { sourceGroup, profileId: profilePolicy?.profileId ?? null });
  const caption = captionOf(item);
  const label = isCustom ? caption : semantic?.displayLabel || displayCaption(caption);
  const categoryKey = semanticCategory(semantic?.fieldFamily) ?? friendlyMetadataCategory(item, sourceGroup);
  const [category, categoryOrder] = CATEGORIES[categoryKey];
  const sourceLabel = friendlyMetadataSource(item.source, sourceGroup);
  const value = displayValue(item.value ?? item.amount);
  const ownId = textOf(item.id || item.key || item.factKey);
  const fieldKey =
    textOf(item.fieldKey) || semantic?.canonicalFieldKey || canonicalFieldKeyOf(caption) || ownId;
  return {
    id: ownId || `${sourceGroup}_${index}_${label}`,
    fieldKey: isCustom ? '' : fieldKey,
    canonicalFieldKey: semantic?.canonicalFieldKey ?? '',
    fieldFamily: semantic?.fieldFamily ?? '',
    semanticRole: semantic?.semanticRole ?? '',
    label,
    value,
    normalizedValue:
      textOf(item.normalizedValue || item.canonicalValue) ||
      (categoryKey === 'date' ? textOf(item.rawValue) : '') ||
      value,
    rawValue: item.rawValue,
    confidence: statedConfidence(item.confidence),
    status: textOf(item.status).trim().toLowerCase(),
    category,
    categoryKey,
    categoryOrder,
    sourceLabel,
    sourceReliability: SOURCE_RELIABILITY[sourceLabel],
    sourceGroups: [sourceGroup],
    sourcePriority: SOURCE_ORDER.indexOf(sourceGroup),
    entityCorroboration: textOf(item.entityCorroboration) || 'unknown',
    entityCategory: textOf(item.category),
    evidence: textOf(item.evidence || item.evidenceQuote),
    source: textOf(item.source),
  };
}

export function friendlyMetadataCategory(item: PreviewItem, sourceGroup: SourceGroup): MetadataCategory {
  const caption = normalizeComparableText(item.label || item.factKey || item.key || item.id);
  const category = normalizeComparableText(item.category || item.valueType || item.entityType);
  const rule =
    CATEGORY_RULES.find((known) => known.groups?.includes(sourceGroup) || known.category.test(category)) ??
    CATEGORY_RULES.find((known) => known.caption?.test(caption));
  return rule?.key ?? 'field';
}

function friendlyMetadataSource(source: unknown, sourceGroup: SourceGroup): SourceLabel {
  const tag = normalizeComparableText(source);
  const rule = SOURCE_RULES.find(
    (candidate) => candidate.source.test(tag) || candidate.groups?.includes(sourceGroup),
  );
  return rule?.label ?? 'Detected field';
}

function shouldIncludeMetadataField(item: PreviewItem): boolean {
  const caption = displayCaption(captionOf(item));
  const names = normalizeComparableText(`${textOf(item.id || item.key || item.factKey)} ${caption}`);
  return (
    caption.trim() !== '' &&
    displayValue(item.value ?? item.amount) !== NO_VALUE &&
    textOf(item.category).toLowerCase() !== 'system' &&
    !/\bimported\b/.test(names) &&
    !WITHOUT_A_VALUE.has(textOf(item.status).trim().toLowerCase()) &&
    !OMITTED_CAPTIONS.has(normalizeComparableText(caption))
  );
}

/** A review also stores the known fields as facts, dates and numbers that name no field; they have a category. */
const canBeCustom = ({ category }: PreviewItem, sourceGroup: SourceGroup): boolean =>
  sourceGroup === 'keyFacts' || (sourceGroup === 'facts' && /^(?:manual)?$/.test(textOf(category)));

/** The stored name of the day to pay is another one than its field has, and would make a second row of it. */
const captionOf = (item: PreviewItem): string =>
  (item.factKey === storedKeyFor(DAY_TO_PAY) && metadataFieldRegistry.getField(DAY_TO_PAY)?.label) ||
  textOf(item.label).trim() ||
  textOf(item.factKey).trim() ||
  textOf(item.key).trim();

const semanticCategory = (family: string | undefined): MetadataCategory | null =>
  family === 'identifier' || family === 'location' ? family : null;
