import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { newestAnnotationSql } from '../newest-annotation-sql.ts';

/**
 * The subtype of a `documents` row named `d` ("PAN Card", "Degree certificate"), or NULL. Readings and reviews write it
 * to the metadata core; the fact is what only some reviews leave.
 */
export const SUBTYPE_EXPRESSION = `COALESCE(
  (SELECT NULLIF(TRIM(json_extract(core.content_json, '$.documentSubtype')), '')
   FROM document_annotations core WHERE core.id = ${newestAnnotationSql('metadata_core_v1')}),
  (SELECT NULLIF(TRIM(fact.value), '') FROM document_facts fact
   WHERE fact.document_id = d.id AND fact.fact_key = 'document_subtype'
   ORDER BY fact.updated_at DESC LIMIT 1))`;

/**
 * The same, but NULL where the paper only speaks of that kind and no person said that it is one: where a paper belongs is
 * not told by a guess.
 */
export const SURE_SUBTYPE_EXPRESSION = `CASE WHEN EXISTS (
  SELECT 1 FROM document_annotations core WHERE core.id = ${newestAnnotationSql('metadata_core_v1')}
    AND core.content_json ->> '$.fieldQuality.documentSubtype.status' = 'needs_review'
    AND NOT COALESCE(core.content_json ->> '$.fieldProvenance.documentSubtype.tier' = ${TIER.USER},
      core.content_json ->> '$.source' = 'manual_review', FALSE))
  THEN NULL ELSE ${SUBTYPE_EXPRESSION} END`;

/** What the metadata core of a `documents` row named `d` tells of its kind, in the core's own form, or NULL. */
export const KIND_READING_EXPRESSION = `(
  SELECT json_object(
    'source', core.content_json ->> '$.source',
    'documentProfile', json_object(
      'id', core.content_json ->> '$.documentProfile.id',
      'confidence', core.content_json ->> '$.documentProfile.confidence'),
    'fieldQuality', json_object('documentSubtype', json_object(
      'status', core.content_json ->> '$.fieldQuality.documentSubtype.status')),
    'fieldProvenance', json_object('documentSubtype', core.content_json -> '$.fieldProvenance.documentSubtype'))
  FROM document_annotations core WHERE core.id = ${newestAnnotationSql('metadata_core_v1')})`;
