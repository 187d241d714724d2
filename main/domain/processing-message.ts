import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

export const PROCESSING_FAILED = 'Korvano could not process this document. Try again from Processing.';

const SEARCH_NEEDS_SETUP =
  'RI Vivizi search needs setup attention. Open Settings > Local Processing, refresh setup, then repair RI Vivizi search.';

/** What errors are recognised by, and what a person reads of them. The first that fits decides. */
const SENTENCES: readonly { readonly words: readonly string[]; readonly sentence: string }[] = [
  {
    words: ['hf_hub_offline', 'outgoing traffic has been disabled', 'cached snapshot', 'local disk'],
    sentence:
      'Korvano is missing local reader files needed for offline processing. Re-run setup while online, then retry this import.',
  },
  {
    words: ['document_password_incorrect', 'incorrect password', 'password was incorrect'],
    sentence: 'Incorrect password. Try again.',
  },
  {
    words: [
      'document_password_required',
      'password protected',
      'password required',
      'requires a password',
      'need_password',
    ],
    sentence: 'This document needs a password before Korvano can read it.',
  },
  {
    words: ['document_password_unsupported'],
    sentence: 'This encrypted document could not be unlocked by the local reader.',
  },
  {
    words: ['reader runtime', 'runtime_missing'],
    sentence:
      'The local document reader is not fully installed. Re-run setup or repair the local reader, then retry this import.',
  },
  {
    words: ['worker_start_failed', 'worker_exited'],
    sentence: 'The local document reader stopped unexpectedly. Restart Korvano, then retry this import.',
  },
  // The search model's own time-outs say nothing about the reading of the document.
  { words: ['embedding_'], sentence: SEARCH_NEEDS_SETUP },
  {
    words: ['timeout', 'timed out'],
    sentence:
      'Local document reading took too long. Retry the import, or try a smaller/cleaner copy of the file.',
  },
  {
    words: ['model missing', 'model file', 'gguf'],
    sentence:
      'The local AI helper file is missing. Open Settings, check Local Processing, and repair the setup path.',
  },
  {
    words: [
      'invalid_grant',
      'google oauth token refresh failed',
      'google drive connection expired',
      'reconnect google drive',
    ],
    sentence: 'Google Drive connection expired. Reconnect Google Drive to continue importing files.',
  },
  {
    words: ['embedding', '/v1/embeddings', '/embedding', 'http 500', 'empty vector', 'llama-server'],
    sentence: SEARCH_NEEDS_SETUP,
  },
  {
    words: ['unsupported'],
    sentence:
      'This file type is not supported yet. Try importing a PDF, image, or supported Office document.',
  },
];

/** The one sentence that a person reads of a failure while documents are imported, read or indexed. */
export function toUserFacingProcessingMessage(failure: unknown, fallback = PROCESSING_FAILED): string {
  const { code, details } = membersOf(failure);
  const text = [code, messageOf(failure), details]
    .map((part) => textOf(part).trim())
    .filter(Boolean)
    .join(' ')
    .toLowerCase();
  return sentenceFor(text) ?? fallback;
}

function messageOf(failure: unknown): unknown {
  if (failure instanceof Error) return failure.message;
  return isRecord(failure) ? '' : failure;
}

function sentenceFor(text: string): string | undefined {
  return SENTENCES.find(({ words }) => words.some((word) => text.includes(word)))?.sentence;
}
