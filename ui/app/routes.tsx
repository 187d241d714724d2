import { Navigate, Route, Routes } from 'react-router';
import { DocumentDetailPage } from '../features/document-detail/document-detail-page.tsx';
import { ProcessingPage } from '../features/processing/processing-page.tsx';
import { useSession } from '../features/session/session-context.ts';
import { UNLOCK_ROUTE } from '../features/session/use-route-guard.ts';
import { SettingsPage } from '../features/settings/settings-page.tsx';
import { MasterPasswordPage } from '../features/setup/master-password-page.tsx';
import { SetupCompletePage } from '../features/setup/setup-complete-page.tsx';
import { SetupStartPage } from '../features/setup/setup-start-page.tsx';
import { UnlockPage } from '../features/setup/unlock-page.tsx';
import { DocumentDialogs } from '../features/shared/documents/document-dialogs.tsx';
import { StartPage } from '../features/start/start-page.tsx';
import { FoldersPage } from '../features/vault/folders-page.tsx';
import { TrashPage } from '../features/vault/trash-page.tsx';
import { VaultPage } from '../features/vault/vault-page.tsx';
import { PROCESSING_ROUTE } from '../features/workspace/navigation.ts';

/** Every screen by its route. A new route also gets its name in `screen-names.ts`. */
export function AppRoutes() {
  const { vm, actions } = useSession();
  // Until the vault's state is known, no screen is the right one.
  if (vm.isLoading) return <StartPage />;
  return (
    <Routes>
      <Route path="/setup/start" element={<SetupStartPage />} />
      <Route path="/setup/welcome" element={<MasterPasswordPage onSetup={actions.handleSetup} />} />
      <Route path="/setup/complete" element={<SetupCompletePage />} />
      <Route path={UNLOCK_ROUTE} element={<UnlockPage />} />
      <Route element={<DocumentDialogs />}>
        <Route path="/vault" element={<VaultPage />} />
        <Route path="/vault/doc/:documentId" element={<DocumentDetailPage />} />
        <Route path="/vault/folders" element={<FoldersPage />} />
        <Route path="/vault/trash" element={<TrashPage />} />
        <Route path={PROCESSING_ROUTE} element={<ProcessingPage />} />
        <Route path="/settings" element={<SettingsPage />} />
      </Route>
      <Route path="*" element={<Navigate to="/vault" replace />} />
    </Routes>
  );
}
