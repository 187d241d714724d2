import { documentPassesFilters } from '../../domain/keyword-search/document-filter.ts';
import { ChunkRepository } from '../../store/chunk-repository.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { ColumnCipher } from '../../store/field-cipher.ts';
import { documentWords } from '../../store/search/document-words.ts';
import { listedDocuments } from '../../store/search/listed-documents.ts';
import { passageWords } from '../../store/search/passage-words.ts';
import { readSearchIndexStats } from '../../store/search/search-index-stats.ts';
import { createSearchRepository } from '../../store/search-repository.ts';
import { findEvidence } from '../passages/find-evidence.ts';
import { asksForNothing, createKeywordSearch } from './keyword-search.ts';
import type { EvidenceTask, SearchTasks } from './search-messages.ts';

type Tasks = {
  readonly [Kind in keyof SearchTasks]: (
    request: SearchTasks[Kind]['request'],
  ) => SearchTasks[Kind]['answer'];
};

const OWNER = /^Owner \/ Subject: (.+)$/m;

/** Everything that is searched for over one connection. Each task runs from beginning to end without a pause. */
export function createSearchTasks(db: DatabaseHandle): Tasks {
  const readDocuments = listedDocuments(db);
  const words = documentWords(db);
  const passages = passageWords(db);

  const evidence = ({ filters, now, documentIds, ...request }: EvidenceTask) => {
    const { documents, entryOf } = readDocuments();
    const passes = asksForNothing(filters) ? null : documentPassesFilters(filters, now);
    const named = documentIds && new Set(documentIds);
    const allowed =
      passes || named
        ? documents.filter((one) => (!named || named.has(one.id)) && (!passes || passes(one)))
        : null;
    /** What a person may call the document by. */
    const contextOf = (documentId: string) => {
      const entry = entryOf.get(documentId);
      const texts = entry === undefined ? undefined : words.textsOf([entry]).get(entry);
      if (!texts) return '';
      return [texts.title, texts.docType, texts.provider, OWNER.exec(texts.facts)?.[1]].join(' ');
    };
    return findEvidence(
      passages,
      { ...request, documentIds: allowed?.map(({ id }) => id) },
      contextOf,
    ).filter(({ documentId }) => entryOf.has(documentId));
  };

  // The counts open nothing that is sealed.
  const repositories = {
    chunks: new ChunkRepository(db, new ColumnCipher(db, () => null)),
    search: createSearchRepository(db),
  };
  return {
    documents: createKeywordSearch(db, readDocuments, words),
    evidence,
    stats: (model) => readSearchIndexStats(db, repositories, model),
  };
}
