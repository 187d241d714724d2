import { Button } from '../../components/button.tsx';
import { Icon } from '../../components/icon.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { Switch } from '../../components/switch.tsx';
import { RESTORE_SETTINGS_LINK } from '../session/section-links.ts';
import { SetupFrame } from './setup-frame.tsx';
import type { useSetupCompletePresenter } from './use-setup-complete-presenter.ts';

type SetupCompleteViewProps = ReturnType<typeof useSetupCompletePresenter> & {
  /** Goes to the documents, or to another place. */
  onDone: (route?: string) => void;
};

export function SetupCompleteView({ vm, actions, onDone }: SetupCompleteViewProps) {
  const hasOffers = vm.biometricAvailable || vm.showConsentStep;
  return (
    <SetupFrame aside="complete">
      <div className="setupColumn">
        <header>
          <span className="introIcon" data-tone="success">
            <Icon name="check" size={34} />
          </span>
          <h1>Your vault is ready</h1>
          <p className="setupLead">It is open now. When you leave the computer, it locks by itself.</p>
        </header>
        {vm.biometricAvailable ? (
          <SurfaceSection title="Open it faster" headingLevel={2} rows>
            <Choice
              icon="fingerprint"
              title="Biometric unlock"
              detail="Use your fingerprint or face in place of the master password."
              checked={vm.wantsBiometric}
              onChange={actions.setWantsBiometric}
            />
          </SurfaceSection>
        ) : null}
        {vm.showConsentStep ? (
          <SurfaceSection
            title="Help us make Korvano better"
            headingLevel={2}
            description="Both are off unless you switch them on. Your documents, names and searches are never part of it."
            rows
          >
            <Choice
              icon="monitoring"
              title="Usage statistics"
              detail="Which screens and functions are used."
              checked={vm.wantsAnalytics}
              onChange={actions.setWantsAnalytics}
            />
            <Choice
              icon="bug_report"
              title="Crash reports"
              detail="What went wrong in the program when it stops."
              checked={vm.wantsCrashReports}
              onChange={actions.setWantsCrashReports}
            />
          </SurfaceSection>
        ) : null}
        <SurfaceSection title="Moving from another computer?" headingLevel={2} rows>
          <SettingsRow>
            <SettingsRowMain
              icon="settings_backup_restore"
              title="Restore your backup"
              detail="It takes the place of this new vault, and brings its own password along."
            />
            <Button
              variant="secondary"
              size="sm"
              disabled={vm.continuePending}
              onClick={() => void actions.handleContinue(() => onDone(RESTORE_SETTINGS_LINK))}
            >
              Restore…
            </Button>
          </SettingsRow>
        </SurfaceSection>
        <div className="setupActions">
          {hasOffers ? (
            <Button
              variant="ghost"
              size="lg"
              disabled={vm.continuePending}
              onClick={() => void actions.handleSkip(() => onDone())}
            >
              Not now
            </Button>
          ) : null}
          <Button
            size="lg"
            trailingIcon="arrow_forward"
            autoFocus
            isLoading={vm.continuePending}
            onClick={() => void actions.handleContinue(() => onDone())}
          >
            Go to my documents
          </Button>
        </div>
      </div>
    </SetupFrame>
  );
}

interface ChoiceProps {
  icon: string;
  title: string;
  detail: string;
  checked: boolean;
  onChange: (isWanted: boolean) => void;
}

function Choice({ icon, title, detail, checked, onChange }: ChoiceProps) {
  return (
    <SettingsRow>
      <SettingsRowMain icon={icon} title={title} detail={detail} />
      <Switch hideLabel label={title} checked={checked} onChange={onChange} />
    </SettingsRow>
  );
}
