/*
 * Draws the bar of a running backup and leaves its value out once the phase is `done`, when only
 * reading back remains.
 */
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { type BackupProgress, shareOf } from './backup-texts.ts';

export function BackupProgressBar({ progress }: { readonly progress: BackupProgress | null }) {
  if (!progress) return null;
  return progress.phase === 'done' ? (
    <ProgressBar label={progress.message} />
  ) : (
    <ProgressBar label={progress.message} value={shareOf(progress)} />
  );
}
