import { Navigate, Route, Routes } from 'react-router';
import { AlertsPage } from '../features/alerts/alerts-page.tsx';
import { DocumentDetailPage } from '../features/document-detail/document-detail-page.tsx';
import { OrganizationPage } from '../features/organization/organization-page.tsx';
import { ProcessingPage } from '../features/processing/processing-page.tsx';
import { RenewalPage } from '../features/renewal/renewal-page.tsx';
import { SEARCH_ROUTE } from '../features/search/presenters/search-address.ts';
import { SearchPage } from '../features/search/search-page.tsx';
import { SettingsPage } from '../features/settings/settings-page.tsx';
import { DocumentDialogs } from '../features/shared/documents/document-dialogs.tsx';
import { TOOLS_ROUTE } from '../features/shared/documents/document-tools.ts';
import { ToolsPage } from '../features/tools/tools-page.tsx';
import { FoldersPage } from '../features/vault/folders-page.tsx';
import { TrashPage } from '../features/vault/trash-page.tsx';
import { VaultPage } from '../features/vault/vault-page.tsx';
import { ALERTS_ROUTE, ORGANIZE_ROUTE, PROCESSING_ROUTE } from '../features/workspace/navigation.ts';
import { WorkspaceFrame } from '../features/workspace/workspace-frame.tsx';

/** The screens of an open vault. A new route also gets its name in `screen-names.ts`. */
export function VaultRoutes() {
  return (
    <Routes>
      <Route element={<DocumentDialogs />}>
        <Route element={<WorkspaceFrame />}>
          <Route path="/vault" element={<VaultPage />} />
          <Route path="/vault/doc/:documentId" element={<DocumentDetailPage />} />
          <Route path="/vault/folders" element={<FoldersPage />} />
          <Route path={SEARCH_ROUTE} element={<SearchPage />} />
          <Route path="/vault/trash" element={<TrashPage />} />
          <Route path={ORGANIZE_ROUTE} element={<OrganizationPage />} />
          <Route path={PROCESSING_ROUTE} element={<ProcessingPage />} />
          <Route path={TOOLS_ROUTE} element={<ToolsPage />} />
          <Route path={`${ALERTS_ROUTE}/renew/:documentId`} element={<RenewalPage />} />
          <Route path={ALERTS_ROUTE} element={<AlertsPage />} />
          <Route path="/settings" element={<SettingsPage />} />
        </Route>
      </Route>
      <Route path="*" element={<Navigate to="/vault" replace />} />
    </Routes>
  );
}
