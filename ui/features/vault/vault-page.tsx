import { useSearchParams } from 'react-router';
import { CredentialsPage } from '../credentials/credentials-page.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useVaultPage } from './presenters/use-vault-page.ts';
import { VaultBanners } from './views/vault-banners.tsx';
import { isItemsScope } from './views/vault-scope-tabs.tsx';
import { VaultView } from './views/vault-view.tsx';

/** The vault: its documents, or its passwords, cards and other items, as the address says. */
export function VaultPage() {
  const [parameters] = useSearchParams();
  return isItemsScope(parameters.get('type')) ? <CredentialsPage /> : <DocumentsPage />;
}

function DocumentsPage() {
  const presenter = useVaultPage();
  return (
    <WorkspacePage banner={<VaultBanners {...presenter} />}>
      <VaultView {...presenter} />
    </WorkspacePage>
  );
}
