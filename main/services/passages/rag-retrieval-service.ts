import type { PassageCitation, PassageRetrieval } from '@korvano/shared/bridge/document-questions.ts';
import { askedWords, isMeant } from '../../domain/answers/asked-words.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SearchRankingService } from '../keyword-search/search-ranking-service.ts';
import { type ComposedAnswer, composeAnswer } from './compose-answer.ts';
import type { PassageEvidence } from './find-evidence.ts';
import { makePassages } from './index-passages.ts';
import type {
  PassageIndexOptions,
  PassageIndexResult,
  PassageMetadataEntry,
  QuestionOptions,
} from './passage-types.ts';
import type { TextEmbedder } from './text-embedder.ts';

export interface PassageServices {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    'getListedDocument' | 'replaceDocumentChunksInTurns'
  >;
  readonly searchRankingService: Pick<SearchRankingService, 'findEvidence'>;
  /** Without one passages have no vectors. */
  readonly embeddingService?: TextEmbedder;
}

const DEFAULT_LIMIT = 8;
/** The answer may stand in one of several papers: that is a little less sure. */
const SEVERAL_DOCUMENTS = 0.95;

/** Cuts documents into passages, and answers questions with the sentences that say it. */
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
      const { passages, ...made } = await makePassages(text.trim(), this.#services.embeddingService, options);
      await this.#services.documentStoreService.replaceDocumentChunksInTurns(
        id,
        passages,
        () => this.#latest.get(id) === run,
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
    const fromMetadata = metadataEntries.flatMap((entry) => citeEntry(asked, entry));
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

  /** Declines (`abstained`) when nothing says it. */
  async answerQuestion(question: string, options?: QuestionOptions): Promise<ComposedAnswer> {
    return composeAnswer(await this.retrieve(question, options));
  }

  #toCitation(evidence: PassageEvidence): PassageCitation[] {
    const document = this.#services.documentStoreService.getListedDocument(evidence.documentId);
    if (!document) return [];
    return [
      {
        citationId: `${evidence.documentId}:${evidence.chunkId}`,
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
        quote: evidence.statement,
        score: evidence.share,
        semanticScore: evidence.semanticScore,
        keywordScore: evidence.share,
        source: 'chunk',
      },
    ];
  }
}

/** A credential answers a question that names it. */
function citeEntry(question: string, entry: PassageMetadataEntry): PassageCitation[] {
  const words = askedWords(question);
  const known = [entry.metadataLabel, entry.metadataValue, ...entry.aliases]
    .join(' ')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu);
  const named = words.filter((word) => known?.some((one) => isMeant(word, one)));
  const isNamed = named.some((word) =>
    entry.metadataLabel
      .toLowerCase()
      .split(/\P{L}+/u)
      .some((one) => isMeant(word, one)),
  );
  if (!isNamed) return [];
  const { document, documentId, chunkId, text } = entry;
  return [
    {
      citationId: `${documentId}:${chunkId}`,
      documentId,
      documentName: document.originalName,
      documentStatus: document.status ?? null,
      docType: document.docType ?? null,
      chunkId,
      chunkIndex: -1,
      pageLabel: '',
      sectionLabel: 'Metadata',
      startOffset: 0,
      endOffset: text.length,
      quote: entry.metadataValue,
      score: named.length / words.length,
      semanticScore: 0,
      keywordScore: 0,
      source: 'metadata',
      metadataLabel: entry.metadataLabel,
      metadataValue: entry.metadataValue,
    },
  ];
}
