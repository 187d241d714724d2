import { execFile, execFileSync, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import type { Readable } from 'node:stream';
import { expect, onTestFinished, test } from 'vitest';
import { startApplication } from './start-application.ts';
import { createVault, provePresence } from './vault-steps.ts';

const isInstalled = (program: string) => spawnSync('which', [program]).status === 0;

/** A desktop that nobody sees; resolves with its name. */
async function openDisplay(): Promise<string> {
  const server = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '1400x900x24'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  onTestFinished(() => void server.kill());
  const [name] = await once(server.stdio[3] as Readable, 'data');
  return `:${String(name).trim()}`;
}

const PASTE = ['-o', '-selection', 'clipboard'];

/** What another program gets by pasting; empty when nobody offers a text. */
function paste(display: string): string {
  try {
    const options = { env: { ...process.env, DISPLAY: display }, stdio: 'pipe', timeout: 2_000 } as const;
    return execFileSync('xclip', PASTE, options).toString();
  } catch {
    return '';
  }
}

/** Many desktops keep the last text that they saw when its owner ends; the result tells which that was, if there was any. */
function keepLastText(display: string): () => string {
  let looks = 0;
  let last = { look: 0, text: '' };
  // An owner that is just ending may never answer, and must not keep this from looking again.
  const timer = setInterval(() => {
    const look = ++looks;
    execFile(
      'xclip',
      PASTE,
      { env: { ...process.env, DISPLAY: display }, timeout: 2_000 },
      (_error, text) => {
        if (text && look > last.look) last = { look, text };
      },
    );
  }, 100);
  onTestFinished(() => clearInterval(timer));
  return () => last.text;
}

test.skipIf(!isInstalled('Xvfb') || !isInstalled('xclip'))(
  'who closes the window right after copying a secret leaves it to nobody',
  async () => {
    const display = await openDisplay();
    const application = await startApplication({ env: { DISPLAY: display } });
    const { page } = application;
    await createVault(page);
    await provePresence(page);
    await page.evaluate(async () => {
      const { id } = await korvano.credentials.create({ title: 'Harbour Bank', password: 'velvet-otter' });
      await korvano.credentials.copyField(id, 'password');
    });
    await expect.poll(() => paste(display)).toBe('velvet-otter');

    const keeper = keepLastText(display);
    await page.close();
    expect(await application.ended).toBe(0);
    expect([keeper().trim(), paste(display)]).toEqual(['', '']);
  },
);
