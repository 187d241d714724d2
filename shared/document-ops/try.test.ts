/*
 * Flattens one sample form with a runner that has no host adapters and writes the first output to
 * a fixed path.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { test } from 'vitest';
import { judgePdf, paper, placeWords } from '../../tests/documents/judge-pdf.ts';
import { createToolRunner } from './tool-runner.ts';

const runner = createToolRunner({ makeSecret: () => 'x'.repeat(30) });
test('x', async () => {
  writeFileSync(
    '/tmp/flat.pdf',
    (await runner.run('flatten', [paper('form-with-bookmarks')])).outputs[0]!.bytes,
  );
});
