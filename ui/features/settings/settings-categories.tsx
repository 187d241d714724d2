/*
 * Describes the settings categories as data: each entry names itself, lists the ids of its panels
 * and has a function that draws them. A render function gets the presenter and the settings in one
 * object and hands its panels their share. Nothing here holds state. The ids under sections must
 * equal those that the panels give themselves, as 'settings.email-alerts' does in the
 * notifications category, or a link to the panel finds no category.
 */
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import type { ReactNode } from 'react';
import { PhonesSettings } from '../phones/phones-settings.tsx';
import { BackupPanels } from './backup/backup-panels.tsx';
import { DeleteAllDataPanel } from './delete-all-data-panel.tsx';
import { BuildInfoSection } from './developer/build-info-section.tsx';
import { DebugViewsSection } from './developer/debug-views-section.tsx';
import { FeatureFlagsPanel } from './developer/feature-flags-panel.tsx';
import { MaintenanceJobsSection } from './developer/maintenance-jobs-section.tsx';
import { DocumentsSettingsCategory } from './documents/documents-settings-category.tsx';
import { HelpPanel } from './help-panel.tsx';
import { initialsOf } from './initials.ts';
import { EmailAlertsSection } from './notifications/email-alerts-section.tsx';
import { NotificationsSection } from './notifications/notifications-section.tsx';
import { ProfileDetailsPanel } from './profile-details-panel.tsx';
import { SecuritySettingsPanel } from './security-panel.tsx';
import { SharingPanel } from './sharing-panel.tsx';
import { ThisComputerPanel } from './this-computer-panel.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

/**
 * One shape for every category, so that a caller can render an entry without knowing which parts
 * of it the panels use.
 */
export interface CategoryInput extends SettingsPresenter {
  readonly settings: AppSettings;
  readonly onOpenCredentials: () => void;
}

export interface SettingsCategory {
  readonly id: string;
  readonly label: string;
  readonly icon: string;
  /** The panels that it holds: a link to one of them opens the category. */
  readonly sections: readonly string[];
  /** Shown only once the settings for developers are unlocked. */
  readonly isForDevelopers?: true;
  /**
   * A function and not a finished node, so the panels are made from the input of the moment and
   * not when the list is loaded.
   */
  readonly render: (input: CategoryInput) => ReactNode;
}

/** The categories in the order of the navigation. A new panel is a line here, or a category of its own. */
export const SETTINGS_CATEGORIES: readonly SettingsCategory[] = [
  {
    id: 'security',
    label: 'Security',
    icon: 'shield_lock',
    sections: ['settings.unlock-auto-lock', 'settings.privacy-diagnostics'],
    // The settings are taken out first, and the rest, with vm, actions and onOpenCredentials, goes
    // to the security panel. That panel gets the security part alone, under a name of its own.
    render: ({ settings, ...input }) => (
      <>
        <SecuritySettingsPanel {...input} security={settings.security} />
        <SharingPanel telemetry={settings.telemetry} save={input.actions.saveSettingsSection} />
      </>
    ),
  },
  {
    id: 'documents',
    label: 'Documents',
    icon: 'description',
    sections: ['settings.local-processing', 'settings.search-index'],
    // Passes the settings whole, unlike the notifications category, which hands over just its own
    // part.
    render: ({ settings, actions }) => <DocumentsSettingsCategory settings={settings} actions={actions} />,
  },
  {
    id: 'notifications',
    label: 'Notifications',
    icon: 'notifications',
    sections: ['settings.notifications', 'settings.email-alerts'],
    // The email section takes no props, because its hook reads the status over the bridge. It may
    // draw nothing when alerts are not offered, so its id can be listed above while the panel is
    // absent.
    render: ({ settings, actions }) => (
      <>
        <NotificationsSection settings={settings.notifications} save={actions.saveSettingsSection} />
        <EmailAlertsSection />
      </>
    ),
  },
  {
    id: 'account',
    label: 'Account',
    icon: 'account_circle',
    sections: ['settings.profile-details'],
    // The initials are worked out from the name on each render and follow the profile that is
    // passed in.
    render: ({ settings, actions, developer }) => (
      <ProfileDetailsPanel
        profile={settings.profile}
        developer={developer}
        initials={initialsOf(settings.profile.fullName)}
        actions={actions}
      />
    ),
  },
  {
    id: 'backup',
    label: 'Backup',
    icon: 'settings_backup_restore',
    sections: ['settings.backup-recovery', 'settings.restore'],
    // The save action is the general one, which takes the name of a section; the panels get it
    // together with the part of the settings that they show.
    render: ({ settings, actions }) => (
      <BackupPanels settings={settings.backup} save={actions.saveSettingsSection} />
    ),
  },
  {
    id: 'plan',
    label: 'Mobile devices',
    icon: 'devices',
    sections: ['settings.phones'],
    // Uses nothing from the input, as do the categories for deleting data and for help.
    render: () => <PhonesSettings />,
  },
  {
    id: 'computer',
    label: 'This computer',
    icon: 'computer',
    sections: [
      'settings.security-core',
      'settings.updates',
      'settings.appearance',
      'settings.local-disk-usage',
      'settings.autofill',
      'settings.diagnostics',
    ],
    // One component stands for several section ids here. The list names panels and not components,
    // so a panel added to or taken out of ThisComputerPanel has to be followed above by hand.
    render: ({ settings, state, actions }) => (
      <ThisComputerPanel appearance={settings.appearance} state={state} actions={actions} />
    ),
  },
  {
    id: 'danger',
    label: 'Delete data',
    icon: 'delete_forever',
    sections: ['settings.delete-all-data'],
    render: () => <DeleteAllDataPanel />,
  },
  {
    id: 'help',
    label: 'Help',
    icon: 'help',
    sections: ['settings.support'],
    render: () => <HelpPanel />,
  },
  {
    id: 'developer',
    label: 'Developer',
    icon: 'code',
    sections: [
      'settings.feature-flags-developer',
      'settings.debug-views',
      'settings.maintenance-jobs',
      'settings.build-info',
    ],
    isForDevelopers: true,
    // The mark isForDevelopers is not tested here: whoever shows the list has to leave this
    // category out while it is locked. The flags panel gets the members of developer as its props,
    // and the debug views save through the same action as the ordinary sections.
    render: ({ settings, actions, developer }) => (
      <>
        <FeatureFlagsPanel {...developer} />
        <DebugViewsSection settings={settings.debug} save={actions.saveSettingsSection} />
        <MaintenanceJobsSection />
        <BuildInfoSection />
      </>
    ),
  },
];
