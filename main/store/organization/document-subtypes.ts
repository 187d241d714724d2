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

/** The metadata core of a `documents` row named `d` as it is stored: packed, so SQL sees little of it. */
export const STORED_CORE_EXPRESSION = `(
  SELECT core.content_json FROM document_annotations core WHERE core.id = ${newestAnnotationSql('metadata_core_v1')})`;

/**
 * The subtype, but NULL where the paper only speaks of that kind and no person said that it is one: where a paper belongs is
 * not told by a guess.
 */
export const SURE_SUBTYPE_EXPRESSION = `CASE WHEN d.is_subtype_guess = 1 THEN NULL ELSE ${SUBTYPE_EXPRESSION} END`;
