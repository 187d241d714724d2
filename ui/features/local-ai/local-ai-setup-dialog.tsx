import './local-ai-setup-dialog.css';
import type { ModelAsset, ModelAssetStatus, ParallelAssetProgress } from '@korvano/shared/bridge/models.ts';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { StatusBadge } from '../../components/status-badge.tsx';
import { StatusLine } from '../../components/status-line.tsx';
import { formatFileSize } from '../shared/formats.ts';
import { mergeSmartDetailsAssets, mergeSmartDetailsProgress } from './smart-details-rows.ts';
import type { LocalAiSetupPrompt, SetupProgress } from './use-local-ai-setup-prompt.ts';

interface LocalAiSetupDialogProps
  extends Pick<LocalAiSetupPrompt, 'modelAssets' | 'progress' | 'busyAction' | 'error'> {
  readonly open: boolean;
  readonly onDownload: () => unknown;
  readonly onImport: () => unknown;
  readonly onCancel: () => unknown;
  readonly onSkip: () => unknown;
  /** What the button says that goes on once all files are there. */
  readonly completeCta?: string;
}

/** Shows which model files are there, and gets the others: by download, or from a folder that the person has. */
export function LocalAiSetupDialog({
  open,
  modelAssets,
  progress,
  busyAction,
  error,
  onDownload,
  onImport,
  onCancel,
  onSkip,
  completeCta = 'Done',
}: LocalAiSetupDialogProps) {
  const isDownloading = busyAction === 'download-parallel';
  const isImporting = busyAction === 'import-model-assets';
  const isReady = modelAssets?.ready ?? false;
  const canDownload = modelAssets?.downloadConfigured ?? false;
  const running = isDownloading ? runningRows(progress) : [];
  // What a download ended with is known before the whole status has been read again.
  const { assets } =
    (isDownloading && progress && 'status' in progress && progress.status) || modelAssets || NO_FILES;
  return (
    <Dialog
      open={open && modelAssets !== null}
      title="Local AI setup"
      description="With these files Korvano reads more from your papers, understands whole questions, and finds papers in other languages by their meaning. They stay on this computer, and so does everything they read."
      onClose={() => void onSkip()}
      closeDisabled={isImporting}
      footer={
        isDownloading ? (
          <>
            <Button variant="ghost" onClick={() => void onCancel()}>
              Cancel download
            </Button>
            <Button onClick={() => void onSkip()}>Continue in background</Button>
          </>
        ) : isReady ? (
          <Button onClick={() => void onSkip()}>{completeCta}</Button>
        ) : (
          <>
            <Button variant="ghost" disabled={isImporting} onClick={() => void onSkip()}>
              Not now
            </Button>
            <Button
              variant={canDownload ? 'secondary' : 'primary'}
              isLoading={isImporting}
              onClick={() => void onImport()}
            >
              Import a model pack…
            </Button>
            {canDownload ? (
              <Button disabled={isImporting} onClick={() => void onDownload()}>
                {downloadLabel(modelAssets)}
              </Button>
            ) : null}
          </>
        )
      }
    >
      <div className="localAiFiles">
        {mergeSmartDetailsAssets(assets).map((asset) => (
          <ModelFile key={asset.id} asset={asset} progress={running.find(({ id }) => id === asset.id)} />
        ))}
      </div>
      {isReady || isDownloading ? null : <p className="localAiNote">{noteFor(canDownload)}</p>}
      <StatusLine message={error} className="error" />
    </Dialog>
  );
}

const NO_FILES = { assets: [] };
const ICONS: Readonly<Record<string, string>> = { extraction: 'article' };

function ModelFile({
  asset,
  progress,
}: {
  readonly asset: ModelAsset;
  readonly progress: ParallelAssetProgress | undefined;
}) {
  return (
    <SettingsRow>
      <SettingsRowMain
        icon={ICONS[asset.id] ?? 'manage_search'}
        title={asset.label}
        detail={progress ? progressDetail(progress) : sizeDetail(asset)}
      />
      {progress && progress.state !== 'ready' ? (
        <ProgressBar
          className="localAiProgress"
          label={asset.label}
          hideLabel
          {...(progress.percent !== null && { value: progress.percent })}
        />
      ) : (
        <StatusBadge status={asset.ready || progress ? 'ready' : 'missing'}>
          {asset.ready || progress ? 'Ready' : 'Not there yet'}
        </StatusBadge>
      )}
    </SettingsRow>
  );
}

function runningRows(progress: SetupProgress | null): readonly ParallelAssetProgress[] {
  return progress?.state === 'downloading' ? mergeSmartDetailsProgress(progress.assets) : [];
}

function progressDetail({ state, downloadedBytes, totalBytes }: ParallelAssetProgress): string {
  if (state === 'ready') return formatFileSize(downloadedBytes);
  if (state === 'retrying') return 'Connection lost. Trying again…';
  if (state === 'starting') return 'Starting…';
  const received = formatFileSize(downloadedBytes);
  return totalBytes > 0 ? `${received} of ${formatFileSize(totalBytes)}` : received;
}

function sizeDetail({ ready, installedSize, expectedSize }: ModelAsset): string | undefined {
  return formatFileSize(ready ? installedSize : expectedSize) || undefined;
}

function downloadLabel(modelAssets: ModelAssetStatus | null): string {
  const bytes = (modelAssets?.assets ?? [])
    .filter(({ ready }) => !ready)
    .reduce((sum, { expectedSize }) => sum + (expectedSize ?? 0), 0);
  return bytes > 0 ? `Download ${formatFileSize(bytes)}` : 'Download';
}

function noteFor(canDownload: boolean): string {
  return canDownload
    ? 'You can do this at any time in Settings. Until then Korvano reads and finds your papers without them.'
    : 'These files cannot be downloaded here. Import a local model pack instead: a folder or a drive that has them. Until then Korvano reads and finds your papers without them.';
}
