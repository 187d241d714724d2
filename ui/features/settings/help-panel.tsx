/*
 * Offers two ways to get help, the guides on the website and a mail to support, both as plain
 * links without state.
 */
import { MAKER_WEBSITE_HOST, SUPPORT_MAILBOX } from '@korvano/shared/maker.ts';
import { LinkButton } from '../../components/link-button.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { SettingsPanel } from './settings-panel.tsx';

export function HelpPanel() {
  // Host and mailbox come from shared constants that serve both the visible text and the link, so
  // the two can't drift apart. The aria-labels are needed because "Open" or "Write" alone doesn't
  // tell a screen reader user what it leads to.
  return (
    <SettingsPanel
      id="settings.support"
      title="Help & support"
      description="Both open outside Korvano. Nothing from your vault goes along."
    >
      <SettingsRow>
        <SettingsRowMain
          icon="menu_book"
          title="Guides"
          detail={`Answers and how-tos on ${MAKER_WEBSITE_HOST}`}
        />
        <LinkButton
          variant="secondary"
          size="sm"
          href={`https://${MAKER_WEBSITE_HOST}/support`}
          aria-label="Open the guides"
        >
          Open
        </LinkButton>
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain icon="mail" title="Write to us" detail={SUPPORT_MAILBOX} />
        <LinkButton variant="secondary" size="sm" href={`mailto:${SUPPORT_MAILBOX}`} aria-label="Write to us">
          Write
        </LinkButton>
      </SettingsRow>
    </SettingsPanel>
  );
}
