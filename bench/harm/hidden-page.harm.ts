import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { countInMemory, killProcesses, processesBelow } from '@korvano/platform/testing/process-memory.ts';
import { canOpenDisplay, openDisplay, paste } from '@korvano/platform/testing/unseen-display.ts';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { OpenApplication } from '../window/open-application.ts';
import type { HarmResult } from './harm-result.ts';
import { PASSWORD } from './harmed-vault.ts';

/** After the person's last input, until the process behind the page is killed: also once they count as away. */
const KILLED_AFTER_S = [5, 40, 5, 50];
const AUTO_LOCK_S = 60;
/** The browser tells late of who has gone, and a busy computer is slow. */
const GRACE_S = 20;
const CLIPBOARD_S = 30;

/**
 * Kills the process of the unseen page that lends the application its clipboard and tells of input, as the system does when
 * memory runs out. The vault has to lock and a copied password to go as if nothing had happened.
 */
export async function run(): Promise<HarmResult[]> {
  const harm = 'the hidden page killed in an open vault';
  if (!canOpenDisplay()) return [{ harm, times: 0, unharmed: 0, note: 'Xvfb and xclip are missing' }];
  const folder = mkdtempSync(join(tmpdir(), 'korvano-hidden-page-'));
  const display = await openDisplay();
  const application = await OpenApplication.start(folder, { DISPLAY: display.name });
  const problems: string[] = [];
  try {
    await application.page.evaluate(makeVault, PASSWORD);
    for (const seconds of KILLED_AFTER_S) {
      const problem = await killAfter(application, display.name, seconds);
      if (problem) problems.push(`after ${seconds} s ${problem}`);
    }
  } finally {
    await application.quit();
    display.close();
    rmSync(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 50 });
  }
  const times = KILLED_AFTER_S.length;
  return [{ harm, times, unharmed: times - problems.length, note: problems.join(', ') }];
}

async function makeVault(password: string): Promise<void> {
  const { auth, settings } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
  await auth.setupMasterPassword(password);
  await settings.updateSection('security', { autoLockMinutes: 1 });
}

/** What went wrong, if anything. */
async function killAfter(
  { page, pid }: OpenApplication,
  display: string,
  seconds: number,
): Promise<string | undefined> {
  const secret = randomUUID();
  const lastInput = Date.now();
  await page.mouse.move(Math.random() * 500, 300);
  await page.evaluate(
    async ([password, copied]) => {
      const { auth, credentials, stepUp } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
      await auth.unlock(password);
      await stepUp.verify({ factor: 'password', password, tier: 'secret' });
      const { id } = await credentials.create({ title: 'Harbour', password: copied });
      await credentials.copyField(id, 'password');
    },
    [PASSWORD, secret] as const,
  );
  await wait(seconds * 1000);
  // Only the window's own page has both of these in one piece.
  const mark = [randomUUID(), randomUUID()] as const;
  await page.evaluate((parts) => Object.assign(globalThis, { mark: parts.join('+') }), mark);
  const pages = processesBelow(pid).filter(({ command }) => command.includes('--type=renderer'));
  const hidden = pages.filter((one) => !countInMemory(one.pid, [mark.join('+')])[0]);
  if (hidden.length === 0) return 'there was no such page';
  killProcesses(hidden);

  const age = () => (Date.now() - lastInput) / 1000;
  while (age() < CLIPBOARD_S + GRACE_S && paste(display) === secret) await wait(500);
  const isStillCopied = paste(display) === secret;
  const isOpen = () =>
    page.evaluate(async () => {
      const { auth } = (globalThis as unknown as { korvano: KorvanoApi }).korvano;
      return (await auth.getStatus()).isUnlocked;
    });
  while (age() < AUTO_LOCK_S + GRACE_S && (await isOpen().catch(() => true))) await wait(500);
  const isLate = await isOpen();
  console.log(`  killed after ${seconds} s: ${isLate ? 'open' : 'locked'} after ${Math.round(age())} s`);
  if (isLate) return 'the vault stayed open';
  return isStillCopied ? 'the password stayed on the clipboard' : undefined;
}
