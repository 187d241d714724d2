/*
 * Shows the owner's initials, name and email in a popup of the top bar, with a way to the
 * settings. The profile comes from the shared provider, and the only state kept here is whether
 * the popup is open.
 */
import './account-popover.css';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { Avatar } from '../../components/avatar.tsx';
import { Button } from '../../components/button.tsx';
import { PopupPanel } from '../../components/popup-panel.tsx';
import { initialsOf } from '../settings/initials.ts';
import { useAppProfile } from '../shared/app-profile-provider.tsx';
import { TopBarPopup } from './top-bar-popup.tsx';

/** Whose vault this is. */
export function AccountPopover() {
  const navigate = useNavigate();
  // The initials are worked out from the full name on each render, so they follow a change of the
  // profile. An empty email leaves its line out.
  const { profile } = useAppProfile();
  const [isOpen, setOpen] = useState(false);
  return (
    <TopBarPopup
      icon="account_circle"
      label="Account"
      tooltip="Account"
      isOpen={isOpen}
      onOpenChange={setOpen}
    >
      <PopupPanel title="Account" width={300}>
        <div className="accountOwner">
          <Avatar initials={initialsOf(profile.fullName)} />
          <p>
            <b>{profile.fullName}</b>
            {profile.email ? <span>{profile.email}</span> : null}
          </p>
        </div>
        <Button
          variant="ghost"
          size="sm"
          inLine
          onClick={() => {
            // The open state belongs to this component, and a change of route does not reset it
            // while the component stays mounted, so it is set explicitly before leaving.
            setOpen(false);
            void navigate('/settings');
          }}
        >
          Open Settings
        </Button>
      </PopupPanel>
    </TopBarPopup>
  );
}
