import { MissingPartError } from '@korvano/shared/bridge/missing-part.ts';
import { lazy, Suspense, useEffect } from 'react';
import { Route, Routes } from 'react-router';
import { LocalAiSetupProvider } from '../features/local-ai/local-ai-setup.tsx';
import { useSession } from '../features/session/session-context.ts';
import { UNLOCK_ROUTE } from '../features/session/use-route-guard.ts';
import { MasterPasswordPage } from '../features/setup/master-password-page.tsx';
import { SetupCompletePage } from '../features/setup/setup-complete-page.tsx';
import { SetupStartPage } from '../features/setup/setup-start-page.tsx';
import { UnlockPage } from '../features/setup/unlock-page.tsx';
import { prepareFormats } from '../features/shared/formats.ts';
import { StartPage } from '../features/start/start-page.tsx';

const loadVaultRoutes = () =>
  import('./vault-routes.tsx').catch((error: unknown) => {
    throw new MissingPartError(error);
  });
const VaultRoutes = lazy(async () => ({ default: (await loadVaultRoutes()).VaultRoutes }));

/**
 * Every screen by its route. The window opens with those in front of the vault; the others are loaded once these are
 * drawn, and are there when somebody has typed a password.
 */
export function AppRoutes() {
  const { vm, actions } = useSession();
  useEffect(() => {
    if (!vm.isLoading) void loadVaultRoutes().then(prepareFormats);
  }, [vm.isLoading]);
  // Until the vault's state is known, no screen is the right one.
  if (vm.isLoading) return <StartPage />;
  return (
    <Suspense fallback={<StartPage />}>
      <Routes>
        <Route path="/setup/start" element={<SetupStartPage />} />
        <Route path="/setup/welcome" element={<MasterPasswordPage onSetup={actions.handleSetup} />} />
        <Route path="/setup/complete" element={<SetupCompletePage />} />
        <Route path={UNLOCK_ROUTE} element={<UnlockPage />} />
        <Route
          path="*"
          element={
            <LocalAiSetupProvider>
              <VaultRoutes />
            </LocalAiSetupProvider>
          }
        />
      </Routes>
    </Suspense>
  );
}
