import type { ChannelEvent } from '@korvano/platform/channels.ts';
import type { ModelAssetProgress, ParallelProgress } from '@korvano/shared/bridge/models.ts';

type DownloadProgress = ModelAssetProgress | ParallelProgress;

export const MODEL_PROGRESS = 'models:assets-progress';
/** Often enough to see it move; a fast line would send hundreds of records a second. */
const INTERVAL_MS = 100;

/** Tells the page how a download goes on. Counts may be passed over, a file that begins, fails or is there may not. */
export function sendModelProgress({
  sender,
}: Pick<ChannelEvent, 'sender'>): (progress: DownloadProgress) => void {
  let lastSentAt = 0;
  let lastStates = '';
  return (progress) => {
    const now = Date.now();
    const states = statesOf(progress);
    if (states === lastStates && now - lastSentAt < INTERVAL_MS) return;
    lastSentAt = now;
    lastStates = states;
    sender.send(MODEL_PROGRESS, progress);
  };
}

function statesOf(progress: DownloadProgress): string {
  const files = 'assets' in progress ? progress.assets : [progress];
  return files.map(({ id, state }) => `${id} ${state}`).join();
}
