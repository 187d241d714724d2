/*
 * Turns the values a document has now into display rows, lays them over the stored metadata
 * preview, and derives the presentation model from the result. buildMetadataDisplayModel is the
 * whole path: it has the preview rebuilt, hands it to buildMetadataPresentationModel, and returns
 * both together with the rows. The rows start as the pairs that the review shows; standingOf adds
 * category, confidence, source and status to each. The given preview is left as it is, because a
 * new object takes the changed lists.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { memberOf } from '@korvano/shared/json/records.ts';
import { fieldForKey } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import {
  buildMetadataPresentationModel,
  type MetadataPresentationModel,
} from '@korvano/shared/metadata/metadata-presentation/metadata-presentation-model.ts';
import type { Finding } from '@korvano/shared/metadata/notes.ts';
import type {
  MetadataPreview,
  PreviewFact,
  PreviewRow,
} from '@korvano/shared/metadata/records/metadata-preview.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { formatAmount } from '../../shared/formats.ts';
import { isUnclearDate, readFieldValue } from '../review/field-values.ts';
import { buildShownPairs, isCustomPair, type MetadataPair } from '../review/metadata-pairs.ts';

/** One value of a reviewed document, with where it comes from. */
export interface ReviewedFieldRow {
  /**
   * Ends in the pair's position, so two rows with the same key still differ.
   */
  readonly id: string;
  /** Empty for a detail of the person's own. */
  readonly fieldKey: string;
  readonly canonicalFieldKey: string;
  readonly label: string;
  readonly value: string;
  /**
   * Null when the quality states no number and its status is not in STATUS_CONFIDENCE.
   */
  readonly confidence: number | null;
  readonly source: string;
  readonly status: string;
  /**
   * 'manual_review' goes to a person's own details and to fields with a trusted value, 'extracted'
   * to the others.
   */
  readonly reason: 'manual_review' | 'extracted';
  readonly category: string;
  readonly categoryKey: string;
}

/**
 * Lifts the parts of the presentation model to the top level, except systemFields, which can be
 * reached only through presentationModel.
 */
export interface MetadataDisplayModel extends Omit<MetadataPresentationModel, 'systemFields'> {
  readonly preview: MetadataPreview;
  readonly reviewedFields: readonly ReviewedFieldRow[];
  readonly presentationModel: MetadataPresentationModel;
}

/** How sure a reading is that tells only its status. */
const STATUS_CONFIDENCE: Readonly<Record<string, number>> = {
  accepted: 0.9,
  estimated: 0.68,
  needs_review: 0.45,
};

/**
 * From the registry's category to the one a row carries; standingOf uses 'field' for a category
 * that is not listed.
 */
const CATEGORIES: Readonly<Record<string, string>> = {
  document: 'document',
  people_places: 'people',
  references: 'identifier',
  key_dates: 'date',
  optional_dates: 'date',
};

/** The days by which something may have to be done. */
const DAY_FACTS: readonly string[] = ['expiry_date', 'renewal_date', 'payment_due_date'];

export function buildReviewedFieldRows(detail: DocumentDetail): readonly ReviewedFieldRow[] {
  // A pair with a blank label or value gives no row but still uses up its position, so the numbers
  // in the ids can have gaps.
  return buildShownPairs(detail).flatMap((pair, position) => {
    const [label, value] = [pair.key.trim(), pair.value.trim()];
    if (!label || !value) return [];
    // The empty key is what marks a person's own detail further on: standingOf and the preview
    // rows both test for it.
    const fieldKey = isCustomPair(pair) ? '' : (pair.fieldKey ?? '');
    return {
      id: `reviewed_${rowKeyOf(pair, position)}_${position}`,
      fieldKey,
      canonicalFieldKey: fieldKey,
      label,
      value,
      ...standingOf(detail, fieldKey),
    };
  });
}

/**
 * Decides how far a value can be relied on. A person's own detail or a trusted field gets
 * confidence 1 and 'accepted' at once; the others go by the quality that the extraction stated.
 */
function standingOf(detail: DocumentDetail, fieldKey: string) {
  const category = CATEGORIES[metadataFieldRegistry.getField(fieldKey)?.category ?? ''] ?? 'field';
  const categories = { category, categoryKey: category };
  // The trusted values hold this one field under another name, so a lookup by its own key would
  // miss it.
  const confirmedKey = fieldKey === 'primaryIdentifier' ? 'primaryIdentifierValue' : fieldKey;
  const isTrusted = Object.hasOwn(detail.trustedMetadata?.fieldsWithValues ?? {}, confirmedKey);
  if (!fieldKey || isTrusted)
    return {
      ...categories,
      confidence: 1,
      source: fieldKey ? 'trusted_metadata_v1' : 'manual_review',
      status: 'accepted',
      reason: 'manual_review' as const,
    };
  // An unclear date needs review whatever quality was stated for it, and so gets 0.45 from
  // STATUS_CONFIDENCE.
  const stated: Finding | null | undefined = isUnclearDate(detail, fieldKey as MetadataFieldKey)
    ? { status: 'needs_review' }
    : memberOf(detail.metadataCore.fieldQuality, fieldKey);
  // The field has a value now, whatever was missing when its quality was judged.
  const quality: Finding = ['missing', 'not_found'].includes(stated?.status ?? '') ? {} : (stated ?? {});
  // An empty status counts as accepted too. A field once stated as 'missing' starts from an empty
  // quality here and ends as 'accepted', 0.9, 'metadata_core'.
  const status = quality.status || 'accepted';
  return {
    ...categories,
    confidence: quality.confidence ?? STATUS_CONFIDENCE[status] ?? null,
    source: quality.source || 'metadata_core',
    status,
    reason: 'extracted' as const,
  };
}

function rowKeyOf(pair: MetadataPair, position: number): string {
  // A person's own detail has no field key, so its label in comparable form serves, with
  // underscores for spaces, or the position when nothing is left of the label.
  if (!isCustomPair(pair)) return pair.fieldKey ?? '';
  return `custom_${comparableAnyScript(pair.key).replaceAll(' ', '_') || position}`;
}

/**
 * The stored preview with the values that the document has now: one row for each field, under the name that the
 * review gives it.
 */
export function buildReviewedMetadataPreview(
  preview: MetadataPreview,
  detail: DocumentDetail,
): MetadataPreview {
  // The stored rows serve only to find evidence again. If two share a key, the later one wins.
  const stored = new Map((preview.aiSummaryFields ?? []).map((row) => [row.fieldKey ?? row.id, row]));
  const rows = buildReviewedFieldRows(detail);
  // The amount is written with its currency, so a currency row beside it would say the same twice.
  const hasAmount = rows.some(({ fieldKey }) => fieldKey === 'amount');
  // Facts go when a person entered them, when they repeat a field, or when they name a day that
  // equals the declined date. A total that stays is written as an amount, or keeps its own text
  // when formatting gives nothing.
  return {
    ...preview,
    // They repeat the fields, and a person's own word under another name would look like a second one.
    importantDates: [],
    identifiers: [],
    facts: preview.facts
      .filter((fact) => fact.source !== 'manual_review' && !repeatsField(fact, detail))
      .filter(({ factKey, value }) => !(DAY_FACTS.includes(factKey ?? '') && value === detail.declinedDate))
      .map((fact) =>
        fact.factKey === 'total_due'
          ? { ...fact, value: formatAmount(numberOf(fact.value), detail.currency) || fact.value }
          : fact,
      ),
    aiSummaryFields: rows
      .filter(({ fieldKey }) => !(hasAmount && fieldKey === 'currency'))
      .map((row): PreviewRow => {
        const before = stored.get(row.fieldKey);
        // Evidence speaks for the value it was found with, so it is carried over only while the
        // two values are the same in comparable form. A corrected value loses it.
        const isSame = comparableAnyScript(before?.value) === comparableAnyScript(row.value);
        return {
          id: row.fieldKey || row.id,
          fieldKey: row.fieldKey,
          label: row.label,
          value: (row.fieldKey === 'amount' && formatAmount(detail.amount, detail.currency)) || row.value,
          source: row.source,
          confidence: row.confidence,
          status: row.status,
          ...(isSame && before?.evidence ? { evidence: before.evidence } : {}),
        };
      }),
  };
}

/**
 * What a bill asks for, and until when, is its amount and its last day to pay under other names. The document's own number is as
 * sure as the field that holds it.
 */
function repeatsField({ factKey, label, category, value }: PreviewFact, detail: DocumentDetail): boolean {
  // Identifier facts are settled here, by the primary identifier alone; another number in the
  // document stays a fact of its own.
  if (category === 'identifier')
    return comparableAnyScript(value) === comparableAnyScript(detail.primaryIdentifierValue);
  // Compared as numbers, so a different way of writing the same total still counts as a repeat,
  // while a total that differs is kept.
  if (factKey === 'total_due') return numberOf(value) === detail.amount;
  // Either the key or the label may name the payment date. The value is brought to ISO form if it
  // can be read in one way only; otherwise its text is compared as it stands.
  return (
    [factKey, label].some((name) => fieldForKey(name) === 'paymentDueDate') &&
    (toUnambiguousIsoDate(value) ?? value) === readFieldValue(detail, 'paymentDueDate')
  );
}

export function buildMetadataDisplayModel({
  detail,
  metadataPreview,
  debugMode = false,
}: {
  readonly detail: DocumentDetail;
  readonly metadataPreview: MetadataPreview;
  readonly debugMode?: boolean;
}): MetadataDisplayModel {
  // Must come before the presentation model, which would otherwise group and judge the stored
  // values instead of the present ones.
  const preview = buildReviewedMetadataPreview(metadataPreview, detail);
  const presentationModel = buildMetadataPresentationModel({ metadataPreview: preview, debugMode });
  const { summaryFields, confidenceGroups, reviewFields, missingFields, debugFields } = presentationModel;
  return {
    preview,
    reviewedFields: buildReviewedFieldRows(detail),
    presentationModel,
    summaryFields,
    confidenceGroups,
    reviewFields,
    missingFields,
    debugFields,
  };
}
