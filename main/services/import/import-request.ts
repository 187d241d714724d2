import {
  normalizeProcessingPreference,
  type ProcessingPreference,
} from '@korvano/shared/documents/processing-preference.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

export interface ImportRequest {
  readonly filePaths: readonly string[];
  /** Whether a file is imported whose content the vault already holds. */
  readonly importsDuplicates: boolean;
  readonly processingPreference: ProcessingPreference;
  /** Where the documents go; null is the top level. */
  readonly folderId: string | null;
  /** The documents that the tools made the files of; null for files that they didn't make. */
  readonly madeOf: readonly string[] | null;
}

/** A list of paths, or a record of `paths` (or `filePaths`) and whatever else an `ImportRequest` says of them. */
export function normalizeImportRequest(input: unknown): ImportRequest {
  const { paths, filePaths, duplicatePolicy, processingPreference, folderId, madeOf } = membersOf(input);
  const list = [input, paths, filePaths].find(Array.isArray) ?? [];
  return {
    filePaths: list.map(String),
    importsDuplicates: textOf(duplicatePolicy).trim().toLowerCase() === 'import_anyway',
    processingPreference: normalizeProcessingPreference(processingPreference),
    folderId: (typeof folderId === 'string' && folderId.trim()) || null,
    madeOf: Array.isArray(madeOf) ? madeOf.map(String) : null,
  };
}
