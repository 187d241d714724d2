/*
 * Gives one list of reader entries from either shape of a comparison: its list of readers, or the
 * older pair of fields for two readers.
 */
import type { ComparedReader, ParserComparison } from '@korvano/shared/bridge/document-detail.ts';

export type ReaderEntry = Pick<
  ComparedReader,
  'id' | 'label' | 'parser' | 'role' | 'textPreview' | 'textLength' | 'status' | 'error'
>;

/** What each reader of a comparison gave, also one that failed. */
export function listReaderOutputs(comparison: ParserComparison): readonly ReaderEntry[] {
  // A reader without an id, or with neither text nor error, is left out. If none remains, the two
  // named readers are used instead.
  const listed = comparison.readers.filter(({ id, textPreview, error }) => id && (textPreview || error));
  if (listed.length > 0) return listed;
  const { primaryParser, primaryTextPreview, shadowParser, shadowTextPreview } = comparison;
  // The second reader's name doubles as its status: 'failed' marks a failure, which is listed even
  // without text.
  return [
    entryOf('primary', 'primary', primaryParser, primaryTextPreview, 'ready'),
    entryOf(
      'component_reader',
      'component',
      shadowParser,
      shadowTextPreview,
      shadowParser === 'failed' ? 'failed' : 'ready',
    ),
  ].filter(({ textPreview, status }) => textPreview || status === 'failed');
}

/** From a comparison that names its two readers and no more. */
function entryOf(id: string, role: string, parser: string, text: string, status: string): ReaderEntry {
  // The length is that of the preview, as this shape gives no other.
  const textPreview = text ?? '';
  return {
    id,
    role,
    parser,
    label: (parser ?? '').replaceAll('_', ' '),
    textPreview,
    textLength: textPreview.length,
    status,
    error: null,
  };
}
