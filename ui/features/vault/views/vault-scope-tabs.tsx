import './vault-scope-tabs.css';
import { isAllowedType } from '@korvano/shared/vault-item-schema.ts';
import { useNavigate } from 'react-router';
import { FilterTabs } from '../../../components/filter-tabs.tsx';

/** The scope that shows items of every type. */
const ITEMS_SCOPE = 'items';

const TABS = [
  { value: 'documents', label: 'Documents', icon: 'description' },
  { value: ITEMS_SCOPE, label: 'Passwords & cards', icon: 'key' },
] as const;

/** Whether the vault page shows items: all of them, or those of one type. */
export const isItemsScope = (type: string | null): boolean =>
  type === ITEMS_SCOPE || isAllowedType(type ?? '');

/** The two halves of the vault page. */
export function VaultScopeTabs({ value }: { readonly value: string }) {
  const navigate = useNavigate();
  return (
    <FilterTabs
      ariaLabel="Vault item type"
      options={TABS}
      value={isItemsScope(value) ? ITEMS_SCOPE : 'documents'}
      onChange={(scope: string) =>
        // In a transition the other half would wait for every picture that the library still draws.
        void navigate(scope === ITEMS_SCOPE ? `/vault?type=${ITEMS_SCOPE}` : '/vault', { flushSync: true })
      }
    />
  );
}
