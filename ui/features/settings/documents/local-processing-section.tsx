/*
 * Shows how this computer stands with reading documents and offers the controls for it: the pause
 * switch, the model setup, the choice of model and the repair. It keeps no state of its own; what
 * it shows and calls arrives as props, mostly from useLocalProcessing. Lines about trouble come
 * last and appear only when there is something to tell: what a repair left unresolved, missing
 * text recognition, and a model helper that reports startup issues.
 */
import type { ModelStatus } from '@korvano/shared/bridge/models.ts';
import type { UnresolvedSetupIssue } from '@korvano/shared/documents/local-setup-repair.ts';
import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { StatusBadge } from '../../../components/status-badge.tsx';
import { StatusLine } from '../../../components/status-line.tsx';
import { Switch } from '../../../components/switch.tsx';
import type { ProcessingPause } from '../../shared/use-processing-pause.ts';
import { SettingsPanel } from '../settings-panel.tsx';
import { SearchReaderModelRow } from './search-reader-model-row.tsx';
import type { LocalProcessing } from './use-local-processing.ts';

interface LocalProcessingSectionProps extends LocalProcessing {
  readonly activeProfileId: string;
  readonly onSelectProfile: (id: string) => unknown;
}

export function LocalProcessingSection({
  modelStatus,
  download,
  textRecognition,
  unresolved,
  isRepairing,
  pause,
  onOpenModelSetup,
  handleRepairLocalSetup,
  activeProfileId,
  onSelectProfile,
}: LocalProcessingSectionProps) {
  // Undefined until the model status has loaded. Until then the setup button is disabled and the
  // model row gets no profiles, so that it draws nothing.
  const modelAssets = modelStatus?.modelAssets;
  // A running download decides the button label before readiness does, so the label is "Show
  // download…" even if the files are ready. Text recognition is compared with false, because an
  // unknown readiness must not be told as a failure. The number of startup issues is tested in a
  // ternary, since a bare && would put a 0 on the page for an empty list.
  return (
    <SettingsPanel
      id="settings.local-processing"
      title="Local Processing"
      description="Korvano reads, understands, and searches documents on this device. No cloud service is required for these checks."
    >
      <PauseProcessingRow {...pause} />
      <SettingsRow>
        <SettingsRowMain icon="smart_toy" title="Local AI files" detail={describeFiles(modelStatus)} />
        <Button variant="secondary" size="sm" disabled={!modelAssets} onClick={onOpenModelSetup}>
          {download ? 'Show download…' : modelAssets?.ready ? 'Review setup…' : 'Set up…'}
        </Button>
      </SettingsRow>
      {modelStatus?.embeddingStatus.isBuiltIn ? (
        <SettingsRow>
          <SettingsRowMain
            icon="manage_search"
            title="Search by meaning"
            detail="Finds papers that say it in other words. The model for it is built in, and knows English best."
          />
          <StatusBadge status="ready">Built in</StatusBadge>
        </SettingsRow>
      ) : null}
      <SearchReaderModelRow
        modelAssets={modelAssets}
        chosenProfileId={activeProfileId}
        onSelect={onSelectProfile}
      />
      <SettingsRow>
        <SettingsRowMain
          icon="build"
          title="Repair local setup"
          detail="Re-checks the local reader, the AI helper and the model files, and fixes what it can."
        />
        <Button
          variant="secondary"
          size="sm"
          disabled={isRepairing}
          onClick={() => void handleRepairLocalSetup()}
        >
          {isRepairing ? 'Repairing…' : 'Repair'}
        </Button>
      </SettingsRow>
      <UnresolvedIssues issues={unresolved} />
      {textRecognition?.ready === false ? (
        <StatusLine
          className="error"
          message={`Photos and scans can't be read. ${textRecognition.startupIssue ?? ''}`.trim()}
        />
      ) : null}
      {/* Files that are not there are told above; this is for a model that does not work although they are. */}
      {modelAssets?.ready && modelStatus?.startupIssues.length ? (
        <StatusLine className="error" message="The local AI helper doesn't work on this computer yet." />
      ) : null}
    </SettingsPanel>
  );
}

function describeFiles(modelStatus: ModelStatus | null): string {
  if (!modelStatus) return 'Prepare local AI files for richer details and search by meaning.';
  // With the model server the summary of the files says enough. Without it the sentence about the
  // lack is added: ready files give "The files are in place." and then that sentence, while files
  // that are not ready give their summary first.
  const { modelAssets, hasModelServer } = modelStatus;
  if (hasModelServer) return modelAssets.summary;
  const files = modelAssets.ready ? 'The files are in place.' : modelAssets.summary;
  return `${files} ${WITHOUT_SERVER}`;
}

/**
 * Stands below the function that uses it, which works because the function runs at render time,
 * after the whole module has been evaluated.
 */
const WITHOUT_SERVER =
  'This copy of Korvano lacks the program by which the AI sees photos and understands whole questions. Photos are read by text recognition instead.';

/**
 * The switch shows the paused value it is given and is disabled while a change is pending, so that
 * a second change can't be made from here meanwhile.
 */
function PauseProcessingRow({ paused, pending, error, setPaused }: ProcessingPause) {
  return (
    <>
      <SettingsRow>
        <SettingsRowMain
          icon={paused ? 'pause' : 'play_arrow'}
          title="Pause processing"
          detail={
            paused
              ? 'New documents are saved to your vault. Their details, search and organization wait until you turn this off, even after you restart.'
              : 'Documents are read and organized on this computer right after import.'
          }
        />
        <Switch
          id="settings-pause-processing"
          aria-label="Pause processing"
          stateLabel={paused ? 'On' : 'Off'}
          checked={paused}
          disabled={pending}
          onChange={(isOn) => void setPaused(isOn)}
        />
      </SettingsRow>
      <StatusLine message={error} className="error" />
    </>
  );
}

/** One line for each area, the last that was found. */
function UnresolvedIssues({ issues }: { readonly issues: readonly UnresolvedSetupIssue[] }) {
  // Without this an empty list would still draw the notice with its title.
  if (issues.length === 0) return null;
  // A later issue replaces the earlier one of its area but keeps the earlier one's place: reader,
  // helper, reader gives two lines, the second reader issue first and then the helper. It also
  // makes the area unique, as the list key below requires.
  const byArea = new Map(issues.map((issue) => [issue.area, issue]));
  return (
    <Notice className="settingsSetupIssues" role="status" tone="info" title="Setup still needs attention">
      <ul>
        {[...byArea.values()].map(({ area, message, action }) => (
          <li key={area}>{`${area}: ${message} ${action}`.trim()}</li>
        ))}
      </ul>
    </Notice>
  );
}
