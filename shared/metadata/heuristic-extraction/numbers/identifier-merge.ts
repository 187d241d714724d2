import { areScoresClose } from '../../identifier-metadata/identifier-signals.ts';
import { compactIdentifierValue } from '../../identifier-metadata/identifier-text.ts';
import type { IdentifierDecision } from '../../records/field-decision.ts';
import type { IdentifierItem, IdentifierSignals } from '../../records/identifier-records.ts';

/** What some reader or decision found. */
export interface IdentifierGroup {
  readonly items?: readonly IdentifierItem[];
  readonly rejected?: IdentifierDecision['rejected'];
}

/** The findings of several readers as one. */
export interface MergedIdentifiers extends Omit<IdentifierSignals, 'rejected'> {
  readonly rejected: NonNullable<IdentifierDecision['rejected']>;
}

const MAX_ITEMS = 10;
const MAX_REJECTED = 12;

/** How closely the source of an identifier ties the value to its meaning; the first that matches counts. */
const SPECIFICITIES: readonly (readonly [specificity: number, source: RegExp])[] = [
  [4, /\blayout_(?:inline|label_value|geometry|word|table)\w*_identifier\b/],
  [4, /\bidentifier_(?:label_value|repaired_label_value|table_pair|label_next_line)\b/],
  [3, /\b(?:layout_context_identifier|layout_document_shape_identifier)\b/],
  [3, /\b(?:identifier_signal|identifier_context_shape)\b/],
  [1, /\bunlabeled_identifier_context\b/],
];
const OTHER_SPECIFICITY = 2;

/** From 1, for a value without a caption, to 4 for one that stands with its own. */
function identifierSignalSpecificity({ source }: Pick<IdentifierItem, 'source'>): number {
  const text = (source ?? '').toLowerCase();
  return SPECIFICITIES.find(([, pattern]) => pattern.test(text))?.[0] ?? OTHER_SPECIFICITY;
}

/** Positive when the left reading of a value is the better one. */
function compareIdentifierSignalPreference(left: IdentifierItem, right: IdentifierItem): number {
  return (
    identifierSignalSpecificity(left) - identifierSignalSpecificity(right) ||
    (left.score ?? 0) - (right.score ?? 0) ||
    (left.confidence ?? 0) - (right.confidence ?? 0)
  );
}

/** One ranked list of the identifiers that several readers found, each value once, as its best reading has it. */
export function mergeIdentifierSignals(
  ...groups: readonly (IdentifierGroup | null | undefined)[]
): MergedIdentifiers {
  const found = groups.flatMap((group) => group?.items ?? []);
  const best = new Map<string, IdentifierItem>();
  for (const item of found) {
    const key = comparableValueOf(item);
    const known = best.get(key);
    if (key && (!known || compareIdentifierSignalPreference(item, known) > 0)) best.set(key, item);
  }
  const items = [...best.values()]
    .sort(
      (left, right) =>
        (right.score ?? 0) - (left.score ?? 0) || (right.confidence ?? 0) - (left.confidence ?? 0),
    )
    .slice(0, MAX_ITEMS)
    .map((item, place) => ({ ...item, rank: item.rank && item.rank > 0 ? item.rank : place + 1 }));
  return {
    items,
    candidateCount: found.length,
    rejected: groups.flatMap((group) => group?.rejected ?? []).slice(0, MAX_REJECTED),
    ambiguous: areScoresClose(items),
    reviewRequired: items.some(({ status }) => status === 'needs_review'),
  };
}

function comparableValueOf({ canonicalValue, rawValue, value }: IdentifierItem): string {
  return compactIdentifierValue(canonicalValue || rawValue || value).toLowerCase();
}
