import type {
  ComparedReader,
  MetadataComparisonSection,
  ParserComparison,
} from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { itemsOf } from '@korvano/shared/metadata/document-facts/items-of.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { previewText, textIn, textOrNull } from './detail-texts.ts';

// What the readers of a document made of it, side by side, as stored comparisons hold it.

export function normalizeParserComparison(
  content: unknown,
  document: Pick<DocumentRecord, 'rawText'>,
): ParserComparison | null {
  if (!isRecord(content)) return null;
  const metrics = membersOf(content['metrics']);
  const previews = membersOf(content['previews']);
  const primaryParser = textIn(content['primaryParser']);
  const shadowParser = textIn(content['shadowParser']);
  const primaryTextPreview = previewText(previews['primaryText'], document.rawText);
  const shadowTextPreview = previewText(previews['shadowText']);
  const readers = itemsOf(content['readers'])
    .map(comparedReader)
    .filter(({ id, textPreview, error }) => id && (textPreview || error));
  return {
    version: textIn(content['version']) || 'v1',
    generatedAt: textOrNull(content['generatedAt']),
    mode: textIn(content['mode']) || 'unknown',
    recommendation: textIn(content['recommendation']) || 'needs_review',
    primaryParser: primaryParser || 'primary reader',
    shadowParser: shadowParser || 'comparison reader',
    classification: isRecord(content['classification']) ? content['classification'] : null,
    metrics: {
      normalizedTextSimilarity: confidenceOf(metrics['normalizedTextSimilarity']),
      textLengthRatio: numberOf(metrics['textLengthRatio']) ?? 0,
      primaryTextLength: numberOf(metrics['primaryTextLength']) ?? 0,
      shadowTextLength: numberOf(metrics['shadowTextLength']) ?? 0,
      pageCountDelta: metrics['pageCountDelta'] ?? null,
      tableCountDelta: metrics['tableCountDelta'] ?? null,
    },
    warnings: (Array.isArray(content['warnings']) ? content['warnings'] : []).map(textIn).filter(Boolean),
    primaryTextPreview,
    shadowTextPreview,
    readers:
      readers.length > 0
        ? readers
        : defaultReaders({ primaryParser, shadowParser, primaryTextPreview, shadowTextPreview }),
  };
}

export function normalizeMetadataComparison(content: unknown): MetadataComparisonSection | null {
  if (!isRecord(content)) return null;
  const summary = membersOf(content['summary']);
  const parserOf = (side: string) => textIn(membersOf(content[side])['parser']);
  return {
    version: textIn(content['version']) || 'v1',
    generatedAt: textOrNull(content['generatedAt']),
    primaryParser: parserOf('primary') || 'primary reader',
    comparisonParser: parserOf('comparison') || 'component reader',
    components: itemsOf(content['components']).map((component) => ({
      ...namedReader(component),
      metadata: membersOf(component['metadata']),
    })),
    summary: {
      matchRatio: confidenceOf(summary['matchRatio']),
      comparedFields: numberOf(summary['comparedFields']) ?? 0,
      matchingFields: numberOf(summary['matchingFields']) ?? 0,
      differentFields: numberOf(summary['differentFields']) ?? 0,
      oneMissingFields: numberOf(summary['oneMissingFields']) ?? 0,
      recommendation: textIn(summary['recommendation']) || 'review_metadata_differences',
    },
    fields: itemsOf(content['fields'])
      .filter(({ key }) => textIn(key))
      .map((field) => ({
        key: textIn(field['key']),
        label: textIn(field['label']) || textIn(field['key']),
        primaryValue: field['primaryValue'] ?? null,
        comparisonValue: field['comparisonValue'] ?? null,
        componentValues: itemsOf(field['componentValues']).map((component) => ({
          ...namedReader(component),
          value: component['value'] ?? null,
          status: textIn(component['status']) || 'missing',
        })),
        status: textIn(field['status']) || 'missing',
      })),
  };
}

function comparedReader(reader: JsonRecord): ComparedReader {
  const { confidence, pageCount } = reader;
  return {
    id: textIn(reader['id']),
    label: textIn(reader['label']) || textIn(reader['parser']) || 'Reader',
    role: textIn(reader['role']) || 'reader',
    parser: textIn(reader['parser']) || 'reader',
    sourceType: textOrNull(reader['sourceType']),
    confidence: numberOf(confidence) === null ? null : confidenceOf(confidence),
    pageCount: numberOf(pageCount),
    textLength: numberOf(reader['textLength']) ?? 0,
    textPreview: previewText(reader['textPreview'], reader['text']),
    status: textIn(reader['status']) || 'ready',
    error: textOrNull(reader['error']),
  };
}

/** Older comparisons name no readers, only the two texts. */
function defaultReaders(
  compared: Pick<
    ParserComparison,
    'primaryParser' | 'shadowParser' | 'primaryTextPreview' | 'shadowTextPreview'
  >,
): ComparedReader[] {
  const { primaryParser, shadowParser, primaryTextPreview, shadowTextPreview } = compared;
  const entry = (id: string, role: string, names: readonly [string, string], textPreview: string) => ({
    id,
    label: names[0],
    role,
    parser: names[1],
    sourceType: null,
    confidence: null,
    pageCount: null,
    textLength: textPreview.length,
    textPreview,
    status: 'ready',
    error: null,
  });
  const component = entry(
    'component_reader',
    'component',
    [shadowParser || 'Component Reader', shadowParser || 'component_reader'],
    shadowTextPreview,
  );
  const readers = [
    entry(
      'primary',
      'primary',
      [primaryParser || 'Primary reader', primaryParser || 'primary reader'],
      primaryTextPreview,
    ),
    shadowParser === 'failed' ? { ...component, status: 'failed' } : component,
  ];
  return readers.filter(({ textPreview, status }) => textPreview || status === 'failed');
}

function namedReader(reader: JsonRecord): {
  readonly id: string;
  readonly label: string;
  readonly parser: string;
} {
  const parser = textIn(reader['parser']);
  return {
    id: textIn(reader['id']),
    label: textIn(reader['label']) || parser || 'Component Reader',
    parser: parser || 'component_reader',
  };
}
