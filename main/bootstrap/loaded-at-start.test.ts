import { isBuiltin } from 'node:module';
import { build } from 'esbuild';
import { expect, test } from 'vitest';
import { BUNDLE_FOR_NODE } from '../../tools/bundle-for-node.mjs';

/** All that this module needs before its first line runs. */
async function loadedWith(entry: string): Promise<ReadonlySet<string>> {
  const { metafile } = await build({
    ...BUNDLE_FOR_NODE,
    sourcemap: false,
    write: false,
    metafile: true,
    outdir: 'unwritten',
    entryPoints: [entry],
  });
  const loaded = new Set([entry]);
  // A set that grows while it is gone through gives the new ones too.
  for (const path of loaded)
    for (const { kind, path: next } of metafile.inputs[path]?.imports ?? [])
      if (kind === 'import-statement') loaded.add(next);
  return loaded;
}

test('the reader of papers is loaded by the threads that read, and not at every start', async () => {
  const loaded = await loadedWith('main/bootstrap/ready-sequence.ts');
  expect(loaded).toContain('main/services/metadata-extraction/metadata-extraction-service.ts');
  expect(loaded).not.toContain('shared/metadata/heuristic-extraction/extract-heuristically.ts');
});

test('whichever package is missing, the start runs far enough to tell it', async () => {
  const loaded = [...(await loadedWith('main/main.ts'))];
  expect(loaded).toContain('main/store/db/file-lock.ts');
  expect(
    loaded.filter((path) => !/^(?:main|packages|platform|shared)\//.test(path) && !isBuiltin(path)),
  ).toEqual([]);
});
