/*
 * Reduces metadata rows in two independent ways. One folds rows that state the same fact, using a
 * key built from caption, category and value plus a search for near matches among the entries kept
 * so far. The other joins rows under one caption and lists their distinct values. Rows with a
 * custom label get keys of their own, so they are not mixed with the built-in captions, and
 * reviewed rows are preferred in both ways, with exceptions for owners and fields of several
 * values.
 */
import { editDistance } from '../../text/edit-distance.ts';
import { textOf } from '../../text/text-forms.ts';
import { fieldForKey } from '../canonical-fact-key.ts';
import { coerceAmount } from '../value-coercion.ts';
import {
  buildFactDedupeKey,
  canonicalFactLabel,
  canonicalFieldKeyOf,
  comparableValue,
  displayValue,
  groupOf,
  hasCustomLabel,
  isOfNumbers,
  isReviewed,
  labelPriority,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
  statedConfidence,
} from './captions.ts';
import { canonicalMetadataDateValue } from './dates.ts';
import type { GroupedValue, MetadataRow } from './metadata-row.ts';
import { chooseOwnerDisplayRow, isOwnerCaption, ownerValueParts } from './owners.ts';
import { canonicalPlaceValue, isSamePlace, locationLabelPriority, placeComparisonValue } from './places.ts';

/** Fields of which a document may hold several values that are all true. */
const MULTI_VALUE_FIELDS = new Set([
  'beneficiaryName',
  'nomineeName',
  'parentGuardianName',
  'spouseName',
  'partyName',
  'signerName',
]);
/** Captions that don't say which number follows. */
const PLAIN_NUMBER = /^(?:(?:document |unique document )?number|(?:primary )?identifier|id)$/;
const GROUPED_BY_CATEGORY = new Set(['people', 'organization', 'contact']);

type KeyedRow = PresentedRow & Partial<Pick<MetadataRow, 'categoryKey' | 'semanticRole'>>;

/** The key of what a row states; rows with one key state the same. Empty when it states nothing. */
export function metadataDedupeKey(row: KeyedRow): string {
  if (hasCustomLabel(row)) {
    const [label, value] = [normalizeComparableText(row.label), comparableValue(row)];
    // An empty label or value makes the whole key empty, which sends the caller to its fallback
    // keys.
    return label && value && `manual:${label}:${value}`;
  }
  const group = groupOf(row.label);
  const key = textOf(row.canonicalFieldKey) || group?.key || canonicalFactLabel(row.label);
  if (row.categoryKey === 'date') {
    // A date that cannot be read does not end here: the row falls through to the general key made
    // from its value.
    const date = canonicalMetadataDateValue(row.normalizedValue || row.rawValue || row.value);
    if (date) return `date:${key}:${date}`;
  }
  // "Amount: $742.00" and "Primary Amount: 742 USD" are one.
  const amount = row.categoryKey === 'financial' ? coerceAmount(row.value) : null;
  // The test is against null, so an amount of zero still gets a financial key.
  if (amount !== null) return `financial:${fieldForKey(row.label) ?? key}:${amount}`;
  const value = comparableValue(row);
  if (!value) return '';
  if (row.categoryKey === 'identifier') return key ? `identifier:${key}:${value}` : `identifier:${value}`;
  if (row.categoryKey === 'location')
    return `location:${row.semanticRole || key}:${canonicalPlaceValue(placeComparisonValue(row)) || value}`;
  // When the caption belongs to no known group, the category takes its place in the key, so one
  // name under two unfamiliar people captions is still one fact.
  const isGrouped = row.categoryKey && GROUPED_BY_CATEGORY.has(row.categoryKey) && !group;
  return `${isGrouped ? row.categoryKey : key}:${value}`;
}

/** Folds rows that report one fact into one, in the order in which each fact came first. */
export function mergeEquivalentRows(rows: readonly MetadataRow[]): MetadataRow[] {
  const entries = new Map<string, MetadataRow>();
  for (const row of rows) {
    const ownKey =
      metadataDedupeKey(row) ||
      buildFactDedupeKey(row) ||
      `${canonicalFactLabel(row.label)}:${normalizeComparableText(row.value)}`;
    // A near match takes precedence over the row's own key. The entry stays under the key it was
    // first stored with, even if a later row comes to represent it, and setting a key that exists
    // keeps its place in the map, which preserves the order.
    const key = findEquivalentMetadataRowKey(entries, row) ?? ownKey;
    const entry = entries.get(key);
    entries.set(key, entry ? mergeMetadataRows(entry, row) : row);
  }
  return [...entries.values()];
}

/** Joins the rows under one caption; a caption is shown once. */
export function groupRowsByLabel<Row extends PresentedRow>(rows: readonly Row[]): Row[] {
  const groups = new Map<string, Row[]>();
  for (const [index, row] of rows.entries()) {
    // The index gives each row without a caption a key of its own; otherwise unrelated unnamed
    // rows would be joined.
    const key = hasCustomLabel(row)
      ? `manual:${normalizeComparableText(row.label)}`
      : canonicalFactLabel(row.label) || `unnamed:${index}`;
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return [...groups.values()].map(joinRows);
}

/** A document has one issuer, so two readings of it are one entry; it may have two beneficiaries, and numbers of several names. */
function findEquivalentMetadataRowKey(
  entries: ReadonlyMap<string, MetadataRow>,
  row: MetadataRow,
): string | undefined {
  if (hasCustomLabel(row)) return undefined;
  const group = groupOf(row.label);
  for (const [key, entry] of entries) {
    if (hasCustomLabel(entry)) continue;
    if (group && groupOf(entry.label) === group) {
      const value = comparableValue(row);
      const isSame = value !== '' && value === comparableValue(entry);
      // For a group of numbers a different value counts as the same only if it looks misread.
      // Other groups hold one value unless they are listed as multi-value, so there a second
      // reading joins the entry even when the values differ.
      const isOnlyOne = isOfNumbers(group) ? isReadTwice(entry, row) : !MULTI_VALUE_FIELDS.has(group.key);
      if (isSame || isOnlyOne) return key;
      continue;
    }
    // Captions of different groups can still name one place, so here the addresses or generic
    // captions decide.
    if (entry.categoryKey === 'location' && isSamePlace(entry, row)) return key;
  }
  return undefined;
}

/** A number with a name may be read again under a plain caption, with a character misread. */
function isReadTwice(one: PresentedRow, other: PresentedRow): boolean {
  const isPlain = [one, other].some(({ label }) => PLAIN_NUMBER.test(canonicalFactLabel(label)));
  // Exactly one edit is allowed: "AB1234" and "AB1284" are one number if either caption is plain,
  // but stay two if both captions name their number.
  return isPlain && editDistance(comparableValue(one), comparableValue(other)) === 1;
}

function mergeMetadataRows(existing: MetadataRow, incoming: MetadataRow): MetadataRow {
  const representative = representsBoth(existing, incoming) ? incoming : existing;
  // Lower reliability numbers are better, and confidence only breaks a tie. This picks the source
  // label alone, so the label can come from a different row than the value does.
  const isMoreReliable =
    incoming.sourceReliability < existing.sourceReliability ||
    (incoming.sourceReliability === existing.sourceReliability &&
      (incoming.confidence || -1) > (existing.confidence || -1));
  // Unknown confidences are removed first, because the maximum of an empty list would be minus
  // infinity instead of null.
  const confidences = [existing.confidence, incoming.confidence].filter((known) => known !== null);
  return {
    ...representative,
    confidence: confidences.length > 0 ? Math.max(...confidences) : null,
    sourceGroups: [...new Set([...existing.sourceGroups, ...incoming.sourceGroups])],
    status: [existing.status, incoming.status].includes('needs_review')
      ? 'needs_review'
      : existing.status || incoming.status,
    sourceLabel: (isMoreReliable ? incoming : existing).sourceLabel,
    sourceReliability: Math.min(existing.sourceReliability, incoming.sourceReliability),
    sourcePriority: Math.min(existing.sourcePriority, incoming.sourcePriority),
    categoryOrder: Math.min(existing.categoryOrder, incoming.categoryOrder),
  };
}

/** Whether the incoming row stands for both: what a person reviewed, then the better caption, then the better source. */
function representsBoth(existing: MetadataRow, incoming: MetadataRow): boolean {
  if (isReviewed(existing) !== isReviewed(incoming)) return isReviewed(incoming);
  const group = groupOf(existing.label);
  const isOneGroup = group !== undefined && group === groupOf(incoming.label);
  const areLocations = existing.categoryKey === 'location' && incoming.categoryKey === 'location';
  // Each difference is positive when the incoming row is better, which is why confidence is
  // subtracted the other way round. The first one that isn't zero decides: equal captions with
  // source priorities 3 and 2 give 1, so the incoming row wins. If all are zero the existing row
  // stays.
  const preferences = [
    isOneGroup ? labelPriority(existing.label) - labelPriority(incoming.label) : 0,
    areLocations ? locationLabelPriority(existing.label) - locationLabelPriority(incoming.label) : 0,
    existing.sourcePriority - incoming.sourcePriority,
    existing.sourceReliability - incoming.sourceReliability,
    (incoming.confidence ?? -1) - (existing.confidence ?? -1),
  ];
  return (preferences.find((difference) => difference !== 0) ?? 0) > 0;
}

function joinRows<Row extends PresentedRow>(rows: readonly Row[]): Row {
  const [first] = rows as readonly [Row, ...Row[]];
  if (rows.length === 1) return first;
  // Owners are settled before the check for reviewed rows, and only the first name is kept: "Anand
  // Rao and Sita Rao" becomes "Anand Rao". A single row has already been returned above with its
  // value untouched.
  if (isOwnerCaption(first.label)) {
    const owner = chooseOwnerDisplayRow(rows) ?? first;
    const value = ownerValueParts(owner.value)[0] ?? displayValue(owner.value);
    return { ...owner, label: 'Document Owner', value };
  }
  // In a field of several values a reviewed row does not displace the others, since they may be
  // true as well.
  const reviewed = rows.find(isReviewed);
  if (reviewed && !MULTI_VALUE_FIELDS.has(canonicalFieldKeyOf(first.label)))
    return { ...reviewed, value: displayValue(reviewed.value) };
  return joinValues(rows);
}

function joinValues<Row extends PresentedRow>(rows: readonly Row[]): Row {
  // Of a paper's numbers its own is the first.
  const areNumbers = rows.every((row) => row.canonicalFieldKey === 'primaryIdentifier');
  // The copy protects the caller's array. Equal confidences keep their order, as the sort is
  // stable.
  const ranked = areNumbers ? rows : [...rows].sort((a, b) => rankedConfidence(b) - rankedConfidence(a));
  const top = ranked[0] as Row;
  const values = new Map<string, GroupedValue>();
  for (const row of ranked) {
    const value = displayValue(row.value);
    // Blanks are ignored in the comparison, so "AB 123" and "AB123" are listed once, in the
    // spelling of the row that ranks first. A value that normalizes to nothing is compared as it
    // stands.
    const form = normalizeComparableText(value).replaceAll(' ', '') || value;
    if (value !== NO_VALUE && !values.has(form))
      values.set(form, {
        value,
        confidence: statedConfidence(row.confidence),
        source: textOf(row.source) || null,
      });
  }
  const groupedValues = [...values.values()];
  if (groupedValues.length <= 1) return { ...top, value: groupedValues[0]?.value ?? displayValue(top.value) };
  return { ...top, value: groupedValues.map(({ value }) => value).join(', '), groupedValues };
}

/**
 * A row without a stated confidence ranks below one that states 0.
 */
const rankedConfidence = (row: PresentedRow): number => statedConfidence(row.confidence) ?? -1;
