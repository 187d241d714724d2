import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { PipelineStageStatus } from '@korvano/shared/documents/pipeline-status.ts';
import { toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { EmbeddingService } from '../local-models/embedding-service.ts';
import type { RagRetrievalService } from '../passages/rag-retrieval-service.ts';

export interface RepairServices {
  readonly documentStoreService: DocumentStoreService;
  readonly ragRetrievalService: Pick<RagRetrievalService, 'indexDocumentChunks'>;
  readonly embeddingService: Pick<
    EmbeddingService,
    'embed' | 'getReadiness' | 'getModelSignature' | 'prepareDocumentSummaryInput'
  >;
}

export type RepairedStage = 'embedding' | 'chunks' | 'searchIndex';

export interface DocumentRepair {
  readonly documentId: string;
  readonly repaired: readonly RepairedStage[];
  readonly skipped: readonly StageNote[];
  readonly failed: readonly StageNote[];
}

export interface StageNote {
  readonly stage: RepairedStage;
  readonly reason: string;
}

const NO_MODEL = 'RI Vivizi search is not ready. Open Settings and repair RI Vivizi search.';
const NO_VECTOR = 'RI Vivizi search could not read this document. Open Settings and repair RI Vivizi search.';
const NEEDS_ATTENTION =
  'RI Vivizi search needs setup attention. Open Settings > Local Processing and repair RI Vivizi search.';
const ORDER: readonly RepairedStage[] = ['embedding', 'chunks', 'searchIndex'];

/** Makes again what searches and answers rest on, from the text that is stored. One stage's failure stops no other. */
export async function repairDocumentIndexes(
  services: RepairServices,
  documentId: string,
  stages: readonly RepairedStage[] = ORDER,
): Promise<DocumentRepair> {
  const { documentStoreService: store } = services;
  const id = documentId.trim();
  if (!id) throw new Error('Document id is required.');
  const document = store.getDocument(id);
  if (!document) throw new Error('Document not found.');
  const repaired: RepairedStage[] = [];
  const skipped: StageNote[] = [];
  const failed: StageNote[] = [];
  const write = (stage: RepairedStage, status: PipelineStageStatus, detail: string) =>
    store.updatePipelineStage(id, stage, status, detail);

  for (const stage of ORDER.filter((one) => stages.includes(one))) {
    if (stage !== 'searchIndex' && !document.rawText?.trim()) {
      write(stage, 'failed', 'There is no text to search in.');
      failed.push({ stage, reason: 'no_ocr_text' });
    } else if (stage === 'embedding' && !services.embeddingService.getReadiness().ready) {
      write(stage, 'skipped', NO_MODEL);
      skipped.push({ stage, reason: 'embedding_unavailable' });
    } else
      try {
        write(stage, 'succeeded', await REPAIRS[stage](services, document));
        repaired.push(stage);
      } catch (error) {
        const reason = toUserFacingProcessingMessage(error, NEEDS_ATTENTION);
        write(stage, 'failed', reason);
        failed.push({ stage, reason });
      }
  }
  return { documentId: id, repaired, skipped, failed };
}

/** Each gives what is noted on its stage. */
const REPAIRS: Readonly<
  Record<RepairedStage, (services: RepairServices, document: DocumentRecord) => Promise<string> | string>
> = {
  async embedding({ documentStoreService, embeddingService }, { id, rawText }) {
    const embedding = await embeddingService.embed(
      embeddingService.prepareDocumentSummaryInput(rawText ?? ''),
      { task: 'document' },
    );
    if (!embedding || embedding.vector.length === 0) throw new Error(NO_VECTOR);
    documentStoreService.upsertEmbedding(id, embedding.model, embedding.vector);
    return `Embedding repaired (${embedding.model}).`;
  },
  async chunks({ ragRetrievalService, embeddingService }, { id, rawText }) {
    const { chunkCount } = await ragRetrievalService.indexDocumentChunks(id, rawText ?? '', {
      requireCompleteEmbeddings: embeddingService.getReadiness().ready,
    });
    return `${chunkCount} chunk(s) repaired.`;
  },
  searchIndex({ documentStoreService }, { id }) {
    documentStoreService.reindexDocument(id);
    return 'Search index repaired.';
  },
};
