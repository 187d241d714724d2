/*
 * Draws the profile fields and saves one when it is left or Enter is pressed. Each keystroke goes
 * to the presenter through handleUpdateProfileField, and commitProfileField follows later for the
 * field as a whole. A ref remembers the field in use, so one commit function serves every way of
 * leaving.
 */
import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { useRef } from 'react';
import { Avatar } from '../../components/avatar.tsx';
import { Grid } from '../../components/stack.tsx';
import { TextInput, type TextInputProps } from '../../components/text-input.tsx';
import { useKeepOnLeaving } from '../session/keep-on-leaving.ts';
import { SettingsPanel } from './settings-panel.tsx';
import type { ProfileField } from './use-profile-fields.ts';
import type { SettingsPresenter } from './use-settings-presenter.ts';

/**
 * The developer part serves the avatar alone, which is a button while canUnlock is true and a
 * plain picture otherwise.
 */
interface ProfileDetailsPanelProps extends Pick<SettingsPresenter, 'actions' | 'developer'> {
  readonly profile: AppSettings['profile'];
  readonly initials: string;
}

/**
 * Apart from field, an entry is spread onto its TextInput. The type and the limits thus feed the
 * validity that commit reads: a year of 1999 lies below the minimum and is not saved.
 */
const FIELDS: readonly (TextInputProps & { readonly field: ProfileField })[] = [
  {
    field: 'fullName',
    id: 'settings-profile-name',
    label: 'Full Name',
    autoComplete: 'name',
    maxLength: 200,
  },
  {
    field: 'email',
    id: 'settings-profile-email',
    label: 'Email',
    type: 'email',
    autoComplete: 'email',
    maxLength: 320,
    errorMessage: 'Enter a valid email address or leave it blank.',
  },
  {
    field: 'phone',
    id: 'settings-profile-phone',
    label: 'Phone',
    type: 'tel',
    autoComplete: 'tel',
    placeholder: '+1 555 555 0100',
  },
  {
    field: 'memberSince',
    id: 'settings-profile-member-since',
    label: 'Member Since',
    type: 'number',
    min: '2000',
    max: '2099',
    errorMessage: 'Enter a year from 2000 to 2099.',
  },
];

/** A field is saved when the person leaves it, in whatever way, or presses Enter. */
export function ProfileDetailsPanel({ profile, initials, actions, developer }: ProfileDetailsPanelProps) {
  const { handleUpdateProfileField, commitProfileField } = actions;
  /** Where the person is, with the input element. */
  const place = useRef<{ readonly field: ProfileField; readonly input: EventTarget } | null>(null);
  const commit = () => {
    // Empty when no field has the focus, so there is nothing to save.
    if (!place.current) return;
    const { field, input } = place.current;
    // The field itself says what is wrong with it.
    if ((input as HTMLInputElement).validity.valid) void commitProfileField(field);
  };
  useKeepOnLeaving(commit);
  // A falsy value is shown as an empty field. Clearing the year passes on Number(''), which is 0,
  // and that shows as empty again instead of as '0'.
  return (
    <SettingsPanel
      id="settings.profile-details"
      title="Profile Details"
      description="Update the local profile shown inside your private vault."
      rows={false}
      leading={
        developer.vm.canUnlock ? (
          <button
            type="button"
            className="profileAvatar"
            aria-label="Profile avatar"
            tabIndex={-1}
            onClick={() => developer.actions.handleUnlockTap()}
          >
            <Avatar initials={initials} />
          </button>
        ) : (
          <Avatar initials={initials} />
        )
      }
    >
      <Grid>
        {FIELDS.map(({ field, ...input }) => (
          <TextInput
            key={field}
            {...input}
            value={String(profile[field] || '')}
            onChange={({ target: { value } }) =>
              handleUpdateProfileField(field, field === 'memberSince' ? Number(value) : value)
            }
            onFocus={(event) => {
              // The element is kept because useKeepOnLeaving gets a commit without an event, and
              // validity has to be read at that moment.
              place.current = { field, input: event.target };
            }}
            onKeyDown={(event) => {
              if (event.key === 'Enter') commit();
            }}
            onBlur={() => {
              // Must come before the ref is cleared, or commit would find no field. Clearing it
              // afterwards keeps a later call from saving a field that was already left.
              commit();
              place.current = null;
            }}
          />
        ))}
      </Grid>
    </SettingsPanel>
  );
}
