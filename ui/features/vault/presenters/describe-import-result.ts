import type { ImportResult } from '@korvano/shared/documents/import-result.ts';
import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';
import { toUserMessage } from '../../shared/user-message.ts';

/** What became of an import, in one line. Without a folder's name the documents went to Vault Home. */
export function describeImportResult(
  result: Pick<ImportResult, 'imported' | 'skipped' | 'failed' | 'notFiled' | 'blocked'>,
  pressureState = '',
  preference: ProcessingPreference = 'automatic',
  folderName = '',
): string {
  const firstFailure = toUserMessage(result.failed[0]?.error, '');
  if (result.blocked) return firstFailure || 'Local document setup needs attention before import can finish.';
  const isWaiting =
    preference === 'when_resources_ready' || (preference === 'automatic' && pressureState === 'critical');
  const failures = result.failed.length > 0 && failureSentence(result.failed.length, firstFailure);
  const sentences = folderName
    ? [...folderSentences(result, isWaiting, folderName), failures]
    : [...homeSentences(result, isWaiting), failures];
  return sentences.filter(Boolean).join(' ');
}

const WAITING = 'Processing will start automatically when your computer is ready.';

type Counted = Pick<ImportResult, 'imported' | 'skipped' | 'notFiled'>;

function folderSentences({ imported, skipped, notFiled }: Counted, isWaiting: boolean, folderName: string) {
  const documents = imported.length === 1 ? 'document' : 'documents';
  const areLeft = notFiled.length === 1 ? 'is' : 'are';
  return [
    `${imported.length} ${documents} imported to ${folderName}.`,
    isWaiting && WAITING,
    notFiled.length > 0 &&
      `${notFiled.length} could not be put in ${folderName} and ${areLeft} in Vault Home.`,
    skipped.length > 0 && `${skipped.length} duplicate file(s) skipped — already in your vault.`,
  ];
}

function homeSentences({ imported, skipped }: Counted, isWaiting: boolean) {
  return [
    isWaiting
      ? `${imported.length} file(s) added to your vault. ${WAITING}`
      : `Queued ${imported.length} file(s) for processing.`,
    skipped.length > 0 && `${skipped.length} duplicate file(s) skipped.`,
  ];
}

function failureSentence(count: number, firstFailure: string): string {
  return firstFailure ? `${count} failed (${firstFailure}).` : `${count} failed.`;
}
