import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type RelatedWords, readRelatedWords } from '../../domain/words/related-words.ts';
import { workerPath } from '../../workers/worker-path.ts';

let read: RelatedWords | undefined;

/** The table that lies among the application's own files, read for the first search that needs it. */
export function relatedWords(): RelatedWords {
  const built = dirname(dirname(workerPath('keyword-search-worker')));
  read ??= readRelatedWords(readFileSync(join(built, 'assets/words/related-words.txt'), 'utf8'));
  return read;
}
