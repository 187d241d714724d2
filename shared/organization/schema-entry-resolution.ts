import { documentServesRegion, findDocumentsByTerm } from '../document-schema/document-catalogue.ts';
import type { DocumentCatalogueEntry } from '../document-schema/document-catalogue-types.ts';
import { compareIds } from './compare-ids.ts';

/** How many documents of a vault name a region beyond doubt. */
export interface RegionMix {
  readonly counts: ReadonlyMap<string, number>;
  /** The region that settles which of several documents of one name is meant. */
  readonly dominant?: string;
  readonly resolved: number;
}

export interface EntryResolution {
  readonly entry: DocumentCatalogueEntry;
  /** The name could mean other entries too. */
  readonly ambiguous: boolean;
  readonly reason: string;
}

/** What kind of document it is, the narrowest first. */
export interface DocumentLevels {
  readonly key: string;
  readonly profileId: string;
  readonly docType: string;
}

/** So many documents must name a region before it settles anything. */
export const MIN_REGION_EVIDENCE = 3;
const EVERYWHERE = '*';

/** Every entry of the catalogue that the subtype could mean. */
export function candidatesFor(subtype: string | null | undefined): readonly DocumentCatalogueEntry[] {
  const term = subtype?.trim();
  return term ? findDocumentsByTerm(term) : [];
}

/** Takes the subtypes of all documents; of regions that are equally frequent the first one leads. */
export function measureRegionMix(subtypes: readonly string[]): RegionMix {
  const counts = new Map<string, number>();
  let resolved = 0;
  const countOf = new Map<string, number>();
  for (const subtype of subtypes) countOf.set(subtype, (countOf.get(subtype) ?? 0) + 1);
  for (const [subtype, count] of countOf) {
    const [only, ...others] = candidatesFor(subtype);
    if (!only || others.length > 0) continue;
    resolved += count;
    for (const region of only.regions)
      if (region !== EVERYWHERE) counts.set(region, (counts.get(region) ?? 0) + count);
  }
  const most = Math.max(0, ...counts.values());
  const leading = [...counts].find(([, count]) => count === most)?.[0];
  return { counts, resolved, ...(leading && most >= MIN_REGION_EVIDENCE && { dominant: leading }) };
}

/** The entry that a vault's subtype means; nothing when the catalogue doesn't know it. */
export function resolveEntry(
  subtype: string | null | undefined,
  mix?: Pick<RegionMix, 'dominant'>,
): EntryResolution | undefined {
  const candidates = candidatesFor(subtype);
  const [first] = candidates;
  if (!first) return undefined;
  if (candidates.length === 1) return { entry: first, ambiguous: false, reason: 'only_match' };

  const universal = candidates.filter(({ regions }) => regions.includes(EVERYWHERE));
  const region = mix?.dominant;
  const regional = region
    ? candidates.filter((entry) => !universal.includes(entry) && documentServesRegion(entry, region))
    : [];
  if (regional.length > 0)
    return chosen(regional, regional.length === 1 ? `region_${region}` : `region_${region}_tied`);
  return universal.length > 0 ? chosen(universal, 'universal') : chosen(candidates, 'first_stable');
}

export function levelsOf(entry: DocumentCatalogueEntry): DocumentLevels;
export function levelsOf(entry: DocumentCatalogueEntry | undefined): DocumentLevels | undefined;
export function levelsOf(entry: DocumentCatalogueEntry | undefined): DocumentLevels | undefined {
  if (!entry) return undefined;
  // Papers that are of no type have nothing in common.
  const docType = entry.docType === 'Other' ? '' : entry.docType;
  return { key: entry.key, profileId: entry.profileId, docType };
}

/** The lowest key, so that the answer depends on no order. */
function chosen(entries: readonly DocumentCatalogueEntry[], reason: string): EntryResolution {
  const [entry] = entries.toSorted((a, b) => compareIds(a.key, b.key)) as [DocumentCatalogueEntry];
  return { entry, ambiguous: true, reason };
}
