import { compareIds } from './compare-ids.ts';
import type { DocumentLevels } from './schema-entry-resolution.ts';

export type AffinityLevel = keyof DocumentLevels;

/** How often each value occurs in a vault, at each level. */
export interface VaultCounts {
  readonly counts: Readonly<Record<AffinityLevel, ReadonlyMap<string, number>>>;
  readonly total: number;
}

/** Why a collection fits a document: more of its kind lie there than chance would have it. */
export interface AffinityVerdict {
  readonly level: AffinityLevel;
  readonly value: string;
  /** The members of the same kind. */
  readonly shared: number;
  /** How many times as frequent the kind is there as in the vault. */
  readonly lift: number;
  readonly concentration: number;
  readonly via: 'lift' | 'concentration';
  readonly score: number;
  readonly weight: number;
}

export interface AffinityRow extends AffinityVerdict {
  readonly collectionId: string;
}

/** Counted once for each distinct value, so that the lift of a single member stays finite. */
export const ALPHA = 0.5;
export const LEVEL_WEIGHT: Readonly<Record<AffinityLevel, number>> = { key: 1, profileId: 0.6, docType: 0.3 };
/** The narrowest kind first: the first that is enough decides alone. */
export const LEVELS: readonly AffinityLevel[] = ['key', 'profileId', 'docType'];
export const MIN_SUPPORT = 2;
export const MIN_LIFT = 2;
/** For a single member, and only of the very same kind. */
export const SOLO_KEY_LIFT = 3;
export const MIN_CONCENTRATION = 0.6;
export const CONCENTRATION_LEVELS: readonly AffinityLevel[] = ['key', 'profileId'];
/** A kind that fills the vault is concentrated everywhere. */
export const MAX_VAULT_SHARE_FOR_CONCENTRATION = 0.4;

const NOUNS: Readonly<Record<AffinityLevel, string>> = {
  key: 'the same kind of document',
  profileId: 'records of this kind',
  docType: 'documents of this type',
};

export function buildVaultCounts(allLevels: Iterable<DocumentLevels | null | undefined>): VaultCounts {
  const counts = {
    key: new Map<string, number>(),
    profileId: new Map<string, number>(),
    docType: new Map<string, number>(),
  };
  let total = 0;
  for (const levels of allLevels) {
    if (!levels) continue;
    total += 1;
    for (const level of LEVELS) {
      const value = levels[level];
      if (value) counts[level].set(value, (counts[level].get(value) ?? 0) + 1);
    }
  }
  return { counts, total };
}

/** Nothing when the collection doesn't stand out. The members must not include the document. */
export function scoreCollection(
  candidate: DocumentLevels | null | undefined,
  members: readonly DocumentLevels[],
  counts: VaultCounts['counts'],
  vaultTotal: number,
): AffinityVerdict | undefined {
  if (!candidate || members.length === 0) return undefined;
  const total = Math.max(1, vaultTotal);
  let rejectedSupport = 0;
  for (const level of LEVELS) {
    const value = candidate[level];
    const shared = value ? members.filter((member) => member[level] === value).length : 0;
    // The same few members are not judged again at a weaker level.
    if (shared <= rejectedSupport) continue;
    const distinct = Math.max(1, counts[level].size);
    const inVault = counts[level].get(value) ?? 0;
    const shareHere = (shared + ALPHA) / (members.length + ALPHA * distinct);
    const lift = shareHere / ((inVault + ALPHA) / (total + ALPHA * distinct));
    const concentration = shared / members.length;
    const isConcentrated =
      shared >= MIN_SUPPORT &&
      CONCENTRATION_LEVELS.includes(level) &&
      concentration >= MIN_CONCENTRATION &&
      lift >= 1 &&
      inVault / total < MAX_VAULT_SHARE_FOR_CONCENTRATION;
    const isLifted = shared >= MIN_SUPPORT ? lift >= MIN_LIFT : level === 'key' && lift >= SOLO_KEY_LIFT;
    if (isLifted || isConcentrated) {
      const weight = LEVEL_WEIGHT[level];
      const via = isLifted ? 'lift' : 'concentration';
      return { level, value, shared, lift, concentration, via, score: lift * weight, weight };
    }
    rejectedSupport = shared;
  }
  return undefined;
}

/** The collections that stand out for the document, best first. */
export function rankByAffinity(
  candidate: DocumentLevels | null | undefined,
  collections: readonly { readonly id: string; readonly memberLevels: readonly DocumentLevels[] }[],
  vault: VaultCounts = buildVaultCounts([]),
): AffinityRow[] {
  return collections
    .flatMap(({ id, memberLevels }) => {
      const verdict = scoreCollection(candidate, memberLevels, vault.counts, vault.total);
      return verdict ? { collectionId: id, ...verdict } : [];
    })
    .sort((a, b) => b.score - a.score || compareIds(a.collectionId, b.collectionId));
}

/** The evidence as a count that a reader can check. */
export function explain(
  verdict: Pick<AffinityVerdict, 'level' | 'shared'> | null | undefined,
  total?: number,
  labels: Partial<Readonly<Record<AffinityLevel, string>>> = {},
): string {
  if (!verdict) return '';
  const { level, shared } = verdict;
  const of = total && Number.isFinite(total) && total > 0 ? ` of ${total}` : '';
  const [plural, verb] = shared === 1 ? ['', 'is'] : ['s', 'are'];
  return `${shared}${of} document${plural} here ${verb} ${labels[level] ?? NOUNS[level]}`;
}
