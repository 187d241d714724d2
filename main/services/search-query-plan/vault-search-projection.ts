import { phraseExpression } from '../../domain/unified-search/index-expressions.ts';
import type { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import type { DocumentIndex } from './document-index.ts';
import { EvidenceRepository } from './evidence-repository.ts';
import type { ProjectedDocument } from './projected-document.ts';
import { VaultCorpus } from './vault-corpus.ts';

export interface ProjectionOptions {
  /** Documents that it refuses are left out altogether. */
  readonly accepts?: (document: ProjectedDocument) => boolean;
}

/** The vault's documents as one search looks at them. */
export interface VaultProjection {
  readonly repository: EvidenceRepository<ProjectedDocument>;
  /** How many texts could not be opened; they counted as empty. */
  readonly countUnreadablePages: () => number;
}

export function createVaultSearchRepository(
  snapshot: SearchSnapshot,
  { accepts }: ProjectionOptions,
): VaultProjection {
  const corpus = new VaultCorpus(snapshot);
  const repository = new EvidenceRepository(corpus, {
    ...(accepts && { accepts }),
    countUnexamined: () => snapshot.countUnexamined(),
    index: vaultIndex(snapshot, corpus.unindexed),
    names: {
      owners: snapshot.listOwners(),
      providers: snapshot.listProviders(),
      roleValues: (field) => snapshot.listRoleValues(field),
    },
  });
  return { repository, countUnreadablePages: () => corpus.unreadablePages };
}

/** The full-text index of the vault holds all that a document says, and the words for what is known of it. */
function vaultIndex(snapshot: SearchSnapshot, unknown: ReadonlySet<string>): DocumentIndex {
  const { words } = snapshot;
  const find = (expression: string) => (expression ? words.find(expression) : []);
  return {
    named: (filename) => snapshot.listNamedIds(filename),
    // A word is no number, and would be looked for in every record.
    numbered: (identity) => (/\d/.test(identity) ? [...snapshot.listNumberedIds(identity), ...unknown] : []),
    containing: (text) => [...find(phraseExpression(text)), ...unknown],
  };
}
