import { testOfKnownWords } from '../../domain/unified-search/document-texts.ts';
import { anyOf, groupExpression, phraseExpression } from '../../domain/unified-search/index-expressions.ts';
import type { DocumentPage } from '../../domain/unified-search/searchable-document.ts';
import { isDamagedSpelling, isFuzzy } from '../../domain/unified-search/term-groups.ts';
import type { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import type { PackedDocument } from '../../store/search/searched-documents.ts';
import type { DocumentIndex } from './document-index.ts';
import { EvidenceRepository } from './evidence-repository.ts';
import { ProjectedDocument } from './projected-document.ts';

export interface ProjectionOptions {
  /** Names the model whose vectors count; without one nothing is found by meaning. */
  readonly model: string;
  /** Documents that it refuses are left out altogether. */
  readonly accept?: (document: ProjectedDocument) => boolean;
}

/** The vault's documents as one search looks at them. */
export interface VaultProjection {
  readonly repository: EvidenceRepository<ProjectedDocument>;
  /** How many texts could not be opened; they counted as empty. */
  countUnreadablePages(): number;
}

/** Of more documents than these that changed since they were indexed, the others are searched as they were. */
const MOST_UNINDEXED = 300;

export function createVaultSearchRepository(
  snapshot: SearchSnapshot,
  { model, accept }: ProjectionOptions,
): VaultProjection {
  const pending = new Set(snapshot.listPendingDocumentIds());
  const unindexed = new Set(snapshot.listUnindexedDocumentIds(MOST_UNINDEXED));
  let unreadable = 0;
  const source = {
    isPending: (id: string) => pending.has(id),
    isReviewed: (id: string) => snapshot.isReviewed(id),
    listFactTexts: (id: string) => snapshot.listFactTexts(id),
    readPages(id: string): readonly DocumentPage[] {
      const texts = snapshot.readPages(id);
      unreadable += texts.unreadable;
      return texts.pages;
    },
  };
  const withCurrentRecord = (packed: PackedDocument): PackedDocument =>
    unindexed.has(packed.id)
      ? { ...packed, record: JSON.stringify(snapshot.makeSearchRecord(packed.id)) }
      : packed;

  const all = snapshot
    .listDocuments()
    .map((packed) => new ProjectedDocument(unindexed.size > 0 ? withCurrentRecord(packed) : packed, source));
  const documents = accept ? all.filter(accept) : all;
  return {
    repository: new EvidenceRepository(documents, {
      unexamined: documents.filter(({ isExamined }) => !isExamined).length,
      index: vaultIndex(snapshot, documents, unindexed),
      names: {
        owners: snapshot.listOwners(),
        providers: snapshot.listProviders(),
        roleValues: (field) => snapshot.listRoleValues(field),
      },
      vectorsNear: (vector) => (model ? snapshot.vectorsNear(model, vector) : []),
    }),
    countUnreadablePages: () => unreadable,
  };
}

function vaultIndex(
  { words }: SearchSnapshot,
  documents: readonly ProjectedDocument[],
  unknown: ReadonlySet<string>,
): DocumentIndex {
  const idsOf = (isMeant: (document: ProjectedDocument) => boolean) =>
    documents.filter(isMeant).map(({ id }) => id);
  const find = (expression: string) => (expression ? words.find(expression) : []);
  return {
    unknown,
    named: (filename) => [...find(phraseExpression(filename, 'file_name')), ...unknown],
    numbered: (identity) => idsOf((document) => document.mayHaveNumber(identity)),
    containing: (text) => [...find(phraseExpression(text)), ...unknown],
    holding(group) {
      const { term } = group;
      const spellings = isFuzzy(term)
        ? words.listWordsLike(term).filter((word) => isDamagedSpelling(term, word))
        : [];
      const isKnown = testOfKnownWords(group);
      return {
        byWords: [...find(groupExpression(group)), ...(isKnown ? idsOf(isKnown) : [])],
        bySpelling: find(anyOf(spellings)),
      };
    },
  };
}
