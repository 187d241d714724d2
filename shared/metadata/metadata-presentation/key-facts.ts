import {
  buildFactDedupeKey,
  comparableValue,
  displayCaption,
  displayValue,
  hasCustomLabel,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
  statedConfidence,
} from './captions.ts';
import type { PreviewItem } from './metadata-row.ts';
import {
  chooseOwnerDisplayRow,
  isOwnerCaption,
  isRelationshipOwnerEvidence,
  ownerValueContains,
  ownerValueParts,
} from './owners.ts';
import { isPlaceCaption, isSamePlace, locationLabelPriority } from './places.ts';
import { groupRowsByLabel } from './row-merging.ts';
import { assertUniqueLabels } from './unique-labels.ts';

const SUMMARY_CONFIDENCE = 0.75;

/** What is sure enough for the summary. A type or a provider carries no score and is never judged by one. */
export function filterAiReaderSummaryItems<Item extends PresentedRow>(
  items: readonly Item[],
  minConfidence = SUMMARY_CONFIDENCE,
): Item[] {
  return items.filter(({ confidence }) => (statedConfidence(confidence) ?? 1) >= minConfidence);
}

/** The key facts, each once, with the primary identifier among them. */
export function buildAiReaderSummaryKeyFacts(
  keyFacts: readonly PreviewItem[],
  identifiers: readonly PreviewItem[] = [],
): PreviewItem[] {
  const rows = new VisibleKeyFacts(keyFacts).rows;
  const identifier = filterAiReaderSummaryItems(identifiers).find(
    ({ value }) => displayValue(value) !== NO_VALUE,
  );
  if (identifier) {
    const index = rows.findIndex((row) => isIdentifierLikeFact(row, identifier));
    if (index < 0) rows.push(mergePrimaryIdentifierFact({}, identifier));
    else rows[index] = mergePrimaryIdentifierFact(rows[index] ?? {}, identifier);
  }
  const grouped = groupRowsByLabel(rows);
  assertUniqueLabels(grouped, 'buildAiReaderSummaryKeyFacts');
  return grouped;
}

/** Shows the owner once, each place once, and no fact twice. */
class VisibleKeyFacts {
  readonly rows: PreviewItem[] = [];
  readonly #seen = new Set<string>();
  readonly #ownerRows = new Map<string, number>();
  readonly #placeRows: number[] = [];
  readonly #owner: PreviewItem | undefined;

  constructor(keyFacts: readonly PreviewItem[]) {
    this.#owner = chooseOwnerDisplayRow(keyFacts);
    for (const fact of keyFacts) {
      const key = buildFactDedupeKey(fact);
      const isOwner = isOwnerCaption(fact.label) || normalizeComparableText(fact.label) === 'name';
      const isPlace = isPlaceCaption(fact.label);
      if (key && this.#seen.has(key) && !isOwner && !isPlace) continue;
      this.#seen.add(key);
      if (isOwner && comparableValue(fact)) this.#addOwner(fact);
      else if (isPlace) this.#addPlace(fact);
      else this.#add(fact);
    }
  }

  #add(fact: PreviewItem): void {
    this.rows.push(hasCustomLabel(fact) ? { ...fact } : { ...fact, label: displayCaption(fact.label) });
  }

  #addOwner(fact: PreviewItem): void {
    const isSomebodyElse =
      fact !== this.#owner &&
      (!ownerValueContains(fact.value, this.#owner?.value) ||
        isRelationshipOwnerEvidence(fact) ||
        ownerValueParts(fact.value).length > 1);
    if (isSomebodyElse) return;
    const value = comparableValue(fact);
    const index = this.#ownerRows.get(value);
    if (index !== undefined) {
      this.rows[index] = { ...this.rows[index], ...fact, label: 'Document Owner' };
      return;
    }
    this.#ownerRows.set(value, this.rows.length);
    this.#add(fact);
  }

  #addPlace(fact: PreviewItem): void {
    const index = this.#placeRows.find((row) => isSamePlace(this.rows[row] ?? {}, fact));
    if (index === undefined) {
      this.#placeRows.push(this.rows.length);
      this.#add(fact);
    } else if (locationLabelPriority(fact.label) < locationLabelPriority(this.rows[index]?.label))
      this.rows[index] = { ...this.rows[index], ...fact };
  }
}

function isIdentifierLikeFact(row: PreviewItem, identifier: PreviewItem): boolean {
  const value = comparableValue(row);
  if (!value || value !== comparableValue(identifier)) return false;
  const label = normalizeComparableText(row.label);
  const names = `${normalizeComparableText(row.id || row.key || row.factKey)} ${label}`;
  return names.includes('identifier') || label === normalizeComparableText(identifier.label);
}

function mergePrimaryIdentifierFact(row: PreviewItem, identifier: PreviewItem): PreviewItem {
  const confidences = [row, identifier].map(({ confidence }) => statedConfidence(confidence));
  const known = confidences.filter((confidence) => confidence !== null);
  return {
    id: row.id || 'primary_identifier',
    label: row.label || identifier.label || 'Primary Identifier',
    value: row.value || identifier.value,
    normalizedValue: row.normalizedValue || identifier.normalizedValue,
    source: row.source || identifier.source,
    status: row.status || identifier.status,
    evidence: row.evidence || identifier.evidence,
    evidenceQuote: row.evidenceQuote || identifier.evidenceQuote || identifier.evidence,
    confidence: known.length > 0 ? Math.max(...known) : null,
  };
}
