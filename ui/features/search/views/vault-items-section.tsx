import type { CredentialSummary } from '@korvano/shared/bridge/credentials.ts';
import { useNavigate } from 'react-router';
import { ListRow } from '../../../components/list-row.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { ITEM_TYPE_DISPLAYS, subtitleOf, typeLabelOf } from '../../credentials/item-type-display.ts';
import { FACT_SEPARATOR } from '../../shared/documents/document-words.ts';
import { countOf } from '../../shared/formats.ts';

/** The items that fit the search, by what lies open of them. */
export function VaultItemsSection({ items }: { items: readonly CredentialSummary[] }) {
  const navigate = useNavigate();
  if (items.length === 0) return null;
  return (
    <SurfaceSection
      id="vault.search-items"
      title="Vault Items"
      headingLevel={2}
      description="Logins, cards, identities, notes, and SSH keys."
      count={countOf(items.length, 'item')}
      rows
    >
      {items.map((item) => (
        <ListRow
          key={item.id}
          leading={ITEM_TYPE_DISPLAYS.find(({ type }) => type === item.type)?.icon ?? 'key'}
          title={item.title}
          detail={[typeLabelOf(item.type), subtitleOf(item)].filter(Boolean).join(FACT_SEPARATOR)}
          onOpen={() =>
            void navigate(`/vault?type=${encodeURIComponent(item.type)}&entry=${encodeURIComponent(item.id)}`)
          }
        />
      ))}
    </SurfaceSection>
  );
}
