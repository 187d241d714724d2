import type { BackupProgressEvent } from '@korvano/shared/bridge/backup.ts';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { shareOf } from './backup-texts.ts';

export function BackupProgressBar({ progress }: { readonly progress: BackupProgressEvent | null }) {
  return progress ? <ProgressBar label={progress.message} value={shareOf(progress)} /> : null;
}
