import { isAllowedType } from '@korvano/shared/vault-item-schema.ts';
import { useCallback, useEffect, useState } from 'react';
import { useSearchParams } from 'react-router';
import { VaultScopeTabs } from '../vault/views/vault-scope-tabs.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { useCredentialVault } from './presenters/use-credential-vault.ts';
import { CredentialVaultView } from './views/credential-vault-view.tsx';

/** The vault's items. The address says which type is shown, and once, which item to open or whether to begin one. */
export function CredentialsPage() {
  const [parameters, setParameters] = useSearchParams();
  const scope = parameters.get('type') ?? '';
  const wanted = useOneShotParameters(parameters, setParameters);
  const presenter = useCredentialVault({
    typeScope: isAllowedType(scope) ? scope : '',
    enabled: true,
    ...wanted,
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

/** Takes `entry` and `new` out of the address as soon as they are read: the way back opens nothing again. */
function useOneShotParameters(
  parameters: URLSearchParams,
  setParameters: ReturnType<typeof useSearchParams>[1],
) {
  const initialEntryId = parameters.get('entry') ?? '';
  const initialNewEntry = parameters.get('new') === '1';
  const [wanted, setWanted] = useState({ initialEntryId, initialNewEntry });
  const isPresent = parameters.has('entry') || parameters.has('new');
  useEffect(() => {
    if (!isPresent) return;
    setWanted({ initialEntryId, initialNewEntry });
    setParameters(
      (current) => {
        current.delete('entry');
        current.delete('new');
        return current;
      },
      { replace: true },
    );
  }, [isPresent, initialEntryId, initialNewEntry, setParameters]);
  return wanted;
}
