import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Services } from '../build-steps.ts';

/** The page paints its first screen shortly after it has loaded. */
const PAINT_MS = 1_000;

/** Where no display is connected, a picture shows the person who started the application that it runs. */
export function pictureFirstScreen({ application, launchMode, mainWindow }: Services): void {
  if (application.hasDisplay || launchMode.isE2E) return;
  console.log('No display is connected, so Korvano runs without a visible window.');
  const { page } = mainWindow.ensure();
  const stop = page.on('finished-load', () => {
    stop();
    setTimeout(() => void save().catch(tell), PAINT_MS);
  });
  const save = async (): Promise<void> => {
    const path = join(application.getUserDataFolder(), 'first-screen.png');
    await writeFile(path, await page.capture(), { mode: 0o600 });
    console.log(`A picture of its first screen: ${path}`);
  };
  const tell = (error: unknown): void => console.warn('[startup] no picture of the first screen:', error);
}
