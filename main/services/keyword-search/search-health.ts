import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import { counted } from '@korvano/shared/text/counted.ts';
import type { SearchIndexStats } from '../../store/search/search-index-stats.ts';
import { NOT_CONFIGURED } from '../meaning/meaning-search.ts';
import type { TextEmbedder } from '../passages/text-embedder.ts';

/** What the counts mean, in sentences. */
export function searchHealthOf(
  { waitingDocuments, ...stats }: SearchIndexStats,
  readiness: ReturnType<TextEmbedder['getReadiness']> | undefined,
): SearchHealth {
  const {
    totalDocuments,
    indexedDocuments,
    chunkCount,
    missingEmbeddingDocuments,
    missingChunkDocuments,
    missingChunkEmbeddings,
    documentsMissingChunkEmbeddings,
  } = stats;
  const available = readiness?.ready === true;
  const unindexed = totalDocuments - indexedDocuments - waitingDocuments;
  const keywordIssues =
    unindexed > 0
      ? [`${counted(unindexed, 'document is', 'documents are')} not in the keyword index yet.`]
      : [];
  // The built-in model makes what is missing by itself, without anybody's repair.
  const isMending = readiness?.ready === true && readiness.isBuiltIn === true;
  const semanticIssues = [
    !isMending &&
      missingEmbeddingDocuments > 0 &&
      `${counted(missingEmbeddingDocuments, 'document is', 'documents are')} missing semantic embeddings.`,
    !isMending &&
      missingChunkDocuments > 0 &&
      `${counted(missingChunkDocuments, 'document is', 'documents are')} missing passage chunks.`,
    !isMending &&
      missingChunkEmbeddings > 0 &&
      `${counted(missingChunkEmbeddings, 'passage embedding')} across ${counted(documentsMissingChunkEmbeddings, 'document')} ${missingChunkEmbeddings === 1 ? 'needs' : 'need'} repair.`,
    !available && (readiness?.startupIssue || NOT_CONFIGURED),
  ].filter((issue) => typeof issue === 'string');
  const issues = [...keywordIssues, ...semanticIssues];
  return {
    ...stats,
    ok: issues.length === 0,
    semanticAvailable: available,
    keyword: {
      ok: keywordIssues.length === 0,
      totalDocuments,
      indexedDocuments,
      issues: keywordIssues,
    },
    semantic: {
      ok: semanticIssues.length === 0,
      available,
      missingEmbeddingDocuments,
      missingChunkDocuments,
      missingChunkEmbeddings,
      documentsMissingChunkEmbeddings,
      documentEmbeddingCoverage: coverageOf(totalDocuments, missingEmbeddingDocuments),
      chunkEmbeddingCoverage: coverageOf(chunkCount, missingChunkEmbeddings),
      issues: semanticIssues,
    },
    issues,
  };
}

/** A vault without anything to index has no gap. */
const coverageOf = (total: number, missing: number): number =>
  total > 0 ? Math.max(0, total - missing) / total : 1;
