import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { isDatabaseDamage } from '../../domain/disk-refusal.ts';
import { phraseExpression } from '../../domain/unified-search/index-expressions.ts';
import type { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import type { DocumentIndex } from './document-index.ts';
import { EvidenceRepository } from './evidence-repository.ts';
import type { ProjectedDocument } from './projected-document.ts';
import { VaultCorpus } from './vault-corpus.ts';

export interface ProjectionOptions {
  /** Documents that it refuses are left out altogether. */
  readonly accepts?: (document: ProjectedDocument) => boolean;
  /** Where days are counted; the computer's own zone when absent. */
  readonly timezone?: string;
}

/** The vault's documents as one search looks at them. */
export interface VaultProjection {
  readonly repository: EvidenceRepository<ProjectedDocument>;
  /** How many texts could not be opened; they counted as empty. */
  readonly countUnreadablePages: () => number;
  /** Whether the index of words could not be read, so that the texts themselves were looked through. */
  readonly isIndexDamaged: () => boolean;
}

export function createVaultSearchRepository(
  snapshot: SearchSnapshot,
  { accepts, timezone }: ProjectionOptions,
): VaultProjection {
  const corpus = new VaultCorpus(snapshot, timezone);
  let isIndexDamaged = false;
  const onDamage = () => {
    isIndexDamaged = true;
  };
  const repository = new EvidenceRepository(corpus, {
    ...(accepts && { accepts }),
    countUnexamined: () => snapshot.countUnexamined(),
    index: vaultIndex(snapshot, corpus.unindexed, onDamage),
    names: {
      owners: snapshot.listOwners(),
      providers: snapshot.listProviders(),
      roleValues: (field) => snapshot.listRoleValues(field),
    },
  });
  return {
    repository,
    countUnreadablePages: () => corpus.unreadablePages,
    isIndexDamaged: () => isIndexDamaged,
  };
}

/** The full-text index of the vault holds all that a document says, and the words for what is known of it. */
function vaultIndex(
  snapshot: SearchSnapshot,
  unknown: ReadonlySet<string>,
  onDamage: () => void,
): DocumentIndex {
  const { words } = snapshot;
  const find = (text: string) => {
    const expression = phraseExpression(text);
    if (!expression) return [];
    try {
      return words.find(expression);
    } catch (error) {
      if (!isDatabaseDamage(error)) throw error;
      onDamage();
      const [longest = ''] = wordsOf(text).toSorted((one, other) => other.length - one.length);
      return words.findInTexts(longest);
    }
  };
  return {
    named: (filename) => snapshot.listNamedIds(filename),
    // A word is no number, and would be looked for in every record.
    numbered: (identity) => (/\d/.test(identity) ? [...snapshot.listNumberedIds(identity), ...unknown] : []),
    containing: (text) => [...find(text), ...unknown],
  };
}
