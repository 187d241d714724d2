import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { launchScript } from './launch.ts';
import { makeTemporaryFolder } from './start-application.ts';

test('npm start runs the application and, without a display, shows its first screen in a picture', async () => {
  const folder = makeTemporaryFolder();
  // Where its menu entry belongs: the application starts without one.
  writeFileSync(join(folder, 'applications'), '');
  const started = launchScript(['tools/start.mjs'], { XDG_CONFIG_HOME: folder, XDG_DATA_HOME: folder });
  const picture = () => /A picture of its first screen: (.*\.png)/.exec(started.output)?.[1] ?? '';
  await expect.poll(picture, { message: started.output }).toContain(folder);

  const png = readFileSync(picture());
  expect(png.subarray(1, 4).toString()).toBe('PNG');
  expect(png.readUInt32BE(16)).toBeGreaterThanOrEqual(980);
  expect(await started.quit()).toBe(0);
});
