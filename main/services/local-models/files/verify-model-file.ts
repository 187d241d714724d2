/*
 * Tests a model file from the cheapest check to the dearest: presence, then size, then a digest of
 * the whole content, read only once the others pass.
 */
import { createHash } from 'node:crypto';
import { createReadStream } from 'node:fs';
import { pipeline } from 'node:stream/promises';
import type { PublishedFile } from '../../../domain/local-models/published-files.ts';
import { factsOf } from './model-files.ts';

export const INCOMPLETE = 'A downloaded AI file is incomplete. Re-run Local AI setup to download it again.';
const DAMAGED = 'A downloaded AI file is damaged. Re-run Local AI setup to download it again.';

/** Rejects with a sentence for the person unless the file is, as far as anybody knows, what was published. */
export async function verifyModelFile(
  path: string,
  { expectedSize, sha256 }: Pick<PublishedFile, 'expectedSize' | 'sha256'>,
): Promise<void> {
  const facts = factsOf(path);
  if (!facts?.isFile() || facts.size === 0) throw new Error('Model file is missing or empty.');
  // An unknown size skips this test, as an unknown digest skips the next.
  if (expectedSize !== undefined && facts.size !== expectedSize) throw new Error(INCOMPLETE);
  // The comparison is exact and the computed digest is lower-case hex, so an upper-case `sha256`
  // would never match.
  if (sha256 && (await computeSha256(path)) !== sha256) throw new Error(DAMAGED);
}

export async function computeSha256(path: string): Promise<string> {
  const hash = createHash('sha256');
  // Chunks of 1 MiB (2 ** 20 bytes) keep a large model out of memory; a read error rejects here,
  // before any digest is taken.
  await pipeline(createReadStream(path, { highWaterMark: 2 ** 20 }), hash);
  return hash.digest('hex');
}
