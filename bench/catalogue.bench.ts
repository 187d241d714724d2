/*
 * Runs the two catalogue benchmarks one after the other and joins their results.
 */
import type { BenchResult } from './bench-result.ts';
import { measureLargeVault } from './catalogue/large-vault.ts';
import { measureMoves } from './catalogue/moves.ts';

export async function run(): Promise<BenchResult[]> {
  return [...(await measureMoves()), ...(await measureLargeVault())];
}
