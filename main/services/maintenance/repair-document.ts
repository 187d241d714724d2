import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { PipelineStageStatus } from '@korvano/shared/documents/pipeline-status.ts';
import {
  SEARCH_NOT_PREPARED,
  SEARCH_READS_NOTHING,
  toUserFacingProcessingMessage,
} from '../../domain/processing-message.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentMetadataPreviewService } from '../document-metadata-preview/document-metadata-preview-service.ts';
import type { EmbeddingService } from '../local-models/embedding-service.ts';
import type { SmartOrganizationService } from '../organization/smart-organization-service.ts';
import type { RagRetrievalService } from '../passages/rag-retrieval-service.ts';
import { refreshPreview } from '../processing-queue/run/stored-preview.ts';

export interface RepairServices {
  readonly documentStoreService: DocumentStoreService;
  readonly ragRetrievalService: Pick<RagRetrievalService, 'indexDocumentChunks'>;
  readonly embeddingService: Pick<
    EmbeddingService,
    'embed' | 'getReadiness' | 'getModelSignature' | 'prepareDocumentSummaryInput'
  >;
  readonly metadataPreviewService: Pick<DocumentMetadataPreviewService, 'buildPreviewFromDocument'>;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'classifyDocument'>;
}

/** In the order in which they are made: each may rest on those before it. */
const REPAIRED_STAGES = ['embedding', 'chunks', 'searchIndex', 'preview', 'organization'] as const;
export type RepairedStage = (typeof REPAIRED_STAGES)[number];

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

const NO_MODEL = 'Search by meaning is not ready. Open Settings > Documents and repair the local setup.';
/** What is made of the text alone. */
const FROM_TEXT: readonly RepairedStage[] = ['embedding', 'chunks'];

/** Makes the last stages of a reading again from what is stored. One stage's failure stops no other. */
export async function repairDocumentIndexes(
  services: RepairServices,
  documentId: string,
  stages: readonly RepairedStage[] = REPAIRED_STAGES,
): Promise<DocumentRepair> {
  const { documentStoreService: store } = services;
  const id = documentId.trim();
  if (!id) throw new Error('Document id is required.');
  const document = store.getDocument(id);
  if (!document) throw new Error('Document not found.');
  const repaired: RepairedStage[] = [];
  const skipped: StageNote[] = [];
  const failed: StageNote[] = [];
  // Where a power cut undoes it, the same is made once more.
  const write = (stage: RepairedStage, status: PipelineStageStatus, detail: string) =>
    store.db.transactionInPassing(() => store.updatePipelineStage(id, stage, status, detail));

  for (const stage of REPAIRED_STAGES.filter((one) => stages.includes(one))) {
    if (FROM_TEXT.includes(stage) && !document.rawText?.trim()) {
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
        if (isVaultLockedError(error)) throw error;
        const reason = toUserFacingProcessingMessage(error, SEARCH_NOT_PREPARED);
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
    if (!embedding || embedding.vector.length === 0) throw new Error(SEARCH_READS_NOTHING);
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
  preview(services, { id }) {
    refreshPreview(services, id);
    return 'Document summary repaired.';
  },
  async organization({ smartOrganizationService }, { id }) {
    await smartOrganizationService.classifyDocument(id);
    return 'Smart organization updated.';
  },
};
