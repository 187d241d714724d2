import type { StageFile } from './use-tool-files.ts';

const WORDS = new Intl.ListFormat('en');

/** Names every file that no tool can use: what is made lacks each of them. Empty when there is none. */
export function describeUnreadable(files: readonly Pick<StageFile, 'name' | 'facts'>[]): string {
  const names = files.filter(({ facts }) => facts?.readable === false).map(({ name }) => `"${name}"`);
  if (names.length === 0) return '';
  return `${WORDS.format(names)} cannot be read. ${names.length === 1 ? 'It' : 'They'} may be damaged.`;
}
