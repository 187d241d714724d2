import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type { Reading } from '@korvano/shared/metadata/records/reading.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** How the metadata of one document differs with the reader that its text comes from. */
export interface MetadataComparison {
  readonly version: 'v1';
  /** ISO 8601, in UTC. */
  readonly generatedAt: string;
  readonly primary: { readonly parser: string; readonly metadata: JsonRecord };
  readonly components: readonly (ComparedReader & { readonly metadata: JsonRecord })[];
  readonly summary: ComparisonSummary;
  readonly fields: readonly ComparedField[];
}

export interface ComparisonSummary {
  readonly componentCount: number;
  /** 0 to 1, with at most three decimals. */
  readonly matchRatio: number;
  readonly comparedFields: number;
  readonly matchingFields: number;
  readonly differentFields: number;
  readonly oneMissingFields: number;
  readonly recommendation: 'metadata_aligned' | 'review_metadata_differences';
}

/** What another reader's text was understood as. */
export interface ComponentExtraction extends Partial<ComparedReader> {
  readonly extraction?: Reading | null;
}

interface ComparedReader {
  readonly id: string;
  readonly label: string;
  readonly parser: string;
}

/** `missing`: neither has a value. */
type ComparisonStatus = 'match' | 'different' | 'one_missing' | 'missing';

interface ComparedField {
  readonly key: string;
  readonly label: string;
  readonly primaryValue: unknown;
  readonly componentValues: readonly (ComparedReader & {
    readonly value: unknown;
    readonly status: ComparisonStatus;
  })[];
  readonly status: ComparisonStatus;
}

/** The compared fields, and what besides tells a developer how two of them came to differ. */
const COMPARED_MEMBERS = [
  ...metadataFieldRegistry.comparisonFieldDefs.map(([key]) => key),
  'ownerDecision',
  'primaryIdentifierLabel',
] as const;

export function buildMetadataComparison(
  primary: { readonly parser?: string; readonly extraction: Reading },
  components: readonly ComponentExtraction[],
  now: Date,
): MetadataComparison {
  const primaryMetadata = comparableMetadata(primary.extraction);
  const read = components.map(({ id, label, parser, extraction }) => ({
    id: id || parser || 'component_reader',
    label: label || parser || 'Component Reader',
    parser: parser || label || 'component_reader',
    metadata: comparableMetadata(extraction),
  }));
  const fields = metadataFieldRegistry.comparisonFieldDefs.map(([key, label]): ComparedField => {
    const primaryValue = primaryMetadata[key];
    const componentValues = read.map(({ metadata, ...reader }) => ({
      ...reader,
      value: metadata[key],
      status: compare(primaryValue, metadata[key]),
    }));
    const status = fieldStatus(
      primaryValue,
      componentValues.map((component) => component.status),
    );
    return { key, label, primaryValue, componentValues, status };
  });
  return {
    version: 'v1',
    generatedAt: now.toISOString(),
    primary: { parser: primary.parser || 'primary reader', metadata: primaryMetadata },
    components: read,
    summary: summarize(fields, read.length),
    fields,
  };
}

function comparableMetadata(extraction: Reading | null | undefined): JsonRecord {
  const found = extraction ?? {};
  const identifier = found.primaryIdentifier || found.identifierDecision?.items?.[0];
  const values: Reading = {
    ...found,
    primaryIdentifierLabel: found.primaryIdentifierLabel || identifier?.label,
    primaryIdentifierValue: found.primaryIdentifierValue || identifier?.value,
  };
  return {
    ...Object.fromEntries(
      COMPARED_MEMBERS.map((key) => [key, (key === 'amount' ? values[key] : values[key] || null) ?? null]),
    ),
    confidence: found.confidence ?? 0,
    source: found.source || 'unknown',
  };
}

function compare(primary: unknown, component: unknown): ComparisonStatus {
  const [left, right] = [comparisonText(primary), comparisonText(component)];
  if (left && right) return left === right ? 'match' : 'different';
  return left || right ? 'one_missing' : 'missing';
}

/** A full stop stays: it tells an amount from another. */
function comparisonText(value: unknown): string {
  return textOf(value)
    .toLowerCase()
    .replace(/[^a-z0-9.]+/g, ' ')
    .trim();
}

function fieldStatus(primary: unknown, components: readonly ComparisonStatus[]): ComparisonStatus {
  const known = components.filter((status) => status !== 'missing');
  if (known.length === 0) return comparisonText(primary) ? 'one_missing' : 'missing';
  return (['different', 'one_missing'] as const).find((status) => known.includes(status)) ?? 'match';
}

function summarize(fields: readonly ComparedField[], componentCount: number): ComparisonSummary {
  const count = (status: ComparisonStatus) => fields.filter((field) => field.status === status).length;
  const comparedFields = fields.length - count('missing');
  const [matchingFields, differentFields, oneMissingFields] = [
    count('match'),
    count('different'),
    count('one_missing'),
  ];
  return {
    componentCount,
    matchRatio: comparedFields === 0 ? 0 : Math.round((1000 * matchingFields) / comparedFields) / 1000,
    comparedFields,
    matchingFields,
    differentFields,
    oneMissingFields,
    recommendation:
      differentFields === 0 && oneMissingFields <= 1 ? 'metadata_aligned' : 'review_metadata_differences',
  };
}
