import { isAllowedType } from '@korvano/shared/vault-item-schema.ts';
import { useCallback } from 'react';
import { useSearchParams } from 'react-router';
import { VaultScopeTabs } from '../vault/views/vault-scope-tabs.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useCredentialVault } from './presenters/use-credential-vault.ts';
import { CredentialVaultView } from './views/credential-vault-view.tsx';

/** The vault's items. The address says which type is shown, and once, which item to open, whether to begin one or to go on with an edit. */
export function CredentialsPage() {
  const [parameters, setParameters] = useSearchParams();
  const scope = parameters.get('type') ?? '';
  // Done once: the way back opens nothing again.
  const onInitialTaken = useCallback(
    () =>
      setParameters(
        (current) => {
          current.delete('entry');
          current.delete('new');
          current.delete('draft');
          return current;
        },
        { replace: true },
      ),
    [setParameters],
  );
  const presenter = useCredentialVault({
    typeScope: isAllowedType(scope) ? scope : '',
    enabled: true,
    initialView: parameters.get('trash') === '1' ? 'trash' : 'all',
    initialEntryId: parameters.get('entry') ?? '',
    initialNewEntry: parameters.get('new') === '1',
    initialDraft: parameters.get('draft') === '1',
    onInitialTaken,
  });
  const onTypeFilterChange = useCallback(
    (typeId: string) => setParameters({ type: typeId || 'items' }, { replace: true }),
    [setParameters],
  );
  return (
    <WorkspacePage>
      <CredentialVaultView
        {...presenter}
        onTypeFilterChange={onTypeFilterChange}
        scopeTabs={<VaultScopeTabs value={scope} />}
      />
    </WorkspacePage>
  );
}
