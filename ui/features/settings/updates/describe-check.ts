/*
 * Turns the updater's state and the result of a check into words and colours. `describeCheck`
 * answers a check with a whole sentence for a toast, while the label and tone functions give the
 * short standing status. Those two take the same arguments and test them in a similar order, so a
 * new state or reason has to be considered in both. All functions here are pure.
 */
import type { AutoUpdateState, UpdateCheckResult } from '@korvano/shared/bridge/updates.ts';
import type { Tone } from '../../../components/tones.ts';
import type { ToastTone } from '../../shared/toasts.ts';

interface Outcome {
  readonly message: string;
  readonly tone: ToastTone;
}

/**
 * Matches any reason that contains `catalogue`, whatever surrounds it, but `feed_unverified` only
 * as a whole.
 */
const isUnverified = (reason: string): boolean =>
  reason.includes('catalogue') || reason === 'feed_unverified';

/** What a check that the person asked for tells them. */
export function describeCheck({ available, osTooOld, reason, updateInfo }: UpdateCheckResult): Outcome {
  // Comes first, so `reason` is not consulted when an update is available. Without `updateInfo`
  // the sentence simply leaves the version out.
  if (available)
    return {
      tone: 'info',
      message: `Korvano${updateInfo ? ` ${updateInfo.version}` : ''} is downloading in the background. You'll be asked to restart when it's ready.`,
    };
  if (reason === 'up_to_date') return { tone: 'success', message: 'Korvano is up to date.' };
  if (reason === 'dev_build')
    return { tone: 'info', message: 'Update checks are disabled in local development builds.' };
  if (reason === 'store_build')
    return { tone: 'info', message: 'This build receives updates through the app store.' };
  if (reason === 'check_failed')
    return {
      tone: 'warning',
      message:
        'Could not reach the update server — a connection problem, not a verdict about your version. Try again when you are online.',
    };
  if (reason === 'os_unsupported') {
    // Both details can be missing, each with its own replacement. With version `3.1` and macOS
    // `14` the message begins `Korvano 3.1 needs macOS 14 or later`.
    const system = osTooOld?.macos ? `macOS ${osTooOld.macos}` : 'a newer operating system';
    const release = osTooOld ? `Korvano ${osTooOld.version}` : 'The newest Korvano';
    return {
      tone: 'info',
      message: `${release} needs ${system} or later. This version keeps working on this computer; update the operating system to get it.`,
    };
  }
  if (isUnverified(reason))
    return {
      tone: 'warning',
      message:
        'Could not verify update information. Your current version continues to work; try again later.',
    };
  // Reasons not handled above end here too, so a new one reads as a build without updates until it
  // gets its own branch.
  return {
    tone: 'info',
    message: 'This build does not update itself. Download new versions from our website.',
  };
}

/** A few words for how this computer stands with updates. */
export function updateStatusLabel(state: AutoUpdateState | null, result: UpdateCheckResult | null): string {
  // What the updater is doing now outranks the last check: during a download the progress shows
  // even if an older result says `up_to_date`.
  if (state?.status === 'downloading') return `Downloading ${percentOf(state)}%`;
  if (state?.status === 'ready') return 'Ready to install';
  if (state?.status === 'error') return 'Download needs attention';
  // No check has been answered yet, so only the updater's own state can tell whether this build
  // updates at all.
  if (!result) return state?.status === 'unavailable' ? 'Not in this build' : 'Checks automatically';
  const { available, osTooOld, reason } = result;
  if (available) return 'Update available';
  if (reason === 'up_to_date') return 'Up to date';
  if (reason === 'dev_build') return 'Disabled in development';
  if (reason === 'store_build') return 'Managed by app store';
  if (reason === 'check_failed') return 'Could not check';
  if (reason === 'os_unsupported')
    return osTooOld?.macos ? `Needs macOS ${osTooOld.macos}` : 'Needs a newer system';
  return isUnverified(reason) ? 'Could not verify updates' : 'Not in this build';
}

/** The colour that these words stand in. */
export function updateStatusTone(state: AutoUpdateState | null, result: UpdateCheckResult | null): Tone {
  if (state?.status === 'downloading') return 'warning';
  if (state?.status === 'ready') return 'success';
  if (state?.status === 'error') return 'danger';
  if (!result) return 'neutral';
  // An update that needs a newer system is a warning and not an error, because the installed
  // version goes on working.
  if (result.available || result.reason === 'os_unsupported') return 'warning';
  if (result.reason === 'check_failed' || isUnverified(result.reason)) return 'danger';
  // What remains, such as `dev_build` and `store_build`, is neither good nor bad and stays
  // neutral.
  return result.reason === 'up_to_date' ? 'success' : 'neutral';
}

/**
 * Gives a whole number from 0 to 100: 42.6 becomes 43, 130 becomes 100 and -5 becomes 0. The `||
 * 0` has to come before the limits, because `Math.min` and `Math.max` would pass NaN on.
 */
export const percentOf = ({ percent }: Pick<AutoUpdateState, 'percent'>): number =>
  Math.min(100, Math.max(0, Math.round(percent) || 0));
