import { randomInt } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';

/**
 * The lot of this installation among a hundred, by which it belongs to those that take a new release first. Drawn once, and
 * told to nobody: the server doesn't know who waits.
 */
export function readLot(file: string): number {
  try {
    const { lot } = membersOf(JSON.parse(readFileSync(file, 'utf8')));
    if (typeof lot === 'number') return lot;
  } catch {
    // None has been drawn.
  }
  const lot = randomInt(100);
  replaceFile(file, JSON.stringify({ lot }));
  return lot;
}
