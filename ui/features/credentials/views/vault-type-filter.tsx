import { Button } from '../../../components/button.tsx';
import { type FilterTab, FilterTabs } from '../../../components/filter-tabs.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { countOf } from '../../shared/formats.ts';
import { ITEM_TYPE_DISPLAYS } from '../item-type-display.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

interface TypeFilterProps extends CredentialPieces {
  readonly onTypeFilterChange: (typeId: string) => void;
}

/** Narrows the list to a type, the favorites or the archive. */
export function VaultTypeFilter({ state, vm, actions, onTypeFilterChange }: TypeFilterProps) {
  const { activeView } = state;
  const { typeScope, typeCounts, healthSummary } = vm;
  const selectedView = activeView === 'favorites' || activeView === 'archived' ? activeView : '';
  const total = Object.values(typeCounts).reduce((sum, count) => sum + count, 0);
  const choose = (value: string) => {
    const isView = value === 'favorites' || value === 'archived';
    onTypeFilterChange(isView ? '' : value);
    actions.handleSetActiveView(isView ? value : 'all');
  };
  const options: FilterTab[] = [
    { value: '', label: 'All', count: total },
    ...ITEM_TYPE_DISPLAYS.map(({ type, plural, icon, accentVar }) => ({
      value: type,
      label: plural,
      icon,
      accentVar,
      count: typeCounts[type] ?? 0,
    })),
    {
      value: 'favorites',
      label: 'Favorites',
      icon: 'star',
      count: healthSummary.favorites,
      disabled: healthSummary.favorites === 0 && selectedView !== 'favorites',
    },
    {
      value: 'archived',
      label: 'Archived',
      icon: 'archive',
      count: healthSummary.archived,
      disabled: healthSummary.archived === 0 && selectedView !== 'archived',
    },
  ];
  // Neither the Trash nor what needs attention is one of the tabs.
  const isElsewhere = activeView === 'trash' || activeView === 'security';
  const value = selectedView || typeScope;
  const selected = options.find((option) => option.value === value);
  return (
    <SurfaceSection
      title="Vault Items"
      headingLevel={2}
      aria-label="Vault Items"
      description={[selected?.label, countOf(selected?.count ?? 0, 'item')].join(FACT_SEPARATOR)}
      padded
      actions={
        <Button variant="ghost" size="sm" disabled={value === ''} onClick={() => choose('')}>
          Show all
        </Button>
      }
    >
      <FilterTabs
        ariaLabel="Filter vault items"
        size="sm"
        wrap
        options={options}
        value={isElsewhere ? activeView : value}
        onChange={choose}
      />
    </SurfaceSection>
  );
}
