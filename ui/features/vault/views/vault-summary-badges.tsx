/*
 * Draws three counts from the library's overview as badges, grouped under one label so that a
 * screen reader can present them as belonging together.
 */
import type { LibraryOverview } from '@korvano/shared/bridge/library.ts';
import { Badge } from '../../../components/badge.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';

/** The vault in three numbers. */
export function VaultSummaryBadges({ total, searchable, starred }: LibraryOverview) {
  return (
    <span className="vaultSummary" role="group" aria-label="Vault summary">
      <Badge>{countOf(total, 'document')}</Badge>
      <Badge>{formatCount(searchable)} searchable</Badge>
      <Badge>{formatCount(starred)} starred</Badge>
    </span>
  );
}
