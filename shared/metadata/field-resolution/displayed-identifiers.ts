/*
 * Splits identifiers by status: those that need review are set aside with a reason, and the others
 * are put into display form. Order is kept within both lists.
 */
import { normalizeIdentifierForDisplay } from '../identifier-metadata/identifier-display.ts';
import type { Rejected } from '../records/field-candidate.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';

export interface DisplayedIdentifiers {
  /** All numbers that are surely the holder's, as they are shown. */
  readonly items: readonly IdentifierItem[];
  /**
   * These keep the form in which they came in; a reason already given is preserved, and a general
   * one fills the gap.
   */
  readonly demoted: readonly Rejected<IdentifierItem>[];
}

export function resolveDisplayIdentifierItems(
  candidates: readonly (IdentifierItem & { readonly rejectedReason?: string })[],
): DisplayedIdentifiers {
  const isUnsure = ({ status }: IdentifierItem) => status === 'needs_review';
  return {
    items: candidates.filter((item) => !isUnsure(item)).map(toDisplayForm),
    demoted: candidates
      .filter(isUnsure)
      .map((item) => ({ ...item, rejectedReason: item.rejectedReason ?? 'identifier_candidate_is_unsure' })),
  };
}

function toDisplayForm(item: IdentifierItem): IdentifierItem {
  const displayed = normalizeIdentifierForDisplay(item);
  // Falls back to the original label when the display form has none.
  return { ...displayed, label: displayed.label ?? item.label };
}
