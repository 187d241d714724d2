import { comparableText } from '../../text/text-forms.ts';
import { normalizeIdentifierForDisplay } from '../identifier-metadata/identifier-display.ts';
import type { Rejected } from '../records/field-candidate.ts';
import type { Ranked } from '../records/field-resolution.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';
import {
  isExplicitIdentifierSource,
  isGuessedIdentifier,
  isUnlabeledIdentifierSource,
} from './identifier-sources.ts';
import { roundToFour } from './ranking.ts';

export interface DisplayedIdentifiers {
  /** One number of each kind, as it is shown. */
  readonly items: readonly IdentifierItem[];
  readonly demoted: readonly Rejected<IdentifierItem>[];
}

interface Shown {
  readonly item: IdentifierItem;
  readonly score: number;
}

/** Which number of each kind is shown: the document's own number, and else the best reading. */
export function resolveDisplayIdentifierItems(
  candidates: readonly (Ranked<IdentifierItem> & { readonly rejectedReason?: string })[],
  selected: IdentifierItem | null,
): DisplayedIdentifiers {
  const shown = new Map<string, Shown>();
  const demoted: Rejected<IdentifierItem>[] = [];
  for (const candidate of candidates) {
    const group = comparableText(candidate.key || candidate.label || candidate.value);
    if (candidate.status === 'needs_review') {
      const rejectedReason = candidate.rejectedReason ?? 'identifier_candidate_requires_review';
      demoted.push({ ...candidate, rejectedReason });
      continue;
    }
    const score = scoreDisplayIdentifierCandidate(candidate, candidate === selected);
    const incumbent = shown.get(group);
    if (incumbent && incumbent.score >= score) {
      demoted.push({ ...candidate, rejectedReason: conflictReason(candidate, incumbent.item) });
      continue;
    }
    const item = toDisplayForm(candidate);
    if (incumbent) demoted.push({ ...incumbent.item, rejectedReason: conflictReason(incumbent.item, item) });
    shown.set(group, { item, score });
  }
  const items = [...shown.values()].map(({ item }) => item);
  const guessed = items.filter(isGuessedIdentifier);
  return {
    items: items.filter((item) => !guessed.includes(item)),
    demoted: [
      ...demoted,
      ...guessed.map((item) => ({ ...item, rejectedReason: 'identifier_candidate_requires_review' })),
    ],
  };
}

export function toDisplayForm(item: IdentifierItem): IdentifierItem {
  const displayed = normalizeIdentifierForDisplay(item);
  return { ...displayed, label: displayed.label ?? item.label };
}

function scoreDisplayIdentifierCandidate(item: Ranked<IdentifierItem>, isSelected: boolean): number {
  return roundToFour(
    (isSelected ? 10 : 0) +
      (item.status === 'accepted' ? 2 : 0) +
      (isUnlabeledIdentifierSource(item.source) ? 0 : 1.5) +
      (isExplicitIdentifierSource(item.source) ? 1 : 0) +
      (item.isPrimaryDocumentId ? 0.8 : 0) +
      (item.rank === 1 ? 0.5 : 0) +
      (item.crossReaderConfirmed ? 0.6 : 0) +
      Math.max(0, Math.min(0.4, (item.occurrenceCount - 1) * 0.15)) +
      (item.resolverScore ?? 0) +
      Math.min(item.score ?? 0, 12) / 20 +
      item.confidence,
  );
}

function conflictReason(loser: IdentifierItem, winner: IdentifierItem): string {
  return isUnlabeledIdentifierSource(loser.source) && !isUnlabeledIdentifierSource(winner.source)
    ? 'unlabeled_identifier_conflicts_with_labeled_identifier'
    : 'identifier_conflicts_with_stronger_same_key';
}
