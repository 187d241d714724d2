/*
 * Renders the settings screen: a category list at the side and the panels of the one active
 * category next to it. The outer component calls the presenter hook once, and the view hands that
 * one result on to the category's render function and to the credentials dialog, so they share
 * state and actions. The `section` parameter of the address takes part in choosing the category.
 * The credentials dialog opens from a flag held here, while the key question and the recovery key
 * window follow the presenter's state.
 */
import './settings.css';
import { type ReactNode, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { Page } from '../../components/page.tsx';
import { SideNavigation } from '../../components/side-navigation.tsx';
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

interface SettingsViewProps extends SettingsPresenter {
  readonly deepLinkSection: string;
}

function SettingsView({ deepLinkSection, ...presenter }: SettingsViewProps) {
  const { state, vm, actions } = presenter;
  // A load error and the settings do not exclude each other below: if both are present, the error
  // with its retry button stands above the panels.
  const { settings } = vm;
  // Set by a panel through `onOpenCredentials` and cleared by the dialog's `onClose`; the dialog
  // is unmounted in between.
  const [isChangingKeys, setChangingKeys] = useState(false);
  const isDeveloper = presenter.developer.state.unlocked;
  // Filtered before the active category is worked out, so a developer category can neither be
  // listed nor be found by a link while developer mode is locked.
  const categories = SETTINGS_CATEGORIES.filter(({ isForDevelopers }) => isDeveloper || !isForDevelopers);
  const { active, selectCategory } = useActiveCategory(categories, deepLinkSection);
  const grid = useRef<HTMLDivElement>(null);
  return (
    <Page
      className="pageSettings"
      title="Settings"
      news={`Page: Settings, ${active?.label}`}
      actions={<SaveStatus phase={vm.saveStatus.phase} />}
    >
      <div ref={grid} className="settingsGrid">
        <nav className="settingsNav" aria-label="Settings">
          <SideNavigation
            label="Settings categories"
            entries={categories.map(({ id, label, icon }) => ({ to: `/settings/${id}`, label, icon }))}
            current={`/settings/${active?.id}`}
            onSelect={(to) => {
              // The navigation speaks in paths and the hook in ids, so the prefix added in
              // `entries` is cut off again: `/settings/abc` becomes `abc`. Both places must keep
              // the same prefix.
              selectCategory(to.slice('/settings/'.length));
              // Brings the grid back into view, since the person may have scrolled far down the
              // previous category.
              grid.current?.scrollIntoView();
            }}
          />
        </nav>
        <div className="settingsColumn">
          {state.loadError ? (
            <EmptyState
              icon="error"
              title="Your settings could not be read"
              message={state.loadError}
              action={<Button onClick={() => void actions.loadSettings()}>Try again</Button>}
            />
          ) : null}
          {settings ? (
            <Linked>
              {active?.render({ ...presenter, settings, onOpenCredentials: () => setChangingKeys(true) })}
            </Linked>
          ) : null}
        </div>
      </div>
      {isChangingKeys ? <CredentialsDialog {...presenter} onClose={() => setChangingKeys(false)} /> : null}
      {state.keyQuestion ? (
        <DestructiveConfirmDialog
          title={state.keyQuestion.title}
          body={state.keyQuestion.body}
          confirmLabel={state.keyQuestion.confirmLabel}
          onCancel={() => state.keyQuestion?.answer(false)}
          onConfirm={() => state.keyQuestion?.answer(true)}
        />
      ) : null}
      <RecoveryKeyModal recovery={state.recoveryState} onClose={actions.closeRecoveryModal} />
    </Page>
  );
}

/** Follows the link that opened the page, once there are panels to go to. */
function Linked({ children }: { readonly children: ReactNode }) {
  // A hook cannot be called under a condition, so the condition sits on mounting this component:
  // the view renders it only when `settings` is there.
  useSettingsSectionLink();
  return children;
}
