import type { ModelStatus, ParallelProgress } from '@korvano/shared/bridge/models.ts';

/** A state as a badge shows it. */
export interface Verdict {
  readonly status: 'ready' | 'pending' | 'needs_review' | 'failed' | 'skipped' | 'partial';
  readonly label: string;
}

type DownloadProgress = Pick<ParallelProgress, 'overallPercent'>;

/**
 * `ready` exactly when every file is there, and the program that they need. Without any file nothing is wrong: one may do
 * without.
 */
export function describeLocalAi(
  modelStatus: Pick<ModelStatus, 'modelAssets' | 'hasModelServer'> | null | undefined,
  download?: DownloadProgress | null,
): Verdict {
  if (!modelStatus) return { status: 'pending', label: 'Checking' };
  if (download) {
    const { overallPercent } = download;
    return { status: 'pending', label: `Downloading${overallPercent === null ? '' : ` ${overallPercent}%`}` };
  }
  const { modelAssets, hasModelServer } = modelStatus;
  if (modelAssets.ready)
    return hasModelServer ? { status: 'ready', label: 'Ready' } : { status: 'partial', label: 'Text only' };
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
