import type { ModelAssetStatus, ParallelProgress } from '@korvano/shared/bridge/models.ts';

/** A state as a badge shows it. */
export interface Verdict {
  readonly status: 'ready' | 'pending' | 'needs_review' | 'failed' | 'skipped' | 'partial';
  readonly label: string;
}

type DownloadProgress = Pick<ParallelProgress, 'overallPercent'>;

/** `ready` exactly when every file is there. Without any nothing is wrong: one may do without. */
export function describeLocalAi(
  modelAssets: ModelAssetStatus | null | undefined,
  download?: DownloadProgress | null,
): Verdict {
  if (!modelAssets) return { status: 'pending', label: 'Checking' };
  if (download) {
    const { overallPercent } = download;
    return { status: 'pending', label: `Downloading${overallPercent === null ? '' : ` ${overallPercent}%`}` };
  }
  if (modelAssets.ready) return { status: 'ready', label: 'Ready' };
  const { length } = modelAssets.assets;
  const installed = length - modelAssets.missingCount;
  if (installed === 0) return { status: 'skipped', label: 'Not set up' };
  return { status: 'partial', label: `${installed} of ${length} files` };
}

interface PressureSnapshot {
  readonly state?: string;
  readonly cause?: string;
}

const PRESSURE: Readonly<Record<string, Verdict>> = {
  critical: { status: 'needs_review', label: 'Waiting for resources' },
  pressured: { status: 'pending', label: 'Reduced processing' },
  normal: { status: 'ready', label: 'Ready' },
};

/** How busy the computer is, as far as that holds documents back. */
export function describeSystemResources(snapshot: PressureSnapshot | null | undefined): Verdict {
  if (snapshot?.cause === 'owned_capacity') return { status: 'pending', label: 'Processing at capacity' };
  const state = (snapshot?.state ?? '').toLowerCase();
  return (Object.hasOwn(PRESSURE, state) && PRESSURE[state]) || { status: 'pending', label: 'Checking' };
}
