/*
 * Gathers once what the documents of a listing are compared with: the proposable collections with
 * their member levels, sample vectors and description vectors, an affinity view over document
 * subtypes, and a similarity floor. prepareSuggestions first reads the subtypes and builds the
 * view, then measures each collection against it. One vector map serves both the description
 * sample and the members. The work pauses often, so the vault's readability is checked at the
 * start and again before the result is returned.
 */
import {
  type AffinityView,
  buildAffinityView,
  type MemberLevels,
  resolveMemberLevels,
} from '@korvano/shared/organization/affinity-ranking.ts';
import {
  NEVER_SUGGESTED_SLUGS,
  SUGGESTABLE_KINDS,
} from '@korvano/shared/organization/built-in-collections.ts';
import { compareVectors } from '@korvano/shared/organization/collection-ranking.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { CollectionPlace } from '../../store/organization/collections.ts';
import type { DocumentSubtype } from '../../store/organization/document-reads.ts';
import { DESCRIPTION_MIN_SAMPLE, measureDescriptionFloor, type Vector } from './description-floor.ts';
import type { CollectionDescriptionVectors } from './description-vectors.ts';
import { assertTextsReadable } from './document-filing.ts';
import type { RelationshipOperations } from './relationship-operations.ts';

export interface SuggestionParts {
  readonly documentStoreService: DocumentStoreService;
  readonly relationshipService?: Pick<RelationshipOperations, 'similarityFloor'>;
  readonly descriptionVectors?: CollectionDescriptionVectors;
}

/** A collection that may be proposed, with what documents are compared with. */
export interface ComparedCollection extends CollectionPlace {
  readonly memberLevels: readonly MemberLevels[];
  readonly members: readonly { readonly id: string; readonly vector: Vector }[];
  /** What its description says, and how close to that a document must be. */
  readonly described?: { readonly vector: Vector; readonly floor: number | undefined };
}

/** Everything that the documents of one listing have in common, read once. */
export interface SuggestionBuild {
  readonly collections: readonly ComparedCollection[];
  readonly view: AffinityView;
  readonly similarityFloor: number;
}

/**
 * Used when there is no relationship service, when it gives no floor, or when measuring fails for
 * a reason other than a locked vault.
 */
const FALLBACK_SIMILARITY_FLOOR = 0.86;
const MEMBER_SAMPLE_LIMIT = 40;
const DESCRIPTION_FLOOR_DOCUMENTS = 60;
/** The newest, which say enough of the kinds of paper that the vault holds. */
const VIEWED_DOCUMENTS = 5000;
/**
 * Pages of 250 up to 5000 make twenty reads, with a pause before each.
 */
const VIEWED_AT_ONCE = 250;

/** In turns that nobody feels. Throws `vault_locked` when the vault is locked meanwhile: vectors read as nothing then. */
export async function prepareSuggestions(
  parts: SuggestionParts,
  { mayEmbed }: { readonly mayEmbed: boolean },
): Promise<SuggestionBuild> {
  const { documentStoreService: store, relationshipService } = parts;
  assertTextsReadable(store);
  // Asked for anew at each use, so that no repository is held across a pause.
  const repository = () => store.getOrganizationRepository();
  const turns = new WorkInTurns();
  const vectors = new Map<string, Vector | undefined>();
  const readVectors = async (ids: readonly string[]) => {
    for (const id of ids) {
      // Tests for the key and not the value: a document without a vector is stored as undefined
      // and is not read a second time.
      if (vectors.has(id)) continue;
      await turns.pauseWhenDue();
      vectors.set(id, repository().getEmbeddingForDocument(id)?.vector);
    }
  };

  const subtypes: DocumentSubtype[] = [];
  for (let start = 0; start < VIEWED_DOCUMENTS; start += VIEWED_AT_ONCE) {
    await turns.pauseWhenDue();
    // A page that cannot be read adds nothing, and the next one is still tried.
    subtypes.push(...readOr([], () => repository().listDocumentSubtypes(VIEWED_AT_ONCE, start)));
  }
  // Building the view is one step that cannot be interrupted, so there is a pause on either side
  // of it.
  await turns.pauseWhenDue();
  const view = buildAffinityView(subtypes);
  await turns.pauseWhenDue();
  const sampled = repository().listEmbeddedDocumentIds(DESCRIPTION_FLOOR_DOCUMENTS);
  // With too few embedded documents no floor can be measured, so descriptions are left out for
  // every collection and members alone supply vectors.
  const judgesDescriptions = parts.descriptionVectors && sampled.length >= DESCRIPTION_MIN_SAMPLE;
  if (judgesDescriptions) await readVectors(sampled);

  const collections: ComparedCollection[] = [];
  for (const place of proposableCollections(store)) {
    await turns.pauseWhenDue();
    // If this read fails, the collection stays in the list without levels and can still be
    // compared by its members' vectors.
    const ofMembers = readOr([], () => repository().listMembershipSubtypes(place.id));
    const memberIds = repository()
      .listMembershipVectorSources(place.id, MEMBER_SAMPLE_LIMIT)
      .map(({ id }) => id);
    await readVectors(memberIds);
    // Without mayEmbed only an already cached vector is taken. A description that has none leaves
    // described off the collection, which is otherwise kept.
    const vector = judgesDescriptions
      ? mayEmbed
        ? await parts.descriptionVectors?.vectorFor(place.description)
        : parts.descriptionVectors?.cachedVectorFor(place.description)
      : null;
    // Members without a vector drop out: of 40 sources with 3 lacking one, 37 are compared. The
    // collection's own members are excluded from the floor's sample, so the floor is measured on
    // documents outside that member sample.
    collections.push({
      ...place,
      memberLevels: resolveMemberLevels(ofMembers, view),
      members: memberIds.flatMap((id) => {
        const member = vectors.get(id);
        return member ? { id, vector: member } : [];
      }),
      ...(vector && {
        described: {
          vector,
          floor: measureDescriptionFloor(vector, sampled, (id) => vectors.get(id), compareVectors, {
            exclude: memberIds,
          }),
        },
      }),
    });
  }
  const similarityFloor = await measuredFloor(relationshipService);
  // A lock during one of the pauses would leave vectors missing without an error; throwing here
  // keeps such a thin build from being used.
  assertTextsReadable(store);
  return { collections, view, similarityFloor };
}

export function proposableCollections(store: DocumentStoreService): CollectionPlace[] {
  return store
    .getOrganizationRepository()
    .listCollectionPlaces()
    .filter(({ kind, slug }) => SUGGESTABLE_KINDS.includes(kind) && !NEVER_SUGGESTED_SLUGS.includes(slug));
}

async function measuredFloor(relationships: SuggestionParts['relationshipService']): Promise<number> {
  try {
    return (await relationships?.similarityFloor()) ?? FALLBACK_SIMILARITY_FLOOR;
  } catch (error) {
    // A locked vault must reach the caller and not be mistaken for a floor that could not be
    // measured.
    if (isVaultLockedError(error)) throw error;
    return FALLBACK_SIMILARITY_FLOOR;
  }
}

/** One engine that fails leaves the others their say. */
function readOr<Result>(otherwise: Result, read: () => Result): Result {
  try {
    return read();
  } catch (error) {
    // Every error ends here, a locked vault included; for that case prepareSuggestions relies on
    // its own closing check.
    console.warn('[schema-affinity] could not read subtypes:', (error as Error)?.message);
    return otherwise;
  }
}
