import { foldCase } from '@korvano/shared/text/fold-case.ts';
import {
  collectionKeyOf,
  expiryBucketOf,
  type SearchFilters,
  scopeOf,
} from '../domain/search-document-filters.ts';
import { expiringHorizonSql, expiryBucketSql, type SqlCondition } from './alert-date-sql.ts';
import type { SqlValue } from './db/database-handle.ts';

const NEEDS_REVIEW: SqlCondition = {
  sql: "(LOWER(COALESCE(d.status, '')) = 'needs_review' OR COALESCE(d.review_required, 0) = 1)",
  values: [],
};

/**
 * Adds the conditions of the expiry, scope and collection filters to a query over a `documents` row named
 * `d`, and their values in the same order. The scope `recent` is left to the caller. `today` is the local
 * date, YYYY-MM-DD.
 */
export function appendExpiryScopeAndCollectionFilters(
  parts: string[],
  params: SqlValue[],
  filters: SearchFilters,
  today: string,
): void {
  const bucket = expiryBucketOf(filters);
  const scope = scopeOf(filters);
  const collectionKey = collectionKeyOf(filters);
  const conditions = [
    bucket !== null && expiryBucketSql(bucket, today),
    scope === 'needs_review' && NEEDS_REVIEW,
    scope === 'expiring' && expiringHorizonSql(today),
    collectionKey !== null && collectionMembershipSql(collectionKey),
  ];
  for (const condition of conditions) {
    if (!condition) continue;
    parts.push(condition.sql);
    params.push(...condition.values);
  }
}

/** The documents filed in the collection with that id, slug or name; a suggestion is not a filing. */
export function collectionMembershipSql(collectionKey: string): SqlCondition {
  const folded = foldCase(collectionKey);
  return {
    sql: `d.id IN (
      SELECT membership.document_id FROM collection_memberships membership
      JOIN smart_collections collection ON collection.id = membership.collection_id
      WHERE membership.source IS NOT 'ai'
        AND (collection.id = ? OR fold_case(collection.slug) = ? OR fold_case(collection.name) = ?)
    )`,
    values: [collectionKey, folded, folded],
  };
}
