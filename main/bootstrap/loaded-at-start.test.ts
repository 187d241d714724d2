import { build } from 'esbuild';
import { expect, test } from 'vitest';
import { BUNDLE_FOR_NODE } from '../../tools/bundle-for-node.mjs';

const START = 'main/bootstrap/ready-sequence.ts';

test('the reader of papers is loaded by the threads that read, and not at every start', async () => {
  const { metafile } = await build({
    ...BUNDLE_FOR_NODE,
    sourcemap: false,
    write: false,
    metafile: true,
    outdir: 'unwritten',
    entryPoints: [START],
  });
  const loaded = new Set([START]);
  // A set that grows while it is gone through gives the new ones too.
  for (const path of loaded)
    for (const { kind, path: next, external } of metafile.inputs[path]?.imports ?? [])
      if (kind === 'import-statement' && !external) loaded.add(next);
  expect(loaded).toContain('main/services/metadata-extraction/metadata-extraction-service.ts');
  expect(loaded).not.toContain('shared/metadata/heuristic-extraction/extract-heuristically.ts');
});
