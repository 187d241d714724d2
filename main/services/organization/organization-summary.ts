import type {
  CollectionView,
  OrganizationGap,
  OrganizationHealthCard,
  OrganizationSummary,
} from '@korvano/shared/bridge/collections.ts';

/** How well the vault is in order, from the collections with their counts and the categories that wait for an answer. */
export function summarizeOrganization(
  collections: readonly Pick<CollectionView, 'slug' | 'kind' | 'documentCount'>[],
  suggestedLabelCount: number,
  now: Date,
): OrganizationSummary {
  const countOf = (slug: string) =>
    collections.find((collection) => collection.slug === slug)?.documentCount ?? 0;
  const actionCounts = {
    needsReview: countOf('needs-review'),
    metadataReview: countOf('metadata-review'),
    unclassified: countOf('unclassified'),
    expiring30: countOf('expiring-30'),
    expiring90: countOf('expiring-90'),
    missingExpiry: countOf('missing-expiry'),
    recentlyAdded: countOf('recently-added'),
    duplicates: countOf('duplicates'),
  };
  return {
    generatedAt: now.toISOString(),
    totalCollections: collections.length,
    suggestedLabelCount,
    actionCounts,
    systemCounts: Object.fromEntries(
      collections
        .filter(({ kind }) => kind === 'system')
        .map(({ slug, documentCount }) => [slug, documentCount]),
    ),
    healthCards: healthCards(actionCounts, suggestedLabelCount),
    gaps: coverageGaps(actionCounts, suggestedLabelCount),
  };
}

type Counts = OrganizationSummary['actionCounts'];

function healthCards(counts: Counts, suggestedLabelCount: number): OrganizationHealthCard[] {
  const cards: readonly (readonly [slug: string, label: string, count: number, detail: string])[] = [
    [
      'needs-review',
      'Collection Suggestions',
      Math.max(counts.needsReview, suggestedLabelCount),
      'Suggestions waiting for confirmation before Korvano files them with confidence.',
    ],
    [
      'metadata-review',
      'Document Details to Review',
      counts.metadataReview,
      'Extracted fields that still need a person to review — separate from classification suggestions.',
    ],
    [
      'unclassified',
      'Unclassified',
      counts.unclassified,
      'Documents without enough signal for a trusted category.',
    ],
    [
      'duplicates',
      'Duplicate Signals',
      counts.duplicates,
      'Only exact hash matches or very high-similarity relationships are counted here.',
    ],
    [
      'missing-expiry',
      'Missing Expiry',
      counts.missingExpiry,
      'Limited to IDs, policies, licenses, travel documents, and other expiry-relevant records.',
    ],
  ];
  return cards.map(([slug, label, count, detail]) => {
    const tone = count === 0 ? 'secure' : slug === 'missing-expiry' ? 'neutral' : 'warning';
    return { id: slug, label, count, tone, detail, collectionSlug: slug };
  });
}

function coverageGaps(counts: Counts, suggestedLabelCount: number): OrganizationGap[] {
  const gaps: readonly (readonly [
    id: string,
    severity: OrganizationGap['severity'],
    title: string,
    count: number,
    noun: string,
    need: string,
  ])[] = [
    [
      'classification-coverage',
      'medium',
      'Classification coverage needs review',
      counts.unclassified,
      'document',
      'still need stronger category evidence.',
    ],
    [
      'suggested-labels',
      'medium',
      'Human confirmation pending',
      suggestedLabelCount,
      'label suggestion',
      'should be accepted or rejected.',
    ],
    [
      'duplicate-cleanup',
      'high',
      'Duplicate cleanup available',
      counts.duplicates,
      'document',
      'have duplicate-level evidence.',
    ],
    [
      'expiry-readiness',
      'low',
      'Expiry readiness incomplete',
      counts.missingExpiry,
      'expiry-relevant document',
      'are missing expiry dates.',
    ],
  ];
  return gaps
    .filter(([, , , count]) => count > 0)
    .map(([id, severity, title, count, noun, need]) => ({
      id,
      severity,
      title,
      detail: `${count} ${noun}${count === 1 ? '' : 's'} ${need}`,
    }));
}
