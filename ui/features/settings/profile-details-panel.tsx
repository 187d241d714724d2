import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { Grid } from '../../components/stack.tsx';
import { TextInput } from '../../components/text-input.tsx';
import { SettingsPanel } from './settings-panel.tsx';
import type { SettingsPresenter } from './use-settings-presenter.ts';

interface ProfileDetailsPanelProps extends Pick<SettingsPresenter, 'actions'> {
  readonly profile: AppSettings['profile'];
  readonly initials: string;
}

/** A field is saved when the person leaves it. */
export function ProfileDetailsPanel({ profile, initials, actions }: ProfileDetailsPanelProps) {
  const { handleUpdateProfileField, commitProfileField } = actions;
  return (
    <SettingsPanel
      id="settings.profile-details"
      title="Profile Details"
      description="Update the local profile shown inside your private vault."
      rows={false}
      leading={
        <span className="settingsAvatar" aria-hidden="true">
          {initials}
        </span>
      }
    >
      <Grid>
        <TextInput
          id="settings-profile-name"
          label="Full Name"
          autoComplete="name"
          value={profile.fullName}
          onChange={(change) => handleUpdateProfileField('fullName', change.target.value)}
          onBlur={() => void commitProfileField('fullName')}
        />
        <TextInput
          id="settings-profile-email"
          label="Email"
          type="email"
          autoComplete="email"
          value={profile.email}
          onChange={(change) => handleUpdateProfileField('email', change.target.value)}
          onBlur={() => void commitProfileField('email')}
        />
        <TextInput
          id="settings-profile-phone"
          label="Phone"
          type="tel"
          autoComplete="tel"
          placeholder="+1 555 555 0100"
          value={profile.phone}
          onChange={(change) => handleUpdateProfileField('phone', change.target.value)}
          onBlur={() => void commitProfileField('phone')}
        />
        <TextInput
          id="settings-profile-member-since"
          label="Member Since"
          type="number"
          min="2000"
          max="2099"
          value={profile.memberSince ? String(profile.memberSince) : ''}
          onChange={(change) => handleUpdateProfileField('memberSince', Number(change.target.value))}
          onBlur={() => void commitProfileField('memberSince')}
        />
      </Grid>
    </SettingsPanel>
  );
}
