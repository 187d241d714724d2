import { Badge } from '../../../components/badge.tsx';
import { formatCount } from '../../shared/formats.ts';
import type { VaultSummary } from '../presenters/vault-summary.ts';

/** The vault in three numbers. */
export function VaultSummaryBadges({
  vm,
}: {
  vm: Pick<VaultSummary, 'documents' | 'searchable' | 'starredDocuments'>;
}) {
  return (
    <span className="vaultSummary" role="group" aria-label="Vault summary">
      <Badge>{formatCount(vm.documents.length)} documents</Badge>
      <Badge>{formatCount(vm.searchable)} searchable</Badge>
      <Badge>{formatCount(vm.starredDocuments.length)} starred</Badge>
    </span>
  );
}
