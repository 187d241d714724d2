/*
 * Turns the stored reason of a version into words, from a fixed table or from the tool ids after
 * "toolkit:".
 */
import { getTool } from '@korvano/shared/document-ops/tool-catalog.ts';
import { ARRANGE_LABEL } from '../../shared/documents/document-tools.ts';

const REASONS: Readonly<Record<string, string>> = {
  replacement: 'Before the file was replaced',
  before_restore: 'Before an earlier version was restored',
  before_rerun: 'Before the document was read again',
  file_missing: 'File missing',
};

const WORDS = new Intl.ListFormat('en');

/** Why a version is there, in words. It holds the file as it was before that. */
export function describeVersionReason(reason: string): string {
  // "toolkit:compress+build" gives "compress+build". Without a match the empty array leaves
  // `tools` undefined, and the table is asked.
  const [, tools] = /^toolkit:(.+)$/.exec(reason) ?? [];
  if (!tools) return REASONS[reason] ?? 'Earlier file';
  const names = tools.split('+').map((id) => (id === 'build' ? ARRANGE_LABEL : getTool(id)?.label));
  // One unknown id drops the whole list of names, so no half list is shown.
  if (names.includes(undefined)) return 'Before it was changed in Tools';
  return `Before it was changed in Tools with ${WORDS.format(names.map((name) => `"${name}"`))}`;
}
