import type { LooseFieldPair } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { EntityEnrichmentResult } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import type { EntityExtractionFlags } from '../../../config/entity-sources.ts';
import { type ExtractionPerformance, millisecondsSince } from '../extraction-performance.ts';
import type { ExtractionTexts } from '../rules-reading.ts';
import { withAdjudicatedType } from './doc-type-adjudication.ts';
import { createEntityCandidateProvider } from './entity-candidate-provider.ts';
import { EntityMetadataEnrichmentService } from './entity-metadata-enrichment-service.ts';
import { type AskModel, askWhileInTime, reasonOf } from './entity-questions.ts';
import { withEntityLeads } from './leads.ts';
import { type InterpretedReading, withInterpretedLabels } from './semantic-labels.ts';

export type UnderstoodReading = InterpretedReading & { readonly entityEnrichment?: EntityEnrichmentResult };

export type UnderstandingTimes = Pick<
  ExtractionPerformance,
  'documentTypeAdjudicationMs' | 'semanticLabelMs' | 'entityEnrichmentMs'
>;

export interface UnderstandingSources {
  readonly texts: ExtractionTexts;
  readonly ocrPairs: readonly LooseFieldPair[] | null;
  readonly entitySources: EntityExtractionFlags;
}

/**
 * The rules' reading with what small questions to the model add before single fields are asked for: the type where several
 * are possible, what unknown captions mean, and who and what the document names. None of it can fail the document.
 */
export async function understandDocument(
  reading: HeuristicExtraction,
  sources: UnderstandingSources,
  askModel: AskModel,
): Promise<{ readonly reading: UnderstoodReading; readonly times: UnderstandingTimes }> {
  const ask = askWhileInTime(askModel);
  const { metadata } = sources.texts;
  const [typed, documentTypeAdjudicationMs] = await timed(() => withAdjudicatedType(ask, metadata, reading));
  const [captioned, semanticLabelMs] = await timed(() =>
    withInterpretedLabels(ask, metadata, typed).catch(() => typed),
  );
  const [enriched, entityEnrichmentMs] = await timed(() => withEntities(ask, captioned, sources));
  return { reading: enriched, times: { documentTypeAdjudicationMs, semanticLabelMs, entityEnrichmentMs } };
}

async function withEntities(
  ask: AskModel,
  reading: InterpretedReading,
  { texts, ocrPairs, entitySources }: UnderstandingSources,
): Promise<UnderstoodReading> {
  const { metadata } = texts;
  // A page that the vision model read is told by its text alone.
  const comparison = reading.metadataFocus?.layoutOcrPreferred ? '' : texts.comparison;
  const service = new EntityMetadataEnrichmentService(createEntityCandidateProvider(entitySources), ask);
  try {
    const enrichment = await service.enrich(reading, {
      groundingText: [metadata, comparison].filter(Boolean).join('\n\n'),
      ocrPairs,
      profileId: reading.documentProfile.id,
      profileConfidence: reading.documentProfile.confidence,
    });
    return withEntityLeads(reading, enrichment);
  } catch (error) {
    const diagnostics = { status: 'failed', reason: reasonOf(error) };
    const nothing = { entities: [], assignments: [], candidates: [] };
    return { ...reading, entityEnrichment: { version: 'v2', ...nothing, diagnostics } };
  }
}

async function timed<Result>(
  work: () => Promise<Result>,
): Promise<readonly [result: Result, milliseconds: number]> {
  const start = performance.now();
  const result = await work();
  return [result, millisecondsSince(start)];
}
