import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useVaultPage } from './presenters/use-vault-page.ts';
import { VaultBanners } from './views/vault-banners.tsx';
import { VaultView } from './views/vault-view.tsx';

export function VaultPage() {
  const presenter = useVaultPage();
  return (
    <WorkspacePage banner={<VaultBanners {...presenter} />}>
      <VaultView {...presenter} />
    </WorkspacePage>
  );
}
