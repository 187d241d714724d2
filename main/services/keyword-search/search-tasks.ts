import { ChunkRepository } from '../../store/chunk-repository.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { listedDocumentsById } from '../../store/documents-by-id.ts';
import { ColumnCipher } from '../../store/field-cipher.ts';
import { documentHits } from '../../store/search/document-hits.ts';
import { documentWords } from '../../store/search/document-words.ts';
import { listedDocuments } from '../../store/search/listed-documents.ts';
import { passageWords } from '../../store/search/passage-words.ts';
import { searchEntries } from '../../store/search/search-entries.ts';
import { readSearchIndexStats } from '../../store/search/search-index-stats.ts';
import type { TaskAnswers } from '../../workers/answer-tasks.ts';
import { findEvidence } from '../passages/find-evidence.ts';
import { documentChooser } from './chosen-documents.ts';
import { nameDocuments } from './find-documents.ts';
import { createKeywordSearch } from './keyword-search.ts';
import type { EvidenceTask, SearchTasks } from './search-messages.ts';

/** Everything that is searched for by words over one connection. */
export function createSearchTasks(db: DatabaseHandle): TaskAnswers<SearchTasks> {
  const readDocuments = listedDocuments(db);
  const readTrash = listedDocuments(db, 'trash');
  const hits = documentHits(db);
  const words = documentWords(db);
  const passages = passageWords(db);

  const evidence = ({ filters, now, allowedIds, ...request }: EvidenceTask) => {
    const { documents, entryOf } = readDocuments();
    const isChosen = documentChooser({ filters, now, allowedIds });
    /** What a person may call the document by. */
    const contextOf = (documentId: string) => {
      const entry = entryOf.get(documentId);
      const texts = entry === undefined ? undefined : words.textsOf([entry]).get(entry);
      if (!texts) return '';
      const owner = listedDocumentsById(db, [documentId]).get(documentId)?.ownerName;
      return [texts.title, texts.docType, texts.provider, owner].join(' ');
    };
    return findEvidence(
      passages,
      { ...request, documentIds: isChosen ? documents.filter(isChosen).map(({ id }) => id) : undefined },
      contextOf,
    ).filter(({ documentId }) => entryOf.has(documentId));
  };

  // The counts open nothing that is sealed.
  const repositories = {
    chunks: new ChunkRepository(db, new ColumnCipher(db, () => null)),
    search: searchEntries(db),
  };
  return {
    prepare: () => void readDocuments(),
    documents: createKeywordSearch(db, readDocuments, words),
    names: (search) =>
      nameDocuments({ hits, index: words, listed: search.isInTrash ? readTrash() : readDocuments() }, search),
    evidence,
    stats: (model) => readSearchIndexStats(db, repositories, model),
  };
}
