import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import {
  collectionKeyOf,
  type DocumentDateField,
  expiryBucketOf,
  fieldConditionsOf,
  type SearchFilters,
  scopeOf,
} from '../domain/keyword-search/search-document-filters.ts';
import { expiringHorizonSql, expiryBucketSql, type SqlCondition } from './alert-date-sql.ts';
import type { SqlValue } from './db/database-handle.ts';
import { foldedSql } from './folded-sql.ts';
import { FOLDER_SUBTREE_SQL } from './folder-subtree.ts';

const DATE_COLUMNS: Readonly<Record<DocumentDateField, string>> = {
  issued: 'issue_date',
  expiry: 'expiry_date',
  renewal: 'renewal_date',
  statement_start: 'statement_period_start',
  statement_end: 'statement_period_end',
};

const NEEDS_REVIEW: SqlCondition = {
  sql: "LOWER(COALESCE(d.status, '')) = 'needs_review'",
  values: [],
};

/**
 * The live documents that the filters let through, as one condition over a `documents` row named `d`. Every
 * list and search of documents applies it, passages included, so that one filter has one answer.
 */
export function documentFilterSql(filters: SearchFilters = {}, now: Date = new Date()): SqlCondition {
  const asked = fieldConditionsOf(filters, now);
  const { dates, folderId, documentIds } = asked;
  const dateColumn = dates?.field ? `d.${DATE_COLUMNS[dates.field]}` : "''";
  const parts = ['d.deleted_at IS NULL'];
  const params: SqlValue[] = [];
  const add = (value: SqlValue | false, sql: string) => {
    if (value === false || value === null || value === '') return;
    parts.push(sql);
    params.push(value);
  };

  const addSlugs = (column: string, slugs: readonly string[]) => {
    if (slugs.length === 0) return;
    const { sql, values } = slugSql(column, slugs);
    parts.push(sql);
    params.push(...values);
  };

  addSlugs('d.doc_type', asked.docTypes);
  addSlugs('d.status', asked.statuses);
  addSlugs("COALESCE(NULLIF(d.source_type, ''), 'local')", asked.sources);
  add(documentIds && JSON.stringify(documentIds), 'd.id IN (SELECT value FROM json_each(?))');
  if (folderId === 'root') parts.push("COALESCE(d.folder_id, '') = ''");
  else add(folderId, `d.folder_id IN (${FOLDER_SUBTREE_SQL})`);
  add(asked.importedFrom, 'd.imported_at >= ?');
  add(asked.importedBefore, 'd.imported_at < ?');
  add(dates && dates.from, `SUBSTR(${dateColumn}, 1, 10) >= ?`);
  add(dates && dates.to, `(${dateColumn} <> '' AND SUBSTR(${dateColumn}, 1, 10) <= ?)`);
  add(foldCase(asked.providerContains), `INSTR(${foldedSql('d.provider_name')}, ?) > 0`);
  add(asked.currency, 'd.currency = ? COLLATE NOCASE');
  add(asked.amountMin, 'd.amount >= ?');
  add(asked.amountMax, 'd.amount <= ?');
  appendExpiryScopeAndCollectionFilters(parts, params, filters, localIsoDate(now));
  return { sql: parts.join(' AND '), values: params };
}

/**
 * Whether a column's `filterSlug` is one of the slugs. Nearly all are plain words of ours, which the database compares
 * by itself, many times faster.
 */
function slugSql(column: string, slugs: readonly string[]): SqlCondition {
  const isPlain = slugs.every((slug) => /^[ -~]*$/.test(slug));
  const compared = isPlain ? `${column} COLLATE NOCASE` : foldedSql(column);
  // A value may be stored with blanks.
  const values = slugs.flatMap((slug) => (slug.includes('_') ? [slug, slug.replaceAll('_', ' ')] : [slug]));
  return { sql: `${compared} IN (${values.map(() => '?').join(', ')})`, values };
}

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
