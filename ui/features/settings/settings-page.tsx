import './settings.css';
import { useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { Page } from '../../components/page.tsx';
import { SideNavigation } from '../../components/side-navigation.tsx';
import { Skeleton } from '../../components/skeleton.tsx';
import { useSettingsSectionLink } from '../session/section-links.ts';
import { RecoveryKeyModal } from '../setup/recovery-key-modal.tsx';
import { WorkspacePage } from '../workspace/workspace-page.tsx';
import { CredentialsDialog } from './credentials-dialog.tsx';
import { DestructiveConfirmDialog } from './destructive-confirm-dialog.tsx';
import { SaveStatus } from './save-status.tsx';
import { SETTINGS_CATEGORIES } from './settings-categories.tsx';
import { useActiveCategory } from './use-active-category.ts';
import { type SettingsPresenter, useSettingsPresenter } from './use-settings-presenter.ts';

export function SettingsPage() {
  const [parameters] = useSearchParams();
  const presenter = useSettingsPresenter();
  return (
    <WorkspacePage>
      <SettingsView {...presenter} deepLinkSection={parameters.get('section') ?? ''} />
    </WorkspacePage>
  );
}

function SettingsView({
  deepLinkSection,
  ...presenter
}: SettingsPresenter & { readonly deepLinkSection: string }) {
  const { state, vm, actions } = presenter;
  const [isChangingKeys, setChangingKeys] = useState(false);
  const [isReplacingKey, setReplacingKey] = useState(false);
  const { active, selectCategory } = useActiveCategory(SETTINGS_CATEGORIES, deepLinkSection);
  const column = useRef<HTMLDivElement>(null);
  useSettingsSectionLink();
  const { settings } = vm;
  return (
    <Page className="pageSettings" title="Settings" actions={<SaveStatus phase={vm.saveStatus.phase} />}>
      <div className="settingsGrid">
        <nav className="settingsNav">
          <SideNavigation
            label="Settings categories"
            entries={SETTINGS_CATEGORIES.map(({ id, label, icon }) => ({
              to: `/settings/${id}`,
              label,
              icon,
            }))}
            current={`/settings/${active?.id}`}
            onSelect={(to) => {
              selectCategory(to.slice('/settings/'.length));
              column.current?.scrollIntoView({ block: 'nearest' });
            }}
          />
        </nav>
        <div ref={column} className="settingsColumn">
          {state.loadError ? (
            <EmptyState
              icon="error"
              title="Your settings could not be read"
              message={state.loadError}
              action={<Button onClick={() => void actions.loadSettings()}>Try again</Button>}
            />
          ) : null}
          {!settings && !state.loadError ? <Skeleton /> : null}
          {settings
            ? active?.render({ ...presenter, settings, onOpenCredentials: () => setChangingKeys(true) })
            : null}
        </div>
      </div>
      {isChangingKeys ? (
        <CredentialsDialog
          state={state}
          actions={actions}
          vaultStatus={vm.vaultStatus}
          onReplaceRecoveryKey={() => {
            setChangingKeys(false);
            setReplacingKey(true);
          }}
          onClose={() => {
            actions.clearFormError();
            setChangingKeys(false);
          }}
        />
      ) : null}
      {isReplacingKey ? (
        <DestructiveConfirmDialog
          title="Replace your recovery key?"
          body="Your current recovery key will stop working, and the new one is shown only once."
          confirmLabel="Replace recovery key"
          onCancel={() => setReplacingKey(false)}
          onConfirm={() => {
            setReplacingKey(false);
            void actions.handleRotateRecoveryKey();
          }}
        />
      ) : null}
      <RecoveryKeyModal recovery={state.recoveryState} onClose={actions.closeRecoveryModal} />
    </Page>
  );
}
