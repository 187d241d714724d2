import { buildVaultCounts, explain, rankByAffinity, type VaultCounts } from './schema-affinity.ts';
import {
  type DocumentLevels,
  levelsOf,
  measureRegionMix,
  type RegionMix,
  resolveEntry,
} from './schema-entry-resolution.ts';

export interface SubtypeRow {
  readonly id: string;
  readonly subtype: string;
}

/** A vault's documents as the catalogue knows them. Those that it doesn't know are left out. */
export interface AffinityView {
  readonly levelsById: ReadonlyMap<string, DocumentLevels>;
  readonly mix: RegionMix;
  readonly vault: VaultCounts;
}

export interface MemberLevels {
  readonly id: string;
  readonly levels: DocumentLevels;
}

/** A collection in which documents of this kind lie. */
export interface DocumentFamilySuggestion {
  readonly collectionId: string;
  readonly name: string;
  readonly basis: 'document_family';
  readonly score: number;
  readonly reason: string;
}

export function buildAffinityView(rows: readonly SubtypeRow[]): AffinityView {
  const mix = measureRegionMix(rows.map(({ subtype }) => subtype));
  const levelsById = new Map(resolveRows(rows, mix).map(({ id, levels }) => [id, levels]));
  return { levelsById, mix, vault: buildVaultCounts(levelsById.values()) };
}

/** By the same view, so that a document is of the same kind as a member and as the one that is placed. */
export function resolveMemberLevels(rows: readonly SubtypeRow[], view: AffinityView): MemberLevels[] {
  return rows.flatMap((row) => {
    const levels = view.levelsById.get(row.id);
    return levels ? { id: row.id, levels } : resolveRows([row], view.mix);
  });
}

/** Best first; nothing for a document that the view doesn't have. */
export function rankByDocumentFamily(
  documentId: string,
  collections: readonly { readonly id: string; readonly name?: string }[],
  view: AffinityView,
  memberLevelsFor: (collectionId: string) => readonly MemberLevels[],
): DocumentFamilySuggestion[] {
  const candidate = view.levelsById.get(documentId);
  if (!candidate) return [];
  const compared = collections.map(({ id, name = '' }) => ({
    id,
    name,
    memberLevels: memberLevelsFor(id)
      .filter((member) => member.id !== documentId)
      .map(({ levels }) => levels),
  }));
  return rankByAffinity(candidate, compared, view.vault).map(({ collectionId, ...verdict }) => {
    const collection = compared.find(({ id }) => id === collectionId);
    return {
      collectionId,
      name: collection?.name ?? '',
      basis: 'document_family',
      score: verdict.score,
      reason: explain(verdict, collection?.memberLevels.length),
    };
  });
}

function resolveRows(rows: readonly SubtypeRow[], mix: RegionMix): MemberLevels[] {
  // Thousands of documents share a few subtypes.
  const known = new Map<string, DocumentLevels | undefined>();
  return rows.flatMap(({ id, subtype }) => {
    if (!known.has(subtype)) known.set(subtype, levelsOf(resolveEntry(subtype, mix)?.entry));
    const levels = known.get(subtype);
    return levels ? { id, levels } : [];
  });
}
