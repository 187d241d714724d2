import type { CollectionSuggestion, SuggestionQueueEntry } from '@korvano/shared/bridge/collections.ts';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { rankByDocumentFamily } from '@korvano/shared/organization/affinity-ranking.ts';
import { REASON_BY_BASIS } from '@korvano/shared/organization/built-in-collections.ts';
import {
  rankCollectionsForDocument,
  selectSuggestions,
} from '@korvano/shared/organization/collection-ranking.ts';
import { mergeSuggestions, type RuleSuggestion } from '@korvano/shared/organization/suggestion-merge.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { MembershipOrigin } from '../../store/organization/memberships.ts';
import { assertTextsReadable } from './document-filing.ts';
import {
  prepareSuggestions,
  proposableCollections,
  type SuggestionBuild,
  type SuggestionParts,
} from './suggestion-build.ts';

const SUGGESTIONS_SHOWN = 2;

/**
 * Proposes collections for documents: where the rules would file them, where others of their kind lie, and where those lie
 * that say much the same. Nothing is filed here, and what a person answered is not asked again.
 */
export class CollectionSuggestionService {
  readonly #parts: SuggestionParts;
  #embedding: Promise<number> | undefined;

  constructor(parts: SuggestionParts) {
    this.#parts = parts;
  }

  get #repository() {
    return this.#parts.documentStoreService.getOrganizationRepository();
  }

  /**
   * What is proposed for each document, without those that nothing is proposed for: a person can only answer a question. It
   * never waits for a model, and keeps the proposals with the documents.
   */
  async listSuggestionQueue(
    documents: readonly DocumentListRecord[],
    ruleSuggestions: ReadonlyMap<string, readonly RuleSuggestion[]>,
  ): Promise<SuggestionQueueEntry[]> {
    const build = await prepareSuggestions(this.#parts, { mayEmbed: false });
    const turns = new WorkInTurns();
    const proposed: SuggestionQueueEntry[] = [];
    for (const document of documents) {
      await turns.pauseWhenDue();
      assertTextsReadable(this.#parts.documentStoreService);
      const { id: documentId } = document;
      const suggestions = this.suggestionsFor(documentId, ruleSuggestions.get(documentId) ?? [], build);
      this.#repository.replaceSuggestedMemberships(documentId, suggestions.map(toStored));
      if (suggestions.length > 0) proposed.push({ documentId, document, suggestions });
    }
    return proposed;
  }

  /** At most two. */
  suggestionsFor(
    documentId: string,
    ruleSuggestions: readonly RuleSuggestion[],
    build: SuggestionBuild,
  ): CollectionSuggestion[] {
    const memberships = this.#repository.listMembershipSources(documentId);
    const byHand = memberships
      .filter(({ source }) => source === 'user')
      .map(({ collectionId }) => collectionId);
    const declined = new Set(this.#repository.listRejectedCollectionIds(documentId));
    // A document has one category: once it is known, others of its kind speak for a person's own collections alone.
    const ofRules = ruleSuggestions.map(({ collectionId }) => collectionId);
    const hasCategory = ofRules.length > 0 || isCategorized(memberships, build);
    const exclude = build.collections
      .filter(
        ({ id, kind }) =>
          byHand.includes(id) ||
          declined.has(id.toLowerCase()) ||
          (hasCategory && kind === 'system' && !ofRules.includes(id)),
      )
      .map(({ id }) => id);
    const membersOf = new Map(build.collections.map(({ id, memberLevels }) => [id, memberLevels]));
    const ofFamily = rankByDocumentFamily(
      documentId,
      build.collections,
      build.view,
      (id) => membersOf.get(id) ?? [],
    );
    const similar = selectSuggestions(this.#similarTo(documentId, build), {
      limit: SUGGESTIONS_SHOWN,
      excludeCollectionIds: exclude,
    });
    return mergeSuggestions(ruleSuggestions, similar, {
      affinitySuggestions: selectSuggestions(ofFamily, {
        limit: SUGGESTIONS_SHOWN,
        excludeCollectionIds: exclude,
      }),
      exclude,
      limit: SUGGESTIONS_SHOWN,
    });
  }

  /** For one document, with all that the model knows; writes nothing. */
  async suggestFor(documentId: string): Promise<CollectionSuggestion[]> {
    const id = documentId.trim();
    return id ? this.suggestionsFor(id, [], await prepareSuggestions(this.#parts, { mayEmbed: true })) : [];
  }

  /** Embeds what collections say of themselves, and tells how many could be. One run at a time, whoever asks. */
  async embedMissingDescriptions(): Promise<number> {
    this.#embedding ??= this.#embedDescriptions().finally(() => {
      this.#embedding = undefined;
    });
    return this.#embedding;
  }

  async #embedDescriptions(): Promise<number> {
    const { descriptionVectors, documentStoreService } = this.#parts;
    let embedded = 0;
    for (const { description } of proposableCollections(documentStoreService))
      if (descriptionVectors?.cachedVectorFor(description) === undefined)
        if (await descriptionVectors?.vectorFor(description)) embedded += 1;
    return embedded;
  }

  #similarTo(documentId: string, { collections, similarityFloor }: SuggestionBuild) {
    const vector = this.#repository.getEmbeddingForDocument(documentId)?.vector;
    if (!vector) return [];
    const byId = new Map(collections.map((collection) => [collection.id, collection]));
    return rankCollectionsForDocument(
      vector,
      collections.map(({ id, members, described }) => ({
        id,
        memberVectors: members.filter((member) => member.id !== documentId).map((member) => member.vector),
        descriptionVector: described?.vector,
      })),
      { similarityFloor, descriptionFloorFor: (id) => byId.get(id)?.described?.floor },
    ).map((match) => ({ ...match, name: byId.get(match.collectionId)?.name ?? '' }));
  }
}

/** Rules or the person have put it into a category. */
function isCategorized(
  memberships: readonly MembershipOrigin[],
  { collections }: Pick<SuggestionBuild, 'collections'>,
): boolean {
  const filed = memberships.filter(({ source }) => source !== 'ai').map(({ collectionId }) => collectionId);
  return collections.some(({ id, kind }) => kind === 'system' && filed.includes(id));
}

function toStored({ collectionId, basis, source, reason }: CollectionSuggestion) {
  const code = basis === 'review' ? REASON_BY_BASIS.document_type : REASON_BY_BASIS[basis];
  return { collectionId, reason: { reason: code, basis, source, ...(reason && { detail: reason }) } };
}
