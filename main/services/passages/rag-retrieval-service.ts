import type { PassageCitation, PassageRetrieval } from '@korvano/shared/bridge/document-questions.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SearchRankingService } from '../keyword-search/search-ranking-service.ts';
import { citeCredentials } from './cite-credentials.ts';
import { type ComposedAnswer, composeAnswer } from './compose-answer.ts';
import type { PassageEvidence } from './find-evidence.ts';
import { makePassages } from './index-passages.ts';
import type { PassageIndexOptions, PassageIndexResult, QuestionOptions } from './passage-types.ts';
import type { TextEmbedder } from './text-embedder.ts';

export interface PassageServices {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    'getListedDocument' | 'listChunksByDocument' | 'replaceDocumentChunksInTurns'
  >;
  readonly searchRankingService: Pick<SearchRankingService, 'findEvidence'>;
  /** Without one passages have no vectors. */
  readonly embeddingService?: TextEmbedder;
}

const DEFAULT_LIMIT = 8;
/** The answer may stand in one of several papers: that is a little less sure. */
const SEVERAL_DOCUMENTS = 0.95;

/** Cuts documents into passages, and answers questions with the sentences that come closest. */
export class RagRetrievalService {
  readonly #services: PassageServices;
  /** The latest indexing of each document that is being indexed. */
  readonly #latest = new Map<string, symbol>();

  constructor(services: PassageServices) {
    this.#services = services;
  }

  /**
   * Puts new passages in the place of the document's earlier ones; a blank text leaves it none. Of two that run at once
   * the one that began later stands.
   */
  async indexDocumentChunks(
    documentId: string,
    text: string,
    options: PassageIndexOptions = {},
  ): Promise<PassageIndexResult> {
    const id = documentId.trim();
    if (!id) throw new Error('Document id is required for chunk indexing.');
    const run = Symbol(id);
    this.#latest.set(id, run);
    try {
      const { documentStoreService: store, embeddingService } = this.#services;
      const { passages, isComplete, ...made } = await makePassages(text.trim(), embeddingService, options);
      const isLacking = !isComplete && options.requireCompleteEmbeddings === true;
      if (!isLacking || store.listChunksByDocument(id, 1).length === 0)
        await store.replaceDocumentChunksInTurns(id, passages, () => this.#latest.get(id) === run);
      if (isLacking)
        throw new Error(
          `Only ${made.embeddedCount} of ${passages.length} passages have vectors. ${made.warnings[0]}`,
        );
      return { ...made, documentId: id, chunkCount: passages.length };
    } finally {
      if (this.#latest.get(id) === run) this.#latest.delete(id);
    }
  }

  /** The evidence for a question, best first. */
  async retrieve(
    question: string,
    { limit = DEFAULT_LIMIT, filters = {}, metadataEntries = [] }: QuestionOptions = {},
  ): Promise<PassageRetrieval> {
    const asked = question.trim();
    const found = asked
      ? await this.#services.searchRankingService.findEvidence(asked, { limit, filters })
      : [];
    const fromPassages = found.flatMap((evidence) => this.#toCitation(evidence));
    const fromMetadata = citeCredentials(asked, metadataEntries);
    const citations = [...fromMetadata, ...fromPassages]
      .sort((left, right) => right.score - left.score)
      .slice(0, limit);
    const topScore = citations[0]?.score ?? 0;
    const documents = new Set(
      citations.filter(({ score }) => score === topScore).map((one) => one.documentId),
    );
    return {
      question: asked,
      retrievalConfidence: topScore * (documents.size > 1 ? SEVERAL_DOCUMENTS : 1),
      topScore,
      usedKeyword: fromPassages.length > 0,
      usedSemantic: fromPassages.some(({ semanticScore }) => semanticScore > 0),
      usedMetadata: fromMetadata.length > 0,
      citations,
    };
  }

  /** Declines (`abstained`) when nothing comes close. */
  async answerQuestion(question: string, options?: QuestionOptions): Promise<ComposedAnswer> {
    return composeAnswer(await this.retrieve(question, options));
  }

  #toCitation(evidence: PassageEvidence): PassageCitation[] {
    const document = this.#services.documentStoreService.getListedDocument(evidence.documentId);
    if (!document) return [];
    return [
      {
        citationId: `${evidence.documentId}:${evidence.chunkId}:${evidence.startOffset}`,
        documentId: evidence.documentId,
        documentName: document.originalName,
        documentStatus: document.status,
        docType: document.docType,
        chunkId: String(evidence.chunkId),
        chunkIndex: evidence.chunkIndex,
        pageLabel: evidence.pageLabel ?? '',
        sectionLabel: evidence.sectionLabel ?? '',
        startOffset: evidence.startOffset,
        endOffset: evidence.endOffset,
        quote: evidence.quote,
        textBefore: evidence.textBefore,
        textAfter: evidence.textAfter,
        score: evidence.score,
        semanticScore: evidence.semanticScore,
        keywordScore: evidence.score,
        source: 'chunk',
      },
    ];
  }
}
